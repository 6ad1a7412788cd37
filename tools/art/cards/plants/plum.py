"""Plum: round petals and buds that sit on angular old wood."""
from card import *
from plants.cherry import stamens

BARK = '#3A2119'
ROSE = dict(petals=('#D9748A', '#E58FA0'), edge='#7A2038', heart='#9E2B34', stamens='#FBEBC0')
WHITE = dict(petals=('#F6EFDF', '#FFFDF6'), edge='#8A3A48', heart='#D9748A', stamens='#B5541F')
RED = dict(petals=('#B5323F', '#C94A54'), edge='#5A1420', heart='#6F1A29', stamens='#F3D58A')


def plum(c, p, r=25, rot=None, tone=ROSE, squash=1):
    """an open flower; squash below 1 turns it to the side"""
    g = c.r
    rot = g.uniform(0, 72) if rot is None else rot
    r *= g.uniform(.95, 1.06)
    with c.moved(p, g.uniform(-40, 40) if squash < 1 else 0):
        at = lambda q: (q[0], q[1] * squash)
        for i in (0, 2, 4, 1, 3):
            m = pol((0, 0), r * .56, rot + i * 72)
            w = r * .455 * g.uniform(.95, 1.06)
            ring = [at(pol(m, w * (1 + g.uniform(-.03, .03)), k * 45)) for k in range(8)]
            c.path(smooth(ring, k=.175), tone['petals'][1 if i in (2, 3) else 0], tone['edge'], 1.8)
        c.path(smooth([at(pol((0, 0), r * .27, k * 60)) for k in range(6)]), tone['heart'])
        tips = [at(pol((0, 0), r * .60 * g.uniform(.85, 1.08), rot + 20 + k * 360 / 7 + g.uniform(-8, 8))) for k in range(7)]
        stamens(c, (0, 0), tips, tone['stamens'], 1.5, 4.2)


def bud(c, p, deg, r=9, tone=ROSE):
    """a round bud in its dark cup, pointing away from the wood"""
    r *= c.r.uniform(.9, 1.12)
    c.path(smooth([pol(pol(p, r * 1.1, deg), r, x) for x in range(0, 360, 45)]), tone['petals'][0], tone['edge'], 1.8)
    side = pol(pol(p, r * 1.25, deg), r * .42, deg - 70)
    c.path(brush([pol(side, r * .5, deg + 180), side, pol(side, r * .45, deg + 20)], [.6, r * .3, .6], ends='pp'), tone['petals'][1])
    q = local(p, deg, r, r)
    c.path(smooth([q(-.25, 0) + ('c',), q(.1, -.7), q(.95, -.86) + ('c',), q(.6, -.3), q(.95, 0) + ('c',), q(.6, .3), q(.95, .86) + ('c',),
                   q(.1, .7)]),
           BARK)


@grouped('plum-branch')
def branch(c, pts, widths, moss=(), lit='#6E4432'):
    """old wood: straight pieces that meet in knots, lit from the upper left"""
    g = c.r
    left, right = [], []
    for i, p in enumerate(pts):
        a, b = pts[max(i - 1, 0)], pts[min(i + 1, len(pts) - 1)]
        t = sub(b, a)
        l = ln(t)
        n = (-t[1] / l * widths[i] / 2, t[0] / l * widths[i] / 2)
        left.append(add(p, n))
        right.append(sub(p, n))

    def edge(side):
        out = []
        for i, p in enumerate(side):
            out.append(p + ('c',))
            if i < len(side) - 1:
                m = lerp(p, side[i + 1], g.uniform(.35, .65))
                out.append((m[0] + g.uniform(-1, 1) * widths[i] * .05, m[1] + g.uniform(-1, 1) * widths[i] * .05))
        return out
    shape = smooth(edge(left) + edge(right[::-1]))
    c.path(shape, BARK, '#1F100C', 1.6)
    with c.clipped(shape):
        d = ''
        for i in range(len(pts) - 1):
            a, b = pts[i], pts[i + 1]
            t = sub(b, a)
            n = (-t[1] / ln(t), t[0] / ln(t))
            s = -1 if n[1] + n[0] * .6 > 0 else 1
            w = (widths[i] + widths[i + 1]) / 2
            for u, v, o in ((.04, .62, .34), (.45, .97, .22), (.2, .8, -.08)):
                if w < 10 and o < .3:
                    continue
                k = lambda x, y: add(lerp(a, b, x), mul(n, s * w * y))
                d += brush([k(u, o), k((u + v) / 2, o + g.uniform(-.04, .04)), k(v, o - .03)], [.5, max(1.4, w * .10), .5], ends='pp')
        c.path(d, lit)
        for u in moss:
            i = int(u)
            m = lerp(pts[i], pts[i + 1], u - i)
            w = widths[i]
            spot = (m[0] - w * .22, m[1] - w * .26)
            for size, shift in ((.26, (0, 0)), (.15, (w * .30, w * .20))):
                c.path(smooth([pol(add(spot, shift), w * size * g.uniform(.75, 1.15), x) for x in range(0, 360, 40)]), 'moss', '#4F6030', 1.2)


def shoot(c, p, deg, length, w=6, col='#6E3A2E', bend=0):
    """one of last year's shoots, straight as a rod; returns places along it for buds"""
    end = pol(p, length, deg)
    mid = add(lerp(p, end, .5), pol((0, 0), bend, deg + 90))
    c.path(brush([p, mid, end], [w, w * .7, w * .35], ends='cc'), col, '#1F100C', 1.2)
    return lambda u: lerp(lerp(p, mid, u), lerp(mid, end, u), u)
