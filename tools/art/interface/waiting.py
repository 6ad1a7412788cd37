"""The room in which an opponent is awaited."""
from controls import flower
from pic import *


def shoji_paper(w=540, h=1160):
    """Paper of a sliding door, lit from behind; shadows pass between it and its frame."""
    p = Pic(w, h, 5, 1)
    p.path(f'M0 0H{w}V{h}H0Z', p.lin(((0, '#E9B872'), (0.35, '#F8DDA4'), (0.72, '#FCEBC2'), (1, '#EDB871')), 0, 0, 0, h))
    p.fibres(10, 10, w - 20, h - 20, '#C98E4A', 0.35, 4200)
    return p


def shoji_frame(w=540, h=1160, board=200, cols=3, rows=6):
    """Frame and bars of a sliding door, with a painted board at its foot."""
    p = Pic(w, h, 6, 1)
    f = 24
    W, H = w - 2 * f, h - 2 * f - board
    bars = ''
    for i in range(1, cols):
        bars += f'M{n(f + i * W / cols)} {f}v{n(H)}'
    for i in range(1, rows):
        bars += f'M{f} {n(f + i * H / rows)}h{n(W)}'
    p.path(bars, 'none', '#6E4426', 3, 0.5, ' transform="translate(5 6)"')
    p.path(bars, 'none', '#3A2226', 9)
    y = f + H
    p.path(f'M{f} {n(y)}h{n(W)}v{board}h-{n(W)}Z', p.lin(((0, '#6B3A28'), (1, '#3A1E1A')), 0, y, 0, h))
    p.clip(f'M{f} {n(y)}h{n(W)}v{board}h-{n(W)}Z')
    p.waves(f, y + 10, W, board, 44, 0.55)
    p.close()
    d = f'M0 0H{w}V{h}H0ZM{f} {f}V{n(y)}H{w - f}V{f}ZM{f} {n(y + 14)}V{h - f}H{w - f}V{n(y + 14)}Z'
    p.path(d, p.lin(((0, '#4A2C2F'), (1, '#241820')), 0, 0, w, h), more=' fill-rule="evenodd"')
    p.path(f'M2 0V{h}M{w - 2} 0V{h}', 'none', '#120A0E', 4)
    p.path(f'M{f - 3} {f - 3}H{w - f + 3}V{n(y + 3)}H{f - 3}Z', 'none', '#8C6259', 1.6, 0.6)
    return p


def pull(size=84):
    """Round pull let into a sliding door."""
    p = Pic(size, size, 3)
    c = size / 2
    p.disc(c, c, c - 3, p.lin(LEAFGOLD, 0, 0, 0, size), '#2C1B1F', 4)
    p.disc(c, c, c - 13, p.lin(((0, '#140C10'), (1, '#4A3438')), 0, 10, 0, size))
    flower(p, c, c, c - 20, '#8A5A18', '#B47A24')
    return p


def floor(w=1080, h=230):
    """Mats before the doors, running away to their middle."""
    p = Pic(w, h, 8, 1)
    c = w / 2
    p.path(f'M0 0H{w}V{h}H0Z', p.lin(((0, '#D2AC68'), (1, '#A8864F')), 0, 0, 0, h))
    p.path(''.join(f'M{n(c + i * 30)} 0L{n(c + i * 40)} {h}' for i in range(-20, 21)), 'none', '#5E4426', 1.6, 0.35)
    p.path(f'M{c - 12} 0h24l4 {h}h-32Z', '#2B2F3E')
    p.path(f'M0 0H{w}V60H0Z', p.lin(((0, ('#2A1410', 0.6)), (1, ('#2A1410', 0))), 0, 0, 0, 60))
    return p


def sign(is_lit):
    """One of the three flowers that light up in turn."""
    p = Pic(44, 44, 2)
    flower(p, 22, 22, 19, GOLD if is_lit else '#5A4348', PALE if is_lit else '#7A6054')
    return p


def steam(w=56, h=110):
    """A wisp that rises from hot tea."""
    p = Pic(w, h, 2)
    white = p.lin(((0, ('#FFF6E4', 0)), (0.45, ('#FFF6E4', 0.6)), (1, ('#FFF6E4', 0))), 0, 0, 0, h)
    p.path(f'M28 {h}C2 {h * .74} 46 {h * .52} 22 {h * .3}C14 {h * .2} 18 {h * .08} 30 0C28 {h * .1} 30 {h * .18} 38 {h * .3}C56 {h * .56} 18 {h * .74} 28 {h}Z', white)
    return p


def seat_cushion(w=400, dye=('#8F2328', '#C8402B', '#E58A65')):
    """Cushion on the mats, seen from the front."""
    h = w * 0.3
    p = Pic(w, h + 16, 4)
    c = w / 2
    a, b, l = dye
    at = lambda *q: smooth([(w * x, h * y, *cut) for x, y, *cut in q])
    for x, y, side in ((0.14, 0.14, -1), (0.86, 0.14, 1), (0.06, 0.74, -1), (0.94, 0.74, 1)):
        p.path(brush([(w * x, h * y), (w * (x + side * 0.02), h * (y + 0.02)), (w * (x + side * 0.035), h * (y + 0.17))], [5, 8, 12], ends='rc'), PALE, INK, 3.4)
    body = at((0.055, 0.70, 'c'), (0.09, 0.36), (0.14, 0.13, 'c'), (0.5, 0.04), (0.86, 0.13, 'c'), (0.91, 0.36), (0.945, 0.70, 'c'), (0.925, 0.93), (0.5, 1.03), (0.075, 0.93))
    p.path(body, '#0B0710', op=0.4, more=' transform="translate(0 11)"')
    p.path(body, a, INK, 5)
    p.path(at((0.075, 0.70, 'c'), (0.105, 0.37), (0.15, 0.17, 'c'), (0.5, 0.08), (0.85, 0.17, 'c'), (0.895, 0.37), (0.925, 0.70, 'c'), (0.5, 0.84)), p.lin(((0, l), (0.35, b), (1, mix(a, b, 0.6))), 0, 0, 0, h))
    for x, y in ((0.16, 0.20), (0.84, 0.20), (0.11, 0.68), (0.89, 0.68), (0.5, 0.13), (0.5, 0.78)):
        p.path(brush([(c, h * 0.44), (lerp((c, 0), (w * x, 0), 0.55)[0], h * (0.44 + (y - 0.44) * 0.5)), (w * x, h * y)], [5, 2.4, 0.6], ends='cp'), a, op=0.7)
    p.path(f'M{n(c - 15)} {n(h * 0.36)}L{n(c + 15)} {n(h * 0.52)}M{n(c + 15)} {n(h * 0.36)}L{n(c - 15)} {n(h * 0.52)}', 'none', PALE, 6)
    return p


def password_tag(w=470, h=560):
    """Wooden tag on a cord: the room's password is written on it."""
    m = 30
    top = 150
    p = Pic(w + 2 * m, h + top + 2 * m, 7, 1, m)
    x, y = m, m + top
    c = x + w / 2
    r = 26
    for s in (-1, 1):
        p.path(f'M{c} 0Q{c + s * 60} {top * .55} {c + s * 12} {y + 44}', 'none', '#3A0F16', 15)
        p.path(f'M{c} 0Q{c + s * 60} {top * .55} {c + s * 12} {y + 44}', 'none', '#D4502F', 9)
    d = f'M{x + 70} {y}H{x + w - 70}L{x + w} {y + 70}V{y + h - r}Q{x + w} {y + h} {x + w - r} {y + h}H{x + r}Q{x} {y + h} {x} {y + h - r}V{y + 70}Z'
    p.path(d, '#0B0710', op=0.4, more=' transform="translate(0 20)"')
    p.path(d, '#7A4E2C', more=' transform="translate(0 9)"')
    p.path(d, p.lin(((0, '#F6DFB2'), (0.5, '#E9C48E'), (1, '#CE9F64')), x, y, x + 80, y + h))
    p.clip(d)
    p.grain(x, y, w, h, '#9A6A3A', 0.38, 19)
    p.close()
    i = 16
    p.path(f'M{x + 74} {y + i}H{x + w - 74}L{x + w - i} {y + 76}V{y + h - i}H{x + i}V{y + 76}Z', 'none', '#8A5531', 3, 0.8)
    p.path(d, 'none', '#4A2C1C', 4)
    p.disc(c, y + 46, 17, '#3B2415')
    p.disc(c, y + 46, 22, 'none', GOLD, 5)
    for s in (-1, 1):
        p.path(f'M{c + s * 7} {y + 40}q{s * 2} 30 {s * 26} 54', 'none', '#3A0F16', 13)
        p.path(f'M{c + s * 7} {y + 40}q{s * 2} 30 {s * 26} 54', 'none', '#D4502F', 7)
    return p


PIECES = {
    'shoji-paper': shoji_paper,
    'shoji-frame': shoji_frame,
    'shoji-pull': pull,
    'waiting-floor': floor,
    'waiting-flower': lambda: sign(False),
    'waiting-flower-lit': lambda: sign(True),
    'waiting-steam': steam,
    'seat-own': seat_cushion,
    'seat-guest': lambda: seat_cushion(372, ('#16213C', '#2A4672', '#7C9FC2')),
    'tag-password': password_tag,
}
