"""Pictures of the help for the house, battles, cards and stories."""
from banners import room, sky
from effects import wheel
from labels import write
from lessons import drawing, girl, hearts, lesson, morning, rose, shout, stage, tile
from pic import *

EVENING = '#5A121C'


def hand(x, y, size=76):
    return drawing('ui/cursor-hand', x, y, size)


def icon(name, x, y, size, turn=0):
    return drawing(f'ui/icon-{name}', x, y, size, turn)


def card(number, x, y, width, turn=0, shine=0):
    """A card or a back with its shadow, shining from grade 1 on."""

    def paint(p):
        p.open(f'transform="rotate({turn} {n(x + width / 2)} {n(y + width * 0.82)})"')
        p.shadow(x, y, width, width * 1.64, 5, 7, 4)
        drawing(f'cards/{number}', x, y, width)(p)
        if shine:
            drawing(f'ui/shine-{shine}', x, y, width)(p)
        p.close()

    return paint


def table(p):
    """The cloth of the table in its light."""
    sky(p, '#3B7A5C', '#1E4A38')
    p.disc(280, 96, 240, p.rad(((0, ('#F6E7B8', 0.3)), (1, ('#F6E7B8', 0))), 280, 96, 240))


def cushions(p):
    for i, word in enumerate(('やさしい', 'ふつう', 'つよい')):
        tile(34 + i * 118, 42, f'ui/icon-cushions-{i + 1}', word, '-held' if i == 0 else '', 108)(p)


def stair(p):
    """Heads on the landings of the ranks."""
    sky(p, '#2A1F4E', '#7A3E5E', '#E9A05A')
    for i, name in enumerate(('rooster-arrow', 'tiger-bamboo', 'sheep-cloud', 'rat-snow', 'rabbit-blossom', 'dragon-cloud')):
        x, y = 8 + i * 92, 160 - i * 12
        p.path(f'M{x} {y}h92V220h-92Z', p.lin(((0, '#5A3A40'), (1, '#24161C')), 0, y, 0, 220), '#1D1418', 3)
        p.path(f'M{x} {y}h92v8h-92Z', GOLD if i else RED)
        drawing(f'figures/icon/{name}', x + 2, y - 88, 88)(p)
        write(p, 'serif', '一二三四五六'[i], x + 46, y + 40, 26, PALE)


def decks(p):
    """Three decks, one of them chosen."""
    for i, hand_ in enumerate(((61000000, 62000010, 62000021), (61000001, 62000080, 62000100), (61000003, 62000033, 62000060))):
        x = 22 + i * 180
        p.washi(x, 22, 156, 164, 14, False, 5)
        p.path(rrect(x, 22, 156, 164, 14), 'none', *((GOLD, 6) if i == 1 else ('#C9A873', 2)))
        for j, number in enumerate(hand_):
            card(number, x + 14 + j * 36, 44, 56, j * 8 - 8)(p)
        write(p, 'serif', '一二三'[i], x + 78, 174, 28, CRIM)


def grades(p):
    for i, (number, level) in enumerate(((62000100, 25), (62000021, 50), (62000080, 75), (62000010, 100))):
        x = 34 + i * 130
        card(number, x, 14, 92, shine=i + 1)(p)
        p.path(rrect(x + 8, 154, 76, 36, 18), '#2C1B1F', GOLD, 3)
        write(p, 'serif', str(level), x + 46, 181, 26, PALE)


def counter(p):
    """A stall: an awning, a counter and what lies on it."""
    sky(p, '#F9DDA0', '#EFA96A')
    p.path('M0 150H560V220H0Z', p.lin(((0, '#A8703F'), (1, '#6B3F22')), 0, 150, 0, 208), '#3B2218', 4)
    for i in range(-1, 9):
        p.path(f'M{i * 70} -4h70v40q-35 26 -70 0Z', (RED, '#FFFDF6')[i % 2], EVENING, 3)
    for i, item in enumerate((20010002, 20010032, 20010011, 20010065)):
        drawing(f'items/{item}', 20 + i * 82, 84, 78)(p)


def podium(p):
    """The three best of the week."""
    for place, x, y, name in (('三', 322, 138, 'sheep-cloud'), ('二', 38, 120, 'monkey-persimmon'), ('一', 180, 96, 'rooster-arrow')):
        p.path(f'M{x} {y}h140V220h-140Z', p.lin(((0, '#FCF7EB'), (1, '#E4CFA2')), 0, y, 0, 208), '#7A4428', 3)
        drawing(f'figures/icon/{name}', x + 22, y - 94, 96)(p)
        write(p, 'serif', place, x + 70, y + 50, 42, CRIM)


GUIDES = {
    'house': (room, girl(180, 200, 'dog', 'hemp', 'Smile3'), hearts((404, 60, 46, 10), (446, 104, 34, -8), (120, 66, 38, -10)), hand(316, 34, 80)),
    'practice': (morning, cushions, girl(376, 184, 'dog', 'hemp', 'Smile1')),
    'stair': (stair,),
    'cards': (table, *(card(number, 30 + i * 86, 34, 84, i * 3 - 7) for i, number in enumerate((62000010, 62000033, 62000080, 61000000, 61000002, 61000005))), hand(216, 118)),
    'decks': (table, decks),
    'care': (table, grades),
    'story': (drawing('Home/banner_story', 0, -8, 560),),
    'wager': (morning, girl(14, 196, 'rabbit', 'moon', 'Smile1'), girl(350, 196, 'rat', 'trade', 'Smile1'), card(62000080, 212, 36, 70, -8), card(62000090, 278, 36, 70, 8)),
    'reading': (rose, icon('story', 22, 18, 170), shout('完', 252, 104, 84), icon('gem', 322, 52, 100), icon('present', 438, 54, 96)),
    'shop': (counter, girl(356, 196, 'rat', 'trade', 'Smile3')),
    'ranking': (stage, podium, icon('ranking', 466, 22, 84, 8)),
}


def families():
    return {f'Home/help_{name}': lambda layers=layers: lesson(*layers) for name, layers in GUIDES.items()}
