"""The precinct of the shrine at noon."""
from labels import write
from ropes import straw, zigzag
from scene import *

COPPER = ((0, '#A9D2C0'), (0.45, '#5FA394'), (1, '#2E6A68'))
RED, RED_INK = '#D2452C', '#4A141C'


def shrine():
    """The bell rope hangs from a straw rope as thick as a girl."""
    p = sheet(221, ((0, '#4FA3C4'), (0.4, '#A9DADB'), (0.7, '#EFF6DC'), (1, '#FFFBE6')), 900, '#2F7FA0', 0.18)
    p.mist([(-80, 150, 120, 30), (-80, 90, 148, 26), (930, 1160, 60, 28), (990, 1160, 86, 24)], '#FFFFFF', 0.85)
    for side in (-1, 1):
        for dx, y, r, tone, lit in ((480, 560, 170, '#4C8A5A', '#6FA468'), (600, 700, 170, '#3E7A5F', '#5E9662'),
            (500, 840, 150, '#2F5B47', '#4C8A5A'), (610, 960, 150, '#24493B', '#3E7A5F'), (580, 1130, 150, '#1F4034', '#2F5B47')):
            cushion(p, 540 + side * dx, y, r, tone, '#17352E', lit)
    ground = 1210
    with p.middle():
        hall(p, ground)
    gravel(p, ground)
    with p.middle():
        stairs(p, ground)
        offering(p, 540, 1150)
        gable(p)
        plaque(p, 540, 408)
        straw_rope(p)
        bell(p, 540, 668)
        roof(p)
    return p


def hall(p, ground):
    """Pillars, white walls in the shade of the roof, and the dark inside with its two lamps."""
    p.path(box(440, ground, 60, 1020), '#F6EFDF', RED_INK, 4)
    p.path(box(440, 640, 60, 1020), p.lin(((0, ('#5E7A96', 0.75)), (0.75, ('#5E7A96', 0.55)), (0.76, ('#5E7A96', 0)), (1, ('#5E7A96', 0))), 0, 440, 0, 640))
    p.path(box(480, ground - 60, 236, 844), p.lin(((0, '#1C1218'), (0.6, '#3A2026'), (1, '#5E3430')), 0, 480, 0, ground), RED_INK, 4)
    p.path(''.join(f'M{x} 500V1150' for x in range(268, 844, 34)) + ''.join(f'M236 {y}H844' for y in range(560, 1150, 34)), 'none', '#6A3A30', 3, 0.5)
    p.path(box(540, 1150, 452, 628), p.lin(((0, '#140C12'), (1, '#3A2026')), 0, 540, 0, 1150))
    for x in (334, 746):
        glow(p, x, 870, 150, '#FFC268', 0.8)
        p.path(f'M{x} 500V820', 'none', '#140C12', 5)
        p.path(smooth([(x - 24, 830, 'c'), (x + 24, 830, 'c'), (x + 34, 874), (x + 24, 918, 'c'), (x - 24, 918, 'c'), (x - 34, 874)]),
            p.lin(((0, '#FFF6DC'), (1, '#F9C878')), 0, 830, 0, 918), '#2A1418', 5)
    for x in (72, 862):
        p.path(box(640, 960, x, x + 146), '#3E7A5F', RED_INK, 6)
        p.path(''.join(f'M{x + k} 640V960' for k in range(14, 146, 17)), 'none', '#20483A', 7)
    for x in (40, 226, 854, 1040):
        p.path(box(440, ground, x - 29, x + 29), p.lin(((0, '#F08A62'), (0.4, RED), (1, '#8F2328')), x - 29, 0, x + 29, 0), RED_INK, 4)
        p.path(box(440, 590, x - 29, x + 29), '#3A1430', op=0.35)
        p.path(box(ground - 44, ground, x - 34, x + 34), '#2C1B1F', GOLD, 3)
    p.path(box(990, 1024, 69, 197) + box(990, 1024, 883, 1011), RED, RED_INK, 4)


def gravel(p, ground):
    """Raked white stones, and a paved way."""
    p.path(box(ground, HEIGHT), p.lin(((0, '#F6F2E2'), (0.35, '#DAD8CA'), (0.7, '#A9B0AE'), (1, '#76848A')), 0, ground, 0, HEIGHT))
    s = Space(540, 880, 1.1, 700)
    rakes = ''
    for x in [k * 0.16 for k in range(-26, 27)]:
        if abs(x) > 1.0:
            a, b = s.at(x, 0, 2.33), s.at(x, 0, 0.7)
            rakes += f'M{n(a[0])} {n(a[1])}L{n(b[0])} {n(b[1])}'
    p.path(rakes, 'none', '#8A948E', 3, 0.35)
    p.path(s.floor(-0.92, 0.92, 0.7, 2.34), p.lin(((0, '#CFD0C4'), (1, '#66747C')), 0, ground, 0, HEIGHT), '#5E6E74', 4)
    z, d, row = 2.34, '', 0
    while z > 0.72:
        a, b, c = s.at(-0.92, 0, z), s.at(0.92, 0, z), s.at((0.3, -0.3)[row % 2], 0, z)
        e = s.at((0.3, -0.3)[row % 2], 0, z * 0.84)
        d += f'M{n(a[0])} {n(a[1])}H{n(b[0])}M{n(c[0])} {n(c[1])}L{n(e[0])} {n(e[1])}'
        z, row = z * 0.84, row + 1
    p.path(d, 'none', '#5E6E74', 4, 0.45)


def stairs(p, ground):
    for half, top in ((330, ground - 60), (370, ground - 30), (410, ground)):
        p.path(box(top, top + 30, 540 - half, 540 + half), p.lin(((0, '#F6F2E2'), (0.3, '#C0C4BA'), (1, '#8A9492')), 0, top, 0, top + 30), '#4E5C60', 3)


def offering(p, x, y):
    """The box for coins, with the twelve petals on both sides of the rope."""
    w, h = 236, 160
    p.path(box(y - h, y, x - w, x + w), p.lin(((0, '#D09A62'), (1, '#8A5531')), 0, y - h, 0, y), '#2A1820', 5)
    p.path(poly((x - w - 16, y - h), (x + w + 16, y - h), (x + w - 14, y - h - 56), (x - w + 14, y - h - 56)), '#3A2020', '#2A1820', 5)
    for k in range(-6, 7):
        p.path(poly((x + k * 38 - 9, y - h), (x + k * 38 + 9, y - h), (x + k * 34 + 8, y - h - 54), (x + k * 34 - 8, y - h - 54)), '#D89A5C', '#2A1820', 3)
    for s in (-1, 1):
        p.path(box(y - h, y, x + s * (w - 16) - 10, x + s * (w - 16) + 10), '#2C1B1F', GOLD, 2)
        c = (x + s * 132, y - h / 2)
        p.path(''.join(blade(c, a, 52, 25, base=0.3) for a in range(0, 360, 30)), GOLD, '#4A2C20', 2)
        p.disc(*c, 12, '#F7E0A0', '#4A2C20', 2)


def gable(p):
    """Carved waves under the bend of the roof."""
    field = smooth([(150, 486, 'c'), (290, 410), (420, 344), (540, 326), (660, 344), (790, 410), (930, 486, 'c')])
    p.path(field, '#7B1F2B', RED_INK, 4)
    p.clip(field)
    p.waves(150, 330, 780, 156, 40, 0.95)
    p.close()
    p.path(box(474, 508, 196, 884), p.lin(((0, '#F08A62'), (1, '#B5301F')), 0, 474, 0, 508), RED_INK, 4)


def plaque(p, x, y):
    """Shrine of the zodiac."""
    p.path(poly((x - 138, y - 46), (x + 138, y - 46), (x + 128, y + 46), (x - 128, y + 46)), p.lin(LACQUER, x - 138, y - 46, x + 100, y + 46), GOLD, 6)
    write(p, 'serif', '生肖神社', x, y + 20, 56, PALE, room=228, space=2)


def straw_rope(p):
    """Twisted thick in the middle, with paper zigzags."""
    line = lambda t: (116 + 848 * t, 540 + 66 * math.sin(math.pi * t))
    wide = lambda t: 14 + 118 * math.sin(math.pi * t) ** 0.8
    for t in (0.16, 0.33, 0.67, 0.84):
        x, y = line(t)
        zigzag(p, x, y + wide(t) * 0.3, 46)
    straw(p, line, wide, 26, 500, 660)


def bell(p, x, y):
    """A gold bell, and the rope to ring it."""
    r = 64
    p.path(brush([(x, y + 40), (x + 6, y + 160), (x - 5, y + 290), (x, y + 400)], [48, 52, 52, 54], ends='cc'), '#F6EFDF', RED_INK, 5)
    d = ''
    for i in range(9):
        k = y + 66 + i * 39
        d += brush([(x - 23, k + 20), (x, k), (x + 24, k - 16)], [15, 17, 15], ends='cc')
    p.path(d, RED, RED_INK, 2)
    p.path(smooth([(x - 30, y + 396, 'c'), (x + 30, y + 396, 'c'), (x + 52, y + 486, 'c'), (x, y + 494), (x - 52, y + 486, 'c')]), RED, RED_INK, 5)
    p.path(''.join(f'M{n(x + k * 0.6)} {y + 406}L{x + k} {y + 484}' for k in range(-40, 41, 16)), 'none', '#8F2328', 3)
    p.disc(x, y, r, p.rad(((0, '#FFF3C4'), (0.5, '#E9B640'), (1, '#9A6420')), x - 20, y - 24, r * 1.5), '#3A2410', 5)
    p.path(f'M{x - r} {y + 4}Q{x} {y + 26} {x + r} {y + 4}', 'none', '#3A2410', 6)
    p.path(f'M{x - 30} {y + 40}H{x + 30}', 'none', '#3A2410', 9)
    p.disc(x, y - r - 4, 14, 'none', '#3A2410', 8)


def roof(p):
    """A sweeping gable of copper that has turned green."""
    curve = lambda k: [(540 + s * x, y) for s, pts in ((-1, k[::-1]), (1, k[1:])) for x, y in pts]
    corner = lambda pts: [pts[0] + ('c',)] + pts[1:-1] + [pts[-1] + ('c',)]
    low = curve([(0, 292), (110, 310), (250, 384), (400, 440), (540, 442), (660, 392)])
    high = curve([(0, 64), (100, 94), (230, 200), (390, 300), (520, 330), (660, 300)])
    under = [(x, y + 44) for x, y in low]
    p.path(smooth(corner([(x, y + 66) for x, y in low]) + corner(low[::-1])), '#2A1420', op=0.4)
    p.path(smooth(corner(low) + corner(under[::-1])), '#9E2B34', RED_INK, 4)
    p.path(''.join(circle(x, y + 22, 9) for x, y in sample(low, 34)), GOLD, RED_INK, 2)
    p.path(smooth(corner(high) + corner(low[::-1])), p.lin(COPPER, 0, 60, 0, 450), '#143A3C', 5)
    seams = ''.join(f'M{n(q[0])} {n(q[1])}L{n(r[0])} {n(r[1])}' for q, r in list(zip(sample(high, 40), sample(low, 40)))[1:-1])
    p.path(seams, 'none', '#1F5554', 4, 0.55)
    p.path(brush(high, [28] * len(high), n=44), '#2E6A68', '#143A3C', 4)
    p.path(poly((480, 88), (600, 88), (586, 10), (494, 10)), p.lin(((0, '#5FA394'), (1, '#2E6A68')), 0, 10, 0, 88), '#143A3C', 5)
    p.path(''.join(blade((540, 50), a, 30, 15, base=0.3) for a in range(0, 360, 30)), GOLD, '#143A3C', 2)
    p.disc(540, 50, 7, '#F7E0A0')
