"""Peony and butterflies."""
from card import *
from figures.butterfly import BLUE as BLUE_WING, GOLD, butterfly
from mist import mist
from plants.peony import CRIMSON, ROSE, bud, half_open, leaf, peony, stem
from ribbon import BLUE, cord, ribbon

SKY = '#78C4B8'


def leaves(c, places):
    for x, y, deg, length in places:
        leaf(c, (x, y), deg, length)


def plain1():
    c = Card(601)
    c.ground(SKY, 220)
    mist(c, [(170, 370, 96, 24), (226, 370, 118, 20)], 'pgold')
    leaves(c, [(170, 420, 160, 130), (172, 400, 20, 120), (172, 470, -160, 120), (172, 490, 30, 130), (172, 520, 130, 110)])
    stem(c, [(176, 570), (168, 440), (180, 300)])
    leaves(c, [(124, 294, 150, 116), (214, 296, 40, 124), (110, 200, -160, 100), (240, 190, -20, 100)])
    peony(c, (170, 230), 104, CRIMSON, 8)
    return c


def plain2():
    c = Card(607)
    c.ground(SKY, 220)
    mist(c, [(170, 370, 96, 24), (226, 370, 118, 20)], 'pgold')
    leaves(c, [(232, 366, 110, 120), (280, 416, 130, 110), (240, 300, 10, 104), (200, 314, 176, 96), (244, 206, 16, 88), (300, 436, 80, 100)])
    stem(c, [(350, 470), (260, 400), (170, 270)])
    stem(c, [(290, 424), (240, 300), (250, 160)], 7)
    bud(c, (250, 158), -86, 26, ROSE)
    half_open(c, (150, 250), -118, 106, CRIMSON)
    return c


def ribbon_card():
    c = Card(611)
    c.ground(SKY, 270)
    mist(c, [(-30, 120, 340, 24), (-30, 176, 362, 22)], 'pgold')
    stem(c, [(352, 190), (260, 110), (180, 70)])
    leaves(c, [(250, 106, 120, 90), (180, 70, 176, 100), (300, 140, 100, 90)])
    peony(c, (292, 92), 76, CRIMSON, 20)
    ribbon(c, [(170, 96), (162, 180), (168, 270), (182, 360), (180, 448)], colours=BLUE)
    cord(c, (170, 107), (178, 66), '#0F1A30')
    leaves(c, [(40, 440, -80, 110), (170, 540, -36, 120), (330, 500, 170, 120), (300, 560, -120, 120), (120, 500, 20, 110)])
    peony(c, (70, 486), 86, ROSE, 5)
    return c


def butterfly_card():
    c = Card(631)
    c.ground(SKY, 320)
    mist(c, [(-30, 150, 300, 26), (-30, 96, 324, 22)], 'pgold')
    leaves(c, [(108, 424, -150, 120), (150, 374, -110, 104), (250, 420, -50, 110), (96, 490, 170, 106), (270, 480, 0, 90)])
    peony(c, (186, 460), 112, CRIMSON, 12)
    with c.moved((148, 196), -34, .98):
        butterfly(c, GOLD)
    with c.moved((250, 318), 28, .46):
        butterfly(c, BLUE_WING, .9)
    return c


CARDS = plain1, plain2, ribbon_card, butterfly_card
