"""Willow: hanging shoots with alternate leaves."""
from card import *


@grouped('willow')
def willow(c, pts, L=24, w=6.4, gap=11, cols=('pine', 'leaf', 'moss'), stem='#3E4A2A', start=.0, sw=2.2, ang=30):
    """hanging shoot: leaf pairs along a thin stem, alternate, smaller to the tip"""
    g = c.r
    S = sample(pts, 260)
    tot = sum(ln(sub(S[i + 1], S[i])) for i in range(260))
    lay = ['', '', '']
    acc = 0
    nxt = start * tot
    side = 1
    k = 0
    for i in range(259):
        acc += ln(sub(S[i + 1], S[i]))
        if acc >= nxt:
            t = sub(S[i + 1], S[max(i - 1, 0)])
            deg = math.degrees(math.atan2(t[1], t[0]))
            u = acc / tot
            LL = L * (1 - .45 * u**2) * g.uniform(.86, 1.12)
            lay[(k % 3) if k % 4 else 2] += blade(S[i], deg + side * (ang - 10 * u) + g.uniform(-5, 5), LL, w * (1 - .3 * u), -side * LL * .14,
                                                  fat=.45, base=.15)
            side = -side
            nxt += gap * (1 - .25 * u)
            k += 1
    lay[1] += blade(S[259], math.degrees(math.atan2(S[260][1] - S[255][1], S[260][0] - S[255][0])), L * .6, w * .7, 0)
    c.path(brush(pts, [sw, sw * .8, sw * .5], ends='cp'), stem)
    for d, cc in zip(lay, cols):
        if d:
            c.path(d, cc)
