"""The bells of the shrine: small ones that hold prizes, the same close by, and the great one. Ears on a bell say that a girl is inside.

All are drawn with a radius of 100 round 0, 0.
"""
from controls import flower
from pic import *

# clay, silver, gold, gold with flowers, red lacquer: light, body, shade and line
TONES = {
    1: ('#F3D2B0', '#B98455', '#6E4426', '#3A1E12'),
    2: ('#FFFFFF', '#BCC6D2', '#6A7688', '#2C3040'),
    3: ('#FFF3C4', '#E9B640', '#9A6420', '#3A1E12'),
    4: ('#FFF8DC', '#F2C64A', '#B5572A', '#3A1E12'),
    5: ('#F6A88A', '#C8402B', '#6F1A22', '#3A1E12'),
}
EYE, SLIT = '#B5702A', '#240E10'


def ears(p, w=5.5):
    """Fox ears, before the bell is drawn over their roots."""
    for s in (-1, 1):
        p.path(smooth([(s * 28, -82, 'c'), (s * 50, -130), (s * 90, -162, 'c'), (s * 105, -102), (s * 90, -34, 'c')]), '#FFFDF6', '#3A1E12', w)
        p.path(smooth([(s * 48, -87, 'c'), (s * 63, -117), (s * 85, -139, 'c'), (s * 92, -100), (s * 83, -61, 'c')]), '#E9826E')
        p.path(''.join(f'M{n(s * (50 + k * 10))} {-92 - k * 3}l{s * 5} -16' for k in range(3)), 'none', '#FFFDF6', w * 0.5)


def ball(p, tone, w, flowers):
    """Ring and body."""
    light, body, shade, line = TONES[tone]
    p.disc(0, -103, 17, 'none', line, w * 2.6)
    p.disc(0, -103, 17, 'none', body, w * 1.1)
    p.disc(0, 0, 100, p.rad(((0, light), (0.5, body), (1, shade)), -32, -38, 150), line, w)
    if flowers:
        p.clip(circle(0, 0, 97))
        for k in range(5):
            x, y = pol((0, 0), 56, k * 72 - 90)
            flower(p, x, y - 2, 24, '#C8402B' if tone == 4 else '#F2C64A', '#FFF3C4', 5)
        p.close()


def shine(p):
    p.path(brush([(-66, -30), (-52, -58), (-22, -74)], [3, 13, 3], ends='pp'), '#FFFFFF', op=0.85)


def small(p, tone):
    """With its seam and its slit."""
    light, *_, line = TONES[tone]
    ball(p, tone, 5.5, tone > 3)
    p.path('M-100 2Q0 34 100 2', 'none', line, 13)
    p.path('M-97 0Q0 31 97 0', 'none', light, 4, 0.9)
    p.path('M-46 58Q0 70 46 58', 'none', line, 10)
    for s in (-1, 1):
        p.disc(s * 48, 57.5, 10, line)
    shine(p)


def band(p, y, bend, high, w):
    """Red ribbon with flowers round the body, seen from below if it bends down."""
    edge = lambda at: f'M-110 {n(at)}Q0 {n(at + bend)} 110 {n(at)}'
    p.path(f'{edge(y)}L110 {n(y - high)}Q0 {n(y - high + bend)} -110 {n(y - high)}Z', '#B5301F')
    for at in (y, y - high):
        p.path(edge(at), 'none', '#3A1E12', w * 2.6)
        p.path(edge(at), 'none', '#FBE6AE', w)
    for i in range(-3, 4):
        u = i / 3.4
        flower(p, u * 98, y - high / 2 + bend * 0.5 * (1 - u * u), high * 0.48 * math.sqrt(max(0.1, 1 - u * u * 0.8)), GOLD, '#FFF8DC')


def near(p, tone):
    """The bell whose turn it is, close by, still shut."""
    light, body, *_ = TONES[tone]
    ball(p, tone, 3, tone > 3)
    p.clip(circle(0, 0, 98.5))
    if tone < 4:
        band(p, -30, 34, 16, 2.2)
    p.path('M-98 30C-60 102 60 102 98 30L100 100H-100Z', '#5A1E14', op=0.22)
    p.path('M-44 50Q0 62 44 50', 'none', light, 12)
    p.path('M-44 49Q0 61 44 49', 'none', SLIT, 8)
    for s in (-1, 1):
        p.disc(s * 46, 49.5, 9, SLIT, body, 2)
    p.close()
    shine(p)


def opened(p):
    """Its slit, wide open: it lies over the shut one."""
    d = smooth([(-66, 30, 'c'), (-34, 22), (0, 20), (34, 22), (66, 30, 'c'), (40, 62), (0, 71), (-40, 62)])
    p.path(d, '#FFF3C4', '#FFF3C4', 9, 0.8)
    p.path(d, p.lin(((0, '#1A0A10'), (1, '#5A2418')), 0, 20, 0, 71), '#3A1E12', 3)


def eyes(p, shut=False):
    """Whoever looks out of the slit."""
    for x in (-25, 25):
        if shut:
            p.path(f'M{x - 13} 41Q{x} 52 {x + 13} 41', 'none', '#FBE6AE', 4)
            continue
        p.disc(x, 44, 15, '#FFFDF6')
        p.disc(x, 44, 11.8, EYE, INK, 1.6)
        p.disc(x, 44, 6.2, INK)
        p.disc(x - 4.5, 39, 4.2, '#FFFFFF')
        p.disc(x + 5, 49, 2, '#FFFFFF')


def great(p):
    """The bell of the shrine, seen from below."""
    p.disc(0, -103, 17, 'none', '#3A1E12', 17)
    p.disc(0, -103, 17, 'none', p.lin(((0, '#F7D070'), (1, '#9A6420')), 0, -124, 0, -88), 9)
    p.disc(0, 0, 100, p.rad(((0, '#FFF8DC'), (0.3, '#F7D070'), (0.68, '#DE9A2C'), (1, '#8A4A1A')), -30, -42, 155), '#3A1E12', 3)
    p.clip(circle(0, 0, 98.5))
    band(p, 2, 43, 18, 2.7)
    p.path('M-98 30C-60 102 60 102 98 30L100 100H-100Z', '#7A2A14', op=0.28)
    p.path('M-40 59Q0 70 40 59', 'none', '#FBD98C', 12.5)
    p.path('M-40 58Q0 69 40 58', 'none', SLIT, 8.5)
    for s in (-1, 1):
        p.disc(s * 42, 58.5, 9.5, SLIT, '#FBD98C', 2)
    shine(p)
    p.disc(-76, -12, 3.5, '#FFFFFF', op=0.8)
    p.close()


def picture(draw, *more, r, w, h, y, scale=2):
    """A bell of the given radius with its middle at half the width and y."""

    def make():
        p = Pic(w, h, 3, scale)
        p.open(f'transform="translate({w / 2:g} {y}) scale({r / 100:g})"')
        draw(p, *more)
        p.close()
        return p

    return make


SMALL = dict(r=100, w=240, h=290, y=178)
NEAR = dict(r=318, w=700, h=880, y=540, scale=1)

PIECES = (
    {f'bell-{tone}': picture(small, tone, **SMALL) for tone in TONES}
    | {f'bell-near-{tone}': picture(near, tone, **NEAR) for tone in TONES}
    | {
        'bell-ears': picture(ears, **SMALL),
        'bell-near-ears': picture(ears, 3, **NEAR),
        'bell-near-open': picture(opened, **NEAR),
        'bell-near-eyes': picture(eyes, **NEAR),
        'bell-near-eyes-shut': picture(eyes, True, **NEAR),
        'bell-great': picture(great, r=292, w=620, h=700, y=390, scale=1),
    }
)
