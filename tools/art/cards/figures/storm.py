"""The thunder drum, its bolt and its clouds."""
from card import *


def tomoe(c, p, R, rot, fill):
    d = ''
    for k in range(3):
        a = rot + k * 120
        h = pol(p, R * .46, a)
        out = [pol(p, R * .76, a + 4), pol(p, R * .86, a + 32), pol(p, R * .90, a + 62), pol(p, R * .90, a + 100) + ('c',)]
        inn = [pol(p, R * .80, a + 70), pol(p, R * .66, a + 46)]
        hd = [pol(h, R * .29, a + x) for x in (90, 140, 190, 240, 290)]
        d += smooth(out + inn + hd)
    c.path(d, fill)


def cloud(c, lobes, fill, edge, sw=2.4):
    g = c.r
    ring = lambda x, y, r: smooth([pol((x, y), r * g.uniform(.985, 1.015), i * 30) for i in range(12)])
    R = [ring(*l) for l in lobes]
    c.path(R, edge, edge, sw * 2)
    c.path(R, fill)
    d = ''
    for k, (x, y, r) in enumerate(lobes):
        s = 1 if k % 2 else -1
        pts = [pol((x, y), r * (.80 - .62 * t / 9), 90 + s * (-190 + t * 56)) for t in range(10)]
        d += brush(pts, [1, 3.4, 3, 1], n=26, ends='pp')
    c.path(d, edge)
