"""Icons in a box of 128: sumi outline, two or three flat tones, one silhouette."""
from pic import *

O = 5


def icon(fn):
    def make():
        p = Pic(128, 128, 4)
        fn(p)
        return p

    make.__name__ = fn.__name__
    return make


def pts(*q):
    return smooth([tuple(a) for a in q])


def spot(q):
    """A point as it stands in a path."""
    return f'{n(q[0])} {n(q[1])}'


def poly(*q):
    return 'M' + 'L'.join(map(spot, q)) + 'Z'


@icon
def home(p):
    p.path(poly((26, 58), (102, 58), (100, 112), (28, 112)), WASHI, INK, O)
    p.path(poly((28, 58), (100, 58), (100, 70), (28, 70)), SHADE)
    p.disc(64, 88, 17, PALE, INK, 4)
    p.path('M64 72V105M48 88H80', 'none', '#8A5531', 3.4)
    p.path('M22 113H106', 'none', INK, 8)
    p.path('M24 112H104', 'none', '#8A5531', 4)
    p.path(
        pts((64, 12), (78, 28), (98, 44), (122, 54, 'c'), (118, 66, 'c'), (64, 62), (10, 66, 'c'), (6, 54, 'c'), (30, 44), (50, 28)), INDIGO, INK, O
    )
    p.path(pts((64, 19), (74, 32), (92, 46), (113, 55, 'c'), (64, 46, 'c'), (15, 55, 'c'), (36, 46), (54, 32)), '#42648C')
    for x0, x1 in ((64, 64), (52, 40), (76, 88)):
        p.path(f'M{x0} 27Q{(x0 + x1) / 2} 44 {x1} 59', 'none', INDIGO, 3)


@icon
def characters(p):
    for s in (-1, 1):
        p.path(pts((64 + s * 18, 26), (64 + s * 26, 8), (64 + s * 42, 6), (64 + s * 46, 26), (64 + s * 34, 40)), '#E0822C', INK, O)
        p.path(pts((64 + s * 25, 24), (64 + s * 31, 15), (64 + s * 38, 15), (64 + s * 39, 27)), SHADE)
    p.path(pts((40, 84), (30, 122, 'c'), (98, 122, 'c'), (88, 84)), PINE, INK, O)
    p.path(poly((56, 84), (64, 98), (72, 84)), WASHI, INK, 3)
    p.path('M34 110H94', 'none', GOLD, 8)
    p.path(circle(64, 54, 38), '#E0822C', INK, O)
    p.path(pts((34, 60), (42, 48), (56, 46), (64, 56, 'c'), (72, 46), (86, 48), (94, 60), (88, 80), (64, 90), (40, 80)), '#FBE5D0')
    for s in (-1, 1):
        p.path(circle(64 + s * 14, 66, 4.8), INK)
        p.disc(64 + s * 22, 75, 5, '#F0A79A')
    p.path('M60 77Q64 81 68 77', 'none', CRIM, 3)
    p.path('M64 20V32M54 22L57 32M74 22L71 32', 'none', INK, 4.4)


@icon
def battle(p):
    def card(turn, x, moon):
        p.open(f'transform="translate({x} 66) rotate({turn})"')
        p.path(rrect(-28, -46, 56, 92, 8), '#2C1B1F', INK, 3)
        p.path(rrect(-23, -41, 46, 82, 3), RED if moon else '#EBB84A')
        if moon:
            p.disc(2, -12, 16, '#F8F0DD')
            p.path('M-23 41V22Q0 0 23 22V41Z', '#22362F')
        else:
            p.disc(4, -14, 15, RED)
            p.path('M-23 41V28Q-6 16 8 28T23 24V41Z', PINE)
        p.close()

    card(-15, 42, False)
    card(15, 84, True)


@icon
def story(p):
    p.path(poly((22, 28), (106, 28), (106, 100), (22, 100)), WASHI, INK, O)
    p.path('M22 92V74Q40 62 56 76T92 72L106 66V98H22Z', SLATE)
    p.disc(82, 50, 12, RED)
    p.path('M34 44H58M34 56H50', 'none', '#8A7A60', 4)
    for x in (18, 110):
        p.path(rrect(x - 9, 20, 18, 88, 8), p.lin(((0, '#C8402B'), (1, '#8F2328')), x - 9, 0, x + 9, 0), INK, O)
        for y in (14, 106):
            p.path(rrect(x - 5, y, 10, 10, 3), GOLD, INK, 3.4)


@icon
def shrine(p):
    p.path(poly((34, 46), (46, 46), (48, 118), (30, 118)), RED, INK, O)
    p.path(poly((82, 46), (94, 46), (98, 118), (80, 118)), RED, INK, O)
    for x in (27, 77):
        p.path(rrect(x, 108, 24, 12, 3), '#3B2A30', INK, 3)
    p.path(poly((18, 54), (110, 54), (110, 67), (18, 67)), '#D4502F', INK, O)
    p.path(pts((4, 14, 'c'), (34, 24), (64, 26), (94, 24), (124, 14, 'c'), (118, 36, 'c'), (64, 42), (10, 36, 'c')), '#5C4651', INK, O)
    p.path(pts((12, 32, 'c'), (64, 38), (116, 32, 'c'), (114, 42, 'c'), (64, 46), (14, 42, 'c')), RED, INK, 3)
    p.path(rrect(55, 42, 18, 22, 3), GOLD, INK, 4)
    p.path('M46 74Q64 88 82 74', 'none', INK, 9)
    p.path('M46 74Q64 88 82 74', 'none', PALE, 5)
    for x in (55, 73):
        p.path(poly((x, 80), (x + 6, 88), (x, 92), (x + 6, 101), (x - 5, 92), (x, 88), (x - 5, 82)), '#FFFDF6', INK, 2.4)


@icon
def shop(p):
    p.path(poly((22, 56), (106, 56), (106, 112), (22, 112)), '#8A5531', INK, O)
    p.path(poly((26, 60), (102, 60), (102, 80), (26, 80)), '#3B2419')
    for x, c in ((42, RED), (64, GOLD), (86, LEAF)):
        p.disc(x, 78, 9, c, INK, 3.4)
    p.path(poly((16, 84), (112, 84), (112, 96), (16, 96)), '#C78F55', INK, O)
    p.path('M40 98V110M64 98V110M88 98V110', 'none', '#643A24', 4)
    w = 104 / 6
    for i in range(6):
        x = 12 + i * w
        a = 24 + i * 80 / 6
        p.path(f'M{n(a)} 16H{n(a + 80 / 6)}L{n(x + w)} 50A{n(w / 2)} 11 0 0 1 {n(x)} 50Z', RED if i % 2 == 0 else '#FFFDF6', INK, 3.4)
    p.path('M22 15H106', 'none', INK, 8)


@icon
def menu(p):
    for a, b, y, c in ((12, 92, 22, PALE), (34, 118, 54, WASHI), (12, 86, 86, PALE)):
        p.path(rrect(a, y, b - a, 20, 10), c, INK, O)


@icon
def menu_plain(p):
    """For the round button in a match."""
    for a, b, y in ((14, 92, 26), (34, 114, 55), (14, 84, 84)):
        p.path(rrect(a, y, b - a, 17, 8.5), PALE)


@icon
def mission(p):
    """Votive tablet with a brushed tick."""
    p.path('M64 6Q40 22 48 38M64 6Q88 22 80 38', 'none', RED, 6)
    p.path(poly((64, 20), (118, 46), (112, 114), (16, 114), (10, 46)), '#C78F55', INK, O)
    p.path(poly((64, 30), (108, 51), (104, 104), (24, 104), (20, 51)), '#E9C48E')
    p.path(brush([(40, 72), (56, 92), (94, 52)], [8, 15, 3], ends='rp'), RED, INK, 3)


@icon
def present(p):
    """Box tied in a cloth."""
    p.path(pts((18, 58, 'c'), (64, 48), (110, 58, 'c'), (104, 112), (64, 118), (24, 112)), WIST, INK, O)
    p.path(pts((24, 84), (64, 92), (105, 84), (104, 112), (64, 118), (24, 112)), '#6B5791')
    for s in (-1, 1):
        p.path(pts((64, 50, 'c'), (64 + s * 22, 20), (64 + s * 48, 14), (64 + s * 44, 40), (64 + s * 20, 56)), '#B9A9D6', INK, O)
    p.path(pts((50, 46), (64, 38), (78, 46), (76, 62), (64, 66), (52, 62)), WIST, INK, O)
    for x, y in ((40, 76), (88, 76), (64, 84), (44, 104), (84, 104)):
        p.disc(x, y, 4.5, PALE)


@icon
def stamp(p):
    p.path(pts((64, 12), (108, 22), (118, 58), (104, 94), (64, 100), (50, 99), (26, 118, 'c'), (30, 94), (12, 74), (12, 40), (26, 20)), WASHI, INK, O)
    for x in (44, 84):
        p.path(f'M{x - 9} 54Q{x} 40 {x + 9} 54', 'none', INK, 6)
    p.path(pts((46, 66, 'c'), (64, 70), (82, 66, 'c'), (76, 84), (64, 88), (52, 84)), RED, INK, 4)
    p.disc(30, 66, 6, '#F0A79A')
    p.disc(98, 66, 6, '#F0A79A')


@icon
def coin(p):
    p.disc(64, 69, 54, '#5A3410')
    p.disc(64, 63, 54, p.lin(((0, '#F7DC92'), (0.5, GOLD), (1, '#B97A1E')), 0, 8, 30, 118), INK, O)
    p.disc(64, 63, 43, 'none', '#8A5A18', 4)
    p.disc(64, 63, 41.5, 'none', '#FBE9B4', 1.6)
    p.path(rrect(48, 47, 32, 32, 3), '#3B2415', INK, O)
    p.path('M48 47H80M48 47V79', 'none', '#8A5A18', 3)
    for a in range(4):
        x, y = pol((64, 63), 32, a * 90 - 45)
        p.disc(x, y, 5.5, '#8A5A18')


@icon
def gem(p):
    """A wish jewel on a small wave."""
    d = pts((64, 6, 'c'), (78, 30), (104, 56), (102, 90), (64, 110), (26, 90), (24, 56), (50, 30))
    p.path(d, p.lin(((0, '#FBD5E2'), (0.45, '#E387A6'), (1, '#9A4C8C')), 30, 6, 90, 110), INK, O)
    p.path(pts((64, 24, 'c'), (72, 42), (88, 62), (84, 82), (64, 92), (46, 82), (42, 60), (56, 42)), '#F3B4C8', op=0.7)
    p.path(brush([(40, 82), (34, 64), (50, 40)], [3, 9, 2], ends='pp'), '#FFFDF6')
    p.disc(80, 84, 5, '#FFFDF6', op=0.8)
    p.path('M12 106Q24 92 38 104T64 104T90 104T116 106Q112 122 96 120H32Q16 122 12 106Z', GOLD, INK, O)


ICONS = [home, characters, battle, story, shrine, shop, menu, menu_plain, mission, present, stamp, coin, gem]
