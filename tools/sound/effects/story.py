"""What is heard in the stories and between the rounds: weather, doors, hands at work, people."""
import math

import instruments as band
from effects.strokes import CARD, TABLE, LACQUER, HOLLOW, GLASS, add, air, note
from girls import GIRLS
from instruments import RATE, resonate, touch, track
from voices import VOWELS, Line, Sound, say

BRONZE = [(131, 6.5, .8), (131.9, 6.0, .7), (262, 5.0, 1.2), (315, 4.0, 1.3), (393, 3.2, 1.2), (530, 2.4, 1.2), (706, 1.6, 1.1), (1085, .8, 1.0), (1620, .4, .8)]      # Hz, seconds to -60 dB, level
PLANK = [(112, .16, .8), (187, .12, .9), (301, .09, .8), (466, .06, .6), (840, .035, .4)]


def temple_bell(rng):
    """The bell that counts the hours: a beam against bronze, and it hums for long."""
    out = track(6.5)
    resonate(band.burst(.012, rng, 40, 2600, .001), BRONZE, out, 200, 1.0)
    touch(out, .005, .35, [(PLANK, 1.2)], rng)
    return out


def announcement(rng):
    """Four small gongs: the shrine has something to say."""
    out = track(2.6)
    for i, (at, name) in enumerate(((.004, 'G4'), (.30, 'D5'), (.60, 'B4'), (.90, 'E5'))):
        hz = band.pitch(name)
        resonate(band.burst(.004, rng, 200, 3500), [(hz, 1.5, 1.0), (hz * 2.756, .5, .25), (hz * 5.404, .18, .08)], out, int(at * RATE), .9 if i < 3 else 1.1)
    return out


def rain(rng):
    """It comes, falls on roof and leaves, and moves on: eleven seconds."""
    out = track(11)
    soft = dark = 0.0
    for n in range(len(out)):
        x = rng.gauss(0, 1)
        soft += .22 * (x - soft)
        dark += .05 * (soft - dark)
        out[n] = .030 * (soft - dark)
    for _ in range(2600):
        at, hz = rng.uniform(0, 10.8), rng.uniform(700, 3800)
        resonate([1.0], [(hz, rng.uniform(.006, .022), 1.0)], out, int(at * RATE), .12 * rng.random() ** 3)
    for n in range(len(out)):
        t = n / RATE
        out[n] *= math.sin(math.pi / 2 * min(1, t / 1.6, (11 - t) / 3)) * (1 + .12 * math.sin(1.1 * t) + .08 * math.sin(2.7 * t))
    return out


def drip(out, at, force, rng):
    """A drop closes a bubble, and the bubble sings upwards."""
    low, phase = rng.uniform(620, 900), 0.0
    for n in range(int(.075 * RATE)):
        t = n / RATE
        phase += 2 * math.pi * low * (1 + 9 * t) / RATE
        out[int(at * RATE) + n] += force * math.sin(phase) * math.exp(-t / .014) * min(1, t / .001)


def drips(rng):
    out = track(3.4)
    for at in (.01, .62, .95, 1.72, 2.06, 2.75):
        drip(out, at + rng.uniform(0, .08), rng.uniform(.4, .9), rng)
    return out


def drop(rng):
    """A single one."""
    out = track(.3)
    drip(out, .01, .9, rng)
    return out


def tread(out, at, rng):
    """The heel of a wooden sandal on stone, then its toe."""
    touch(out, max(.004, at), rng.uniform(.5, .65), [(HOLLOW, 1.2), (PLANK, .5)], rng)
    touch(out, at + .075, rng.uniform(.28, .36), [(HOLLOW, .9), (TABLE, .6)], rng)


def footsteps(rng):
    out = track(2.3)
    for i in range(5):
        tread(out, .01 + .41 * i + rng.uniform(-.015, .015), rng)
    return out


def step(rng):
    out = track(.5)
    tread(out, .01, rng)
    return out


def tea(rng):
    """Tea is poured until the cup is full, and the pot is put down."""
    out = track(2.6)
    for i in range(210):
        u = i / 210
        hz, at = (420 + 520 * u) * rng.uniform(.75, 1.5), .05 + 1.55 * u
        resonate([1.0], [(hz, rng.uniform(.02, .05), 1.0)], out, int((at + rng.uniform(0, .02)) * RATE), .5 * rng.random() ** 2 * min(1, 8 * u, 9 * (1 - u) + .2))
    air(out, .02, 1.65, .05, 900, 2400, rng, .7)
    touch(out, 2.05, .45, [(LACQUER, 1.1), (TABLE, 1.6)], rng)
    return out


def coins(rng):
    """Coins on a tray: three fall, one makes up its mind."""
    out = track(1.4)
    times = [.005, .09, .16, .42, .52, .60, .665, .715, .755, .785, .81]
    for i, at in enumerate(times):
        disc = [(hz * .7 * (1.0, 1.13, .92)[i % 3 if i < 3 else 0], t60 * .55, level) for hz, t60, level in GLASS]
        touch(out, at, (.6 if i < 3 else .42 - .04 * (i - 3)), [(disc, .30), (LACQUER, .4)], rng)
    return out


def sliding_door(rng):
    """Paper and wood run in their groove, and stop at the post."""
    out = track(1.3)
    air(out, .004, .62, .26, 260, 1100, rng, .7)
    for i in range(17):
        touch(out, .03 + .034 * i + rng.uniform(0, .012), rng.uniform(.05, .13), [(PLANK, .8), (CARD, .3)], rng)
    touch(out, .64, .8, [(PLANK, 1.6), (TABLE, 1.0)], rng)
    touch(out, .70, .25, [(PLANK, 1.0), (CARD, .5)], rng)
    return out


def knock(rng):
    """Knuckles on a wooden door, three times."""
    out = track(1.0)
    for at, force in ((.005, .6), (.20, .5), (.41, .68)):
        touch(out, at, force, [(PLANK, 1.4), (HOLLOW, .9)], rng)
    return out


def soft_knock(rng):
    """One knuckle, once, so that nobody wakes."""
    out = track(.5)
    touch(out, .005, .3, [(PLANK, 1.3), (HOLLOW, .6)], rng)
    return out


def small_bell(rng):
    """A bell for a cat or a counter, moved once: its pellet hits twice."""
    out = track(1.4)
    for at, force in ((.005, 1.0), (.11, .45)):
        resonate(band.burst(.002, rng, 800, 9000), [(2349, .9, 1.0), (2361, .8, .6), (5310, .4, .45), (8900, .15, .2)], out, int(at * RATE), force)
    return out


def mallet(rng):
    """A mallet comes down on the rice, twice."""
    out = track(1.9)
    for at, force in ((.01, .8), (.95, .9)):
        band.drum(at, .5 * force, out, 64, .35, .4, 3)
        touch(out, at, force, [(PLANK, 1.8), (HOLLOW, .8)], rng)
        air(out, at + .03, .12, .14, 300, 900, rng, .2)
    return out


def saw(rng):
    """Four strokes of a saw, there and back; the last goes through."""
    out = track(2.9)
    for i in range(8):
        start, seconds = .01 + .30 * i, .26
        stroke = track(seconds + .01)
        air(stroke, 0, seconds, .5 if i % 2 == 0 else .3, 900, 2600 if i % 2 == 0 else 1900, rng, .55)
        for n in range(len(stroke)):        # the teeth
            out[int(start * RATE) + n] += stroke[n] * (.55 + .45 * math.sin(2 * math.pi * (88 + 30 * (i % 2)) * n / RATE))
    touch(out, 2.46, .7, [(PLANK, 1.6)], rng)
    touch(out, 2.58, .4, [(PLANK, 1.4)], rng)
    return out


def crowd(rng):
    """All the girls at once, at the other end of the tea house: no word can be made out."""
    out = track(6)
    for girl in GIRLS.values():
        for at in (rng.uniform(0, 1), rng.uniform(2.6, 3.6)):
            sounds, vowels, tone = [], [], girl.low
            for _ in range(rng.randint(9, 13)):
                tone = min(girl.high * 1.1, max(girl.low * .9, tone * rng.choice((.89, .94, 1, 1.06, 1.12, 1.19))))
                rests = rng.random() < .15
                sounds.append(Sound(rng.uniform(.08, .19) * girl.pace ** .5, 0 if rests else tone, 0 if rests else rng.uniform(.6, 1)))
                vowels.append(rng.choice(VOWELS))
            sounds[0].hz, sounds[0].loud = girl.low, .8
            voice, start = say(Line(vowels, sounds, hummed=True), girl, rng), int(at * RATE)
            top, near = max(map(abs, voice)), rng.uniform(.25, .8)
            for n, v in enumerate(voice[:len(out) - start]):
                out[start + n] += near * v / top
    for n in range(len(out)):
        t = n / RATE
        out[n] *= math.sin(math.pi / 2 * min(1, t / .8, (6 - t) / 1.6))
    return out


def room(rng):
    """The room itself, while nothing else sounds: night air, a cricket far away, a beam that settles. A loop of 16 seconds."""
    size, seam = 16 * RATE, 2 * RATE
    out = track(18)
    soft = dark = 0.0
    for n in range(len(out)):
        soft += .035 * (rng.gauss(0, 1) - soft)
        dark += .004 * (soft - dark)
        out[n] = .5 * (soft - dark) * (1 + .3 * math.sin(2 * math.pi * n / size * 3))
    for at in (3.1, 4.0, 4.9, 9.4, 10.3, 13.2):
        for k in range(4):
            chirp = int((at + .055 * k) * RATE)
            for n in range(int(.038 * RATE)):
                out[chirp + n] += .022 * math.sin(math.pi * n / (.038 * RATE)) ** 2 * math.sin(2 * math.pi * 4150 * n / RATE)
    wood = track(.5)
    touch(wood, .01, .10, [(PLANK, 1.0)], rng)
    add_at = int(7.3 * RATE)
    for n, v in enumerate(wood):
        out[add_at + n] += .5 * v
    for n in range(seam):       # its end flows into its beginning
        u = math.pi / 2 * n / seam
        out[n] = out[n] * math.sin(u) + out[size + n] * math.cos(u)
    return out[:size]
