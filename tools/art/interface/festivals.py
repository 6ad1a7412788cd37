"""What hangs and stands at the festivals and in the practice hall."""
from controls import flower
from labels import write
from pic import *
from stalls import CLOTHS


def lantern(dye='red', w=124, h=126):
    """Paper lantern that leads to another place; its word stands on the cloth at its foot."""
    m = 8
    p = Pic(w + 2 * m, h + 2 * m + 6, 5, edge=m)
    x, y = m, m
    tone, _, _, line = CLOTHS[dye]
    q = [(24, 0, 'c'), (w - 24, 0, 'c'), (w, h * 0.3), (w, h * 0.7), (w - 24, h, 'c'), (24, h, 'c'), (0, h * 0.7), (0, h * 0.3)]
    d = smooth([(x + a, y + b, *corner) for a, b, *corner in q])
    p.path(d, '#0B0710', op=0.4, more=' transform="translate(0 9)"')
    p.path(d, p.rad(((0, '#FFFDF2'), (0.6, '#FFF0CC'), (1, '#F6C878')), x + w / 2, y + h * 0.4, w * 0.7))
    p.clip(d)
    p.path(''.join(f'M{x} {n(y + i * h / 7)}h{w}' for i in range(1, 5)), 'none', '#B5753F', 1.8, 0.4)
    p.path(f'M{x} {y + h - 40}h{w}v40h-{w}Z', tone)
    p.path(f'M{x} {y + h - 40}h{w}', 'none', line, 2.4, 0.6)
    p.close()
    p.path(d, 'none', '#2A120E', 4)
    for at in (y - 7, y + h - 5):
        p.path(rrect(x + 26, at, w - 52, 12, 4), '#2C1B1F', '#140A0E', 2)
    return p


def pipe(w=1032, h=72):
    """Pipe full of rain: how much is left of the great one's tears."""
    p = Pic(w, h + 8, 4, keep=(50, *halves(h + 8)))
    p.path(rrect(0, 8, w, h, h / 2), '#0B0710', op=0.5)
    p.path(rrect(1, 1, w - 2, h - 2, h / 2), p.lin(((0, '#0E1628'), (1, '#2A3A5A')), 0, 0, 0, h), '#0B0F1C', 4)
    p.path(rrect(5, 5, w - 10, h - 10, h / 2 - 5), 'none', GOLD, 2.4, 0.9)
    return p


RAIN = {'high': ('#BFE6F2', '#5C9FCB', '#2A5F96'), 'middle': ('#D8D0F0', '#9A86C8', '#5A4A90'), 'low': ('#FFF3C4', '#F2B860', '#D9743A')}


def rain(tone, w=1012, h=52):
    """Slides to the left in the pipe; its end splashes."""
    p = Pic(w + 16, h, 3, keep=(40, *halves(h)))
    light, body, shade = RAIN[tone]
    p.path(f'M0 0H{w}q16 4 8 10t6 10t-10 9t8 10t-12 13H0Z', p.lin(((0, light), (0.4, body), (1, shade)), 0, 0, 0, h))
    p.path(f'M12 8H{w - 14}', 'none', '#FFFFFF', 5, 0.6)
    return p


def star(kind, size=150):
    """Mark of a run, as in wrestling: white for a win, black for a defeat; an empty hole waits for one."""
    p = Pic(size, size + 8, 4)
    c = size / 2
    r = c - 8
    if kind == 'open':
        p.disc(c, c, r - 3, p.lin(((0, '#3A2418'), (1, '#5E3E28')), 0, 8, 0, size), '#2A1810', 4)
        p.disc(c, c, r - 12, 'none', '#C78F55', 3, 0.8)
        return p
    p.disc(c, c + 8, r, '#1A0E0A', op=0.6)
    if kind == 'win':
        p.disc(c, c, r, p.lin(((0, '#FFFFFF'), (1, '#EADBBB')), 0, 8, 0, size), '#2C1B1F', 5)
        p.disc(c, c, r - 11, 'none', RED, 5)
        flower(p, c, c, r * 0.5, RED, '#FFF3C4')
    else:
        p.disc(c, c, r, p.lin(((0, '#4A4450'), (1, '#17121C')), 0, 8, 0, size), '#0B0710', 5)
        p.disc(c, c, r - 11, 'none', '#8A8296', 3, 0.8)
        p.path(brush([(c - r * 0.5, c - r * 0.3), (c - r * 0.3, c - r * 0.56), (c, c - r * 0.66)], [2, 9, 2], ends='pp'), '#FFFFFF', op=0.5)
    return p


def run_board(w=1032, h=268):
    """Board in the practice hall on which the marks of a run hang."""
    m = 14
    p = Pic(w + 2 * m, h + 2 * m, 8, 1.5, m, (70, 70, 70))
    x = y = m
    p.path(rrect(x, y + 12, w, h, 14), '#0B0710', op=0.45)
    p.path(cut(x, y + 9, w, h, 14, p.r), '#5A3420')
    p.path(cut(x, y, w, h, 14, p.r), p.lin(((0, '#C08A58'), (1, '#8A5634')), 0, y, 0, y + h))
    p.clip(rrect(x, y, w, h, 14))
    p.grain(x, y, w, h, '#4A2816', 0.4, 19)
    p.close()
    p.path(rrect(x + 2, y + 2, w - 4, h - 4, 13), 'none', '#3A2014', 4)
    p.path(rrect(x + 10, y + 10, w - 20, h - 20, 8), 'none', '#E9C48E', 2.4, 0.7)
    for u in (x + 26, x + w - 26):
        for v in (y + 26, y + h - 26):
            p.disc(u, v, 8, GOLD, '#3A2014', 3)
    return p


def name_plate(p, x, y, letter, present=True, w=72, h=236):
    """Wooden plate on the wall of the practice hall with the sign of a girl."""
    p.path(rrect(x, y + 6, w, h, 4), '#2A140E', op=0.5)
    p.path(
        cut(x, y, w, h, 4, p.r),
        p.lin(((0, '#F9E9C4'), (1, '#E3C08A')) if present else ((0, '#C9A878'), (1, '#A88454')), 0, y, 0, y + h),
        '#4A2C1C',
        3,
    )
    p.clip(rrect(x, y, w, h, 4))
    p.grain(x, y, w, h, '#9A6A3A', 0.3, 18)
    p.close()
    write(p, 'serif', letter, x + w / 2, y + 84, 52, INK)


PIECES = (
    {f'lantern-{dye}': lambda dye=dye: lantern(dye) for dye in ('red', 'blue', 'plum')}
    | {f'rain-{tone}': lambda tone=tone: rain(tone) for tone in RAIN}
    | {f'star-{kind}': lambda kind=kind: star(kind) for kind in ('win', 'loss', 'open')}
    | {'rain-pipe': pipe, 'run-board': run_board}
)
