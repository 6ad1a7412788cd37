"""More icons: what screens round the match show in lists and on buttons."""
from icons import O, icon, poly, pts, spot
from labels import write
from pic import *


@icon
def settings(p):
    rim = []
    for i in range(8):
        for a, r in ((-13, 40), (-9, 57), (9, 57), (13, 40)):
            rim.append((*pol((64, 64), r, i * 45 + a), 'c'))
    p.path(smooth(rim), p.lin(((0, '#F7DC92'), (0.5, GOLD), (1, '#B97A1E')), 0, 8, 30, 118), INK, O)
    p.disc(64, 64, 28, 'none', '#8A5A18', 4)
    p.disc(64, 64, 18, '#3B2415', INK, O)


@icon
def rules(p):
    """Book bound with thread."""
    p.path(poly((26, 14), (106, 14), (106, 114), (26, 114)), '#6A1622', INK, O)
    p.path(poly((22, 12), (98, 12), (98, 110), (22, 110)), INDIGO, INK, O)
    p.path(poly((50, 24), (84, 24), (84, 78), (50, 78)), WASHI, INK, 3.4)
    p.path('M59 36H76M59 48H76M59 60H76', 'none', '#8A7A60', 4)
    p.path('M36 12V110M22 30H36M22 54H36M22 78H36M22 98H36', 'none', PALE, 3.4)


@icon
def yaku(p):
    """Two cards and the gilded slip that names what they make."""
    for turn, x, face, spot in ((-16, 40, RED, '#F8F0DD'), (16, 88, WASHI, PINE)):
        p.open(f'transform="translate({x} 50) rotate({turn}) scale(.94)"')
        p.path(rrect(-23, -44, 46, 88, 8), '#2C1B1F', INK, 3)
        p.path(rrect(-18, -39, 36, 78, 3), face)
        p.disc(0, -16, 12, spot)
        p.close()
    p.path(rrect(10, 62, 108, 56, 10), p.lin(LEAFGOLD, 0, 62, 0, 118), INK, O)
    write(p, 'serif', '役', 64, 107, 48, INK)


@icon
def resign(p):
    p.path('M34 10V120', 'none', INK, 12)
    p.path('M34 12V118', 'none', '#C78F55', 5)
    p.path(pts((36, 16, 'c'), (58, 24), (82, 12), (112, 22, 'c'), (106, 44), (114, 70, 'c'), (84, 62), (60, 74), (36, 66, 'c')), '#FFFDF6', INK, O)
    p.path(brush([(46, 54), (66, 60), (92, 50)], [1, 5, 1], ends='pp'), '#CDBB95')


@icon
def ranking(p):
    """The umpire's fan."""
    p.path('M64 70V116', 'none', INK, 15)
    p.path('M64 70V115', 'none', RED, 7)
    p.path(
        pts((64, 6), (96, 8), (112, 28), (104, 48, 'c'), (112, 68), (94, 88), (64, 90), (34, 88), (16, 68), (24, 48, 'c'), (16, 28), (32, 8)),
        p.lin(LEAFGOLD, 0, 6, 30, 90),
        INK,
        O,
    )
    p.path(
        pts((64, 15), (90, 17), (102, 31), (94, 48, 'c'), (102, 65), (88, 79), (64, 81), (40, 79), (26, 65), (34, 48, 'c'), (26, 31), (38, 17)),
        INDIGO,
        INK,
        3,
    )
    p.disc(64, 48, 21, RED, PALE, 4)


@icon
def event(p):
    """Paper lantern with a festival's stripe."""
    p.path('M64 4V22', 'none', INK, 6)
    p.path(rrect(42, 14, 44, 14, 4), '#2C1B1F', INK, 4)
    p.path(rrect(42, 100, 44, 14, 4), '#2C1B1F', INK, 4)
    p.path(
        pts((44, 26, 'c'), (84, 26, 'c'), (110, 46), (112, 64), (110, 82), (84, 102, 'c'), (44, 102, 'c'), (18, 82), (16, 64), (18, 46)),
        p.lin(((0, '#FFE9B4'), (0.5, '#FFFBEA'), (1, '#F6C56E')), 0, 26, 0, 102),
        INK,
        O,
    )
    p.path('M19 50Q64 58 109 50L111 78Q64 86 17 78Z', RED)
    p.path('M28 38Q64 45 100 38M17 64Q64 72 111 64M28 90Q64 97 100 90', 'none', '#8F2328', 2.4, 0.55)
    p.disc(64, 67, 11, PALE)
    p.path('M56 114V124M72 114V124M64 114V126', 'none', RED, 4)


@icon
def news(p):
    p.path(pts((20, 20, 'c'), (64, 14), (108, 20, 'c'), (104, 64), (110, 112, 'c'), (64, 106), (18, 112, 'c'), (24, 64)), '#F3E6C8', INK, O)
    p.path(rrect(34, 30, 30, 30, 3), RED, INK, 3)
    p.path('M38 54Q46 38 52 48T60 44V56H38Z', '#FFFDF6')
    p.path('M74 34V96M88 34V96M60 70V96M46 70V96M34 70V96', 'none', '#5A4638', 5)


def fan(p, foot, far, first, last, paper, fold):
    """An open fan between two angles."""
    step = (last - first) / 8
    edge = lambda r: 'M' + 'L'.join(spot(q) for q in [foot] + [pol(foot, r, first + i * step) for i in range(9)]) + 'Z'
    p.path(edge(far), paper, INK, O)
    p.path(''.join(f'M{spot(pol(foot, far * 0.4, first + i * step))}L{spot(pol(foot, far * 0.94, first + i * step))}' for i in range(1, 8)), 'none', fold, 3)
    p.path(edge(far * 0.38), '#C78F55', INK, 3)
    p.disc(*foot, 6, PALE, INK, 3.4)


@icon
def friend(p):
    """Two fans side by side."""
    fan(p, (45, 112), 92, 243, 297, INDIGO, '#8FA9CC')
    fan(p, (83, 112), 92, 243, 297, RED, '#F2A48C')


@icon
def training(p):
    """Brush and inkstone."""
    p.path(rrect(14, 70, 78, 44, 10), '#7C8CA6', INK, O)
    p.path(rrect(24, 79, 58, 26, 8), '#14131C')
    p.path('M30 86Q52 80 74 88', 'none', '#8E9AB0', 4)
    p.path(brush([(108, 12), (84, 52), (66, 78)], [11, 10, 9], ends='rc'), '#C78F55', INK, 4)
    p.path(smooth([(72, 66, 'c'), (80, 72, 'c'), (68, 92), (52, 100, 'c'), (58, 80)]), '#FFFDF6', INK, 3.6)
    p.path(smooth([(61, 80), (69, 86), (60, 96), (52, 100, 'c')]), INK)


@icon
def competition(p):
    """Tall banner of a tournament."""
    p.path('M34 10V118', 'none', INK, 12)
    p.path('M34 12V117', 'none', '#C78F55', 5)
    p.path('M28 18H102', 'none', INK, 10)
    p.path('M30 18H100', 'none', '#C78F55', 4)
    p.path(pts((44, 22, 'c'), (96, 22, 'c'), (92, 60), (98, 110, 'c'), (70, 104), (44, 110, 'c')), INDIGO, INK, O)
    p.disc(70, 46, 14, GOLD, INK, 3)
    p.path('M56 72H84M56 84H84M56 95H84', 'none', WASHI, 5)


@icon
def ticket(p):
    p.open('transform="rotate(-14 64 64)"')
    p.path(
        pts(
            (10, 34, 'c'),
            (118, 34, 'c'),
            (118, 54, 'c'),
            (108, 64),
            (118, 74, 'c'),
            (118, 94, 'c'),
            (10, 94, 'c'),
            (10, 74, 'c'),
            (20, 64),
            (10, 54, 'c'),
        ),
        PALE,
        INK,
        O,
    )
    p.path('M84 38V90', 'none', '#8A5A18', 3.4, more=' stroke-dasharray="5 7"')
    p.disc(50, 64, 19, RED, '#8F2328', 2.4)
    p.path('M41 64L48 72L61 56', 'none', '#FFFDF6', 6)
    p.path('M96 50V78M106 50V78', 'none', '#8A5A18', 4)
    p.close()


@icon
def charm(p):
    """Amulet that guards the score."""
    p.path('M64 30Q40 4 64 6Q88 4 64 30', 'none', INK, 9)
    p.path('M64 30Q40 4 64 6Q88 4 64 30', 'none', '#FFFDF6', 4)
    p.path(poly((44, 26), (84, 26), (104, 48), (104, 118), (24, 118), (24, 48)), '#2F6A8C', INK, O)
    p.path(poly((44, 26), (84, 26), (94, 38), (34, 38)), '#1F4A66')
    p.path(rrect(48, 54, 32, 52, 3), '#FFFDF6', GOLD, 4)
    p.path('M64 62V98M55 74H73M56 88H72', 'none', CRIM, 5)
    for x, y in ((36, 62), (92, 62), (36, 98), (92, 98), (36, 80), (92, 80)):
        p.disc(x, y, 4, PALE)


@icon
def heart(p):
    p.path(
        pts((64, 116, 'c'), (22, 80), (8, 46), (24, 18), (48, 16), (64, 36, 'c'), (80, 16), (104, 18), (120, 46), (106, 80)),
        p.lin(((0, '#F08A8A'), (0.5, '#D8454A'), (1, '#9E2B34')), 0, 10, 0, 116),
        INK,
        O,
    )
    p.path(brush([(24, 56), (24, 38), (40, 28)], [3, 10, 3], ends='rr'), '#FFE3DC')


@icon
def star(p):
    p.path(
        'M' + 'L'.join(f'{n(x)} {n(y)}' for x, y in (pol((64, 68), 60 if i % 2 == 0 else 27, -90 + i * 36) for i in range(10))) + 'Z',
        p.lin(((0, '#FBE6AE'), (0.5, GOLD), (1, '#B97A1E')), 0, 8, 0, 118),
        INK,
        O,
    )
    p.path(poly((64, 24), (72, 50), (64, 66), (55, 50)), '#FFF6D8', op=0.85)


@icon
def chest(p):
    """Drawers for things one owns."""
    p.path(rrect(14, 18, 100, 96, 6), '#8A5531', INK, O)
    for y in (26, 55, 84):
        p.path(rrect(22, y, 84, 24, 3), '#C78F55', INK, 3.4)
        p.disc(64, y + 12, 6, '#3B2A30', PALE, 2)
    for x in (14, 102):
        p.path(rrect(x, 18, 12, 12, 2), '#3B2A30')
        p.path(rrect(x, 102, 12, 12, 2), '#3B2A30')


@icon
def calendar(p):
    p.path(rrect(14, 22, 100, 94, 8), WASHI, INK, O)
    p.path('M16 50V30Q16 24 22 24H106Q112 24 112 30V50Z', RED)
    p.path('M15 50H113', 'none', INK, 4)
    for x in (40, 88):
        p.path(f'M{x} 12V34', 'none', INK, 10)
        p.path(f'M{x} 13V33', 'none', PALE, 4)
    for i in range(6):
        p.path(rrect(26 + i % 3 * 28, 60 + i // 3 * 26, 18, 16, 3), PALE if i < 4 else '#D3C7AF')
    p.path('M29 68L34 73L42 62', 'none', CRIM, 4.6)


@icon
def daruma(p):
    """For wins."""
    p.path(
        pts((64, 8), (98, 22), (116, 62), (106, 100), (64, 118), (22, 100), (12, 62), (30, 22)),
        p.lin(((0, '#E0603C'), (0.6, RED), (1, '#8F2328')), 0, 8, 0, 118),
        INK,
        O,
    )
    p.path(pts((64, 30), (90, 34), (98, 54), (84, 74), (64, 70), (44, 74), (30, 54), (38, 34)), '#FBE9D4', INK, 3.4)
    for x in (49, 79):
        p.disc(x, 51, 8.5, '#FFFDF6', INK, 3)
        p.disc(x, 51, 3.8, INK)
        p.path(f'M{x - 11} 39Q{x} 30 {x + 11} 39', 'none', INK, 5)
    p.path('M58 65Q64 68 70 65', 'none', CRIM, 3.4)
    p.path('M40 88Q64 100 88 88M48 100Q64 108 80 100', 'none', PALE, 5)


@icon
def flame(p):
    """For winning streaks."""
    p.path(
        pts((66, 6, 'c'), (74, 30), (98, 50), (108, 82), (92, 112), (62, 120), (32, 110), (20, 80), (30, 54), (42, 62, 'c'), (44, 36), (54, 20)),
        p.lin(((0, '#E0603C'), (1, '#B5301F')), 0, 6, 0, 120),
        INK,
        O,
    )
    p.path(pts((66, 46, 'c'), (74, 64), (86, 82), (80, 104), (62, 112), (44, 102), (42, 82), (54, 74)), '#F3B84A')
    p.path(pts((64, 76, 'c'), (72, 92), (64, 106), (54, 96)), '#FFF3CF')


@icon
def friend_add(p):
    """One more fan."""
    fan(p, (58, 108), 88, 232, 308, INDIGO, '#8FA9CC')
    p.disc(98, 94, 25, RED, INK, O)
    p.path('M98 80V108M84 94H112', 'none', '#FFFDF6', 8)


@icon
def card_back(p):
    """For the card pictures one has collected."""
    p.path(rrect(30, 8, 72, 112, 10), INDIGO, INK, O)
    p.path(rrect(22, 8, 72, 112, 10), '#9E2B34', INK, O)
    p.path(rrect(30, 16, 56, 96, 5), 'none', GOLD, 3)
    p.disc(58, 64, 20, '#2C1B1F', GOLD, 3)
    p.path(''.join(needle((58, 64), a, 16, 7) for a in range(0, 360, 45)), PALE)
    p.disc(58, 64, 5, RED)


THINGS = [
    settings,
    rules,
    yaku,
    resign,
    ranking,
    event,
    news,
    friend,
    training,
    competition,
    ticket,
    charm,
    heart,
    star,
    chest,
    calendar,
    daruma,
    flame,
    friend_add,
    card_back,
]
