"""A picture for waiting: the house cat sleeps in the spring sun."""
from effects import ground
from landscape import Floor, crown, glow, hills
from lessons import drawing
from pic import *
from plants import cherry


def nap():
    p = ground(73, ((0, '#D9A868'), (0.35, '#F3DDB0'), (0.66, '#E9C48E'), (1, '#B98455')), '#B07A40')
    window(p, (540, 640))
    mats(p)
    rest(p)
    sleeper(p, 560, 1440)
    for i in range(16):
        x, y = p.r.uniform(40, 1040), p.r.uniform(1330, 1880)
        p.path(blade((x, y), p.r.uniform(0, 360), 26, 15, 3, base=0.2), '#FBD9DF', '#D9748A', 1.6)
    return p


def window(p, c):
    """A round window onto a valley in blossom."""
    for r, tone in ((440, '#5E3722'), (426, '#A0683A'), (408, '#241820')):
        p.disc(*c, r, tone)
    p.clip(circle(*c, 400))
    p.path(circle(*c, 400), p.lin(((0, '#6FB0D8'), (0.6, '#CFE6EA'), (1, '#FBEFD0')), 0, 240, 0, 1040))
    p.disc(700, 440, 66, '#FFFDF2')
    p.mist([(-60, 420, 560, 26), (-60, 340, 586, 22)], '#FFFFFF', 0.7)
    hills(p, (700, '#A9BFD3'), (776, '#8FB0A8'), (850, '#86A878'))
    for i in range(9):
        tone = ('#F2BFC6', '#FBE3E3', '#F6D0D8')[i % 3]
        crown(p, 130 + i * 100, 900 + i % 2 * 34, 58, tone, mix(tone, '#FFFFFF', 0.5), '#D59AAC')
    p.path('M100 940H980V1060H100Z', '#6F9A52')
    with p.grown(8, 'transform="scale(2.4)"') as k:
        cherry.bark(k, [(398, 150), (340, 146), (276, 172), (214, 166)], [26, 19, 12, 6])
        for x, y, w, rows in ((360, 138, 110, 3), (290, 156, 96, 2), (222, 172, 80, 2), (372, 214, 70, 2)):
            cherry.cloud(k, x, y, w, rows, leaves=0)
    p.close()
    p.disc(*c, 400, 'none', '#241820', 7)


def mats(p):
    """Straw mats with cloth borders, and the sun that falls on them."""
    floor = Floor(1010)
    p.path('M0 1200H1080V1920H0Z', p.lin(((0, '#C9B06A'), (1, '#8E7A44')), 0, 1200, 0, 1920))
    p.path(''.join(f'M0 {n(floor.at(0, z)[1])}H1080' for z in (4.4, 4, 3.6, 3.3, 3, 2.75, 2.5, 2.3, 2.1, 1.9, 1.75, 1.6, 1.46, 1.34, 1.22, 1.12, 1.04)), 'none', '#7A683A', 1.6, 0.35)
    for x in (-0.66, 0.6):
        p.path(floor.face(x, x + 0.075, 0.9, 5), '#2B4468', '#16263E', 2)
        p.path(floor.face(x + 0.03, x + 0.045, 0.9, 5), GOLD, op=0.5)
    glow(p, 580, 1470, 620, '#FFF6CC', 0.85, 0.5)
    p.path('M0 1180H1080V1206H0Z', '#5E3722', '#2C1410', 4)


def rest(p):
    """The cushion, tea that somebody left, and the cards of a game that can wait."""
    p.path(smooth([(170, 1540), (220, 1474), (560, 1450), (900, 1474), (950, 1540), (900, 1620), (560, 1648), (220, 1620)]), '#2A1410', op=0.35, more=' transform="translate(0 22)"')
    body = smooth([(160, 1530), (216, 1460), (560, 1436), (904, 1460), (960, 1530), (910, 1606), (560, 1636), (210, 1606)])
    p.path(body, p.lin(((0, '#D9533A'), (1, '#8F2328')), 0, 1436, 0, 1636), '#3E0E14', 7)
    p.path('M196 1534Q560 1586 924 1534', 'none', '#F0A27E', 4, 0.7)
    for x in (172, 948):
        p.disc(x, 1534, 20, GOLD, '#5A3410', 5)
    p.path(rrect(36, 1690, 300, 40, 12), '#5A2A20', '#2C1410', 5)
    p.path(smooth([(30, 1690, 'c'), (70, 1650, 'c'), (306, 1650, 'c'), (342, 1690, 'c')]), '#A8503A', '#2C1410', 5)
    drawing('items/20010001', 58, 1544, 130)(p)
    drawing('items/20010002', 182, 1562, 128)(p)
    for number, x, y, turn in (('62000033', 560, 1700, -16), ('62000080', 680, 1690, -2), ('62000090', 800, 1706, 13)):
        p.open(f'transform="translate({x} {y}) scale(1 0.78) rotate({turn} 70 115)"')
        p.shadow(0, 0, 140, 229, 8, 8, 6)
        drawing(f'cards/{number}', 0, 0, 140)(p)
        p.close()


def sleeper(p, x, y):
    """Calico cat, curled up."""
    q = lambda *c: smooth([(x + a[0], y + a[1], *a[2:]) for a in c])
    L = '#2C1B1F'
    p.path(q((-270, 60), (-250, -90), (-120, -190), (60, -200), (220, -130), (280, 10), (230, 100), (0, 124), (-190, 112)), '#FFFBF0', L, 8)
    p.path(q((20, -196), (120, -196), (216, -130), (262, -40), (190, -60), (110, -90), (40, -130)), '#E0822C')
    p.path(q((150, 100), (236, 96), (276, 20), (250, -20), (190, 20)), '#3B2A2E')
    for i in range(3):
        p.path(brush([(x + 60 + i * 46, y - 176 + i * 22), (x + 84 + i * 44, y - 150 + i * 24), (x + 92 + i * 42, y - 118 + i * 26)], [2, 9, 2], ends='pp'), '#B5601A')
    p.path(brush([(x - 60, y - 150), (x - 30, y - 60), (x - 60, y + 40)], [1, 7, 1], ends='pp'), '#D9CDB6')
    p.path(brush([(x + 250, y + 40), (x + 160, y + 118), (x - 20, y + 128), (x - 110, y + 104)], [54, 58, 52, 40], ends='rr'), '#FFFBF0', L, 8)
    p.path(brush([(x - 60, y + 116), (x - 112, y + 103)], [46, 34], ends='rr'), '#E0822C')
    # head on its paws
    p.path(
        q((-300, -30), (-296, -128, 'c'), (-236, -92), (-180, -96), (-110, -138, 'c'), (-98, -34), (-120, 50), (-200, 84), (-276, 50)),
        '#FFFBF0',
        L,
        8,
    )
    p.path(q((-298, -40), (-294, -124, 'c'), (-236, -90), (-214, -50), (-250, -20)), '#3B2A2E')
    p.path(q((-180, -94), (-112, -134, 'c'), (-100, -40), (-140, -34), (-170, -60)), '#E0822C')
    for q0 in (((-282, -90), (-286, -112, 'c'), (-256, -92)), ((-146, -96), (-122, -118, 'c'), (-116, -76))):
        p.path(q(*q0), '#F0A79A')
    for e in (-248, -156):
        p.path(f'M{x + e - 22} {y - 4}Q{x + e} {y + 16} {x + e + 22} {y - 4}', 'none', L, 7)
    p.path(q((-212, 14), (-192, 14), (-202, 26)), '#D9748A', L, 2)
    p.path(f'M{x - 202} {y + 26}Q{x - 214} {y + 42} {x - 228} {y + 34}M{x - 202} {y + 26}Q{x - 190} {y + 42} {x - 176} {y + 34}', 'none', L, 5)
    for s in (-1, 1):
        p.path(''.join(f'M{x - 202 + s * 60} {y + 20 + i * 12}L{x - 202 + s * 122} {y + 10 + i * 20}' for i in range(3)), 'none', L, 3, 0.6)
    p.disc(x - 262, y + 24, 14, '#F0A79A', op=0.8)
    p.disc(x - 142, y + 24, 14, '#F0A79A', op=0.8)
    p.path(brush([(x - 250, y + 74), (x - 190, y + 94), (x - 140, y + 72)], [14, 18, 14], ends='rr'), RED, L, 4)
    p.disc(x - 196, y + 102, 15, GOLD, L, 4)
