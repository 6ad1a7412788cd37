"""The grounds of the home screen."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'Home/homeBG', high=800, names='000[13456]')
