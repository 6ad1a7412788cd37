"""The stair chest whose drawers are the menu."""
from pic import *


WOOD = ((0, '#EBC995'), (0.5, '#D6A96C'), (1, '#B98048'))


def drawer(opened=False, w=347, h=186):
    """Drawer of the stair chest: its name stands on a paper label, a ring pulls it out."""
    out = 10 if opened else 0
    m = 24
    p = Pic(w + 2 * m, h + 2 * m, int(w + h), edge=m, keep=(84, 84, 84))
    x, y = m, m
    p.path(rrect(x, y, w, h, 6), '#2A1812')
    p.path(rrect(x + 3, y + 3, w - 6, h - 6, 4), 'none', p.lin(((0, ('#000000', 0.6)), (1, ('#000000', 0))), 0, y, 0, y + 30), 6)
    a, b, W, H = x + 7 - out / 2, y + 7 + out * 0.8, w - 14 + out, h - 14 + out * 0.4
    if out:
        p.shadow(a, b, W, H, 8, 16, 12, 0.5)
    p.path(cut(a, b + 5, W, H, 8, p.r), '#7A4E2C')
    d = cut(a, b, W, H, 8, p.r)
    p.path(d, p.lin(WOOD, 0, b, 0, b + H))
    p.clip(d)
    p.grain(a, b, W, H, '#8A5531', 0.34, 17)
    p.close()
    p.path(
        rrect(a + 2, b + 2, W - 4, H - 4, 6),
        'none',
        p.lin(((0, ('#FFF0CF', 0.95)), (0.4, ('#FFF0CF', 0.2)), (1, ('#6E4426', 0.6))), 0, b, 0, b + H),
        3,
    )
    # iron corners
    for sx in (0, 1):
        for sy in (0, 1):
            X, Y, u, v = a + sx * W, b + sy * H, 1 - 2 * sx, 1 - 2 * sy
            p.path(
                f'M{n(X + u * 2)} {n(Y + v * 2)}h{u * 34}q{u * -6} {v * 9} {u * -15} {v * 9}t{u * -10} {v * 10}q0 {v * 9} {u * -9} {v * 15}Z',
                '#2C2226',
            )
            p.disc(X + u * 10, Y + v * 10, 2.6, '#8C7468')
    return p


def ring_pull(w=74):
    p = Pic(w, 50, 3)
    c = w / 2
    p.path(rrect(6, 3, w - 12, 13, 6), '#2C2226')
    p.disc(c, 9.5, 3, '#8C7468')
    p.path(f'M14 10C14 54 {w - 14} 54 {w - 14} 10', 'none', '#1A1014', 11)
    p.path(f'M14 10C14 54 {w - 14} 54 {w - 14} 10', 'none', p.lin(((0, '#5A4A4E'), (1, '#8C7468')), 0, 10, 0, 46), 5)
    return p


def label(w=196, h=66):
    """Paper label in an iron frame."""
    p = Pic(w, h + 4, 3, keep=(20, *halves(h + 4)))
    p.path(rrect(0, 3, w, h, 7), '#5E3A22', op=0.5)
    p.path(rrect(0, 0, w, h, 7), '#2C2226')
    p.path(rrect(5, 5, w - 10, h - 10, 3), p.lin(((0, '#FFFDF6'), (1, '#EFE2C6')), 0, 0, 0, h))
    p.path(f'M7 8H{w - 7}', 'none', '#B99F72', 3, 0.5)
    for x in (4.5, w - 4.5):
        p.disc(x, h / 2, 2.2, '#8C7468')
    return p


PIECES = {
    'drawer': drawer,
    'drawer-open': lambda: drawer(True),
    'drawer-label': label,
    'drawer-ring': ring_pull,
}
