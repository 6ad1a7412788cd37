"""The slope in the rain, at the feet of a girl who has grown too big."""
from landscape import *

LINE = '#16203A'


def storm():
    """The sky behind her."""
    p = Pic(1080, 1920, 3, 1)
    p.path(box(0, 1920), p.lin(((0, '#141B38'), (0.3, '#2C3F6A'), (0.46, '#5C7FA0'), (0.54, '#A9C3C9'), (1, '#24365A')), 0, 0, 0, 1700))
    p.grain(0, 0, 1080, 1100, '#0E1430', 0.3, 20)
    p.path(box(0, 1200), p.rad(((0, ('#DFF0F2', 0.75)), (0.5, ('#9AB8CE', 0.4)), (1, ('#9AB8CE', 0))), 540, 600, 640))
    with p.further(1500):
        cloud(p, 150, 250, 420, '#3E5480')
    with p.further(1600):
        cloud(p, 940, 230, 460, '#34486F')
    return p


def roofs(w=1080, h=420):
    """Clouds before her, and the roofs below them."""
    p = Pic(w, h, 3, 1)
    with p.further(1100):
        cloud(p, 100, 172, 400, '#5C7BA0')
    with p.further(1200):
        cloud(p, 1000, 176, 420, '#4F6E96')
    hills = (('#2F4A5E', (270, 200, 240, 190, 250)), ('#22384E', (340, 290, 330, 280, 340)))
    for tone, ridge in hills:
        (a, *middle, b) = zip((-40, 230, 510, 810, 1120), ridge)
        p.path(smooth([(*a, 'c'), *middle, (*b, 'c'), (1120, h + 40, 'c'), (-40, h + 40, 'c')]), tone, LINE, 5)
    for x, y, k in ((110, 250, 1), (236, 274, 0.8), (860, 236, 1.05), (986, 274, 0.86), (700, 296, 0.7)):
        with p.further(1160, 40):
            house(p, x, y, k)
    return p


def cloud(p, x, y, w, tone):
    """Storm cloud in bold scallops."""
    lobes = ((-0.42, 0.02, 0.16), (-0.24, -0.08, 0.2), (0, -0.14, 0.25), (0.24, -0.07, 0.2), (0.42, 0.03, 0.15), (0.1, 0.06, 0.2), (-0.14, 0.07, 0.2))
    d = ''.join(circle(x + u * w, y + v * w, r * w) for u, v, r in lobes)
    p.path(d, LINE, LINE, 9)
    p.path(d, tone)
    curls = ((-0.34, 0), (-0.14, -0.12), (0.12, -0.14), (0.3, -0.02))
    curl = ''.join(f'M{n(x + u * w)} {n(y + v * w)}q{n(0.05 * w)} {n(-0.09 * w)} {n(0.14 * w)} {n(-0.07 * w)}' for u, v in curls)
    p.path(curl, 'none', mix(tone, '#FFFFFF', 0.4), 6, 0.8)


def house(p, x, y, k):
    """Somebody is at home."""
    p.open(f'transform="translate({x} {y}) scale({k})"')
    p.path(box(-30, 34, -42, 42), '#E9D3A8', LINE, 4)
    p.path(box(-14, 14, -20, 20), '#FFD98C', '#5E3420', 3)
    p.path('M0 -14V14', 'none', '#5E3420', 3)
    p.path(smooth([(-66, -22, 'c'), (-30, -52), (0, -68, 'c'), (30, -52), (66, -22, 'c')]), '#3B4A6E', LINE, 4.4)
    p.close()
