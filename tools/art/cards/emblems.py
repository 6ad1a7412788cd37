"""What the discs in the middle of the card backs show; each reads the same either way up."""
from card import *
from figures.butterfly import BLUE, GOLD, butterfly
from plants.kiku import petal
from plants.pine import pine_fan
from plants.wisteria import cone

CENTRE = (165, 270)
EDGE = '#2C1B1F'
CARP = dict(gold=('#E9A93A', '#F8DE9A', '#B9762A', '#C8402B'), red=('#D24A32', '#F2A083', '#8F2328', '#F6EFDF'))


def flower(outer, middle, inner):
    """twelve months: twelve fans round a flower"""

    def draw(c):
        c.group([petal(CENTRE, i * 30, 30, 94, 42) for i in range(12)], outer, EDGE, 3)
        c.group([petal(CENTRE, i * 30, 26, 72, 26) for i in range(12)], middle, EDGE, 2)
        c.group([petal(CENTRE, i * 30 + 15, 10, 46, 19) for i in range(12)], inner, EDGE, 2)
        c.circle(CENTRE, 12, outer, EDGE, 2.4)

    return draw


def twice(draw):
    """the same once more, half a turn on"""

    def both(c):
        draw(c, 0)
        with c.turned(180, CENTRE):
            draw(c, 1)

    return both


def pines(c):
    """a wreath of needles round a plum"""
    for i in range(8):
        pine_fan(c, pol(CENTRE, 38, i * 45), 56, i * 45, 104, 'lit' if i % 2 else 'top', n=7, bud=False)
    c.circle(CENTRE, 40, '#21443A', EDGE, 2.6)
    c.group([smooth([pol(pol(CENTRE, 19, i * 60), 12, a * 60) for a in range(6)]) for i in range(6)], '#F2BFC6', EDGE, 2)
    c.circle(CENTRE, 10, '#C8402B', EDGE, 2)


@twice
def racemes(c, _):
    """wisteria that hangs round the disc"""
    cone(c, [pol(CENTRE, 62, a) for a in (-78, -40, 0, 40, 72)], 62, r=12)
    for turn in (-118, -92, -66):
        c.path(blade(pol(CENTRE, 52, -96), turn - 40, 46, 17, 4), '#7FA04A', EDGE, 2)


@twice
def carps(c, other):
    """two carps that swim after each other: come, come"""
    scale, light, dark, spot = CARP['red' if other else 'gold']
    spine = [pol(CENTRE, r, a) for r, a in ((58, -64), (63, -38), (63, -8), (60, 20), (56, 44), (56, 62))]
    for r, turn, long in ((78, 16, 30), (44, 196, 26)):
        c.path(blade(pol(CENTRE, r, -28), -28 + turn + 50 * (1 if r > 60 else -1), long, 17, 5), light, EDGE, 2)
    tail = pol(CENTRE, 56, 60)
    for turn in (122, 150, 180):
        c.path(blade(tail, turn, 36, 16, -5), light, EDGE, 2)
    body = brush(spine, [28, 46, 48, 38, 22, 10], n=30, ends='rc')
    c.path(body, scale, EDGE, 3)
    with c.clipped(body):
        for k, a, r in ((19, -36, 70), (16, 4, 58), (10, 42, 60)):
            c.circle(pol(CENTRE, r, a), k, spot)
        c.path(brush([pol(CENTRE, 42, a) for a in (-56, -24, 12, 46)], [3, 9, 9, 3], n=20, ends='pp'), light)
        for a in range(-26, 52, 13):
            m = pol(CENTRE, 60, a)
            c.path(smooth([pol(m, 9, a + t) for t in (180, 220, 270, 320, 360)], False), 'none', dark, 1.8)
    for r in (47, 71):
        c.circle(pol(CENTRE, r, -58), 4.4, '#FFFDF6', EDGE, 1.6)
        c.circle(pol(CENTRE, r, -59), 2, EDGE)
    for r in (46, 70):
        c.path(brush([pol(CENTRE, r, -73), pol(CENTRE, r + (r - 58) * 0.5, -80), pol(CENTRE, r + (r - 58) * 1.1, -84)], [3, 2.4, 1.4], n=8), dark)


@twice
def butterflies(c, other):
    """gold and blue, round each other"""
    with c.moved(pol(CENTRE, 47, -90 + 24), 24, .52):
        butterfly(c, BLUE if other else GOLD, .94)
