"""Koharu, the tiger: bold, proud, warm-hearted."""
from ink import *
from props import drumstick, fan, umbrella
from tails import ringed

STRIPES = "".join(brush(s, w) for s, w in (("436,204 500,184 566,202", 24), ("412,256 500,232 590,256", 28), ("444,308 500,290 560,308", 22)))
TIPS = "40,650! 106,680! 112,664! 150,716! 150,690! 184,760! 196,730! 222,790! 240,756! 280,800! 280,860! 40,860!"
for side in (points, mirror):
    STRIPES += "".join(brush(side(s), w, start=1, peak=.1) for s, w in (("140,330 230,336 304,386", 36), ("130,424 200,430 264,478", 36), ("130,520 190,522 236,556", 32)))
    STRIPES += fill(side(TIPS), WASHI)

GIRL = dict(
    ground="#F0D9A8",
    hair=dict(
        colours=("#DE8A2E", "#A4552A", "#F3C877"),
        back=both("500,806 320,812! 230,760! 190,640 176,560 180,360 300,190 500,160"),
        front="198,836! 166,800 170,772! 128,782 92,776! 108,728 148,700! 104,692 62,660! 120,640 148,590 150,530 146,440! "
              "184,300 322,172! 500,132 678,172! 816,300 854,440! 850,530 852,590 880,640 938,660! 896,692 852,700! "
              "892,728 908,776! 872,782 830,772! 834,800 802,836! 734,780 744,690 730,580 712,462! 690,500 664,540! 650,494 628,458! "
              "580,512 518,572! 462,520 398,456! 376,500 350,546! 316,510 288,466! 270,580 256,690 266,780",
        cuts=("470,330 420,384 400,440", "540,330 600,380 626,440", "506,340 516,420 512,520"), marks=STRIPES),
    ears=[dict(outline="192,290! 146,176 160,88 222,60 306,88 380,170!", colour="#DE8A2E",
               inner="226,280! 200,196 208,140 238,124 282,146 330,200!", inner_colour=WASHI,
               shade="340,170! 262,196 240,290!", shade_colour=SAKURA, tip="100,170! 170,128 250,112 320,60! 200,20! 100,60!")],
    tail=ringed("#DE8A2E"),
    face="500,790 430,780 330,734 262,640", eyes=dict(w=88, h=106, lift=6, apart=122, iris="#7FA04A", kind="proud"),
    brows=(21, 6, 9, "#A4552A"), mouth=dict(rest="bold", teeth="fang", lift=6), gesture="hip", tears=(),
    stamps=("hip up", "lift raise", "raise raise", "hip point", "hip raise"),
    outfits={
        "bamboo": dict(
            cloth=(PINE, "#1C3B31", "#6F9C82"), lining=RED, collar="#1C3B31", accent=RED, obi=("claws", GOLD, INK),
            pattern=[("bamboo", (LEAF, MOSS), 170, 1.15, .25)],
            ornament=("plum", (PLUM, GOLD2), 726, 250, 10, 1.2), arms=("hold", "hip"), prop=fan()),
        "festival": dict(
            body="short", sleeves="short", legs=INDIGO, cloth=("#C8402B", "#7E2129", "#EE9C80"), lining=WASHI, collar=INK, accent=GOLD, obi=("plain", "#F6EFDF", RED), knot="bow",
            pattern=[("plum", (GOLD2, RED), 160, 1.15, .2)],
            ornament=("chrysanthemum", (WASHI, GOLD, GOLD2), 726, 250, 10, 1.1), arms=("lift", "up"), prop=drumstick()),
        "plum": dict(
            body="hakama", hakama=(CRIMSON, "#5F1A22", "#D98084"), sleeves="long",
            cloth=("#F6EFDF", "#EFC0C0", "#DDCDB4"), lining=CRIMSON, collar=CRIMSON, accent=GOLD, obi=("plain", CRIMSON, GOLD), boots=True,
            pattern=[("plum", (PLUM, GOLD2), 150, 1, .2), ("plum", (CRIMSON, GOLD2), 188, .62, .3)],
            ornament=("plum", (CRIMSON, GOLD2), 726, 250, 10, 1.25), arms=("hip", "lift"), prop=umbrella(CRIMSON, WASHI)),
    })
