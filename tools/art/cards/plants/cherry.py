"""Cherry: notched petals in clouds, and smooth bark with its cross cuts."""
from card import *

PALE = dict(petals=('#FFFDF6', '#FBE9E8'), edge='#C77386', heart='#D9748A', stamens='#B0475E')
PINK = dict(petals=('#F6CFD4', '#F2BFC6'), edge='#B9596F', heart='#C4536B', stamens='#FFFDF6')
DEEP = dict(petals=('#E38E9E', '#D9748A'), edge='#99405A', heart='#8E2C40', stamens='#FBE3DC')


def stamens(c, heart, tips, col, line, head):
    c.path(''.join('M%sL%s' % (pt(heart), pt(tip)) for tip in tips), 'none', col, line)
    c.path(''.join('M%sL%s' % (pt(tip), pt(add(tip, (.1, 0)))) for tip in tips), 'none', col, head)


def notched(p, deg, r, w, g):
    """one petal: a narrow foot and a tip cut in two"""
    q = local(p, deg, r, r)
    j = lambda: g.uniform(-.025, .025)
    return smooth([q(.04, 0) + ('c',), q(.56 + j(), -w), q(1.0 + j(), -w * .46) + ('c',), q(.84 + j(), 0) + ('c',), q(1.0 + j(), w * .46) + ('c',),
                   q(.56 + j(), w)])


def cherry(c, p, r=22, rot=None, tone=PINK):
    g = c.r
    rot = g.uniform(0, 72) if rot is None else rot
    r *= g.uniform(.94, 1.07)
    for i in (0, 2, 4, 1, 3):
        a = rot + i * 72
        c.path(notched(p, a + g.uniform(-3, 3), r * g.uniform(.96, 1.04), .40, g), tone['petals'][1 if 20 < a % 360 < 200 else 0], tone['edge'], 1.7)
    stamens(c, p, [pol(p, r * .46, rot + 36 + k * 72) for k in range(5)], tone['stamens'], 1.4, 3.8)
    c.circle(p, r * .15, tone['heart'])


@grouped('cherry-cloud')
def cloud(c, x, y, w, rows=3, r=23, tones=(PALE, PINK, DEEP), leaves=2):
    """flowers in rows like a cushion, the upper rows lighter and behind; y is the lower edge"""
    g = c.r
    for _ in range(leaves):
        s = g.choice((-1, 1))
        leaf(c, (x + s * w * .42, y - g.uniform(.2, 1) * r), 90 - s * g.uniform(30, 80), r * g.uniform(1.3, 1.7))
    for k in range(rows):
        t = (k + 1) / rows
        width = w * math.sqrt(max(0, 1 - (1 - t) ** 2 * .8)) * (.86 if k == rows - 1 and rows > 2 else 1)
        m = max(1, round(width / (r * 1.42)))
        yy = y - r - (rows - 1 - k) * r * 1.12
        for i in sorted(range(m), key=lambda i: -abs(i - (m - 1) / 2)):
            u = 0 if m == 1 else i / (m - 1) * 2 - 1
            at = (x + u * (width / 2 - r) + g.uniform(-3, 3), yy - (1 - u * u) * r * .25 + g.uniform(-4, 4))
            cherry(c, at, r, tone=tones[min(len(tones) - 1, int(k * len(tones) / rows))])


def leaf(c, p, deg, length, cols=('#8E4A32', '#B5683F')):
    """a young leaf, still red-brown"""
    g = c.r
    b = g.uniform(-.12, .12) * length
    c.path(blade(p, deg, length, length * .46, b), cols[0], '#4A2018', 1.6)
    tip = add(pol(p, length * .8, deg), pol((0, 0), b * .6, deg + 90))
    c.path(brush([p, lerp(p, tip, .5), tip], [2.4, 1.6, .4], ends='cp'), cols[1])


def buds(c, p, deg, n=3, length=26):
    """buds on long stalks from one point"""
    g = c.r
    for i in range(n):
        a = deg + (i - (n - 1) / 2) * 28 + g.uniform(-6, 6)
        end = pol(p, length * g.uniform(.85, 1.15), a)
        c.path(brush([p, add(lerp(p, end, .5), (0, 2)), end], [2.4, 2, 2]), '#8E4A32')
        c.path(smooth([pol(end, 3, a + 180) + ('c',), pol(pol(end, 5, a), 5.4, a - 90), pol(end, 14, a) + ('c',), pol(pol(end, 5, a), 5.4, a + 90)]),
               '#D9748A', '#8E2C40', 1.5)


@grouped('cherry-trunk')
def bark(c, pts, widths, light=-1):
    """smooth bark, lighter toward the light, with short cross cuts"""
    g = c.r
    shape = brush(pts, widths, n=len(pts) * 3, ends='cc', wob=.05, rng=g)
    c.path(shape, '#5B3A35', '#2B1716', 2)
    s = sample(pts, 60)
    w = sample([(x, 0) for x in widths], 60)
    with c.clipped(shape):
        at = lambda i, u: add(s[i], mul(norm(sub(s[min(i + 1, 60)], s[max(i - 1, 0)])), w[i][0] * u * light))
        c.path(smooth([at(i, .62) for i in range(0, 61, 5)] + [at(i, .16 + g.uniform(-.05, .05)) for i in range(60, -1, -5)]), '#7A544B')
        d = ''
        for i in range(1, 60, 2):
            if w[i][0] < 9:
                continue
            u = g.uniform(-.36, .30)
            l = g.uniform(.10, .22)
            d += brush([at(i, u - l), add(at(i, u), (0, w[i][0] * .05)), at(i, u + l)], [.6, max(1.6, w[i][0] * .055), .6], ends='pp')
        c.path(d, '#2B1716')


def norm(t):
    """the unit vector square to t"""
    l = ln(t) or 1
    return (-t[1] / l, t[0] / l)
