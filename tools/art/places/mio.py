"""Mio's house on the landing of May: from across the irises after the rain, and the room in which little is said."""
from plants import iris
from scene import *

EDGE = '#1C2628'


def mio_house():
    """A steep roof, one lit door, and planks that take the long way."""
    p = sheet(261, ((0, '#4A6878'), (0.4, '#86A6A4'), (0.7, '#CDDABC'), (1, '#EDE9C4')), 860, '#3A5A6A', 0.2)
    for y, tone in ((540, '#A3BBA8'), (670, '#84A294'), (800, '#628A80')):
        for k in range(8):
            with p.further(1350, 8):
                cushion(p, LEFT + k * 170 + y % 3 * 40, y, p.r.uniform(110, 160), tone, lit=mix(tone, '#D3DDBE', 0.2))
    p.mist([(-80, 300, 452, 40), (-80, 200, 490, 34), (800, 1160, 586, 40), (880, 1160, 624, 34)], '#EDF1DC', 0.7)
    p.path(smooth([(LEFT, 900, 'c'), (200, 880), (700, 884), (900, 872), (RIGHT, 890, 'c'), (RIGHT, 960, 'c'), (LEFT, 960, 'c')]), '#4E7A64')
    pond(p, 930)
    with p.middle():
        hut(p, 500, 930)
        glow(p, 505, 850, 560, '#FFDC94', 0.55, 0.6)
        planks(p, Space(500, 700, 1.5, 700), ((0.05, 4.75), (1.0, 3.95), (-0.95, 3.1), (0.95, 2.4), (-0.62, 1.72), (0.3, 0.8)))
    irises(p, ((40, 1090, 40, 2), (1000, 1060, 40, 3), (90, 1330, 62, 3), (1010, 1330, 66, 3)))
    return p


def hut(p, x, ground):
    """Thatch down to the shoulders, and paper lit from within."""
    p.path(box(660, ground, x - 290, x + 290), p.lin(((0, '#4A3E3E'), (1, '#8A7868')), 0, 660, 0, ground), EDGE, 4)
    for a, b in ((-80, 110), (150, 250), (-260, -140)):
        door = a == -80
        foot = ground - (18 if door else 90)
        p.path(box(690, foot, x + a, x + b), p.lin(((0, '#FFE9B4'), (1, '#F6C070')), 0, 690, 0, foot), '#3A2A26', 9)
        p.path(''.join(f'M{x + k} 690V{foot}' for k in range(a + 38, b - 10, 38))
            + ''.join(f'M{x + a} {y}H{x + b}' for y in range(740, foot - 10, 50)), 'none', '#7A5A40', 4)
    p.path(box(ground - 20, ground + 20, x - 350, x + 350), p.lin(((0, '#B09A80'), (1, '#5E5048')), 0, ground - 20, 0, ground + 20), EDGE, 4)
    left, right = [(x - 150, 150), (x - 230, 360), (x - 330, 540), (x - 440, 690)], [(x + 440, 690), (x + 330, 540), (x + 230, 360), (x + 150, 150)]
    shape = smooth([left[0] + ('c',), *left[1:3], left[3] + ('c',), (x - 200, 716), (x, 724), (x + 200, 716), right[0] + ('c',), *right[1:3],
        right[3] + ('c',)])
    p.path(shape, p.lin(((0, '#C2B284'), (0.55, '#9C8C60'), (1, '#6E6048')), 0, 150, 0, 720), EDGE, 5)
    p.clip(shape)
    thatch(p, x)
    p.close()
    p.path(smooth([(x - 172, 142, 'c'), (x - 150, 108), (x + 150, 108), (x + 172, 142, 'c'), (x + 160, 176), (x - 160, 176)]), '#8A7A56', EDGE, 5)
    for k in range(-2, 3):
        a = x + k * 66
        p.path(brush([(a - 26, 186), (a + 14, 84)], [15, 13], ends='cc') + brush([(a + 26, 186), (a - 14, 84)], [15, 13], ends='cc'), '#6A5644', EDGE, 3)
    drips = ''.join(brush([(x + a, 706 + p.r.uniform(0, 90)), (x + a, 726 + p.r.uniform(80, 120))], [1, 5], ends='pr') for a in range(-420, 430, 64))
    p.path(drips, '#F4FBF4', op=0.75)


def thatch(p, x):
    for row in range(5):
        y, dark, lit = 270 + row * 110, '', ''
        for k in range(44):
            u = (k - 21.5) / 21.5
            top = (x + u * (170 + row * 62), y - 100 + p.r.uniform(-16, 16))
            foot = (x + u * (210 + row * 66), y + p.r.uniform(-10, 16))
            if k % 3:
                dark += brush([top, lerp(top, foot, 0.5), foot], [0.8, 4.5, 1.5], ends='pp')
            else:
                lit += brush([top, lerp(top, foot, 0.5), foot], [0.8, 3.4, 1], ends='pp')
        p.path(dark, '#5E5A46', op=0.75)
        p.path(lit, '#DDD0A0', op=0.7)


def pond(p, top):
    p.path(box(top, HEIGHT), p.lin(((0, '#C9D6B8'), (0.16, '#86A89C'), (0.45, '#3E6A70'), (1, '#173440')), 0, top, 0, HEIGHT))
    p.path(smooth([(60, top, 'c'), (940, top, 'c'), (900, 1130), (700, 1340), (500, 1400), (300, 1340), (100, 1130)]),
        p.lin(((0, ('#33504E', 0.8)), (1, ('#33504E', 0))), 0, top, 0, 1400))
    shine = ''
    for i in range(12):
        y, w = top + 34 + i * 30, 100 * p.r.uniform(0.6, 1.1)
        shine += brush([(515 - w, y), (515, y + 3), (515 + w, y)], [1, 9, 1], ends='pp')
    p.path(shine, '#FFE2A0', op=0.75)
    ripples(p, 46, top + 20, 1560, '#E6F0DC')


def planks(p, s, joints):
    """A way over the water that turns like a snake."""
    for i, (a, b) in enumerate(zip(joints, joints[1:])):
        along = mul(sub(b, a), 1 / ln(sub(b, a)))
        over = mul(along, 0.13)
        across = (abs(along[1]) * 0.17, along[0] * 0.17 * (-1 if along[1] > 0 else 1))
        a, b = sub(a, over) if i else a, add(b, over)
        for q in (lerp(a, b, 0.12), lerp(a, b, 0.88)):
            p.path(s.front(q[0] - 0.045, q[0] + 0.045, -0.3, 0, q[1]), '#4A3430', EDGE, 3)
            x, y = s.at(q[0], -0.3, q[1])
            p.path(f'M{n(x - 46 / q[1] * 2)} {n(y)}h{n(184 / q[1])}', 'none', '#E6F0DC', 3, 0.6)
        for k in (-1, 0):
            corners = [s.at(q[0] + across[0] * u, 0, q[1] + across[1] * u) for q, u in ((a, k), (b, k), (b, k + 1), (a, k + 1))]
            p.path(poly(*[(x, y + 34 / a[1]) for x, y in corners]), '#4A3430', EDGE, 3)
            p.path(poly(*corners), p.lin(((0, '#E0BE92'), (0.45, '#A8866C'), (1, '#3E4A50')), 0, 940, 0, 1700), EDGE, 3)


def irises(p, clumps, tall=3.6):
    """Clumps at x, y, each with the size of its flowers and their number."""
    with p.further(2100, 0), p.grown(4) as c:
        for x, y, r, count in clumps:
            long = r * tall
            c.path(smooth([(x + r * 3 * math.cos(a), y + r * 0.4 * math.sin(a)) for a in (0, 0.8, 1.6, 2.4, 3.1, 4, 4.8, 5.6)]), '#1E4A4A')
            blades = [(x + (i - 5) * r * 0.36, y + r * 0.28 * math.cos((i - 5) * 0.3), -90 + (i - 5) * 18 / tall + c.r.uniform(-5, 5),
                long * c.r.uniform(0.75, 1.15), r * 0.34, c.r.uniform(-14, 14)) for i in range(11)]
            iris.swords(c, blades)
            for i in range(count):
                head = (x + (i - (count - 1) / 2) * r * 1.7, y - long * (0.92 + 0.24 * (i % 2)))
                iris.stem(c, [head, lerp(head, (x, y), 0.5), (x + (i - 1) * 8, y)], r * 0.14)
                iris.iris(c, head, r, (iris.BLUE, iris.VIOLET)[i % 2])


def mio_room():
    """One great scroll with nothing on it: she hasn't decided on the words."""
    p = sheet(262, ((0, '#39415E'), (0.45, '#66708E'), (1, '#8E98B0')), 1130, '#2A3048', 0.22)
    ground = 1130
    with p.middle():
        scroll(p, 400, 84, 404, 784)
    p.path(box(0, 84), p.lin(((0, '#1E1A28'), (1, '#3A3448')), 0, 0, 0, 84), '#16131E', 4)
    p.path(box(1010, ground, LEFT, 720), p.lin(((0, '#4E4458'), (1, '#2E2A3A')), 0, 1010, 0, ground), '#16131E', 4)
    p.path(box(990, 1014, LEFT, 720), '#8A7888', '#16131E', 3)
    window(p, 750, 130, ground)
    p.path(brush([(716, -20), (702, 300), (730, 640), (712, ground + 4)], [60, 52, 64, 70], ends='cc', wob=0.05, rng=p.r),
        p.lin(((0, '#5E4A58'), (0.5, '#9A828E'), (1, '#D3C9D6')), 684, 0, 748, 0), '#16131E', 5)
    flute(p, 236, 990)
    mat(p, ground)
    return p


def scroll(p, x, y, w, h):
    """Brocade, and a sheet as white as it was bought; only the seal is there already."""
    p.path(box(y, y + h + 26, x - w / 2 + 22, x + w / 2 + 22), '#16131E', op=0.3)
    p.path(box(y, y + h, x - w / 2, x + w / 2), p.lin(((0, '#6A5698'), (1, '#43386E')), 0, y, 0, y + h), '#1C1630', 5)
    dots = ''.join(circle(x - w / 2 + 26 + i * 44, yy + i % 2 * 18, 8) for yy in (y + 24, y + 66, y + h - 92, y + h - 50) for i in range(9))
    p.path(dots, '#C9A0D8', op=0.5)
    p.path(''.join(box(y, y + 112, x + k, x + k + 14) for k in (-96, 82)), '#E9D9F2', '#1C1630', 2)
    p.path(box(y + 112, y + h - 116, x - w / 2 + 36, x + w / 2 - 36), p.lin(((0, '#FFFDF6'), (1, '#E6E4E2')), 0, y, 0, y + h), GOLD, 6)
    p.path(rrect(x + 88, y + h - 188, 44, 44, 6), RED, '#8F2328', 2)
    p.path(smooth([(x + 98, y + h - 176), (x + 120, y + h - 178), (x + 120, y + h - 166), (x + 100, y + h - 164), (x + 100, y + h - 153),
        (x + 122, y + h - 154)], False), 'none', '#FFFDF6', 5)
    p.path(rrect(x - w / 2 - 34, y + h - 8, w + 68, 34, 10), p.lin(LACQUER, 0, y + h - 8, 0, y + h + 26), '#12080C', 4)


def window(p, x0, top, foot):
    """Paper doors towards the pond: leaves and drops as shadows."""
    p.path(box(top, foot, x0, RIGHT), p.lin(((0, '#DCE9F2'), (0.6, '#F8FBF6'), (1, '#C9DAE2')), 0, top, 0, foot), '#2E2A3A', 14)
    p.clip(box(top, foot, x0, RIGHT))
    with p.grown(8) as c:
        for x, long, lean in ((800, 420, -12), (850, 640, 5), (905, 520, 13), (985, 690, -7), (1050, 560, 9), (1110, 640, -5)):
            c.path(blade((x, foot + 10), -90 + lean, long, 44, lean * 5), '#A3B6CC', op=0.75)
        for x, y, r in ((872, 470, 62), (1010, 390, 70)):
            petals = ''.join(blade((x, y), a, r * long, r * 0.72, bend, 0.62, 0.2)
                for a, long, bend in ((-72, 1.1, 0), (-108, 1.1, 0), (20, 1.25, 22), (160, 1.25, -22), (90, 1.3, 0)))
            c.path(petals + brush([(x, y), (x + 8, y + 300), (x - 6, foot)], [10, 10, 12]), '#8FA6C6', op=0.8)
    p.path(''.join(brush([(x, y), (x + 1, y + long)], [1, 7], ends='pr') for x, y,
        long in ((p.r.uniform(x0, RIGHT), p.r.uniform(top, foot - 200), p.r.uniform(50, 170)) for _ in range(26))), '#B4C6D8', op=0.8)
    p.close()
    p.path(''.join(f'M{x} {top}V{foot}' for x in (856, 964, 1072)) + ''.join(f'M{x0} {y}H{RIGHT}' for y in range(top + 100, foot, 100)), 'none', '#4E4458', 6)


def flute(p, x, y):
    """On its small stand."""
    for s in (-1, 1):
        p.path(poly((x + s * 92 - 12, y), (x + s * 92 + 12, y), (x + s * 92 + 8, y - 40), (x + s * 92 - 8, y - 40)), '#9E2B34', '#2A0E14', 3)
    p.path(rrect(x - 180, y - 62, 360, 26, 13), p.lin(((0, '#E8C88A'), (1, '#8A5A2E')), 0, y - 62, 0, y - 36), '#2A1820', 4)
    p.path(''.join(circle(x - 60 + i * 30, y - 50, 5.5) for i in range(7)), '#2A1820')
    p.path(''.join(box(y - 62, y - 36, x + k, x + k + 12) for k in (-140, 136)), '#9E2B34')


def mat(p, ground):
    """The floor is one mat, coiled like its owner; the window lies on it in pieces."""
    p.path(box(ground, HEIGHT), p.lin(((0, '#6A6480'), (0.5, '#3A3650'), (1, '#1A182A')), 0, ground, 0, HEIGHT))
    rim = 'M-790 0A790 790 0 1 0 790 0A790 790 0 1 0 -790 0Z'
    p.open('transform="translate(520 1520) scale(1 .42)"')
    p.disc(0, 18, 790, '#16131E', op=0.5)
    p.path(rim, p.rad(((0, '#D0BE90'), (0.6, '#9C8F7E'), (1, '#625C72')), 0, -200, 900), '#22203A', 6)
    coil = smooth([pol((0, 0), 24 + i * 2.66, i * 15) for i in range(286)], False)
    p.path(coil, 'none', '#3E3A50', 6, 0.5)
    p.path(coil, 'none', '#F3E2B0', 3, 0.35, ' transform="translate(0 9)"')
    p.close()
    panes = ''.join(poly((x, ground), (x + 92, ground), (x - 250 + k * 20, 1640), (x - 370 + k * 20, 1640)) for k, x in enumerate((764, 872, 980, 1088)))
    p.path(panes, p.lin(((0, ('#E9F4FA', 0.5)), (0.6, ('#E9F4FA', 0.2)), (1, ('#E9F4FA', 0))), 0, ground, 0, 1620))
