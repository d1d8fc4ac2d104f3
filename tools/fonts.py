#!/usr/bin/python3
"""Cuts one of Debian's fonts down to the letters that the game needs.

    fonts.py SOURCE RESULT LETTERS... [--texts FILE] [--face NUMBER] [--family NAME]

LETTERS are "latin", "hangul" or the names of character sets, of which all letters are kept ("shift_jis", "gb2312",
"big5"). Those of the --texts are kept in any case, except in a font for "hangul" alone: it takes digits and signs from
another. --face chooses a font of a collection. --family gives the result a name of its own, which the licence asks for
where the source's name is reserved, and calls it black: asked for in a lighter weight, the fonts that help out with
letters would be thin.

Letters that the source lists but draws as nothing are left out: with them no other font would be asked.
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
        # The second half of Big5 holds letters that hardly anybody writes.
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
    # Who helps out with digits does so in the style of this name.
    for number, text in {1: family, 2: "ExtraBold", 3: postscript, 4: family, 6: postscript}.items():
        names.setName(text, number, 3, 1, 0x409)
    # Names in other languages, and those that only repeat the family.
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
draft = options.result + ".part"  # written over, a font would end the game that is using it
letters = drawn_letters(TTFont(options.source, fontNumber=options.face, lazy=True), wanted)
subprocess.run(
    ["hb-subset", options.source, f"--face-index={options.face}", f"--output-file={draft}",
     "--unicodes=" + ",".join(f"{letter:x}" for letter in sorted(letters)), "--layout-features=kern,ccmp,mark",
     "--name-IDs=*", "--notdef-outline"],
    check=True)
if options.family:
    rename(draft, options.family)
os.replace(draft, options.result)
