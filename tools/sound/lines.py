"""What the girls say in a match: calls, names of yaku and what they say while cards fall is spoken, everything else is a tune in the rhythm of its words."""
import math
import random

import desk
import instruments as band
from girls import ENDINGS, GIRLS
from instruments import Pluck, Tone, pitch, track
from voices import Line, Sound, say, source

# Spoken lines: their reading, and for each vowel whether it is High or Low. The two calls have melodies of each girl's own.
WORDS = {
    '1020': ('しょうぶ', None), '1030': ('こいこい', None), '1070': ('ごこう', 'HLL'), '1080': ('しこう', 'HH'), '1090': ('あめしこう', 'LHHLL'), '1100': ('さんこう', 'HLL'),
    '1110': ('はなみでいっぱい', 'LHHHHLL'), '1120': ('つきみでいっぱい', 'HHHHLL'), '1130': ('のみ', 'HL'), '1140': ('いのしかちょう', 'LHHHL'), '1150': ('あかたん', 'LHH'), '1160': ('あおたん', 'LHH'),
    '1170': ('ぶっく', 'HL'), '1180': ('たね', 'HL'), '1190': ('たん', 'H'), '1200': ('かす', 'HL'), '1210': ('てし', 'HL'), '1220': ('くっつき', 'LHH'),
    '1050': ('これ', 'LH'), '1050-2': ('これ', 'LH'), '1050-3': ('これ', 'LH'), '1060': ('あぶない', 'LHHL'),
}
YAKU = [number for number in WORDS if '1070' <= number <= '1220']
# What she says while cards fall: seconds until the card has sounded, pace, and how high the last tone is. Played cards are heard all the time, so there are three takes.
ASIDES = {'1050': (.14, 1, 1), '1050-2': (.12, .88, .9), '1050-3': (.16, 1.12, 1.08), '1060': (.25, 1, 1)}
LINGER = 1.45       # vowels carry her melody, so she stays on them longer than an announcer
BLOW = .25          # seconds that clappers and drum have for themselves before a word; koi-koi is called into them

# Tunes: the vowels that are hummed, and milliseconds:loudness of each sound.
TUNES = {
    '1010': ('お お い う え', "110:.7 110:.8 90:.8 120:1 260:.9"),      # yoroshiku ne: both greet before the match can begin
    '1040': ('お あ あ え', "125:.8 150:1 115:.8 330:.9"),              # oya da ne
    '1250': ('あ あ あ', "135:.8 90:0 470:1"),                          # yattaa
    '1260': ('あ あ い お あ い', "115:.8 130:.9 90:.7 115:.8 170:1 430:.9"),    # watashi no kachi
    '1270': ('あ え あ あ あ', "150:.9 150:.8 170:.8 90:0 460:.8"),     # makechatta
}
SPOKEN, HUMMED = -13, -22     # LUFS
LEVELS = {'1010': -18, '1260': -14.5, '1270': -17, '1050': -15.5, '1050-2': -15.5, '1050-3': -15.5, '1060': -17.5}      # what is heard with a jingle, and what is heard often
WOODS = {'koto': band.KOTO, 'bass koto': band.BASS_KOTO, 'shamisen': band.SHAMISEN}


def word(number, character):
    """The reading and the accent of a line; one that ends on 1 is the name of a yaku in her own words."""
    if number in WORDS:
        return WORDS[number]
    return tuple(map(str.__add__, WORDS[number[:3] + '0'], ENDINGS[character]))


def spoken(number, character):
    """Lays a word out in her pace and on her tones."""
    girl, (text, accent) = GIRLS[character], word(number, character)
    wait, pace, end = ASIDES.get(number, (0 if number == '1030' else BLOW, 1, 1))
    announced = source(text)[1]
    melody = iter({'1020': girl.shobu, '1030': girl.koikoi}.get(number) or pitches(accent, girl, end))
    sounds = []
    for start, until, name in announced:
        if name in 'aeiou':
            sounds.append(Sound((until - start) * LINGER * girl.pace * pace, next(melody)))
        elif name in 'Nnmgbdjzrwy':
            sounds.append(Sound((until - start) * girl.pace * pace, -1))
        else:       # an announcer waits long before he lets go
            sounds.append(Sound(min(.9 * (until - start), .085), 0))
    tones = [(i, s.hz) for i, s in enumerate(sounds) if s.hz > 0]
    for i, s in enumerate(sounds):
        if s.hz < 0:        # a voiced consonant lies between its neighbours
            before = [hz for k, hz in tones if k < i][-1:]
            after = [hz for k, hz in tones if k > i][:1]
            near = before + after
            s.hz = math.prod(near) ** (1 / len(near)) * (.95 if len(near) == 1 else 1)
    return Line(text, sounds, wait=.03 + wait)


def pitches(accent, girl, end):
    """Her tones of a word. High stretches sink, and the last tone is her habit."""
    tones, highs = [], 0
    for i, level in enumerate(accent):
        tones.append(girl.high * (1.0, 1.04, .97, .95, .93)[min(highs, 4)] if level == 'H' else girl.low * (1.0 if i == 0 else .94))
        highs += level == 'H'
    tones[-1] *= girl.end * end
    return tones


def tune(number, girl, rng):
    """Her instrument plays the line, her voice hums along on its vowels."""
    vowels, rhythm = TUNES[number]
    beats, names = rhythm.split(), girl.tunes[number].split()
    sounds, notes, at = [], [], .03
    for name, beat in zip(names, beats, strict=True):
        ms, loud = map(float, beat.split(':'))
        ms *= .35 + .65 * girl.pace
        sounds.append(Sound(ms / 1000, pitch(name) if loud else 0, loud))
        if loud:
            notes.append((at, ms / 1000, pitch(name), loud))
        at += ms / 1000
    out = track(at + .55)
    play(girl, notes, out)
    last, first = notes[-1][0], notes[0][0]
    if girl.with_ == 'bells':
        band.bells(last, .28, out, 3)
    elif girl.with_ == 'taiko':
        band.drum(last, .42, out, 98, .5)
    elif girl.with_ == 'small drum':
        band.small_drum(first, .30, out, 2)
        band.small_drum(last, .42, out, 3)
    voice = say(Line(vowels.split(), sounds, hummed=True), girl, rng)
    high = max(map(abs, voice))
    for n, v in enumerate(voice[:len(out)]):
        out[n] += .34 * v / high
    left, right = desk.room(out, .7)
    for n in range(len(out)):
        out[n] = (out[n] + .12 * (left[n] + right[n])) * min(1, (len(out) - n) / 8000)
    return out


def play(girl, notes, out):
    """Her instrument: notes are (when, seconds, Hz, loudness), and the highest peak is 1."""
    if girl.plays == 'shakuhachi':
        lengths = [after[0] - note[0] for note, after in zip(notes, notes[1:])] + [notes[-1][1]]
        band.shakuhachi(notes[0][0], [Tone(hz, seconds, .3 + .3 * loud, -50 if i == 0 else 0, 1.0 if seconds > .3 else 0) for i, (seconds, (_, _, hz, loud)) in enumerate(zip(lengths, notes))], out, 1)
    else:
        wood = WOODS[girl.plays]
        band.string([Pluck(when, hz * girl.octave, .45 + .35 * loud) for when, _, hz, loud in notes], wood, out, 1)
        band.soundboard(out, wood)
    top = max(map(abs, out))
    for n in range(len(out)):
        out[n] /= top


def write(character, number, path):
    girl, rng = GIRLS[character], random.Random(character + number)
    if number not in TUNES:
        desk.finish(path, say(spoken(number, character), girl, rng), loudness=LEVELS.get(number, SPOKEN))
    else:
        desk.finish(path, tune(number, girl, rng), loudness=LEVELS.get(number, HUMMED))
