"""A stage: the garden in autumn."""
from landscape import *
from plants import maple, plum
from plants.pampas import susuki
from plants.pine import pine_pad
from plants.trunk import trunk


def autumn():
    """A red parasol and a felt seat in the garden, late in the afternoon."""
    p = Pic(1080, 1920, 42, 1)
    p.path('M0 0H1080V900H0Z', p.lin(((0, '#D98A3C'), (0.3, '#F0B860'), (0.62, '#F8DE9E'), (1, '#FBEFD0')), 0, 0, 0, 760))
    S = (330, 470)
    with p.middle():
        p.disc(*S, 330, p.rad(((0, ('#FFFBEA', 0.9)), (0.3, ('#FFF3CF', 0.5)), (1, ('#FFF3CF', 0))), *S, 330))
        p.disc(*S, 86, '#FFFDF0')
    with p.further(1500, 200):
        p.mist([(-60, 360, 540, 26), (-60, 290, 566, 22), (640, 1140, 420, 26), (740, 1140, 446, 22)], '#FFFBEA', 0.7)
    for pts, col in (
        ([(-20, 660, 'c'), (140, 560), (300, 620), (500, 520), (700, 610), (900, 550), (1100, 600, 'c')], '#C79A78'),
        ([(-20, 720, 'c'), (220, 650), (430, 690), (660, 630), (880, 690), (1100, 640, 'c')], '#A8715A'),
    ):
        p.path(smooth(pts + [(1100, 1000, 'c'), (-20, 1000, 'c')]), col)
    # hills of maples, cut as round crowns
    crowns(p)
    stream(p)
    p.path(smooth([(452, 942), (520, 902), (610, 890), (720, 900), (800, 936), (740, 962), (610, 972), (500, 964)]), '#6E7A3A', '#3E4624', 3)
    p.path(smooth([(470, 946), (560, 952), (700, 950), (790, 938), (740, 962), (610, 972), (500, 964)]), '#59606A', '#2E3440', 3)
    with p.grown(12) as c:
        trunk(c, [(668, 912), (650, 850), (690, 800), (664, 744)], [26, 22, 16, 10])
        pine_pad(c, 620, 836, 130, rows=2, r=30)
        pine_pad(c, 724, 806, 140, rows=2, r=32)
        pine_pad(c, 660, 752, 150, rows=2, r=34)
    bridge(p, 216, 934)
    lawn(p)
    with p.middle():
        felt(p)
        parasol(p, 866, 560)
    leaves_on_ground(p)
    canopy(p)
    p.path('M0 0H1080V1920H0Z', p.lin(((0, ('#3A1420', 0.42)), (0.16, ('#3A1420', 0)), (0.7, ('#3A1420', 0)), (1, ('#3A1420', 0.5))), 0, 0, 0, 1920))
    return p


def crowns(p):
    """Maple woods on the far bank."""
    tones = ('#B5462C', '#D9702E', '#E89A3C', '#9E2B34', '#C8582C', '#EDB04E')
    for row, (y, r) in enumerate(((742, 92), (792, 104), (840, 112))):
        for i in range(9):
            x = i * 140 - 30 + (row % 2) * 70
            k = r * p.r.uniform(0.86, 1.12)
            col = tones[(i * 2 + row * 3) % 6]
            with p.further(1260, 16):
                crown(p, x, y, k, col, mix(col, '#FBE6AE', 0.28), mix(col, '#4A141C', 0.5))


def stream(p):
    p.path(
        smooth([(-20, 872, 'c'), (260, 862), (560, 884), (820, 866), (1100, 880, 'c'), (1100, 1050, 'c'), (-20, 1050, 'c')]),
        p.lin(((0, '#9DB9BE'), (0.4, '#5C8FA3'), (1, '#2F5F78')), 0, 866, 0, 1050),
    )
    d = ''
    for _ in range(40):
        x, y = p.r.uniform(-40, 1060), p.r.uniform(890, 1020)
        w = p.r.uniform(40, 150)
        d += brush([(x, y), (x + w * 0.5, y - 4), (x + w, y)], [0.6, 4, 0.6], ends='pp')
    p.path(d, '#E6F0EC', op=0.6)


def bridge(p, x, y):
    """Arched bridge in vermilion, its feet on both banks."""
    red, dark, lit = '#C8402B', '#5A1620', '#E77A54'
    arch = lambda o, a, b: [(x - 300 + (600 * t), y - o - 96 * math.sin(math.pi * t)) for t in [a + (b - a) * i / 8 for i in range(9)]]
    p.path(brush(arch(0, 0, 1), [30] * 9, n=24), '#7A2A24', dark, 3)
    for i in range(9):
        t = 0.06 + i * 0.11
        q = arch(0, t, t)[0]
        p.path(f'M{n(q[0] - 7)} {n(q[1] + 4)}v-74h14v74Z', red, dark, 2.6)
        p.disc(q[0], q[1] - 76, 9, GOLD, dark, 2.4)
    for o, w in ((34, 9), (62, 12)):
        p.path(brush(arch(o, 0.02, 0.98), [w] * 9, n=24), red, dark, 2.4)
    p.path(brush(arch(66, 0.05, 0.95), [2] * 9, n=24), lit)
    p.path(brush(arch(10, 0.02, 0.98), [9] * 9, n=24), '#E0A080')


def lawn(p):
    """Short grass on the near bank, in strips that widen towards the eye."""
    p.path(
        smooth([(-20, 1030, 'c'), (200, 1004), (430, 1030), (640, 1012), (860, 1034), (1100, 1008, 'c'), (1100, 1920, 'c'), (-20, 1920, 'c')]),
        p.lin(((0, '#98A24A'), (0.4, '#56692F'), (1, '#33451F')), 0, 1000, 0, 1700),
    )
    with p.further(1350, 0), p.grown(5) as c:
        for row in range(9):
            y = 1060 + row * row * 7 + row * 14
            for i in range(9):
                x = i * 150 - 50 + row % 2 * 75 + c.r.uniform(-24, 24)
                susuki(c, (x, y + c.r.uniform(-6, 6)), 16 + row * 5, mix('#7F8F3E', '#3D5226', row / 8), n=5, spread=100, w=3 + row * 0.6, droop=60)


def felt(p):
    """Red felt on the grass, on which the cards will lie. It runs away from the eye."""
    floor, far, half = Floor(760), 2.44, 0.727
    strip = lambda x0, x1, z0=far, z1=1: floor.face(x0 * half, x1 * half, z0, z1)
    p.path(strip(-1.045, 1.045, far + 0.02), '#1E2412', op=0.5)
    p.path(strip(-1, 1), p.lin(((0, '#D9472F'), (0.35, '#B5301F'), (1, '#6A1622')), 0, 1236, 0, 1920))
    p.path(''.join(strip(x / 16 - 0.004, x / 16 + 0.004) for x in range(-15, 16)), '#5A121C', op=0.28)
    p.path(''.join(strip(-1, 1, z, z - 0.012) for z in (2.08, 1.72, 1.36)), '#5A121C', op=0.4)
    for x, w in ((0.93, 0.014), (0.895, 0.006)):
        end = far - (1 - x) * half
        p.path(strip(-x - w, -x + w, end) + strip(x - w, x + w, end) + strip(-x - w, x + w, end, end - w * 2 * half), GOLD, op=0.75)
    p.path(strip(-1, 1, far, far - 0.015), '#F0906A', op=0.8)
    p.path(strip(-1, 1), p.rad(((0, ('#FFD9A0', 0.34)), (1, ('#FFD9A0', 0))), 430, 1360, 620, 1, 0.5))


def parasol(p, x, y):
    """A paper parasol on its pole, seen a little from below."""
    p.path(rrect(x - 46, y + 606, 92, 50, 8), p.lin(((0, '#7A4A36'), (1, '#3A1E1A')), 0, y + 606, 0, y + 656), '#2E1410', 3.4)
    p.path(f'M{x - 9} {y}h18v612h-18Z', p.lin(((0, '#6A4030'), (0.4, '#B07A50'), (1, '#4A2620')), x - 9, 0, x + 9, 0), '#2E1410', 3)
    rim = lambda t, k=1: (x + 330 * k * math.sin(t), y + 66 * k * math.cos(t) - 10)
    top = (x, y - 196)
    segs = 16
    # far ribs of the inside, then the outside as gores
    p.path(smooth([rim(i * math.pi / 12) for i in range(24)]), '#5E1620', '#2E0C12', 4)
    for i in range(segs):
        a, b = -math.pi / 2 * 1.0 + math.pi * i / segs, -math.pi / 2 + math.pi * (i + 1) / segs
        A, B = rim(a), rim(b)
        m = ((A[0] + B[0]) / 2, (A[1] + B[1]) / 2 - 7)
        col = mix('#DE5436', '#8F2328', abs(i + 0.5 - 5) / 12)
        bow = lambda P: ((P[0] + top[0]) / 2 + (P[0] - x) * 0.10, (P[1] + top[1]) / 2 - 26)
        p.path(
            f'M{n(top[0])} {n(top[1])}Q{n(bow(A)[0])} {n(bow(A)[1])} {n(A[0])} {n(A[1])}Q{n(m[0])} {n(m[1])} {n(B[0])} {n(B[1])}Q{n(bow(B)[0])} {n(bow(B)[1])} {n(top[0])} {n(top[1])}Z',
            col,
            '#5A121C',
            2,
        )

    def gore(t, k):
        """A place on the outside, k from the top to the rim."""
        P = rim(t)
        B = ((P[0] + top[0]) / 2 + (P[0] - x) * 0.10, (P[1] + top[1]) / 2 - 26)
        return lerp(lerp(top, B, k), lerp(B, P, k), k)

    turns = [-math.pi / 2 + math.pi * i / 16 for i in range(17)]
    p.path(
        'M' + 'L'.join(f'{n(q[0])} {n(q[1])}' for q in [gore(t, 0.58) for t in turns] + [gore(t, 0.70) for t in turns[::-1]]) + 'Z',
        '#FFF6E2',
        op=0.93,
    )
    p.path(
        smooth([(x - 26, y - 176, 'c'), (x - 14, y - 204), (x, y - 232), (x + 14, y - 204), (x + 26, y - 176, 'c'), (x, y - 170)]),
        '#2C1B1F',
        '#12080C',
        3,
    )


def leaves_on_ground(p):
    """Fallen leaves lie flat: the further away, the flatter they look."""
    places = (
        (90, 1150, 30, 20), (250, 1120, 26, 100), (420, 1160, 32, 160), (600, 1126, 26, 60), (720, 1166, 30, 200), (990, 1130, 28, 130),
        (130, 1300, 44, 70), (420, 1400, 46, 190), (90, 1640, 66, 20), (760, 1330, 42, 140), (1000, 1380, 50, 80), (960, 1700, 72, 60),
        (640, 1560, 58, 250),
    )
    with p.further(1140, 0), p.grown(23) as c:
        for x, y, r, turn in places:
            lying(c, (x, y), r / 50, 0.3 + (y - 1100) / 2400, maple.leaf, turn, 50, (maple.GOLD, maple.VERMILION, maple.CRIMSON)[x % 3])


def canopy(p):
    """Boughs that hang in from above."""
    with p.grown(31) as c:
        plum.branch(c, [(-30, 40), (140, 90), (320, 110), (520, 190)], [46, 32, 20, 5])
        plum.branch(c, [(140, 90), (220, 200), (230, 320)], [22, 12, 4])
        plum.branch(c, [(1110, 60), (940, 110), (780, 130), (640, 210)], [44, 30, 16, 5])
        spots = [
            (30, 120),
            (110, 60),
            (90, 190),
            (190, 140),
            (250, 70),
            (180, 250),
            (270, 200),
            (330, 130),
            (240, 330),
            (400, 90),
            (420, 180),
            (500, 130),
            (500, 230),
            (300, 290),
            (60, 280),
            (1040, 100),
            (980, 180),
            (930, 90),
            (870, 170),
            (820, 90),
            (760, 180),
            (700, 120),
            (680, 230),
            (900, 250),
            (1040, 240),
            (600, 70),
            (1000, 320),
        ]
        for i, q in enumerate(spots):
            bigger(c, q, c.r.uniform(1.15, 1.65), maple.leaf, c.r.uniform(40, 150), 50, (maple.VERMILION, maple.CRIMSON)[i % 2])
