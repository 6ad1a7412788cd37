"""The stag that looks back under the maple."""
from card import *

LINE = 'sumi'
COAT = '#B5713A'
SHADE = '#8E5329'
LIGHT = '#D59A5C'
PALE = '#F6E6CB'


def leg(pts, widths):
    return brush(pts, widths, n=len(pts) * 5, ends='rc')


def hoof(c, pts, w):
    a, b = pts[-2], pts[-1]
    q = local(b, math.degrees(math.atan2(b[1] - a[1], b[0] - a[0])))
    c.path(smooth([q(-3, -w * .62) + ('c',), q(10, -w * .95) + ('c',), q(12, 0), q(10, w * .9) + ('c',), q(-3, w * .62) + ('c',)]), '#2B2027', LINE,
           1.6)


def antler(c, p, flip, fill):
    """one antler with four points; flip mirrors it"""
    q = lambda x, y: (p[0] + x * flip, p[1] + y)
    beam = [q(0, 2), q(10, -24), q(26, -48), q(30, -78), q(20, -106)]
    c.path(brush([q(5, -14), q(-6, -30), q(-18, -38)], [6.4, 5, 1], n=10, ends='cp'), fill, LINE, 2)
    c.path(brush([q(24, -46), q(42, -58), q(52, -76)], [6, 5, 1], n=10, ends='cp'), fill, LINE, 2)
    c.path(brush([q(30, -74), q(44, -90), q(46, -106)], [5, 4, 1], n=10, ends='cp'), fill, LINE, 2)
    c.path(brush(beam, [9.4, 8.2, 7, 5.6, 1], n=20, ends='cp'), fill, LINE, 2)
    c.path(brush([q(1, -4), q(9, -26), q(22, -48)], [1, 2.4, .6], n=10, ends='pp'), '#F3D58A')


@grouped('stag')
def stag(c):
    """stands to the right and turns its head to the left; the origin lies in the middle of the trunk"""
    g = c.r
    for pts, widths in (([(40, 20), (38, 62), (37, 100), (34, 152)], [30, 15, 10, 8]), ([(-50, 14), (-38, 52), (-56, 96), (-48, 152)], [44, 25, 11, 8])):
        c.path(leg(pts, widths), SHADE, LINE, 2.4)
        hoof(c, pts, 8)
    # tail
    c.path(smooth([(-88, -24, 'c'), (-104, -22), (-110, -2), (-102, 14, 'c'), (-92, 2), (-84, -8, 'c')]), PALE, LINE, 2.2)
    trunk = [(-30, -36), (-60, -36), (-84, -24), (-94, 0), (-88, 26), (-66, 38), (-30, 36), (10, 40), (44, 38), (72, 24), (84, -2), (84, -34),
             (78, -70), (74, -100), (66, -124),
             (46, -140, 'c'), (26, -128), (32, -104), (34, -80), (24, -54), (4, -40)]
    shape = smooth(trunk)
    # the near legs grow out of the trunk: one outline runs round all of it
    fore, hind = [(62, 4), (65, 54), (62, 100), (63, 156)], [(-66, 2), (-62, 44), (-84, 96), (-76, 156)]
    limbs = [leg(fore, [40, 20, 12, 9]), leg(hind, [54, 36, 13, 9])]
    c.group([shape] + limbs, COAT, LINE, 5)
    c.path(shape, COAT)
    with c.clipped(shape):
        c.path(smooth([(-100, 26, 'c'), (-60, 22), (-10, 24), (40, 22), (70, 4), (78, -40), (72, -90), (100, -100, 'c'), (110, 60, 'c'),
                       (-100, 60, 'c')]), SHADE)
        c.path(smooth([(-70, 44, 'c'), (-40, 30), (10, 32), (50, 30), (30, 60)]), PALE)
        c.path(smooth([(-100, -10, 'c'), (-86, -6), (-80, 10), (-84, 30), (-110, 40)]), PALE)
        # lit neck and back
        c.path(brush([(36, -116), (42, -84), (30, -52), (0, -34), (-50, -31), (-80, -20)], [3, 10, 11, 8, 7, 1], n=30, ends='pp'), LIGHT)
        # ruff: rows of cuts down the throat
        d = ''
        for y in range(-108, 4, 13):
            for k in range(3):
                x = 74 - k * 11 + (y + 108) * .05
                d += blade((x + g.uniform(-2, 2), y + k * 5), 100 + k * 8 + g.uniform(-6, 6), 17, 5, 2, base=.4)
        c.path(d, '#6B3B1E')
    # spots in two rows along the back, loose below
    d = ''
    for x, y, r in ((16, -24, 5), (-4, -20, 5.6), (-24, -21, 5), (-44, -20, 5.6), (28, -6, 4.6), (8, -4, 5.4), (-14, -3, 5),
                    (-34, -4, 5.8), 
                    (18, 12, 4.6), (-4, 13, 5), (-26, 13, 4.6), (44, -30, 4.4), (46, -54, 3.8)):
        d += smooth([add((x, y), (r * 1.12 * math.cos(a * math.pi / 3) * g.uniform(.9, 1.1), r * .86 * math.sin(a * math.pi / 3))) for a in range(6)])
    c.path(d, '#FFFDF6')
    c.group(limbs, COAT)
    for pts in (fore, hind):
        hoof(c, pts, 9)
    # where shoulder and haunch swell over the belly, and the light along the legs
    c.path(brush([(46, -10), (42, 10), (48, 32), (56, 50)], [.6, 3.4, 3, .8], n=12, ends='pp') +
           brush([(-48, -16), (-36, 6), (-38, 30), (-52, 52)], [.6, 3.6, 3.2, .8], n=12, ends='pp'), LINE)
    c.path(brush([(-86, 8), (-80, 46), (-90, 92), (-80, 140)], [1, 6, 3, 1], n=16, ends='pp') + brush([(58, 24), (59, 60), (58, 100), (60, 140)], [1, 4, 3, 1], n=16, ends='pp'), LIGHT)
    c.path(''.join(smooth([pol((x, y), r, t) for t in range(0, 360, 60)]) for x, y, r in ((-66, -8, 4.8), (-58, 12, 5), (-74, 16, 4.4), (-62, 32, 4.2))), '#FFFDF6')
    # head, turned back
    antler(c, (58, -148), 1, '#A37A52')
    c.path(smooth([(60, -142, 'c'), (78, -152), (96, -150, 'c'), (86, -136), (64, -130, 'c')]), SHADE, LINE, 2.2)
    head = [(66, -138), (56, -154), (38, -156), (20, -144), (0, -132), (-18, -126), (-24, -116), (-18, -107), (2, -107), (24, -108), (46, -110),
            (62, -120)]
    c.path(smooth(head), COAT, LINE, 2.6)
    with c.clipped(smooth(head)):
        c.path(smooth([(-30, -112, 'c'), (-8, -114), (16, -118), (40, -114), (60, -112, 'c'), (60, -96), (-30, -96)]), PALE)
        c.path(smooth([(-30, -128, 'c'), (-15, -128), (-12, -118), (-18, -110), (-32, -110, 'c')]), '#3B2620')
        c.path(brush([(52, -150), (26, -143), (-4, -129)], [1, 7, 1], ends='pp'), LIGHT)
    antler(c, (42, -152), -.86, '#B98455')
    c.path(smooth([(52, -146, 'c'), (60, -164), (80, -174, 'c'), (78, -154), (62, -138, 'c')]), COAT, LINE, 2.4)
    c.path(smooth([(58, -147, 'c'), (64, -160), (74, -167, 'c'), (73, -154), (63, -143, 'c')]), PALE)
    c.path(smooth([(16, -134), (24, -139), (33, -134), (24, -129)]), LINE)
    c.circle((22, -135.5), 1.6, '#FFFDF6')
    c.path(brush([(12, -138), (24, -144), (36, -138)], [1, 2.6, 1], ends='pp'), '#5A3319')
    c.path(brush([(-18, -112), (-8, -114), (4, -113)], [.6, 2, .5], ends='pp'), LINE)
