"""Banners of the home screen: what they show, a title in brush letters and a short line. A new one is one entry in BANNERS.

The screen lays a frame over the outermost 10 units, a tab over the upper left corner and a date over the lower left one.
"""
from pathlib import Path

from effects import wheel
from grounds.dojo import dojo
from grounds.slope import cloud
from ink import place
from labels import write
from lettering import call
from motifs import MOTIFS
from pic import *
from portrait import portrait
from things import event as lantern

W, H = 560, 224
CARDS = Path(__file__).resolve().parents[3] / 'content/art/cards'


def banner(title, line, edge, *layers):
    """The layers paint the picture from back to front; edge is the dark round the letters."""
    p = Pic(W, H, len(title) + len(line))
    for paint in layers:
        paint(p)
    call(p, title, 174, 98, 92, 284, '#FFFDF6', ((9, edge),), 0.03)
    write(p, 'sans', line, 32, 174, 25, '#FFFDF6', 'start', 296, edge=edge, width=7)
    return p


def girl(*who, x=330, y=2, width=234):
    """As portrait() wants her."""
    return lambda p: p.put(portrait(*who, crop='upperBody'), x, y, width)


def cards(*hand):
    """Each card's number and turn."""

    def paint(p):
        for i, (number, turn) in enumerate(hand):
            x, y = 336 + i * 50, 34 + abs(turn) * 0.8
            p.open(f'transform="rotate({turn} {x + 48} {y + 78})"')
            p.shadow(x, y, 96, 157, 6, 8, 5)
            p.put(str(CARDS / f'{number}.svg') if number else blank(), x, y, 96)
            p.close()

    return paint


def blank():
    """The card that belongs to no month."""
    p = Pic(330, 540, 49)
    p.path(rrect(0, 0, 330, 540, 18), '#2C1B1F')
    p.washi(13, 13, 304, 514, 8)
    return p


def sky(p, *colours):
    p.path(f'M0 0H{W}V{H}H0Z', p.lin([(i / (len(colours) - 1), c) for i, c in enumerate(colours)], 0, 0, 0, H))


def scenery(number, x, y, width, veil):
    """A place of the stories, veiled where the letters stand."""

    def paint(p):
        p.put(dojo() if number == 'hall' else str(CARDS.parent / f'GameStory/ground_{number}.svg'), x, y, width)
        p.path(f'M0 0H{W}V{H}H0Z', p.lin(((0, (veil, 0.85)), (0.5, (veil, 0.55)), (0.8, (veil, 0))), 0, 0, W, 0))

    return paint


def fair(p):
    """Lanterns at dusk."""
    sky(p, '#2A1F4E', '#8A3A5A', '#F09A4E')
    wheel(p, (446, 120), '#F8C46E', 0.2)
    p.path('M-10 6Q280 60 570 2', 'none', '#2C1B1F', 3)
    for x, y, size in ((196, 4, 58), (262, 8, 62), (508, -2, 74)):
        p.put(lantern(), x, y, size)


def room(p):
    """Paper doors with the evening behind them."""
    sky(p, '#FFF6DA', '#F9D9A0', '#EDB06C')
    lattice = ''.join(f'M{x} 10V152M{x + 31} 14V150' for x in range(22, 580, 62)) + 'M0 50H570M0 86H570M0 120H570'
    p.path(lattice, 'none', '#B57A48', 2.4, 0.75)
    p.path('M-10 -4H570V12H-10ZM-10 148H570V162H-10Z' + ''.join(f'M{x} 10h9V152h-9Z' for x in range(18, 580, 124)), '#7A4428')
    p.path(f'M0 162H{W}V{H}H0Z', p.lin(((0, '#C3AC66'), (1, '#8F7A40')), 0, 162, 0, H))
    p.path(f'M0 190H{W}', 'none', '#5E4F28', 2, 0.5)


def clouds(p):
    sky(p, '#2F4E7E', '#5C7FA3', '#B9CBDC')
    p.disc(446, 112, 98, '#FFFBEA')
    p.mist([(-40, 230, 186, 22), (-40, 150, 208, 20), (470, 600, 20, 20), (500, 600, 40, 18)], '#F6EFDF', 0.75)


def butterfly(x, y, turn, size):
    return lambda p: p.raw(place(MOTIFS['butterfly'](('#3D6EA8', '#FFFDF6')), x, y, turn, size))


def meadow(p):
    sky(p, '#F7C9C0', '#F9E0B8', '#CFE0A8')
    for i, x in enumerate((50, 140, 240, 330, 550)):
        p.raw(place(MOTIFS['peony']((('#D9748A', '#F0A04B')[i % 2], '#FBE3DC', GOLD)), x, 206 - i % 2 * 12, 0, 1 + i % 2 * 0.2))


def storm(p):
    sky(p, '#1B2248', '#39478A', '#8A5FA0')
    wheel(p, (446, 120), '#6F7CC8', 0.35)
    for x, y, turn, size in ((306, 52, 12, 1.1), (546, 60, -10, 1.2)):
        p.raw(place(MOTIFS['bolt']((GOLD,)), x, y, turn, size))


def drizzle(p):
    """Rain before the clouds of the slope."""
    sky(p, '#1B2848', '#3E5C88', '#86A8BC')
    for x, y, w, tone in ((300, 34, 250, '#4A648E'), (530, 60, 220, '#3E5480'), (470, 214, 260, '#5C7BA0')):
        cloud(p, x, y, w, tone)
    p.path(''.join(f'M{n(x)} {n(y)}l-9 {n(40 + x % 30)}' for x, y in ((p.r.uniform(0, W + 40), p.r.uniform(-30, H)) for _ in range(60))), 'none', '#DCECF4', 2.4, 0.5)


BANNERS = {
    'steps': ('はじめの一段', '一段ずつで、だいじょうぶです！', '#1B2C4E', scenery('60050002', -10, -250, 700, '#1B2248'), girl('dog', 'hemp', 'Smile3', 'down up')),
    'fair': ('今週のお祭り', '太鼓が鳴ったら、はじまりだ！', '#6F1420', fair, girl('tiger', 'festival', 'Smile3', 'hold raise')),
    'shrine': ('生肖神社', '当社の鈴は、いつでも鳴ります', '#7A1A22', scenery('60050007', 130, -130, 620, '#F3C08A'), girl('maiden', 'shrine', 'Smile1')),
    'girls': (
        '看板娘の部屋',
        'お茶は、十二人ぶんあります',
        '#6B2F1E',
        room,
        girl('rabbit', 'blossom', 'Smile3', 'cheek raise', x=412, y=52, width=166),
        girl('ox', 'wave', 'Smile2', x=316, y=50, width=166),
    ),
    'story': ('四十九枚め', '石段は三百六十五段、のはず', '#1B2C4E', clouds, cards(('62000010', -16), ('62000080', -3), (None, 10))),
    'outfit': (
        '蝶の舞',
        '止まったら、とまったっす！',
        '#8A3A2E',
        meadow,
        butterfly(250, 32, 20, 0.5),
        butterfly(318, 54, -24, 0.6),
        girl('horse', 'butterfly', 'Smile2', 'cheek cheek'),
        butterfly(450, 146, 12, 0.36),
    ),
    'festival': (
        '花札祭り',
        '対局のたびに、メダルがもらえる',
        '#6F1420',
        scenery('60050008', -190, -20, 940, '#5A1230'),
        girl('rabbit', 'curtain', 'Smile3', 'cards raise'),
    ),
    'calming': ('大物しずめ', '大きくなりすぎた子が、泣いています', '#10192E', drizzle, girl('dragon', 'storm', 'Sad', 'fold fold', x=322, y=-14, width=246)),
    'evening': (
        '宵祭り',
        'こいこいして勝つと、メダルがふえる',
        '#1A1638',
        scenery('60050011', 90, -70, 560, '#141B38'),
        girl('monkey', 'show', 'Smile3', 'raise hip'),
    ),
    'dojo': ('争奪道場', '三勝で昇段。段は、下がりません', '#3A1A12', scenery('hall', 0, -232, 600, '#5A2A1C'), girl('rooster', 'arrow', 'Smile1', 'hip point')),
    'contest': ('ランク戦', '迷ったら前だ！　前、どっちだ？', '#1A1638', storm, girl('boar', 'thunder', 'Smile1', 'hip point')),
}


# Over the stories of a festival that are told besides the first ones.
STORIES = {
    '613004': ('お化け屋敷', 'みんな、にこにこして出てきます', '#141B38', scenery('60050020', 0, -150, 560, '#141B38'), girl('boar', 'willow', 'Sad')),
    '613005': ('金魚すくい', 'こはる、百敗。相手は、金魚', '#1B2C4E', scenery('60050032', -20, -150, 640, '#1B2C4E'), girl('tiger', 'festival', 'Sad', 'hold raise')),
}


def families():
    """The first stories of a festival stand under a part of its banner."""
    groups = {'613001': 'festival', '613006': 'calming', '613003': 'evening'}
    return {f'Home/banner_{name}': lambda what=what: banner(*what) for name, what in BANNERS.items()} | {
        f'Storymenu/Banner/Storymenu_Event_Banner_{group}': lambda name=name: Copy(f'Home/banner_{name}', part=(8, 4, 526, 217), size=(446, 184))
        for group, name in groups.items()
    } | {f'Storymenu/Banner/Storymenu_Event_Banner_{group}': lambda what=what: banner(*what) for group, what in STORIES.items()}
