"""A voice: a speech synthesiser says the sounds, a second voice tract sings them anew.

The synthesiser (espeak-ng, Japanese) speaks low and flat, so that its formants can be read cleanly. From those the line is
spoken again: longer or shorter sounds, a girl's throat, her melody, breath.
"""
import cmath
import ctypes
import functools
import math

from instruments import RATE, track

FFT = 1024


class _Name(ctypes.Union):
    _fields_ = [('number', ctypes.c_int), ('pointer', ctypes.c_char_p), ('text', ctypes.c_char * 8)]


class _Event(ctypes.Structure):
    _fields_ = [('type', ctypes.c_int), ('uid', ctypes.c_uint), ('position', ctypes.c_int), ('length', ctypes.c_int),
                ('milliseconds', ctypes.c_int), ('sample', ctypes.c_int), ('user', ctypes.c_void_p), ('name', _Name)]


def speak(text, pace=115, low=12):
    """Samples at 22050 Hz, the start of every sound in seconds, and its name."""
    library = ctypes.CDLL('libespeak-ng.so.1')
    rate = library.espeak_Initialize(2, 0, None, 3)
    samples, starts, names = [], [], []

    def heard(wave, count, events):
        if wave and count > 0:
            samples.extend(v / 32768 for v in wave[:count])
        i = 0
        while events[i].type:
            if events[i].type == 7:
                starts.append(events[i].sample / rate)
                names.append(events[i].name.text)
            i += 1
        return 0

    call = ctypes.CFUNCTYPE(ctypes.c_int, ctypes.POINTER(ctypes.c_short), ctypes.c_int, ctypes.POINTER(_Event))(heard)
    library.espeak_SetSynthCallback(call)
    library.espeak_SetVoiceByName(b'ja')
    for setting, value in ((1, pace), (3, low), (4, 0)):
        library.espeak_SetParameter(setting, value, 0)
    data = text.encode()
    library.espeak_Synth(data, len(data) + 1, 0, 1, 0, 1, None, None)
    library.espeak_Synchronize()
    return samples, starts, names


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


def envelopes(samples, step=.004, keep=96):
    """The colour of the sound every few milliseconds, as the logarithm of its smoothed spectrum."""
    frames, width = [], 720
    window = [.5 - .5 * math.cos(2 * math.pi * (n + .5) / width) for n in range(width)]
    for f in range(int(len(samples) / 22050 / step) + 1):
        at = int(f * step * 22050) - width // 2
        x = [window[n] * (samples[at + n] if 0 <= at + n < len(samples) else 0) for n in range(width)] + [0] * (FFT - width)
        log = [math.log(abs(v) ** 2 + 1e-7) / 2 for v in fourier(x)]
        folded = fourier(log, True)
        for n in range(FFT):
            q = min(n, FFT - n)
            folded[n] = folded[n].real * (.5 + .5 * math.cos(math.pi * q / keep) if q < keep else 0) if q else folded[n].real
        frames.append([v.real for v in fourier(folded)[:FFT // 2 + 1]])
    return frames


def shape(frames, when, girl, throat, step=.004):
    """The spectrum at a moment of the source, moved into the girl's shorter throat: FFT / 2 + 1 values for 44100 Hz."""
    p = min(when / step, len(frames) - 1.001)
    a, b, u = frames[int(p)], frames[int(p) + 1], p % 1
    out = []
    for n in range(FFT // 2 + 1):
        hz = n * RATE / FFT
        q = hz / throat * FFT / 22050
        if q < FFT // 2 - 1:
            i, v = int(q), q % 1
            log = (1 - u) * (a[i] + (a[i + 1] - a[i]) * v) + u * (b[i] + (b[i + 1] - b[i]) * v)
        else:
            log = (1 - u) * a[FFT // 2] + u * b[FFT // 2] - (q / (FFT // 2) - 1) * 3
        out.append(log + girl.bright * min(1.0, max(0.0, (hz - 1800) / 3000)))
    # A synthesiser leaves holes between the formants and above them; a throat never does.
    top = max(out[:70])
    return [math.log(math.exp(v) + math.exp(top - 3.2 - n * RATE / FFT / 1000 * .26)) for n, v in enumerate(out)]


def respond(log):
    """The shortest sound with this spectrum."""
    cepstrum = fourier(log + log[-2:0:-1], True)
    for n in range(FFT):
        cepstrum[n] = cepstrum[n].real * (1 if n in (0, FFT // 2) else 2 if n < FFT // 2 else 0)
    return [cmath.exp(v) for v in fourier(cepstrum)]


class Sound:
    """One sound of a line: its milliseconds, Hz (0 where only breath sounds) and loudness.

    A `stop` bursts open after `closed` milliseconds of silence; the number lowers its colour, as a k before o or u comes from far back.
    """

    def __init__(self, ms, hz, loud, stop=0.0, closed=0.0):
        self.ms, self.hz, self.loud, self.stop, self.closed = ms, hz, loud, stop, closed


class Line:
    """A text and the sounds it is said with; a sung line holds each tone."""

    def __init__(self, text, sounds, sung=False):
        self.text, self.sounds, self.sung = text, sounds, sung


class Delivery:
    """A line laid out in time: where the mouth is, how high and how strong the voice."""

    def __init__(self, line, starts, names):
        self.line, self.sounds, self.starts, self.names = line, line.sounds, starts, names
        self.ends = [.03]
        for s in self.sounds:
            self.ends.append(self.ends[-1] + s.ms / 1000)
        middles = [(a + b) / 2 for a, b in zip(self.ends, self.ends[1:])]
        self.tones = [(t, s.hz) for t, s in zip(middles, self.sounds) if s.hz]
        self.weights = [(t, s.loud or 1) for t, s in zip(middles, self.sounds)]

    def sound(self, t):
        return next((k for k, end in enumerate(self.ends[1:]) if t < end), len(self.sounds) - 1)

    def mouth(self, t):
        """The moment of the source whose colour is heard now."""
        k = self.sound(t)
        start, gone = self.starts[k], t - self.ends[k]
        long, short = self.ends[k + 1] - self.ends[k], self.starts[k + 1] - start
        if self.line.sung:
            return start + min(.06, .4 * short)
        if not self.sounds[k].hz or long < .07:
            closed = self.sounds[k].closed / 1000
            return start + min(1.0, max(0.0, gone - closed) / (long - closed)) * short
        # The synthesiser's mouth is always on its way. A real one arrives, stays, and leaves quickly.
        arrive = 0 if self.names[k] == self.names[k - 1] else min(.045, .3 * long)     # 0 within one long vowel
        leave = 0 if self.names[k] == self.names[k + 1] else min(.060, .35 * long)
        there, stay = min(.042, .3 * short), .12 * short
        if gone < arrive:
            return start + there * gone / arrive
        if gone < long - leave:
            return start + there + stay * (gone - arrive) / (long - arrive - leave)
        return start + there + stay + (short - stay - there) * min(1.0, (gone - long + leave) / leave if leave else 0)

    def melody(self, t):
        if self.line.sung:      # every tone is reached quickly and held, with a little life at its end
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
        k, end = self.sound(t), self.ends[-1]
        if self.line.sung:
            release = .16 if k + 1 == len(self.sounds) else .03
            return self.sounds[k].loud * min(1.0, (t - self.ends[k] + .004) / .02, max(0.0, self.ends[k + 1] - t) / release)
        if not self.sounds[k].loud or t < self.ends[k] + self.sounds[k].closed / 1000:
            return 0.0
        (first, quiet), (last, loud) = self.weights[0], self.weights[-1]
        if t < first:
            return quiet
        for (t0, a), (t1, b) in zip(self.weights, self.weights[1:]):
            if t < t1:
                return a + (b - a) * (t - t0) / (t1 - t0)
        return loud * min(1.0, max(0.0, (end + .03 - t) / .05))


@functools.lru_cache(None)
def source(text):
    samples, starts, names = speak(text)
    return envelopes(samples), starts, names


def say(line, girl, rng):
    """The line in her voice, as a track."""
    frames, starts, names = source(line.text)
    way = Delivery(line, starts, names)
    t, end, drift = way.ends[0], way.ends[-1], 0.0
    out = track(end + .12)
    while t < end + .02:        # one opening of the glottis after the other, or four milliseconds of breath
        k = way.sound(t)
        sound = line.sounds[k]
        drift = .97 * drift + rng.gauss(0, .0042)      # nobody holds a tone quite still
        hz = way.melody(t) * (1 + drift + rng.gauss(0, girl.rough))
        period = 1 / hz if sound.hz else .004
        gain = way.strength(t) * (1 + rng.gauss(0, .03)) * math.sqrt(period) * 14
        if sound.stop:
            gain *= .5 + 3.5 * math.exp(min(0.0, way.ends[k] + sound.closed / 1000 - t) / .006)
        if gain > 0:
            pulse(out, t, gain, period, shape(frames, way.mouth(t), girl, girl.throat * (sound.stop or 1) * (1 + .4 * drift)), girl.breath if sound.hz else 1.0, rng)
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
