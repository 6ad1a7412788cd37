"""The month labels of the dealer choice."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'Game', high=130, names='monthLabel', background='#2A1A2C')
