"""Tails: strokes along a spine, with rings or a tuft."""
from ink import *


def whip(colour):
    """Long and thin, rolled up at the end."""
    return block(ribbon("560,1330 680,1440 830,1470 930,1400 940,1300 870,1252 806,1300 826,1362 880,1350", 32, start=1, end=.2, peak=.1), colour)


def ringed(colour):
    spine = "560,1330 680,1430 816,1430 876,1324 872,1200 926,1100"
    shape = ribbon(spine, 74, start=.9, end=.8, peak=.5)
    rings = f'<path d="{d(spine, False)}" fill="none" stroke="{INK}" stroke-width="90" stroke-dasharray="30 44" stroke-dashoffset="-40"/>'
    return block(shape, colour) + clip(shape, rings) + block("896,1096! 902,1056 932,1040 964,1054 972,1088 956,1126! 924,1124", INK)
