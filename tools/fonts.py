#!/usr/bin/python3
"""Reduces one of Debian's fonts to the characters that the game needs.

    fonts.py SOURCE RESULT LETTERS... [--texts FILE] [--face NUMBER] [--family NAME]

LETTERS selects the characters to keep: "latin", "hangul", or the two-byte characters of "shift_jis", "gb2312" or "big5"
(without the rare ones of "big5").

--texts   also keeps all characters of this file. Ignored for "hangul" alone: digits and punctuation then come from
          another font.
--face    number of the font in a font collection
--family  renames the font, which some licences require for modified versions, and marks its weight as black.
          Otherwise Qt would choose thin fonts for characters that this one lacks.

Characters with an empty glyph are removed, except spaces. Otherwise no other font would be used for them.
"""
import argparse
import os
import pathlib
import subprocess
import unicodedata

from fontTools.pens.boundsPen import ControlBoundsPen
from fontTools.ttLib import TTFont


def letters_of(name):
    if name == "hangul":
        return set(range(0x3131, 0x318F)) | set(range(0xAC00, 0xD7A4))
    if name == "latin":
        return set(range(0x20, 0x250)) | set(range(0x2010, 0x2050)) | set(range(0x20A0, 0x20C0)) | {0x2122, 0x2605}
    found = {ord("ゔ")} if name == "shift_jis" else set()
    for first in range(0xA1, 0xFA) if name != "shift_jis" else (*range(0x81, 0xA0), *range(0xE0, 0xEB)):
        # The second half of Big5 has only rare characters.
        if name == "big5" and first > 0xC6:
            break
        for second in range(0x40, 0xFF):
            try:
                found.update(map(ord, bytes((first, second)).decode(name)))
            except UnicodeDecodeError:
                pass
    return found


def drawn_letters(font, wanted):
    drawings = font.getGlyphSet()
    found = set()
    for letter, name in font.getBestCmap().items():
        if letter not in wanted:
            continue
        pen = ControlBoundsPen(drawings)
        drawings[name].draw(pen)
        is_blank = unicodedata.category(chr(letter))[0] in "ZC"
        if pen.bounds or is_blank:
            found.add(letter)
    return found


def rename(path, family):
    font = TTFont(path)
    font["OS/2"].usWeightClass = 900
    font["OS/2"].fsSelection = font["OS/2"].fsSelection & ~0x40 | 0x20
    font["head"].macStyle |= 1
    names = font["name"]
    postscript = family.replace(" ", "")
    # Name 2 is the style. The Korean fonts have no digits: Qt takes those from another font of the same style.
    for number, text in {1: family, 2: "ExtraBold", 3: postscript, 4: family, 6: postscript}.items():
        names.setName(text, number, 3, 1, 0x409)
    # Removes names in other languages, and further names of the family and its style, which are still the old ones.
    names.names = [each for each in names.names
                   if each.platformID == 3 and each.langID == 0x409 and each.nameID not in (16, 17, 18, 21, 22)]
    font.save(path)


arguments = argparse.ArgumentParser()
arguments.add_argument("source")
arguments.add_argument("result")
arguments.add_argument("letters", nargs="+")
arguments.add_argument("--texts")
arguments.add_argument("--face", type=int, default=0)
arguments.add_argument("--family")
options = arguments.parse_args()

wanted = set().union(*map(letters_of, options.letters))
if options.texts and options.letters != ["hangul"]:
    wanted.update(map(ord, pathlib.Path(options.texts).read_text(encoding="utf-8")))
draft = options.result + ".part"  # overwriting a font would crash a game that is using it
letters = drawn_letters(TTFont(options.source, fontNumber=options.face, lazy=True), wanted)
subprocess.run(
    ["hb-subset", options.source, f"--face-index={options.face}", f"--output-file={draft}",
     "--unicodes=" + ",".join(f"{letter:x}" for letter in sorted(letters)), "--layout-features=kern,ccmp,mark",
     "--name-IDs=*", "--notdef-outline"],
    check=True)
if options.family:
    rename(draft, options.family)
os.replace(draft, options.result)
