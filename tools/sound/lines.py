"""What the girls say in a match: calls and names of yaku are spoken, everything else is a tune in the rhythm of its words."""
import math
import random

import desk
import instruments as band
from girls import GIRLS
from instruments import Pluck, Tone, pitch, track
from voices import Line, Sound, say

# Spoken lines: what the synthesiser reads, and each of its sounds; vowels carry their tone (High, Low, whispered with a comma).
WORDS = {
    '1020': ('しょおぶ', "sh o1 o2 b u3"),
    '1030': ('こいこい', "k o1 i2 k o3 i4"),
    '1070': ('ごこお', "g oH k oo:L"), '1080': ('しこお', "sh i, k oo:H"), '1090': ('あめしこお', "aL m eH sh i, k oo:L"), '1100': ('さんこお', "s aH N k oo:L"),
    '1110': ('はなみでいっぱい', "h aL n aH m iH d eL iH q p aL iL"), '1120': ('つきみでいっぱい', "ts u, k iH m iH d eL iH q p aL iL"), '1130': ('のみ', "n oH m iL"),
    '1140': ('いのしかちょお', "iL n oH sh i, k aH ch oH oL"), '1150': ('あかたん', "aL k aH t aH N"), '1160': ('あおたん', "aL oH t aH N"), '1170': ('ぶっく', "b uH q k uL"),
    '1180': ('たね', "t aH n eL"), '1190': ('たん', "t aH N"), '1200': ('かす', "k aH s uL"), '1210': ('てし', "t eH sh iL"), '1220': ('くっつき', "k uL q ts uH k iH"),
}
# milliseconds, loudness, and for stops the milliseconds of silence before they burst
VOWELS = {'a': (112, 1.08), 'i': (88, .95), 'u': (88, 1.0), 'e': (104, 1.0), 'o': (102, 1.05)}
VOICED = {'N': (105, .85), 'n': (52, .8), 'm': (58, .8), 'g': (42, .45), 'b': (42, .35), 'd': (34, .45)}
STOPS = {'k': (38, 1.25, 46), 't': (26, 1.0, 52), 'p': (24, .9, 0)}
NOISES = {'sh': (92, .68, 0), 's': (92, .62, 0), 'h': (58, .5, 0), 'ts': (72, .7, 34), 'ch': (62, .75, 38), 'q': (92, 0, 0)}

# Tunes: the vowels that are hummed, and milliseconds:loudness of each sound.
TUNES = {
    '1010': ('お お い う お え あ い い あ う', "110:.7 110:.8 90:.7 115:.9 130:.8 115:1 110:.8 110:.8 130:.8 170:.9 340:.9"),    # yoroshiku onegai shimasu
    '1040': ('お あ あ え', "125:.8 150:1 115:.8 330:.9"),              # oya da ne
    '1050': ('お え', "115:.8 300:1"),                                  # kore
    '1050-2': ('お え', "135:.9 280:.8"),       # played cards are heard all the time: here her two tones change places,
    '1050-3': ('え', "300:.85"),                # here only the last is left
    '1060': ('あ う あ い', "115:.8 100:.8 160:1 320:.9"),              # abunai
    '1250': ('あ あ あ', "135:.8 90:0 470:1"),                          # yattaa
    '1260': ('あ あ い お あ い', "115:.8 130:.9 90:.7 115:.8 170:1 430:.9"),    # watashi no kachi
    '1270': ('あ え あ あ あ', "150:.9 150:.8 170:.8 90:0 460:.8"),     # makechatta
}
SPOKEN, HUMMED = -13, -22     # LUFS
WOODS = {'koto': band.KOTO, 'bass koto': band.BASS_KOTO, 'shamisen': band.SHAMISEN}


def spoken(number, girl):
    """Lays a word out in her pace and on her tones."""
    text, word = WORDS[number]
    signs, call = word.split(), {'1020': girl.shobu, '1030': girl.koikoi}.get(number)
    sounds, highs = [], 0
    for i, sign in enumerate(signs):
        kind, last = sign.rstrip('HL,1234:'), i == len(signs) - 1
        stretch = girl.pace * (1.75 if last else 1)
        if kind[0] in VOWELS:
            ms, loud = VOWELS[kind[0]]
            if sign[-1] == ',':
                sounds.append(Sound(ms * .45, 0, .4))
                continue
            if call:
                hz = call[int(sign[-1]) - 1]
            else:
                highs += sign[-1] == 'H'
                hz = girl.high * (1.0, 1.04, .97, .95, .93)[highs - 1] if sign[-1] == 'H' else girl.low * (1.0 if i < 2 else .94)
                hz *= girl.end if last else 1
            sounds.append(Sound(ms * stretch * (1.35 if len(kind) == 2 else 1), hz, loud * (1.08 if i < 2 else 1)))
        elif kind in VOICED:
            ms, loud = VOICED[kind]
            sounds.append(Sound(ms * stretch, -1, loud))
        elif kind in STOPS:
            ms, loud, closed = STOPS[kind]
            follows = signs[i + 1][0]
            closed = 0 if i == 0 or signs[i - 1] == 'q' else closed
            sounds.append(Sound(ms + closed, 0, loud, .62 if kind == 'k' and follows in 'ou' else .85 if kind == 'k' and follows == 'a' else 1, closed))
        else:
            ms, loud, closed = NOISES[kind]
            closed = 0 if i == 0 or signs[i - 1] == 'q' else closed
            sounds.append(Sound(ms * (.5 + .5 * girl.pace) + closed, 0, loud, 0, closed))
    tones = [(i, s.hz) for i, s in enumerate(sounds) if s.hz > 0]
    for i, s in enumerate(sounds):
        if s.hz < 0:        # a voiced consonant lies between its neighbours
            before = [hz for k, hz in tones if k < i][-1:]
            after = [hz for k, hz in tones if k > i][:1]
            near = before + after
            s.hz = math.prod(near) ** (1 / len(near)) * (.95 if len(near) == 1 else 1)
    return Line(text, sounds)


def tune(number, girl, rng):
    """Her instrument plays the line, her voice hums along on its vowels."""
    vowels, rhythm = TUNES[number]
    beats, names = rhythm.split(), girl.tunes[number[:4]].split()
    if number.endswith('-2'):
        names.reverse()
    sounds, notes, at = [], [], .03
    for name, beat in zip(names[-len(beats):], beats, strict=True):
        ms, loud = map(float, beat.split(':'))
        ms *= .35 + .65 * girl.pace
        sounds.append(Sound(ms, pitch(name) if loud else 0, loud))
        if loud:
            notes.append((at, ms / 1000, pitch(name), loud))
        at += ms / 1000
    out = track(at + .55)
    if girl.plays == 'shakuhachi':
        band.shakuhachi(.02, [Tone(hz, seconds, .3 + .3 * loud, -50 if i == 0 else 0, 1.0 if seconds > .3 else 0) for i, (_, seconds, hz, loud) in enumerate(notes)], out, 1)
    else:
        wood = WOODS[girl.plays]
        band.string([Pluck(when, hz * girl.octave, .45 + .35 * loud) for when, _, hz, loud in notes], wood, out, 1)
        band.soundboard(out, wood)
    top = max(map(abs, out))
    for n in range(len(out)):
        out[n] /= top
    last, first = notes[-1][0], notes[0][0]
    if girl.with_ == 'bells':
        band.bells(last, .28, out, 3)
    elif girl.with_ == 'taiko':
        band.drum(last, .42, out, 98, .5)
    elif girl.with_ == 'small drum':
        band.small_drum(first, .30, out, 2)
        band.small_drum(last, .42, out, 3)
    voice = say(Line(vowels, sounds, sung=True), girl, rng)
    high = max(map(abs, voice))
    for n, v in enumerate(voice[:len(out)]):
        out[n] += .34 * v / high
    left, right = desk.room(out, .7)
    for n in range(len(out)):
        out[n] = (out[n] + .12 * (left[n] + right[n])) * min(1, (len(out) - n) / 8000)
    return out


def write(character, number, path):
    girl, rng = GIRLS[character], random.Random(character + number)
    if number in WORDS:
        desk.finish(path, say(spoken(number, girl), girl, rng), loudness=SPOKEN)
    else:
        desk.finish(path, tune(number, girl, rng), loudness=HUMMED)
