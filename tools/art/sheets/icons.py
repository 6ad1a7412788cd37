"""Icons and signs at the sizes at which they appear, on washi and on lacquer."""
import subprocess
import sys
from pathlib import Path

UI = Path('content/art/ui')
icons, signs = sorted(UI.glob('icon-*.svg')), sorted(UI.glob('sign-*.svg'))
places = [f'{UI}/bar-result.svg 0 620 2000 600']
for top, files in ((20, icons), (640, icons[:0] + signs), (880, icons)):
    for i, file in enumerate(files):
        places.append(f'{file} {20 + i % 14 * 140} {top + i // 14 * 140} 128 128' if top != 880 else f'{file} {20 + i * 58} {top + 60} 46 46')
for i, file in enumerate(icons):
    places.append(f'{file} {20 + i * 58} 550 46 46')
subprocess.run(['tools/render', '--sheet', '2000', '1000', '--background', '#F6EFDF', sys.argv[1]], input='\n'.join(places), text=True, check=True)
