"""The card album: places of the months, gleams of raised cards, the way of rewards."""
from icons import spot
from pic import *


def month_mark(w=136, h=50):
    """Slip for the name of a month; its flower stands in the disc at the left."""
    p = Pic(w + 6, h + 11, 3, edge=3)
    x = y = 3
    p.path(rrect(x, y + 5, w, h, h / 2), '#07100D', op=0.55)
    p.path(rrect(x, y, w, h, h / 2), p.lin(((0, '#FFFDF6'), (1, '#EEE3CB')), 0, y, 0, y + h), '#2C1B1F', 3)
    p.path(rrect(x + 5, y + 5, w - 10, h - 10, h / 2 - 5), 'none', '#C9A873', 1.4, 0.8)
    return p


def month_shelf(colour, w=516, h=252):
    """Place of one month in the album: sunk into the cloth, tinted by its flower."""
    p = Pic(w, h, 8, 0.8, keep=(30, 100, 100))
    r = 18
    p.path(rrect(0, 0, w, h, r), '#0A1714', op=0.42)
    p.path(rrect(0, 0, w, h, r), p.lin(((0, (colour, 0.0)), (1, (colour, 0.34))), 0, 0, 0, h))
    p.path(rrect(1, 1, w - 2, h - 2, r), 'none', p.lin(((0, ('#050C0A', 0.75)), (0.35, ('#050C0A', 0))), 0, 0, 0, h), 6)
    p.path(f'M18 {h - 2}H{w - 18}', 'none', GOLD, 2, 0.55)
    return p


def shine(grade=1, w=330, h=540):
    """Gleam of a card whose art has grown: 1 a gold rim and one light, 2 with gold leaf, 3 with two lights, 4 with sparks."""
    p = Pic(w, h, 40 + grade, 1)
    d = rrect(8, 8, w - 16, h - 16, 14)
    p.clip(d)
    for o, b in ((0, 60), (96, 22)) if grade < 3 else ((-90, 34), (0, 66), (104, 26)):
        x = w * 0.52 + o
        p.path(
            f'M{n(x)} -10h{b}L{n(x + b - h * .42)} {h + 10}h-{b}Z',
            p.lin(((0, ('#FFFDF2', 0.36)), (0.45, ('#FFF3C4', 0.08)), (1, ('#FFFDF2', 0.2))), 0, 0, 0, h),
        )
    if grade > 1:
        for _ in range(10 + 8 * grade):
            x, y, s, a = p.r.uniform(20, w - 20), p.r.uniform(20, h - 20), p.r.uniform(4, 11), math.radians(p.r.uniform(0, 90))
            if abs(x - w / 2) < w * 0.28 and abs(y - h / 2) < h * 0.3:
                continue
            p.path(
                'M' + 'L'.join(f'{n(x + s * math.cos(a + k * math.pi / 2))} {n(y + s * math.sin(a + k * math.pi / 2))}' for k in range(4)) + 'Z',
                ['#F7E0A0', '#EDBE55', '#FFF6D8'][_ % 3],
                op=0.9,
            )
    p.close()
    p.path(rrect(6, 6, w - 12, h - 12, 15), 'none', p.lin(LEAFGOLD, 0, 0, w * 0.4, h), 10)
    p.path(rrect(12, 12, w - 24, h - 24, 11), 'none', '#FFF3C4', 2, 0.9)
    if grade > 3:
        for x, y, s in ((34, 52, 34), (w - 40, 120, 24), (w - 56, h - 60, 36), (46, h - 130, 22)):
            spark(p, x, y, s)
    return p


def spark(p, x, y, s, fill='#FFFDF2'):
    q = []
    for k in range(4):
        q += [pol((x, y), s, k * 90 - 90), pol((x, y), s * 0.16, k * 90 - 45)]
    p.path('M' + 'L'.join(f'{n(a)} {n(b)}' for a, b in q) + 'Z', fill)


def cord_disc(reached=False, size=104):
    """Stop on the way of rewards; the level stands on it."""
    p = Pic(size, size + 6, 3)
    c = size / 2
    r = c - 4
    p.disc(c, c + 5, r, '#3A2419', op=0.45)
    p.disc(c, c, r, p.lin(LEAFGOLD if reached else LACQUER, 0, 0, size * 0.3, size), '#6A3A14' if reached else '#8C6A5C', 2.4)
    p.disc(c, c, r - 8, 'none', '#FFF6D8' if reached else GOLD, 2, 0.9 if reached else 0.6)
    return p


def reward_row(state='far', w=760, h=120):
    """What one level grants."""
    p = Pic(w + 12, h + 12, 5, 1.5, 6, (40, 40, 40))
    x = y = 6
    paper, edge = {
        'got': (((0, '#E6DBC6'), (1, '#DCCFB6')), '#C3B391'),
        'next': (((0, '#FFF6DC'), (1, '#F8E0A2')), GOLD),
        'far': (((0, '#FFFDF6'), (1, '#F6EDDA')), '#D3BF98'),
    }[state]
    if state != 'got':
        p.path(cut(x + 1, y + 6, w, h, 18, p.r), '#B99F72', op=0.6)
    p.path(cut(x, y, w, h, 18, p.r), p.lin(paper, 0, y, 0, y + h), edge, 4 if state == 'next' else 2)
    return p


def cloth(shade=0):
    """The green cloth on which the album lies; shade: how much night lies over it."""
    p = Pic(1080, 1920, 3, 0.75)
    p.path('M0 0H1080V1920H0Z', p.rad(((0, '#2F6350'), (0.55, '#24503F'), (1, '#132E25')), 540, 860, 1160))
    p.grain(0, 0, 1080, 1920, '#0F211B', 0.16, 18)
    # embroidered flowers, where the cloth is seen beside the game
    for *at, r in ((-560, 660, 400), (-1180, 1380, 330), (1640, 1260, 400), (2260, 540, 330)):
        p.path(embroidered(at, r), '#3F8468', GOLD, 3, 0.32)
        petals = (f'M{spot(pol(at, r * 0.22, a))}L{spot(pol(at, r * 0.83, a))}' for a in range(0, 360, 30))
        p.path(embroidered(at, r * 0.95) + circle(*at, r * 0.2) + ''.join(petals), 'none', GOLD, 2, 0.3)
    if shade:
        p.path('M0 0H1080V1920H0Z', NIGHT, op=shade)
    return p


def card_ground():
    """Behind a single card: light on the cloth, and the flower of the card backs embroidered into it."""
    p = cloth(0.42)
    at = (430, 590)
    p.path('M0 0H1080V1920H0Z', p.rad(((0, ('#BFE3C8', 0.5)), (0.6, ('#5FA183', 0.2)), (1, ('#2F6350', 0))), *at, 700))
    outline = embroidered(at, 492)
    p.path(outline, '#3F8468', op=0.3)
    p.path(outline, 'none', GOLD, 2.4, 0.38)
    p.path(embroidered(at, 475), 'none', GOLD, 1.2, 0.3)
    return p


def embroidered(at, r, petals=12):
    """A flower as one outline."""
    corner = lambda i: spot(pol(at, r * 0.86, i * 360 / petals))
    return f'M{corner(0)}' + ''.join(f'Q{spot(pol(at, r * 1.13, (i + 0.5) * 360 / petals))} {corner(i + 1)}' for i in range(petals)) + 'Z'


MONTHS = ('#3E7A5F', '#C8637C', '#E3A3B4', '#8873AE', '#5B62A8', '#9E2B34', '#A86A4A', '#B5301F', '#E0A52C', '#C8602B', '#4F79A6', '#6B5791')

PIECES = (
    {f'month-shelf-{month:02}': lambda colour=colour: month_shelf(colour) for month, colour in enumerate(MONTHS, 1)}
    | {f'shine-{grade}': lambda grade=grade: shine(grade) for grade in range(1, 5)}
    | {
        'album-cloth': cloth,
        'album-card': card_ground,
        'month-mark': month_mark,
        'stop': cord_disc,
        'stop-reached': lambda: cord_disc(True),
        'reward-row': reward_row,
        'reward-row-next': lambda: reward_row('next'),
        'reward-row-got': lambda: reward_row('got'),
    }
)
