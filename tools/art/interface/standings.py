"""Rankings: rows of players, their places, and what is counted."""
from faces import GIRLS
from labels import write
from pic import *


def place_row(own=False, w=984, h=136):
    """One player; her girl stands in a field of her colour and looks over its edge."""
    m = 8
    p = Pic(w + 2 * m, h + 2 * m, 5, edge=m, keep=(40, *halves(h + 2 * m)))
    x = y = m
    paper, lip, edge = (((0, '#FFF3C4'), (1, '#F3C860')), '#9A6A1E', GOLD) if own else (((0, '#FFFDF6'), (1, '#F1E5CB')), '#B99F72', '#CDB68C')
    p.path(cut(x, y + 7, w, h, 18, p.r), lip)
    p.path(cut(x, y, w, h, 18, p.r), p.lin(paper, 0, y, 0, y + h))
    p.path(rrect(x + 1, y + 1, w - 2, h - 2, 17), 'none', edge, 5 if own else 2)
    return p


def field(colour, w=196, h=128):
    """Slanted field of a girl's colour in a row."""
    p = Pic(w, h, 5, 1.5)
    p.path(f'M20 0H{w}L{w - 20} {h}H0Z', p.lin(((0, mix(colour, '#FFFDF6', 0.55)), (1, mix(colour, '#FFFDF6', 0.1))), 0, 0, 0, h))
    return p


METALS = {1: ('#FFF0B8', '#E9A92E', '#6A3A14'), 2: ('#FFFFFF', '#AEB9C8', '#3A4254'), 3: ('#FBD9BC', '#C77A45', '#5A2A18')}


def medal(place, size=104):
    """One of the first ten places, on a flower of twelve petals; without a number for all others."""
    p = Pic(size, size + 8, 4)
    c = size / 2
    if not place:
        p.path(rrect(4, 12, size - 8, size - 24, 16), '#F1E2BF', '#C9A873', 2.4)
        return p
    light, tone, line = METALS.get(place, ('#6A88AE', '#22395B', '#10192E'))
    d = ''.join(circle(*pol((c, c), c * 0.66, i * 30), c * 0.28) for i in range(12)) + circle(c, c, c * 0.72)
    p.path(d, line, line, 7, more=' transform="translate(0 5)"')
    p.path(d, line, line, 6)
    p.path(d, p.lin(((0, light), (1, tone)), 0, 0, 0, size))
    p.disc(c, c, c * 0.66, 'none', line, 2.4, 0.5)
    write(p, 'serif', str(place), c, c + 19, 52 if place < 10 else 46, INK if place < 4 else '#FFFDF6', room=60)
    return p


def period(w=740, h=100):
    """Which ranking, of which week."""
    p = Pic(w + 8, h + 15, 3, edge=4, keep=(60, *halves(h + 15)))
    x = y = 4
    p.path(rrect(x, y + 7, w, h, h / 2), '#0B0710', op=0.5)
    p.path(rrect(x, y, w, h, h / 2), p.lin(((0, '#16213C'), (0.55, INDIGO), (1, '#34527B')), 0, y, 0, y + h), '#10192E', 3)
    p.path(rrect(x + 7, y + 7, w - 14, h - 14, h / 2 - 7), 'none', GOLD, 2.6)
    return p


def counted(word, tone, w=124, h=56):
    """What the number beside it counts."""
    p = Pic(w, h, 3)
    p.path(cut(2, 5, w - 4, h - 8, 12, p.r), '#1C0A10', op=0.4)
    p.path(cut(2, 2, w - 4, h - 8, 12, p.r), tone, INK, 3)
    write(p, 'serif', word, w / 2, 38, 32, '#FFFDF6', room=w - 24)
    return p


PIECES = {
    'place-row': place_row,
    'place-row-own': lambda: place_row(True),
    'period-slip': period,
}


def families():
    icon, label = 'Ranking/ranking_rank_icon', 'Main/main_coins_label'
    words = {'shinki': ('神気', '#6B5791'), 'win': ('勝利', RED), 'event': ('メダル', INDIGO), 'dan': ('段位', PINE)}
    return (
        {f'{icon}.sheet/ranking_rank_icon_{place:02}': lambda place=place: medal(place) for place in range(1, 11)}
        | {f'{icon}.sheet/ranking_rank_icon_11over': lambda: medal(None)}
        | {f'{label}.sheet/main_coins_label_{name}': lambda what=what: counted(*what) for name, what in words.items()}
        | {f"Ranking/field_{girl['id']}": lambda girl=girl: field(girl['colour']) for girl in GIRLS}
    )
