"""The practice hall in the morning: the girls' plates on the wall, light from the left, a polished floor."""
from festivals import name_plate
from landscape import *

SIGNS = '亥戌酉申未午巳辰卯寅丑子'


def dojo(floor=1010):
    p = Pic(1080, 1920, 3, 1)
    p.path(box(0, 1920), p.lin(((0, '#8A5A3C'), (0.5, '#A8744A'), (1, '#7A4A30')), 0, 120, 0, floor))
    p.path(''.join(f'M{i * 90} 120V{floor}' for i in range(13)), 'none', '#4A2818', 5, 0.6)
    p.grain(0, 120, 1080, floor - 120, '#4A2818', 0.22, 24)
    p.path(box(120, 176), p.lin(((0, '#8A5A36'), (1, '#5E3A24')), 0, 120, 0, 176), '#2A1810', 5)
    p.path(box(470, 500), p.lin(((0, '#A8744A'), (1, '#6E4428')), 0, 470, 0, 500), '#2A1810', 5)
    for i, sign in enumerate(SIGNS):
        x = 30 + i * 86
        name_plate(p, x, 206, sign, i % 5 != 3)
        p.disc(x + 36, 202, 6, '#4A3A30', '#2A1810', 3)
    p.path(box(floor, 1920), p.lin(((0, '#B9824E'), (0.4, '#8A5634'), (1, '#3A2014')), 0, floor, 0, 1920))
    near = Floor(560)
    joints = ''
    for i in range(-50, 62):
        (x0, y0), (x1, y1) = (near.at((i * 96 - 540) / near.unit, z) for z in (near.distance(floor), 1))
        joints += f'M{n(x0)} {n(y0)}L{n(x1)} {n(y1)}'
    p.path(joints, 'none', '#5A3420', 4, 0.5)
    p.path(box(floor - 26, floor), '#6E4428', '#2A1810', 4)
    for x0, x1, a, b, low, strong in ((-40, 240, 420, 900, 1210, 0.5), (300, 420, 980, 1120, 1100, 0.4)):
        p.path(f'M{x0} 170H{x1}L{b} {low}H{a}Z', p.lin(((0, ('#FFF0C8', strong)), (1, ('#FFE9A8', 0.02))), x0, 170, a + 200, low))
    return p
