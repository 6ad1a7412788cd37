"""Icons for what belongs to girls and cards."""
from icons import O, icon, poly, pts, spot
from lettering import line
from pic import *


@icon
def outfit(p):
    """Kimono spread on its stand."""
    p.path('M10 22H118', 'none', INK, 12)
    p.path('M12 22H116', 'none', '#C78F55', 5)
    p.path(
        poly((34, 24), (94, 24), (120, 34), (120, 82), (96, 82), (94, 62), (94, 116), (34, 116), (34, 62), (32, 82), (8, 82), (8, 34)), RED, INK, O
    )
    p.path(poly((52, 24), (76, 24), (64, 46)), WASHI, INK, 3.4)
    p.path('M64 46V114', 'none', CRIM, 4)
    for x, y in ((22, 66), (106, 60), (46, 92), (82, 98), (84, 54), (44, 56)):
        p.disc(x, y, 6, PALE)
        p.disc(x, y, 2, RED)
    p.path(poly((34, 68), (94, 68), (94, 82), (34, 82)), GOLD, INK, 3.4)


@icon
def voice(p):
    """What a girl says: the first sound of all."""
    p.path(pts((64, 10), (108, 20), (120, 54), (106, 90), (66, 98), (54, 97), (28, 118, 'c'), (32, 92), (12, 72), (10, 40), (26, 18)), WASHI, INK, O)
    p.path(line('sans', 'あ', 65, 80, 70)[0], RED, RED, 3)


@icon
def body(p):
    """A girl in a long frame."""
    p.path(rrect(28, 6, 72, 116, 10), GOLD, INK, O)
    p.path(rrect(37, 15, 54, 98, 4), '#BFD3DE', INK, 3)
    p.clip(rrect(37, 15, 54, 98, 4))
    for s in (-1, 1):
        p.path(pts((64 + s * 8, 32), (64 + s * 14, 22), (64 + s * 20, 24), (64 + s * 18, 38)), '#E0822C', INK, 3.4)
    p.path(poly((54, 62), (74, 62), (86, 120), (42, 120)), PINE, INK, 4)
    p.disc(64, 48, 17, '#E0822C', INK, 4)
    p.path(pts((52, 52), (58, 45), (64, 50, 'c'), (70, 45), (76, 52), (72, 61), (64, 64), (56, 61)), '#FBE5D0')
    p.path('M50 80H78', 'none', GOLD, 7)
    p.close()


@icon
def reward(p):
    """An open chest of red lacquer, full of gold."""
    p.path(pts((18, 58, 'c'), (12, 24), (26, 12), (102, 12), (116, 24), (110, 58, 'c')), '#8F2328', INK, O)
    p.path('M22 30H106', 'none', GOLD, 5)
    for x, y in ((36, 48), (92, 48), (64, 42), (50, 56), (78, 56)):
        p.disc(x, y, 15, GOLD, INK, 4)
        p.disc(x, y, 7, PALE)
    p.path(rrect(10, 60, 108, 56, 7), RED, INK, O)
    for x in (28, 100):
        p.path(f'M{x} 63V113', 'none', GOLD, 8)
    p.path(rrect(51, 56, 26, 32, 6), GOLD, INK, O)
    p.path('M64 66V77', 'none', INK, 6)


@icon
def profile(p):
    """Folding paper with her seal."""
    p.path(poly((16, 26), (64, 16), (64, 106), (16, 114)), WASHI, INK, O)
    p.path(poly((64, 16), (112, 26), (112, 114), (64, 106)), SHADE, INK, O)
    for y in (42, 58, 74):
        p.path(f'M26 {y}L54 {y - 6}', 'none', '#8A7A60', 5)
    p.disc(88, 58, 16, RED, INK, 3.4)
    p.path('M80 58Q88 66 96 58', 'none', WASHI, 4)
    p.disc(82, 52, 2.6, WASHI)
    p.disc(94, 52, 2.6, WASHI)
    p.path('M76 90L100 94', 'none', '#8A7A60', 5)


@icon
def staging(p):
    """Fan with a spark: how she enters."""
    c = (64, 106)
    rib = lambda a, near, far: f'M{spot(pol(c, near, a))}L{spot(pol(c, far, a))}'
    p.path(f'{rib(218, 30, 76)}A76 76 0 0 1 {spot(pol(c, 76, 322))}L{spot(pol(c, 30, 322))}A30 30 0 0 0 {spot(pol(c, 30, 218))}Z', RED, INK, O)
    p.disc(64, 54, 14, GOLD, INK, 3)
    p.path(''.join(rib(a, 32, 73) for a in range(231, 322, 13)), 'none', '#8F2328', 2.4)
    for a in range(220, 323, 17):
        p.path(rib(a, 0, 32), 'none', INK, 9)
        p.path(rib(a, 0, 31), 'none', '#C78F55', 4.4)
    p.disc(*c, 7, PALE, INK, 3.4)


@icon
def paper(p):
    """Sheets for printing."""
    for i, c in ((2, SHADE), (1, '#EFE4CC'), (0, '#FFFDF6')):
        p.path(poly((22 + i * 7, 14 + i * 8), (92 + i * 7, 14 + i * 8), (92 + i * 7, 98 + i * 8), (22 + i * 7, 98 + i * 8)), c, INK, 4.4)
    p.path('M34 34q10 -6 20 2M60 60q12 4 20 -4M36 80q8 -8 18 -2', 'none', '#CDBB95', 3)


@icon
def pigment(p):
    """Three dishes of colour."""
    for x, y, c, l in ((40, 44, '#22395B', '#4F79A6'), (88, 50, '#C8402B', '#E58A65'), (60, 90, '#E0A52C', '#F7DC92')):
        p.path(f'M{x - 30} {y}A30 19 0 1 1 {x + 30} {y}A30 26 0 0 1 {x - 30} {y}Z', WASHI, INK, O)
        p.path(f'M{x - 21} {y}A21 11 0 1 1 {x + 21} {y}A21 11 0 1 1 {x - 21} {y}Z', c, INK, 3)
        p.path(f'M{x - 12} {y - 3}q8 -6 18 -3', 'none', l, 4)


@icon
def block(p):
    """A carved printing block with colour on what stands out."""
    p.path(poly((10, 34), (104, 14), (120, 88), (26, 112)), '#8A5531', INK, O)
    p.path(poly((10, 30), (104, 10), (118, 76), (24, 100)), '#E9C48E', INK, O)
    p.path(poly((22, 39), (96, 23), (106, 69), (32, 87)), '#B97A45')
    p.disc(84, 42, 12, RED)
    p.path('M32 86Q36 62 54 54Q68 58 70 76M50 82Q58 64 76 62Q92 62 104 70', 'none', '#F6DFA6', 6)


@icon
def baren(p):
    """Pad that rubs the paper onto the block."""
    p.path(circle(64, 70, 50), '#C78F55', INK, O)
    p.path(circle(64, 64, 50), '#E9C48E', INK, O)
    for r in (40, 31, 22):
        p.disc(64, 64, r, 'none', '#C78F55', 3)
    p.path(pts((20, 60), (40, 50), (64, 46), (88, 50), (108, 60), (92, 72), (64, 76), (36, 72)), '#F6DFA6', INK, O)
    p.path('M34 62Q64 54 94 62', 'none', '#B98455', 4)


@icon
def brushes(p):
    """Two brushes, one wet with ink."""
    for t, x, tip in ((-24, 46, '#231A1F'), (18, 82, '#9E2B34')):
        p.open(f'transform="translate({x} 62) rotate({t})"')
        p.path(rrect(-6, -54, 12, 72, 5), '#C78F55', INK, 4.4)
        p.path(rrect(-8, 10, 16, 14, 3), GOLD, INK, 4)
        p.path('M-8 24Q-13 40 0 58Q13 40 8 24Z', tip, INK, 4)
        p.close()


@icon
def zoom(p):
    """Lens over a card."""
    p.path(rrect(16, 10, 62, 98, 9), '#2C1B1F', INK, O)
    p.path(rrect(23, 17, 48, 84, 4), RED)
    p.disc(50, 44, 16, '#F8F0DD')
    p.path('M23 101V78Q46 58 71 78V101Z', '#22362F')
    p.path('M92 92L114 114', 'none', INK, 18)
    p.path('M93 93L113 113', 'none', GOLD, 9)
    p.disc(78, 78, 25, INK)
    p.disc(78, 78, 20, '#CFE0E8', GOLD, 5)
    p.path('M66 74Q70 64 80 64', 'none', '#FFFDF6', 5)


@icon
def everybody(p):
    """Two girls: back to all of them."""
    for x, y, c, e in ((84, 52, '#4F5568', 0), (46, 66, '#E0822C', 1)):
        for s in (-1, 1):
            if e:
                p.path(pts((x + s * 14, y - 22), (x + s * 20, y - 38), (x + s * 32, y - 38), (x + s * 33, y - 16)), c, INK, O)
            else:
                p.disc(x + s * 25, y - 24, 14, c, INK, O)
                p.disc(x + s * 25, y - 24, 7, '#F3B4C8')
        p.disc(x, y, 31, c, INK, O)
        p.path(
            pts(
                (x - 25, y + 4),
                (x - 18, y - 6),
                (x - 7, y - 7),
                (x, y, 'c'),
                (x + 7, y - 7),
                (x + 18, y - 6),
                (x + 25, y + 4),
                (x + 18, y + 21),
                (x, y + 28),
                (x - 18, y + 21),
            ),
            '#FBE5D0',
        )
        for s in (-1, 1):
            p.disc(x + s * 11, y + 9, 4, INK)


CRAFTS = [outfit, voice, body, reward, profile, staging, everybody, zoom, paper, pigment, block, baren, brushes]
