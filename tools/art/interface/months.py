"""Month labels: the month's plant in a small disc, its number and its name."""
from labels import write
from pic import *
from plants import cherry, clover, iris, kiku, maple, paulownia, peony, plum, wisteria
from plants.pampas import plume, susuki
from plants.pine import pine_pad
from plants.willow import willow

C, R = (62, 62), 46


def pine(c):
    pine_pad(c, 62, 74, 70, rows=2, r=26, tones=('top', 'mid'))
    pine_pad(c, 62, 108, 120, rows=2, r=28, tones=('top', 'mid'))


def ume(c):
    plum.branch(c, [(10, 100), (50, 66), (112, 40)], [12, 9, 4])
    plum.plum(c, (48, 66), 24)
    plum.plum(c, (88, 44), 17)


def sakura(c):
    cherry.cherry(c, (62, 60), 38, 10, cherry.PINK)


def fuji(c):
    wisteria.cone(c, [(46, 20), (46, 60), (44, 104)], 34)
    wisteria.cone(c, [(80, 20), (80, 50), (82, 88)], 30)


def ayame(c):
    iris.swords(c, [(36, 116, -100, 90, 12, 0), (92, 116, -80, 90, 12, 0)])
    iris.stem(c, [(62, 60), (62, 90), (62, 118)], 6)
    iris.iris(c, (62, 56), 32)


def botan(c):
    peony.peony(c, (62, 62), 42)


def hagi(c):
    clover.spray(c, [(16, 112), (40, 60), (100, 26)], gap=18, leaf=24, width=4)
    clover.spray(c, [(40, 116), (66, 84), (112, 64)], gap=18, leaf=22, width=4)


def susuki_moon(c):
    c.circle((66, 50), 28, '#FFF6DC')
    plume(c, [(40, 112), (42, 80), (50, 50), (64, 30)], L=40, side=1, w=4, n=11)
    for i in range(4):
        susuki(c, (26 + i * 26, 116), 34, '#2B4F40', n=7, spread=90, w=5, droop=70)


def chrysanthemum(c):
    kiku.kiku(c, (62, 62), 42)


def momiji(c):
    maple.leaf(c, (62, 76), -90, 46)


def yanagi(c):
    for x, long in ((34, 70), (58, 92), (82, 78)):
        willow(c, [(x, 12), (x + 6, 12 + long * 0.5), (x, 12 + long)], L=20, w=6, gap=9)


def kiri(c):
    paulownia.leaf(c, (50, 78), 150, 34, 1)
    paulownia.leaf(c, (74, 78), 30, 34, 1)
    paulownia.spike(c, [(62, 90), (62, 50), (62, 14)], 34, 2, 1)
    paulownia.leaf(c, (62, 78), 90, 30, 0)


MONTHS = (
    ('一月', '松', pine, '#F3D58A'),
    ('二月', '梅', ume, '#D3E0B0'),
    ('三月', '桜', sakura, '#B9D0DF'),
    ('四月', '藤', fuji, '#D8E0A0'),
    ('五月', '菖蒲', ayame, '#BCD0DE'),
    ('六月', '牡丹', botan, '#B5DED4'),
    ('七月', '萩', hagi, '#EBD3B0'),
    ('八月', '芒', susuki_moon, '#B5382C'),
    ('九月', '菊', chrysanthemum, '#B9A9D6'),
    ('十月', '紅葉', momiji, '#F5DB9A'),
    ('十一月', '柳', yanagi, '#BFD3DE'),
    ('十二月', '桐', kiri, '#F5DB9A'),
)


def disc(draw, sky):
    """The month's plant by itself."""

    def picture():
        p = Pic(96, 96, 3)
        p.open('transform="translate(-14 -14)"')
        p.clip(circle(*C, 48))
        p.disc(*C, 48, sky)
        with p.grown(3) as c:
            draw(c)
        p.close()
        p.close()
        return p

    return picture


def label(month, plant, draw, sky):
    def picture():
        p = Pic(330, 130, 4)
        p.path(cut(6, 10, 318, 114, 57, p.r), '#0B0710', op=0.45)
        p.path(cut(6, 5, 318, 114, 57, p.r), p.lin(((0, '#FFFDF6'), (1, '#EEE3CB')), 0, 5, 0, 119), '#3B2A30', 4)
        p.path(rrect(14, 13, 302, 98, 49), 'none', '#C9A873', 2, 0.8)
        p.disc(*C, R + 4, '#2C1B1F')
        p.disc(*C, R + 2, GOLD)
        p.clip(circle(*C, R))
        p.disc(*C, R, sky)
        with p.grown(3) as c:
            draw(c)
        p.close()
        w = write(p, 'serif', month, 124, 78, 50, INK, 'start', 112)
        write(p, 'serif', plant, 124 + w + 10, 77, 32, CRIM, 'start', 300 - 134 - w)
        return p

    return picture


def families():
    return {f'Game/game_oyagime_monthLabel_{i:02}': label(*month) for i, month in enumerate(MONTHS, 1)} | {
        f'ui/month-{i:02}': disc(*month[2:]) for i, month in enumerate(MONTHS, 1)
    }
