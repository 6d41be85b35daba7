"""Short sounds. Nothing shrill, nothing that tires when heard a hundred times.

What is heard in levels of every season keeps to D, E, A and B, which fit the chords of all their melodies.
"""
import numpy as np

from synth import bell, coin_bell, glide, harp, hertz, marimba, mixed, room, softened, wind, write


def chime(notes, gap=0.07, voice=bell, length=2.0, first=0.0):
    return mixed(length, *((first + k * gap, voice(hertz(note)), 0.9) for k, note in enumerate(notes.split())))


def thud(frequency):
    """on a phone, whose speaker has no bass, only the overtones are heard"""
    return sum(glide(frequency * h, frequency * h * 0.72, 0.16) / h for h in (1, 2, 3, 4))


def ticks(seconds=8, sectors=50):
    """the wheel of fortune, as it turns: slowly, fast, and slowly again until it stops"""
    way = np.arange(1, sectors) / sectors
    times = seconds * np.where(way < 0.5, (way / 8) ** 0.25, 1 - ((1 - way) / 8) ** 0.25)
    tick = mixed(0.06, (0, glide(1500, 900, 0.03), 0.6), (0, softened(wind(0.04, 2500, 1500)), 0.3))
    return mixed(seconds + 0.2, *((t, tick, 0.8) for t in times))


def combo(step):
    """each step of the points' bar is a little higher and fuller than the one before"""
    notes = 'D5 E5 A5 B5 D6 E6 A6 B6'.split()
    return room(chime(' '.join(notes[step - 1 : step + 2]), 0.045, marimba, 0.9) + chime(notes[step + 1], 0, bell, 0.9) * (0.2 + step / 8), 0.2)


# name: sound, loudness
EFFECTS = {
    'tap': lambda: (glide(760, 420, 0.09), 0.34),
    # heard twenty times a level, so it has takes
    'right_tap': lambda: (room(chime('A5 D6 E6', length=1.0)), 0.33),
    'right_tap_2': lambda: (room(chime('A5 E6 D6', 0.065, length=1.0)), 0.32),
    'right_tap_3': lambda: (room(chime('B5 D6 E6', 0.075, length=1.0) + chime('E5', 0, marimba, 1) * 0.35), 0.33),
    'right_tap_4': lambda: (room(chime('A5 D6 A6', 0.07, length=1.0)), 0.31),
    **{f'combo{step}': lambda step=step: (combo(step), 0.3 + step * 0.03) for step in range(1, 6)},
    'wrong_tap': lambda: (mixed(0.42, (0, thud(330)), (0.17, thud(285), 0.85)), 0.42),
    'end_lvl': lambda: (
        room(
            mixed(
                3.4,
                (0, chime('G4 C5 E5 G5 C6', 0.11, marimba, 3)),
                (0.55, chime('E6 G6 C7', 0.09, bell, 2.8), 0.7),
                *((0.62, harp(hertz(n)), 0.5) for n in ('C4', 'G4', 'E5', 'C5')),
            ),
            0.35,
            3.2,
            2,
        ),
        0.55,
    ),
    'window_open': lambda: (mixed(0.4, (0, wind(0.3, 500, 1800), 0.3), (0.03, glide(330, 620, 0.14), 0.5)), 0.3),
    'window_close': lambda: (mixed(0.4, (0, wind(0.26, 1500, 450), 0.3), (0.02, glide(560, 300, 0.13), 0.5)), 0.26),
    'notice': lambda: (room(chime('A4 E5', 0.09, marimba, 0.9), 0.2), 0.26),
    'eventgift': lambda: (room(mixed(1.8, (0, wind(0.3, 600, 2600), 0.3), (0.18, chime('D5 A5 D6 E6', 0.07, marimba, 1.4))), 0.3), 0.46),
    'timer': lambda: (glide(1050, 700, 0.05), 0.26),
    'bonus': lambda: (room(mixed(1.8, (0, chime('D5 A5 D6 A6', 0.07, marimba, 1.6)), (0.3, chime('E6 B6', 0.08, bell, 1.4), 0.5)), 0.3), 0.48),
    'no_bonus': lambda: (room(chime('A4 E4 D4', 0.13, marimba, 1.2), 0.2), 0.36),
    'coin': lambda: (room(chime('B5 E6', 0.065, coin_bell, 0.7), 0.12), 0.36),
    'star': lambda: (room(mixed(1.3, (0, chime('C6 E6 G6 C7', 0.045, bell, 1.3)), (0, thud(150), 0.8)), 0.3), 0.5),
    'star_lost': lambda: (room(mixed(0.9, (0, chime('B5 A5 E5', 0.07, marimba, 0.8)), (0.05, wind(0.4, 1600, 400), 0.25)), 0.2), 0.36),
    'whoosh': lambda: (wind(0.6, 350, 2600, 0.7), 0.3),
    'gift': lambda: (room(mixed(2, (0, wind(0.35, 600, 3000), 0.3), (0.22, chime('E5 G5 B5 E6 G6', 0.06))), 0.3), 0.5),
    'reward': lambda: (room(chime('C5 G5 E6', 0.09, marimba, 1.6) + chime('C6 G6', 0.13, bell, 1.6, 0.2) * 0.5, 0.3), 0.5),
    'unlock': lambda: (
        room(mixed(1.4, (0, glide(1300, 700, 0.03), 0.8), (0.09, thud(260)), (0.16, chime('D6 A6', 0.08, bell, 1.2), 0.6))),
        0.45,
    ),
    'tab': lambda: (mixed(0.3, (0, wind(0.2, 700, 1500), 0.35), (0.01, glide(420, 560, 0.09), 0.5)), 0.24),
    'season_open': lambda: (
        room(
            mixed(
                2.6,
                (0, glide(1300, 700, 0.03), 0.7),
                (0.07, thud(260), 0.9),
                (0.2, wind(0.5, 500, 3000), 0.22),
                (0.28, chime('G4 C5 E5 G5 C6 E6', 0.075, harp, 2.2), 0.8),
            ),
            0.35,
        ),
        0.5,
    ),
    'season_close': lambda: (room(mixed(0.9, (0.16, thud(300)), (0.2, glide(700, 1100, 0.025), 0.5), (0.3, thud(230), 0.5))), 0.42),
    'points': lambda: (glide(900, 1250, 0.06), 0.3),
    'hint': lambda: (
        room(mixed(1.6, (0, wind(0.5, 400, 3200), 0.25), (0.1, chime('A5 D6 F#6 A6', 0.08, bell, 1.5), 0.7)), 0.4), 0.42
    ),
    'collection_item_add': lambda: (room(mixed(1.2, (0, wind(0.25, 500, 2400), 0.25), (0.1, chime('E5 B5', 0.07, marimba, 1)), (0.2, chime('E6', 0, bell, 1), 0.6)), 0.25), 0.42),
    'collection_complete': lambda: (room(mixed(2.6, (0, chime('C5 E5 G5 C6 E6', 0.09, marimba, 2.4)), (0.45, chime('G6 C7', 0.1, bell, 2), 0.6)), 0.35), 0.5),
    'collection_use_star': lambda: (room(mixed(1.4, (0, wind(0.5, 300, 2600), 0.3), (0.12, chime('G5 A5 C6 D6 E6', 0.06, coin_bell, 1), 0.8)), 0.25), 0.42),
    'collection_charged': lambda: (
        room(
            mixed(
                3.2,
                (0, wind(0.5, 400, 3400), 0.25),
                (0.25, chime('F4 C5 F5 A5 C6', 0.1, marimba, 2.8)),
                (0.75, chime('F6 A6 C7', 0.08, bell, 2.4), 0.7),
                *((0.8, harp(hertz(n)), 0.5) for n in ('F4', 'C5', 'A5', 'F5')),
            ),
            0.35,
            3.2,
            2,
        ),
        0.52,
    ),
    'wheel_spin': lambda: (ticks(), 0.28),
    'tap_interactive': lambda: (mixed(0.5, (0, thud(310), 0.8), (0.05, marimba(hertz('E5')), 0.55), (0.1, marimba(hertz('A5')), 0.4)), 0.36),
    'puzzle_solved': lambda: (
        room(mixed(1.6, (0, glide(1200, 650, 0.03), 0.6), (0.05, thud(200), 0.7), (0.12, chime('E5 A5 B5 E6', 0.07, bell, 1.4), 0.7)), 0.3),
        0.42,
    ),
    'internal_complete': lambda: (
        room(mixed(2.4, (0, chime('D5 E5 A5 D6', 0.09, marimba, 2)), (0.36, chime('A6 D7', 0.08, bell, 1.9), 0.6), (0.4, harp(hertz('D4')), 0.5)), 0.35, 2.4),
        0.5,
    ),
    'daily_correct': lambda: (room(chime('A5 D6 F#6', 0.05, length=0.9)), 0.33),
    'eventwin': lambda: (room(mixed(1.8, (0, wind(0.4, 500, 2600), 0.25), (0.1, chime('D5 F#5 A5 D6', 0.08, marimba, 1.6)))), 0.5),
    'rankingUp': lambda: (room(mixed(1.6, (0, wind(0.5, 500, 2800), 0.25), (0.06, chime('D5 E5 A5 B5 D6', 0.09, marimba, 1.3)), (0.5, bell(hertz('A6')), 0.4))), 0.42),
    'eventchest': lambda: (
        room(mixed(2, (0, glide(520, 300, 0.09), 0.5), (0.05, thud(190), 0.8), (0.14, wind(0.5, 700, 3200), 0.25), (0.2, chime('A5 D6 F#6 A6 D7', 0.06, bell, 1.7), 0.8)), 0.3),
        0.46,
    ),
    'eventFinished': lambda: (
        room(
            mixed(
                3.4,
                (0, chime('D5 A4 B4 F#5 E5', 0.16, harp, 3), 0.8),
                (0.8, chime('D5 F#5 A5 D6', 0.1, marimba, 2.4)),
                (1.2, chime('F#6 A6', 0.12, bell, 2), 0.5),
            ),
            0.35,
            3.2,
            2,
        ),
        0.5,
    ),
    'daily_flight_of_star': lambda: (mixed(1, (0, wind(0.8, 500, 2800, 0.8), 0.3), (0.1, glide(500, 1300, 0.6), 0.2)), 0.3),
    'daily_progress_bar_star_collected': lambda: (room(chime('D6 A6 D7', 0.06, bell, 1.1), 0.25), 0.42),
    'daily_chest_progress': lambda: (
        room(mixed(2.2, *((0.08 * k, thud(180 + 14 * k), 0.5) for k in range(7)), (0.62, chime('G5 B5 D6 G6', 0.07), 0.9)), 0.3),
        0.48,
    ),
    # together with the star on the bar
    'daily_day_star_collected': lambda: (room(chime('D5 A5', 0.06, marimba, 0.9), 0.2), 0.26),
    'daily_all_day_stars_collected': lambda: (
        room(mixed(2.2, (0, chime('D5 F#5 A5 D6', 0.07, marimba, 1.8)), (0.4, chime('F#6 A6', 0.09, bell, 1.6), 0.5)), 0.3),
        0.44,
    ),
    'daily_day_selected': lambda: (mixed(0.3, (0, wind(0.2, 700, 1700), 0.3), (0.01, glide(480, 640, 0.09), 0.5)), 0.24),
    # each booster has its own
    'booster_lens': lambda: (room(mixed(1.4, (0, wind(0.45, 500, 2600), 0.3), (0.4, chime('D6 A6', 0.09, bell, 1)))), 0.34),
    'booster_compass': lambda: (
        room(mixed(1.3, *((k * 0.11, glide(1500 - 60 * k, 900, 0.03), 0.5) for k in range(5)), (0.5, chime('A5 E6', 0.1, marimba, 0.8)))),
        0.4,
    ),
    'booster_magnet': lambda: (mixed(1.3, (0, glide(240, 720, 0.95), 0.8), (0.1, wind(0.8, 300, 1700), 0.3), (0.96, thud(330), 0.5)), 0.26),
    'booster_lantern': lambda: (
        room(mixed(2, (0, softened(wind(0.35, 900, 300)), 0.5), (0.12, chime('D5 A5 E6', 0.16, harp, 1.8), 0.8)), 0.4), 0.42
    ),
    'booster_super_compass': lambda: (room(mixed(1.8, (0, thud(160), 0.7), (0.05, chime('D5 E5 A5 D6 A6', 0.07, bell, 1.7), 0.8))), 0.42),
    'booster_ufo': lambda: (
        room(mixed(1.5, *((k * 0.2, glide(380 + 60 * k, 620 + 90 * k, 0.19), 0.5) for k in range(4)), (0.75, chime('B6', 0.1, bell, 0.7), 0.4)), 0.4),
        0.36,
    ),
    'booster_wand': lambda: (room(chime('E6 A6 B6 E7', 0.055, bell, 1.4), 0.4), 0.38),
    'booster_super_wand': lambda: (
        room(mixed(2.2, (0, wind(0.7, 500, 3600), 0.25), (0.1, chime('D6 E6 A6 B6 D7 E7', 0.06, bell, 2))), 0.45), 0.36
    ),
    'booster_pepper': lambda: (room(mixed(1.1, (0, wind(0.5, 800, 4200), 0.5), (0.08, chime('E5 A5 B5', 0.06, marimba, 0.9)))), 0.42),
}


def bake(folder):
    sounds = folder / 'sounds'
    sounds.mkdir(parents=True, exist_ok=True)
    for name, make in EFFECTS.items():
        write(sounds / f'{name}.flac', *make())
