"""Lets a ground go on at both sides, for windows that are wider than the game.

What reaches from edge to edge is drawn further out: sky, hills, water, a floor. So are small things that lie scattered everywhere, such
as stars. Anything else stands where it was drawn, whole even if the game's edge cuts it, and once; unless its generator says that there
are more of its kind.
"""
import math
import random
import re

from bounds import matrix, multiply

ROOM = 1760  # as much as a window of 21:9 shows at each side
WIDTH, HEIGHT = 1080, 1920
STEP = 24  # between the places at which an outline is followed
LEVEL = 9  # what wavers less goes on as a straight line
SCATTERED, SMALL = 12, 260  # shapes in one path, and how wide each is at most
NUMBERS = {'M': 2, 'L': 2, 'H': 1, 'V': 1, 'C': 6, 'Q': 4, 'A': 7}


def around(p):
    """What a ground looks like at both sides of the game; of its middle only that is left which reaches beyond the edges."""
    return Surroundings(p).walk(0, len(p.body))


class Surroundings:
    def __init__(self, p):
        self.p, self.rng = p, random.Random(7)

    def walk(self, i, end):
        out = []
        while i < end:
            entry, after = self.p.body[i], self.close(i)
            if i in self.p.kinds:
                after, *distance = self.p.kinds[i]
                out += self.repeat(''.join(self.p.body[i:after]), *distance)
            elif entry.startswith('<path') and 'transform' not in entry and not any(a <= i < b for a, b in self.p.centre):
                data = re.search(r' d="([^"]*)"', entry)[1]
                wide = self.widen(data, closed='fill="none"' not in entry)
                out += [entry.replace(data, wide)] if wide else []
            elif after > i + 1 and (entry.startswith('<g transform="translate(0 ') and ') ' not in entry or 'transform' not in entry and self.open_clip(entry)):
                out += [entry, *self.walk(i + 1, after - 1), '</g>']
            else:
                thing = ''.join(self.p.body[i:after])
                left, right = extent(thing)
                out += [thing] if left < 0 or right > WIDTH else []
            i = after
        return out

    def close(self, i):
        """Where a group ends; anything else is over at once."""
        depth = 0
        while True:
            text = self.p.body[i]
            depth += len(re.findall(r'<g[ >]', text)) - text.count('</g>')
            i += 1
            if depth <= 0:
                return i

    def open_clip(self, group):
        """A clip that lets everything through from edge to edge does so beyond them too."""
        name = re.search(r'clip-path="url\(#([^)]*)', group)
        if not name:
            return False
        i, clip = next((i, text) for i, text in enumerate(self.p.defs) if f'id="{name[1]}"' in text)
        data = re.search(r' d="([^"]*)"', clip)[1]
        left, right = extent(clip)
        if left > 1 or right < WIDTH - 1:
            return False
        self.p.defs[i] = clip.replace(data, self.widen(data))
        return True

    def widen(self, data, closed=True):
        """What of a path is seen beyond the edges."""
        parts = [(shape, outline(shape)) for shape in shapes(data)]
        spans = [(min(x for x, _ in points), max(x for x, _ in points)) for _, points in parts]
        is_everywhere = (len(parts) >= SCATTERED and max(b - a for a, b in spans) <= SMALL and min(a for a, _ in spans) < WIDTH * 0.15
            and max(b for _, b in spans) > WIDTH * 0.85)
        text = ''
        for (shape, points), (left, right) in zip(parts, spans):
            if left <= 1 and right >= WIDTH - 1:
                upper, lower = edges(points, closed)
                if not is_thing(shape, upper):
                    line = onward(upper)
                    if closed and max(b - a for a, b in zip(upper, lower)) > 0.5:
                        line += onward(lower)[::-1]
                    text += write([('M', *line[0]), *(('L', *q) for q in line[1:])]) + 'Z' * closed
                    continue
            for turn in range(-2, 3) if is_everywhere else (0,):
                dx = turn * (WIDTH + 30) + (self.rng.uniform(-40, 40) if turn else 0)
                if -ROOM < right + dx and left + dx < WIDTH + ROOM and (left + dx < 0 or right + dx > WIDTH):
                    text += write(shape, dx)
        return text

    def repeat(self, thing, every, loose, horizon):
        """Others of its kind, each a little elsewhere and some turned round; or a floor's pattern, moved along the floor."""
        name, out = self.p.ident('s'), []
        left, right = extent(thing)
        for k in range(-4, 5):
            if horizon is not None:
                slope = k * every / (HEIGHT - horizon)
                out.append(f'<use href="#{name}" transform="matrix(1 0 {slope:.4f} 1 {-slope * horizon:.1f} 0)"/>')
                continue
            dx = k * every + (self.rng.uniform(-loose, loose) if k else 0)
            a, b = left + dx, right + dx
            # None but the first may be cut by the game's edge: its other half would be missing there.
            is_seen = -ROOM < b and a < WIDTH + ROOM and (a > WIDTH or b < 0 if k and loose else a < 0 or b > WIDTH)
            is_turned = k and loose and self.rng.random() < 0.5
            if is_seen:
                out.append(f'<use href="#{name}" ' + (f'transform="translate({a + right:.0f} 0) scale(-1 1)"/>' if is_turned else f'x="{dx:.0f}"/>'))
        if out:
            self.p.defs.append(f'<g id="{name}">{thing}</g>')
        return out


def is_thing(shape, upper):
    """Whether it only happens to reach both edges: something round, or a mat that runs away from the eye."""
    kinds = {step[0] for step in shape}
    return 'A' in kinds or 'C' not in kinds and max(upper[0], upper[-1]) - min(upper) > 30


def edges(points, closed):
    """Upper and lower outline from the left edge of the game to its right one, at every STEP."""
    upper, lower = [], []
    lines = list(zip(points, points[1:] + points[:1] if closed else points[1:]))
    for x in range(0, WIDTH + 1, STEP):
        met = [a[1] + (b[1] - a[1]) * (x - a[0]) / (b[0] - a[0]) for a, b in lines if a[0] != b[0] and min(a[0], b[0]) <= x <= max(a[0], b[0])]
        met = met or [min(points, key=lambda q: abs(q[0] - x))[1]]
        upper.append(min(met))
        lower.append(max(met))
    return upper, lower


def onward(line):
    """An outline beyond both edges. It goes on with what it does at the other edge, in longer waves."""
    if max(line) - min(line) < LEVEL:
        return [(-ROOM, line[0]), (WIDTH + ROOM, line[-1])]
    # Water and its foam, which rise and fall together, do so everywhere.
    rng = random.Random(line.index(max(line)) * len(line) + line.index(min(line)))

    def side(line):
        stretch, jump = rng.uniform(1.15, 1.7), line[-1] - line[0]
        for i in range(1, ROOM // STEP + 2):
            k = i / stretch % (2 * len(line) - 2)
            k = min(k, 2 * len(line) - 2 - k)
            a, t = int(k), k - int(k)
            yield line[a] * (1 - t) + line[min(a + 1, len(line) - 1)] * t + jump * math.exp(-i * STEP / 260)

    left = [(-i * STEP, y) for i, y in enumerate(side(line[::-1]), 1)]
    right = [(WIDTH + i * STEP, y) for i, y in enumerate(side(line), 1)]
    return left[::-1] + [(0, line[0]), (WIDTH, line[-1])] + right


def shapes(data):
    """The separate shapes of a path, in absolute steps."""
    found, at, start = [], (0, 0), (0, 0)
    for letter, text in re.findall(r'([A-Za-z])([^A-Za-z]*)', data):
        kind, values = letter.upper(), [float(v) for v in re.findall(r'-?(?:\d+\.?\d*|\.\d+)', text)]
        if kind == 'Z':
            found[-1].append(('Z',))
            at = start
            continue
        for i in range(0, len(values), NUMBERS[kind]):
            v = values[i:i + NUMBERS[kind]]
            x, y = at if letter.islower() else (0, 0)
            if kind == 'M':
                found.append([])
            if kind in 'HV':
                step = ('L', v[0] + x, at[1]) if kind == 'H' else ('L', at[0], v[0] + y)
            else:
                fixed = v[:5] if kind == 'A' else []
                step = (kind, *fixed, *(a + (y if j % 2 else x) for j, a in enumerate(v[len(fixed):])))
            found[-1].append(step)
            at = step[-2:]
            start = at if kind == 'M' else start
    return [shape for shape in found if len(shape) > 1]


def write(shape, dx=0):
    """As steps from place to place, which take less room."""
    text, at = '', (0, 0)
    for kind, *v in shape:
        fixed, places = (v[:5], v[5:]) if kind == 'A' else ([], v)
        steps = [round(a + (0 if j % 2 else dx) - at[j % 2], 1) for j, a in enumerate(places)]
        text += (kind if kind in 'MZ' else kind.lower()) + ' '.join(f'{a:g}' for a in fixed + steps)
        at = (at[0] + steps[-2], at[1] + steps[-1]) if steps else at
    return text


def outline(shape):
    """Its corners, with some places along its curves."""
    points, at = [], (0, 0)
    for kind, *v in shape:
        if kind == 'C':
            handles = at, v[:2], v[2:4], v[4:]
            for t in (k / 8 for k in range(1, 9)):
                shares = (1 - t) ** 3, 3 * t * (1 - t) ** 2, 3 * t * t * (1 - t), t ** 3
                points.append(tuple(sum(share * q[i] for share, q in zip(shares, handles)) for i in (0, 1)))
        elif kind == 'A':
            # Only its extent counts.
            x, y = (at[0] + v[5]) / 2, (at[1] + v[6]) / 2
            points += [(x + v[0], y), (x, y + v[1]), (x - v[0], y), (x, y - v[1]), tuple(v[5:])]
        else:
            points += [tuple(v[i:i + 2]) for i in range(0, len(v), 2)]
        at = points[-1]
    return points


def extent(drawing):
    """How far to the left and right it reaches."""
    stack, found = [(1, 0, 0, 1, 0, 0)], [0]
    for tag, attributes in re.findall(r'<(/?\w+)([^>]*)>', drawing):
        turned = re.search(r'transform="([^"]*)"', attributes)
        m = multiply(stack[-1], matrix(turned[1])) if turned else stack[-1]
        if tag == 'g':
            stack.append(m)
        elif tag == '/g':
            stack.pop()
        elif tag == 'path':
            found += [m[0] * x + m[2] * y + m[4] for shape in shapes(re.search(r' d="([^"]*)"', attributes)[1]) for x, y in outline(shape)]
    return min(found[1:], default=0), max(found[1:], default=0)
