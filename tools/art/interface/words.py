"""Brush words that belong to single screens."""
from faces import GIRLS
from lettering import call
from pic import *

PAPER = '#FFFDF6'


def word(text, w, h, size, coats, gap=0.06):
    p = Pic(w, h, 4, 1)
    call(p, text, w / 2, h / 2, size, w - 2 * coats[0][0] - 40, PAPER, coats, gap)
    return p


def upright(text, night, size=180, edge=14):
    """From the top down, as on a flag."""
    m = edge + 6
    p = Pic(size + 2 * m, size * len(text) + 2 * m, 4, 1)
    for i, sign in enumerate(text):
        call(p, sign, size / 2 + m, m + size * (i + 0.5), size * 0.9, None, PAPER, ((edge, night),))
    return p


PIECES = {
    'word-welcome': lambda: word('おかえりなさい', 960, 260, 200, ((24, GOLD), (17, INDIGO))),
    'word-found': lambda: word('来た！', 960, 420, 300, ((25, GOLD), (18, '#8F2328'))),
    'word-tsukimi': lambda: upright('月見の宴', '#5A121C'),
    'word-festival': lambda: upright('花札祭り', '#5A121C'),
    'word-calming': lambda: upright('大物しずめ', '#10192E'),
    'word-evening': lambda: upright('宵祭り', '#34122A'),
    'word-dojo': lambda: upright('争奪道場', '#10192E'),
    'word-ring': lambda: word('がらんっ', 1060, 460, 340, ((25, GOLD), (18, '#8F2328')), 0.02),
}


def families():
    """The names of the girls, as they stand beside a new one."""
    return {f"Gatya/Image/charactor_name/charactor_name_{girl['id']}": lambda girl=girl: upright(girl['name'], '#1D1418', 230, 20) for girl in GIRLS}
