"""What the girls hold, drawn around the fist at 0,0 and reaching at most 150 to the left."""
from ink import *
from motifs import DOT, MOTIFS, petals


def flip(s):
    """The same outline on the other side of 0."""
    return [(-x, y, c) for x, y, c in points(s)]


def stick(top, bottom, w=13, colour=WOOD):
    return block(f"{-w},{bottom}! {w},{bottom}! {w*.85:g},{top}! {-w*.85:g},{top}!", colour, 10)


def mallet():
    barrel = "-98,-172! -106,-126 -98,-78! 0,-68 98,-78! 106,-126 98,-172! 0,-162"
    r = stick(-70, 66) + block(barrel, GOLD)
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
    r += stick(-60, 64, 9, GOLD)
    for y, xs in ((-66, (-54, -18, 18, 54)), (-112, (-36, 0, 36)), (-154, (-16, 18))):
        r += brush(f"{xs[0]-12},{y} 0,{y+9} {xs[-1]+12},{y}", 9, WOOD, start=1, end=1)
        for x in xs:
            r += place(block("0,-20 19,-6 15,16 0,22 -15,16 -19,-6", GOLD, 8) + brush("-15,4 0,9 15,4", 5, WOOD, start=1, end=1) + oval(-5, -8, 4, 4, GOLD2), x, y)
    return place(r, 0, 0, -8)


def round_fan(paper=WASHI, picture=""):
    """A festival fan on a stick."""
    leaf = "0,-46! -58,-54 -104,-110 -84,-182 0,-206 84,-182 104,-110 58,-54"
    r = stick(-60, 72, 8, WOOD2) + block(leaf, paper) + clip(leaf, picture)
    return place(r + brush("0,-46 0,-120 0,-200", 5, WOOD2, start=1, end=.3) + brush("-50,-60 0,-44 50,-60", 9, WOOD2, start=1, end=1), 0, 0, -10)


def abacus():
    frame = "-64,-196! 64,-196! 64,14! -64,14!"
    r = block(frame, WOOD) + fill("-48,-180! 48,-180! 48,-2! -48,-2!", GOLD2)
    for i, x in enumerate((-32, -11, 11, 32)):
        r += fill(f"{x-2},-180! {x+2},-180! {x+2},-2! {x-2},-2!", WOOD)
        r += "".join(fill(turned("11,0! 0,8! -11,0! 0,-8!", x, y), INK) for y in [(-166, -158)[i % 2]] + [q - (i * 7) % 16 for q in (-92, -74, -56, -20)])
    return place(r + fill("-50,-142! 50,-142! 50,-130! -50,-130!", WOOD), -8, 0, -12)


def tea_bowl(glaze="#4F6B52", drip="#C9D0A8"):
    bowl = "-74,-92! -70,-34 -40,4! 0,12 40,4! 70,-34 74,-92!"
    r = block(bowl, glaze) + clip(bowl, fill("-80,-100! 80,-100! 76,-58 50,-40 34,-62 10,-30 -16,-58 -44,-34 -74,-60!", drip))
    r += block("-74,-92! 0,-112 74,-92! 0,-72", WASHI2, 9) + fill("-58,-92! 0,-106 58,-92! 0,-78", LEAF)
    steam = "".join(brush(s, 10, WASHI, start=.1, end=.1) for s in ("-22,-124 -34,-150 -14,-172 -26,-200", "18,-122 30,-146 10,-168 24,-192"))
    return place(steam + r, -34, 14, -6)


def pestle():
    """For pounding rice cakes."""
    head = "-44,-214! 0,-224 44,-214! 52,-150 44,-92! 0,-82 -44,-92! -52,-150"
    r = stick(-92, 92, 12, WOOD2) + block(head, "#D9B27C") + clip(head, fill("-60,-112! 0,-100 60,-112! 60,-70! -60,-70!", WOOD2) + brush("-20,-210 -26,-150 -20,-100", 6, WOOD2))
    return place(r + block("-46,-204! -56,-236 -28,-250 0,-242 30,-254 58,-232 46,-204! 26,-184 8,-198! -10,-176 -30,-192!", WASHI, 9), 0, 0, -10)


def pearl():
    r = block(turned(DOT, -16, -96, 0, 74), "#BFE0DC") + clip(turned(DOT, -16, -96, 0, 74), fill("-100,-80! -20,-44 70,-96! 70,0! -100,0!", "#7FB7B8") + brush("-70,-76 -30,-112 20,-90 44,-116", 13, WASHI, start=.1, end=.1))
    r += oval(-42, -126, 18, 14, WASHI) + oval(-18, -142, 7, 6, WASHI)
    flame = "".join(block(s, GOLD, 8) for s in ("-78,-30! -106,-70 -96,-110! -84,-80 -66,-56!", "46,-30! 76,-66 70,-116! 54,-84 36,-56!"))
    return flame + r + block("-70,-22! -20,-10 40,-22! 24,6 -16,14 -50,4!", GOLD, 9)


def flute():
    tube = "-151,-60! -145,-90! 151,-30! 145,0!"
    r = block(tube, "#C08A50") + "".join(brush(f"{x},{-89+(x+150)*.2:g} {x+2},{-61+(x+150)*.2:g}", 12, RED, start=1, end=1) for x in (-112, -40, 66, 122))
    r += "".join(oval(x, -45 + x * .2, 8, 7, INK) for x in (-84, -12, 14, 40))
    return r + brush("146,-14 158,30 150,70", 8, RED, start=1, end=.8) + block("142,64! 160,64! 164,104 150,112 138,104!", RED, 7)


def bell_rope():
    """A braided cord with a big bell, as it hangs before shrines."""
    r = "".join(block(turned("-18,-14! 0,-22 18,-10! 16,12 -2,20 -18,8!", -2 + 5 * math.sin(i), -i * 27 + 58), (RED, WASHI)[i % 2], 8) for i in range(6))
    r += block("0,-204 54,-184 66,-134 40,-98 0,-88 -40,-98 -66,-134 -54,-184", GOLD) + brush("-62,-140 0,-124 62,-140", 11, WOOD, start=1, end=1)
    return place(r + fill("-7,-126! 7,-126! 10,-92! -10,-92!", INK) + oval(0, -122, 11, 9, INK) + oval(-24, -170, 11, 9, GOLD2), 0, 0, -8)


def wool_ball(a="#D9748A", b="#A84E64"):
    ball = turned(DOT, -14, -78, 0, 78)
    r = block(ball, a) + clip(ball, "".join(brush(s, 8, b, start=.6, end=.6) for s in (
        "-90,-110 -30,-150 50,-130", "-94,-84 -24,-124 64,-100", "-92,-56 -20,-98 66,-74", "-40,-160 -60,-80 -30,0", "-10,-160 -26,-80 10,0", "20,-156 10,-80 46,-10")))
    return brush("50,-50 100,-10 80,60 40,90", 9, INK, start=1, end=.6) + brush("50,-52 98,-12 78,58 38,88", 5, a, start=1, end=.8) + r + oval(-44, -118, 12, 8, SAKURA)


def peach():
    skin = "0,8 -56,-8 -78,-66 -54,-122 -12,-130! 8,-160! 20,-128! 62,-116 74,-62 50,-6"
    r = block("-60,-4! -114,-14 -126,-62! -84,-66 -56,-34!", LEAF, 9) + block("44,-2! 98,-8 112,-54! 72,-60 44,-32!", LEAF, 9)
    r += block(skin, SAKURA) + clip(skin, fill("-90,-60! -40,-110 -10,-130! -40,-70 -30,10! -90,20!", "#F7DDD8") + fill("60,-130! 90,-60 40,20! 10,10! 50,-40", PLUM))
    return r + brush("10,-146 -20,-100 -14,-40 -4,-10", 8, "#A84E64", start=.8, end=.2)


def hand_bell():
    """A bell held upside down by its handle, so that it can ring any moment."""
    shape = "-20,40! 20,40! 48,12 56,-46! 74,-76! 0,-92 -74,-76! -56,-46! -48,12"
    r = block(shape, GOLD) + clip(shape, fill("-80,-50! 0,-64 80,-50! 80,-36! 0,-50 -80,-36!", "#C38A2A") + brush("-26,24 -38,-6 -42,-40", 10, GOLD2))
    r += block("-74,-76! 0,-96 74,-76! 0,-56", "#8A5A24", 9) + oval(4, -76, 17, 12, INK)
    return place(stick(-40, 62, 11, RED) + place(r, 0, -84), 0, 0, -14)


def drum():
    """A small drum on a stick with two beads on cords."""
    r = stick(-60, 84, 9, RED)
    for m in (points, flip):
        r += brush(m("56,-130 84,-110 96,-76"), 8, INK, start=1, end=1) + block(turned(m(DOT), m("98,0")[0][0], -66, 0, 15), GOLD, 8)
    return place(r + block(turned(DOT, 0, -130, 0, 68), RED) + fill(turned(DOT, 0, -130, 0, 54), WASHI) + swirl(), 0, 0, -10)


def swirl():
    """Three commas turning around each other."""
    comma = "0,-2! 10,-8 26,-6 28,-22 18,-36 0,-38! 10,-28 6,-16 -6,-10"
    return "".join(fill(turned(comma, 0, -130, a), INK) for a in (0, 120, 240))


def umbrella(a=RED, b=WASHI):
    """A closed paper umbrella."""
    cone = "-8,-236! 8,-236! 30,-190 46,-60! 24,-44 0,-40 -24,-44 -46,-60! -30,-190"
    r = stick(-60, 130, 8) + block(cone, a) + clip(cone, fill("-60,-150! 0,-138 60,-150! 60,-104! 0,-92 -60,-104!", b) + "".join(brush(f"{x*.2},-234 {x},-150 {x*1.6},-40", 5, INK, start=.5, end=1) for x in (-18, -6, 6, 18)))
    return place(r + block("-12,-252! 12,-252! 14,-226! -14,-226!", INK, 7), -6, 0, -14)


def lantern(paper="#F7E3B0", sign=""):
    """A paper lantern hanging from a short rod."""
    body = "-48,-10! -70,30 -72,76 -48,116! 48,116! 72,76 70,30 48,-10!"
    r = brush("20,-6 -40,-40 -96,-52", 17, INK, start=1, end=.9) + brush("19,-8 -41,-42 -96,-54", 9, WOOD, start=1, end=.9) + brush("-92,-50 -94,-30 -92,-8", 6, INK, start=1, end=1)
    lamp = block(body, paper) + clip(body, "".join(brush(f"-76,{y} 0,{y+8} 76,{y}", 4, "#D9A860", start=1, end=1) for y in range(12, 110, 20)) + fade(body, "#EFA94A", 20, 130, .8))
    lamp += block("-50,-22! 50,-22! 50,-4! -50,-4!", INK, 6) + block("-50,110! 50,110! 50,126! -50,126!", INK, 6) + sign
    return r + place(lamp, -84, 12, 0, .82)


def drumstick():
    return place(stick(-190, 60, 13, "#E3BE86") + block("-16,-196! 0,-208 16,-196! 17,-176! -17,-176!", RED, 9), 0, 0, -24)


def dango():
    r = stick(-60, 70, 6, WOOD2)
    for y, colour in ((-58, "#B9C98A"), (-118, WASHI), (-178, SAKURA)):
        r += block(turned("1,.1 .1,1 -1,.05 0,-1", 0, y, 0, 42), colour) + oval(-14, y - 14, 9, 7, "#FFFFFF")
    return place(r, 0, 0, -16)


def plaque():
    """A votive tablet with a cord."""
    board = "-92,-166! 0,-206! 92,-166! 88,-40! -88,-40!"
    r = brush("-30,-186 0,-244 30,-186", 8, RED, start=1, end=1) + block(board, "#E3BE86") + clip(board, brush("-90,-70 0,-62 90,-70", 4, WOOD2, start=1, end=1) + brush("-90,-150 0,-158 90,-146", 4, WOOD2, start=1, end=1))
    horse = "-46,-64! -40,-96 -20,-112! 10,-108 22,-134! 34,-150 40,-138! 54,-128 50,-116! 38,-114 32,-96! 34,-64! 24,-64! 18,-88! -14,-88! -30,-64!"
    r += fill(horse, CRIMSON) + brush("-42,-98 -62,-92 -66,-70", 8, INK) + brush("10,-112 18,-136 30,-150", 8, INK, start=.6)
    return place(r + block("-96,-162! 0,-206! 96,-162! 96,-180! 0,-226! -96,-180!", WOOD, 8), -4, 26, -8, .94)


def cup():
    """A steaming cup with a sleepy face."""
    body = "-50,-96! -52,-40 -44,4! 0,12 44,4! 52,-40 50,-96!"
    r = "".join(brush(s, 10, WASHI, start=.1, end=.1) for s in ("-14,-116 -26,-142 -8,-162 -18,-188", "18,-114 30,-136 12,-156 22,-180"))
    r += block(body, WASHI) + clip(body, fill("-60,-24! 0,-14 60,-24! 60,20! -60,20!", SLATE)) + block("-50,-96! 0,-110 50,-96! 0,-82", "#8A6A3A", 9)
    return r + brush("-30,-56 -20,-50 -10,-56", 6, INK, start=.5, end=.5) + brush("10,-56 20,-50 30,-56", 6, INK, start=.5, end=.5) + brush("-5,-42 0,-38 5,-42", 5, RED, start=.5, end=.5)


def pinwheel(a=RED, b=GOLD2):
    """A paper windmill."""
    blade = "0,0! -10,-60 26,-92! 40,-50 30,-20!"
    r = stick(-110, 74, 6, WOOD2)
    for i in range(4):
        r += block(turned(blade, 0, -118, i * 90 - 20), (a, b)[i % 2], 9) + fill(turned("0,0! 4,-50 26,-92! 16,-44", 0, -118, i * 90 - 20), WASHI)
    return place(r + block(turned(DOT, 0, -118, 0, 11), GOLD, 7), 0, 0, -10)


def candy_apple():
    ball = "0,-78 -44,-84 -70,-126 -52,-172 -14,-180! 0,-172 14,-180! 52,-172 70,-126 44,-84"
    r = stick(-80, 72, 7, WOOD2) + block(ball, RED) + clip(ball, fill("20,-190! 80,-130 40,-70! 0,-70! 44,-110 30,-160", CRIMSON) + brush("-44,-112 -50,-140 -30,-164", 13, SAKURA))
    return place(r + block("-30,-84! 0,-74 30,-84! 22,-66 0,-60 -22,-66", "#F0B48A", 7), 0, 0, -12)


def mirror_disc():
    """A round hand mirror of polished bronze."""
    r = stick(-50, 84, 10, CRIMSON) + block(turned(DOT, 0, -118, 0, 84), GOLD) + fill(turned(DOT, 0, -118, 0, 68), "#DCE9EA")
    r += clip(turned(DOT, 0, -118, 0, 68), fill("-70,-110! -20,-190! 10,-190! -60,-80!", "#FFFFFF") + fill("0,-50! 60,-160! 76,-160! 24,-50!", "#FFFFFF"))
    return place(r, 0, 0, -12)


def sweet_potato():
    body = "-46,-178! -64,-130 -56,-70 -28,-24! 8,-20 36,-50 44,-110 24,-160! 6,-190 -24,-196"
    r = block(body, "#8E3B52") + clip(body, fill("-80,-200! 60,-210! 50,-140 20,-128! 6,-142! -14,-120! -34,-140! -70,-122!", GOLD2) + brush("-20,-180 -14,-160 -22,-146", 7, GOLD) + brush("-44,-90 -34,-60 -24,-44", 7, "#B9657A"))
    steam = "".join(brush(s, 9, WASHI, start=.1, end=.1) for s in ("-30,-206 -42,-228 -24,-246", "4,-206 16,-226 0,-246"))
    wrap = "-60,-62! -26,-76! -4,-58! 20,-80! 48,-58! 40,20! -40,24!"
    return place(steam + r + block(wrap, WASHI) + clip(wrap, brush("-50,-30 0,-22 50,-34", 5, MIST, start=1, end=1) + brush("-50,-8 0,0 50,-12", 5, MIST, start=1, end=1)), -6, 10, -8)


def rice_ball():
    """Two bites are already missing."""
    body = "0,-150 -30,-136 -86,-48 -74,-14! 0,-4 74,-14! 86,-48 50,-104! 40,-96 26,-104! 24,-122 10,-130!"
    return place(block(body, WASHI) + block("-34,-64! 34,-64! 36,-2! -36,-2!", "#2E4032", 9) + "".join(oval(x, y, 4, 3, WASHI2) for x, y in ((-52, -40), (-30, -96), (2, -110), (56, -36), (-8, -84))), -8, 16, -6)


def cards():
    """A hand of flower cards, spread like a fan."""
    r = ""
    for turn, ground, motif, colours, y in ((-42, GOLD2, "pine", (PINE, MOSS, GOLD), -92), (-14, RED, "moon", (WASHI,), -116),
                                            (14, WASHI, "cherry", (PLUM, GOLD2), -106), (42, MIST, "iris", (WISTERIA, GOLD2, LEAF), -108)):
        face = "-36,-158! 36,-158! 36,-44! -36,-44!"
        r += place(block("-43,-165! 43,-165! 43,-32! -43,-32!", CRIMSON, 9) + fill(face, ground) + clip(face, place(MOTIFS[motif](colours), 0, y, 0, .62)), 0, 0, turn)
    return place(r, 0, 0, -14)
