"""Everything of the interface kit, each piece with its address."""
import sys
from contact import sheet

sheet(sys.argv[1], 'ui')
