"""Turns written bars into played music: strings to play on, hands that are never quite even, a mix that loops.

A part is a table from bar number to one line of `name:beats` words; `-` rests. Marks behind the beats:
`~` vibrato, `^` pressed up a semitone after the stroke, `v` let down for a moment, `'` stronger, `,` softer,
`&` with its lower octave. `/` before a name starts a new breath of the flute. Drums take `beat:force` words.
"""
import math
import random

import desk
import instruments as band
from instruments import Pluck, Tone, pitch, RATE

LEAD = .040     # a loop is cut this long before its first beat
TAIL = 8.0      # what may ring past its end
WIDTH = .45     # how far apart both ends of an instrument stand in the open air

# Hirajoshi on D; the first string lies an octave low. C and F are pressed on the strings of Bb and Eb.
TUNINGS = {
    'koto': "D3 G3 A3 Bb3 D4 Eb4 G4 A4 Bb4 D5 Eb5 G5 A5".split(),
    'bass koto': "D2 G2 A2 Bb2 D3 Eb3 G3".split(),
    'shamisen': "D3 A3 D4".split(),
}


def notes(bars):
    """(beat, beats, name, marks) of every note, with '/' among the marks where a breath starts."""
    for bar, text in bars.items():
        beat = (bar - 1) * 4.0
        for word in text.split():
            name, rest = word.split(':')
            digits = rest.rstrip("~^v',&")
            if name != '-':
                yield beat, float(digits), name.lstrip('/'), rest[len(digits):] + ('/' if name[0] == '/' else '')
            beat += float(digits)
        assert abs(beat - bar * 4) < .02, f'bar {bar} is not four beats long: {text}'


class Part:
    """One player with his line, his place (-1 left to 1 right) and his share of the room."""

    def __init__(self, name, kind, bars, level, place, room, force=.5, late=0.0, loose=.005, strings=None):
        self.name, self.kind, self.bars, self.level, self.place, self.room = name, kind, bars, level, place, room
        self.force, self.late, self.loose = force, late, loose
        self.strings = strings.split() if strings else TUNINGS.get(kind)


class Piece:
    def __init__(self, bars, tempo, parts, broad=(), loudness=-20.0, open_air=False):
        """`broad` names bars that take a little longer than the beat wants. In the open air strings and bells are wide, and high tones carry."""
        self.beats, self.parts, self.broad, self.loudness, self.open_air = bars * 4, parts, broad, loudness, open_air
        self.length = round(self.beats * 60 / tempo * RATE)
        self.clock = self._clock()

    def _clock(self):
        """Seconds at every quarter of a beat: four bars start in time, hurry a little and hold back at their end."""
        times, now = [0.0], 0.0
        for q in range(self.beats * 4):
            u = q / 64 % 1
            now += 1 + .010 * math.cos(2 * math.pi * u) + (.05 * ((u - .86) / .14) ** 2 if u > .86 else 0)
            now += .07 if q // 16 + 1 in self.broad else 0
            times.append(now)
        return [t * self.length / RATE / now for t in times]

    def seconds(self, beat):
        q = min(beat * 4, self.beats * 4 - 1e-9)
        return self.clock[int(q)] + (self.clock[int(q) + 1] - self.clock[int(q)]) * (q % 1)

    def hear(self, part):
        """The tracks of a part with their places: one, or one from each end of the instrument."""
        if not self.open_air or part.kind not in (*STRINGS, 'bells'):
            return [(part.place, self.play(part))]
        return [(max(-1, min(1, part.place + end * WIDTH)), self.play(part, end)) for end in (-1, 1)]

    def play(self, part, end=0):
        """The whole part as a mono track, as it is heard in the middle or at one end (-1, 1) of the instrument."""
        hand = Hand(self, part)
        out = band.track(self.length / RATE + TAIL + .001)
        if part.kind == 'shakuhachi':
            self._blow(part, hand, out)
        elif part.kind in DRUMS:
            for bar, text in part.bars.items():
                for i, word in enumerate(text.split()):
                    beat, force = map(float, word.split(':'))
                    DRUMS[part.kind](hand.time((bar - 1) * 4 + beat), force * hand.rng.uniform(.92, 1.08), out, seed=bar * 10 + i + 5000 * end)
        else:
            wood, played = STRINGS[part.kind], self.strokes(part, hand)
            for i, string in enumerate(part.strings):
                mine = [stroke for on, stroke in played if on == string]
                if mine and end:
                    near = math.sin(math.pi / 4 * (1 + end * (.7 - 1.4 * i / (len(part.strings) - 1))))
                    one = band.track(len(out) / RATE + .001)
                    band.string(mine, wood, one, i + 1)
                    for n in range(len(out)):
                        out[n] += near * one[n]
                elif mine:
                    band.string(mine, wood, out, i + 1)
            band.soundboard(out, wood, end)
        return out

    def strokes(self, part, hand):
        """Lays the notes on the strings that can sound them: (string, Pluck) in playing order."""
        played = []
        for beat, beats, name, marks in notes(part.bars):
            hz, at, force = pitch(name), hand.time(beat), hand.force(beat, marks)
            for tone, when, f in [(hz, at, force)] + ([(hz / 2, at - .014, force * .8)] if '&' in marks else []):
                string = max((s for s in part.strings if pitch(s) < tone * 1.001), key=pitch)
                played.append((string, Pluck(when, tone, f, ornament(marks, beats, hand.rng))))
        played.sort(key=lambda s: s[1].time)
        # A semitone is never left ringing beside its neighbour, and who accompanies makes way for who leads.
        coming = [(stroke.time, stroke.hz, string) for string, stroke in played]
        coming += [(LEAD + self.seconds(beat), pitch(name), None) for other in self.parts if other.force > part.force and other.kind not in DRUMS
                   for beat, _, name, _ in notes(other.bars)]
        for string, stroke in played:
            near = [t for t, hz, on in coming if 0 < t - stroke.time < 4 and on != string and abs(abs(1200 * math.log2(hz / stroke.hz)) - 100) < 20]
            if near:
                stroke.damp = min(near) - stroke.time + .06
        return played

    def _blow(self, part, hand, out):
        breaths = []
        for beat, beats, name, marks in notes(part.bars):
            if '/' in marks:
                breaths.append([])
            breaths[-1].append((beat, beats, pitch(name)))
        for i, breath in enumerate(breaths):
            start, tones = hand.time(breath[0][0]), []
            for k, (beat, beats, hz) in enumerate(breath):
                rising = k == 0 or hz > breath[k - 1][2]
                arc = math.sin(math.pi * (k + .8) / (len(breath) + .6))
                tones.append(Tone(hz, self.seconds(beat + beats) - self.seconds(beat), part.force * (.8 + .5 * arc),
                                  (-70 if k == 0 else -35) if rising else 25, 1.0 if beats >= 1 else 0))
            band.shakuhachi(start, tones, out, i + 1)

    def stand(self):
        """Everybody on the stage, left and right, with what rings on after the last bar."""
        size = self.length + int(TAIL * RATE)
        left, right, send = (band.track(size / RATE + .001) for _ in range(3))
        for part in self.parts:
            for place, sound in self.hear(part):
                angle = (place + 1) * math.pi / 4
                l, r, wet = part.level * math.cos(angle), part.level * math.sin(angle), part.level * part.room
                for n in range(size):
                    v = sound[n]
                    left[n] += l * v
                    right[n] += r * v
                    send[n] += wet * v
        for dry, wet in zip((left, right), desk.room(send, 1.4, 8000) if self.open_air else desk.room(send)):
            for n in range(size):
                dry[n] += wet[n]
            if self.open_air:
                desk.air(dry)
        return left[:size], right[:size]

    def write(self, path):
        """Writes the loop: what rings on after its end is added to its beginning."""
        sides = []
        for side in self.stand():
            for n in range(self.length, len(side)):
                side[n - self.length] += side[n]
            sides.append(side[:self.length])
        desk.settle(*sides, self.loudness)
        desk.encode(path, *sides)


class Hand:
    """A player: steady for a while, then a little early or late, never quite equal."""

    def __init__(self, piece, part):
        self.piece, self.part, self.rng, self.drift = piece, part, random.Random(part.name), 0.0

    def time(self, beat):
        loose = self.part.loose
        self.drift = .8 * self.drift + self.rng.gauss(0, .6 * loose)
        return LEAD + self.piece.seconds(beat) + self.part.late + max(-3 * loose, min(3 * loose, self.drift + self.rng.gauss(0, .5 * loose)))

    def force(self, beat, marks=''):
        arc = math.sin(math.pi * (beat / 16 % 1)) ** .7     # four bars are one arc
        accent = .05 if beat % 4 == 0 else -.03 if beat % 1 else 0
        force = self.part.force * (.84 + .22 * arc) + accent + self.rng.gauss(0, .025)
        return max(.08, force * (1.2 if "'" in marks else .75 if ',' in marks else 1))


def ornament(marks, beats, rng):
    """How the left hand bends the string: (seconds, cents)."""
    if '~' in marks and beats >= 1:
        wait = .18 + .1 * rng.random()
        return [(0, 0), (wait, 0)] + [(wait + .105 * (k + 1), (14 if k % 2 == 0 else -3) * min(1, .5 + k * .2)) for k in range(8)] + [(wait + 1.1, 0)]
    if '^' in marks:
        return [(0, 0), (.55, 0), (.72, 100), (1.5, 100), (1.75, 0)]
    if 'v' in marks:
        return [(0, 0), (.16, 0), (.24, -38), (.38, 0)]
    return []


STRINGS = {'koto': band.KOTO, 'bass koto': band.BASS_KOTO, 'shamisen': band.SHAMISEN}
DRUMS = {'taiko': band.drum, 'small drum': band.small_drum, 'bells': band.bells, 'clappers': band.clappers}
