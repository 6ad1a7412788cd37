"""Pictures for waiting, busy signs and cursors."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'Fade', 'Main', 'TouchMark', 'ui', high=860, names='^(loading|icon_|ring|cursor|cover)')
