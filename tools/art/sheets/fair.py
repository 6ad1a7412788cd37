"""The places of the fair."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'Shrine', 'Shop', 'Event', 'Competition', high=640, names='^(?!.*_beside)')
