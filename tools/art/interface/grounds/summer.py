"""The home ground from July to September: noon at the sea, and a sunflower taller than everybody."""
from effects import ground
from landscape import *
from plants.pampas import susuki
from plants.paulownia import leaf as broad_leaf

SHADOW = '#5A6A9A'


def summer():
    p = ground(82, ((0, '#0F66AC'), (0.3, '#3FA0D4'), (0.5, '#A4DBE8'), (0.56, '#DDF2EE')), '#0E5C9A')
    with p.further(1700, 160):
        towering(p, ((60, 940, 130), (-30, 830, 150), (90, 760, 110), (-10, 640, 120), (70, 560, 84), (190, 900, 90), (280, 970, 70), (370, 1000, 46)))
    with p.further(1500, 160):
        towering(p, ((1040, 950, 120), (1100, 830, 130), (980, 870, 80), (1060, 740, 90), (900, 960, 76), (810, 996, 50)))
    sea(p)
    beach(p)
    with p.grown(8) as c:
        for x, y, r, lean in ((196, 1300, 74, 60), (14, 1210, 84, 10), (112, 940, 138, 46)):
            sunflower(c, (x, y), r, lean)
    return p


def towering(p, lobes):
    """A thunderhead: white where the sun hits it, blue below, and never without its edge."""
    p.path(''.join(circle(*lobe) for lobe in lobes), '#8FC0DE', '#5E9CC8', 9)
    p.clip('M-400 0H1480V1020H-400Z')
    for shift, k, tone in ((0, 1, '#A9D2E8'), (0.16, 0.9, '#D6ECF5'), (0.3, 0.74, '#FFFFFF')):
        p.path(''.join(circle(x - r * shift * 0.6, y - r * shift, r * k) for x, y, r in lobes), tone)
    p.close()


def sea(p):
    p.path('M0 1010H1080V1240H0Z', p.lin(((0, '#1C6FB0'), (0.45, '#1F94BC'), (0.8, '#6FCBCB'), (1, '#C9EEE0')), 0, 1010, 0, 1220))
    p.path(smooth([(640, 1012, 'c'), (690, 984), (760, 972), (830, 990), (880, 1012, 'c')]), '#4F8F9A')
    glints = ''
    for _ in range(70):
        y = 1016 + 150 * p.r.random() ** 1.4
        x, w = p.r.uniform(-40, 1060), p.r.uniform(0.3, 1) * (y - 970) * 0.9
        glints += brush([(x, y), (x + w / 2, y - 2), (x + w, y)], [0.6, 1 + (y - 1010) / 40, 0.6], ends='pp')
    p.path(glints, '#F2FDFB', op=0.75)


def beach(p):
    """Sand, and the planks on which one doesn't burn one's feet."""
    floor = Floor(1010)
    swing = ((-20, 0, 'c'), (160, -1), (380, 1), (620, -0.6), (860, 0.8), (1100, -0.4, 'c'))
    shore = lambda y, bow: [*((x, y + k * bow, *cut) for x, k, *cut in swing), (1100, 1940, 'c'), (-20, 1940, 'c')]
    p.path(smooth(shore(1186, 10)), '#FFFFFF')
    p.path(smooth(shore(1200, 11)), '#C9B07A')
    p.path(smooth(shore(1232, 12)), p.lin(((0, '#F8E6B4'), (0.4, '#EBCD8E'), (1, '#B58A54')), 0, 1230, 0, 1920))
    ripples = ''
    for _ in range(60):
        x, z = p.r.uniform(-1.2, 1.2), 1 / p.r.uniform(0.3, 1)
        (a, y), w = floor.at(x, z), 260 / z
        ripples += brush([(a - w / 2, y), (a, y - 9 / z), (a + w / 2, y + 2)], [0.6, 9 / z, 0.6], ends='pp')
    p.path(ripples, '#C79C5E', op=0.5)
    with p.middle():
        far, near, half = 3.9, 0.94, 0.5
        p.path(floor.face(-half + 0.02, half + 0.1, far, near), SHADOW, op=0.4)
        p.path(floor.face(-half, half, far, near), p.lin(((0, '#F1E2C2'), (0.4, '#D3B48A'), (1, '#8A6448')), 0, 1240, 0, 1920), '#6E4C34', 4)
        z, gaps, edges = far, '', ''
        while z > near:
            gaps += floor.face(-half, half, z, z - 0.014)
            edges += floor.face(-half, half, z - 0.014, z - 0.026)
            z -= 0.17
        p.path(gaps, '#5A3C2A', op=0.8)
        p.path(edges, '#FFF6DC', op=0.5)
        nails = (floor.at(x, far - 0.085 - i * 0.17) for i in range(17) for x in (-half * 0.86, half * 0.86))
        p.path(''.join(circle(x, y, (y - 1010) / 150) for x, y in nails), '#5A3C2A')
    with p.further(1180, 0), p.grown(3) as c:
        for x, y, size in ((330, 1262, 40), (260, 1420, 80), (30, 1700, 130), (900, 1300, 60), (1050, 1420, 96), (960, 1580, 90), (1060, 1760, 140)):
            susuki(c, (x, y), size, ('#7FA05A', '#5F8A50')[x % 2], n=8, spread=90, w=size * 0.09, droop=60)


def sunflower(c, p, r, lean):
    foot = (p[0] - lean, 1960)
    c.path(brush([p, lerp(p, foot, 0.5), foot], [r * 0.2, r * 0.22, r * 0.26]), '#5C9148', '#14291F', 3)
    for t, side in ((0.24, 1), (0.38, -1), (0.52, 1), (0.68, -1), (0.84, 1)):
        bigger(c, lerp(p, foot, t), 1.5, broad_leaf, 90 - side * 58, r * 0.86, 2 if side < 0 else 0)
    for ring, (count, long, tone) in enumerate(((19, 1, '#E08E22'), (17, 0.9, '#F9CB48'))):
        c.path(''.join(blade(p, i * 360 / count + ring * 9, r * long, r * 0.34, base=0.3) for i in range(count)), tone, '#7A4A1C', 2.6)
    c.circle(p, r * 0.47, '#5A3420', '#2C1810', 3)
    c.circle(p, r * 0.3, '#7A4A26')
    c.path(''.join(circle(*pol(p, r * 0.44 * (i / 70) ** 0.5, i * 137.5), r * 0.024) for i in range(1, 70)), '#C98F3C')
