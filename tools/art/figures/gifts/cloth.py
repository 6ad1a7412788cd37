"""Cloth, paper, and what one wears."""
from gifts.shapes import *


def dyed():
    """Cloth dyed in indigo, folded."""
    top = "-110,-40! 40,-86! 116,-34! -34,24!"
    r = block("-110,-36! -34,28! -34,92! -110,26!", INDIGO) + block("-34,28! 116,-32! 116,32! -34,92!", "#3F5F8A") + block(top, "#3F5F8A")
    r += "".join(brush(f"-106,{y-62} -34,{y} 112,{y-60}", 6, INK, start=.7, end=.7) for y in (50, 70))
    return r + clip(top, "".join(motif("crystal", (WASHI,), *q) for q in ((-50, -30, -20, .46), (20, -54, 10, .5), (44, -18, 30, .42), (-10, 0, 0, .34), (-92, -44, 0, .34), (92, -40, 0, .36))))


def brocade():
    """A roll of brocade with its end laid open."""
    end = "-96,-40! 40,-40! 40,112! -96,112!"
    r = block(end, "#9E2B34") + clip(end, "".join(motif("cherry" if (i + j) % 2 else "plum", (GOLD2, RED), -74 + i * 50, -6 + j * 46, i * 30, .44) for i in range(3) for j in range(3)) + fill("-96,98! 40,98! 40,104! -96,104!", GOLD))
    r += block("-112,-92! 84,-92! 100,-62 84,-30! -112,-30!", "#B93A3C") + fill("-112,-44! 84,-44! 82,-32! -112,-32!", "#7E1F2A") + brush("-100,-76 0,-78 70,-76", 6, GOLD, start=1, end=1)
    return r + block(round_(86, -61, 20, 32), GOLD2) + brush("88,-80 98,-60 86,-44 78,-60 88,-68", 6, "#8A5A24", start=.8, end=.5)


def blanket():
    """A soft blanket, folded, with its fringe."""
    fold = "-108,-22! 0,-30 108,-22! 124,0 108,24! 0,30 -108,24! -116,0"
    r = ""
    for y, light, dark in ((66, "#C8637C", "#9E4560"), (18, "#F6E7CC", "#DCC7A0"), (-30, "#C8637C", "#9E4560")):
        r += place(block(fold, light) + clip(fold, fill("-130,8! 0,16 130,8! 130,40! -130,40!", dark) + "".join(fill(f"{x},-40! {x+13},-40! {x+13},40! {x},40!", "#F6E7CC" if light != "#F6E7CC" else "#C8637C") for x in (-72, -10, 52))), 0, y)
    top = "-112,-44! -82,-84! 82,-84! 112,-44! 0,-36"
    r += block(top, "#E0879B") + clip(top, "".join(fill(f"{x*.76+2:g},-90! {x*.76+13:g},-90! {x+13},-30! {x},-30!", "#F6E7CC") for x in (-72, -10, 52)) + fill("-130,-70! 130,-70! 130,-62! -130,-62!", "#F6E7CC"))
    return r + "".join(cord(f"{x},88 {x-3},110", 6, "#F6E7CC") for x in range(-90, 100, 30))


def braid():
    """Braided cord in a looped knot."""
    loops = "0,-10 -60,-96 -116,-60 -96,0 0,-4 96,0 116,-60 60,-96 0,-10"
    r = cord("-6,0 -30,50 -44,92", 17, RED) + cord("6,0 30,50 44,92", 17, RED) + cord(loops, 17, RED)
    r += "".join(brush(f"{x-6},{y-6} {x+6},{y+6}", 5, GOLD2, start=.6, end=.6) for x, y in ((-84, -76), (-108, -40), (-70, -6), (84, -76), (108, -40), (70, -6), (-36, -52), (36, -52), (-22, 36), (22, 36), (-36, 66), (36, 66)))
    return r + block("-24,-24! 24,-24! 26,14! -26,14!", CRIMSON, 10) + tassel(-48, 90, RED) + tassel(48, 90, RED)


def gloves():
    one = "-46,110! -50,30 -84,-4 -70,-34! -44,-22 -36,-4! -44,-70 -34,-104 -18,-92! -10,-126 8,-126 14,-92! 28,-108 44,-96 46,-40 46,110!"
    r = block(one, "#EDE7F4") + clip(one, fill("20,-130! 60,-130! 60,120! 12,120! 30,40", "#C9BEDD") + fill("-60,78! 60,78! 60,120! -60,120!", WISTERIA)) + brush("-14,-84 -12,-50", 6, "#9E90BC") + brush("14,-84 14,-50", 6, "#9E90BC")
    return place(r, -52, 8, -14, .86) + place(r, 58, 16, 10, .86)


def bookmark():
    slip = sheet(50, 104, "#FBEFE4", fill("-50,40! 0,20 50,50! 50,110! -50,110!", "#F2BFC6") + motif("cherry", (PLUM, GOLD2), 2, -28, 10, .8) + "".join(place(fill("0,-14 10,0 0,12 -10,0", PLUM), x, y, t) for x, y, t in ((-20, 40, 30), (22, 62, -40), (-14, 82, 70))))
    return place(cord("0,-92 -14,-130 10,-150", 9, PLUM) + slip + fill(round_(0, -90, 8), INK), 0, 0, 14)


def scent_pouch():
    bag = "-30,-34! -96,20 -88,84 -40,110! 40,110! 88,84 96,20 30,-34!"
    r = block("-30,-36! -66,-96! -30,-84! 0,-108! 30,-84! 66,-96! 30,-36!", "#6E5A9E") + block(bag, "#8873AE") + clip(bag, fill("30,-40! 110,-40! 110,120! 0,120! 60,60", "#6E5A9E") + motif("iris", (WASHI, GOLD2, MOSS), -6, 44, 0, .92))
    return r + cord("-34,-36 0,-28 34,-36", 9, GOLD) + cord("4,-32 50,-10 66,30", 7, GOLD) + tassel(68, 30, GOLD, 30)


def pillow():
    body = "-118,-54! 0,-70 118,-54! 106,0 118,58! 0,76 -118,58! -106,0"
    r = block(body, "#F6EFDF") + clip(body, fill("-120,24! 0,50 120,10! 120,80! -120,80!", "#DDD0BA") + "".join(motif("clover", (LEAF, CRIMSON), *q) for q in ((-56, -8, 0, .74), (18, 12, 30, .74), (72, -14, -20, .7))))
    return r + "".join(tassel(x, y, CRIMSON, 26) for x, y in ((-118, 52), (118, 52)))


def socks(colour, deep, top):
    """Split-toed socks, side by side with their toes towards us."""
    foot = "-36,-100! 36,-100! 36,-30 48,28 56,72 48,98 31,94! 25,48! 17,102! -18,112 -48,94 -55,58 -46,20 -36,-30"
    r = ""
    for turned_, x, y in ((points, -60, -6), (flip, 60, 6)):
        body, shade = turned_(foot), turned_("-70,40! -20,92 30,82 70,40! 70,130! -70,130!")
        r += place(block(body, colour) + clip(body, fill(shade, deep) + brush(turned_("-24,-90 -26,-20 -38,30"), 9, deep, start=.6, end=.2)) + brush(turned_("25,50 23,28 16,10"), 7, INK, start=1, end=.2)
                   + "".join(place(block(round_(0, 0, 8, 5), GOLD, 5), turned_(f"30,{y}")[0][0], y) for y in (-62, -36, -10)) + top, x, y, 0, .94)
    return r


def fluffy_socks():
    return socks("#F3E6CC", "#DCC8A2", block("-54,-112 -34,-128 -10,-118! 8,-130 34,-124! 56,-110 50,-86! 30,-72 6,-80! -14,-70 -36,-78! -58,-90", "#FFFDF6", 11))


def pink_socks():
    return socks("#F0A3B4", "#D9748A", fill("-36,-100! 36,-100! 36,-80! -36,-80!", WASHI))


def straw_sandals():
    one = "0,-116 44,-96 50,-20 44,70 0,108 -44,70 -50,-20 -44,-96"
    weave = "".join(brush(f"-56,{y} 0,{y+10} 56,{y}", 6, "#B98A3C", start=1, end=1) for y in range(-100, 110, 17))
    r = block(one, "#E3BE76") + clip(one, weave) + cord("-40,0 -20,-40 0,-64 20,-40 40,0", 10, "#F6E2B0")
    return place(r, -56, 0, -10, .96) + place(r, 56, 8, 8, .96)


def clogs():
    """Wooden clogs with red straps."""
    one = "-46,-104! 0,-112 46,-104! 50,0 44,100! 0,108 -44,100! -50,0"
    r = block(one, "#DDAE74") + clip(one, "".join(brush(f"{x},-110 {x+4},0 {x},110", 4, "#B98455", start=.6, end=.6) for x in (-30, -10, 12, 32))) + cord("-42,10 -22,-36 0,-66", 19, RED) + cord("42,10 22,-36 0,-66", 19, RED)
    return place(r, -54, 0, -8, .94) + place(r, 56, 8, 8, .94)


def hat():
    """A hat of pampas straw."""
    top = "-126,40! -70,-26 -12,-76! 12,-76! 70,-26 126,40! 0,78"
    rays = "".join(brush(f"{x*.08},-74 {x*.6},-10 {x},{62-abs(x)*.2}", 5, "#B98A3C", start=.6, end=1) for x in range(-120, 130, 24))
    r = cord("-60,44 -40,100 0,112 40,100 60,44", 9, RED) + block(top, "#EBCB86") + clip(top, rays + brush("-130,30 0,62 130,30", 9, "#CFA052", start=1, end=1))
    return r + motif("reeds", ("#C98A3A",), 66, -44, 34, .9)


def book(cover, deep, picture):
    """A thread-bound book."""
    r = block("-74,-104! 92,-104! 92,112! -74,112!", WASHI2) + sheet(84, 106, cover, fill("-84,-106! -58,-106! -58,106! -84,106!", deep) + picture)
    return place(r + brush("-58,-104 -58,0 -58,104", 5, WASHI, start=1, end=1) + "".join(brush(f"-82,{y} -58,{y}", 5, WASHI, start=1, end=1) for y in (-76, -26, 26, 76)), 0, 0, 8)


def diary():
    way = "".join(oval(x, y, 6, 6, RED) for x, y in ((-30, 70), (-14, 48), (10, 40), (32, 24), (30, -2)))
    return book("#D9A45C", "#A8702C", fill("-30,14! 10,-58! 24,-44! 44,-66! 84,14!", "#3F6E5A") + fill("0,-40! 10,-58! 24,-44! 14,-30!", WASHI) + way)


def rain_book():
    return book(INDIGO, "#16283C", "".join(brush(f"{x},{y} {x-8},{y+34}", 6, MIST, start=.4, end=.7) for x, y in ((-30, -86), (10, -96), (50, -80), (-10, -44), (34, -36), (66, -20), (-34, 0))) + place(brush("0,-30 0,36", 7, WASHI, start=1, end=1) + fill("-54,4! -30,-30 0,-42 30,-30 54,4! 0,14", RED) + fill("-40,-14! -30,-30 30,-30 40,-14! 0,-8", WASHI) + "".join(brush(f"0,-42 {x*.6:g},-20 {x},8", 3, CRIMSON, start=1, end=1) for x in (-30, -10, 10, 30)), 14, 56, -8))
