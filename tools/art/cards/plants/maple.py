"""Maple: seven-pointed leaves in layered sprays."""
from card import *

CRIMSON = ('#9E2B34', '#C4473F', '#4A141C')
VERMILION = ('#C8402B', '#E9805A', '#5A1A1C')
GOLD = ('#E0A52C', '#F6D98A', '#7A4A1A')
TONES = dict(c=CRIMSON, v=VERMILION, g=GOLD)


def leaf(c, p, deg, size, tone=VERMILION, stalk=True, fold=1):
    """a leaf by the foot of its blade and the direction of its middle lobe; fold below 1 foreshortens it"""
    g = c.r
    fill, vein, edge = tone
    lobes = [(-132, .46), (-88, .78), (-43, .95), (0, 1.04), (43, .95), (88, .78), (132, .46)]
    lobes = [(a + g.uniform(-4, 4), l * g.uniform(.94, 1.06)) for a, l in lobes]

    def q(r, a):
        x, y = pol((0, 0), r * size, a)
        return add(p, pol(pol((0, 0), x, deg), y * fold, deg + 90))
    outline = [q(.05, 180) + ('c',)]
    for i, (a, l) in enumerate(lobes):
        w = 9.5 if abs(a) < 120 else 14
        outline += [q(l * .56, a - w * 1.30), q(l * .72, a - w * .86) + ('c',), q(l * .70, a - w * .62), q(l, a) + ('c',),
                    q(l * .70, a + w * .62), q(l * .72, a + w * .86) + ('c',), q(l * .56, a + w * 1.30)]
        if i < 6:
            b, m = lobes[i + 1]
            outline.append(q(.30 * (l + m) / 2 + .04, (a + b) / 2) + ('c',))
    if stalk:
        end = add(pol(p, size * .62, deg + 180), pol((0, 0), size * g.uniform(-.14, .14), deg + 90))
        c.path(brush([p, lerp(p, end, .5), end], [2.2, 2.4, 3], n=6), edge)
    c.path(smooth(outline), fill, edge, 1.9)
    d = ''
    for a, l in lobes:
        d += brush([q(0, 0), q(l * .45, a), q(l * .86, a)], [size * .036, size * .028, .5], n=4, ends='cp')
        if l > .7:
            for s in (-1, 1):
                d += brush([q(l * .46, a), q(l * .58, a + s * 7), q(l * .66, a + s * 9)], [1.6, 1.3, .4], n=3, ends='pp')
    c.path(d, vein)


@grouped('maple-spray')
def spray(c, twig, places, width=6):
    """leaves (x, y, direction, size, tone letter) over a thin twig"""
    if twig:
        c.path(brush(twig, [width, width * .7, width * .4], n=16, ends='cp'), '#4A2B22', '#231A1F', 1.2)
    for x, y, deg, size, tone in places:
        leaf(c, (x, y), deg, size * c.r.uniform(.94, 1.06), TONES[tone], fold=c.r.choice((1, 1, .9, .82)))
