"""The wild boar that runs through the clover."""
from card import *

LINE = 'sumi'
COAT = ('#4A2E24', '#6B4632', '#8E6242')
PALE = '#C79A6B'


def bristles(rows, length, width, g):
    """short cuts in staggered rows, each row (x0, x1, y at both ends and middle, direction)"""
    d = ''
    for k, (x0, x1, ya, ym, yb, deg) in enumerate(rows):
        n = max(2, round((x1 - x0) / (length * .62)))
        for i in range(n):
            u = (i + (.5 if k % 2 else 0)) / n
            y = ya * (1 - u) ** 2 + 2 * ym * u * (1 - u) + yb * u * u
            d += blade((x0 + (x1 - x0) * u, y + g.uniform(-1.5, 1.5)), deg + g.uniform(-7, 7), length * g.uniform(.8, 1.15), width, 2, base=.3)
    return d


def leg(pts, widths):
    return brush(pts, widths, n=14, ends='rc')


def hoof(c, before, end, width):
    """two toes that close to a point"""
    q = local(end, math.degrees(math.atan2(end[1] - before[1], end[0] - before[0])))
    c.path(smooth([q(-2, -width * .56) + ('c',), q(9, -width * .66), q(18, -width * .22) + ('c',), q(12, 0) + ('c',), q(17, width * .34) + ('c',),
                   q(8, width * .68), q(-2, width * .56) + ('c',)]), '#231A1F', LINE, 1.6)


@grouped('boar')
def boar(c):
    """gallops to the left; the origin lies in the middle of the body"""
    g = c.r
    for pts, widths in (([(-8, 30), (-28, 68), (-62, 88)], [34, 18, 13]), ([(84, 24), (92, 66), (120, 90)], [42, 20, 13])):
        c.path(leg(pts, widths), COAT[0], LINE, 2.4)
        hoof(c, *pts[-2:], widths[-1])
    # mane along the back
    ridge = sample([(-72, -30), (-44, -62), (-8, -80), (40, -72), (90, -48), (114, -16)], 34)
    d = ''
    for i, p in enumerate(ridge[:-3]):
        t = sub(ridge[i + 1], p)
        deg = math.degrees(math.atan2(t[1], t[0])) - 34
        d += blade((p[0], p[1] + 6), deg + g.uniform(-8, 8), (34 - i * .45) * g.uniform(.85, 1.15), 8, 3, base=.5)
    c.path(d, COAT[0], LINE, 1.4)
    # tail
    c.path(brush([(110, -14), (126, -26), (134, -44)], [7, 5, 3.6], n=8), COAT[1], LINE, 2)
    c.path(''.join(blade((134, -40), a, 20, 5, 2) for a in (-118, -88, -60)), COAT[0])
    body = [(-134, 18, 'c'), (-118, 6), (-98, -10), (-78, -28), (-54, -54), (-20, -74), (22, -74), (66, -60), (100, -38), (118, -6), (116, 26),
            (96, 46), (58, 46), (16, 52),
            (-20, 58), (-52, 56), (-76, 52), (-98, 48), (-120, 46), (-134, 42, 'c')]
    shape = smooth(body)
    # the near legs grow out of the body: one outline runs round all of it
    fore, hind = [(-34, 20), (-52, 52), (-84, 70), (-116, 74)], [(88, 10), (104, 42), (118, 62), (138, 76)]
    limbs = [leg(fore, [50, 34, 19, 14]), leg(hind, [62, 42, 23, 14])]
    c.group([shape] + limbs, COAT[1], LINE, 5)
    c.path(shape, COAT[1])
    with c.clipped(shape):
        c.path(smooth([(-150, 60, 'c'), (-110, 42), (-70, 44), (-20, 40), (40, 30), (90, 22), (130, 24, 'c'), (120, 80, 'c'), (-150, 80, 'c')]),
               COAT[0])
        c.path(bristles([(-44, 100, -44, -70, -26, 26), (-52, 108, -28, -52, -10, 22), (-54, 112, -10, -34, 6, 18)], 21, 6.4, g), COAT[2])
        c.path(bristles([(-12, 60, 10, -6, 8, 14), (-6, 54, 26, 14, 24, 10), (0, 50, 42, 30, 38, 8)], 19, 6, g), '#7A4A2B')
        # cheek stripe
        c.path(smooth([(-124, 34, 'c'), (-96, 26), (-70, 20), (-52, 30, 'c'), (-64, 38), (-58, 48, 'c'), (-80, 44), (-100, 42)]), PALE)
    c.group(limbs, COAT[1])
    # where shoulder and haunch swell over the belly
    c.path(brush([(-12, 8), (-10, 28), (-22, 50), (-44, 68)], [.6, 4, 3.4, 1], n=12, ends='pp') +
           brush([(66, -8), (56, 14), (68, 40), (92, 58)], [.6, 4, 3.4, 1], n=12, ends='pp'), LINE)
    c.path(bristles([(-52, -20, 14, 10, 16, 112), (-58, -24, 32, 30, 34, 124), (-72, -40, 50, 52, 52, 144),
                     (74, 108, 2, -4, 4, 62), (76, 110, 20, 16, 22, 58), (90, 116, 40, 38, 44, 50)], 17, 5.4, g), COAT[2])
    hoof(c, *fore[-2:], 14)
    hoof(c, *hind[-2:], 14)
    # ear
    c.path(smooth([(-66, -30, 'c'), (-66, -56), (-50, -78, 'c'), (-38, -54), (-44, -30, 'c')]), COAT[1], LINE, 2.4)
    c.path(smooth([(-60, -34, 'c'), (-59, -52), (-51, -66, 'c'), (-47, -50), (-50, -34, 'c')]), PALE)
    # snout disc, nostrils, mouth and tusks
    c.path(smooth([(-134, 14), (-127, 18), (-125, 31), (-129, 44), (-137, 46), (-143, 31), (-141, 18)]), '#D9917C', LINE, 2.4)
    c.path(smooth([pol((-136, 26), 2.6, x) for x in (0, 90, 180, 270)]) + smooth([pol((-135, 37), 2.6, x) for x in (0, 90, 180, 270)]), LINE)
    c.path(brush([(-126, 42), (-106, 40), (-84, 32)], [2, 3, .6], ends='pp'), LINE)
    c.path(smooth([(-114, 42, 'c'), (-118, 28), (-112, 12, 'c'), (-104, 26), (-100, 40, 'c')]), '#FFFDF6', LINE, 1.8)
    # small calm eye
    c.path(smooth([(-91, -4), (-84, -9), (-76, -4), (-84, 1)]), '#F3D58A', LINE, 1.8)
    c.circle((-84.5, -4), 3, LINE)
    c.path(brush([(-96, -10), (-84, -15), (-70, -8)], [1, 4, 1], ends='pp'), COAT[0])
