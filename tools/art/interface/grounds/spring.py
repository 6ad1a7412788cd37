"""The home ground of April and May: under an old cherry, on its fallen petals."""
from effects import ground
from landscape import *
from plants import cherry
from plants.pampas import susuki

PETALS = ('#FBE3E6', '#F4C3CD', '#E9A3B4')


def spring():
    p = ground(81, ((0, '#5FA3D2'), (0.3, '#9CCBE4'), (0.52, '#DCEBEC'), (0.62, '#FBF1E2')), '#4F8FB8')
    with p.further(1500):
        p.mist([(-60, 330, 640, 34), (-60, 230, 674, 30), (780, 1140, 760, 34), (880, 1140, 794, 30)], '#FFFFFF', 0.6)
    hills(p, (1010, '#B7C3DC'), (1080, '#C9B9D2'))
    for row, (y, r) in enumerate(((1096, 58), (1130, 66))):
        for i in range(11):
            tone = ('#F6D0D8', '#F2BFC6', '#FBE3E3')[(i * 2 + row) % 3]
            with p.further(1232, 20):
                crown(p, i * 112 - 30 + row * 56, y, r * p.r.uniform(0.86, 1.14), tone, mix(tone, '#FFFFFF', 0.5), '#D59AAC')
    meadow(p)
    tree(p)
    u = p.r.uniform
    p.path(''.join(blade((u(60, 1060), u(420, 1240)), u(0, 360), u(22, 32), u(15, 22), 3, base=0.2) for _ in range(22)), '#FBD9DF', '#D9748A', 1.8)
    return p


def meadow(p):
    """Young grass; where the tree has snowed its petals a path shows only as a lighter drift."""
    floor = Floor(980)
    p.path(
        smooth([(-20, 1180, 'c'), (260, 1162), (560, 1176), (840, 1160), (1100, 1178, 'c'), (1100, 1940, 'c'), (-20, 1940, 'c')]),
        p.lin(((0, '#B7CB72'), (0.35, '#86A850'), (0.75, '#557C3C'), (1, '#33562F')), 0, 1160, 0, 1920),
    )
    with p.further(1360, 0), p.grown(5) as c:
        for row in range(8):
            y = 1200 + row * row * 8 + row * 20
            for i in range(8):
                x = i * 170 - 60 + row % 2 * 85 + c.r.uniform(-30, 30)
                susuki(c, (x, y + c.r.uniform(-8, 8)), 20 + row * 7, mix('#8FAE52', '#48703A', row / 7), n=5, spread=100, w=4 + row * 0.7, droop=60)
    with p.middle():
        left = [(-0.16, 4.6, 'c'), (-0.5, 3.3), (-0.42, 2.2), (-0.7, 1.5), (-0.6, 0.94, 'c')]
        right = [(0.66, 0.94, 'c'), (0.74, 1.5), (0.5, 2.1), (0.6, 3.1), (0.24, 4.6, 'c')]
        drift = smooth([(*floor.at(x, z), *cut) for x, z, *cut in left + right])
        p.path(drift, p.lin(((0, '#FBE6E2'), (0.4, '#F2C3CC'), (1, '#B9708A')), 0, 1180, 0, 1920), op=0.9)
        shapes = ['', '', '']
        for i in range(420):
            z = 1 / p.r.uniform(0.22, 1.04)
            x, y = floor.at(p.r.gauss(0, 0.42), z)
            shapes[i % 3] += leaf_down(p, x, y, 46 / z)
        for d, tone in zip(shapes, PETALS):
            p.path(d, tone, '#B9708A', 1.2)


def leaf_down(p, x, y, size):
    """A petal that lies on the ground."""
    turn = math.radians(p.r.uniform(0, 360))
    place = lambda u, v: (x + size * (u * math.cos(turn) - v * math.sin(turn)), y + size * 0.42 * (u * math.sin(turn) + v * math.cos(turn)))
    shape = ((-0.4, 0, 'c'), (0, -0.3), (0.42, -0.14, 'c'), (0.3, 0, 'c'), (0.42, 0.14, 'c'), (0, 0.3))
    return smooth([(*place(u, v), *cut) for u, v, *cut in shape])


def tree(p):
    """Its trunk stands in front at the left; the crown hangs over the whole picture."""
    p.path(smooth([(-40, 1600), (90, 1560), (300, 1576), (440, 1606), (260, 1640), (40, 1650)]), '#2E4A2A', op=0.4)
    with p.grown(5, 'transform="scale(3)"') as c:
        cherry.bark(c, [(40, 70), (130, 46), (230, 40), (330, 62), (380, 60)], [34, 30, 22, 14, 6])
        cherry.bark(c, [(10, 250), (58, 194), (96, 176)], [30, 16, 7])
        cherry.bark(c, [(4, 544), (8, 500), (20, 420), (8, 330), (24, 220), (20, 130), (60, 50)], [112, 76, 60, 54, 50, 44, 40])
        for i in range(7):
            susuki(c, (i * 12 - 6, 544 + i % 2 * 5), 17, ('#55803C', '#6F9A45')[i % 2], n=6, spread=100, w=3, droop=60)
        for x, y, w, rows in (
            (330, 66, 130, 2), (20, 120, 120, 3), (210, 62, 150, 3), (104, 94, 170, 3), (292, 44, 150, 2), (100, 196, 84, 2), (10, 214, 70, 2)
        ):
            cherry.cloud(c, x, y, w, rows, leaves=0)
