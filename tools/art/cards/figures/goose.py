"""Wild geese on their way over the hill."""
from card import *
from figures.feathers import courses, wing

LINE = 'sumi'
QUILL = ('#3B3138', '#54464A')
COVER = ('#8C7462', '#7A6454')
SHORT = ('#CDB99A', '#BBA584')
EDGE = '#231A1F'

# near wing and far wing: wrist, direction of the inner and the outer quills
POSES = dict(
    up=(((16, -60), 26, -58), ((-34, -50), -34, -104)),
    spread=(((34, -40), 42, -26), ((-42, -34), -20, -132)),
    down=(((30, 34), 20, 74), ((-26, -40), -20, -104)))


@grouped('goose')
def goose(c, pose='up'):
    """flies to the left with its neck stretched; the origin lies in the middle of the body"""
    (near, inner, outer), (far, far_inner, far_outer) = POSES[pose]
    wing(c, (-22, -8), far, far_inner, far_outer, (34, 52, 66), 13, (QUILL, COVER, SHORT), EDGE, 9, 4)
    courses(c, (((42, 10), 16, 34), ((44, 6), 8, 38), ((46, 2), 0, 36)), 12, QUILL, EDGE, 1.6)
    body = [(-104, -8), (-98, -17), (-84, -18), (-66, -12), (-42, -12), (-14, -18), (20, -14), (58, 2, 'c'), (36, 16), (4, 24), (-24, 20), (-46, 8),
            (-68, 2), (-88, 2), (-100, 0)]
    c.path(smooth(body), '#F0E4CD', LINE, 2.4)
    with c.clipped(smooth(body)):
        c.path(smooth([(-120, -10, 'c'), (-96, -8), (-70, -4), (-44, 0), (-10, 0), (60, 4, 'c'), (60, -40), (-60, -40), (-120, -30)]), COVER[0])
        d = ''
        for x, y in ((-30, 8), (-18, 14), (-6, 10), (6, 16), (18, 11), (30, 10)):
            d += brush([(x - 2, y - 4), (x + 3, y + 1), (x - 1, y + 6)], [.6, 2.6, .6], ends='pp')
        c.path(d, COVER[0])
    c.path(smooth([(-101, -14, 'c'), (-114, -11), (-126, -5, 'c'), (-114, -1), (-102, -1, 'c')]), '#E0A52C', LINE, 1.8)
    c.circle((-92, -10), 2.5, LINE)
    wing(c, (-16, -4), near, inner, outer, (44, 60, 80), 15, (QUILL, COVER, SHORT), EDGE, 11, 5)
