"""Chrysanthemum and sake cup."""
from card import *
from figures.cup import cup
from mist import mist
from plants.kiku import kiku, kleaf
from ribbon import BLUE, cord, ribbon


def cup_card():
    c = Card(51)
    g = c.r
    c.ground('#8873AE', 210)
    mist(c, [(110, 370, 296, 26), (-30, 190, 322, 22)], '#F3D58A')
    DK, MD = '#24493B', '#2F5B47'

    def leaves(L):
        for i, (p, d, l, s) in enumerate(L):
            kleaf(c, p, d, l, [MD, DK][i % 2], '#6B9440' if i % 2 == 0 else '#4C7D45', s)
    # upper plant
    c.path(brush([(120, 170), (180, 270), (206, 380), (200, 560)], [8, 8, 9, 10]), '#3E6A3C')
    leaves([((160, 92), -48, 114, 1), ((170, 150), -6, 112, -1), ((176, 190), 30, 108, 1), ((70, 190), 118, 112, -1), ((120, 210), 84, 104, 1), ((60, 160), 170, 100, 1), ((60, 110), -140, 110, -1)])
    kiku(c, (102, 140), 104, 8)
    # lower plant
    leaves([((236, 420), -118, 100, 1), ((270, 400), -74, 104, -1), ((200, 470), 172, 100, 1), ((214, 500), 132, 90, -1)])
    kiku(c, (266, 462), 86, 20, cols=('#9E2B34', '#BC3A2F', '#D25A3F', '#E88E6C'), line='#561820', center='#F3D58A')
    cup(c, 132, 382, 100, 52, -7)
    return c


CARDS = None, None, None, cup_card
