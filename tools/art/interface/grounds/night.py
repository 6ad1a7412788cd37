"""The home ground of a summer night without a moon: lanterns drift down the river, fireflies rise from the grass."""
from effects import ground
from landscape import *
from plants import iris
from plants.pampas import susuki

FLAME = '#FFC97A'


def night():
    p = ground(86, ((0, '#050818'), (0.3, '#101C48'), (0.5, '#2C3E80'), (0.58, '#5A5E9C')), '#03061A')
    for w in range(420, 60, -40):
        p.path(brush([(180, -40), (400, 420), (700, 900), (900, 1300)], [w * 0.8, w, w, w * 0.7], ends='rr'), '#8FA6DC', op=0.022)
    way = (pol((540 + (y - 700) * 0.5, y), p.r.uniform(0, 190) ** 1.02, p.r.uniform(0, 360)) for y in range(60, 1000, 5))
    p.path(''.join(circle(x, y, p.r.uniform(1.4, 4)) for x, y in way if y < 1000), '#E6ECFA', op=0.9)
    far = random.Random(5)
    beside = ((540 + far.choice((-1, 1)) * far.uniform(560, 1100), 920 * far.random() ** 1.3) for _ in range(90))
    p.path(''.join(circle(x, y, far.uniform(1.4, 3.2)) for x, y in beside), '#E6ECFA', op=0.8)
    hills(p, (1020, '#1E2A5C'), (1080, '#141D46'))
    river(p)
    bank(p)
    with p.middle():
        lantern(p, 122, 720, 150)
    for _ in range(26):
        x, y = p.r.uniform(20, 1060), p.r.uniform(1000, 1700)
        with p.further(1300, 200):
            glow(p, x, y, 34, '#DDF27A', 0.85)
            p.disc(x, y, 4.5, '#FBFFD6')
    return p


def river(p):
    """Each light on the water has its own reflection."""
    p.path('M0 1120H1080V1400H0Z', p.lin(((0, '#33458A'), (0.4, '#1B2A62'), (1, '#0C1536')), 0, 1120, 0, 1400))
    ripples = ''
    for _ in range(50):
        x, y = p.r.uniform(-40, 1060), p.r.uniform(1126, 1330)
        w = p.r.uniform(30, 120)
        ripples += brush([(x, y), (x + w / 2, y - 2), (x + w, y)], [0.6, 3, 0.6], ends='pp')
    p.path(ripples, '#7C90CC', op=0.5)
    boats = sorted((1134 + 168 * (i * 0.618 % 1) ** 1.4, i * 75 + p.r.uniform(-16, 16)) for i in range(15))
    for y, x in boats:
        k = (y - 1080) / 60
        with p.further():
            glow(p, x, y - 10 * k, 44 * k, FLAME, 0.55)
            streaks = ((y + d * k, 9 * k * w) for d, w in ((8, 1.2), (17, 0.9), (27, 1.1), (38, 0.6)))
            p.path(''.join(brush([(x - w, v), (x, v + 1), (x + w, v)], [0.6, 4 * k, 0.6], ends='pp') for v, w in streaks), FLAME, op=0.6)
            p.path(rrect(x - 11 * k, y - 2 * k, 22 * k, 5 * k, 2), '#3A2430')
            paper = p.lin(((0, '#FFD98C'), (0.6, '#FFF6DC'), (1, '#FFC268')), 0, y - 22 * k, 0, y)
            p.path(rrect(x - 8 * k, y - 22 * k, 16 * k, 20 * k, 2), paper, '#6A3A2A', 1.2 * k)


def bank(p):
    """Dark grass; the big lantern paints a warm spot on it."""
    p.path(
        smooth([(-20, 1330, 'c'), (200, 1300), (480, 1342), (760, 1318), (1100, 1350, 'c'), (1100, 1940, 'c'), (-20, 1940, 'c')]),
        p.lin(((0, '#2A4A58'), (0.4, '#1B3446'), (1, '#0B1628')), 0, 1310, 0, 1920),
    )
    glow(p, 200, 1560, 620, '#F0B860', 0.6, 0.36)
    with p.further(1350, 0), p.grown(9) as c:
        for row in range(8):
            y = 1340 + row * 44 + row * row * 5
            for i in range(9):
                x = i * 150 - 60 + row % 2 * 75 + c.r.uniform(-30, 30)
                warm = math.exp(-(((x - 200) / 380) ** 2) - ((y - 1560) / 160) ** 2)
                tone = mix(mix('#3D6470', '#16293C', row / 7), '#A8A452', warm * 0.8)
                susuki(c, (x, y + c.r.uniform(-8, 8)), 44 + row * 9, tone, n=7, spread=96, w=5 + row * 0.8, droop=60)
        blades = []
        for x in (*range(-20, 120, 34), *range(930, 1110, 34)):
            blades.append((x, 1900, -90 + (x - 540) / 30 + c.r.uniform(-12, 12), c.r.uniform(280, 470), 30, c.r.uniform(-20, 20)))
        iris.swords(c, blades, ('#1B3A50', '#24485A', '#142B40'))


def lantern(p, x, y, r):
    """Hangs from a bent pole that stands in the grass."""
    pole = [(x - 190, 1960), (x - 180, 1300), (x - 170, 800), (x - 100, y - r * 1.9), (x, y - r * 1.95)]
    p.path(brush(pole, [26, 24, 20, 14, 8]), '#5E7A4A', '#101C18', 4)
    glow(p, x, y, r * 3.6, FLAME, 0.62)
    p.path(f'M{x} {n(y - r * 1.95)}V{n(y - r * 1.2)}', 'none', '#120C12', 7)
    half = [(0.5, -1.12, 'c'), (0.9, -0.7), (1, 0), (0.9, 0.7), (0.5, 1.12, 'c')]
    shape = smooth([(x + s * a * r, y + s * b * r, *cut) for s in (1, -1) for a, b, *cut in half])
    p.path(shape, p.rad(((0, '#FFFDEE'), (0.5, '#FFE7A8'), (1, '#F0A24E')), x, y, r * 1.2), '#2C1218', 6)
    p.clip(shape)
    p.path(f'M{n(x - r)} {n(y + r * 0.5)}Q{x} {n(y + r * 0.66)} {n(x + r)} {n(y + r * 0.5)}V{n(y + r * 1.2)}H{n(x - r)}Z', RED)
    ribs = (y + r * (i * 0.22 - 0.98) for i in range(9))
    p.path(''.join(f'M{n(x - r)} {n(v)}Q{x} {n(v + r * 0.16)} {n(x + r)} {n(v)}' for v in ribs), 'none', '#B5602E', 3, 0.6)
    p.close()
    for i in range(5):
        p.path(blade((x, y - r * 0.14), -90 + i * 72, r * 0.42, r * 0.34, base=0.2), RED, '#7A1A24', 3)
    p.disc(x, y - r * 0.14, r * 0.08, '#FFE7A8')
    for side in (-1, 1):
        p.path(rrect(x - r * 0.54, y + side * r * 1.16 - 15, r * 1.08, 30, 8), '#2C1B1F', '#120C12', 4)
        p.path(f'M{n(x - r * 0.46)} {n(y + side * r * 1.16)}h{n(r * 0.92)}', 'none', GOLD, 4)
    p.path(''.join(f'M{n(x + k * 11)} {n(y + r * 1.26)}v{n(r * 0.36)}' for k in (-2, -1, 0, 1, 2)), 'none', RED, 7)
