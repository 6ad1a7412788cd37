"""Bush clover and boar."""
from card import *
from figures.boar import boar
from mist import mist
from plants.clover import spray
from ribbon import cord, ribbon

SKY = '#E3AE7C'


def sprays(c, lines, **options):
    for pts in lines:
        spray(c, pts, **options)


def plain1():
    c = Card(701)
    c.ground(SKY, 220)
    mist(c, [(-30, 110, 300, 24), (-30, 160, 322, 20)], 'crim')
    sprays(c, [
        [(344, 590), (340, 310), (250, 118), (78, 128)],
        [(318, 600), (296, 420), (206, 270), (58, 288)],
        [(286, 610), (262, 530), (184, 440), (66, 458)]], leaf=56, gap=58, width=7, flower=1.7, bloom=.5)
    return c


def plain2():
    c = Card(709)
    c.ground(SKY, 220)
    mist(c, [(-30, 110, 300, 24), (-30, 160, 322, 20)], 'crim')
    sprays(c, [
        [(-20, 96), (90, 60), (226, 104), (276, 236)],
        [(-20, 250), (60, 214), (160, 250), (204, 372)],
        [(350, 330), (300, 330), (236, 390), (226, 500)],
        [(-20, 420), (30, 396), (92, 420), (116, 506)]], leaf=54, gap=56, width=7, flower=1.7, bloom=.45)
    return c


def ribbon_card():
    c = Card(719)
    c.ground(SKY, 270)
    mist(c, [(-30, 130, 300, 24), (-30, 190, 322, 22)], 'crim')
    sprays(c, [
        [(-20, 190), (70, 80), (190, 56), (310, 130)],
        [(350, 420), (344, 260), (300, 150), (190, 90)],
        [(-10, 420), (10, 270), (60, 180), (120, 160)]])
    ribbon(c, [(214, 100), (204, 180), (208, 270), (222, 360), (216, 456)])
    cord(c, (214, 111), (208, 62))
    sprays(c, [
        [(20, 590), (30, 470), (80, 396), (150, 384)],
        [(60, 590), (90, 520), (140, 474), (196, 480)],
        [(340, 590), (330, 500), (300, 440), (250, 420)],
        [(250, 600), (240, 550), (210, 520), (160, 540)]], bloom=.5)
    return c


def boar_card():
    """the boar has the middle of the card to itself, or it is lost among the leaves when the card is small"""
    c = Card(731)
    c.ground(SKY, 320)
    mist(c, [(-30, 176, 176, 26), (-30, 116, 200, 22)], 'crim')
    sprays(c, [
        [(352, 300), (346, 190), (262, 96), (92, 84)],
        [(360, 210), (330, 120), (250, 46), (150, 36)]], first=.36)
    with c.moved((166, 300), 5, .97):
        boar(c)
    sprays(c, [
        [(-30, 580), (10, 490), (80, 440), (168, 448)],
        [(356, 590), (318, 500), (250, 452), (166, 480)],
        [(-10, 620), (60, 540), (130, 508), (214, 530)],
        [(130, 610), (190, 540), (250, 520), (318, 556)]], leaf=43, bloom=.5)
    return c


CARDS = plain1, plain2, ribbon_card, boar_card
