"""The card itself: palette, washi ground, gradients, lacquer frame and the SVG text."""
import functools
import itertools
import math
import random

from geometry import *

PALETTE = dict(
    sumi='#231A1F', washi='#F6EFDF', shade='#E6D9BF', verm='#C8402B', crim='#9E2B34', gold='#E0A52C', pgold='#F3D58A',
    pine='#2F5B47', leaf='#6B9440', moss='#A7B55A', indigo='#22395B', slate='#5C7FA3', wist='#8873AE', sakura='#F2BFC6',
    plum='#D9748A', wood='#7A4A2B', woodl='#B98455', night='#14192B')

SHEET = 'M6 6H324V534H6Z'
CARD = 'M18 0H312A18 18 0 0 1 330 18V522A18 18 0 0 1 312 540H18A18 18 0 0 1 0 522V18A18 18 0 0 1 18 0Z'
WINDOW = (
    'M21.5 12.4C80 11.6 150 12.7 215 11.8C250 11.5 285 12.6 308 12C314.5 12 318 15.5 317.9 22C318.4 120 317.3 230 318.1 330'
    'C318.5 400 317.5 470 318 518C318 524.8 314.6 528 308 527.8C230 528.6 150 527.2 90 528.1C60 528.4 40 527.4 22 528'
    'C15.4 528 12 524.6 12.1 518C11.4 420 12.7 320 11.9 220C11.5 150 12.6 80 12 22C12 15.6 15.2 12.3 21.5 12.4Z')
RIM = 'M18 1H312A17 17 0 0 1 329 18V522A17 17 0 0 1 312 539H18A17 17 0 0 1 1 522V18A17 17 0 0 1 18 1Z'
GOLD_LINE = 'M19 6.4H311Q323.6 6.4 323.6 19V521Q323.6 533.6 311 533.6H19Q6.4 533.6 6.4 521V19Q6.4 6.4 19 6.4Z'


def colour(c):
    """a colour by its palette name, or as it stands"""
    return PALETTE.get(c, c)


def mix(a, b, t):
    """the colour at t between two others"""
    channels = lambda c: [int(colour(c)[i:i + 2], 16) for i in (1, 3, 5)]
    return '#%02X%02X%02X' % tuple(round(x + (y - x) * t) for x, y in zip(channels(a), channels(b)))


def grouped(name):
    """puts what a function draws into a named group"""
    def wrap(draw):
        @functools.wraps(draw)
        def drawn(c, *args, **options):
            with c.tag(name):
                return draw(c, *args, **options)
        return drawn
    return wrap


class Group:
    """an open <g>; closes at the end of its with block"""

    def __init__(self, card, attributes):
        self.card = card
        card.shapes.append('<g%s>' % (attributes and ' ' + attributes))

    def __enter__(self):
        return self.card

    def __exit__(self, *error):
        self.card.shapes.append('</g>')


class Card:
    """collects shapes from back to front; r is the card's own randomness, the hand that never cuts twice alike"""

    def __init__(self, seed, bright=False):
        self.shapes = []
        self.defs = []
        self.names = {}
        self.r = random.Random(seed)
        self.bright = bright

    def path(self, d, fill='none', stroke=None, sw=None, op=None):
        if isinstance(d, list):
            d = ''.join(d)
        a = 'fill="%s"' % colour(fill)
        if stroke:
            a += ' stroke="%s" stroke-width="%s"' % (colour(stroke), f(sw or 1))
        if op is not None:
            a += ' opacity="%s"' % ('%.2f' % op).rstrip('0').rstrip('.')
        self.shapes.append((a, compact(d)))

    def group(self, paths, fill, stroke=None, sw=None):
        """several shapes of one colour that overlap"""
        for d in paths:
            self.path(d, fill, stroke, sw)

    def circle(self, c, r, fill, stroke=None, sw=None, op=None, wob=0):
        if wob:
            n = 20
            pts = [pol(c, r * (1 + self.r.uniform(-wob, wob)), i * 360 / n + self.r.uniform(-1, 1)) for i in range(n)]
            self.path(smooth(pts, k=.1745), fill, stroke, sw, op)
        else:
            half = 'a%s %s 0 1 0 ' % (f(r), f(r))
            self.path('M' + pt((c[0] - r, c[1])) + half + f(2 * r) + ' 0' + half + f(-2 * r) + ' 0Z', fill, stroke, sw, op)

    def tag(self, name):
        """a group with the next free number of that name"""
        self.names[name] = self.names.get(name, 0) + 1
        return Group(self, 'id="%s-%d"' % (name, self.names[name]))

    def turned(self, degrees, centre):
        return Group(self, 'transform="rotate(%s %s)"' % (f(degrees), pt(centre)))

    def moved(self, to, degrees=0, scale=1, flip=False):
        """a group whose origin lies at a point"""
        return Group(self, 'transform="translate(%s) rotate(%s) scale(%.3f %.3f)"' % (pt(to), f(degrees), -scale if flip else scale, scale))

    def clipped(self, d):
        self.defs.append('<clipPath id="c%d"><path d="%s"/></clipPath>' % (len(self.defs), d))
        return Group(self, 'clip-path="url(#c%d)"' % (len(self.defs) - 1))

    def lin(self, stops, x1=0, y1=0, x2=0, y2=540):
        """a linear gradient; a stop is (offset, colour) or (offset, (colour, opacity))"""
        return self._gradient('linear', stops, x1=x1, y1=y1, x2=x2, y2=y2)

    def rad(self, stops, c, r):
        return self._gradient('radial', stops, cx=c[0], cy=c[1], r=r)

    def _gradient(self, kind, stops, **where):
        name = 'g%d' % len(self.defs)
        a = ''.join(' %s="%s"' % (k, f(v)) for k, v in where.items())
        marks = ''
        for offset, c in stops:
            c, opacity = c if isinstance(c, tuple) else (c, 1)
            marks += '<stop offset="%s" stop-color="%s"%s/>' % (offset, colour(c), '' if opacity == 1 else ' stop-opacity="%s"' % opacity)
        self.defs.append('<%sGradient id="%s" gradientUnits="userSpaceOnUse"%s>%s</%sGradient>' % (kind, name, a, marks, kind))
        return 'url(#%s)' % name

    def ground(self, top, h):
        """washi with its fibres, and the month's colour fading down from the top edge"""
        self.path(SHEET, 'washi')
        self.path('M6 6H324V%dH6Z' % (12 + h), self.lin([(0, top), (.25, (top, .75)), (1, (top, 0))], 0, 12, 0, 12 + h))
        r = random.Random(99)
        d = ''
        for _ in range(26):
            x, y = r.uniform(15, 315), r.uniform(15, 525)
            a = r.uniform(0, 6.28)
            length = r.uniform(10, 34)
            bend = r.uniform(-8, 8)
            dx, dy = math.cos(a) * length, math.sin(a) * length
            d += 'M%sq%s %s' % (pt((x, y)), pt((dx / 2 - dy / length * bend, dy / 2 + dx / length * bend)), pt((dx, dy)))
        self.path(d, 'none', '#CDBB95', .7, .5)

    def sky(self, stops, y2=540):
        """the full sky of a bright card"""
        self.path(SHEET, self.lin(stops, 0, 12, 0, y2))

    def grain(self, col, op=.16, step=13):
        """wood grain of the printing block"""
        r = random.Random(7)
        d = ''
        y = 14
        while y < 526:
            d += smooth([(x, y + 2.2 * math.sin(x / 47 + y / 31) + r.uniform(-.8, .8)) for x in range(0, 331, 33)], False)
            y += step * r.uniform(.6, 1.35)
        self.path(d, 'none', col, 1.1, op)

    @property
    def parts(self):
        """what was drawn, as SVG elements; neighbours that look alike share one group"""
        out = ['<g stroke-linejoin="round" stroke-linecap="round">']
        for attributes, run in itertools.groupby(self.shapes, lambda shape: shape[0] if isinstance(shape, tuple) else None):
            if attributes is None:
                out += run
                continue
            paths = [d for _, d in run]
            if len(paths) == 1 or 'opacity' in attributes:
                out += ['<path %s d="%s"/>' % (attributes, d) for d in paths]
            else:
                out.append('<g %s>%s</g>' % (attributes, ''.join('<path d="%s"/>' % d for d in paths)))
        return out + ['</g>']

    def svg(self):
        lacquer = self.lin([(0, '#43272A'), (.35, '#2C1B1F'), (1, '#1D1418')], 0, 0, 330, 540)
        rim = self.lin([(0, '#8C6259'), (.4, '#553539'), (1, '#33222A')], 0, 0, 200, 540)
        frame = [
            '<path d="M-1 -1H331V541H-1Z%s" fill="%s" fill-rule="evenodd"/>' % (WINDOW, lacquer),
            '<path d="%s" fill="none" stroke="%s" stroke-width="2"/>' % (RIM, rim)]
        if self.bright:
            frame.append('<path d="%s" fill="none" stroke="%s" stroke-width="1.8"/>' % (GOLD_LINE, colour('gold')))
        return '\n'.join([
            '<svg xmlns="http://www.w3.org/2000/svg" width="338" height="548" viewBox="-4 -4 338 548" data-scale="1.5" data-edge="4">',
            '<defs><clipPath id="card"><path d="%s"/></clipPath>%s</defs>' % (CARD, ''.join(self.defs)),
            '<g clip-path="url(#card)">', *self.parts, '<g id="frame">', *frame, '</g>', '</g>', '</svg>', ''])
