"""Inside a stall in the evening, and the counters and racks before the keepers of the fair."""
from controls import flower
from landscape import *
from stalls import CLOTHS


def stall(dye, foot=700):
    """A patterned cloth behind the keeper, two lamps, the roof above."""
    p = Pic(1080, 1920, 3, 1)
    tone, shade, print_, _ = CLOTHS[dye]
    p.path(box(0, 1920), '#2A141C')
    p.path(box(0, foot), p.lin(((0, mix(shade, '#20101C', 0.4)), (0.6, mix(tone, '#F6B866', 0.35)), (1, '#F3C27A')), 0, 100, 0, foot - 40))
    with p.further(1080, 0):
        for i in range(10):
            for j in range(5):
                flower(p, 30 + i * 116 + j % 2 * 58, 268 + j * 84, 30, mix(tone, '#FBD08A', 0.5 + 0.06 * j), mix(tone, '#FFF3D0', 0.6))
        for x in (108, 972):
            p.path(box(120, foot), p.rad(((0, ('#FFF3C4', 0.9)), (0.4, ('#FFD98C', 0.45)), (1, ('#FFC268', 0))), x, 372, 400))
        for x in (-16, 1050):
            p.path(box(120, foot, x, x + 46), p.lin(((0, '#B5753F'), (1, '#5E3420')), x, 0, x + 46, 0), '#2A120E', 4)
        for x in (108, 972):
            lamp(p, x, 372, 92, 112)
        awning(p, dye, 124)
    return p


def lamp(p, x, y, w, h):
    """Paper lamp on its cord."""
    p.path(f'M{x} {y - h / 2 - 60}V{y - h / 2}', 'none', '#2A120E', 5)
    q = [(-0.3, -0.5, 'c'), (0.3, -0.5, 'c'), (0.5, -0.2), (0.5, 0.2), (0.3, 0.5, 'c'), (-0.3, 0.5, 'c'), (-0.5, 0.2), (-0.5, -0.2)]
    d = smooth([(x + u * w, y + v * h, *corner) for u, v, *corner in q])
    p.path(d, p.rad(((0, '#FFFDF2'), (0.5, '#FFF6DC'), (1, '#F9C878')), x, y, w * 0.8), '#2A120E', 4.4)
    p.clip(d)
    p.path(''.join(f'M{x - w} {n(y - h / 2 + i * h / 8)}h{2 * w}' for i in range(1, 8)), 'none', '#B5753F', 2.2, 0.6)
    p.close()
    for end in (y - h / 2, y + h / 2):
        p.path(rrect(x - w * 0.34, end - 7, w * 0.68, 14, 4), '#2C1B1F', '#140A0E', 2.4)


def awning(p, dye, top, high=110, stripes=9):
    """Striped roof cloth with its scalloped edge."""
    tone, shade, light, line = CLOTHS[dye]
    s = 1080 / stripes
    panel = lambda i, low=0: f'M{n(i * s)} {top}V{top + high + low}A{n(s / 2)} 40 0 0 0 {n((i + 1) * s)} {top + high + low}V{top}Z'
    p.path(''.join(panel(i, 20) for i in range(stripes)), '#120810', op=0.42)
    for i in range(stripes):
        tones = ((0, mix(light, '#8A6A5C', 0.45)), (0.7, light)) if i % 2 else ((0, shade), (0.75, tone), (1, mix(tone, '#FFFFFF', 0.12)))
        p.path(panel(i), p.lin(tones, 0, top, 0, top + 150), line, 4)
    p.path(f'M0 {top + high - 2}H1080', 'none', line, 3, 0.4)


def board(w=1080, h=336, y=262):
    """A lit board on the wall below the counter, on which goods stand between two lamps."""
    p = Pic(w, h, 23, 1)
    for x, wide, light in ((96, 2.6, 0.8), (984, 2.6, 0.8), (540, 5.4, 0.34)):
        p.path(box(0, h), p.rad(((0, ('#FFCF7E', light)), (0.45, ('#F0A050', light * 0.45)), (1, ('#B5603A', 0))), x, 130, 130, wide, 1))
    for x in (96, 984):
        lamp(p, x, 128, 84, 104)
    p.path(box(y + 30, h, 20, w - 20), p.lin(((0, ('#120810', 0.6)), (1, ('#120810', 0))), 0, y + 30, 0, h))
    for i in range(12):
        x = 12 + i * 88
        p.path(f'M{x} {y + 14}h88l-44 52Z', (RED, WASHI)[i % 2], '#2A120E', 3.4)
    p.path(rrect(-10, y, w + 20, 26, 4), p.lin(((0, '#E9BC80'), (1, '#A8703F')), 0, y, 0, y + 26), '#2A120E', 4.4)
    p.path(f'M0 {y + 6}H{w}', 'none', '#FFE9C0', 3, 0.8)
    return p


# the edge towards the keeper, its light and line, and what lies below it
FRONTS = {
    'counter': (('#E9BC80', '#B5753F'), '#FFE9C0', '#2A120E', ('#7A4A2E', '#5A3020', '#2A141C')),
    'rack': (('#D2452C', '#8F2328'), '#F6A88A', '#4A141C', ('#5A3A4A', '#3A2436', '#1C1020')),
    'shelf': (('#E9BC80', '#B5753F'), '#FFE9C0', '#2A120E', ('#7A5A3A', '#4A3430', '#1C1020')),
    'ledge': (('#D9DCCB', '#8E9484'), '#FFFFFF', '#3A3A40', ('#5A4A58', '#3A2C40', '#1C1020')),
}


def front(kind, w=1080, h=1298):
    """What hides the keeper's feet: an edge of wood or stone, and the dark before which lists lie."""
    p = Pic(w, h, 20, 0.75, keep=(0, 60, 40))
    edge, light, line, below = FRONTS[kind]
    p.path(box(12, h), p.lin(((0, below[0]), (0.1, below[1]), (1, below[2])), 0, 12, 0, h - 220))
    if kind != 'ledge':
        p.grain(0, 12, w, h - 12, '#1C0A0C', 0.3, 20)
    p.path(box(3, 38, -6, w + 6), p.lin(((0, edge[0]), (1, edge[1])), 0, 3, 0, 38), line, 5)
    p.path(f'M0 10H{w}', 'none', light, 3, 0.8)
    return p
