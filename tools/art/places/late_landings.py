"""The landings of the girls from July to December, each at its own hour."""
from autumn import leaves_on_ground
from festival import booth, dumplings, strip
from homes import snow
from plants import cherry, clover, maple, paulownia, plum
from plants.kiku import kiku, kleaf
from plants.pampas import plume, susuki
from plants.willow import willow
from scene import *
from veranda import stone_lantern
from weather import flakes, rain, rings, snowfield, umbrella


def july():
    """Noon: a cloud has lain down to sleep."""
    p = sheet(307, ((0, '#1668BE'), (0.5, '#56AEE6'), (1, '#DFF4EE')), 960, '#0E4C98', 0.22)
    with p.middle():
        cloud(p, 640, 900)
    ridge(p, 930, 60, '#8CC4CC')
    ridge(p, 970, 50, '#6EB49A', 4)
    wood(p, 1010, 54, '#4E9A62', '#5EAA66', '#418A5E', edge='#12384A')
    p.path(box(1030, HEIGHT), p.lin(((0, '#DCEB8A'), (0.16, '#9ACB5E'), (0.5, '#3E8250'), (1, '#123A40')), 0, 1030, 0, HEIGHT))
    ripples(p, 60, 1050, 1700, '#F0F6A8', 0.4, 800)
    with p.further(1700, 60), p.grown(3, 'transform="scale(2.6)"') as c:
        for x, y, top in ((-210, 330, 250), (-170, 200, 140), (120, 190, 130), (160, 280, 210), (96, 110, 80), (130, 390, 330)):
            clover.spray(c, [(-30, 480), (x * 0.1 - 20, (top + 480) / 2), (x * 0.5, top), (x, y)], leaf=36, gap=34, flower=1.5, bloom=0.4)
    return p


def cloud(p, x, foot):
    """It looks like a sheep, and it sleeps like one."""
    for a, b, r, tone in ((-330, -50, 120, 0.4), (-190, -130, 170, 0.26), (120, -390, 160, 0.1), (-60, -330, 190, 0.04), (210, -250, 170, 0.14),
        (40, -150, 210, 0.1), (240, -60, 150, 0.3)):
        cushion(p, x + a, foot + b, r, mix('#FFFFFF', '#8FC4EA', tone))
    x, y, edge = x + 330, foot - 290, '#A3CBE8'
    p.path(smooth([(x - 60, y - 66), (x + 10, y - 84), (x + 64, y - 30), (x + 74, y + 50), (x + 30, y + 92), (x - 30, y + 70), (x - 70, y)]),
        '#D3E9F6', edge, 4)
    p.path(smooth([(x - 52, y - 50, 'c'), (x - 100, y - 30), (x - 116, y + 22), (x - 76, y + 20), (x - 40, y - 20, 'c')]), '#BBDCF0', edge, 4)
    p.path(f'M{x - 14} {y + 2}q16 18 34 4M{x + 34} {y + 60}q10 8 20 -2', 'none', '#5E9CCB', 5)
    cushion(p, x - 20, y - 84, 54, '#FFFFFF')


def bell():
    """Glass, a goldfish on it, and a strip of paper."""
    p = Pic(190, 500, 313, 1)
    x, y, ink = 95, 230, '#1E4A7A'
    p.path(f'M{x} 0V{y - 70}M{x} {y + 20}V{y + 200}', 'none', '#F4FBFF', 5)
    p.path(smooth([(x - 74, y + 56, 'c'), (x - 84, y), (x - 56, y - 56), (x, y - 74), (x + 56, y - 56), (x + 84, y), (x + 74, y + 56, 'c'), (x, y + 68)]),
        '#D6F0FA', ink, 5, 0.82)
    p.path(smooth([(x - 40, y + 8), (x - 6, y - 18), (x + 26, y), (x + 52, y - 22, 'c'), (x + 48, y + 6), (x + 54, y + 30, 'c'), (x + 24, y + 14),
        (x - 8, y + 26)]), '#E8502E', '#8F1A24', 3)
    p.path(brush([(x - 62, y + 10), (x - 58, y - 24), (x - 34, y - 50)], [3, 12, 3], ends='rr'), '#FFFFFF')
    p.path(rrect(x - 28, y + 110, 56, 150, 4), p.lin(((0, '#FFFFFF'), (1, '#F3D6E4')), 0, y + 110, 0, y + 260), ink, 4)
    p.path(f'M{x - 28} {y + 134}h56M{x - 28} {y + 236}h56', 'none', '#D2566E', 8)
    return p


def august():
    """The full moon comes up behind the persimmon tree."""
    p = sheet(308, ((0, '#0C1238'), (0.45, '#283A78'), (0.8, '#8A76A6'), (1, '#E9AE94')), 1000, '#060A24', 0.3)
    p.path(''.join(circle(p.r.uniform(LEFT, RIGHT), p.r.uniform(20, 640), p.r.uniform(1.4, 3.6)) for _ in range(80)), '#EAF0FA', op=0.8)
    c, r = (610, 520), 330
    with p.middle():
        glow(p, *c, r * 2, '#FFE9B4', 0.7)
        p.disc(*c, r, p.lin(((0, '#FFFBE8'), (0.6, '#FFEDB8'), (1, '#F9C47E')), 0, c[1] - r, 0, c[1] + r))
        p.path(''.join(blot(p, *place, 0.5) for place in ((490, 390, 110), (670, 480, 130), (520, 600, 90), (730, 320, 60))), '#F6D597', op=0.45)
    p.mist([(-80, 420, 700, 30), (-80, 310, 728, 26), (700, 1160, 800, 32), (820, 1160, 830, 26)], '#C9B4D0', 0.6)
    ridge(p, 980, 50, '#6A5E96')
    with p.middle():
        persimmon_tree(p, 850, 970)
    p.path(smooth([(LEFT - 20, 1120, 'c'), (200, 1090), (520, 1010), (800, 960), (RIGHT + 20, 970, 'c'), (RIGHT + 20, 1960, 'c'), (LEFT - 20, 1960, 'c')]),
        p.lin(((0, '#5E6A94'), (0.12, '#36446E'), (0.4, '#1E2A56'), (1, '#0C1030')), 0, 950, 0, HEIGHT))
    with p.further(1500, 60), p.grown(5) as g:
        for x, h, lean in ((-20, 700, 130), (60, 820, 190), (130, 560, 150), (200, 700, 170), (20, 480, 90), (1010, 420, 90), (1070, 520, 60)):
            plume(g, [(x, 1250), (x + lean * 0.1, 1250 - h * 0.4), (x + lean * 0.5, 1250 - h * 0.75), (x + lean, 1250 - h)], L=190, w=13, n=15, sw=7,
                cols=('#B87A3E', '#E9B25A', '#FFE6A4'))
        for i in range(12):
            susuki(g, (LEFT + i * 110, 1290 + i % 2 * 14), 170, ('#2E4668', '#3E5A78', '#22345A')[i % 3], n=8, spread=90, w=13, droop=74)
    return p


def persimmon_tree(p, x, y):
    """Dark against the moon; its highest branch holds two."""
    bark, wood = '#1E1A3E', ((0, -120), (-26, -240), (-10, -360), (-70, -480), (-150, -530))
    p.path(brush([(x + 10, y + 60), *((x + a, y + b) for a, b in wood)], [66, 46, 38, 28, 18, 5]), bark)
    twigs = (((0, -130), (-120, -240), (-270, -270)), ((-20, -230), (110, -340), (230, -350)), ((-14, -360), (60, -460), (130, -540)),
        ((-120, -240), (-190, -340), (-200, -420)), ((110, -340), (150, -430), (220, -470)), ((-70, -480), (-40, -560), (10, -610)))
    for pts in twigs:
        p.path(brush([(x + a, y + b) for a, b in pts], [26, 16, 4]), bark)
    places = [q for pts in (*twigs, wood[2:]) for q in sample([(x + a, y + b) for a, b in pts], 6)[2:]]
    p.path(''.join(blade(q, p.r.uniform(10, 170), p.r.uniform(44, 66), 34) for q in places), '#8A3E44', bark, 3)
    for a, b in places[::2]:
        p.disc(a, b + 28, 23, p.rad(((0, '#FFB45A'), (0.6, '#F0782A'), (1, '#B5401E')), a - 7, b + 20, 33), bark, 3)
        p.path(blade((a, b + 8), 20, 20, 12) + blade((a, b + 8), 160, 20, 12), '#6E8A4A')


def september():
    """Nine past five: all stands in line with the sun, to the minute."""
    p = sheet(309, ((0, '#6E9CD0'), (0.36, '#E6CBCB'), (0.66, '#FDCD88'), (1, '#EE8250')), 1000, '#5E6A9A', 0.18)
    sun = (540, 560)
    with p.middle():
        glow(p, *sun, 560, '#FFF6CC', 0.9)
        p.disc(*sun, 150, '#FFFBE6')
    ridge(p, 900, 70, '#D98C6A', 4)
    ridge(p, 960, 50, '#A85E56')
    p.path(box(1040, 1130), '#D9A26A')
    wood(p, 1036, 62, '#7A6A3E', '#8E7A46', '#6A5E40', edge='#2A1626')
    boards(p, 1130, ((0, '#F9C688'), (0.18, '#B9764C'), (0.55, '#6A3A3A'), (1, '#2A1626')), '#3E1E22')
    with p.middle():
        p.path(poly((470, 1130), (610, 1130), (760, HEIGHT), (320, HEIGHT)), p.lin(((0, ('#FFF3C8', 0.8)), (1, ('#FFF3C8', 0))), 0, 1130, 0, 1760))
    p.path(box(1112, 1146), p.lin(((0, '#9A5A3E'), (1, '#5E3030')), 0, 1112, 0, 1146), '#22101A', 4)
    blind(p)
    with p.grown(7) as c:
        for x in (176, 904):
            pot(c, x, 1190)
    return p


def blind(p):
    """The eaves, and reeds rolled up to the same height everywhere."""
    p.path(box(0, 70), p.lin(((0, '#3A2026'), (1, '#7A4A38')), 0, 0, 0, 70), '#22101A', 5)
    p.path(box(70, 136), p.lin(((0, '#B08E56'), (0.4, '#E9CE8E'), (1, '#8A6840')), 0, 70, 0, 136), '#3E2422', 4)
    p.path(''.join(f'M{LEFT} {y}H{RIGHT}' for y in range(82, 132, 9)), 'none', '#7A5A38', 2, 0.6)
    for x in range(-1800, 2900, 360):
        p.path(box(66, 142, x - 11, x + 11) + f'M{x - 9} 142h18l5 62h-28Z', '#B5303A', '#3E1420', 3)


def pot(c, x, foot):
    """Three flowers on stems of three lengths, as the rules want it."""
    white = {'cols': ('#CFC6DA', '#E8E2EC', '#F8F5F6', '#FFFFFF'), 'line': '#5E4C6E', 'center': '#E0A52C'}
    for a, top, r in ((-82, 590, 88), (82, 590, 88), (0, 370, 108)):
        c.path(brush([(x, foot - 100), (x + a * 0.9, (top + foot) / 2), (x + a, top)], [11, 10, 10]), '#3E6A3C', '#1C2E1E', 2)
        for k in range(3):
            kleaf(c, (x + a, top + r + 50 + k * 100), 20 if k % 2 else 160, 104, '#2F5B47', '#6B9440', 1 if k % 2 else -1)
        kiku(c, (x + a, top), r, a, **({} if a else white))
    c.path(smooth([(x - 104, foot - 150, 'c'), (x + 104, foot - 150, 'c'), (x + 74, foot, 'c'), (x - 74, foot, 'c')]),
        c.lin(((0, '#3E7A9E'), (1, '#1E3A5E')), x - 100, 0, x + 100, 0), '#14263E', 5)
    c.path(f'M{x - 116} {foot - 172}h232v34h-232Z', '#4E8CAE', '#14263E', 5)


def october():
    """Dusk: the stream carries the leaves home."""
    p = sheet(310, ((0, '#3A2A66'), (0.4, '#A84E78'), (0.75, '#F28E5E'), (1, '#FFD890')), 940, '#241A4C', 0.25)
    ridge(p, 830, 90, '#C0607C', 4)
    ridge(p, 890, 60, '#8A4270')
    wood(p, 960, 80, '#B8404A', '#D9683E', '#A83046', '#E08A48')
    wood(p, 1024, 70, '#8A2A42', '#A83A40', '#74284A')
    p.path(box(1040, HEIGHT), p.lin(((0, '#9A5650'), (0.3, '#5E3450'), (1, '#1E1432')), 0, 1040, 0, HEIGHT))
    with p.middle():
        stream(p)
    petals(p, 60, 1070, 1300, 24, ('#E8683A', '#C2383E', '#F2B24E'), 0.34)
    leaves_on_ground(p)
    stone_lantern(p, 236, 1150)
    with p.further(1300, 40), p.grown(8, 'transform="scale(2.6)"') as c:
        boughs = ([(-20, 50), (80, 40), (170, 56), (236, 110)], [(50, 44), (90, 110), (86, 170)], [(440, 40), (370, 44), (310, 30)],
            [(420, 44), (396, 110), (404, 150)])
        for pts in boughs:
            plum.branch(c, pts, [26, 18, 10, 4][-len(pts):])
        for i, (x, y) in enumerate(q for pts in boughs for q in sample(pts, 11)):
            maple.leaf(c, (x + c.r.uniform(-26, 26), y + c.r.uniform(-40, 10)), c.r.uniform(50, 130), 48,
                (maple.VERMILION, maple.CRIMSON, maple.GOLD)[i % 3], stalk=False)
    return p


def stream(p):
    """It shines as long as the sky does; flat stones lead over it."""
    line = ((720, 1040, 8), (660, 1062, 30), (610, 1090, 54), (650, 1126, 90), (660, 1190, 140), (600, 1320, 230), (560, 1540, 360), (600, 1980, 560))
    banks = smooth([(x - w, y) for x, y, w in line] + [(x + w, y) for x, y, w in line[::-1]])
    p.path(banks, p.lin(((0, '#FFE0A0'), (0.16, '#EE8E70'), (0.5, '#74508E'), (1, '#1E1A48')), 0, 1040, 0, HEIGHT), '#3A1E3A', 5)
    p.clip(banks)
    ripples(p, 60, 1060, 1700, '#FFE6C0', 0.5, 900)
    p.close()
    for i in range(5):
        x, y = 440 + i * 92, 1286 - i * 16
        p.path(smooth([(x - 46, y), (x - 20, y - 17), (x + 26, y - 16), (x + 46, y), (x + 40, y + 20), (x - 38, y + 22)]), '#3E2C4E', '#241430', 4)
        p.path(smooth([(x - 46, y), (x - 20, y - 17), (x + 26, y - 16), (x + 46, y), (x + 10, y + 10), (x - 26, y + 9)]), '#A8849A')


def november():
    """Rain in the evening: a lamp to read by, and a book that nobody left there."""
    p = sheet(311, ((0, '#1E3244'), (0.45, '#48707A'), (0.8, '#9DB49E'), (1, '#D6D9B0')), 960, '#122232', 0.25)
    ridge(p, 880, 60, '#86A69E')
    storehouses(p, 1000)
    p.path(box(1000, 1130), p.lin(((0, '#A9BFA8'), (1, '#4E7C80')), 0, 1000, 0, 1130))
    ripples(p, 40, 1010, 1120, '#E6F0DC', 0.5)
    p.path(box(1124, HEIGHT), p.lin(((0, '#8AA098'), (0.16, '#56747A'), (0.5, '#2E4858'), (1, '#10202E')), 0, 1124, 0, HEIGHT), '#14262E', 4)
    rings(p, RIGHT, 1150)
    with p.further(1400, 0):
        with p.grown(6, 'transform="scale(2.5)"') as c:
            c.path(brush([(20, 470), (30, 380), (10, 260), (40, 150), (110, 60), (200, 10)], [64, 46, 40, 32, 22, 10], wob=0.05, rng=c.r), '#4A4232',
                '#1E2220', 2)
            for i in range(21):
                x, long = -20 + i * 21, 120 + 150 * math.sin(i * 2.4) ** 2
                willow(c, [(x, -10), (x + 8, long * 0.5), (x - 5, long)], L=26, w=7.4, gap=12)
        mound(p, 40, 1206, 170, ('#8AA870', '#3E6A5A'), '#1E3A3A')
    glow(p, 880, 740, 460, '#FFD08A', 0.8)
    glow(p, 880, 1260, 360, '#FFD08A', 0.6, 0.24)
    post_lantern(p, 880, 1240, 330)
    book(p, 520, 1290)
    umbrella(p, 670, 1262, 300)
    rain(p)
    return p


def book(p, x, y):
    """Left open, with an umbrella against the slanting rain."""
    p.path(poly((x - 128, y + 10), (x - 92, y - 64), (x + 92, y - 64), (x + 128, y + 10)), '#8A3450', '#2E1A24', 4)
    for s in (-1, 1):
        p.path(smooth([(x, y, 'c'), (x + s * 60, y - 14), (x + s * 116, y, 'c'), (x + s * 84, y - 66, 'c'), (x + s * 44, y - 76), (x, y - 62, 'c')]),
            '#FFF6E2', '#2E1A24', 4)
        p.path(''.join(f'M{n(x + s * k)} {y - 62}L{n(x + s * k * 1.3)} {y - 20}' for k in (20, 36, 52, 68)), 'none', '#7A6A6E', 4)


def storehouses(p, foot):
    """White walls on the other bank, full of books."""
    for x in range(-1790, 2900, 300):
        p.path(box(foot - 150, foot, x, x + 210), p.lin(((0, '#D9DEC8'), (1, '#9AB0A4')), 0, foot - 150, 0, foot), '#3E5A5E', 3)
        p.path(box(foot - 60, foot, x, x + 210), '#5E7C80', '#3E5A5E', 3)
        p.path(poly((x - 24, foot - 150), (x + 234, foot - 150), (x + 190, foot - 216), (x + 20, foot - 216)), '#4A6670', '#2E464E', 3)
        p.path(rrect(x + 84, foot - 128, 42, 46, 2), '#FFE0A0' if x % 900 == 10 else '#4A6670', '#3E5A5E', 3)


def december():
    """The first snow at night, and one stall still open."""
    p = sheet(312, ((0, '#14123A'), (0.5, '#3A3470'), (0.85, '#7E70A6'), (1, '#B9A4C4')), 1000, '#0A0824', 0.3)
    ridge(p, 900, 70, '#5E568E')
    ridge(p, 960, 50, '#4A4480', 4)
    p.path(''.join(circle(p.r.uniform(LEFT, RIGHT), p.r.uniform(930, 1030), p.r.uniform(2, 4.5)) for _ in range(50)), '#FFD890', op=0.8)
    snowfield(p, 1070, ((0, '#F3EEF8'), (0.18, '#BDB8DA'), (0.55, '#6A68A4'), (1, '#24224E')), '#8A86BC', '#8A86BC')
    with p.middle():
        glow(p, 270, 900, 520, '#FFC070', 0.75)
        booth(p, 270, 1130, 420, '#6A4E9E', 'お得', dumplings, 0)
        for x, sign in ((150, '安'), (270, '得'), (390, '福')):
            p.open(f'transform="translate({x} 600) scale(.8)"')
            strip(p, sign, '#FFF3D6')
            p.close()
        mound(p, 270, 412, 232, ('#FFFFFF', '#D3CDE8'), '#8A86BC')
        glow(p, 270, 1180, 420, '#FFD08A', 0.7, 0.2)
    with p.grown(9, 'transform="scale(2.4)"') as c:
        paulownia_tree(c)
    mound(p, 950, 1256, 270, ('#FFFFFF', '#B4B0D6'), '#8A86BC')
    flakes(p)
    return p


def paulownia_tree(c):
    for pts, widths in (([(376, 300), (432, 230), (452, 180)], [24, 16, 8]), ([(368, 330), (300, 270), (276, 210)], [26, 16, 8]),
        ([(398, 522), (380, 420), (370, 320), (376, 220), (362, 140)], [60, 46, 38, 26, 10])):
        cherry.bark(c, pts, widths)
    for x, y, turn, size in ((300, 260, 150, 74), (330, 230, 80, 70), (440, 230, 30, 74), (410, 250, 100, 72), (350, 170, 170, 74), (392, 170, 10, 74),
        (276, 220, 200, 62), (458, 190, -20, 62), (372, 190, 90, 70)):
        paulownia.leaf(c, (x, y), turn, size, round(x) % 3)
    for x, y, w in ((282, 272, 90), (330, 232, 70), (430, 236, 80), (392, 254, 66), (250, 218, 60)):
        snow(c, x, y, w)
    for x, y, long in ((276, 210, 120), (362, 150, 140), (450, 186, 120)):
        paulownia.spike(c, [(x, y), (x + 3, y - long / 2), (x, y - long)], 34, 3, 2)
