"""Every series of card art, large enough to look at and as small as captured cards get, with the backs."""
import subprocess
import sys
from pathlib import Path

CARDS = Path('content/art/cards')
SERIES = ('.', 'blue', 'rose', 'ink', 'gold')


def places():
    y = 10
    for number, folder in enumerate(SERIES):
        faces = [CARDS / folder / f'62{number:03}{month:02}{place}.svg' for month in range(1, 13) for place in (3, 2, 1, 0)]
        for i, face in enumerate(faces):
            yield f'{face} {10 + i % 24 * 80 + i % 24 // 4 * 6} {y + i // 24 * 130} 75 122'
            yield f'{face} {10 + i * 40} {y + 270} 36 59'
        y += 345
    for i, back in enumerate(sorted(CARDS.glob('610*.svg'))):
        yield f'{back} {10 + i * 130} {y} 122 198'


subprocess.run(['tools/render', '--sheet', '1980', '1960', '--background', '#1E4A38', sys.argv[1]], input='\n'.join(places()), text=True, check=True)
