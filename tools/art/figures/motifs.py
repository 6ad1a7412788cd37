"""Patterns for cloth and hair: motifs about 100 units wide, drawn around 0,0 in the colours c."""
from ink import *

DOT = "1,0 0,1 -1,0 0,-1"


def petals(n, r, waist, colour):
    at = lambda a, q: (r * q * math.sin(a), -r * q * math.cos(a))
    return fill([(*at((i + t) / n * 2 * math.pi, q), t == -.5) for i in range(n) for t, q in ((-.5, waist), (-.22, 1), (.22, 1))], colour)


def snow(c):
    return petals(6, 50, .8, c[0])


def crystal(c):
    """A snowflake with six arms."""
    arm = ["-3.5,0! 3.5,0! 2.5,-50! -2.5,-50!", "0,-22! 15,-38! 18,-33! 2,-15!", "0,-22! -15,-38! -18,-33! -2,-15!"]
    arms = [turned(s, turn=a) for a in range(0, 360, 60) for s in arm]
    return fill(arms[0], c[0], *arms[1:])


def plum(c):
    rays = range(0, 360, 72)
    return petals(5, 46, .52, c[0]) + fill(turned(DOT, size=9), c[1], *(turned("-2,0! -1.5,-28! 1.5,-28! 2,0!", turn=a) for a in rays),
                                           *(turned(turned(DOT, 0, -28, size=4.5), turn=a) for a in rays))


def paulownia(c):
    """c: flowers, leaves, veins."""
    leaf, vein = "0,-6! 26,-16 42,2 40,24! 34,44 22,50! 14,66 0,80! -14,66 -22,50! -34,44 -40,24! -42,2 -26,-16", "-2,0! 2,0! 1,66! -1,66!"
    bell, at, bells = "0,4! 11,-6 9,-20! 0,-16 -9,-20! -11,-6", ((-20, 4, 78, .88), (20, 4, -78, .88), (0, 6)), []
    for x, turn, n in ((-44, -20, 2), (44, 20, 2), (0, 0, 3)):
        spike = [turned("-2,4! 2,4! 1,-50! -1,-50!", size=n / 3), turned(bell, 0, -n * 19, 0, .8)]
        spike += [turned(bell, k * (9 - i), -4 - i * 19, k * 42, 1 - i * .1) for i in range(n) for k in (-1, 1)]
        bells += [turned(q, x, -8, turn) for q in spike]
    veins = [turned(turned(vein, 0, y, t, z), *q) for q in at for y, t, z in ((2, 0, 1), (20, -70, .42), (20, 70, .42))]
    return fill(turned(leaf, *at[0]), c[1], *(turned(leaf, *q) for q in at[1:])) + fill(veins[0], c[2], *veins[1:]) + fill(bells[0], c[0], *bells[1:])


def bamboo(c):
    leaf = "0,0! 13,26 9,58 0,96! -11,56 -12,24"
    a, b, e, f = (turned(leaf, 0, -20, t, z) for t, z in ((64, .8), (-58, .86), (26, 1), (-18, 1.04)))
    return fill(a, c[0], e) + fill(b, c[1], f)


def cherry(c):
    """c: petals, heart."""
    petal = "0,-2! 20,-18 22,-40 8,-52! 0,-44! -8,-52! -22,-40 -20,-18"
    rays = [turned("-1.6,0! 1.6,0! 1,-24! -1,-24!", turn=a) for a in range(36, 396, 72)]
    return fill(turned(petal), c[0], *(turned(petal, turn=a) for a in range(72, 360, 72))) + fill(turned(DOT, size=8), c[1], *rays)


def maple(c):
    """c: leaf, veins."""
    lobe = "-7,0! -12,-26! -17,-30! -9,-40! 0,-58! 9,-40! 17,-30! 12,-26! 7,0!"
    at = ((0, 1), (58, .86), (-58, .86), (112, .6), (-112, .6))
    stalk = brush("0,0 4,24 12,44", 6, c[0], start=.9, end=.5)
    veins = [turned("-1.6,0! 1.6,0! .6,-44! -.6,-44!", turn=t, size=z) for t, z in at]
    return stalk + fill(turned(lobe), c[0], *(turned(lobe, turn=t, size=z) for t, z in at[1:])) + fill(veins[0], c[1], *veins[1:])


def chrysanthemum(c):
    """c: petals, heart, inner petals."""
    ring = lambda n, r, w, o: [turned(f"0,-8! {w},{-r*.6} {w*.9},{-r+4} 0,{-r} {-w*.9},{-r+4} {-w},{-r*.6}", turn=(i + o) * 360 / n) for i in range(n)]
    a, b = ring(16, 50, 8, 0), ring(12, 32, 7, .5)
    return fill(a[0], c[0], *a[1:]) + fill(b[0], c[2], *b[1:]) + fill(turned(DOT, size=11), c[1])


def fan_leaf(c):
    """Ginkgo: one fan with a slit."""
    return fill("0,40! -6,14 -46,-6! -38,-32 -8,-34! 0,-14! 8,-34! 38,-32 46,-6! 6,14", c[0]) + brush("0,40 0,14 0,-8", 5, c[1])


def waves(c):
    """Rings; in close rows, each over the one above, they become the scales of a calm sea."""
    return "".join(oval(0, 0, k, k, c[i % 2]) for i, k in enumerate((50, 45, 34, 29, 18, 13)))


def scale(c):
    return fill("-50,25! 0,-50! 50,25!", c[0])


def arrow(c):
    """Arrow feather."""
    return fill("-22,-50! 0,-26! 0,50! -22,26!", c[0]) + fill("22,-50! 0,-26! 0,50! 22,26!", c[1])


def hemp(c):
    star = "0,0! 8,-25 0,-50! -8,-25"
    return fill(turned(star), c[0], *(turned(star, turn=a) for a in range(60, 360, 60)))


def cloud(c):
    return fill("-50,14! -58,0 -44,-12! -40,-30 -14,-32! 4,-46 28,-30! 50,-30 50,-8! 62,4 48,14!", c[0]) + (
        brush("-34,4 -14,-12 8,2", 5, c[1]) + brush("6,-6 24,-18 38,0", 5, c[1]) if len(c) > 1 else "")


def moon(c):
    return fill(turned(DOT, size=44), c[0])


def rain(c):
    return brush("-20,-60 0,0 18,60", 5, c[0], start=.2, end=.2) + brush("26,-40 40,0 52,44", 4, c[0], start=.2, end=.2)


def bell(c):
    return fill(turned(DOT, size=34), c[0]) + fill("-34,2! 0,10 34,2! 33,10! 0,18 -33,10!", c[1]) + fill("-3,18! 3,18! 5,32! -5,32!", c[1])


def peony(c):
    """c: outer petals, inner petals, heart."""
    return petals(7, 50, .74, c[0]) + place(petals(6, 34, .7, c[1]), 0, 2, 20) + place(petals(5, 19, .6, c[0]), 0, 3, 8) + fill(turned(DOT, 0, 3, size=7), c[2])


def iris(c):
    """c: petals, throat, leaves."""
    r = brush("0,0 -3,34 -2,62", 7, c[2], start=1, end=.8) + brush("2,60 16,34 26,-2", 9, c[2], start=.9, end=.05)
    r += fill("0,0! -22,-4 -46,6 -42,34! -24,38 -6,20 0,0! 6,20 24,38 42,34! 46,6 22,-4", c[0])
    r += fill("0,4! -16,-22 -8,-46 0,-54! 8,-46 16,-22", c[0]) + fill("-8,4! -24,14 -34,26! -22,10", c[1], "8,4! 24,14 34,26! 22,10", "-3,0! 0,-30! 3,0!")
    return r


def pine(c):
    """A cluster of pine needles: c: needles, the light between them, heart."""
    rim = [(r * math.sin(math.radians(a)), -r * math.cos(math.radians(a)), True) for i, a in enumerate(range(-96, 97, 8)) for r in ((54, 44)[i % 2],)]
    needle = "-1.6,-8! 1.6,-8! .5,-46! -.5,-46!"
    rays = [turned(needle, turn=a) for a in range(-80, 81, 16)]
    return fill([(0, 10, True), *rim], c[0]) + fill(rays[0], c[1], *rays[1:]) + fill("-15,2! 0,-12 15,2! 0,12", c[2])


def wisteria(c):
    """A hanging cluster: c: blossoms, light, leaves."""
    r = fill("0,-40! 30,-56 52,-40! 28,-30", c[2], "0,-40! -30,-56 -52,-40! -28,-30")
    for i, (n, y) in enumerate(((4, -32), (3, -14), (3, 4), (2, 22), (1, 40))):
        for k in range(n):
            x = (k - (n - 1) / 2) * 17
            r += fill(turned(DOT, x, y, 0, 11), c[(i + k) % 2])
    return r


def clover(c):
    """Bush clover: c: leaves, blossoms."""
    stalk = brush("-34,40 -6,0 38,-44", 5, c[0], start=.8, end=.3)
    leaf = "0,0! 11,-12 8,-28 0,-32 -8,-28 -11,-12"
    at = ((-14, 12, -70), (-8, 6, 60), (8, -12, -60), (12, -18, 70), (26, -32, -40))
    return stalk + fill(turned(leaf, *at[0]), c[0], *(turned(leaf, *q) for q in at[1:])) + "".join(
        fill(turned("0,6! 8,-4 0,-12 -8,-4", x, y, t), c[1]) for x, y, t in ((-26, 18, 20), (-2, -18, -20), (22, -8, 30), (38, -46, 10), (4, 16, 60)))


def persimmon(c):
    """c: fruit, calyx."""
    return fill("0,-26 30,-28 44,-4 34,26 0,36 -34,26 -44,-4 -30,-28", c[0]) + fill("0,-30! 16,-38! 14,-24! 30,-16! 8,-14 0,-4! -8,-14 -30,-16! -14,-24! -16,-38!", c[1])


def grass(c):
    """Pampas grass before the moon: c: moon, plumes."""
    r = fill(turned(DOT, 0, -6, size=42), c[0])
    for x, y, t in ((-30, -44, -26), (2, -58, 2), (32, -40, 30)):
        r += brush(f"0,52 {x*.4},10 {x},{y}", 5, c[1], start=.8, end=.5) + fill(turned("0,26! 11,6 4,-26! -9,2", x, y + 6, t), c[1])
    return r


def reeds(c):
    return "".join(brush(f"0,52 {x*.4},10 {x},{y}", 5, c[0], start=.8, end=.5) + fill(turned("0,26! 11,6 4,-26! -9,2", x, y + 6, t), c[0]) for x, y, t in ((-30, -44, -26), (2, -58, 2), (32, -40, 30)))


def willow(c):
    """Twigs hanging from a bough, with pairs of slim leaves; c: leaves, wood."""
    r, leaf = brush("-46,-52 -10,-48 44,-56", 7, c[1], start=.4, end=.9), "0,0! 6,13 0,32! -5,14"
    leaves = []
    for x, low in ((-34, 34), (-4, 62), (26, 26)):
        r += brush(f"{x},-50 {x+10},{(low-50)/2} {x+4},{low}", 4, c[1], start=.8, end=.5)
        leaves += [turned(leaf, x + 9 * math.sin((y + 50) / (low + 50) * 2.6), y, k * 38) for y in range(-34, low, 21) for k in (-1, 1)] + [turned(leaf, x + 4, low - 4)]
    return r + fill(leaves[0], c[0], *leaves[1:])


def butterfly(c):
    """c: wings, spots."""
    r = ""
    for k in (1, -1):
        m = lambda s: [(k * x, y, q) for x, y, q in points(s)]
        r += fill(m("3,-4! 12,-44 50,-52 54,-26! 46,-4 24,4 3,4!"), c[0], m("3,4! 26,4 40,20 30,42! 14,44 4,28 3,8!")) + fill(m("18,-18! 34,-38 44,-28! 34,-14"), c[1], m(turned(DOT, 20, 22, 0, 7)))
    return r + brush("0,-18 0,8 0,26", 8, c[1], start=.6, end=.3) + brush("0,-16 8,-34 18,-44", 3, c[1]) + brush("0,-16 -8,-34 -18,-44", 3, c[1])


def crane(c):
    """Flying, seen from the side; c: feathers, wing tips, crown."""
    r = fill("-54,4! -30,-6 -8,-4! -16,-30 0,-54! 12,-52 30,-44! 22,-28! 34,-26! 22,-12! 30,-8! 18,2! 40,14 54,30! 24,22 0,18 -20,8!", c[0])
    return r + fill("0,-54! 12,-52 30,-44! 22,-40! 8,-44!", c[1], "22,-28! 34,-26! 24,-20!", "34,10! 54,30! 30,22!") + fill("-54,4! -44,-2! -40,2!", c[2])


def fan(c):
    """Open, with a band along its edge; c: paper, ribs and band."""
    ring = lambda r, span, step: [(r * math.sin(math.radians(a)), 34 - r * math.cos(math.radians(a)), True) for a in range(-span, span + 1, step)]
    ribs = [turned("-2,0! 2,0! 1.4,-70! -1.4,-70!", 0, 34, a) for a in range(-56, 57, 16)]
    return fill(ribs[0], c[1], *ribs[1:]) + fill(ring(76, 60, 8) + ring(30, 60, 20)[::-1], c[0]) + fill(ring(68, 60, 8) + ring(58, 60, 8)[::-1], c[1])


def bolt(c):
    return fill("-4,-56! 26,-56! 8,-14! 30,-14! -18,56! -4,4! -26,4!", c[0])


def temari(c):
    return fill(turned(DOT, size=46), c[0]) + fill(turned("0,-46 17,0 0,46 -17,0"), c[1], turned("0,-46 17,0 0,46 -17,0", turn=60), turned("0,-46 17,0 0,46 -17,0", turn=120)) + fill(turned(DOT, size=9), c[2])


MOTIFS = {f.__name__: f for f in (
    snow, crystal, plum, paulownia, bamboo, cherry, maple, chrysanthemum, fan_leaf, waves, scale, arrow, hemp, cloud, moon, rain, bell,
    peony, iris, pine, wisteria, clover, persimmon, grass, reeds, willow, butterfly, crane, fan, bolt, temari)}


def inside(x, y, p):
    hit = False
    for (ax, ay, _), (bx, by, _) in zip(p, p[1:] + p[:1]):
        hit ^= (ay > y) != (by > y) and x < (bx - ax) * (y - ay) / (by - ay) + ax
    return hit


def scatter(s, lie, motif, colours, step, size, start, turn=24, rows=.78):
    """The motif in staggered rows over the lower part of the outline (from `start`, 0 to 1), cut off at the outline.

    `lie` tells how the cloth lies: where a place of it goes, how far it turns there and how much it widens.
    """
    p, r, row = points(s), "", 0
    x0, x1, y0, y1 = min(q[0] for q in p), max(q[0] for q in p), min(q[1] for q in p), max(q[1] for q in p)
    y = y0 + (y1 - y0) * start + step * .3
    while y < y1 + step * 1.4:
        x = x0 + step * (.2 if row % 2 else .72) - step * 2.1
        while x < x1 + step * 2.5:
            k = math.sin(x * 12.9 + y * 78.2) * (turn > 0)                 # a steady little irregularity
            mx, my, lean, wide = lie(x + k * step * .08, y - k * step * .06)
            z = size * wide * (1 + k * .1)
            if any(inside(mx + a * 48 * z, my + b * 48 * z, p) for a in (-1, 0, 1) for b in (-1, 0, 1)):
                r += place(MOTIFS[motif](colours), mx, my, k * turn + lean, z)
            x += step * 1.05
        y, row = y + step * rows, row + 1
    return clip(s, r)
