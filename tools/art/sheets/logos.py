"""The logos of the yaku as they stand at the end of their entry."""
import subprocess
import sys
from pathlib import Path

FOLDER = Path('content/art/SkillEffect')
places = []
for i, back in enumerate(sorted(FOLDER.glob('logo_yaku_*_back.svg'))):
    at = f'{i % 3 * 660 + 10} {i // 3 * 400 + 10} 650 390'
    places += [f'{back} {at}', f'{str(back).replace("_back", "")} {at}']
subprocess.run(['tools/render', '--sheet', '1980', '2420', '--background', '#2A1A2C', sys.argv[1]], input='\n'.join(places), text=True, check=True)
