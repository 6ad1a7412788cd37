"""Windows, pages and the paper pieces that lie on them."""
from controls import flower
from pic import *


def window(w=900, h=620, title=True):
    """Washi sheet in a lacquer frame; the titled one carries an indigo band with drifting mist."""
    m = 40
    p = Pic(w + 2 * m, h + 2 * m, 7, 1.5, m, (260, 210, 90) if title else (90, 90, 90))
    r = 34
    b = 13
    p.shadow(m, m, w, h, r, 34, 16, 0.5)
    p.path(cut(m, m + 8, w, h, r, p.r), '#0F090D')
    p.lacquer(m, m, w, h, r)
    x, y, W, H = m + b, m + b, w - 2 * b, h - 2 * b
    p.washi(x, y, W, H, r - b + 2)
    if title:
        T = 112
        p.clip(
            f'M{n(x)} {n(y + T)}V{n(y + 22)}C{n(x)} {n(y + 9)} {n(x + 9)} {n(y)} {n(x + 22)} {n(y)}H{n(x + W - 22)}C{n(x + W - 9)} {n(y)} {n(x + W)} {n(y + 9)} {n(x + W)} {n(y + 22)}V{n(y + T)}Z'
        )
        p.path(f'M{n(x)} {n(y)}h{n(W)}v{T}h{n(-W)}Z', p.lin(((0, '#16213C'), (0.55, INDIGO), (1, '#34527B')), 0, y, 0, y + T))
        p.mist(
            [
                (x - 40, x + 168, y + 24, 17),
                (x - 40, x + 112, y + 41, 15),
                (x + W - 190, x + W + 40, y + 68, 17),
                (x + W - 130, x + W + 40, y + 53, 15),
            ],
            '#4C6C97',
            0.75,
        )
        p.close()
        p.path(f'M{n(x)} {n(y + T)}h{n(W)}v5h{n(-W)}Z', p.lin(((0, '#B47A24'), (0.5, '#F3D58A'), (1, '#B47A24')), x, 0, x + W, 0))
        p.path(f'M{n(x)} {n(y + T + 5)}h{n(W)}v9h{n(-W)}Z', p.lin(((0, ('#7A5A34', 0.28)), (1, ('#7A5A34', 0))), 0, y + T + 5, 0, y + T + 14))
    i = 12
    top = 130 if title else i
    p.path(notched(x + i, y + top, W - 2 * i, H - top - i, 20), 'none', '#C9A873', 2, 0.8)
    return p


def crest(size=84):
    """Flower on the middle of a message box's upper edge."""
    p = Pic(size, size + 4, 3)
    c = size / 2
    p.disc(c, c + 4, c - 3, '#0B0710', op=0.5)
    p.disc(c, c, c - 3, p.lin(LACQUER, 0, 0, 20, size))
    p.disc(c, c, c - 5, 'none', p.lin(LEAFGOLD, 0, 0, 0, size), 3)
    flower(p, c, c, c * 0.66, RED, PALE)
    flower(p, c, c, c * 0.40, GOLD, WASHI)
    return p


def panel(w=1040, h=1400):
    """Ground of a full screen page: lacquer with a washi field, flush to the sides."""
    m = 24
    p = Pic(w + 2 * m, h + 2 * m, 9, 1, m, (70, 70, 70))
    r = 30
    p.shadow(m, m, w, h, r, 20, 10, 0.4)
    p.lacquer(m, m, w, h, r)
    p.washi(m + 10, m + 10, w - 20, h - 20, r - 8)
    p.path(notched(m + 22, m + 22, w - 44, h - 44, 22), 'none', '#C9A873', 2, 0.8)
    return p


def row(w=920, h=140, state='normal'):
    """One line of a list: a strip of paper with a darker well for its picture."""
    p = Pic(w + 12, h + 12, 5, 1.5, 6, (h + 30, 30, 30))
    x = y = 6
    paper, edge, well = {
        'normal': (((0, '#FFFDF6'), (1, '#F6EDDA')), '#D3BF98', '#EADCC0'),
        'selected': (((0, '#FFF6DC'), (1, '#F8E0A2')), GOLD, '#F0CE7E'),
        'done': (((0, '#E6DBC6'), (1, '#DCCFB6')), '#C3B391', '#CFC1A5'),
    }[state]
    p.path(cut(x + 1, y + 6, w, h, 18, p.r), '#B99F72', op=0.6)
    d = cut(x, y, w, h, 18, p.r)
    p.path(d, p.lin(paper, 0, y, 0, y + h), edge, 2 if state != 'selected' else 4)
    p.clip(d)
    p.path(f'M{x} {y}h{h}v{h}h-{h}Z', well, op=0.8)
    p.mist([(w - 150, w + 60, y + h - 44, 16), (w - 90, w + 60, y + h - 28, 14)], well, 0.7)
    p.close()
    p.path(f'M{x + h} {y + 10}v{h - 20}', 'none', edge, 2, 0.8)
    return p


def tab(on=True, w=236, h=84):
    """A slip of paper that stands behind the page; the chosen one comes forward."""
    p = Pic(w, h + 8, 3, keep=(40, *halves(h + 8)))
    y = 6 if on else 18
    d = f'M4 {h + 8}V{y + 22}C4 {y + 9} 13 {y} 26 {y}H{w - 26}C{w - 13} {y} {w - 4} {y + 9} {w - 4} {y + 22}V{h + 8}Z'
    if on:
        p.path(d, p.lin(((0, '#FFFBF1'), (1, WASHI)), 0, y, 0, h), '#C9A873', 2)
        p.path(f'M26 {y + 5}H{w - 26}', 'none', RED, 7)
    else:
        p.path(d, p.lin(((0, '#4A3438'), (1, '#2B1B20')), 0, y, 0, h), '#8C6A5C', 2)
    return p


def balloon(w=700, h=170, tail=0.5, lean=1):
    """Speech balloon: washi with a brush-like tail that points up to the speaker, leaning to the right (1) or the left (-1)."""
    m = 24
    top = 44
    p = Pic(w + 2 * m, h + 2 * m + top, 5, edge=m, keep=(80 if tail == 0.5 else 190, 80, 80))
    x = m
    y = m + top
    t = x + w * tail
    at = lambda across: n(t + lean * across)
    point = f'M{at(-34)} {y + 8}C{at(-12)} {y - 8} {at(6)} {y - 20} {at(14)} {y - 44}C{at(26)} {y - 24} {at(28)} {y - 8} {at(22)} {y + 8}Z'
    p.shadow(x, y, w, h, 44, 16, 9, 0.34)
    d = cut(x, y, w, h, 44, p.r)
    fill = p.lin(((0, '#FFFDF6'), (1, '#F1E6CF')), 0, y, 0, y + h)
    p.path(d, fill, '#3B2A30', 7)
    p.path(point, '#FFFDF6', '#3B2A30', 7)
    p.path(d, fill)
    p.path(point, '#FFFDF6')
    p.path(notched(x + 12, y + 12, w - 24, h - 24, 24), 'none', '#C9A873', 2, 0.8)
    return p


def tile(state='normal', size=184):
    """Paper tile for one thing among many: a stamp, an item, a card."""
    m = 10
    p = Pic(size + 2 * m, size + 2 * m, 3, 2, m, (50, 50, 50))
    y = m + (4 if state == 'pressed' else 0)
    paper, edge = {
        'normal': (((0, '#FFFDF6'), (1, '#F0E4CA')), '#C9A873'),
        'pressed': (((0, '#F0E4CA'), (1, '#E6D7B8')), '#B98455'),
        'selected': (((0, '#FFF6DC'), (1, '#F8E0A2')), GOLD),
        'disabled': (((0, '#C9BFAC'), (1, '#B9AD98')), '#A59884'),
    }[state]
    p.path(rrect(m, m + 5, size, size, 22), '#2A1A1E', op=0.55)
    p.path(rrect(m, y, size, size - 4, 22), p.lin(paper, 0, y, 0, y + size), edge, 2.6 if state != 'selected' else 5)
    p.path(notched(m + 9, y + 9, size - 18, size - 22, 14), 'none', edge, 1.8, 0.7)
    return p
