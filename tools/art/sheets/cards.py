"""All cards at 160 pixels and again as small as they get on the table, and one large."""
import subprocess, sys
from pathlib import Path

ART = Path('content/art/cards')
WIDTH, HEIGHT, BIG = 1800, 1330, 900


def card(month, d):
    return ART / f'62000{month:02}{d}.svg'


def places(large):
    shadow = ART / 'card_shadow.svg'

    def put(file, x, y, height):
        width = height * 330 / 540
        edge = height * 24 / 540
        if shadow.exists():
            yield f'{shadow} {x - edge} {y - edge} {width + 2 * edge} {height + 2 * edge}'
        if file.exists():
            yield f'{file} {x} {y} {width} {height}'

    for month in range(1, 13):
        for d in range(4):
            column, row = (month - 1) % 6, (month - 1) // 6
            yield from put(card(month, d), 24 + d * 106 + (column % 3) * 440, 24 + (column // 3 + row * 2) * 186, 160)
    for month in range(1, 13):
        for d in range(4):
            index = (month - 1) * 4 + d
            yield from put(card(month, d), 24 + index % 20 * 65, 790 + index // 20 * 108, 90)
    for index, name in enumerate(('61000000', '61000001')):
        yield from put(ART / f'{name}.svg', 24 + (8 + index) * 65 + 20, 790 + 2 * 108, 90)
    yield from put(large, 1800, 24, BIG)


def main(out, large='62000010'):
    lines = '\n'.join(places(ART / f'{large}.svg'))
    subprocess.run(['tools/render', '--sheet', '2400', '1130', '--background', '#1E4A38', out], input=lines, text=True, check=True)


main(*sys.argv[1:])
