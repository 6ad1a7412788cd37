"""A voice: an announcer says the sounds, a second throat says them anew.

The announcer is a voice made from recorded speech, "nitech-jp-atr503-m001" of the HTS group. Only the colours that his mouth
goes through are taken from him. With these the line is spoken again: in a girl's throat, with her melody, her pace and her breath.
"""
import cmath
import functools
import math
import os
import struct
import subprocess
import tempfile

from instruments import RATE, track

ANNOUNCER = os.environ.get('ANNOUNCER', '/usr/share/hts-voice/nitech-jp-atr503-m001/nitech_jp_atr503_m001.htsvoice')
READINGS = '/var/lib/mecab/dic/open-jtalk/naist-jdic'
STEP, ORDER, WARP = .005, 35, .55       # seconds, numbers for each colour, and how its scale of tones is bent
FFT = 1024
LIFT, HISS, HUM, REACH = 10, 5, -3, 3200    # dB an octave from 700 Hz up to here: who calls over music is brighter than an announcer, though not where only breath sounds, and who hums is softer
VOWELS = 'あいうえお'
SHARP = 1.1                 # and more distinct


def read(text):
    """How a text is read aloud: a label for each sound, which also tells its accent."""
    with tempfile.TemporaryDirectory() as folder:
        trace = os.path.join(folder, 'trace')
        subprocess.run(['open_jtalk', '-x', READINGS, '-m', ANNOUNCER, '-ot', trace, '-ow', os.devnull], input=text.replace('\n', ''), encoding='utf-8', check=True)
        with open(trace, encoding='utf-8') as f:
            wanted = f.read().split('[Output label]')[1].split('[Global')[0]
    return [line.split()[-1] for line in wanted.split('\n') if line.strip()]


def speak(text, pace=.85):
    """The announcer's mouth every 5 ms, and (start, end, name) of every sound in seconds."""
    with tempfile.TemporaryDirectory() as folder:
        labels, mouth, lengths = (os.path.join(folder, name) for name in ('labels', 'mouth', 'lengths'))
        with open(labels, 'w', encoding='utf-8') as f:
            f.writelines(label + '\n' for label in read(text))
        subprocess.run(['hts_engine', '-m', ANNOUNCER, '-r', str(pace), '-om', mouth, '-od', lengths, '-ow', os.devnull, labels], check=True)
        with open(mouth, 'rb') as f:
            frames = list(struct.iter_unpack(f'{ORDER}f', f.read()))
        with open(lengths, encoding='utf-8') as f:
            rows = [line.split() for line in f]
    return frames, [(int(start) / 1e7, int(end) / 1e7, name.split('-')[1].split('+')[0]) for start, end, name in rows]


def waves():
    """For every frequency up to RATE / 2 what each number of a mouth adds to its logarithm."""
    rows = []
    for n in range(FFT // 2 + 1):
        hz = n * RATE / FFT
        turn = 2 * math.pi * hz / 48000
        bent = turn + 2 * math.atan(WARP * math.sin(turn) / (1 - WARP * math.cos(turn)))
        rows.append([math.cos(m * bent) * (SHARP if m > 1 else 1) for m in range(ORDER)])
    return rows


@functools.lru_cache(None)
def source(text):
    """The colours of a text every 5 ms, as logarithms of their spectra, and its sounds."""
    frames, sounds = speak(text)
    rows = waves()
    return [[sum(map(float.__mul__, frame, row)) for row in rows] for frame in frames], [sound for sound in sounds if sound[2] != 'sil']


def shape(frames, when, girl, throat, lift):
    """The colour at a moment, moved into the girl's shorter throat."""
    p = min(when / STEP, len(frames) - 1.001)
    a, b, u = frames[int(p)], frames[int(p) + 1], p % 1
    out = []
    for n in range(FFT // 2 + 1):
        hz, i = n * RATE / FFT, int(n / throat)
        v = n / throat - i
        log = (1 - u) * (a[i] + (a[i + 1] - a[i]) * v) + u * (b[i] + (b[i + 1] - b[i]) * v)
        colour = lift * .115 * math.log2(min(REACH, max(hz, 700)) / 700) + girl.bright * min(1.0, max(0.0, (hz - 1800) / 3000))
        out.append(log + colour + min(0.0, (hz - 130) / 40))        # below her lowest tone there is nothing
    return out


def fourier(x, back=False):
    """Fast transform, any power of two."""
    n = len(x)
    x = list(x)
    j = 0
    for i in range(1, n):
        bit = n >> 1
        while j & bit:
            j ^= bit
            bit >>= 1
        j |= bit
        if i < j:
            x[i], x[j] = x[j], x[i]
    size = 2
    while size <= n:
        turn = cmath.exp((2j if back else -2j) * math.pi / size)
        for start in range(0, n, size):
            w = 1
            for k in range(start, start + size // 2):
                a, b = x[k], x[k + size // 2] * w
                x[k], x[k + size // 2] = a + b, a - b
                w *= turn
        size *= 2
    return [v / n for v in x] if back else x


def respond(log):
    """The shortest sound with this spectrum."""
    cepstrum = fourier(log + log[-2:0:-1], True)
    for n in range(FFT):
        cepstrum[n] = cepstrum[n].real * (1 if n in (0, FFT // 2) else 2 if n < FFT // 2 else 0)
    return [cmath.exp(v) for v in fourier(cepstrum)]


class Sound:
    """One sound of a line: its seconds, Hz (0 where only breath sounds) and loudness."""

    def __init__(self, seconds, hz, loud=1.0):
        self.seconds, self.hz, self.loud = seconds, hz, loud


class Line:
    """A text and the sounds it is said with, after a moment of silence; a hummed line holds each tone, and its text is vowels."""

    def __init__(self, text, sounds, hummed=False, wait=.03):
        self.text, self.sounds, self.hummed, self.wait = text, sounds, hummed, wait


class Delivery:
    """A line laid out in time: where the mouth is, how high and how strong the voice."""

    def __init__(self, line, spoken):
        self.line, self.sounds, self.spoken = line, line.sounds, spoken
        self.ends = [line.wait]
        for s in self.sounds:
            self.ends.append(self.ends[-1] + s.seconds)
        self.tones = [((a + b) / 2, s.hz) for a, b, s in zip(self.ends, self.ends[1:], self.sounds) if s.hz]

    def sound(self, t):
        return next((k for k, end in enumerate(self.ends[1:]) if t < end), len(self.sounds) - 1)

    def mouth(self, t):
        """The moment of the announcer whose colour is heard now."""
        k = self.sound(t)
        start, end, _ = self.spoken[k]
        if self.line.hummed:
            return (start + end) / 2
        return start + (end - start) * min(1.0, max(0.0, (t - self.ends[k]) / self.sounds[k].seconds))

    def melody(self, t):
        if self.line.hummed:      # every tone is reached quickly and held, with a little life at its end
            k = self.sound(t)
            hz, age = self.sounds[k].hz or self.tones[0][1], t - self.ends[k]
            before = next((s.hz for s in reversed(self.sounds[:k]) if s.hz), hz * .94)
            return hz * (before / hz) ** math.exp(-age / .018) * (1 + .008 * min(1, max(0, age - .15) / .15) * math.sin(35 * age))
        (first, low), (last, high) = self.tones[0], self.tones[-1]
        if t <= first:
            return low * (1 - .10 * min(1, (first - t) / .08))
        for (t0, a), (t1, b) in zip(self.tones, self.tones[1:]):
            if t < t1:
                u = (t - t0) / (t1 - t0)
                return a * (b / a) ** (u * u * (3 - 2 * u))
        return high * (1 - .09 * min(1, (t - last) / .16))      # a voice lets go before it ends

    def strength(self, t):
        if not self.line.hummed:
            return min(1.0, max(0.0, (self.ends[-1] + .03 - t) / .05))
        k = self.sound(t)
        release = .16 if k + 1 == len(self.sounds) else .03
        return self.sounds[k].loud * min(1.0, (t - self.ends[k] + .004) / .02, max(0.0, self.ends[k + 1] - t) / release)


def say(line, girl, rng):
    """The line in her voice, as a track."""
    frames, spoken = source(VOWELS + 'あ' if line.hummed else line.text)     # the last vowel of a text fades
    if line.hummed:
        spoken = [spoken[VOWELS.index(vowel)] for vowel in line.text]
    way = Delivery(line, spoken)
    t, end, drift = way.ends[0], way.ends[-1], 0.0
    out = track(end + .12)
    while t < end + .02:        # one opening of the glottis after the other, or three milliseconds of breath
        sound = line.sounds[way.sound(t)]
        drift = .97 * drift + rng.gauss(0, .0042)      # nobody holds a tone quite still
        hz = way.melody(t) * (1 + drift + rng.gauss(0, girl.rough))
        period = 1 / hz if sound.hz else .003
        gain = way.strength(t) * (1 + rng.gauss(0, .03)) * math.sqrt(period) * 14
        if gain > 0:
            lift = HUM if line.hummed else LIFT if sound.hz else HISS
            pulse(out, t, gain, period, shape(frames, way.mouth(t), girl, girl.throat * (1 + .4 * drift), lift), girl.breath if sound.hz else 1.0, rng)
        t += period
    return out


def pulse(out, t, gain, period, colour, breath, rng):
    """One opening of the glottis in this colour: a clean start below, breath above."""
    full = respond(colour)
    width = int(period * RATE)
    noise = fourier([rng.gauss(0, 1) / math.sqrt(width) if n < width else 0 for n in range(FFT)])
    for n in range(FFT):
        f = min(n, FFT - n) * RATE / FFT
        air = breath + (1 - breath) / (1 + math.exp((5200 - f) / 700))
        full[n] *= math.sqrt(1 - air * air) + air * noise[n]
    at = int(t * RATE)
    for n, v in enumerate(fourier(full, True)[:len(out) - at]):
        out[at + n] += gain * v.real
