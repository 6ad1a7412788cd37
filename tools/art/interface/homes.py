"""Grounds of the home screen through the year. A girl stands on the boards, before the great disc."""
from effects import ground
from pic import *
from plants import cherry, iris, plum
from plants.paulownia import leaf as broad_leaf
from plants.pine import pine_pad
from plants.trunk import trunk
from plants.willow import willow
from figures.rain_man import frog
from stages import boards
from things import event as lantern

MIDDLE = (540, 640)


def disc(p, r, tones, halo):
    p.disc(*MIDDLE, r + 150, p.rad(((0, (halo, 0.55)), (0.72, (halo, 0.4)), (1, (halo, 0))), *MIDDLE, r + 150))
    p.disc(*MIDDLE, r, p.lin(tuple(zip((0, 0.6, 1), tones)), 0, MIDDLE[1] - r, 0, MIDDLE[1] + r))


def hills(p, *rows):
    """Rows of hills, (height, colour), the far ones first."""
    for i, (y, colour) in enumerate(rows):
        ridge = [(-20 + k * 187, y + (-1) ** (k + i) * 34 + p.r.uniform(-16, 16)) for k in range(7)]
        p.path(smooth([(*ridge[0], 'c'), *ridge[1:-1], (*ridge[-1], 'c'), (1102, 1600, 'c'), (-20, 1600, 'c')]), colour)


def spring():
    """Cherries in full bloom."""
    p = ground(81, ((0, '#7FA9C8'), (0.3, '#BFD3DE'), (0.55, '#F6DDE0'), (0.8, '#FBEFE0')), '#B9596F')
    disc(p, 400, ('#FFFFFF', '#FFF4F0', '#FBD9DC'), '#FFFFFF')
    p.mist([(-60, 300, 420, 34), (-60, 200, 454, 30), (800, 1140, 930, 34), (900, 1140, 896, 30)], '#FFFDF6', 0.85)
    hills(p, (1170, '#C9B4CC'), (1260, '#A9B58C'))
    for x, y, r in ((30, 1270, 90), (166, 1304, 70), (290, 1340, 58), (790, 1340, 60), (900, 1296, 76), (1040, 1272, 100)):
        p.path(smooth([pol((x, y), r * (1 if i % 2 else 0.9), i * 20) for i in range(18)]), '#F2BFC6', '#D9748A', 2.4)
        p.path(smooth([pol((x - r * 0.2, y - r * 0.25), r * 0.56 * (1 if i % 2 else 0.88), i * 24) for i in range(15)]), '#FBE3DC')
    hills(p, (1370, '#7C9A5A'))
    with p.grown(5, 'transform="scale(2.5)"') as c:
        cherry.bark(c, [(470, 600), (428, 400), (424, 210), (380, 110), (300, 62), (210, 50)], [76, 50, 36, 26, 16, 7])
        cherry.bark(c, [(-90, 330), (-20, 220), (24, 150), (70, 110), (120, 96)], [40, 30, 20, 12, 5], 1)
        for x, y, w, rows in ((60, 128, 170, 3), (10, 200, 110, 2), (250, 84, 190, 3), (380, 108, 180, 3), (408, 210, 100, 3)):
            cherry.cloud(c, x, y, w, rows)
    petals = ''.join(
        blade((p.r.uniform(40, 1040), p.r.uniform(420, 1420)), p.r.uniform(0, 360), p.r.uniform(22, 34), p.r.uniform(16, 24), 3, base=0.2) for _ in range(26)
    )
    p.path(petals, '#F7CBD3', '#D9748A', 1.8)
    boards(p)
    return p


def summer():
    """Great clouds over the sea, and sunflowers."""
    p = ground(82, ((0, '#1F6FA8'), (0.35, '#5DB0D2'), (0.6, '#BFE3E6'), (1, '#F6F0D8')), '#1F5F94')
    disc(p, 380, ('#FFFFFF', '#F2FBFA', '#D6EEF0'), '#FFFFFF')
    for lobes, tone in (
        (((40, 980, 150), (190, 900, 130), (120, 780, 120), (20, 700, 130), (300, 1010, 110)), ('#FFFFFF', '#CFE6EE')),
        (((1060, 960, 170), (900, 920, 130), (990, 780, 130), (1080, 650, 120), (780, 1020, 100)), ('#FFFFFF', '#CFE6EE')),
    ):
        for shift, colour in ((16, tone[1]), (0, tone[0])):
            p.path(''.join(circle(x + shift, y + shift, r) for x, y, r in lobes), colour)
    p.path('M0 1080H1080V1500H0Z', p.lin(((0, '#5DB0D2'), (0.3, '#2F86B4'), (1, '#1F5F94')), 0, 1080, 0, 1500))
    p.path('M0 1076h1080v5h-1080Z', '#FFFFFF', op=0.8)
    glints = ''
    for _ in range(60):
        x, y = p.r.uniform(-40, 1060), p.r.uniform(1096, 1460)
        w = p.r.uniform(40, 90) * (y - 940) / 260
        glints += brush([(x, y), (x + w / 2, y - 4), (x + w, y)], [0.8, 5, 0.8], ends='pp')
    p.path(glints, '#E6F6F6', op=0.7)
    with p.grown(8) as c:
        for x, y, r, lean in ((80, 1060, 92, 20), (236, 1240, 76, 40), (-4, 1300, 84, 0), (1010, 1030, 96, -20), (862, 1230, 78, -40), (1090, 1290, 86, 0)):
            sunflower(c, (x, y), r, lean)
    boards(p)
    return p


def sunflower(c, p, r, lean):
    foot = (p[0] - lean, 1540)
    c.path(brush([p, lerp(p, foot, 0.5), foot], [15, 17, 18]), '#4C7D45', '#14291F', 3)
    for t, side in ((0.42, 1), (0.62, -1), (0.8, 1)):
        bigger(c, lerp(p, foot, t), 1.5, broad_leaf, 90 - side * 62, r * 0.9, 0)
    for ring, (count, long, tone) in enumerate(((17, 1, '#E0962C'), (15, 0.9, '#F6C544'))):
        c.path(''.join(blade(p, i * 360 / count + ring * 9, r * long, r * 0.36, base=0.3) for i in range(count)), tone, '#7A4A1C', 2.6)
    c.circle(p, r * 0.45, '#5A3420', '#2C1810', 3)
    c.path(''.join(circle(*pol(p, r * 0.42 * (i / 40) ** 0.5, i * 137.5), 3) for i in range(1, 40)), '#A8702C')


def rain():
    """Hydrangeas and a frog in the rainy month."""
    p = ground(83, ((0, '#4E6580'), (0.35, '#8AA0B2'), (0.65, '#C6D2D4'), (1, '#E3E4D6')), '#3E5570')
    disc(p, 380, ('#EEF3F2', '#DDE7E8', '#C2D0D8'), '#E6EEF0')
    p.mist([(-60, 380, 400, 44), (-60, 260, 444, 38), (700, 1140, 300, 44), (800, 1140, 344, 38), (760, 1140, 930, 40)], '#AFC0CA', 0.9)
    hills(p, (1180, '#8FA5AC'), (1270, '#6B8A86'))
    with p.grown(6, 'transform="scale(2.4)"') as c:
        for x, long in ((14, 190), (52, 250), (96, 150), (350, 140), (392, 230), (436, 180)):
            willow(c, [(x, -20), (x + 8, long * 0.5), (x - 2, long)], L=30, w=8, gap=13)
    fall = ''.join(f'M{n(x)} {n(y)}l-{n(long * 0.16)} {n(long)}' for x, y, long in ((p.r.uniform(0, 1140), p.r.uniform(-40, 1400), p.r.uniform(50, 130)) for _ in range(120)))
    p.path(fall, 'none', '#F4F8F8', 3, 0.5)
    for x, y, r, tones in (
        (40, 1300, 130, ('#5B6FB4', '#8CA0DC', '#C6D2F2')),
        (250, 1400, 112, ('#7A5FA8', '#A890D2', '#DCCDEE')),
        (1040, 1290, 134, ('#7A5FA8', '#A890D2', '#DCCDEE')),
        (830, 1404, 110, ('#4E86B4', '#86B8DA', '#CDE4F0')),
    ):
        hydrangea(p, (x, y), r, tones)
    with p.grown(3) as c:
        frog(c, 868, 1236, 1.1)
    boards(p)
    return p


def hydrangea(p, at, r, tones):
    """A ball of small flowers on its leaves."""
    with p.grown(4) as c:
        for turn in (200, 340, 150, 30):
            bigger(c, pol(at, r * 0.5, turn), 1.6, broad_leaf, turn, r * 0.86, 0)
    p.disc(*at, r * 0.94, tones[0], '#2E3560', 3)
    florets = sorted((pol(at, r * 0.9 * (i / 36) ** 0.5, i * 137.5) for i in range(36)), key=lambda q: -math.hypot(q[0] - at[0], q[1] - at[1]))
    for i, q in enumerate(florets):
        light = (at[0] + at[1] - q[0] - q[1]) / r + p.r.uniform(-0.4, 0.4)
        turn = p.r.uniform(0, 90)
        petals = ''.join(blade(q, turn + a, r * 0.23, r * 0.24, base=0.3) for a in range(0, 360, 90))
        p.path(petals, tones[2 if light > 0.5 else 1], tones[0], 2)
        p.disc(*q, r * 0.035, '#FFFDF6')


def winter():
    """Snow on the pines, and the first plum blossom."""
    p = ground(84, ((0, '#34507C'), (0.35, '#7F9CC2'), (0.62, '#CFDCEA'), (1, '#F6F1EC')), '#2B4468')
    disc(p, 410, ('#FFFFFF', '#FBFBF6', '#E4EAF2'), '#F2F6FA')
    p.mist([(-60, 330, 400, 34), (-60, 230, 434, 30), (800, 1140, 900, 34), (880, 1140, 866, 30)], '#FFFFFF', 0.75)
    hills(p, (1160, '#B4C4DA'), (1250, '#D6E0EC'), (1360, '#F4F6F8'))
    with p.grown(7, 'transform="scale(2.3)"') as c:
        trunk(c, [(-30, 560), (10, 470), (50, 400), (36, 320), (80, 250)], [44, 36, 28, 20, 10])
        for x, y, w in ((86, 256, 150), (20, 340, 140), (104, 420, 150), (10, 500, 130)):
            pine_pad(c, x, y, w, rows=2, r=34)
            snow(c, x, y - 32, w)
        plum.branch(c, [(500, 560), (440, 480), (420, 390), (370, 320)], [34, 24, 15, 5])
        plum.branch(c, [(432, 440), (380, 430), (330, 400)], [13, 8, 3])
        for x, y, r, tone in ((424, 400, 19, plum.ROSE), (398, 356, 17, plum.RED), (436, 470, 20, plum.RED), (372, 322, 14, plum.ROSE), (380, 430, 18, plum.ROSE), (338, 404, 14, plum.RED)):
            plum.plum(c, (x, y), r, tone=tone)
    flakes = ''.join(circle(p.r.uniform(0, 1080), p.r.uniform(60, 1460), p.r.uniform(4, 11)) for _ in range(90))
    p.path(flakes, '#FFFFFF', op=0.9)
    boards(p)
    p.path(smooth([(-20, 1500, 'c'), (-20, 1462, 'c'), (180, 1448), (420, 1466), (640, 1450), (880, 1468), (1100, 1450, 'c'), (1100, 1502, 'c'), (800, 1512), (420, 1500), (160, 1514)]), '#FFFFFF', '#B4C4DA', 3)
    return p


def snow(c, x, y, w):
    """A cushion of snow on a branch of pine."""
    top = [(x + w * u, y - 16 * math.cos(u * 3) + c.r.uniform(-3, 3)) for u in (-0.42, -0.25, 0, 0.25, 0.42)]
    c.path(smooth([*top, (x + w * 0.3, y + 9), (x + w * 0.12, y + 3), (x - w * 0.06, y + 11), (x - w * 0.26, y + 4)]), '#FFFFFF', '#8FA6C6', 1.6)


def night():
    """Lanterns and fireflies on a night without a moon."""
    p = ground(86, ((0, '#060A1E'), (0.45, '#14204A'), (0.75, '#33447E'), (1, '#5A5C94')), '#04061A')
    way = [pol((540 + (y - 700) * 0.5, y), p.r.uniform(0, 190) ** 1.02, p.r.uniform(0, 360)) for y in range(60, 1240, 5)]
    for w in range(420, 60, -40):
        p.path(brush([(180, -40), (400, 420), (700, 900), (900, 1300)], [w * 0.8, w, w, w * 0.7], ends='rr'), '#8FA6DC', op=0.022)
    p.path(''.join(circle(x, y, p.r.uniform(1.4, 4)) for x, y in way), '#E6ECFA', op=0.9)
    p.path(''.join(circle(p.r.uniform(0, 1080), p.r.uniform(40, 1120), p.r.uniform(1.2, 3)) for _ in range(120)), '#FFF6DC', op=0.8)
    hills(p, (1180, '#1E2A58'), (1280, '#141D42'))
    with p.grown(9) as c:
        blades = [(x, 1530, -90 + (x - 540) / 30 + c.r.uniform(-12, 12), c.r.uniform(130, 300), 24, c.r.uniform(-20, 20)) for x in (*range(-20, 380, 34), *range(720, 1110, 34))]
        iris.swords(c, blades, ('#16284A', '#1D3458', '#12203E'))
    for _ in range(22):
        x, y = p.r.uniform(20, 1060), p.r.uniform(1060, 1440)
        p.disc(x, y, 34, p.rad(((0, ('#E6F58A', 0.8)), (0.25, ('#CDE86A', 0.3)), (1, ('#CDE86A', 0))), x, y, 34))
        p.disc(x, y, 4.5, '#FBFFD6')
    p.path('M-20 150Q540 330 1100 150', 'none', '#0A0714', 7)
    for x, y, w in ((90, 176, 180), (310, 226, 150), (770, 226, 150), (990, 176, 180)):
        p.disc(x, y + w / 2, w, p.rad(((0, ('#FFD98C', 0.55)), (1, ('#FFD98C', 0))), x, y + w / 2, w))
        p.put(lantern(), x - w / 2, y, w)
    boards(p)
    p.path('M0 1482H1080V1920H0Z', '#0A0E26', op=0.45)
    return p


def families():
    grounds = {'60010001': summer, '60010002': lambda: Copy('ui/home-moon-night', 1), '60010003': rain, '60010004': spring, '60010005': winter, '60010006': night}
    return {f'Home/homeBG/ground_{number}': draw for number, draw in grounds.items()}
