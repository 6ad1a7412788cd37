"""Pictures of the help for the fair: its shrine, stalls, goals, festivals and the practice hall."""
from banners import drizzle, fair, sky
from guides import card, hand, icon, table
from labels import write
from lessons import BROWN, drawing, girl, lesson, morning, rose
from pic import *


def evening(p):
    """Before the offering box."""
    drawing('Shrine/ground', 0, -112, 560)(p)


def night(p):
    drawing('Shrine/belfry', 0, -580, 560)(p)


def bell(tone, x, y, size, ears=False):
    def paint(p):
        drawing(f'ui/bell-{tone}', x, y, size)(p)
        if ears:
            drawing('ui/bell-ears', x, y, size)(p)

    return paint


def arrow(x, y):
    return lambda p: p.path(f'M{x} {y}h26v-14l26 22l-26 22v-14h-26Z', RED, '#FFFDF6', 5)


def prize(x, tone, item):
    """What came out of a bell."""

    def paint(p):
        p.path(f'M{x + 46} -4V50', 'none', '#D4502F', 4)
        drawing(f'ui/prize-tile-{tone}', x, 40, 94)(p)
        drawing(item, x + 18, 56, 58)(p)

    return paint


def heads(*names):
    """Girls to choose from, the third of them chosen."""

    def paint(p):
        for i, name in enumerate(names):
            x, y = 178 + i % 3 * 92, 16 + i // 3 * 92
            if i == 2:
                p.disc(x + 42, y + 42, 45, GOLD)
            drawing(f'figures/icon/{name}', x, y, 84)(p)

    return paint


def strips(p):
    """The stalls hang side by side; the open one is undyed."""
    p.path('M0 30H560V44H0Z', p.lin(((0, '#D9C27A'), (1, '#5E5020')), 0, 30, 0, 44), '#2A2010', 3)
    for i, (name, dye) in enumerate((('cracker', 'gold'), ('bag', 'green'), ('present', 'open'), ('event', 'blue'), ('battle', 'plum'))):
        x = 20 + i * 104
        drawing(f'ui/strip-{dye}', x, 34, 104)(p)
        icon(name, x + 22, 56, 60)(p)


def price(p):
    drawing('ui/price-tag', 290, 70, 250)(p)
    icon('coin', 352, 96, 52)(p)
    write(p, 'serif', '100', 460, 140, 46, INK)


def tablet(y, ready, picture, share):
    """A goal with its reward and how far it is."""

    def paint(p):
        drawing('ui/goal-ready' if ready else 'ui/goal', 16, y, 528)(p)
        drawing('ui/reward-well', 34, y + 16, 62)(p)
        icon(picture, 42, y + 23, 46)(p)
        p.path(rrect(118, y + 42, 250, 18, 9), '#2C1B1F', GOLD, 2)
        p.path(rrect(121, y + 45, 244 * share, 12, 6), '#F2C64A')
        if ready:
            drawing('ui/seal-take', 446, y + 8, 84)(p)
            write(p, 'serif', '受取', 488, y + 55, 24, PALE)

    return paint


def rain(p):
    """How much is left of her tears."""
    drawing('ui/rain-pipe', 20, 150, 520)(p)
    p.clip(rrect(25, 155, 510, 27, 13))
    drawing('ui/rain-high', -210, 155, 518)(p)
    p.close()


def run(p):
    """Two wins and a defeat."""
    drawing('ui/run-board', 10, 34, 350)(p)
    for y, kinds in ((44, ('win', 'win', 'open')), (84, ('loss', 'open', 'open'))):
        for i, kind in enumerate(kinds):
            drawing(f'ui/star-{kind}', 40 + i * 48, y, 38)(p)
    for y, word in ((72, '三勝で昇段'), (112, '三敗でやり直し')):
        write(p, 'sans', word, 268, y, 22, '#FFF3D6', room=136, edge='#3A2014', width=5)


def hall(p):
    drawing('Competition/hall', 0, -190, 560)(p)


def times(word, x, y, size=60):
    return lambda p: write(p, 'serif', word, x, y, size, '#FFFDF6', edge=BROWN, width=10)


OUTINGS = {
    'draw': (evening, icon('gem', 26, 66, 96), arrow(134, 104), bell(3, 200, 36, 120, True), girl(340, 210, 'maiden', 'shrine', 'Smile1')),
    'prizes': (night, prize(34, 1, 'items/20010031'), prize(140, 2, 'items/20019003'), prize(246, 5, 'ui/icon-charm'), bell(3, 372, 18, 150, True)),
    'wish': (
        evening,
        drawing('ui/shrine-rope-gold', 40, -40, 90),
        bell(4, 44, -4, 82),
        heads('rat-snow', 'ox-wave', 'tiger-bamboo', 'rabbit-blossom', 'dragon-cloud', 'snake-night'),
        hand(430, 70, 84),
    ),
    'stalls': (fair, strips, hand(286, 128, 70)),
    'buying': (morning, girl(30, 204, 'rat', 'trade', 'Smile3'), price, hand(482, 112, 70)),
    'medals': (
        fair,
        drawing('items/20110001', 40, 30, 150),
        arrow(206, 100),
        drawing('items/10019', 276, 44, 124),
        drawing('items/20011', 402, 44, 124),
    ),
    'goals': (rose, tablet(14, True, 'gem', 1), tablet(110, False, 'gem', 0.6), hand(490, 62, 64)),
    'festival': (
        fair,
        card(62000010, 34, 30, 80, -10),
        card(62000080, 92, 30, 80, 8),
        arrow(206, 94),
        drawing('items/20110001', 272, 36, 132),
        girl(372, 196, 'tiger', 'festival', 'Smile3'),
    ),
    'support': (rose, girl(16, 196, 'rat', 'snow', 'Smile3'), icon('drum', 222, 44, 132), icon('heart', 378, 26, 66, 8), icon('heart', 456, 74, 84, -8), icon('heart', 386, 122, 54, 12)),
    'calming': (drizzle, girl(206, 148, 'dragon', 'storm', 'Sad', 'fold fold'), rain),
    'evening': (fair, icon('koikoi', 28, 26, 150), arrow(196, 94), drawing('items/20110001', 262, 36, 132), times('×1.5', 462, 124)),
    'dojo': (hall, girl(368, 200, 'rooster', 'arrow', 'Smile1', 'hip point'), run),
    'stakes': (hall, girl(4, 190, 'tiger', 'bamboo', 'Sad'), girl(366, 190, 'rooster', 'arrow', 'Smile3', 'hip point'), arrow(254, 56), times('0文', 223, 150, 42), times('40文', 322, 150, 42)),
    'charm': (
        hall,
        drawing('ui/star-loss', 52, 46, 110),
        arrow(184, 92),
        icon('charm', 248, 30, 140),
        arrow(400, 92),
        drawing('ui/star-open', 460, 60, 80),
    ),
}


def families():
    return {f'Home/help_{name}': lambda layers=layers: lesson(*layers) for name, layers in OUTINGS.items()}
