"""Month labels: the month's plant in a small disc, its number and its name."""
from labels import write
from pic import *
from plants import cherry, clover, iris, kiku, maple, paulownia, peony, plum, wisteria
from plants.pampas import plume, susuki
from plants.pine import pine_fan
from plants.trunk import trunk
from plants.willow import willow

C, R = (62, 62), 46


def pine(c):
    """an old trunk with two cushions, their fans large enough to be seen as needles"""
    trunk(c, [(84, 126), (94, 104), (72, 86), (82, 66), (64, 46)], [22, 19, 16, 13, 8], plates=False, dark='#6B3A22')
    for x, y, size, fans in ((64, 46, 23, 3), (42, 90, 19, 3), (98, 86, 15, 2)):
        for i in sorted(range(fans), key=lambda i: -abs(i - (fans - 1) / 2)):
            u = i - (fans - 1) / 2
            pine_fan(c, (x + u * size * 0.9, y + abs(u) * 3), size * (1 - 0.14 * abs(u)), -90 + u * 22, 190, 'lit' if abs(u) < 1 else 'top', n=9, bud=False)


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
    """one arching stem: leaves in threes above, flowers hanging below"""
    c.path(brush([(20, 116), (28, 70), (58, 36), (108, 30)], [7, 5.5, 4, 2], ends='cp'), '#5B4A2A', '#2B2416', 1.4)
    for x, y, turn, size, tone in ((22, 92, -150, 27, 0), (28, 70, 12, 30, 1), (38, 52, -120, 30, 2), (66, 34, -72, 26, 1), (92, 30, -20, 22, 0)):
        clover.trefoil(c, (x, y), turn, size, tone)
    for x, y, count, size in ((56, 50, 4, 11), (82, 42, 4, 10.5), (44, 92, 2, 10)):
        for i in range(count):
            clover.pea(c, (x + i * 2 + (i % 2) * 7, y + i * 14), 80 + (i % 2) * 20, size * (1 - 0.1 * i), i % 3)


def susuki_moon(c):
    c.circle((68, 52), 30, '#FFF6DC')
    plume(c, [(34, 116), (38, 88), (48, 58), (62, 36)], L=38, side=1, w=5.4, n=10, sw=4)
    for i in range(4):
        susuki(c, (26 + i * 26, 116), 38, '#1F3D30', n=6, spread=90, w=7, droop=70)


def chrysanthemum(c):
    kiku.kiku(c, (62, 62), 42)


def momiji(c):
    maple.leaf(c, (62, 76), -90, 46)


def yanagi(c):
    for x, long in ((32, 74), (90, 66), (60, 96)):
        willow(c, [(x, 8), (x + 7, 8 + long * 0.5), (x + 1, 8 + long)], L=30, w=11.5, gap=14, sw=3.4, ang=34)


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
