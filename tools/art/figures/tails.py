"""Tails: strokes along a spine, with rings, tufts or feathers."""
from ink import *


def rounded(s, colour):
    """The shade along a thick tail."""
    return shade(s, dusk(colour), 9, 11, .36)


def whip(colour):
    """Long and thin, rolled up at the end."""
    shape = ribbon("560,1330 680,1440 830,1470 930,1400 940,1300 870,1252 806,1300 826,1362 880,1350", 32, start=1, end=.2, peak=.1)
    return block(shape, colour) + rounded(shape, colour)


def ringed(colour):
    spine = "560,1330 680,1430 816,1430 876,1324 872,1200 926,1100"
    shape = ribbon(spine, 74, start=.9, end=.8, peak=.5)
    rings = f'<path d="{d(spine, False)}" fill="none" stroke="{INK}" stroke-width="90" stroke-dasharray="30 44" stroke-dashoffset="-40"/>'
    return block(shape, colour) + clip(shape, rings) + rounded(shape, colour) + block("896,1096! 902,1056 932,1040 964,1054 972,1088 956,1126! 924,1124", INK)


def tufted(colour, tuft):
    """Thin, with a brush at the end."""
    brush_end = "848,1176! 804,1134 806,1068 850,1022 914,978! 902,1024 926,1070 920,1128 888,1176!"
    return block(ribbon("560,1330 690,1450 820,1440 880,1330 868,1160", 34, start=1, end=.8, peak=.2), colour) + block(brush_end, tuft) + "".join(brush(s, 7, colour, start=.3, end=.1) for s in ("852,1160 836,1100 872,1036", "878,1160 882,1110 890,1060"))


def puff(colour, shade):
    """A ball of wool."""
    ball = scallop("640,1300! 650,1240! 700,1206! 756,1214! 796,1256! 796,1312! 760,1352! 700,1362!", .3)
    return block(ball, colour) + clip(ball, fill("640,1330! 720,1340 800,1260! 840,1300! 800,1400! 640,1400!", shade)) + brush("690,1290 700,1250 740,1246", 8, shade) + brush("720,1310 750,1310 764,1284", 8, shade)


def scaled(colour, belly, fin):
    """Thick, with a crest and a flame at the end."""
    r = ""
    for x, y, a, k in ((700, 1446, 170, .66), (800, 1474, 150, .9), (890, 1430, 112, 1), (938, 1346, 84, 1), (936, 1256, 70, .9)):
        r += block(turned("-34,0! -12,-30 0,-62! 18,-30 34,0!", x, y, a, k), fin, 10)
    shape = ribbon("560,1330 700,1420 830,1410 890,1310 868,1170 894,1080", 104, start=.95, end=.3, peak=.4)
    r = block("884,1114! 832,1076 830,1016 862,966! 872,1004! 874,944 926,886! 918,942 942,980! 954,944! 984,1010 966,1080 926,1114!", fin) + fill("890,1100! 856,1066 866,1026! 884,1046! 890,1000 912,960! 914,1010 934,1036! 944,1060 926,1100!", GOLD2) + r + block(shape, colour)
    return r + clip(shape, brush("560,1300 700,1378 806,1376 852,1300 834,1180 868,1090", 44, belly, start=1, end=.3) + "".join(
        brush(s, 6, colour, start=.8, end=.8) for s in ("660,1340 650,1400", "730,1360 728,1420", "796,1360 816,1410", "830,1310 880,1330", "826,1250 880,1246", "826,1190 876,1176"))) + rounded(shape, colour)


def slim(colour, light):
    """Smooth, rings of pale scales, the tip curled up."""
    spine = "560,1330 700,1460 840,1450 900,1350 850,1260 900,1180 950,1200"
    shape = ribbon(spine, 62, start=.95, end=.06, peak=.3)
    return block(shape, colour) + clip(shape, f'<path d="{d(spine, False)}" fill="none" stroke="{light}" stroke-width="90" stroke-dasharray="13 38" stroke-dashoffset="-30"/>') + rounded(shape, colour)


def flowing(colour, dark, light):
    """A horse's tail of long hair."""
    shape = "590,1290! 680,1180 800,1180 880,1260! 940,1340 950,1440 916,1520! 900,1490! 870,1540! 850,1500! 810,1530 790,1500! 800,1420 760,1340 690,1330!"
    return block(shape, colour) + clip(shape, fill("700,1330! 780,1340 830,1420 820,1540! 700,1540!", dark)) + brush("680,1240 790,1226 870,1330 890,1470", 9, light) + brush("690,1280 790,1280 840,1380 850,1470", 8, light)


def stub(colour, shade):
    ball = scallop("640,1330! 650,1280! 696,1256! 740,1278! 752,1326! 716,1362! 668,1366!", .3)
    return block(ball, colour) + brush("680,1320 696,1290 720,1310", 8, shade)


def hooked(colour):
    """Long, bent like the handle of a stick."""
    shape = ribbon("560,1330 700,1450 860,1440 920,1310 880,1160 900,1040 960,1020 972,1080", 46, start=1, end=.6, peak=.1)
    return block(shape, colour) + rounded(shape, colour)


def plumes(colours):
    """A rooster's sickle feathers, the rearmost first."""
    r = ""
    for spine, colour in zip(("600,1340 680,1120 820,1000 960,1030 980,1130", "600,1350 720,1180 860,1110 960,1170 966,1270",
                              "600,1360 740,1260 860,1220 940,1290 930,1370", "600,1370 720,1330 820,1320 880,1380 860,1440"), colours):
        shape = ribbon(spine, 92, start=.3, end=.06, peak=.5)
        r += block(shape, colour) + rounded(shape, colour) + brush(spine, 7, GOLD2, start=.6, end=.1)
    return r


def curled(colour, tip):
    """Rolled over the back, pale inside."""
    ball = "600,1330! 690,1340 740,1290! 690,1240 700,1150 780,1106 870,1130 910,1210 890,1300 820,1370 720,1400 620,1390!"
    return block(ball, colour) + rounded(ball, colour) + clip(ball, fill("742,1288! 716,1230 744,1170 800,1164 850,1200 846,1260 800,1290!", tip)) + brush("742,1290 790,1300 830,1250 800,1200 766,1216", 12, INK, start=1, end=.2, peak=.1)


def wispy(colour, tuft):
    """Thin and crooked, with a little tuft."""
    return block(ribbon("560,1340 680,1420 780,1380 800,1290 860,1270", 24, start=1, end=.8, peak=.2), colour) + block("846,1300! 836,1258 874,1226 946,1204! 926,1242 932,1284 888,1312!", tuft)
