"""One cut feather, repeated in rows on every bird."""
from card import *


def feather(p, deg, L, w, bend=0, tip=.5):
    a = math.radians(deg)
    ux, uy = math.cos(a), math.sin(a)
    nx, ny = -uy, ux
    q = lambda u, v: (p[0] + ux * u + nx * v, p[1] + uy * u + ny * v)
    return smooth([q(0, -w * .42) + ('c',), q(L * .45, -w * .5 + bend * .25), q(L * .82, -w * .42 + bend * .7), q(L, bend), q(L * .86, w * .40 + bend * .75), q(L * .45, w * .5 + bend * .25), q(0, w * .42) + ('c',)])
