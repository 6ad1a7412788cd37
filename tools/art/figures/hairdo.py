"""Braids, buns and other hair that hangs or stands by itself."""
from ink import *


def braid(m, spine, w, colours, tie):
    """Links along the spine, the uppermost in front, then a ribbon and a tuft."""
    mid, dark, light = colours
    steps = points(spine)
    (x, y, _), (px, py, _) = steps[-1], steps[-2]
    turn = math.degrees(math.atan2(px - x, y - py))
    k = w / 100
    r = block(m(turned("-22,-10! 22,-10! 44,40 24,84 0,116! -24,84 -44,40", x, y, turn, k)), mid) + brush(m(turned("0,20 4,60 0,96", x, y, turn, k)), 8, light)
    r += block(m(turned("-30,-26! 0,-18 30,-26! 32,4! 0,12 -32,4!", x, y, turn, k)), tie, 10)
    for i in range(len(steps) - 2, -1, -1):
        x, y, _ = steps[i]
        nx, ny, _ = steps[i + 1]
        turn = math.degrees(math.atan2(x - nx, ny - y))
        link = m(turned("0,-52! 40,-50 54,-10 34,34 0,58! -34,34 -54,-10 -40,-50", x, y, turn, k))
        r += block(link, mid) + clip(link, fill(m(turned("0,-60! 70,-60! 60,40! 0,60! 14,0", x, y, turn, k)), dark)) + brush(m(turned("-24,-34 -34,-4 -18,26", x, y, turn, k)), 8, light)
    return r

