"""What lies under the thumb at the shrine, and what hangs there: the box, chances, wishes and prizes."""
from icons import poly
from pic import *


def box(w=1080, h=830):
    """The offering box, seen from above its bars; what is written stands on its front."""
    p = Pic(w, h, 5, 1)
    t = 92
    p.path(f'M0 0H{w}V{t + 20}H0Z', '#140A0E')
    p.path(f'M0 {t}H{w}V{h}H0Z', p.lin(((0, '#A8673A'), (0.12, '#8A4E2E'), (1, '#3E2018')), 0, t, 0, h))
    p.grain(0, t, w, h - t, '#2A120E', 0.3, 20)
    near = lambda x: w / 2 + (x - w / 2) * 0.93
    for i in range(-1, 16):
        a, b = (i + 0.12) * w / 15, (i + 0.58) * w / 15
        p.path(poly((near(a), 8), (near(b), 8), (b, t), (a, t)), p.lin(((0, '#6E3E28'), (1, '#D89A5C')), 0, 8, 0, t), '#2A120E', 3.4)
    p.path(f'M0 0H{w}V14H0Z', p.lin(((0, '#C78F55'), (1, '#8A5531')), 0, 0, 0, 14), '#2A120E', 4)
    p.path(f'M-4 {t - 4}H{w + 4}V{t + 30}H-4Z', p.lin(((0, '#E3B070'), (1, '#B5753F')), 0, t, 0, t + 30), '#2A120E', 5)
    p.path(f'M0 {t + 3}H{w}', 'none', '#FFE3B0', 3, 0.8)
    for x, inner in ((-6, 44), (w - 44, 6)):
        p.path(f'M{x} {t + 30}h50V{h}h-50Z', p.lin(LACQUER, x, 0, x + 50, 0), '#140A0E', 3)
        p.path(f'M{x + inner} {t + 32}V{h}', 'none', GOLD, 3, 0.9)
        for y in (t + 64, t + 374):
            p.disc(x + 25, y, 9, GOLD, '#3A1E12', 3)
    return p


def odds(w=968, h=148, cells=4):
    """Paper pasted on the box: what can come, and how often."""
    p = Pic(w + 12, h + 18, 5, edge=6, keep=() if cells > 1 else (40, 50, 50))
    x = y = 6
    p.path(cut(x, y + 6, w, h, 10, p.r), '#1C0A0C', op=0.5)
    p.path(cut(x, y, w, h, 10, p.r), p.lin(((0, '#FCF7EB'), (1, '#EBDDBF')), 0, y, 0, y + h))
    p.fibres(x + 8, y + 8, w - 16, h - 16)
    p.path(rrect(x + 8, y + 8, w - 16, h - 16, 6), 'none', '#9E2B34', 2.4, 0.8)
    for i in range(1, cells):
        p.path(f'M{n(x + i * w / cells)} {y + 30}v{h - 60}', 'none', '#C9A873', 2)
    return p


def wish_tag(w=190, h=102):
    """Wooden tag on the rope, its tip towards it."""
    p = Pic(w + 8, h + 14, 3, edge=4)
    x = y = 4
    d = f'M{x + 16} {y}H{x + w - 22}L{x + w} {y + h / 2}L{x + w - 22} {y + h}H{x + 16}Q{x} {y + h} {x} {y + h - 16}V{y + 16}Q{x} {y} {x + 16} {y}Z'
    p.path(d, '#1C0A0C', op=0.5, more=' transform="translate(0 6)"')
    p.path(d, p.lin(((0, '#F6DFB2'), (1, '#D8AC6E')), 0, y, 0, y + h), '#4A2C1C', 3.4)
    p.disc(x + w - 16, y + h / 2, 5, '#4A2C1C')
    return p


def hung_rim(w=142, h=166):
    """Wooden rim round an outfit that may come; it hangs on a cord."""
    m = 8
    p = Pic(w + 2 * m, h + 2 * m, 6, edge=m, keep=(36, 36, 36))
    p.path(rrect(m, m, w, h, 24), 'none', '#4A2C1C', 9)
    p.path(rrect(m, m, w, h, 24), 'none', p.lin(((0, '#F3D9A8'), (1, '#B98048')), 0, m, 0, m + h), 5)
    return p


def month_rim(size=162):
    """Gold rim behind the plant of a month that circles round the great bell."""
    p = Pic(size + 8, size + 8, 3, edge=4)
    c, r = size / 2 + 4, size / 2
    p.disc(c, c + 4, r, '#1C0610', op=0.5)
    p.disc(c, c, r - 1, p.lin(LEAFGOLD, 0, 4, 0, size + 4), '#3A1430', 4)
    p.disc(c, c, r - 7, '#3A1430')
    return p


# by the bell out of which a prize fell: how its paper ends, and the rim
RIMS = {1: ('#E6D3B4', '#A9875C'), 2: ('#E4EAF2', '#7E90A8'), 3: ('#FBE6AE', '#D0922A'), 4: ('#FBDCC0', '#D9703A'), 5: ('#F8D0C8', '#B5301F')}


def prize_tile(tone, w=232, h=236):
    """Paper on a cord, on which a prize lies."""
    m = 12
    p = Pic(w + 2 * m, h + 2 * m, 8, edge=m, keep=(48, 48, 48))
    x = y = m
    r = 30
    foot, rim = RIMS[tone]
    p.path(rrect(x, y + 9, w, h, r), '#0B0710', op=0.5)
    p.path(cut(x, y, w, h, r, p.r), p.lin(((0, '#FFFDF6'), (1, foot)), 0, y, 0, y + h))
    p.path(rrect(x + 3, y + 3, w - 6, h - 6, r - 3), 'none', '#2C1B1F', 12)
    p.path(rrect(x + 3, y + 3, w - 6, h - 6, r - 3), 'none', rim, 7)
    p.path(rrect(x + 8, y + 8, w - 16, h - 16, r - 8), 'none', '#FFFDF6', 2.4, 0.9)
    return p


PIECES = {f'prize-tile-{tone}': lambda tone=tone: prize_tile(tone) for tone in RIMS} | {
    'offering-box': box,
    'odds-strip': odds,
    'odds-strip-plain': lambda: odds(cells=1),
    'wish-tag': wish_tag,
    'hung-rim': hung_rim,
    'month-rim': month_rim,
}
