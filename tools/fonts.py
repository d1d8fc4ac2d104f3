#!/usr/bin/python3
"""Cuts one of Debian's fonts down to the letters that the game needs.

    fonts.py SOURCE RESULT LETTERS... [--face NUMBER]

LETTERS are "latin" or the names of character sets, of which all letters are kept ("shift_jis", "gb2312",
"big5"). --face chooses a font of a collection.
"""
import argparse
import subprocess


def letters_of(name):
    if name == "latin":
        return set(range(0x20, 0x250)) | set(range(0x2010, 0x2050)) | set(range(0x20A0, 0x20C0)) | {0x2122, 0x2605}
    found = set()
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


arguments = argparse.ArgumentParser()
arguments.add_argument("source")
arguments.add_argument("result")
arguments.add_argument("letters", nargs="+")
arguments.add_argument("--face", default="0")
options = arguments.parse_args()

letters = set().union(*map(letters_of, options.letters))
subprocess.run(
    ["hb-subset", options.source, f"--face-index={options.face}", f"--output-file={options.result}",
     "--unicodes=" + ",".join(f"{letter:x}" for letter in sorted(letters)), "--layout-features=kern,ccmp,mark",
     "--name-IDs=*", "--notdef-outline"],
    check=True)
