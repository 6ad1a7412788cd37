"""Pictures of the help for the girls' room."""
import re
from pathlib import Path

from banners import meadow, sky
from effects import wheel
from labels import write
from lettering import call
from pic import *
from portrait import portrait

W, H = 560, 208
ART = Path(__file__).resolve().parents[3] / 'content/art'
BROWN = '#5A121C'


def lesson(*layers):
    """The layers paint the picture from back to front, inside a thin frame."""
    p = Pic(W, H, len(layers), 1.5)
    p.clip(rrect(0, 0, W, H, 18))
    for paint in layers:
        paint(p)
    p.close()
    p.path(rrect(2, 2, W - 4, H - 4, 16), 'none', GOLD, 4)
    return p


def girl(x, width, *who):
    """As portrait() wants her."""
    return lambda p: p.put(portrait(*who, crop='upperBody'), x, 10, width)


def drawing(address, x, y, size, turn=0):
    """A picture of the game, whatever the origin of its lines."""

    def paint(p):
        file = ART / f'{address}.svg'
        left, top, w, _ = map(float, re.search(r'viewBox="([^"]+)"', file.read_text())[1].split())
        p.put(str(file), x - left * size / w, y - top * size / w, size, turn=turn)

    return paint


def tile(x, y, picture, word, state='', size=116):
    """A present or something else to choose, on its paper."""

    def paint(p):
        drawing(f'ui/gift-tile{state}', x, y, size)(p)
        drawing(picture, x + size * 0.2, y + size * 0.14, size * 0.6)(p)
        write(p, 'sans', word, x + size / 2, y + size * 0.94, size * 0.18, INK)

    return paint


def morning(p):
    sky(p, '#9CC9DA', '#E3ECCB', '#F8E6B4')
    p.disc(280, 120, 104, '#FFFBEA')
    p.mist([(-40, 150, 160, 20), (420, 640, 150, 20), (380, 600, 176, 26)], '#FFFBEA', 0.8)


def rose(p):
    sky(p, '#F8D3CB', '#FBE9C9')
    wheel(p, (420, 120), '#FFFBEA', 0.35)


def stage(p):
    sky(p, '#4A2450', '#A34A55')
    wheel(p, (390, 110), '#F8C46E', 0.3)
    p.disc(390, 110, 92, '#E58A5E')


def hearts(*places):
    return lambda p: [drawing('ui/icon-heart', x, y, size, turn)(p) for x, y, size, turn in places]


def shout(word, x, y, size):
    return lambda p: call(p, word, x, y, size, None, '#FFFDF6', ((9, BROWN),), 0.03)


def shelf(*rows):
    """Small pictures side by side."""
    return lambda p: [drawing(f'items/{name}', 26 + i * 88, 22 + j * 88, 76)(p) for j, row in enumerate(rows) for i, name in enumerate(row)]


LESSONS = {
    'girls': (morning, girl(14, 190, 'rat', 'snow', 'Smile1'), girl(358, 190, 'rabbit', 'blossom', 'Smile1'), girl(180, 200, 'tiger', 'bamboo', 'Smile3', 'hold raise')),
    'staging': (stage, girl(286, 210, 'tiger', 'festival', 'Smile3', 'hold raise'), shout('三光', 150, 96, 112)),
    'presents': (
        meadow,
        tile(48, 36, 'items/20010001', '+10'),
        tile(186, 36, 'items/20010002', '+20', '-held'),
        tile(324, 36, 'items/20010003', '+40'),
        drawing('ui/cursor-hand', 252, 112, 84),
        hearts((430, 30, 40, 8), (470, 84, 52, -10), (420, 128, 34, 6)),
    ),
    'favourites': (rose, *(tile(20 + i * 112, 44, f'items/2001003{i + 1}', f'+{word}', '-held' if i == 2 else '', 108) for i, word in enumerate((30, 60, 90))), girl(350, 206, 'tiger', 'bamboo', 'Smile3', 'cheek cheek')),
    'effects': (
        morning,
        shelf([f'Motion_00{number}' for number in ('01', '07', '12', '18', '23', '29')], [f'Skill_eff_10{number}' for number in (25, 26, 27, 28, 29, 30)]),
    ),
}


def families():
    return {f'Home/help_{name}': lambda layers=layers: lesson(*layers) for name, layers in LESSONS.items()}
