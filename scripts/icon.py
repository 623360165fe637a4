#!/usr/bin/env python3
"""Draws the program's icon, src/Vexa.Desktop/Vexa.ico, from the ball of assets/Art/Scenes/ball.json.

Needs the Debian package librsvg2-bin.
"""
import json
import struct
import subprocess
from pathlib import Path

ROOT = Path(__file__).parent.parent
TARGET = ROOT / "src/Vexa.Desktop/Vexa.ico"
SIZES = [16, 20, 24, 32, 48, 64, 128, 256]
# Leather and ink of the game's own balls.
LEATHER, INK = (0xE0, 0x7A, 0x3C), (0x15, 0x19, 0x1F)
# In a small picture thinner lines would be a haze.
THINNEST_LINE = 1.2


def colour(role, shade=0):
    """Shaded as the game shades: nearer to black."""
    return "#" + "".join(f"{round(part * (1 - shade)):02X}" for part in (INK if role == "ink" else LEATHER))


def draw(ball, size):
    left, top, width, height = ball["viewBox"]
    shapes = []
    for layer in ball["layers"]:
        if "stroke" in layer:
            line = max(layer["width"], THINNEST_LINE * width / size)
            look = f'fill="none" stroke="{colour(layer["stroke"])}" stroke-width="{line}"'
        else:
            look = f'fill="{colour(layer["fill"], layer.get("shade", 0))}"'
        shapes.append(f'<path d="{layer["path"]}" {look}/>')
    svg = f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{left} {top} {width} {height}">{"".join(shapes)}</svg>'
    return subprocess.run(["rsvg-convert", "-w", str(size), "-h", str(size)], input=svg.encode(), capture_output=True, check=True).stdout


def pack(pictures):
    """An icon file: a header, an entry for each size, then the pictures."""
    place = 6 + 16 * len(pictures)
    entries = b""
    for size, picture in pictures:
        entries += struct.pack("<BBBBHHII", size % 256, size % 256, 0, 0, 1, 32, len(picture), place)
        place += len(picture)
    return struct.pack("<HHH", 0, 1, len(pictures)) + entries + b"".join(picture for _, picture in pictures)


ball = json.loads((ROOT / "assets/Art/Scenes/ball.json").read_text())["ball.big"]
TARGET.write_bytes(pack([(size, draw(ball, size)) for size in SIZES]))
