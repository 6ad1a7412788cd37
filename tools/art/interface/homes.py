"""Grounds of the home screen through the year. A girl stands in the middle; behind her all is calm."""
from grounds.night import night
from grounds.rain import rain
from grounds.spring import spring
from grounds.summer import summer
from grounds.winter import winter
from landscape import *


def autumn():
    return Copy('ui/home-moon-night', 1)


def families():
    return {f'Home/homeBG/ground_6001000{i}': draw for i, draw in enumerate((summer, autumn, rain, spring, winter, night), 1)}
