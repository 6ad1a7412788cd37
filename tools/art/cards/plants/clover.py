"""Bush clover: arching stems with leaves in threes and small pea flowers toward the ends."""
from card import *

TONES = ('#2F5B47', '#6B9440', '#A7B55A')
EDGE = '#17301F'
FLOWER = ('#9E2B34', '#C25A70', '#E58FA0')


def oval(p, deg, length, width):
    q = local(p, deg, length, width)
    return smooth([q(0, 0) + ('c',), q(.42, -.50), q(.86, -.34), q(1, 0), q(.86, .34), q(.42, .50)])


def trefoil(c, p, deg, length, tone):
    """three ovals on one short stalk"""
    g = c.r
    foot = pol(p, length * .22, deg)
    d = ''
    for a, s in ((-66, .82), (66, .82), (0, 1)):
        a += deg + g.uniform(-6, 6)
        l = length * s * g.uniform(.94, 1.06)
        c.path(oval(foot, a, l, l * .62), TONES[tone], EDGE, 1.5)
        d += 'M%sL%s' % (pt(foot), pt(pol(foot, l * .84, a)))
    c.path(d, 'none', mix(TONES[tone], TONES[min(2, tone + 1)] if tone < 2 else TONES[1], .7), 1.5)


def pea(c, p, deg, r, tone):
    """a small flower: one upright petal and a keel"""
    c.path(smooth([pol(pol(p, r * .5, deg - 50), r * (.74 if x % 180 else .62), deg + x) for x in range(0, 360, 90)], k=.22), FLOWER[tone], '#4A141C',
           1.4)
    c.path(oval(p, deg + 16, r * 1.7, r * .86), FLOWER[min(2, tone + 1)], '#4A141C', 1.4)


@grouped('clover')
def spray(c, pts, gap=42, leaf=39, first=.16, bloom=.62, width=5, flower=1):
    """one arching stem; from bloom on, flowers of the given size hang among the leaves"""
    g = c.r
    s = sample(pts, 300)
    run = [0]
    for a, b in zip(s, s[1:]):
        run.append(run[-1] + ln(sub(b, a)))
    total = run[-1]
    c.path(brush(pts, [width, width * .75, width * .5, 1.6], n=24, ends='cp'), '#5B4A2A', '#2B2416', 1.2)
    v = total * first
    side = 1
    k = g.randrange(3)
    while v < total * .985:
        u = v / total
        i = min(range(300), key=lambda j: abs(run[j] - v))
        t = sub(s[min(i + 1, 300)], s[max(i - 1, 0)])
        deg = math.degrees(math.atan2(t[1], t[0]))
        size = leaf * (1 - .30 * u)
        if u > bloom:
            lean = 66 + g.uniform(-22, 14)
            for n in range(g.choice((3, 4))):
                m = add(pol(s[i], 7 + 9.5 * n * flower, deg - side * (lean - 7 * n)), (g.uniform(-4, 4), 1.2 * n * n * flower))
                pea(c, m, deg - side * (lean - 30 + g.uniform(0, 60)), (10 - n * 1.3) * flower * g.uniform(.9, 1.1), g.choice((0, 0, 1)))
        trefoil(c, s[i], deg + side * g.uniform(44, 62), size, (1, 0, 2, 1, 0)[k % 5])
        side = -side
        v += gap * (1 - .25 * u)
        k += 1
    trefoil(c, s[299], deg, leaf * .66, 2)
