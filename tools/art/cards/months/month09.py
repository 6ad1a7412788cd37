"""Chrysanthemum and sake cup."""
from card import *
from figures.cup import cup
from mist import mist
from plants.kiku import kiku, kleaf
from ribbon import BLUE, cord, ribbon

SKY = '#8873AE'
RED = dict(cols=('#9E2B34', '#BC3A2F', '#D25A3F', '#E88E6C'), line='#561820', center='#F3D58A')
WHITE = dict(cols=('#CFC6DA', '#E8E2EC', '#F8F5F6', '#FFFFFF'), line='#5E4C6E', center='#E0A52C')


def leaves(c, places, stalk=.09):
    """each (where it leaves the stem, direction, length, side); stalk is the free part in shares of the length"""
    for i, (p, deg, length, side) in enumerate(places):
        kleaf(c, pol(p, length * stalk, deg), deg, length, ('#2F5B47', '#24493B')[i % 2], ('#6B9440', '#4C7D45')[i % 2], side)


def stem(c, pts, width):
    c.path(brush(pts, [width] * len(pts)), '#3E6A3C')


def plain1():
    c = Card(901)
    c.ground(SKY, 220)
    mist(c, [(-30, 120, 420, 24), (-30, 180, 442, 20)], 'pgold')
    leaves(c, [((178, 330), 18, 118, 1), ((178, 350), 160, 116, -1), ((180, 400), -14, 120, -1), ((176, 430), 196, 112, 1), ((176, 470), 34, 116, 1),
               ((172, 500), 150, 100, -1)])
    leaves(c, [((120, 250), 140, 96, 1), ((230, 250), 42, 100, -1), ((90, 160), 190, 92, 1), ((250, 140), -26, 92, 1)])
    stem(c, [(176, 200), (182, 360), (170, 560)], 10)
    kiku(c, (170, 190), 112, 4)
    return c


def plain2():
    c = Card(907)
    c.ground(SKY, 220)
    mist(c, [(-30, 120, 420, 24), (-30, 180, 442, 20)], 'pgold')
    leaves(c, [((60, 380), -100, 96, 1), ((90, 350), 20, 96, -1), ((120, 470), -70, 100, 1), ((120, 476), 76, 104, -1), ((50, 490), 60, 96, 1),
               ((190, 440), 100, 92, 1),
               ((130, 130), -60, 84, 1), ((70, 250), 130, 96, -1)])
    stem(c, [(-10, 420), (90, 360), (130, 250)], 9)
    stem(c, [(-10, 500), (120, 470), (226, 400)], 9)
    kiku(c, (112, 208), 92, 14)
    leaves(c, [((262, 330), -70, 92, -1), ((290, 440), 60, 84, 1)])
    kiku(c, (246, 398), 96, 2, **WHITE)
    return c


def ribbon_card():
    c = Card(911)
    c.ground(SKY, 270)
    mist(c, [(170, 370, 340, 24), (226, 370, 362, 22)], 'pgold')
    leaves(c, [((110, 92), 96, 96, 1), ((250, 84), 60, 96, -1), ((200, 80), -50, 70, 1), ((290, 110), 110, 90, 1)])
    stem(c, [(-10, 150), (100, 90), (230, 78), (352, 130)], 9)
    kiku(c, (52, 110), 84, 10)
    ribbon(c, [(206, 96), (214, 180), (208, 270), (196, 360), (198, 450)], colours=BLUE)
    cord(c, (206, 107), (204, 70), '#0F1A30')
    leaves(c, [((150, 480), -130, 100, 1), ((60, 420), -110, 90, -1), ((160, 520), -20, 96, 1), ((240, 540), -40, 100, -1), ((300, 540), -80, 90, 1)])
    kiku(c, (84, 486), 92, 5, **WHITE)
    return c


def cup_card():
    c = Card(51)
    c.ground(SKY, 320)
    mist(c, [(110, 370, 296, 26), (-30, 190, 322, 22)], '#F3D58A')
    # upper plant
    c.path(brush([(120, 170), (180, 270), (206, 380), (200, 560)], [8, 8, 9, 10]), '#3E6A3C')
    leaves(c, [((160, 92), -48, 114, 1), ((170, 150), -6, 112, -1), ((176, 190), 30, 108, 1), ((70, 190), 118, 112, -1), ((120, 210), 84, 104, 1),
               ((60, 160), 170, 100, 1), ((60, 110), -140, 110, -1)], stalk=0)
    kiku(c, (102, 140), 104, 8)
    # lower plant
    leaves(c, [((236, 420), -118, 100, 1), ((270, 400), -74, 104, -1), ((200, 470), 172, 100, 1), ((214, 500), 132, 90, -1)], stalk=0)
    kiku(c, (266, 462), 86, 20, **RED)
    cup(c, 132, 382, 100, 52, -7)
    return c


CARDS = plain1, plain2, ribbon_card, cup_card
