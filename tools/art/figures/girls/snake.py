"""Mio, the snake: calm, clever, says little."""
from ink import *
from props import fan, flute, umbrella
from tails import slim

HAIR = ("#A6CDB0", "#54836C", "#E9F6E2")
LOOP = "326,176 214,168 140,96 150,0 236,-34 318,20 346,100 332,168"

GIRL = dict(
    size=.93, ground="#DADFC8", icon=(1.1, -50, 540),
    hair=dict(
        colours=HAIR,
        back=both("500,1330 380,1340 240,1310! 206,1100 176,860 160,600 170,360 300,180 500,150"),
        back_cuts=("230,900 240,1100 260,1290", "770,900 760,1100 740,1290"),
        front="246,1080! 200,1040 178,860 158,640 146,480! 184,300 312,172! 496,132 682,170! 812,298 852,480! 842,640 822,860 800,1040 754,1080! "
              "748,900 756,740 736,590 696,500! 640,470 560,410 500,350! 440,410 360,470 304,500! 264,590 244,740 252,900",
        cuts=("500,150 499,250 500,340", "480,170 390,300 310,480", "520,170 610,300 690,480", "420,176 240,300 200,560", "580,176 760,300 800,560", "196,650 204,840 236,1010", "804,650 796,840 764,1010")),
    ears=[dict(outline=ribbon(LOOP, 50, start=.9, end=.9), colour=HAIR[0], cuts=(LOOP,), cut_colour=HAIR[2], cut_width=9),
          dict(outline="262,190! 330,136! 366,166! 300,224!", colour=GOLD)], ear_joint=((320, 170), (220, 30)),
    tail=slim("#5FA070", "#E4EDB4"),
    face="500,800 456,789 380,744 308,678 258,600", eyes=dict(w=86, h=88, lift=12, apart=119, iris="#D0A63A", kind="sharp", pupil="slit"),
    brows=(10, 10, 8, HAIR[1]), mouth=dict(rest="still", teeth="fang", lift=5), gesture="cards", tears=(),
    face_marks=oval(632, 716, 6, 6, INK),
    stamps=("cards fold", "fold mouth", "cheek fold", "pray pray", "fold point"),
    outfits={
        "night": dict(
            sleeves="long", cloth=("#343069", "#171433", "#8F8AC8"), lining="#7F9A62", collar="#171433", accent="#7F9A62", obi=("stars", "#4E6B4A", GOLD2),
            pattern=[("scale", (GOLD,), 64, .58, .62, 0)],
            ornament=("iris", (WISTERIA, GOLD2, LEAF), 736, 306, 20, 1.05), arms=("cradle", "steady"), prop=flute()),
        "iris": dict(
            body="train", layers=("#E6E2C8", "#9FB58A", "#6E8F6A"),
            cloth=("#EDE6D6", "#B9A9CE", "#CDBFD8"), lining=WISTERIA, collar=WISTERIA, accent="#5B7F52", obi=("stems", "#6E5A9E", "#CDBFE0"),
            pattern=[("iris", ("#7A63B0", GOLD2, "#6B8F5A"), 178, 1.1, .3)],
            ornament=("peony", (WASHI, SAKURA, GOLD), 736, 300, 0, 1.1), arms=("palm", "hold"), prop=umbrella("#6E5A9E", "#E6E2C8")),
        "bridge": dict(
            body="hakama", hakama=("#6E5A9E", "#3E3168", "#B7A2D6"), cloth=("#F2EBD8", "#C9D6C0", "#DCD2BC"), lining="#5FA8A4", collar="#3E3168", accent=GOLD, obi=("plain", "#6E5A9E", GOLD2),
            pattern=[("iris", ("#6E5A9E", GOLD2, "#6B8F5A"), 170, .9, .2)],
            coat=dict(cloth=("#4E9A9C", "#215A66", "#B4DEDA"), pattern=[("iris", ("#F0E8F6", GOLD, "#215A66"), 172, .95, .4)], edge="#215A66", cord=GOLD),
            ornament=("iris", ("#E6DCF2", GOLD2, LEAF), 736, 306, 20, 1.1), arms=("fold", "hold"), prop=fan("#6E5A9E", "#584788", GOLD2)),
    })
