"""What the stories turn on, seen from near: it lies on a table, above the place of the words."""
from lettering import glyph, line
from scene import *

EDGE = '#2A1820'
CARDS = Path(__file__).resolve().parents[3] / 'content/art/cards'
WOOD, CLOTH, DUSK, STRAW = ('#B97E4E', '#6A3E2A'), ('#3E7A5C', '#1C4434'), ('#5A5484', '#231E3C'), ('#D9BC84', '#8A6A44')
X, Y = 540, 720  # the middle of what is seen


def table(seed, tones):
    """A table from above, lit where the thing lies."""
    p = sheet(seed, ((0, mix(tones[0], tones[1], 0.5)), (0.38, tones[0]), (0.75, tones[1]), (1, '#170F18')), HEIGHT, tones[1], 0.5)
    glow(p, X, Y - 60, 760, '#FFF3D0', 0.5)
    shade(p, '#170F18', 0.45, 0.5, 0.2, 0.6)
    return p


def shadow(p, shape, x=10, y=22):
    p.path(shape, '#170F18', op=0.35, more=f' transform="translate({x} {y})"')


def column(p, text, x, y, size, ink=INK, op=1):
    """Upright writing, its first letter at the top."""
    d = ''
    for i, c in enumerate(text):
        if c in '、。':
            d += glyph('serif', c).around(x + size * 0.34, y + (i + 0.2) * size, size * 1.3)
        elif c != '　':
            d += glyph('serif', c).around(x, y + (i + 0.5) * size, size * 0.92)
    p.path(d, ink, op=op)


def card(p, art, x, y, width, turn=0):
    """One of the game's cards round x, y."""
    h = width * 540 / 330
    p.open(f'transform="translate({n(x)} {n(y)}) rotate({turn})"')
    p.shadow(-width / 2, -h / 2, width, h, 20, 20, 14)
    p.put(str(CARDS / f'{art}.svg'), -width / 2, -h / 2, width)
    p.close()


# Cards ------------------------------------------------------------------------------------------------------------------------------

def backs():
    """All the others, turned over."""
    p = table(302, WOOD)
    for i in range(5):
        card(p, 61000006, X + (i - 2) * 150, Y + 20 + abs(i - 2) * 34, 400, (i - 2) * 11)
    return p


def alone(art):
    p = table(318, DUSK)
    card(p, art, X, Y - 20, 500, -4)
    return p


def pair():
    """Two of the same month."""
    p = table(303, CLOTH)
    card(p, 62000032, X - 210, Y - 20, 400, -5)
    card(p, 62000030, X + 210, Y + 10, 400, 4)
    return p


def boar_deer_butterflies():
    p = table(304, CLOTH)
    for i, art in enumerate((62000070, 62000100, 62000060)):
        card(p, art, X + (i - 1) * 330, Y + (i % 2) * -50 + 20, 330, (i - 1) * 5)
    return p


def one_missing():
    """Two lights, and the place for a third."""
    p = table(305, CLOTH)
    card(p, 62000010, X - 330, Y, 320, -4)
    card(p, 62000080, X, Y - 30, 320)
    p.open(f'transform="translate({X + 330} {Y}) rotate(4)"')
    p.path(rrect(-160, -262, 320, 524, 20), '#170F18', '#F3D58A', 7, 0.4, ' stroke-dasharray="34 22"')
    p.close()
    return p


# Things -----------------------------------------------------------------------------------------------------------------------------

def dumpling():
    """Only one skewer."""
    p = table(306, WOOD)
    plate = smooth([(X + 430 * math.cos(a / 4 * math.pi), Y + 130 + 190 * math.sin(a / 4 * math.pi)) for a in range(8)])
    shadow(p, plate, 0, 40)
    p.path(plate, p.lin(((0, '#F6EFDF'), (1, '#A9B9B4')), 0, Y - 60, 0, Y + 320), EDGE, 7)
    p.open(f'transform="translate({X} {Y + 130}) scale(1 .44)"')
    p.disc(0, 0, 330, 'none', '#3E6A7A', 12, 0.7)
    p.close()
    p.path(brush([(X - 450, Y + 250), (X + 400, Y - 110)], [19, 13], ends='rp'), '#D9A868', EDGE, 6)
    for i, tone in enumerate(('#F2BFC6', '#FFFDF6', '#B4CC84')):
        x, y, r = X - 190 + i * 205, Y + 138 - i * 87, 124
        shadow(p, circle(x, y, r), 6, 26)
        p.disc(x, y, r, p.rad(((0, mix(tone, '#FFFFFF', 0.6)), (0.6, tone), (1, mix(tone, '#7A4630', 0.35))), x - 34, y - 44, r * 1.5), EDGE, 7)
        p.path(brush([(x - 74, y - 22), (x - 50, y - 66), (x - 6, y - 84)], [4, 20, 5], ends='rr'), '#FFFFFF', op=0.8)
    return p


def paper(p, w, h, turn=0, folds=0):
    """A sheet in the middle; what follows is drawn on it, until it is closed."""
    p.open(f'transform="translate({X} {Y}) rotate({turn})"')
    p.shadow(-w / 2, -h / 2, w, h, 6, 20, 14)
    p.washi(-w / 2, -h / 2, w, h, 5)
    p.path(''.join(f'M{n(-w / 2 + w * i / (folds + 1))} {n(-h / 2)}v{n(h)}' for i in range(1, folds + 1)), 'none', '#BFA57C', 3, 0.7)


def contract():
    """The large letters are quickly read."""
    p = table(307, WOOD)
    paper(p, 700, 960, -3)
    column(p, '札番になります届', 230, -400, 96)
    for i, text in enumerate(('一年契約。だんご支給。', '契約は自動更新とする。', '札番の札は、番号札の札とする。', 'だんごを賭けてはならない。')):
        column(p, text, 116 - i * 46, -390, 27, op=0.8)
    column(p, 'お名前', -150, -390, 44)
    p.path('M-150 -230V300', 'none', INK, 3, 0.5)
    p.path(rrect(-290, 240, 130, 130, 16), 'none', RED, 11)
    column(p, '生肖', -225, 254, 50, RED)
    p.close()
    p.path(brush([(1010, 420), (950, 1050)], [30, 26], ends='rc'), p.lin(((0, '#D9A868'), (1, '#8A5A36')), 960, 0, 1000, 0), EDGE, 6)
    p.path(brush([(950, 1050), (944, 1110), (926, 1170)], [30, 34, 3], ends='cp'), INK, EDGE, 4)
    return p


def book(p, w=940, h=800):
    """An open ledger; what follows is drawn on it, until it is closed."""
    p.open(f'transform="translate({X} {Y}) rotate(-2)"')
    p.shadow(-w / 2 - 14, -h / 2 - 10, w + 28, h + 24, 10, 22, 16)
    p.path(rrect(-w / 2 - 16, -h / 2 - 12, w + 32, h + 26, 12), '#2C4A6A', EDGE, 6)
    for s in (-1, 1):
        p.path(smooth([(0, -h / 2 + 14, 'c'), (s * w / 4, -h / 2 - 10), (s * w / 2, -h / 2, 'c'), (s * w / 2, h / 2, 'c'), (s * w / 4, h / 2 - 8), (0, h / 2 + 12, 'c')]),
            p.lin(((0, '#D9C9A6'), (0.2, '#F6EFDF'), (1, '#FCF7EB')), 0, 0, s * w / 2, 0), '#8A6E50', 3)
        p.path(''.join(f'M{s * (40 + i * 82)} {n(-h / 2 + 40)}V{n(h / 2 - 40)}' for i in range(6)), 'none', '#C8402B', 2.4, 0.45)


def not_for_sale():
    """Nene's stocktaking."""
    p = table(308, WOOD)
    book(p)
    for i, (text, op) in enumerate((('座布団　十三　十文', 0.55), ('だんご　　九　四文', 0.55), ('こま　　　一　四文', 0.55), ('湯のみ　十二　四文', 0.55))):
        column(p, text, 408 - i * 82, -320, 62, op=op)
    column(p, '湯のみ　　一　非売品', -82, -330, 66)
    column(p, '札番さん　一　非売品', -246, -330, 66)
    p.close()
    return p


def wet_page():
    """Written with something that only rain brings out."""
    p = table(309, DUSK)
    book(p)
    for i, text in enumerate(('札番、だんごのかわりに打つ。', '石段が、一段、多い。', '十二人に聞く。')):
        column(p, text, 408 - i * 82, -330, 44, '#4F5FA0', 0.6)
    column(p, '二月二十九日', -84, -330, 92, '#27406F')
    column(p, '勝ったのは、こはる', -250, -330, 72, '#27406F')
    drops = ''.join(circle(p.r.uniform(-440, 440), p.r.uniform(-370, 370), p.r.uniform(9, 40)) for _ in range(26))
    p.path(drops, '#8FB4C8', '#FFFFFF', 3, 0.34)
    p.close()
    return p


def coin():
    """Four mon, and somebody has bitten into it twice."""
    p = table(310, DUSK)
    r = 350
    rim = []
    for i in range(120):
        a = i * 3
        bitten = any(abs((a - at + 180) % 360 - 180) < 22 for at in (38, 318))
        rim.append(pol((X, Y), r - (34 + 13 * (i % 3) if bitten else 0), a))
    shape = smooth(rim)
    shadow(p, shape, 12, 30)
    p.path(shape, p.lin(((0, '#F3D58A'), (0.45, '#D9A23C'), (1, '#8A5A24')), X - r, Y - r, X + r, Y + r), EDGE, 9)
    p.disc(X, Y, r - 66, 'none', '#8A5A24', 9)
    p.disc(X - 3, Y - 4, r - 66, 'none', '#FFEFB8', 4)
    p.path(rrect(X - 76, Y - 76, 152, 152, 5), p.lin(((0, '#3A3454'), (1, '#5A5484')), 0, Y - 76, 0, Y + 76), EDGE, 9)
    for c, a, b in (('四', 0, -182), ('文', 0, 182), ('月', 182, 0), ('日', -182, 0)):
        p.path(glyph('serif', c).around(X + a, Y + b, 150), '#6A4220')
    return p


def letter(text):
    """A letter of eight signs. With one more it says something else."""
    p = table(311, STRAW)
    paper(p, 560, 940, 3, 2)
    column(p, text, 0, -400, 92)
    column(p, 'みお', -196, 170, 62, op=0.8)
    p.close()
    return p


# How late Akane is with them. The last one is still in time.
THANKS = 'こま　かさ　四年と二日', 'しずは　お茶　三千九百十二杯', 'ねね　二文　二年と五日', '札番　来てくれたこと'


def note(seed, *lines):
    """Kept where nobody looks: behind a mirror, or behind a clock."""
    p = table(seed, DUSK)
    paper(p, 140 + 130 * len(lines), 940, -2)
    for i, text in enumerate(lines):
        column(p, text, (len(lines) - 1) * 65 - i * 130, -410, min(70, 820 / len(text)))
    p.close()
    return p


def parcel():
    """The name has been rubbed off on a long way."""
    p = table(312, WOOD)
    p.open(f'transform="translate({X} {Y + 10}) rotate(-4)"')
    p.shadow(-380, -330, 760, 660, 16, 24, 24)
    p.path(rrect(-380, -330, 760, 660, 14), p.lin(((0, '#D9B67C'), (1, '#9C7446')), 0, -330, 0, 330), EDGE, 7)
    p.fibres(-370, -320, 740, 640, '#7A5230', 0.5, 3000)
    p.path('M-380 -250L-300 -330M380 -250L300 -330M-380 250L-300 330M380 250L300 330', 'none', '#7A5230', 5)
    for d in ('M-386 120H386', 'M-190 -336V336'):
        p.path(d, 'none', EDGE, 30)
        p.path(d, 'none', '#C8402B', 18)
    p.path('M-190 120C-300 20 -330 130 -190 120C-60 10 -40 140 -190 120L-260 230M-190 120L-110 236', 'none', EDGE, 30)
    p.path('M-190 120C-300 20 -330 130 -190 120C-60 10 -40 140 -190 120L-260 230M-190 120L-110 236', 'none', '#D9563E', 17)
    p.washi(-20, -276, 330, 350, 4)
    column(p, '番さま', 200, -146, 68)
    p.path(brush([(196, -250), (206, -210), (194, -168)], [60, 76, 50], ends='rr', wob=0.3, rng=p.r), '#A99A86', op=0.7)
    column(p, '三月三日', 84, -240, 52, op=0.7)
    p.close()
    return p


def rice_cake():
    """Somebody looks out of it."""
    p = table(313, WOOD)
    shape = smooth([(X - 420, Y + 150), (X - 350, Y - 130), (X - 150, Y - 270), (X + 130, Y - 280), (X + 350, Y - 120), (X + 424, Y + 150), (X + 300, Y + 290), (X, Y + 320), (X - 300, Y + 290)])
    shadow(p, shape, 0, 40)
    p.path(shape, p.rad(((0, '#FFFFFF'), (0.6, '#F9F3E6'), (1, '#CDBB95')), X - 90, Y - 120, 620), EDGE, 8)
    p.path(brush([(X - 300, Y - 40), (X - 220, Y - 170), (X - 80, Y - 226)], [6, 34, 6], ends='rr'), '#FFFFFF')
    hole = smooth([(X - 120, Y + 10), (X - 84, Y - 100), (X + 20, Y - 134), (X + 122, Y - 86), (X + 146, Y + 22), (X + 84, Y + 112), (X - 50, Y + 118)])
    p.path(hole, '#3A2430', EDGE, 8)
    p.clip(hole)
    p.disc(X + 10, Y + 30, 150, '#FBE3CE')
    p.disc(X + 12, Y + 6, 66, '#FFFFFF', EDGE, 7)
    p.disc(X + 12, Y + 10, 45, p.lin(((0, '#5A1A34'), (1, '#D2506E')), 0, Y - 34, 0, Y + 54))
    p.disc(X - 6, Y - 12, 15, '#FFFFFF')
    p.disc(X + 88, Y + 86, 30, '#F2A0A8', op=0.7)
    p.close()
    return p


def lots():
    """Nobody can draw a blank."""
    p = table(314, STRAW)
    p.path(poly((X - 330, Y - 20), (X + 330, Y - 20), (X + 290, Y + 330), (X - 290, Y + 330)), '#170F18', op=0.35, more=' transform="translate(0 34)"')
    p.path(poly((X - 330, Y - 120), (X + 330, Y - 120), (X + 330, Y - 20), (X - 330, Y - 20)), '#3A1820', EDGE, 7)
    for i, (x, y, turn) in enumerate(((-240, -90, -16), (-120, -190, -7), (10, -120, 3), (130, -210, 9), (248, -100, 17))):
        p.open(f'transform="translate({X + x} {Y + y}) rotate({turn})"')
        p.shadow(-58, -190, 116, 360, 5, 10, 6)
        p.washi(-58, -190, 116, 360, 4)
        column(p, 'ももか', 0, -170, 82)
        p.close()
    p.path(poly((X - 330, Y - 10), (X + 330, Y - 10), (X + 290, Y + 330), (X - 290, Y + 330)), p.lin(((0, '#C8402B'), (1, '#8F2328')), 0, Y, 0, Y + 330), EDGE, 8)
    p.path(glyph('brush', 'く').around(X - 70, Y + 160, 190) + glyph('brush', 'じ').around(X + 80, Y + 160, 190), '#F3D58A')
    return p


def cups():
    """One for each, and one more; all of them steam."""
    p = table(315, WOOD)
    tones = ('#3E7A5F', '#C94A54', '#F2BFC6', '#8873AE', '#4F5FA0', '#9E2B34', '#A7B55A', '#E9D9B0', '#E0A52C', '#D9602E', '#6B9440', '#6A4F92', '#FFFDF6')
    for row, (y, first, count, r) in enumerate(((390, 0, 4, 92), (620, 4, 5, 98), (880, 9, 4, 106))):
        for i in range(count):
            x, tone = X + (i - (count - 1) / 2) * r * 2.2, tones[first + i]
            cup = smooth([(x - r * 0.84, y, 'c'), (x - r * 0.76, y + r * 0.9), (x - r * 0.4, y + r * 1.2, 'c'), (x + r * 0.4, y + r * 1.2, 'c'), (x + r * 0.76, y + r * 0.9), (x + r * 0.84, y, 'c')])
            shadow(p, cup, 8, 16)
            p.path(cup, p.lin(((0, mix(tone, '#FFFFFF', 0.3)), (1, mix(tone, '#3A1A2A', 0.35))), x - r, 0, x + r, 0), EDGE, 6)
            p.open(f'transform="translate({n(x)} {n(y)}) scale(1 .36)"')
            p.disc(0, 0, r * 0.84, mix(tone, '#FFFFFF', 0.4), EDGE, 9)
            p.disc(0, 6, r * 0.68, '#8FA04A')
            p.close()
            steam = brush([(x - 8, y - 16), (x + 20, y - 62), (x - 16, y - 104), (x + 12, y - 160)], [4, 20, 24, 2], ends='pp')
            p.path(steam, '#FFFFFF', op=0.55)
    return p
