"""Tamaki, the dragon: grand, dreamy, generous."""
from ink import *
from props import fan, lantern, pearl
from tails import scaled

HAIR = ("#23636B", "#123C45", "#8AC4BE")
ANTLER = dict(outline="396,180! 340,130 318,70! 270,80 216,60 184,16! 236,32 300,20! 274,-30 226,-50 196,-100! 250,-84 290,-60! 290,-90 304,-118! 336,-70 346,0! 362,80 440,150!", colour=GOLD,
              cuts=("322,-40 334,60 384,140",), cut_colour=GOLD2)
FIN = dict(outline="200,452! 120,392 30,366! 70,418! 8,452! 62,490! 24,546! 110,560 200,590!", colour="#6FB0A8",
           cuts=("190,490 120,440 60,392", "190,520 110,494 40,460", "190,550 120,540 54,536"), cut_colour="#2E6F73")

GIRL = dict(
    size=.9, ground="#D5E3DF", icon=(1.06, -40, 690),
    hair=dict(
        colours=HAIR,
        back=both("500,1180 400,1190! 340,1130 270,1210! 230,1110 170,1100! 190,980 150,900! 176,760 160,600 170,360 300,180 500,150"),
        front="226,820! 150,830 92,780 92,712! 128,742 164,716! 116,690 92,636 104,580! 136,612 152,590 146,480! 184,300 312,172! 496,132 682,170! "
              "812,298 852,480! 848,590 864,612 896,580! 908,636 884,690 836,716! 872,742 908,712! 908,780 850,830 774,820! "
              "742,760 752,690 738,580 708,486! 640,480 580,430 548,352! 520,430 450,500 370,520! 380,498! 340,510 292,492! 264,580 250,690 258,760",
        cuts=("540,176 540,260 545,340", "500,170 420,280 340,470", "590,180 640,300 690,450", "420,184 250,300 200,520", "660,184 760,300 800,520", "176,640 180,720 214,786", "824,640 820,720 786,786")),
    ears=[FIN], horns=[ANTLER], ear_joint=((260, 420), (60, 440)),
    tail=scaled("#2F7A7C", "#D9D3A0", GOLD),
    face="500,794 448,785 362,746 290,686 250,616", eyes=dict(w=92, h=108, lift=4, apart=128, iris="#E0A52C", kind="dreamy"),
    brows=(14, 14, 6, "#123C45"), mouth=dict(rest="bud", teeth="fang", lift=2), gesture="spread", tears=(-1, 1),
    stamps=("offer fold", "offer raise", "mouth fold", "up fold", "cheek fold"),
    outfits={
        "cloud": dict(
            body="train", layers=("#E9DCC0", "#6FB0A8", GOLD), sleeves="long",
            cloth=("#3F6E9A", "#1F3E66", "#A4C4DC"), lining=GOLD, collar="#1F3E66", accent=GOLD, obi=("ripples", "#F0E4C4", "#3F8C8A"),
            pattern=[("cloud", (WASHI, "#9DB9CC"), 200, 1.25, .2)],
            ornament=("wisteria", (WISTERIA, "#C3B1DD", LEAF), 742, 330, 10, 1.2), arms=("offer", "fold"), prop=pearl()),
        "storm": dict(
            body="hakama", hakama=("#4C3C80", "#241A48", "#9A88CC"), boots=True,
            cloth=("#F4ECDA", "#B9A6DA", "#DCCFEA"), lining=WISTERIA, collar="#3A3050", accent=GOLD, obi=("plain", "#6B4FA0", GOLD),
            pattern=[("wisteria", (WISTERIA, "#B7A2D6", LEAF), 156, .8, .3)],
            ornament=("wisteria", (GOLD, GOLD2, LEAF), 742, 330, 10, 1.2), arms=("hold", "hip"), prop=fan("#3F6E9A", "#2F557E", GOLD2)),
        "wisteria": dict(
            sleeves="long", cloth=(WISTERIA, "#4B3F73", "#C3B1DD"), lining="#6FB0A8", collar="#23636B", accent="#6FB0A8", obi=("ripples", "#23636B", "#8AC4BE"), knot="bow",
            pattern=[("wisteria", ("#E6DCF2", WASHI, "#8FB07A"), 180, 1.15, .2)],
            ornament=("wisteria", ("#E6DCF2", WISTERIA, LEAF), 742, 330, 10, 1.25), arms=("lift", "spread"), prop=lantern("#DCD0EE")),
    })
