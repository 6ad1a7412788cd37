"""Empty grounds: night before a scene begins, and white paper."""
from scene import *


def paper(p, col, op, per):
    """Long fibres all over the sheet."""
    p.fibres(LEFT, 0, RIGHT - LEFT, HEIGHT, col, op, per)


def night():
    p = sheet(251, ((0, '#0B0916'), (0.45, '#181430'), (1, '#0B0916')), HEIGHT, '#2E2850', 0.5)
    paper(p, '#4A4270', 0.5, 3800)
    return p


def white():
    p = sheet(252, ((0, '#FFFDF6'), (0.5, '#FBF6EA'), (1, '#EEE3CB')), HEIGHT)
    paper(p, '#CDBB95', 0.6, 3400)
    return p
