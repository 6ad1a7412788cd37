"""A small SVG sheet with the materials of the interface: lacquer, washi, gold line, mist, soft shadow.

Only plain SVG 1.1 comes out: paths, gradients, clip paths, opacity.
"""
import contextlib
import math
import random
import re
import sys
from pathlib import Path

sys.path += [str(Path(__file__).resolve().parents[1] / folder) for folder in ('cards', 'figures')]
from card import PALETTE as P, Card, Group, mix
from geometry import add, blade, brush, f as n, lerp, ln, mul, needle, pol, sample, smooth, sub
from outlines import circle, cut, halves, notched, rrect

INK, WASHI, SHADE, RED, CRIM, GOLD, PALE = (P[k] for k in ('sumi', 'washi', 'shade', 'verm', 'crim', 'gold', 'pgold'))
PINE, LEAF, MOSS, INDIGO, SLATE, WIST, NIGHT = (P[k] for k in ('pine', 'leaf', 'moss', 'indigo', 'slate', 'wist', 'night'))
LACQUER = ((0, '#4A2C2F'), (0.3, '#2F1D22'), (1, '#1D1418'))
LEAFGOLD = ((0, '#F7E0A0'), (0.45, '#E0A52C'), (1, '#B47A24'))


class Pic:
    """A picture in the making. Its shapes lie on one another in the order of the calls."""

    count = 0

    def __init__(self, w, h, seed=1, scale=2, edge=0, keep=None):
        """scale: pixels packed per unit; edge: free edge for shadows; keep: unstretched borders (sides, upper and lower)."""
        self.w, self.h, self.defs, self.body, self.r = w, h, [], [], random.Random(seed)
        self.scale, self.edge, self.keep = scale, edge, keep
        self.centre, self.kinds = [], {}

    def ident(self, kind):
        Pic.count += 1
        return f'{kind}{Pic.count}'

    def stops(self, stops):
        out = ''
        for o, c in stops:
            c, a = c if isinstance(c, tuple) else (c, 1)
            out += f'<stop offset="{o}" stop-color="{P.get(c, c)}"' + (f' stop-opacity="{a}"' if a != 1 else '') + '/>'
        return out

    def lin(self, stops, x1, y1, x2, y2):
        i = self.ident('g')
        self.defs.append(
            f'<linearGradient id="{i}" gradientUnits="userSpaceOnUse" x1="{n(x1)}" y1="{n(y1)}" x2="{n(x2)}" y2="{n(y2)}">{self.stops(stops)}</linearGradient>'
        )
        return f'url(#{i})'

    def rad(self, stops, cx, cy, r, sx=1, sy=1):
        i = self.ident('g')
        t = f' gradientTransform="translate({n(cx)} {n(cy)}) scale({sx} {sy}) translate({n(-cx)} {n(-cy)})"' if (sx, sy) != (1, 1) else ''
        self.defs.append(
            f'<radialGradient id="{i}" gradientUnits="userSpaceOnUse" cx="{n(cx)}" cy="{n(cy)}" r="{n(r)}"{t}>{self.stops(stops)}</radialGradient>'
        )
        return f'url(#{i})'

    def raw(self, s):
        self.body.append(s)

    def path(self, d, fill='none', line=None, w=0, op=1, more=''):
        if isinstance(d, list):
            d = ''.join(d)
        s = f'<path d="{d}" fill="{P.get(fill, fill)}"'
        if line:
            s += f' stroke="{P.get(line, line)}" stroke-width="{n(w)}" stroke-linejoin="round" stroke-linecap="round"'
        if op != 1:
            s += f' opacity="{op}"'
        self.body.append(s + more + '/>')

    def disc(self, x, y, r, fill, line=None, w=0, op=1):
        self.path(circle(x, y, r), fill, line, w, op)

    @contextlib.contextmanager
    def grown(self, seed=1, at=''):
        """A group drawn with the plants of the cards: with p.grown(4) as c: plume(c, ...)"""
        card = Card(seed)
        yield card
        tag = self.ident('u')
        own = lambda text: re.sub(r'(\bid="|url\(#)', lambda m: f'{m[1]}{tag}-', text)
        self.defs += map(own, card.defs)
        self.open(at)
        self.body += map(own, card.parts)
        self.close()

    @contextlib.contextmanager
    def middle(self):
        """What is drawn within is there once, as it is, however far it reaches beyond the edges of a ground."""
        start = len(self.body)
        yield
        self.centre.append((start, len(self.body)))

    @contextlib.contextmanager
    def further(self, every=1140, loose=60, horizon=None):
        """What is drawn within is one of many: beside the game there are more, so far apart and each a little elsewhere.

        With a horizon it lies on a floor that runs up to there; then the distance is that at the picture's lower edge."""
        start = len(self.body)
        yield
        self.kinds[start] = len(self.body), every, loose, horizon

    def lower(self, y):
        """Puts all that is drawn so far further down."""
        self.body = [f'<g transform="translate(0 {y})">', *self.body, '</g>']
        self.centre = [(start + 1, end + 1) for start, end in self.centre]
        self.kinds = {start + 1: (end + 1, *how) for start, (end, *how) in self.kinds.items()}

    def open(self, at=''):
        self.body.append(f'<g{" " + at if at else ""}>')

    def close(self):
        self.body.append('</g>')

    def clip(self, d):
        i = self.ident('c')
        self.defs.append(f'<clipPath id="{i}"><path d="{d}"/></clipPath>')
        self.open(f'clip-path="url(#{i})"')

    def shadow(self, x, y, w, h, r, blur=18, dy=8, op=0.34, col='#0B0710'):
        """Soft shadow of a rounded box from a few flat layers."""
        k = 5 if blur < 12 else 9
        for i in range(k):
            e = blur * (1 - i / (k - 0.5)) ** 1.4
            self.path(rrect(x - e, y - e + dy, w + 2 * e, h + 2 * e, r + e), col, op=round(op * 1.5 * (i + 1) / (k * (k + 1) / 2), 3))

    def lacquer(self, x, y, w, h, r, rim=True, stops=LACQUER):
        self.path(cut(x, y, w, h, r, self.r), self.lin(stops, x, y, x + w * 0.25, y + h))
        if rim:
            self.path(
                rrect(x + 1.2, y + 1.2, w - 2.4, h - 2.4, r - 1),
                'none',
                self.lin(((0, ('#B98A7A', 0.9)), (0.35, ('#7A5450', 0.5)), (1, ('#3A2830', 0.3))), x, y, x, y + h),
                2,
            )

    def washi(self, x, y, w, h, r, fibres=True, lip=0):
        if lip:
            self.path(cut(x, y + lip, w, h, r, self.r), '#BFA57C')
        d = cut(x, y, w, h, r, self.r)
        self.path(d, self.lin(((0, '#FCF7EB'), (0.5, WASHI), (1, '#EEE3CB')), 0, y, 0, y + h))
        if fibres:
            self.fibres(x + r / 2, y + r / 2, w - r, h - r)

    def fibres(self, x, y, w, h, col='#CDBB95', op=0.45, per=5200):
        d = ''
        for _ in range(int(w * h / per)):
            px, py = x + self.r.uniform(0.02, 0.9) * w, y + self.r.uniform(0.02, 0.94) * h
            dx, dy, b = self.r.uniform(-26, 26), self.r.uniform(-14, 14), self.r.uniform(-9, 9)
            dx = max(x - px, min(x + w - px, dx))
            dy = max(y - py, min(y + h - py, dy))
            d += f'M{n(px)} {n(py)}q{n(dx / 2 + b)} {n(dy / 2 - b)} {n(dx)} {n(dy)}'
        self.path(d, 'none', col, 0.9, op)

    def grain(self, x, y, w, h, col, op=0.2, step=15):
        """Wood grain of the printing block."""
        d, yy = '', y + step / 2
        while yy < y + h:
            pts = [(x + w * i / 9, yy + 2.4 * math.sin(i * 0.9 + yy / 37) + self.r.uniform(-0.9, 0.9)) for i in range(10)]
            d += smooth(pts, False)
            yy += step * self.r.uniform(0.6, 1.4)
        self.path(d, 'none', col, 1.2, op)

    def waves(self, x, y, w, h, r=46, op=0.34):
        """Waves in gold powder on lacquer; they fade upwards."""
        front = [(-1, 0.5), (1, 0.5), (0, 1), (-2, 1), (2, 1)]  # the waves before this one
        arcs = []
        for k in (0.97, 0.70, 0.43):
            seen = [
                t
                for t in range(180, 361, 3)
                if all(math.hypot(k * math.cos(math.radians(t)) - u, k * math.sin(math.radians(t)) - v) >= 0.985 for u, v in front)
            ]
            if seen:
                arcs.append((k, *(tuple(k * f(math.radians(t)) for f in (math.cos, math.sin)) for t in (seen[0], seen[-1]))))
        d, row, yy = '', 0, y + h + r
        while yy > y:
            for i in range(-1, int(w / (2 * r)) + 2):
                cx = x + (i * 2 + row % 2) * r
                for k, p, q in arcs:
                    d += f'M{n(cx + r * p[0])} {n(yy + r * p[1])}A{n(r * k)} {n(r * k)} 0 0 1 {n(cx + r * q[0])} {n(yy + r * q[1])}'
            yy -= r * 0.5
            row += 1
        self.clip(f'M{n(x)} {n(y)}h{n(w)}v{n(h)}h{n(-w)}Z')
        self.path(d, 'none', self.lin(((0, (GOLD, 0)), (1, (GOLD, op))), 0, y, 0, y + h), 1.8)
        self.close()

    def mist(self, rows, fill, op=1):
        """Strips with round ends, (x0, x1, y, height), as on the cards."""
        self.path(''.join(cut(a, y, b - a, h, h / 2, self.r, 0.7) for a, b, y, h in rows), fill, op=op)

    def svg(self):
        d = f'<defs>{"".join(self.defs)}</defs>\n' if self.defs else ''
        return (
            f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {n(self.w)} {n(self.h)}" width="{n(self.w)}" height="{n(self.h)}"{self.notes()}>\n{d}'
            + '\n'.join(self.body)
            + '\n</svg>\n'
        )

    def notes(self):
        """What the packer has to know, as attributes of the root."""
        out = f' data-scale="{self.scale:g}"' if self.scale != 2 else ''
        if self.edge:
            out += f' data-edge="{self.edge}"'
        if self.keep:
            x, top, bottom = self.keep
            out += f' data-slice="{x} {top} {x} {bottom}"'
        return out

    def save(self, path):
        """Writes the picture with short names, so that the file depends on nothing drawn before it."""
        text = self.svg()
        names = {}
        used = set(re.findall(r'(?:url\(|href=")#([\w-]+)', text))
        text = re.sub(r' id="([\w-]+)"', lambda m: m[0] if m[1] in used else '', text)
        text = re.sub(r'(\bid="|url\(#|href="#)([\w-]+)', lambda m: m[1] + names.setdefault(m[2], f'a{len(names) + 1}'), text)
        with open(path, 'w') as f:
            f.write(text)

    def put(self, other, x, y, w=None, h=None, turn=0, op=1, sx=1, sy=1):
        """Places another picture (a Pic, an SVG file or its text) with its upper left corner at x, y; turn is about its middle."""
        if isinstance(other, Pic):
            text, ow, oh = other.svg(), other.w, other.h
        else:
            text, ow, oh = load(other)
        k = w / ow if w else h / oh if h else 1
        tag = self.ident('u')
        inner = re.sub(r'^.*?<svg[^>]*>|</svg>\s*$', '', text, flags=re.S)
        inner = re.sub(r'(\bid="|url\(#)', lambda m: m[1] + tag + '-', inner)
        t = f'translate({n(x)} {n(y)})' + (f' rotate({turn} {n(ow * k / 2)} {n(oh * k / 2)})' if turn else '') + f' scale({k * sx:.5f} {k * sy:.5f})'
        self.open(f'transform="{t}"' + (f' opacity="{op}"' if op != 1 else ''))
        self.raw(inner)
        self.close()


class Copy:
    """Another picture once more: as it is, blurred, printed in a few inks, or a part of it; the packer makes it."""

    def __init__(self, source, scale=2, blur=0, inks='', keep='', part=None, size=None):
        """part: x, y, width and height within the source; size: of the copy, if it isn't as large as its source."""
        self.source = source
        self.notes = (
            (f' width="{size[0]}" height="{size[1]}"' if size else '')
            + (f' data-part="{" ".join(f"{v:g}" for v in part)}"' if part else '')
            + (f' data-blur="{blur:g}"' if blur or not (inks or part) else '')
            + (f' data-inks="{inks}"' if inks else '')
            + (f' data-keep="{keep}"' if keep else '')
            + (f' data-scale="{scale:g}"' if scale != 2 else '')
        )

    def save(self, path):
        with open(path, 'w') as f:
            f.write(f'<svg xmlns="http://www.w3.org/2000/svg" data-source="{self.source}"{self.notes}/>\n')


def bigger(card, p, scale, plant, *more):
    """Draws a part of a plant larger than on the cards, its lines with it."""
    with card.moved(p, 0, scale):
        plant(card, (0, 0), *more)


def lying(card, p, scale, flat, plant, *more):
    """The same for what lies on the ground; flat says how little of its depth is seen."""
    with Group(card, f'transform="translate({n(p[0])} {n(p[1])}) scale({scale:.3f} {scale * flat:.3f})"'):
        plant(card, (0, 0), *more)


files = {}


def load(path):
    if path not in files:
        t = path if path.startswith('<') else open(path, encoding='utf8').read()
        v = re.search(r'viewBox="\s*[\d.-]+ [\d.-]+ ([\d.]+) ([\d.]+)"', t)
        files[path] = t, float(v[1]), float(v[2])
    return files[path]
