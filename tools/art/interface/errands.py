"""Icons for drawers, settings and the players of practice."""
from controls import flower
from icons import O, icon, poly, pts, spot
from pic import *


@icon
def crane(p):
    """Folded crane that carries news: the official page."""
    p.path(poly((64, 74), (12, 44), (52, 96)), SHADE, INK, O)
    p.path(poly((64, 74), (118, 26), (84, 98)), WASHI, INK, O)
    p.path(poly((36, 62), (46, 12), (78, 78)), '#FFFDF6', INK, O)
    p.path(poly((46, 12), (58, 52), (78, 78)), '#D9C7A2', INK, 3)
    p.path(poly((40, 90), (64, 70), (92, 92), (66, 118)), RED, INK, O)
    p.path(poly((64, 70), (92, 92), (66, 118)), '#9E2B34')
    p.path(poly((12, 44), (4, 58), (26, 53)), RED, INK, 3.4)


@icon
def leave(p):
    """Curtain of the way out."""
    p.path(rrect(14, 10, 100, 14, 5), '#8A5531', INK, O)
    p.path(poly((26, 24), (102, 24), (102, 116), (26, 116)), '#2A1A20', INK, O)
    for i in range(3):
        x = 22 + i * 28.5
        p.path(pts((x, 22, 'c'), (x + 27, 22, 'c'), (x + 28, 72, 'c'), (x + 14, 77), (x - 1, 72, 'c')), INDIGO, INK, 4)
    p.disc(64, 48, 11, WASHI)
    p.path('M64 92H110M94 78L110 92L94 106', 'none', INK, 15)
    p.path('M64 92H110M94 78L110 92L94 106', 'none', PALE, 7)


@icon
def broom(p):
    """Broom for what was downloaded."""
    p.path('M92 12L58 66', 'none', INK, 16)
    p.path('M92 12L58 66', 'none', '#C78F55', 7)
    p.path(pts((40, 56, 'c'), (74, 78, 'c'), (66, 120, 'c'), (10, 100, 'c')), '#E0B45A', INK, O)
    p.path('M48 66L22 102M56 72L38 110M64 77L54 114', 'none', '#9A6A1E', 4)
    p.path('M40 60L70 80', 'none', RED, 9)
    for x, y, r in ((96, 92, 8), (112, 108, 5), (86, 112, 5)):
        p.disc(x, y, r, SHADE, INK, 3.4)


@icon
def letter(p):
    """Folded letter with a seal."""
    p.path(poly((12, 36), (116, 36), (116, 104), (12, 104)), WASHI, INK, O)
    p.path(poly((12, 36), (116, 36), (64, 78)), '#FFFDF6', INK, O)
    p.path('M14 102L50 68M114 102L78 68', 'none', INK, 4)
    p.disc(64, 74, 15, RED, INK, 4)
    p.disc(64, 74, 7, 'none', WASHI, 2.6)


@icon
def sliders(p):
    """Three slides in a frame of lacquer: settings."""
    p.path(rrect(8, 14, 112, 100, 16), '#2F1D22', INK, O)
    p.path(rrect(14, 20, 100, 88, 11), 'none', GOLD, 3)
    for y, x, c in ((40, 84, RED), (64, 44, WASHI), (88, 72, GOLD)):
        p.path(f'M28 {y}H100', 'none', PALE, 6)
        p.disc(x, y, 12, c, INK, 4.4)


@icon
def account(p):
    """Key with a tag: the account."""
    p.disc(42, 46, 28, GOLD, INK, O)
    p.disc(42, 46, 11, '#3B2415', INK, 4)
    p.path('M62 66L108 112M88 92L102 78M100 104L112 92', 'none', INK, 18)
    p.path('M62 66L108 112M88 92L102 78M100 104L112 92', 'none', GOLD, 8)
    p.path('M26 36Q32 26 44 26', 'none', '#FBE9B4', 4)


@icon
def cake(p):
    """Birthday: three dumplings on a stick with a flower."""
    p.path('M24 112L104 20', 'none', INK, 13)
    p.path('M24 112L104 20', 'none', '#C78F55', 6)
    for x, y, c in ((46, 86, '#8FB36A'), (66, 63, '#FFFDF6'), (86, 40, '#F2A9BC')):
        p.disc(x, y, 21, c, INK, O)
        p.path(f'M{x - 11} {y - 5}q4 -9 12 -9', 'none', '#FFFFFF', 4, 0.9)
    flower(p, 30, 32, 20, RED, PALE, 5)


@icon
def music(p):
    """Two notes under one beam."""
    p.path(poly((40, 26), (110, 10), (110, 82), (98, 82), (98, 36), (52, 46), (52, 94), (40, 94)), RED, INK, O)
    for x, y in ((32, 95), (90, 83)):
        p.path(pts((x - 20, y + 3), (x - 6, y - 15), (x + 17, y - 11), (x + 17, y + 5), (x + 2, y + 16), (x - 14, y + 14)), RED, INK, O)
        p.path(brush([(x - 9, y + 2), (x - 2, y - 6), (x + 7, y - 7)], [2, 5, 2], ends='rr'), '#F2A48C')


@icon
def clappers(p):
    """Wooden clappers: sounds of the game."""
    for t, x, c in ((-24, 44, '#C78F55'), (22, 84, '#E0B070')):
        p.open(f'transform="translate({x} 74) rotate({t})"')
        p.path(rrect(-14, -46, 28, 92, 6), c, INK, O)
        p.path('M-5 -34V34M5 -30V30', 'none', '#8A5531', 3, 0.7)
        p.close()
    for a, b, c, d in ((64, 9, 64, 22), (36, 12, 44, 24), (92, 12, 84, 24)):
        p.path(f'M{a} {b}L{c} {d}', 'none', INK, 13)
        p.path(f'M{a} {b}L{c} {d}', 'none', PALE, 6)


@icon
def your_turn(p):
    """Fan that is held out: your turn."""
    c = (64, 104)
    p.path(f'M{spot(c)}L{spot(pol(c, 84, 226))}A84 84 0 0 1 {spot(pol(c, 84, 314))}Z', INDIGO, INK, O)
    p.disc(64, 52, 18, RED, INK, 3)
    for a in range(237, 314, 11):
        p.path(f'M{spot(pol(c, 18, a))}L{spot(pol(c, 81, a))}', 'none', '#8FA9CC', 2.4)
    p.disc(*c, 9, PALE, INK, 4)


@icon
def bell(p):
    """Bell: notices."""
    p.path('M64 6V24', 'none', RED, 10)
    p.path(circle(64, 68, 42), p.lin(((0, '#F7DC92'), (0.5, GOLD), (1, '#B97A1E')), 0, 26, 30, 110), INK, O)
    p.path('M23 74H105', 'none', INK, 12)
    p.path('M25 74H103', 'none', '#FBE9B4', 4)
    p.disc(64, 88, 7, INK)
    p.path('M64 88V108', 'none', INK, 7)
    p.path('M38 50Q44 38 58 36', 'none', '#FFF6D8', 6, 0.9)


CUSHIONS = (('#3E7A5F', '#2F5B47', '#A7CBB4'), ('#E0A52C', '#B47A24', '#F7E0A0'), ('#C8402B', '#8F2328', '#F0A08A'), ('#34527B', '#1B2E4C', '#8FA9CC'))


def cushions(count=3, size=128):
    """Stack of seat cushions: the higher, the stronger who sits on it."""
    p = Pic(128, 128, 4)
    foot, step = (77 + count * 9, 29) if count < 4 else (106, 25)
    for i in range(count):
        y = foot - i * step
        c, d, l = CUSHIONS[i]
        p.path(
            pts(
                (8, y - 4, 'c'),
                (20, y - 13),
                (64, y - 17),
                (108, y - 13),
                (120, y - 4, 'c'),
                (117, y + 6),
                (120, y + 14, 'c'),
                (104, y + 18),
                (64, y + 20),
                (24, y + 18),
                (8, y + 14, 'c'),
                (11, y + 6),
            ),
            c,
            INK,
            O,
        )
        p.path(pts((12, y + 6, 'c'), (64, y + 11), (116, y + 6, 'c'), (117, y + 13, 'c'), (64, y + 17), (11, y + 13, 'c')), d)
        p.path(f'M26 {y - 7}Q64 {y - 13} 102 {y - 7}', 'none', l, 3.4)
        if i == count - 1:
            p.path(f'M58 {y - 9}L70 {y - 1}M70 {y - 9}L58 {y - 1}', 'none', WASHI, 4)
    return p


ERRANDS = [crane, leave, broom, letter, sliders, account, cake, music, clappers, your_turn, bell]

CUSHION_STACKS = {f'icon-cushions-{count}': lambda count=count: cushions(count) for count in (1, 2, 3, 4)}
