"""The bodies that sound, and the strokes that all effects are made of."""
import math

import instruments as band
from instruments import Pluck, RATE, pitch, touch, track

# Hz, seconds to -60 dB, level
CARD = [(640, .030, .4), (910, .026, .5), (1770, .022, 1.1), (2420, .020, 1.6), (3380, .017, 1.8), (5100, .013, 1.5)]
TWO_CARDS = [(1120, .030, .8), (1930, .025, 1.3), (2880, .022, 1.8), (4150, .018, 1.9), (6300, .011, 1.2)]
TABLE = [(138, .085, .35), (221, .075, .40), (342, .060, .42), (505, .050, .45), (760, .036, .42), (1150, .025, .35)]
LACQUER = [(520, .060, .6), (1180, .045, .8), (2250, .028, .5), (3900, .014, .3)]
HOLLOW = [(870, .040, 1.0), (1990, .024, .8), (3300, .016, .8)]
GLASS = [(2350, .30, .5), (3720, .22, .7), (5480, .16, .6), (7350, .09, .4)]
CLAY = [(1130, .075, .9), (2060, .055, 1.0), (3350, .035, .6), (5200, .016, .3)]
GOLD = [(1980, .42, .5), (3310, .34, .8), (4870, .20, .5), (6900, .10, .3)]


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


def spring_open(out, at, bell, force, rng):
    """A small bell opens: both halves let go, and the ball in it rolls out."""
    for i, gap in enumerate((0, .034, .085, .150, .205, .245)):
        own = [(hz * rng.uniform(.95, 1.06), t60, level) for hz, t60, level in bell]
        touch(out, at + gap + rng.uniform(0, .012), force * (1, .7, .5, .36, .25, .17)[i], [(own, .6), (LACQUER, .25 if i == 0 else 0)], rng)
