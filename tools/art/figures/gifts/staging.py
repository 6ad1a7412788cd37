"""What players choose for their girls: how she comes on, and what falls around her. The names tell what to draw."""
import json

from gifts.shapes import *
from make import CONTENT

FRAME = "-112,-112! 112,-112! 112,112! -112,112!"
HAIR = "#3B3440"

# Where her face is, how large, and the lines behind her movement.
WAYS = {
    "左から": (26, 10, .86, ("-104,-40 -84,-42 -58,-40", "-108,8 -88,6 -66,8", "-104,56 -84,54 -52,56")),
    "右から": (-26, 10, .86, ("104,-40 84,-42 58,-40", "108,8 88,6 66,8", "104,56 84,54 52,56")),
    "下から": (0, -18, .86, ("-46,104 -48,90 -46,70", "0,108 2,94 0,78", "46,104 48,90 46,70")),
    "上から": (0, 34, .86, ("-46,-104 -48,-88 -46,-60", "0,-108 2,-92 0,-68", "46,-104 48,-88 46,-60")),
    "左に大きく": (-36, 34, 1.5, ()),
    "右に大きく": (36, 34, 1.5, ()),
    "飛び出す": (0, 12, 1, ()),
}
ARCHES = ("-46,8 -32,-8 -18,8", "46,8 32,-8 18,8")
OPEN_EYES = "".join(oval(x, 4, 10, 14, INK) + oval(x - 3, -1, 4, 5, WASHI) for x in (-32, 32))
LOOKS = {
    "すまし顔": OPEN_EYES + brush("-10,32 0,36 10,32", 6, RED, start=.6, end=.6),
    "ほほえみ": OPEN_EYES + fill("-14,28! 0,32 14,28! 8,44 -8,44", CRIMSON),
    "満面の笑み": "".join(brush(s, 9, INK, start=.5, end=.5) for s in ARCHES) + brush("-20,28 0,42 20,28", 7, RED, start=.5, end=.5),
    "大笑い": "".join(brush(s, 9, INK, start=.5, end=.5) for s in ARCHES) + fill("-24,24! 0,30 24,24! 14,54 -14,54", CRIMSON) + fill("-18,27! 0,32 18,27! 14,35 -14,35", WASHI),
}
AROUND = {
    "光": "".join(place(fill("0,-24! 5,-5! 24,0! 5,5! 0,24! -5,5! -24,0! -5,-5!", GOLD2), x, y, 0, z) for x, y, z in ((-84, -80, 1), (86, -70, .8), (90, 84, 1), (-90, 60, .7))),
    "花": "".join(motif("cherry", (SAKURA, CRIMSON), x, y, t, z) for x, y, t, z in ((-82, -80, 0, .56), (84, -74, 30, .48), (88, 82, 10, .58), (-90, 62, 50, .44))),
}
FLAKES = {
    "花びら": lambda: fill("0,-26! 15,-6 9,20 0,14! -9,20 -15,-6", SAKURA),
    "木の葉": lambda: motif("maple", (RED, GOLD2), size=.62),
    "粉雪": lambda: motif("crystal", ("#FFFFFF",), size=.5),
    "金箔": lambda: block("-15,-13! 12,-17! 16,11! -11,16!", GOLD, 6) + fill("-15,-13! 12,-17! -11,16!", "#FFF3C4"),
    "火の粉": lambda: fill("0,-26! 5,-5! 26,0! 5,5! 0,26! -5,5! -26,0! -5,-5!", "#FFD27A") + fill(round_(0, 0, 7), "#FFFFFF"),
    "ほたる": lambda: oval(0, 0, 21, 21, "#8FAF4A") + oval(0, 0, 13, 13, "#CFE87A") + oval(0, 0, 6, 6, "#FFFFE0"),
}
LIGHTS = {"金": "#E0A52C", "桜": "#E58FA4", "空": "#5C8FC0", "若葉": "#5E9A5A", "夕焼け": "#D9663A", "藤": "#8873AE", "月": "#8A93B4"}


def framed(ground, inner):
    return block(FRAME, GOLD, 12) + clip("-102,-102! 102,-102! 102,102! -102,102!", fill(FRAME, ground) + inner)


def motion(name):
    way, look = name.split("・")
    look, _, around = look.partition("と")
    x, y, size, lines = WAYS[way]
    face = block("-64,-6 -60,-66 0,-84 60,-66 64,-6 66,52! 40,60 -40,60 -66,52!", HAIR, 11) + fill("-50,-10! -18,-14! 0,-10! 18,-14! 50,-10! 54,26 28,58 0,62 -28,58 -54,26", SKIN)
    face += "".join(brush(s, 5, "#8A8096") for s in ("-34,-64 -42,-44 -42,-22", "-8,-76 -12,-48 -10,-24", "28,-68 34,-44 32,-22"))
    face += "".join(oval(s * 42, 26, 10, 7, SAKURA) + brush(f"{s*45},4 {s*53},-1 {s*58},-9", 7, RED, start=1, end=.1) for s in (-1, 1)) + LOOKS[look]
    face += "".join(block(m("6,-80! 34,-104 60,-96 54,-70 34,-62"), RED, 9) for m in (points, flip)) + block(round_(0, -80, 10), GOLD, 8)
    burst = "".join(fill(turned("-9,-40! 9,-40! 22,-170! -22,-170!", 0, 12, a), "#3F5F8A") for a in range(0, 360, 30)) if way == "飛び出す" else ""
    return framed(INDIGO, burst + "".join(brush(s, 9, GOLD2, start=.1, end=1) for s in lines) + place(face, x, y, 0, size) + AROUND.get(around, ""))


def effect(name):
    flake, light = name.split("・")
    beams = "".join(fill(turned("-8,0! 8,0! 46,260! -46,260!", 0, -130, a), LIGHTS[light]) for a in (-56, -19, 19, 56))
    at = ((-62, -52, 10, 1), (8, -70, 60, .8), (66, -34, -20, 1.05), (-28, -2, -40, 1.1), (40, 28, 30, .9), (-70, 48, 20, .9), (0, 70, -10, 1.1), (74, 78, 50, .75))
    return framed("#2A2140", beams + "".join(place(FLAKES[flake](), *q) for q in at))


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
