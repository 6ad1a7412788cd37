"""Two places high up: the roof from which one sees the fireworks, and the highest branch of the persimmon tree."""
from scene import *

TILE, TILE_INK = '#26304E', '#0B1020'


def fireworks():
    """Four in the morning: the last one, all gold."""
    p = sheet(281, ((0, '#05101E'), (0.4, '#10283E'), (0.75, '#33506A'), (1, '#A08AA0')), 1180, '#02060E', 0.3)
    for x, y, r in ((180, 250, 190), (60, 420, 150), (900, 150, 210), (1050, 330, 170), (760, 80, 150)):
        glow(p, x, y, r * 1.5, '#5A7C94', 0.34)
    with p.middle():
        burst(p, (540, 400), 470)
    town(p)
    tiles(p, 1190)
    return p


def burst(p, c, r):
    """A golden willow: every spark climbs out of the middle and bows."""
    glow(p, *c, r * 1.2, '#D9803C', 0.42)
    for reach, count, width, tone in ((1, 46, 7, '#E9A63C'), (0.72, 34, 7, '#F6CF72'), (0.44, 22, 6, '#FFF0BE')):
        trails, sparks = '', ''
        for i in range(count):
            a = math.radians(i * 360 / count + reach * 40)
            long = r * reach * p.r.uniform(0.9, 1.08)
            path = [(c[0] + long * t * math.cos(a), c[1] + long * t * math.sin(a) * 0.94 + r * 0.42 * reach * t * t) for t in (0.16, 0.4, 0.65, 0.85, 1)]
            trails += brush(path, [0.6, width * 0.6, width, width * 0.8, 1], ends='pp')
            sparks += circle(*path[-1], p.r.uniform(3, 6.5)) + circle(path[-1][0] + p.r.uniform(-9, 9), path[-1][1] + p.r.uniform(16, 34),
                p.r.uniform(1.6, 3))
        p.path(trails, tone, op=0.92)
        p.path(sparks, '#FFF9E0')
    p.disc(*c, r * 0.045, '#FFFFFF')


def town(p):
    """Roofs of the slope, and its string of lanterns."""
    ridge = [(LEFT - 20, 1010), (130, 960), (330, 1010), (560, 900), (760, 790), (930, 690), (RIGHT + 20, 600)]
    p.path(smooth([ridge[0] + ('c',), *ridge[1:-1], ridge[-1] + ('c',), (RIGHT + 20, 1300, 'c'), (LEFT - 20, 1300, 'c')]),
        p.lin(((0, '#16283E'), (1, '#0A1424')), 0, 650, 0, 1200))
    for i, (x, y) in enumerate(sample(ridge[2:], 13)):
        glow(p, x, y + 26, 46 - i, '#FFB860', 0.8)
        p.path(rrect(x - 7, y + 16, 14, 20, 3), '#FFE9B4')
    for x, y, w in ((60, 1070, 260), (330, 1110, 300), (640, 1080, 260), (890, 1030, 270), (1090, 1100, 260)):
        with p.further():
            p.path(poly((x - w / 2, y), (x - w * 0.3, y - 70), (x + w * 0.3, y - 70), (x + w / 2, y), (x + w * 0.42, y), (x + w * 0.42, 1240),
                (x - w * 0.42, 1240), (x - w * 0.42, y)), p.lin(((0, '#3A5070'), (1, '#1E2E4A')), 0, y - 70, 0, y + 60), TILE_INK, 4)
            p.path(f'M{n(x - w * 0.3)} {y - 70}H{n(x + w * 0.3)}', 'none', '#D9A860', 5, 0.7)
            p.path(box(y + 26, y + 62, x - 26, x + 22), '#F6C070', TILE_INK, 4)


def tiles(p, top):
    """The ridge and the tiles that one sits on; gold runs down their rounded backs."""
    p.path(box(top, HEIGHT), p.lin(((0, '#3A4668'), (0.3, TILE), (1, '#0B1020')), 0, top, 0, HEIGHT))
    rows = [top + 24 + 46 * i + 7 * i * i for i in range(11)]
    for i in range(-24, 25):
        at = lambda y, k: (540 + (i + k) * (96 + (y - top) * 0.16), y)
        strip = lambda a, b, foot=HEIGHT: poly(at(top, a), at(top, b), at(foot, b), at(foot, a))
        p.path(strip(-0.22, 0.22), p.lin(((0, '#55628C'), (0.5, '#323E62'), (1, '#141A30')), 0, top, 0, HEIGHT), TILE_INK, 4)
        p.path(strip(0.08, 0.22), TILE_INK, op=0.4)
        p.path(strip(-0.12, -0.03, 1700), p.lin(((0, ('#FFD890', 0.8)), (1, ('#FFD890', 0))), 0, top, 0, 1640))
    p.path(''.join(f'M{LEFT} {n(y)}H{RIGHT}' for y in rows), 'none', TILE_INK, 5, 0.75)
    p.path(box(top - 34, top + 20), p.lin(((0, '#7C86AC'), (0.3, '#3A4668'), (1, '#1A2238')), 0, top - 34, 0, top + 20), TILE_INK, 5)
    p.path(f'M{LEFT} {top - 28}H{RIGHT}', 'none', '#FFE0A0', 6, 0.8)


FRUIT = ((150, 420, 62), (72, 250, 54), (330, 300, 58), (238, 150, 50), (1010, 470, 64), (930, 300, 56), (1050, 220, 52), (760, 200, 50),
    (520, 150, 46), (880, 640, 54), (196, 640, 56))


# Lines and widths, the thin ones first.
TWIGS = (
    ([(66, 424), (150, 540), (230, 590)], [26, 17, 8]),
    ([(1034, 494), (930, 560), (870, 590)], [28, 18, 8]),
    ([(204, 326), (160, 200), (90, 110)], [22, 15, 7]),
    ([(954, 376), (1010, 250), (1090, 150)], [26, 17, 8]),
    ([(-80, 560), (60, 420), (200, 330), (360, 230), (560, 90)], [60, 44, 32, 22, 8]),
    ([(1160, 640), (1040, 500), (960, 380), (860, 220), (740, 120)], [64, 46, 34, 22, 8]),
)


def treetop():
    """As high as it gets: the moon is nearer than the ground."""
    p = sheet(282, ((0, '#3A2E6A'), (0.3, '#8A5A92'), (0.55, '#E08A7E'), (0.78, '#F9C07E'), (1, '#FCE0A8')), 1240, '#2E1E52', 0.18)
    c, r = (900, 470), 640
    with p.middle():
        glow(p, *c, r * 1.3, '#FFF3D0', 0.7)
        p.disc(*c, r, p.lin(((0, '#FFF6D8'), (0.55, '#FFE2A4'), (1, '#F6B476')), 0, c[1] - r, 0, c[1] + r))
        p.clip(circle(*c, r))
        p.path(''.join(blot(p, *place) for place in ((560, 420, 130, 0.6), (760, 640, 190, 0.5), (900, 380, 90, 0.7), (560, 760, 110, 0.5),
            (980, 860, 130, 0.5), (720, 160, 110, 0.6))), '#F3CF9C', op=0.6)
        p.close()
    p.mist([(-80, 300, 880, 30), (-80, 220, 910, 26), (700, 1160, 960, 30), (820, 1160, 990, 26)], '#F9D6C0', 0.85)
    below(p)
    branches(p)
    for x, y, size in FRUIT:
        persimmon(p, x, y, size)
    return p


def below(p):
    """The slope, very small."""
    p.path(smooth([(LEFT - 20, 1190, 'c'), (200, 1130), (460, 1180), (760, 1120), (RIGHT + 20, 1170, 'c'), (RIGHT + 20, 1960, 'c'),
        (LEFT - 20, 1960, 'c')]), p.lin(((0, '#B9788A'), (0.3, '#7A5484'), (1, '#33285A')), 0, 1130, 0, HEIGHT))
    for x, y, w in ((120, 1640, 60), (210, 1690, 72), (330, 1650, 64), (860, 1670, 66), (960, 1620, 58), (760, 1720, 76), (560, 1760, 70)):
        p.path(poly((x - w / 2, y), (x - w * 0.3, y - w * 0.34), (x + w * 0.3, y - w * 0.34), (x + w / 2, y)), '#4A3A70', '#2A1E4A', 2)
        p.path(box(y, y + w * 0.3, x - w * 0.4, x + w * 0.4), '#6A5084', '#2A1E4A', 2)
        p.path(rrect(x - 5, y + 5, 10, 10, 1), '#FFD890')
    for i in range(22):
        x = 540 + 260 * math.sin(i * 0.42) * (1 - i / 30)
        p.disc(x, 1850 - i * 29, 4.6 - i * 0.13, '#FFE0A0')
    p.mist([(-80, 420, 1440, 34), (-80, 300, 1474, 30), (620, 1160, 1540, 34), (740, 1160, 1574, 28)], '#C79AB0', 0.35)


def branches(p):
    """The bough that holds two, and what hangs round it."""
    bark, ink = p.lin(((0, '#9A6A58'), (0.5, '#5E3A3C'), (1, '#33202E')), 0, 1230, 0, 1420), '#22121E'
    for pts, w in TWIGS:
        p.path(brush(pts, w, ends='cp', wob=0.05, rng=p.r), '#5E3A3C', ink, 4)
    p.path(brush([(RIGHT + 80, 1260), (820, 1310), (500, 1296), (220, 1330), (LEFT - 60, 1290)], [140, 122, 112, 96, 84], ends='cc', wob=0.03,
        rng=p.r), bark, ink, 6)
    lines = ''.join(brush([(x, y), (x + long / 2, y + p.r.uniform(-8, 8)), (x + long, y + p.r.uniform(-6, 6))], [0.6, 6, 0.6], ends='pp')
        for x, y, long in ((p.r.uniform(LEFT, 960), p.r.uniform(1272, 1344), p.r.uniform(60, 170)) for _ in range(26)))
    p.path(lines, ink, op=0.5)
    with p.grown(5) as c:
        for x, y, deg in ((40, 330, 150), (110, 470, 60), (210, 260, 200), (290, 210, 100), (400, 170, 40), (480, 210, 110), (20, 160, 220),
            (170, 560, 80), (1060, 330, 20), (1000, 430, 130), (900, 200, 150), (830, 250, 100), (700, 110, 160), (1090, 560, 70), (900, 540, 160),
            (980, 150, 330), (620, 100, 60)):
            for turn in (-30, 34):
                leaf = c.r.choice((('#C8502E', '#E98A4A'), ('#8A4A32', '#B5683F'), ('#D98A3C', '#F3C070')))
                long = c.r.uniform(92, 128)
                c.path(blade((x, y), deg + turn, long, 62, 8, 0.45, 0.1), leaf[0], '#3A1620', 3)
                c.path(brush([(x, y), pol((x, y), long * 0.5, deg + turn), pol((x, y), long * 0.9, deg + turn + 2)], [4, 3, 0.6], ends='cp'), leaf[1])


def persimmon(p, x, y, r):
    places = [q for pts, _ in TWIGS for q in sample(pts, 20)]
    hold = min(places, key=lambda q: ln(sub(q, (x, y - r * 1.7))))
    p.path(smooth([hold, lerp(hold, (x, y - r * 1.2), 0.6), (x, y - r * 0.7)], False), 'none', '#3A1620', 7)
    p.path(smooth([(x, y - r * 0.8), (x + r * 0.72, y - r * 0.72), (x + r * 1.02, y - r * 0.05), (x + r * 0.66, y + r * 0.66), (x, y + r * 0.82),
        (x - r * 0.66, y + r * 0.66), (x - r * 1.02, y - r * 0.05), (x - r * 0.72, y - r * 0.72)]),
        p.rad(((0, '#FFB45A'), (0.55, '#F0782A'), (1, '#B5401E')), x - r * 0.3, y - r * 0.3, r * 1.5), '#4A1A14', 5)
    p.path(brush([(x - r * 0.66, y), (x - r * 0.6, y - r * 0.34), (x - r * 0.36, y - r * 0.5)], [2, r * 0.14, 2], ends='rr'), '#FFE6B4', op=0.85)
    p.path(''.join(blade((x, y - r * 0.72), a, r * 0.62, r * 0.5, base=0.3) for a in (14, 78, 102, 166)), '#7C9A4A', '#2E3A1E', 3)
    p.disc(x, y - r * 0.74, r * 0.13, '#4E3A24', '#22121E', 2)
