#!/usr/bin/python3
"""Draws the places of the stories into content/art/GameStory.

    tools/art/places/make.py [NAME or ID ...]      all without an argument
"""
import sys
from scene import Path  # first of all: it tells where the tools of the interface are
import early_landings, festival, heights, indoors, late_landings, mio, near, plain, shrine, stair, teahouse, tearoom, weather, white, wings

ART = Path(__file__).resolve().parents[3] / 'content/art/GameStory'
GROUNDS = {
    '60050001': stair.stair_day,
    '60050002': stair.stair_night,
    '60050003': stair.last_step,
    '60050004': teahouse.teahouse_dusk,
    '60050005': tearoom.teahouse_day,
    '60050006': tearoom.teahouse_lamps,
    '60050007': shrine.shrine,
    '60050008': festival.festival,
    '60050009': festival.star_festival,
    '60050010': festival.late_star_festival,
    '60050011': heights.fireworks,
    '60050012': heights.treetop,
    '60050013': weather.snow_landing,
    '60050014': weather.rain_bridge,
    '60050015': mio.mio_house,
    '60050016': mio.mio_room,
    '60050017': indoors.bookshelf,
    '60050018': indoors.play,
    '60050020': plain.night,
    '60050021': plain.white,
    '60050031': early_landings.january,
    '60050032': early_landings.february,
    '60050033': early_landings.march,
    '60050034': early_landings.april,
    '60050035': early_landings.may,
    '60050036': early_landings.june,
    '60050037': late_landings.july,
    '60050038': late_landings.august,
    '60050039': late_landings.september,
    '60050040': late_landings.october,
    '60050041': late_landings.november,
    '60050042': late_landings.december,
    **{f'600501{strokes:02}': lambda strokes=strokes: white.white_card(strokes) for strokes in white.PLACES},
    '60050109': near.backs,
    '60050110': near.pair,
    '60050111': near.boar_deer_butterflies,
    '60050112': near.one_missing,
    '60050113': near.dumpling,
    '60050114': near.contract,
    '60050115': near.not_for_sale,
    '60050116': near.wet_page,
    '60050117': near.coin,
    '60050118': lambda: near.letter('たまきはいらない'),
    '60050119': lambda: near.letter('たまき、はいらない'),
    '60050120': near.parcel,
    '60050121': near.rice_cake,
    '60050122': near.lots,
    '60050123': near.cups,
    '60050124': lambda: near.note(316, *near.THANKS[:-1]),
    '60050126': lambda: near.note(316, *near.THANKS),
    '60050127': lambda: near.alone(62000050),
    '60050128': lambda: near.alone(62000120),
    '60050125': lambda: near.note(317, '遅刻三十回で、', 'もう待たない。', 'きっぱり。　あかね'),
}
HANGING = {'lantern': teahouse.lantern, 'sun': indoors.sun, 'wish': festival.last_wish, 'bell': late_landings.bell}  # what swings in front of a ground
BESIDE = {f'{key}_beside': lambda draw=draw: wings.beside(draw) for key, draw in GROUNDS.items()}


def wanted(key, draw):
    return not sys.argv[1:] or key in sys.argv or draw.__name__ in sys.argv


ART.mkdir(parents=True, exist_ok=True)
for kind, pictures in (('ground_', GROUNDS), ('ground_', BESIDE), ('', HANGING)):
    for key, draw in pictures.items():
        if wanted(key, draw):
            draw().save(ART / f'{kind}{key}.svg')
