#!/usr/bin/env python3
"""Makes every sound and all music of the game, always the same, in assets/Sounds.

Needs the Debian packages python3-numpy and lame. Music repeats from its second second on: the last two seconds of a file
are its first two again, so that the game can jump back without a seam. Every file is brought to the loudness it is given at the
end, so that the game can mix them without looking at them.
"""
import subprocess
import wave
from pathlib import Path

import numpy as np

RATE = 32000
TARGET = Path(__file__).parent.parent / "assets/Sounds"
SEAM_SECONDS = 2
chance = np.random.default_rng(7)


# Building blocks

def times(seconds):
    return np.arange(int(seconds * RATE)) / RATE


def pitch(note):
    """The frequency of a MIDI note."""
    return 440 * 2 ** ((note - 69) / 12)


def band(signal, low, high):
    """Keeps the frequencies between low and high, with soft edges; the signal wraps around."""
    spectrum = np.fft.rfft(signal)
    frequency = np.fft.rfftfreq(signal.shape[-1], 1 / RATE) + 1e-9
    return np.fft.irfft(spectrum / (1 + (frequency / high) ** 4) / (1 + (low / frequency) ** 4), signal.shape[-1])


def noise(seconds, low, high):
    return band(chance.standard_normal(int(seconds * RATE)), low, high)


def edges(t, attack, release):
    """Comes in and goes out without a click."""
    return np.clip(t / attack, 0, 1) * np.clip((t[-1] - t) / release, 0, 1)


def hall(stereo, seconds, amount):
    """The sound of a room; what would ring on after the end rings at the beginning."""
    length = stereo.shape[1]
    wet = np.empty_like(stereo)
    for side in range(2):
        tail = band(chance.standard_normal(length), 200, 4000) * np.exp(-np.arange(length) / RATE * 6.9 / seconds)
        tail /= np.sqrt(np.sum(tail ** 2))
        wet[side] = np.fft.irfft(np.fft.rfft(stereo[side]) * np.fft.rfft(tail), length)
    return stereo + amount * wet


class Track:
    """A stereo tape without ends."""

    def __init__(self, seconds):
        self.tape = np.zeros((2, int(seconds * RATE)))

    def add(self, start, sound, volume=1.0, pan=0.0):
        places = (int(start * RATE) + np.arange(len(sound))) % self.tape.shape[1]
        self.tape[0, places] += sound * volume * np.sqrt((1 - pan) / 2)
        self.tape[1, places] += sound * volume * np.sqrt((1 + pan) / 2)


# Instruments

def electric_piano(note, seconds, strength):
    t = times(seconds + 1.5)
    f = pitch(note)
    bite = strength * 1.6 * np.exp(-t * 5) + 0.25
    tone = np.sin(2 * np.pi * f * t + bite * np.sin(2 * np.pi * f * t)) + 0.08 * strength * np.exp(-t * 14) * np.sin(2 * np.pi * 7 * f * t)
    release = np.clip((seconds + 1.5 - t) / 1.5, 0, 1) ** 2
    return tone * np.exp(-t * 0.9) * release * np.clip(t / 0.006, 0, 1) * strength


def warm_pad(note, seconds):
    t = times(seconds + 2)
    f = pitch(note)
    tone = sum(np.sin(2 * np.pi * f * k * detune * t + k) / k ** 2.2 for k in (1, 2, 3, 4) for detune in (0.997, 1.003))
    return tone * np.clip(t / 1.4, 0, 1) ** 2 * np.clip((seconds + 2 - t) / 2, 0, 1) ** 2


def bass(note, seconds):
    t = times(seconds + 0.15)
    f = pitch(note)
    tone = np.sin(2 * np.pi * f * t) + (0.5 * np.sin(4 * np.pi * f * t) + 0.2 * np.sin(6 * np.pi * f * t)) * np.exp(-t * 4)
    return tone * np.exp(-t * 0.8) * edges(t, 0.012, 0.15)


def vibraphone(note, seconds):
    t = times(seconds + 1.6)
    f = pitch(note)
    tone = np.sin(2 * np.pi * f * t) + 0.22 * np.sin(8 * np.pi * f * t) * np.exp(-t * 9) + 0.05 * np.sin(20 * np.pi * f * t) * np.exp(-t * 30)
    return tone * (1 + 0.16 * np.sin(2 * np.pi * 4.6 * t)) * np.exp(-t * 1.5) * edges(t, 0.003, 1.2)


def soft_lead(note, seconds):
    """Something between a low flute and a voice, an octave below what is written; the vibrato comes late."""
    t = times(seconds + 0.25)
    vibrato = 0.05 * np.clip((t - 0.25) / 0.5, 0, 1) * np.sin(2 * np.pi * 5 * t)
    phase = 2 * np.pi * pitch(note - 12) * t + vibrato * pitch(note) / 120
    tone = np.sin(phase) + 0.28 * np.sin(2 * phase + 0.6) + 0.1 * np.sin(3 * phase)
    return (tone + 0.05 * noise(seconds + 0.25, 1800, 5000)) * edges(t, 0.07, 0.25) * (0.82 + 0.18 * np.exp(-t * 3))


def pluck(note):
    """A muted string."""
    t = times(0.3)
    return sum(np.sin(2 * np.pi * pitch(note) * k * t) / k * np.exp(-t * (9 + 7 * k)) for k in range(1, 7)) * np.clip(t / 0.002, 0, 1)


def organ(note, seconds):
    """The organ of the arena, with its slowly turning loudspeaker."""
    t = times(seconds + 0.08)
    turning = 0.0012 * np.sin(2 * np.pi * 6.2 * t)
    tone = sum(volume * np.sin(2 * np.pi * pitch(note) * k * (t + turning / k)) for k, volume in ((0.5, 0.6), (1, 1), (1.5, 0.4), (2, 0.55), (4, 0.2)))
    return tone * edges(t, 0.008, 0.08)


def kick(depth=1.0):
    t = times(0.32)
    return np.sin(2 * np.pi * (46 * t + 3.2 * (1 - np.exp(-t * 34)))) * np.exp(-t * 11) * edges(t, 0.001, 0.02) * depth


def tom(frequency):
    t = times(0.5)
    return np.sin(2 * np.pi * (frequency * t + 1.1 * (1 - np.exp(-t * 22)))) * np.exp(-t * 8) * edges(t, 0.002, 0.05)


def brush(seconds, low=900, high=5200, fade=16):
    t = times(seconds)
    return noise(seconds, low, high) * np.exp(-t * fade) * edges(t, 0.004, 0.01)


# The music of the menus

MAJOR9, MINOR9, SUS13, MINOR69 = (0, 4, 7, 11, 14), (0, 3, 7, 10, 14), (0, 5, 10, 14, 21), (0, 3, 7, 9, 14)
D, B, E, A, G, F_SHARP = (50, MAJOR9), (47, MINOR9), (52, MINOR9), (45, SUS13), (43, MAJOR9), (42, MINOR9)
CALM = [D, B, E, A, D, F_SHARP, G, A]
RISING = [G, F_SHARP, E, A, G, F_SHARP, E, A]
EVENING = [G, (43, MINOR69), D, B, E, A, D, D]

# Notes and their lengths in beats; "-" is a rest. Each line is two bars long.
CALM_TUNE = """
- 1 A4 .5 D5 .5 F#5 1.5 E5 .5 D5 2.5 - .5 B4 .5 D5 .5
F#5 1.5 G5 .5 F#5 1.5 E5 .5 E5 3 - 1
- 1 A4 .5 D5 .5 F#5 1.5 A5 .5 A5 1.5 F#5 .5 E5 2
D5 1 B4 1 D5 1 F#5 1 E5 2.5 - 1.5
"""
RISING_TUNE = """
B5 1.5 A5 .5 F#5 1 D5 1 A5 1.5 F#5 .5 E5 2
G5 1.5 F#5 .5 E5 1 B4 1 D5 1 E5 2.5 - .5
B5 1.5 A5 .5 B5 1 D6 1 C#6 1.5 A5 .5 F#5 2
G5 1 F#5 1 E5 1 F#5 1 E5 3 - 1
"""
EVENING_TUNE = """
F#5 3 D5 1 E5 3 D5 1
F#5 2 A4 2 C#5 3.5 - .5
D5 3 B4 1 F#5 2.5 E5 1.5
E5 4 - 4
"""
SCALE = [note for note in range(28, 100) if note % 12 in (1, 2, 4, 6, 7, 9, 11)]


def read_tune(text):
    """Start, length and MIDI note of everything in a tune, in beats."""
    words = text.split()
    start = 0
    for name, length in zip(words[::2], map(float, words[1::2])):
        if name != "-":
            yield start, length, 12 * int(name[-1]) + 12 + {"C": 0, "D": 2, "E": 4, "F": 5, "G": 7, "A": 9, "B": 11}[name[0]] + ("#" in name)
        start += length


def menu_music():
    """Three quiet minutes that never ask for attention: a small tune that comes back in other voices, and leaves room in between."""
    beat = 60 / 74
    sections = [(CALM, 0, None, None), (CALM, 1, vibraphone, CALM_TUNE), (RISING, 2, soft_lead, RISING_TUNE), (CALM, 2, electric_lead, CALM_TUNE),
                (EVENING, 1, vibraphone, EVENING_TUNE), (RISING, 2, None, None), (EVENING, 0, soft_lead, EVENING_TUNE)]
    track = Track(len(sections) * 32 * beat)
    room = Track(len(sections) * 32 * beat)
    for section, (chords, drums, voice, tune) in enumerate(sections):
        for number, (root, shape) in enumerate(chords):
            start = (section * 8 + number) * 4 * beat
            play_chord(room, start, beat, root, shape, number)
            play_bass(track, start, beat, root, chords[(number + 1) % 8][0], drums)
            play_brushes(track, start, beat, drums)
        if voice:
            play_tune(room, section * 32 * beat, beat, voice, tune, chords if section > 2 else None)
    return track.tape + hall(room.tape, 2.4, 0.5)


def electric_lead(note, seconds):
    return electric_piano(note, seconds, 0.8)


def play_tune(room, start, beat, voice, tune, second_chords):
    """A second voice follows below, more quietly, on notes of the chords that are given for it."""
    for place, length, note in read_tune(tune):
        late = 0.14 if place % 1 == 0.5 else 0
        when = start + (place + late) * beat + chance.uniform(0, 0.02)
        room.add(when, voice(note, length * beat * 0.95), 0.085 * chance.uniform(0.85, 1), 0.15)
        if second_chords and length > 1:
            root, shape = second_chords[int(place // 4)]
            below = max(other for other in range(note - 14, note - 2) if (other - root) % 12 in [step % 12 for step in shape])
            room.add(when + 0.015, voice(below, length * beat * 0.95), 0.035, -0.3)


def play_chord(room, start, beat, root, shape, number):
    notes = [root + 12 + step - (12 if root + step > 62 else 0) for step in shape]
    for note in notes:
        room.add(start, warm_pad(note, 4 * beat - 0.6), 0.026, chance.uniform(-0.7, 0.7))
        room.add(start + chance.uniform(0, 0.035), electric_piano(note, beat * 2.2, chance.uniform(0.55, 0.8)), 0.07, chance.uniform(-0.4, 0.4))
    # An answer in the second half of the bar, with fewer notes.
    for place in ((2.64,), (1.64, 3), (2.64,), ())[number % 4]:
        for note in chance.choice(notes[1:], 2, replace=False):
            room.add(start + place * beat + chance.uniform(0, 0.03), electric_piano(note, beat, 0.45), 0.06, chance.uniform(-0.4, 0.4))


def play_bass(track, start, beat, root, next_root, drums):
    """Leads into the next chord from a step away."""
    low, target = (note - 12 if note > 45 else note for note in (root, next_root))
    track.add(start, bass(low, beat * 2.3), 0.17)
    if drums:
        track.add(start + 2.64 * beat, bass(low + 7 if low < 40 else low - 5, beat * 0.8), 0.11)
        steps = [note for note in SCALE if 0 < abs(note - target) <= 2]
        track.add(start + 3.64 * beat, bass(min(steps, key=lambda note: abs(note - low)), beat * 0.3), 0.1)


def play_brushes(track, start, beat, drums):
    if drums == 0:
        return
    track.add(start, kick(), 0.17)
    track.add(start + 2.64 * beat, kick(0.7), 0.14)
    for back_beat in (1, 3):
        track.add(start + back_beat * beat, brush(0.35), 0.10, 0.1)
    if drums == 2:
        for eighth in range(8):
            swing = 0.14 * beat if eighth % 2 else 0
            track.add(start + eighth * beat / 2 + swing, brush(0.07, 5500, 12000, 70), 0.035 if eighth % 2 else 0.055, -0.25)


# The music of a match

MATCH_ROOTS = (38, 38, 41, 36)
CALLS = [((0, 62), (0.5, 65), (1, 67), (1.75, 69), (2.5, 67)), ((0, 69), (0.75, 67), (1.5, 65), (2.5, 62)), ((0, 62), (0.5, 62), (1.5, 65), (2.5, 67), (3, 69))]


def match_music():
    """A pulse under the crowd: drums, bass and a muted string, which the organ joins now and then, and toms that lead on."""
    beat = 60 / 96
    bars = 32
    track = Track(bars * 4 * beat)
    far = Track(bars * 4 * beat)
    for number in range(bars):
        start = number * 4 * beat
        section = number // 8
        root = MATCH_ROOTS[number // 2 % 4]
        is_last = number % 8 == 7
        for step in (0, 1.5, 2.5) if section != 3 else (0, 0.75, 1.5, 2.5, 3.25):
            track.add(start + step * beat, bass(root, beat * (0.9 if section != 3 else 0.55)), 0.13)
        track.add(start, kick(), 0.2)
        track.add(start + 1.75 * beat, kick(0.6), 0.15)
        track.add(start + 2.5 * beat, kick(0.8), 0.17)
        for back_beat in (1, 3):
            track.add(start + back_beat * beat, brush(0.22, 700, 6000, 26), 0.26)
            if section % 2:
                far.add(start + back_beat * beat + 0.008, clap(), 0.12, 0.2)
        for step, note in ((0.5, 12), (1.25, 15), (2, 19), (3.5, 17)):
            if section != 2 and (number // 4 + int(step)) % 3:
                track.add(start + step * beat, pluck(root + 12 + note), 0.2, chance.uniform(-0.5, 0.5))
        for sixteenth in range(16):
            if sixteenth % 4 != 0 and chance.random() < 0.6:
                track.add(start + sixteenth * beat / 4, brush(0.05, 6000, 13000, 90), 0.07, chance.uniform(-0.4, 0.4))
        if section == 2 and number % 2 == 0 or section == 3 and number % 4 == 0:
            for step, note in CALLS[number // 2 % 3]:
                for voice in (note, note - 12):
                    far.add(start + step * beat, organ(voice, beat * 0.4), 0.045, -0.2)
        if is_last:
            for hit, frequency in enumerate((150, 150, 120, 120, 95, 75)):
                track.add(start + (2.5 + hit / 4) * beat, tom(frequency), 0.13 + hit * 0.012, 0.4 - hit * 0.15)
    return hall(track.tape, 1.2, 0.12) + hall(far.tape, 2.2, 0.7)


# People

VOWELS = [(730, 1090, 2440), (530, 1840, 2480), (300, 2250, 3000), (570, 840, 2410), (320, 870, 2240), (500, 1500, 2500)]
OPEN_VOWELS = [VOWELS[0], VOWELS[3], VOWELS[0], VOWELS[1]]


def voice(frequencies, start_vowel, end_vowel):
    """One syllable: the tone of a throat with those frequencies over time, shaped by a mouth that moves from one vowel to another."""
    phase = 2 * np.pi * np.cumsum(frequencies) / RATE
    way = np.linspace(0, 1, len(frequencies))
    tone = np.zeros(len(frequencies))
    for overtone in range(1, int(3800 / frequencies.mean()) + 1):
        place = overtone * frequencies
        loud = sum(
            gain * np.exp(-((place - (one + (other - one) * way)) / width) ** 2)
            for one, other, gain, width in zip(start_vowel, end_vowel, (1, 0.5, 0.22), (130, 170, 260)))
        tone += (loud + 0.03) / overtone ** 0.4 * np.sin(overtone * phase)
    return tone / np.sqrt(np.mean(tone ** 2))


def talker():
    """Some syllables of one person."""
    base = chance.choice((chance.uniform(95, 150), chance.uniform(170, 250)))
    syllables = []
    for _ in range(8):
        t = times(chance.uniform(0.12, 0.3))
        melody = base * chance.uniform(0.9, 1.2) * (1 - chance.uniform(-0.1, 0.2) * t / t[-1])
        first, second = chance.choice(len(VOWELS), 2)
        syllables.append(voice(melody, VOWELS[first], VOWELS[second]) * edges(t, 0.03, 0.07))
    return syllables


def shout(base, seconds):
    """Up and down again, with all the breath there is."""
    t = times(seconds)
    melody = base * (1 + 0.25 * np.sin(np.pi * np.clip(t / seconds * 1.2, 0, 1)) + 0.012 * np.cumsum(chance.standard_normal(len(t))) / np.sqrt(len(t)))
    vowel = OPEN_VOWELS[chance.integers(len(OPEN_VOWELS))]
    return (voice(melody, vowel, OPEN_VOWELS[chance.integers(len(OPEN_VOWELS))]) + 0.25 * noise(seconds, 600, 3000)) * edges(t, 0.08, seconds * 0.5)


def clap():
    """Every pair of hands sounds different."""
    middle = chance.uniform(900, 2200)
    return brush(0.06, middle * 0.7, middle * 1.6, chance.uniform(70, 130))


def finger_whistle():
    t = times(chance.uniform(0.35, 0.7))
    way = t / t[-1]
    melody = chance.uniform(1700, 2100) * (1 + 0.35 * np.sin(np.pi * way) ** 2)
    return np.sin(2 * np.pi * np.cumsum(melody) / RATE) * edges(t, 0.03, 0.08)


def crowd(seconds=40):
    """A full hall before something happens: hundreds who talk, some who clap or call, and the murmur of all others."""
    near = Track(seconds)
    talkers = [talker() for _ in range(48)]
    for _ in range(seconds * 42):
        syllables = talkers[chance.integers(len(talkers))]
        start = chance.uniform(0, seconds)
        distance = chance.uniform(2.2, 12)
        pan = chance.uniform(-0.95, 0.95)
        for _ in range(chance.integers(2, 8)):
            near.add(start, syllables[chance.integers(len(syllables))], 1 / distance, pan)
            start += chance.uniform(0.14, 0.26)
    for _ in range(seconds * 5):
        near.add(chance.uniform(0, seconds), clap(), chance.uniform(0.2, 0.8), chance.uniform(-0.95, 0.95))
    for _ in range(seconds // 3):
        near.add(chance.uniform(0, seconds), shout(chance.uniform(180, 380), chance.uniform(0.3, 0.8)), 0.14, chance.uniform(-0.9, 0.9))
    for _ in range(seconds // 10):
        near.add(chance.uniform(0, seconds), finger_whistle(), 0.07, chance.uniform(-0.9, 0.9))
    t = np.arange(near.tape.shape[1]) / RATE
    swell = 1 + 0.12 * sum(np.sin(2 * np.pi * k * t / seconds + chance.uniform(0, 6.28)) / k ** 0.5 for k in range(1, 8))
    murmur = np.array([noise(seconds, 160, 700) + noise(seconds, 600, 2200) * 0.3 + noise(seconds, 2000, 6000) * 0.07 for _ in range(2)])
    murmur *= near.tape.std() / murmur.std() * 0.6
    return hall((near.tape + murmur) * swell, 2, 0.9)


def cheer():
    """A hall that has won: voices first, then hands."""
    seconds = 4
    track = Track(seconds + 1.5)
    for _ in range(150):
        length = chance.uniform(0.8, 2.6)
        start = min(chance.gamma(2, 0.25), seconds - length)
        track.add(start, shout(chance.choice((chance.uniform(170, 300), chance.uniform(300, 520))), length), 1 / chance.uniform(1, 5), chance.uniform(-0.9, 0.9))
    for _ in range(520):
        start = chance.uniform(0.25, seconds - 0.1)
        track.add(start, clap(), chance.uniform(1.5, 6) * min(1, start), chance.uniform(-0.9, 0.9))
    for _ in range(3):
        track.add(chance.uniform(0.4, 2.2), finger_whistle(), 0.35, chance.uniform(-0.8, 0.8))
    sound = hall(track.tape, 1.6, 0.8)[:, :int(seconds * RATE)]
    t = times(seconds)
    return sound * edges(t, 0.04, 1.5)


# Clicks and effects

def tap(tone, hardness, seconds=0.09):
    """A fingertip on a ball: a short low knock and a little skin."""
    t = times(seconds)
    knock = np.sin(2 * np.pi * tone * t * (1 + 0.25 * np.exp(-t * 90))) * np.exp(-t * 62)
    return (knock + hardness * noise(seconds, 1500, 6000) * np.exp(-t * 240)) * edges(t, 0.0015, 0.01)


def chime(first, second):
    t = times(0.5)
    later = np.clip(t - 0.07, 0, None)
    tone = np.sin(2 * np.pi * pitch(first) * t) * np.exp(-t * 13) + np.sin(2 * np.pi * pitch(second) * later) * np.exp(-later * 9) * (t > 0.07)
    return (tone + np.pad(tap(190, 0.4), (0, len(t) - len(tap(190, 0.4))))) * edges(t, 0.003, 0.05)


def message(note):
    """Somebody has something to say: one wooden bar, struck softly."""
    t = times(0.35)
    return (np.sin(2 * np.pi * pitch(note) * t) * np.exp(-t * 14) + 0.3 * np.sin(8 * np.pi * pitch(note) * t) * np.exp(-t * 45)) * edges(t, 0.002, 0.05)


def swish(brightness, rim_touch):
    """The ball goes through the net, which swings back; it may touch the rim before."""
    t = times(0.5)
    net = noise(0.5, 1500 * brightness, 6500 * brightness) * np.clip(t / 0.045, 0, 1) * np.exp(-np.clip(t - 0.045, 0, None) * 17)
    back = noise(0.5, 1100 * brightness, 3800 * brightness) * np.exp(-((t - 0.17) / 0.045) ** 2) * 0.35
    touch = rim()[:len(t)] * np.exp(-t * 8) * rim_touch
    return (net / np.abs(net).max() + back / np.abs(back).max() * 0.3 + touch) * edges(t, 0.002, 0.08)


def rim():
    t = times(0.6)
    ring = sum(np.sin(2 * np.pi * f * t) * np.exp(-t * d) for f, d in ((311, 9), (742, 13), (1187, 18), (2040, 30)))
    return (ring / 2 + tap(95, 0.5, 0.6)) * edges(t, 0.002, 0.1)


def miss(tones, knock, bounces):
    """A shot that stays out: another part of the rim, or the board, and sometimes the ball comes down on it again."""
    t = times(0.75)
    sound = np.zeros(len(t))
    for start, strength in bounces:
        later = t[:len(t) - int(start * RATE)]
        ring = sum(np.sin(2 * np.pi * f * later) * np.exp(-later * d) for f, d in tones) / len(tones)
        hit = (ring + tap(knock, 0.5, 0.75)[:len(later)]) * np.clip(later / 0.002, 0, 1)
        sound[len(t) - len(later):] += hit * strength
    return sound * edges(t, 0.002, 0.1)


def whistle():
    """The pea in it makes the tone flutter."""
    t = times(0.6)
    flutter = np.sin(2 * np.pi * 36 * t)
    tone = sum(np.sin(2 * np.pi * f * t + 2.4 * flutter) for f in (2480, 2710)) * (0.8 + 0.2 * flutter) + 0.5 * noise(0.6, 2000, 3600)
    return tone * edges(t, 0.02, 0.07)


def buzzer():
    t = times(1.3)
    tone = sum(np.sin(2 * np.pi * 233 * k * t) / k for k in range(1, 12)) + sum(np.sin(2 * np.pi * 294 * k * t) / k for k in range(1, 9))
    return band(tone, 120, 2600) * edges(t, 0.01, 0.15)


# Files

def loudness(sound):
    """How loud it seems in decibels, where it is loud: high tones count more, very low ones less."""
    frequency = np.fft.rfftfreq(sound.shape[1], 1 / RATE) + 1e-9
    heard = np.fft.irfft(np.fft.rfft(sound) * (1 + 0.585 / (1 + (1500 / frequency) ** 4)) / np.sqrt(1 + (38 / frequency) ** 4), sound.shape[1])
    step = RATE // 10
    power = np.add.reduceat(np.sum(heard ** 2, axis=0), np.arange(0, sound.shape[1], step)) / step
    return 10 * np.log10(np.mean(power[power > power.max() / 100]))


def level(sound, decibels):
    """Brings a sound to that loudness. Single peaks that would be too high are rounded off."""
    stereo = np.broadcast_to(sound, (2, sound.shape[-1]))
    sound = np.atleast_2d(sound) * 10 ** ((decibels - loudness(stereo)) / 20)
    size = np.abs(sound)
    return np.where(size > 0.6, np.sign(sound) * (0.6 + 0.3 * np.tanh((size - 0.6) / 0.3)), sound)


def write_wave(path, sound):
    with wave.open(str(path), "wb") as file:
        file.setnchannels(len(sound))
        file.setsampwidth(2)
        file.setframerate(RATE)
        file.writeframes((sound * 32767).astype("<i2").T.tobytes())


def save_click(name, sound, decibels):
    write_wave(TARGET / f"{name}.wav", level(sound, decibels))


def save_long(name, sound, decibels, kilobits):
    raw = TARGET / f"{name}.tmp.wav"
    write_wave(raw, level(sound, decibels))
    subprocess.run(["lame", "--quiet", "--cbr", "--resample", "32", "-b", str(kilobits), str(raw), str(TARGET / f"{name}.mp3")], check=True)
    raw.unlink()


def save_music(name, tape, kilobits):
    save_long(name, np.concatenate([tape, tape[:, :SEAM_SECONDS * RATE]], axis=1), -18, kilobits)


TARGET.mkdir(exist_ok=True)
for index, (click, soft, note) in enumerate(((210, 150, 74), (226, 160, 76), (240, 171, 78)), 1):
    save_click(f"click_{index}", tap(click, 0.7), -21)
    save_click(f"soft_click_{index}", tap(soft, 0.25), -24)
    save_click(f"primary_click_{index}", chime(note, note + 5), -20)
    save_long(f"message_{index}", message(note - 12), -22, 48)
    save_long(f"basket_{index}", swish((1, 0.85, 1.1)[index - 1], (0, 0, 0.5)[index - 1]), -17, 48)
    save_long(f"victory_{index}", cheer(), -15, 56)
save_long("rim", rim(), -17, 48)
save_long("whistle", whistle(), -16, 48)
save_long("buzzer", buzzer(), -14, 48)
save_music("music_menu", menu_music(), 64)
save_music("music_crowd", crowd(), 56)
save_music("music_match", match_music(), 56)
for name, tones, knock, bounces in (
    ("rim_2", ((276, 11), (655, 16), (1040, 22)), 84, ((0, 1),)),
    ("rim_3", ((340, 12), (806, 17), (1290, 24)), 102, ((0, 1), (0.16, 0.5))),
    ("rim_4", ((128, 24), (212, 28), (430, 36)), 70, ((0, 1),)),
    ("rim_5", ((295, 13), (702, 19), (1120, 26)), 90, ((0, 0.7), (0.12, 1), (0.3, 0.35)))):
    save_long(name, miss(tones, knock, bounces), -17, 48)
