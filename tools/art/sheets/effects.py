"""Particles, and the full pictures behind a yaku."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'fx', 'SkillEffect', high=560, names='^(?!logo|yaku)', background='#2A1A2C')
