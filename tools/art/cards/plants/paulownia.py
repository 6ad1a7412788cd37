"""Paulownia: great soft leaves under upright spikes from which bells hang."""
from card import *

LEAF = (('#2F5B47', '#A7B55A', '#43755A'), ('#24493B', '#6B9440', '#33604B'), ('#5B8A45', '#C9CF7A', '#77A152'))
EDGE = '#10231C'
BELL = ('#8F72B8', '#C4AEDF', '#5F4C8A')
BELL_EDGE = '#2E2148'
WOOD, WOOD_EDGE = '#8A5531', '#3A2119'


@grouped('paulownia-leaf')
def leaf(c, p, deg, size, tone=0):
    """a broad heart by its foot; the edge swells between the ribs, and the half toward the light is a shade lighter"""
    g = c.r
    fill, vein, lit = LEAF[tone]
    q = local(p, deg, size, size)
    ribs = [(.02, -.06, .36), (.08, .18, .54), (.26, .46, .51), (.46, .70, .34), (.66, .88, .15)]  # where one leaves the middle, and where it ends

    def side(s):
        out = [q(-.10, s * .14), q(-.15, s * .28)]
        for i, (_, u, v) in enumerate(ribs):
            j = g.uniform(-.015, .015)
            out.append(q(u + j, s * (v + .035)))
            if i < 4:
                u2, v2 = ribs[i + 1][1:]
                out.append(q((u + u2) / 2, s * ((v + v2) / 2 - .005)) + ('c',))
        return out
    l, r = side(-1), side(1)
    foot, tip = q(.03, 0) + ('c',), q(1.12, 0) + ('c',)
    c.path(smooth([foot] + l + [tip] + r[::-1]), fill, EDGE, 2.2)
    c.path(smooth([foot] + (r if deg % 360 < 180 else l) + [tip, q(.72, 0), q(.36, 0)]), lit)
    d = brush([q(-.16, 0), q(.3, 0), q(1.04, 0)], [size * .05, size * .036, .6], n=8, ends='cp')
    for start, u, v in ribs:
        for s in (-1, 1):
            d += brush([q(start, 0), q(start + (u - start) * .42, s * v * .52), q(u, s * v * .93)], [size * .026, size * .02, .5], n=6, ends='cp')
    c.path(d, vein)


def bell(c, p, deg, length, lit=-1):
    """a flower that opens along deg: a brown cup, a tube and a rim in three lobes; lit is its lighter side"""
    fill, light, dark = BELL
    q = local(p, deg, length, length)
    j = lambda: c.r.uniform(-.02, .02)
    tube = lambda s: [q(.04, s * .10), q(.20, s * .19), q(.48, s * .21), q(.70, s * .27)]
    rim = [q(.76, -.40) + ('c',), q(.90 + j(), -.47), q(1.0 + j(), -.30), q(.93, -.16) + ('c',), q(1.09 + j(), -.10), q(1.09 + j(), .10),
           q(.93, .16) + ('c',), q(1.0 + j(), .30), q(.90 + j(), .47), q(.76, .40) + ('c',)]
    c.path(smooth(tube(-1) + rim + tube(1)[::-1]), fill, BELL_EDGE, 2)
    c.path(smooth([q(.73, -.30) + ('c',)] + rim + [q(.73, .30) + ('c',), q(.82, .12), q(.82, -.12)]), light)
    c.path(brush([q(.16, lit * .11), q(.42, lit * .13), q(.74, lit * .18)], [1, length * .08, 1], n=6, ends='pp'), light)
    c.path(brush([q(.16, -lit * .13), q(.44, -lit * .15), q(.74, -lit * .22)], [1, length * .07, 1], n=6, ends='pp'), dark)
    cut = lambda v: brush([q(.80, v * .5), q(.90, v * .8), q(.98, v)], [length * .04, length * .03, .5], n=4, ends='cp')
    c.path(cut(-.28) + cut(0) + cut(.28), dark)
    c.path(smooth([q(-.10, -.05), q(.06, -.16), q(.20, -.19) + ('c',), q(.14, -.06), q(.22, 0) + ('c',), q(.14, .06), q(.20, .19) + ('c',),
                   q(.06, .16), q(-.10, .05)]), WOOD, WOOD_EDGE, 1.7)


def budlet(c, p, r, lean=0):
    c.path(smooth([pol(p, r * (1.25 if x == 270 else 1), lean + x) for x in range(30, 390, 60)]), '#B97A3E', WOOD_EDGE, 1.7)
    c.path(brush([pol(p, r * .6, 230), pol(p, r * .7, 200), pol(p, r * .5, 160)], [.6, r * .34, .6], n=5, ends='pp'), '#DDB06A')


@grouped('paulownia-spike')
def spike(c, pts, size=40, pairs=4, buds=3):
    """an upright stalk, wide below; bells hang from short twigs, round buds stand above"""
    g = c.r
    s = sample(pts, 100)
    c.path(brush(pts, [7, 5.4, 3.4], n=16), WOOD, WOOD_EDGE, 1.6)
    run = sum(ln(sub(b, a)) for a, b in zip(s, s[1:]))
    at = lambda back: s[max(1, round(100 * (1 - back / run)))]
    for k in range(buds):
        p = at(size * (.24 + .29 * k))
        r = size * (.10 + .022 * k)
        for side in (-1, 1):
            end = add(p, (side * size * (.17 + .075 * k), -size * .08))
            c.path(brush([p, end], [3, 3], n=3), WOOD, WOOD_EDGE, 1)
            budlet(c, end, r, side * 24)
    budlet(c, s[100], size * .095)
    for k in range(pairs - 1, -1, -1):
        p = at(size * (.30 * buds + .22 + .56 * k))
        grown = size * (.84 + .08 * min(k, 3))
        reach = size * (.34 + .17 * k)
        places = [(-reach, 24), (reach, -24)] + ([(0, 0)] if k % 2 else []) + ([(-reach * .45, 10), (reach * .5, -8)] if k > 1 and k % 2 == 0 else [])
        for x, lean in places:
            foot = add(p, (x, abs(x) * .10 - size * .02))
            c.path(brush([add(p, (0, size * .1)), add(p, (x * .5, -size * .06)), foot], [3.6, 3.2, 3], n=5), WOOD, WOOD_EDGE, 1)
        for x, lean in places:
            bell(c, add(p, (x, abs(x) * .10 - size * .02)), 90 + lean + g.uniform(-6, 6), grown * g.uniform(.94, 1.06), -1 if x <= 0 else 1)
