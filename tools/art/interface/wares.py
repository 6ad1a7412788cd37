"""Icons of the fair: its stalls, and what goals are about."""
from album import spark
from controls import flower
from icons import O, icon, poly, pts
from labels import write
from pic import *


@icon
def bag(p):
    """Cloth bag of gems."""
    p.path(pts((36, 44, 'c'), (92, 44, 'c'), (114, 82), (104, 114), (64, 120), (24, 114), (14, 82)), '#C8637C', INK, O)
    p.path(pts((30, 18, 'c'), (48, 24), (64, 16), (80, 24), (98, 18, 'c'), (90, 44, 'c'), (38, 44, 'c')), '#E39AAE', INK, O)
    p.path('M32 44H96', 'none', INK, 15)
    p.path('M32 44H96', 'none', GOLD, 7)
    p.path(pts((64, 60, 'c'), (76, 78), (84, 92), (76, 106), (64, 109), (52, 106), (44, 92), (52, 78)), '#FBD5E2', INK, 4)


@icon
def drum(p):
    """Cheering drum: supporters."""
    for d in ('M20 20L50 46', 'M108 20L78 46'):
        p.path(d, 'none', INK, 13)
        p.path(d, 'none', '#E3B070', 6)
    p.path(pts((14, 52, 'c'), (114, 52, 'c'), (110, 100), (96, 116), (64, 121), (32, 116), (18, 100)), RED, INK, O)
    p.path('M14 52A50 17 0 1 1 114 52A50 17 0 1 1 14 52Z', '#FBF1DA', INK, O)
    for x, y in ((22, 74), (40, 82), (64, 85), (88, 82), (106, 74)):
        p.disc(x, y, 5, GOLD, INK, 3)
    flower(p, 64, 52, 12, RED, PALE)


@icon
def cracker(p):
    """Ball of confetti that has opened: a reason to celebrate."""
    p.path('M64 4V26', 'none', INK, 6)
    p.path(rrect(53, 30, 22, 86, 3), WASHI, INK, O)
    p.path('M64 44V104', 'none', RED, 8)
    for s, tone, light in ((-1, '#E0A52C', '#F7DC92'), (1, '#EDBE55', '#FBE9B4')):
        p.open(f'transform="rotate({s * 34} 64 22)"')
        p.path(f'M64 22A36 36 0 0 {int(s > 0)} 64 94Z', tone, INK, O)
        p.path(f'M{64 + s * 12} 36Q{64 + s * 28} 44 {64 + s * 29} 60', 'none', light, 5)
        p.close()
    for x, y, tone in ((40, 110, RED), (90, 108, INDIGO), (14, 100, LEAF), (114, 98, '#D9748A')):
        p.disc(x, y, 6, tone, INK, 3)


@icon
def log(p):
    """Sheet with pressed seals: what has been taken."""
    p.path(poly((22, 10), (92, 10), (108, 26), (108, 118), (22, 118)), WASHI, INK, O)
    p.path(poly((92, 10), (92, 26), (108, 26)), SHADE, INK, 4)
    for y in (44, 70, 96):
        p.path(f'M36 {y}H70', 'none', '#8A7A60', 6)
        p.disc(88, y, 9, RED, INK, 3)


@icon
def koikoi(p):
    """A carp that leaps: one more round."""
    p.path(pts((10, 110), (30, 98), (50, 108), (70, 98), (92, 108), (118, 98, 'c'), (112, 120, 'c'), (16, 120, 'c')), '#4F79A6', INK, O)
    p.path(pts((34, 92, 'c'), (14, 100, 'c'), (18, 82), (6, 68, 'c'), (28, 70), (42, 76, 'c')), '#E58A65', INK, O)
    p.path(pts((30, 88, 'c'), (30, 56), (52, 26), (88, 10), (112, 18), (116, 38), (96, 62), (64, 84)), RED, INK, O)
    p.path(pts((36, 84, 'c'), (62, 72), (92, 54), (112, 34), (108, 46), (94, 64), (64, 84)), '#FBE5D0')
    p.path(pts((56, 28, 'c'), (48, 8), (76, 14, 'c')), '#E58A65', INK, 4)
    p.path('M88 14Q82 34 100 50', 'none', INK, 4)
    for x, y in ((46, 60), (60, 48), (74, 36), (62, 66), (77, 54)):
        p.path(f'M{x - 8} {y}q4 -9 12 -8', 'none', PALE, 4)
    p.disc(101, 26, 5, WASHI, INK, 3)


@icon
def points(p):
    """Slip with the sign for points."""
    p.path(rrect(16, 14, 96, 100, 12), GOLD, INK, O)
    p.path(rrect(25, 23, 78, 82, 6), WASHI, '#8A5A18', 3)
    write(p, 'serif', '文', 64, 91, 70, CRIM)


@icon
def polish(p):
    """A card that begins to shine."""
    p.open('transform="rotate(-9 58 66)"')
    p.path(rrect(22, 12, 72, 108, 9), '#2C1B1F', INK, O)
    p.path(rrect(29, 19, 58, 94, 4), RED)
    p.disc(60, 50, 19, '#F8F0DD')
    p.path('M29 113V88Q58 66 87 88V113Z', '#22362F')
    p.path('M36 116L74 16H86L50 116Z', '#FFFFFF', op=0.4)
    p.close()
    for x, y, s in ((100, 32, 24), (20, 96, 17)):
        spark(p, x, y, s + 5, INK)
        spark(p, x, y, s, '#FFE9A8')


@icon
def storm(p):
    """A cloud that weeps."""
    cloud = circle(38, 58, 24) + circle(66, 42, 30) + circle(94, 60, 22) + rrect(30, 52, 72, 30, 14)
    p.path(cloud, INK, INK, 2 * O)
    p.path(cloud, '#7C9FC2')
    p.path(circle(60, 36, 16) + circle(36, 54, 11), '#BFD3DE')
    for x, y in ((36, 94), (64, 100), (92, 94)):
        p.path(pts((x, y - 10, 'c'), (x + 8, y + 8), (x, y + 16), (x - 8, y + 8)), '#4F9AC8', INK, 3.4)


WARES = [bag, drum, cracker, log, koikoi, points, polish, storm]
