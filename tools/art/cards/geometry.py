"""Points, curves and the cut shapes that everything on a card is built from.

A point is a pair; a third item 'c' marks a cut corner. Angles are degrees, clockwise from the right.
"""
import math
import re


def f(v):
    """a number as it stands in the SVG: one decimal, none where it is 0"""
    s = '%.1f' % v
    if s.endswith('.0'):
        s = s[:-2]
    return '0' if s == '-0' else s


def pt(p):
    return f(p[0]) + ' ' + f(p[1])


def add(a, b):
    return (a[0] + b[0], a[1] + b[1])


def sub(a, b):
    return (a[0] - b[0], a[1] - b[1])


def mul(a, k):
    return (a[0] * k, a[1] * k)


def ln(a):
    """length"""
    return math.hypot(a[0], a[1])


def pol(c, r, deg):
    """the point at distance r and angle deg from c"""
    a = math.radians(deg)
    return (c[0] + r * math.cos(a), c[1] + r * math.sin(a))


def lerp(a, b, t):
    return (a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t)


def smooth(pts, closed=True, k=1 / 6.0):
    """a path whose curves run through the points (Catmull-Rom)"""
    n = len(pts)
    at = [(p[0], p[1]) for p in pts]

    def cut(i):
        return len(pts[i]) > 2 or not closed and i in (0, n - 1)

    def handle(i, reach):
        """from point i along the curve's direction there"""
        a, b = (at[i - 1], at[(i + 1) % n]) if closed else (at[max(i - 1, 0)], at[min(i + 1, n - 1)])
        t = sub(b, a)
        return add(at[i], mul(t, reach * k * 2 / (ln(t) or 1)))

    d = 'M' + pt(at[0])
    for i in range(n if closed else n - 1):
        j = (i + 1) % n
        a, b = at[i], at[j]
        length = ln(sub(b, a))
        if cut(i) and cut(j):
            d += 'L' + pt(b)
            continue
        leave = None if cut(i) else handle(i, length)
        arrive = None if cut(j) else handle(j, -length)
        leave = leave or lerp(a, arrive, .5)
        arrive = arrive or lerp(b, leave, .5)
        d += 'C' + pt(leave) + ' ' + pt(arrive) + ' ' + pt(b)
    return d + ('Z' if closed else '')


def sample(pts, n=24):
    """n + 1 points along the open curve through pts, evenly by parameter"""
    last = len(pts) - 1
    out = []
    for s in range(n + 1):
        u = s / n * last
        i = min(int(u), last - 1)
        t = u - i
        p1, p2 = pts[i], pts[i + 1]
        p0 = pts[i - 1] if i > 0 else (2 * p1[0] - p2[0], 2 * p1[1] - p2[1])
        p3 = pts[i + 2] if i + 2 <= last else (2 * p2[0] - p1[0], 2 * p2[1] - p1[1])
        out.append(tuple(
            .5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - e) * t * t + (-a + 3 * b - 3 * c + e) * t * t * t)
            for a, b, c, e in zip(p0[:2], p1[:2], p2[:2], p3[:2])))
    return out


def brush(pts, widths, n=None, ends='cc', wob=0, rng=None):
    """a stroke of changing width as a filled outline; ends are 'r' round, 'c' cut or 'p' pointed, wob lets the edges waver"""
    n = n or max(6, len(pts) * 3)
    line = sample(pts, n)
    wide = sample([(w, 0) for w in widths], n) if len(widths) > 1 else [(widths[0], 0)] * (n + 1)
    left, right = [], []
    for i, p in enumerate(line):
        t = sub(line[min(i + 1, n)], line[max(i - 1, 0)])
        l = ln(t) or 1
        w = max(wide[i][0], .05) / 2
        if wob and rng:
            w *= 1 + rng.uniform(-wob, wob)
        left.append((p[0] + -t[1] / l * w, p[1] + t[0] / l * w))
        right.append((p[0] - -t[1] / l * w, p[1] - t[0] / l * w))
    right.reverse()

    def beyond(end, before, w):
        t = sub(end, before)
        return add(end, mul(mul(t, 1 / (ln(t) or 1)), w / 2))

    corner = lambda p: (p[0], p[1], 'c')
    if ends[0] != 'r':
        left[0], right[-1] = corner(left[0]), corner(right[-1])
    if ends[1] != 'r':
        left[-1], right[0] = corner(left[-1]), corner(right[0])
    if ends[0] == 'p':
        left[0] = corner(line[0])
        right.pop()
    if ends[1] == 'p':
        left[-1] = corner(line[-1])
        right.pop(0)
    start = [beyond(line[0], line[1], widths[0])] if ends[0] == 'r' else []
    end = [beyond(line[-1], line[-2], widths[-1])] if ends[1] == 'r' else []
    return smooth(start + left + end + right)


def local(p, deg, along=1, across=1):
    """maps (u, v) to the plane for something that lies at p and points along deg; u and v count in shares of its length and width"""
    a = math.radians(deg)
    x, y = math.cos(a), math.sin(a)
    return lambda u, v: (p[0] + x * u * along - y * v * across, p[1] + y * u * along + x * v * across)


def blade(p, deg, length, width, bend=0, fat=.42, base=.12):
    """a leaf: fat says where it is widest, base how broad its foot is; bend moves the tip sideways"""
    q = lambda u, v: pt(local(p, deg)(u, v))
    near, far = length * fat * .5, length * (fat + .25)
    return ('M' + q(0, -width * base) + 'C' + q(near, -width * .62 + bend * .05) + ' ' + q(far, -width * .5 + bend * .4) + ' ' + q(length, bend) +
            'C' + q(length * (fat + .2), width * .5 + bend * .4) + ' ' + q(near, width * .62 + bend * .05) + ' ' + q(0, width * base) + 'Z')


def needle(p, deg, length, width):
    """a long thin triangle"""
    q = lambda u, v: pt(local(p, deg)(u, v))
    return 'M' + q(0, -width / 2) + 'L' + q(length, 0) + 'L' + q(0, width / 2) + 'Z'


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
