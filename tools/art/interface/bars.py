"""Bars along the upper and lower edge of the screen."""
from pic import *


def top_bar(w=1080, h=128):
    p = Pic(w, h + 24, 17, 1.5)
    p.path(f'M0 0h{w}v{h + 14}h-{w}Z', p.lin(((0, ('#07060B', 0.5)), (0.88, ('#07060B', 0.5)), (1, ('#07060B', 0))), 0, 0, 0, h + 14))
    p.path(f'M0 0h{w}v{h}h-{w}Z', p.lin(LACQUER, 0, 0, 160, h))
    p.path(f'M0 {h - 9}h{w}', 'none', p.lin(((0, '#B47A24'), (0.5, '#F7E0A0'), (1, '#B47A24')), 0, 0, w, 0), 3)
    return p


def field(w=260, h=56):
    """Dark field for a value in the header bar."""
    p = Pic(w, h, 2, keep=(30, *halves(h)))
    p.path(rrect(1, 1, w - 2, h - 2, h / 2), '#0B0710', GOLD, 2, 0.75)
    return p


def bottom_bar(w=1080, h=176):
    p = Pic(w, h + 30, 15, 1.5)
    y = 30
    p.path(f'M0 {y - 12}h{w}v{h + 12}h-{w}Z', p.lin(((0, ('#07060B', 0)), (1, ('#07060B', 0.5))), 0, y - 12, 0, y + 4))
    p.path(f'M0 {y}h{w}v{h}h-{w}Z', p.lin(LACQUER, 0, y, 160, y + h))
    p.path(f'M0 {y + 1}h{w}', 'none', '#8C6259', 2)
    p.path(f'M0 {y + 9}h{w}', 'none', p.lin(((0, '#B47A24'), (0.5, '#F7E0A0'), (1, '#B47A24')), 0, 0, w, 0), 3)
    p.waves(0, y + h - 110, w, 110, 46, 0.2)
    for i in range(1, 5):
        p.path(f'M{n(i * w / 5)} {y + 34}v{h - 66}', 'none', '#6B4A44', 2, 0.7)
    return p


def bar_slot(w=204, h=190):
    """Ground of the chosen place in the bottom bar: a slip of washi that rises above the bar."""
    p = Pic(w, h, 16)
    p.path(cut(5, 6, w - 10, h + 30, 26, p.r), '#07060B', op=0.4)
    d = cut(4, 2, w - 8, h + 30, 26, p.r)
    p.path(d, p.lin(((0, '#FFFBF1'), (1, '#EBDDBF')), 0, 0, 0, h))
    p.path(rrect(11, 9, w - 22, h + 30, 19), 'none', GOLD, 2.4)
    return p


def strip(w=1080, h=178):
    """Lower strip of the result views: countdown and stamps."""
    p = Pic(w, h, 4, 1.5)
    p.path(f'M0 0h{w}v{h}h-{w}Z', p.lin(LACQUER, 0, 0, 160, h))
    p.path(f'M0 1h{w}', 'none', '#8C6259', 2)
    p.waves(0, h - 100, w, 100, 46, 0.24)
    p.path(f'M0 10h{w}', 'none', p.lin(((0, '#B47A24'), (0.5, '#F7E0A0'), (1, '#B47A24')), 0, 0, w, 0), 3)
    return p


def banner_frame(w=560, h=224):
    """Lacquer round a banner; the picture is seen through it."""
    m = 24
    p = Pic(w + 2 * m, h + 2 * m, 5, edge=m)
    outer, inner = rrect(m, m, w, h, 22), rrect(m + 10, m + 10, w - 20, h - 20, 14)
    p.path(outer + inner, p.lin(LACQUER, m, m, m + 140, m + h), more=' fill-rule="evenodd"')
    p.path(rrect(m + 1.2, m + 1.2, w - 2.4, h - 2.4, 21), 'none', '#8C6259', 2, 0.8)
    p.path(inner, 'none', '#241014', 3, 0.8)
    return p


def banner_tab(w=150, h=46):
    """Says what a banner is about; sits on its upper left corner."""
    p = Pic(w, h, 6, keep=(20, 10, 14))
    p.path(f'M2 2h{w - 4}v{h - 14}l-10 10h-{w - 24}l-10 -10Z', INDIGO, GOLD, 2.4)
    return p
