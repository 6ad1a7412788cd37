#!/usr/bin/env python3
"""Draws the figures: python3 tools/art/figures/make.py [KEY ...]

Writes content/art/figures/parts/KEY.sheet/ with a picture for each part, content/text/figures/KEY.json, which says
how the parts hang together, and the small round icon content/art/figures/icon/KEY.svg; then everybody's crests and badges.
"""
import json
import math
import re
import shutil
import sys
from pathlib import Path

from bounds import bounds
from emblems import GRADES, MOST_STARS, badge, crest, stars
from puppet import SMALL, icon, load, parts

CONTENT = Path(__file__).resolve().parents[3] / "content"
MARGIN = 2          # clear rim, so that a turned edge stays smooth
PART_SCALE = 1
SMALL_SCALE = .5    # stamps are small
ICON_SIZE = 200
ICON_SCALE = 1.5


def renumber(drawing):
    """Gives the clips and fades of one file numbers of their own, so that a file only changes with its picture."""
    numbers = {}
    return re.sub(r"(?<=[\"#])c\d+(?=[\")])", lambda m: numbers.setdefault(m[0], f"c{len(numbers)}"), drawing)


def save(file, drawing, box, size, scale):
    x, y, w, h = box
    file.parent.mkdir(parents=True, exist_ok=True)
    file.write_text(f'<svg xmlns="http://www.w3.org/2000/svg" width="{size[0]}" height="{size[1]}" viewBox="{x} {y} {w} {h}" data-scale="{scale}">'
                    f"{renumber(drawing)}</svg>\n", encoding="utf-8")


def part_picture(folder, name, drawing, scale):
    x0, y0, x1, y1 = bounds(drawing)
    x, y = math.floor(x0) - MARGIN, math.floor(y0) - MARGIN
    size = math.ceil(x1) + MARGIN - x, math.ceil(y1) + MARGIN - y
    save(folder / f"{name}.svg", drawing, (x, y, *size), size, scale)
    return {"sprite": name, "at": [x, y]}


def figure(key, girl):
    folder = CONTENT / f"art/figures/parts/{key}.sheet"
    shutil.rmtree(folder, ignore_errors=True)
    described = []
    for name, carrier, pivot, sway, pictures in parts(girl):
        if pictures and not any(pictures.values()):
            continue
        part = {"name": name, "parent": carrier, "pivot": pivot, "sway": sway, "pictures": {
            picture: part_picture(folder, f"{name}-{picture}".rstrip("-"), drawing, SMALL_SCALE if picture in SMALL else PART_SCALE) if drawing else None
            for picture, drawing in pictures.items()}}
        described.append({k: v for k, v in part.items() if v})
    save(CONTENT / f"art/figures/icon/{key}.svg", icon(girl), (0, 0, 1000, 1000), (ICON_SIZE, ICON_SIZE), ICON_SCALE)
    lines = ",\n    ".join(json.dumps(part, ensure_ascii=False) for part in described)
    text = CONTENT / f"text/figures/{key}.json"
    text.parent.mkdir(parents=True, exist_ok=True)
    text.write_text(f'{{\n  "size": [1000, 1600],\n  "manner": "{girl["manner"]}",\n  "parts": [\n    {lines}\n  ]\n}}\n', encoding="utf-8")


def emblems(girls):
    """The crest and the badges of each character, and the stars of the outfits."""
    for character in json.loads((CONTENT / "text/figures/characters.json").read_text(encoding="utf-8"))["characters"]:
        girl, name = girls[character["variations"]["0011"][0]], f"Chara_{character['id']}"
        home = CONTENT / "art" / name
        save(home / f"{name}_icon.sheet/{name}_icon_outLine.svg", crest(girl, character["colour"]), (-51, -51, 103, 103), (96, 96), 1.5)
        for grade in range(GRADES if character["sign"] else 0):
            save(home / f"{name}_icon_subscription.sheet/{name}_icon_subscription_{grade}.svg", badge(girl, character["colour"], grade), (-63, -63, 128, 128), (96, 96), 1.5)
    for count in range(1, MOST_STARS + 1):
        save(CONTENT / f"art/Gatya/Image/Gatya_Cutin/Gatya_Star.sheet/Gatya_Star_{count}.svg", stars(count), (-30 * count - 4, -34, 320, 68), (320, 68), 2)


def main(wanted):
    girls = dict(load())
    if unknown := [key for key in wanted if key not in girls]:
        sys.exit(f"{unknown[0]} is not one of: {' '.join(girls)}")
    for key in wanted or girls:
        figure(key, girls[key])
    emblems(girls)


if __name__ == "__main__":
    main(sys.argv[1:])
