"""Points, curves and the cut shapes that everything on a card is built from."""
import math
import re



def f(v):
    s = '%.1f' % v
    if s.endswith('.0'):
        s = s[:-2]
    if s == '-0':
        s = '0'
    return s

def pt(p): return f(p[0]) + ' ' + f(p[1])

def add(a, b): return (a[0] + b[0], a[1] + b[1])

def sub(a, b): return (a[0] - b[0], a[1] - b[1])

def mul(a, k): return (a[0] * k, a[1] * k)

def ln(a): return math.hypot(a[0], a[1])

def pol(c, r, deg):
    a = math.radians(deg)
    return (c[0] + r * math.cos(a), c[1] + r * math.sin(a))

def lerp(a, b, t): return (a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t)

def smooth(pts, closed=True, k=1 / 6.0):
    """Catmull-Rom through pts; a third item 'c' marks a cut corner."""
    n = len(pts)
    P2 = [(p[0], p[1]) for p in pts]
    C = [len(p) > 2 and p[2] == 'c' for p in pts]

    def tan(i):
        if closed:
            a, b = P2[(i - 1)%n], P2[(i + 1)%n]
        else:
            a, b = P2[max(i - 1, 0)], P2[min(i + 1, n - 1)]
        return sub(b, a)
    d = 'M' + pt(P2[0])
    m = n if closed else n - 1
    for i in range(m):
        j = (i + 1)%n
        a, b = P2[i], P2[j]
        L = ln(sub(b, a))

        def h(i_, other, sgn):
            t = tan(i_)
            tl = ln(t) or 1
            return mul(t, sgn * L * k * 2 / tl)
        ca = C[i] or (not closed and i == 0)
        cb = C[j] or (not closed and j == n - 1)
        c2 = None if cb else add(b, h(j, a, -1))
        c1 = None if ca else add(a, h(i, b, 1))
        if c1 is None and c2 is None:
            d += 'L' + pt(b)
            continue
        if c1 is None:
            c1 = lerp(a, c2, .5)
        if c2 is None:
            c2 = lerp(b, c1, .5)
        d += 'C' + pt(c1) + ' ' + pt(c2) + ' ' + pt(b)
    return d + ('Z' if closed else '')

def jit(pts, amp, rng):
    return [(p[0] + rng.uniform(-amp, amp), p[1] + rng.uniform(-amp, amp)) + tuple(p[2:]) for p in pts]

def sample(pts, n=24, closed=False):
    """points along Catmull-Rom curve, evenly by parameter"""
    m = len(pts)
    out = []
    segs = m if closed else m - 1
    for s in range(n + 1):
        u = s / n * segs
        i = min(int(u), segs - 1)
        t = u - i
        g = lambda k: pts[k%m] if closed else pts[min(max(k, 0), m - 1)]
        p0, p1, p2, p3 = g(i - 1), g(i), g(i + 1), g(i + 2)
        if not closed:
            if i == 0:
                p0 = (2 * p1[0] - p2[0], 2 * p1[1] - p2[1])
            if i + 2 > m - 1:
                p3 = (2 * p2[0] - p1[0], 2 * p2[1] - p1[1])
        r = []
        for c in (0, 1):
            a = 2 * p1[c]
            b = p2[c] - p0[c]
            cc = 2 * p0[c] - 5 * p1[c] + 4 * p2[c] - p3[c]
            dd = -p0[c] + 3 * p1[c] - 3 * p2[c] + p3[c]
            r.append(.5 * (a + b * t + cc * t * t + dd * t * t * t))
        out.append(tuple(r))
    return out

def brush(pts, widths, n=None, ends='cc', wob=0, rng=None):
    """variable-width stroke as a filled outline. ends: each 'r' round, 'c' cut, 'p' point"""
    n = n or max(6, len(pts) * 3)
    S = sample(pts, n)
    W = sample([(w, 0) for w in widths], n) if len(widths) > 1 else [(widths[0], 0)] * (n + 1)
    L = []
    R = []
    for i, p in enumerate(S):
        a = S[max(i - 1, 0)]
        b = S[min(i + 1, n)]
        t = sub(b, a)
        l = ln(t) or 1
        nx, ny = -t[1] / l, t[0] / l
        w = max(W[i][0], .05) / 2
        if wob and rng:
            w *= 1 + rng.uniform(-wob, wob)
        L.append((p[0] + nx * w, p[1] + ny * w))
        R.append((p[0] - nx * w, p[1] - ny * w))

    def cap(p, q, outer, kind):
        if kind == 'r':
            return [outer]
        return []
    t0 = sub(S[0], S[1])
    t0 = mul(t0, 1 / (ln(t0) or 1))
    t1 = sub(S[-1], S[-2])
    t1 = mul(t1, 1 / (ln(t1) or 1))
    out = []
    mark = lambda p: (p[0], p[1], 'c')
    if ends[0] == 'r':
        out += [add(S[0], mul(t0, widths[0] / 2))]
    A = L[:]
    B = R[::-1]
    if ends[0] != 'r':
        A[0] = mark(A[0])
        B[-1] = mark(B[-1])
    if ends[1] != 'r':
        A[-1] = mark(A[-1])
        B[0] = mark(B[0])
    out += A
    if ends[1] == 'r':
        out += [add(S[-1], mul(t1, widths[-1] / 2))]
    if ends[1] == 'p':
        out = out[:-1] + [mark(S[-1])]
        B = B[1:]
    out += B
    if ends[0] == 'p':
        out[0] = mark(S[0])
        out = out[:-1]
    return smooth(out)

def blade(p, deg, L, w, bend=0, fat=.42, base=.12):
    """leaf or needle: from p, direction deg, length L, width w; bend moves the tip sideways"""
    a = math.radians(deg)
    ux, uy = math.cos(a), math.sin(a)
    nx, ny = -uy, ux
    def q(u, v): return (p[0] + ux * u + nx * v, p[1] + uy * u + ny * v)
    tip = q(L, bend)
    b = bend
    return 'M' + pt(q(0, -w * base)) + 'C' + pt(q(L * fat * .5, -w * .62 + b * .05)) + ' ' + pt(q(L * (fat + .25), -w * .5 + b * .4)) + ' ' + pt(tip) + \
    'C' + pt(q(L * (fat + .2), w * .5 + b * .4)) + ' ' + pt(q(L * fat * .5, w * .62 + b * .05)) + ' ' + pt(q(0, w * base)) + 'Z'

def needle(p, deg, L, w, bend=0):
    a = math.radians(deg)
    ux, uy = math.cos(a), math.sin(a)
    nx, ny = -uy, ux
    q = lambda u, v: (p[0] + ux * u + nx * v, p[1] + uy * u + ny * v)
    if bend:
        return 'M' + pt(q(0, -w / 2)) + 'Q' + pt(q(L * .5, -w / 2 + bend * .1)) + ' ' + pt(q(L, bend)) + 'Q' + pt(q(L * .5, w / 2 + bend * .1)) + ' ' + pt(q(0, w / 2)) + 'Z'
    return 'M' + pt(q(0, -w / 2)) + 'L' + pt(q(L, 0)) + 'L' + pt(q(0, w / 2)) + 'Z'


def compact(d):
    """the same path in relative steps of a tenth, which takes half the room"""
    out, last = [], ''
    at = start = (0, 0)

    def write(command, numbers):
        nonlocal last
        text = '' if command == last and command != 'm' else command
        for n in numbers:
            word = (f(n / 10)).replace('0.', '.', 1) if abs(n) < 10 else f(n / 10)
            if text and text[-1].isdigit() and word[0] != '-' or not text and out and word[0] != '-':
                text += ' '
            text += word
        out.append(text)
        last = command

    for command, body in re.findall(r'([A-Za-z])([^A-Za-z]*)', d):
        numbers = [round(float(n) * 10) for n in re.findall(r'-?[\d.]+', body)]
        if command == 'Z':
            out.append('Z')
            last, at = 'Z', start
            continue
        if command not in 'MLCQ':
            return d
        steps = [n - at[i % 2] for i, n in enumerate(numbers)]
        write(command.lower(), steps)
        at = tuple(numbers[-2:])
        if command == 'M':
            start = at
    return ''.join(out)
