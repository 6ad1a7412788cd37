"""Koma, the dog: loyal, eager, bad at bluffing."""
from ink import *
from props import drum, lantern, rice_ball
from tails import curled

HAIR = ("#D9A566", "#9A6436", "#F6E6C6")
CHEEKS = "".join(fill(m("60,690! 112,700! 140,660! 160,716! 186,680! 210,740! 236,706! 250,760! 290,740! 290,860! 60,860!"), WASHI) for m in (points, mirror))
DOTS = "".join(fill(m(turned("1,.2 0,1 -1,-.2 0,-1", 396, 446, -14, 26)), WASHI) for m in (points, mirror))

GIRL = dict(
    ground="#EADFC0", icon=(1, 30, 540),
    hair=dict(
        colours=HAIR,
        back=both("500,812 390,830 300,812! 210,760 170,600 170,360 300,180 500,150"),
        front="272,800! 232,828 198,800! 162,814 132,780! 96,772 76,720! 118,704 144,650 152,590 146,480! 184,300 312,172! 496,132 682,170! 812,298 852,480! "
              "848,590 856,650 882,704 924,720! 904,772 868,780! 838,814 802,800! 768,828 728,800! 742,700 732,590 708,480! "
              "670,516 620,520! 612,494! 570,530 500,534 430,530 388,494! 380,520! 330,516 292,480! 268,590 256,700",
        marks=CHEEKS + DOTS, cuts=("500,180 498,300 500,420", "450,190 380,280 350,400", "550,190 620,280 650,400", "400,190 250,310 206,520", "600,190 750,310 794,520")),
    ears=[dict(outline="330,150! 230,70 130,84 70,180 20,320 36,440! 110,452 180,390 240,300!", colour="#B97C44",
               tip="0,300! 60,330! 90,310! 130,360! 190,350! 200,480! 0,480!", tip_colour=HAIR[1], cuts=("250,130 150,180 100,290",), cut_colour=HAIR[0])],
    ear_joint=((250, 150), (60, 400)),
    tail=curled(HAIR[0], WASHI),
    face="500,780 396,769 294,730 246,650", eyes=dict(w=95, h=119, lift=-10, apart=128, iris="#8A5A2C", kind="soft"),
    brows=(14, 12, -6, HAIR[1]), mouth=dict(rest="puppy", teeth="fang", lift=3), gesture="up", tears=(-1, 1),
    stamps=("pray pray", "raise raise", "cheek cheek", "up up", "fold cheek"),
    outfits={
        "hemp": dict(
            body="short", sleeves="short", cloth=("#7C8A46", "#4A5626", "#BEC98A"), lining=RED, collar="#4A5626", accent=RED, obi=("bands", "#E9DCB4", RED), knot="jingle",
            pattern=[("hemp", ("#DDE2B0",), 112, 1.02, .16, 0)],
            ornament=("maple", (RED, GOLD2), 744, 330, 16, 1.05), arms=("up", "hold"), prop=drum()),
        "maple": dict(
            cloth=("#E8C06A", "#C8702B", "#F8E4B0"), lining=CRIMSON, collar=CRIMSON, accent=PINE, obi=("stars", PINE, GOLD2),
            pattern=[("maple", (RED, GOLD2), 150, 1.05, .22), ("maple", (CRIMSON, "#E8A08C"), 190, .7, .3)],
            scarf=block("360,842! 420,880 500,892 580,880 640,842! 652,880 600,930 500,942 400,930 348,880", RED) + block("420,920! 480,936! 470,1060! 404,1050!", RED, 11)
            + "".join(brush(s, 6, "#EE9C80", start=.6, end=.6) for s in ("380,876 500,914 620,876", "424,1028 440,1032 466,1034")),
            ornament=("maple", (CRIMSON, GOLD2), 744, 330, 16, 1.1), arms=("steady", "cradle"), prop=rice_ball()),
        "snowlight": dict(
            cloth=("#E9EDF0", "#A9BED0", "#CBD6DE"), lining=INDIGO, collar=INDIGO, accent=RED, obi=("claws", INDIGO, "#9DB9CC"),
            pattern=[("crystal", ("#F6F8F8",), 130, .9, .3)],
            coat=dict(cloth=(INDIGO, "#131F36", "#6F8CB4"), pattern=[("crystal", (WASHI,), 128, .72, .25)], edge=WASHI, cord=RED),
            ornament=("plum", (WASHI, RED), 744, 330, 16, 1.1), arms=("hold", "palm"), prop=lantern()),
    })
