"""What the journey's spells sound like: each a little story as long as what is seen."""
from effects import chime, thud
from synth import bell, coin_bell, flute, glide, harp, hertz, marimba, mixed, pad, room, softened, wind, write


SPELLS = {
    # a swish, a flight that rises, and the stars burst
    'ability_staff': lambda: (
        room(
            mixed(
                2.4,
                (0, wind(0.5, 500, 3400), 0.3),
                (0.05, chime('E5 G5 B5 E6', 0.05, harp, 1.8), 0.7),
                (0.25, glide(520, 1240, 0.8), 0.12),
                *((1.08 + 0.13 * k, bell(hertz(n), 1.1), 0.75) for k, n in enumerate(('E6', 'G6', 'B6'))),
            ),
            0.4,
        ),
        0.42,
    ),
    # she laughs in bells
    'ability_fairy': lambda: (
        room(
            mixed(
                2,
                (0, wind(0.35, 1200, 4200), 0.2),
                *((t, coin_bell(hertz(n), 0.7), s) for t, n, s in (
                    (0.05, 'G6', 0.8), (0.13, 'B6', 0.6), (0.2, 'D7', 0.8), (0.34, 'A6', 0.5), (0.42, 'C7', 0.5), (0.5, 'E7', 0.7), (0.74, 'G7', 0.4),
                )),
                (0.05, pad(hertz('G5'), 1.3), 0.12),
            ),
            0.45,
        ),
        0.36,
    ),
    # wings, and a harp that follows them
    'ability_butterfly': lambda: (
        room(
            mixed(
                2.6,
                *((0.09 * k, softened(wind(0.08, 900 + 60 * k, 1500 + 60 * k)), 0.16) for k in range(9)),
                (0.1, chime('G5 B5 D6 F#6 A6 F#6 D6', 0.13, harp, 2.4), 0.8),
            ),
            0.4,
        ),
        0.4,
    ),
    # glass that swells, then things hop on the ground
    'ability_crystal': lambda: (
        room(
            mixed(
                2.6,
                (0, pad(hertz('D6'), 1.2), 0.3),
                (0, pad(hertz('A6'), 1.3), 0.18),
                (0.1, chime('D6 F#6 A6 D7', 0.09, bell, 1.4), 0.5),
                *((0.95 + 0.15 * k, marimba(hertz(n), 0.6), 0.6) for k, n in enumerate(('D5', 'F#5', 'A5', 'D6'))),
            ),
            0.45,
        ),
        0.34,
    ),
    # two notes over the hills, and the wind comes
    'ability_windhorn': lambda: (
        room(
            mixed(
                2.8,
                (0, flute(hertz('G3'), 0.55), 0.7),
                (0, flute(hertz('G4'), 0.55), 0.35),
                (0.5, flute(hertz('D4'), 1.3), 0.8),
                (0.5, flute(hertz('D5'), 1.3), 0.3),
                (0.3, wind(2, 260, 1500, 0.7), 0.45),
            ),
            0.5,
            3,
            1.8,
        ),
        0.36,
    ),
    # it hums, pulls, and all sticks to it
    'ability_magnet': lambda: (
        mixed(
            1.8,
            (0, glide(64, 190, 1.1), 0.4),
            (0, glide(192, 570, 1.1), 0.3),
            (0.3, wind(0.8, 300, 1900), 0.3),
            *((1.1 + 0.09 * k, mixed(0.2, (0, thud(250 + 30 * k), 0.8), (0, glide(1900, 1300, 0.04), 0.3))) for k in range(4)),
        ),
        0.42,
    ),
}


def bake(folder):
    sounds = folder / 'sounds'
    sounds.mkdir(parents=True, exist_ok=True)
    for name, make in SPELLS.items():
        write(sounds / f'{name}.flac', *make())
