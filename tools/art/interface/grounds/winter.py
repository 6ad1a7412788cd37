"""The home ground from December to March: a hut of snow, lit from within, on a blue evening."""
from effects import ground
from landscape import *
from plants import plum
from plants.pine import pine_pad
from plants.trunk import trunk

EDGE = '#5A6AA6'


def winter():
    p = ground(84, ((0, '#1E2C5E'), (0.28, '#4C5F9E'), (0.46, '#9C8DBC'), (0.6, '#F0BC9E')), '#1B2750')
    p.path(''.join(circle(p.r.uniform(0, 1080), p.r.uniform(130, 620), p.r.uniform(1.4, 3.6)) for _ in range(50)), '#FFF6DC', op=0.8)
    hills(p, (1020, '#8C93C6'), (1100, '#A6AFD8'))
    for x, h in ((30, 250), (120, 190), (196, 150), (890, 170), (970, 230), (1050, 280)):
        with p.further():
            fir(p, x, 1190, h)
    floor(p)
    with p.middle():
        hut(p, 540, 1250, 490, 960)
        glow(p, 540, 1330, 620, '#FFC27A', 0.75, 0.24)
    for x, y, half in ((950, 1284, 44), (206, 1300, 48), (1004, 1430, 66), (180, 1500, 66), (1010, 1660, 96)):
        with p.further(1500, 120):
            hut(p, x, y, half, half * 1.5)
            glow(p, x, y, half * 2, '#FFC27A', 0.7, 0.24)
    outer_boughs(p)
    pine(p)
    p.path(''.join(circle(p.r.uniform(0, 1080), p.r.uniform(60, 1700), p.r.uniform(4, 11)) for _ in range(80)), '#FFFFFF', op=0.9)
    return p


def fir(p, x, y, h):
    """A tree deep in snow."""
    for k in range(4):
        top, w = y - h + h * k * 0.2, h * (0.14 + k * 0.07)
        skirt = ((0, 0, 'c'), (0.5, 0.2), (1, 0.34, 'c'), (0, 0.3), (-1, 0.34, 'c'), (-0.5, 0.2))
        p.path(smooth([(x + w * a, top + h * b, *cut) for a, b, *cut in skirt]), ('#E9EEFA', '#DCE4F6', '#CBD5EE', '#B9C5E6')[k], EDGE, 2)


def floor(p):
    """Snow that nobody has swept, with the steps of somebody who came to visit."""
    p.path(
        smooth([(-20, 1180, 'c'), (180, 1160), (420, 1182), (700, 1164), (900, 1184), (1100, 1160, 'c'), (1100, 1940, 'c'), (-20, 1940, 'c')]),
        p.lin(((0, '#E3E9F8'), (0.35, '#B9C6E8'), (0.7, '#8C9CCE'), (1, '#5C6BA6')), 0, 1170, 0, 1920), EDGE, 3,
    )
    for y, bow in ((1330, 24), (1500, 34), (1700, 40)):
        p.path(brush([(-20, y), (260, y - bow), (700, y + bow * 0.5), (1100, y - bow * 0.7)], [2, 14, 20, 2], ends='pp'), '#7C8CC2', op=0.4)


def hut(p, x, y, half, high):
    """Packed snow with a round door; a candle burns inside. x, y is the middle of its foot."""
    dome = ((-1, 0, 'c'), (-0.97, 0.5), (-0.62, 0.89), (0, 1), (0.62, 0.89), (0.97, 0.5), (1, 0, 'c'))
    arch = lambda k, up: smooth([(x + half * k * a, y - high * up * b, *cut) for a, b, *cut in dome])
    line = max(2, half * 0.012)
    p.path(arch(1, 1), p.lin(((0, '#FFFFFF'), (0.4, '#DCE5F8'), (1, '#9DADDA')), x - half * 0.6, y - high, x + half * 0.6, y), EDGE, line)
    p.path(arch(0.8, 0.86), '#FFE3B4', '#C98A5A', line)
    p.path(arch(0.76, 0.835), p.rad(((0, '#FFF3C6'), (0.45, '#FBCB78'), (1, '#C9703E')), x, y - high * 0.34, high * 0.62))
    mat = ((-1, 0, 'c'), (-0.985, 0.05), (-0.6, 0.082), (0, 0.09), (0.6, 0.082), (0.985, 0.05), (1, 0, 'c'))
    mat = smooth([(x + half * 0.76 * a, y - high * b, *cut) for a, b, *cut in mat])
    p.path(mat, p.lin(((0, '#B5502E'), (1, '#E8935A')), 0, y - high * 0.09, 0, y))


def outer_boughs(p):
    """What the pine and the plum reach out with beside the game."""
    with p.grown(9, 'transform="scale(3)"') as c:
        for y, long in ((222, 92), (330, 138), (462, 122)):
            trunk(c, [(10, y + 44), (-long * 0.5, y + 6), (-long, y + 2)], [24, 16, 6])
        for x, y, w in ((-58, 196, 92), (-96, 228, 84), (-64, 300, 104), (-138, 336, 104), (-72, 428, 112), (-130, 470, 92)):
            pine_pad(c, x, y, w, rows=2, r=30)
            snow(c, x, y - 29, w * 1.1)
    with p.grown(10, 'transform="scale(3)"') as c:
        plum.branch(c, [(424, 664), (438, 580), (414, 500), (436, 424), (424, 366)], [34, 24, 16, 9, 3])
        plum.branch(c, [(436, 570), (476, 520), (484, 462)], [15, 9, 3])
        flowers = ((430, 560, 15), (414, 500, 14), (438, 440, 13), (424, 372, 11), (478, 516, 14), (486, 466, 11), (452, 548, 12), (424, 400, 10))
        for i, (x, y, r) in enumerate(flowers):
            plum.plum(c, (x, y), r, tone=(plum.RED, plum.ROSE)[i % 2])


def pine(p):
    """Stands in front at the left, bent under its snow; a plum before it dares to flower."""
    with p.grown(7, 'transform="scale(3)"') as c:
        trunk(c, [(0, 660), (8, 540), (20, 440), (4, 350), (24, 260), (10, 170)], [84, 62, 48, 38, 28, 16])
        trunk(c, [(16, 430), (50, 396), (84, 390)], [22, 14, 7])
        for x, y, w in ((26, 176, 120), (-14, 244, 110), (40, 304, 104), (-6, 372, 100), (78, 396, 80), (-4, 470, 90)):
            pine_pad(c, x, y, w, rows=2, r=30)
            snow(c, x, y - 29, w * 1.1)
        plum.branch(c, [(380, 600), (348, 520), (356, 440), (330, 372)], [30, 20, 12, 4])
        plum.branch(c, [(352, 470), (322, 450), (306, 424)], [9, 6, 3])
        flowers = ((350, 470, 15), (354, 430, 14), (332, 376, 11), (308, 426, 10), (322, 450, 13), (350, 520, 15))
        for i, (x, y, r) in enumerate(flowers):
            plum.plum(c, (x, y), r, tone=(plum.RED, plum.ROSE)[i % 2])
        plum.branch(c, [(470, 720), (424, 648), (370, 580)], [50, 42, 30])
