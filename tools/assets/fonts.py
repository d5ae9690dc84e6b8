"""Cuts the app's faces into src/assets/fonts. Needs npm, python3-fonttools and python3-brotli.

They come from Archivo and Instrument Serif, both under the SIL Open Font License 1.1.
"""

import json
import os
import subprocess
import tempfile
from base64 import b64encode
from io import BytesIO
from pathlib import Path

from fontTools.merge import Merger
from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont
from fontTools.varLib.instancer import instantiateVariableFont

# The date written into the files, so that every run gives the same ones.
os.environ["SOURCE_DATE_EPOCH"] = "0"

TARGET = Path(__file__).parents[2] / "src/assets/fonts"
PACKAGES = [
    "@expo-google-fonts/archivo@0.4.2",
    "@expo-google-fonts/instrument-serif@0.4.1",
    "@fontsource-variable/archivo@5.3.0",
]

LETTERS = [*range(0x20, 0x7F), *range(0xA0, 0x180)]
SIGNS = [ord(sign) for sign in "‘’‚“”„–—…•‹›′″⁄€™←↑→↓−×÷≈≤≥"]


def wide_archivo(packages):
    """Only the variable files know this width, and they hold the letters in two halves."""
    halves = []
    with tempfile.TemporaryDirectory() as folder:
        for half in ["latin", "latin-ext"]:
            file = packages / f"@fontsource-variable/archivo/files/archivo-{half}-wdth-normal.woff2"
            font = instantiateVariableFont(TTFont(file), {"wdth": 125, "wght": 800})
            font.flavor = None
            halves.append(f"{folder}/{half}.ttf")
            font.save(halves[-1])
        return Merger().merge(halves)


def write(font, file, family, other_family=None):
    options = Options(hinting=False, name_IDs=[0, 5, 13, 14], notdef_outline=True)
    options.layout_features += ["tnum"]
    options.drop_tables += ["STAT"]
    subsetter = Subsetter(options)
    subsetter.populate(unicodes=LETTERS + SIGNS)
    subsetter.subset(font)

    # On iOS a style finds a face by the family name in its file, or else by its PostScript name.
    names = {1: family, 2: "Regular", 4: family, 6: other_family or family.replace(" ", "")}
    for name_id, name in names.items():
        font["name"].setName(name, name_id, 3, 1, 0x409)

    font.save(TARGET / file)


def packed(file):
    """A face as text, to be written into a page that cannot reach the app's files."""
    font = TTFont(TARGET / file)
    font.flavor = "woff2"
    content = BytesIO()
    font.save(content)
    return b64encode(content.getvalue()).decode()


with tempfile.TemporaryDirectory() as folder:
    subprocess.run(["npm", "install", "--prefix", folder, *PACKAGES], check=True)
    packages = Path(folder) / "node_modules"
    archivo = packages / "@expo-google-fonts/archivo"
    serif = packages / "@expo-google-fonts/instrument-serif"
    regular = TTFont(archivo / "400Regular/Archivo_400Regular.ttf")
    semi_bold = TTFont(archivo / "600SemiBold/Archivo_600SemiBold.ttf")
    bold = TTFont(archivo / "700Bold/Archivo_700Bold.ttf")
    italic = TTFont(serif / "400Regular_Italic/InstrumentSerif_400Regular_Italic.ttf")

    write(wide_archivo(packages), "Archivo-Wide.ttf", "Zaravovadi VF Medium")
    write(italic, "InstrumentSerif-Italic.ttf", "Better Times")
    write(regular, "Archivo-Regular.ttf", "RoreruzuvoZov-Regular")
    write(semi_bold, "Archivo-SemiBold.ttf", "RoreruzuvoZov-SemiBold")
    write(bold, "Archivo-Bold.ttf", "RoreruzuvoZov-Bold", "ProximaNova-Bold")

    faces = {"regular": packed("Archivo-Regular.ttf"), "bold": packed("Archivo-Bold.ttf")}
    (TARGET / "packedFaces.json").write_text(json.dumps(faces, indent=2) + "\n")

    (TARGET / "Archivo-OFL.txt").write_text((archivo / "LICENSE_FONT").read_text())
    (TARGET / "InstrumentSerif-OFL.txt").write_text((serif / "LICENSE_FONT").read_text())
