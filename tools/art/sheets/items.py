"""Items as they lie on their tiles, and as small as in lists; without those that only copy another picture."""
import subprocess
import sys
from pathlib import Path

ART = Path('content/art')
files = [file for file in sorted((ART / 'items').glob('*.svg')) if 'data-source' not in file.read_text()[:400]]
places = []
for i, file in enumerate(files):
    x, y = 16 + i % 10 * 196, 16 + i // 10 * 196
    places += [f'{ART}/ui/tile.svg {x} {y} 184 184', f'{file} {x + 24} {y + 22} 136 136']
below = 24 + (len(files) + 9) // 10 * 196
places += [f'{file} {16 + i % 34 * 57} {below + i // 34 * 60} 50 50' for i, file in enumerate(files)]
subprocess.run(['tools/render', '--sheet', '1984', str(below + (len(files) + 33) // 34 * 60 + 8), '--background', '#C9BFA9', sys.argv[1]], input='\n'.join(places), text=True, check=True)
