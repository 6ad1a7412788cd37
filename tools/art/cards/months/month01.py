"""Pine and crane."""
from card import *
from figures.crane import crane
from mist import mist
from plants.pine import pine_pad
from plants.trunk import trunk
from ribbon import cord, ribbon


def plain1():
    c = Card(11)
    c.ground('#3F7A62', 220)
    mist(c, [(116, 360, 392, 24), (-30, 262, 414, 20)], 'verm')
    trunk(c, [(164, 366), (120, 352), (66, 322)], [22, 18, 9])
    trunk(c, [(209, 262), (250, 250), (290, 228)], [24, 16, 8])
    trunk(c, [(262, 575), (240, 500), (176, 425), (158, 350), (214, 272), (206, 200), (140, 118)], [74, 62, 50, 42, 34, 26, 14])
    pine_pad(c, 126, 138, 236, rows=2, r=50, tones=('top', 'mid'))
    pine_pad(c, 276, 262, 170, rows=2, r=46, tones=('top', 'mid'))
    pine_pad(c, 62, 350, 190, rows=2, r=48, tones=('top', 'mid'))
    return c


def plain2():
    c = Card(13)
    c.ground('#3F7A62', 220)
    mist(c, [(116, 360, 392, 24), (-30, 262, 414, 20)], 'verm')
    trunk(c, [(290, 128), (220, 128), (160, 140)], [26, 18, 9], light=1)
    trunk(c, [(246, 326), (264, 400), (256, 470)], [24, 17, 9], light=1)
    trunk(c, [(352, 40), (296, 96), (262, 170), (286, 250), (250, 330), (176, 376), (110, 400)], [74, 60, 50, 44, 36, 26, 14], light=1)
    pine_pad(c, 116, 146, 230, rows=2, r=50, tones=('top', 'mid'))
    pine_pad(c, 270, 300, 150, rows=2, r=46, tones=('top', 'mid'))
    pine_pad(c, 74, 420, 200, rows=2, r=50, tones=('top', 'mid'))
    pine_pad(c, 236, 516, 190, rows=2, r=50, tones=('top', 'mid'))
    return c


def ribbon_card():
    c = Card(17)
    c.ground('#3F7A62', 270)
    trunk(c, [(350, 158), (290, 112), (226, 84), (150, 72), (60, 84)], [54, 42, 28, 22, 12], light=1)
    pine_pad(c, 70, 92, 190, rows=2, r=50, tones=('top', 'mid'))
    pine_pad(c, 288, 112, 130, rows=2, r=47, tones=('top', 'mid'))
    mist(c, [(96, 360, 296, 24), (222, 360, 318, 22)], 'verm')
    pine_pad(c, 16, 396, 150, rows=2, r=48, tones=('top', 'mid'))
    ribbon(c, [(184, 106), (188, 180), (178, 280), (168, 370), (168, 462)], 'あかよろし')
    cord(c, (184, 117), (184, 66))
    pine_pad(c, 296, 508, 170, rows=2, r=50, tones=('top', 'mid'))
    pine_pad(c, 70, 556, 270, rows=2, r=54, tones=('top', 'mid'))
    return c


def crane_card():
    c = Card(21, bright=True)
    c.sky([(0, '#D9942A'), (.28, '#EBB84A'), (.62, '#F5DB9A'), (1, '#F6EFDF')], 440)
    c.grain('#B97A1E', .28)
    c.circle((210, 142), 90, c.lin([(0, '#B5301F'), (.5, '#C8402B'), (1, '#D95B3A')], 0, 52, 0, 232), wob=.0022)
    crane(c)
    c.path(smooth([(0, 500, 'c'), (80, 496), (170, 512), (250, 486), (335, 482, 'c'), (335, 545, 'c'), (0, 545, 'c')]), '#1D3D33')
    pine_pad(c, 36, 522, 170, rows=2, r=50, tones=('lit', 'mid'), twig=False)
    pine_pad(c, 278, 516, 190, rows=2, r=52, tones=('lit', 'mid'), twig=False)
    pine_pad(c, 150, 566, 250, rows=2, r=52, tones=('top', 'mid'), twig=False)
    return c


CARDS = plain1, plain2, ribbon_card, crane_card
