"""The two butterflies over the peony."""
from card import *

GOLD = dict(fore=('#E0A52C', '#F3D58A'), hind=('#C8402B', '#E9954E'), edge='#35171A', spot='#FBEBC0', body='#8A4A2B')
BLUE = dict(fore=('#7C9FBA', '#C3D3DC'), hind=('#E9B23E', '#F3D58A'), edge='#14192B', spot='#F6EFDF', body='#4A5A7A')

FORE = [(4, -12, 'c'), (24, -50), (62, -92), (104, -112), (124, -104), (122, -74), (108, -40), (88, -14), (50, 2), (8, 4, 'c')]
HIND = [(4, 0, 'c'), (42, -4), (82, 4), (100, 26), (94, 50), (80, 70), (88, 98), (82, 112), (70, 104), (60, 82), (40, 74), (20, 52), (6, 22)]


def pane(p, deg, r0, r1, width):
    """a window between two veins"""
    q = local(p, deg)
    return smooth([q(r0, 0) + ('c',), q(r0 + (r1 - r0) * .6, -width * .42), q(r1 * .96, -width * .5), q(r1, 0), q(r1 * .96, width * .5),
                   q(r0 + (r1 - r0) * .6, width * .42)])


def half(c, tone, shade):
    """the two wings of one side; shade is 1 on the side away from the light"""
    edge = tone['edge']
    c.path(smooth(HIND), edge, edge, 2.6)
    for deg, r1, w in ((4, 78, 17), (20, 84, 18), (36, 78, 18), (53, 66, 17), (70, 50, 13)):
        c.path(pane((2, 0), deg, 18, r1, w), tone['hind'][shade if deg in (20, 36) else 0])
    for p in ((88, 20), (88, 42), (76, 60), (58, 70), (78, 94)):
        c.circle(p, 4, tone['spot'])
    c.path(smooth(FORE), edge, edge, 2.6)
    for deg, r1, w in ((-61, 84, 15), (-49, 114, 19), (-37.5, 116, 19), (-25, 98, 19), (-11, 74, 17)):
        c.path(pane((2, -6), deg, 20, r1, w), tone['fore'][0 if deg in (-49, -25) else 1 - shade])
    for p in ((108, -101), (114, -82), (108, -60), (98, -38), (80, -18)):
        c.circle(p, 4.6, tone['spot'])


@grouped('butterfly')
def butterfly(c, tone, far=.74):
    """from above, head up, tilted so that the left wings are foreshortened by far"""
    edge = tone['edge']
    with Group(c, 'transform="scale(%.2f 1) rotate(4)"' % -far):
        half(c, tone, 0)
    half(c, tone, 1)
    for s, bow in ((-1, 20), (1, 26)):
        end = (s * bow, -84)
        c.path(brush([(s * 3, -38), (s * bow * .5, -62), end], [2.2, 1.9, 1.9], n=8), edge)
        c.path(smooth([pol(end, 3.6, x) for x in (0, 90, 180, 270)]), edge)
    c.path(smooth([(-5, -8, 'c'), (-8, 14), (-5, 44), (0, 62, 'c'), (5, 44), (8, 14), (5, -8, 'c')]), tone['body'], edge, 2.2)
    c.path(''.join(brush([(-6, y), (0, y + 2), (6, y)], [1.8, 2.4, 1.8], n=4) for y in (10, 20, 30, 40)), edge)
    c.path(smooth([(-7, -10), (-8, -24), (0, -32), (8, -24), (7, -10), (0, -4)]), tone['body'], edge, 2.2)
    c.path(smooth([(-6, -34), (0, -30), (6, -34), (5, -42), (0, -45), (-5, -42)]), tone['body'], edge, 2.2)
    c.circle((-4.4, -39), 1.9, edge)
    c.circle((4.4, -39), 1.9, edge)
