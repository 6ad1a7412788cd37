"""Kimono and the like: bodies and obi, cut from the outfit's cloth."""
from ink import *
from motifs import scatter

TOP = "340,1040 336,930 350,860 410,800! 440,760! 500,760"
KIMONO = both("500,1498 380,1500 274,1482! 296,1370 326,1200 " + TOP)
SHORT = both("500,1346 400,1350 286,1330! 306,1240 328,1140 " + TOP)
TRAIN = both("500,1464 330,1466 200,1440! 266,1330 320,1180 " + TOP)
HAKAMA = both("500,1502 380,1508 236,1488! 262,1370 304,1210 332,1080! 500,1098")
BAND = "328,988! 500,1004 672,988! 680,1060 678,1136! 500,1154 322,1136! 320,1060"
COAT = "404,806! 350,850 330,940 318,1100 276,1330! 330,1352 404,1350! 418,1180 424,1000 446,850! 440,810!"


def fold(s, dim, light):
    """A fold along a line: a ridge that takes the light, and the dark hollow beside it."""
    hollow = [(x + 10, y + 4, c) for x, y, c in points(s)]
    return f'<g opacity=".4">{brush(hollow, 27, dim, start=.1, end=.02, peak=.35)}</g>' + brush(s, 7, light)


def cast(s, colour, x, y, strength):
    """The shade that something casts on the cloth of the body below it."""
    return clip(KIMONO, f'<g opacity="{strength:g}">{place(fill(s, colour), x, y)}</g>')


def skirt(x, y):
    """How cloth lies on the body: below the obi it widens towards the hem and bends round the legs."""
    aside, down = x - 500, max(0, y - 1130) / 370
    return 500 + aside * (1 + .22 * down), y - down * (aside / 60) ** 2, aside * down * .05, 1 + .22 * down


def cloth(o, s, folds=(), lie=skirt):
    """Cloth inside an outline: ground, wiped hem, the pattern as the cloth lies, and over it folds and shade."""
    ground, deep, light = o["cloth"]
    y1 = max(q[1] for q in points(s))
    r = block(s, ground) + fade(s, deep, y1 - 260, y1) + "".join(scatter(s, lie, *p) for p in o["pattern"])
    return r + clip(s, "".join(fold(f, dusk(deep), light) for f in folds)) + shade(s, dusk(deep), strength=.46) + shade(s, light, -11, -13, .34)


# ---------------------------------------------------------------- obi
def bands(c):
    """Woven stripes with a row of lozenges."""
    r = "".join(brush(f"310,{y-12} 500,{y+4} 690,{y-12}", 9, c, start=1, end=1) for y in (1014, 1124))
    return r + "".join(fill(f"{x},{y-16}! {x+13},{y}! {x},{y+16}! {x-13},{y}!", c) for x in range(330, 700, 34)
                       for y in (1040 - abs(x - 500) * .06, 1106 - abs(x - 500) * .06))


def claws(c):
    """Stripes from above and below."""
    return "".join(brush(f"{x},{a} {x+k*9},{1070} {x-k*4},{b}", 22, c, start=1, peak=.1)
                   for i, x in enumerate(range(318, 700, 44)) for k, a, b in [((1, 978, 1120), (-1, 1164, 1024))[i % 2]])


def checks(c):
    """A chessboard of small squares."""
    return "".join(fill(f"{x},{y}! {x+24},{y+1}! {x+24},{y+25}! {x},{y+24}!", c)
                   for row, y in enumerate(range(984, 1160, 24)) for x in range(312 + row % 2 * 24, 690, 48))


def ripples(c):
    """Half rings, one above the other."""
    r = ""
    for row, y in enumerate(range(1012, 1180, 26)):
        for x in range(310 + row % 2 * 30, 710, 60):
            r += "".join(brush(f"{x-k},{y+4} {x},{y-k*.8} {x+k},{y+4}", 5, c, start=.8, end=.8) for k in (26, 14))
    return r


def stars(c):
    return "".join(place(fill("0,-15! 4,-4! 15,0! 4,4! 0,15! -4,4! -15,0! -4,-4!", c), x, y) for row, y in enumerate((1026, 1070, 1114))
                   for x in range(326 + row % 2 * 26, 690, 52))


def stems(c):
    """Upright stripes, thick and thin."""
    return "".join(brush(f"{x},976 {x},1164", w, c, start=1, end=1) for x in range(316, 700, 36) for w in ((16,) if x % 72 else (6,)))


def plain(c):
    return brush("310,1012 500,1030 690,1012", 6, c, start=1, end=1) + brush("310,1118 500,1136 690,1118", 6, c, start=1, end=1)


WEAVES = {f.__name__: f for f in (bands, claws, checks, ripples, stars, stems, plain)}


def brooch(o):
    return block("466,1066! 500,1052 534,1066! 544,1088 532,1108! 500,1118 468,1108! 456,1088", o["accent"], 9) + oval(499, 1084, 20, 15, GOLD2)


def bow(o):
    """A cord tied in front, two loops and two ends with tassels."""
    r = ""
    for m in (points, mirror):
        r += brush(m("500,1088 470,1130 462,1186"), 17, INK, start=1, end=1) + brush(m("499,1086 469,1128 461,1184"), 10, o["accent"], start=1, end=1)
        r += block(m("448,1178! 474,1180! 478,1222 462,1228 444,1220!"), GOLD, 8)
        r += block(m("500,1082! 462,1040 420,1050! 408,1076 424,1102! 462,1110!"), o["accent"], 9) + fill(m("480,1080! 452,1060 434,1068 436,1084 456,1094!"), o["cloth"][1])
    return r + block("482,1066! 500,1060 518,1066! 524,1084 518,1102! 500,1106 482,1102! 476,1084", o["accent"], 9)


def jingle(o):
    """A round bell on the cord."""
    return block("500,1054 532,1064 540,1090 524,1114 500,1120 476,1114 460,1090 468,1064", GOLD, 9) + brush("464,1092 500,1100 536,1092", 7, WOOD, start=1, end=1) + fill("495,1100! 505,1100! 508,1116! 492,1116!", INK)


KNOTS = {"brooch": brooch, "bow": bow, "jingle": jingle}


def obi(o):
    """The sash with its cords, and the shade that it casts on the skirt."""
    weave, ground, thread = o["obi"]
    r = cast(BAND, o["cloth"][1], 0, 20, .5) + block("336,962! 500,978 664,962! 670,1000! 500,1018 330,1000!", o["accent"], 10)
    r += block(BAND, ground) + clip(BAND, WEAVES[weave](thread)) + shade(BAND, INK, 26, 12, .26)
    r += block("320,1060! 500,1076 680,1060! 680,1080! 500,1096 320,1080!", o["accent"], 8)
    return r + KNOTS[o.get("knot", "brooch")](o)


# ---------------------------------------------------------------- feet and bodies
def sandals(o):
    return "".join(block(m("392,1480! 388,1528 436,1540 486,1528 484,1480!"), WASHI)
                   + block(m("376,1526! 436,1539 496,1526! 494,1544 436,1551 378,1544"), o["accent"], 10) for m in (points, mirror))


def foot(o, m):
    """In a sock, or with a yukata bare under the strap of the clog."""
    if not o.get("yukata"):
        return block(m("398,1462! 440,1470 480,1462! 488,1500 484,1530! 440,1538 386,1530! 390,1500"), WASHI)
    r = block(m("400,1480! 388,1506 384,1532! 440,1540 488,1532! 488,1506 478,1480!"), SKIN) + fill(m("402,1460! 402,1492 440,1500 476,1492 476,1460!"), SKIN)
    r += "".join(brush(m(f"{x},1536 {x},1524 {x+1},1516"), 5, end=.4) for x in (404, 422, 458, 472))
    return r + "".join(brush(m(s), 13, o["accent"], start=.8, end=1) for s in ("440,1536 418,1512 388,1504", "440,1536 462,1512 486,1504"))


def legs(o):
    """Bare knees or fitted trousers, socks, clogs."""
    colour, r = o.get("legs", SKIN), ""
    for m in (points, mirror):
        r += block(m("396,1310! 392,1400 400,1500! 478,1500! 486,1400 488,1310!"), colour) + clip(m("396,1310! 392,1400 400,1500! 478,1500! 486,1400 488,1310!"), fill(m("380,1300! 500,1300! 500,1372! 440,1382 380,1372!"), SKIN2 if colour == SKIN else INK))
        r += foot(o, m) + block(m("374,1526! 436,1536 494,1526! 492,1556! 470,1556! 466,1544! 404,1544! 400,1556! 376,1556!"), o.get("clogs", WOOD), 9)
    return r


def boots(o):
    return "".join(block(m("398,1450! 388,1520 380,1546! 436,1554 490,1546! 488,1450!"), o["accent"]) + fill(m("382,1538! 436,1546 489,1538! 490,1548! 436,1556 380,1548!"), INK)
                   + "".join(brush(m(f"424,{y} 450,{y+8} 476,{y}"), 5, GOLD2, start=.8, end=.8) for y in (1500, 1518)) for m in (points, mirror))


def collar(o):
    """Closes left over right: seen from the front it reads like a y, so a figure is never mirrored. Under a yukata shows no second collar."""
    over, under = "574,776! 606,796! 560,890 470,1004! 400,1004! 500,900", o.get("under", WASHI)
    if o.get("yukata"):
        neck = fill("420,788! 446,770! 584,770! 500,930! 480,900!", SKIN) + fill("424,784! 446,770! 584,770! 566,800! 500,826 440,812!", SKIN2)
        return neck + fill("404,800! 424,784! 500,910! 470,960!", o["collar"]) + block(over, o["collar"], 8)
    r = fill("440,770! 560,770! 500,880!", SKIN2)
    r += fill("420,790! 446,770! 520,890! 492,930!", under) + fill("404,800! 424,784! 500,910! 470,960!", o["collar"])
    return r + fill("584,780! 556,768! 500,850 400,1000! 440,1000!", under) + block(over, o["collar"], 8)


def overlap(o, hem):
    """The edge where the cloth closes, with the lining showing below."""
    low = hem + 22
    return fill(f"400,{low}! 398,{hem-38} 412,{hem-128}! 356,{low}!", o["lining"]) + brush(f"448,1130 436,{(1130+hem)/2-38:g} {404 if hem > 1400 else 418},{hem-106} {352 if hem > 1400 else 376},{low}", 9, start=.6, end=.8)


FOLDS = ("566,1166 590,1280 600,1410", "626,1160 654,1270 668,1370", "372,1160 350,1270 338,1360")


def kimono(o):
    r = sandals(o) + place(block(KIMONO, o["lining"]), 0, 12) + cloth(o, KIMONO, FOLDS)
    return r + clip(KIMONO, overlap(o, 1498) + collar(o)) + obi(o)


def short(o):
    """A festival coat to the knee."""
    r = legs(o) + place(block(SHORT, o["lining"]), 0, 12) + cloth(o, SHORT, ("566,1166 584,1240 590,1300", "626,1160 646,1230 656,1290"))
    return r + clip(SHORT, overlap(o, 1346) + collar(o)) + obi(o)


def train(o):
    """Layers of robes, each longer than the one above it."""
    r, layers = "", o["layers"]
    for i, colour in enumerate(layers):
        k = (len(layers) - i) * 22
        r += block(both(f"500,{1466+k} 330,{1468+k} {200-k},{1436+k*.9:g}! {266-k*.7:g},1330 318,1180 " + TOP), colour, 11)
    r += cloth(o, TRAIN, ("580,1166 630,1300 660,1420", "640,1170 690,1280 730,1390", "360,1160 310,1290 280,1380"))
    return r + clip(TRAIN, fill("444,1480! 446,1410 460,1310! 384,1480!", layers[-1]) + brush("474,1130 466,1256 444,1362 380,1484", 9, start=.6, end=.8) + collar(o)) + obi(o)


def hakama(o):
    """Pleated trousers over the kimono."""
    colour, deep, light = o["hakama"]
    r = boots(o) if o.get("boots") else sandals(o)
    r += cloth(o, KIMONO) + clip(KIMONO, collar(o))
    r += block("330,1010! 500,1028 670,1010! 674,1070! 500,1088 326,1070!", o["obi"][1], 10)
    r += block(HAKAMA, colour) + fade(HAKAMA, deep, 1220, 1500) + shade(HAKAMA, dusk(deep), 24, 10)
    pleats = [("430,1096 400,1290 366,1500", 9), ("570,1096 600,1290 634,1500", 9), ("500,1100 500,1300 500,1500", 9), ("372,1090 330,1290 296,1490", 7), ("628,1090 670,1290 704,1490", 7)]
    r += clip(HAKAMA, "".join(brush(p, w, INK, start=.3, end=.9, peak=.9) for p, w in pleats)
              + "".join(brush(p, 7, light) for p in ("452,1130 430,1290 410,1440", "592,1140 622,1290 654,1430", "536,1130 548,1290 556,1440", "352,1130 318,1280 292,1420")))
    r += block("330,1058! 500,1076 670,1058! 676,1104! 500,1122 324,1104!", colour, 10) + brush("334,1094 500,1110 666,1094", 5, light, start=.8, end=.8)
    return r + place(bow({**o, "accent": o["accent"], "cloth": (colour, deep, light)}), 0, 8)


BODIES = {f.__name__: f for f in (kimono, short, train, hakama)}


def coat(o):
    """An open coat over everything, held by a cord."""
    c, r = o["coat"], ""
    for m in (points, mirror):
        r += cloth(c, m(COAT), (m("360,900 346,1080 320,1260"),)) + clip(m(COAT), brush(m("446,830 426,990 420,1180 404,1360"), 26, c["edge"], start=1, end=1) + brush(m("428,850 411,990 405,1180 390,1350"), 6, INK, start=1, end=1))
    cord = "436,890 500,924 564,890"
    return r + brush(cord, 17, INK, start=1, end=1) + brush(cord, 10, c["cord"], start=1, end=1) + block("500,902 518,912 522,928 500,942 478,928 482,912", c["cord"], 8) + "".join(
        brush(m("496,938 487,956 482,976"), 9, c["cord"], start=.8, end=1) + block(m("472,972! 490,974! 492,1002 480,1006 468,1000!"), c["cord"], 6) for m in (points, mirror))


def body(g):
    o = g["outfit"]
    chin = cast("370,760! 640,760! 620,812 512,846 410,806", INK, 0, 0, .2)
    return BODIES[o.get("body", "kimono")](o) + chin + (coat(o) if "coat" in o else "") + o.get("scarf", "")
