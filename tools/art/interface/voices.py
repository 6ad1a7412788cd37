"""What a girl can say, as balloons to choose from."""
import json

from labels import write
from pic import *

# After how many letters a line ends; others end in the middle when they are longer than four.
BREAKS = {'負けちゃった': 2}

# Stands in a text for how each girl ends the name of a yaku; its balloon bears a heart.
ENDING = '{ending}'


def balloon(line):
    text = line.removesuffix(ENDING)

    def draw():
        p = Pic(160, 160, 3, 1.75)
        shape = smooth([(80, 12), (128, 20), (152, 56), (146, 98), (112, 122), (84, 126, 'c'), (66, 150, 'c'), (58, 124, 'c'), (24, 110), (8, 72), (26, 28)])
        p.path(shape, '#0B0710', op=0.35, more=' transform="translate(3 5)"')
        p.path(shape, p.lin(((0, '#FFFFFF'), (1, '#F3E6C8' if text == line else '#F7B9B4')), 0, 12, 0, 126), INK, 5)
        end = BREAKS.get(text, (len(text) + 1) // 2 if len(text) > 4 else len(text))
        parts = [part for part in (text[:end], text[end:]) if part]
        size = 34 if len(parts) > 1 else 50 if len(text) < 3 else 38
        for i, part in enumerate(parts):
            write(p, 'serif', part, 80, 70 + size * (0.37 + (i - (len(parts) - 1) / 2) * 1.12), size, CRIM, room=122)
        if text != line:
            p.path('M130 52C118 42 106 32 108 21C110 10 124 9 130 20C136 9 150 10 152 21C154 32 142 42 130 52Z', RED, '#FFFDF6', 4)
        return p

    return draw


def families():
    lines = json.loads((Path(__file__).resolve().parents[3] / 'content/tables/voices.json').read_text(encoding='utf-8'))
    return {f"items/voice_{line['number']}": balloon(line['text']) for line in lines}
