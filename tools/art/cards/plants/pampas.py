"""Pampas and other grass: long leaves that bow under their weight."""
from card import *

NEAR = dict(tones=('#4F7048', '#3B6349', '#2B4F40', '#2B4F40', '#27473B'), edge='#3B6349', ground=('#22362F', '#14231F'))
FAR = dict(tones=('#A7B55A', '#83A04F', '#6B9440'), edge='#83A04F', ground=('#5D8148', '#3B6349'))


def arcblade(p, deg, L, w, droop, n=8, sg=None):
    """long grass leaf: leaves p at deg and bows over under its weight"""
    a = math.radians(deg)
    x, y = p
    st = L / n
    sg = sg or (1 if math.cos(a) >= 0 else -1)
    for i in range(n):
        aa = a + math.radians(sg * droop * ((i + .5) / n)**1.5)
        x += math.cos(aa) * st
        y += math.sin(aa) * st
    e = a + math.radians(sg * droop)
    P1 = (p[0] + math.cos(a) * L * .42, p[1] + math.sin(a) * L * .42)
    P2 = (x - math.cos(e) * L * .30, y - math.sin(e) * L * .30)
    n0 = (-math.sin(a), math.cos(a))
    n2 = (-math.sin(e), math.cos(e))
    h = w / 2
    o = lambda q, nn, k: pt((q[0] + nn[0] * k, q[1] + nn[1] * k))
    return 'M' + o(p, n0, h * .6) + 'C' + o(P1, n0, h * 1.25) + ' ' + o(P2, n2, h * .95) + ' ' + pt((x, y)) + 'C' + o(P2, n2, -h * .95) + ' ' + o(P1,
        n0, -h * 1.25) + ' ' + o(p, n0, -h * .6) + 'Z'


def susuki(c, p, R, fill, n=7, spread=80, w=6, droop=75, deg=-90):
    g = c.r
    d = ''
    for i in range(n):
        u = (i / (n - 1) * 2 - 1) if n > 1 else g.uniform(-1, 1)
        d += arcblade((p[0] + u * w * .9, p[1]), deg + u * spread / 2 + g.uniform(-5, 5), R * (1 - .18 * abs(u)) * g.uniform(.82, 1.12), w,
                      droop * (.35 + abs(u)) * g.uniform(.8, 1.15))
    c.path(d, fill)


@grouped('pampas')
def plume(c, stem, L=70, side=1, n=12, w=4.6, cols=('#A8632A', '#D9932A', '#F0C564'), sc='#5A3A22', sw=3, spread=34, droop=95):
    """pampas head: a tassel of long thin cuts that all bow to the lee side"""
    g = c.r
    c.path(brush(stem, [sw * 1.4, sw, sw * .8], ends='cp'), sc)
    S = sample(stem, 60)
    lay = ['', '', '']
    for i in range(n):
        u = i / (n - 1)
        j = int(60 - 22 * (1 - u))
        p = S[j]
        t = sub(S[min(j + 1, 60)], S[j - 1])
        dg = math.degrees(math.atan2(t[1], t[0]))
        a = dg + side * (spread * (1 - u) - 6) + g.uniform(-4, 4)
        LL = L * (.72 + .28 * math.sin(math.pi * (.15 + .7 * u))) * g.uniform(.88, 1.08)
        lay[(i * 2) % 3] += arcblade(p, a, LL, w * g.uniform(.85, 1.15), droop * (.65 + .35 * (1 - u)), sg=side)
    for d, cc in zip(lay, cols):
        c.path(d, cc)
    # seed hairs: short cuts along the outer strands
    d = ''
    for i in range(n):
        u = i / (n - 1)
        j = int(60 - 22 * (1 - u))
        p = S[j]
        t = sub(S[min(j + 1, 60)], S[j - 1])
        dg = math.degrees(math.atan2(t[1], t[0]))
        d += arcblade(p, dg + side * (spread * (1 - u) + 10), L * .42, w * .7, droop * .7, sg=side)
    c.path(d, cols[2])


def crest(pts):
    """the height of a hill's edge at x"""
    s = sample([(p[0], p[1]) for p in pts], 120)
    return lambda x: min(s, key=lambda p: abs(p[0] - x))[1]


def hill(c, pts, rows, size=64, first=34, step=46, tones=NEAR):
    """a round hill covered with tufts, darker toward its foot"""
    at = crest(pts)
    rise = min(y for _, y in pts)
    for i in range(12):
        x = -6 + i * 31 + c.r.uniform(-6, 6)
        susuki(c, (x, at(x) + 14), size * c.r.uniform(.82, 1.2), tones['edge'], n=6, spread=64, w=5.5, droop=80)
    c.path(smooth([pts[0] + ('c',)] + pts[1:-1] + [pts[-1] + ('c',), (342, 545, 'c'), (-12, 545, 'c')]),
           c.lin([*enumerate(tones['ground'])], 0, rise + 20, 0, rise + 210))
    for row in range(rows):
        n = 5 if row % 2 else 6
        for i in range(n):
            x = (i + .5) * 330 / n + c.r.uniform(-8, 8)
            susuki(c, (x, at(x) + first + 8 + row * step + c.r.uniform(-5, 5)), (size + row * 4) * c.r.uniform(.92, 1.08), tones['tones'][row], n=8,
                   spread=92, w=6.2, droop=78)
