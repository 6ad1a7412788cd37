"""All cards: at 160 pixels, again as small as they get on the table, and one large (its address may follow the file name)."""
import subprocess
import sys
from pathlib import Path

ART = Path('content/art/cards')
FACES = [f'62000{month:02}{d}' for month in range(1, 13) for d in (3, 2, 1, 0)]
BACKS = ['61000000', '61000001']


def put(name, x, y, height):
    """a card with its shadow"""
    unit = height / 540
    edge = 24 * unit
    width = 330 * unit
    yield f'{ART}/card_shadow.svg {x - edge} {y - edge} {width + 2 * edge} {height + 2 * edge}'
    yield f'{ART}/{name}.svg {x} {y} {width} {height}'


def places(large):
    for i, name in enumerate(FACES):
        yield from put(name, 24 + i % 12 * 110 + i % 12 // 4 * 16, 24 + i // 12 * 182, 160)
    for i, name in enumerate(FACES + BACKS):
        yield from put(name, 24 + i % 20 * 67, 762 + i // 20 * 104, 90)
    yield from put(large, 1400, 24, 1036)


def main(out, large='62000010'):
    subprocess.run(['tools/render', '--sheet', '2060', '1084', '--background', '#1E4A38', out], input='\n'.join(places(large)), text=True, check=True)


main(*sys.argv[1:])
