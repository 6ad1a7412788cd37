"""Willow, rain man, swallow and lightning."""
import random

from card import *
from figures.rain_man import frog, man, umbrella
from figures.storm import cloud, tomoe
from figures.swallow import swallow
from mist import mist
from plants.pampas import susuki
from plants.willow import willow
from ribbon import cord, ribbon

SKY = '#42648C'


def shoots(c, lines, size=34, **options):
    for pts in lines:
        willow(c, pts, L=size, w=size * .27, gap=size * .36, **options)


def bough(c, pts, widths):
    """the branch from which the shoots hang"""
    c.path(brush(pts, widths, n=16, wob=.05, rng=c.r), '#5E4A32', '#2B2416', 2)
    c.path(brush([add(p, (0, -w * .22)) for p, w in zip(pts, widths)], [1, 5, 4, 1], n=16, ends='pp'), '#8A7048')


def lightning_card():
    c = Card(61)
    g = c.r
    c.sky([(0, '#54152A'), (.4, '#962832'), (.85, '#C8402B'), (1, '#D9633A')], 500)
    c.grain('#4E1020', .28)
    c.path('M6 6H324V534H6Z', c.rad([(0, ('#F3D58A', .75)), (.5, ('#E0A52C', .28)), (1, ('#E0A52C', 0))], (146, 330), 190))
    W = dict(cols=('#3C6E4A', '#6B9440', '#A7B55A'), stem='#26382A')
    for pts in ([(292, 60), (308, 170), (300, 300), (252, 396)], [(322, 80), (330, 230), (316, 370), (266, 470)],
                [(274, 50), (292, 150), (290, 230), (262, 300)], [(34, 80), (52, 190), (36, 290), (-8, 346)],
                [(66, 80), (88, 180), (76, 250), (38, 306)], [(6, 100), (16, 210), (4, 300), (-20, 340)]):
        willow(c, pts, L=40, w=11, gap=13, **W)
    # bank
    c.path(smooth([(-5, 494, 'c'), (60, 478), (130, 486), (210, 474), (335, 490, 'c'), (335, 545, 'c'), (-5, 545, 'c')]), '#1F3A33')
    for i in range(9):
        susuki(c, (i * 42 + g.uniform(-8, 8), 502), 44, '#1F3A33', n=6, spread=80, w=5, droop=70)
    # the bolt: shards, each wide above and pointed below
    poly = lambda L: 'M' + 'L'.join(pt(p) for p in L) + 'Z'
    bolt = [(258, 150), (170, 290), (232, 276), (126, 404), (178, 390), (58, 532), (100, 430), (58, 436), (146, 312), (104, 320), (222, 160)]
    left = [(222, 160), (240, 155), (138, 304), (192, 292), (92, 420), (142, 408), (58, 532), (100, 430), (58, 436), (146, 312), (104, 320)]
    twig = [[(196, 300), (264, 369), (251, 375), (302, 444), (229, 386), (242, 379), (182, 322)],
            [(66, 434), (84, 436), (48, 474), (56, 478), (14, 520), (38, 480), (30, 478)], [(112, 318), (122, 322), (70, 350), (74, 356), (30, 372),
                (60, 352), (56, 348)]]
    A = poly(bolt) + ''.join(map(poly, twig))
    c.shapes.append('<path d="%s" fill="#4A141C" stroke="#4A141C" stroke-width="5" stroke-linejoin="miter" stroke-miterlimit="3"/>' % A)
    c.group([poly(x) for x in [bolt] + twig], '#E0A52C')
    c.path(poly(left), '#FBEBC0')
    D = (214, 138)
    c.circle(D, 84, 'sumi')
    c.circle(D, 77, '#7A4A2B')
    c.circle(D, 64, '#F6EFDF', 'sumi', 2.5)
    c.path(''.join(smooth([pol(pol(D, 70.5, i * 22.5), 3.4, a) for a in (0, 60, 120, 180, 240, 300)]) for i in range(16)), '#F3D58A')
    tomoe(c, D, 64, -60, 'sumi')
    cloud(c, [(24, 66, 56), (92, 34, 46), (156, 22, 38), (330, 66, 50), (292, 26, 42), (226, 16, 34), (66, 112, 32), (10, 126, 30), (316, 134, 32)],
          '#1A2138', '#9DB2C6')
    for i in range(7):
        susuki(c, (i * 52 + g.uniform(-10, 10), 538), 44, '#2F5B47', n=7, spread=92, w=5, droop=76)
    return c


def ribbon_card():
    c = Card(1113)
    c.ground(SKY, 270)
    mist(c, [(-30, 130, 330, 24), (-30, 80, 352, 22)], 'verm')
    far = dict(cols=('#2F5B47', '#3F6B4A', '#4C7D45'))
    shoots(c, [[(60, -10), (66, 130), (40, 280), (52, 400)], [(140, -10), (146, 180), (120, 330), (130, 470)],
               [(286, -10), (296, 160), (276, 300), (290, 420)]], 30, **far)
    ribbon(c, [(206, 92), (212, 180), (202, 270), (190, 360), (196, 452)])
    bough(c, [(-20, 40), (80, 52), (200, 38), (352, 58)], [26, 22, 18, 14])
    cord(c, (206, 103), (208, 44))
    shoots(c, [[(30, 30), (40, 160), (14, 320), (26, 500)], [(96, 40), (108, 200), (84, 380), (98, 560)],
               [(262, 40), (274, 160), (258, 330), (276, 520)], [(312, 40), (318, 180), (306, 300), (316, 420)],
               [(160, 36), (166, 70), (158, 120)]], 38)
    return c


def swallow_card():
    c = Card(1121)
    c.ground(SKY, 320)
    mist(c, [(150, 370, 410, 26), (206, 370, 434, 22)], 'verm')
    far = dict(cols=('#2F5B47', '#3F6B4A', '#4C7D45'))
    shoots(c, [[(70, -10), (80, 130), (50, 300), (60, 440)], [(200, -10), (214, 130), (190, 260), (204, 400)],
               [(290, -10), (300, 100), (284, 220), (296, 330)]], 30, **far)
    with c.moved((150, 290), -38, 1.06):
        swallow(c)
    shoots(c, [[(22, -10), (34, 150), (10, 330), (22, 520)], [(116, -10), (126, 60), (112, 110), (116, 150)],
               [(312, -10), (324, 160), (300, 340), (314, 520)], [(262, -10), (270, 60), (258, 130)]], 38)
    return c


def rain_card():
    c = Card(41, bright=True)
    c.sky([(0, '#22395B'), (.3, '#42648C'), (.65, '#86A3BC'), (1, '#E4E2D2')], 440)
    c.grain('#1B2E4B', .22)

    def rain(n, col, op, seed, w=1.5):
        r = random.Random(seed)
        d = ''
        for _ in range(n):
            x = r.uniform(-20, 350)
            y = r.uniform(-30, 470)
            L = r.uniform(60, 150)
            d += 'M%s %sL%s %sL%s %sZ' % (f(x), f(y), f(x - L * .16 + w / 2), f(y + L), f(x - L * .16 - w / 2), f(y + L))
        c.path(d, col, op=op)
    rain(70, '#F6EFDF', .55, 3, 2)
    # far willow
    for x0, x1, y1 in ((292, 300, 330), (314, 318, 250), (268, 276, 190)):
        willow(c, [(x0, -10), (x0 + 3, y1 * .4), (x1, y1)], L=24, cols=('#2F5B47', '#3F6B4A', '#4C7D45'))
    # far bank and stream
    c.path(smooth([(-5, 446, 'c'), (60, 438), (140, 446), (240, 434), (335, 442, 'c'), (335, 545, 'c'), (-5, 545, 'c')]), '#A7B55A')
    c.path(smooth([(120, 545, 'c'), (150, 500), (230, 512), (335, 500, 'c'), (335, 545, 'c')]), '#6B9440')
    c.path(smooth([(-5, 462, 'c'), (70, 456), (128, 468), (156, 500), (150, 545, 'c'), (-5, 545, 'c')]), '#2F5B47')
    c.path(smooth([(-5, 468, 'c'), (66, 462), (118, 474), (144, 502), (140, 545, 'c'), (-5, 545, 'c')]),
           c.lin([(0, '#5C7FA3'), (.5, '#2E4C74'), (1, '#22395B')], 0, 462, 0, 528))

    def ring(x, y, r):
        for q, w_ in ((1, 1.8), (.58, 1.6)):
            c.path(smooth([(x + r * q * math.cos(i * math.pi / 6), y + r * q * .30 * math.sin(i * math.pi / 6)) for i in range(12)]), 'none',
                   '#C9D8E0', w_)
    ring(52, 486, 27)
    ring(104, 508, 22)
    ring(28, 516, 18)
    for x, y, R in ((150, 462, 26), (270, 452, 26), (302, 470, 30), (292, 520, 32), (166, 528, 26), (120, 452, 18)):
        susuki(c, (x, y), R, '#4C7D45', n=5, spread=80, w=4.4, droop=60)
    man(c)
    # umbrella
    c.path(brush([(150, 180), (140, 300), (134, 380)], [6, 6, 6]), '#5A3A22')
    umbrella(c, 168, 184, 130, 30, 106, -7)
    # near willow
    for pts in ([(40, -10), (46, 120), (36, 250), (46, 350)], [(12, -10), (20, 100), (12, 200), (18, 290)], [(70, -10), (72, 40), (66, 90)]):
        willow(c, pts, L=28, w=7.5)
    frog(c, 44, 372, .7, 14)
    return c


CARDS = lightning_card, ribbon_card, swallow_card, rain_card
