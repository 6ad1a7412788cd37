"""Shizuha, the ox: patient, strong, slow to anger."""
from hairdo import braid
from ink import *
from props import lantern, pinwheel, tea_bowl
from tails import tufted

HAIR = ("#37313B", "#241F29", "#837A90")
HORN = dict(outline="376,176! 300,196 236,206! 186,170 164,112 182,58! 214,104 262,128 336,130!", colour="#EBDDBE",
            tip="140,20! 260,20! 236,90! 196,118 140,120!", tip_colour="#8C7A66", cuts=("300,140 296,164 302,186", "262,134 254,160 258,190"), cut_colour="#BBA98A")
EAR = dict(outline="196,322! 132,280 62,292 20,346! 58,404 130,416 196,396!", colour="#4A4350",
           inner="196,346! 136,316 84,322 52,350! 90,384 140,390 196,376!", inner_colour=SAKURA, shade="200,300! 170,350 150,400! 210,400!", shade_colour=PLUM)

GIRL = dict(
    ground="#D8DEDC", icon=(1, 40, 540),
    hair=dict(
        colours=HAIR,
        back=both("500,812 380,820 258,806! 196,730 166,600 170,360 300,180 500,150"),
        front="262,752! 196,722 160,630 146,480! 184,300 312,172! 496,132 682,170! 812,298 852,480! 840,630 804,722 738,752! "
              "746,640 726,560 706,470! 670,504 610,512! 596,474! 566,510 500,516 434,510 404,474! 390,512! 330,504 294,470! 276,560 254,640",
        cuts=("420,190 310,290 280,440", "580,190 690,290 720,440", "500,180 496,300 500,470", "470,200 420,310 410,440", "530,200 580,310 590,440", "182,580 196,660 230,716", "818,580 804,660 770,716"),
        locks=lambda m: braid(m, "254,796 248,872 246,948 250,1020 258,1080", 84, HAIR, RED), joint=((260, 740), (250, 1090))),
    ears=[EAR], horns=[HORN], ear_joint=((250, 300), (80, 300)),
    tail=tufted("#5A5160", HAIR[0]),
    face="500,786 400,775 298,738 248,656", eyes=dict(w=81, h=97, lift=-8, apart=136, iris="#5E7FB0", kind="sleepy"),
    brows=(18, 10, -6, "#241F29"), mouth=dict(rest="calm"), gesture="cards",
    stamps=("fold up", "up up", "fold cheek", "pray pray", "cheek fold"),
    outfits={
        "wave": dict(
            cloth=(INDIGO, "#14233C", "#7C98BE"), lining=WASHI, collar="#14233C", accent=GOLD, obi=("ripples", "#E9DFC8", SLATE), knot="brooch",
            pattern=[("waves", ("#C9D8E4", "#2C4A72"), 114, 1.2, .3, 0, .27)],
            ornament=("pine", ("#6FA070", "#D5E3B4", GOLD), 736, 300, 24, 1.35), arms=("steady", "cradle"), prop=tea_bowl()),
        "evening": dict(
            cloth=("#EAD9B0", "#D9A878", "#F6ECD0"), lining=CRIMSON, collar="#43275A", accent=CRIMSON, obi=("stems", CRIMSON, GOLD2),
            pattern=[("pine", ("#C88A5A", "#F0DDB4", CRIMSON), 170, .8, .3)],
            coat=dict(cloth=("#C85C48", "#43275A", "#F2A884"), pattern=[("pine", ("#F0B865", "#A84848", WASHI), 170, .85, .36)], edge="#43275A", cord=GOLD),
            ornament=("plum", (WASHI, GOLD), 736, 286, 10, 1.15), arms=("hold", "hip"), prop=lantern()),
        "crane": dict(
            sleeves="long", cloth=(CRIMSON, "#6B1F2A", "#D9848A"), lining=WASHI, collar="#6B1F2A", accent=GOLD, obi=("stars", "#F0E4C4", CRIMSON), knot="bow",
            pattern=[("crane", (WASHI, INK, RED), 190, 1.3, .22), ("pine", ("#E0A52C", "#6B1F2A", GOLD2), 190, .6, .34)],
            ornament=("plum", (RED, GOLD2), 736, 292, 10, 1.2), arms=("lift", "fold"), prop=pinwheel()),
    })
