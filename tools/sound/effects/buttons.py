"""What buttons answer."""
import instruments as band
from effects.strokes import CARD, TABLE, LACQUER, air, note, strum
from instruments import touch, track


def decide(rng):
    """A fingertip on a lacquered lid, with a string answering."""
    out = track(.55)
    touch(out, .005, .8, [(LACQUER, 1.4), (TABLE, .5)], rng)
    note(out, .007, 'D5', .5, 1.8, .28)
    return out


def start(rng):
    """The same lid, and two strings: something begins."""
    out = track(.9)
    touch(out, .005, .85, [(LACQUER, 1.4), (TABLE, .7)], rng)
    note(out, .007, 'D5', .5, 1.6, .5)
    note(out, .085, 'G5', .6, 1.6, .55)
    return out


def to_battle(rng):
    """Lid, drum and three strings: now it gets serious."""
    out = track(1.2)
    touch(out, .005, .9, [(LACQUER, 1.2), (TABLE, .9)], rng)
    band.drum(.006, .34, out, 98, .45, .5, 2)
    strum(out, .010, 'D4 G4 D5', .55, 1.1, .045, .006, .7)
    return out


def choose(rng):
    """A fingernail on the lid and the shortest of strings."""
    out = track(.3)
    touch(out, .004, rng.uniform(.36, .46), [(LACQUER, 1.1)], rng)
    note(out, rng.uniform(.005, .009), 'G5', rng.uniform(.28, .38), 1.5, .07)
    return out


def page(rng):
    """A sheet of paper turned over, touched by a string."""
    out = track(.34)
    air(out, .002, .075, .20, 900, 3600, rng, .6)
    touch(out, .058, .34, [(CARD, 1.1), (LACQUER, .3)], rng)
    note(out, .060, 'D5', .34, 1.1, .10)
    return out


def tab(rng):
    out = track(.3)
    touch(out, .004, .40, [(LACQUER, .8), (CARD, .5)], rng)
    note(out, .005, 'D5', .34, 1.4, .08)
    return out


def cancel(rng):
    """The lid is put back: duller, and the string sinks."""
    out = track(.45)
    touch(out, .005, .40, [(LACQUER, .8), (TABLE, 1.2)], rng)
    touch(out, .058, .55, [(TABLE, 2.0), (LACQUER, .35)], rng)
    note(out, .060, 'G4', .35, 1.6, .12)
    return out


def back(rng):
    """A sliding door closes softly."""
    out = track(.42)
    air(out, .002, .09, .16, 420, 1500, rng, .85)
    touch(out, .088, .5, [(TABLE, 2.0), (LACQUER, .5)], rng)
    note(out, .090, 'D4', .34, 1.5, .12)
    return out


def refuse(rng):
    """Two dull knocks: it can't be done."""
    out = track(.34)
    touch(out, .005, .55, [(TABLE, 2.2), (LACQUER, .2)], rng)
    touch(out, .110, .42, [(TABLE, 2.2), (LACQUER, .15)], rng)
    return out


def chosen_card(rng):
    """The card snaps out of the hand."""
    out = track(.42)
    touch(out, .004, rng.uniform(.62, .74), [(CARD, 1.4), (LACQUER, .5)], rng)
    air(out, .006, rng.uniform(.08, .12), .16, 900, 3000, rng, .3)
    note(out, rng.uniform(.006, .012), 'G4', rng.uniform(.34, .44), 1.3, .20)
    return out
