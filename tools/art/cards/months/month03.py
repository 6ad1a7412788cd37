"""Cherry and curtain."""
from card import *
from figures.curtain import curtain, rope
from mist import mist
from plants.cherry import DEEP, PALE, PINK, bark, buds, cherry, cloud, leaf
from ribbon import cord, ribbon

SKY = '#3D8AC6'


def petals(c, places):
    """single petals on the wind"""
    for x, y, deg in places:
        c.path(blade((x, y), deg, 15, 12, 2, base=.2), '#F2BFC6', '#B9596F', 1.4)


def plain1():
    c = Card(301)
    c.ground(SKY, 560)
    mist(c, [(-30, 170, 384, 24), (-30, 108, 406, 20)], 'crim')
    bark(c, [(206, 310), (264, 250), (330, 238)], [30, 20, 14])
    bark(c, [(190, 340), (120, 284), (60, 268)], [26, 18, 9])
    bark(c, [(236, 575), (222, 480), (196, 390), (202, 300), (178, 214), (150, 150)], [86, 70, 58, 44, 30, 14])
    cloud(c, 160, 172, 250, 4)
    cloud(c, 286, 264, 160, 3)
    cloud(c, 56, 302, 170, 3)
    petals(c, [(96, 340, 30), (70, 468, -20), (132, 440, 80), (282, 330, 140), (296, 428, 20)])
    return c


def plain2():
    """sprays that hang down like rain"""
    c = Card(307)
    c.ground(SKY, 560)
    mist(c, [(-30, 170, 384, 24), (-30, 108, 406, 20)], 'crim')
    bark(c, [(352, 30), (280, 74), (200, 66), (110, 84), (-20, 70)], [44, 34, 24, 18, 10], 1)
    for pts in ([(56, 76), (52, 180), (70, 270), (62, 360)], [(150, 78), (146, 200), (166, 330), (160, 440)],
                [(246, 76), (254, 170), (240, 260), (252, 330)], [(306, 60), (308, 140), (298, 206)]):
        spray(c, pts)
    cloud(c, 108, 98, 120, 2, leaves=0)
    cloud(c, 270, 96, 130, 2, leaves=0)
    return c


def spray(c, pts, width=8):
    """a hanging twig, full of flowers"""
    c.path(brush(pts, [width, width * .7, 3], n=20, ends='cc'), '#5B3A35', '#2B1716', 1.4)
    s = sample(pts, 100)
    n = round(sum(ln(sub(a, b)) for a, b in zip(s, s[1:])) / 30)
    for i in range(n):
        if i % 5 == 2:
            leaf(c, s[int(12 + 88 * i / (n - 1))], 90 + (50 if i % 2 else -50), 34)
    buds(c, s[100], 90, 3, 22)
    for i in range(n):
        p = s[int(12 + 80 * i / (n - 1))]
        cherry(c, (p[0] + (13 if i % 2 else -13), p[1] + c.r.uniform(-5, 5)), 23 - 3 * i / n, tone=(PALE, PINK, DEEP)[i * 2 % 3])


def ribbon_card():
    c = Card(311)
    c.ground(SKY, 560)
    mist(c, [(170, 370, 250, 24), (236, 370, 272, 22)], 'crim')
    bark(c, [(-20, 200), (40, 130), (130, 92), (220, 96), (352, 60)], [52, 38, 28, 20, 10])
    cloud(c, 66, 120, 190, 3)
    cloud(c, 280, 112, 150, 3)
    ribbon(c, [(186, 110), (196, 190), (190, 280), (178, 370), (184, 466)], 'みよしの', size=66, top=40, step=76)
    cord(c, (186, 121), (184, 78))
    cherry(c, (150, 92), 23, tone=PALE)
    cherry(c, (214, 90), 22, tone=PINK)
    cloud(c, 282, 508, 170, 3)
    cloud(c, 62, 560, 230, 4)
    petals(c, [(66, 210, 20), (94, 300, 70), (50, 372, -30), (288, 196, 110), (272, 350, 40)])
    return c


def curtain_card():
    c = Card(331, bright=True)
    c.sky([(0, '#7C9FBA'), (.3, '#8FAFC6'), (.75, '#F2BFC6'), (1, '#FBE3DC')], 340)
    c.grain('#5F83A0', .24)
    bark(c, [(352, 300), (300, 220), (240, 160), (150, 110), (40, 96)], [70, 54, 38, 24, 10], 1)
    bark(c, [(262, 180), (276, 120), (262, 60)], [24, 18, 10], 1)
    cloud(c, 250, 92, 200, 3)
    cloud(c, 92, 118, 220, 4)
    cloud(c, 292, 192, 130, 3)
    c.path(smooth([(-5, 452, 'c'), (170, 446), (335, 452, 'c'), (335, 545, 'c'), (-5, 545, 'c')]), '#6B9440')
    c.path(smooth([(-5, 506, 'c'), (170, 512), (335, 504, 'c'), (335, 545, 'c'), (-5, 545, 'c')]), '#2F5B47')
    curtain(c)
    rope(c)
    petals(c, [(60, 190, 30), (140, 214, 80), (40, 246, -20), (196, 238, 120)])
    return c


CARDS = plain1, plain2, ribbon_card, curtain_card
