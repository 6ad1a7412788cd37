"""Wisteria and cuckoo."""
from card import *
from figures.cuckoo import cuckoo
from mist import mist
from plants.wisteria import cone, fern, vine
from ribbon import cord, ribbon

SKY = '#A7B55A'


def leaves(c, places):
    for x, y, deg, length, bend in places:
        fern(c, (x, y), deg, length, bend)


def crescent(p, r, shift, r2):
    """what is left of a disc when another one covers it from one side"""
    q = add(p, shift)
    d = ln(shift)
    a = math.degrees(math.atan2(shift[1], shift[0]))
    half = math.degrees(math.acos((d * d + r * r - r2 * r2) / (2 * d * r)))
    inner = math.degrees(math.acos((d * d + r2 * r2 - r * r) / (2 * d * r2)))
    outside = [pol(p, r, a + half + (360 - 2 * half) * i / 16) for i in range(17)]
    inside = [pol(q, r2, a - inner - (360 - 2 * inner) * i / 16) for i in range(1, 16)]
    return smooth([outside[0] + ('c',)] + outside[1:-1] + [outside[-1] + ('c',)] + inside)


def plain1():
    c = Card(401)
    c.ground(SKY, 220)
    mist(c, [(-30, 120, 420, 24), (-30, 74, 442, 20)], 'verm')
    vine(c, [(-20, 92), (70, 60), (170, 70), (260, 50), (352, 64)], [34, 30, 26, 22, 16])
    leaves(c, [(48, 66, 150, 92, -10), (130, 62, 60, 80, 8), (236, 58, 130, 88, 12), (300, 60, 40, 80, -10), (200, 66, 84, 70, 6)])
    cone(c, [(72, 80), (70, 180), (80, 300)], 62)
    cone(c, [(262, 70), (266, 190), (256, 322)], 62)
    cone(c, [(166, 76), (160, 260), (172, 462)], 74, r=12)
    leaves(c, [(96, 52, 172, 92, -18), (176, 56, 20, 96, 14), (276, 46, 172, 86, -16)])
    return c


def plain2():
    c = Card(409)
    c.ground(SKY, 220)
    mist(c, [(-30, 120, 420, 24), (-30, 74, 442, 20)], 'verm')
    vine(c, [(352, 40), (270, 96), (200, 88), (110, 130), (-20, 118)], [48, 38, 30, 24, 14])
    vine(c, [(310, 70), (296, 160), (352, 230)], [26, 22, 16])
    leaves(c, [(262, 90, 100, 100, 14), (180, 96, 60, 90, -12), (96, 130, 110, 96, 10), (300, 150, 120, 90, 0)])
    cone(c, [(120, 130), (112, 210), (124, 300)], 54, r=10)
    cone(c, [(200, 100), (204, 240), (190, 400)], 68, r=11.5)
    cone(c, [(284, 110), (292, 280), (276, 484)], 76, r=12)
    leaves(c, [(230, 86, 168, 100, -16), (130, 122, 190, 96, 18), (306, 66, 70, 96, 14), (250, 84, 40, 84, 12)])
    return c


def ribbon_card():
    c = Card(419)
    c.ground(SKY, 270)
    mist(c, [(176, 370, 330, 24), (226, 370, 352, 22)], 'verm')
    vine(c, [(-20, 60), (70, 86), (150, 62), (240, 84), (352, 48)], [26, 30, 26, 24, 18], 1)
    leaves(c, [(228, 84, 130, 90, 12), (290, 70, 60, 90, 8), (60, 84, 110, 100, -8)])
    cone(c, [(214, 84), (220, 200), (210, 300)], 58, r=11)
    cone(c, [(282, 70), (288, 230), (276, 410)], 70, r=12)
    cone(c, [(34, 74), (28, 190), (38, 330)], 56, r=11)
    ribbon(c, [(118, 100), (124, 190), (116, 280), (108, 370), (118, 456)])
    cord(c, (118, 111), (120, 64))
    leaves(c, [(176, 66, 16, 96, 16), (76, 78, 168, 92, -18), (270, 72, 190, 70, 10)])
    leaves(c, [(340, 470, 158, 120, -16), (330, 540, 196, 130, 14), (250, 560, 206, 120, 10), (-14, 540, -24, 110, -14)])
    return c


def cuckoo_card():
    c = Card(431)
    c.ground(SKY, 320)
    c.path(crescent((150, 176), 112, (34, -30), 96), 'verm')
    mist(c, [(150, 370, 436, 26), (206, 370, 460, 22)], 'verm')
    vine(c, [(352, 96), (280, 40), (200, 20), (120, -10)], [36, 28, 22, 16], 1)
    leaves(c, [(262, 36, 140, 80, -6), (310, 66, 120, 80, 8)])
    cone(c, [(300, 60), (306, 130), (298, 216)], 54, r=11)
    cone(c, [(240, 34), (244, 80), (238, 140)], 48, r=10.5)
    leaves(c, [(280, 44, 40, 84, 10), (216, 26, 176, 84, -14)])
    with c.moved((170, 346), -12, .96):
        cuckoo(c)
    leaves(c, [(-6, 470, -20, 110, 14), (20, 530, -40, 110, 16), (96, 548, -60, 96, 14)])
    return c


CARDS = plain1, plain2, ribbon_card, cuckoo_card
