"""Cords on which things hang, straw ropes with their folded paper, and the cloth rope of a shrine bell."""
from pic import *


def cord(p, x, y0, y1, w=7):
    """Red cord that hangs straight down."""
    p.path(f'M{n(x)} {n(y0)}V{n(y1)}', 'none', '#3A0F16', w + 5)
    p.path(f'M{n(x)} {n(y0)}V{n(y1)}', 'none', '#D4502F', w)


def straw(p, line, wide, count, top, bottom, ends='rr'):
    """Rope of twisted straw; line and wide tell its place and its width from 0 to 1, top and bottom where its light ends."""
    at = [i / 8 for i in range(9)]
    p.path(
        brush([line(t) for t in at], [wide(t) for t in at], n=40, ends=ends), p.lin(((0, '#EBCF86'), (1, '#B58A40')), 0, top, 0, bottom), '#4A3418', 5
    )
    twist, lit = '', ''
    for i in range(1, count):
        t = i / count
        (x, y), w = line(t), wide(t)
        twist += brush(
            [(x - w * 0.34, y + w * 0.46), (x - w * 0.05, y + w * 0.1), (x + w * 0.05, y - w * 0.1), (x + w * 0.34, y - w * 0.46)],
            [1, 5, 5, 1],
            ends='pp',
        )
        lit += brush([(x - w * 0.1, y - w * 0.06), (x + w * 0.16, y - w * 0.36)], [w * 0.09, w * 0.05], ends='rr')
    p.path(twist, '#7A5A2A')
    p.path(lit, '#FBEDBC')


def zigzag(p, x, y, w):
    """Folded white paper."""
    for k in range(4):
        a = x - w / 2 + k % 2 * w * 0.36
        corners = ((a, y + k * 44), (a + w * 0.64, y + k * 44 - 10), (a + w * 0.64, y + k * 44 + 48), (a, y + k * 44 + 58))
        p.path('M' + 'L'.join(f'{n(u)} {n(v)}' for u, v in corners) + 'Z', ('#FFFFFF', '#E6ECF0')[k % 2], '#7A8A96', 3)


# cloth, its stripes, their edge, and the three colours of the tassel
RED_ROPE = ('#F6EFDF', '#D2452C', '#4A141C', '#D2452C', '#8F2328', '#F7E0A0')
GOLD_ROPE = ('#FFF0B8', '#E9A92E', '#5A3410', '#F2C64A', '#B47A24', '#FFF3C4')


def bell_rope(p, x, top, foot, w, tones=RED_ROPE):
    """Thick rope of two wound cloths with its tassel, from the bell down to its foot."""
    cloth, stripe, edge, tassel, fold, knot = tones
    low = foot - w * 1.62
    long = low - top
    d = brush([(x, top), (x + w * 0.08, top + long * 0.35), (x - w * 0.06, top + long * 0.7), (x, low)], [w * 0.94, w, w, w * 1.04], n=40, ends='cc')
    p.path(d, '#1C0A10', op=0.35, more=f' transform="translate({n(w * 0.16)} {n(w * 0.2)})"')
    p.path(d, cloth, edge, max(3, w * 0.09))
    p.clip(d)
    winding = ''
    for i in range(int(long / w / 0.8) + 2):
        y = top + w * (0.32 + i * 0.8)
        winding += brush([(x - w * 0.52, y + w * 0.42), (x, y), (x + w * 0.54, y - w * 0.36)], [w * 0.34, w * 0.38, w * 0.34], ends='cc')
    p.path(winding, stripe, edge, max(2, w * 0.04))
    p.path(f'M{n(x - w * 0.3)} {n(top)}V{n(low)}', 'none', '#FFFFFF', w * 0.12, 0.35)
    p.close()
    w *= 0.92
    skirt = [
        (x - w * 0.5, low, 'c'),
        (x + w * 0.5, low, 'c'),
        (x + w * 0.92, low + w * 1.5, 'c'),
        (x, low + w * 1.62),
        (x - w * 0.92, low + w * 1.5, 'c'),
    ]
    p.path(smooth(skirt), tassel, edge, max(3, w * 0.09))
    threads = ''.join(f'M{n(x + k * w * 0.5)} {n(low + w * 0.2)}L{n(x + k * w * 0.84)} {n(low + w * 1.46)}' for k in (-0.75, -0.4, 0, 0.4, 0.75))
    p.path(threads, 'none', fold, max(2, w * 0.06))
    p.path(rrect(x - w * 0.56, low - w * 0.18, w * 1.12, w * 0.34, w * 0.12), knot, edge, max(2, w * 0.07))


def rope(tones=RED_ROPE, w=240, h=880):
    """As it hangs below the bell at 120, 130."""
    p = Pic(w, h, 3, 1)
    bell_rope(p, w / 2, 200, h - 26, 58, tones)
    return p


def glow(w=240, h=880):
    """Light behind a rope that is all gold."""
    p = Pic(w, h, 3, 0.5)
    p.path(f'M0 0H{w}V{h}H0Z', p.rad(((0, ('#FFFDF2', 1)), (0.5, ('#FFF0B8', 0.75)), (1, ('#FFE08A', 0))), 120, 130, 130))
    p.path(f'M0 100H{w}V{h}H0Z', p.lin(((0, ('#FFF3C4', 0)), (0.3, ('#FFF3C4', 0.7)), (0.7, ('#FFF3C4', 0.7)), (1, ('#FFF3C4', 0))), 0, 0, w, 0))
    return p


def hanging(w=19, h=200):
    """The cord alone, as long as needed."""
    p = Pic(w, h, 3, keep=(0, 20, 20))
    cord(p, w / 2, 0, h, 7)
    return p


PIECES = {'cord': hanging, 'shrine-rope': rope, 'shrine-rope-gold': lambda: rope(GOLD_ROPE), 'shrine-rope-glow': glow}
