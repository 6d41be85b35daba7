"""The journey's people: what they say, and what is taken and handed in."""
import numpy as np

from effects import chime, thud
from synth import bell, glide, harp, hertz, marimba, mixed, room, softened, wind, write


def talk(pitch, seed, syllables=7):
    """somebody who chats along; only the melody can be understood"""
    r = np.random.default_rng(seed)
    parts, t = [], 0.0
    for k in range(syllables):
        f, length = pitch * 2 ** (r.uniform(-3, 4) / 12), r.uniform(0.07, 0.13)
        voice = mixed(length, (0, glide(f, f * r.uniform(0.88, 1.14), length), 0.5), (0, glide(f * 2.02, f * 2.2, length), 0.5), (0, glide(f * 3.01, f * 2.8, length), 0.5))
        parts.append((t, softened(voice, 0.012, 0.04), r.uniform(0.6, 1)))
        t += length + r.choice((0.01, 0.02, 0.09))
    return mixed(t + 0.1, *parts)


QUESTS = {
    'talk_1': lambda: (room(talk(430, 3), 0.12), 0.36),
    'talk_2': lambda: (room(talk(300, 8), 0.12), 0.42),
    'talk_3': lambda: (room(talk(205, 21, 6), 0.12), 0.5),
    # a nod, and off we go
    'quest_taken': lambda: (room(mixed(1.2, (0, wind(0.2, 700, 2200), 0.25), (0.04, thud(240), 0.5), (0.08, chime('G4 D5 G5', 0.09, marimba, 1)))), 0.36),
    # gone with a puff, and there again
    'teleport': lambda: (
        room(mixed(1.1, (0, wind(0.28, 2200, 500), 0.3), (0.26, wind(0.34, 500, 2600), 0.24), (0.34, chime('B5 E6', 0.07, harp, 1), 0.5)), 0.3),
        0.24,
    ),
    # one of several that fly after each other
    'toss': lambda: (room(mixed(0.4, (0, wind(0.2, 600, 2400), 0.3), (0.02, glide(380, 760, 0.12), 0.1)), 0.1), 0.24),
    'quest_done': lambda: (
        room(
            mixed(2.6, (0, chime('C5 E5 G5 E5 C6', 0.1, marimba, 2.2)), (0.42, chime('E6 G6', 0.08, bell, 1.8), 0.5), *((0.45, harp(hertz(n)), 0.4) for n in ('C4', 'G4', 'E5'))),
            0.3,
            2.6,
        ),
        0.46,
    ),
}


def bake(folder):
    sounds = folder / 'sounds'
    sounds.mkdir(parents=True, exist_ok=True)
    for name, make in QUESTS.items():
        write(sounds / f'{name}.flac', *make())
