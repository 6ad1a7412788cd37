#!/usr/bin/env python3
"""Draws the pictures of items, and of what can be chosen for a girl, into content/art/items: python3 tools/art/figures/items.py [ID ...]"""
import sys

import props
from bounds import bounds
from gifts import care, cloth, food, staging, wares
from girls.visitor import MASK
from ink import *
from make import CONTENT, save

SIZE, SCALE, MARGIN = 160, 1.75, 4


def turn(draw, degrees):
    """Laid aslant, so that a long thing fills the square."""
    return lambda: place(draw(), 0, 0, degrees)


EVERYBODYS = (food.tea, food.bun, wares.bouquet, wares.postcard, cloth.brocade)
OF_GIRLS = (
    (wares.box, food.cracker, props.abacus, food.wafer, wares.silver_bell),
    (food.green_tea, food.black_beans, wares.incense, cloth.dyed, wares.hot_water_bottle),
    (food.pickled_plums, props.fan, food.leaf_dumplings, wares.paper_tiger, cloth.braid),
    (food.cherry_cake, food.moon_dumplings, cloth.gloves, wares.mortar, cloth.bookmark),
    (wares.crystal, wares.wisteria_charm, food.candy_floss, wares.plate, wares.seahorse),
    (cloth.scent_pouch, wares.flute, wares.ink_stick, food.omelette, wares.hairpin),
    (wares.comb, food.candied_carrots, turn(props.bell_rope, 40), cloth.straw_sandals, cloth.diary),
    (props.wool_ball, cloth.pillow, food.honey_drink, wares.cloud_picture, cloth.fluffy_socks),
    (props.peach, cloth.hat, lambda: MASK, wares.acorns, wares.glass_bead),
    (food.flower_tea, props.mirror_disc, wares.temple_bell, cloth.clogs, wares.sunrise_print),
    (wares.ball, food.bone_cracker, props.drum, cloth.blanket, wares.portrait),
    (wares.umbrella, food.chestnut_rice, food.rice_pops, cloth.rain_book, cloth.pink_socks),
)
FOR_CARDS = (care.polishing_cloth, care.shell_white, care.mineral_paints, care.gold_paint, care.mother_of_pearl)
ITEMS = {f"2001{girl:03}{number}": draw for girl, gifts in enumerate((EVERYBODYS, *OF_GIRLS)) for number, draw in enumerate(gifts, 1)}
ITEMS |= {f"2001900{number}": draw for number, draw in enumerate(FOR_CARDS, 1)} | {"20110001": care.feast_medal} | staging.choices()


def picture(item):
    """The drawing as large as it fits into the square."""
    drawing = ITEMS[item]()
    x0, y0, x1, y1 = bounds(drawing)
    size = max(x1 - x0, y1 - y0) * SIZE / (SIZE - 2 * MARGIN)
    box = (round((x0 + x1 - size) / 2, 1), round((y0 + y1 - size) / 2, 1), round(size, 1), round(size, 1))
    save(CONTENT / f"art/items/{item}.svg", drawing, box, (SIZE, SIZE), SCALE)


for wanted in sys.argv[1:] or ITEMS:
    picture(wanted)
