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
        [(340, 590), (334, 330), (262, 140), (96, 116)],
        [(318, 590), (296, 400), (214, 244), (64, 232)],
        [(290, 600), (256, 470), (170, 362), (48, 376)],
        [(262, 610), (232, 540), (170, 484), (92, 506)]], leaf=50, gap=47)
    return c


def plain2():
    c = Card(709)
    c.ground(SKY, 220)
    mist(c, [(-30, 110, 300, 24), (-30, 160, 322, 20)], 'crim')
    sprays(c, [
        [(350, 500), (316, 330), (222, 214), (84, 226)],
        [(10, 600), (8, 330), (80, 150), (250, 104)],
        [(34, 600), (54, 430), (140, 310), (286, 316)],
        [(66, 610), (100, 530), (176, 470), (280, 500)]], leaf=50, gap=47)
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
