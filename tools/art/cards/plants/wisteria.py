"""Wisteria: hanging cones of paired petals, feather leaves and the twisted vine."""
from card import *

VIOLET = ('#5F4C8A', '#8873AE', '#B9A9D6')
EDGE = '#3A2B5E'


def floret(p, deg, r, g):
    """two small round petals and a keel between them"""
    out = []
    for s in (-1, 1):
        m = add(p, pol((0, 0), r * .46 * s, deg + 90))
        reach = lambda x: r * (.62 + .10 * math.cos(math.radians(x - 40 * s))) * g.uniform(.94, 1.06)
        out.append(smooth([pol(m, reach(x), deg + x) for x in range(0, 360, 60)]))
    return out


@grouped('wisteria')
def cone(c, pts, width=48, tones=VIOLET, r=10.5):
    """a cluster along a line from its stalk to the single petal at its tip"""
    g = c.r
    s = sample(pts, 200)
    run = [0]
    for a, b in zip(s, s[1:]):
        run.append(run[-1] + ln(sub(b, a)))
    total = run[-1]
    c.path(brush(pts, [3.4, 2.4, 1.4], n=12, ends='cc'), '#6B9440', '#2B4A24', 1)
    c.path(brush([s[20], s[80], s[140], s[196]], [width * .5, width * .62, width * .46, 2], n=16, ends='rp'), mix(tones[0], EDGE, .5))
    rows = max(4, round(total / (r * 1.32)))
    for k in range(rows, -1, -1):
        u = k / rows
        i = min(range(201), key=lambda j: abs(run[j] - total * (.06 + .94 * u)))
        a, b = s[max(i - 1, 0)], s[min(i + 1, 200)]
        t = sub(b, a)
        deg = math.degrees(math.atan2(t[1], t[0]))
        wide = width * min(1, .62 + 3 * u) * (1 - u ** 1.7) + 2
        size = r * (1.08 - .50 * u ** 1.5)
        n = max(1, round(wide / (size * 1.55)))
        for j in sorted(range(n), key=lambda j: -abs(j - (n - 1) / 2)):
            v = 0 if n == 1 else j / (n - 1) * 2 - 1
            p = add(s[i], pol((0, 0), v * (wide / 2 - size * .5) + g.uniform(-1, 1), deg - 90))
            p = add(p, pol((0, 0), -abs(v) * size * .5, deg))
            # open petals above are light, buds near the tip dark
            light = .95 - u * 1.05 - v * .30 + g.uniform(-.22, .22)
            tone = tones[2] if light > .62 else tones[1] if light > .12 else tones[0]
            for d in floret(p, deg - v * 40, size, g):
                c.path(d, tone, EDGE, 1.5)
            if size > 7:
                c.path(smooth([pol(add(p, pol((0, 0), size * .28, deg - v * 40)), size * .24, x) for x in (0, 90, 180, 270)]),
                       '#F3D58A' if tone == tones[2] else tones[2])


@grouped('wisteria-leaf')
def fern(c, p, deg, length, bend=0, pairs=6, cols=('#6B9440', '#4C7D45'), edge='#1F3A22'):
    """a feather leaf: pairs along a rib that bows, and one at the tip"""
    g = c.r
    end = add(pol(p, length, deg), pol((0, 0), bend, deg + 90))
    mid = add(pol(p, length * .5, deg), pol((0, 0), bend * .2, deg + 90))
    s = sample([p, mid, end], 60)
    for k in range(pairs, 0, -1):
        i = round(60 * (.16 + .78 * (k - .5) / pairs))
        t = sub(s[i + 1], s[i - 1])
        d = math.degrees(math.atan2(t[1], t[0]))
        size = length * .36 * (1 - .35 * abs(k / pairs - .45)) * g.uniform(.93, 1.07)
        for side in (-1, 1):
            c.path(blade(s[i], d + side * (62 - 20 * k / pairs) + g.uniform(-4, 4), size, size * .40, side * size * .06, base=.08),
                   cols[0 if side < 0 else 1], edge, 1.6)
    t = sub(s[60], s[56])
    c.path(blade(s[58], math.degrees(math.atan2(t[1], t[0])), length * .33, length * .14, base=.1), cols[0], edge, 1.6)
    c.path(brush([p, mid, end], [2.8, 2, 1.2], n=10), '#2B4A24')


@grouped('vine')
def vine(c, pts, widths, light=-1):
    """an old vine, twisted like a rope"""
    g = c.r
    shape = brush(pts, widths, n=len(pts) * 4, ends='cc', wob=.06, rng=g)
    c.path(shape, '#6B4632', '#2B1814', 2)
    s = sample(pts, 120)
    w = sample([(x, 0) for x in widths], 120)
    with c.clipped(shape):
        d, e = '', ''
        i = 0
        while i < 112:
            step = max(4, round(w[i][0] * .30))

            def at(k, u):
                k = min(max(k, 0), 120)
                t = sub(s[min(k + 1, 120)], s[max(k - 1, 0)])
                l = ln(t) or 1
                return add(s[k], mul((-t[1] / l, t[0] / l), w[k][0] * u * light))
            d += brush([at(i, .6), at(i + step, 0), at(i + 2 * step, -.6)], [1, max(2, w[i][0] * .12), 1], ends='pp')
            e += brush([at(i + step, .50), at(i + int(step * 1.5), .2), at(i + 2 * step, -.1)], [.6, max(2, w[i][0] * .13), .6], ends='pp')
            i += step
        c.path(d, '#2B1814')
        c.path(e, '#A3714E')
