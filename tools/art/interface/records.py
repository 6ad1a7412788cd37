"""A player's record and title."""
from pic import *


def record_ring(size=300):
    """Disc for a rate of victories; between its rim and the paper runs a groove, 22 wide, for the shares."""
    p = Pic(size, size + 8, 3)
    c = size / 2
    r = c - 26
    p.disc(c, c + 7, c - 6, '#B99F72', op=0.7)
    p.disc(c, c, c - 6, p.lin(LACQUER, 0, 0, 60, size))
    p.disc(c, c, c - 9, 'none', p.lin(LEAFGOLD, 0, 0, 0, size), 3)
    p.disc(c, c, r, 'none', '#140C10', 24)
    p.disc(c, c, r - 19, p.lin(((0, '#FFFDF6'), (1, '#F1E5CB')), 0, 40, 0, size - 40), '#C9A873', 2)
    return p


def word_slip(state='normal', w=300, h=92):
    """One half of a title: a paper slip; the chosen one is gilded, one that waits is bare."""
    p = Pic(w + 12, h + 18, 5, edge=6, keep=(30, *halves(h + 18)))
    x = y = 6
    paper, edge, lip = {
        'normal': (((0, '#FFFDF6'), (1, '#F3E8D0')), '#CDB68C', '#B99F72'),
        'chosen': (((0, '#FBE6AE'), (0.5, '#EDBE55'), (1, '#D9A03A')), '#8A5A18', '#7A4E18'),
        'off': (((0, '#DCCFB6'), (1, '#CFC1A5')), '#B5A78F', '#A59884'),
    }[state]
    p.path(cut(x, y + 6, w, h, 14, p.r), lip)
    p.path(cut(x, y, w, h, 14, p.r), p.lin(paper, 0, y, 0, y + h), edge, 2.4)
    p.path(rrect(x + 7, y + 7, w - 14, h - 14, 9), 'none', '#FFF6D8' if state == 'chosen' else '#C9A873', 1.6, 0.8)
    return p


PIECES = {
    'record-ring': record_ring,
    'slip-word': word_slip,
    'slip-word-chosen': lambda: word_slip('chosen'),
    'slip-word-off': lambda: word_slip('off'),
}
