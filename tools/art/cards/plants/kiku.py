"""Chrysanthemum: rings of spoon petals, and five-lobed leaves."""
from card import *


def petal(p, deg, r0, r1, w, notch=0, wob=0, g=None):
    """chrysanthemum petal: narrow foot at r0, round tip at r1"""
    q = local(p, deg)
    L = r1 - r0
    j = (lambda: g.uniform(-wob, wob)) if g else (lambda: 0)
    pts = [q(r0, -w * .20) + ('c',), q(r0 + L * .45, -w * .42 + j()), q(r0 + L * .76, -w * .5 + j()), q(r0 + L * .93, -w * .33),
           q(r0 + L * (1 - notch) + j(), 0), q(r0 + L * .93, w * .33), q(r0 + L * .76, w * .5 + j()), q(r0 + L * .45, w * .42 + j()),
           q(r0, w * .20) + ('c',)]
    return smooth(pts)

@grouped('kiku')
def kiku(c, p, R, rot=0, cols=('#D9932A', '#E9B23E', '#F3D58A', '#FBEBC0'), line='#8A4A1C', center='#C8402B'):
    g = c.r
    c.circle(p, R * .8, line)
    rings = [(24, .42, 1.0, .245), (21, .32, .775, .225), (16, .22, .56, .215), (11, .12, .37, .19), (6, .03, .20, .15)]
    cc = list(cols) + [cols[-1]]
    for k, (n, a, b, w) in enumerate(rings):
        ds = [petal(p, rot + k * 9 + 360 * i / n + g.uniform(-2, 2), R * a, R * b * g.uniform(.965, 1.035), R * w, .02, R * .008,
                    g) for i in range(n)]
        c.group(ds, cc[k], line, max(1.2, R * .019))
    c.circle(p, R * .10, center, line, 1)

@grouped('leaf')
def kleaf(c, p, deg, L, fill='pine', vein='leaf', side=1):
    """chrysanthemum leaf: five round-toothed lobes"""
    q = local(p, deg, L, L * side)
    half = [(0, .03, 'c'), (.10, .10), (.12, .26), (.22, .36), (.33, .33), (.36, .20, 'c'), (.42, .34), (.54, .42), (.66, .36), (.66, .20, 'c'),
            (.76, .26), (.88, .20), (.97, .08)]
    up = [q(h[0], -h[1]) + tuple(h[2:]) for h in half]
    dn = [q(h[0], h[1] * .94) + tuple(h[2:]) for h in half][::-1]
    c.path(smooth(up + [q(1.02, 0)] + dn), fill, '#14291F', 1.6)
    v = brush([q(-.12, 0), q(.4, 0.02), q(.92, 0)], [L * .045, L * .03, .6], ends='cp')
    for u, vv, u2 in ((.10, .26, .24), (.34, .30, .54), (.58, .20, .78)):
        for s in (-1, 1):
            v += brush([q(u, 0), q((u + u2) / 2, s * vv * .45), q(u2, s * vv)], [L * .026, L * .02, .5], ends='cp')
    c.path(v, vein)
