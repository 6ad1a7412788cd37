"""The title: the game's name, and the picture it stands before."""
from effects import ground
from labels import write
from lettering import call
from pic import *
from plants import cherry
from plants.pine import pine_pad
from plants.trunk import trunk
from sea import breaker, swell


def name(p, x, y, k):
    """The game's name in brush letters, and what it is."""
    call(p, 'Zuvantaっ！', x, y, 330 * k, 980 * k, '#FFFDF6', ((25 * k, GOLD), (18 * k, '#8F2328')), 0.03)
    p.open(f'transform="translate({n(x)} {n(y)}) scale({k})"')
    p.path(rrect(-190, 166, 380, 78, 39), '#0B0710', op=0.5)
    p.path(rrect(-190, 158, 380, 78, 39), p.lin(((0, '#34527B'), (1, '#16213C')), 0, 158, 0, 236), GOLD, 4)
    write(p, 'serif', '花札こいこい', 3, 214, 46, '#FFFDF6', space=4)
    p.close()


def logo():
    p = Pic(1040, 440, 4, 1)
    name(p, 520, 180, 1)
    return p


def branches(p):
    """Pine and cherry that frame the title from above."""
    with p.grown(6) as k:
        trunk(k, [(-50, 420), (80, 320), (220, 300), (360, 230)], [84, 60, 40, 16])
        pine_pad(k, 300, 250, 300, rows=2, r=58)
        pine_pad(k, 90, 300, 330, rows=2, r=60)
        pine_pad(k, 40, 150, 280, rows=2, r=60)
        cherry.bark(k, [(1130, 180), (980, 220), (820, 170), (700, 200)], [70, 50, 32, 12])
        for x, y, w in ((1010, 170, 300), (800, 190, 260), (960, 290, 300)):
            cherry.cloud(k, x, y, w, 3, 38)


def sky():
    """Morning, with a pale sun that the girls stand before."""
    p = ground(3, ((0, '#8F2328'), (0.2, '#C8402B'), (0.46, '#E98A45'), (0.66, '#F8D48A'), (1, '#F8D48A')), '#6E1724', 1080, 1920)
    with p.middle():
        p.disc(540, 640, 610, p.rad(((0, ('#FFF3CF', 0.6)), (0.8, ('#FFE9A8', 0.34)), (1, ('#FFE9A8', 0))), 540, 640, 610))
        p.disc(540, 640, 500, p.lin(((0, '#FFFDF2'), (0.5, '#FDF0C8'), (1, '#F6C766')), 0, 140, 0, 1140))
    with p.further(1500, 200):
        p.mist([(-60, 250, 486, 38), (-60, 150, 524, 32)], '#F6C08A', 0.9)
    with p.further(1500, 200):
        p.mist([(850, 1140, 560, 38), (930, 1140, 598, 32)], '#F8D9A8', 0.92)
    return p


def water():
    """The sea before the girls: calm where the line to tap stands, with one wave at each side."""
    p = Pic(1080, 1920, 3, 1)
    swell(p, 1352, 20, 620, 40, '#4C7CA0', '#F3F8FA', '#9CC0D6')
    swell(p, 1446, 22, 700, 300, '#2F5B86', '#DCE8F0', '#7FA3BE')
    with p.further(1900, 100):
        breaker(p, 8, 1762, 0.5, '#22395B', WASHI)
    with p.further(1700, 100):
        breaker(p, 1072, 1762, 0.5, '#22395B', WASHI, True)
    swell(p, 1716, 12, 640, 120, '#1B3157', '#9CBCD2', '#3F719B')
    with p.middle():
        p.path('M170 1500H910V1730H170Z', p.rad(((0, ('#9CC0D6', 0.4)), (1, ('#9CC0D6', 0))), 540, 1616, 370, 1, 0.3))
        for side in (-1, 1):
            p.path(brush([(540 + side * 40, 1668), (540 + side * 130, 1665), (540 + side * 250, 1668)], [3, 7, 1], ends='pp'), GOLD)
        p.path(''.join(blade((540, 1667), i * 30, 17, 9, base=0.3) for i in range(12)), GOLD, '#8A5A18', 1.5)
        p.disc(540, 1667, 4, '#8A5A18')
    p.path('M0 1730H1080V1920H0Z', p.lin(((0, ('#0E1730', 0)), (0.5, ('#0E1730', 0.75)), (1, ('#0E1730', 0.9))), 0, 1730, 0, 1920))
    return p


def waterline():
    """The same without the empty part above it, which would have to be drawn too."""
    p = water()
    p.lower(-1300)
    p.h = 620
    return p


def boughs():
    p = Pic(1080, 620, 6, 1)
    branches(p)
    return p


def families():
    return {'Title/logo': logo, 'Title/sky': sky, 'Title/sea': waterline, 'Title/branches': boughs, 'Title/crest': lambda: Copy('ui/window-crest', size=(168, 176))}
