"""What one eats and drinks."""
from gifts.shapes import *


def tea():
    body = "-70,-60! -68,40 -50,92! 0,102 50,92! 68,40 70,-60!"
    r = steam(-84, -20, 24) + block(body, "#5F8A7A")
    r += clip(body, fill("-80,52! 0,66 80,52! 80,110! -80,110!", "#3F6658") + fill("30,-70! 80,-70! 80,110! 20,110! 40,20", "#4E7768") + motif("plum", (WASHI, "#5F8A7A"), -14, 6, 10, .62))
    return r + block(round_(0, -60, 70, 16), "#3F6658") + fill(round_(0, -58, 57, 10), MOSS)


def green_tea():
    """Whisked in a bowl with a glaze that ran down."""
    glaze = "-112,-20! 112,-20! 104,26 70,20 54,50 26,18 -6,44 -34,22 -70,40 -102,22!"
    return steam(-44, -26, 20) + bowl("#4F6B52", "#3B5440", "#8DB04C", foot=False) + clip("-108,-10! -98,50 -48,88! 48,88! 98,50 108,-10!", fill(glaze, "#C9D0A8")) + block(
        round_(0, -10, 108, 24), "#C9D0A8") + fill(round_(0, -8, 94, 17), "#8DB04C") + oval(-26, -10, 26, 4, "#B7CF7C")


def bun():
    body = "-112,56! -110,-4 -62,-62 0,-72 62,-62 110,-4 112,56! 60,78 -60,78"
    return block("-128,62! -60,40 60,40 128,62! 60,102 -60,102", "#D9B27C") + block(body, "#FBEBCB") + clip(
        body, fill("40,-80! 130,-80! 130,90! -40,90! 70,50 76,0", "#EBCFA0") + motif("plum", ("#A8602F", "#FBEBCB"), -4, -18, 8, .8))


def cracker():
    seeds = [(-62, -40), (-30, -74), (18, -80), (58, -48), (-78, 8), (74, 2), (-50, 56), (-10, 84), (40, 70), (-34, -34), (36, -30), (66, 40)]
    r = block(round_(0, 0, 110), "#CF8F45") + clip(round_(0, 0, 110), fill("-60,120! 60,70 120,-50! 130,120!", "#AD6E30") + brush("-84,-30 -50,-78 0,-92", 11, GOLD2, start=.1, end=.1))
    r += "".join(place(fill("0,-9 5,2 0,8 -5,2", INK), x, y, x * 3) for x, y in seeds)
    return place(r + clip(round_(0, 0, 116), block("-30,-14! 34,-20! 40,130! -34,130!", "#26382E", 9) + brush("-12,10 -14,60 -10,96", 6, "#4F6B52")), 0, 0, -16)


def wafer():
    """Shaped and stamped like an old gold coin."""
    body = "0,-118 62,-100 80,0 62,100 0,118 -62,100 -80,0 -62,-100"
    r = block(body, "#EDC06A") + clip(body, fill("50,-120! 90,-120! 90,120! 0,120! 52,60 60,0", "#CF9840") + "".join(brush(f"-90,{y} 0,{y+8} 90,{y}", 6, "#B57A2C", start=1, end=1) for y in range(-104, 110, 20)))
    r += fill(round_(0, 0, 42, 48), "#EDC06A") + motif("paulownia", ("#B57A2C", "#B57A2C", "#EDC06A"), 0, -8, 0, .66)
    return place(r, 0, 0, 22)


def black_beans():
    heap = "".join(place(block(round_(0, 0, 25, 21), "#3B2A3A", 9) + oval(-7, -8, 6, 4, "#B9A6C4"), x, y, t)
                   for x, y, t in ((-58, -24, 10), (-16, -30, -20), (28, -30, 14), (64, -22, -10), (-38, -54, -16), (6, -60, 10), (46, -54, 20), (-8, -86, 0), (28, -84, 30)))
    return bowl(RED, CRIMSON, "#6F1A29", heap)


def pickled_plums():
    r = block(round_(0, 54, 122, 42), "#DCE9EA") + fill(round_(0, 50, 96, 28), "#B9D0D8") + block("-96,40! -60,-6 -10,20! -20,64 -70,70", "#6E3A5C", 10)
    for x, y in ((-34, 6), (44, 10), (6, -44)):
        r += place(block("-50,2 -34,-36 0,-44 36,-34 50,4 30,40 -30,40", "#C23B3F") + brush("-6,-34 4,-8 -8,18", 7, "#8E2130") + brush("20,-22 28,0 18,22", 6, "#8E2130") + oval(-24, -16, 9, 7, SAKURA), x, y)
    return r


def leaf_dumplings():
    """Wrapped in bamboo leaves and tied with rush."""
    one = "0,-116! 44,-70 62,20 44,70! 0,88 -44,70! -62,20 -44,-70"
    r = block(one, LEAF) + clip(one, fill("6,-120! 80,-120! 80,100! 10,100! 26,10", "#4C7D45") + "".join(brush(f"{x*.2},-110 {x},-20 {x*.9},80", 4, MOSS, start=.4, end=.6) for x in (-44, -22, 22, 44)))
    r += block("-60,-8! 0,4 60,-8! 62,10! 0,22 -62,10!", GOLD2, 9) + block("-12,-2! 12,-2! 30,46! 14,44! 0,18! -14,44! -30,46!", GOLD2, 8)
    return place(r, -52, 0, -14, .92) + place(r, 58, 10, 14, .92)


def cherry_cake():
    """Pink rice in a salted cherry leaf."""
    cake = "-104,34 -96,-34 -40,-74 40,-74 96,-34 104,34 50,72 -50,72"
    r = block(cake, "#F7B9C6") + clip(cake, fill("40,-90! 130,-90! 130,90! -60,90! 66,40", "#E58FA4") + "".join(oval(x, y, 8, 5, "#FFE9EC") for x, y in ((-70, -20), (-44, -48), (-10, -56), (26, -52), (60, -34), (76, -6), (-24, -30), (16, -28))))
    leaf = "-128,26! -84,-14 -10,-10! 30,6 128,-8! 118,56 60,98 -20,104! -86,92"
    r += block(leaf, "#7C9A4A") + clip(leaf, fill("-140,60! 0,80 140,40! 140,130! -140,130!", "#5F7F3A") + brush("-122,28 0,44 122,0", 7, "#C3CF8A", start=.5, end=.3) + "".join(brush(f"{x},{38-x*.08:g} {x+18},62 {x+22},96", 5, "#C3CF8A") for x in (-84, -44, -4, 36, 76)))
    return r + motif("cherry", ("#FFF6F2", "#D9748A"), 0, -70, 12, .8)


def moon_dumplings():
    r = block("-66,46! 66,46! 76,124! -76,124!", "#D9B27C") + fill(round_(0, 86, 20), "#7A4A2B") + block("-112,26! 112,26! 104,50! -104,50!", "#F0D3A0")
    for count, y in ((3, -2), (2, -50), (1, -96)):
        for i in range(count):
            x = (i - (count - 1) / 2) * 62
            r += block(round_(x, y, 33), WASHI, 11) + fill(turned("-4,30 24,10 28,-14 33,4 18,30", x, y), WASHI2)
    return r


def candy_floss():
    cloud = "-36,70! -92,74 -118,24 -90,-20! -104,-70 -54,-104 -16,-88! 14,-124 72,-110 82,-64! 120,-40 112,34 74,44! 60,80 10,84 -36,70!"
    return block("-9,60! 9,60! 7,150! -7,150!", WOOD2, 10) + block(cloud, "#CFE3F0") + clip(
        cloud, fill("-40,90! 30,70 80,20 96,-60! 140,-60! 140,100!", "#A9C8E0") + brush("-70,20 -40,-20 10,-6 6,34 -24,36", 9, WASHI) + brush("-50,-66 -10,-70 16,-40", 9, WASHI) + brush("40,-80 62,-50 46,-20", 8, WASHI))


def omelette():
    one = "-52,-44! 0,-56 52,-44! 60,0 52,44! 0,54 -52,44! -60,0"
    r = block(one, "#F8D264") + clip(one, fill("20,-60! 70,-60! 70,60! 0,60! 40,20", "#E9B23E")) + brush("-36,24 -40,-28 30,-34 38,20 -14,24 -16,-8 14,-10", 9, "#C98426", start=.7, end=.4)
    return block("-124,60! 108,60! 124,86! -108,86!", "#2F4F6E") + place(r, 66, -4, 8, .94) + place(r, -52, 0, -4, 1.08) + place(block("-10,0! -34,-34 -26,-70! 0,-60 14,-30! 30,-44 44,-36! 36,-8", LEAF, 10), 20, 62, 0, .8)


def candied_carrots():
    one = turned("0,-52 26,-62 48,-36! 72,-16 62,14! 60,50 26,56! 0,74 -26,56! -60,50 -62,14! -72,-16 -48,-36! -26,-62", size=.82)
    r = block(one, "#EE8A3A") + fill(turned(one, size=.72), "#F6AE5E") + fill(round_(0, 0, 12), "#D96F22") + "".join(oval(x, y, 5, 5, "#FFFDF6") for x, y in ((-34, -10), (-16, -36), (24, -30), (38, 6), (12, 34), (-26, 28)))
    return block("-120,70! 0,30 120,70! 0,116", WASHI) + place(r, -50, 20, -10) + place(r, 54, 28, 14) + place(r, 4, -48, 30)


def honey_drink():
    body = "-78,-50! -74,50 -56,92! 0,102 56,92! 74,50 78,-50!"
    r = cord("70,-20 118,-16 112,48 62,50", 14, WASHI) + steam(-74, -36) + block(body, WASHI) + clip(body, fill("-90,10! 0,24 90,10! 90,110! -90,110!", "#F2B53C") + fill("30,-60! 80,-60! 80,110! 24,110! 48,20", "#E0A52C", ))
    r += block(round_(0, -50, 78, 18), "#FFF3CF") + fill(round_(0, -48, 64, 11), "#E9A72E")
    stick = block("-7,0! 7,0! 7,-70! -7,-70!", WOOD2, 9) + "".join(block(round_(0, y, w, 9), "#C78F55", 8) for y, w in ((2, 20), (16, 24), (30, 20)))
    return r + place(clip("-60,-120! 60,-120! 60,14! -60,14!", stick), 26, -62, 24)


def flower_tea():
    """A whole chrysanthemum open in a white cup."""
    body = "-112,-24! -104,44 -58,92! 58,92! 104,44 112,-24!"
    r = steam(-78, -36, 30) + block("-52,86! 52,86! 46,110! -52,110!", "#B9CBD8") + block(body, "#FBF6E8")
    r += clip(body, fill("30,-30! 120,-30! 120,100! 0,100! 70,50", "#DFE0D8") + brush("-104,30 0,62 104,30", 13, "#5C8CB0", start=.9, end=.9) + "".join(motif("plum", ("#5C8CB0", "#FBF6E8"), x, y, 0, .32) for x, y in ((-62, 12), (0, 28), (62, 12))))
    r += block(round_(0, -24, 112, 40), "#FBF6E8") + fill(round_(0, -20, 96, 30), "#E9B43C") + fill(round_(0, -16, 88, 24), "#F6CF6E")
    petals = "".join(lying(place(block("0,-8! 15,-40 0,-66! -15,-40", GOLD2 if i % 2 else "#FFF0BC", 7), 0, 0, i * 30), 0, -26) for i in range(12))
    return r + petals + block(round_(0, -28, 20, 12), RED, 7)


def bone_cracker():
    body = "-70,-18! 70,-18! 76,-52 118,-50 108,-8! 122,30 84,50 70,18! -70,18! -76,52 -118,50 -108,8! -122,-30 -84,-50"
    r = block(body, "#E9B566") + clip(body, fill("-110,60! -60,8 90,6 130,-10! 130,70!", "#CB8C3C")) + "".join(oval(x, y, 5, 4, INK) for x, y in ((-48, -4), (-14, 4), (20, -6), (50, 4), (-92, 22), (94, -24)))
    return place(r, 0, -40, -14, .9) + place(r, 6, 46, 10, .9)


def chestnut_rice():
    rice = "-86,-10! -78,-60 -30,-88 20,-92 74,-62 88,-10!"
    heap = block(rice, WASHI) + "".join(oval(x, y, 7, 4, WASHI2) for x, y in ((-60, -30), (-40, -66), (-4, -30), (10, -76), (58, -28), (36, -20), (-20, -12)))
    heap += "".join(place(block("-26,18! -28,-8 0,-32! 28,-8 26,18! 0,26", GOLD2, 10) + brush("-12,8 -6,-10 4,-16", 6, "#FFFDF6"), x, y, t) for x, y, t in ((-34, -42, -16), (30, -50, 18), (0, -84, 4)))
    return bowl("#2C1B1F", "#4A2C2F", "#6B4432", heap)


def rice_pops():
    """Roasted grains of many colours in a paper cone."""
    grains = [(-44, -50), (0, -58), (44, -50), (-66, -34), (66, -34), (-24, -82), (24, -82), (0, -108), (-28, -34), (26, -30)]
    r = "".join(block(round_(x, y, 21), (WASHI, SAKURA, "#B9C98A", GOLD2)[i % 4], 9) for i, (x, y) in enumerate(grains))
    cone = "-90,-32! 0,-14 90,-32! 14,124! -14,124!"
    return r + block(cone, "#E9799A") + clip(cone, fill("0,-30! 100,-40! 10,130! 0,130!", "#C9587C") + "".join(motif("cherry", (WASHI, "#E9799A"), *q) for q in ((-36, 8, 0, .42), (30, 14, 20, .42), (-4, 60, 10, .4))))
