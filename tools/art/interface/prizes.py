"""Pictures of prizes that aren't things: titles, stamps, series of cards and what is sold together."""
import json
from pathlib import Path

from faces import GIRLS
from goals import WRAPS
from lettering import KANA, glyph
from pic import *
from prints import SERIES

CONTENT = Path(__file__).resolve().parents[3] / 'content'
TITLES = json.loads((CONTENT / 'tables/titles.json').read_text(encoding='utf-8'))
SIZE, SCALE = 160, 1.75

# the ribbons of the cards: red for the first half of a title, blue for the second
RIBBONS = {1: ((0, '#E8593A'), (0.5, '#D2452C'), (1, '#A3262A')), 2: ((0, '#4F79A6'), (0.5, '#34527B'), (1, '#22395B'))}
LONGEST = 5  # letters in a column

# Where a second column begins if the letters alone don't tell.
BREAKS = {'二日もうけた': 2, '一点ものの': 2, '七日かくした': 2, '一度止まった': 2, 'もうひとりの': 2, 'さびしくない': 4}


def columns(text):
    """One column for short titles; others end the first after a particle or where the next word begins with a Chinese sign."""
    if len(text) < 5:
        return [text]
    places = [i for i in range(2, len(text) - 1) if max(i, len(text) - i) <= LONGEST]
    words = [i for i in places if ord(text[i - 1]) in KANA and ord(text[i]) not in KANA] or [i for i in places if text[i - 1] in 'をにでもの']
    if not words and text not in BREAKS and len(text) <= LONGEST:
        return [text]
    end = BREAKS.get(text) or min(words or places, key=lambda i: abs(i - len(text) / 2))
    return [text[:end], text[end:]]


def title(text, half):
    """Written on a ribbon as on the cards, from the top down and from right to left."""
    p = Pic(SIZE, SIZE, len(text), SCALE)
    lines = columns(text)
    high = max(map(len, lines))
    size = min(44, 128 / high)
    step = size * 1.08
    w = max(66, len(lines) * step + 22)
    left = (SIZE - w) / 2
    sway = 4 if half == 1 else -4
    d = smooth([(left, 6, 'c'), (left + w, 6, 'c'), (left + w + sway, 80), (left + w, 154, 'c'), (left, 154, 'c'), (left + sway, 80)], k=0.16)
    p.path(d, '#0B0710', op=0.35, more=' transform="translate(3 4)"')
    p.path(d, p.lin(RIBBONS[half], 0, 6, 0, 154), INK, 5)
    p.path(f'M{n(left + 6)} 14H{n(left + w - 6)}M{n(left + 6)} 146H{n(left + w - 6)}', 'none', GOLD, 3)
    for i, line in enumerate(lines):
        for j, letter in enumerate(line):
            written(p, letter, SIZE / 2 + ((len(lines) - 1) / 2 - i) * step, 80 + (j - (high - 1) / 2) * size, size * 0.94)
    return p


def written(p, letter, x, y, size):
    """One letter in its square; a long sound runs downwards."""
    g = glyph('serif', letter)
    if letter in 'ー～':
        p.path(g.around(x, y, size, 90), '#FFFDF6', '#FFFDF6', 1)
    else:
        p.path(g.path(size, 0, 0, -size, x - size / 2, y + size * 0.38), '#FFFDF6', '#FFFDF6', 1)


def stamp(girl, number):
    """Her head with the stamp's word."""
    p = Pic(SIZE, SIZE, 3, SCALE)
    art = CONTENT / 'art'
    p.put(str(art / f"figures/icon/{girl['variations']['0011'][0]}.svg"), 13, 0, 134)
    p.put(str(art / f'Stamp/word_{number}.svg'), 0, 105, 160)
    return p


def fan():
    """Three cards of one series."""
    p = Pic(SIZE, SIZE, 3, SCALE)
    for number, x, y, turn in ((62000030, 12, 30, -17), (62000080, 48, 14, 0), (62000010, 84, 30, 17)):
        p.open(f'transform="rotate({turn} {x + 32} {y + 52})"')
        p.path(rrect(x, y, 64, 105, 5), INK, INK, 6)
        p.put(str(CONTENT / f'art/cards/{number}.svg'), x, y, 64)
        p.close()
    return p


# what goals give besides titles: 5, the girl, and the number of the stamp
STAMPS = (5,)


def families():
    titles = {f'items/{id_}': lambda entry=entry: title(entry['text'], entry['half']) for id_, entry in TITLES.items() if entry['half']}
    stamps = {
        f"items/5{girl['id']}{number:04}": lambda girl=girl, number=number: stamp(girl, number) for girl in GIRLS if girl['sign'] for number in STAMPS
    }
    series = {'items/series_000': fan}
    for number, inks in enumerate(SERIES.values(), 1):
        series[f'items/series_{number:03}'] = lambda inks=inks: Copy('items/series_000', SCALE, inks=inks, keep='ribbon')
    bundles = {f'items/bundle_{dye}': lambda dye=dye: Copy(f'ui/parcel-{dye}', 1) for dye in WRAPS}
    return titles | stamps | series | bundles | {'items/bundle_gems': lambda: Copy('ui/icon-bag')}
