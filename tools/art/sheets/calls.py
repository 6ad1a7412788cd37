"""The great calls, in the size of their weight on the screen."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'Game', 'Result', high=330, names='^(call|logo|msg|game_msg|label|seal)', background='#2A1A2C')
