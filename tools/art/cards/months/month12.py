"""Paulownia and phoenix."""
from card import *
from figures.phoenix import phoenix
from mist import mist
from plants.paulownia import leaf, spike

SKY = '#E0A52C'


def leaves(c, places):
    for x, y, deg, size, tone in places:
        leaf(c, (x, y), deg, size, tone)


def plain1():
    c = Card(1201)
    c.ground(SKY, 220)
    mist(c, [(-30, 120, 170, 24), (-30, 70, 192, 20)], 'indigo')
    spike(c, [(168, 470), (172, 260), (164, 40)], 66, 4, 3)
    leaves(c, [(194, 384, 12, 100, 1), (112, 432, 166, 120, 1), (158, 402, 76, 100, 0)])
    return c


def plain2():
    c = Card(1209)
    c.ground(SKY, 220)
    mist(c, [(-30, 120, 170, 24), (-30, 70, 192, 20)], 'indigo')
    spike(c, [(90, 470), (128, 270), (142, 44)], 62, 4, 3)
    spike(c, [(150, 600), (232, 400), (264, 210)], 50, 3, 2)
    leaves(c, [(92, 380, 158, 112, 1), (214, 428, 34, 98, 1), (116, 392, 84, 106, 0)])
    return c


def plain3():
    c = Card(1213)
    c.ground(SKY, 220)
    c.path('M6 60H324V534H6Z', c.lin([(0, ('#F3D58A', 0)), (.3, '#F3D58A'), (1, '#EFC765')], 0, 60, 0, 534))
    mist(c, [(-30, 120, 170, 24), (-30, 70, 192, 20)], 'washi')
    spike(c, [(130, 440), (136, 270), (150, 44)], 62, 4, 3)
    leaves(c, [(110, 414, 160, 116, 1), (168, 398, 18, 112, 1), (146, 402, 80, 100, 0)])
    return c


def phoenix_card():
    c = Card(1231, bright=True)
    c.sky([(0, '#14192B'), (.34, '#3E3A66'), (.64, '#8873AE'), (1, '#F3D58A')], 480)
    c.grain('#0D1120', .22)
    with c.moved((16, 46), 0, .90):
        phoenix(c)
    leaves(c, [(58, 482, 112, 120, 1), (284, 474, 66, 124, 1), (172, 490, 84, 126, 0)])
    return c


CARDS = plain1, plain2, plain3, phoenix_card
