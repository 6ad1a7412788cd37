"""Paper to write on: the register, fields and seals."""
from pic import *


def ledger(w=1000, h=330, rule=150):
    """Open register on the desk: paper with red rules; the name is written between them."""
    m = 24
    p = Pic(w + 2 * m, h + 2 * m, 8, 1, m, (210, 70, 70))
    x = y = m
    p.shadow(x, y, w, h, 10, 16, 10, 0.5)
    for i in (2, 1):
        p.path(cut(x - 3 * i, y + 5 * i, w + 6 * i, h, 10, p.r), ('#CDB68C', '#B99F72')[i - 1])
    p.washi(x, y, w, h, 10)
    for Y in (y + 26, y + 34):
        p.path(f'M{x + 26} {Y}h{w - 52}', 'none', CRIM, 3 if Y == y + 26 else 1.4)
    for Y in (y + h - 26, y + h - 34):
        p.path(f'M{x + 26} {Y}h{w - 52}', 'none', CRIM, 3 if Y == y + h - 26 else 1.4)
    p.path(f'M{x + rule} {y + 34}V{y + h - 34}', 'none', CRIM, 1.6, 0.8)
    # the cord that binds it
    for Y in (y + 40, y + h * 0.36, y + h * 0.64, y + h - 40):
        p.path(f'M{x - 8} {Y}h30', 'none', INDIGO, 7)
        p.path(f'M{x - 6} {Y - 1.6}h26', 'none', '#6A88AE', 2)
    p.path(f'M{x + 20} {y + 6}V{y + h - 6}', 'none', INDIGO, 5)
    return p


def seal_place(size):
    """Where a seal is to be pressed."""
    p = Pic(size, size, 3)
    p.path(rrect(5, 5, size - 10, size - 10, 16), 'none', '#B98455', 3, more=' stroke-dasharray="10 9"')
    return p


def seal(size, fill=CRIM):
    """Seal pressed on paper."""
    p = Pic(size, size, 3)
    c = size
    p.path(cut(4, 4, c - 8, c - 8, 16, p.r, 2), fill)
    p.path(rrect(11, 11, c - 22, c - 22, 10), 'none', '#FCF7EB', 3)
    d = ''
    for _ in range(26):
        x, y = p.r.uniform(8, c - 8), p.r.uniform(8, c - 8)
        d += circle(x, y, p.r.uniform(0.8, 2.2))
    p.path(d, '#FCF7EB', op=0.55)
    return p


def written_field(w=620, h=100):
    """Sunk field on paper for a text that can be read or copied."""
    p = Pic(w, h, 3, keep=(30, *halves(h)))
    p.path(rrect(1, 1, w - 2, h - 2, 16), p.lin(((0, '#DDCDAE'), (0.25, '#EFE4CC'), (1, '#F6EEDC')), 0, 0, 0, h), '#B99F72', 2.4)
    return p


PIECES = {
    'ledger': ledger,
    'seal-pressed': lambda: seal(156),
    'seal-place': lambda: seal_place(156),
    'field-written': written_field,
}
