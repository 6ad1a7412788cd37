"""Iris: drooping petals with a gold tongue over fans of sword leaves."""
from card import *

BLUE = dict(fall=('#4F5FA0', '#6474B4'), standard=('#8873AE', '#A391C6'), edge='#161D40', vein='#22395B')
VIOLET = dict(fall=('#6B4F96', '#8168AC'), standard=('#9C86C0', '#B9A9D6'), edge='#2C1A48', vein='#43306B')
LEAF = ('#2F5B47', '#4C7D45', '#24493B')


def fall(c, p, deg, length, width, tone, lit):
    """a hanging petal: narrow at the throat, broad and waved below, with its tongue"""
    g = c.r
    q = local(p, deg, length, width)
    j = lambda: g.uniform(-.03, .03)
    shape = smooth([q(-.04, -.12) + ('c',), q(.20, -.24), q(.42 + j(), -.46), q(.66 + j(), -.54), q(.86 + j(), -.40), q(.94 + j(), -.16),
                    q(1.0 + j(), .02),
                    q(.92 + j(), .22), q(.84 + j(), .42), q(.62 + j(), .52), q(.40 + j(), .44), q(.20, .22), q(-.04, .12) + ('c',)])
    c.path(shape, tone['fall'][lit], tone['edge'], 2.2)
    veins = ''
    for a, b, u in ((-.13, -.36, .74), (-.07, -.18, .88), (.07, .20, .86), (.13, .36, .72)):
        veins += brush([q(.30, a), q((.30 + u) / 2, (a + b) / 2 + a * .4), q(u, b)], [2.2, 1.8, .4], ends='pp')
    c.path(veins, tone['vein'])
    c.path(smooth([q(.02, -.07) + ('c',), q(.30, -.12), q(.62, 0) + ('c',), q(.30, .12), q(.02, .07) + ('c',)]), '#F3D58A', '#B97A1E', 1.2)
    c.path(brush([q(.06, 0), q(.28, 0), q(.50, 0)], [1, 4, .6], ends='pp'), '#E0A52C')


def standard(c, p, deg, length, width, tone, lit):
    """an upright petal"""
    g = c.r
    q = local(p, deg, length, width)
    j = lambda: g.uniform(-.03, .03)
    c.path(smooth([q(0, -.10) + ('c',), q(.36, -.38 + j()), q(.70 + j(), -.50), q(.93, -.28), q(1.0 + j(), .04), q(.90, .30), q(.66 + j(), .48),
                   q(.34, .34 + j()), q(0, .10) + ('c',)]),
           tone['standard'][lit], tone['edge'], 2.2)
    c.path(brush([q(.10, 0), q(.45, .03), q(.84, 0)], [1, 3, .5], ends='pp') + brush([q(.2, .08), q(.48, .20), q(.76, .26)], [.6, 2, .4], ends='pp'),
           tone['fall'][0])


@grouped('iris')
def iris(c, p, r=58, tone=BLUE, lean=0):
    """an open flower; p is its throat"""
    s = r / 58
    standard(c, add(p, (6 * s, -2 * s)), -66 + lean, 62 * s, 40 * s, tone, 0)
    fall(c, add(p, (9 * s, -3 * s)), 22 + lean, 70 * s, 50 * s, tone, 0)
    fall(c, add(p, (-9 * s, -3 * s)), 158 + lean, 70 * s, 50 * s, tone, 1)
    standard(c, add(p, (-5 * s, -1 * s)), -112 + lean, 66 * s, 42 * s, tone, 1)
    fall(c, add(p, (0, 2 * s)), 92 + lean, 84 * s, 66 * s, tone, 1)
    for a in (-128, -52, 0):
        c.path(blade(p, a + lean if a else 90 + lean, 22 * s, 11 * s, base=.3), tone['standard'][1], tone['edge'], 1.6)


@grouped('iris-bud')
def iris_bud(c, p, deg=-90, length=64, tone=BLUE):
    """a closed flower, rolled like a brush tip, in its green sheath"""
    q = local(p, deg, length, length)
    c.path(smooth([q(.1, -.14) + ('c',), q(.50, -.20), q(.80, -.13), q(1.04, .01) + ('c',), q(.78, .15), q(.45, .19), q(.1, .13) + ('c',)]),
           tone['fall'][0], tone['edge'], 2.2)
    c.path(brush([q(.2, -.1), q(.56, -.06), q(1.0, .01)], [1, 8, .5], ends='pp'), tone['standard'][1])
    c.path(brush([q(.2, .10), q(.56, .08), q(.92, .03)], [.6, 3, .4], ends='pp'), tone['vein'])
    c.path(smooth([q(-.26, -.08) + ('c',), q(.10, -.20), q(.52, -.15) + ('c',), q(.30, -.01), q(.44, .17) + ('c',), q(.08, .18),
                   q(-.26, .08) + ('c',)]), LEAF[1], '#14291F', 1.9)


@grouped('sword-leaves')
def swords(c, blades, tones=LEAF):
    """sword leaves, each (foot x, foot y, direction, length, width, bend), back to front; the lit half lies toward the upper left"""
    for i, (x, y, deg, length, width, bend) in enumerate(blades):
        q = local((x, y), deg, length)
        bow = lambda u: bend * u * u
        side = lambda s: [q(u, s * width * w + bow(u)) for u, w in ((0, .34), (.35, .50), (.7, .36), (.9, .16))]
        tip = q(1, bow(1)) + ('c',)
        l, r = side(-1), side(1)
        c.path(smooth([l[0] + ('c',)] + l[1:] + [tip] + r[::-1][:-1] + [r[0] + ('c',)]), tones[i % len(tones)], '#14291F', 1.9)
        rib = [q(u, bow(u)) for u in (0, .35, .7, .97)]
        c.path(smooth([l[0] + ('c',)] + l[1:] + [tip] + rib[::-1][:-1] + [rib[0] + ('c',)]), mix(tones[i % len(tones)], '#83AB4B', .34))


def stem(c, pts, width=8):
    c.path(brush(pts, [width, width * .92, width * .8], n=10), '#4C7D45', '#14291F', 1.7)
