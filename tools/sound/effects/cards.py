"""What cards do: picked up, moved, laid, turned, slammed."""
import instruments as band
from effects.strokes import CARD, TWO_CARDS, TABLE, add, air, strum
from instruments import touch, track


def pick(rng):
    """Fingertip and paper let go of each other, the card springs free."""
    out = track(.16)
    let_go(out, rng)
    return out


def let_go(out, rng):
    for i in range(11):     # skin sticks and slips
        air(out, .002 + .0035 * i + rng.uniform(0, .002), rng.uniform(.006, .012), (.08 + .035 * i) * rng.uniform(.5, 1), 1500, 3000, rng, .3)
    touch(out, .046 + rng.uniform(0, .008), .5, [(CARD, 1)], rng)


def lay(out, first, force, rng):
    """One edge, the other edge, sometimes a last flutter."""
    touch(out, first, .5 * force, [(CARD, 1), (TABLE, .3)], rng)
    second = first + rng.uniform(.0035, .0065)
    touch(out, second, force, [(CARD, 1.4), (TABLE, .8)], rng)
    if rng.random() < .6:
        touch(out, second + rng.uniform(.008, .013), .16 * force, [(CARD, .8), (TABLE, .6)], rng)
    air(out, second, .045, .12 * force, 700, 2600, rng, .08)


def put(rng, force=.8):
    out = track(.28)
    air(out, 0, .032, .16 * force, 260, 1300, rng, .92)
    lay(out, .030, force, rng)
    return out


def move(rng):
    """The card leaves the fingers, flies for 0.3 s and lies down."""
    out = track(.56)
    free = track(.16)
    let_go(free, rng)
    add(out, free, .5)
    air(out, .05, .245, .13, 380, 1700, rng, .8)
    lay(out, .298, .62, rng)
    return out


def capture(rng):
    """Card claps on card, then both come down on the wood and slide home."""
    out = track(.40)
    touch(out, .001, 1, [(TWO_CARDS, 1.6), (TABLE, .35)], rng)
    air(out, .002, .030, .30, 900, 3400, rng, .06)
    down = rng.uniform(.062, .078)
    touch(out, down, .45, [(CARD, .9), (TABLE, 1.2)], rng)
    touch(out, down + rng.uniform(.004, .007), .75, [(CARD, 1.0), (TABLE, 1.8)], rng)
    air(out, down + .008, .075, .09, 900, 2100, rng, .2)
    return out


def turn(rng):
    """The edge is lifted, the card swings through the air and lies down."""
    out = track(.36)
    touch(out, .004, .16, [(CARD, .8)], rng)
    swing = rng.uniform(.105, .125)
    air(out, .012, swing, .22, 480, 2100, rng, .62)
    touch(out, .010 + swing, .30, [(CARD, 1), (TABLE, .6)], rng)
    touch(out, .010 + swing + rng.uniform(.006, .010), .42, [(CARD, .8), (TABLE, 1.2)], rng)
    return out


def slam(rng):
    """The card that makes a yaku: the whole table answers."""
    out = track(1.1)
    touch(out, .001, 1, [(TWO_CARDS, 1.8), (TABLE, 2.6)], rng)
    touch(out, .006, .8, [(CARD, 1.2), (TABLE, 2.2)], rng)
    band.drum(.002, .5, out, 98, .45, .7, 2)
    air(out, .010, .16, .16, 500, 2400, rng, .1)
    touch(out, .092, .2, [(CARD, 1), (TABLE, 1)], rng)
    strum(out, .012, 'G4 D5 G5', .5, .5, .018)
    return out
