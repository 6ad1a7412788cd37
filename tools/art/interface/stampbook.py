"""The book of shrine seals, and the tablets for those who were away for long."""
from months import MONTHS
from pic import *
from prints import SEAL


def stamp_page(rise=18, today=False, w=246, h=330):
    """One fold of the stamp book; rise: how far its right edge stands above the left one."""
    m = 16
    p = Pic(w + 2 * m, h + abs(rise) + 2 * m, int(w + rise * 7), edge=m)
    x = m
    y0 = m + max(0, rise)
    y1 = m + max(0, -rise)
    q = lambda a, b: f'M{x} {n(y0 + a)}L{x + w} {n(y1 + a)}V{n(y1 + b)}L{x} {n(y0 + b)}Z'
    p.path(q(0, h), '#120810', op=0.36, more=' transform="translate(0 14)"')
    p.path(q(8, h + 8), '#9A7A4E')
    light = rise > 0
    p.path(
        q(0, h),
        p.lin(
            ((0, '#FFF6DC'), (1, '#FBE3A0')) if today else ((0, '#FFFDF6'), (1, '#F3E8D0')) if light else ((0, '#F1E6CF'), (1, '#E3D3B2')), 0, m, 0, h
        ),
    )
    p.clip(q(0, h))
    p.fibres(x + 8, m + 20, w - 16, h - 20)
    p.path(f'M{x if light else x + w} {m}v{h + 60}', 'none', '#B99F72', 16, 0.28)
    p.close()
    i = 12
    p.path(
        f'M{x + i} {n(y0 + i - rise * i / w)}L{x + w - i} {n(y1 + i + rise * i / w)}V{n(y1 + h - i + rise * i / w)}L{x + i} {n(y0 + h - i - rise * i / w)}Z',
        'none',
        GOLD if today else '#C9A873',
        4 if today else 1.8,
        1 if today else 0.8,
    )
    return p


def stamp_ring(pressed=True, size=172):
    """Edge of a seal on paper; the flower of a month is printed into it."""
    p = Pic(size, size, 5)
    c = size / 2
    if not pressed:
        p.disc(c, c, c - 10, 'none', '#C9A873', 3.4, 0.9)
        p.disc(c, c, c - 20, 'none', '#C9A873', 1.6, 0.7)
        return p
    p.disc(c, c, c - 7, 'none', '#B5301F', 7)
    p.disc(c, c, c - 16, 'none', '#B5301F', 2.4)
    return p


def paw_stamp(pressed=True, size=176):
    """Whoever waited presses her own stamp."""
    p = Pic(size, size, 5)
    c = size / 2
    k = size / 180
    col = '#B5301F' if pressed else '#A8703E'
    d = smooth(
        [
            (c - 36 * k, c + 44 * k),
            (c - 40 * k, c + 18 * k),
            (c - 18 * k, c + 2 * k),
            (c, c - 8 * k),
            (c + 18 * k, c + 2 * k),
            (c + 40 * k, c + 18 * k),
            (c + 36 * k, c + 44 * k),
            (c + 14 * k, c + 46 * k),
            (c, c + 42 * k),
            (c - 14 * k, c + 46 * k),
        ]
    )
    for x, y, r in ((-50, -10, 15), (-20, -42, 17), (20, -42, 17), (50, -10, 15)):
        d += circle(c + x * k, c + y * k, r * k)
    p.disc(c, c, c - 7, 'none', col, 7 if pressed else 3.4)
    p.path(d, col if pressed else 'none', None if pressed else col, 0 if pressed else 3.4)
    if pressed:
        p.path(
            ''.join(circle(p.r.uniform(size * 0.2, size * 0.8), p.r.uniform(size * 0.2, size * 0.8), p.r.uniform(0.8, 2)) for _ in range(40)),
            '#F3C86A',
            op=0.7,
        )
    return p


def stamp_tool(w=170, h=250):
    """The wooden stamp, just lifted."""
    p = Pic(w, h, 4)
    c = w / 2
    p.path(
        smooth(
            [
                (c - 30, 14, 'c'),
                (c, 4),
                (c + 30, 14, 'c'),
                (c + 36, 60),
                (c + 22, 120),
                (c + 26, 160, 'c'),
                (c - 26, 160, 'c'),
                (c - 22, 120),
                (c - 36, 60),
            ]
        ),
        p.lin(((0, '#8A4A2E'), (0.4, '#D08A54'), (1, '#6E3420')), c - 36, 0, c + 36, 0),
        INK,
        5,
    )
    p.path(rrect(c - 66, 156, 132, 44, 10), p.lin(((0, '#E3B070'), (1, '#A8673A')), 0, 156, 0, 200), INK, 5)
    p.path(rrect(c - 60, 198, 120, 24, 6), '#C8402B', INK, 5)
    p.path(brush([(c - 14, 30), (c - 18, 70), (c - 8, 120)], [3, 12, 3], ends='pp'), '#F6C890', op=0.9)
    return p


def ema(today=False, w=328, h=330):
    """Votive tablet of a limited board."""
    m = 12
    p = Pic(w + 2 * m, h + 2 * m + 60, 6, edge=m)
    x, y = m, m + 60
    c = x + w / 2
    d = f'M{x} {y + 46}L{c} {y}L{x + w} {y + 46}V{y + h - 10}Q{x + w} {y + h} {x + w - 10} {y + h}H{x + 10}Q{x} {y + h} {x} {y + h - 10}Z'
    for s in (-1, 1):
        p.path(f'M{c} 8Q{c + s * 46} {y * .6} {c + s * 18} {y + 26}', 'none', '#3A0F16', 12)
        p.path(f'M{c} 8Q{c + s * 46} {y * .6} {c + s * 18} {y + 26}', 'none', '#D4502F', 6.5)
    p.path(d, '#0B0710', op=0.4, more=' transform="translate(0 16)"')
    p.path(d, '#7A4E2C', more=' transform="translate(0 8)"')
    p.path(
        d,
        p.lin(
            ((0, '#FBE6AE'), (0.5, '#F3C86A'), (1, '#D99A3A')) if today else ((0, '#F6DFB2'), (0.5, '#EAC68C'), (1, '#D0A062')),
            x,
            y,
            x + 60,
            y + h,
        ),
    )
    p.clip(d)
    p.grain(x, y, w, h, '#9A6A3A', 0.34, 15)
    p.close()
    p.path(d, 'none', '#4A2C1C', 4)
    i = 13
    p.path(f'M{x + i} {y + 54}L{c} {y + 15}L{x + w - i} {y + 54}V{y + h - i}H{x + i}Z', 'none', '#8A5531', 2.4, 0.8)
    p.disc(c, y + 30, 6, '#4A2C1C')
    return p


def bamboo(w=1120, h=30):
    """Pole on which the tablets hang."""
    p = Pic(w, h + 6, 3)
    p.path(rrect(0, 5, w, h, 10), '#120810', op=0.5)
    p.path(rrect(0, 0, w, h, 10), p.lin(((0, '#D9C27A'), (0.45, '#A8923E'), (1, '#5E5020')), 0, 0, 0, h), '#2A2010', 3)
    for i in range(1, 7):
        p.path(f'M{n(i * w / 7 + 8)} 2V{h - 2}', 'none', '#4A3E18', 5)
        p.path(f'M{n(i * w / 7 + 13)} 3V{h - 3}', 'none', '#F0DFA0', 2.4, 0.8)
    return p


def desk(w=1080, h=1190):
    """Table on which the book lies."""
    p = Pic(w, h, 21, 1)
    p.path(f'M0 10H{w}V{h}H0Z', p.lin(((0, '#A8673A'), (0.2, '#7A4428'), (1, '#2A1418')), 0, 10, 0, h))
    p.grain(0, 30, w, h - 30, '#2A120E', 0.34, 21)
    p.path(f'M-4 2H{w + 4}V24H-4Z', p.lin(((0, '#E9BC80'), (1, '#B5753F')), 0, 2, 0, 24), '#2A120E', 4)
    return p


PIECES = (
    {f'stamp-month-{month:02}': lambda month=month: Copy(f'ui/month-{month:02}', inks=SEAL) for month in range(1, len(MONTHS) + 1)}
    | {
        'stamp-page-up': stamp_page,
        'stamp-page-down': lambda: stamp_page(-18),
        'stamp-page-up-today': lambda: stamp_page(18, True),
        'stamp-page-down-today': lambda: stamp_page(-18, True),
        'stamp-page-wide': lambda: stamp_page(18, False, 492),
        'stamp-page-wide-today': lambda: stamp_page(18, True, 492),
        'stamp-ring': stamp_ring,
        'stamp-ring-off': lambda: stamp_ring(False),
        'stamp-paw': paw_stamp,
        'stamp-paw-off': lambda: paw_stamp(False),
        'stamp-tool': stamp_tool,
        'stamp-desk': desk,
        'ema': ema,
        'ema-today': lambda: ema(True),
        'bamboo': bamboo,
    }
)
