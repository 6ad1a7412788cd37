"""Paulownia: heart leaves with three points under loose upright spikes of bells."""
from card import *

LEAF = (('#2F5B47', '#6B9440', '#43755A'), ('#1D3D33', '#4C7D45', '#2F5B47'), ('#5B8A45', '#A7B55A', '#77A152'))
EDGE = '#10231C'
BELL = ('#8873AE', '#B9A9D6', '#5F4C8A')
BELL_EDGE = '#2E2148'


@grouped('paulownia-leaf')
def leaf(c, p, deg, size, tone=0):
    """by the foot of the blade; the half away from the light keeps the plain tone, the other is a shade lighter"""
    g = c.r
    fill, vein, lit = LEAF[tone]
    j = lambda: g.uniform(-.022, .022)
    q = local(p, deg, size, size)
    side = lambda s: [q(-.13 + j(), s * .20), q(-.10 + j(), s * .40), q(.10 + j(), s * .54), q(.34, s * .66 + j()) + ('c',), q(.40 + j(), s * .50),
                      q(.52 + j(), s * .42), q(.72 + j(), s * .28)]
    l, r = side(-1), side(1)
    foot, tip = q(.02, 0) + ('c',), q(1.06, 0) + ('c',)
    c.path(smooth([foot] + l + [tip] + r[::-1]), fill, EDGE, 2.2)
    c.path(smooth([foot] + (r if deg % 360 < 180 else l) + [tip, q(.72, 0), q(.36, 0)]), lit)
    d = brush([q(.03, 0), q(.5, 0), q(1.0, 0)], [size * .034, size * .026, .6], n=8, ends='cp')
    for s in (-1, 1):
        d += brush([q(.04, 0), q(.18, s * .32), q(.33, s * .60)], [size * .028, size * .02, .5], n=6, ends='cp')
        d += brush([q(.05, 0), q(.0, s * .20), q(.02, s * .42)], [size * .022, size * .016, .5], n=6, ends='cp')
        d += brush([q(.36, 0), q(.46, s * .18), q(.58, s * .34)], [size * .02, size * .016, .5], n=6, ends='cp')
        d += brush([q(.60, 0), q(.68, s * .10), q(.78, s * .19)], [size * .016, size * .012, .5], n=6, ends='cp')
        d += brush([q(.14, s * .24), q(.24, s * .26), q(.34, s * .36)], [size * .014, size * .012, .5], n=6, ends='cp')
    c.path(d, vein)


def bell(c, p, deg, length, light):
    """a flower that opens along deg: cup, tube and a lip turned out in lobes"""
    g = c.r
    fill, lit, dark = BELL
    j = lambda: g.uniform(-.05, .05)
    q = local(p, deg, length, length * .27)
    lip = [q(.74, -1.10) + ('c',), q(.70 + j(), -1.62), q(.84 + j(), -1.92), q(1.02 + j(), -1.66), q(1.0, -.92) + ('c',), q(1.16 + j(), -.86),
           q(1.30 + j(), -.34), q(1.30 + j(), .30),
           q(1.16 + j(), .84), q(1.0, .92) + ('c',), q(1.02 + j(), 1.66), q(.84 + j(), 1.92), q(.70 + j(), 1.62), q(.74, 1.10) + ('c',)]
    c.path(smooth([q(0, -.40), q(.26, -.70), q(.54, -.80), q(.80, -1.12) + ('c',), q(.98, 0), q(.80, 1.12) + ('c',), q(.54, .80), q(.26, .70),
                   q(0, .40)]), fill, BELL_EDGE, 2)
    side = -1 if light else 1
    c.path(brush([q(.10, side * .34), q(.38, side * .48), q(.76, side * .80)], [1, length * .11, 1], n=8, ends='pp'), lit)
    c.path(brush([q(.16, -side * .40), q(.44, -side * .56), q(.78, -side * .84)], [1, length * .08, 1], n=8, ends='pp'), dark)
    c.path(smooth(lip + [q(.90, .60), q(.94, 0), q(.90, -.60)]), lit, BELL_EDGE, 2)
    d = ''
    for v, l in ((-1.22, .12), (0, .18), (1.22, .12)):
        u = .95 - .10 * abs(v) / 1.22
        d += brush([q(u, v), q(u + l * .6, v * 1.08), q(u + l, v * 1.14)], [length * .05, length * .036, .5], n=5, ends='cp')
    c.path(d, dark)
    c.path(smooth([q(-.12, 0), q(-.02, -.60), q(.15, -.80) + ('c',), q(.10, -.28), q(.24, 0) + ('c',), q(.10, .28), q(.15, .80) + ('c',),
                   q(-.02, .60)]), '#8A5531', '#3A2119', 1.7)


@grouped('paulownia-spike')
def spike(c, pts, size=40, pairs=4, buds=3):
    """an upright stalk; bells in loose pairs below, round buds above"""
    g = c.r
    s = sample(pts, 100)
    c.path(brush(pts, [7, 5.4, 3.4], n=16), '#7A5A34', '#2B1F14', 1.6)
    run = sum(ln(sub(b, a)) for a, b in zip(s, s[1:]))
    marks = []
    back = 16
    for k in range(pairs + buds - 1, -1, -1):
        i = max(1, round(100 * (1 - back / run)))
        t = sub(s[min(i + 1, 100)], s[i - 1])
        marks.insert(0, (s[i], math.degrees(math.atan2(t[1], t[0])), k))
        back += size * (.70 if k <= pairs else .50)
    for p, deg, k in reversed(marks):
        if k >= pairs:
            r = 8.5 - 1.1 * (k - pairs)
            for side in (-1, 1):
                end = pol(p, 15 - 2.4 * (k - pairs), deg + side * g.uniform(48, 62))
                c.path(brush([p, end], [3, 3], n=3), '#7A5A34', '#2B1F14', 1)
                c.path(smooth([pol(end, r * (1.12 if x == 0 else 1), deg + side * 40 + x) for x in range(0, 360, 60)]), '#B97A3E', '#3A2119', 1.7)
                c.path(brush([pol(end, r * .6, 230), pol(end, r * .7, 200), pol(end, r * .5, 160)], [.6, r * .34, .6], n=5, ends='pp'), '#DDB06A')
    top = s[100]
    c.path(smooth([pol(top, 6.5, x) for x in range(0, 360, 60)]), '#B97A3E', '#3A2119', 1.7)
    for p, deg, k in marks[:pairs]:
        length = size * (1.14 - .07 * k)
        for side in g.choice(((-1, 1), (1, -1))):
            a = deg + side * (112 + g.uniform(-9, 9))
            foot = pol(p, 13, deg + side * 70)
            c.path(brush([p, foot], [3.6, 3.6], n=3), '#7A5A34', '#2B1F14', 1)
            bell(c, foot, a, length * g.uniform(.94, 1.06), side < 0)
        if k % 2 == 0:
            bell(c, pol(p, 8, 90), 90 + g.uniform(-16, 16), length * .84, True)
