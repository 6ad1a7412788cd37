"""What the girls say outside of matches: no words, but the melody of their words. Each mora of a line is one soft syllable.

Her voice walks over the tones of the home music, up and down with the accents of the language, and her instrument joins in
where a word begins. A question ends high.
"""
import json
import os
import random
import re

import desk
from girls import GIRLS
from greetings import GREETINGS, KEEPERS
from instruments import pitch, track
from lines import play
from voices import VOWELS, Line, Sound, read, say

TABLE = os.path.join(os.path.dirname(os.path.abspath(__file__)), '..', '..', 'content', 'tables', 'home-lines.json')

# What she says when she comes to know the player better, by the number of the line.
LEVEL_UPS = {
    '0190': 'わあ、ありがとう', '0270': 'うれしいな', '0290': 'これからも、よろしくね', '0310': 'いつも、ありがとう', '0300': 'ずっと、なかよしだよ', '0311': 'あなたに会えて、よかった',
}
SCALE = [pitch(name) for name in 'D3 E3 G3 A3 C4 D4 E4 G4 A4 C5 D5 E5 G5 A5'.split()]
MORA, BREATH = .092, .15        # seconds of a syllable, and of a comma
AT_HOME, OVER_MUSIC = -24, -18.5      # LUFS; at home the music is turned down for her, for lines from 0190 to 0363 it only makes room


def texts():
    """The lines by their ids. Those for home are left out before the game has any."""
    lines = {f'3{girl}{number}': text for girl in GIRLS if girl < '013' for number, text in LEVEL_UPS.items()}
    lines |= {f'3{girl}{number}': text for table in (GREETINGS, KEEPERS) for girl, own in table.items() for number, text in own.items()}
    if os.path.exists(TABLE):
        with open(TABLE, encoding='utf-8') as f:
            lines |= {line['voice_id']: line['serifu'] for line in json.load(f)}
    return lines


def shortest(text):
    """Seconds that a clip must last, as the balloon goes 2.5 s after it and must have been read by then."""
    return max(.6, len(text.replace('\n', '')) / 8 - 2.5)


class Mora:
    """One beat of speech: its vowel (none where the mouth is shut), its accent, and its place in its group of words."""

    def __init__(self, name, high, begins, left, asks):
        self.vowel = '' if name == 'cl' else 'う' if name == 'N' else VOWELS['aiueo'.index(name.lower())]
        self.high, self.begins, self.left, self.asks = high, begins, left, asks


def morae(text):
    """The beats of a text; None where she takes a breath."""
    for label in read(text.strip('…。') or 'ん'):
        name = re.search(r'-(\w+)\+', label)[1]
        if name == 'pau':
            yield None
        elif name in ('a', 'i', 'u', 'e', 'o', 'I', 'U', 'N', 'cl'):
            beyond, place, left = map(int, re.search(r'/A:(-?\d+)\+(\d+)\+(\d+)', label).groups())     # beyond the fall of the accent
            yield Mora(name, beyond <= 0 if place > 1 else beyond == 0, place == 1, left, '#1_' in label)


def hum(text, girl, rng):
    """The syllables of a line with their vowels, and the notes for her instrument: (when, seconds, Hz, loudness)."""
    home = min(range(len(SCALE)), key=lambda i: abs(SCALE[i] - girl.low))
    reach = 2 if girl.high / girl.low < 1.4 else 3
    spoken = list(morae(text))
    sounds, notes, at, sunk = [], [], .03, 0
    for i, mora in enumerate(spoken):
        last = i == len(spoken) - 1
        if mora is None:
            sound, sunk = Sound(BREATH, 0, 0), 0
        elif not mora.vowel:
            sound = Sound(MORA, 0, 0)
        else:
            sunk = min(3, sunk + mora.begins)       # each group starts a little lower, until she breathes
            tone = home + 1 + reach * mora.high - sunk + rng.choice((0, 0, 0, 1, -1))
            if mora.asks and mora.left <= 2:
                tone = home + reach + 5 - 2 * mora.left
            elif last:
                tone = home + (girl.end > 1)
            sound = Sound(MORA * (2.4 if last else 1), SCALE[max(0, tone)], rng.uniform(.8, 1))
        sound.seconds *= girl.pace * rng.uniform(.9, 1.1)
        if sound.hz and (mora.begins or last):
            notes.append((at, sound.seconds, sound.hz, sound.loud))
        at += sound.seconds
        sounds.append(sound)
    return [mora and mora.vowel or 'う' for mora in spoken], sounds, notes


def write(name, path):
    text, girl, rng = texts()[name], GIRLS[name[1:4]], random.Random(name)
    vowels, sounds, notes = hum(text, girl, rng)
    stretch = max(1, shortest(text) / sum(s.seconds for s in sounds))
    for s in sounds:
        s.seconds *= stretch
    notes = [(at * stretch, seconds * stretch, hz, loud) for at, seconds, hz, loud in notes]
    out = track(sum(s.seconds for s in sounds) + .45)
    play(girl, notes, out)
    voice = say(Line(vowels, sounds, hummed=True), girl, rng)
    high = max(map(abs, voice))
    voice.extend([0.0] * (len(out) - len(voice)))
    for n in range(len(out)):
        out[n] = (.4 * out[n] + .8 * voice[n] / high) * min(1, (len(out) - n) / 8000)
    desk.finish(path, out, loudness=OVER_MUSIC if name[4] == '0' else AT_HOME, quality=desk.SMALL)
