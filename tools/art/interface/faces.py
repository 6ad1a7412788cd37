"""Tiles for girls and their outfits."""
import json

from pic import *
from table import plate


def girl_tile(colour, w=156, h=156):
    """Ground of a girl's face: her colour, wiped downwards, with a lacquer foot for two numbers."""
    m = 8
    p = Pic(w + 2 * m, h + 2 * m, 6, edge=m, keep=(58, 60, 40))
    x = y = m
    r = 24
    p.path(rrect(x, y + 6, w, h, r), '#6A4E3A', op=0.5)
    d = rrect(x, y, w, h, r)
    p.path(d, p.lin(((0, mix(colour, '#FFFDF6', 0.55)), (1, mix(colour, '#FFFDF6', 0.12))), 0, y, 0, y + h))
    p.clip(d)
    p.mist([(x - 20, x + 50, y + 24, 12), (x - 20, x + 30, y + 36, 10), (x + w - 46, x + w + 20, y + 78, 12)], '#FFFDF6', 0.35)
    p.close()
    return p


def girl_rim(state='normal', w=156, h=156):
    """Lies over the face: the rim, and the gold of the chosen one."""
    m = 8
    p = Pic(w + 2 * m, h + 2 * m, 6, edge=m, keep=(36, 40, 56))
    x = y = m
    r = 24
    f = 40
    d = rrect(x, y, w, h, r)
    p.clip(d)
    if state == 'away':
        p.path(d, '#33264A', op=0.58)
    p.path(f'M{x} {y + h - f}h{w}v{f}h{-w}Z', p.lin(LACQUER, 0, y + h - f, 40, y + h))
    p.path(f'M{x} {y + h - f}h{w}', 'none', GOLD, 2, 0.9)
    p.close()
    if state == 'selected':
        p.path(rrect(x, y, w, h, r), 'none', '#6A3A14', 9)
        p.path(rrect(x, y, w, h, r), 'none', p.lin(LEAFGOLD, 0, y, 0, y + h), 6.5)
        p.path(rrect(x + 5, y + 5, w - 10, h - 10, r - 5), 'none', '#FFF3C4', 2)
    else:
        p.path(rrect(x + 1, y + 1, w - 2, h - 2, r), 'none', '#4A3438', 3)
    return p


def picture_rim(chosen=False, w=316, h=304):
    """Rim over a picture tile without numbers."""
    m = 8
    p = Pic(w + 2 * m, h + 2 * m, 6, 1.5, m, (44, 44, 44))
    x = y = m
    r = 24
    if chosen:
        p.path(rrect(x, y, w, h, r), 'none', '#6A3A14', 12)
        p.path(rrect(x, y, w, h, r), 'none', p.lin(LEAFGOLD, 0, y, 0, y + h), 8.5)
        p.path(rrect(x + 7, y + 7, w - 14, h - 14, r - 6), 'none', '#FFF3C4', 2.4)
    else:
        p.path(rrect(x + 1, y + 1, w - 2, h - 2, r), 'none', '#4A3438', 4)
        p.path(rrect(x + 7, y + 7, w - 14, h - 14, r - 6), 'none', '#FFFDF6', 1.8, 0.55)
    return p


GIRLS = json.loads((Path(__file__).resolve().parents[3] / 'content/text/figures/characters.json').read_text())['characters']

PIECES = {f"girl-tile-{girl['id']}": lambda girl=girl: girl_tile(girl['colour']) for girl in GIRLS} | {
    'girl-rim': girl_rim,
    'girl-rim-selected': lambda: girl_rim('selected'),
    'girl-rim-away': lambda: girl_rim('away'),
    'bond-plate': lambda: plate(w=760, h=168),
    'bond-plate-low': lambda: plate(w=884, h=116),
    'picture-rim': picture_rim,
    'picture-rim-selected': lambda: picture_rim(True),
}
