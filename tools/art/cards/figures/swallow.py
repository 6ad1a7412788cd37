"""The swallow that dives between the willow shoots."""
from card import *
from figures.feathers import courses, feather, wing

LINE = 'sumi'
QUILL = ('#1C2B4C', '#22395B')
COVER = ('#2E4C74', '#3B5C86')
SHORT = ('#5C7FA3', '#4A6B8F')
EDGE = '#0F1526'


@grouped('swallow')
def swallow(c):
    """flies to the left with its wings swept back; the origin lies in the middle of the body"""
    wing(c, (-26, -10), (-70, -70), -18, -62, (44, 74, 128), 15, (QUILL, COVER, SHORT), EDGE, 11, 10)
    # forked tail: two long streamers and the short feathers between
    for deg, length, bend in ((-9, 150, -16), (16, 156, 18)):
        c.path(feather((46, 6), deg, length * .62, 15, bend * .4), QUILL[0], EDGE, 1.8)
        end = add(pol((46, 6), length, deg), pol((0, 0), bend, deg + 90))
        c.path(brush([(54, 6), pol((46, 6), length * .5, deg), end], [13, 9, 1], n=18, ends='cp'), QUILL[1], EDGE, 1.8)
    for i, (deg, length) in enumerate(((12, 66), (-4, 64), (4, 56))):
        c.path(feather((44, 6), deg, length, 15, 0), QUILL[i % 2], EDGE, 1.6)
        c.circle(pol((44, 6), length * .78, deg), 3.4, '#F6EFDF')
    body = [(-94, -6), (-88, -20), (-72, -27), (-52, -22), (-20, -20), (20, -14), (62, 6, 'c'), (34, 20), (-4, 27), (-40, 24), (-68, 14), (-86, 6)]
    c.path(smooth(body), '#FBF3E2', LINE, 2.6)
    with c.clipped(smooth(body)):
        c.path(smooth([(-110, -10, 'c'), (-86, -7), (-64, -4), (-40, 2), (0, 2), (62, 8, 'c'), (62, -40), (-110, -50)]), COVER[0])
        c.path(smooth([(-100, -6, 'c'), (-82, -6), (-62, -2), (-52, 8), (-62, 22, 'c'), (-100, 20)]), '#C8402B')
        c.path(brush([(-66, 22), (-54, 10), (-44, -2)], [5, 7, 4], n=8), QUILL[0])
        c.path(smooth([(-40, 30, 'c'), (0, 22), (50, 8, 'c'), (40, 34), (-20, 40)]), '#E6D9BF')
    c.path(smooth([(-92, -13, 'c'), (-104, -9), (-113, -3, 'c'), (-102, -1), (-92, -2, 'c')]), '#2B2027', LINE, 1.6)
    c.circle((-80, -14), 4.4, '#F6EFDF', LINE, 1.4)
    c.circle((-80.6, -14), 2.8, LINE)
    wing(c, (-20, -6), (0, -84), 14, -26, (54, 92, 158), 18, (QUILL, COVER, SHORT), EDGE, 13, 12)
    courses(c, (((-6, 2), 10, 40), ((-10, -6), 4, 40), ((-8, -14), -6, 36)), 16, SHORT, EDGE)
