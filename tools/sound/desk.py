"""The mixing desk: the room everything stands in, the hand on the levels, the files."""
import math
import os
import subprocess
import tempfile
import wave
from array import array

from instruments import RATE

CEILING = .80   # the highest peak that players are sure to bring out clean once it has been encoded
BLOCK = 64              # samples for which the hand on the levels stays where it is
LIFTED = 1.3            # how far soft passages of music are lifted at most
FULL, SMALL = 5, -1     # quality of the encoded files; small ones are for soft voices alone


def settle(left, right, loudness=-20.0, ceiling=.62):
    """Brings a loop to a loudness (LUFS) as a mixing hand would: narrows the differences slowly, catches peaks at once.

    The loop is a ring: what its end does to the gain is felt at its beginning.
    """
    size = len(left)
    count = size // BLOCK + 1
    power, peak = [0.0] * count, [1e-9] * count
    for side in (left, right):
        for n, heard in enumerate(weigh(side)):
            power[n // BLOCK] += heard * heard / BLOCK
            peak[n // BLOCK] = max(peak[n // BLOCK], abs(side[n]))
    mean = sum(power) / count
    gains = [min(LIFTED, (mean / p) ** .28) for p in follow(power, 1.2)]
    strokes = follow([p * g * g for p, g in zip(power, gains)], .2)
    gains = [g * min(1, 1.6 * mean / p) ** .35 for g, p in zip(gains, strokes)]
    whole = sum(p * g * g for p, g in zip(power, gains)) / count
    gains = [g * 10 ** ((loudness + .691) / 20) / math.sqrt(whole) for g in gains]
    need = [min(g, ceiling / p) for g, p in zip(gains, peak)]
    need = [min(need[(k + d) % count] for d in (-1, 0, 1, 2)) for k in range(count)]
    hold, curve = 1.0, [0.0] * count
    for k in range(2 * count):
        hold = min(need[k % count], hold + (gains[k % count] - hold) * .035)
        curve[k % count] = hold
    for n in range(size):
        k, u = n // BLOCK, n % BLOCK / BLOCK
        g = curve[k] + (curve[(k + 1) % count] - curve[k]) * u
        left[n] *= g
        right[n] *= g


def follow(power, seconds):
    """How a loop's power changes from block to block for an ear that takes some time."""
    count, reach = len(power), int(seconds * RATE / BLOCK)
    slow, heard = sum(power) / count, [0.0] * count
    for k in range(2 * count):
        slow += (power[k % count] - slow) / reach
        heard[k % count] = slow + 1e-12
    return [heard[(k + reach // 2) % count] for k in range(count)]


def room(send, seconds=1.1, dark=3400.0, early=.35):
    """A wooden room with mats: eight delay lines that feed each other. Returns left and right."""
    sizes = (1433, 1601, 1867, 2053, 2251, 2399, 2617, 2801)
    lines = [[0.0] * s for s in sizes]
    gains = [10 ** (-3 * s / (seconds * RATE)) for s in sizes]
    soft = 1 - math.exp(-2 * math.pi * dark / RATE)
    damp, spots = [0.0] * 8, [0] * 8
    left, right = array('d', bytes(8 * len(send))), array('d', bytes(8 * len(send)))
    taps = ((311, .8, .3), (523, .3, .75), (797, .6, .4), (1103, .35, .6), (1409, .4, .35))
    for n in range(len(send)):
        x = send[n]
        total = 0.0
        for k in range(8):
            v = lines[k][spots[k]]
            damp[k] += soft * (v - damp[k])
            total += damp[k]
        total *= .25
        l = r = 0.0
        for k in range(8):
            v = damp[k] * gains[k]
            lines[k][spots[k]] = x + v - total * gains[k]
            spots[k] += 1
            if spots[k] == sizes[k]:
                spots[k] = 0
            if k & 1:
                l += v if k & 2 else -v
            else:
                r += v if k & 2 else -v
        for d, a, b in taps:
            if n >= d:
                l += early * a * send[n - d]
                r += early * b * send[n - d]
        left[n], right[n] = l * .35, r * .35
    return left, right


def air(sound, share=2.6, corner=6000.0):
    """Lifts what glitters: 11 dB more at the top."""
    soft, low = 1 - math.exp(-2 * math.pi * corner / RATE), 0.0
    for n in range(len(sound)):
        low += soft * (sound[n] - low)
        sound[n] += share * (sound[n] - low)


def save(path, *channels):
    """Writes 24-bit WAV."""
    with wave.open(path, 'wb') as f:
        f.setnchannels(len(channels))
        f.setsampwidth(3)
        f.setframerate(RATE)
        data = bytearray()
        for frame in zip(*channels):
            for v in frame:
                data += int(max(-1.0, min(1.0, v)) * 8388607).to_bytes(3, 'little', signed=True)
        f.writeframes(bytes(data))


def finish(path, *channels, loudness=-16.0, leap=math.inf, quality=FULL):
    """Writes a sound that plays once at a loudness (LUFS), or softer if its loudest moment would stand out by more than a leap; its peaks give way where they must."""
    top, gain = max(max(map(abs, channel)) for channel in channels), .5
    for _ in range(4):
        level = [[CEILING * math.tanh(gain * v / top / CEILING) for v in channel] for channel in channels]
        whole, loudest = measure(*level)
        gain *= 10 ** ((loudness - max(whole, loudest - leap)) / 20)
    encode(path, *level, quality=quality)


def measure(*channels):
    """How loud a sound is as a whole and in its loudest 0.4 s (LUFS, ITU-R BS.1770). One channel is heard from both sides, and counts as two."""
    step = RATE // 10
    power = [0.0] * (len(channels[0]) // step + 7)
    for channel in channels:
        for n, v in enumerate(weigh(channel), 3 * step):
            power[n // step] += v * v / (2 * step * len(channels))
    blocks = [sum(power[i:i + 4]) for i in range(len(power) - 3)]
    whole = blocks[3:-4] or [max(blocks)]
    heard = [b for b in whole if b > .1 * sum(whole) / len(whole)]
    return [10 * math.log10(max(1e-9, v)) - .691 for v in (sum(heard) / len(heard), max(blocks))]


def weigh(x):
    """What the ear makes of a sound: high tones count more, the lowest hardly."""
    lift, floor = math.tan(math.pi * 1681.97 / RATE), math.tan(math.pi * 38.135 / RATE)
    size = 1 + lift / .70718 + lift * lift
    b0, b1, b2 = (1.58486 + 1.25872 * lift / .70718 + lift * lift) / size, 2 * (lift * lift - 1.58486) / size, (1.58486 - 1.25872 * lift / .70718 + lift * lift) / size
    a1, a2 = 2 * (lift * lift - 1) / size, (1 - lift / .70718 + lift * lift) / size
    size = 1 + floor / .50033 + floor * floor
    c1, c2 = 2 * (floor * floor - 1) / size, (1 - floor / .50033 + floor * floor) / size
    x1 = x2 = y1 = y2 = z1 = z2 = 0.0
    for v in x:
        y = b0 * v + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2
        z = y - 2 * y1 + y2 - c1 * z1 - c2 * z2
        x1, x2, y1, y2, z1, z2 = v, x1, y, y1, z, z1
        yield z


def encode(path, *channels, quality=FULL):
    """Writes Ogg Vorbis. The fixed serial number makes equal sounds equal files."""
    os.makedirs(os.path.dirname(path), exist_ok=True)
    with tempfile.TemporaryDirectory() as folder:
        raw = os.path.join(folder, 'sound.wav')
        save(raw, *channels)
        subprocess.run(['oggenc', '-Q', '-q', str(quality), '-s', '1', '-o', path, raw], check=True)

