"""The landing of any girl, in greys that take the colour of her month."""
from months import MONTHS
from plants.pampas import susuki
from scene import *

WHITE, PEARL, SILVER, ASH, STONE, SLATE, COAL = '#FFFFFF', '#F8F6F5', '#E9E6E7', '#D0CDD2', '#A3A0A8', '#625F6C', '#35333F'
FLAG = (216, 350, 92)  # the empty disc, and how far it reaches
# Multiplied with the greys, from January to December.
TINTS = ('#A9D6C0', '#F6B9B4', '#FFD6E2', '#D9C6F6', '#B4CCF9', '#F9B09A', '#DDEC9E', '#F0DDB0', '#FFE08A', '#FFB47E', '#B4DC9A', '#DCE2F6')


def landing():
    """A great tree over a terrace, and the flag that waits for its flower."""
    p = sheet(271, ((0, ASH), (0.4, SILVER), (0.75, PEARL), (1, WHITE)), 1000, STONE, 0.3)
    p.mist([(-80, 470, 590, 36), (-80, 360, 624, 30), (420, 700, 130, 28), (480, 760, 156, 24)], WHITE, 0.9)
    for y, rise, tone in ((860, 110, SILVER), (960, 70, '#DAD7DB'), (1050, 60, '#C3C0C7')):
        p.path(smooth([(LEFT - 20, y, 'c'), (120, y - rise), (330, y - rise * 0.2), (560, y - rise), (800, y - rise * 0.1),
            (RIGHT + 20, y - rise, 'c'), (RIGHT + 20, 1300, 'c'), (LEFT - 20, 1300, 'c')]), tone)
    fence(p, 1150)
    terrace(p, 1150)
    tree(p)
    flag(p)
    return p


def tree(p):
    """Its crown is blossom, leaf or snow, as the colour says."""
    masses = ((1090, 130, 170), (740, 120, 150), (920, 130, 190), (560, 340, 110), (1080, 360, 190), (640, 240, 140), (800, 280, 170),
        (960, 330, 170), (1090, 560, 140), (680, 450, 130), (560, 480, 90), (860, 470, 150), (1000, 520, 130))
    for i, (x, y, r) in enumerate(masses[:6]):
        cushion(p, x, y, r, ASH, SLATE, '#DEDBDF', 0.1, 0.84, 3.4)
    p.path(smooth([(800, 1230, 'c'), (846, 1190), (866, 1060), (846, 900), (812, 760), (700, 640), (600, 560, 'c'), (640, 560), (760, 630),
        (838, 700), (836, 560), (850, 420, 'c'), (886, 420, 'c'), (890, 560), (900, 690), (980, 610), (1060, 560, 'c'), (1070, 580), (1000, 670),
        (930, 780), (944, 920), (962, 1080), (1000, 1190), (1060, 1230, 'c'), (930, 1216)]),
        p.lin(((0, '#A9A6AE'), (0.35, SLATE), (1, COAL)), 820, 0, 980, 0), COAL, 5)
    bark = ''.join(brush([(x, y), (x + p.r.uniform(-8, 8), y + long / 2), (x + p.r.uniform(-6, 10), y + long)], [0.6, 7, 0.6], ends='pp')
        for x, y, long in ((p.r.uniform(862, 930), p.r.uniform(760, 1080), p.r.uniform(50, 130)) for _ in range(14)))
    p.path(bark, COAL, op=0.6)
    for i, (x, y, r) in enumerate(masses[6:]):
        cushion(p, x, y, r, (SILVER, PEARL)[i % 2], SLATE, WHITE, 0.1, 0.84, 3.4)
    fallen = ''.join(blade((p.r.uniform(380, RIGHT), p.r.uniform(1190, 1520)), p.r.uniform(-30, 30), p.r.uniform(18, 32), p.r.uniform(9, 14), 3,
        base=0.2) for _ in range(46))
    p.path(fallen, PEARL, SLATE, 1.8)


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
    for i in range(9):
        x = LEFT + 20 + i * 150
        p.path(box(ground - 130, ground + 10, x - 17, x + 17), p.lin(((0, WHITE), (1, STONE)), x - 17, 0, x + 17, 0), SLATE, 4)
        p.path(smooth([(x - 22, ground - 130, 'c'), (x, ground - 166), (x + 22, ground - 130, 'c')]), ASH, SLATE, 4)
    for y in (ground - 104, ground - 52):
        p.path(box(y, y + 20), p.lin(((0, WHITE), (1, ASH)), 0, y, 0, y + 20), SLATE, 4)


def terrace(p, ground):
    """Sand, raked round the tree."""
    p.path(box(ground, HEIGHT), p.lin(((0, WHITE), (0.3, SILVER), (0.65, STONE), (1, '#5C5966')), 0, ground, 0, HEIGHT))
    p.clip(box(ground, HEIGHT))
    radii = [190 + i * (34 + i * 1.1) for i in range(26)]
    rings = ''.join(f'M{n(930 - a)} 1226a{n(a)} {n(a * 0.36)} 0 1 0 {n(2 * a)} 0a{n(a)} {n(a * 0.36)} 0 1 0 {n(-2 * a)} 0' for a in radii)
    p.path(rings, 'none', SLATE, 5, 0.28)
    p.path(rings, 'none', WHITE, 2.4, 0.5, ' transform="translate(0 5)"')
    p.close()
    for x, y, w in ((900, 1240, 300), (1040, 1290, 230), (700, 1276, 190), (860, 1320, 250)):
        p.path(smooth([(x + w * math.cos(a / 6 * math.pi), y + w * 0.17 * math.sin(a / 6 * math.pi) * p.r.uniform(0.8, 1.2)) for a in range(12)]),
            SLATE, op=0.16)
    with p.grown(3) as c:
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
