"""Pampas, geese and moon."""
from card import *
from figures.goose import goose
from mist import mist
from plants.pampas import FAR, crest, hill, plume, susuki

SKY = '#C8402B'


def plain1():
    c = Card(801)
    c.ground(SKY, 220)
    mist(c, [(140, 370, 208, 24), (70, 370, 230, 20)], 'pgold')
    hill(c, [(-12, 420), (90, 380), (180, 322), (262, 290), (342, 300)], 3, 54, 30, 40, FAR)
    hill(c, [(-12, 356), (60, 330), (140, 334), (240, 388), (342, 452)], 4, 66)
    return c


def plain2():
    c = Card(809)
    c.ground(SKY, 220)
    mist(c, [(140, 370, 208, 24), (70, 370, 230, 20)], 'pgold')
    for stalk, length in (([(150, 470), (140, 350), (150, 220), (204, 128)], 96), ([(226, 420), (222, 320), (236, 220), (286, 170)], 84),
                          ([(90, 500), (76, 400), (84, 300), (130, 238)], 84), ([(280, 380), (282, 330), (290, 290), (318, 262)], 66)):
        plume(c, stalk, L=length, side=1, w=5.6, n=14)
    hill(c, [(-12, 508), (70, 470), (160, 410), (250, 350), (342, 318)], 4, 66)
    return c


def geese_card():
    c = Card(821)
    c.ground(SKY, 320)
    mist(c, [(-30, 170, 290, 26), (-30, 110, 314, 22)], 'pgold')
    hill(c, [(-12, 430), (70, 396), (170, 388), (260, 410), (342, 450)], 3, 62)
    for x, y, turn, size, pose in ((236, 104, 8, .60, 'up'), (186, 206, 12, .68, 'spread'), (124, 330, 6, .76, 'up')):
        with c.moved((x, y), turn, size):
            goose(c, pose)
    return c


def moon_card():
    c = Card(31, bright=True)
    c.sky([(0, '#6F1A29'), (.35, '#A32C30'), (.8, '#C8402B'), (1, '#D9633A')], 390)
    c.grain('#6E1724', .3)
    M = (172, 188)
    c.circle(M, 116, c.lin([(0, '#FFFBEF'), (.6, '#F8F0DD'), (1, '#F3DFAE')], 0, 72, 0, 304), wob=.0022)
    outline = [(-8, 420, 'c'), (46, 376), (116, 346), (186, 340), (258, 360), (338, 412, 'c'), (338, 545, 'c'), (-8, 545, 'c')]
    hy = crest(outline[:6])
    # pampas heads against the moon
    plume(c, [(66, 430), (54, 330), (60, 230), (100, 150)], L=84, side=1, w=5.2)
    plume(c, [(112, 430), (116, 350), (140, 270), (190, 224)], L=76, side=1, w=5)
    plume(c, [(40, 430), (20, 350), (16, 290), (34, 236)], L=66, side=1, w=4.8)
    plume(c, [(250, 430), (252, 370), (256, 310), (272, 270)], L=62, side=1, w=4.6)
    # leaves on the crest, moonlit edge
    for i in range(12):
        x = -6 + i * 31 + c.r.uniform(-5, 5)
        susuki(c, (x, hy(x) + 14), 62 * c.r.uniform(.85, 1.2), '#1C2B27', n=6, spread=64, w=5.5, droop=80)
    c.path(smooth(outline), c.lin([(0, '#22362F'), (1, '#14231F')], 0, 340, 0, 500))
    cols = ['#4F7048', '#3B6349', '#2B4F40', '#27473B']
    for row, (dy, R) in enumerate([(40, 62), (88, 66), (140, 70), (196, 72)]):
        m = 5 if row % 2 else 6
        for i in range(m):
            x = (i + .5) * 330 / m + c.r.uniform(-6, 6)
            susuki(c, (x, hy(x) + dy + 8), R, cols[row], n=8, spread=92, w=6.2, droop=78)
    return c


CARDS = plain1, plain2, geese_card, moon_card
