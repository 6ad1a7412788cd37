"""The block cutter's tools: outlines, ink, flat colour, carved lines and wiped fades.

Units: the figure's space is 1000 x 1600, ground at y 1560, ear tips at y 60, middle line x 500.
Outlines are strings of points "x,y x,y! x,y": a smooth line runs through them, "!" marks a sharp corner.
Draw the half at the viewer's left and let `both` or `mirror` make the other.
"""
import math

INK, WASHI, WASHI2, NIGHT = "#231A1F", "#F6EFDF", "#E6D9BF", "#14192B"
RED, RED2, CRIMSON, GOLD, GOLD2 = "#C8402B", "#AE3528", "#9E2B34", "#E0A52C", "#F3D58A"
PINE, LEAF, MOSS, WISTERIA = "#2F5B47", "#6B9440", "#A7B55A", "#8873AE"
SAKURA, PLUM, WOOD, WOOD2 = "#F2BFC6", "#D9748A", "#7A4A2B", "#B98455"
INDIGO, SLATE, MIST = "#22395B", "#5C7FA3", "#BFD6E6"
SKIN, SKIN2 = "#FBE5D0", "#F1C8A8"

def points(s):
    if not isinstance(s, str):
        return s
    return [(*map(float, t.rstrip("!").split(",")), t.endswith("!")) for t in s.split()]

def mirror(s):
    """The same outline on the other side of the middle line."""
    return [(1000 - x, y, c) for x, y, c in points(s)]

def both(s):
    """A whole outline from its viewer's-left half, given from bottom middle round to top middle."""
    p = points(s)
    return p + [(1000 - x, y, c) for x, y, c in reversed(p) if x != 500]

def curve(s, closed):
    """Cubic segments: smooth through plain points, near-circular arcs into corners and ends."""
    p, out = points(s), []
    n = len(p)
    def tangent(i):
        if p[i][2] or (not closed and i in (0, n - 1)):
            return None
        (ax, ay, _), (bx, by, _) = p[i - 1], p[(i + 1) % n]
        l = math.hypot(bx - ax, by - ay) or 1
        return (bx - ax) / l, (by - ay) / l
    for i in range(n if closed else n - 1):
        (ax, ay, _), (bx, by, _) = p[i], p[(i + 1) % n]
        l = math.hypot(bx - ax, by - ay) or 1
        u = (bx - ax) / l, (by - ay) / l
        def arc(t):                      # the direction that closes a circular arc over this chord
            k = t[0] * u[0] + t[1] * u[1] if t else 0
            return (2 * k * u[0] - t[0], 2 * k * u[1] - t[1]) if k > .3 else u
        ta, tb = tangent(i), tangent((i + 1) % n)
        ta, tb = ta or arc(tb), tb or arc(ta)
        k = l * .35
        out.append(((ax, ay), (ax + ta[0] * k, ay + ta[1] * k), (bx - tb[0] * k, by - tb[1] * k), (bx, by)))
    return out

def d(s, closed=True):
    """Path data, in relative steps to keep the files small."""
    seg = curve(s, closed)
    f = lambda v: "%g" % round(v, 1)
    x, y = (round(v, 1) for v in seg[0][0])
    out = f"M{f(x)} {f(y)}"
    for _, c, e, b in seg:
        out += "c" + " ".join(f(v) for q in (c, e, b) for v in (q[0] - x, q[1] - y))
        x, y = round(x + round(b[0] - x, 1), 1), round(y + round(b[1] - y, 1), 1)
    return out.replace(" -", "-") + ("Z" if closed else "")

def fill(s, colour, *more):
    """One path of one colour from one or more outlines."""
    return f'<path d="{"".join(map(d, (s, *more)))}" fill="{colour}"/>'

def turned(s, x=0, y=0, turn=0, size=1):
    """An outline drawn around 0,0, sized, turned and put at x, y."""
    c, v = size * math.cos(math.radians(turn)), size * math.sin(math.radians(turn))
    return [(x + px * c - py * v, y + px * v + py * c, k) for px, py, k in points(s)]

def line(s, w=13):
    """The key block: ink printed a little off the colour, so that the line swells at the lower right."""
    return f'<path d="{d(s)}" fill="{INK}" stroke="{INK}" stroke-width="{w}" stroke-linejoin="round" transform="translate(3 4)"/>'

def block(s, colour, w=13):
    return line(s, w) + fill(s, colour)

def ribbon(s, w, start=.12, end=.08, peak=.45):
    """Outline of a stroke along the points; start and end are shares of its greatest width w, reached at `peak`."""
    c = []
    for a, q, r, b in curve(s, False):
        n = max(2, min(6, round(math.dist(a, b) / 30)))
        for t in (j / n for j in range(n)):
            u = 1 - t
            c.append([u**3 * a[i] + 3 * u * u * t * q[i] + 3 * u * t * t * r[i] + t**3 * b[i] for i in (0, 1)])
    c.append(b)
    left, right, m = [], [], len(c) - 1
    for i, (x, y) in enumerate(c):
        t = i / m
        g = (start + (1 - start) * math.sin(t / peak * math.pi / 2) if t < peak else
             end + (1 - end) * math.cos((t - peak) / (1 - peak) * math.pi / 2))
        a, b = c[max(0, i - 1)], c[min(m, i + 1)]
        l = (math.dist(a, b) or 1) * 2
        nx, ny = (a[1] - b[1]) / l * w * g, (b[0] - a[0]) / l * w * g
        left.append((x + nx, y + ny, i in (0, m)))
        right.append((x - nx, y - ny, i in (0, m)))
    return left + right[::-1]

def brush(s, w, colour=INK, **shape):
    """A brush stroke, or in a light colour a line carved out of the block."""
    return fill(ribbon(s, w, **shape), colour)

def mix(a, b, t):
    """The colour at t between two others."""
    return "#" + "".join(f"{round(int(a[i:i + 2], 16) * (1 - t) + int(b[i:i + 2], 16) * t):02X}" for i in (1, 3, 5))

def dusk(colour):
    """What shade on that colour is printed with; it darkens patterns too."""
    return mix(colour, "#3A1830", .5)

def oval(x, y, rx, ry, colour):
    return f'<ellipse cx="{x:g}" cy="{y:g}" rx="{rx:g}" ry="{ry:g}" fill="{colour}"/>'

_ids = iter(range(1, 10**9))
def clip(s, inner):
    """Only what lies inside the outline s."""
    n = next(_ids)
    return f'<clipPath id="c{n}"><path d="{d(s)}"/></clipPath><g clip-path="url(#c{n})">{inner}</g>'

def fade(s, colour, y0, y1, strength=1):
    """Bokashi: colour wiped into the block, from nothing at y0 to full at y1."""
    n = next(_ids)
    return (f'<linearGradient id="c{n}" gradientUnits="userSpaceOnUse" x1="0" y1="{y0:g}" x2="0" y2="{y1:g}">'
            f'<stop offset="0" stop-color="{colour}" stop-opacity="0"/>'
            f'<stop offset="1" stop-color="{colour}" stop-opacity="{strength}"/></linearGradient>{fill(s, f"url(#c{n})")}')

def shade(s, colour, x=16, y=18, strength=.4):
    """What the light from the upper left leaves dark inside an outline: a rim at its lower right, as wide and high as told."""
    lit = [(px - x, py - y, c) for px, py, c in points(s)]
    return clip(s, f'<path d="{d(s)}{d(lit)}" fill="{colour}" fill-opacity="{strength:g}" fill-rule="evenodd"/>')

def place(inner, x=0, y=0, turn=0, size=1):
    return f'<g transform="translate({x:.5g} {y:.5g}) rotate({turn:.3g}) scale({size:.3g})">{inner}</g>'

def scallop(s, depth):
    """Turns the straight lines between the corners of an outline into bumps that bulge out by `depth` shares of their width."""
    p, out = points(s), []
    for (ax, ay, _), (bx, by, _) in zip(p, p[1:] + p[:1]):
        dx, dy = bx - ax, by - ay
        out += [(ax, ay, True)] + [(ax + dx * t + dy * depth * k, ay + dy * t - dx * depth * k, False) for t, k in ((.14, .72), (.5, 1), (.86, .72))]
    return out
