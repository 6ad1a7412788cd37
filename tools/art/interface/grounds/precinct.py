"""The shrine in the evening: before its offering box, under its bell, and the hall in which bells hang."""
from controls import flower
from landscape import *
from ropes import straw, zigzag

EDGE = '#4A141C'
MIRROR, REACH = (500, 640), 352


def precinct():
    """The round mirror of the hall shines behind whoever serves."""
    p = Pic(1080, 1920, 3, 1)
    p.path(box(0, 1920), p.lin(((0, '#1C1020'), (0.35, '#4A2028'), (0.62, '#8A4030'), (1, '#3A1A20')), 0, 100, 0, 1300))
    with p.further(1036, 0):
        p.path(box(240, 1300, 60, 1020), p.lin(((0, '#5A2A22'), (0.5, '#C9773E'), (1, '#F0B060')), 0, 240, 0, 1200))
        p.path(box(240, 1300, 60, 1020), p.rad(((0, ('#FFF0C0', 0.95)), (0.45, ('#FFD98C', 0.6)), (1, ('#FFB860', 0))), *MIRROR, 720))
        lattice = ''.join(f'M{x} 240V1300' for x in (*range(84, 240, 30), *range(840, 1010, 30)))
        p.path(lattice + ''.join(f'M60 {y}H226M834 {y}H1020' for y in range(280, 1300, 42)), 'none', '#5A2A22', 6, 0.85)
        for x in (226, 834):
            p.path(box(240, 1300, x - 12, x + 12), p.lin(((0, '#6B3428'), (1, '#3A1A1C')), x - 12, 0, x + 12, 0), EDGE, 4)
    with p.middle():
        mirror(p, *MIRROR, REACH)
    p.path(box(120, 214, -10, 1090), p.lin(((0, '#B5301F'), (0.5, '#D2452C'), (1, '#7A1B22')), 0, 120, 0, 214), EDGE, 5)
    with p.further(1036, 0):
        for x in (180, 540, 900):
            p.path(rrect(x - 66, 136, 132, 62, 8), p.lin(LEAFGOLD, 0, 136, 0, 198), '#6A3A14', 4)
            flower(p, x, 167, 25, '#8A5A18', '#F7E0A0')
        for x in (150, 316, 700, 812):
            zigzag(p, x, 292, 52)
    straw(p, lambda t: (-60 + 1200 * t, 236 + 70 * math.sin(math.pi * t)), lambda t: 50 + 62 * math.sin(math.pi * t), 28, 196, 356, 'cc')
    for x in range(-2050, 3200, 1036):
        p.path(box(120, 1300, x - 46, x + 46), p.lin(((0, '#F08A62'), (0.4, '#D2452C'), (1, '#8F2328')), x - 46, 0, x + 46, 0), EDGE, 5)
        p.path(box(120, 360, x - 46, x + 46), p.lin(((0, ('#3A1430', 0.7)), (1, ('#3A1430', 0))), 0, 130, 0, 360))
    return p


def mirror(p, x, y, r):
    p.disc(x, y, r + 120, p.rad(((0, ('#FFF6D8', 0.9)), (0.7, ('#FFE9A8', 0.5)), (1, ('#FFE9A8', 0))), x, y, r + 120))
    p.disc(x, y, r + 22, p.lin(LEAFGOLD, 0, y - r, 0, y + r), '#6A3A14', 5)
    p.disc(x, y, r + 8, 'none', '#8A5A18', 3, 0.7)
    p.disc(x, y, r, p.lin(((0, '#FFFDF6'), (0.5, '#FDF3D6'), (1, '#F6D9A0')), 0, y - r, 0, y + r), '#B98A3A', 3)
    p.clip(circle(x, y, r))
    p.mist(
        [(x - 460, x - 130, y - 150, 34), (x - 460, x - 200, y - 116, 30), (x + 190, x + 460, y + 90, 34), (x + 250, x + 460, y + 124, 30)],
        '#FFFFFF',
        0.8,
    )
    p.close()


def beams(p, x, y, r, stops, turn):
    """Light that runs out from a point on all sides."""
    corner = lambda a: f'L{n(x + r * math.cos(math.radians(a)))} {n(y + r * math.sin(math.radians(a)))}'
    p.path(''.join(f'M{x} {y}{corner(a + turn)}{corner(a + turn + 7.5)}Z' for a in range(0, 360, 15)), p.rad(stops, x, y, r * 0.8))


# by the best that a draw brings: the sky from the middle outwards, ribs, their shade and their light
CEILINGS = {
    'N': (('#F6FAFA', '#C4D6E2', '#6A8FB4', '#2A4672', '#16213C', '#0B1020'), '#1E3054', '#0E1730', '#4F79A6'),
    'R': (('#FFF6D8', '#FBD98C', '#E58A45', '#9E2B34', '#3E1430', '#170C20'), '#7A2A26', '#240E1C', '#D9633A'),
    'SR': (('#FFFFFF', '#FFF0D8', '#F6B8C4', '#B56AA8', '#4A2A6A', '#1A1030'), '#6A3A78', '#22123A', '#F2A9BC'),
}


def ceiling(best):
    """Looking up from the rope: ribs and rings on which the months circle round the great bell."""
    p = Pic(1080, 1920, 3, 1)
    c, turn = (540, 690), -9
    tones, rib, deep, lit = CEILINGS[best]
    p.path(box(0, 1920), p.rad(tuple(zip((0, 0.16, 0.34, 0.56, 0.8, 1), tones)), *c, 1340))
    beams(p, *c, 1700, ((0, ('#FFFDF2', 0)), (0.18, ('#FFF3C4', 0.55)), (0.5, ('#F3D58A', 0.26)), (1, ('#F3D58A', 0))), turn / 2)
    for a in range(15, 375, 30):
        p.path(brush([pol(c, 360, a + turn), pol(c, 3000, a + turn)], [16, 257], n=6, ends='cc'), p.rad(((0, rib), (1, deep)), *c, 1200), deep, 5)
        p.path(brush([pol(c, 380, a + turn - 0.5), pol(c, 2980, a + turn - 1.75)], [3, 43], n=6, ends='cc'), lit, op=0.55)
    with p.middle():
        for r, w in ((600, 44), (372, 26)):
            p.disc(*c, r, 'none', deep, w + 12)
            p.disc(*c, r, 'none', p.rad(((0, lit), (1, rib)), *c, r + w), w)
            p.disc(*c, r - w / 2 + 5, 'none', GOLD, 4, 0.95)
            p.disc(*c, r + w / 2 - 5, 'none', GOLD, 3, 0.6)
    return p


def pulled_rope():
    """The rope of the great bell runs towards the viewer."""
    p = Pic(760, 1060, 3, 1)
    ends, thin, thick = [(366, 60), (450, 470), (240, 1200)], 74, 330
    line = sample(ends, 40)
    d = brush(ends, [thin, (thin + thick) * 0.42, thick], n=40, ends='cc')
    p.path(d, '#1C0610', op=0.4, more=' transform="translate(26 18)"')
    p.path(d, '#F6EFDF', '#3A0F16', 7)
    p.clip(d)
    at = 0
    while at < 1:
        x, y = line[int(at * 40)]
        w = thin + (thick - thin) * at**1.3
        winding = brush([(x - w * 0.62, y + w * 0.52), (x, y), (x + w * 0.62, y - w * 0.42)], [w * 0.36, w * 0.44, w * 0.36], ends='cc')
        p.path(winding, p.lin(((0, '#E8593A'), (1, '#A3262A')), x - w / 2, 0, x + w / 2, 0), '#3A0F16', max(3, w * 0.03))
        at += w * 0.95 / 1140
    p.path(brush([(x - thin * 0.2, y) for x, y in line[::10]], [thin * 0.1, thick * 0.07], ends='rr'), '#FFFFFF', op=0.3)
    p.close()
    return p


def belfry():
    """Dark hall in which the bells of a draw hang; its light comes from where they open."""
    p = Pic(1080, 1920, 3, 1)
    c = (540, 1360)
    p.path(box(0, 1920), p.lin(((0, '#160C1E'), (0.5, '#3A1630'), (1, '#1C0E1E')), 0, 0, 0, 1920))
    p.path(box(0, 1920), p.rad(((0, ('#F6B060', 0.62)), (0.5, ('#B5472E', 0.34)), (1, ('#B5472E', 0))), *c, 900))
    beams(p, *c, 1600, ((0, ('#FFF3C4', 0.3)), (0.6, ('#F3D58A', 0.1)), (1, ('#F3D58A', 0))), 4)
    p.grain(0, 0, 1080, 1920, '#120818', 0.3, 22)
    straw(p, lambda t: (-60 + 1200 * t, 60 + 62 * math.sin(math.pi * t)), lambda t: 60 + 70 * math.sin(math.pi * t), 28, 10, 180, 'cc')
    return p
