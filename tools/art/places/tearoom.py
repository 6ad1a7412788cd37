"""Inside the tea house: by the hearth in daylight, and under the great lamp at night."""
from scene import *

WOOD_INK = '#2A1820'
MONTH_TONES = ('#3E7A5F', '#C94A54', '#F2BFC6', '#8873AE', '#4F5FA0', '#9E2B34', '#A7B55A', '#E9D9B0', '#E0A52C', '#D9602E', '#6B9440', '#6A4F92')


def teahouse_day():
    """Light falls through the smoke hatch on the kettle."""
    p = sheet(212, ((0, '#241614'), (0.4, '#6A4430'), (1, '#8A5A3C')), 700)
    rafters(p)
    paper_doors(p, 640, 1030)
    floor(p, 1030)
    with p.middle():
        hearth(p, 560, 1120)
    return p


def rafters(p):
    """The open roof, black with soot, and the hatch."""
    for i in range(-24, 34):
        x = 560 + (i - 5) * 150
        p.path(poly((x - 26, -10), (x + 20, -10), (560 + (x - 560) * 0.6 + 12, 600), (560 + (x - 560) * 0.6 - 14, 600)), '#3A2620', '#170D0C', 2.4)
    p.path(poly((676, 36), (890, 36), (850, 178), (682, 178)), p.lin(((0, '#CFE6EE'), (1, '#FFFDF0')), 0, 36, 0, 178), '#170D0C', 14)
    p.path(poly((676, 36), (890, 36), (850, 178), (682, 178)), 'none', '#8A5A3C', 4)
    for y, w, bow in ((318, 78, 30), (520, 62, -16)):
        p.path(brush([(LEFT, y), (300, y - bow), (700, y + bow * 0.6), (RIGHT, y - bow)], [w, w * 0.9, w * 1.06, w * 0.94], ends='cc', wob=0.03,
            rng=p.r), p.lin(((0, '#8A5A40'), (0.4, '#54342A'), (1, '#241614')), 0, y - w / 2, 0, y + w / 2), '#170D0C', 4)
    p.path(box(584, 644), p.lin(((0, '#8A5A40'), (1, '#4A2C22')), 0, 584, 0, 644), '#170D0C', 4)


def paper_doors(p, top, foot):
    """Full of daylight, with the shadow of the pine outside."""
    p.path(box(top, foot), p.lin(((0, '#FFFEF4'), (1, '#FBE9C2')), 0, top, 0, foot))
    p.clip(box(top, foot - 66, 500, RIGHT - 10))  # ends behind the post beside the game
    shadow = brush([(RIGHT + 40, 700), (940, 760), (760, 770), (610, 830)], [44, 30, 20, 6])
    for x, y, w in ((600, 840, 130), (720, 770, 150), (880, 740, 180), (1040, 690, 200), (800, 850, 120), (980, 850, 150)):
        shadow += smooth([(x - w / 2, y), (x - w * 0.42, y - w * 0.2), (x - w * 0.15, y - w * 0.34), (x + w * 0.16, y - w * 0.33),
            (x + w * 0.42, y - w * 0.18), (x + w / 2, y), (x, y + w * 0.05)])
    p.path(shadow, '#D9BE94', op=0.75)
    p.close()
    for x in range(-1880, 2900, 220):
        p.path(box(foot - 66, foot, x, x + 220), p.lin(((0, '#D09A62'), (1, '#A8703F')), 0, foot - 66, 0, foot), '#5A3626', 4)
        p.path(''.join(f'M{x + k} {top}V{foot - 66}' for k in (55, 110, 165)) + ''.join(f'M{x} {y}h220' for y in range(top + 54, foot - 80, 54)),
            'none', '#B08858', 4)
        p.path(f'M{x} {top}V{foot}', 'none', '#5A3626', 13)


def floor(p, y):
    p.path(box(y, HEIGHT), p.lin(((0, '#EBC08A'), (0.2, '#BC8354'), (0.55, '#7E4E38'), (1, '#3E2422')), 0, y, 0, HEIGHT))
    s = Space(540, 880, 1.1, 700)
    z, d = s.near * s.eye / (y - s.horizon), ''
    while z > 0.7:
        a = s.at(0, 0, z)[1]
        d += f'M{LEFT} {n(a)}H{RIGHT}'
        d += ''.join(f'M{n(x)} {n(a)}V{n(s.at(0, 0, z * 0.88)[1])}' for x in (p.r.uniform(LEFT, 500), p.r.uniform(500, RIGHT)))
        z *= 0.88
    p.path(d, 'none', '#4A2820', 3, 0.4)
    p.path(''.join(box(y, 1560, x, x + 150) for x in range(-1850, 2900, 220)), p.lin(((0, ('#FFF3D0', 0.4)), (1, ('#FFF3D0', 0))), 0, y, 0, 1420))


def hearth(p, x, y):
    """Sunken fire place, the long hook with its fish, and the kettle."""
    for s, tone in ((-1, '#C9A46A'), (1, '#D9B67C')):
        seat(p, x + s * 400, y + 46, 126, tone)
    p.path(poly((x - 206, y - 44), (x + 206, y - 44), (x + 262, y + 76), (x - 262, y + 76)), '#6A3E2A', WOOD_INK, 5)
    p.path(poly((x - 172, y - 26), (x + 172, y - 26), (x + 210, y + 54), (x - 210, y + 54)),
        p.lin(((0, '#8E857E'), (1, '#D9D0C4')), 0, y - 26, 0, y + 54), WOOD_INK, 4)
    shaft(p, x, y)
    glow(p, x, y + 12, 150, '#FF8A3A', 0.95, 0.4)
    for k, turn in enumerate((-14, 10, 0)):
        p.path(brush([(x - 60 + k * 14, y + 14 + turn), (x + 50 + k * 8, y + 12 - turn)], [17, 15], ends='rr'), '#3A2420', '#170D0C', 3)
    p.path(f'M{x} -10V{y - 262}', 'none', '#170D0C', 20)
    p.path(f'M{x} -10V430', 'none', '#170D0C', 36)
    p.path(f'M{x} -10V426', 'none', p.lin(((0, '#D9A868'), (1, '#8A5A36')), x - 14, 0, x + 14, 0), 28)
    p.path(''.join(f'M{x - 14} {k}h28' for k in (60, 210, 400)), 'none', '#5A3626', 4)
    kettle(p, x, y - 14, 134)
    fish(p, x, 330)
    for a, b, long, op in ((190, 26, 330, 0.55), (222, 22, 250, 0.4)):
        p.path(brush([(x + a, y - 158), (x + a + b, y - 158 - long * 0.3), (x + a - b * 0.4, y - 158 - long * 0.6),
            (x + a + b * 1.2, y - 158 - long)], [3, 26, 34, 2], ends='pp'), '#FFFFFF', op=op)


def shaft(p, x, y):
    """The light from the hatch, and where it lands."""
    foot = y + 20
    p.path(smooth([(x - 150, foot), (x - 20, foot - 46), (x + 190, foot - 40), (x + 280, foot + 10), (x + 120, foot + 56), (x - 70, foot + 50)]),
        '#FFF9E0', op=0.42)
    p.path(poly((684, 176), (850, 176), (x + 280, foot + 10), (x - 150, foot)), p.lin(((0, ('#FFFDF0', 0.7)), (0.5, ('#FFF6DC', 0.3)),
        (1, ('#FFF6DC', 0.1))), 0, 176, 0, foot))


def seat(p, x, y, r, tone):
    """A round mat of straw."""
    p.open(f'transform="translate({x} {y}) scale(1 .3)"')
    p.disc(0, 14, r, '#4A2820', op=0.5)
    p.disc(0, 0, r, tone, WOOD_INK, 5)
    p.path(''.join(circle(0, 0, r * k) for k in (0.24, 0.46, 0.68, 0.86)), 'none', '#7A5230', 5, 0.6)
    p.close()


def fish(p, x, y):
    """The lever of the hook is a carved fish, once painted red."""
    body = smooth([(x - 178, y + 4, 'c'), (x - 124, y - 52), (x - 20, y - 68), (x + 80, y - 40), (x + 128, y - 8), (x + 196, y - 62, 'c'),
        (x + 176, y + 4), (x + 196, y + 66, 'c'), (x + 126, y + 20), (x + 60, y + 46), (x - 60, y + 54), (x - 136, y + 34)])
    p.path(smooth([(x - 60, y - 60, 'c'), (x - 20, y - 104), (x + 54, y - 84, 'c'), (x + 70, y - 44, 'c')]), '#9E3A2C', WOOD_INK, 5)
    p.path(body, p.lin(((0, '#E0704A'), (0.6, '#B5422E'), (1, '#7A2A24')), 0, y - 68, 0, y + 54), WOOD_INK, 6)
    scales = ''.join(f'M{n(x - 60 + i * 38 + j % 2 * 19)} {n(y - 34 + j * 22)}q18 11 0 22' for j in range(4) for i in range(4 - j // 3))
    p.path(scales, 'none', '#7A2A24', 5, 0.8)
    p.path(f'M{x - 92} {y - 40}Q{x - 66} {y} {x - 96} {y + 38}', 'none', '#7A2A24', 6)
    p.disc(x - 126, y - 12, 13, '#FFF3D0', WOOD_INK, 4)
    p.disc(x - 128, y - 12, 5, WOOD_INK)


def kettle(p, x, y, r):
    q = lambda *c: smooth([(x + a * r, y + b * r, *e) for a, b, *e in c])
    p.path(q((-0.8, -0.95, 'c'), (-0.74, -1.6), (0, -1.98), (0.74, -1.6), (0.8, -0.95, 'c')), 'none', '#170D0C', 15)
    p.path(q((0.84, -0.44, 'c'), (1.12, -0.64), (1.26, -1.0, 'c'), (1.44, -1.02, 'c'), (1.4, -0.6), (1.06, -0.16, 'c')), '#332A30', '#120C10', 5)
    p.path(q((-0.5, -1.12, 'c'), (0.5, -1.12, 'c'), (1.0, -0.78), (1.1, -0.36), (0.8, 0.06, 'c'), (-0.8, 0.06, 'c'), (-1.1, -0.36), (-1.0, -0.78)),
        p.lin(((0, '#7A6A70'), (0.45, '#3E343A'), (1, '#1C1418')), x - r, y - r, x + r * 0.6, y), '#120C10', 6)
    studs = ''.join(circle(x + (i - 3.5 + j % 2 * 0.5) * r * 0.25, y - r * (0.84 - j * 0.16), r * 0.034) for j in range(4) for i in range(8))
    p.path(studs, '#8A7C82', op=0.55)
    p.path(q((-0.52, -1.1, 'c'), (-0.4, -1.27), (0.4, -1.27), (0.52, -1.1, 'c')), '#54464C', '#120C10', 5)
    p.disc(x, y - r * 1.34, r * 0.1, '#D9A25C', '#120C10', 4)


def teahouse_lamps():
    """Night: one great paper lamp, twelve cups, and a table for two."""
    p = sheet(213, ((0, '#3A1A2A'), (0.5, '#8A4A38'), (1, '#6A3430')), 1100)
    lamp, r = (392, 312), 192
    p.path(box(0, 1120), p.rad(((0, '#FFE0A0'), (0.22, '#F6BC6A'), (0.5, '#BC6C40'), (0.8, '#703838'), (1, '#3E1E2E')), *lamp, 960))
    for x in range(-1714, 2500, 842):
        p.path(box(0, 1120, x, x + 54), p.lin(((0, '#8A4E38'), (0.5, '#5A332C'), (1, '#2E1822')), x, 0, x + 54, 0), WOOD_INK, 3)
    p.path(box(34, 84), p.lin(((0, '#5E3A30'), (1, '#3A2026')), 0, 34, 0, 84), WOOD_INK, 3)
    night_window(p, 892, 132)
    shelf(p, 590)
    chest(p, 650, 1112)
    p.path(box(650, 1112), p.rad(((0.2, ('#2A1028', 0)), (1, ('#2A1028', 0.72))), *lamp, 1000))
    boards(p, 1112, ((0, '#8A4E38'), (0.3, '#54302E'), (1, '#1E1022')), '#2A1620')
    glow(p, 440, 1230, 580, '#FFC268', 0.55, 0.36)
    shine = ''.join(brush([(392 - w, y), (392, y + 4), (392 + w, y)], [1, 10, 1], ends='pp')
        for y, w in ((1134 + i * 30, 130 * p.r.uniform(0.5, 1)) for i in range(15)))
    p.path(shine, p.lin(((0, ('#FFE6A8', 0.6)), (1, ('#FFE6A8', 0))), 0, 1120, 0, 1580))
    with p.middle():
        table(p, 540, 1200)
        paper_globe(p, *lamp, r)
    shade(p, '#1E0E1E', 0.35, 0.3, 0.1, 0.75)
    return p


def night_window(p, x, y):
    """Outside, the lanterns of the stair."""
    p.path(box(y, 520, x, RIGHT), p.lin(((0, '#0E1638'), (1, '#33407A')), 0, y, 0, 520), WOOD_INK, 12)
    for i in range(7):
        a, b, r = x + 44 + i * 24, 474 - i * 42, 13 - i
        glow(p, a, b, r * 3.4, '#FFB860', 0.8)
        p.disc(a, b, r * 0.7, '#FFE9B4')
    p.path(f'M{x + 96} {y}V520M{x} {y + 130}H{RIGHT}M{x} {y + 260}H{RIGHT}', 'none', '#4A2A28', 9)


def shelf(p, y):
    """A cup for each month."""
    p.path(box(y + 18, y + 40), '#3A1820', op=0.35)
    p.path(box(y, y + 18), '#B8743E', WOOD_INK, 3)
    for i, tone in enumerate(MONTH_TONES):
        x = 44 + i * 90
        p.path(smooth([(x - 29, y - 62, 'c'), (x + 29, y - 62, 'c'), (x + 26, y - 20), (x + 15, y - 2, 'c'), (x - 15, y - 2, 'c'), (x - 26, y - 20)]),
            p.lin(((0, mix(tone, '#FFE9C0', 0.3)), (1, mix(tone, '#3A1A2A', 0.3))), x - 26, 0, x + 28, 0), '#3A1820', 3.4)
        p.path(smooth([(x - 29, y - 62), (x, y - 69), (x + 29, y - 62), (x, y - 56)]), mix(tone, '#3A1A2A', 0.5), '#3A1820', 2.4)


def chest(p, top, bottom):
    """Tea is kept in many small drawers and a few large ones; somebody left one open."""
    p.path(box(top, bottom), p.lin(((0, '#8A4E34'), (1, '#4A2828')), 0, top, 0, bottom), WOOD_INK, 5)
    rows = ((96, 104, 10), (104, 138, 8), (170, 216, 5))
    y = top + 12
    for r, (h, _, count) in enumerate(rows):
        w = 1200 / count
        for i in range(-2 * count, 3 * count):
            x = LEFT + i * w + 5
            drawn = (r, i) == (1, 5)
            if drawn:
                p.path(box(y, y + h, x, x + w - 10), '#2A1420', '#3A1820', 3)
                y0 = y + 26
            else:
                y0 = y
            p.path(rrect(x - 4 * drawn, y0, w - 10 + 8 * drawn, h - 8, 4), p.lin(((0, '#B9744A'), (1, '#7E4632')), 0, y0, 0, y0 + h), '#3A1820', 3)
            p.disc(x + w / 2 - 5, y0 + h * 0.5, 8, '#2C1B1F', '#E0A868', 2)
        y += h + 4


def table(p, x, y):
    """Low, with the cards laid out and the tea poured; a cushion on each side."""
    for s, tone in ((-1, '#A8323A'), (1, '#2C4A7A')):
        a, b = x + s * 250, x + s * 470
        p.path(smooth([(a, y + 28, 'c'), ((a + b) / 2, y + 18), (b, y + 28, 'c'), (b + s * 30, y + 92, 'c'), ((a + b) / 2 + s * 10, y + 106),
            (a + s * 8, y + 94, 'c')]), p.lin(((0, mix(tone, '#FFD890', 0.25)), (1, tone)), 0, y + 18, 0, y + 100), '#1C0E18', 4)
        p.disc((a + b) / 2 + s * 10, y + 60, 6, '#F3D58A')
    p.path(poly((x - 210, y - 30), (x + 210, y - 30), (x + 254, y + 56), (x - 254, y + 56)),
        p.lin(((0, '#E0A466'), (1, '#B06E42')), 0, y - 30, 0, y + 56), WOOD_INK, 5)
    p.path(box(y + 56, y + 80, x - 254, x + 254), '#7A4630', WOOD_INK, 5)
    for s in (-1, 1):
        p.path(box(y + 80, y + 140, x + s * 220 - 15, x + s * 220 + 15), '#5A3326', WOOD_INK, 4)
    for i in range(8):
        a, b = x - 118 + i % 4 * 62, y - 20 + i // 4 * 34
        p.path(poly((a, b), (a + 42, b), (a + 45 + i // 4, b + 27), (a - 4 - i // 4, b + 27)),
            ('#F6EFDF', '#D9472F', '#F6EFDF', '#3E7A5F', '#E0A52C', '#F6EFDF', '#8873AE', '#F6EFDF')[i], '#2C1B1F', 4)


def paper_globe(p, x, y, r):
    """The lamp, as large as a girl."""
    glow(p, x, y, r * 1.7, '#FFE6A8', 0.8)
    p.path(f'M{x} 0V{y - r}', 'none', '#2A1620', 7)
    p.disc(x, y, r, p.rad(((0, '#FFFEF4'), (0.6, '#FFF2CC'), (1, '#F8CC80')), x, y + 20, r), '#9A5A34', 4)
    ribs = ''
    for k in range(-7, 8):
        h = r * k / 8
        w = (r * r - h * h) ** 0.5
        ribs += f'M{n(x - w)} {n(y + h)}Q{x} {n(y + h + 12)} {n(x + w)} {n(y + h)}'
    p.path(ribs, 'none', '#D89A5C', 2.4, 0.6)
    p.path(rrect(x - 40, y - r - 8, 80, 20, 5), '#2C1B1F', '#12080C', 3)
