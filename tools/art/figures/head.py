"""The head: hair, ears, face. All its parts turn about the neck; "left" is always the viewer's left."""
from ink import *
from motifs import MOTIFS

TEMPLE = " 236,540 250,330!"
LOOKS = {"Normal": "calm", "Smile1": "smile", "Smile2": "joy", "Smile3": "laugh", "Sad": "sad"}
SIDES = {"left": points, "right": mirror}


def hair_back(g):
    """The mass behind the neck, as far as the cap doesn't hide it, with whatever hangs or stands there."""
    h = g["hair"]
    mass = block(h["back"], h["colours"][1]) + "".join(brush(c, 9, h["colours"][0]) for c in h.get("back_cuts", ()))
    return h.get("behind", "") + clip("-20,460! 1020,460! 1020,1560! -20,1560!", mass)


def ear(g, side, kind="ears"):
    """Ears or horns of one side, from back to front."""
    r = ""
    for e in g.get(kind, ()):
        if e.get("only", side) != side:
            continue
        m = SIDES[side]
        r += block(m(e["outline"]), e["colour"])
        inner = fill(m(e["tip"]), e.get("tip_colour", INK)) if "tip" in e else ""
        if "inner" in e:
            inner += fill(m(e["inner"]), e["inner_colour"]) + clip(m(e["inner"]), fill(m(e["shade"]), e["shade_colour"]))
        r += (clip(m(e["outline"]), inner) if inner else "") + shade(m(e["outline"]), dusk(e["colour"]), 10, 12, .32)
        r += "".join(brush(m(c), e.get("cut_width", 8), e.get("cut_colour", INK)) for c in e.get("cuts", ()))
    return r


def face(g):
    """The outline of her face; girls differ from the chin up to the cheeks."""
    return both(g["face"] + TEMPLE)


def skull(g):
    """The ink of the hair, the bare face, darker at its lower right, and the shade that the bangs cast on it."""
    front, skin = g["hair"]["front"], face(g)
    return line(front) + block(skin, mix(SKIN, SKIN2, .6), 9) + clip(skin, place(fill(skin, SKIN), -9, -11) + place(fill(front, SKIN2), 3, 20)) + g.get("face_marks", "")


EYES = {    # ball, iris, lid, height of the light; x runs outwards from the eye's middle, both in half sizes
    "round": ("-.95,-.3 -.5,-.86 .1,-1 .7,-.84 1,-.3 1.02,.3 .6,.86 .04,1 -.54,.84 -.98,.28",
              "-.76,.1! 0,.32 .8,.08! .66,.66 .04,.86 -.58,.64", "-.93,-.2 -.6,-.78 .1,-1.03 .9,-.84 1.75,-.66", -.32),
    "soft": ("-.98,-.34 -.5,-.88 .06,-1 .7,-.82 1.04,-.2 1.04,.36 .62,.88 .04,1 -.54,.84 -1,.28",
             "-.76,.2! 0,.4 .8,.24! .66,.7 .04,.88 -.58,.68", "-1,-.24 -.6,-.8 .06,-1.04 .8,-.84 1.12,-.46 1.28,-.14", -.3),
    "sleepy": ("-1.02,-.24! -.4,-.5 .3,-.5 1.02,-.2! 1.04,.3 .6,.86 .04,1 -.54,.84 -.98,.28",
               "-.76,.16! 0,.32 .8,.14! .66,.68 .04,.86 -.58,.66", "-1.2,-.12 -.5,-.5 .2,-.58 .9,-.4 1.7,.02", .02),
    "sharp": ("-1,-.12 -.5,-.7 .2,-.86 .9,-.66! 1.06,-.1 .9,.44 .5,.86 .04,.96 -.5,.8 -.92,.36",
              "-.74,.1! 0,.3 .84,.04! .66,.62 .04,.82 -.56,.62", "-1.3,.02 -.6,-.68 .2,-.92 1,-.8 1.9,-.9", -.2),
    "proud": ("-1,-.04 -.62,-.62 .1,-.92 .9,-.84! 1.08,-.2 .94,.42 .5,.88 .02,.98 -.52,.84 -.94,.42",
              "-.74,.14! 0,.32 .86,.04! .68,.64 .04,.84 -.58,.64", "-1.26,.1 -.66,-.6 .1,-.98 1,-.98 1.76,-1.2", -.24),
    "dreamy": ("-1.04,-.1! -.5,-.42 .2,-.52 1.06,-.34! 1.06,.2 .62,.8 .04,.94 -.54,.8 -.98,.34",
               "-.8,.14! 0,.26 .88,.06! .68,.62 .04,.8 -.6,.62", "-1.3,.06 -.6,-.4 .2,-.62 1.1,-.5 1.6,-.62 2.1,-1.02", -.04),
    "sad": ("-1,-.34! -.3,-.44 .5,-.2 1,.16! 1.02,.4 .6,.86 .04,1 -.54,.84 -.98,.28",
            "-.76,.14! 0,.3 .8,.3! .62,.7 .04,.86 -.58,.64", "-1.15,-.36 -.3,-.5 .6,-.2 1.6,.36", .04),
}

PUPILS = {"round": "0,-.4 .36,.04 0,.5 -.36,.04", "slit": "0,-.5! .16,.1 0,.8! -.16,.1"}
GLOW = "-.54,.5! 0,.62 .58,.46! .46,.72 .02,.82 -.42,.72"        # light that falls through the iris

SMILING = {    # the closed eye of a girl who smiles; when she laughs, it is higher
    "round": "-1.15,.42 -.6,-.2 .1,-.36 .8,-.08 1.45,.42",
    "soft": "-1.05,.56 -.86,-.02 -.1,-.46 .7,-.2 1.1,.5",
    "sleepy": "-1.3,.2 -.6,.02 .1,-.08 .8,.02 1.45,.3",
    "sharp": "-1.25,.3 -.5,-.14 .3,-.4! .9,-.02 1.5,.5",
    "proud": "-1.2,.56 -.7,.06 .1,-.34 .9,-.34 1.6,-.04",
    "dreamy": "-1.35,.34 -.7,-.04 .1,-.18 .9,-.02 1.5,.14 1.95,-.12",
    "pinched": "1.2,-.28 .1,-.1 -.95,.05! .1,.18 1.25,.38",
}


def eye(g, s, look):
    """One eye; s is -1 for the viewer's left, 1 for the right."""
    e, cx, cy = g["eyes"], 500 + s * g["eyes"]["apart"], g["eyes"].get("y", 612)
    w, h = e["w"] / 2, e["h"] / 2
    P = lambda q: [(cx + s * x * w, cy + y * h - e["lift"] * max(0, x), c) for x, y, c in points(q)]
    if look in ("joy", "laugh", "blink"):
        arch, wing = "-1.1,.2 -.5,.5 .1,.6 .8,.4 1.6,-.06", "1,.4 1.5,.2 2.05,-.4"
        if look != "blink":
            kind, high = e.get("kind", "round"), 1
            if look == "laugh":
                kind, high = e.get("laugh", kind), 1.5
            arch, wing = [(x, y * high, c) for x, y, c in points(SMILING[kind])], "1,.06 1.5,-.12 2.05,-.6"
        return brush(P(wing), 17, RED, start=.7, end=.05, peak=.25) + brush(P(arch), 20, start=.3, end=.15, peak=.5)
    ball, iris, lid, shine = EYES["sad" if look == "sad" else e.get("kind", "round")]
    colour, inside = e["iris"], [(x * .84, y * .84 + .06, c) for x, y, c in points(ball)]
    r = brush(P("0.7,.14 1.35,.0 1.95,-.5"), 18, RED, start=.9, end=.05, peak=.25) + fill(P(ball), INK)
    r += fill(P(inside), mix(colour, INK, .66)) + fill(P(iris), colour) + fill(P(GLOW), mix(colour, WASHI, .5))
    r += fill(P(PUPILS[e.get("pupil", "round")]), INK)
    k = 1.2 if look == "smile" else 1
    r += oval(cx - w * .3, cy + h * shine, 15 * k, 17 * k, WASHI) + oval(cx + w * .38, cy + h * .4, 7 * k, 7 * k, WASHI)
    return r + brush(P(lid), 19, start=.35, end=.04, peak=.6)


STREAM = "-44,14! 0,32 44,14! 52,80 42,130 56,200! -56,200! -42,130 -52,80"


def weeping(g):
    """Shut, and streams run over the cheeks."""
    r = ""
    for s in (-1, 1):
        x, y = 500 + s * g["eyes"]["apart"], g["eyes"].get("y", 612)
        lights = "".join(brush(turned(q, x, y), 12, "#FFFFFF", start=.6, end=.6) for q in ("-18,60 -14,110 -22,170", "16,44 14,90 20,130"))
        r += clip(face(g), block(turned(STREAM, x, y), "#8CC4EA", 9) + lights) + eye(g, s, "blink")
    return r


def eyes(g, look):
    if look == "weep":
        return weeping(g)
    if look == "wink":
        return eye(g, -1, "smile") + eye(g, 1, "joy")
    tears = [turned("0,-26! 16,2 10,24 -8,24 -16,4", 500 + s * (g["eyes"]["apart"] + 62), 670) for s in g.get("tears", (1,)) if look == "sad"]
    return eye(g, -1, look) + eye(g, 1, look) + "".join(block(tear, MIST, 6) for tear in tears)


def brows(g, look):
    w, arch, slant, colour = g["brows"]
    lift, turn = {"calm": (0, 0), "smile": (-5, 0), "joy": (-8, 2), "laugh": (-14, 4), "sad": (-4, -20)}[look]
    y, slant = 534 + lift, slant + turn
    return "".join(brush(f"{500+s*80},{y+slant*.8} {500+s*122},{y-arch+slant*.1} {500+s*168},{y-slant*.8}",
                         w, colour, start=.45, end=.1, peak=.35) for s in (-1, 1))


LIP = dict(colour=CRIMSON, start=.4, end=.35, peak=.5)
tooth = lambda s: line(s, 3) + fill(s, WASHI)
TUSKS = "".join(fill(m("456,713! 457,697 464,681! 474,694 479,711!"), INK) + fill(m("460,708! 461,697 465,688! 471,697 474,707!"), WASHI) for m in (points, mirror))
OPEN = "468,690! 500,697 534,686! 528,714 502,728 476,716"
RESTING = {    # the mouth of a girl who has nothing to say
    "grin": tooth("485,706! 500,709! 500,725! 487,723!") + tooth("501,709! 516,706! 514,722! 501,725!") + brush("460,697 482,708 512,708 546,683", 11, **LIP) + brush("540,678 550,682 552,691", 7, **LIP),
    "calm": brush("480,702 500,708 520,702", 9, **LIP),
    "bold": tooth("524,702! 544,690! 540,716!") + brush("454,688 482,708 516,707 552,680", 13, **LIP),
    "bunny": tooth("490,704! 500,702! 500,719! 491,718!") + tooth("501,702! 511,704! 510,718! 501,719!") + brush("476,696 488,710 501,699", 9, **LIP) + brush("499,699 512,710 524,696", 9, **LIP),
    "bud": fill("470,693! 489,693 500,698 511,693 530,693! 516,705 500,708 484,705", CRIMSON) + fill("481,706! 500,711 519,706! 512,717 500,720 488,717", "#D0606A"),
    "still": brush("484,703 500,704 517,700", 8, **LIP),
    "talk": block(OPEN, CRIMSON, 8) + clip(OPEN, fill("466,682! 536,680! 528,703 500,706 474,704", WASHI) + oval(502, 727, 18, 10, PLUM)),
    "yawn": line("490,704 500,694 510,704 500,716", 7) + fill("490,704 500,694 510,704 500,716", CRIMSON),
    "wide": brush("442,682 466,706 500,716 534,706 558,680", 11, **LIP) + brush("434,687 442,680 450,678", 7, **LIP) + brush("550,676 558,679 566,686", 7, **LIP),
    "prim": brush("484,701 502,705 521,694", 10, **LIP) + brush("492,717 501,720 510,716", 6, "#E2A587", start=.4, end=.4),
    "puppy": fill("484,706! 500,702! 516,706! 511,724 500,730 489,724", CRIMSON) + fill("490,716 500,711 510,716 507,726 500,729 493,726", PLUM)
             + brush("460,691 476,710 500,700", 10, **LIP) + brush("500,700 524,710 540,691", 10, **LIP),
    "firm": brush("477,702 500,711 527,698", 12, **LIP) + TUSKS,
    "doll": fill("474,695! 491,693 500,697 509,693 526,695! 512,710 500,713 488,710", CRIMSON) + brush("477,696 500,706 523,696", 5, "#5F1A22", start=.3, end=.3),
    "half": brush("478,701 502,708 528,692", 9, **LIP),
}
LAUGHING = {   # the open mouth of the same girl: half its width, its height, its outline
    "grin": (76, 58, "-1,-.16! 0,.1 1,-.16! .9,.56 0,.94 -.9,.56"),
    "calm": (44, 50, "-1,0! 0,.14 1,0! .7,.7 0,1 -.7,.7"),
    "bold": (74, 88, "-1,-.02! -.2,.12 .5,.04 1,-.14! .84,.56 .1,1 -.7,.66"),
    "bunny": (42, 62, "-1,0! 0,.14 1,0! .66,.76 0,1 -.66,.76"),
    "bud": (40, 46, "-1,.16! -.46,-.08 0,.12! .46,-.08 1,.16! .6,.78 0,1 -.6,.78"),
    "still": (54, 36, "-1,.3! 0,.3 1,-.2! .7,.7 0,1 -.6,.8"),
    "talk": (68, 90, "-1,0! 0,.08 1,-.04! .98,.6 .5,.96 -.5,.96 -.96,.6"),
    "yawn": (36, 62, "-1,.44 -.6,.06 0,-.06 .6,.06 1,.44 .7,.88 0,1 -.7,.88"),
    "wide": (96, 74, "-1,-.2! 0,.16 1,-.28! .74,.6 0,1 -.74,.62"),
    "prim": (46, 48, "-1,.1! 0,.16 1,-.14! .7,.62 .06,1 -.68,.68"),
    "puppy": (64, 82, "-1,-.1! -.5,.16 0,0! .5,.16 1,-.1! .7,.66 0,1 -.7,.66"),
    "firm": (62, 60, "-.84,.04! 0,.08 .84,.04! 1,.8! 0,.94 -1,.8!"),
    "doll": (42, 50, "-1,.02! 0,.18 1,.02! .56,.8 0,1 -.56,.8"),
    "half": (58, 58, "-1,.22! 0,.2 1,-.2! .86,.5 .2,1 -.6,.8"),
}
SAD = {        # and how she presses it together when she is sad
    "grin": "460,706 476,699 490,709 506,700 522,710 540,702",
    "calm": "483,712 500,704 517,712",
    "bold": "458,718 484,702 518,701 544,716",
    "bunny": "479,715 490,704 500,711! 510,704 521,715",
    "bud": "484,714 500,700 516,714",
    "still": "478,709 500,707 524,713",
    "talk": "462,719 480,702 502,699 522,703 538,719",
    "yawn": "486,706 496,712 506,704 516,710",
    "wide": "450,722 474,705 500,701 526,705 550,722",
    "prim": "486,710 504,703 522,715",
    "puppy": "462,717 480,703 500,713! 520,703 538,717",
    "firm": "474,715 500,703 526,715",
    "doll": "485,711 500,703 515,711",
    "half": "476,706 500,706 526,719",
}


def lips(g, look):
    m = g["mouth"]                                         # at rest; which teeth show; lift of one corner
    teeth, lift = m.get("teeth", "row"), m.get("lift", 0)
    tusks = TUSKS * (teeth == "tusks")
    if look == "calm" or look == "joy" and m["rest"] in ("grin", "bold", "wide", "puppy", "firm", "bunny"):
        return RESTING[m["rest"]]
    if look == "weep":
        wail = "446,744! 462,704 500,690 540,702 556,742! 528,734 500,740 472,734"
        return block(wail, CRIMSON, 9) + clip(wail, oval(502, 744, 34, 20, PLUM)) + tusks
    if look == "sad":
        return tusks + brush(SAD[m["rest"]], 11, **LIP)
    w, h, outline = LAUGHING[m["rest"]]
    if look == "joy":
        fang = fill("526,706! 548,694! 545,721!", INK) + fill("529,706! 545,696! 543,715!", WASHI) if teeth == "fang" else ""
        k = 24 + .45 * w
        return fang + tusks + brush(f"{500-k:g},684 {500-k*.6:g},{700+k*.07:g} 500,{705+k*.14:g} {500+k*.6:g},{700+k*.07:g} {500+k:g},{683-lift}", 13, **LIP)
    y = 712 - h / 2
    if look == "smile":
        w, h, y = 14 + .4 * w, 12 + .4 * h, 688
    P = lambda q: [(500 + x * w, y + v * h, c) for x, v, c in points(q)]
    shape = P(outline)
    inner = oval(500, y + h, w * .62, h * .42, PLUM)
    if teeth == "front":
        inner += fill(P("-.34,-.1! .34,-.1! .3,.3 -.3,.3"), WASHI) + fill(P("-.03,0! .03,0! .01,.33!"), CRIMSON)
    elif teeth == "fang":
        inner += fill(P("-.74,-.1! -.34,-.1! -.56,.38!"), WASHI) * (look == "laugh") + fill(P(".3,-.06! .86,-.16! .56,.42!"), WASHI)
    elif teeth == "row":
        inner += fill(P("-.8,-.2! .8,-.2! .62,.24 -.62,.24"), WASHI)
    return block(shape, CRIMSON, 9) + clip(shape, inner) + tusks


def mouth(g, look):
    """Cheeks with two carved lines each, nose and mouth."""
    tone = {"calm": "#F7BFB6", "smile": "#F4ABA6", "joy": "#F19C9A", "laugh": "#EF9090", "sad": "#F8CFC0", "weep": "#F4ABA6"}[look]
    r = ""
    for s in (-1, 1):
        r += oval(500 + s * 178, 680, 42, 27, tone) + "".join(
            brush(f"{500+s*x},{y} {490+s*x+(s<0)*20},{y+30}", 6, SKIN, start=.5, end=.3) for x, y in ((174, 664), (194, 668)))
    return clip(face(g), r) + g.get("nose", brush("494,660 501,665 508,659", 6, "#E2A587", start=.5, end=.5)) + lips(g, look)


SHINE = ("186,436! 216,336 292,268 394,234 500,224 588,230! 570,262 574,306! 546,268! 520,296 510,344! 486,282! 442,300 418,362! 400,302! 352,332 320,404! 318,336! 268,372 232,456! 234,390! 208,408",
         "636,242! 704,268 758,318! 744,334 748,376! 716,328! 694,334 684,362! 672,300! 654,284")


def hair(g):
    """The cap with bangs and side locks. The light comes from the upper left: it shines on the crown and leaves the locks' lower right edges dark."""
    h = g["hair"]
    mid, dark, light = h["colours"]
    shine = "".join(fill(s, h.get("shine", mix(mid, light, .46))) for s in SHINE)
    carved = "".join(place(brush(c, 12, mix(mid, dark, .6)), 6, 3) + brush(c, 9, light) for c in h.get("cuts", ()))
    lit = place(fill(h["front"], mid), -15, -19)
    return fill(h["front"], mix(mid, dark, .8)) + clip(h["front"], lit + shine) + fade(h["front"], light, 420, 820, .45) + clip(h["front"], h.get("marks", "") + carved) + h.get("over", "")


def lock(g, side):
    """A braid or long lock in front of the shoulder."""
    h = g["hair"]
    return h["locks"](SIDES[side]) if "locks" in h else ""


def ornament(g):
    """The flower of the girl's month, or what else the outfit sets into the hair."""
    o = g["outfit"]["ornament"]
    if isinstance(o, str):
        return o
    motif, colours, x, y, turn, size = o
    return place(MOTIFS[motif]([INK] * 4), x + 3, y + 4, turn, size * 1.12) + place(MOTIFS[motif](colours), x, y, turn, size)
