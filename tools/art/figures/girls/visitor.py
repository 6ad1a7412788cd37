"""Chitose, who never misses a shrine festival: a guest without a sign of the zodiac."""
from ink import *
from motifs import DOT
from props import round_fan

MASK_SHAPE = "-60,-80! -94,-150 -84,-170! -30,-124 0,-118 30,-124 84,-170! 94,-150 60,-80! 88,-34 98,16! 66,40 34,92 0,114 -34,92 -66,40 -98,16! -88,-34"
MASK = block(MASK_SHAPE, WASHI) + "".join(
    fill(m("-66,-96! -82,-142! -44,-114!"), RED) + brush(m("-78,-10 -50,-26 -20,0"), 13, INK, start=.3, end=.5) + brush(m("-84,14 -62,20 -44,36"), 9, RED, start=.2, end=.6)
    + brush(m("-18,-60 -12,-84 -14,-104"), 9, GOLD, start=.5, end=.1) for m in (points, lambda s: [(-x, y, c) for x, y, c in points(s)])) + \
    fill("-14,72! 14,72! 0,88!", INK) + brush("-24,98 -10,104 0,92 10,104 24,98", 6, RED, start=.4, end=.4) + fill(turned(DOT, 0, -76, 0, 9), RED)
CORD = brush("300,190 520,150 760,250", 16, INK, start=1, end=1) + brush("298,187 518,147 758,247", 9, RED, start=1, end=1)

GIRL = dict(
    ground="#E8DFC4",
    hair=dict(
        colours=("#8A5A3C", "#5E3A28", "#CFA27A"),
        back=both("500,800 370,812 270,800! 200,740 170,600 170,360 300,180 500,150"),
        front="262,774! 206,790 140,768! 172,716 160,600 146,470! 184,300 312,172! 500,132 682,172! 814,300 854,470! 842,600 828,716 860,768! 794,790 738,774! "
              "746,690 730,580 706,452! 664,474 612,460 576,398! 560,452 480,510 372,516! 384,486! 340,508 288,506! 280,570 256,670",
        cuts=("580,170 560,290 460,450", "620,180 650,300 640,420", "640,176 760,290 800,520", "420,176 240,300 200,540", "190,620 196,700 184,750", "810,620 804,700 816,750")),
    ears=[dict(only="right", outline="270,226! 190,200 150,130 190,72 270,62 330,104 350,170!", colour="#8A5A3C",
               cuts=("330,170 270,110 210,130 220,180 270,180",), cut_colour="#CFA27A", cut_width=9)],
    face="500,788 430,778 340,738 274,668", eyes=dict(w=86, h=114, lift=4, apart=130, iris="#4F86A8", kind="soft"),
    brows=(16, 10, 4, "#5E3A28"), mouth=dict(rest="half", lift=4), gesture="cards",
    stamps=("up fold", "raise raise", "cheek cheek", "pray pray", "fold point"),
    outfits={
        "festival": dict(
            body="short", yukata=True, cloth=(INDIGO, "#131F36", "#6F8CB4"), lining=WASHI, collar="#3F5F8A", accent=RED, obi=("checks", WASHI, INDIGO), knot="bow",
            pattern=[("waves", ("#8FB0D0", "#2C4A72"), 118, .86, .3, 0)], sleeves="short",
            ornament=CORD + place(MASK, 238, 268, -24, 1.16), arms=("up", "hold"), prop=round_fan(WASHI, fill(turned("1,0 0,1 -1,0 0,-1", 0, -122, 0, 46), RED))),
    })
