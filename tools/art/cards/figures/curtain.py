"""The curtain that is hung round a party under the blossoms."""
from card import *
from plants.cherry import notched

RED = ('#C23A3E', '#9E2B34', '#7B1F2B')
WHITE = ('#FFFDF6', '#F0E4CD', '#D9C6A4')
OUTLINE = '#3A1216'


def top(x):
    """upper edge: it sags between the ties"""
    u = (x + 18) / 122 % 1
    return 272 + 20 * math.sin(math.pi * u)


def bottom(x):
    return 496 + 9 * math.sin(x / 21) + 5 * math.sin(x / 9 + 1)


@grouped('curtain')
def curtain(c):
    g = c.r
    edges = [-20, 42, 104, 165, 227, 288, 350]
    lean = lambda x, y: x + 5 * math.sin(y / 60 + x / 40)

    def strip(a, b):
        """cloth between two upright lines"""
        line = lambda x: [(lean(x, y), y) for y in [top(x) + (bottom(x) - top(x)) * k / 6 for k in range(7)]]
        hem = lambda x0, x1, edge: [(lean(x, edge(x)), edge(x)) for x in [x0 + (x1 - x0) * k / 10 for k in range(1, 10)]]
        l, r = line(a), line(b)[::-1]
        corner = lambda p: [p[0] + ('c',)] + p[1:-1] + [p[-1] + ('c',)]
        return smooth(corner(l) + hem(a, b, bottom) + corner(r) + hem(b, a, top))

    for i, (a, b) in enumerate(zip(edges, edges[1:])):
        light, mid, dark = RED if i % 2 == 0 else WHITE
        c.path(strip(a, b), mid, OUTLINE, 2.2)
        c.path(strip(a + 5, a + 25), light)
        # folds fall from the ties and open toward the hem
        d = ''
        for x, length in ((a + 32, .86), (a + 42, .64), (a + 52, .97)):
            x += g.uniform(-3, 3)
            y0 = top(x) + 8
            y1 = y0 + (bottom(x) - y0) * length
            d += brush([(lean(x, y0), y0), (lean(x, (y0 + y1) / 2) + 2, (y0 + y1) / 2), (lean(x, y1), y1)], [.6, 6, .6], ends='pp')
        c.path(d, dark)
    c.path(smooth([(lean(x, bottom(x)), bottom(x)) for x in range(-20, 351, 6)], False), 'none', OUTLINE, 2.6)
    for x, y in ((135, 410), (258, 410)):
        crest(c, (lean(x, y), y), 27)


def crest(c, p, r):
    """a cherry flower as it is dyed into cloth"""
    c.path(''.join(notched(p, i * 72 - 90, r, .36, c.r) for i in range(5)), '#E0A52C', '#7B1F2B', 1.8)
    c.circle(p, r * .16, '#7B1F2B')


@grouped('cord')
def rope(c):
    """twisted gold cord along the upper edge, with its ties and tassels"""
    line = [(x, top(x) - 3) for x in range(-18, 352, 9)]
    c.path(brush(line, [9] * len(line), n=len(line) * 2), '#E0A52C', OUTLINE, 2)
    d = ''
    for x in range(-14, 346, 8):
        y = top(x) - 3
        d += 'M%sL%s' % (pt((x - 2, y + 3.4)), pt((x + 3, y - 3.4)))
    c.path(d, 'none', '#8A5A16', 1.7)
    for x in (104, 226):
        y = top(x) - 3
        for s, length in ((-1, 58), (1, 72)):
            end = (x + s * 13, y + length)
            c.path(brush([(x, y), (x + s * 12, y + length * .4), end], [5, 4.6, 4.6]), '#E0A52C', OUTLINE, 1.7)
            c.path(smooth([(end[0] - 5, end[1]) + ('c',), (end[0] + 5, end[1]) + ('c',), (end[0] + 8, end[1] + 26) + ('c',), (end[0], end[1] + 28),
                           (end[0] - 8, end[1] + 26) + ('c',)]),
                   '#F3D58A', OUTLINE, 1.8)
            c.path('M%sV%sM%sV%s' % (pt((end[0] - 2.4, end[1] + 8)), f(end[1] + 25), pt((end[0] + 2.4, end[1] + 8)), f(end[1] + 25)), 'none',
                   '#B97A1E', 1.4)
            c.path('M%sh11v6h-11Z' % pt((end[0] - 5.5, end[1] - 3)), '#C8402B', OUTLINE, 1.5)
        for s in (-1, 1):
            c.path(smooth([(x, y) + ('c',), (x + s * 14, y - 13), (x + s * 25, y - 5), (x + s * 14, y + 5)]), '#E0A52C', OUTLINE, 1.9)
            c.path(smooth([(x + s * 6, y - 2), (x + s * 14, y - 7), (x + s * 19, y - 4), (x + s * 13, y)]), '#9E2B34', OUTLINE, 1.3)
        c.circle((x, y), 6.5, '#F3D58A', OUTLINE, 1.8)
