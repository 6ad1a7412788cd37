"""Peony: few broad petals round a pale heart, and light leaves in threes."""
from card import *

CRIMSON = dict(rings=('#A52834', '#C8402B', '#E58A80', '#FBE6DA'), edge='#4A141C', heart='#E0A52C')
ROSE = dict(rings=('#C25A70', '#DB8296', '#F3BFC4', '#FFF6EE'), edge='#7A2038', heart='#E0A52C')


def ragged(p, deg, r0, r1, width, g, lobes=3):
    """a broad petal; its rim is cut into a few round lobes, the middle one reaches furthest"""
    q = local(p, deg)
    h = width / 2
    long = r1 - r0
    rim = []
    for i in range(lobes):
        u = (i + .5) / lobes * 2 - 1
        half = .86 / lobes
        reach = r1 - long * (.20 * u * u + g.uniform(0, .05))
        rim += [q(reach - long * .05, (u - half * .6) * h), q(reach, u * h), q(reach - long * .05, (u + half * .6) * h)]
        if i < lobes - 1:
            v = u + 1 / lobes
            rim.append(q(r1 - long * (.20 * v * v + g.uniform(.13, .19)), v * h) + ('c',))
    left, right = ([q(r0, s * h * .30) + ('c',), q(r0 + long * .36, s * h * .80), q(r0 + long * .66, s * h * 1.02)] for s in (-1, 1))
    return smooth(left + rim + right[::-1])


def petal(c, p, deg, r0, r1, width, tone, ring, lobes=3):
    """a petal with a few cuts that run from its foot; those toward the light are paler"""
    fill, edge = tone['rings'][ring], tone['edge']
    r1 *= c.r.uniform(.95, 1.04)
    lit = 150 < deg % 360 < 320
    c.path(ragged(p, deg, r0, r1, width, c.r, lobes), mix(fill, tone['rings'][min(3, ring + 1)], .34 if lit else 0), edge, max(1.5, r1 * .024))
    q = local(p, deg)
    cuts = ''
    for v, reach in ((-.26, .66), (0, .78), (.26, .66)):
        at = lambda u: q(r0 + (r1 - r0) * u, v * width * (.3 + u))
        cuts += brush([at(.1), at(reach * .6), at(reach)], [r1 * .045, r1 * .03, .5], n=5, ends='cp')
    c.path(cuts, mix(fill, edge, .42) if ring < 2 else tone['rings'][ring - 1])


@grouped('peony')
def peony(c, p, r=85, tone=CRIMSON, rot=0):
    """the open flower: two rings of broad petals lie flat, a pale heart stands up between them"""
    for ring, (n, outer, width) in enumerate(((6, 1, 1.02), (5, .76, .90))):
        for i in [*range(0, n, 2), *range(1, n, 2)]:
            petal(c, p, rot + ring * 30 + i * 360 / n + c.r.uniform(-5, 5), r * .16, r * outer, r * width, tone, ring)
    up = -104
    foot = pol(p, r * .10, up + 180)
    for ring, n, spread, size, width in ((2, 5, 200, .60, .48), (3, 4, 130, .56, .40)):
        for i in sorted(range(n), key=lambda i: -abs(i - (n - 1) / 2)):
            petal(c, foot, up + (i / (n - 1) - .5) * spread, 0, r * size, r * width, tone, ring, 2)
    stamens(c, pol(foot, r * .06, up), up, r, tone)
    for a in (-62, 62, 0):
        petal(c, foot, up + 180 + a, -r * .06, r * (.30 if a else .34), r * .46, tone, 2, 2)


def stamens(c, p, up, r, tone):
    heads = [pol(p, r * (.20 - .05 * (i % 2)), up + (i - 4) * 17) for i in range(9)]
    c.path(''.join(needle(q, math.degrees(math.atan2(p[1] - q[1], p[0] - q[0])), r * .2, r * .03) for q in heads), tone['heart'])
    c.path(''.join(smooth([pol(q, r * .034, x) for x in (0, 90, 180, 270)]) for q in heads), tone['heart'], '#8A4A1C', 1)


@grouped('peony')
def half_open(c, p, deg, r=62, tone=CRIMSON):
    """the flower from the side, a bowl of petals over its green cup"""
    for ring, n, spread, size, width in ((0, 5, 156, 1, .74), (2, 4, 92, .98, .60), (3, 3, 52, .90, .50), (1, 3, 108, .72, .76)):
        for i in sorted(range(n), key=lambda i: -abs(i - (n - 1) / 2)):
            petal(c, p, deg + (i / (n - 1) - .5) * spread, r * .04, r * size, r * width, tone, ring)
    for a in (-62, 62, -20, 22):
        c.path(blade(pol(p, r * .10, deg + 180), deg + a, r * .40, r * .20, base=.4), '#6B9440', '#1F3A22', 1.8)


def bud(c, p, deg, r=24, tone=CRIMSON):
    c.path(smooth([pol(pol(p, r * .8, deg), r, x) for x in range(0, 360, 45)]), tone['rings'][1], tone['edge'], 2)
    q = local(p, deg, r, r)
    c.path(brush([q(0, -.3), q(.9, -.62), q(1.74, -.1)], [1, r * .22, 1], ends='pp'), tone['rings'][2])
    c.path(brush([q(.1, .2), q(.9, .4), q(1.74, 0)], [1, r * .10, 1], ends='pp'), tone['edge'])
    for a in (-50, 50, 0):
        c.path(blade(pol(p, r * .35, deg + 180), deg + a, r * 1.5, r * .72, base=.4), '#6B9440', '#1F3A22', 1.8)


def leaflet(p, deg, length, width, points=1):
    """a pointed leaf; the middle one of three ends in three points"""
    q = local(p, deg, length, width)
    if points == 1:
        half = lambda s: [q(.20, s * .34), q(.46, s * .50), q(.76, s * .32)]
    else:
        half = lambda s: [q(.18, s * .20), q(.40, s * .42), q(.72, s * .74) + ('c',), q(.60, s * .30) + ('c',), q(.80, s * .30)]
    return smooth([q(0, 0) + ('c',)] + half(-1) + [q(1.04, 0) + ('c',)] + half(1)[::-1])


@grouped('peony-leaf')
def leaf(c, p, deg, length, cols=('#7FA04C', '#618A44'), vein='#35602F'):
    """three leaflets on a red stalk"""
    g = c.r
    foot = pol(p, length * .22, deg)
    c.path(brush([p, foot], [length * .055, length * .05]), '#9A4A3A', '#4A1A1C', 1.2)
    for a, l, w in ((-64, .66, .30), (64, .66, .30), (0, .84, .46)):
        a += deg + g.uniform(-6, 6)
        l *= length * g.uniform(.94, 1.05)
        c.path(leaflet(foot, a, l, length * w, 1 if w < .4 else 3), cols[1 if a > deg + 5 else 0], '#1F3A22', 1.9)
        q = local(foot, a, l, length * w)
        c.path(needle(foot, a, l * .86, length * .034) + ''.join(
            brush([q(u, 0), q(u + .12, s * .16), q(u + .24, s * .34)], [2.2, 1.6, .5], n=4, ends='cp') for u in (.14, .36) for s in (-1, 1)), vein)


def stem(c, pts, width=9):
    c.path(brush(pts, [width, width, width * .8], n=12), '#6B9440', '#1F3A22', 1.8)
