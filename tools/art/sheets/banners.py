"""The banners of the home screen, as large as there."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'Home', high=224, background='#16213C')
