"""A small synthesiser. Sounds are float arrays at RATE; times are seconds."""
import subprocess

import numpy as np

RATE = 44100
noise = np.random.default_rng(5)


def hertz(note):
    """'A4' or 'F#5' to a frequency"""
    step = 'C C# D D# E F F# G G# A A# B'.split().index(note[:-1])
    return 440 * 2 ** ((step - 9) / 12 + int(note[-1]) - 4)


def seconds(length):
    return np.arange(int(length * RATE)) / RATE


def softened(sound, attack=0.004, release=0.03):
    """no clicks at either end"""
    t = np.arange(len(sound)) / RATE
    return sound * np.clip(t / attack, 0, 1) * np.clip((t[-1] - t) / release, 0, 1)


def glide(start, end, length):
    """a sine that slides from one frequency to another"""
    t = seconds(length)
    phase = 2 * np.pi * start * length / np.log(end / start) * ((end / start) ** (t / length) - 1)
    return softened(np.sin(phase), release=length * 0.8)


def partials(frequency, length, parts):
    """parts: (multiple, strength, decay per second)"""
    t = seconds(length)
    return softened(sum(a * np.sin(2 * np.pi * frequency * m * t) * np.exp(-t * d) for m, a, d in parts if frequency * m < 16000))


def bell(frequency, length=1.2):
    return partials(frequency, length, ((1, 0.7, 4.5), (2.01, 0.12, 6), (4.01, 0.10, 18)))


def coin_bell(frequency, length=0.6):
    return partials(frequency, length, ((1, 0.5, 9), (2.76, 0.25, 14), (5.4, 0.12, 26)))


def marimba(frequency, length=1.4):
    return partials(frequency, length, ((1, 0.9, 3.6), (3.93, 0.18, 12), (9.2, 0.05, 40)))


def harp(frequency, length=2.8):
    """a plucked string: high partials die first"""
    return partials(
        frequency,
        length,
        [(h * (1 + 0.0002 * h * h), np.sin(np.pi * h * 0.23) / h**1.35, 0.9 + 0.62 * h + frequency / 900) for h in range(1, 13)],
    )


def pad(frequency, length):
    """a soft chord tone that swells and goes"""
    t = seconds(length)
    swell = np.clip(t / (length * 0.3), 0, 1) * np.clip((length - t) / (length * 0.35), 0, 1)
    tone = sum(
        np.sin(2 * np.pi * frequency * h * detune * t + noise.uniform(0, 6)) / h**2.3 for h in (1, 2, 3) for detune in (
            0.9985, 1.0015
        )
    )
    return tone * swell * swell * (3 - 2 * swell)


def flute(frequency, length):
    t = seconds(length)
    bend = 0.004 * np.sin(2 * np.pi * 4.8 * t) * np.clip((t - 0.25) / 0.5, 0, 1)
    phase = 2 * np.pi * frequency * np.cumsum(1 + bend) / RATE
    tone = np.sin(phase) + 0.16 * np.sin(2 * phase) + 0.05 * np.sin(3 * phase)
    return softened(tone, 0.07, min(0.25, length * 0.5))


def wind(length, low, high, width=0.5, shape=None):
    """noise through a moving band: low to high hertz"""
    t = seconds(length)
    centre = low * (high / low) ** (t / length)
    gain = 2 * np.sin(np.pi * np.minimum(centre, RATE / 7) / RATE)
    source = noise.normal(0, 1, len(t))
    out, slow, band = np.empty(len(t)), 0.0, 0.0
    for i, (x, g) in enumerate(zip(source.tolist(), gain.tolist())):
        slow += g * band
        band += g * (x - slow - width * band)
        out[i] = band
    return out * (np.sin(np.pi * t / length) ** 2 if shape is None else shape(t / length))


def mixed(length, *parts):
    """parts: (start, sound) or (start, sound, strength)"""
    out = np.zeros(int(length * RATE))
    for start, sound, *strength in parts:
        i = int(start * RATE)
        n = min(len(sound), len(out) - i)
        out[i : i + n] += sound[:n] * (strength[0] if strength else 1)
    return softened(out, 0.001)


def room(sound, amount=0.25, decay=5, length=1.2):
    """a little reverb; the tail goes on after the sound"""
    tail = noise.normal(0, 1, int(length * RATE)) * np.exp(-np.arange(int(length * RATE)) / RATE * decay)
    size = len(sound) + len(tail)
    frequency = np.fft.rfftfreq(size, 1 / RATE)
    wet = np.fft.irfft(np.fft.rfft(sound, size) * np.fft.rfft(tail, size) / (1 + (frequency / 3500) ** 2), size)
    wet *= amount * np.abs(sound).max() / np.abs(wet).max()
    wet[: len(sound)] += sound
    return softened(wet, 0.001, 0.3)


def write(file, sound, loudness=0.5):
    """an effect (mono) to a .flac file, with the loudness as its peak; a melody (stereo) to an .ogg file, as loud as the others"""
    sound = sound * (loudness / (np.abs(sound).max() if sound.ndim == 1 else 4 * sound.std()))
    form = f'-t s16 -r {RATE} -c {1 if sound.ndim == 1 else 2}'.split()
    step = 8 if sound.ndim == 1 else 1  # finer ones can't be heard in an effect, but take a third of its room
    samples = ((sound * 32767 / step).round() * step).astype('<i2').tobytes()
    compression = '8' if sound.ndim == 1 else '1.5'  # of an effect the effort, of a melody the quality
    subprocess.run(['sox', '-R', *form, '-', '-C', compression, file], input=samples, check=True)
