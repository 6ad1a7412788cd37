"""The lesser cuckoo that crosses the moon."""
from card import *
from figures.feathers import courses, feather, wing

LINE = 'sumi'
QUILL = ('#2E4566', '#22395B')
COVER = ('#5C7FA3', '#4A6B8F')
SHORT = ('#86A3BC', '#7593AF')
EDGE = '#14192B'


@grouped('cuckoo')
def cuckoo(c):
    """flies to the left; the origin lies in the middle of the body"""
    wing(c, (-30, -14), (-58, -74), -40, -112, (60, 84, 104), 17, (QUILL, COVER, SHORT), EDGE, 11)
    # long tail with white tips
    for i, (deg, length) in enumerate(((22, 96), (16, 108), (10, 116), (4, 112), (-2, 100))):
        foot = (62, 12 - i * 3)
        c.path(feather(foot, deg, length, 18, 2), QUILL[i % 2], EDGE, 1.8)
        for u in (.42, .66, .90):
            m = pol(foot, length * u, deg + 1)
            c.path(brush([pol(m, 5, deg - 90), pol(m, 5, deg + 90)], [3.6, 3.6], n=6, ends='rr'), '#F6EFDF')
    body = [(-104, -22), (-94, -38), (-74, -44), (-52, -36), (-24, -26), (20, -20), (58, -8), (86, 10, 'c'), (62, 24), (26, 36), (-14, 36), (-50, 24),
            (-78, 6), (-96, -8)]
    c.path(smooth(body), '#F6EFDF', LINE, 2.6)
    with c.clipped(smooth(body)):
        c.path(smooth([(-120, -24, 'c'), (-92, -18), (-72, -8), (-52, -2), (-10, 0), (40, 6), (90, 14, 'c'), (90, -40), (-60, -70), (-120, -50)]),
               SHORT[0])
        c.path(smooth([(-100, -12, 'c'), (-84, -10), (-66, 2), (-52, 12), (-60, 24, 'c'), (-84, 10)]), '#B9C7D2')
        # bars across the breast
        d = ''
        for i, x in enumerate(range(-52, 66, 13)):
            d += brush([(x + 6, 2 + i), (x + 1, 18 + i * .8), (x + 7, 40)], [1.6, 4.2, 2], ends='pp')
        c.path(d, 'sumi')
    # bill, open to call
    c.path(smooth([(-98, -30, 'c'), (-114, -32), (-131, -26, 'c'), (-118, -22), (-100, -20, 'c')]), '#3B3138', LINE, 1.8)
    c.path(smooth([(-100, -18, 'c'), (-112, -15), (-124, -8, 'c'), (-108, -8), (-94, -9, 'c')]), '#E0A52C', LINE, 1.8)
    c.path('M-99 -21L-114 -21L-99 -15Z', '#C8402B')
    c.circle((-84, -27), 6.6, '#E0A52C', LINE, 1.8)
    c.circle((-85, -27), 3.4, LINE)
    # near wing, raised over the back
    wing(c, (-26, -8), (14, -92), 14, -62, (70, 92, 122), 20, (QUILL, COVER, SHORT), EDGE, 13)
    courses(c, (((-8, -2), 12, 46), ((-14, -10), 6, 44), ((-14, -20), -4, 40)), 17, SHORT, EDGE)
