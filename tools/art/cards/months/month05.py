"""Iris and plank bridge."""
from card import *
from figures.bridge import bridge, ripple, water
from mist import mist
from plants.iris import BLUE, VIOLET, iris, iris_bud, stem, swords
from ribbon import cord, ribbon

SKY = '#6F9E8E'


def fan(c, x, y, n=5, length=200, spread=44, width=24):
    """sword leaves from one foot, the outer ones shorter and bowed"""
    blades = []
    for i in sorted(range(n), key=lambda i: -abs(i - (n - 1) / 2)):
        u = i / (n - 1) * 2 - 1
        blades.append((x + u * width * .9, y, -90 + u * spread / 2 + c.r.uniform(-3, 3), length * (1 - .24 * abs(u)) * c.r.uniform(.9, 1.08),
                       width * c.r.uniform(.9, 1.1), u * 26))
    swords(c, blades)


def plain1():
    c = Card(501)
    c.ground(SKY, 220)
    mist(c, [(-30, 190, 236, 24), (-30, 120, 258, 20)], 'gold')
    fan(c, 40, 560, 5, 260)
    fan(c, 180, 570, 6, 280, 50)
    fan(c, 300, 560, 5, 250)
    stem(c, [(72, 560), (78, 440), (74, 322)])
    stem(c, [(176, 560), (168, 380), (172, 190)])
    stem(c, [(262, 560), (266, 440), (262, 352)])
    iris(c, (172, 160), 60, VIOLET)
    iris(c, (74, 296), 56, BLUE, -6)
    iris(c, (264, 330), 58, BLUE, 5)
    fan(c, 120, 590, 5, 200)
    fan(c, 236, 600, 5, 190)
    return c


def plain2():
    c = Card(509)
    c.ground(SKY, 220)
    mist(c, [(-30, 190, 236, 24), (-30, 120, 258, 20)], 'gold')
    water(c, 424, [(70, 462, 90), (250, 450, 80), (170, 500, 110), (290, 508, 70)])
    fan(c, 96, 540, 6, 330, 50, 26)
    fan(c, 250, 556, 5, 300, 50)
    stem(c, [(110, 530), (116, 360), (108, 180)])
    stem(c, [(236, 590), (240, 400), (230, 310)])
    stem(c, [(178, 590), (190, 360), (198, 220)], 7)
    iris_bud(c, (198, 214), -84, 72, VIOLET)
    iris(c, (108, 160), 66, BLUE, -5)
    iris(c, (236, 300), 58, VIOLET, 8)
    fan(c, 150, 556, 5, 200, 60)
    return c


def ribbon_card():
    c = Card(521)
    c.ground(SKY, 270)
    mist(c, [(-30, 150, 150, 24), (-30, 96, 172, 22)], 'gold')
    fan(c, 250, 560, 6, 420, 30, 28)
    fan(c, 60, 560, 5, 300, 44)
    stem(c, [(268, 560), (262, 400), (272, 190)])
    stem(c, [(70, 560), (66, 460), (74, 340)])
    stem(c, [(190, 560), (196, 300), (186, 86)], 9)
    iris_bud(c, (186, 88), -92, 60, VIOLET)
    iris(c, (272, 172), 58, BLUE, 4)
    ribbon(c, [(174, 122), (180, 200), (172, 290), (160, 380), (164, 474)])
    cord(c, (174, 133), (188, 88))
    iris(c, (74, 316), 58, VIOLET, -8)
    fan(c, 120, 580, 5, 170, 60)
    fan(c, 286, 590, 5, 220, 50)
    fan(c, 204, 600, 4, 160, 50)
    return c


def bridge_card():
    c = Card(531)
    c.ground(SKY, 320)
    mist(c, [(-30, 130, 96, 26), (-30, 196, 120, 22)], 'gold')
    water(c, 226, [(60, 380, 90), (280, 300, 80), (290, 470, 90), (50, 470, 70), (170, 504, 100)])
    fan(c, 270, 300, 5, 190, 50, 20)
    stem(c, [(262, 300), (266, 200), (258, 130)], 7)
    stem(c, [(300, 300), (304, 240), (306, 200)], 7)
    iris(c, (256, 112), 50, VIOLET, -4)
    iris(c, (310, 196), 42, BLUE, 8)
    ripple(c, 274, 300, 92)
    bridge(c, [(-50, 206), (212, 256), (84, 366), (390, 428)], 66)
    fan(c, 54, 570, 6, 190, 60, 24)
    stem(c, [(64, 560), (68, 520), (62, 470)])
    fan(c, 262, 590, 5, 150, 66, 22)
    stem(c, [(236, 560), (232, 510), (238, 478)], 7)
    iris_bud(c, (238, 478), -84, 56, VIOLET)
    iris(c, (62, 430), 54, BLUE, -6)
    fan(c, 120, 604, 4, 150, 50)
    return c


CARDS = plain1, plain2, ribbon_card, bridge_card
