"""Card, table and button sounds: thick paper, wood, lacquer, a string that answers.

A sound is a row of contacts. Each contact is a burst of noise of a millisecond or two that drives the bodies
that touch; the air that a card pushes away comes before it, the second corner a few milliseconds after it.
What sounds over a match has the tones D and G only: these stay clear of the music at both of its speeds.
"""
import math
import random

import desk
import instruments as band
from instruments import CLAPPERS, Pluck, RATE, pitch, touch, track

# Hz, seconds to -60 dB, level
CARD = [(640, .030, .4), (910, .026, .5), (1770, .022, 1.1), (2420, .020, 1.6), (3380, .017, 1.8), (5100, .013, 1.5)]
TWO_CARDS = [(1120, .030, .8), (1930, .025, 1.3), (2880, .022, 1.8), (4150, .018, 1.9), (6300, .011, 1.2)]
TABLE = [(138, .085, .35), (221, .075, .40), (342, .060, .42), (505, .050, .45), (760, .036, .42), (1150, .025, .35)]
LACQUER = [(520, .060, .6), (1180, .045, .8), (2250, .028, .5), (3900, .014, .3)]
HOLLOW = [(870, .040, 1.0), (1990, .024, .8), (3300, .016, .8)]
GLASS = [(2350, .30, .5), (3720, .22, .7), (5480, .16, .6), (7350, .09, .4)]


def air(out, at, seconds, force, low, high, rng, peak=.6):
    """Moving air or sliding paper: noise whose colour rises towards its peak and falls after it."""
    v = w = 0.0
    for n in range(int(seconds * RATE)):
        u = n / (seconds * RATE)
        shape = (u / peak) ** 1.6 if u < peak else ((1 - u) / (1 - peak)) ** 1.3
        hz = low * (high / low) ** shape
        r = math.exp(-math.pi * hz * .9 / RATE)
        x = rng.uniform(-1, 1)
        y = 2 * r * math.cos(2 * math.pi * hz / RATE) * v - r * r * w + x * (1 - r)
        v, w = y, v
        out[int(at * RATE) + n] += force * shape * y


def add(out, sound, level):
    for n in range(min(len(out), len(sound))):
        out[n] += level * sound[n]


def note(out, at, name, force, level, seconds=None, wood=band.KOTO):
    """One string; after some seconds the hand stops it."""
    sound = track(len(out) / RATE)
    band.string([Pluck(at, pitch(name), force, damp=seconds)], wood, sound, 3)
    add(out, band.soundboard(sound, wood), level)


def strum(out, at, names, force, level, gap=.024, spread=.002, seconds=None):
    """A hand drawn over the strings, ever slower by `spread`."""
    for i, name in enumerate(names.split()):
        sound = track(len(out) / RATE)
        band.string([Pluck(at + gap * i + spread * i * i, pitch(name), force + .06 * i, damp=seconds)], band.KOTO, sound, i + 1)
        add(out, band.soundboard(sound, band.KOTO), level)


# Cards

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


# Buttons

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
    touch(out, .004, .42, [(LACQUER, 1.1)], rng)
    note(out, .005, 'G5', .34, 1.5, .07)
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
    touch(out, .004, .7, [(CARD, 1.4), (LACQUER, .5)], rng)
    air(out, .006, .10, .16, 900, 3000, rng, .3)
    note(out, .006, 'G4', .42, 1.3, .20)
    return out


# Calls and results

def koikoi(rng):
    """Clappers and drum for the word, then the strings run up and stay open."""
    out = track(1.6)
    touch(out, .004, .9, [(CLAPPERS, .42)], rng)
    band.drum(.004, .5, out, 98, .5, .6, 2)
    band.drum(.205, .3, out, 98, .4, .5, 3)
    strum(out, .30, 'G3 D4 G4 D5 G5', .48, .75, .050, -.002)
    band.bells(.56, .14, out, 4)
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
    """Two strings call from across the table."""
    out = track(.95)
    note(out, .004, 'D5', .5, 1.3, .6)
    note(out, .130, 'G5', .55, 1.2, .6)
    band.bells(.132, .06, out, 4)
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


# Rewards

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


def shards(out, at, count, force, rng):
    """Crystal breaks: a few clear splinters, ever smaller."""
    for i in range(count):
        pitched = [(hz * rng.uniform(.82, 1.2), t60 * rng.uniform(.5, 1), level) for hz, t60, level in GLASS]
        touch(out, at + .9 * rng.random() ** 2 * .16, force * (1 - .6 * i / count), [(pitched, .22)], rng)


def crystal(rng):
    out = track(1.0)
    touch(out, .004, .6, [(LACQUER, .8)], rng)
    shards(out, .004, 7, .5, rng)
    note(out, .02, 'D5', .45, 1.0, .5)
    return out


def rare_crystal(rng):
    out = track(1.7)
    touch(out, .004, .7, [(LACQUER, .8)], rng)
    shards(out, .004, 11, .55, rng)
    strum(out, .03, 'D4 A4 D5 A5', .52, .9, .035)
    band.bells(.16, .24, out, 4)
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


# name: (sound, variation, peak in dB)
SOUNDS = {
    '39990001': (decide, 0, -6), '39990002': (start, 0, -6), '39990003': (to_battle, 0, -5), '39990004': (choose, 0, -10), '39990005': (page, 0, -10),
    '39990006': (tab, 0, -10), '39990007': (cancel, 0, -9), '39990008': (back, 0, -9), '39990009': (refuse, 0, -8), '39990010': (found, 0, -6),
    '39990011': (draw_lots, 0, -5), '39990012': (present, 0, -7), '39990013': (filling, 0, -7), '39990014': (level_up, 0, -4), '39990015': (received, 0, -6),
    '39990016': (move, 0, -7), '39990017': (turn, 0, -8), '39990018': (capture, 0, -3), '39990019': (put, 0, -5), '39990020': (slam, 0, -2),
    '39990021': (league, 0, -5), '39990022': (stamp, 0, -6), '39990023': (chosen_card, 0, -8), '39990024': (koikoi, 0, -5), '39990025': (shobu, 0, -4),
    '39990026': (line, 0, -7), '39990027': (score, 0, -8), '39990029': (tick, 0, -7), '39990030': (table_shown, 0, -7),
    '39990031': (crystal, 0, -7), '39990032': (rare_crystal, 0, -5), '39990033': (smoke, 0, -7), '39990034': (own_turn, 0, -8), '39990035': (gauge_full, 0, -5),
    '39990037': (board, 0, -7), '39990038': (signature, 0, -7), '39990039': (game_start, 0, -4), '39990040': (limit_up, 0, -4), '39990048': (guard, 0, -6),
    '39990049': (soothe, 0, -4), '39990051': (menace, 0, -4), '39990052': (answer, 0, -8),
    'yaku': (yaku, 0, -5),
    **{f'card-{name}-{i + 1}': (sound, i, peak) for name, sound, peak in (('pick', pick, -11), ('move', move, -7), ('put', put, -5), ('capture', capture, -3), ('turn', turn, -8)) for i in range(3)},
}
LOOPS = {'39990028': (counting, -5)}


def place(sound, seconds):
    """Stands the sound in the room of the music, and lets it fade before its end."""
    out = track(len(sound) / RATE + seconds)
    add(out, sound, 1)
    left, right = desk.room(out, seconds)
    add(out, left, .12)
    add(out, right, .12)
    top = max(map(abs, out))
    for n in range(len(out)):       # the blow itself gives way a little, so that its body is heard over music
        out[n] = math.tanh(2.2 * out[n] / top)
    fade = len(out) // 4
    for n in range(fade):
        out[len(out) - fade + n] *= .5 + .5 * math.cos(math.pi * n / fade)
    return out


def render(name):
    if name in LOOPS:
        play, peak = LOOPS[name]
        sound = play(random.Random(name))
        gain = 10 ** (peak / 20) / max(map(abs, sound))
        return [v * gain for v in sound]
    play, variation, peak = SOUNDS[name]
    sound = play(random.Random(f'{play.__name__}{variation}'))
    sound = place(sound, .6 if len(sound) > RATE else .22)
    gain = 10 ** (peak / 20) / max(map(abs, sound))
    last = max(n for n, v in enumerate(sound) if abs(v * gain) > .0004)
    return [v * gain for v in sound[:last + 200]]
