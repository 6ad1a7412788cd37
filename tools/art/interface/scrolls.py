"""Stories: episodes as picture scrolls, and the answers in them."""
from controls import MARGIN, flower
from pic import *


def scroll_row(state='open', w=984, h=216):
    """An episode as a picture scroll: rolled open on its red rod, or still tied up in cloth."""
    m = 12
    p = Pic(w + 2 * m, h + 2 * m, 6, 1, m)
    x = y = m
    if state != 'tied':
        paper, edge = {'open': (((0, '#FFFDF6'), (1, '#F3E8D0')), '#CDB68C'), 'new': (((0, '#FFF6DC'), (1, '#F8E0A2')), GOLD)}[state]
        p.path(rrect(x + 14, y + 14, w - 14, h - 18, 8), '#8A6E48', op=0.5)
        d = cut(x + 14, y + 8, w - 14, h - 18, 8, p.r)
        p.path(d, p.lin(paper, 0, y, 0, y + h), edge, 2 if state == 'open' else 4)
        p.path(f'M{x + w - 15} {y + 12}v{h - 26}', 'none', edge, 2, 0.7)
    else:
        d = rrect(x + 14, y + 8, w - 14, h - 18, 12)
        p.path(d, '#0B0710', op=0.4, more=' transform="translate(0 6)"')
        p.path(d, p.lin(((0, '#16213C'), (0.4, '#2C466F'), (1, '#131C33')), 0, y, 0, y + h))
        p.clip(d)
        for i in range(17):
            for j in range(4):
                flower(p, x + 40 + i * 60 + (j % 2) * 30, y + 30 + j * 52, 13, '#56779F', '#F3D58A', 12)
        p.path(d, p.lin(((0, ('#0E0B18', 0.1)), (0.35, ('#0E0B18', 0.0)), (1, ('#0E0B18', 0.55))), 0, y, 0, y + h))
        p.close()
        X, Y = x + w - 168, y + h / 2

        def cord(d, w=11):
            p.path(d, 'none', '#3A0F16', w + 6)
            p.path(d, 'none', '#D4502F', w)
            p.path(d, 'none', '#F0A079', 2, 0.6)

        for o in (-11, 11):
            cord(f'M{X + o} {y + 7}q5 {h / 2 - 10} 0 {h - 16}')
        for s in (-1, 1):
            cord(f'M{X} {Y}C{X + s * 26} {Y - 52} {X + s * 92} {Y - 56} {X + s * 84} {Y - 16}C{X + s * 78} {Y + 12} {X + s * 34} {Y + 10} {X} {Y}')
            cord(f'M{X} {Y}q{s * 22} 24 {s * 36} 62')
        p.path(rrect(X - 17, Y - 17, 34, 32, 12), '#D4502F', '#3A0F16', 4)
    # the rod with its gold ends
    for Y in (y - 4, y + h - 16):
        p.path(rrect(x + 3, Y, 26, 20, 6), p.lin(LEAFGOLD, x, 0, x + 30, 0), '#4A2A10', 3)
    p.path(rrect(x - 3, y + 8, 38, h - 18, 9), p.lin(((0, '#8F2328'), (0.35, '#D4502F'), (1, '#6F1A22')), x - 3, 0, x + 35, 0), '#2C1218', 3)
    return p


def title_slip(w=430, h=66):
    """Paper strip pasted on a tied scroll."""
    p = Pic(w, h + 4, 3, keep=(20, *halves(h + 4)))
    p.path(rrect(1, 4, w - 2, h - 2, 5), '#0B0710', op=0.4)
    p.path(cut(1, 1, w - 2, h - 3, 5, p.r), p.lin(((0, '#FCF7EB'), (1, '#EADBBB')), 0, 0, 0, h))
    p.path(rrect(7, 7, w - 14, h - 15, 3), 'none', '#9E2B34', 1.8, 0.8)
    return p


def answer_slip(pressed=False, w=900, h=132):
    """One answer in a story: a paper plaque on a lip, like the cards of a hand."""
    m = MARGIN
    p = Pic(w + 2 * m, h + 10 + 2 * m, w + h, 1, m, (60, 60, 60))
    x = m
    y = m + (7 if pressed else 0)
    r = 26
    p.shadow(x, m, w, h + 10, r, 14, 8, 0.5)
    p.path(cut(x, m + 10, w, h, r, p.r), '#A98A5E')
    p.washi(x, y, w, h, r)
    p.path(notched(x + 10, y + 10, w - 20, h - 20, 16), 'none', '#B98455', 2.2, 0.8)
    return p


def rest(w=1080, h=720):
    """Lacquer on which the answers lie: the rest of the match table, as high as it must be."""
    p = Pic(w, h, 14, 1, keep=(0, 120, 270))
    top = lambda o: f'M-10 {70 + o}Q{w / 2} {-34 + o} {w + 10} {70 + o}'
    p.path(top(-10) + f'V{h}H-10Z', '#07060B', op=0.4)
    p.path(top(0) + f'V{h + 5}H-10Z', p.lin(LACQUER, 0, 10, 200, h))
    p.waves(0, h - 260, w, 260)
    p.path(top(2), 'none', '#8C6259', 2, 0.8)
    p.path(top(11), 'none', p.lin(((0, '#B47A24'), (0.5, '#F7E0A0'), (1, '#B47A24')), 0, 0, w, 0), 3)
    return p


def message(w=960, h=322):
    """The paper on which a story is told; its tail is a piece of its own, which follows whoever speaks."""
    m = 24
    p = Pic(w + 2 * m, h + 2 * m, 5, edge=m, keep=(80, 80, 80))
    p.shadow(m, m, w, h, 44, 16, 9, 0.34)
    d = cut(m, m, w, h, 44, p.r)
    p.path(d, p.lin(((0, '#FFFDF6'), (1, '#F1E6CF')), 0, m, 0, m + h), '#3B2A30', 7)
    p.path(notched(m + 12, m + 12, w - 24, h - 24, 24), 'none', '#C9A873', 2, 0.8)
    return p


def message_tail(w=76, h=60):
    """Stands on the upper edge of the paper and covers its line."""
    p = Pic(w, h, 1)
    d = f'M4 {h - 8}C26 {h - 24} 44 {h - 36} 52 4C64 {h - 36} 66 {h - 24} 60 {h - 8}'
    p.path(d, '#FFFDF6', '#3B2A30', 7)
    p.path(f'M4 {h - 8}L60 {h - 8}V{h}H4Z', '#FFFDF6')
    return p


def message_shade(w=1080, h=580):
    """Night that rises from the lower edge, so that neither feet nor tails show beside the paper."""
    p = Pic(w, h, 1)
    p.path(f'M0 0H{w}V{h}H0Z', p.lin(((0, ('#0E0B18', 0)), (0.1, ('#0E0B18', 0.3)), (0.17, ('#0E0B18', 0.96)), (1, ('#0E0B18', 0.98))), 0, 0, 0, h))
    return p


PIECES = {
    'story-message': message,
    'story-tail': message_tail,
    'story-shade': message_shade,
    'scroll-row': scroll_row,
    'scroll-row-new': lambda: scroll_row('new'),
    'scroll-row-tied': lambda: scroll_row('tied'),
    'scroll-title': title_slip,
    'answer-slip': answer_slip,
    'answer-slip-pressed': lambda: answer_slip(True),
    'answer-rest': rest,
}
