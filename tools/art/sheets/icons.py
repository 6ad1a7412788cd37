"""Icons and signs at the sizes at which they appear, on washi and on lacquer."""
import subprocess
import sys
from pathlib import Path

UI = Path('content/art/ui')
WIDTH, EDGE = 2000, 20


def rows(files, top, size, gap=12):
    """Lines for the renderer, and where the next rows may begin."""
    step = size + gap
    count = (WIDTH - 2 * EDGE) // step
    lines = [f'{file} {EDGE + i % count * step} {top + i // count * step} {size} {size}' for i, file in enumerate(files)]
    return lines, top + -(-len(files) // count) * step + EDGE


icons, signs = sorted(UI.glob('icon-*.svg')), sorted(UI.glob('sign-*.svg'))
large, y = rows(icons, EDGE, 128)
small, lacquer = rows(icons, y, 46)
pale, y = rows(signs, lacquer + 60, 128)
dark, y = rows(icons, y, 46)
places = large + small + [f'{UI}/bar-result.svg 0 {lacquer} {WIDTH} {y - lacquer + 40}'] + pale + dark
subprocess.run(['tools/render', '--sheet', str(WIDTH), str(y), '--background', '#F6EFDF', sys.argv[1]], input='\n'.join(places), text=True, check=True)
