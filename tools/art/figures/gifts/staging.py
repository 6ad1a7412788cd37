"""What players choose for their girls: how she comes on, and what falls around her. The names tell what to draw.

Each of these pictures is to be known at 50 pixels. So a movement is a doll in its pose with one arrow, on the colour of the
face that it is made with; an effect is one large flake on the colour of its light.
"""
import json

from gifts.shapes import *
from make import CONTENT

FRAME = "-112,-104! -104,-112! 104,-112! 112,-104! 112,104! 104,112! -104,112! -112,104!"
ARROW = "-26,54! -26,4! -62,4! 0,-60! 62,4! 26,4! 26,54!"              # points up
BURST = [(r * math.sin(a), -r * math.cos(a), True) for i in range(20) for a, r in ((math.tau * i / 20, (118, 70)[i % 2]),)]

# By way: the doll's place, turn and size, where her hands are, and the arrow's place, turn and size.
WAYS = {
    "左から": ((32, -18, 14, .86), "-96,66 100,14", (-58, 58, 90, .95)),
    "右から": ((-32, -18, -14, .86), "-100,14 96,66", (58, 58, -90, .95)),
    "下から": ((0, -40, 0, .84), "-98,-30 98,-30", (0, 68, 0, .95)),
    "上から": ((0, 44, 0, .84), "-106,14 106,14", (0, -72, 180, .95)),
    "左に大きく": ((-54, 24, 8, 1.4), "-80,80 92,10", (66, 62, 90, .9)),
    "右に大きく": ((54, 24, -8, 1.4), "-92,10 80,80", (-66, 62, -90, .9)),
    "飛び出す": ((0, 12, -10, .8), "-106,-44 108,20", None),
}
GROUNDS = {"すまし顔": INDIGO, "ほほえみ": "#5E9A5A", "ほほえみと光": GOLD, "満面の笑み": "#6FB3DC", "満面の笑みと花": "#F2A9BA", "大笑い": "#A184D6"}
STAR = "0,-34! 8,-8! 34,0! 8,8! 0,34! -8,8! -34,0! -8,-8!"
FALLING = {"光": fill(STAR, "#FFF6D8"), "花": motif("cherry", (WASHI, CRIMSON), size=.8)}
EYES = "".join(oval(x, 10, 9, 12, INK) for x in (-25, 25))
LAUGHING = "".join(brush(s, 9, INK, start=.6, end=.6) for s in ("-37,14 -26,0 -14,14", "37,14 26,0 14,14"))
LOOKS = {
    "すまし顔": EYES + brush("-9,34 0,36 9,34", 8, CRIMSON, start=.8, end=.8),
    "ほほえみ": EYES + fill("-16,26! 0,30 16,26! 10,42 -10,42", CRIMSON),
    "満面の笑み": LAUGHING + brush("-18,26 0,39 18,26", 9, CRIMSON, start=.6, end=.6),
    "大笑い": LAUGHING + fill("-24,20! 0,24 24,20! 15,48 -15,48", CRIMSON),
}


def doll(face, hands):
    """Head and shoulders around 0,0; each hand at its place."""
    r = ""
    for side, (x, y, _) in zip((-1, 1), points(hands)):
        r += block(round_(x, y, 15), SKIN, 10) + block(f"{side*12},46! {side*34},42! {x-side*4},{y-22}! {x-side*8},{y+26}! {side*24},88!", RED, 11)
    r += block("-26,44! 26,44! 46,130! -46,130!", RED, 11) + fill("-22,46! 22,46! 0,84!", WASHI)
    r += block("-66,44! -72,-10 -54,-62 0,-80 54,-62 72,-10 66,44! 40,56 -40,56", "#4A4052", 11)
    r += fill("-50,-6! -30,-14! -15,-8! 0,-16! 15,-8! 30,-14! 50,-6! 52,20 30,50 0,56 -30,50 -52,20", SKIN)
    return r + "".join(oval(x, 28, 9, 6, SAKURA) for x in (-40, 40)) + LOOKS[face] + place(motif("plum", (WASHI, RED), size=.5), 46, -50)


def motion(name):
    way, look = name.split("・")
    at, hands, arrow = WAYS[way]
    face, _, around = look.partition("と")
    r = fill(FRAME, GROUNDS[look])
    r += "".join(place(FALLING[around], *q) for q in ((-84, -80), (84, -80), (86, 2), (-86, 10))) if around else ""
    r += place(doll(face, hands), *at) + place(block(ARROW, WASHI), *arrow) if arrow else block(BURST, WASHI) + place(doll(face, hands), *at)
    return block(FRAME, INK, 8) + clip(FRAME, r)


LIGHTS = {"金": "#F0B32E", "桜": "#F2A0B4", "空": "#63AEE0", "若葉": "#6DAE55", "夕焼け": "#E2622F", "藤": "#8C6CC0", "月": "#EEF1F8"}


def inked(colour, *shapes):
    """Shapes that grow together, with one edge of ink around them."""
    return "".join(line(s, 17) for s in shapes) + fill(shapes[0], colour, *shapes[1:])


def petal():
    r = inked("#FFF1F3", "0,94! -58,50 -70,-20 -44,-78 -14,-92! 0,-64! 14,-92! 44,-78 70,-20 58,50")
    return place(r + fill("0,92! -36,56 -38,0 0,-44! 38,0 36,56", SAKURA) + fill("0,92! -22,62 -16,24 0,0! 16,24 22,62", PLUM), turn=24)


def leaf():
    lobe = "-10,8! -17,-40! -36,-50! -17,-68! 0,-106! 17,-68! 36,-50! 17,-40! 10,8!"
    at = ((0, 1), (58, .94), (-58, .94), (114, .7), (-114, .7))
    veins = "".join(brush([(0, 0, False), *turned("0,-40 0,-78", turn=a, size=z)], 8, GOLD2, start=.9, end=.3) for a, z in at)
    return place(brush("0,10 4,60 22,96", 32, INK, start=1, end=.8) + inked(CRIMSON, *(turned(lobe, turn=a, size=z) for a, z in at)) + brush("0,10 4,60 20,92", 14, CRIMSON, start=1, end=.8) + veins, 0, 6, -14, 1.08)


def crystal():
    arm = ("-8,0! 8,0! 8,-98! -8,-98!", "-6,-42! 30,-78! 40,-68! 0,-28!", "6,-42! -30,-78! -40,-68! 0,-28!")
    return inked("#FFFFFF", *(turned(s, turn=a) for a in range(0, 360, 60) for s in arm))


def gold_leaf():
    """A sheet with a corner turned up."""
    r = inked(GOLD, "-82,-78! 0,-86 84,-76! 80,0 88,34! 34,84! -20,80 -84,84! -78,0")
    r += fill("-82,-78! 0,-86 40,-80! -80,40! -78,0", "#FFE79A") + fill("62,-78! 84,-76! 82,-40! -34,80! -62,81!", "#FFE79A")
    return place(r + block("88,34! 34,84! 26,28!", "#A8691A", 9), turn=-7)


def spark():
    star = [(r * math.sin(a), -r * math.cos(a), True) for i in range(16) for a, r in ((math.tau * i / 16, (104, 28, 62, 28)[i % 4]),)]
    return inked("#FFE34A", star) + fill(turned(star, size=.5), "#FFFFFF")


def firefly():
    """Its tail shines."""
    r = block(round_(0, 50, 54, 50), "#D9F25E") + fill(round_(0, 56, 30, 28), "#FFFFF0")
    r += "".join(brush(m("-8,-70 -26,-92 -46,-96"), 11, INK, start=1, end=.8) for m in (points, flip))
    r += block(round_(0, -56, 30, 26), RED) + "".join(block(m("0,-44! -34,-36 -62,10 -50,62! -22,50 0,0!"), "#3A3440") for m in (points, flip))
    return place(r, turn=28)


FLAKES = {"花びら": petal, "木の葉": leaf, "粉雪": crystal, "金箔": gold_leaf, "火の粉": spark, "ほたる": firefly}


def effect(name):
    flake, light = name.split("・")
    return block(FRAME, INK, 8) + fill(FRAME, LIGHTS[light]) + place(FLAKES[flake](), size=.92)


def dice():
    """Left to chance."""
    top, left, right = "0,-66! 62,-36! 0,-4! -62,-36!", "-62,-36! 0,-4! 0,68! -62,34!", "62,-36! 0,-4! 0,68! 62,34!"
    one = block(left, WASHI) + block(right, WASHI2) + block(top, "#FFFDF6") + fill(round_(0, -36, 19, 10), RED)
    one += "".join(fill(round_(x, y, 7, 9), INK) for x, y in ((-46, -8), (-16, 36), (46, -8), (31, 14), (16, 36)))
    return place(one, -44, -26, -8, 1.05) + place(one, 54, 44, 12, .86)


def title():
    """The ribbon with a player's title."""
    tail = "-58,2! -122,2! -102,34! -122,66! -58,66!"
    plate = "-86,-40! 0,-56 86,-40! 86,36! 0,20 -86,36!"
    r = "".join(block(m(tail), CRIMSON) for m in (points, flip)) + block(plate, RED) + brush("-78,-30 0,-45 78,-30", 5, GOLD2, start=1, end=1) + brush("-78,26 0,11 78,26", 5, GOLD2, start=1, end=1)
    return r + block(round_(0, -12, 42), GOLD) + motif("plum", (CRIMSON, GOLD2), 0, -12, 0, .74)


def choices():
    """Every choice by the last part of its icon's address."""
    staging = json.loads((CONTENT / "tables/staging.json").read_text(encoding="utf-8"))
    drawings = {"shogo": title, "voice_random": dice, "Motion_random": dice, "Skill_eff_random": dice}
    for kind, prefix, draw in (("movements", "Motion_", motion), ("effects", "Skill_eff_", effect)):
        drawings |= {prefix + option["id"]: lambda draw=draw, name=option["name"]: draw(name) for option in staging[kind]}
    return drawings
