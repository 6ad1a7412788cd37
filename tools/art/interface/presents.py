"""What shines when a girl is given presents: hearts, the level-up and the lock that breaks; and the seats of ranks that aren't one girl's."""
import json
from pathlib import Path

from controls import flower
from lettering import call, cheer
from pic import *

HEART = [(0, 56, 'c'), (-42, 20), (-56, -14), (-40, -42), (-16, -44), (0, -24, 'c'), (16, -44), (40, -42), (56, -14), (42, 20)]
GIRLS = Path(__file__).resolve().parents[3] / 'content/text/figures/characters.json'
PINK = (0, '#F7A6A0'), (0.5, '#D8454A'), (1, '#9E2B34')


def heart(p, x, y, size, turn=0, edge=None, width=5):
    """About 112 units wide at size 1."""
    p.open(f'transform="translate({n(x)} {n(y)}) rotate({n(turn)}) scale({size:g})"')
    p.path(smooth(HEART), p.lin(PINK, 0, -46, 0, 56), edge, width)
    p.path(brush([(-38, -2), (-38, -20), (-24, -30)], [3, 9, 3], ends='rr'), '#FFE3DC')
    p.close()


def particle():
    p = Pic(64, 60, 1)
    heart(p, 32, 28, 0.5, 0, '#7E1F2A', 4)
    return p


def burst():
    """Hearts and squares that fly out of a present; the middle stays free for it."""
    p = Pic(360, 360, 12, 1.5)
    for i in range(12):
        x, y = pol((180, 180), (118, 142)[i % 2], i * 30 - 90)
        if i % 2:
            heart(p, x, y, 0.44, i * 30, WASHI, 12)
        else:
            p.path(smooth([(*pol((x, y), 17, a + i * 20), 'c') for a in range(0, 360, 90)]), p.lin(LEAFGOLD, 0, y - 17, 0, y + 17), WASHI, 4)
    return p


def level_up():
    """A great heart with the word across it."""
    p = Pic(1000, 600, 21, 1)
    for x, y, size, turn in ((130, 120, 0.9, -24), (870, 120, 0.9, 24), (60, 290, 0.5, -30), (940, 290, 0.5, 30), (170, 460, 0.7, -14), (830, 460, 0.7, 14)):
        heart(p, x, y, size, turn, WASHI, 14)
    for edge, width in (('#2C1B1F', 8.4), (GOLD, 5.4)):
        heart(p, 500, 276, 5, 0, edge, width)
    for word, y, size in (('レベル', 180, 180), ('アップ', 350, 204)):
        cheer(p, word, 500, y, size, '#FFFDF6', ((22, GOLD), (15, '#8F2328')), 700, 0.015)
    return p


def padlock(p):
    """Of black lacquer and gold, 380 wide round 320, 360."""
    p.path('M214 300V210Q214 100 320 100Q426 100 426 210V300', 'none', '#231A1F', 66)
    p.path('M214 300V210Q214 100 320 100Q426 100 426 210V300', 'none', p.lin(LEAFGOLD, 214, 100, 426, 300), 44)
    p.path('M202 290V214Q202 96 306 88', 'none', '#FFF3CF', 7, 0.8)
    p.path(rrect(130, 262, 380, 290, 54), '#231A1F', '#231A1F', 14)
    p.path(rrect(130, 262, 380, 290, 54), p.lin(LEAFGOLD, 130, 262, 200, 552))
    p.path(rrect(152, 284, 336, 246, 40), p.lin(LACQUER, 152, 284, 240, 530), '#7A4A1C', 4)
    p.clip(rrect(152, 284, 336, 246, 40))
    p.waves(152, 420, 336, 120, 40, 0.7)
    p.close()
    flower(p, 320, 396, 78, GOLD, PALE)
    p.disc(320, 388, 22, '#231A1F')
    p.path('M310 396H330L338 446H302Z', '#231A1F')


CRACK = [(330, 40), (306, 150), (334, 262), (356, 318), (284, 396), (352, 470), (310, 552), (310, 640)]


def lock():
    p = Pic(640, 640, 31, 1)
    padlock(p)
    return p


def broken():
    """The same in two halves that spring apart, with splinters between them."""
    p = Pic(640, 640, 31, 1)
    for side, turn in ((0, -12), (640, 12)):
        p.open(f'transform="translate({(side - 320) * 0.12:g} 10) rotate({turn} 320 600)"')
        p.clip(f'M{side} 0' + ''.join(f'L{x} {y}' for x, y in CRACK) + f'L{side} 640Z')
        padlock(p)
        p.close()
        p.path('M' + 'L'.join(f'{x} {y}' for x, y in CRACK[2:7]), 'none', '#FFF3CF', 9)
        p.close()
    for i in range(16):
        x, y = pol((320, 400), 60 + i * 20, -90 + (-1) ** i * p.r.uniform(2, 16))
        p.path(smooth([(*pol((x, y), p.r.uniform(12, 24), a + i * 40), 'c') for a in (0, 110, 230)]), (GOLD, PALE, '#FFFDF6')[i % 3], '#5A3410', 4)
    return p


def beyond():
    p = Pic(1000, 340, 22, 1)
    call(p, '限界突破', 500, 164, 250, 940, '#FFFDF6', ((22, GOLD), (15, '#16213C')), 0.02)
    return p


def blossom(p, x, y, r):
    """A flower with a petal in the colour of each girl."""
    colours = [girl['colour'] for girl in json.loads(GIRLS.read_text(encoding='utf-8'))['characters'] if girl['sign']]
    at = lambda far, turn: pol((x, y), r * far / 74, turn)
    for i, colour in enumerate(colours):
        a = i * 30 - 90
        p.path(smooth([(*at(22, a), 'c'), at(56, a - 15), at(74, a - 9), (*at(70, a), 'c'), at(74, a + 9), at(56, a + 15)]), colour, WASHI, 2.4)
    p.disc(x, y, r * 20 / 74, GOLD, WASHI, 3)


def everybody():
    p = Pic(200, 200, 5, 1.5)
    p.disc(100, 104, 94, '#0B0710', op=0.4)
    p.disc(100, 100, 94, p.lin(LEAFGOLD, 0, 6, 0, 194), '#231A1F', 4)
    p.disc(100, 100, 82, '#2C1B1F')
    blossom(p, 100, 100, 74)
    return p


def nobody():
    """An empty cushion."""
    p = Pic(200, 200, 6, 1.5)
    p.disc(100, 104, 94, '#0B0710', op=0.4)
    p.disc(100, 100, 94, '#8A7A6C', '#231A1F', 4)
    p.disc(100, 100, 82, '#DDD2BD')
    p.path(smooth([(30, 118, 'c'), (64, 88), (136, 88), (170, 118, 'c'), (150, 142), (50, 142)]), '#5A4638', '#231A1F', 5)
    p.path(smooth([(30, 114, 'c'), (66, 84), (134, 84), (170, 114, 'c'), (134, 126), (66, 126)]), '#8873AE', '#231A1F', 5)
    p.disc(100, 104, 6, PALE)
    for x, y in ((30, 116), (170, 116)):
        p.path(''.join(brush([(x, y), (x + (x - 100) * 0.08 + d, y + 18)], [4, 3], ends='rr') for d in (-6, 0, 6)), '#F3D58A')
    return p


def families():
    return {
        'fx/heart': particle,
        'Present/burst': burst,
        'Main/levelUp_logo': level_up,
        'Main/present.sheet/heart': lambda: Copy('ui/icon-heart'),
        'Lock_Release/lock': lock,
        'Lock_Release/lock_broken': broken,
        'Lock_Release/logo': beyond,
        'Battle/rankSlot_icon_all': everybody,
        'Battle/rankSlot_icon_empty': nobody,
    }
