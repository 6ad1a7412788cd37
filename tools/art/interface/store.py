#!/usr/bin/python3
"""Draws the picture for store pages, 1920 x 1080: tools/art/interface/store.py OUT.svg"""
from pic import *
from sea import breaker, breakers
from title import FAR, NEAR, girls, morning, name


def store():
    p = morning(1920, 1080, (1370, 500), 400)
    p.mist([(-60, 330, 470, 34), (-60, 240, 504, 30), (1700, 1980, 250, 40), (1780, 1980, 290, 34)], '#FFFBEA', 0.8)
    breakers(p, 700, FAR)
    breaker(p, 350, 900, 1.1, '#2F5B86', WASHI)
    girls(p, 1370, 1010, 0.9)
    breaker(p, 1000, 1070, 0.6, '#2F5B86', WASHI)
    breaker(p, 1730, 1070, 0.6, '#2F5B86', WASHI, True)
    breakers(p, 930, NEAR[1:3])
    name(p, 430, 220, 0.78)
    return p


if len(sys.argv) != 2:
    sys.exit(__doc__)
store().save(sys.argv[1])
