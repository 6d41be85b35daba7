"""Sounds of rewards that are reached stage by stage, and of the stopwatch."""
from effects import chime, ticks
from synth import bell, glide, marimba, mixed, room, wind, write

RUN = 'C5 D5 E5 G5 A5 C6 D6 E6 G6'
EFFECTS = {
    # as long as the bar fills
    'stage_fill': lambda: (mixed(1, (0, wind(0.75, 500, 2400), 0.2), (0, chime(RUN, 0.08, marimba, 0.9), 0.5)), 0.32),
    'stopwatch': lambda: (room(mixed(1.3, (0, ticks(0.8, 14), 0.9), (0.05, glide(420, 1100, 0.7), 0.15), (0.8, chime('E6 B6', 0.06, bell, 0.5)))), 0.4),
}


def bake(folder):
    sounds = folder / 'sounds'
    sounds.mkdir(parents=True, exist_ok=True)
    for name, make in EFFECTS.items():
        write(sounds / f'{name}.flac', *make())
