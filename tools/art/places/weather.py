"""A landing under snow, and the covered bridge in the rain."""
from homes import snow
from plants.pine import pine_pad
from plants.trunk import trunk
from plants.willow import willow
from scene import *

SNOW_INK = '#8FA6C6'


def snow_landing():
    """The old pine, tied up with ropes against the weight of the snow; the stair goes on behind it."""
    p = sheet(241, ((0, '#5E70A0'), (0.35, '#9AAACB'), (0.7, '#D3DAE8'), (1, '#F2EEF0')), 1000, '#4E5E88', 0.2)
    for y, tone, count in ((640, '#A9B8D4', 10), (780, '#BFCBE0', 9), (930, '#D6DEEA', 8)):
        for i in range(count):
            with p.further(1240):
                tall(p, LEFT + i * 1240 / count + p.r.uniform(-20, 20), 1100, 1100 - y + p.r.uniform(60, 200), tone)
    steps(p)
    ring = lambda a: (470 + 560 * math.cos(math.radians(a)), 1030 + 66 * math.sin(math.radians(a)))
    top = (470, 92)
    ropes = lambda first, last: ''.join(f'M{top[0]} {top[1]}L{n(x)} {n(y)}' for a in range(first, last, 15) for x, y in (ring(a),))
    with p.middle():
        p.path(ropes(188, 355), 'none', '#A8946A', 4, 0.7)
    p.path(brush([top, (470, 600), (476, 1060)], [18, 22, 26]), '#9A7A4A', '#3A2A22', 4)
    with p.grown(5, 'transform="translate(-20 -10) scale(2.35)"') as c:
        trunk(c, [(232, 470), (214, 420), (250, 370), (196, 318), (160, 270), (190, 214), (168, 166)], [66, 54, 44, 38, 30, 22, 10])
        trunk(c, [(244, 376), (284, 350), (322, 352)], [24, 17, 8])
        trunk(c, [(186, 312), (120, 330), (66, 322)], [22, 15, 8])
        for x, y, w, rows in ((170, 170, 150, 2), (226, 226, 130, 1), (104, 246, 150, 2), (256, 292, 140, 2), (316, 350, 150, 2), (60, 330, 170, 2),
            (150, 388, 120, 1)):
            pine_pad(c, x, y, w, rows=rows, r=34)
            snow(c, x, y - 25 - rows * 9, w * 1.12)
    with p.middle():
        p.path(ropes(8, 180), 'none', '#6A4E2E', 8)
        p.path(ropes(8, 180), 'none', '#E3C27A', 4.6)
    p.path(rrect(top[0] - 22, top[1] - 10, 44, 54, 10), '#E3C27A', '#3A2A22', 4)
    p.path(f'M{top[0] - 22} {top[1] + 10}h44M{top[0] - 22} {top[1] + 24}h44', 'none', '#9E2B34', 6)
    cap(p, top[0], top[1] - 8, 46, 40)
    terrace(p)
    capped_lantern(p, 976, 1196, 310)
    p.path(smooth([(900, 1206), (940, 1186), (976, 1178), (1016, 1188), (1056, 1206), (980, 1214)]), '#FFFFFF')
    flakes(p)
    return p


def tall(p, x, y, h, tone):
    """A snowed-in cedar far away."""
    side = lambda s: [q for i in range(1, 6) for q in ((x + s * h * (0.06 + i * 0.035), y - h + h * i / 5, 'c'),
        (x + s * h * (0.02 + i * 0.03), y - h + h * i / 5 - 6, 'c'))]
    p.path(smooth([(x, y - h, 'c'), *side(1), *side(-1)[::-1]]), tone)


def steps(p):
    """The next flight, deep in snow."""
    s, first = Space(868, 940, 1.1, 700), 5.4
    for i, (x0, y0), (x1, y1) in flight(s, first, 1.2, 47):
        t, h = min(1, i / 40), (y1 - y0) * (0.56 - i * 0.004)
        p.path(box(y0, y1, x0, x1), mix('#7C90BC', '#A9B9D6', t))
        p.path(brush([(x0 - 2, y0 + h * 0.4), ((x0 + x1) / 2, y0 + h * 0.3), (x1 + 2, y0 + h * 0.4)], [h, h * 1.1, h], ends='rr'),
            mix('#FFFFFF', '#E6ECF6', t))
    for z in (21, 15.5, 11.6, 8.8, 6.7):
        for side in (-1, 1):
            capped_lantern(p, *s.at(side * 1.6, (z - first) * RISE / RUN, z), s.size(z) * 1.3, 0.5)


def capped_lantern(p, x, y, m, light=1):
    """The red lantern with its hat of snow."""
    glow(p, x, y - 1.35 * m, m * 0.85, '#FFD08A', 0.6 * light)
    glow(p, x, y, m * 0.8, '#FFD08A', 0.4 * light, 0.3)
    post_lantern(p, x, y, m)
    cap(p, x, y - 1.58 * m, m * 0.37, m * 0.34)


def cap(p, x, y, half, high):
    p.path(smooth([(x - half, y), (x - half * 0.86, y - high * 0.46), (x - half * 0.3, y - high), (x + half * 0.34, y - high * 0.98),
        (x + half * 0.9, y - high * 0.42), (x + half, y + high * 0.04), (x + half * 0.5, y - high * 0.1), (x, y + high * 0.08),
        (x - half * 0.55, y - high * 0.08)]), '#FFFFFF', SNOW_INK, max(1.4, half * 0.05))


def snowfield(p, y, tones, shade, line):
    """Soft snow up to a height, wavy from the wind."""
    p.path(smooth([(LEFT - 20, y, 'c'), (120, y - 28), (360, y - 8), (640, y - 24), (900, y - 4), (RIGHT + 20, y - 30, 'c'), (RIGHT + 20, 1960, 'c'),
        (LEFT - 20, 1960, 'c')]), p.lin(tones, 0, y - 20, 0, HEIGHT), line, 3)
    for y, bow, op in ((1210, 30, 0.5), (1400, 40, 0.4), (1640, 46, 0.3)):
        p.path(brush([(LEFT, y), (260, y - bow), (620, y + bow * 0.4), (RIGHT, y - bow * 0.7)], [2, 16, 22, 2], ends='pp'), shade, op=op)


def flakes(p):
    p.path(''.join(circle(p.r.uniform(LEFT, RIGHT), p.r.uniform(20, 1500), p.r.uniform(4, 13)) for _ in range(90)), '#FFFFFF', op=0.92)


def rain(p):
    p.path(''.join(f'M{n(x)} {n(y)}l{n(-long * 0.14)} {n(long)}' for x, y, long in ((p.r.uniform(LEFT, RIGHT), p.r.uniform(-40, 1150),
        p.r.uniform(60, 150)) for _ in range(210))), 'none', '#F4FAF4', 3.4, 0.6)


def terrace(p):
    """Snow, and the steps of somebody who went up."""
    snowfield(p, 1080, ((0, '#FFFFFF'), (0.2, '#E9EEF6'), (0.55, '#BFCBE0'), (1, '#7C8CB4')), '#9DB0D0', '#A9B8D4')
    p.path(''.join(clogs(p, i / 11, (-1) ** i) for i in range(12)), '#7C90BA', op=0.6)


def clogs(p, t, side):
    """The two teeth of a clog in the snow, t from the eye to the stair."""
    k = 1 - 0.8 * t
    x, y = 300 + 560 * t ** 0.8 + side * 34 * k, 1800 - 700 * t ** 0.6
    bar = lambda up: brush([(x - 26 * k, y - up * k), (x, y - up * k - 2), (x + 26 * k, y - up * k)], [9 * k, 11 * k, 9 * k], ends='rr')
    return bar(0) + bar(24)


# The bridge: metres from its middle.
LEFT_POSTS, RIGHT_POSTS, BEAM, RIDGE, FAR_END = -1.65, 1.65, 2.5, 3.7, 12
TIMBER, TIMBER_DARK, BRIDGE_INK = '#C2503C', '#6E2A2C', '#2A1420'


def rain_bridge():
    """Under the roof of the red bridge: dry planks, rain on both sides, and dolls that were to stop it."""
    p = sheet(242, ((0, '#7E9C98'), (0.4, '#B4C8BC'), (0.7, '#DCE6D4'), (1, '#A9C0B4')), 1000, '#56746E', 0.2)
    s = Space(690, 850, 1.1, 700)
    shore(p)
    rain(p)
    far_bank(p, s)
    frames = [10.4, 8.2, 6.5, 5.1, 4, 3.2, 2.5, 2, 1.58]
    with p.middle():
        deck(p, s)
        ceiling(p, s)
        glow(p, *s.at(0, 1, FAR_END), 460, '#FFF3CC', 0.6)
        for a, b in zip([FAR_END] + frames, frames + [1.1]):
            rail(p, s, RIGHT_POSTS, a, b)
            rail(p, s, LEFT_POSTS, a, b)
            frame(p, s, b)
    umbrella(p, *s.at(1.12, 0, 3.5), s.size(3.5))
    y = s.at(0, BEAM, frames[-1])[1]
    for x, m, turn in ((246, 1, 0), (420, 1.1, 180), (590, 0.95, 0), (766, 1.1, 0), (930, 1, 0)):
        doll(p, x, y, m, turn)
    return p


def far_bank(p, s):
    """Where the bridge ends the stair goes on."""
    x, y = s.at(0, 0, FAR_END)
    p.path(smooth([(x - 150, y + 4, 'c'), (x - 90, y - 70), (x, y - 96), (x + 90, y - 74), (x + 150, y + 4, 'c')]), '#8FB48A')
    for i in range(9, -1, -1):
        w, top = 40 - i * 2.6, y - 8 - i * 10
        p.path(box(top, top + 10, x - w, x + w), p.lin(((0, '#F6F6E0'), (1, '#B4BEA8')), 0, top, 0, top + 10), '#7C9484', 1.4)


def deck(p, s):
    """Wet at the edge, dry in the middle."""
    y = s.at(0, 0, FAR_END)[1]
    p.path(s.floor(LEFT_POSTS, RIGHT_POSTS + 0.1, 0.6, FAR_END), p.lin(((0, '#F0E2B8'), (0.22, '#CCA078'), (0.5, '#946454'), (1, '#3A2838')), 0, y, 0,
        HEIGHT), BRIDGE_INK, 4)
    z, d = FAR_END, ''
    while z > 0.6:
        a, b = s.at(LEFT_POSTS, 0, z), s.at(RIGHT_POSTS, 0, z)
        d += f'M{n(a[0])} {n(a[1])}L{n(b[0])} {n(b[1])}'
        z *= 0.9
    p.path(d, 'none', '#3A2A34', 3, 0.5)
    puddles = ''
    for z, a, b in ((8.8, -1.4, -0.7), (5.7, -1.5, -0.5), (4.3, -1.2, -0.75), (3.4, -1.5, -0.6), (2.55, -1.45, -0.95), (2.1, -0.9, -0.5)):
        puddles += smooth([s.at(x, 0, z * k) for x, k in ((a, 0.95), ((a + b) / 2, 0.92), (b, 0.97), (b - 0.1, 1.04), ((a + b) / 2, 1.07), (a, 1.06))])
    p.path(puddles, p.lin(((0, '#E6F4EA'), (1, '#8FB4AC')), 0, y, 0, 1500), op=0.6)


def ceiling(p, s):
    """Boards between the frames, lighter towards the open end."""
    for x, tone in ((LEFT_POSTS - 0.3, '#6E4048'), (RIGHT_POSTS + 0.3, '#94564A')):
        p.path(s.face((x, BEAM, 0.9), (x, BEAM, FAR_END), (0, RIDGE, FAR_END), (0, RIDGE, 0.9)), tone, BRIDGE_INK, 4)
        d = ''
        for k in range(1, 7):
            at = lambda z: s.at(x * (1 - k / 7), BEAM + (RIDGE - BEAM) * k / 7, z)
            a, b = at(0.9), at(FAR_END)
            d += f'M{n(a[0])} {n(a[1])}L{n(b[0])} {n(b[1])}'
        p.path(d, 'none', '#2A1A28', 4, 0.5)


def rail(p, s, x, a, b):
    for y in (0.45, 0.9):
        p.path(s.side(x, y - 0.05, y + 0.05, b, a), mix(TIMBER, TIMBER_DARK, 0.35 if y < 0.5 else 0), BRIDGE_INK, 3)


def frame(p, s, z):
    """Two posts, a beam and the roof's timbers over it."""
    m, w = s.size(z), 0.08
    pale = min(1, z / 15)
    lit, dark = mix(TIMBER, '#D9C9B4', pale), mix(TIMBER_DARK, '#B9A99C', pale)
    for x in (LEFT_POSTS, RIGHT_POSTS):
        q = s.at(x, 0, z)
        p.path(s.front(x - w, x + w, 0, BEAM, z), p.lin(((0, mix(lit, '#F6E2C8', 0.25)), (0.4, lit), (1, dark)), q[0] - w * m, 0, q[0] + w * m, 0),
            BRIDGE_INK, 3)
    for x in (LEFT_POSTS - 0.3, RIGHT_POSTS + 0.3):
        p.path(brush([s.at(x, BEAM + 0.1, z), s.at(0, RIDGE, z)], [0.13 * m, 0.13 * m]), dark, BRIDGE_INK, 3)
    p.path(s.front(-w, w, BEAM + 0.16, RIDGE - 0.05, z), dark, BRIDGE_INK, 3)
    p.path(s.front(LEFT_POSTS - 0.32, RIGHT_POSTS + 0.32, BEAM - 0.02, BEAM + 0.16, z),
        p.lin(((0, lit), (1, dark)), 0, s.at(0, BEAM + 0.16, z)[1], 0, s.at(0, BEAM, z)[1]), BRIDGE_INK, 3)


def umbrella(p, x, y, m):
    """Oiled paper, put down to dry."""
    c, r = (x, y - 0.36 * m), 0.44 * m
    p.path(smooth([(x - r * 0.9, y - 4), (x, y - 12), (x + r, y - 2), (x + r * 0.4, y + 12), (x - r * 0.6, y + 12)]), BRIDGE_INK, op=0.35)
    p.path(f'M{n(c[0])} {n(c[1])}L{n(x + r * 1.5)} {n(y + r * 0.1)}', 'none', BRIDGE_INK, 9)
    p.open(f'transform="translate({n(c[0])} {n(c[1])}) rotate(-16) scale(.82 1)"')
    rim = [pol((0, 0), r * (1 if i % 2 else 0.965), i * 11.25) for i in range(32)]
    p.path(smooth(rim), p.lin(((0, '#F0583E'), (1, '#A8242A')), -r, -r, r, r), '#4A141C', 5)
    p.disc(0, 0, r * 0.62, 'none', '#FFF6E2', r * 0.16)
    p.path(''.join(f'M0 0L{n(a)} {n(b)}' for a, b in rim[::2]), 'none', '#7A1A24', 2.6, 0.8)
    p.disc(0, 0, r * 0.1, '#2C1B1F', GOLD, 3)
    p.close()


def doll(p, x, y, m, turn):
    """A paper doll against the rain; one hangs the other way up and asks for more."""
    p.path(f'M{x} {n(y)}v40', 'none', '#F6EFDF', 4)
    p.open(f'transform="translate({x} {n(y + 40 + (150 * m if turn else 0))}) rotate({turn}) scale({m})"')
    p.path(smooth([(-16, 66, 'c'), (16, 66, 'c'), (34, 110), (54, 152, 'c'), (26, 144), (0, 154), (-28, 144), (-54, 152, 'c'), (-34, 110)]),
        p.lin(((0, '#FFFFFF'), (1, '#CFDDDA')), 0, 60, 0, 154), '#3E5A5E', 4)
    p.disc(0, 36, 36, p.lin(((0, '#FFFFFF'), (1, '#E6EEE8')), 0, 0, 0, 72), '#3E5A5E', 4)
    p.path('M-20 70Q0 82 20 70', 'none', '#C2382A', 8)
    for s in (-1, 1):
        p.disc(s * 13, 36, 4.6, '#2A1420')
        p.disc(s * 22, 47, 6, '#F0A69A')
    p.path('M-6 50Q0 56 6 50', 'none', '#2A1420', 3.4)
    p.close()


def shore(p):
    """The river with its rings, willows over the bank."""
    p.path(smooth([(LEFT - 20, 690, 'c'), (120, 650), (330, 680), (560, 640), (820, 690), (RIGHT + 20, 640, 'c'), (RIGHT + 20, 900, 'c'),
        (LEFT - 20, 900, 'c')]), '#9AB8AA')
    p.path(smooth([(LEFT - 20, 790, 'c'), (160, 760), (400, 786), (660, 764), (RIGHT + 20, 780, 'c'), (RIGHT + 20, 900, 'c'), (LEFT - 20, 900, 'c')]),
        '#749C8C')
    p.path(box(856, HEIGHT), p.lin(((0, '#C2D8CC'), (0.25, '#7FAAA2'), (1, '#2E5A5E')), 0, 856, 0, 1500))
    with p.further(1300, 0), p.grown(6, 'transform="scale(2.2)"') as c:
        for x, long in ((-14, 330), (14, 360), (44, 330), (78, 370), (112, 320), (150, 290), (470, 340), (500, 300)):
            willow(c, [(x, 20), (x + 10, 20 + long * 0.5), (x - 4, 20 + long)], L=26, w=7, gap=12)
    rings(p, 620, 890)



def rings(p, right, top):
    """Where the drops fall on water."""
    d = ''
    for _ in range(40):
        x, y = p.r.uniform(LEFT, right), p.r.uniform(top, 1400)
        r = p.r.uniform(14, 34) * (y - 700) / 260
        d += f'M{n(x - r)} {n(y)}a{n(r)} {n(r * 0.24)} 0 1 0 {n(2 * r)} 0a{n(r)} {n(r * 0.24)} 0 1 0 {n(-2 * r)} 0'
    p.path(d, 'none', '#F4FAF4', 3, 0.6)
