"""The two card backs: the same reading either way up."""
from card import *
from plants.kiku import petal


def back(ground, pattern, border):
    c = Card(71)
    c.path('M6 6H324V534H6Z', border)
    FR = 'M42 25H288Q289 41 305 42V498Q289 499 288 515H42Q41 499 25 498V42Q41 41 42 25Z'
    c.path(FR, ground)
    cx, cy = 165, 270
    # hemp leaf: each star of six cut slivers pairs; drawn as slivers so that the lines swell
    s = 58.0
    h = s * math.sqrt(3) / 2
    sl = ''

    def sliver(a, b, w):
        m = lerp(a, b, .5)
        t = sub(b, a)
        l = ln(t)
        nx, ny = -t[1] / l * w / 2, t[0] / l * w / 2
        return 'M%sL%sL%sL%sZ' % (pt(a), pt((m[0] + nx, m[1] + ny)), pt(b), pt((m[0] - nx, m[1] - ny)))
    seen = set()
    for r in range(-7, 8):
        for q in range(-5, 6):
            x = cx + q * s + (r % 2) * s / 2
            y = cy + r * h
            for up in (1, -1):
                V = [(x, y), (x + s, y), (x + s / 2, y - up * h)]
                G = (sum(v[0] for v in V) / 3, sum(v[1] for v in V) / 3)
                E = [(v, G) for v in V] + [(V[i], V[(i + 1) % 3]) for i in range(3)]
                for a, b in E:
                    if max(a[0], b[0]) < 8 or min(a[0], b[0]) > 322 or max(a[1], b[1]) < 8 or min(a[1], b[1]) > 532:
                        continue
                    k = tuple(sorted(((round(a[0]), round(a[1])), (round(b[0]), round(b[1])))))
                    if k in seen:
                        continue
                    seen.add(k)
                    sl += sliver(a, b, 3.2)
    with c.clipped(FR):
        c.path(sl, pattern)
    c.circle((cx, cy), 112, ground)
    c.circle((cx, cy), 106, '#2C1B1F')
    c.circle((cx, cy), 101, 'none', '#E0A52C', 2.4)
    # twelve months: twelve fans round a flower
    c.group([petal((cx, cy), i * 30, 30, 94, 42) for i in range(12)], '#C8402B', '#2C1B1F', 3)
    c.group([petal((cx, cy), i * 30, 26, 72, 26) for i in range(12)], '#E0A52C', '#2C1B1F', 2)
    c.group([petal((cx, cy), i * 30 + 15, 10, 46, 19) for i in range(12)], '#F6EFDF', '#2C1B1F', 2)
    c.circle((cx, cy), 12, '#C8402B', '#2C1B1F', 2.4)
    c.path(FR, 'none', '#E0A52C', 2.4)
    return c


def save(folder):
    """the crimson deck and the indigo one"""
    (folder / '61000000.svg').write_text(back('#9E2B34', '#BC4A4C', '#7E2129').svg())
    (folder / '61000001.svg').write_text(back('#22395B', '#3B5680', '#1A2C48').svg())
