"""Nene, the rat: quick, thrifty, teasing."""
from ink import *
from props import abacus, fan, mallet
from tails import whip

EAR = dict(outline="330,262 236,330 146,322 70,246 60,140 120,70 214,72 304,122 350,190", colour="#6C7388",
           inner="320,272 232,300 160,290 106,226 100,150 144,106 212,108 280,146", inner_colour=SAKURA,
           shade="340,150! 250,168 186,218 168,310! 330,340!", shade_colour=PLUM)

GIRL = dict(
    ground="#E9DCC6",
    hair=dict(
        colours=("#4E5568", "#343A4B", "#98A0B6"),
        back=both("500,812 380,820 258,806! 196,730 166,600 170,360 300,180 500,150"),
        front="282,772! 206,734 158,636 146,480! 184,300 312,172! 496,132 682,170! 812,298 852,480! 840,640 792,736 716,770! "
              "742,650 722,560 704,488! 650,503 592,509! 574,452! 560,512! 500,515 420,511 350,503 296,486! 278,560 258,650",
        cuts=("456,172 364,262 322,436", "546,172 640,268 676,440", "400,184 250,300 204,530", "602,184 750,300 794,530",
              "502,166 488,280 470,476", "190,580 198,660 250,730", "808,580 800,660 748,730")),
    ears=[EAR],
    tail=whip("#6C7388"),
    face="500,788 452,781 378,754 302,704 252,636", eyes=dict(w=88, h=112, lift=2, apart=132, iris="#C25A70"),
    brows=(15, 12, 0, "#343A4B"), mouth=dict(rest="grin", teeth="front"), gesture="palm",
    stamps=("up hip", "cards raise", "cheek cheek", "up cheek", "fold point"),
    outfits={
        "snow": dict(
            cloth=(WISTERIA, "#4B3F73", "#BBABD8"), lining=RED, collar="#5A4A86", accent=RED, obi=("bands", GOLD, "#5A4A86"),
            pattern=[("snow", ("#D9CFE6",), 236, 1.9, .22), ("paulownia", (RED, "#5A4A86", "#D9CFE6"), 236, .8, .22)],
            ornament=("paulownia", (SAKURA, MOSS, PINE), 742, 320, 20, 1), arms=("lift", "palm"), prop=mallet()),
        "trade": dict(
            body="hakama", hakama=("#4A5C92", "#2C3660", "#9CACD8"), sleeves="short",
            cloth=("#E3B04A", "#B0762A", "#F6DC9C"), lining=CRIMSON, collar=CRIMSON, accent=CRIMSON, obi=("plain", CRIMSON, GOLD2),
            pattern=[("snow", ("#F7E9C4",), 150, .9, .15), ("snow", (CRIMSON,), 150, .42, .15)],
            ornament=("plum", (CRIMSON, GOLD2), 742, 318, 20, 1.15), arms=("hip", "hold"), prop=abacus()),
        "phoenix": dict(
            body="train", layers=(WASHI, GOLD, "#5A4A86"), sleeves="long",
            cloth=("#B5332F", "#6B1A2A", "#F0A070"), lining=GOLD, collar="#5A4A86", accent=GOLD, obi=("bands", "#4B3F73", GOLD2), knot="bow",
            pattern=[("paulownia", (GOLD2, GOLD, "#8A2430"), 214, 1.02, .24)],
            ornament=("paulownia", (GOLD, GOLD2, WOOD2), 742, 320, 20, 1.05), arms=("hold", "spread"), prop=fan(GOLD, "#C38A2A", CRIMSON)),
    })
