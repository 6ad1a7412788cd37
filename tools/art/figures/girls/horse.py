"""Ema, the horse: restless, honest, loud."""
from ink import *
from props import bell_rope, pinwheel, plaque
from tails import flowing

HAIR = ("#A2532E", "#6B3220", "#E0A46C")
PONYTAIL = "440,190! 440,80 510,0 620,-34 770,-20 890,70 966,230! 996,400 976,580 940,720! 920,660! 894,760! 872,690! 846,750! 836,600 846,460 800,320 700,220! 600,190!"
BLAZE = "486,100! 520,100! 552,240 556,400 526,620! 484,500 456,380 462,240"

GIRL = dict(
    size=.93, ground="#F0D6BC", icon=(1.04, -20, 840),
    hair=dict(
        colours=HAIR,
        back=both("500,806 380,812 280,790! 210,720 170,600 170,360 300,180 500,150"),
        front="252,722! 190,704 156,600 146,470! 184,300 312,172! 496,132 682,170! 812,298 852,470! 844,600 810,704 748,722! "
              "752,620 734,540 710,456! 690,506 652,536! 644,494 616,462! 590,540 536,584! 528,520 500,466! 470,514 404,536! 402,500 386,474! 350,512 306,524! 302,500 290,462! 266,540 250,620",
        marks=fill(BLAZE, WASHI), cuts=("420,190 300,300 310,450", "600,190 690,300 680,440", "390,184 230,300 196,500", "630,184 780,300 804,500"),
        tail=(block(PONYTAIL, HAIR[0]) + clip(PONYTAIL, fill("600,200! 760,220 850,340 880,520 850,760! 700,760!", HAIR[1]))
              + "".join(brush(s, 9, HAIR[2]) for s in ("500,110 620,30 800,50 910,230 930,560", "580,120 700,90 830,180 896,360 890,620"))
              + block("428,156! 500,116 584,138! 592,96! 500,70 430,108!", RED, 11), (520, 150), (900, 560))),
    ears=[dict(outline="226,276! 160,180 158,100 200,44! 272,96 318,160 336,210!", colour=HAIR[0],
               inner="244,262! 194,184 190,120 210,86! 258,130 290,190!", inner_colour=SAKURA, shade="310,160! 240,190 230,280!", shade_colour=PLUM)],
    tail=flowing(*HAIR),
    face="500,796 428,786 338,738 274,660", eyes=dict(w=92, h=121, lift=4, apart=122, y=604, iris="#7A4A8E", laugh="pinched"),
    brows=(20, 8, 4, "#6B3220"), mouth=dict(rest="talk", lift=4), gesture="up", tears=(-1, 1),
    stamps=("up up", "raise lift", "raise cheek", "raise hip", "hip cheek"),
    outfits={
        "ride": dict(
            body="hakama", hakama=("#4B3A78", "#261C46", "#A593CC"), boots=True, sleeves="short",
            cloth=(RED, "#7E2129", "#EE9C80"), lining=GOLD, collar="#7E2129", accent=GOLD, obi=("plain", GOLD, "#7E2129"),
            pattern=[("bell", (GOLD2, "#8A4A1E"), 118, .9, .2)],
            ornament=("peony", ("#E77A86", SAKURA, GOLD), 300, 300, -10, 1), arms=("up", "hold"), prop=bell_rope()),
        "peony": dict(
            sleeves="long", cloth=("#F2E6CF", "#E2A88C", "#E3CDA9"), lining=CRIMSON, collar=CRIMSON, accent=CRIMSON, obi=("checks", "#7A2A36", GOLD2), knot="jingle",
            pattern=[("peony", (CRIMSON, "#E07A80", GOLD2), 200, 1.3, .24)],
            ornament=("peony", (CRIMSON, "#E07A80", GOLD2), 300, 296, -10, 1.1), arms=("hip", "lift"), prop=plaque()),
        "butterfly": dict(
            body="train", layers=(GOLD2, "#E0822E", CRIMSON),
            cloth=("#2F4A6E", "#16263F", "#8FA9C8"), lining="#E0822E", collar="#16263F", accent="#E0822E", obi=("stars", "#16263F", GOLD2), knot="bow",
            pattern=[("butterfly", ("#F0B04A", CRIMSON), 176, 1.15, .22), ("butterfly", (WASHI, "#8FA9C8"), 210, .7, .3)],
            ornament=("butterfly", ("#F0B04A", CRIMSON), 296, 296, -16, 1.2), arms=("palm", "hold"), prop=pinwheel("#2F4A6E", "#F0B04A")),
    })
