"""The rooms in which matches are played, and their names for the header."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'Game/Stage0001', 'Game/Stage0002', 'Game/Stage0009', high=1000, names='^(stage|game_head)')
