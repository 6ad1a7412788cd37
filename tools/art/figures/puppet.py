"""How a girl is cut into parts, and where these hang and turn."""
import importlib
from pathlib import Path

from arms import FRONT, RAISED, arm
from clothes import body
from head import LOOKS, brows, ear, eyes, hair, hair_back, lock, mouth, ornament, skull
from ink import *

NECK = (500, 780)
WORDS = ("bow", "cheer", "wail", "thank", "ponder")     # what the stamps say, in the order of a girl's `stamps`
SMALL = ("weep", "bow", "cheer", "wail")                # pictures that are only seen in stamps


def load():
    """Every girl in every outfit: key and table."""
    for file in sorted(Path(__file__).with_name("girls").glob("*.py")):
        girl = importlib.import_module("girls." + file.stem).GIRL
        usual = next(iter(girl["outfits"]))
        for name, outfit in girl["outfits"].items():
            yield f"{file.stem}-{name}", {**girl, **outfit.get("girl", {}), "outfit": outfit, "manner": file.stem, "stamps": girl["stamps"] if name == usual else ()}


def sway(tip, beat, damping, limit):
    return dict(tip=tip, beat=beat, damping=damping, limit=limit)


def parts(g):
    """All parts, made smaller for girls whose ears or horns would not fit otherwise."""
    size = g.get("size", 1)
    at = lambda p: (round(500 + (p[0] - 500) * size), round(1560 + (p[1] - 1560) * size))
    for name, carrier, pivot, swaying, pictures in pieces(g):
        if size != 1:
            pictures = {k: v and place(v, 500 * (1 - size), 1560 * (1 - size), 0, size) for k, v in pictures.items()}
            swaying = swaying and {**swaying, "tip": at(swaying["tip"])}
        yield name, carrier, at(pivot), swaying, pictures


def pieces(g):
    """From back to front: name, carrier, pivot, sway, and the drawing for each picture name."""
    looks = lambda draw, *more: {name: draw(g, look) for name, look in (*LOOKS.items(), *more)}
    tail = g.get("tail_joint", ((600, 1380), (900, 1250)))
    locks = g["hair"].get("joint", ((200, 640), (200, 1000)))
    other = lambda p: (1000 - p[0], p[1])
    yield "figure", None, (500, 1560), None, {}
    yield "tail", "body", tail[0], sway(tail[1], 1.5, .35, 22), {"": g.get("tail", "")}
    if "tail" in g["hair"]:
        drawing, joint, tip = g["hair"]["tail"]
        yield "hair-tail", "head", joint, sway(tip, 1.4, .3, 16), {"": drawing}
    yield "hair-back", "head", NECK, sway((500, 1100), 1.8, .5, 3), {"": hair_back(g)}
    yield "body", "figure", (500, 1500), None, {"": body(g)}
    yield "arm-right", "body", (628, 850), sway((800, 1220), 2.2, .45, 14), arms(g, "right", False)
    yield "arm-left", "body", (372, 850), sway((200, 1220), 2.2, .45, 14), arms(g, "left", False)
    yield "lock-left", "head", locks[0], sway(locks[1], 1.7, .35, 14), {"": lock(g, "left")}
    yield "lock-right", "head", other(locks[0]), sway(other(locks[1]), 1.7, .35, 14), {"": lock(g, "right")}
    ears = g.get("ear_joint", ((280, 240), (150, 110)))
    yield "ear-left", "head", ears[0], sway(ears[1], 3, .3, 12), {"": ear(g, "left")}
    yield "ear-right", "head", other(ears[0]), sway(other(ears[1]), 3, .3, 12), {"": ear(g, "right"), **({"up": ear(g, "right", "ears_up")} if "ears_up" in g else {})}
    yield "head", "body", NECK, None, {"": ear(g, "left", "horns") + ear(g, "right", "horns") + skull(g) + hair(g) + ornament(g)}
    yield "mouth", "head", NECK, None, looks(mouth, ("weep", "weep"))
    yield "eyes", "head", NECK, None, looks(eyes, ("blink", "blink"), ("wink", "wink"), ("weep", "weep"))
    yield "brows", "head", NECK, None, looks(brows)
    yield "arm-right-front", "body", (628, 850), sway((880, 760), 2.6, .4, 14), arms(g, "right", True)
    yield "arm-left-front", "body", (372, 850), sway((120, 760), 2.6, .4, 14), arms(g, "left", True)


def arms(g, side, front):
    """What an arm does at rest, and when a movement asks for it by name; an arm before the face is a part of its own."""
    which = side == "right"
    rest = g["outfit"].get("arms", ("hold", "down"))[which]
    poses = {"": rest, "up": RAISED.get(rest, "up")} | {word: pose.split()[which] for word, pose in zip(WORDS, g["stamps"])}
    if which and rest not in RAISED:
        poses["gesture"] = g["gesture"]
    return {name: arm(g, side, pose) if (pose in FRONT) == front else None for name, pose in poses.items() if not name or pose != rest}


def still(g, look="Normal", only=None):
    """The whole figure at rest in one drawing."""
    return "".join(pictures.get(look, pictures.get("")) or "" for name, *_, pictures in parts(g) if not only or name in only)


def icon(g, look="Normal"):
    """Round face icon: the lower half stays inside the disc, ears and ornaments stand over its rim."""
    zoom, down, low = g.get("icon", (1.08, -16, 540))       # low: down to where ears and horns stand out of the disc
    x = 500 - math.sqrt(430 ** 2 - (low - 530) ** 2)
    frame = both(f"500,960 310,925 170,826 {x:.0f},{low}! -20,{low}! -20,-20!")
    size = g.get("size", 1)
    r = oval(500, 530, 466, 466, g["outfit"].get("coat", g["outfit"])["cloth"][0]) + oval(500, 530, 432, 432, g["ground"])
    rim = [g["hair"]["front"]]
    for side, m in (("left", points), ("right", mirror)):
        rim += [m(e["outline"]) for e in (*g["ears"], *g.get("horns", ())) if e.get("only", side) == side]
    halo = f'<path d="{"".join(map(d, rim))}" fill="none" stroke="{WASHI}" stroke-width="{38 / size:.3g}" stroke-linejoin="round"/>'
    halo = place(halo, 500 * (1 - size), 1560 * (1 - size), 0, size)
    only = ("hair-tail", "hair-back", "body", "lock-left", "lock-right", "ear-left", "ear-right", "head", "mouth", "eyes", "brows")
    return r + clip(frame, place(halo + still(g, look, only), 500 * (1 - zoom), down, 0, zoom))


def svg(inner, box="0 0 1000 1600", attributes=""):
    return f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{box}"{attributes}>{inner}</svg>\n'
