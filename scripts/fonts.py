#!/usr/bin/env python3
"""Cuts the weights that the window uses out of the variable Inter font.

Needs the Debian packages fonts-inter-variable and python3-fonttools.
"""
from pathlib import Path

from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont
from fontTools.varLib.instancer import instantiateVariableFont

SOURCE = "/usr/share/fonts/truetype/inter-vf/Inter-roman.var.ttf"
TARGET = Path(__file__).parent.parent / "src/Vexa.Desktop/Theme/Fonts"
WEIGHTS = [400, 500, 600, 700, 800, 850]
# Latin with its extensions, punctuation, currencies, arrows and the signs that tables use.
CHARACTERS = [(0x20, 0x24F), (0x2B0, 0x2FF), (0x1E00, 0x1EFF), (0x2010, 0x205F), (0x2070, 0x209F),
              (0x20A0, 0x20BF), (0x2100, 0x21FF), (0x2212, 0x2265), (0x25A0, 0x25FF), (0x2605, 0x2606)]
FEATURES = ["kern", "mark", "mkmk", "ccmp", "locl", "calt", "case", "tnum", "pnum", "frac", "sups"]

for weight in WEIGHTS:
    font = instantiateVariableFont(TTFont(SOURCE), {"wght": weight})
    options = Options()
    options.layout_features = FEATURES
    options.hinting = False
    subsetter = Subsetter(options)
    subsetter.populate(unicodes=[code for first, last in CHARACTERS for code in range(first, last + 1)])
    subsetter.subset(font)
    # All cuts share one family, which the program picks from by weight.
    names = font["name"]
    for name_id in (16, 17, 21, 22, 25):
        names.removeNames(nameID=name_id)
    names.setName("Inter", 1, 3, 1, 0x409)
    names.setName("Regular", 2, 3, 1, 0x409)
    names.setName(f"Inter {weight}", 4, 3, 1, 0x409)
    names.setName(f"Inter-{weight}", 6, 3, 1, 0x409)
    font["OS/2"].usWeightClass = weight
    font.save(TARGET / f"Inter-{weight}.ttf")
