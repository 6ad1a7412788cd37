"""The sake cup of the ninth month."""
from card import *
from plants.kiku import petal


@grouped('cup')
def cup(c, x, y, rx, ry, rot):
    """shallow lacquer cup, tilted to show its gold crest"""
    with c.turned(rot, (x, y)):
        L = '#3A1216'
        q = lambda u, v: (x + rx * u, y + ry * v)
        el = lambda a, b, dy=0, dx=0: smooth([(x + rx * (dx + a * math.cos(t * math.pi / 8)),
                                               y + ry * (dy + b * math.sin(t * math.pi / 8))) for t in range(16)])
        c.path(smooth([q(-.36, 1.05) + ('c',), q(-.31, 1.46), q(0, 1.60), q(.31, 1.46), q(.36, 1.05) + ('c',)]), '#7B1F29', L, 2.4)
        c.path(smooth([q(-1, 0) + ('c',), q(-.90, .66), q(-.55, 1.14), q(0, 1.32), q(.55, 1.14), q(.90, .66), q(1, 0) + ('c',)]), '#9E2B34', L, 2.8)
        c.path(brush([q(-.86, .52), q(-.64, .98), q(-.40, 1.14)], [1, 4, 1], ends='pp'), '#DD6A48')
        c.path(el(1, 1), '#E0A52C', L, 2.8)
        c.path(el(.945, .925, .01), '#8A232B')
        with c.clipped(el(.945, .925, .01)):
            c.path(el(.96, .92, .13), '#C8402B')
            c.path(el(.70, .62, .16), '#D4502F')
        with Group(c, 'transform="translate(%s %s) scale(1 %.2f)"' % (f(x), f(y + ry * .12), ry / rx * 1.04)):
            c.path(''.join(petal((0, 0), i * 30 + 15, rx * .12, rx * .50, rx * .225) for i in range(12)), '#E0A52C')
            c.path(''.join(petal((0, 0), i * 30, rx * .10, rx * .33, rx * .14) for i in range(12)), '#F3D58A', '#C8402B', 1.6)
            c.circle((0, 0), rx * .085, '#E0A52C', '#C8402B', 1.6)
        c.path(brush([q(-.80, -.12), q(-.60, -.56), q(-.20, -.76)], [1, 6, 1], ends='pp'), '#F0A27E')
