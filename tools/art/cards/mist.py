"""Strips of mist that run out of the border."""
from card import *


@grouped('mist')
def mist(c, bands, fill, op=None, stroke=None, sw=None, cut=None):
    """suyari mist: horizontal strips with round ends, joined by necks. bands: list of (x0,x1,y,h)"""
    d = ''
    for x0, x1, y, h in bands:
        r = h / 2
        g = c.r
        w = lambda: g.uniform(-.7, .7)
        pts = [(x0 + r, y + w())]
        m = max(2, int((x1 - x0) / 70))
        for i in range(1, m):
            pts.append((x0 + (x1 - x0) * i / m, y + w()))
        pts += [(x1 - r, y + w()), (x1 - r * .29, y + r * .29), (x1, y + r), (x1 - r * .29, y + h - r * .29), (x1 - r, y + h + w())]
        for i in range(m - 1, 0, -1):
            pts.append((x0 + (x1 - x0) * i / m, y + h + w()))
        pts += [(x0 + r, y + h + w()), (x0 + r * .29, y + h - r * .29), (x0, y + r), (x0 + r * .29, y + r * .29)]
        d += smooth(pts)
    c.path(d, fill, stroke, sw, op)
    if cut:
        c.path(''.join(brush([(x0 + h * 1.1, y + h * .66), ((x0 + x1) / 2, y + h * .66 + 1), (x1 - h * 1.1, y + h * .66)], [.6, 2.2, .6], n=6,
                             ends='pp') for x0, x1, y, h in bands if x1 - x0 > 4 * h), cut)
