"""Yume, the sheep: gentle, sleepy, stubborn."""
from ink import *
from props import cup, dango, wool_ball
from tails import stub

WOOL, SHADE = "#F3E6C8", "#D3B98C"
HORN_LINE = "250,286 150,270 66,340 50,450 120,530 210,500 214,420 150,400"
HORNS = "".join(block(ribbon(m(HORN_LINE), 92, start=.7, end=.12, peak=.2), "#B98A58") + clip(ribbon(m(HORN_LINE), 92, start=.7, end=.12, peak=.2), "".join(
    brush(m(s), 9, "#7E5730", start=.8, end=.8) for s in ("200,210 196,330", "130,230 150,330", "60,290 120,360", "10,380 100,410", "10,480 100,450", "70,560 120,470", "170,560 156,460", "240,500 176,440"))) for m in (points, mirror))
CAP = ("262,748! 196,770! 130,724! 110,640! 128,556! 112,470! 130,380! 170,296! 236,226! 318,174! 408,142! 500,130! 592,142! 682,174! 764,226! 830,296! 870,380! "
       "888,470! 872,556! 890,640! 870,724! 804,770! 738,748! 742,668! 730,590! 712,516! 700,460! 636,492! 566,478! 500,498! 434,478! 364,492! 300,460! 288,516! 270,590! 258,668!")

GIRL = dict(
    ground="#E6E4C9", icon=(.9, 95, 720),
    hair=dict(
        colours=(WOOL, SHADE, "#D9C294"), shine=WOOL,
        back=scallop(both("500,820! 420,826! 340,822! 262,806! 206,750! 170,660! 180,360! 300,180! 500,150!"), .2),
        front=scallop(CAP, .26), over=HORNS,
        cuts=("300,330 330,290 372,310 364,350 334,346", "470,250 500,210 542,230 534,270 504,266", "630,330 660,290 702,310 694,350 664,346", "390,420 420,390 452,404",
              "560,410 590,380 622,394", "180,640 210,610 236,640 220,670", "780,640 810,610 836,640 820,670")),
    ears=[dict(outline="190,560! 120,532 44,552 6,606! 58,650 130,650 196,622!", colour="#E7CFA2",
               inner="190,580! 130,566 76,578 44,606! 90,628 140,626 196,606!", inner_colour=SAKURA, shade="200,560! 160,600 150,650! 210,650!", shade_colour=PLUM)],
    ear_joint=((180, 590), (30, 610)),
    tail=stub(WOOL, SHADE),
    face="500,778 396,769 290,734 240,656", eyes=dict(w=88, h=88, lift=-10, apart=134, iris="#8E7AB8", kind="sleepy"),
    brows=(14, 10, -8, "#B08F5C"), mouth=dict(rest="yawn"), gesture="cheek",
    stamps=("cheek fold", "up up", "mouth mouth", "cheek cheek", "fold mouth"),
    outfits={
        "cloud": dict(
            sleeves="long", cloth=("#8FB3C9", "#5C86A6", "#CFE0E8"), lining="#F3D58A", collar="#5C86A6", accent="#E3A9A0", obi=("ripples", "#F6EFDF", "#E3A9A0"), knot="bow",
            pattern=[("cloud", (WASHI, "#B9CFDB"), 176, 1.2, .24)],
            ornament=("clover", (LEAF, PLUM), 690, 236, 0, 1.25), arms=("cheek", "hold"), prop=wool_ball()),
        "nap": dict(
            cloth=("#E9C7B8", "#C98F84", "#F7E4DA"), lining=WASHI, collar="#C98F84", accent="#7C9A6A", obi=("plain", "#7C9A6A", WASHI),
            pattern=[("temari", ("#B9606E", GOLD2, WASHI), 170, .8, .3)],
            coat=dict(cloth=("#6E7FB0", "#46558A", "#B4BFDF"), pattern=[("temari", ("#E9C7B8", "#B9606E", GOLD), 150, .78, .4)], edge="#2E3A66", cord="#F3D58A"),
            ornament=("temari", ("#B9606E", GOLD2, WASHI), 692, 236, 0, .9), arms=("steady", "cradle"), prop=cup()),
        "clover": dict(
            body="hakama", hakama=("#A84E64", "#6B2C40", "#E0A0AE"), sleeves="long",
            cloth=("#EEF0DA", "#C3D0A0", "#D6DCBC"), lining="#A84E64", collar="#5F8A5A", accent=GOLD, obi=("plain", "#5F8A5A", GOLD2),
            pattern=[("clover", ("#6B9440", PLUM), 140, 1.1, .2)],
            ornament=("clover", (LEAF, CRIMSON), 690, 236, 0, 1.3), arms=("lift", "fold"), prop=dango()),
    })
