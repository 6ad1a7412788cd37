"""Versus screen, stamp balloons and words, tiles."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'Game', 'Stamp', 'ui', high=420, names='^(vs|frame|word|tile)')
