"""Pictures that are mostly words: header names, yaku slips, seals, letters that stand for marks."""
import icons
from lettering import line
from pic import *
from table import seal, tag

YAKU = {
    0: '五光',
    1: '四光',
    2: '雨四光',
    3: '三光',
    6: '花見で一杯',
    7: '月見で一杯',
    8: 'のみ',
    9: '猪鹿蝶',
    11: '赤短',
    12: '青短',
    15: 'ぶっく',
    29: 'たね',
    30: 'たん',
    31: 'かす',
    32: '手四',
    33: 'くっつき',
}


def write(p, style, text, x, y, size, fill=WASHI, anchor='middle', room=None, space=0, edge=None, width=0):
    """A line of text; returns its width."""
    d, w = line(style, text, x, y, size, anchor, room, space)
    if edge:
        p.path(d, edge, edge, width)
    p.path(d, fill)
    return w


def slip(name, full, count=None):
    """The name on its slip; a complete counting yaku also tells its cards."""
    p = tag(full)
    ink = INK if full else WASHI
    if count is None:
        write(p, 'serif', name, 61, 36, 31 if len(name) < 5 else 30, ink, room=106)
    else:
        write(p, 'serif', name, 14, 36, 30, ink, 'start', 62)
        p.disc(97, 25, 17, p.lin(((0, '#DE5B3B'), (1, '#B02C22')), 0, 8, 0, 42))
        write(p, 'serif', str(count), 97, 33, 23, '#FFFDF6', room=25)
    return p


def slips():
    """a: one card is missing; b: complete. The counting yaku have a b for each number of cards."""
    out = {}
    for i, name in YAKU.items():
        out[f'yaku/a_{i}'] = lambda name=name: slip(name, False)
        out[f'yaku/b_{i}'] = lambda name=name: slip(name, True)
    for kind, i, counts in (('tane', 29, range(5, 10)), ('tan', 30, range(5, 11)), ('kasu', 31, range(10, 25))):
        for count in counts:
            out[f'yaku/{kind}_b_{count}'] = lambda i=i, count=count: slip(YAKU[i], True, count)
    return out


HEADS = {
    'Stage0009/game_head_Stage0009': '宵の座敷',
    'Stage0001/game_head_Stage0001': '月の縁側',
    'Stage0002/game_head_Stage0002': '紅葉の庭',
    'game_head_friend': '友だち対戦',
    'game_head_renshu': '練習戦',
    'game_head_event': '祭りの一局',
    'game_head_competition': '争奪道場',
    'game_head_story': '物語',
}


def rounds(outcome):
    """Small panel for one round of a match."""
    p = Pic(92, 100, 3)
    paper = {
        'open': LACQUER,
        'won': ((0, '#DE5B3B'), (1, '#9E2B34')),
        'lost': ((0, '#3D5C8A'), (1, '#16213C')),
        'drawn': ((0, '#3E7A5F'), (1, '#1D3D33')),
    }[outcome]
    p.path(rrect(4, 9, 84, 88, 16), '#0B0710', op=0.5)
    p.path(rrect(4, 4, 84, 88, 16), p.lin(paper, 4, 4, 30, 92), GOLD if outcome != 'open' else '#7A5A44', 2.4)
    return p


def head(text):
    """Stands between two slits of the curtain."""
    p = Pic(210, 54, 1)
    write(p, 'serif', text, 107, 41, 38, room=186, space=5)
    return p


def role(dealer, active):
    """The seal for dealer or other side; a gold rim for the seat to move."""
    p = seal(58, RED if dealer else INDIGO)
    if active:
        p.disc(29, 29, 27, 'none', p.lin(LEAFGOLD, 0, 0, 0, 58), 4)
    write(p, 'serif', '親' if dealer else '子', 29, 41, 33)
    return p


def doubled(reason):
    """Seal stamped beside a sum that was doubled."""
    p = Pic(156, 160, 1)
    c = 78
    p.disc(c, c + 4, 75, '#1A0A0E', op=0.5)
    p.disc(c, c, 75, p.lin(((0, "#D9533A"), (1, "#B5321F")), 0, 0, 0, 156), WASHI, 2.4)
    p.disc(c, c, 67, 'none', '#F5B08E', 1.6, 0.7)
    write(p, 'serif', reason, c, 68, 27, room=112)
    write(p, 'serif', '2倍', c, 118, 50, '#FFFDF6')
    return p


def thinking():
    """Shown beside a seat while it chooses."""
    p = Pic(250, 74, 2)
    p.path(rrect(4, 8, 242, 62, 31), '#0B0710', op=0.5)
    p.path(rrect(4, 4, 242, 62, 31), p.lin(LACQUER, 0, 4, 60, 66), GOLD, 2.4)
    write(p, 'serif', '思案中', 96, 47, 34)
    for i, y in enumerate((36, 33, 36)):
        p.disc(172 + i * 22, y, 6.5, PALE)
    return p


MARKS = {
    'round': {'r': ('回戦', 64, WASHI), 'w': ('勝利', 64, WASHI), 'l': ('敗北', 64, '#B9CBDC'), 'd': ('引分', 64, WASHI)},
    'points': {'l': ('最終', 62, PALE), 'd': ('切断', 62, '#E9A08C'), 'r': ('降参', 62, '#E9A08C')},
    'dan': {'d': ('段', 74, WASHI), 'k': ('人抜き', 62, WASHI)},
}


def mark(text, size, fill):
    """One em is 100 high; the baseline lies at 87, where the text of this size has it."""
    d, w = line("serif", text, 3, 87, size, "start")
    p = Pic(round(w + 6), 100, 1)
    p.path(d, fill)
    return p


def marks():
    out = {}
    for style, letters in MARKS.items():
        signs = {str(i): (str(i), 100, PALE) for i in range(10)} | letters
        out |= {f'marks/{style}.sheet/{key}': lambda sign=sign: mark(*sign) for key, sign in signs.items()}
    return out


def families():
    out = slips() | marks() | {f'Game/{name}': lambda text=text: head(text) for name, text in HEADS.items()}
    for key, dealer in (('oya', True), ('ko', False)):
        out |= {f'ui/seal-{key}': lambda dealer=dealer: role(dealer, False), f'ui/seal-{key}-active': lambda dealer=dealer: role(dealer, True)}
    return out | {
        'Result/seal_over7': lambda: doubled('七文以上'),
        'Result/seal_koikoi': lambda: doubled('こいこい返し'),
        'Game/logo_thinking': thinking,
        **{f'Result/round_{outcome}': lambda outcome=outcome: rounds(outcome) for outcome in ('open', 'won', 'lost', 'drawn')},
        'marks/heart.sheet/0': lambda: Copy('ui/icon-heart'),
        'marks/star.sheet/0': lambda: Copy('ui/icon-star'),
        'Main/text.sheet/main_icon_currency_Coin': icons.coin,
        'Main/text.sheet/main_icon_currency_Hogyoku': icons.gem,
    }
