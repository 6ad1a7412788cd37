"""Everything of the interface kit, each piece with its address."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'ui')
