#!/usr/bin/python3
"""Draws the picture for store pages, 1920 x 1080: tools/art/interface/store.py OUT.svg"""
from effects import ground, wheel
from pic import *
from portrait import portrait
from sea import breaker, breakers
from title import name

FAR = (('#7FA3BE', WASHI), ('#4C7CA0', WASHI))
NEAR = (('#2F5B86', '#DCE8F0'), ('#22395B', '#B9CBDC'), ('#182A48', '#8FAFC6'), ('#101C34', '#5C7FA3'))


def girls(p, x, y, k):
    """Three who can't wait to play, the boldest in front; her feet are at x, y."""
    for who, dx, dy, w in (
        (('rabbit', 'blossom', 'Smile1', 'up fold'), -388, -84, 520),
        (('rat', 'snow', 'Smile2', 'hip lift'), 367, -84, 468),
        (('tiger', 'bamboo', 'Smile3', 'cards hip'), 0, 0, 610),
    ):
        p.put(portrait(*who), x + (dx - w / 2) * k, y + (dy - 1.56 * w) * k, w * k)


def store():
    p = ground(81, ((0, '#B5382C'), (0.34, '#E58A45'), (0.6, '#F8DE9E'), (1, '#FBEFD0')), '#8F2328', 1920, 1080)
    wheel(p, (1370, 500), '#FFF3CF', 0.26)
    p.disc(1370, 500, 400, p.lin(((0, '#FFFDF2'), (1, '#F8CF72')), 0, 100, 0, 900))
    p.mist([(-60, 330, 470, 34), (-60, 240, 504, 30), (1700, 1980, 250, 40), (1780, 1980, 290, 34)], '#FFFBEA', 0.8)
    breakers(p, 700, FAR)
    breaker(p, 350, 900, 1.1, '#2F5B86', WASHI)
    girls(p, 1345, 1010, 0.9)
    breaker(p, 1000, 1070, 0.6, '#2F5B86', WASHI)
    breaker(p, 1730, 1070, 0.6, '#2F5B86', WASHI, True)
    breakers(p, 930, NEAR[1:3])
    name(p, 430, 220, 0.78)
    return p


if len(sys.argv) != 2:
    sys.exit(__doc__)
store().save(sys.argv[1])
