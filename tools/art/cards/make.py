#!/usr/bin/env python3
"""Draws all cards into content/art/cards, or only those of the months named as arguments (1 to 12, "backs", "prints" or "shadow")."""
import importlib
import sys
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

import backs
import prints
import shadow

OUT = Path(__file__).resolve().parents[3] / 'content/art/cards'
EXTRAS = dict(backs=backs.save, prints=prints.save, shadow=shadow.save)


def month(number):
    """the months list their cards from the lowest up; in the file names the best card is 0"""
    cards = importlib.import_module('months.month%02d' % number).CARDS
    for place, draw in enumerate(cards):
        if draw:
            (OUT / ('62000%02d%d.svg' % (number, 3 - place))).write_text(draw().svg())


def main(names):
    names = names or [*map(str, range(1, 13)), *EXTRAS]
    with ProcessPoolExecutor() as pool:
        jobs = [pool.submit(EXTRAS[n], OUT) if n in EXTRAS else pool.submit(month, int(n)) for n in names]
        for job in jobs:
            job.result()


if __name__ == '__main__':
    main(sys.argv[1:])
