"""The rank badges."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'Main/main_scoreBar_parts.sheet', names='_rank_', background='#2A1A2C')
