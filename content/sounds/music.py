"""Quiet loops. Notes are written into a ring, so their tails wrap round and no seam is heard."""
from functools import lru_cache

import numpy as np

from synth import RATE, bell, flute, glide, harp, hertz, marimba, noise, pad, partials, softened, wind, write

CHORDS = {
    'C': 'C3 G3 C4 E4 G4',
    'G': 'G2 D3 G3 B3 D4',
    'D': 'D3 A3 D4 F#4 A4',
    'A': 'A2 E3 A3 C#4 E4',
    'F': 'F2 C3 F3 A3 C4',
    'Am': 'A2 E3 A3 C4 E4',
    'Bm': 'B2 F#3 B3 D4 F#4',
    'Dm': 'D3 A3 D4 F4 A4',
    'Em': 'E2 B2 E3 G3 B3',
    'F#m': 'F#2 C#3 F#3 A3 C#4',
    'Cmaj7': 'C3 G3 B3 E4 G4',
    'Fmaj7': 'F2 C3 E3 A3 C4',
    'Dm7': 'D3 A3 C4 F4 A4',
    'G7': 'G2 D3 F3 B3 D4',
    'Em7': 'E2 B2 D3 G3 B3',
    'Am7': 'A2 E3 G3 C4 E4',
    'Cm': 'C3 G3 C4 D#4 G4',
    'Eb': 'D#3 A#3 D#4 G4 A#4',
    'Gm': 'G2 D3 G3 A#3 D4',
}
WALTZ = ((0, 0), (1, 2), (1.5, 3), (2, 4), (2.5, 3))  # beat, string of the chord
ROLL = ((0, 0), (0.5, 1), (1, 2), (1.5, 3), (2, 4), (2.5, 3), (3, 2), (3.5, 3))
CALM = ((0, 0), (1, 2), (1.5, 3), (2, 4), (3, 2))
LANTERNS = ((0, 0), (1, 2), (1.5, 3), (2.5, 4), (3, 3), (3.5, 1))
CARAVAN = ((0, 0), (0.5, 2), (1.5, 3), (2, 1), (3, 4), (3.5, 3))

# A melody has a group for each bar, '|' between them; a note is its name and beats, '-' a rest.
LOBBY = dict(
    beat=60 / 96,
    beats=3,
    chords='G Em C D G Em Am D C G Am Em C D G G',
    strings=WALTZ,
    leads=((flute, 0.085), (marimba, 0.12)),
    melody='''D5:2 B4:1 | G4:3 | E5:2 C5:1 | A4:3 | B4:1 D5:1 G5:1 | G5:2 E5:1 | C5:1 B4:1 A4:1 | A4:3
              | E5:2 G5:1 | D5:3 | C5:1 E5:1 C5:1 | B4:3 | C5:1 D5:1 E5:1 | F#5:2 D5:1 | G5:3 | -:3''',
)
COUNTRY = dict(
    beat=60 / 84,
    beats=4,
    chords='D G D A Bm G D A G D Em Bm G A D D',
    strings=ROLL,
    leads=((marimba, 0.13), (flute, 0.075)),
    melody='''F#5:1 A5:1 F#5:1 E5:1 | D5:2 -:2 | F#5:1 E5:1 D5:1 F#5:1 | E5:2 -:2 | D5:1 F#5:1 B5:1 A5:1 | G5:2 D5:2 | F#5:1 E5:1 D5:2 | E5:2 -:2
              | B4:1 D5:1 G5:1 B5:1 | A5:2 F#5:2 | G5:1 F#5:1 E5:1 B4:1 | D5:2 -:2 | B4:1 D5:1 E5:1 G5:1 | F#5:1 E5:1 C#5:2 | D5:2 -:2 | -:4''',
)
FIRESIDE = dict(
    beat=60 / 72,
    beats=4,
    chords='Cmaj7 Am7 Dm7 G7 Em7 Am7 Fmaj7 G7 Fmaj7 Em7 Dm7 Cmaj7 Fmaj7 G7 Cmaj7 Cmaj7',
    strings=CALM,
    leads=((marimba, 0.12), (flute, 0.075)),
    melody='''G4:1 B4:1 E5:2 | -:1 C5:1 G4:2 | F4:1 A4:1 C5:2 | B4:2 -:2 | G4:1 B4:1 D5:2 | C5:2 E5:2 | A4:1 C5:1 E5:2 | D5:2 -:2
              | C5:2 A4:1 C5:1 | B4:2 G4:2 | A4:2 F4:1 A4:1 | G4:2 -:2 | A4:1 C5:1 E5:1 G5:1 | F5:1 D5:1 B4:2 | C5:2 -:2 | -:4''',
)
# A lute, then a reed flute. Behind them a hand drum, the bells of camels and the wind.
DESERT = dict(
    beat=60 / 78,
    beats=4,
    chords='D D Eb D Gm Cm Eb D D Gm Cm D Gm Eb Cm D',
    strings=CARAVAN,
    drum=((0, 1), (1.5, 0.45), (2, 0.7), (3, 0.4), (3.5, 0.5)),
    leads=((harp, 0.19), (flute, 0.075)),
    melody='''D5:1 F#5:1 G5:1 A5:1 | A5:1.5 A#5:0.5 A5:2 | A#5:1.5 A5:0.5 G5:1 D#5:1 | F#5:3 -:1 | G5:1 A5:1 A#5:1 D6:1 | C6:1.5 A#5:0.5 G5:2
              | A#5:1 A5:0.5 G5:0.5 F#5:0.5 G5:0.5 D#5:1 | D5:3 -:1 | A5:0.5 A#5:0.5 A5:1 F#5:1 D5:1 | G5:1 D5:1 A#4:2 | C5:1 D#5:1 G5:2
              | F#5:2 D5:2 | A#5:1 A5:1 G5:1 D5:1 | G5:1 F#5:0.5 G5:0.5 A#5:2 | G5:0.5 F#5:0.5 D#5:1 C5:1 D#5:1 | D5:2 -:2''',
)
# A barrel organ and small bells in the snow.
WINTER_FAIR = dict(
    beat=60 / 126,
    beats=3,
    chords='C Am F G C Am Dm G F C Dm Am F G C C',
    strings=WALTZ,
    leads=((bell, 0.06), (flute, 0.085)),
    melody='''G5:1 E5:1 G5:1 | C6:2 A5:1 | A5:1 G5:1 F5:1 | D5:3 | E5:1 G5:1 C6:1 | E6:2 C6:1 | D6:1 C6:1 A5:1 | B5:3
              | C6:1 A5:1 F5:1 | G5:2 E5:1 | F5:1 E5:1 D5:1 | E5:2 A5:1 | A5:1 B5:1 C6:1 | D6:1 B5:1 G5:1 | C6:3 | -:3''',
)
# A zither asks and a bamboo flute answers; a gong from the temple.
LANTERN_NIGHT = dict(
    beat=60 / 76,
    beats=4,
    chords='D Bm G D G Bm Em A Bm G D A G A D D',
    strings=LANTERNS,
    gong='D3',
    leads=((harp, 0.18), (flute, 0.08)),
    turns=8,
    melody='''A4:1 B4:1 D5:2 | F#5:1.5 E5:0.5 D5:2 | B4:1 D5:1 E5:1 D5:1 | A4:3 -:1 | B5:1.5 A5:0.5 F#5:2 | F#5:1 E5:1 D5:1 B4:1 | E5:1.5 F#5:0.5 E5:1 B4:1 | A4:3 -:1
              | D5:1 F#5:1 B5:2 | A5:1 B5:0.5 A5:0.5 F#5:1 D5:1 | F#5:1.5 E5:0.5 D5:1 A4:1 | E5:3 -:1 | B4:1 D5:1 E5:1 B5:1 | A5:1.5 F#5:0.5 E5:2 | D5:3 -:1 | -:4''',
)
QUIET_HOURS = dict(
    beat=60 / 66,
    beats=4,
    chords='Am7 Fmaj7 Cmaj7 Em7 Dm7 Fmaj7 G7 Em7 Fmaj7 Cmaj7 Dm7 Am7 Fmaj7 Em7 Am7 Am7',
    strings=CALM,
    leads=((flute, 0.07), (marimba, 0.11)),
    melody='''E5:3 C5:1 | A4:2 C5:2 | B4:1 G4:1 E5:2 | D5:2 -:2 | F5:2 E5:1 D5:1 | C5:2 A4:2 | B4:1 D5:1 G5:2 | E5:2 -:2
              | A5:2 G5:1 E5:1 | G5:2 E5:2 | F5:1 E5:1 D5:2 | C5:2 -:2 | A4:1 C5:1 E5:2 | D5:1 B4:1 G4:2 | A4:2 -:2 | -:4''',
)

# The three levels of a day: the same tune, each time a little faster.
CLOCK = dict(
    beats=4,
    chords='D Bm G A D F#m G A',
    strings=ROLL,
    leads=((marimba, 0.12), (flute, 0.075)),
    melody='''D5:0.5 F#5:0.5 A5:1 F#5:0.5 A5:0.5 D6:1 | B5:1 F#5:1 D5:2 | G5:0.5 B5:0.5 D6:1 B5:1 G5:1 | A5:1 E5:1 C#5:2
              | D5:0.5 F#5:0.5 A5:1 F#5:0.5 A5:0.5 D6:1 | C#6:1 A5:1 F#5:2 | G5:1 F#5:1 E5:1 D5:1 | E5:2 -:2''',
)


class Ring:
    def __init__(self, length):
        self.sound = np.zeros((int(length * RATE), 2))

    def add(self, start, sound, strength, side=0.5):
        """side: 0 left to 1 right"""
        at = int(start * RATE) % len(self.sound)
        while len(sound):
            part, sound = np.split(sound, [len(self.sound) - at])
            for channel, share in ((0, 1 - side), (1, side)):
                self.sound[at : at + len(part), channel] += part * strength * share**0.5
            at = 0

    def room(self, amount=0.35, decay=2.6):
        """reverb that wraps round too"""
        t = np.arange(int(2.4 * RATE)) / RATE
        size, before = len(self.sound), len(t)
        whole = -(-(size + 2 * before) // 2**18) * 2**18  # most other lengths take ten times as long to transform
        places = np.arange(-before, whole - before)
        damping = 1 / (1 + (np.fft.rfftfreq(whole, 1 / RATE) / 2500) ** 2)
        wet = np.empty_like(self.sound)
        for channel in (0, 1):
            tail = np.fft.rfft(noise.normal(0, 1, len(t)) * np.exp(-t * decay), whole)
            dry = np.fft.rfft(self.sound[:, channel].take(places, mode='wrap'))
            wet[:, channel] = np.fft.irfft(dry * tail * damping, whole)[before : before + size]
        self.sound += wet * (amount * np.abs(self.sound).max() / np.abs(wet).max())


def gong(frequency, length=6):
    """struck softly, far away: its high partials die first"""
    return softened(partials(frequency, length, ((1, 0.8, 0.7), (1.48, 0.3, 1), (2.03, 0.34, 1.2), (2.71, 0.16, 1.8), (3.9, 0.07, 3))), 0.09, 1.5)


def travel(ring, song, bar, bars):
    """a caravan goes by, far away"""
    for k in range(bars):
        for beat, strength in song['drum']:
            ring.add(k * bar + beat * song['beat'] + noise.uniform(0, 0.01), glide(128, 74, 0.3), 0.085 * strength, 0.45)
        ring.add(k * bar, wind(bar * 1.7, 300, 620, 0.8), 0.012, 0.25 + 0.5 * (k % 2))
        for _ in range(3):
            ring.add(k * bar + noise.uniform(0, bar), bell(hertz(noise.choice(('D6', 'A6', 'F#6'))), 0.9), noise.uniform(0.008, 0.02), k / bars)


@lru_cache(None)
def play(voice, note, *length):
    """a tune has few notes, but many times"""
    return voice(hertz(note), *length)


def loop(song):
    """each lead plays the tune once, or they take turns after as many bars as the song says"""
    tune, leads = song['melody'].split('|'), song['leads']
    turns = song.get('turns', len(tune))
    bars = turns * len(leads)
    chords = [CHORDS[name].split() for name in song['chords'].split()] * (bars // len(tune))
    bar = song['beat'] * song['beats']
    ring = Ring(bar * len(chords))
    for k, chord in enumerate(chords):
        for j, note in enumerate(chord[1:4]):
            ring.add(k * bar - 0.4, pad(hertz(note), bar + 1.6), 0.022, 0.2 + 0.3 * j)
        for beat, string in song['strings']:
            late = noise.uniform(0, 0.014)  # played, not counted
            ring.add(k * bar + beat * song['beat'] + late, play(harp, chord[string]), noise.uniform(0.10, 0.14), 0.35)
    if 'drum' in song:
        travel(ring, song, bar, len(chords))
    if 'gong' in song:
        for k in range(0, len(chords), 8):
            ring.add(k * bar, gong(hertz(song['gong'])), 0.06, 0.7)
    for k in range(bars):
        at, (voice, strength) = k * bar, leads[k // turns]
        for note in tune[k % len(tune)].split():
            name, beats = note.split(':')
            length = float(beats) * song['beat']
            if name != '-':
                sound = play(voice, name, length * 1.05 if voice is flute else 1.8)
                ring.add(at + noise.uniform(0, 0.012), sound, strength * noise.uniform(0.85, 1), 0.62)
            at += length
    ring.room()
    return ring.sound


def bake(folder):
    sounds = folder / 'sounds'
    sounds.mkdir(parents=True, exist_ok=True)
    for number, song in enumerate((COUNTRY, FIRESIDE, DESERT), 1):
        write(sounds / f'bg_music_{number}.ogg', loop(song), 0.36)
    for name, song in (('lobby', LOBBY), ('WinterFair', WINTER_FAIR), ('LanternNight', LANTERN_NIGHT), ('quiet_hours', QUIET_HOURS)):
        write(sounds / f'bg_music_{name}.ogg', loop(song), 0.36)
    for number in (1, 2, 3):
        write(sounds / f'bg_music_daily_{number}.ogg', loop(CLOCK | dict(beat=60 / (88 + 10 * number))), 0.36)
