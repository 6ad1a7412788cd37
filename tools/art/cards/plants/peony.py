"""Peony: rings of ragged petals, and leaves in threes."""
from card import *

CRIMSON = dict(rings=('#9E2B34', '#B93A3A', '#C8402B', '#D9604E', '#E58A80'), edge='#4A141C', heart='#F3D58A')
ROSE = dict(rings=('#C25A70', '#D9748A', '#E5919F', '#F0B3B9', '#F8D3D2'), edge='#7A2038', heart='#E0A52C')
WHITE = dict(rings=('#E9C3C2', '#F2D6D0', '#F8E6DC', '#FCF2E8', '#FFFDF6'), edge='#A0505C', heart='#E0A52C')


def ragged(p, deg, r0, r1, width, g, teeth=6):
    """a broad petal whose outer edge is torn into shallow teeth"""
    q = local(p, deg)
    h = width / 2
    left = [q(r0, -h * .34) + ('c',), q(lerp2(r0, r1, .42), -h * .84), q(lerp2(r0, r1, .74), -h)]
    rim = []
    for i in range(teeth + 1):
        u = i / teeth * 2 - 1
        bow = (r1 - r0) * (.17 * u * u)
        rim.append(q(r1 - bow + g.uniform(0, 1) * r1 * .03, u * h * .88))
        if i < teeth:
            v = u + 1 / teeth
            rim.append(q(r1 - (r1 - r0) * (.17 * v * v + g.uniform(.07, .13)), v * h * .88) + ('c',))
    right = [q(lerp2(r0, r1, .74), h), q(lerp2(r0, r1, .42), h * .84), q(r0, h * .34) + ('c',)]
    return smooth(left + rim + right)


def lerp2(a, b, t):
    return a + (b - a) * t


@grouped('peony')
def peony(c, p, r=85, tone=CRIMSON, rot=0):
    """the open flower from the front: rings of eight, seven, five and three petals"""
    g = c.r
    edge = tone['edge']
    for k, (n, inner, outer, width) in enumerate(((8, .40, 1.0, .80), (7, .26, .80, .70), (5, .14, .60, .70), (3, .05, .40, .58))):
        start = rot + k * 23
        for i in [*range(0, n, 2), *range(1, n, 2)]:
            deg = start + i * 360 / n + g.uniform(-4, 4)
            shade = tone['rings'][min(4, k + (1 if 150 < deg % 360 < 320 else 0))]
            d = ragged(p, deg, r * inner, r * outer * g.uniform(.95, 1.04), r * width * g.uniform(.94, 1.06), g, 5 if k < 2 else 4)
            c.path(d, shade, edge, max(1.5, r * .024))
            q = local(p, deg, r, r)
            span = outer - inner
            cuts = ''
            for v in (-.16, 0, .16):
                v *= width * 1.3
                cuts += needle(q(inner + span * .80, v * 1.1), deg + 180 - v * 60, r * span * .44, max(1.8, r * .032))
            c.path(cuts, tone['rings'][max(0, k - 1)] if k else edge)
    c.circle(p, r * .13, edge)
    dots = ''.join(smooth([pol(pol(p, r * d, a), r * .036, x) for x in (0, 90, 180, 270)]) for d,
                   n in ((.10, 8), (.03, 3)) for a in [j * 360 / n for j in range(n)])
    c.path(dots, tone['heart'])


@grouped('peony')
def half_open(c, p, deg, r=62, tone=CRIMSON):
    """the flower from the side, a bowl of petals over its green cup"""
    g = c.r
    edge = tone['edge']
    rings = tone['rings']
    for spread, size, n, shade in ((150, 1.0, 5, 1), (104, 1.06, 4, 2), (60, 1.0, 3, 3)):
        for i in sorted(range(n), key=lambda i: -abs(i - (n - 1) / 2)):
            a = deg + (i / (n - 1) - .5) * spread
            c.path(ragged(p, a, r * .08, r * size * g.uniform(.95, 1.05), r * .66, g, 5), rings[shade + (1 if i < n / 2 and shade < 4 else 0)], edge,
                   2)
    for a in (-46, 40, -8):
        c.path(ragged(p, deg + a, -r * .04, r * .74 * g.uniform(.95, 1.05), r * .74, g, 5), rings[2 if a == -8 else 1], edge, 2)
    for a in (-62, 62, -20, 22):
        c.path(blade(pol(p, r * .10, deg + 180), deg + a, r * .46, r * .22, base=.4), '#4C7D45', '#14291F', 1.8)


def bud(c, p, deg, r=24, tone=CRIMSON):
    c.path(smooth([pol(pol(p, r * .8, deg), r, x) for x in range(0, 360, 45)]), tone['rings'][1], tone['edge'], 2)
    q = local(p, deg, r, r)
    c.path(brush([q(0, -.3), q(.9, -.62), q(1.74, -.1)], [1, r * .22, 1], ends='pp'), tone['rings'][3])
    c.path(brush([q(.1, .2), q(.9, .4), q(1.74, 0)], [1, r * .10, 1], ends='pp'), tone['edge'])
    for a in (-50, 50, 0):
        c.path(blade(pol(p, r * .35, deg + 180), deg + a, r * 1.5, r * .72, base=.4), '#4C7D45', '#14291F', 1.8)


def lobe(p, deg, length, width):
    q = local(p, deg, length, width)
    return smooth([q(0, -.07) + ('c',), q(.28, -.40), q(.52, -.47), q(.78, -.27), q(1, 0) + ('c',), q(.78, .27), q(.52, .47), q(.28, .40),
                   q(0, .07) + ('c',)])


@grouped('peony-leaf')
def leaf(c, p, deg, length, cols=('#2F5B47', '#24493B'), vein='#6B9440'):
    """three pointed lobes on one stalk, the middle one itself cut in three"""
    g = c.r
    parts = [(-58, .74, .34), (58, .74, .34), (-24, .90, .30), (24, .90, .30), (0, 1, .36)]
    foot = pol(p, length * .12, deg)
    c.path(brush([p, foot, pol(foot, length * .2, deg)], [length * .06, length * .055, length * .05]), '#4C7D45')
    for a, l, w in parts:
        a += g.uniform(-5, 5)
        l *= length * g.uniform(.94, 1.05)
        start = foot if abs(a) > 40 else pol(foot, length * .12, deg)
        c.path(lobe(start, deg + a, l, length * w), cols[1] if a > 5 else cols[0], '#14291F', 1.9)
        v = needle(start, deg + a, l * .84, length * .036)
        for u in (.34, .56):
            for s in (-1, 1):
                v += needle(pol(start, l * u, deg + a), deg + a + s * 43, l * .2, 2.2)
        c.path(v, vein if a <= 5 else '#4C7D45')


def stem(c, pts, width=9):
    c.path(brush(pts, [width, width, width * .8], n=12), '#4C7D45', '#14291F', 1.8)
