"""Paulownia and phoenix."""
from card import *
from figures.phoenix import phoenix
from mist import mist
from plants.paulownia import leaf, spike

SKY = '#22395B'


def leaves(c, places):
    for x, y, deg, size, tone in places:
        leaf(c, (x, y), deg, size, tone)


def plain1():
    c = Card(1201)
    c.ground(SKY, 220)
    mist(c, [(-30, 120, 170, 24), (-30, 70, 192, 20)], 'gold')
    spike(c, [(170, 430), (176, 260), (164, 44)], 58, 5, 3)
    leaves(c, [(76, 410, 190, 116, 1), (262, 404, -14, 120, 1), (92, 496, 168, 108, 0), (262, 500, 24, 116, 2), (172, 414, 94, 140, 0)])
    return c


def plain2():
    c = Card(1209)
    c.ground(SKY, 220)
    mist(c, [(-30, 120, 170, 24), (-30, 70, 192, 20)], 'gold')
    spike(c, [(90, 470), (128, 270), (142, 44)], 54, 5, 3)
    spike(c, [(150, 600), (232, 400), (264, 210)], 46, 3, 3)
    leaves(c, [(34, 330, 230, 100, 1), (20, 420, 160, 100, 2), (180, 470, 6, 120, 1), (76, 410, 96, 136, 0)])
    return c


def plain3():
    c = Card(1213)
    c.ground(SKY, 220)
    c.path('M6 60H324V534H6Z', c.lin([(0, ('#F3D58A', 0)), (.3, '#F3D58A'), (1, '#EFC765')], 0, 60, 0, 534))
    mist(c, [(-30, 120, 170, 24), (-30, 70, 192, 20)], 'washi')
    spike(c, [(130, 440), (136, 270), (150, 44)], 56, 5, 3)
    leaves(c, [(270, 370, -40, 104, 2), (60, 420, 200, 116, 1), (262, 440, 4, 120, 1), (104, 480, 150, 116, 0), (196, 420, 80, 136, 0)])
    return c


def phoenix_card():
    c = Card(1231, bright=True)
    c.sky([(0, '#14192B'), (.34, '#3E3A66'), (.64, '#8873AE'), (1, '#F3D58A')], 480)
    c.grain('#0D1120', .22)
    with c.moved((16, 46), 0, .90):
        phoenix(c)
    leaves(c, [(56, 490, 176, 120, 1), (270, 486, 0, 126, 1), (164, 476, 88, 130, 0)])
    return c


CARDS = plain1, plain2, plain3, phoenix_card
