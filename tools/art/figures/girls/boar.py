"""Inori, the boar: headlong, brave, soft inside."""
from ink import *
from props import drum, sweet_potato, umbrella
from tails import wispy

HAIR = ("#5F3F30", "#38241E", "#B48A64")
STRIPES = "".join(brush(s, 26, "#C9A276", start=.3, end=.1) for s in ("498,110 494,220 500,360", "400,150 356,240 340,360", "600,150 644,240 660,360", "290,200 232,300 206,430", "710,200 768,300 794,430"))
PLASTER = place(block("-30,-9! 0,-11 30,-9! 34,0 30,9! 0,11 -30,9! -34,0", "#EFC79A", 4) + fill("-11,-10! 11,-10! 11,10! -11,10!", "#F9E3C4"), 500, 643, -7)

GIRL = dict(
    ground="#E9D3D0",
    hair=dict(
        colours=HAIR,
        back=both("500,800 400,812! 350,796 290,800! 230,750 180,600 170,360 300,180 500,150"),
        front="262,764! 214,752 176,712! 146,722 112,706! 144,656 152,600 146,480! 170,320 236,228! 262,164! 324,190! 344,92! 410,146! 442,50! 500,118! 562,46! 592,144! 658,88! 674,184! 738,164! 764,228! "
              "830,320 854,480! 848,600 856,656 888,706! 854,722 824,712! 786,752 738,764! "
              "750,650 736,560 710,470! 680,500 640,530! 632,490! 600,520 560,560! 540,510! 510,540 470,566! 456,512! 420,540 380,546! 372,500! 340,520 306,524! 292,470! 266,560 250,650",
        marks=STRIPES, cuts=("190,560 200,640 226,700", "810,560 800,640 774,700", "440,380 424,440 430,490", "560,380 576,440 566,500")),
    ears=[dict(outline="216,300! 130,210 104,110! 190,100 280,140 330,210!", colour=HAIR[0],
               inner="232,270! 170,200 150,146! 210,150 264,180!", inner_colour="#E3A9A0", shade="300,160! 230,190 220,290!", shade_colour="#B9707A")],
    ear_joint=((270, 240), (130, 130)),
    nose=brush("494,664 501,669 508,663", 6, "#E2A587", start=.5, end=.5) + PLASTER,
    tail=wispy(HAIR[0], HAIR[1]),
    face="500,786 408,777 308,740 256,650", eyes=dict(w=88, h=101, lift=8, apart=124, iris="#4F8F7A", kind="sharp", laugh="pinched"),
    brows=(24, 8, 7, HAIR[1]), mouth=dict(rest="firm", teeth="tusks", lift=3), gesture="hip", tears=(-1,),
    stamps=("hip raise", "raise up", "raise raise", "fold cheek", "hip point"),
    outfits={
        "willow": dict(
            cloth=("#C8637C", "#8A3550", "#EFB4C0"), lining="#5F8A5A", collar="#8A3550", accent="#5F8A5A", obi=("stems", "#F0E6D0", "#8A3550"),
            pattern=[("willow", ("#D3E29A", "#F2E3C0"), 176, 1.1, .2)],
            ornament=("willow", ("#7FA648", "#3F6B3A"), 740, 326, -14, 1.05), arms=("hold", "hip"), prop=umbrella("#5F8A5A", WASHI)),
        "harvest": dict(
            body="short", sleeves="short", legs="#4A3A34", cloth=("#E3B04A", "#A8702C", "#F6DC9C"), lining=CRIMSON, collar="#7A3A2C", accent=CRIMSON, obi=("checks", "#7A3A2C", "#E9CFA0"), knot="bow",
            pattern=[("fan_leaf", (WASHI, "#A8702C"), 128, .9, .18)],
            ornament=("fan_leaf", (GOLD, "#A8702C"), 742, 330, 20, 1.1), arms=("steady", "cradle"), prop=sweet_potato()),
        "thunder": dict(
            body="hakama", hakama=("#3A2C5E", "#1C1436", "#9484C6"), boots=True, sleeves="short",
            cloth=("#3F58A8", "#242C66", "#A4B8F0"), lining=GOLD, collar=GOLD, accent=GOLD, obi=("plain", "#8A3550", GOLD),
            pattern=[("bolt", (GOLD2,), 120, .9, .18)],
            ornament=("bolt", (GOLD,), 742, 326, 14, 1), arms=("hip", "lift"), prop=drum()),
    })
