"""The home ground of June: a wet path between hydrangeas, and a red umbrella put down to dry."""
from effects import ground
from figures.rain_man import frog
from landscape import *
from plants.paulownia import leaf as broad_leaf

BLUE, VIOLET, PALE_BLUE = ('#5B6FB4', '#8CA0DC', '#C6D2F2'), ('#7A5FA8', '#A890D2', '#DCCDEE'), ('#4E86B4', '#86B8DA', '#CDE4F0')


def rain():
    p = ground(83, ((0, '#50687C'), (0.3, '#82999F'), (0.5, '#BFCDC6'), (0.6, '#EBEBD2')), '#41586A')
    for y, tone, count in ((640, '#A3B5B4', 8), (790, '#8DA4A2', 9), (930, '#76918C', 8)):
        for i in range(count):
            x = i * 1240 / count - 60 + p.r.uniform(-24, 24)
            # they stand apart in the middle, where the girl is
            with p.further(1240, 30):
                cedar(p, x, 1180, 1180 - y + p.r.uniform(0, 120) - 300 * math.exp(-(((x - 540) / 260) ** 2)), tone)
        with p.further(1240):
            p.mist([(-60, 460, y + 200, 46), (-60, 330, y + 160, 42), (640, 1140, y + 250, 46)], '#D5DDD2', 0.5)
    path(p)
    for x, y, r, tones in (
        (300, 1196, 62, VIOLET), (190, 1180, 84, PALE_BLUE), (800, 1200, 66, BLUE), (900, 1190, 88, VIOLET), (1040, 1250, 112, PALE_BLUE), (40, 1210, 96, BLUE)
    ):
        with p.further(1400, 120):
            hydrangea(p, (x, y), r, tones)
    umbrella(p, 70, 1420, 262)
    with p.grown(3) as c:
        frog(c, 84, 1062, 1.1)
    with p.further(1300, 160):
        hydrangea(p, (1050, 1560), 150, BLUE)
    drops = [(p.r.uniform(0, 1140), p.r.uniform(-40, 1500), p.r.uniform(50, 130)) for _ in range(130)]
    p.path(''.join(f'M{n(x)} {n(y)}l-{n(long * 0.16)} {n(long)}' for x, y, long in drops), 'none', '#F4F8F4', 3, 0.5)
    return p


def cedar(p, x, foot, h, tone):
    """A dark tree in the mist."""
    bough = lambda s, i: ((x + s * h * (0.04 + i * 0.024), foot - h + h * i / 7, 'c'), (x + s * h * (0.02 + i * 0.018), foot - h + h * i / 7 - 8, 'c'))
    side = lambda s: [q for i in range(1, 7) for q in bough(s, i)]
    p.path(smooth([(x, foot - h, 'c'), *side(1), (x + h * 0.1, foot, 'c'), (x - h * 0.1, foot, 'c'), *side(-1)[::-1]]), tone)


def path(p):
    """Slabs that shine under the open sky, with puddles in which the drops draw rings."""
    floor = Floor(990)
    p.path('M0 1166H1080V1920H0Z', p.lin(((0, '#8FA88A'), (0.4, '#5F7F66'), (1, '#2E4A44')), 0, 1166, 0, 1920))
    with p.middle():
        p.path(floor.face(-0.62, 0.62, 5.2, 0.94), '#33474C')
        z, row = 5.2, 0
        while z > 0.95:
            deep = 0.4
            cuts = (-0.6, -0.12, 0.6) if row % 2 else (-0.6, 0.2, 0.6)
            for a, b in zip(cuts, cuts[1:]):
                tone = mix('#B4C4C0', '#5A7078', min(1, 1.5 / z)) if (row + (a > -0.5)) % 3 else mix('#C3D0C9', '#667D84', min(1, 1.5 / z))
                p.path(floor.face(a + 0.012, b - 0.012, z - 0.02, max(0.94, z - deep)), tone, '#33474C', 6 / z)
            z, row = z - deep, row + 1
        p.path(floor.face(-0.6, 0.6, 5.2, 0.94), p.rad(((0, ('#F8F8E2', 0.8)), (0.5, ('#E9F0E4', 0.3)), (1, ('#E9F0E4', 0))), 540, 1170, 560, 0.5, 1))
        for x, z, wide in ((-0.28, 2.5, 0.3), (0.36, 1.75, 0.26), (-0.2, 1.36, 0.3), (0.3, 1.14, 0.24)):
            (a, y), w = floor.at(x, z), wide * floor.unit / z
            rim = [(a + w * math.cos(i * 0.6283) * p.r.uniform(0.8, 1.1), y + w * 0.2 * math.sin(i * 0.6283) * p.r.uniform(0.8, 1.1)) for i in range(10)]
            p.path(smooth(rim), p.lin(((0, '#E9F0E6'), (1, '#8FAAAE')), 0, y - w * 0.2, 0, y + w * 0.2), op=0.85)
            for dx, k in ((-0.3, 0.34), (0.34, 0.22)):
                p.open(f'transform="translate({n(a + dx * w)} {n(y)}) scale(1 .3)"')
                for ring in (1, 0.55):
                    p.disc(0, 0, w * k * ring, 'none', '#FFFFFF', 7 / z, 0.8)
                p.close()


def umbrella(p, x, y, r):
    """Oiled paper on its ribs; it leans on its rim."""
    shadow = ((-1, 0.92, 'c'), (0, 0.84), (1.1, 0.86), (1.3, 0.98), (0.6, 1.06), (-1, 1.06, 'c'))
    p.path(smooth([(x + r * a, y + r * b, *cut) for a, b, *cut in shadow]), '#16282C', op=0.45)
    for tone, w in (('#2A1420', 22), ('#B98455', 13)):
        p.path(f'M{n(x + r * 0.2)} {n(y + r * 0.2)}L{n(x + r * 1.5)} {n(y + r * 0.84)}', 'none', tone, w)
    p.open(f'transform="translate({x} {y}) rotate(-24) scale(.86 1)"')
    rim = [pol((0, 0), r * (1 if i % 2 else 0.962), i * 9) for i in range(40)]
    p.path(smooth(rim), p.lin(((0, '#F0654A'), (0.5, '#CF3B2C'), (1, '#8F1F2A')), -r, -r, r, r), '#3A101A', 7)
    p.disc(0, 0, r * 0.64, 'none', '#FFF6E2', r * 0.17)
    p.path(''.join(f'M0 0L{n(a)} {n(b)}' for a, b in rim[::2]), 'none', '#6A1622', 3, 0.75)
    p.disc(0, 0, r * 0.2, '#8F1F2A', '#3A101A', 4)
    p.disc(0, 0, r * 0.08, '#2C1B1F', GOLD, 4)
    drops = ''.join(circle(*pol((0, 0), r * p.r.uniform(0.25, 0.92), p.r.uniform(0, 360)), p.r.uniform(3, 6)) for _ in range(34))
    p.path(drops, '#FFFFFF', op=0.65)
    p.close()


def hydrangea(p, at, r, tones):
    """A ball of small flowers on its leaves."""
    with p.grown(4) as c:
        for turn in (200, 340, 150, 30):
            bigger(c, pol(at, r * 0.5, turn), 1.6, broad_leaf, turn, r * 0.76, 0)
    p.disc(*at, r * 0.94, tones[0], '#2E3560', 3)
    florets = sorted((pol(at, r * 0.9 * (i / 36) ** 0.5, i * 137.5) for i in range(36)), key=lambda q: -math.hypot(q[0] - at[0], q[1] - at[1]))
    for q in florets:
        light = (at[0] + at[1] - q[0] - q[1]) / r + p.r.uniform(-0.4, 0.4)
        turn = p.r.uniform(0, 90)
        petals = ''.join(blade(q, turn + a, r * 0.23, r * 0.24, base=0.3) for a in range(0, 360, 90))
        p.path(petals, tones[2 if light > 0.5 else 1], tones[0], 2)
        p.disc(*q, r * 0.035, '#FFFDF6')
