"""Old trunks covered with bark plates."""
import bisect

from card import *


@grouped('trunk')
def trunk(c, pts, w, plates=True, dark='#3A2119', cols=('#A8693F', '#8A5531', '#643A24'), light=-1, long=.40):
    """old pine: a dark cut shape covered with tortoise plates, lighter on the lit side"""
    g = c.r
    c.path(brush(pts, w, n=len(pts) * 3, ends='cc', wob=.05, rng=g), dark)
    if not plates:
        return
    N = 400
    S = sample(pts, N)
    W = sample([(x, 0) for x in w], N)
    acc = [0]
    for i in range(N):
        acc.append(acc[-1] + ln(sub(S[i + 1], S[i])))
    T = acc[-1]
    import bisect

    def at(v, u):
        i = min(N - 1, max(1, bisect.bisect(acc, v)))
        t = sub(S[min(i + 2, N)], S[max(i - 2, 0)])
        l = ln(t) or 1
        e = v - acc[i]
        wd = W[i][0] * .96
        return (S[i][0] + t[0] / l * e - t[1] / l * u * wd, S[i][1] + t[1] / l * e + t[0] / l * u * wd)
    D = ['', '', '']
    v = 0
    row = 0
    while v < T:
        i = min(N, bisect.bisect(acc, v))
        wd = W[i][0]
        h = max(5, wd * long)
        if wd > 26:
            cuts = [-.5, -.18, .18, .5] if row % 2 else [-.5, -.34, 0, .34, .5]
        elif wd > 13:
            cuts = [-.5, 0, .5] if row % 2 else [-.5, -.25, .25, .5]
        else:
            cuts = [-.5, .5]
        cuts = [cuts[0]] + [x + g.uniform(-.04, .04) for x in cuts[1:-1]] + [cuts[-1]]
        for x0, x1 in zip(cuts, cuts[1:]):
            m = (x0 + x1) / 2
            first = x0 == -.5
            last = x1 == .5
            half = (x1 - x0) < .2 or (len(cuts) in (4, 5) and (first or last) and (x1 - x0) < .3)
            if half and first:
                P6 = [(x0, -1), (x1, -.5), (x1, .5), (x0, 1)]
            elif half and last:
                P6 = [(x0, -.5), (x1, -1), (x1, 1), (x0, .5)]
            else:
                P6 = [(x0, -.5), (m, -1), (x1, -.5), (x1, .5), (m, 1), (x0, .5)]
            Q = [at(v + h * q, p) for p, q in P6]
            cx = sum(q[0] for q in Q) / len(Q)
            cy = sum(q[1] for q in Q) / len(Q)
            out = []
            for q in Q:
                dd = sub(q, (cx, cy))
                l = ln(dd) or 1
                k = max(.2, (l - 1.5) / l)
                out.append((cx + dd[0] * k + g.uniform(-.6, .6), cy + dd[1] * k + g.uniform(-.6, .6)))
            side = m * light * 1.0 + g.uniform(-.10, .10)
            z = 0 if side > .14 else (2 if side < -.14 else 1)
            # soften the corners: cut each corner twice
            poly = []
            n = len(out)
            for i2 in range(n):
                p, q, r_ = out[i2 - 1], out[i2], out[(i2 + 1)%n]
                poly += [lerp(q, p, .16), lerp(q, r_, .16)]
            D[z] += 'M' + 'L'.join(pt(x) for x in poly) + 'Z'
        v += h * 1.5
        row += 1
    for z in (0, 1, 2):
        if D[z]:
            c.path(D[z], cols[z])
