"""Lays pictures out in rows, the tall ones together, and lets the renderer draw them."""
import re, subprocess
from pathlib import Path

ART = Path('content/art')
WIDTH = 2000


def size(file):
    head = file.read_text()[:600]
    return tuple(float(re.search(rf'\b{side}="([\d.]+)"', head)[1]) for side in ('width', 'height'))


def sheet(out, *folders, high=220, background='#7C8A86', names=None):
    """Pictures of the folders at no more than the given height, without copies of others."""
    files = [file for folder in folders for file in sorted((ART / folder).glob('*.svg')) if names is None or re.search(names, file.stem)]
    files = [file for file in files if 'data-source' not in file.read_text()[:400]]
    places, x, y, row = [], 16, 16, 0
    for file in files:
        w, h = size(file)
        k = min(1, high / h, (WIDTH - 32) / w)
        if x + w * k > WIDTH - 16:
            x, y, row = 16, y + row + 16, 0
        places.append(f'{file} {x:.1f} {y:.1f} {w * k:.1f} {h * k:.1f}')
        x += w * k + 16
        row = max(row, h * k)
    command = ['tools/render', '--sheet', str(WIDTH), str(round(y + row + 16)), '--background', background, out]
    subprocess.run(command, input='\n'.join(places), text=True, check=True)
