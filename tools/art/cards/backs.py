"""The card backs: the same reading either way up."""
from card import *
from emblems import CENTRE, butterflies, carps, flower, pines, racemes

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


def back(ground, pattern, border, draw, emblem, disc='#2C1B1F'):
    c = Card(71)
    c.path('M6 6H324V534H6Z', border)
    c.path(FIELD, ground)
    with c.clipped(FIELD):
        c.path(draw(), pattern)
    c.circle(CENTRE, 112, ground)
    c.circle(CENTRE, 106, '#2C1B1F')
    c.circle(CENTRE, 101, disc, '#E0A52C', 2.4)
    emblem(c)
    c.path(FIELD, 'none', '#E0A52C', 2.4)
    return c


MONTHS = flower('#C8402B', '#E0A52C', '#F6EFDF')
BACKS = (
    ('#9E2B34', '#BC4A4C', '#7E2129', hemp, MONTHS),
    ('#22395B', '#3B5680', '#1A2C48', hemp, MONTHS),
    ('#2F5B47', '#4E7F66', '#21443A', treasures, pines, '#F3D58A'),
    ('#5E4B86', '#8873AE', '#45366A', tortoise, racemes, '#F6EFDF'),
    ('#231A1F', '#3F3036', '#171014', chequers, carps, '#2A4A66'),
    ('#E9D9B0', '#D9BF86', '#C9A45C', treasures, butterflies, '#9E2B34'),
)


def missing_day():
    """the girl whose day was missing, before the rising moon: all the others have seen her only from behind"""
    ink = '#2C1B1F'
    c = Card(29)
    c.path('M6 6H324V534H6Z', '#1A2C48')
    c.path(FIELD, c.lin(((0, '#22395B'), (0.55, '#5E5A92'), (0.85, '#E39A86'), (1, '#F3C98A'))))
    with c.clipped(FIELD):
        c.path(treasures(), '#F3D58A', op=.1)
        c.circle((165, 232), 128, '#F8E9BE')
        c.circle((165, 232), 116, '#FFF6DC')
        for y, rise in ((452, 0), (474, 3), (498, 5)):
            c.path(f'M0 {y}Q165 {y - rise} 330 {y}V{y + 30}H0Z', mix('#5A4A78', '#2C2748', (y - 452) / 60))
        # hem, sleeves and back of her kimono
        c.path('M92 404C96 360 128 340 165 340C202 340 234 360 238 404L252 520H78Z', '#2F4E86', ink, 4.5)
        c.path('M92 404C74 430 62 462 64 496L104 504L112 412ZM238 404C256 430 268 462 266 496L226 504L218 412Z', '#27406F', ink, 4.5)
        for x, y in ((120, 372), (148, 366), (184, 366), (212, 374), (84, 462), (96, 484), (246, 462), (236, 484), (104, 500), (226, 502), (165, 506), (135, 502), (196, 502)):
            c.circle((x, y), 7, 'none', '#DCE6F6', 2.4)
            c.circle((x, y), 2.6, '#DCE6F6')
        c.path('M100 398Q165 384 230 398L234 446Q165 434 96 446Z', '#C8402B', ink, 4)
        c.path('M98 416Q165 402 232 416M97 430Q165 416 233 430', 'none', '#F6EFDF', 3)
        c.path('M165 412C128 378 92 392 98 418C102 442 140 440 165 420C190 440 228 442 232 418C238 392 202 378 165 412Z', '#E0573C', ink, 4)
        c.path('M152 424L136 480L160 474L165 432L170 474L194 480L178 424Z', '#C8402B', ink, 4)
        c.path('M152 406Q165 400 178 406L180 428Q165 434 150 428Z', '#F6EFDF', ink, 4)
        # nape, collar and hair
        c.path('M140 326H190L196 352Q165 372 134 352Z', '#FBE3CE', ink, 3.5)
        c.path('M126 352Q165 384 204 352L212 362Q165 398 118 362Z', '#F6EFDF', ink, 3.5)
        c.circle((112, 166), 27, '#8A5A3C', ink, 4.5)
        c.path('M96 170Q108 150 126 160M102 180Q116 164 130 172', 'none', '#B98159', 3)
        c.path('M88 262C82 190 122 152 166 152C212 152 248 190 242 262C242 296 236 322 226 336Q196 350 165 349Q132 350 104 336C94 322 88 296 88 262Z', '#9A6743', ink, 5)
        c.path('M112 214C118 250 114 300 118 330M142 196C144 240 140 300 144 338M188 196C188 240 192 300 188 338M216 214C212 250 216 300 212 330', 'none', '#C08A60', 3)
        # the cord of her mask, which looks back at whoever holds the card
        c.path('M90 236Q165 206 242 232', 'none', ink, 11)
        c.path('M90 236Q165 206 242 232', 'none', '#C8402B', 6)
        c.path('M214 176L222 142L240 164L262 156L262 190C264 214 252 236 240 240C224 234 212 206 214 176Z', '#FFFDF6', ink, 4)
        c.path('M222 190Q230 184 236 194M244 192Q252 184 258 190', 'none', ink, 3.4)
        c.path('M224 158L226 170M256 168L250 176M238 176V186', 'none', '#C8402B', 4)
        c.circle((240, 222), 3.4, ink)
    c.path(FIELD, 'none', '#E0A52C', 2.4)
    return c


def save(folder):
    """crimson, indigo, pine, wisteria, ink and gold leaf, and the one that a story brings"""
    (folder / f'6100000{len(BACKS)}.svg').write_text(missing_day().svg())
    for number, colours in enumerate(BACKS):
        (folder / f'6100000{number}.svg').write_text(back(*colours).svg())
