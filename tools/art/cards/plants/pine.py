"""Pine: toothed fans in cushions."""
from card import *

PINE = dict(back=('#1D3D33', '#2F5B47'), mid=('#20453A', '#427848'), top=('#34664C', '#83AB4B'), lit=('#41754C', '#B9C463'))


def pine_fan(c, p, r, deg=-90, spread=200, tone='mid', gap='#14291F', n=None, bud=True):
    """one cut shape: a toothed half disc with needles fanned over it"""
    g = c.r
    base, need = PINE[tone]
    n = n or max(9, int(spread / 15))
    pts = []
    a0 = deg - spread / 2
    pts.append((p[0], p[1], 'c'))
    d = 'M' + pt(pol(p, r * .10, deg + 180))
    tips = []
    for i in range(n):
        a = a0 + spread * (i + .5) / n + g.uniform(-1.5, 1.5)
        e = 1 - 0.10 * abs((a - deg) / (spread / 2))**2
        tips.append((a, r * e * g.uniform(.95, 1.05)))
    step = spread / n
    d += 'L' + pt(pol(p, r * .62, a0))
    for i, (a, R) in enumerate(tips):
        d += 'L' + pt(pol(p, R * .97, a - step * .13)) + 'L' + pt(pol(p, R * .97, a + step * .13))
        if i < n - 1:
            d += 'L' + pt(pol(p, r * .80, (a + tips[i + 1][0]) / 2))
    d += 'L' + pt(pol(p, r * .62, a0 + spread)) + 'Z'
    c.path(d, base, gap, 2.2)
    nd = ''
    for a, R in tips:
        nd += needle(pol(p, R * .94, a), a + 180, R * .74 * g.uniform(.92, 1.05), max(1.6, r * .085))
    c.path(nd, need)
    if bud:
        c.path(smooth([pol(p, r * .13, deg + x) for x in (0, 60, 120, 180, 240, 300)]), 'wood')


@grouped('pine-pad')
def pine_pad(c, x, y, w, h=None, r=30, tones=('top', 'mid', 'back'), deg=-90, rows=None, twig=True):
    """a cushion: rows of fans, upper rows first; flat underside at y"""
    rows = rows or max(1, round((h or r * 1.5) / (r * .62)))
    for k in range(rows):
        t = (k + 1) / rows
        ww = w * (math.sqrt(max(0, 1 - (1 - t)**2 * .85))) if rows > 1 else w
        m = max(1, round(ww / (r * 1.02)))
        yy = y - (rows - 1 - k) * r * .62
        if k == rows - 1 and twig:
            c.path(brush([(x - ww * .44, y + 2), (x, y + r * .05), (x + ww * .44, y + 2)], [3, r * .16, 3], ends='pp'), '#5E3722')
        order = list(range(m))
        order.sort(key=lambda i: -abs(i - (m - 1) / 2.0))
        for i in order:
            u = 0 if m == 1 else i / (m - 1) * 2 - 1
            px = x + u * (ww / 2 - r * .55)
            py = yy - (1 - abs(u)**2) * r * .10 * (1 if k < rows - 1 else .3)
            tone = tones[min(len(tones) - 1, int(k * len(tones) / rows))]
            pine_fan(c, (px + c.r.uniform(-1.5, 1.5), py + c.r.uniform(-1, 1)), r * c.r.uniform(.93, 1.07) * (1 - .14 * u * u), deg + u * 26,
                     188 - abs(u) * 18, tone)
