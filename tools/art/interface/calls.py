"""The great calls: koi-koi, shobu, start, your move, winner and loser, dealer, redeal."""
from labels import write
from lettering import call, inked
from pic import *
from sea import surf

W, H = 1000, 560
C, R = (500, 276), 212

# The strokes of the call, in a box of 100 for each letter, with their widths.
KO = (
    ([(14, 20), (40, 17), (70, 14), (86, 20), (72, 36)], (0.9, 0.85, 0.95, 1, 0.2), 'rp'),
    ([(20, 62), (12, 78), (30, 90), (60, 90), (92, 82)], (0.6, 0.95, 1.05, 1, 0.5), 'rr'),
)
I = (([(14, 16), (11, 46), (20, 74), (32, 86), (44, 68)], (0.95, 1, 1, 0.9, 0.12), 'rp'), ([(70, 22), (84, 42), (90, 66)], (0.8, 1.1, 0.55), 'rr'))


def koi_koi(p, x, y, size, coats=((13, WASHI),), rows=1):
    """In broad strokes, in one row or in two."""
    shapes, row = [], 4 // rows
    for i, sign in enumerate((KO, I, KO, I)):
        for stroke, widths, ends in sign:
            at = [(x + (i % row * 1.10 + a / 100 - row * 0.55 + 0.06) * size, y + ((i // row - (rows - 1) / 2) * 1.24 + b / 100 - 0.52) * size) for a, b in stroke]
            shapes.append((brush(at, [w * size * 0.2 for w in widths], n=len(at) * 5, ends=ends), 3))
    inked(p, shapes, size * 1.4, coats=coats)


def swath(p, x, y, w, h, fill, op=1, dry=0.5):
    """A band painted with one pull of a broad brush, running dry towards the right."""
    hairs = int(h / 4.5)
    d = ''
    for i in range(hairs + 1):
        t = i / hairs
        round_ = math.sqrt(max(0, 1 - (2 * t - 1) ** 2))
        yy = y + h * t
        a = x + (1 - round_) * h * 0.5 + p.r.uniform(0, 0.12) * h
        b = x + w - (1 - round_) * h * 0.7 - p.r.expovariate(1 / (dry * h * 0.8)) - (p.r.random() < 0.3) * dry * h
        bend = -h * 0.10
        q = [
            (a, yy),
            (a + (b - a) * 0.33, yy + bend + p.r.uniform(-1, 1)),
            (a + (b - a) * 0.7, yy + bend * 0.6 + p.r.uniform(-1, 1)),
            (b, yy + p.r.uniform(-2, 2)),
        ]
        d += brush(q, [h / hairs * 2.1, h / hairs * 2.3, h / hairs * 1.7, 0.8], n=6, ends='rp')
    p.path(d, fill, op=op)


def sea(p, night):
    """Sun or moon over waves, in a disc."""
    sky = ((0, '#0F1630'), (0.5, INDIGO), (1, '#6A88AE')) if night else ((0, '#8F2328'), (0.45, RED), (1, '#F0A14E'))
    p.disc(C[0], C[1] + 10, R + 9, '#0B0710', op=0.4)
    p.disc(*C, R + 9, '#2C1B1F')
    p.disc(*C, R + 5, p.lin(LEAFGOLD, 0, C[1] - R, 0, C[1] + R))
    p.clip(circle(*C, R))
    p.path(circle(*C, R), p.lin(sky, 0, C[1] - R, 0, C[1] + R))
    p.grain(C[0] - R, C[1] - R, 2 * R, 2 * R, '#0B1228' if night else '#7A1620', 0.3)
    p.disc(C[0], C[1] - 12, 146, p.lin(((0, '#FFFDF2'), (1, '#F6DFA6')) if night else ((0, '#FBE6AE'), (1, '#F0B04A')), 0, C[1] - 158, 0, C[1] + 134))
    seas = ((INDIGO, '#7F9BBD'), ('#101830', '#7F9BBD')) if night else ((SLATE, WASHI), (INDIGO, '#B9CBDC'))
    for (water, foam), t in zip(seas, (132, 176)):
        surf(p, C[0] - R, C[0] + R, C[1] + t, C[1] + R, 0.19, water, foam)
    p.close()


def answer(night=False, pressed=False, w=306, h=292):
    """The two answers to a new yaku: the day goes on, the night ends."""
    m = 40
    p = Pic(w + 2 * m, h + 2 * m, 8, 1.5, m)
    x = m
    y = m + (8 if pressed else 0)
    cx = x + w * (0.53 if not night else 0.46)
    sky, grain, disc, mist, seas = (
        (
            (
                ((0, '#0F1630'), (0.5, INDIGO), (1, '#6A88AE')),
                '#0B1228',
                ((0, '#FFFDF2'), (1, '#F6DFA6')),
                '#4C6C97',
                ((INDIGO, '#7F9BBD'), ('#101830', '#7F9BBD')),
            )
        )
        if night
        else (((0, '#8F2328'), (0.45, RED), (1, '#F0A14E')), '#7A1620', ((0, '#FBE6AE'), (1, '#F0B04A')), CRIM, ((SLATE, WASHI), (INDIGO, '#B9CBDC')))
    )
    p.shadow(x, m, w, h, 34, 14 if pressed else 26, 9 if pressed else 16, 0.6)
    p.path(cut(x, m + 10, w, h, 34, p.r), '#0B0710')
    d = rrect(x, y, w, h, 34)
    p.clip(d)
    p.path(d, p.lin(sky, 0, y, 0, y + h))
    p.grain(x, y, w, h, grain, 0.3)
    p.disc(cx, y + 156, 128, p.lin(disc, 0, y + 28, 0, y + 284))
    p.mist(
        [(x + w - 110, x + w + 60, y + 56, 24), (x + w - 50, x + w + 60, y + 80, 20)]
        if night
        else [(x - 60, x + 110, y + 42, 24), (x - 60, x + 60, y + 66, 20)],
        mist,
        0.9,
    )
    for (sea, foam), t in zip(seas, (0.88, 1)):
        surf(p, x, x + w, y + h * t, y + h, 0.19, sea, foam)
    p.close()
    p.path(rrect(x + 2, y + 2, w - 4, h - 4, 32), 'none', '#2C1B1F', 8)
    p.path(rrect(x + 9, y + 9, w - 18, h - 18, 26), 'none', GOLD if night else PALE, 3)
    if night:
        call(p, '勝負', x + w / 2, y + 134, 150, w - 54)
    else:
        koi_koi(p, x + w / 2, y + 123, 93, ((10, '#FFFDF6'),), 2)
    if pressed:
        p.path(d, '#0B0710', op=0.2)
    return p


def seat_call(night):
    """The call as it flies in, over the own sun or the other side's moon."""
    p = Pic(W, H, 3, 1)
    sea(p, night)
    p.mist([(170, 420, 396, 26), (170, 350, 420, 22), (650, 850, 130, 26), (700, 850, 108, 22)], PALE if not night else '#4C6C97', 0.92)
    koi_koi(p, C[0], C[1] + 6, 212)
    return p


def plain(text, size, w=W, h=420, **more):
    def draw():
        p = Pic(w, h, size, 1)
        call(p, text, w / 2, h / 2 - 4, size, w - 60, **more)
        return p

    return draw


def koi_koi_plain():
    p = Pic(W, 320, 3, 1)
    koi_koi(p, W / 2, 160, 212)
    return p


def back(night):
    p = Pic(W, H, 3, 1)
    sea(p, night)
    return p


def banner(text, size, fill, w=W, h=340, under=None):
    """White letters on one pull of the brush, with a line in small type below it."""

    def draw():
        p = Pic(w, h, 11, 1)
        band = h * (0.62 if under else 0.74)
        y = h * (0.10 if under else 0.13)
        swath(p, 16, y + 10, w - 24, band, '#0B0710', 0.42)
        swath(p, 16, y, w - 24, band, fill)
        call(p, text, w / 2 - 10, y + band / 2 - 6, size, w - 220, WASHI, ((7, '#231A1F'),))
        if under:
            write(p, 'serif', under, w / 2, h - 28, 42, '#FFFDF6', room=w - 60, edge='#14191F', width=9)
        return p

    return draw


def dealer(own):
    p = Pic(900, 420, 5, 1)
    c = (450, 168)
    p.disc(c[0], c[1] + 8, 156, '#0B0710', op=0.4)
    p.disc(*c, 156, p.lin(LEAFGOLD, 0, 12, 0, 324))
    p.disc(*c, 149, p.lin(((0, '#DE5B3B'), (1, '#9E2B34')) if own else ((0, '#3D5C8A'), (1, '#16213C')), 0, 12, 0, 324))
    call(p, '親' if own else '子', *c, 250, None, WASHI, ((9, '#231A1F'),))
    write(p, 'serif', 'あなたが親です' if own else '相手が親です', 450, 394, 52, '#FFFDF6', edge='#14191F', width=10)
    return p


SIDES = {'win': ('勝', '#8F2328', GOLD), 'lose': ('負', '#1B2E4C', '#8FA9CC'), 'draw': ('流', '#24493B', '#A7B55A')}
ENDS = {'win': '勝利', 'lose': '敗北', 'draw': '引分'}


def side(key, special=False):
    """The sign beside the winner's window; a dealt hand has a slip below it."""

    def draw():
        text, dark, light = SIDES[key]
        p = Pic(300, 320, 4, 1.5)
        call(p, text, 150, 126 if special else 150, 194 if special else 224, None, '#FFFDF6', ((22, light), (16, dark)))
        if special:
            p.path(cut(66, 250, 168, 60, 12, p.r), '#0B0710', op=0.5)
            p.path(cut(66, 246, 168, 60, 12, p.r), p.lin(LEAFGOLD, 0, 246, 0, 306), '#4A2A10', 2)
            write(p, 'serif', '手役', 150, 290, 40, INK)
        return p

    return draw


def end(key):
    """Outcome of the match."""

    def draw():
        _, dark, light = SIDES[key]
        p = Pic(900, 440, 9, 1)
        call(p, ENDS[key], 450, 214, 350, 840, '#FFFDF6', ((27, light), (19, dark)), 0.06)
        return p

    return draw


def families():
    out = {
        'Game/call_koikoi': koi_koi_plain,
        'Game/call_koikoi_own': lambda: seat_call(False),
        'Game/call_koikoi_other': lambda: seat_call(True),
        'Game/call_shobu': plain('勝負', 380),
        'Game/call_shobu_back': lambda: back(True),
        'Game/call_koikoi_back': lambda: back(False),
        'Game/logo_start': banner('対局開始', 230, RED),
        'Game/logo_your_move': banner('あなたの番', 160, RED, 820, 240),
        'Game/msg_cancel_same_month': banner('配り直し', 220, INDIGO, W, 400, '場に同じ月の札が四枚そろいました'),
        'Game/msg_cancel_special_yaku': banner('配り直し', 220, INDIGO, W, 400, '手役が重なりました'),
        'Game/game_msg_oyagime_oya': lambda: dealer(True),
        'Game/game_msg_oyagime_ko': lambda: dealer(False),
    }
    out |= {
        f'ui/answer-{key}' + ('-pressed' if pressed else ''): lambda night=night, pressed=pressed: answer(night, pressed)
        for key, night in (('koikoi', False), ('shobu', True))
        for pressed in (False, True)
    }
    for key in SIDES:
        out |= {f'Result/label_{key}': side(key), f'Result/logo_{key}': end(key)}
    return out | {f'Result/label_{key}_special': side(key, True) for key in ('win', 'lose')}
