"""The landings of the twelve girls, each in the light of her month and with its plant."""
from months import MONTHS
from plants import cherry, clover, iris, maple, paulownia, peony, plum, wisteria
from plants.kiku import kiku, kleaf
from plants.pampas import plume, susuki
from plants.pine import pine_pad
from plants.trunk import trunk
from plants.willow import willow
from scene import *

WHITE, PEARL, SILVER, ASH, STONE, SLATE, COAL = '#FFFFFF', '#F8F6F5', '#E9E6E7', '#D0CDD2', '#A3A0A8', '#625F6C', '#35333F'
FLAG = (216, 350, 92)  # its disc, and how far that reaches
# Multiplied with the greys, from January to December.
TINTS = ('#A9D6C0', '#F6B9B4', '#FFD6E2', '#D9C6F6', '#B4CCF9', '#F9B09A', '#DDEC9E', '#F0DDB0', '#FFE08A', '#FFB47E', '#B4DC9A', '#DCE2F6')


def landing(month):
    """A terrace in the light of the month from 1 to 12, its plant, and the flag with its flower."""
    p = sheet(271, ((0, ASH), (0.4, SILVER), (0.75, PEARL), (1, WHITE)), 1000, STONE, 0.3)
    p.mist([(-80, 470, 590, 36), (-80, 360, 624, 30), (420, 700, 130, 28), (480, 760, 156, 24)], WHITE, 0.9)
    for y, rise, tone in ((860, 110, SILVER), (960, 70, '#DAD7DB'), (1050, 60, '#C3C0C7')):
        p.path(smooth([(LEFT - 20, y, 'c'), (120, y - rise), (330, y - rise * 0.2), (560, y - rise), (800, y - rise * 0.1),
            (RIGHT + 20, y - rise, 'c'), (RIGHT + 20, 1300, 'c'), (LEFT - 20, 1300, 'c')]), tone)
    fence(p, 1150)
    terrace(p, 1150)
    dye(p, TINTS[month - 1])
    if month == 8:
        p.disc(854, 404, 220, '#FFF9E4')
    with p.further(1500, 130), p.grown(month, 'transform="scale(2.4)"') as c:
        PLANTS[month - 1](c)
        for i, x in enumerate((352, 376, 428, 448, 400)):
            susuki(c, (x, 526 + i % 2 * 4), 30, dyed(('#8F8C96', '#A5A2AA')[i % 2], TINTS[month - 1]), n=8, spread=100, w=4, droop=66)
    plain = Pic(WIDTH, HEIGHT)
    flag(plain)
    dye(plain, TINTS[month - 1])
    p.defs += plain.defs
    p.body += plain.body
    p.put(flower(month), FLAG[0] - FLAG[2], FLAG[1] - FLAG[2])
    return p


def dyed(text, tint):
    """All colours in it, multiplied with one."""
    parts = lambda colour: [int(colour[i:i + 2], 16) for i in (1, 3, 5)]
    return re.sub('#[0-9A-F]{6}', lambda m: '#' + ''.join(f'{a * b // 255:02X}' for a, b in zip(parts(m[0]), parts(tint))), text)


def dye(p, tint):
    p.defs, p.body = [dyed(text, tint) for text in p.defs], [dyed(text, tint) for text in p.body]


# The plants stand at the right, in units of the cards: from 230 to 450 across, their feet at 508.
def pine_tree(c):
    trunk(c, [(384, 430), (420, 390), (452, 380)], [24, 16, 8])
    trunk(c, [(392, 520), (384, 440), (350, 370), (382, 300), (372, 220), (336, 150)], [62, 50, 42, 36, 28, 12])
    for x, y, w, rows in ((330, 150, 190, 3), (424, 214, 130, 2), (306, 262, 130, 2), (434, 320, 130, 2), (318, 360, 110, 1), (446, 388, 110, 2)):
        pine_pad(c, x, y, w, rows=rows, r=36)


def plum_tree(c):
    boughs = ([(398, 522), (380, 430), (346, 360), (372, 290), (330, 210), (262, 170)], [(372, 290), (420, 210), (424, 120)], [(346, 360), (290, 320), (250, 330)])
    for pts, widths in zip(boughs, ([66, 54, 46, 36, 24, 8], [26, 18, 7], [22, 14, 6])):
        plum.branch(c, pts, widths)
    for pts in boughs:
        for i, (x, y) in enumerate(sample(pts, 9)):
            if y < 350:
                plum.plum(c, (x + c.r.uniform(-26, 26), y + c.r.uniform(-22, 22)), c.r.uniform(17, 24), tone=(plum.RED, plum.ROSE, plum.WHITE)[i % 3])


def cherry_tree(c):
    for pts, widths in (([(374, 300), (420, 230), (450, 210)], [28, 18, 9]), ([(364, 320), (300, 250), (250, 230)], [30, 18, 8]),
        ([(398, 522), (384, 420), (366, 320), (380, 220), (360, 130)], [70, 50, 42, 28, 12])):
        cherry.bark(c, pts, widths)
    for x, y, w, rows in ((350, 96, 230, 4), (430, 170, 130, 3), (268, 180, 150, 3), (360, 196, 170, 3), (436, 250, 110, 2), (262, 260, 110, 2)):
        cherry.cloud(c, x, y, w, rows, leaves=0)


def wisteria_arbour(c):
    for x in (262, 436):
        c.path(f'M{x} 104h13v408h-13Z', '#8A5A3C', '#2B1716', 2)
    for y, x0, x1 in ((96, 226, 480), (70, 240, 470)):
        c.path(f'M{x0} {y}H{x1}v11H{x0}Z', '#A8703F', '#2B1716', 2)
    wisteria.vine(c, [(452, 512), (440, 400), (456, 280), (436, 160), (380, 84), (300, 78), (230, 90)], [26, 22, 20, 18, 14, 10, 6])
    for i, long in enumerate((130, 210, 160, 250, 180, 120, 220, 150)):
        x = 238 + i * 30
        wisteria.cone(c, [(x, 96), (x + 4, 96 + long / 2), (x - 3, 96 + long)], 34 + i % 3 * 5, r=8)
    for x, y, turn in ((250, 88, 150), (292, 84, 60), (340, 82, 120), (390, 84, 30), (430, 90, 100)):
        wisteria.fern(c, (x, y), turn, 56)


def iris_bed(c):
    c.path(smooth([(226, 506), (300, 486), (400, 484), (490, 500), (480, 528), (380, 540), (270, 532)]), '#7FA9C4', '#4A6E90', 2)
    heads = ((262, 330, 34), (312, 250, 40), (364, 310, 36), (410, 220, 42), (448, 300, 36))
    for row, (reach, start) in enumerate(((270, 250), (200, 236))):
        iris.swords(c, [(start + i * 17, 512 + row * 8, -90 + c.r.uniform(-12, 12), reach * c.r.uniform(0.7, 1.05), 17, c.r.uniform(-16, 16)) for i in range(13)])
        for i, (x, y, r) in enumerate(heads):
            if i % 2 == row:
                iris.stem(c, [(x, y), (x + 3, (y + 510) / 2), (x - 2, 514)], 6)
                iris.iris(c, (x, y), r, (iris.BLUE, iris.VIOLET)[i % 2])


def peony_bush(c):
    flowers = ((282, 372, 44, peony.ROSE), (350, 300, 58, peony.CRIMSON), (430, 360, 52, peony.ROSE), (352, 420, 46, peony.CRIMSON))
    for x, y, *_ in flowers:
        peony.stem(c, [(366, 520), ((x + 366) / 2, (y + 530) / 2), (x, y)], 7)
    for i in range(17):
        x, y = 250 + i * 53 % 210, 360 + i * 37 % 130
        peony.leaf(c, (x, y), math.degrees(math.atan2(y - 470, x - 360)) + c.r.uniform(-20, 20), 62)
    for x, y, r, tone in flowers:
        peony.peony(c, (x, y), r, tone, c.r.uniform(0, 60))
    peony.bud(c, (300, 262), -100, 15, peony.ROSE)


def clover_bush(c):
    for x, y, top in ((226, 300, 230), (250, 390, 330), (470, 250, 190), (300, 210, 150), (484, 380, 310), (372, 180, 130), (236, 460, 420)):
        clover.spray(c, [(372, 520), ((372 * 2 + x) / 3, (top + 470) / 2), ((372 + x * 2) / 3, top), (x, y)], leaf=36, gap=34, flower=1.5, bloom=0.4)


def pampas(c):
    for x, h, lean in ((262, 250, 24), (300, 340, 40), (340, 290, 34), (380, 380, 44), (412, 300, 30), (438, 350, 36), (284, 190, -20)):
        stalk = [(x, 516), (x + lean * 0.1, 516 - h * 0.4), (x + lean * 0.5, 516 - h * 0.75), (x + lean, 516 - h)]
        plume(c, stalk, L=74, side=1 if lean > 0 else -1, w=5.2, n=14)
    for i in range(10):
        susuki(c, (238 + i * 25, 520), 70, ('#5E7A48', '#7F9450')[i % 2], n=8, spread=90, w=5, droop=74)


def chrysanthemums(c):
    heads = ((270, 330, 40), (330, 250, 50), (398, 310, 46), (444, 220, 44), (330, 400, 44), (430, 410, 42))
    for x, y, r in heads:
        c.path(brush([(x, y), (x + 3, (y + 520) / 2), (x, 520)], [6, 6, 7]), '#3E6A3C')
        for k in range(3):
            at = (x, y + r + 20 + k * 34)
            if at[1] < 500:
                kleaf(c, at, 20 if k % 2 else 160, 54, ('#2F5B47', '#24493B')[k % 2], ('#6B9440', '#4C7D45')[k % 2], 1 if k % 2 else -1)
    white = {'cols': ('#CFC6DA', '#E8E2EC', '#F8F5F6', '#FFFFFF'), 'line': '#5E4C6E', 'center': '#E0A52C'}
    for i, (x, y, r) in enumerate(heads):
        kiku(c, (x, y), r, i * 7, **(white if i % 3 == 1 else {}))


def maple_tree(c):
    for pts, widths in (([(370, 330), (430, 250), (468, 230)], [26, 16, 7]), ([(362, 350), (296, 270), (244, 250)], [28, 16, 7]),
        ([(398, 522), (382, 430), (362, 340), (382, 230), (350, 120)], [62, 46, 38, 24, 9])):
        plum.branch(c, pts, widths)
    for x, y, r in ((350, 110, 96), (440, 190, 62), (270, 200, 72), (360, 220, 70), (450, 270, 44), (256, 280, 40)):
        for i in range(round(r / 4.4)):
            a, b = pol((0, 0), r * ((i + 0.5) / (r / 4.4)) ** 0.5, i * 137.5)
            maple.leaf(c, (x + a, y + b * 0.8), c.r.uniform(50, 130), 40, (maple.VERMILION, maple.CRIMSON, maple.GOLD)[i % 3], stalk=False)


def willow_tree(c):
    c.path(brush([(398, 524), (380, 420), (392, 300), (366, 180), (310, 90), (240, 66)], [64, 46, 38, 30, 20, 8], wob=0.05, rng=c.r), '#5E4A32', '#2B2416', 2)
    c.path(brush([(376, 210), (424, 110), (480, 90)], [24, 16, 8], wob=0.05, rng=c.r), '#5E4A32', '#2B2416', 2)
    for i in range(15):
        x, long = 232 + i * 17, 190 + 110 * math.sin(i * 2.4) ** 2
        willow(c, [(x, 62 + abs(i - 8) * 3), (x + 8, 62 + long * 0.5), (x - 3, 70 + long)], L=26, w=7.4, gap=12)


def paulownia_tree(c):
    for pts, widths in (([(376, 300), (432, 230), (452, 180)], [24, 16, 8]), ([(368, 330), (300, 270), (276, 210)], [26, 16, 8]),
        ([(398, 522), (380, 420), (370, 320), (376, 220), (362, 140)], [60, 46, 38, 26, 10])):
        cherry.bark(c, pts, widths)
    for x, y, turn, size in ((300, 260, 150, 74), (330, 230, 80, 70), (440, 230, 30, 74), (410, 250, 100, 72), (350, 170, 170, 74), (392, 170, 10, 74),
        (276, 220, 200, 62), (458, 190, -20, 62), (372, 190, 90, 70)):
        paulownia.leaf(c, (x, y), turn, size, round(x) % 3)
    for x, y, long in ((276, 210, 120), (362, 150, 140), (450, 186, 120)):
        paulownia.spike(c, [(x, y), (x + 3, y - long / 2), (x, y - long)], 34, 3, 2)


PLANTS = (pine_tree, plum_tree, cherry_tree, wisteria_arbour, iris_bed, peony_bush, clover_bush, pampas, chrysanthemums, maple_tree, willow_tree,
    paulownia_tree)


def flag(p):
    """A tall banner on its pole."""
    x, y, r = FLAG
    x -= 4
    p.path(smooth([(x - 176, 1216, 'c'), (x - 156, 1168), (x - 116, 1156), (x - 76, 1168), (x - 56, 1216, 'c'), (x - 116, 1226)]), STONE, COAL, 5)
    p.path(f'M{x - 116} 140V1180', 'none', COAL, 18)
    p.path(f'M{x - 118} 142V1178', 'none', STONE, 8)
    p.path(f'M{x - 128} 192H{x + 132}', 'none', COAL, 12)
    p.path(smooth([(x - 104, 198, 'c'), (x + 116, 198, 'c'), (x + 110, 420), (x + 128, 640), (x + 112, 920, 'c'), (x, 902), (x - 104, 920, 'c'),
        (x - 97, 560)]), p.lin(((0, WHITE), (0.6, PEARL), (1, ASH)), x - 104, 0, x + 126, 0), SLATE, 5)
    p.path(brush([(x + 60, 210), (x + 48, 500), (x + 76, 900)], [1, 16, 24], ends='pc'), ASH, op=0.5)
    p.disc(x + 4, y, r, SLATE, COAL, 4)
    p.disc(x + 4, y, r - 10, WHITE)
    for k, tone in enumerate((SLATE, STONE, ASH)):
        p.path(smooth([(x - 98, 500 + k * 42, 'c'), (x, 496 + k * 42), (x + 113, 500 + k * 42, 'c'), (x + 115, 522 + k * 42, 'c'), (x, 518 + k * 42),
            (x - 98, 522 + k * 42, 'c')]), tone)


def fence(p, ground):
    for i in range(-12, 21):
        x = LEFT + 20 + i * 150
        p.path(box(ground - 130, ground + 10, x - 17, x + 17), p.lin(((0, WHITE), (1, STONE)), x - 17, 0, x + 17, 0), SLATE, 4)
        p.path(smooth([(x - 22, ground - 130, 'c'), (x, ground - 166), (x + 22, ground - 130, 'c')]), ASH, SLATE, 4)
    for y in (ground - 104, ground - 52):
        p.path(box(y, y + 20), p.lin(((0, WHITE), (1, ASH)), 0, y, 0, y + 20), SLATE, 4)


def terrace(p, ground):
    """Sand, raked round the tree."""
    p.path(box(ground, HEIGHT), p.lin(((0, WHITE), (0.3, SILVER), (0.65, STONE), (1, '#5C5966')), 0, ground, 0, HEIGHT))
    p.clip(box(ground, HEIGHT))
    radii = [190 + i * (34 + i * 1.1) for i in range(44)]
    rings = ''.join(f'M{n(930 - a)} 1226a{n(a)} {n(a * 0.36)} 0 1 0 {n(2 * a)} 0a{n(a)} {n(a * 0.36)} 0 1 0 {n(-2 * a)} 0' for a in radii)
    p.path(rings, 'none', SLATE, 5, 0.28)
    p.path(rings, 'none', WHITE, 2.4, 0.5, ' transform="translate(0 5)"')
    p.close()
    for x, y, w in ((900, 1240, 300), (1040, 1290, 230), (700, 1276, 190), (860, 1320, 250)):
        p.path(smooth([(x + w * math.cos(a / 6 * math.pi), y + w * 0.17 * math.sin(a / 6 * math.pi) * p.r.uniform(0.8, 1.2)) for a in range(12)]),
            SLATE, op=0.16)
    with p.further(1176, 0), p.grown(3) as c:
        for x in range(LEFT, RIGHT + 40, 84):
            susuki(c, (x, ground + 12), 60, (STONE, '#A5A2AA', '#87848E')[x % 3], n=9, spread=110, w=8, droop=66)


def flower(month):
    """What the disc of the flag shows in a month, from 1 to 12."""
    _, _, draw, sky = MONTHS[month - 1]
    p = Pic(2 * FLAG[2], 2 * FLAG[2], month, 1)
    c, r = (FLAG[2], FLAG[2]), FLAG[2] - 8
    p.clip(circle(*c, r))
    p.disc(*c, r, sky)
    with p.grown(3, f'transform="translate({n(c[0] - 62 * r / 46)} {n(c[1] - 62 * r / 46)}) scale({r / 46:.3f})"') as card:
        draw(card)
    p.close()
    return p
