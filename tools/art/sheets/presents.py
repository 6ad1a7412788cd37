"""What shines when presents are given, and the seats of ranks that aren't one girl's."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'Main', 'Lock_Release', 'Present', 'Battle', high=360, names='^(levelUp|lock|logo|burst|rankSlot)', background='#3A2A3C')
