"""All grounds as a wide window shows them: tools/sheet surroundings OUT.png [WORD ...], only those with the words in their addresses."""
import subprocess, sys
from pathlib import Path
from _contact import size

ART, HIGH = Path('content/art'), 300
out, *words = sys.argv[1:]
places, x, y = [], 0, 0
for file in sorted(ART.rglob('*_beside.svg')):
    ground = file.with_name(file.name.replace('_beside', ''))
    if any(word not in str(file) for word in words) or 'data-source' in file.read_text()[:200]:
        continue
    k = HIGH / 1920
    wide, _ = size(file)
    places += [f'{file} {x} {y} {wide * k:.1f} {HIGH}', f'{ground} {x + (wide - 1080) / 2 * k:.1f} {y} {1080 * k:.1f} {HIGH}']
    x, y = (wide * k + 8, y) if x == 0 else (0, y + HIGH + 8)
subprocess.run(['tools/render', '--sheet', '1450', str(round(y + (HIGH if x else 0))), out], input='\n'.join(places), text=True, check=True)
