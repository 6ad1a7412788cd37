"""What the girls hold, drawn around the fist at 0,0 and reaching at most 150 to the left."""
from ink import *
from motifs import petals


def mallet():
    barrel = "-98,-172! -106,-126 -98,-78! 0,-68 98,-78! 106,-126 98,-172! 0,-162"
    r = block("-13,66! 13,66! 12,-70! -12,-70!", WOOD) + block(barrel, GOLD)
    r += clip(barrel, fill("-110,-100! 0,-86 110,-100! 110,-60! -110,-60!", "#C38A2A") + fill("-72,-180! -54,-180! -58,-60! -76,-60!", RED) + fill("72,-180! 54,-180! 58,-60! 76,-60!", RED))
    return place(r + place(petals(6, 27, .7, RED), 0, -122) + oval(0, -122, 8, 8, GOLD2), 0, 0, -12)


def fan(a=RED, b=RED2, seal=GOLD):
    R, n = 186, 7
    ray = lambda a, k: (R * k * math.sin(math.radians(a)), -R * k * math.cos(math.radians(a)), True)
    r = "".join(brush([ray(q, -.08), ray(q, .5)], 10, WOOD, start=1, end=1) for q in (-50, -25, 0, 25, 50))
    for i in range(n):
        u, v = -54 + i * 108 / n, -54 + (i + 1) * 108 / n
        r += block([ray(u, .36), ray(u, 1), ray((u + v) / 2, 1.03), ray(v, 1), ray(v, .36)], (a, b)[i % 2], 9)
    return place(r + oval(0, -R * .69, 39, 39, seal), 0, 0, -3)


def bell_wand():
    """Shrine bells on a golden rod, with ribbons."""
    r = ""
    for x, colour in ((-34, RED), (0, WASHI), (30, LEAF)):
        r += block(f"-6,58! 8,58! {x*.8+12},110 {x+16},176! {x-14},178! {x*.8-10},112", colour, 8)
    r += block("-9,64! 9,64! 8,-60! -8,-60!", GOLD)
    for y, xs in ((-66, (-54, -18, 18, 54)), (-112, (-36, 0, 36)), (-154, (-16, 18))):
        r += brush(f"{xs[0]-12},{y} 0,{y+9} {xs[-1]+12},{y}", 9, WOOD, start=1, end=1)
        for x in xs:
            r += place(block("0,-20 19,-6 15,16 0,22 -15,16 -19,-6", GOLD, 8) + brush("-15,4 0,9 15,4", 5, WOOD, start=1, end=1) + oval(-5, -8, 4, 4, GOLD2), x, y)
    return place(r, 0, 0, -8)


def round_fan(paper=WASHI, picture=""):
    """A festival fan on a stick."""
    leaf = "0,-46! -58,-54 -104,-110 -84,-182 0,-206 84,-182 104,-110 58,-54"
    r = block("-9,72! 9,72! 7,-60! -7,-60!", WOOD2) + block(leaf, paper) + clip(leaf, picture)
    return place(r + brush("0,-46 0,-120 0,-200", 5, WOOD2, start=1, end=.3) + brush("-50,-60 0,-44 50,-60", 9, WOOD2, start=1, end=1), 0, 0, -10)
