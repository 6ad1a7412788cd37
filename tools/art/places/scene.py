"""What the places of the stories share: the sheet, perspective, light, and a few things that stand in several of them."""
import sys
from pathlib import Path

sys.path.append(str(Path(__file__).resolve().parents[1] / 'interface'))
from pic import *
from geometry import local
from landscape import crown

WIDTH, HEIGHT = 1080, 1920
BLEED = 60  # painted beyond both sides: a shaken or a wider stage shows no edge
LEFT, RIGHT = -BLEED, WIDTH + BLEED
RISE, RUN = 0.24, 0.26  # a step of the stair, in metres


def box(y0, y1, x0=LEFT, x1=RIGHT):
    return f'M{n(x0)} {n(y0)}H{n(x1)}V{n(y1)}H{n(x0)}Z'


def beyond(y0, y1, side):
    """What is only seen in a wide window, at the left (-1) or the right (1) of the game."""
    return box(y0, y1, *sorted((540 + side * 540, 540 + side * 2400)))


def poly(*corners):
    return 'M' + 'L'.join(f'{n(x)} {n(y)}' for x, y in corners) + 'Z'


def sheet(seed, sky, bottom=HEIGHT, grain=None, op=0.2):
    """An empty picture under its sky, with the grain of the printing block."""
    p = Pic(WIDTH, HEIGHT, seed, 1)
    p.path(box(0, HEIGHT), p.lin(sky, 0, 0, 0, bottom))
    if grain:
        p.grain(LEFT, 0, RIGHT - LEFT, bottom, grain, op, 26)
    return p


class Space:
    """One-point perspective: metres to the right, up and away from the eye become a place on the picture."""

    def __init__(self, x=540, horizon=900, eye=1.1, near=700):
        """eye: height above the floor; near: size of a metre at a distance of one."""
        self.x, self.horizon, self.eye, self.near = x, horizon, eye, near

    def at(self, x, y, z):
        k = self.near / z
        return self.x + x * k, self.horizon + (self.eye - y) * k

    def size(self, z):
        """How large a metre is there."""
        return self.near / z

    def face(self, *corners):
        return poly(*(self.at(*c) for c in corners))

    def floor(self, x0, x1, z0, z1, y=0):
        return self.face((x0, y, z0), (x1, y, z0), (x1, y, z1), (x0, y, z1))

    def front(self, x0, x1, y0, y1, z):
        return self.face((x0, y0, z), (x1, y0, z), (x1, y1, z), (x0, y1, z))

    def side(self, x, y0, y1, z0, z1):
        return self.face((x, y0, z0), (x, y1, z0), (x, y1, z1), (x, y0, z1))


def flight(s, first, half, count):
    """The risers of a stair that begins at a distance, from the top down: number, upper left and lower right corner."""
    for i in range(count - 1, -1, -1):
        z = first + i * RUN
        yield i, s.at(-half, (i + 1) * RISE, z), s.at(half, i * RISE, z)


def glow(p, x, y, r, colour, op=0.6, flat=1):
    """Light round a lamp, or its pool on the floor if flat."""
    p.open(f'transform="translate({n(x)} {n(y)}) scale(1 {flat})"')
    p.disc(0, 0, r, p.rad(((0, (colour, op)), (0.35, (colour, op * 0.45)), (1, (colour, 0))), 0, 0, r))
    p.close()


def shade(p, colour, top, bottom, until=0.16, since=0.7):
    """The printer's wiped dark at the upper and the lower edge."""
    p.path(box(0, HEIGHT), p.lin(((0, (colour, top)), (until, (colour, 0)), (since, (colour, 0)), (1, (colour, bottom))), 0, 0, 0, HEIGHT))


def ridge(p, y, rise, tone, waves=5, foot=1400):
    """Hills from edge to edge, and all below them."""
    tops = [(LEFT - 20 + i * (RIGHT - LEFT + 40) / waves, y - rise * (i % 2 + p.r.uniform(-0.25, 0.25))) for i in range(waves + 1)]
    p.path(smooth([(*tops[0], 'c'), *tops[1:-1], (*tops[-1], 'c'), (RIGHT + 20, foot, 'c'), (LEFT - 20, foot, 'c')]), tone)


def wood(p, y, r, *tones, edge='#2A1E4A'):
    """Round trees side by side, from edge to edge."""
    for i in range(round((RIGHT - LEFT) / r / 1.3) + 1):
        tone = tones[i % len(tones)]
        with p.further(1300, 10):
            crown(p, LEFT + i * r * 1.3, y + p.r.uniform(-0.16, 0.16) * r, r * p.r.uniform(0.8, 1.24), tone, mix(tone, '#FFF6DC', 0.24),
                mix(tone, edge, 0.4))


def mound(p, x, y, w, tones, line):
    """What has heaped up round a foot."""
    p.path(smooth([(x - w, y, 'c'), (x - w * 0.72, y - w * 0.17), (x - w * 0.2, y - w * 0.32), (x + w * 0.4, y - w * 0.27), (x + w * 0.84, y - w * 0.1),
        (x + w, y + w * 0.04, 'c'), (x + w * 0.4, y + w * 0.1), (x - w * 0.4, y + w * 0.08)]),
        p.lin(((0, tones[0]), (1, tones[1])), 0, y - w * 0.32, 0, y), line, 3)


def blot(p, x, y, w, flat):
    """Something round that nobody has drawn with care."""
    return smooth([(x + w * math.cos(a), y + w * flat * math.sin(a) * p.r.uniform(0.8, 1.2)) for a in (0, 0.8, 1.6, 2.5, 3.3, 4.1, 5, 5.7)])


def boards(p, y, tones, ink):
    """A wooden floor that runs away from the eye."""
    p.path(box(y, HEIGHT), p.lin(tones, 0, y, 0, HEIGHT))
    p.path(''.join(f'M{n(540 + i * 96)} {y}L{n(540 + i * 230)} {HEIGHT}' for i in range(-24, 25)), 'none', ink, 4, 0.4)


def ripples(p, count, top, bottom, tone, op=0.4, horizon=700):
    """Short strokes that lie on water or on the ground, longer towards the eye."""
    strokes = ''
    for _ in range(count):
        x, y = p.r.uniform(LEFT, RIGHT), p.r.uniform(top, bottom)
        w = p.r.uniform(40, 110) * (y - horizon) / 420
        strokes += brush([(x, y), (x + w / 2, y - 4), (x + w, y)], [0.6, 4, 0.6], ends='pp')
    p.path(strokes, tone, op=op)


def petals(p, count, top, bottom, size, tones, flat=1):
    """Falling, or lying on the ground if flat is small; then they grow towards the eye."""
    for tone in tones:
        d = ''
        for _ in range(count // len(tones)):
            y = p.r.uniform(top, bottom)
            k = size * p.r.uniform(0.7, 1.3) * (1 if flat == 1 else 0.35 + (y - top) / (bottom - top))
            q = local((p.r.uniform(LEFT, RIGHT), y), p.r.uniform(0, 360), k, k * 0.6)
            d += smooth([(a, y + (b - y) * flat, *cut) for (a, b), *cut in ((q(-0.5, 0), 'c'), (q(0, -0.6),), (q(0.5, -0.2), 'c'), (q(0.36, 0), 'c'),
                (q(0.5, 0.2), 'c'), (q(0, 0.6),))])
        p.path(d, tone)


# Three leaves that touch.
TUFT = ((-1, 0.36, 'c'), (-0.9, -0.16), (-0.44, -0.3), (-0.3, -0.12, 'c'), (-0.2, -0.62), (0.24, -0.62), (0.34, -0.12, 'c'), (0.62, -0.3), (1, -0.06),
    (1, 0.36, 'c'), (0.5, 0.16), (0, 0.3), (-0.5, 0.16))


def cushion(p, x, y, r, tone, line=None, lit=None, wave=0.08, squash=1, w=2.4):
    """A round crown of leaves or blossom: a waved edge, a darker underside, and tufts that catch the light."""

    def rim(dx, dy, k, turns=24):
        ring = (pol((0, 0), k * (1 if i % 2 else 1 - wave) * p.r.uniform(0.97, 1.03), i * 360 / turns) for i in range(turns))
        return smooth([(x + dx + a, y + (dy + b) * squash) for a, b in ring])

    p.path(rim(0, 0, r), mix(tone, '#1E2E44', 0.2 if line else 0.07), line, w)
    p.path(rim(-r * 0.05, -r * 0.08, r * 0.89), tone)
    if lit:
        tufts = ''
        for _ in range(int(9 + r / 9)):
            a, b = pol((-r * 0.12, -r * 0.14), r * 0.68 * p.r.random() ** 0.5, p.r.uniform(0, 360))
            k = r * p.r.uniform(0.1, 0.17)
            q = lambda u, v, *cut: (x + a + u * k, y + (b + v * k) * squash, *cut)
            tufts += smooth([q(*c) for c in TUFT])
        p.path(tufts, lit)


def fir(p, x, y, h, w, tone):
    """A cedar against the sky, far away."""
    side = lambda s: [q for i in range(1, 7) for q in ((x + s * w * i / 6 * 0.62, y - h + h * i / 6, 'c'),
        (x + s * w * i / 6 * 0.4, y - h + h * i / 6 - 14, 'c'))]
    p.path(smooth([(x, y - h, 'c'), *side(1), (x + w * 0.4, y + 500, 'c'), (x - w * 0.4, y + 500, 'c'), *side(-1)[::-1]]), tone)


def post_lantern(p, x, y, m, lit=True):
    """One of the red lanterns along the stair; its foot at x, y, m the size of a metre there."""
    red, dark = ('#D2452C', '#4A141C') if lit else ('#C8402B', '#5A1A1C')
    q = lambda *c: poly(*((x + a * m, y - b * m) for a, b in c))
    edge = max(1.2, m * 0.012)
    p.path(q((-0.045, 0), (0.045, 0), (0.045, 1.1), (-0.045, 1.1)), p.lin(((0, '#E0603C'), (0.5, red), (1, '#8F2328')), x - 0.045 * m, 0,
        x + 0.045 * m, 0), dark, edge)
    p.path(q((-0.17, 1.06), (0.17, 1.06), (0.2, 1.14), (-0.2, 1.14)), red, dark, edge)
    paper = ((0, '#FFE9B4'), (0.55, '#FFFBEA'), (1, '#F9CF7E')) if lit else ((0, '#FFFDF6'), (1, '#E6D9BF'))
    p.path(q((-0.16, 1.14), (0.16, 1.14), (0.19, 1.56), (-0.19, 1.56)), p.lin(paper, 0, y - 1.56 * m, 0, y - 1.14 * m), dark, edge)
    bars = ''.join(f'M{n(x + k * 0.16 * m)} {n(y - 1.14 * m)}L{n(x + k * 0.19 * m)} {n(y - 1.56 * m)}' for k in (-0.34, 0.34))
    p.path(bars + f'M{n(x - 0.175 * m)} {n(y - 1.35 * m)}h{n(0.35 * m)}', 'none', red, max(1, m * 0.016))
    p.path(smooth([(x + a * m, y - b * m, *c) for a, b, *c in ((-0.33, 1.55, 'c'), (-0.16, 1.66), (0, 1.8, 'c'), (0.16, 1.66), (0.33, 1.55, 'c'))]),
        '#2E3A3A' if not lit else '#2A2030', dark, edge)
    p.path(q((-0.33, 1.53), (0.33, 1.53), (0.33, 1.57), (-0.33, 1.57)), red, dark, edge * 0.7)
