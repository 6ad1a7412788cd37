#!/usr/bin/python3
"""Draws the places of the stories into content/art/GameStory.

    tools/art/places/make.py [NAME or ID ...]      all without an argument
"""
import sys
from scene import Path  # first of all: it tells where the tools of the interface are
import festival, heights, indoors, landing, mio, plain, shrine, stair, teahouse, tearoom, weather, wings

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
    '60050019': landing.landing,
    '60050020': plain.night,
    '60050021': plain.white,
}
HANGING = {'lantern': teahouse.lantern, 'sun': indoors.sun, 'wish': festival.last_wish}  # what swings in front of a ground
BESIDE = {f'{key}_beside': lambda draw=draw: wings.beside(draw) for key, draw in GROUNDS.items() if draw.__module__ not in ('landing', 'plain')}
FLOWERS = {f'{month:02}': lambda month=month: landing.flower(month) for month in range(1, 13)}


def wanted(key, draw):
    return not sys.argv[1:] or key in sys.argv or draw.__name__ in sys.argv


ART.mkdir(parents=True, exist_ok=True)
for kind, pictures in (('ground_', GROUNDS), ('ground_', BESIDE), ('flower_', FLOWERS), ('', HANGING)):
    for key, draw in pictures.items():
        if wanted(key, draw):
            draw().save(ART / f'{kind}{key}.svg')
