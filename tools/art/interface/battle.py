"""The way into a match: flags, the stair of ranks, the token of rounds."""
from controls import MARGIN
from pic import *


DYES = {
    'red': (((0, '#7A1B27'), (0.45, '#C8402B'), (1, '#EFA052')), '#5A121C', '#F6C08A'),
    'blue': (((0, '#131C36'), (0.5, '#2A4672'), (1, '#7C9FC2')), '#10192E', '#A9C3D6'),
    'grey': (((0, '#4A4448'), (0.5, '#7A7274'), (1, '#A79F98')), '#2A2428', '#C4BAAE'),
}


def flag(dye='red', w=180, h=520):
    """Standing banner: cloth on a pole with a bar on top, as before a tournament ground."""
    m = 20
    p = Pic(w + 2 * m, h + 2 * m, 6, edge=m)
    sky, dark, light = DYES[dye]
    x, y = m, m
    X = lambda v: x + v
    px = 14
    p.path(f'M{X(px)} {y - 8}V{y + h + 12}', 'none', '#1A0E12', 15)
    p.path(f'M{X(px)} {y - 8}V{y + h + 12}', 'none', p.lin(((0, '#D9B27A'), (0.5, '#B98455'), (1, '#6E4426')), X(px) - 6, 0, X(px) + 6, 0), 9)
    p.path(f'M{X(2)} {y + 14}H{X(w - 4)}', 'none', '#1A0E12', 13)
    p.path(f'M{X(2)} {y + 14}H{X(w - 4)}', 'none', '#C78F55', 7)
    a, b, t, e = 28, w - 6, y + 30, y + h - 6
    q = [
        (X(a), t, 'c'),
        (X(b), t, 'c'),
        (X(b - 3), t + (e - t) * 0.3),
        (X(b + 3), t + (e - t) * 0.66),
        (X(b - 5), e, 'c'),
        (X((a + b) / 2), e + 7),
        (X(a + 4), e - 3, 'c'),
        (X(a - 2), t + (e - t) * 0.62),
        (X(a + 3), t + (e - t) * 0.3),
    ]
    d = smooth(q, k=0.14)
    p.path(d, '#0B0710', op=0.42, more=' transform="translate(5 10)"')
    p.path(d, p.lin(sky, 0, t, 0, e))
    p.clip(d)
    p.grain(x, t, w, h, dark, 0.3, 17)
    for u, c in ((0.28, '#FFFFFF'), (0.72, dark)):
        p.path(
            f'M{X(a + (b - a) * u - 10)} {t}C{X(a + (b - a) * u + 12)} {t + h * .3} {X(a + (b - a) * u - 16)} {t + h * .6} {X(a + (b - a) * u + 6)} {e + 10}H{X(a + (b - a) * u + 34)}C{X(a + (b - a) * u + 8)} {t + h * .6} {X(a + (b - a) * u + 38)} {t + h * .3} {X(a + (b - a) * u + 16)} {t}Z',
            c,
            op=0.10,
        )
    p.close()
    p.path(d, 'none', '#1A0E12', 4)
    i = 8
    p.path(f'M{X(a + i)} {t + i}H{X(b - i)}V{e - i - 4}H{X(a + i + 2)}Z', 'none', GOLD, 2, 0.85)
    for k in range(5):
        p.path(f'M{X(a + 8 + k * (b - a - 16) / 4)} {y + 14}v18', 'none', '#1A0E12', 11)
        p.path(f'M{X(a + 8 + k * (b - a - 16) / 4)} {y + 15}v16', 'none', light, 6)
    for k in range(1, 6):
        Y = t + k * (e - t) / 6
        p.path(f'M{X(px)} {Y}H{X(a + 2)}', 'none', '#1A0E12', 10)
        p.path(f'M{X(px)} {Y}H{X(a + 1)}', 'none', light, 5)
    return p


def round_token(w=156, h=156):
    """Wooden plaque beside the main button; it turns over between three and six rounds."""
    m = MARGIN
    p = Pic(w + 2 * m, h + 9 + 2 * m, 3, edge=m)
    x = y = m
    r = 24
    p.shadow(x, y, w, h + 9, r, 14, 8, 0.36)
    p.path(cut(x, y + 9, w, h, r, p.r), '#6E4426')
    p.path(cut(x, y, w, h, r, p.r), p.lin(((0, '#F3D9A8'), (0.5, '#E3BC82'), (1, '#C9985C')), x, y, x + 40, y + h))
    p.clip(rrect(x, y, w, h, r))
    p.grain(x, y, w, h, '#8A5531', 0.4, 13)
    p.close()
    p.path(rrect(x + 1.5, y + 1.5, w - 3, h - 3, r - 1), 'none', '#FFF3D6', 2.4, 0.8)
    p.path(notched(x + 9, y + 9, w - 18, h - 18, 13), 'none', '#8A5531', 2, 0.8)
    return p


def bonus_slip(w=190, h=56):
    """Small slip on the upper edge of a button: what this match brings, and how often yet today."""
    p = Pic(w + 8, h + 13, 3, edge=4, keep=(36, *halves(h + 13)))
    x = y = 4
    p.path(rrect(x, y + 5, w, h, h / 2), '#23090E', op=0.5)
    p.path(rrect(x, y, w, h, h / 2), p.lin(((0, '#FFFDF6'), (1, '#EEE0C2')), 0, y, 0, y + h), '#2C1B1F', 3)
    p.path(rrect(x + 5, y + 5, w - 10, h - 10, h / 2 - 5), 'none', '#C9A873', 1.4, 0.8)
    return p


def step(state='other', w=86, h=62):
    """One landing of the rank stair; the face stands on it. own: the player's, other: covered, shut: still counted."""
    p = Pic(w, h + 4, 3, keep=(10, 20, 10))
    top, face = {'own': ('#F3D58A', '#C8402B'), 'other': ('#8C7468', '#43303A'), 'shut': ('#6A5A58', '#33262C')}[state]
    p.path(f'M0 10H{w}V{h}H0Z', p.lin(((0, face), (1, '#1D1418')), 0, 10, 0, h))
    p.path(f'M0 2H{w}V12H0Z', top)
    p.path(f'M0 2H{w}', 'none', '#FFF3D6', 1.6, 0.5)
    p.path(f'M{w} 10V{h}', 'none', '#140C10', 3, 0.7)
    return p


PIECES = {
    'flag-red': flag,
    'flag-blue': lambda: flag('blue'),
    'flag-closed': lambda: flag('grey'),
    'token-rounds': round_token,
    'slip-bonus': bonus_slip,
    'stair': step,
    'stair-own': lambda: step('own'),
    'stair-counting': lambda: step('shut'),
}
