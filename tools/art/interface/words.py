"""Brush words that belong to single screens."""
from lettering import call
from pic import *

PAPER = '#FFFDF6'


def word(text, w, h, size, coats, gap=0.06):
    p = Pic(w, h, 4, 1)
    call(p, text, w / 2, h / 2, size, w - 2 * coats[0][0] - 40, PAPER, coats, gap)
    return p


def upright(text, night):
    """From the top down, as on a flag."""
    size, m = 180, 20
    p = Pic(size + 2 * m, size * len(text) + 2 * m, 4, 1)
    for i, sign in enumerate(text):
        call(p, sign, size / 2 + m, m + size * (i + 0.5), size * 0.9, None, PAPER, ((14, night),))
    return p


PIECES = {
    'word-welcome': lambda: word('おかえりなさい', 960, 260, 200, ((24, GOLD), (17, INDIGO))),
    'word-found': lambda: word('来た！', 960, 420, 300, ((25, GOLD), (18, '#8F2328'))),
    'word-tsukimi': lambda: upright('月見の宴', '#5A121C'),
    'word-dan': lambda: upright('段位戦', '#10192E'),
}
