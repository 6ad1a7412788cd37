"""What lies on and round the match table."""
from controls import flower
from pic import *


def plate(seat=0, active=False, w=450, h=204, keep=None):
    """State area of a seat; it runs out of the screen's edge, left for the player, right for the opponent."""
    m = 20
    p = Pic(w + 2 * m, h + 2 * m, 6, 1.5, m, keep)
    x = y = m
    r = 40
    X = x - 60 if seat == 0 else x
    p.clip(f'M{0 if seat == 0 else -40} -20H{w + 2 * m if seat else w + 2 * m}V{h + 2 * m + 20}H{0 if seat == 0 else -40}Z')
    p.shadow(X, y, w + 60, h, r, 16, 8, 0.42)
    p.lacquer(X, y, w + 60, h, r)
    if active:
        p.path(rrect(X + 3, y + 3, w + 54, h - 6, r - 3), 'none', GOLD, 6)
        p.path(rrect(X + 8, y + 8, w + 44, h - 16, r - 8), 'none', PALE, 2, 0.9)
    else:
        p.path(rrect(X + 8, y + 8, w + 44, h - 16, r - 8), 'none', GOLD, 2, 0.75)
    p.close()
    return p


def tray(w=606, h=128):
    """Shelf for captured cards: sunk into the mat."""
    p = Pic(w, h, 8)
    p.path(rrect(0, 0, w, h, 14), '#0A1714', op=0.5)
    p.path(rrect(0, 0, w, h, 14), 'none', p.lin(((0, ('#050C0A', 0.7)), (0.4, ('#050C0A', 0))), 0, 0, 0, h), 6)
    p.path(f'M12 {h - 2}H{w - 12}', 'none', GOLD, 2, 0.5)
    return p


def tag(full=False, w=122, h=50):
    """Yaku panel: a wooden name slip, bare while the yaku is near, gilded once it is complete."""
    p = Pic(w, h + 4, 3)
    if full:
        p.path(cut(1, 4, w - 2, h - 2, 9, p.r), '#4A2A10')
        p.path(cut(1, 1, w - 2, h - 3, 9, p.r), p.lin(((0, '#FBE6AE'), (0.5, '#EDBE55'), (1, '#D0922A')), 0, 0, 0, h), '#8A5A18', 1.6)
        p.path(rrect(5, 5, w - 10, h - 11, 6), 'none', '#FFF6D8', 1.4, 0.8)
    else:
        p.path(cut(1, 1, w - 2, h - 3, 9, p.r), '#120C12', op=0.55)
        p.path(rrect(2, 2, w - 4, h - 5, 8), 'none', '#C9A873', 1.8, 0.7)
    return p


def turn(w=112, h=42):
    """Slip under the portrait of the seat that is to move."""
    p = Pic(w, h + 5, 3)
    p.path(rrect(2, 5, w - 4, h - 3, 20), '#1A0A0E', op=0.6)
    p.path(rrect(2, 2, w - 4, h - 4, 19), p.lin(((0, '#DE5B3B'), (1, '#B02C22')), 0, 0, 0, h), PALE, 2.6)
    return p


def guide(w=330, h=540):
    """Frame round a card that can be played; its rectangle is that of the card."""
    m = 12
    p = Pic(w + 2 * m, h + 2 * m, 2, 1, m)
    p.path(rrect(4, 4, w + 16, h + 16, 27), 'none', '#FFF3C4', 8)
    p.path(rrect(8, 8, w + 8, h + 8, 23), 'none', GOLD, 9)
    p.path(rrect(13, 13, w - 2, h - 2, 18), 'none', '#FFF3C4', 2.4)
    return p


def fuda_frame():
    """The indigo edge of a card face."""
    p = Pic(330, 540)
    p.path(rrect(5, 5, 320, 530, 22), 'none', '#2B4C7E', 10)
    p.path(rrect(12, 12, 306, 516, 16), 'none', '#F3D58A', 2.4)
    return p


def seal(size=58, fill=RED):
    """Small round seal for dealer and side marks; the sign stands on it."""
    p = Pic(size, size + 3, 2)
    c = size / 2
    p.disc(c, c + 3, c - 2, '#1A0A0E', op=0.5)
    p.disc(c, c, c - 2, fill, WASHI, 2.4)
    return p


def header(w=1080, h=130, slips=5):
    """Short curtain along the upper edge; what it says keeps clear of the slits."""
    p = Pic(w, h + 20, 12, 1.5)
    p.path(f'M0 0h{w}v{h - 5}h-{w}Z', '#0A1020')
    s = w / slips
    # The curtain's shadow goes on below the slits.
    for i in range(1, slips):
        p.path(f'M{n(i * s - 3)} {h - 5}h6v12h-6Z', '#070B16', op=0.45)
    for i in range(slips):
        x, y = i * s + (3 if i else -6), (i + 1) * s - (3 if i < slips - 1 else -6)
        d = smooth([(x, -10, 'c'), (y, -10, 'c'), (y, h - 4, 'c'), ((x + y) / 2, h + p.r.uniform(-1, 4)), (x, h - 2, 'c')], k=0.1)
        p.path(d, '#070B16', op=0.45, more=' transform="translate(0 9)"')
        p.path(d, p.lin(((0, '#14203A'), (0.6, INDIGO), (1, '#2E4C78')), 0, 0, 0, h))
        p.path(f'M{n(x + 8)} {h - 13}H{n(y - 8)}', 'none', GOLD, 2, 0.8)
        p.path(f'M{n(y - 20)} 20V{h - 24}', 'none', '#14203A', 6, 0.35)
    p.mist([(-40, 150, 74, 14), (-40, 96, 88, 12), (940, 1120, 34, 14), (1000, 1120, 48, 12)], '#3F5F8D', 0.6)
    p.path(f'M0 0h{w}v13h-{w}Z', p.lin(((0, '#8A5531'), (1, '#3A1E1A')), 0, 0, 0, 13))
    return p


def mat(w=1080, h=1046):
    """Cloth on which the cards lie."""
    p = Pic(w, h + 40, 13, 1)
    y = 14
    p.path(f'M0 {y + 10}h{w}v{h}h-{w}Z', '#07100D', op=0.4)
    p.path(f'M0 {y}h{w}v{h}h-{w}Z', p.rad(((0, '#2F6350'), (0.55, '#24503F'), (1, '#16352B')), w / 2, y + h * 0.54, 760, 1, 0.86))
    p.path(weave(w, y + 24, y + h - 24, 45), 'none', '#FFFFFF', 8, 0.035)
    for t in (0, 1):
        Y = y if t == 0 else y + h
        s = 1 if t == 0 else -1
        p.path(f'M0 {Y}h{w}', 'none', '#0F211B', 10)
        p.path(f'M0 {Y + s * 9}h{w}', 'none', p.lin(((0, '#B47A24'), (0.5, '#F3D58A'), (1, '#B47A24')), 0, 0, w, 0), 4)
        p.path(f'M0 {Y + s * 17}h{w}', 'none', GOLD, 1.4, 0.6)
    return p


def weave(w, top, bottom, size):
    """Strands in threes that pass over and under each other."""
    d, third = '', size / 3
    for row in range(int((bottom - top) / size)):
        for column in range(int(w / size)):
            x, y = column * size, top + row * size
            for k in (0.5, 1.5, 2.5):
                d += f'M{n(x + 7)} {n(y + k * third)}h{size - 14}' if (row + column) % 2 else f'M{n(x + k * third)} {n(y + 7)}v{size - 14}'
    return d


def dock(w=1080, h=330):
    """Lacquer rest under the own hand; its edge follows the fan."""
    p = Pic(w, h, 14, 1.5)
    top = lambda o: f'M-10 {70 + o}Q{w / 2} {-34 + o} {w + 10} {70 + o}'
    p.path(top(-10) + f'V{h}H-10Z', '#07060B', op=0.35)
    p.path(top(0) + f'V{h + 5}H-10Z', p.lin(LACQUER, 0, 10, 200, h))
    p.waves(0, h - 150, w, 150)
    # holds the own slips and what explains them, on both sides of the countdown
    x, y, left, right, up, r = w / 2, 186, 14, 946, 94, 106
    reach = (r * r - up * up) ** 0.5
    tray = (
        f'M{left + 20} {y - up}H{x - reach:.1f}A{r} {r} 0 0 1 {x + reach:.1f} {y - up}H{right - 20}a20 20 0 0 1 20 20V{y + up - 20}a20 20 0 0 1 -20 20'
        f'H{x + reach:.1f}A{r} {r} 0 0 1 {x - reach:.1f} {y + up}H{left + 20}a20 20 0 0 1 -20 -20V{y - up + 20}a20 20 0 0 1 20 -20Z'
    )
    p.path(tray, p.lin(((0, '#0A0509'), (1, '#1B1015')), 0, y - r, 0, y + r), GOLD, 2, 0.8)
    p.path(rrect(188, y - up - 20, 72, 40, 14), '#1D1115', GOLD, 2, 1)
    flower(p, x, y, 58, '#3A262B', '#4A3035')
    p.disc(x, y, 74, 'none', GOLD, 2, 0.45)
    p.disc(x, y, 66, 'none', GOLD, 1.2, 0.35)
    p.path(top(2), 'none', '#8C6259', 2, 0.8)
    p.path(top(11), 'none', p.lin(((0, '#B47A24'), (0.5, '#F7E0A0'), (1, '#B47A24')), 0, 0, w, 0), 3)
    return p
