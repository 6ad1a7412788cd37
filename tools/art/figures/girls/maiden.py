"""Suzu, who keeps the shrine: a guest without a sign of the zodiac."""
from ink import *
from motifs import DOT, petals
from props import bell_wand

CROWN = "".join(block(m("476,170! 440,120 392,104! 388,132 404,150! 380,160 372,178! 410,196 460,200!"), GOLD, 9) for m in (points, mirror)) + "".join(
    place(petals(5, 33, .5, INK), x + 2, y + 3) + place(petals(5, 29, .5, c) + fill(turned(DOT, size=8), GOLD), x, y)
    for x, y, c in ((426, 178, SAKURA), (574, 178, SAKURA), (500, 164, WASHI)))

GIRL = dict(
    ground="#E3E2D0",
    hair=dict(
        colours=("#3A3440", "#26212B", "#857C92"),
        back=both("500,1250 330,1262 214,1230! 190,1010 170,800 160,600 170,360 300,180 500,150"),
        front="262,756! 196,762! 158,640 146,480! 184,300 312,172! 496,132 682,170! 812,298 852,480! 842,640 804,762! 738,756! "
              "744,640 722,560 706,484! 640,500 500,508 360,500 294,484! 278,560 256,640",
        cuts=("456,210 380,290 342,450", "546,210 624,290 660,450", "400,184 250,300 204,530", "602,184 750,300 794,530",
              "500,220 500,340 500,480", "188,600 200,680 206,740", "812,600 800,680 794,740"), behind=""),
    # Her bow has a white edge, so that it doesn't vanish before the red sun of a win.
    ears=[dict(outline="396,196! 300,60 170,62 108,110! 128,170 118,232! 200,276 320,260!", colour=WASHI,
               inner="380,196! 296,84 178,84 132,118! 150,170 140,220! 206,254 312,242!", inner_colour=RED,
               shade="380,196! 270,190 150,200! 140,230! 240,270 330,240!", shade_colour=RED2,
               cuts=("370,196 274,136 172,136", "352,222 262,204 178,212"), cut_colour=CRIMSON)],
    face="500,790 438,780 354,744 286,684 248,606", eyes=dict(w=79, h=92, lift=2, apart=116, iris="#8A5A3A"),
    brows=(14, 8, -4, "#3A3440"), mouth=dict(rest="doll"), gesture="palm", tears=(),
    stamps=("fold lift", "raise lift", "mouth fold", "pray pray", "fold point"),
    outfits={
        "shrine": dict(
            body="hakama", hakama=(RED, CRIMSON, "#E8826A"), cloth=("#F6EFE6", "#D8CDC6", "#D9CBC0"), lining=RED, collar="#EFE6DA", under=RED, accent=RED,
            obi=("plain", RED, GOLD), pattern=[], sleeves="long", ornament=CROWN, arms=("fold", "hold"), prop=bell_wand()),
    })
