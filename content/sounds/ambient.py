"""What is heard on the journey's map: a slow melody over a warm wind, and birds that answer each other."""
import numpy as np

from music import CHORDS, Ring
from synth import harp, hertz, mixed, noise, pad, seconds, wind, write

BAR = 5.2
SONG = 'G Em7 Cmaj7 D Bm Em Am7 D'
MELODY = 'B4 - D5 - | G4 - - B4 | E5 - D5 - | A4 - - - | F#4 - B4 - | G4 - - E5 | C5 - A4 - | D5 - - -'


def chirp(high, low, length):
    """a bird's note slides down or up"""
    t = seconds(length)
    phase = 2 * np.pi * np.cumsum(high + (low - high) * (t / length) ** 0.7) / len(t) * length
    return np.sin(phase) * np.sin(np.pi * t / length) ** 2


def call(pitch, notes):
    return mixed(1.2, *((k * 0.13 + noise.uniform(0, 0.02), chirp(pitch * a, pitch * b, 0.1), c) for k, (a, b, c) in enumerate(notes)))


BIRDS = (
    call(3300, ((1, 1.3, 1), (1.25, 1, 0.8), (1, 1.3, 0.9))),
    call(2500, ((1.2, 1, 1), (1.2, 1, 0.9), (1.2, 1, 0.7), (1, 0.8, 0.8))),
    call(4100, ((1, 1.1, 0.8), (1, 1.1, 1), (1, 1.1, 0.8), (1, 1.1, 0.6), (1.1, 0.9, 0.7))),
)


def bake(folder):
    (folder / 'sounds').mkdir(parents=True, exist_ok=True)
    chords = [CHORDS[name].split() for name in SONG.split()]
    ring = Ring(BAR * len(chords))
    for k, (chord, notes) in enumerate(zip(chords, MELODY.split('|'))):
        for j, note in enumerate(chord[1:4]):
            ring.add(k * BAR - 0.8, pad(hertz(note), BAR + 2.6), 0.02, 0.2 + 0.3 * j)
        for j, note in enumerate(notes.split()):
            if note != '-':
                ring.add(k * BAR + j * BAR / 4 + noise.uniform(0, 0.03), harp(hertz(note)), 0.085, 0.4 + 0.2 * (j % 2))
        ring.add(k * BAR, wind(BAR * 1.6, 320, 520, 0.9), 0.012, 0.3 + 0.4 * (k % 2))
        for _ in range(2):
            ring.add(k * BAR + noise.uniform(0, BAR), BIRDS[noise.integers(len(BIRDS))], noise.uniform(0.008, 0.02), noise.uniform(0.1, 0.9))
    ring.room(0.3)
    write(folder / 'sounds/journey_ambient.ogg', ring.sound, 0.3)
