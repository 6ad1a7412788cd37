"""Plants of the season for large pictures."""
from pic import *

def blossom(c, p, r, rot=0, cols=('#D9748A', '#F2BFC6'), notch=0, line='#7E2438', stamen='#E0A52C', heart='#9E2B34'):
    """Five petals; notch 0 for plum, .16 for cherry."""
    g = c.r
    ds = []
    for i in range(5):
        a = rot + i * 72 + g.uniform(-3, 3); R = r * g.uniform(.95, 1.05)
        q = lambda u, v: add(p, pol((0, 0), 1, 0) and (math.cos(math.radians(a)) * R * u - math.sin(math.radians(a)) * R * v, math.sin(math.radians(a)) * R * u + math.cos(math.radians(a)) * R * v))
        if notch: o = [q(0, 0) + ('c',), q(.36, -.30), q(.74, -.40), q(1, -.17) + ('c',), q(1 - notch, 0) + ('c',), q(1, .17) + ('c',), q(.74, .40), q(.36, .30)]
        else: o = [q(0, 0) + ('c',), q(.30, -.34), q(.66, -.46), q(.95, -.26), q(1.02, 0), q(.95, .26), q(.66, .46), q(.30, .34)]
        ds.append(smooth(o))
    c.group(ds, cols[0], line, max(1.2, r * .055))
    c.path(''.join(smooth([add(p, mul(pol((0, 0), r, rot + i * 72 + w), t)) for w, t in ((-16, .45), (-22, .72), (0, .9), (22, .72), (16, .45))]) for i in range(5)), cols[1])
    c.path(''.join(needle(p, rot + 36 + i * 51.4, r * .52, r * .07) for i in range(7)), heart)
    for i in range(7): c.circle(pol(p, r * .5, rot + 36 + i * 51.4), r * .065, stamen)
    c.circle(p, r * .11, stamen)

def plum_branch(c, pts, w):
    c.path(brush(pts, w, n=len(pts) * 3, ends='cp', wob=.1, rng=c.r), '#2E1A18')
    c.path(brush([(x - 2, y - 2) for x, y in pts], [v * .32 for v in w], n=len(pts) * 3, ends='pp'), '#6B4030')

def maple(c, p, R, rot=0, col='#C8402B', vein='#F0A95A'):
    A = ((0, 1), (40, .92), (78, .74), (122, .46)); pts = []
    arms = [(-122, .46), (-78, .74), (-40, .92), (0, 1), (40, .92), (78, .74), (122, .46)]
    for i, (a, k) in enumerate(arms):
        pts += [pol(p, R * k * .62, rot + a - 9) , pol(p, R * k, rot + a) + ('c',), pol(p, R * k * .62, rot + a + 9)]
        if i < 6: pts.append(pol(p, R * .30, rot + (a + arms[i + 1][0]) / 2) + ('c',))
    pts.append(pol(p, R * .12, rot + 180) + ('c',))
    c.path(smooth(pts), col, '#5A1620', max(1.3, R * .03))
    c.path(''.join(brush([p, pol(p, R * k * .82, rot + a)], [R * .05, .5], ends='cp') for a, k in arms) + brush([p, pol(p, R * .5, rot + 180)], [R * .05, R * .04]), vein)

def cloud(c, pts, r, col=('#F2BFC6', '#FFFDF6')):
    for i, p in enumerate(pts): blossom(c, p, r * c.r.uniform(.9, 1.1), c.r.uniform(0, 70), col if i % 3 else ('#D9748A', '#F2BFC6'), .15, '#8C3A50', '#E0A52C', '#C8402B')

