#!/usr/bin/env python3
"""Writes NOTICES.txt: what the makers of the fonts, icons and packages in the game want to be said.

Their texts are taken from the packages as they lie on this computer, so build first.
"""
import json
import re
from pathlib import Path

ROOT = Path(__file__).parent.parent
PACKAGES = Path.home() / ".nuget/packages"
FONT = ROOT / "src/Vexa.Desktop/Theme/Fonts/LICENSE.txt"
APACHE = Path("/usr/share/common-licenses/Apache-2.0")
LINE = "=" * 78


def read(path):
    return path.read_text(encoding="utf-8-sig").replace("\r\n", "\n").strip()


def shipped():
    """The packages of which something lies beside the program."""
    target = next(iter(json.loads((ROOT / "src/Vexa.Desktop/obj/project.assets.json").read_text())["targets"].values()))
    for name, package in sorted(target.items()):
        files = [file for kind in ("runtime", "runtimeTargets") for file in package.get(kind, {})]
        if package["type"] == "package" and any(not file.endswith("_._") for file in files):
            yield name.split("/")[0], PACKAGES / name.lower()


def owner(folder):
    """Who holds the rights, as the package says it."""
    about = read(next(folder.glob("*.nuspec")))
    found = re.search("<copyright>(.*?)</copyright>", about) or re.search("<authors>(.*?)</authors>", about)
    return re.sub(r" All rights reserved\.$", "", found[1])


def find(folder, pattern):
    return [path for path in sorted(folder.iterdir()) if re.search(pattern, path.name, re.I)]


def add(sections, text, name):
    sections.setdefault(text, []).append(name)


short, licences, others = {}, {}, {}
for name, folder in shipped():
    own = find(folder, "^license")
    if own:
        add(licences, read(own[0]), name)
    else:
        add(short, owner(folder), name)
    for path in find(folder, "notices"):
        # Several packages repeat the same parts.
        for part in re.split(r"\n(?=License notice for )", read(path)):
            add(others, part.strip(" -\n"), name)

mit = next(text for text in licences if text.startswith("Copyright") and "Permission is hereby granted" in text)
mit = mit[mit.index("Permission is hereby granted"):]
holders = "\n\n".join(", ".join(names) + "\n" + holder for holder, names in short.items())
parts = [
    "Vexa stands on the work of others. This is what they want to be said.",
    "Inter, the typeface\n\n" + read(FONT),
    "Material Design Icons, by their community (materialdesignicons.com)\n\n" + read(APACHE),
    "The following packages are under the MIT License.\n\n" + holders + "\n\n" + mit,
    *(", ".join(names) + "\n\n" + text for text, names in licences.items()),
    *("Within " + ", ".join(dict.fromkeys(names)) + "\n\n" + text for text, names in others.items()),
]
(ROOT / "NOTICES.txt").write_text(f"\n\n{LINE}\n\n".join(parts) + "\n", encoding="utf-8")
