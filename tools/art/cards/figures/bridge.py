"""The plank bridge that zigzags through the irises, and the water under it."""
from card import *

WOOD = ('#EBC992', '#DDB47C', '#CB9C62')
SIDE = '#7A4A2B'
OUTLINE = '#2B1814'


@grouped('water')
def water(c, top, ripples):
    """water from a wavy upper edge down; ripples are (x, y, length)"""
    g = c.r
    edge = [(x, top + 5 * math.sin(x / 38) + g.uniform(-2, 2)) for x in range(-10, 345, 32)]
    c.path(smooth([edge[0] + ('c',)] + edge[1:-1] + [edge[-1] + ('c',), (342, 545, 'c'), (-10, 545, 'c')]),
           c.lin([(0, '#A9C0D0'), (.3, '#7C9FBA'), (1, '#3C5F88')], 0, top, 0, 530))
    for x, y, length in ripples:
        ripple(c, x, y, length)


def ripple(c, x, y, length):
    d = ''
    for k in range(2):
        l = length * (1 - .35 * k)
        a = x + c.r.uniform(-8, 8)
        yy = y + k * 8
        d += brush([(a - l / 2, yy), (a - l / 4, yy - 3), (a, yy), (a + l / 4, yy - 3), (a + l / 2, yy)], [.6, 2.6, 3, 2.6, .6], ends='pp')
    c.path(d, '#E4ECEE')


def post(c, p, length):
    x, y = p
    c.path('M%sV%sH%sV%sZ' % (pt((x - 8, y)), f(y + length), f(x + 8), f(y)), '#5E3722', OUTLINE, 2)
    c.path('M%sh5v%sh-5Z' % (pt((x - 6.5, y + 2)), f(length - 3)), '#8A5531')
    c.path(smooth([(x + 15 * math.cos(a * math.pi / 4), y + length + 4 * math.sin(a * math.pi / 4)) for a in range(8)]), 'none', '#E4ECEE', 2)


def deck(c, a, b, across, planks=3):
    """one straight piece: planks from a to b, laid side by side"""
    g = c.r
    along = sub(b, a)
    along = mul(along, 1 / ln(along))
    under = (0, 9)
    near = lambda p: add(p, across)
    c.path('M%sL%sL%sL%sZ' % tuple(map(pt, (near(a), near(b), add(near(b), under), add(near(a), under)))), SIDE, OUTLINE, 2)
    end = b if b[0] > a[0] else a
    c.path('M%sL%sL%sL%sZ' % tuple(map(pt, (end, near(end), add(near(end), under), add(end, under)))), SIDE, OUTLINE, 2)
    for k in range(planks):
        l, r = k / planks, (k + 1) / planks
        p, q = add(a, mul(along, g.uniform(-7, 5))), add(b, mul(along, g.uniform(-5, 7)))
        quad = [add(p, mul(across, l)), add(q, mul(across, l)), add(q, mul(across, r)), add(p, mul(across, r))]
        c.path('M' + 'L'.join(map(pt, quad)) + 'Z', WOOD[k % 3], OUTLINE, 2)
        d = ''
        for _ in range(3):
            u = l + (r - l) * g.uniform(.25, .8)
            s, e = sorted((g.uniform(.05, .5), g.uniform(.5, .95)))
            ends = [add(lerp(p, q, t), mul(across, u)) for t in (s, (s + e) / 2, e)]
            d += brush([ends[0], add(ends[1], (0, g.uniform(-1, 1))), ends[2]], [.5, 1.8, .5], ends='pp')
        for t in (.06, .94):
            d += smooth([pol(add(lerp(p, q, t), mul(across, (l + r) / 2)), 1.7, x) for x in (0, 90, 180, 270)])
        c.path(d, '#7A4A2B')


@grouped('bridge')
def bridge(c, joints, width=50):
    """pieces from joint to joint, the far ones first; each is cut along the direction of its neighbour"""
    unit = lambda i: (lambda t: mul(t, 1 / ln(t)))(sub(joints[i + 1], joints[i]))
    for i in range(len(joints) - 1):
        other = unit(i + 1 if i + 2 < len(joints) else i - 1)
        across = mul(other, width if other[1] > 0 else -width)
        a, b = joints[i], joints[i + 1]
        for t in (.16, .84):
            post(c, add(lerp(a, b, t), mul(across, .96)), 40)
        deck(c, a, b, across)
