#!/usr/bin/env python3
"""Draws the girls for small tiles into content/art/figures: python3 tools/art/figures/tiles.py [KEY ...]

face/KEY is 156 high and shows her face, without the tail, of which only a stray tip would be seen. All girls look equally near, because their eyes are equally wide and lie at the same height.
outfit/KEY, 316 × 304, shows all that she wears.
"""
import json
import re
import sys

from make import CONTENT, save
from portrait import GIRLS, standing

FACE, EYES, EYE_LEVEL = 156, 60, 81
OUTFIT, STANDS_AT, NEAR = (316, 304), 289, .184
FEET = 500, 1560
SCALE = 1.5


def eyes(key):
    """Their middle, and how wide they are."""
    parts = json.loads((CONTENT / f"text/figures/{key}.json").read_text(encoding="utf-8"))["parts"]
    picture = next(part for part in parts if part["name"] == "eyes")["pictures"]["Normal"]
    head = (CONTENT / f"art/figures/parts/{key}.sheet/{picture['sprite']}.svg").read_text(encoding="utf-8")[:300]
    w, h = (float(re.search(rf' {side}="([\d.]+)"', head)[1]) for side in ("width", "height"))
    return picture["at"][0] + w / 2, picture["at"][1] + h / 2, w


def tiles(key):
    x, y, w = eyes(key)
    unit = w / EYES
    save(CONTENT / f"art/figures/face/{key}.svg", standing(GIRLS[key], without=("tail",))[0], (round(x - FACE / 2 * unit), round(y - EYE_LEVEL * unit), round(FACE * unit), round(FACE * unit)), (FACE, FACE), SCALE)
    w, h = OUTFIT
    box = round(FEET[0] - w / 2 / NEAR), round(FEET[1] - STANDS_AT / NEAR), round(w / NEAR), round(h / NEAR)
    save(CONTENT / f"art/figures/outfit/{key}.svg", standing(GIRLS[key], "Smile1")[0], box, OUTFIT, SCALE)


if __name__ == "__main__":
    for wanted in sys.argv[1:] or GIRLS:
        tiles(wanted)
