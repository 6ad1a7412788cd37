"""A girl who is new steps out of the card of her month, which has grown as high as the screen."""
from faces import GIRLS
from offerings import RIMS
from pic import *

BORDER = 26

# by the stars of her outfit: the place of the card in its month, the best card for the most
CARDS = {1: 3, 2: 1, 3: 0}


def frame(tone, w=1080, h=1920):
    """Border of the card; its line tells out of which bell she came."""
    p = Pic(w, h, 3, 1)
    b, r = BORDER, 22
    inner = f'M{b} {b + r}Q{b} {b} {b + r} {b}H{w - b - r}Q{w - b} {b} {w - b} {b + r}V{h - b - r}Q{w - b} {h - b} {w - b - r} {h - b}H{b + r}Q{b} {h - b} {b} {h - b - r}Z'
    p.path(f'M0 0H{w}V{h}H0Z{inner}', p.lin(((0, '#43272A'), (1, '#1D1418')), 0, 0, w, h), more=' fill-rule="evenodd"')
    p.path(rrect(b / 2, b / 2, w - b, h - b, 30), 'none', RIMS[tone][1], 4)
    p.path(rrect(b, b, w - 2 * b, h - 2 * b, r), 'none', '#120C10', 4)
    return p


def month(girl):
    """The rat comes last: her month ends the year."""
    return int(girl['id']) - 1 or 12


def families():
    frames = {f'Gatya/Image/Gatya_Cutin/NEW_Catin_BG{tone}': lambda tone=tone: frame(tone) for tone in RIMS}
    cards = {
        f"Gatya/Image/Gatya_Cutin/card_{girl['id']}_{stars}": lambda girl=girl, place=place: Copy(
            f'6200{month(girl):03}{place}', 0.7, part=(20, 12, 290, 516), size=(1080, 1920)
        )
        for girl in GIRLS
        if girl['sign']
        for stars, place in CARDS.items()
    }
    return frames | cards
