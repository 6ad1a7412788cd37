"""What the player gets, and what happens outside a match."""
import instruments as band
from effects.strokes import CARD, TABLE, LACQUER, HOLLOW, CLAY, GOLD, air, note, spring_open, strum
from instruments import touch, track


def present(rng):
    out = track(1.2)
    strum(out, .004, 'A4 D5 A5', .46, 1.1, .085)
    band.bells(.18, .16, out, 4)
    return out


def filling(rng):
    """Strings climb while a bar fills."""
    out = track(2.1)
    for i, name in enumerate('D4 E4 G4 A4 B4 D5 E5 G5 A5'.split()):
        note(out, .01 + .165 * i - .004 * i * i, name, .34 + .03 * i, 1.0, .5)
    band.bells(1.17, .16, out, 4)
    return out


def level_up(rng):
    """A run, the drum, and a broad chord with bells."""
    out = track(2.6)
    strum(out, .004, 'D4 E4 G4 A4 B4 D5 E5 G5', .40, .8, .048, -.001, .5)
    band.drum(.40, .45, out, 98, .6, .5, 2)
    strum(out, .40, 'G3 D4 A4 D5 A5', .6, 1.0, .018)
    band.bells(.42, .3, out, 4)
    band.bells(.66, .16, out, 9)
    return out


def received(rng):
    out = track(1.4)
    strum(out, .004, 'D4 G4 A4 D5', .45, .95, .075)
    band.bells(.24, .22, out, 4)
    return out


def limit_up(rng):
    """A drum wakes up under rising strings until the lid flies open."""
    out = track(3.2)
    for i in range(12):
        band.drum(.01 + .15 * i - .0035 * i * i, .10 + .022 * i, out, 98, .35, .5, i + 1)
    for i, name in enumerate('D4 G4 A4 D5 G5'.split()):
        note(out, .12 + .24 * i, name, .36 + .04 * i, .9, .9)
    band.drum(1.40, .6, out, 88, .8, .7, 30)
    strum(out, 1.40, 'G3 D4 G4 D5 A5', .62, 1.0, .016)
    band.bells(1.43, .32, out, 4)
    band.bells(1.72, .16, out, 9)
    return out


def clay_bell(rng):
    """A bell of clay opens, and a string tells that something was in it."""
    out = track(.8)
    spring_open(out, .004, CLAY, .7, rng)
    note(out, rng.uniform(.06, .075), 'D5', rng.uniform(.38, .46), 1.1, .4)
    return out


def gold_bell(rng):
    """A golden one, with more strings; up to ten of them follow each other."""
    out = track(1.3)
    spring_open(out, .004, GOLD, .55, rng)
    strum(out, rng.uniform(.06, .075), 'A4 D5 A5', rng.uniform(.42, .50), .9, rng.uniform(.032, .040), seconds=.7)
    return out


def smoke(rng):
    """A puff, and after it something glitters that wasn't there."""
    out = track(1.5)
    band.drum(.004, .22, out, 76, .3, .3, 2)
    air(out, .002, .42, .42, 240, 900, rng, .12)
    air(out, .04, .50, .14, 900, 2600, rng, .2)
    band.bells(.58, .2, out, 4)
    note(out, .60, 'A5', .36, .8, .6)
    return out


def gauge_full(rng):
    """The meter is full: strings run round and round, higher each time."""
    out = track(2.6)
    for i, name in enumerate('D4 G4 A4 G4 A4 D5 A4 D5 G5 D5 G5 A5'.split()):
        note(out, .01 + .105 * i, name, .32 + .02 * i, .9, .5)
    band.bells(1.20, .34, out, 4)
    band.bells(1.42, .2, out, 9)
    strum(out, 1.27, 'D4 A4 D5', .5, .8, .02)
    return out


def board(rng):
    """A wooden board is hung up, its paper unrolls."""
    out = track(.8)
    touch(out, .004, .7, [(TABLE, 1.8), (HOLLOW, .5)], rng)
    touch(out, .085, .35, [(TABLE, 1.4), (HOLLOW, .3)], rng)
    air(out, .13, .34, .22, 900, 2700, rng, .5)
    touch(out, .46, .22, [(CARD, 1)], rng)
    return out


def signature(rng):
    """Two strokes of the brush, then the seal."""
    out = track(.95)
    air(out, .004, .16, .16, 800, 2400, rng, .35)
    air(out, .19, .24, .20, 600, 2700, rng, .25)
    touch(out, .52, .85, [(TABLE, 2.2), (HOLLOW, .45), (CARD, .4)], rng)
    return out


def draw_lots(rng):
    """Everything glitters: the great strum of the shrine."""
    out = track(2.4)
    strum(out, .004, 'D4 E4 G4 A4 B4 D5 E5 G5 A5 B5', .40, .75, .040)
    band.bells(.10, .18, out, 3)
    band.bells(.44, .34, out, 4)
    band.drum(.56, .36, out, 98, .6, .5, 2)
    return out


def guard(rng):
    """A charm spreads its arms."""
    out = track(1.6)
    air(out, .002, .34, .16, 420, 1700, rng, .5)
    strum(out, .06, 'D4 G4 D5', .42, 1.1, .09)
    band.bells(.10, .14, out, 4)
    band.bells(.40, .10, out, 9)
    return out


def soothe(rng):
    """A great charm: the anger leaves the room."""
    out = track(3.2)
    band.drum(.004, .5, out, 80, .9, .6, 2)
    air(out, .002, .8, .22, 300, 1900, rng, .3)
    strum(out, .10, 'D4 G4 A4 D5 G5 A5', .45, .95, .13)
    for i in range(5):
        band.bells(.45 + .28 * i, .26 - .04 * i, out, 4 + i)
    return out


def menace(rng):
    """Somebody large comes closer."""
    out = track(3.4)
    air(out, .002, 1.6, .30, 120, 460, rng, .85)
    for at, force in ((.004, .34), (.62, .42), (1.20, .52), (1.66, .7)):
        band.drum(at, force, out, 72, .9, .6, int(at * 100) + 2)
    for at, name in ((.02, 'D3'), (.64, 'D3'), (1.22, 'Eb3'), (1.68, 'D3')):
        note(out, at, name, .6, 1.1, .55 if at < 1.6 else None, band.BASS_KOTO)
    return out


def answer(rng):
    """A page of a story is chosen: a wooden bead, two soft strings."""
    out = track(.9)
    touch(out, .004, .5, [(HOLLOW, .7), (LACQUER, .6)], rng)
    note(out, .008, 'E4', .4, 1.3, .5)
    note(out, .090, 'B4', .44, 1.2, .5)
    return out
