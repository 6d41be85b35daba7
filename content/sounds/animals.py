"""What animals answer when they are tapped."""
import numpy as np

from synth import RATE, mixed, room, seconds, softened, write


def call(length, pitch, resonances, tremble=0, breath=0.02):
    """a throat, and a mouth that lets some heights through; pitch: hertz along the call"""
    t = seconds(length)
    height = np.interp(t / length, np.linspace(0, 1, len(pitch)), pitch) * (1 + 0.02 * tremble * np.sin(2 * np.pi * 9 * t))
    phase = 2 * np.pi * np.cumsum(height) / RATE
    out = np.zeros(len(t))
    for h in range(1, int(5000 / min(pitch))):
        strength = sum(a * np.exp(-(((height * h - f) / width) ** 2)) for f, width, a in resonances)
        out += (strength + 0.03) / h**0.4 * np.sin(phase * h + h * h)
    out *= 1 + 0.45 * min(tremble, 1) * np.sin(2 * np.pi * 9 * t)
    out += np.random.default_rng(3).normal(0, breath, len(t)) * np.abs(out).max()
    return softened(out, 0.05, length * 0.35)


COW = (330, 140, 1), (760, 200, 0.7), (2300, 400, 0.12)
SHEEP = (750, 180, 1), (1350, 260, 0.8), (2700, 400, 0.3)
CAMEL = (380, 130, 1), (880, 190, 0.75), (2100, 380, 0.16)
GOAT = (900, 200, 1), (1700, 300, 0.85), (3000, 420, 0.35)
DUCK = (1150, 260, 1), (2050, 350, 0.8), (3200, 400, 0.35)


def quack(high):
    return call(0.15, (high, high * 1.08, high * 0.8), DUCK, breath=0.05)


ANIMALS = {
    'cow_tap': lambda: (room(call(1.15, (128, 168, 172, 160, 122), COW, 0.1), 0.12), 0.42),
    'sheep_tap': lambda: (room(call(0.75, (300, 335, 325, 290), SHEEP, 1), 0.12), 0.34),
    'camel_tap': lambda: (room(call(1.3, (92, 118, 140, 132, 118, 86), CAMEL, 0.7, 0.04), 0.12), 0.4),
    'goat_tap': lambda: (room(call(0.62, (410, 470, 455, 440, 380), GOAT, 1.3), 0.12), 0.32),
    'duck_tap': lambda: (room(mixed(0.7, (0, quack(270)), (0.19, quack(255), 0.85), (0.38, quack(235), 0.6)), 0.12), 0.3),
}


def bake(folder):
    sounds = folder / 'sounds'
    sounds.mkdir(parents=True, exist_ok=True)
    for name, make in ANIMALS.items():
        write(sounds / f'{name}.flac', *make())
