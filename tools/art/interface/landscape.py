"""What the stages and the home grounds share: a floor that runs away from the eye, light, trees and snow."""
from pic import *


class Floor:
    """Places on a level floor: x to the right of the middle, in heights of the eye; z away from it, 1 at the lower edge of the picture."""

    def __init__(self, horizon, middle=540, bottom=1920):
        self.horizon, self.middle, self.unit = horizon, middle, bottom - horizon

    def at(self, x, z):
        return self.middle + x * self.unit / z, self.horizon + self.unit / z

    def distance(self, y):
        return self.unit / (y - self.horizon)

    def face(self, x0, x1, z0, z1):
        """What lies between two lines that run away and two that run across."""
        return 'M' + 'L'.join(f'{n(x)} {n(y)}' for x, y in (self.at(x0, z0), self.at(x1, z0), self.at(x1, z1), self.at(x0, z1))) + 'Z'


def box(y0, y1, x0=0, x1=1080):
    """An upright or lying part of a picture, as wide as the stage unless told."""
    return f'M{n(x0)} {n(y0)}H{n(x1)}V{n(y1)}H{n(x0)}Z'


def glow(p, x, y, r, colour, op=0.6, flat=1):
    """Light round a lamp, or its pool on the floor if flat is small."""
    light = p.rad(((0, (colour, op)), (0.35, (colour, op * 0.45)), (1, (colour, 0))), x, y, r, 1, flat)
    p.path(f'M{n(x - r)} {n(y - r * flat)}h{n(2 * r)}v{n(2 * r * flat)}h{n(-2 * r)}Z', light)


def crown(p, x, y, r, tone, light, edge):
    """A round tree far away, lit from the upper left."""
    rim = lambda c, k, steps: smooth([pol(c, k * (1 if j % 2 else 0.91) * p.r.uniform(0.97, 1.03), j * 360 / steps) for j in range(steps)])
    p.path(rim((x, y), r, 20), tone, edge, 2.4)
    p.path(rim((x - r * 0.2, y - r * 0.24), r * 0.56, 16), light)


def hills(p, *rows):
    """Rows of hills, (height, colour), the far ones first."""
    for i, (y, colour) in enumerate(rows):
        ridge = [(-20 + k * 187, y + (-1) ** (k + i) * 34 + p.r.uniform(-16, 16)) for k in range(7)]
        p.path(smooth([(*ridge[0], 'c'), *ridge[1:-1], (*ridge[-1], 'c'), (1102, 1600, 'c'), (-20, 1600, 'c')]), colour)


def snow(c, x, y, w):
    """A cushion of snow on a branch of pine."""
    top = [(x + w * u, y - 16 * math.cos(u * 3) + c.r.uniform(-3, 3)) for u in (-0.42, -0.25, 0, 0.25, 0.42)]
    c.path(smooth([*top, (x + w * 0.3, y + 9), (x + w * 0.12, y + 3), (x - w * 0.06, y + 11), (x - w * 0.26, y + 4)]), '#FFFFFF', '#8FA6C6', 1.6)
