"""Mitsuki, the rabbit: lively, shy with strangers."""
from ink import *
from motifs import MOTIFS
from props import dango, pestle, round_fan
from tails import puff

FUR, SHADE = "#F5F0E8", "#CFC2C6"
STRAIGHT = dict(only="left", outline="286,270! 216,130 190,-20 214,-116! 250,-150 300,-118! 368,-10 404,110 414,210!", colour=FUR,
                inner="306,250! 248,120 226,-10 246,-86! 300,-20 340,70 366,200!", inner_colour=SAKURA, shade="420,120! 330,130 290,260! 420,260!", shade_colour=PLUM)
FOLDED = [dict(only="right", outline="286,270! 240,120 244,10! 320,-50 396,16! 420,120 414,210!", colour=FUR,
               inner="306,250! 266,130 270,50! 330,20 372,60! 384,140 372,200!", inner_colour=SAKURA, shade="420,120! 330,130 290,260! 420,260!", shade_colour=PLUM),
          dict(only="right", outline="236,20! 280,-62 370,-54 404,24! 350,60 270,66 226,120 196,206! 140,190 122,120 160,54", colour=FUR,
               cuts=("372,0 280,30 200,90",), cut_colour=SHADE)]
CRESCENT = block("700,210! 660,226 648,272 672,312 716,322 752,300! 716,300 690,276 686,240!", GOLD, 9) + "".join(
    block(f"{x},{y}! {x+7},{y+16}! {x},{y+34}! {x-7},{y+16}!", c, 6) for x, y, c in ((700, 326, SAKURA), (724, 322, WASHI), (676, 318, WASHI)))

GIRL = dict(
    size=.88, ground="#F3D9D6", icon=(1.1, -60, 540),
    hair=dict(
        colours=(FUR, SHADE, "#C9BAC4"), shine="#FFFFFF",
        back=both("500,812 380,820 258,806! 196,730 166,600 170,360 300,180 500,150"),
        front="262,1004! 208,940 182,820 156,650 146,480! 184,300 312,172! 496,132 682,170! 812,298 852,480! 844,650 818,820 792,940 738,1004! "
              "744,900 756,740 734,580 706,476! 660,508 600,516 552,508! 534,430! 512,508! 440,520 350,508 294,476! 266,580 244,740 256,900",
        cuts=("450,178 350,270 322,440", "550,178 650,270 678,440", "390,190 246,310 206,520", "610,190 754,310 794,520", "196,640 206,780 240,920", "804,640 794,780 760,920", "500,180 506,290 524,400")),
    ears=[STRAIGHT, *FOLDED], ears_up=[dict(STRAIGHT, only="right")], ear_joint=((350, 230), (280, -80)),
    tail=puff(FUR, SHADE),
    face="500,776 420,768 322,728 258,650", eyes=dict(w=90, h=128, lift=-6, apart=114, y=618, iris="#D2506A"),
    brows=(12, 14, -12, "#B59CA6"), mouth=dict(rest="bunny", teeth="front"), gesture="cheek", tears=(-1, 1),
    stamps=("pray pray", "raise raise", "mouth fold", "cheek cheek", "point fold"),
    outfits={
        "blossom": dict(
            cloth=(SAKURA, "#D98A9C", "#FBE3E4"), lining=CRIMSON, collar="#C8637C", accent=CRIMSON, obi=("checks", WASHI, "#9FBF8A"), knot="bow",
            pattern=[("cherry", (WASHI, PLUM), 150, 1.12, .22)],
            ornament=("cherry", (PLUM, GOLD2), 714, 276, 10, 1.15), arms=("hold", "cheek"), prop=dango()),
        "moon": dict(
            sleeves="long", cloth=("#2A3562", "#141A36", "#7C88BC"), lining=GOLD, collar="#141A36", accent=GOLD, obi=("stars", "#5C6BA8", GOLD2),
            pattern=[("moon", (GOLD2,), 330, 1.5, .3, 0), ("reeds", ("#C9D0E8",), 165, .9, .3)],
            ornament=CRESCENT, arms=("fold", "hold"), prop=pestle()),
        "curtain": dict(
            body="train", layers=(CRIMSON, WASHI, "#9FBF8A"), sleeves="long",
            cloth=("#F7F1E8", "#F2BFC6", "#E3D3CC"), lining=CRIMSON, collar=CRIMSON, accent="#5F8A5A", obi=("stems", CRIMSON, WASHI), knot="jingle",
            pattern=[("cherry", (PLUM, WASHI), 160, 1.1, .3), ("cherry", (CRIMSON, GOLD2), 200, .7, .22)],
            ornament=("cherry", (CRIMSON, GOLD2), 714, 276, 10, 1.2), arms=("lift", "fold"), prop=round_fan("#F7DDD8", place(MOTIFS["cherry"]((PLUM, GOLD2)), 6, -130, 0, 1))),
    })
