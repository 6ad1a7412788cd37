"""What presents are given with: tiles on a tray, and what counts them."""
from pic import *


ROSE = ((0, '#F4A48F'), (0.5, '#D9503E'), (1, '#A32A2E'))
FRESH = ((0, '#FFFDF2'), (0.5, '#FBEBB8'), (1, '#F3D58A'))


def fill(tones, light, w=520, h=36):
    """For a meter, as the golden one."""
    p = Pic(w, h, 2, keep=(20, *halves(h)))
    p.path(rrect(6, 6, w - 12, h - 12, h / 2), p.lin(tones, 0, 6, 0, h - 6))
    p.path(rrect(14, 9, w - 28, 5, 2.5), light, op=0.6)
    return p


def gift_tray(w=1016, h=328):
    """Tray for presents: polished lacquer, sunk, with gold waves in its corner."""
    p = Pic(w, h, 9, 1, keep=(40, 60, 140))
    r = 24
    p.path(rrect(0, 0, w, h, r), p.lin(((0, '#2A1014'), (0.25, '#5A1F22'), (1, '#3A1418')), 0, 0, 0, h))
    p.clip(rrect(0, 0, w, h, r))
    p.waves(0, h - 130, w, 130, 40, 0.34)
    p.path(f'M0 0H{w}V34H0Z', p.lin(((0, ('#0B0507', 0.75)), (1, ('#0B0507', 0))), 0, 0, 0, 34))
    p.close()
    p.path(rrect(2, 2, w - 4, h - 4, r - 1), 'none', '#1D0B0E', 5)
    p.path(rrect(6, 6, w - 12, h - 12, r - 5), 'none', GOLD, 2, 0.85)
    return p


def gift_tile(state='normal', w=180, h=196):
    """Paper on which a present lies; the foot says how much joy one brings."""
    m = 12
    p = Pic(w + 2 * m, h + 2 * m, 8, edge=m, keep=(48, 48, 64))
    x = m
    y = m + (6 if state == 'pressed' else 0)
    r = 24
    f = 46
    if state != 'disabled':
        p.shadow(x, m, w, h, r, 8, 6, 0.3)
    face, lip, edge = {
        'normal': (((0, '#FFFDF6'), (1, '#F1E5CB')), '#B99F72', '#CDB68C'),
        'held': (((0, '#FFF6DC'), (1, '#F8DE9A')), '#9A6A1E', GOLD),
        'pressed': (((0, '#F1E5CB'), (1, '#E6D7B8')), '#B99F72', '#B98455'),
        'disabled': (((0, '#B9AD98'), (1, '#A99C86')), '#8A7D6A', '#998C77'),
    }[state]
    p.path(cut(x, m + 7, w, h, r, p.r), lip)
    d = cut(x, y, w, h, r, p.r)
    p.path(d, p.lin(face, 0, y, 0, y + h))
    p.clip(d)
    p.path(f'M{x} {y + h - f}h{w}v{f}h{-w}Z', {'normal': '#E9DABA', 'held': '#F0C25E', 'pressed': '#DCCBA6', 'disabled': '#9C8F7A'}[state])
    p.close()
    if state == 'held':
        p.path(rrect(x, y, w, h, r), 'none', '#2A0E12', 13)
        p.path(rrect(x, y, w, h, r), 'none', '#8F5A2A', 8)
    else:
        p.path(rrect(x + 1, y + 1, w - 2, h - 2, r), 'none', edge, 2.4)
    return p


def hold_rim(w=186, h=136, r=24):
    """Gold that runs round a held present while it is counted up."""
    m = 12
    p = Pic(w + 2 * m, h + 2 * m, 8, edge=m)
    x = y = m
    for c, t in (('#F3D58A', 8), ('#FFFDF2', 3)):
        p.path(rrect(x, y, w, h, r), 'none', c, t)
    return p


def count_slip(w=132, h=68):
    """Points down at what is being given and counts it."""
    m = 10
    p = Pic(w + 2 * m, h + 22 + 2 * m, 3, edge=m)
    x = y = m
    c = x + w / 2
    d = rrect(x, y, w, h, h / 2)
    t = f'M{c - 22} {y + h - 4}L{c} {y + h + 20}L{c + 22} {y + h - 4}Z'
    for q in (d, t):
        p.path(q, '#23090E', op=0.4, more=' transform="translate(0 6)"')
    for q in (d, t):
        p.path(q, WASHI, WASHI, 7)
    for q in (d, t):
        p.path(q, p.lin(((0, '#DE5B3B'), (1, '#B02C22')), 0, y, 0, y + h))
    return p


PIECES = {
    'bond-fill': lambda: fill(ROSE, '#FFE3D6'),
    'gain-fill': lambda: fill(FRESH, '#FFFFFF'),
    'gift-tray': gift_tray,
    'gift-tile': gift_tile,
    'gift-tile-held': lambda: gift_tile('held'),
    'gift-tile-pressed': lambda: gift_tile('pressed'),
    'gift-tile-disabled': lambda: gift_tile('disabled'),
    'gift-hold': hold_rim,
    'count-slip': count_slip,
}
