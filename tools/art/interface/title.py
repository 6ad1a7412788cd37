"""The title: the game's name over three cards, and the picture it stands before."""
from effects import ground, wheel
from labels import write
from lettering import call
from pic import *
from plants import cherry
from plants.pine import pine_pad
from plants.trunk import trunk
from sea import breakers

CARDS = Path(__file__).resolve().parents[3] / 'content/art/cards'


def logo():
    p = Pic(1040, 760, 4, 1)
    for name, x, y, turn in (('62000030', 322, 246, -16), ('62000120', 718, 246, 16), ('62000010', 520, 222, 0)):
        w = 250
        h = w * 540 / 330
        p.open(f'transform="rotate({turn} {x} {y + h})"')
        p.shadow(x - w / 2, y - h / 2, w, h, 14, 20, 14, 0.42)
        p.put(str(CARDS / f'{name}.svg'), x - w / 2, y - h / 2, w)
        p.close()
    call(p, 'Zuvantaっ！', 520, 480, 330, 980, '#FFFDF6', ((25, GOLD), (18, '#8F2328')), 0.03)
    p.path(rrect(330, 646, 380, 78, 39), '#0B0710', op=0.5)
    p.path(rrect(330, 638, 380, 78, 39), p.lin(((0, '#34527B'), (1, '#16213C')), 0, 638, 0, 716), GOLD, 4)
    write(p, 'serif', '花札こいこい', 523, 694, 46, '#FFFDF6', space=4)
    return p


def front():
    """Morning over the sea, between pine and cherry."""
    p = ground(81, ((0, '#B5382C'), (0.34, '#E58A45'), (0.6, '#F8DE9E'), (1, '#FBEFD0')), '#8F2328')
    c = (540, 1080)
    wheel(p, c, '#FFF3CF', 0.26)
    p.disc(*c, 380, p.lin(((0, '#FFFDF2'), (1, '#F8CF72')), 0, 700, 0, 1460))
    p.mist([(-60, 360, 900, 44), (-60, 240, 944, 38), (720, 1140, 1010, 44), (820, 1140, 1054, 38)], '#FFFBEA', 0.9)
    p.path(
        smooth(
            [
                (-20, 1330, 'c'),
                (160, 1260),
                (330, 1310),
                (560, 1270),
                (800, 1320),
                (960, 1268),
                (1100, 1310, 'c'),
                (1100, 1500, 'c'),
                (-20, 1500, 'c'),
            ]
        ),
        '#A8715A',
    )
    seas = (('#7FA3BE', WASHI), ('#4C7CA0', WASHI), ('#2F5B86', '#DCE8F0'), ('#22395B', '#B9CBDC'), ('#182A48', '#8FAFC6'))
    breakers(p, 1390, seas)
    with p.grown(6) as k:
        trunk(k, [(-50, 420), (80, 320), (220, 300), (360, 230)], [84, 60, 40, 16])
        pine_pad(k, 300, 250, 300, rows=2, r=58)
        pine_pad(k, 90, 300, 330, rows=2, r=60)
        pine_pad(k, 40, 150, 280, rows=2, r=60)
        cherry.bark(k, [(1130, 180), (980, 220), (820, 170), (700, 200)], [70, 50, 32, 12])
        for x, y, w in ((1010, 170, 300), (800, 190, 260), (960, 290, 300)):
            cherry.cloud(k, x, y, w, 3, 38)
    return p


def families():
    return {'Title/logo': logo, 'Title/ground': front}
