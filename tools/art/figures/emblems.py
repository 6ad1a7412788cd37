"""Small marks that stand for a girl: her crest, the badges of her supporters, and the stars of an outfit."""
import re

from head import SIDES, face
from ink import *
from motifs import DOT

GRADES, MOST_STARS = 10, 5
STAR = [(r * math.sin(math.radians(a)), -r * math.cos(math.radians(a)), i % 2 == 0) for i, a in enumerate(range(0, 360, 36)) for r in ((50, 25)[i % 2],)]


def stencil(drawing, colour):
    """Everything in washi, except that the disc shines through where there was ink."""
    return re.sub(r'(fill|stroke)="([^"]*)"', lambda m: f'{m[1]}="{colour if m[2] == INK else WASHI}"', drawing)


def crest(g, colour):
    """Her head as a stencil on a disc, 100 units wide around 0,0."""
    h = g["hair"]
    head = h["tail"][0] if "tail" in h else ""
    head += "".join(block(SIDES[side](e["outline"]), WASHI) for e in (*g["ears"], *g.get("horns", ())) for side in SIDES if e.get("only", side) == side)
    head = stencil(head + line(h["front"]), colour) + fill(face(g), colour) + fill(h["front"], WASHI) + stencil(h.get("over", ""), colour)
    head += "".join(oval(500 + s * 112, 612, 34, 46, WASHI) for s in (-1, 1)) + brush("456,704 500,724 544,704", 20, WASHI, start=.5, end=.5)
    size = g.get("size", 1)
    r = oval(1, 1.6, 50, 50, INK) + oval(0, 0, 48, 48, colour) + oval(0, 0, 44.5, 44.5, GOLD2) + oval(0, 0, 42.5, 42.5, colour)
    return r + clip(turned(DOT, size=42.5), place(head, -500 * .082 * size, (1560 * (1 - size)) * .082 - 32 - (1 - size) * 20, 0, .082 * size))


def badge(g, colour, grade):
    """The crest in a frame that grows richer, with a pearl for each grade."""
    metal = ("#B98455", "#B98455", "#B98455", "#C9CED6", "#C9CED6", "#C9CED6", GOLD, GOLD, GOLD, RED)[grade]
    petals = [turned("-12,-40! -13,-56 0,-60 13,-56 12,-40!", turn=a) for a in range(0, 360, 36)]
    r = "".join(block(p, metal, 3) for p in petals)
    for i in range(grade + 1):
        a = math.radians(i * 36)
        r += oval(52 * math.sin(a), -52 * math.cos(a), 3.8, 3.8, WASHI)
    return r + crest(g, colour)


def stars(count):
    """Stars in a row, around 0,0 and 60 apart."""
    return "".join(place(line(STAR, 12) + fill(STAR, GOLD) + fill(turned(STAR, 0, -1, 0, .55), GOLD2), (i - (count - 1) / 2) * 60, 0, 0, .5) for i in range(count))
