"""The landings of the girls from January to June, each at its own hour."""
from autumn import parasol
from homes import snow
from mio import irises, planks
from plants import cherry, peony, plum, wisteria
from plants.pine import pine_pad
from plants.trunk import trunk
from scene import *
from weather import snowfield


def january():
    """Before sunrise: a gate that nobody closes, and tea under the first pine."""
    p = sheet(301, ((0, '#25305F'), (0.34, '#6C6BA6'), (0.66, '#E59F9C'), (1, '#FFE3B2')), 1000, '#1C244C', 0.22)
    with p.middle():
        glow(p, 380, 930, 640, '#FFF3CC', 0.9, 0.8)
        peak(p, 380, 560, 1060)
    p.mist([(-80, 300, 830, 34), (-80, 210, 862, 28), (560, 1160, 872, 32), (690, 1160, 902, 26)], '#FCE3CF', 0.85)
    ridge(p, 985, 40, p.lin(((0, '#D9B7C4'), (1, '#A9A3C8')), 0, 930, 0, 1060))
    snowfield(p, 1064, ((0, '#FFF3E6'), (0.16, '#DDD6EC'), (0.5, '#9A9CCB'), (1, '#4A4E86')), '#8486BC', '#A9A3C8')
    with p.middle():
        glow(p, 390, 1130, 420, '#FFF0CC', 0.9, 0.25)
        gate(p, 90, 690, 1096)
        for x, y, k in ((120, 130, 0.9), (262, 84, 0.7), (420, 122, 0.6)):
            crane(p, x, y, k)
    with p.grown(5, 'transform="translate(-40 -40) scale(2.5)"') as c:
        pine(c)
    mound(p, 950, 1280, 240, ('#FFFFFF', '#C6C2E2'), '#8C8ABC')
    bench(p, 640, 1204)
    return p


def peak(p, x, top, foot):
    """The mountain that everybody wants to see first in the year."""
    w = (foot - top) * 1.1
    p.path(smooth([(x - w, foot, 'c'), (x - w * 0.42, top + 190), (x - 52, top, 'c'), (x + 46, top + 4, 'c'), (x + w * 0.42, top + 190),
        (x + w, foot, 'c')]), p.lin(((0, '#8683BC'), (1, '#F0B9A8')), 0, top, 0, foot))
    p.path(smooth([(x - 52, top, 'c'), (x + 46, top + 4, 'c'), (x + 128, top + 104, 'c'), (x + 82, top + 84, 'c'), (x + 50, top + 150, 'c'),
        (x + 14, top + 92, 'c'), (x - 24, top + 168, 'c'), (x - 60, top + 88, 'c'), (x - 100, top + 128, 'c'), (x - 118, top + 80, 'c')]),
        p.lin(((0, '#FFFFFF'), (1, '#F9DAD6')), 0, top, 0, top + 170))


def crane(p, x, y, k):
    """Far away, on its way up to the shrine."""
    q = lambda *c: [(x + a * k, y + b * k) for a, b in c]
    p.path(brush(q((-24, 8), (-96, 18)), [5 * k, 2 * k]), '#2A2038')
    p.path(brush(q((0, 0), (18, -44), (4, -96)), [20 * k, 24 * k, 1], ends='cp'), '#C9C6E4')
    p.path(brush(q((-52, 8), (0, 0), (40, -8), (92, -4)), [2, 24 * k, 9 * k, 5 * k], ends='pp')
        + brush(q((-2, 0), (-26, -46), (-74, -76)), [24 * k, 28 * k, 1], ends='cp'), '#FFFFFF')
    p.path(brush(q((-40, -62), (-74, -78)), [12 * k, 1], ends='cp') + brush(q((50, -9), (76, -7)), [6 * k, 5 * k]), '#2A2038')


def gate(p, x0, x1, foot):
    """Two posts and a roof, all under snow, with the straw rope of the new year."""
    wood, ink, mid = ((0, '#8A6A66'), (0.5, '#5E4450'), (1, '#3A2A3E')), '#1E1630', (x0 + x1) / 2
    for x in (x0 + 66, x1 - 66):
        p.path(box(380, foot, x - 27, x + 27), p.lin(wood, x - 27, 0, x + 27, 0), ink, 5)
        mound(p, x, foot + 14, 86, ('#FFFFFF', '#DAD3EA'), '#A9A3C8')
    p.path(box(440, 500, x0 - 16, x1 + 16), p.lin(wood, 0, 440, 0, 500), ink, 5)
    for x in range(x0 + 20, x1, 56):
        p.path(box(352, 388, x - 11, x + 11), '#6E5258', ink, 4)
    p.path(poly((x0 - 76, 358), (x0 - 20, 270), (x1 + 20, 270), (x1 + 76, 358)), p.lin(wood, 0, 270, 0, 358), ink, 5)
    p.path(smooth([(x0 - 86, 336), (x0 - 60, 270), (x0 + 10, 214), (mid, 204), (x1 - 10, 216), (x1 + 60, 268), (x1 + 88, 336), (x1 + 40, 350),
        (x1 - 60, 330), (x1 - 160, 346), (mid + 40, 328), (mid - 70, 344), (x0 + 130, 328), (x0 + 40, 348), (x0 - 40, 334)]),
        p.lin(((0, '#FFFFFF'), (0.55, '#F3E9F2'), (1, '#C3C0E0')), 0, 204, 0, 350), '#8C8ABC', 4)
    rope = [(x0 + 92, 512), (mid - 90, 560), (mid + 90, 560), (x1 - 92, 512)]
    p.path(brush(rope, [20, 38, 38, 20], ends='rr'), '#E8CE8E', '#6A4A2E', 4)
    p.path(''.join(f'M{n(x - 8)} {n(y + 12)}l16 -24' for x, y in sample(rope, 22)[2:-2]), 'none', '#8A6638', 4)
    for x, y in sample(rope, 8)[1:-1:2]:
        p.path(f'M{n(x - 12)} {n(y + 14)}h24l-6 34h20l-8 36h18l-10 44l-30 -32h12l-16 -30h14Z', '#FFFFFF', '#8C7A9A', 3)


def pine(c):
    """The old pine, its cushions under snow."""
    trunk(c, [(392, 504), (388, 440), (352, 370), (390, 300), (378, 220), (340, 150)], [66, 54, 46, 38, 28, 12])
    trunk(c, [(384, 430), (420, 390), (452, 380)], [24, 16, 8])
    for x, y, w, rows in ((340, 140, 200, 3), (430, 210, 130, 2), (318, 252, 120, 2), (440, 312, 130, 2), (330, 350, 110, 1), (452, 388, 110, 2)):
        pine_pad(c, x, y, w, rows=rows, r=36)
        snow(c, x, y - 25 - rows * 10, w * 1.08)


def bench(p, x, y):
    """Red felt, and tea so early that nobody is late for it."""
    for a in (x - 130, x + 130):
        p.path(box(y, y + 84, a - 13, a + 13), '#5E4450', '#1E1630', 4)
    p.path(poly((x - 170, y - 44), (x + 170, y - 44), (x + 190, y), (x - 190, y)), '#E4644E', '#3A1226', 4)
    p.path(box(y, y + 26, x - 190, x + 190), '#A8303C', '#3A1226', 4)
    for a in (x - 96, x - 6, x + 84):
        p.path(smooth([(a - 22, y - 62, 'c'), (a + 22, y - 62, 'c'), (a + 17, y - 28), (a + 10, y - 20, 'c'), (a - 10, y - 20, 'c'), (a - 17, y - 28)]),
            '#E9F0E4', '#2E3A4E', 4)
        p.path(brush([(a, y - 72), (a - 14, y - 116), (a + 12, y - 166), (a - 6, y - 220)], [3, 12, 14, 1], ends='pp'), '#FFFFFF', op=0.7)


def february():
    """Evening: a kettle behind the round window, and the plum that didn't wait for spring."""
    ink = '#15102A'
    p = sheet(302, ((0, '#262A58'), (0.5, '#474C84'), (1, '#6E6A9C')), 1040, '#181A40', 0.3)
    with p.further(1026, 0):
        p.path(box(0, 1010, 910, 960), p.lin(((0, '#4E3C52'), (1, '#241A34')), 910, 0, 960, 0), ink, 4)
    p.path(box(60, 116), p.lin(((0, '#5E4860'), (1, '#2E2240')), 0, 60, 0, 116), ink, 4)
    c, r = (440, 470), 300
    with p.middle():
        glow(p, *c, 620, '#FFC46A', 0.75)
        p.disc(*c, r + 26, p.lin(((0, '#7A5658'), (1, '#33243C')), 0, c[1] - r, 0, c[1] + r), ink, 5)
        p.disc(*c, r, p.rad(((0, '#FFF6D0'), (0.6, '#FFDF98'), (1, '#F2A94E')), c[0], c[1] + 90, r * 1.15), '#3A2028', 5)
        p.clip(circle(*c, r))
        kettle(p, c[0] - 60, c[1] + 210)
        p.path(''.join(f'M{c[0] + k * 75} {c[1] - r}v{2 * r}M{c[0] - r} {c[1] + k * 100}h{2 * r}' for k in range(-3, 4)), 'none', '#7A4A34', 6)
        p.close()
    p.path(box(986, 1066), p.lin(((0, '#9A7468'), (1, '#3E2C44')), 0, 986, 0, 1066), ink, 4)
    snowfield(p, 1140, ((0, '#C9C6E6'), (0.2, '#8E8CC0'), (0.55, '#4E5088'), (1, '#1C1C3E')), '#6C6EA8', '#6C6EA8')
    with p.middle():
        glow(p, c[0], 1200, 560, '#FFD49A', 0.8, 0.2)
    with p.grown(2, 'transform="scale(2.6)"') as k:
        plum_tree(k)
    mound(p, 1050, 1262, 260, ('#E9E6F6', '#8E8CC0'), '#6C6EA8')
    petals(p, 26, 140, 1300, 26, ('#FBD9DC', '#E2707E'))
    return p


def kettle(p, x, y):
    """Its shadow on the paper: the loser's tea is on."""
    p.path(smooth([(x - 104, y, 'c'), (x - 120, y - 60), (x - 70, y - 124), (x + 60, y - 124), (x + 104, y - 84), (x + 168, y - 128, 'c'),
        (x + 184, y - 112, 'c'), (x + 116, y - 20), (x + 100, y, 'c')]) + box(y, y + 120, x - 400, x + 600), '#D08A48', op=0.8)
    p.path(f'M{x - 76} {y - 110}C{x - 80} {y - 230} {x + 70} {y - 230} {x + 64} {y - 110}', 'none', '#D08A48', 13, 0.8)


def plum_tree(c):
    boughs = (([(430, 480), (404, 400), (418, 330), (372, 260), (310, 204), (226, 186), (130, 130), (70, 132)], [76, 58, 50, 42, 30, 21, 12, 4]),
        ([(372, 260), (392, 170), (356, 100), (374, 40)], [28, 20, 13, 5]), ([(226, 186), (220, 120), (180, 64)], [14, 9, 3]),
        ([(310, 204), (284, 130), (296, 70)], [15, 10, 3]))
    for pts, widths in boughs:
        plum.branch(c, pts, widths)
    for pts, _ in boughs:
        for i, (x, y) in enumerate(sample(pts, 13)):
            if y < 330 and i % 4:
                plum.plum(c, (x + c.r.uniform(-20, 20), y + c.r.uniform(-20, 20)), c.r.uniform(15, 24), tone=(plum.RED, plum.ROSE, plum.WHITE)[i % 3])
            elif y < 330:
                plum.bud(c, (x, y), c.r.uniform(200, 340), 9, plum.RED)


def march():
    """Early morning under the blossoms; the washing is out already."""
    p = sheet(303, ((0, '#7FBFE6'), (0.5, '#C9E4F2'), (1, '#FFF0EA')), 940, '#4A8EBE', 0.22)
    ridge(p, 800, 60, '#B4CBE2')
    ridge(p, 870, 50, '#CBB9DA', 4)
    wood(p, 950, 84, '#F9DCE6', '#F6CAD9', '#FBE6EC', edge='#C86A94')
    wood(p, 1010, 80, '#F2B6CC', '#EFA6C0', '#F6C6D6', edge='#A84A7C')
    p.path(box(1040, HEIGHT), p.lin(((0, '#FFE6EA'), (0.2, '#F9C3D2'), (0.55, '#D987A8'), (1, '#6E3A66')), 0, 1040, 0, HEIGHT))
    petals(p, 140, 1060, 1860, 40, ('#FFF6F6', '#F9DCE4', '#E58FAC'), 0.34)
    p.path(brush([(LEFT, 396), (540, 410), (RIGHT, 392)], [15, 15, 15]), '#A9BE6E', '#3E5230', 4)
    robe(p, 480, 402)
    towel(p, 780, 402, '#D2566E')
    towel(p, 870, 400, '#3E6AA8')
    with p.further(1350, 30):
        with p.grown(3, 'transform="scale(3)"') as c:
            cherries(c)
        for x, y in (20, 1164), (1056, 1206):
            mound(p, x, y, 190, ('#FFEAF0', '#F4B4C8'), '#D987A8')
    petals(p, 30, 300, 1300, 28, ('#FFFFFF', '#F6B9CC'))
    return p


def cherries(c):
    """Two trees whose crowns meet."""
    for pts, widths in (([(330, 200), (300, 130), (240, 90)], [28, 18, 8]),
        ([(352, 400), (338, 300), (334, 200), (350, 120), (330, 40)], [64, 44, 36, 26, 12]),
        ([(6, 385), (18, 280), (4, 180), (30, 110), (90, 60)], [52, 36, 30, 20, 8])):
        cherry.bark(c, pts, widths)
    for x, y, w, rows in ((180, 40, 190, 2), (60, 60, 170, 3), (290, 66, 180, 3), (14, 124, 120, 2), (340, 140, 120, 2), (110, 96, 90, 1),
        (246, 106, 90, 1)):
        cherry.cloud(c, x, y, w, rows, leaves=0)


def robe(p, x, y):
    """Airing on the pole, its arms out."""
    dye = lambda foot: p.lin(((0, '#6E92D2'), (0.6, '#4A6AB4'), (1, '#2E3F86')), 0, -10, 0, foot)
    p.open(f'transform="translate({x} {y}) skewX(-3)"')
    for s in (-1, 1):
        p.path(smooth([(s * 90, -12, 'c'), (s * 236, -8, 'c'), (s * 240, 150), (s * 212, 180), (s * 96, 178, 'c')]), dye(180), '#1E2450', 5)
    p.path(smooth([(-104, -14, 'c'), (104, -14, 'c'), (112, 400, 'c'), (0, 410), (-112, 400, 'c')]), dye(410), '#1E2450', 5)
    p.path('M-36 -12L10 150V402M36 -12L10 60', 'none', '#F6EFDF', 7)
    for a, b in ((-66, 300), (-24, 356), (60, 290), (72, 360), (-64, 200), (66, 196), (-160, 130), (-200, 60), (170, 136), (206, 54)):
        p.path(''.join(circle(*pol((a, b), 10, k * 72), 8) for k in range(5)), '#FFE3EC')
    p.close()


def towel(p, x, y, tone):
    p.open(f'transform="translate({x} {y}) skewX(-4)"')
    p.path(smooth([(-34, -12, 'c'), (34, -12, 'c'), (36, 180, 'c'), (0, 188), (-36, 180, 'c')]), '#FFFFFF', '#4A4A7A', 4)
    p.path(''.join(box(a, a + 14, -33, 33) for a in (20, 46, 122, 148)), tone)
    p.close()


def april():
    """A clear noon, as announced: the pond, seen from under the wisteria."""
    p = sheet(304, ((0, '#2F86CE'), (0.5, '#8CCBEE'), (1, '#F2F9E6')), 860, '#1C69AC', 0.22)
    p.mist([(560, 900, 640, 40), (620, 1010, 676, 34), (-80, 300, 720, 36), (-80, 200, 752, 30)], '#FFFFFF', 0.9)
    ridge(p, 850, 80, '#9CC6D2')
    ridge(p, 890, 50, '#7DB4A0', 4)
    wood(p, 930, 62, '#6FB07C', '#5E9E74', '#86BE7E', edge='#1E4A4A')
    p.path(box(960, HEIGHT), p.lin(((0, '#CFEADA'), (0.12, '#8CC8D6'), (0.4, '#3C86B4'), (1, '#1C3E70')), 0, 960, 0, 1500))
    ripples(p, 40, 970, 1130, '#5E9E8E', 0.5)
    ripples(p, 46, 1000, 1300, '#A08ADA', 0.8)
    ripples(p, 34, 970, 1300, '#F4FBF4', 0.7)
    with p.further(1380, 0), p.grown(4, 'transform="scale(3)"') as c:
        for x in (9, 351):
            c.path(f'M{x - 11} 30h22v410h-22Z', c.lin(((0, '#B88460'), (1, '#5E3A30')), x - 11, 0, x + 11, 0), '#2B1716', 2)
        wisteria.vine(c, [(352, 440), (338, 300), (356, 180), (330, 80), (250, 26), (120, 30), (-20, 14)], [26, 22, 20, 18, 14, 12, 10])
        for i, long in enumerate((176, 118, 150, 84, 100, 72, 96, 80, 142, 112, 190)):
            x = 4 + i * 35
            wisteria.cone(c, [(x, 34), (x + 3, 34 + long / 2), (x - 3, 34 + long)], 38, r=10)
        for x, turn in ((10, 130), (64, 50), (120, 130), (180, 60), (236, 120), (290, 50), (340, 110)):
            wisteria.fern(c, (x, 24), turn, 50)
    p.path(box(20, 76), p.lin(((0, '#C08A5E'), (1, '#7A4E38')), 0, 20, 0, 76), '#2B1716', 5)
    boards(p, 1300, ((0, '#E6C79A'), (0.2, '#B98C6A'), (0.6, '#6A4A5A'), (1, '#2A2038')), '#3E2838')
    p.path(box(1290, 1322), '#8A6250', '#2B1716', 4)
    return p


def may():
    """Gold mist in the morning: irises, and planks over which nobody hurries."""
    p = sheet(305, ((0, '#DDB04E'), (0.5, '#F2D488'), (1, '#FBF0CC')), 900, '#B4822E', 0.25)
    p.path(''.join(f'M{LEFT} {y}H{RIGHT}' for y in range(40, 900, 172)) + ''.join(f'M{x} 0V900' for x in range(-1810, 2900, 172)), 'none',
        '#FFF6D8', 3, 0.3)
    p.mist([(-80, 430, 300, 60), (-80, 300, 352, 50), (600, 1160, 600, 60), (720, 1160, 652, 50)], '#FFF8E0', 0.75)
    ridge(p, 830, 50, '#C9BE7A')
    p.path(box(850, HEIGHT), p.lin(((0, '#E9DFA6'), (0.12, '#8DB59A'), (0.4, '#2F6E7E'), (1, '#142C4C')), 0, 850, 0, HEIGHT))
    ripples(p, 50, 880, 1700, '#F9F3CC', 0.5)
    with p.middle():
        planks(p, Space(540, 690, 1.5, 700), ((2.8, 5.6), (1.0, 4.9), (1.7, 4.1), (-0.5, 3.6), (0.4, 2.9), (-0.9, 2.5), (0.2, 1.9), (-1.9, 0.85)))
    irises(p, ((960, 990, 46, 2), (60, 1050, 80, 3), (1020, 1250, 104, 3)), 7.4)
    return p


def june():
    """The last light before the rain; somebody has thought of the peonies."""
    p = sheet(306, ((0, '#26344A'), (0.45, '#566A7A'), (0.75, '#C4BC92'), (1, '#FFE69A')), 960, '#141E32', 0.3)
    p.path(poly((460, 150), (2900, 150), (2900, 960), (300, 960)), p.lin(((0, ('#33465C', 0)), (0.4, ('#33465C', 0.7))), 400, 560, 1100, 680))
    p.path(''.join(f'M{n(p.r.uniform(600, 2800))} {n(p.r.uniform(240, 600))}l-46 {n(p.r.uniform(160, 330))}' for _ in range(220)), 'none',
        '#C9D3CC', 3, 0.35)
    for y, tone in ((170, '#5A6C80'), (100, '#425268'), (20, '#2C3A50')):
        p.path(''.join(circle(LEFT + i * 96, y + p.r.uniform(-30, 30), p.r.uniform(80, 120)) for i in range(14)), tone)
    ridge(p, 940, 70, '#6E8088')
    ridge(p, 985, 50, '#4E6E66', 4)
    for x, y, h in ((180, 1020, 190), (236, 1010, 130), (268, 1004, 84), (392, 1012, 130), (470, 1024, 210)):
        fir(p, x, y, h, h * 0.36, '#2E4E4A')
    p.path(box(1000, HEIGHT), p.lin(((0, '#D3CF7A'), (0.14, '#86A04E'), (0.45, '#3E6444'), (1, '#16263A')), 0, 1000, 0, HEIGHT))
    with p.middle():
        p.path(smooth([(306, 1000, 'c'), (318, 1000, 'c'), (340, 1040), (310, 1100), (420, 1240), (560, 1500), (640, HEIGHT, 'c'), (60, HEIGHT, 'c'),
            (240, 1500), (290, 1240), (260, 1100), (316, 1040)]),
            p.lin(((0, '#FFF0B8'), (0.3, '#D3BE84'), (0.7, '#6E7460'), (1, '#2A3440')), 0, 1000, 0, HEIGHT))
        parasol(p, 800, 420)
    for x in (40, 820):
        glow(p, x, 1200, 330, '#12202E', 0.8, 0.2)
    with p.grown(6) as c:
        for x, flowers in ((820, ((640, 810, 84), (980, 770, 80), (806, 636, 116), (730, 950, 86), (930, 960, 92))), (40, ((30, 780, 100), (160, 930, 78)))):
            peonies(c, x, 1200, flowers)
    return p


def peonies(c, x, foot, flowers):
    for a, b, r in flowers:
        peony.stem(c, [(x, foot), ((x + a) / 2, (b + foot) / 2), (a, b)], 10)
        for turn in (30, 150):
            peony.leaf(c, (a, b + r * 0.4), turn + c.r.uniform(-20, 20), r * 1.9)
    for turn in (-160, -20, 176, 4, 155, 25):
        peony.leaf(c, (x, foot - 70), turn, 180)
    peony.leaf(c, (x, foot - 130), 90, 150)
    for i, (a, b, r) in enumerate(flowers):
        peony.peony(c, (a, b), r, (peony.CRIMSON, peony.ROSE)[i % 2], c.r.uniform(0, 60))
