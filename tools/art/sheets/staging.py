"""Movements and effects as small as players see them in lists, 50 pixels: each must be known from all others at a glance."""
import json
import subprocess
import sys

SMALL, STEP = 50, 58
places, y = [], 8
for kind, prefix, columns in (('movements', 'Motion_', 14), ('effects', 'Skill_eff_', 14)):
    ids = [option['id'] for option in json.load(open('content/tables/staging.json', encoding='utf-8'))[kind]]
    places += [f'content/art/items/{prefix}{id}.svg {8 + i % columns * STEP} {y + i // columns * STEP} {SMALL} {SMALL}' for i, id in enumerate(ids)]
    y += -(-len(ids) // columns) * STEP + 16
subprocess.run(['tools/render', '--sheet', str(8 + 14 * STEP), str(y), '--background', '#C9BFA9', sys.argv[1]], input='\n'.join(places), text=True, check=True)
