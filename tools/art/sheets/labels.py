"""Yaku slips, header names, seals and marks."""
import sys
from _contact import sheet

sheet(
    sys.argv[1],
    'yaku',
    'Game',
    'Game/Stage0009',
    'Game/Stage0001',
    'Game/Stage0002',
    'Result',
    'marks/round.sheet',
    'marks/points.sheet',
    'marks/dan.sheet',
    high=160,
    names='^(?!stage|blurred)',
)
