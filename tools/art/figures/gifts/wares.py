"""Pictures, toys, ornaments and things of the house."""
from gifts.shapes import *


def postcard():
    view = fill("-120,-84! 120,-84! 120,84! -120,84!", "#F6CF92") + fill(round_(58, -30, 24), RED) + fill("-120,62! -20,-46! 0,-40 16,-46! 110,62!", "#3F5F8A") + fill("-48,-16! -20,-46! 0,-40 16,-46! 42,-16! 22,-24 8,-8! -8,-22 -24,-8!", WASHI) + fill("-120,46! 0,34 120,50! 120,90! -120,90!", "#5C8A7A")
    return place(sheet(114, 80, WASHI, clip("-102,-68! 102,-68! 102,68! -102,68!", view)), 0, 0, -10)


def framed(picture, wood=WOOD2):
    return place(block("-116,-96! 116,-96! 116,96! -116,96!", wood) + sheet(94, 74, WASHI, picture, 7) + fill("-110,-90! 110,-90! 106,-84! -106,-84!", GOLD2), 0, 0, -6)


def cloud_picture():
    sheep = motif("cloud", (WASHI, "#BFD6E6"), 0, 0, 0, 1.05) + fill(round_(-54, 6, 17, 14), "#5A4638") + "".join(brush(f"{x},20 {x},38", 7, "#5A4638", start=1, end=1) for x in (-24, -6, 18, 34))
    return framed(fill("-100,-80! 100,-80! 100,80! -100,80!", "#8FC0DC") + fill("-100,44! 0,26 100,50! 100,90! -100,90!", LEAF) + place(sheep, -14, -8, -4) + motif("cloud", (WASHI,), 62, -48, 0, .5))


def portrait():
    """Drawn by a friend."""
    face = fill(round_(0, 8, 46, 42), SKIN) + fill("-54,14! -58,-40 0,-56 58,-40 54,14! 40,-12 -40,-12", WOOD) + "".join(
        fill(round_(x, -34, 17), WOOD) + oval(x * .45, 10, 5, 7, INK) + oval(x * .66, 24, 8, 5, SAKURA) for x in (-48, 48)) + brush("-12,28 0,36 12,28", 6, RED, start=.5, end=.5)
    return framed(fill("-100,-80! 100,-80! 100,80! -100,80!", "#F6DE9A") + fill("-60,90! -40,52 40,52 60,90!", LEAF) + face + motif("cherry", (PLUM, GOLD2), 72, -48, 0, .4) + motif("plum", (RED, GOLD2), -74, 46, 0, .36), "#C98A5A")


def sunrise_print():
    rays = "".join(fill(turned("-7,-20! 7,-20! 24,-190! -24,-190!", 0, 30, a), "#F6CF92") for a in range(-80, 81, 32))
    waves = "".join(fill(f"-90,{y}! -60,{y-18} -30,{y}! 0,{y-18} 30,{y}! 60,{y-18} 90,{y}! 90,120! -90,120!", c) for y, c in ((52, "#5C7FA3"), (76, "#3F5F8A"), (100, INDIGO)))
    return place(sheet(86, 114, WASHI, clip("-74,-102! 74,-102! 74,102! -74,102!", fill("-90,-120! 90,-120! 90,120! -90,120!", "#EE9C5A") + rays + fill(round_(0, 30, 48), RED) + waves)), 0, 0, 8)


def box():
    """A box of pale wood, tied with a cord."""
    r = block("-108,-20! 108,-20! 104,100! -104,100!", "#E9C58E") + "".join(brush(f"-104,{y} 0,{y+5} 104,{y}", 4, "#C99B5C", start=.5, end=.5) for y in (16, 40, 74))
    r += block("-118,-62! 118,-62! 116,-14! -116,-14!", "#F5DBAC") + block("-13,-64! 13,-64! 13,102! -13,102!", "#8873AE", 9)
    loop = "0,-66! -30,-112 -84,-106 -60,-72"
    return r + "".join(block(m(loop), WISTERIA, 10) for m in (points, flip)) + block(round_(0, -70, 17), "#6E5A9E", 9)


def silver_bell():
    r = cord("-30,-74 -20,-124 20,-124 30,-74", 12, RED) + block(round_(0, 10, 92), "#DDE3EA") + clip(round_(0, 10, 92), fill("20,-90! 110,-90! 110,110! -70,110! 60,60", "#AEB8C6") + brush("-62,-14 -40,-50 -6,-62", 14, "#FFFFFF", start=.1, end=.1))
    r += block("-94,2! 0,26 94,2! 94,18! 0,44 -94,18!", "#8E9AAC", 8)
    return r + fill("-7,50! 7,50! 9,92! -9,92!", INK) + fill(round_(0, 52, 17), INK)


def incense():
    """A small burner with pine needles beside it."""
    smoke = "0,-44 -30,-70 14,-92 -14,-124"
    r = brush(smoke, 22, INK, start=.4, end=.2) + brush(smoke, 12, "#DCE3E0", start=.3, end=.1) + "".join(block(f"{x-9},60! {x+9},60! {x*1.1+7},108! {x*1.1-7},108!", "#2F5B47", 9) for x in (-54, 54))
    body = "-92,-26! -98,30 -56,72 56,72 98,30 92,-26!"
    r += block(body, "#3F7A62") + clip(body, fill("30,-30! 110,-30! 110,80! 0,80! 60,40", PINE) + motif("pine", (GOLD2, "#3F7A62", GOLD), 0, 30, 0, .8))
    return r + block(round_(0, -26, 96, 20), PINE) + fill(round_(0, -24, 78, 12), "#D3CDBE") + fill("-8,-20! 0,-50! 8,-20!", WOOD)


def hot_water_bottle():
    body = "-124,20 -104,-44 -40,-62 40,-62 104,-44 124,20 104,70 40,84 -40,84 -104,70"
    r = block("-16,-90! 16,-90! 20,-56! -20,-56!", GOLD) + block(body, "#E8B13C") + clip(body, "".join(brush(f"{x},-70 {x*1.12},10 {x},90", 8, "#B97A1E", start=.7, end=.7) for x in range(-84, 90, 28)) + fill("-130,40! 0,66 130,40! 130,100! -130,100!", "#C98A2A"))
    return place(r + brush("-92,-20 -60,-44 -10,-48", 10, "#FFF3CF", start=.1, end=.1) + block("-24,-104! 24,-104! 24,-86! -24,-86!", "#F3D58A", 9), 0, 0, -10)


def paper_tiger():
    """A nodding papier-mâché tiger."""
    r = brush("84,40 128,10 112,-50", 34, INK, start=1, end=.7) + brush("84,40 126,10 111,-48", 22, "#F0A437", start=1, end=.6)
    body = "-30,20! 30,-10 96,10 108,96! 70,100! 60,74 10,76! 0,100! -36,100!"
    r += block(body, "#F0A437") + clip(body, "".join(brush(s, 12, INK, start=1, end=.1) for s in ("46,-10 50,14 44,34", "76,0 80,22 72,42", "106,20 96,40 84,52")))
    head = "-108,-46 -90,-104! -66,-92 -14,-92 10,-104! 28,-46 20,10 -40,34 -100,10"
    r += block(head, "#F0A437") + clip(head, fill("-90,-10 -40,-24 10,-10 6,24 -40,40 -88,24", WASHI) + "".join(brush(s, 11, INK, start=1, end=.1) for s in ("-40,-100 -40,-76 -40,-58", "-62,-96 -58,-78 -52,-66", "-18,-96 -22,-78 -28,-66", "-112,-40 -94,-36 -84,-30", "32,-40 14,-36 4,-30")))
    r += "".join(oval(x, -34, 13, 15, WASHI) + oval(x, -33, 8, 10, INK) for x in (-66, -14)) + fill("-50,-12! -30,-12! -40,0!", CRIMSON) + brush("-58,8 -46,14 -40,2 -34,14 -22,8", 6, INK, start=.5, end=.5)
    return r + cord("-92,24 -40,46 14,24", 10, RED) + block(round_(-40, 52, 14), GOLD, 8)


def wisteria_charm():
    bag = "-40,-78! 40,-78! 78,-40! 78,108! -78,108! -78,-40!"
    r = cord("0,-76 -30,-124 0,-136 30,-124 0,-76", 8, WASHI) + block(bag, "#CBBCE4") + clip(bag, fill("30,-80! 90,-80! 90,120! 20,120! 44,20", "#AD99D2") + fill("-80,-80! 80,-80! 80,-44! -80,-44!", "#6E5A9E"))
    return r + motif("wisteria", ("#6E5A9E", "#9A83C6", LEAF), 0, 34, 0, 1.3) + block(round_(0, -62, 13), GOLD, 8)


def plate():
    r = block(round_(0, 0, 116), WASHI) + fill(round_(0, 0, 100), "#3F6EA6") + fill(round_(0, 0, 90), WASHI) 
    r += "".join(place(place(fill("-13,4! 0,-12 13,4! 0,0", "#3F6EA6"), 0, -74), 0, 0, a) for a in range(0, 360, 30))
    return r + motif("butterfly", ("#3F6EA6", WASHI), 0, 2, -14, 1.02) + brush("-92,-30 -74,-66 -38,-92", 9, "#FFFFFF", start=.1, end=.1)


def seahorse():
    """They call it the dragon's lost child."""
    body = "-76,-62! -36,-78 -30,-110 10,-118 46,-92 44,-46 24,-22 50,16 40,60 6,80 -14,104 10,122! -30,124 -44,96 -24,66 0,46 4,20 -20,-8 -18,-40! -40,-46 -74,-48!"
    fin = "36,-20! 86,-20 84,16! 68,14! 66,36! 44,28"
    r = block(fin, "#F3C24E", 11) + "".join(block(s, "#F3C24E", 9) for s in ("-6,-112! -10,-138! 14,-116!", "26,-106! 42,-128! 44,-94!")) + block(body, "#3E9A98") + clip(
        body, fill("-20,-30! 10,0 6,50 -30,90! -60,40!", "#BFE0DC") + "".join(brush(f"{-20+a},{y} {10+a},{y+5} {50+a},{y-2}", 5, "#256E70", start=.4, end=.6) for y, a in ((-16, 0), (6, 8), (28, 6), (50, -2), (70, -20))))
    return r + oval(4, -80, 12, 13, WASHI) + oval(2, -79, 7, 8, INK) + oval(20, -58, 10, 6, SAKURA)


def ink_stick():
    r = sheet(42, 112, "#26202E", motif("moon", (GOLD2,), 0, -62, 0, .5) + "".join(oval(x, y, 3.4, 3.4, GOLD2) for x, y in ((-22, -18), (16, -28), (24, 6), (-10, 12))) + fill("-50,80! -20,44! 0,66! 24,36! 50,72! 50,120! -50,120!", "#4A4580"))
    return place(r + brush("-34,-102 -34,0 -34,102", 5, "#6B6472", start=1, end=1), 0, 0, 26)


def hairpin():
    """Silver, with little chains of blossoms."""
    r = "".join(block(f"{x-6},-40! {x+6},-40! {x*.6+3},126! {x*.6-3},126!", "#C9D2DC", 10) for x in (-15, 15))
    chains = "".join(brush(f"{x},-60 {x+4},0 {x},{l}", 5, INK, start=1, end=1) + place(block("0,-14 12,2 0,14 -12,2", "#C3B1DD", 8), x, l) + place(block("0,-12 10,2 0,12 -10,2", WASHI, 8), x + 2, l - 34) for x, l in ((52, 26), (80, 4)))
    flower = turned("0,-24! 34,-62 62,-30! 66,10 24,8! 34,48 0,58! -34,48 -24,8! -66,10 -62,-30! -34,-62", size=1.05)
    return place(r + chains + place(block(flower, "#DDE3EA") + motif("plum", ("#FFFFFF", "#8E9AAC"), 0, -4, 0, .84) + fill(round_(0, -4, 9), RED), 4, -76), 0, 0, -28)


def comb():
    back = "-116,30! -104,-50 -40,-84 40,-84 104,-50 116,30!"
    teeth = "".join(block(f"{x-5},26! {x+5},26! {x+3},{96-abs(x)*.25}! {x-3},{96-abs(x)*.25}!", "#8E2130", 8) for x in range(-102, 110, 17))
    return teeth + block(back, "#B5303A") + clip(back, brush("-106,18 0,24 106,18", 6, GOLD, start=1, end=1) + motif("peony", ("#F6DDE0", SAKURA, GOLD), -14, -28, 0, .98) + motif("peony", ("#F6DDE0", SAKURA, GOLD), 62, -12, 30, .56) + motif("bamboo", (GOLD2, GOLD), -78, -14, 50, .4))


def acorns():
    """A necklace of nuts."""
    ring = "-70,-100 -110,-20 -80,50 0,84 80,50 110,-20 70,-100"
    r = brush(ring, 15, INK, start=1, end=1) + brush(ring, 7, RED, start=1, end=1)
    nut = block("-20,-4! -22,26 0,48! 22,26 20,-4!", "#C98A4A", 10) + block("-26,0! -22,-24 0,-30 22,-24 26,0! 0,8", "#7A4A2B", 10) + brush("-8,12 -6,28", 6, GOLD2)
    return r + "".join(place(nut, x, y, t, z) for x, y, t, z in ((-98, 6, 60, .8), (-58, 62, 34, .95), (0, 84, 0, 1.1), (58, 62, -34, .95), (98, 6, -60, .8))) + "".join(block(round_(x, y, 12), RED, 8) for x, y in ((-30, 78), (30, 78), (-84, 34), (84, 34)))


def glass_bead():
    r = cord("-6,-80 -40,-122 20,-140", 9, RED) + block(round_(0, 14, 98), "#3F87B8") + clip(round_(0, 14, 98), fill("10,-90! 110,-90! 110,120! -60,120! 56,70", "#2A6696") + "".join(
        motif("plum", c, *q) for c, q in (((WASHI, RED), (-34, 6, 0, .66)), ((SAKURA, RED), (40, 42, 20, .66)), ((GOLD2, RED), (34, -34, 10, .5)), ((WASHI, RED), (-22, 78, 0, .5)))))
    return r + brush("-74,-8 -54,-48 -16,-66", 13, "#FFFFFF", start=.1, end=.1) + block(round_(0, -74, 26, 11), GOLD, 9)


def ball():
    """A thread ball with maple leaves."""
    r = block(round_(0, 0, 112), "#F3D58A") + clip(round_(0, 0, 112), fill("30,-120! 130,-120! 130,130! -60,130! 70,70", "#E3B95C") + "".join(brush(s, 7, c, start=1, end=1) for s, c in (("-112,0 0,36 112,0", CRIMSON), ("-112,-12 0,24 112,-12", PINE), ("0,-112 36,0 0,112", CRIMSON), ("-12,-112 24,0 -12,112", PINE))))
    return r + motif("maple", (RED, GOLD2), -42, -36, -14, .92) + motif("maple", (CRIMSON, GOLD2), 58, -54, 30, .62) + motif("maple", ("#E0822E", GOLD2), -30, 72, 20, .62) + motif("maple", (RED, GOLD2), 66, 64, 60, .56)


def umbrella():
    """An open umbrella of oiled paper on many ribs, with willow leaves on it."""
    ribs = [(-122, 26), (-98, 36), (-68, 43), (-35, 47), (0, 48), (35, 47), (68, 43), (98, 36), (122, 26)]
    top = "-122,26! -92,-32 -40,-74 0,-92! 40,-74 92,-32 122,26! " + " ".join(f"{x},{y}" for x, y in reversed(ribs[1:-1]))
    band = "-116,14 -60,30 0,35 60,30 116,14! 96,-26! 50,-12 0,-8 -50,-12 -96,-26!"
    r = cord("0,-60 0,60 0,126", 11, WOOD2) + block("-12,104! 12,104! 12,132! -12,132!", INDIGO, 7) + "".join(brush(f"0,72 {x*.5:g},58 {x*.9:g},{y-4}", 5, WOOD, start=1, end=1) for x, y in ribs[1:-1])
    r += block(top, "#6F9A58") + clip(top, fill(band, WASHI) + f'<g opacity=".22">{fill("30,-100! 130,-100! 130,60! 60,60! 64,-10", PINE)}</g>' + "".join(brush(f"0,-92 {x*.56:g},-42 {x},{y}", 4, PINE, start=.6, end=1) for x, y in ribs[1:-1]))
    r += "".join(place(fill("0,-15 6,0 0,15 -6,0", LEAF), x, y, t) for x, y, t in ((-74, 6, 34), (-50, 14, 20), (-18, 12, 8), (16, 14, -8), (48, 12, -20), (78, 2, -34)))
    return place(r + block("-9,-108! 9,-108! 13,-82! -13,-82!", INK, 7), 0, 0, 16)


def bouquet():
    """The flowers of the season in paper."""
    r = "".join(brush(f"0,60 {x*.5},0 {x},{y}", 11, PINE, start=1, end=.6) for x, y in ((-60, -40), (0, -76), (60, -40)))
    r += "".join(block(turned("0,0! 18,-30 0,-66! -18,-30", x, 6, t), LEAF, 9) for x, t in ((-50, -70), (50, 70), (-20, -40), (22, 44)))
    for x, y, name, colours, z in ((-58, -44, "cherry", (SAKURA, CRIMSON), 1.02), (58, -44, "chrysanthemum", (GOLD, GOLD2, RED), .96), (0, -76, "peony", (RED, SAKURA, GOLD2), 1.02)):
        r += place(fill(round_(0, 0, 46 * z + 6), INK) + fill(round_(0, 0, 46 * z), colours[1] if name != "cherry" else WASHI), x, y) + motif(name, colours, x, y, 0, z)
    wrap = "-92,-6! -40,12 0,-4 40,12 92,-6! 22,120! -22,120!"
    return r + block(wrap, WASHI) + clip(wrap, fill("0,-10! 100,-10! 20,130! 0,130!", WASHI2)) + block("-44,52! 44,52! 38,70! -38,70!", RED, 9)


def mortar():
    """The mallet and the mortar in which the rabbit in the moon pounds rice."""
    r = block("-92,14! -74,66 -60,118! 60,118! 74,66 92,14!", "#C78F55") + clip("-92,14! -74,66 -60,118! 60,118! 74,66 92,14!", fill("26,0! 100,0! 100,130! 6,130! 44,70", "#A36E3C") + brush("-86,46 0,66 86,46", 11, RED, start=1, end=1))
    r += block(round_(0, 12, 94, 26), "#E6BF8A") + block("-66,10 -54,-18 -16,-34 26,-30 58,-12 66,10! 0,26", WASHI, 10) + fill("20,-30 56,-12 64,10! 10,20 40,2", WASHI2)
    handle = block("-8,-10! 8,-10! 8,124! -8,124!", WOOD2, 10)
    head = block("-62,-34! 62,-34! 66,-8 62,18! -62,18! -66,-8", "#E6BF8A", 11) + fill("-62,4! 62,4! 62,18! -62,18!", "#C78F55") + fill("-46,-34! -34,-34! -34,18! -46,18!", RED) + fill("34,-34! 46,-34! 46,18! 34,18!", RED)
    return r + place(handle + head, -22, -84, -52, .98)


def flute():
    """A flute of bamboo, bound with red thread."""
    tube = "-136,-20! 136,-20! 138,0 136,20! -136,20! -138,0"
    r = block(tube, "#C9A24E") + clip(tube, fill("-140,6! 140,6! 140,24! -140,24!", "#9C7430") + brush("-120,-11 0,-12 110,-11", 6, "#F3DFA0"))
    r += "".join(fill(f"{x-7},-20! {x+7},-20! {x+7},20! {x-7},20!", CRIMSON) for x in (-122, -66, 44, 122)) + "".join(oval(x, -2, 9, 8, INK) for x in (-94, -34, -10, 14, 76, 98))
    r += cord("128,18 150,50 132,82", 6, RED) + tassel(132, 78, RED, 42)
    return place(r, 0, 0, -38)


def crystal():
    """A ball of rock crystal on its cushion."""
    pad = "-118,66! -84,44 84,44 118,66! 92,104 -92,104"
    r = "".join(tassel(x, 70, GOLD, 34) for x in (-116, 116)) + block(pad, "#7A5CA6") + clip(pad, fill("-130,80! 0,96 130,80! 130,120! -130,120!", "#5B4186") + brush("-90,60 0,52 90,60", 6, "#B9A0DC"))
    ball = round_(0, -24, 92)
    r += block(ball, "#BFE3EC") + clip(ball, fill("30,-130! 110,-130! 110,80! -70,80! 62,26", "#86BBD2") + brush("-60,14 -20,-12 20,8 62,-14", 16, "#FFFFFF") + brush("-30,38 10,26 48,36", 10, "#FFFFFF"))
    return r + brush("-66,-40 -50,-76 -14,-96", 15, "#FFFFFF", start=.1, end=.1) + place(fill("0,-24! 5,-5 24,0! 5,5 0,24! -5,5 -24,0! -5,-5", "#FFFDF2"), 38, -62)


def temple_bell():
    """A great bell of gold, as temples hang it."""
    body = "-56,-76! -78,-40 -84,40 -104,96! 104,96! 84,40 78,-40 56,-76!"
    r = cord("-22,-84 -26,-126 0,-138 26,-126 22,-84", 15, RED) + block(round_(0, -82, 58, 22), "#E9B640") + block(body, "#E9B640")
    r += clip(body, fill("28,-90! 110,-90! 110,110! 10,110! 46,10", "#B9802A") + "".join(oval(x, y, 6.5, 6.5, "#FFF0BC") for y in (-46, -24) for x in (-48, -24, 24, 48)) + "".join(brush(f"-110,{y} 0,{y+8} 110,{y}", 7, "#7A4A1C", start=1, end=1) for y in (0, 66)) + brush("0,-74 0,0", 7, "#7A4A1C", start=1, end=1) + brush("-62,-50 -66,20 -82,80", 9, "#FFF6D8", start=.1, end=.1))
    return r + block(turned("0,-22 15,-15 22,0 15,15 0,22 -15,15 -22,0 -15,-15", 0, 36), RED, 7) + fill(round_(0, 36, 11), GOLD2) + block("-108,82! 0,96 108,82! 108,102! 0,118 -108,102!", "#F3D58A", 10)
