"""Akane, the rooster: early, exact, vain."""
from ink import *
from props import hand_bell, mirror_disc, tea_bowl
from tails import plumes

HAIR = ("#F6F0E6", "#CDBBB4", "#D9C8BE")
COMB = dict(only="left", outline="352,236! 322,130 350,70! 398,96 412,120! 410,40 470,-6! 530,20 546,100! 580,40 646,46! 690,110 660,236!", colour=RED,
            cuts=("380,180 372,130 376,100", "476,150 464,80 478,40", "600,170 606,110 624,84"), cut_colour="#EE8F78")
WATTLES = "".join(block(m("238,700! 262,730 262,780 236,800 210,780 212,730"), RED, 9) + brush(m("226,740 222,764 232,780"), 7, "#EE8F78") + block(m(turned("1,0 0,1 -1,0 0,-1", 238, 696, 0, 14)), GOLD, 7) for m in (points, mirror))

GIRL = dict(
    size=.95, ground="#F4DDC2", icon=(1, 10, 690),
    hair=dict(
        colours=HAIR, shine="#FFFFFF",
        back=both("500,800 400,806 300,786! 220,720 180,600 170,360 300,180 500,150"),
        front="236,690! 196,668 170,630! 100,640 40,596! 96,586 130,560! 60,540 18,478! 84,484 126,468! 70,430 52,360! 110,386 156,378! 176,290 312,172! 496,132 "
              "682,170! 824,290 844,378! 890,386 948,360! 930,430 874,468! 916,484 982,478! 940,540 870,560! 904,586 960,596! 900,640 830,630! 804,668 764,690! "
              "752,610 736,530 704,440! 660,420 610,430! 606,470 570,520! 560,470 540,436! 510,490 456,524! 458,480 448,440! 400,450 350,440 296,440! 264,530 248,610",
        cuts=("460,180 380,280 350,420", "540,180 600,280 620,410", "380,200 240,290 90,390", "620,200 760,290 910,390", "330,250 220,380 70,500", "670,250 780,380 930,500", "300,340 240,470 110,600", "700,340 760,470 890,600"),
        over=WATTLES),
    ears=[COMB], ear_joint=((500, 220), (500, 20)),
    tail=plumes(("#1F3B3A", "#2F6B5E", CRIMSON, GOLD)),
    face="500,798 454,786 372,742 296,680 252,606", eyes=dict(w=86, h=103, lift=6, apart=126, iris="#D8762E", kind="proud"),
    brows=(13, 18, 2, "#B79C90"), mouth=dict(rest="prim", lift=5), gesture="hip", tears=(),
    stamps=("lift fold", "lift raise", "hip mouth", "mouth fold", "hip point"),
    outfits={
        "arrow": dict(
            body="hakama", hakama=("#2F5B47", "#1B3A2D", "#86B096"), boots=True,
            cloth=(CRIMSON, "#5F1A22", "#D98084"), lining=GOLD, collar="#2F5B47", accent=GOLD, obi=("plain", GOLD, CRIMSON),
            pattern=[("arrow", (WASHI, "#E9BDB4"), 104, .92, .16, 0)],
            ornament=("chrysanthemum", (GOLD, CRIMSON, GOLD2), 300, 330, 0, 1.15), arms=("lift", "hip"), prop=hand_bell()),
        "dawn": dict(
            body="train", layers=("#F6EFDF", GOLD2, RED), sleeves="long",
            cloth=("#F0B04A", "#C8402B", "#FBE0A4"), lining=CRIMSON, collar=CRIMSON, accent=CRIMSON, obi=("bands", "#F6EFDF", CRIMSON),
            pattern=[("chrysanthemum", (WASHI, GOLD, SAKURA), 190, 1.2, .24)],
            ornament=("chrysanthemum", (WASHI, GOLD, SAKURA), 300, 330, 0, 1.25), arms=("lift", "fold"), prop=mirror_disc()),
        "cup": dict(
            sleeves="long", cloth=("#2A1C22", "#120A0E", "#8C7480"), lining=RED, collar=RED, accent=GOLD, obi=("ripples", RED, GOLD2), knot="bow",
            pattern=[("chrysanthemum", (GOLD, RED, GOLD2), 210, 1.3, .4), ("chrysanthemum", (RED, GOLD, "#EE9C80"), 230, .7, .5)],
            ornament=("chrysanthemum", (RED, GOLD, "#EE9C80"), 300, 330, 0, 1.25), arms=("offer", "spread"), prop=tea_bowl(RED, GOLD)),
    })
