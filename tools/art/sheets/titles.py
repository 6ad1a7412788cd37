"""The titles of the months, their pictures laid on one another."""
import re
import subprocess
import sys
from pathlib import Path

ART = Path('content/art')


def file(address):
    """The picture, or the one that it is a copy of."""
    path = ART / f'{address}.svg'
    source = re.search('data-source="([^"]+)"', path.read_text())
    return ART / f'{source[1]}.svg' if source else path


places = [f'{file(f"etc_common/img_anim_month_{month:02}_{i:02}")} {10 + month % 4 * 490} {10 + month // 4 * 320} 480 299' for month in range(12) for i in range(2, 10)]
subprocess.run(['tools/render', '--sheet', '1970', '980', '--background', '#2A1B2B', sys.argv[1]], input='\n'.join(places), text=True, check=True)
