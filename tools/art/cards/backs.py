"""The card backs: the same reading either way up."""
from card import *
from plants.kiku import petal

CENTRE = (165, 270)
FIELD = 'M42 25H288Q289 41 305 42V498Q289 499 288 515H42Q41 499 25 498V42Q41 41 42 25Z'


def sliver(a, b, w):
    """a line that swells in its middle, as if cut with a knife"""
    m = lerp(a, b, .5)
    t = sub(b, a)
    l = ln(t)
    nx, ny = -t[1] / l * w / 2, t[0] / l * w / 2
    return 'M%sL%sL%sL%sZ' % (pt(a), pt((m[0] + nx, m[1] + ny)), pt(b), pt((m[0] - nx, m[1] - ny)))


def hemp():
    """hemp leaves: triangles with a star in each"""
    cx, cy = CENTRE
    s = 58.0
    h = s * math.sqrt(3) / 2
    out = ''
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
                    out += sliver(a, b, 3.2)
    return out


def treasures():
    """seven treasures: circles that share their arcs, seen as the petals between them"""
    cx, cy = CENTRE
    s = 44
    out = ''
    for i in range(-4, 5):
        for j in range(-7, 8):
            x, y = cx + i * s, cy + j * s
            for a, b in (((x, y), (x + s, y)), ((x, y), (x, y + s))):
                m = lerp(a, b, .5)
                turn = (0, 9) if a[1] == b[1] else (9, 0)
                out += 'M%sQ%s %sQ%s %sZ' % (pt(a), pt((m[0] + turn[0], m[1] + turn[1])), pt(b), pt((m[0] - turn[0], m[1] - turn[1])), pt(a))
    return out


def tortoise():
    """tortoise shell: hexagons with a smaller one in each"""
    cx, cy = CENTRE
    s = 34
    w, h = s * math.sqrt(3), s * 1.5
    out = ''
    for r in range(-6, 7):
        for q in range(-4, 5):
            m = (cx + q * w + (r % 2) * w / 2, cy + r * h)
            for radius, width in ((s, 3.4), (s * .52, 2.4)):
                corners = [pol(m, radius, 30 + i * 60) for i in range(6)]
                out += ''.join(sliver(corners[i], corners[(i + 1) % 6], width) for i in range(6))
    return out


def chequers():
    """squares like those of a paved court"""
    cx, cy = CENTRE
    s = 35
    return ''.join(
        'M%sh%sv%sh-%sZ' % (pt((cx + (i - .5) * s, cy + (j - .5) * s)), f(s), f(s), f(s)) for i in range(-4, 5) for j in range(-8, 9) if (i + j) % 2)


def back(ground, pattern, border, draw=hemp, petals=('#C8402B', '#E0A52C', '#F6EFDF')):
    outer, middle, inner = petals
    c = Card(71)
    c.path('M6 6H324V534H6Z', border)
    c.path(FIELD, ground)
    with c.clipped(FIELD):
        c.path(draw(), pattern)
    c.circle(CENTRE, 112, ground)
    c.circle(CENTRE, 106, '#2C1B1F')
    c.circle(CENTRE, 101, 'none', '#E0A52C', 2.4)
    # twelve months: twelve fans round a flower
    c.group([petal(CENTRE, i * 30, 30, 94, 42) for i in range(12)], outer, '#2C1B1F', 3)
    c.group([petal(CENTRE, i * 30, 26, 72, 26) for i in range(12)], middle, '#2C1B1F', 2)
    c.group([petal(CENTRE, i * 30 + 15, 10, 46, 19) for i in range(12)], inner, '#2C1B1F', 2)
    c.circle(CENTRE, 12, outer, '#2C1B1F', 2.4)
    c.path(FIELD, 'none', '#E0A52C', 2.4)
    return c


BACKS = (
    ('#9E2B34', '#BC4A4C', '#7E2129'),
    ('#22395B', '#3B5680', '#1A2C48'),
    ('#2F5B47', '#4E7F66', '#21443A', treasures, ('#F2BFC6', '#D9667F', '#F6EFDF')),
    ('#5E4B86', '#8873AE', '#45366A', tortoise, ('#F6EFDF', '#E0A52C', '#C8402B')),
    ('#231A1F', '#3F3036', '#171014', chequers, ('#E0A52C', '#F3D58A', '#C8402B')),
    ('#E9D9B0', '#D9BF86', '#C9A45C', treasures, ('#22395B', '#C8402B', '#F6EFDF')),
)


def save(folder):
    """crimson, indigo, pine, wisteria, ink and gold leaf"""
    for number, colours in enumerate(BACKS):
        (folder / f'6100000{number}.svg').write_text(back(*colours).svg())
