"""The lower page below a girl or a card, and the slips that name what is shown."""
from pic import *


def place_tab(on=False, w=196, h=112):
    """Tab with a picture above its word; the chosen one is paper and joins the page."""
    p = Pic(w, h + 8, 3, keep=(40, 40, 20))
    y = 4 if on else 14
    r = 24
    d = f'M3 {h + 8}V{y + r}C3 {y + 10} 12 {y} {r + 3} {y}H{w - r - 3}C{w - 12} {y} {w - 3} {y + 10} {w - 3} {y + r}V{h + 8}Z'
    if on:
        p.path(d, p.lin(((0, '#FFFDF6'), (1, '#FCF7EB')), 0, y, 0, h), '#C9A873', 2)
        p.path(f'M{r + 4} {y + 5}H{w - r - 4}', 'none', RED, 7)
    else:
        p.path(d, p.lin(((0, '#4A3438'), (1, '#24171B')), 0, y, 0, h), '#8C6A5C', 2)
        p.path(f'M{r} {y + 4}H{w - r}', 'none', GOLD, 1.6, 0.5)
    return p


def page_ground(w=1040, h=352):
    """Page below a girl: paper in a lacquer frame, without the inner line, since tiles fill it."""
    m = 24
    p = Pic(w + 2 * m, h + 2 * m, 9, 1, m, (70, 70, 70))
    r = 30
    p.shadow(m, m, w, h, r, 20, 10, 0.4)
    p.lacquer(m, m, w, h, r)
    p.washi(m + 10, m + 10, w - 20, h - 20, r - 8, fibres=False)
    return p


def name_slip(w=360, h=76):
    """Indigo slip that carries the name of who is shown or speaks; its right end is cut like a ribbon."""
    m = 16
    p = Pic(w + 2 * m, h + 2 * m, 5, edge=m, keep=(60, *halves(h + 2 * m)))
    x = y = m
    d = f'M{x} {y + 8}Q{x} {y} {x + 8} {y}H{x + w - 4}L{x + w - 24} {y + h / 2}L{x + w - 4} {y + h}H{x + 8}Q{x} {y + h} {x} {y + h - 8}Z'
    p.path(d, '#0B0710', op=0.42, more=' transform="translate(0 8)"')
    p.path(d, p.lin(((0, '#16213C'), (0.55, INDIGO), (1, '#34527B')), 0, y, 0, y + h))
    p.clip(d)
    p.mist([(x + w - 190, x + w + 40, y + h * 0.62, 12), (x + w - 130, x + w + 40, y + h * 0.62 - 11, 11)], '#4C6C97', 0.6)
    p.close()
    p.path(f'M{x + 12} {y + 7}H{x + w - 20}M{x + 12} {y + h - 7}H{x + w - 20}', 'none', GOLD, 2, 0.9)
    return p


def cartouche(w=116, h=420):
    """Upright title field of a print."""
    m = 14
    p = Pic(w + 2 * m, h + 2 * m, 5, edge=m, keep=(40, 40, 40))
    x = y = m
    p.path(rrect(x, y + 7, w, h, 10), '#0B0710', op=0.45)
    p.path(cut(x, y, w, h, 10, p.r), p.lin(((0, '#FCF7EB'), (1, '#EEE3CB')), 0, y, 0, y + h))
    p.fibres(x + 6, y + 6, w - 12, h - 12)
    p.path(rrect(x + 8, y + 8, w - 16, h - 16, 5), 'none', '#9E2B34', 3.4)
    p.path(rrect(x + 14, y + 14, w - 28, h - 28, 3), 'none', '#9E2B34', 1.4)
    return p


def profile_row(shut=False, w=984, h=148):
    """One entry about her; closed it waits for her level."""
    p = Pic(w + 12, h + 12, 5, 1.5, 6, (40, 40, 40))
    x = y = 6
    if not shut:
        p.path(cut(x + 1, y + 6, w, h, 18, p.r), '#B99F72', op=0.6)
    p.path(
        cut(x, y, w, h, 18, p.r),
        p.lin(((0, '#E3D8C3'), (1, '#D8CBB1')) if shut else ((0, '#FFFDF6'), (1, '#F6EDDA')), 0, y, 0, y + h),
        '#C3B391' if shut else '#D3BF98',
        2,
    )
    p.path(f'M{x + 9} {y + 18}v{h - 36}', 'none', '#B5A78F' if shut else '#9E2B34', 6)
    return p


PIECES = {
    'tab-place-on': lambda: place_tab(True),
    'tab-place-off': place_tab,
    'page-ground': page_ground,
    'name-slip': name_slip,
    'cartouche': cartouche,
    'profile-row': profile_row,
    'profile-row-shut': lambda: profile_row(True),
}
