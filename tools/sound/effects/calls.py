"""The calls of a match, its turns and its results."""
import instruments as band
from effects.strokes import CARD, TABLE, LACQUER, HOLLOW, air, note, strum
from instruments import CLAPPERS, RATE, touch, track


def koikoi(rng):
    """Clappers and drum for the word; when it has been heard, the strings run up and stay open."""
    out = track(1.9)
    touch(out, .004, .9, [(CLAPPERS, .42)], rng)
    band.drum(.004, .5, out, 98, .5, .6, 2)
    band.drum(.205, .24, out, 98, .4, .5, 3)
    strum(out, .58, 'G3 D4 G4 D5 G5', .48, .75, .050, -.002)
    band.bells(.84, .14, out, 4)
    return out


def shobu(rng):
    """One blow of everything, and the strings fall back to the ground."""
    out = track(1.8)
    touch(out, .004, 1, [(CLAPPERS, .5)], rng)
    band.drum(.004, .62, out, 88, .7, .7, 2)
    strum(out, .016, 'G5 D5 G4 D4 G3', .55, .85, .030, .004)
    band.drum(.50, .34, out, 88, .6, .5, 3)
    return out


def yaku(rng):
    """Clappers, a strummed koto in fifths and fourths, small bells above, the drum below."""
    out = track(1.9)
    touch(out, .005, .9, [(CLAPPERS, .45)], rng)
    strum(out, .020, 'G3 D4 G4 D5 G5', .62, .95)
    band.bells(.13, .22, out, 4)
    band.bells(.27, .12, out, 9)
    band.drum(.012, .42, out, 98, .5, .6, 2)
    return out


def line(rng):
    """A line of the result: wood and two strings, gone before the next one comes half a second later."""
    out = track(.8)
    touch(out, .005, .6, [(CLAPPERS, .30), (TABLE, .6)], rng)
    strum(out, .008, 'D4 G4 D5', .5, 1.0, .012, .001, .34)
    return out


def score(rng):
    """A plate slides in and stops."""
    out = track(.7)
    air(out, .002, .13, .13, 420, 1900, rng, .8)
    touch(out, .120, .55, [(LACQUER, 1), (TABLE, 1.2)], rng)
    band.small_drum(.121, .35, out, 3)
    note(out, .123, 'G4', .45, 1.0, .35)
    return out


def tick(rng):
    """One drop on hollow wood: dry, so that ten in a row don't tire."""
    out = track(.12)
    touch(out, .005, .8, [(HOLLOW, 1.5)], rng)
    return out


def counting(rng):
    """Counting beads: four to a loop of a quarter of a second."""
    out = track(.50)
    for i, force in enumerate((.50, .36, .44, .34)):
        touch(out, .01 + .0625 * i, force, [(HOLLOW, 1.2), (LACQUER, .3)], rng)
    size = int(.25 * RATE)
    return [out[n] + out[n + size] for n in range(size)]


def own_turn(rng):
    """Two strings call softly from across the table, never quite alike."""
    out = track(.95)
    second = .130 + rng.uniform(-.018, .030)
    note(out, .004, 'D5', rng.uniform(.38, .5), 1.3, .6)
    note(out, second, 'G5', rng.uniform(.40, .52), 1.2, .6)
    band.bells(second, .06, out, rng.randrange(3, 9))
    return out


def game_start(rng):
    """Clappers that hurry, then the drum opens the match."""
    out = track(2.0)
    for at, force in ((.004, .6), (.19, .5), (.32, .45), (.41, .4), (.48, .4)):
        touch(out, at, force, [(CLAPPERS, .45)], rng)
    band.drum(.58, .6, out, 88, .8, .7, 2)
    touch(out, .58, .9, [(CLAPPERS, .45)], rng)
    strum(out, .60, 'G3 D4 G4 D5', .55, .8)
    return out


def found(rng):
    """Somebody sits down at the other side."""
    out = track(1.2)
    band.small_drum(.004, .4, out, 1)
    band.small_drum(.12, .5, out, 2)
    strum(out, .24, 'D4 G4 D5 G5', .5, .9, .035)
    band.bells(.36, .12, out, 5)
    return out


def league(rng):
    """A flag is raised: drum, strings, bells."""
    out = track(1.8)
    band.drum(.004, .5, out, 92, .6, .6, 2)
    strum(out, .02, 'D4 A4 D5 A5', .55, .85, .06)
    band.bells(.25, .22, out, 4)
    return out


def stamp(rng):
    """A seal of boxwood, pressed on paper."""
    out = track(.34)
    air(out, 0, .020, .10, 300, 1300, rng, .9)
    touch(out, .019, .85, [(TABLE, 2.2), (HOLLOW, .5), (CARD, .5)], rng)
    air(out, .030, .060, .06, 700, 1800, rng, .2)
    return out


def table_shown(rng):
    """A tray is set down, its things chime."""
    out = track(1.1)
    touch(out, .004, .6, [(LACQUER, 1.2), (TABLE, 1.4)], rng)
    strum(out, .03, 'D4 A4 D5', .48, .9, .07)
    band.bells(.20, .12, out, 4)
    return out
