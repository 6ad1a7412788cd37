"""The tea house at the foot of the stair, from the street at dusk."""
from lettering import line
from scene import *

TILE, TILE_LIT, TILE_INK = '#2B3350', '#59648C', '#12152A'
WOOD_INK = '#2A1820'


def teahouse_dusk():
    """The curtain of moons, lit from within. The game hangs the lantern on its hook."""
    p = sheet(211, ((0, '#2E3768'), (0.3, '#7A6AA0'), (0.55, '#DE9A98'), (0.8, '#F8C98E'), (1, '#FDE6B0')), 1150, '#2A2A58', 0.18)
    street = 1190
    slope(p, street)
    p.path(box(-20, street, LEFT, 800), p.lin(((0, '#E8D8C0'), (0.3, '#D9BFA0'), (1, '#8A6A5C')), 0, 0, 0, street), WOOD_INK, 4)
    for x in (-60, 640):
        lattice(p, x, 20, 190 if x < 0 else 130, 240)
    glow(p, 884, 500, 320, '#FF9A5A', 0.6)
    entrance(p, street)
    with p.middle():
        curtain(p)
    roof(p)
    with p.middle():
        signboard(p)
    ground(p, street)
    p.path('M794 330H896', 'none', WOOD_INK, 9)
    bench(p, 772, street)
    return p


def slope(p, street):
    """The stair begins beside the house."""
    for x, y, h, w, tone in ((1120, 700, 520, 240, '#8A6E9C'), (860, 760, 420, 230, '#8A6E9C'), (1040, 800, 420, 250, '#5E568E')):
        fir(p, x, y, h, w, tone)
    s, first = Space(960, 1010, 1.1, 700), 4.27
    climb = lambda z: (z - first) * RISE / RUN
    for ridge in ([(0, 700), (-420, 760), (-980, 690), (-1500, 800), (-1900, 770)], [(1080, 470), (1420, 690), (1900, 740), (2400, 860), (2980, 820)]):
        foot = [(ridge[-1][0], street, 'c'), (ridge[0][0], street, 'c')]
        p.path(smooth([(*ridge[0], 'c'), *ridge[1:-1], (*ridge[-1], 'c'), *foot]), p.lin(((0, '#6E6298'), (1, '#2E2E54')), 0, 400, 0, street))
    bank = [s.at(x, climb(z), z) for x, z in ((-9, first), (-9, 40), (9, 40), (9, first))]
    p.path(poly(*bank), p.lin(((0, '#6E6298'), (1, '#2E2E54')), 0, 400, 0, street))
    for i, (x0, y0), (x1, y1) in flight(s, first, 0.95, 71):
        p.path(box(y0, y1, x0, x1), mix('#6A5C86', '#C79AA8', min(1, i / 45)))
        p.path(f'M{n(x0)} {n(y0)}H{n(x1)}', 'none', mix('#C7A0AC', '#F6D0B0', min(1, i / 45)), max(1, 2.4 - i * 0.04))
    for i in range(9, -1, -1):
        z = first + 0.5 + i * 1.5
        for side in (-1, 1):
            x, y = s.at(side * 1.24, climb(z), z)
            m = s.size(z) * 1.25
            glow(p, x, y - 1.35 * m, m * 0.9, '#FFC878', 0.55)
            post_lantern(p, x, y, m)


def lattice(p, x, y, w, h):
    """A window behind upright bars."""
    p.path(box(y, y + h, x, x + w), p.lin(((0, '#F9CF7E'), (1, '#FFEFC4')), 0, y, 0, y + h), WOOD_INK, 8)
    p.path(''.join(f'M{x + k} {y}v{h}' for k in range(16, w, 20)) + f'M{x} {y + h * 0.3:.0f}h{w}M{x} {y + h * 0.72:.0f}h{w}', 'none', '#5A3326', 6)


def roof(p):
    """Tiles over the entrance, with round ends along the eave."""
    top, eave, end = 262, 404, 846
    p.path(poly((LEFT, top), (end - 66, top), (end, eave), (LEFT, eave)), p.lin(((0, TILE_LIT), (1, TILE)), 0, top, 0, eave), TILE_INK, 4)
    for i in range(19):
        x = end - 14 - i * 50
        a, b = x - 56, x
        p.path(brush([(a, top + 2), (b, eave - 4)], [15, 22]), TILE, TILE_INK, 2.4)
        p.path(brush([(a - 4, top + 6), (b - 5, eave - 12)], [3, 4], ends='rr'), '#8C94B8', op=0.7)
    p.path(box(eave - 6, eave + 16, LEFT, end + 8), TILE, TILE_INK, 3)
    for i in range(19):
        x = end - 14 - i * 50
        p.disc(x, eave + 3, 17, '#3C4670', TILE_INK, 3)
        p.disc(x, eave + 3, 7, '#6E78A0')
    p.path(box(eave + 16, eave + 46, LEFT, 800), '#3A2228', WOOD_INK, 3)
    p.path(''.join(box(eave + 20, eave + 42, x, x + 16) for x in range(-50, 790, 50)), '#8A5A3C')


def signboard(p):
    """It stands on the tiles."""
    x0, x1, y0, y1 = 92, 628, 96, 268
    for x in (x0 + 50, x1 - 70):
        p.path(box(y1 - 10, y1 + 50, x, x + 20), '#3A2228', WOOD_INK, 3)
    p.path(box(y0, y1 - 8, x0, x1), p.lin(LACQUER, x0, y0, x1, y1), '#12080C', 5)
    p.path(notched(x0 + 12, y0 + 12, x1 - x0 - 24, y1 - y0 - 32, 14), 'none', GOLD, 4)
    d, _ = line('brush', '月替わり亭', (x0 + x1) / 2 + 4, y1 - 48, 118, room=x1 - x0 - 50)
    p.path(d, '#F3D58A', '#F3D58A', 3)
    p.path(poly((x0 - 30, y0 + 4), (x0 + 10, y0 - 34), (x1 - 10, y0 - 34), (x1 + 30, y0 + 4)), TILE, TILE_INK, 4)


def entrance(p, street):
    """Below the curtain: paper doors, the step into the room, and sandals that have stood there for four years."""
    x0, x1 = 96, 716
    p.path(box(440, street, x0, x1), p.lin(((0, '#E8963C'), (0.55, '#FFDF9A'), (1, '#E9A652')), 0, 440, 0, street), WOOD_INK, 10)
    p.path(''.join(f'M{x} 780V1040' for x in range(x0 + 52, x1, 52)) + f'M{x0} 860H{x1}M{x0} 946H{x1}', 'none', '#B8703A', 4, 0.7)
    p.path(box(440, 1040, 398, 414), '#7A4630')
    p.path(box(1040, 1124, x0, x1), p.lin(((0, '#C98A54'), (1, '#8A5238')), 0, 1040, 0, 1124), WOOD_INK, 4)
    p.path(box(1040, 1052, x0, x1), '#F6C88A')
    p.path(box(1124, street, x0, x1), '#5E3430', WOOD_INK, 3)
    p.path(rrect(300, 1146, 220, 40, 8), '#B09A94', WOOD_INK, 4)
    for x in (366, 418):
        p.path(rrect(x, 1130, 36, 18, 6), '#D89A5C', WOOD_INK, 3)
        p.path(f'M{x + 4} 1132Q{x + 18} 1116 {x + 32} 1132', 'none', '#9E2B34', 5)
    for x in (x0, x1, LEFT, 790):
        p.path(box(440, street, x - 15, x + 15), p.lin(((0, '#7A4A36'), (1, '#3A2228')), x - 15, 0, x + 15, 0), WOOD_INK, 3)
    lattice(p, LEFT, 560, 140, 430)


def curtain(p):
    """Five slips of indigo; the moon waxes and wanes from one to the next."""
    x0, w, top, hem = 112, 118, 452, 800
    for i, phase in enumerate((-0.5, 0, 1, 0, -0.5)):
        x = x0 + i * w
        sway = lambda u, y: x + u * w + 5 * math.sin((y - top) / 90 + i)
        left, right = [(sway(0.02, y), y) for y in range(top, hem + 1, 58)], [(sway(0.98, y), y) for y in range(hem, top - 1, -58)]
        corners = lambda side: [side[0] + ('c',), *side[1:-1], side[-1] + ('c',)]
        p.path(smooth(corners(left) + corners(right)), p.lin(((0, '#1E3354'), (0.7, '#34527E'), (1, '#5A78A4')), 0, top, 0, hem), '#0E1830', 4)
        p.path(brush([(sway(0.3, top + 20), top + 20), (sway(0.26, 640), 640), (sway(0.34, hem - 8), hem - 8)], [1, 7, 12], ends='pc'), '#16284A', op=0.5)
        moon(p, (x + w / 2, 610), 43, phase, i < 2)
    p.path(box(top - 12, top + 4, 92, 722), '#C78F55', WOOD_INK, 3)


def moon(p, c, r, phase, waxing):
    """A moon in white; phase runs from -1 for new to 1 for full."""
    p.disc(*c, r, 'none', '#F6EFDF', 2.4, 0.5)
    if phase == 1:
        return p.disc(*c, r, '#F6EFDF')
    s = 1 if waxing else -1
    rim = [pol(c, r, a) for a in range(-90, 91, 15)]
    inner = [(c[0] - (q[0] - c[0]) * phase, q[1]) for q in reversed(rim)]
    p.path('M' + 'L'.join(f'{n(c[0] + s * (x - c[0]))} {n(y)}' for x, y in rim + inner) + 'Z', '#F6EFDF')


def lantern():
    """The great red one at the corner."""
    p = Pic(220, 320, 212, 1)
    x, y = 110, 30
    p.path(f'M{x} 0V{y}', 'none', WOOD_INK, 9)
    body = smooth([(x - 44, y + 14, 'c'), (x + 44, y + 14, 'c'), (x + 92, y + 70), (x + 98, y + 140), (x + 92, y + 210), (x + 44, y + 266, 'c'),
        (x - 44, y + 266, 'c'), (x - 92, y + 210), (x - 98, y + 140), (x - 92, y + 70)])
    p.path(body, p.rad(((0, '#FFB070'), (0.5, '#E8603C'), (1, '#B5301F')), x, y + 150, 130), '#5A1620', 4)
    p.clip(body)
    p.path(''.join(f'M{x - 100} {y + k}Q{x} {y + k + 16} {x + 100} {y + k}' for k in range(36, 250, 24)), 'none', '#8F2328', 2.4, 0.6)
    p.close()
    d, _ = line('brush', '茶', x, y + 188, 132)
    p.path(d, '#FFF6DC', '#FFF6DC', 3)
    for k in (0, 258):
        p.path(rrect(x - 50, y + k, 100, 24, 6), '#2C1B1F', '#12080C', 3)
    return p


def ground(p, street):
    """Swept and sprinkled: the stones give back the lights."""
    p.path(box(street, HEIGHT), p.lin(((0, '#A87E78'), (0.25, '#7C5C70'), (0.6, '#4C3E60'), (1, '#282444')), 0, street, 0, HEIGHT))
    s = Space(540, 900, 1.1, 700)
    z, d, row = 2.66, '', 0
    while z > 0.75:
        near, x = z * 0.87, -3 + row % 2 * 0.24
        while x < 3:
            wide = p.r.uniform(0.3, 0.55)
            d += smooth([s.at(*q) for q in ((x + 0.02, 0, near * 1.02), (x + wide * 0.5, 0, near * 1.012), (x + wide - 0.02, 0, near * 1.02),
                (x + wide - 0.01, 0, (near + z) / 2), (x + wide - 0.03, 0, z * 0.985), (x + wide * 0.5, 0, z * 0.992), (x + 0.03, 0, z * 0.985),
                (x + 0.01, 0, (near + z) / 2))])
            x += wide
        z, row = near, row + 1
    with p.further(6 * (HEIGHT - s.horizon) / s.eye, 0, s.horizon):
        p.path(d, '#FFE2C8', '#2A2040', 2.4, 0.13)
    p.path(poly((112, street), (700, street), (820, 1640), (-20, 1640)), p.lin(((0, ('#FFD68A', 0.7)), (1, ('#FFD68A', 0))), 0, street, 0, 1600))
    streaks = lambda x, reach, count: ''.join(brush([(q, y), (q + w / 2, y + 3), (q + w, y)], [1, 8, 1], ends='pp')
        for y in range(street + 24, street + count * 26, 26) for w in (p.r.uniform(0.5, 1) * reach,) for q in (x - w / 2 + p.r.uniform(-12, 12),))
    p.path(streaks(884, 150, 14), p.lin(((0, ('#FF9A5A', 0.85)), (1, ('#FF9A5A', 0))), 0, street, 0, street + 360))
    p.path(streaks(406, 420, 12), p.lin(((0, ('#FFF0C0', 0.8)), (1, ('#FFF0C0', 0))), 0, street, 0, street + 320))


def bench(p, x, street):
    """Red felt, and one last stick of dumplings."""
    y = 1096
    for k in (20, 290):
        p.path(box(y + 20, street + 36, x + k, x + k + 20), '#5A3326', WOOD_INK, 3)
    p.path(box(y, y + 34, x - 10, x + 420), '#B5301F', '#4A0E18', 4)
    p.path(poly((x + 16, y - 40), (x + 420, y - 40), (x + 420, y), (x - 10, y)), '#DE5436', '#4A0E18', 4)
    p.path(smooth([(x + 90, y - 20), (x + 120, y - 32), (x + 200, y - 34), (x + 270, y - 30), (x + 292, y - 18), (x + 200, y - 6)]), '#3E5C7E', '#12182A', 3)
    p.path(f'M{x + 108} {y - 26}L{x + 282} {y - 22}', 'none', '#8A5A2E', 6)
    for i, tone in enumerate(('#F2BFC6', '#FFFDF6', '#A7B55A')):
        p.disc(x + 158 + i * 36, y - 33 + i, 19, tone, '#5A3A30', 3)
