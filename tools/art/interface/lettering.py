"""Writing as outlines: brush calls, and lines in serif and sans letters.

Needs the Debian packages python3-fonttools, fonts-kouzan-mouhitsu and fonts-noto-cjk.
"""
import functools
import logging
import math
import os
import re
import sys
from dataclasses import dataclass

# Where Debian puts its Python packages; another python may come first on the path.
sys.path.append('/usr/lib/python3/dist-packages')
from fontTools.pens.boundsPen import BoundsPen
from fontTools.pens.svgPathPen import SVGPathPen
from fontTools.pens.transformPen import TransformPen
from fontTools.ttLib import TTCollection, TTFont

from pic import INK, WASHI, add, lerp, ln, n, needle, sub

logging.getLogger('fontTools').setLevel(logging.ERROR)

NOTO = '/usr/share/fonts/opentype/noto/'
FILES = {
    'brush': '/usr/share/fonts/truetype/kouzan-mouhitsu/kouzan-mouhitsu.ttf',
    'serif': NOTO + 'NotoSerifCJK-Bold.ttc',
    'sans': NOTO + 'NotoSansCJK-Bold.ttc',
}
PACKAGES = {'brush': 'fonts-kouzan-mouhitsu', 'serif': 'fonts-noto-cjk', 'sans': 'fonts-noto-cjk'}
KANA = range(0x3041, 0x30FF)

# Wide letters that are written smaller than the others, or they fall apart.
WIDTHS = {'っ': 0.50, 'い': 0.66}


@functools.cache
def font(style):
    file = FILES[style]
    if not os.path.exists(file):
        sys.exit(f'There is no {file}. The Debian package {PACKAGES[style]} brings it.')
    if not file.endswith('.ttc'):
        return TTFont(file)
    return next(face for face in TTCollection(file).fonts if 'JP' in face['name'].getDebugName(1))


@dataclass
class Glyph:
    """A letter's outline, with its bounds and advance as parts of the letter size."""

    outline: object
    bounds: tuple
    advance: float
    em: int

    @property
    def width(self):
        return self.bounds[2] - self.bounds[0]

    @property
    def height(self):
        return self.bounds[3] - self.bounds[1]

    def path(self, a, b, c, d, e, f):
        """The outline under an affine map; the font's own y runs upwards."""
        pen = SVGPathPen(None, ntos=n)
        k = 1 / self.em
        self.outline.draw(TransformPen(pen, (a * k, b * k, c * k, d * k, e, f)))
        return pen.getCommands()

    def around(self, x, y, size, turn=0):
        """The outline with the middle of its ink at x, y."""
        s, c = size * math.sin(math.radians(turn)), size * math.cos(math.radians(turn))
        mx, my = (self.bounds[0] + self.bounds[2]) / 2, (self.bounds[1] + self.bounds[3]) / 2
        return self.path(c, s, s, -c, x - c * mx - s * my, y - s * mx + c * my)


@functools.cache
def glyph(style, letter):
    face = font(style)
    glyphs = face.getGlyphSet()
    em = face['head'].unitsPerEm
    name = face.getBestCmap().get(ord(letter))
    if name is None:
        raise KeyError(f'The {style} font has no letter {letter}.')
    pen = BoundsPen(glyphs)
    glyphs[name].draw(pen)
    return Glyph(glyphs[name], tuple(v / em for v in pen.bounds or (0, 0, 0, 0)), glyphs[name].width / em, em)


def line(style, text, x, y, size, anchor='middle', room=None, space=0):
    """The outline of a line of text on its baseline, narrowed when it is wider than its room, and its width."""
    width = sum(glyph(style, c).advance for c in text) * size + space * (len(text) - 1)
    squeeze = min(1, room / width) if room else 1
    at = x - {'start': 0, 'middle': 0.5, 'end': 1}[anchor] * width * squeeze
    d = ''
    for c in text:
        g = glyph(style, c)
        d += g.path(size * squeeze, 0, 0, -size, at, y)
        at += (g.advance * size + space) * squeeze
    return d, width * squeeze


def call(p, text, x, y, size, room=None, ink=INK, coats=((13, WASHI),), gap=0.1, bold=1):
    """A word in heavy brush letters round x, y; coats are edges from the outermost inwards, given by their reach."""
    letters = []
    for c in text:
        g = glyph('brush', c)
        kana = ord(c) in KANA
        # the font writes kana small and thin; in a call all letters carry the same weight
        k = size * (WIDTHS[c] / g.width if c in WIDTHS else 0.84 / max(g.height, g.width) if kana else 0.95 / max(g.height, g.width * 0.92, 0.7))
        # 月 keeps its square, or it would look like a part of the next letter
        place = 0.82 * size if c == '月' else g.width * k
        letters.append((g, k, place, (0.066 if kana else min(0.042, 0.54 / strokes(c) ** 1.5)) * size * bold))
    width = sum(place for _, _, place, _ in letters) + gap * size * (len(text) - 1)
    if room and width > room:
        return call(p, text, x, y, size * room / width, None, ink, coats, gap, bold)
    at = x - width / 2
    shapes = []
    loose = len(text) > 1
    for g, k, place, w in letters:
        shapes.append((g.around(at + place / 2, y + p.r.uniform(-0.025, 0.025) * size * loose, k, p.r.uniform(-2.5, 2.5) * loose), w))
        at += place + gap * size
    inked(p, shapes, size, ink, coats)


@functools.cache
def strokes(letter):
    """The length of a brush letter's outline: how little room there is between its strokes."""
    rings = flat(glyph('brush', letter).path(100, 0, 0, -100, 0, 0))
    return sum(ln(sub(a, b)) for ring in rings for a, b in zip(ring, ring[1:] + ring[:1])) / 100


def cheer(p, text, x, y, size, ink, coats, room, weight=0.06):
    """Round, bouncing letters for what friends call to each other."""
    size = min(size, room / sum(glyph('sans', c).width + 0.10 for c in text))
    at = x - sum(glyph('sans', c).width + 0.10 for c in text) * size / 2
    shapes = []
    for i, c in enumerate(text):
        g = glyph('sans', c)
        middle = (g.bounds[1] + g.bounds[3]) / 2
        shapes.append(
            (g.around(at + (g.width + 0.10) * size / 2, y - (middle - 0.38) * size + (-1) ** i * size * 0.045, size, (-1) ** i * 5 - 2), size * weight)
        )
        at += (g.width + 0.10) * size
    inked(p, shapes, size, ink, coats)


def inked(p, shapes, size, ink=INK, coats=((13, WASHI),)):
    """Letters, each an outline and the ink added round it, with their shadow, edges and dry hairs."""
    reach = coats[0][0] if coats else 0
    for d, w in shapes:
        p.path(d, '#0B0710', '#0B0710', w + 2 * reach, 0.42, f' transform="translate(0 {n(size * .04)})"')
    for reach, col in coats:
        for d, w in shapes:
            p.path(d, col, col, w + 2 * reach)
    for d, w in shapes:
        p.path(d, ink, ink, w)
    if size > 130:
        for d, w in shapes:
            p.path(dry(d, size, p.r), coats[-1][1] if coats else WASHI)


def dry(outline, size, rng):
    """White hairs where a stroke ends and the brush ran out of ink: slivers along the straight sides of the strokes."""
    rings = flat(outline)
    hairs = ''
    for ring in rings:
        for a, b in straight(ring, size):
            # a stroke is written from the left or from above, so the hairs lie at the right or lower end
            if (b[0] - a[0]) + (b[1] - a[1]) < 0:
                a, b = b, a
            long = ln(sub(b, a))
            ux, uy = (b[0] - a[0]) / long, (b[1] - a[1]) / long
            side = 1 if inside(rings, lerp(a, b, 0.6), (-uy, ux), size * 0.03) else -1
            if not inside(rings, lerp(a, b, 0.6), (-uy * side, ux * side), size * 0.05):
                continue
            for i in range(rng.randint(1, 4)):
                off = side * size * (0.012 + 0.016 * i + rng.uniform(0, 0.006))
                reach = min(long * 0.75, size * 0.3) * rng.uniform(0.4, 1)
                end = add(b, (-uy * off - ux * long * rng.uniform(0, 0.12), ux * off - uy * long * rng.uniform(0, 0.12)))
                if inside(rings, end, (0, 0), 0):
                    hairs += needle(end, math.degrees(math.atan2(-uy, -ux)) + rng.uniform(-2, 2), reach, size * rng.uniform(0.005, 0.010))
    return hairs


def flat(outline):
    """The rings of an outline as points."""
    rings = []
    at = (0, 0)
    for step, numbers in re.findall(r'([MLHVQCZ])([^MLHVQCZ]*)', outline):
        v = [float(x) for x in re.findall(r'-?[\d.]+', numbers)]
        if step == 'M':
            rings.append([])
            q = [(v[0], v[1])]
        elif step == 'L':
            q = list(zip(v[::2], v[1::2]))
        elif step == 'H':
            q = [(x, at[1]) for x in v]
        elif step == 'V':
            q = [(at[0], y) for y in v]
        elif step == 'Q':
            q = [lerp(lerp(at, (v[0], v[1]), t), lerp((v[0], v[1]), (v[2], v[3]), t), t) for t in (0.34, 0.67, 1)]
        elif step == 'C':
            q = [lerp(at, (v[4], v[5]), t) for t in (0.5, 1)]
        else:
            q = []
        rings[-1] += q
        if q:
            at = q[-1]
    return rings


def straight(ring, size):
    """The longest nearly straight pieces of a ring."""
    i, n_ = 0, len(ring)
    while i < n_ - 1:
        j = i + 1
        first = None
        while j < n_:
            turn = math.atan2(ring[j][1] - ring[j - 1][1], ring[j][0] - ring[j - 1][0])
            if first is None:
                first = turn
            if abs((turn - first + math.pi) % (2 * math.pi) - math.pi) > 0.28:
                break
            j += 1
        if ln(sub(ring[j - 1], ring[i])) > size * 0.2:
            yield ring[i], ring[j - 1]
        i = max(j - 1, i + 1)


def inside(rings, point, way, far):
    """Whether the point, moved that far, lies in the ink."""
    x, y = point[0] + way[0] * far, point[1] + way[1] * far
    winding = 0
    for ring in rings:
        for (ax, ay), (bx, by) in zip(ring, ring[1:] + ring[:1]):
            if (ay > y) != (by > y) and x < ax + (y - ay) / (by - ay) * (bx - ax):
                winding += 1 if by > ay else -1
    return winding != 0
