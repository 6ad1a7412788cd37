"""Buttons and small controls. Each function draws one element at any size and returns it as a picture."""
from pic import *
from plants.kiku import petal

MARGIN = 24  # free edge round buttons for their shadow


FACES = {
    'primary': (((0, '#DE6340'), (0.18, '#CF4A31'), (0.7, '#C03A28'), (1, '#AC2F26')), '#5F1620', '#F5B08E', '#8F2328'),
    'secondary': (((0, '#FFFBF1'), (0.2, '#F8F1E1'), (1, '#E9DCC2')), '#A98A5E', '#FFFFFF', '#E3D2B0'),
    'indigo': (((0, '#45608C'), (0.2, '#30496F'), (1, '#22395B')), '#10192E', '#8FA9CC', '#1B2E4C'),
    'disabled': (((0, '#C4B8A4'), (1, '#B0A38E')), '#8A7D6A', '#D6CCBA', '#A59884'),
}


def button(kind='primary', state='normal', w=400, h=116):
    """Lacquered plaque on a lip of 9 units; pressed it sinks onto the lip."""
    m = MARGIN
    H = h + 9 + 2 * m
    p = Pic(w + 2 * m, H, w + h, edge=m, keep=(130, *halves(H)))
    face, lip, light, mist = FACES['disabled' if state == 'disabled' else kind]
    down = 7 if state == 'pressed' else 0
    r = min(26, h / 4.4)
    if state != 'disabled':
        p.shadow(m, m, w, h + 9, r, 8 if down else 15, 4 if down else 8, 0.34)
    p.path(cut(m, m + 9, w, h, r, p.r), lip)
    y = m + down
    d = cut(m, y, w, h, r, p.r)
    p.path(d, p.lin(face, 0, y, 0, y + h))
    p.clip(d)
    if w > 200:
        p.mist(
            [
                (m - 40, m + w * 0.23, y + h * 0.62, 13),
                (m - 40, m + w * 0.15, y + h * 0.62 + 13, 11),
                (m + w * 0.80, m + w + 40, y + h * 0.22, 13),
                (m + w * 0.87, m + w + 40, y + h * 0.22 - 11, 11),
            ],
            mist,
            0.5 if kind == 'primary' else 0.6,
        )
    if down:
        p.path(rrect(m, y, w, h, r), '#2A0D12', op=0.14)
    p.close()
    p.path(
        rrect(m + 1.5, y + 1.5, w - 3, h - 3, r - 1.5), 'none', p.lin(((0, (light, 0.95)), (0.3, (light, 0.25)), (1, (light, 0))), 0, y, 0, y + h), 3
    )
    i = 8
    gold = {'primary': PALE, 'secondary': '#B98455', 'indigo': GOLD}[kind] if state != 'disabled' else '#D0C5B2'
    p.path(notched(m + i, y + i, w - 2 * i, h - 2 * i, min(13, h / 8)), 'none', gold, 2, 0.9 if kind != 'secondary' else 0.75)
    return p


def main_button(state='normal', w=720, h=156):
    """The one large button of a screen, with waves at its foot; it doesn't stretch."""
    p = button('primary', state, w, h)
    m = MARGIN
    p.keep = None
    if state != 'disabled':
        y = m + (7 if state == 'pressed' else 0)
        p.clip(rrect(m + 10, y + 10, w - 20, h - 20, 18))
        p.waves(m + 10, y + 48, w - 20, h - 58, 40, 0.6)
        p.close()
    return p


def button_round(state='normal', size=104, icon=None):
    """Lacquer disc with a gold rim; the icon stands on it."""
    m = MARGIN
    p = Pic(size + 2 * m, size + 7 + 2 * m, size, edge=m)
    c = m + size / 2
    r = size / 2
    down = 5 if state == 'pressed' else 0
    y = c + down
    if state != 'disabled':
        p.shadow(m, m, size, size + 7, r, 8 if down else 13, 4 if down else 7, 0.36)
    p.disc(c, c + 7, r, '#120C10' if state != 'disabled' else '#3B3338')
    p.disc(c, y, r, p.lin(LACQUER if state != 'disabled' else ((0, '#5B5054'), (1, '#463D42')), 0, y - r, size * 0.3, y + r))
    p.disc(c, y, r - 3, 'none', p.lin(LEAFGOLD, 0, y - r, 0, y + r) if state != 'disabled' else '#7D7276', 3.4)
    p.disc(c, y, r - 9, 'none', GOLD if state != 'disabled' else '#7D7276', 1.2, 0.55)
    if icon:
        s = size * 0.6
        p.put(icon(), c - s / 2, y - s / 2, s, op=0.45 if state == 'disabled' else 1)
    if down:
        p.disc(c, y, r, '#0B0710', op=0.22)
    return p


def toggle(on=True):
    p = Pic(156, 76, 2, edge=8)
    y = 8
    h = 60
    w = 140
    x = 8
    p.path(rrect(x, y, w, h, 30), p.lin(((0, '#24493B'), (1, '#3E7A5F')) if on else ((0, '#A3947C'), (1, '#BFB198')), 0, y, 0, y + h))
    p.path(rrect(x + 1.5, y + 1.5, w - 3, h - 3, 28), 'none', '#16302A' if on else '#85775F', 3, 0.7)
    k = x + w - 32 if on else x + 32
    p.disc(k, y + 34, 30, '#4A3524', op=0.35)
    p.disc(k, y + 30, 30, p.lin(((0, '#FFFDF6'), (1, '#E9DCC2')), 0, y, 0, y + 60), '#8A6A3E', 2)
    flower(p, k, y + 30, 15, RED if on else '#B5A78F', PALE if on else '#D8CDB8')
    return p


def flower(p, x, y, r, fill, heart, petals=12):
    """The twelve-petalled flower of the card back."""
    p.path(''.join(petal((x, y), i * 360 / petals, r * 0.2, r, r * 6 / petals) for i in range(petals)), fill)
    p.disc(x, y, r * 0.22, heart)


def slider_track(w=632):
    p = Pic(w + 8, 26, 2, edge=4, keep=(20, 12, 12))
    p.path(rrect(4, 4, w, 18, 9), p.lin(((0, '#B9A684'), (1, '#D9CAAC')), 0, 4, 0, 22))
    p.path(rrect(5, 5, w - 2, 16, 8), 'none', '#93805C', 2, 0.7)
    return p


def slider_fill(w=632):
    p = Pic(w + 8, 26, 2, edge=4, keep=(20, 12, 12))
    p.path(rrect(7, 7, w - 6, 12, 6), p.lin(((0, '#E0704B'), (1, '#B5321F')), 0, 7, 0, 19))
    return p


def slider_knob():
    p = Pic(80, 80, 2, edge=8)
    x = y = 40
    r = 32
    p.disc(x, y + 6, r, '#3A1216', op=0.4)
    p.disc(x, y, r, p.lin(((0, '#FFFDF6'), (1, '#E9DCC2')), 0, 8, 0, 72), '#8A6A3E', 2)
    p.disc(x, y, r - 6, 'none', '#C9A873', 1.6)
    flower(p, x, y, 19, RED, PALE)
    return p


def meter(w=520, h=36):
    p = Pic(w, h, 2, keep=(20, *halves(h)))
    p.path(rrect(1, 1, w - 2, h - 2, h / 2), p.lin(((0, '#120C12'), (1, '#37262B')), 0, 0, 0, h))
    p.path(rrect(2, 2, w - 4, h - 4, h / 2), 'none', GOLD, 2, 0.8)
    return p


def meter_fill(w=520, h=36):
    p = Pic(w, h, 2, keep=(20, *halves(h)))
    d = rrect(6, 6, w - 12, h - 12, h / 2)
    p.path(d, p.lin(((0, '#F7DC92'), (0.5, '#E0A52C'), (1, '#B97A1E')), 0, 6, 0, h - 6))
    p.path(rrect(14, 9, w - 28, 5, 2.5), '#FFF6D8', op=0.65)
    return p


def badge(size=52):
    """Vermilion seal that carries a number."""
    p = Pic(size + 8, size + 8, 2, edge=4)
    c = size / 2 + 4
    r = size / 2
    p.disc(c, c + 3, r, '#23090E', op=0.45)
    p.disc(c, c, r, WASHI)
    p.disc(c, c, r - 3.5, p.lin(((0, '#DE5B3B'), (1, '#B02C22')), 0, 4, 0, size))
    return p


def badge_new(size=72):
    """Square seal with the carved sign 新."""
    p = Pic(size + 10, size + 10, 2, edge=5)
    k = size / 100
    T = lambda *q: 'M' + 'L'.join(f'{n(5 + a * k)} {n(5 + b * k)}' for a, b in q)
    p.path(cut(6, 8, size, size, size * 0.2, p.r), '#23090E', op=0.45)
    p.path(cut(5, 5, size, size, size * 0.2, p.r), WASHI)
    p.path(cut(5 + 4 * k, 5 + 4 * k, size - 8 * k, size - 8 * k, size * 0.17, p.r), p.lin(((0, '#DE5B3B'), (1, '#B02C22')), 0, 4, 0, size))
    s = [
        ((31, 14), (31, 22)),
        ((16, 26), (47, 26)),
        ((23, 31), (26, 39)),
        ((40, 31), (37, 39)),
        ((13, 44), (50, 44)),
        ((15, 57), (49, 57)),
        ((31.5, 46), (31.5, 86)),
        ((29, 60), (15, 76)),
        ((34, 60), (48, 73)),
        ((82, 16), (60, 23)),
        ((60, 22), (60, 56), (53, 84)),
        ((60, 43), (88, 43)),
        ((76, 45), (76, 86)),
    ]
    for q in s:
        p.path(T(*q), 'none', '#FFF8E8', 6.6 * k)
    return p


def timer(size=168):
    """Ground of the countdown: twelve petals round a dark dial."""
    p = Pic(size, size, 2)
    c = size / 2
    R = c - 8
    p.disc(c, c + 5, R, '#0B0710', op=0.5)
    p.disc(c, c, R, p.lin(LACQUER, 0, 0, 40, size))
    p.disc(c, c, R - 2, 'none', p.lin(LEAFGOLD, 0, 0, 0, size), 3.6)
    for i in range(12):
        p.path(petal((c, c), i * 30 - 90, R * 0.74, R * 0.92, R * 0.2), GOLD if i % 3 else PALE)
    p.disc(c, c, R * 0.69, NIGHT, GOLD, 1.6)
    return p


def timer_fill(size=168):
    """Shrinks and fades once a second behind the number."""
    p = Pic(size, size, 2)
    c = size / 2
    p.disc(c, c, (c - 8) * 0.67, p.rad(((0, '#E0704B'), (0.7, RED), (1, '#9E2B34')), c, c * 0.8, c * 0.7))
    return p
