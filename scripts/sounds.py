#!/usr/bin/env python3
"""Makes every sound and all music of the game, always the same, in assets/Sounds.

Needs the Debian packages python3-numpy and lame. Music repeats from its second second on: the last two seconds of a file
are its first two again, so that the game can jump back without a seam.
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
    frequency = np.fft.rfftfreq(len(signal), 1 / RATE) + 1e-9
    return np.fft.irfft(spectrum / (1 + (frequency / high) ** 4) / (1 + (low / frequency) ** 4), len(signal))


def noise(seconds, low, high):
    return band(chance.standard_normal(int(seconds * RATE)), low, high)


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
    return tone * np.clip(t / 0.012, 0, 1) * np.exp(-t * 0.8) * np.clip((seconds + 0.15 - t) / 0.15, 0, 1)


def bell(note):
    t = times(2.6)
    f = pitch(note)
    return (np.sin(2 * np.pi * f * t) + 0.3 * np.sin(2 * np.pi * 2.76 * f * t) * np.exp(-t * 5)) * np.exp(-t * 2.2) * np.clip(t / 0.004, 0, 1)


def pluck(note):
    """A muted string."""
    t = times(0.3)
    return sum(np.sin(2 * np.pi * pitch(note) * k * t) / k * np.exp(-t * (9 + 7 * k)) for k in range(1, 7)) * np.clip(t / 0.002, 0, 1)


def kick(depth=1.0):
    t = times(0.32)
    return np.sin(2 * np.pi * (46 * t + 3.2 * (1 - np.exp(-t * 34)))) * np.exp(-t * 11) * depth


def brush(seconds, low=900, high=5200, fade=16):
    t = times(seconds)
    return noise(seconds, low, high) * np.exp(-t * fade) * np.clip(t / 0.004, 0, 1)


# Music

MAJOR9, MINOR9, SUS13, MINOR69 = (0, 4, 7, 11, 14), (0, 3, 7, 10, 14), (0, 5, 10, 14, 21), (0, 3, 7, 9, 14)
CALM = [(50, MAJOR9), (47, MINOR9), (52, MINOR9), (45, SUS13)]
RISING = [(43, MAJOR9), (42, MINOR9), (52, MINOR9), (45, SUS13)]
EVENING = [(43, MAJOR9), (43, MINOR69), (50, MAJOR9), (47, MINOR9)]
BELL_NOTES = (74, 76, 78, 81, 83, 86)


def menu_music():
    """Three quiet minutes that never ask for attention: chords, a slow bass, brushes that come and go, a bell now and then."""
    beat = 60 / 72
    bar = 4 * beat
    sections = [(CALM, 0), (CALM, 1), (RISING, 2), (EVENING, 1), (CALM, 2), (RISING, 2), (EVENING, 0)]
    track = Track(len(sections) * 8 * bar)
    room = Track(len(sections) * 8 * bar)
    for section, (chords, drums) in enumerate(sections):
        for number in range(8):
            root, shape = chords[number % 4]
            start = (section * 8 + number) * bar
            play_chord(room, start, bar, beat, root, shape)
            track.add(start, bass(root - 12 if root > 45 else root, beat * 2.4), 0.17)
            if drums or number % 2:
                track.add(start + 2.5 * beat, bass(root - 5 if root > 45 else root + 7, beat * 1.3), 0.11)
            play_brushes(track, start, beat, drums)
            if chance.random() < 0.3:
                room.add(start + chance.integers(1, 7) * beat / 2, bell(chance.choice(BELL_NOTES)), 0.06, chance.uniform(-0.6, 0.6))
    return track.tape + hall(room.tape, 2.4, 0.5)


def play_chord(room, start, bar, beat, root, shape):
    notes = [root + 12 + step - (12 if root + step > 62 else 0) for step in shape]
    for note in notes:
        room.add(start, warm_pad(note, bar - 0.6), 0.030, chance.uniform(-0.7, 0.7))
        room.add(start + chance.uniform(0, 0.035), electric_piano(note, beat * 2.2, chance.uniform(0.6, 0.85)), 0.085, chance.uniform(-0.4, 0.4))
    # An answer in the second half of the bar, with fewer notes.
    if chance.random() < 0.7:
        for note in chance.choice(notes[1:], 2, replace=False):
            room.add(start + 2.66 * beat + chance.uniform(0, 0.03), electric_piano(note, beat, 0.5), 0.07, chance.uniform(-0.4, 0.4))


def play_brushes(track, start, beat, drums):
    if drums == 0:
        return
    track.add(start, kick(), 0.17)
    track.add(start + 2.66 * beat, kick(0.7), 0.14)
    for back_beat in (1, 3):
        track.add(start + back_beat * beat, brush(0.35), 0.10, 0.1)
    if drums == 2:
        for eighth in range(8):
            swing = 0.16 * beat if eighth % 2 else 0
            track.add(start + eighth * beat / 2 + swing, brush(0.07, 5500, 12000, 70), 0.035 if eighth % 2 else 0.055, -0.25)


def crowd(seconds=40):
    """A full hall that talks: many voices at once, which swell and sink."""
    tape = np.zeros((2, int(seconds * RATE)))
    t = np.arange(tape.shape[1]) / RATE
    for side in range(2):
        for low, high, volume in ((180, 520, 1.0), (500, 1300, 0.75), (1300, 3000, 0.3)):
            swell = sum(np.sin(2 * np.pi * k * t / seconds + chance.uniform(0, 6.28)) / k ** 0.5 for k in range(1, 30))
            babble = np.abs(band(chance.standard_normal(len(t)), 1.5, 6))
            tape[side] += noise(seconds, low, high) / np.sqrt(high - low) * volume * (1 + 0.09 * swell) * (0.7 + babble / babble.mean() * 0.3)
    return hall(tape, 1.8, 0.4)


def match_music():
    """A low pulse under the crowd: drums, bass, a muted string, no melody."""
    beat = 60 / 96
    bars = 24
    track = Track(bars * 4 * beat)
    for number in range(bars):
        start = number * 4 * beat
        root = (38, 38, 41, 36)[number // 2 % 4]
        for step in (0, 1.5, 2.5):
            track.add(start + step * beat, bass(root, beat * 0.9), 0.13)
        track.add(start, kick(), 0.2)
        track.add(start + 1.75 * beat, kick(0.6), 0.15)
        track.add(start + 2.5 * beat, kick(0.8), 0.17)
        for back_beat in (1, 3):
            track.add(start + back_beat * beat, brush(0.22, 700, 6000, 26), 0.28)
        for step, note in ((0.5, 12), (1.25, 15), (2, 19), (3.5, 17)):
            if (number // 4 + int(step)) % 3:
                track.add(start + step * beat, pluck(root + 12 + note), 0.22, chance.uniform(-0.5, 0.5))
        for sixteenth in range(16):
            if sixteenth % 4 != 0 and chance.random() < 0.6:
                track.add(start + sixteenth * beat / 4, brush(0.05, 6000, 13000, 90), 0.08, chance.uniform(-0.4, 0.4))
        if number % 8 == 7:
            for hit in range(4):
                track.add(start + (3 + hit / 4) * beat, brush(0.2, 300, 2400, 30), 0.14 + hit * 0.03)
    return hall(track.tape, 1.2, 0.18)


# Clicks and effects

def tap(tone, hardness, seconds=0.09):
    """A fingertip on a ball: a short low knock and a little skin."""
    t = times(seconds)
    knock = np.sin(2 * np.pi * tone * t * (1 + 0.25 * np.exp(-t * 90))) * np.exp(-t * 62)
    return (knock + hardness * noise(seconds, 1500, 6000) * np.exp(-t * 240)) * np.clip(t / 0.0012, 0, 1)


def chime(first, second):
    t = times(0.5)
    later = np.clip(t - 0.07, 0, None)
    tone = np.sin(2 * np.pi * pitch(first) * t) * np.exp(-t * 13) + np.sin(2 * np.pi * pitch(second) * later) * np.exp(-later * 9) * (t > 0.07)
    return tone * np.clip(t / 0.003, 0, 1) + np.pad(tap(190, 0.4), (0, len(t) - len(tap(190, 0.4))))


def swish():
    t = times(0.42)
    return noise(0.42, 2200, 8500) * np.clip(t / 0.05, 0, 1) * np.exp(-np.clip(t - 0.05, 0, None) * 13)


def rim():
    t = times(0.6)
    return sum(np.sin(2 * np.pi * f * t) * np.exp(-t * d) for f, d in ((311, 9), (742, 13), (1187, 18), (2040, 30))) + tap(95, 0.5, 0.6)


def whistle():
    t = times(0.55)
    tone = np.sin(2 * np.pi * 2750 * t + 3 * np.sin(2 * np.pi * 38 * t)) + 0.35 * noise(0.55, 2300, 3500)
    return tone * np.clip(t / 0.02, 0, 1) * np.clip((0.55 - t) / 0.06, 0, 1)


def buzzer():
    t = times(1.3)
    tone = sum(np.sin(2 * np.pi * 233 * k * t) / k for k in range(1, 12)) + sum(np.sin(2 * np.pi * 294 * k * t) / k for k in range(1, 9))
    return band(tone, 120, 2600) * np.clip(t / 0.01, 0, 1) * np.clip((1.3 - t) / 0.12, 0, 1)


def cheer():
    t = times(3.2)
    voices = noise(3.2, 420, 1500) + 0.5 * noise(3.2, 1500, 3400)
    claps = np.zeros_like(t)
    for place in chance.integers(0, len(t) - 2000, 420):
        claps[place:place + 1600] += brush(0.05, 900, 3600, 110) * chance.uniform(0.3, 1)
    rise = np.clip(t / 0.35, 0, 1) ** 1.5 * np.clip((3.2 - t) / 2.2, 0, 1) ** 1.5
    return (voices / np.abs(voices).max() + 0.8 * claps / np.abs(claps).max()) * rise


# Files

def write_wave(path, sound):
    sound = np.atleast_2d(sound)
    with wave.open(str(path), "wb") as file:
        file.setnchannels(len(sound))
        file.setsampwidth(2)
        file.setframerate(RATE)
        file.writeframes((np.clip(sound, -1, 1) * 32767).astype("<i2").T.tobytes())


def save_click(name, sound, peak):
    write_wave(TARGET / f"{name}.wav", sound / np.abs(sound).max() * peak)


def save_long(name, sound, peak, kilobits):
    raw = TARGET / f"{name}.tmp.wav"
    write_wave(raw, sound / np.abs(sound).max() * peak)
    subprocess.run(["lame", "--quiet", "--cbr", "--resample", "32", "-b", str(kilobits), str(raw), str(TARGET / f"{name}.mp3")], check=True)
    raw.unlink()


def save_music(name, tape, peak, kilobits):
    save_long(name, np.concatenate([tape, tape[:, :SEAM_SECONDS * RATE]], axis=1), peak, kilobits)


TARGET.mkdir(exist_ok=True)
for index, (click, soft, note) in enumerate(((210, 150, 74), (226, 160, 76), (240, 171, 78)), 1):
    save_click(f"click_{index}", tap(click, 0.7), 0.5)
    save_click(f"soft_click_{index}", tap(soft, 0.25), 0.32)
    save_click(f"primary_click_{index}", chime(note, note + 5), 0.45)
for name, effect in (("swish", swish()), ("rim", rim()), ("whistle", whistle()),
                     ("buzzer", buzzer()), ("victory_1", cheer()), ("victory_2", cheer()), ("victory_3", cheer())):
    save_long(name, effect, 0.7, 48)
save_music("music_menu", menu_music(), 0.8, 64)
save_music("music_crowd", crowd(), 0.5, 48)
save_music("music_match", match_music(), 0.7, 56)
