"""Momoka, the monkey: playful, copies everybody."""
from ink import *
from props import candy_apple, dango, peach
from tails import hooked

HAIR = ("#94492F", "#5E2C20", "#DB9A6C")

GIRL = dict(
    ground="#E9E0BC", icon=(1, 40, 690),
    hair=dict(
        colours=HAIR,
        back=both("500,800 390,806 300,790! 220,730 176,600 170,360 300,180 500,150"),
        front="258,700! 214,716 152,702! 176,670! 126,650 100,610! 146,600 150,540 146,480! 184,300 312,172! 380,144 436,138! 424,84 470,40! 478,76! 520,34 580,44! 552,76 560,104! "
              "590,92 612,100! 590,124 584,142! 640,150 690,172! 812,298 854,480! 850,540 854,600 900,610! 874,650 824,670! 848,702! 786,716 742,700! "
              "752,620 738,540 706,482! 640,420 560,430 500,512! 440,430 360,420 294,482! 262,540 248,620",
        cuts=("500,150 490,300 500,470", "470,160 400,260 350,410", "530,160 600,260 650,410", "400,186 250,300 204,500", "600,186 750,300 796,500", "170,560 190,620 200,680", "830,560 810,620 800,680")),
    ears=[dict(outline="190,420! 110,400 36,440 14,530 44,620 120,650! 190,640!", colour=HAIR[0],
               inner="196,460! 124,444 74,470 56,532 80,590 130,610! 196,600!", inner_colour="#F6C9A8", shade="200,470! 150,500 140,600! 200,620!", shade_colour="#DE9A7C")],
    ear_joint=((180, 530), (30, 500)),
    tail=hooked(HAIR[0]),
    face="500,786 448,778 366,744 290,692 246,622", eyes=dict(w=92, h=119, lift=-2, apart=112, iris="#C9803A"),
    brows=(16, 18, -2, HAIR[1]), mouth=dict(rest="wide", lift=8), gesture="palm", tears=(-1,),
    face_marks="".join(oval(x, y, 5, 4, "#E2A587") for x, y in ((460, 648), (444, 662), (466, 668), (540, 648), (556, 662), (534, 668))),
    stamps=("raise hip", "raise raise", "raise raise", "point point", "point fold"),
    outfits={
        "persimmon": dict(
            body="short", sleeves="short", legs="#7A4A2B", cloth=("#7FA04A", "#4C6B2C", "#C2D590"), lining="#E0822E", collar="#4C6B2C", accent="#E0822E", obi=("stems", "#F0E2B8", "#E0822E"),
            pattern=[("persimmon", ("#E0822E", "#4C6B2C"), 150, .95, .22)],
            ornament=("persimmon", ("#E0822E", LEAF), 746, 318, 14, .95), arms=("offer", "hip"), prop=peach()),
        "show": dict(
            body="hakama", hakama=("#5E8A8C", "#38605F", "#B4D0CC"), cloth=(WASHI, "#D9C9B0", "#DDD0BA"), lining=RED, collar=RED, accent=RED, obi=("checks", RED, WASHI),
            pattern=[("grass", (GOLD, "#B98455"), 150, .8, .25)],
            coat=dict(cloth=("#D0532C", "#8A2430", "#F6B080"), pattern=[("fan", (GOLD2, "#A8322C"), 150, .82, .26)], edge="#3A1620", cord=GOLD),
            ornament=("plum", (RED, GOLD2), 744, 312, 12, 1.15), arms=("lift", "palm"), prop=candy_apple()),
        "moonrise": dict(
            sleeves="long", cloth=("#33284A", "#171126", "#8A7CAC"), lining="#E0822E", collar="#E0822E", accent=GOLD, obi=("checks", "#E0822E", GOLD2), knot="jingle",
            pattern=[("moon", (GOLD2,), 320, 1.6, .3, 0), ("reeds", (GOLD,), 150, 1, .3)],
            ornament=("chrysanthemum", (GOLD2, "#E0822E", GOLD), 744, 312, 12, 1.1), arms=("lift", "up"), prop=dango()),
    })
