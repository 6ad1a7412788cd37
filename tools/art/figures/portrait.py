#!/usr/bin/env python3
"""A girl as one finished picture, for titles, banners and the like.

    python3 tools/art/figures/portrait.py GIRL OUTFIT [EXPRESSION [POSE [CROP]]] > OUT.svg

EXPRESSION is one of movements.json, CROP a view of characters.json. POSE names what the arm at the viewer's left and the one
at the right do, such as "hold cards", out of the ARMS in clothes.py; without it the arms rest as they do in the game.
"""
import json
import sys
from pathlib import Path

from bounds import bounds
from ink import *
from puppet import load, parts, svg

TEXTS = Path(__file__).resolve().parents[3] / "content/text/figures"
GIRLS = dict(load())


def shadow(body):
    x0, _, x1, _ = bounds(body)
    return f'<g opacity=".24">{oval((x0 + x1) / 2 + 14, 1556, (x1 - x0) / 2 + 26, 24, INK)}</g>'


def standing(g, expression="Normal", without=()):
    """The girl in the space of her figure, but for some parts and her shadow, and her body alone."""
    moves = json.loads((TEXTS / "movements.json").read_text(encoding="utf-8"))["expressions"][expression].get("parts", {})
    pieces = {name: piece for name, *piece in parts(g)}

    def moved(name, drawing):
        """The drawing as the expression moves its part and all that carry it."""
        if not name:
            return drawing
        carrier, (px, py), *_ = pieces[name]
        m = {"x": 0, "y": 0, "turn": 0, "stretch": 0, **moves.get(name, {})}
        size = f'{1 - m["stretch"] * .6:g} {1 + m["stretch"]:g}'
        at = f'translate({px + m["x"]} {py + m["y"]}) rotate({m["turn"]}) scale({size}) translate({-px} {-py})'
        return moved(carrier, f'<g transform="{at}">{drawing}</g>' if name in moves else drawing)

    drawn = {name: pictures.get(expression, pictures.get("")) for name, (*_, pictures) in pieces.items()}
    return "".join(moved(name, drawing) for name, drawing in drawn.items() if drawing and name not in without), drawn["body"]


def portrait(girl, outfit, expression="Normal", pose="", crop="view"):
    """The picture as SVG, ready to be put into another one; only the lower edge of the crop cuts her off."""
    g = GIRLS[f"{girl}-{outfit}"]
    if pose:
        g = {**g, "outfit": {**g["outfit"], "arms": pose.split()}}
    x, y, w, h = json.loads((TEXTS / "characters.json").read_text(encoding="utf-8"))["views"][crop]
    figure, body = standing(g, expression)
    figure = shadow(body) + figure
    frame = f"{x - 1000},{y - 1000}! {x + w + 1000},{y - 1000}! {x + w + 1000},{y + h}! {x - 1000},{y + h}!"
    return svg(place(clip(frame, figure), -x, -y), f"0 0 {w} {h}")


if __name__ == "__main__":
    if len(sys.argv) < 3:
        sys.exit(__doc__)
    print(portrait(*sys.argv[1:]), end="")
