"""The stone stair of the slope: by day from its foot, by night from the side, and its last step at dawn."""
from lettering import line
from plants.pampas import susuki
from scene import *

HALF = 1.5  # half the width of the stair
CURB = 0.24  # width and height of the stones along it
FOOT = 2.9  # its distance from the eye


def climb(z):
    return max(0, (z - FOOT) * RISE / RUN)


def stair_day():
    """Looking up between the cedars: the red lanterns lead into the light."""
    p = sheet(201, ((0, '#BFD98E'), (0.45, '#EEF3C6'), (1, '#FFFDE8')), 700, '#8FAE6A', 0.2)
    s = Space()
    far_wood(p)
    glow(p, 540, 290, 430, '#FFFFF0', 1)
    for side in (-1, 1):
        bank = [s.at(side * x, climb(z), z) for x, z in ((1.7, FOOT), (1.7, 40), (9, 40), (9, FOOT))]
        p.path(poly(*bank), p.lin(((0, '#DDE59A'), (0.3, '#8FAA52'), (1, '#38593E')), 0, 300, 0, 1180))
        p.path(beyond(330, 1200, side), p.lin(((0, '#DDE59A'), (0.3, '#8FAA52'), (1, '#38593E')), 0, 300, 0, 1180))
    torii(p, s, 29, climb(29), '#D2452C', '#8F2328')
    steps(p, s, 100)
    things = []
    for z, x, w in ((26, 3.6, 0.8), (20, -3.6, 0.9), (14, 3.4, 0.9), (10.4, -3.2, 0.95), (7.6, 3.2, 1), (5.6, -2.9, 0.95), (4.1, 2.75, 0.85),
        (3.5, -2.5, 0.8)):
        things.append((z, lambda z=z, x=x, w=w: cedar(p, s, x, climb(z), z, w)))
    for i in range(12):
        z = FOOT + 0.2 + i * 1.6
        for side in (-1, 1):
            things.append((z, lambda z=z, side=side: post_lantern(p, *s.at(side * 1.84, climb(z), z), s.size(z) * 1.15, False)))
    for _, draw in sorted(things, key=lambda t: -t[0]):
        draw()
    beams = ''.join(poly((x, -20), (x + w, -20), (x + w - 420, 1300), (x - 470 - w, 1300)) for x, w in ((560, 50), (700, 90), (900, 46), (1060, 80)))
    p.path(beams, p.lin(((0, ('#FFFFE6', 0.5)), (0.6, ('#FFFFE6', 0.16)), (1, ('#FFFFE6', 0))), 0, 0, 0, 1240))
    paving(p, s)
    canopy(p)
    return p


def torii(p, s, z, y, red, dark, half=1.9):
    """The gate at the upper end."""
    m = s.size(z)
    x, base = s.at(0, y, z)
    q = lambda *c: poly(*((x + a * m, base - b * m) for a, b in c))
    for side in (-1, 1):
        p.path(q((side * half * 1.06, 0), (side * half * 0.94, 3.7), (side * (half * 0.94 - 0.26), 3.7), (side * (half * 1.06 - 0.3), 0)), red, dark,
            m * 0.03)
        p.path(q((side * half * 1.09, 0), (side * half * 1.075, 0.34), (side * (half * 1.03 - 0.3), 0.34), (side * (half * 1.04 - 0.3), 0)),
            '#2B2230', dark, m * 0.02)
    p.path(q((-half - 0.35, 2.7), (half + 0.35, 2.7), (half + 0.35, 2.98), (-half - 0.35, 2.98)), red, dark, m * 0.03)
    p.path(q((-0.2, 2.9), (0.2, 2.9), (0.2, 3.7), (-0.2, 3.7)), red, dark, m * 0.03)
    beam = lambda low, high, reach, lift: smooth(
        [(x + a * m, base - b * m, *c) for a, b, *c in ((-reach, low + lift, 'c'), (-reach * 0.5, low + lift * 0.2), (0, low),
            (reach * 0.5, low + lift * 0.2), (reach, low + lift, 'c'), (reach + 0.08, high + lift * 1.25, 'c'), (reach * 0.5, high + lift * 0.24),
            (0, high), (-reach * 0.5, high + lift * 0.24), (-reach - 0.08, high + lift * 1.25, 'c'))]
    )
    p.path(beam(3.6, 3.9, half + 0.75, 0.18), red, dark, m * 0.03)
    p.path(beam(3.9, 4.1, half + 0.95, 0.2), '#2B2230', '#120C14', m * 0.02)


def far_wood(p):
    for row, (y, r, tone, lit) in enumerate(((250, 90, '#C6DA92', '#DCEAB2'), (380, 110, '#A9C472', '#C2D88E'), (520, 130, '#84A856', '#9DBE6C'))):
        for side in (-1, 1):
            for i in range(7):
                with p.further(1300, 40):
                    cushion(p, 540 + side * (100 + row * 24 + i * 110), y - i * 52 + p.r.uniform(-20, 20), r * p.r.uniform(0.85, 1.15), tone, lit=lit)


def steps(p, s, count):
    """From the top down, each a lit tread and a riser in shade."""
    end = FOOT + count * RUN
    for side in (-1, 1):
        p.path(s.face(*((side * HALF, climb(z) + h, z) for z, h in ((FOOT, 0), (end, 0), (end, CURB), (FOOT, CURB)))),
            p.lin(((0, '#DDDDB4'), (1, '#6E786C')), 0, 300, 0, 1150))
    for i, (x0, y0), (x1, y1) in flight(s, FOOT, HALF, count):
        z, y, t = FOOT + i * RUN, i * RISE, min(1, i / 60)
        p.path(box(y0, y1, x0, x1), p.lin(((0, mix('#C2C3AC', '#F1EFCB', t)), (1, mix('#7C8478', '#D3D3A8', t))), 0, y0, 0, y1))
        if y + RISE < s.eye:
            p.path(s.floor(-HALF, HALF, z, z + RUN, y + RISE), '#DAD9C2')
        p.path(f'M{n(x0)} {n(y0)}H{n(x1)}', 'none', mix('#F2F0DA', '#FFFFF0', t), max(1, s.size(z) * 0.02))
        p.path(f'M{n(x0)} {n(y1)}H{n(x1)}', 'none', mix('#4E5A50', '#B4B88C', t), max(0.8, s.size(z) * 0.016))
        if i < 34:
            wear(p, s, z, y)
    for side in (-1, 1):
        edge = lambda x, z: s.at(side * x, climb(z) + CURB, z)
        wide = HALF + CURB
        p.path(poly(edge(HALF, FOOT), edge(HALF, end), edge(wide, end), edge(wide, FOOT)), p.lin(((0, '#F1EFCB'), (1, '#B4B9A4')), 0, 300, 0, 1150),
            '#5E6A58', 2)
        p.path(s.front(*sorted((side * HALF, side * wide)), 0, CURB, FOOT), '#7C8478', '#5E6A58', 2)


def wear(p, s, z, y):
    """Joints between the stones of a step, and moss in its corners."""
    joints = ''.join(f'M{n(q[0])} {n(q[1])}V{n(s.at(0, y + RISE, z)[1])}' for q in (s.at(x + p.r.uniform(-0.3, 0.3), y, z) for x in (-0.9, 0, 0.9)))
    p.path(joints, 'none', '#6E786C', max(0.8, s.size(z) * 0.012), 0.6)
    moss = ''
    for side in (-1, 1):
        a, b = s.at(side * HALF, y, z), s.at(side * (HALF - p.r.uniform(0.15, 0.6)), y, z)
        h = s.size(z) * p.r.uniform(0.03, 0.09)
        moss += poly(a, (a[0], a[1] - h * 1.6), (lerp(a, b, 0.5)[0], a[1] - h), b)
    p.path(moss, '#7F9C4E', op=0.85)


def cedar(p, s, x, y, z, w):
    """A straight trunk that leaves the picture at the top."""
    m = s.size(z)
    cx, base = s.at(x, y, z)
    far = min(1, z / 26)
    dark, mid, lit = (mix(c, '#C4CF94', far * 0.75) for c in ('#3E2A26', '#6A4636', '#9A6E4E'))
    h = w * m / 2
    d = smooth([(cx - h * 1.7, base + 0.05 * m, 'c'), (cx - h * 1.04, base - 0.6 * m), (cx - h * 0.9, base - 3 * m), (cx - h * 0.8, -40, 'c'),
        (cx + h * 0.8, -40, 'c'), (cx + h * 0.9, base - 3 * m), (cx + h * 1.04, base - 0.6 * m), (cx + h * 1.7, base + 0.05 * m, 'c')])
    with p.further(1100, 90):
        p.path(d, p.lin(((0, dark), (0.35, mid), (0.7, mid), (1, dark)), cx - h, 0, cx + h, 0), dark, max(1.5, 0.02 * m))
        bark = ''
        for _ in range(int(10 + 12 * w)):
            u, top = p.r.uniform(-0.8, 0.8), p.r.uniform(-40, base - 0.5 * m)
            long = min(p.r.uniform(0.6, 2) * m, base - 0.2 * m - top)
            bark += brush([(cx + u * h, top), (cx + u * h + p.r.uniform(-3, 3), top + long / 2), (cx + u * h * 1.04, top + long)], [0.6, h * 0.09, 0.6],
                ends='pp')
        p.path(bark, lit, op=0.55)
        with p.grown(int(z * 10)) as c:
            for i in range(7):
                tone = mix(('#4E7040', '#6B8E48', '#3A5A3E')[i % 3], '#C4CF94', far * 0.7)
                susuki(c, (cx + (i - 3) * h * 0.62, base + 0.12 * m), m * 0.42, tone, n=9, spread=120, w=m * 0.05, droop=60)


def paving(p, s):
    """Quiet slabs before the first step, with spots of sun."""
    p.path(box(s.at(0, 0, FOOT)[1], HEIGHT), p.lin(((0, '#9AA582'), (0.3, '#76856C'), (1, '#3E4E48')), 0, 1160, 0, HEIGHT))
    z, row, d = FOOT, 0, ''
    while z > 0.7:
        near = z * 0.84
        x = -4 + row % 2 * 0.3
        while x < 4:
            wide = p.r.uniform(0.45, 0.8)
            d += s.floor(x + 0.012, x + wide - 0.012, near + 0.012 * z, z - 0.012 * z)
            x += wide
        z, row = near, row + 1
    with p.further(8 * (HEIGHT - s.horizon) / s.eye, 0, s.horizon):
        p.path(d, '#FFFDE8', '#2E3E38', 2, 0.1)
    for x, y, r in ((150, 1216, 90), (420, 1262, 130), (90, 1340, 150), (700, 1230, 80), (330, 1430, 170), (860, 1370, 120)):
        for _ in range(9):
            a, b, k = x + p.r.uniform(-r, r), y + p.r.uniform(-r, r) * 0.3, r * p.r.uniform(0.1, 0.26)
            p.path(smooth([(a + k * math.cos(i * 1.05), b + k * 0.34 * math.sin(i * 1.05)) for i in range(6)]), '#FFFFD0', op=0.2)


def canopy(p):
    """Boughs close to the eye."""
    for x, y, r in ((-30, 40, 130), (90, -30, 120), (220, -70, 110), (-60, 190, 90), (1110, 30, 140), (980, -50, 120), (860, -90, 110), (1140, 190, 90)):
        with p.further(1300, 80):
            cushion(p, x, y, r, '#3E6A3C', '#1F3E28', '#5E8E46', 0.1)


def stair_night():
    """The flight seen from the side, lantern above lantern."""
    p = sheet(202, ((0, '#0A1030'), (0.35, '#1B2A5C'), (0.7, '#3A4A80'), (1, '#5A5C8E')), 1100, '#070A20', 0.3)
    for x, y, h, w, tone in ((60, 760, 640, 210, '#182450'), (380, 700, 600, 190, '#22305E'), (-50, 900, 560, 200, '#101A3C'),
        (620, 560, 560, 170, '#2A3A6E'), (210, 800, 560, 200, '#131E46')):
        with p.further(900):
            fir(p, x, y, h, w, tone)
    p.mist([(-80, 380, 640, 34), (-80, 260, 672, 30), (-80, 120, 500, 28)], '#7C8CBE', 0.35)
    p.path(smooth([(LEFT - 20, 1190, 'c'), (240, 1150), (620, 1200), (RIGHT + 20, 1160, 'c'), (RIGHT + 20, 1340, 'c'), (LEFT - 20, 1340, 'c')]), '#141C42')
    run, up, across, count = (58, -14), (0, -30), (-240, -150), 40
    at = lambda i: (-250 + i * (run[0] + up[0]), 1386 + i * (run[1] + up[1]))
    lamps = range(3, count, 4)
    for i in range(1, count, 4):
        lit_post(p, add(add(at(i), across), (34, -22)), 176)
    for i in range(count):
        a = at(i)
        b = add(a, up)
        c = add(b, run)
        w = lambda q: add(q, across)
        warm = 1 - min(abs(i - k) for k in lamps) / 2
        p.path(poly(a, b, w(b), w(a)), mix('#2A2C54', '#6E4A50', warm * 0.7), '#14183A', 2)
        p.path(poly(b, c, w(c), w(b)), p.lin(((0, mix('#7C7CA8', '#F0B878', warm)), (0.5, mix('#4E5488', '#8A6E84', warm)),
            (1, mix('#7C7CA8', '#E0A878', warm * 0.8))), *b, *w(b)), '#14183A', 2)
    wall(p, at, run, up, count)
    for i in lamps:
        lit_post(p, add(add(at(i), up), (26, 2)), 214)
    p.path(box(1330, HEIGHT), p.lin(((0, '#4A4468'), (0.25, '#2C2B52'), (1, '#0C0E26')), 0, 1330, 0, HEIGHT))
    p.mist([(-80, 470, 1470, 30), (-80, 360, 1499, 26), (640, 1160, 1590, 30), (760, 1160, 1619, 26), (-80, 280, 1730, 28)], '#6E74AE', 0.16)
    with p.further(1248, 0), p.grown(6) as c:
        for i in range(16):
            susuki(c, (LEFT + i * 78, 1342 + i % 2 * 6), 74, ('#16203E', '#1E2A4C', '#283458')[i % 3], n=9, spread=110, w=9, droop=66)
    return p


def lit_post(p, foot, m):
    x, y = foot
    glow(p, x, y - 1.35 * m, m * 0.86, '#FFB060', 0.5)
    glow(p, x, y, m * 0.62, '#FFC070', 0.6, 0.45)
    post_lantern(p, x, y, m)


def wall(p, at, run, up, count):
    """Fitted stones below the flight."""
    edge = [at(0)]
    for i in range(count):
        edge += [add(at(i), up), add(add(at(i), up), run)]
    shape = poly((-400, 1950), *edge, (3000, edge[-1][1]), (3000, 1950))
    p.path(shape, p.lin(((0, '#504C76'), (0.5, '#33335E'), (1, '#1A1B3C')), 0, 500, 0, 1400), '#14183A', 4)
    p.clip(shape)
    d = ''
    for row in range(17):
        x, y = -90 + row % 2 * 60, 1330 - row * 84
        while x < 1160:
            w = p.r.uniform(90, 160)
            d += smooth([(x + 5, y - 5), (x + 4, y - 44), (x + 9, y - 78), (x + w * 0.5, y - 81), (x + w - 8, y - 77), (x + w - 4, y - 38),
                (x + w - 9, y - 5), (x + w * 0.5, y - 3)])
            x += w
    p.path(d, '#9C98C0', '#0E1030', 3, 0.17)
    foot = smooth([(q[0], q[1], 'c') for q in edge], False)
    p.path(foot, 'none', '#8C8AB4', 10, 0.5)
    p.close()


def last_step():
    """The 366th step: white, without a number, and nothing behind it but the morning."""
    p = sheet(203, ((0, '#36548E'), (0.25, '#8A88C0'), (0.5, '#E29CB0'), (0.75, '#FAC49A'), (1, '#FFF0C4')), 640, '#4A4A86', 0.16)
    s = Space(540, 600, 3, 700)
    sun = (540, 676)
    with p.middle():
        glow(p, *sun, 620, '#FFF3C4', 0.95, 0.7)
        p.disc(*sun, 112, '#FFFDF0')
    p.mist([(-80, 330, 390, 20), (-80, 230, 409, 17), (760, 1160, 262, 20), (850, 1160, 281, 17)], '#FBD8D0', 0.8)
    for x, y, w in ((150, 560, 330), (960, 580, 300)):
        p.path(smooth([(x - w / 2, 720, 'c'), (x - w * 0.16, y + 50), (x, y, 'c'), (x + w * 0.2, y + 60), (x + w / 2, 720, 'c')]),
            p.lin(((0, '#B98AB0'), (1, '#F6C0A4')), 0, y, 0, 700))
    cloud_sea(p, 612, 1060)
    first, depth, top, edge = 2.5, 0.4, 0.8, 4.3
    white_step(p, s, edge, top)
    for i in range(3, -1, -1):
        old_step(p, s, first + i * depth, i * 0.2, edge if i == 3 else first + (i + 1) * depth)
    y = s.at(0, 0, first)[1]
    p.path(box(y, HEIGHT), p.lin(((0, '#6A5880'), (0.3, '#4A4270'), (1, '#221F40')), 0, y, 0, HEIGHT))
    p.clip(box(964, HEIGHT))
    glow(p, 540, 964, 560, '#FFE6C8', 0.75)
    p.close()
    with p.middle():
        for i in (1, 2, 3):
            engrave(p, s, first + i * depth, i * 0.2, ('三百六十三', '三百六十四', '三百六十五')[i - 1])
        torii(p, s, edge - 0.15, top, '#A8343C', '#3A1626', 1.85)
    return p


def white_step(p, s, z, y):
    """Newly cut, a little too bright."""
    front, base = s.at(0, y + 0.36, z)[1], s.at(0, y, z)[1]
    back = s.at(0, y + 0.36, z + 1)[1]
    p.path(box(back - 150, back), p.lin(((0, ('#FFFFFF', 0)), (1, ('#FFFFFF', 0.8))), 0, back - 150, 0, back))
    p.path(box(back, front), p.lin(((0, '#FFFFFF'), (1, '#FFFBF2')), 0, back, 0, front), '#E6B4AC', 3)
    p.path(box(front, base), p.lin(((0, '#FFF3EA'), (1, '#EBC4CA')), 0, front, 0, base), '#C48E98', 3)
    chisel = ''.join(f'M{n(x)} {n(b)}l9 {n(13)}' for x, b in ((LEFT + i * 17 + j % 2 * 8, front + 7 + j * 17) for j in range(3) for i in range(72)))
    p.path(chisel, 'none', '#D9A0AA', 2.4, 0.5)


def old_step(p, s, z, y, until):
    """Worn stone, cracked by the years."""
    a, b = s.at(0, y + 0.2, z)[1], s.at(0, y, z)[1]
    p.path(s.floor(-5, 5, z, until, y + 0.2), p.lin(((0, '#D9A8AC'), (1, '#A98AA8')), 0, s.at(0, y + 0.2, until)[1], 0, a), '#4C4070', 2)
    p.path(s.front(-5, 5, y, y + 0.2, z), p.lin(((0, '#75648C'), (1, '#4E4672')), 0, a, 0, b), '#3A3052', 2)
    p.path(f'M{LEFT} {n(a)}H{RIGHT}', 'none', '#F6C8BC', 3)
    cracks = ''.join(f'M{n(x)} {n(a)}l{n(p.r.uniform(-8, 8))} {n(b - a)}' for x in (q + p.r.uniform(-60, 60) for q in (40, 320, 760, 1040)))
    p.path(cracks, 'none', '#3A3052', 3, 0.6)


def engrave(p, s, z, y, number):
    """Every step but one carries the number of its day."""
    a, b = s.at(0, y + 0.2, z)[1], s.at(0, y, z)[1]
    size = (b - a) * 0.9
    d, _ = line('serif', number, 540, (a + b) / 2 + size * 0.38, size, space=10)
    p.path(d, '#F6CDBE', op=0.7, more=' transform="translate(1.5 2)"')
    p.path(d, '#2E2648')


def cloud_sea(p, top, bottom):
    """Rows of round clouds, small and bright far away."""
    y, r = top, 22
    while y < bottom:
        t = min(1, (y - top) / (bottom - top) * 1.2)
        x = LEFT - 2 * r - p.r.uniform(0, r)
        d = f'M{n(x)} {HEIGHT}V{n(y + r)}'
        while x < RIGHT + r:
            k = r * p.r.uniform(0.8, 1.3)
            d += f'a{n(k)} {n(k * 0.86)} 0 0 1 {n(k * 1.7)} {n(p.r.uniform(-0.1, 0.1) * r)}'
            x += k * 1.7
        with p.further(1150, 0):
            p.path(d + f'V{HEIGHT}Z', p.lin(((0, mix('#FFF6DC', '#E9C4D4', t)), (1, mix('#FFD9B8', '#A994C4', t))), 0, y, 0, y + r * 2.4),
                mix('#F2B48C', '#8C78B0', t), 1.6 + t * 2)
        y += r * 0.84
        r *= 1.26
