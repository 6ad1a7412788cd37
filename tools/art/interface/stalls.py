"""Stalls of the fair: five cloths, goods with their price tags, and the strips that lead from one stall to the next."""
from controls import flower
from pic import *
from ropes import cord

# dye and its shade, what is printed on it, its line
CLOTHS = {
    'red': ('#D2452C', '#8F2328', '#FFF6E0', '#5A121C'),
    'blue': ('#3A5F94', '#1B2E4C', '#F6EFDF', '#10192E'),
    'green': ('#3E7A5F', '#1F4536', '#FBF1DA', '#12281F'),
    'gold': ('#E0A52C', '#A8701C', '#FFF9EA', '#4A2A10'),
    'plum': ('#A8506E', '#5E2440', '#FFF3EC', '#34122A'),
}
WELL = 176  # width of the cloth on which goods stand


def goods_row(dye=None, w=984, h=168):
    """One kind of goods on its shelf; without a dye it is sold out."""
    p = Pic(w + 16, h + 27, 5, edge=8, keep=(WELL + 20, *halves(h + 27)))
    x = y = 8
    if dye:
        dyed, _, print_, _ = CLOTHS[dye]
        lip, light, paper, line = '#8A5531', '#E3B070', ((0, '#FFFDF6'), (1, '#F3E8D0')), mix(dyed, '#FFFDF6', 0.2)
        ground, petals, heart = (
            p.lin(((0, mix(dyed, '#FFFDF6', 0.66)), (1, mix(dyed, '#FFFDF6', 0.34))), 0, y, 0, y + h),
            mix(dyed, '#FFFDF6', 0.48),
            print_,
        )
    else:
        lip, light, paper, line = '#7A6A5A', '#A59884', ((0, '#DCCFB6'), (1, '#CFC1A5')), '#A59884'
        ground, petals, heart = '#BDB09A', '#A99C86', '#BDB09A'
    p.path(rrect(x, y + 12, w, h, 16), '#1C0A0C', op=0.35)
    p.path(cut(x, y + 9, w, h, 16, p.r), lip)
    p.path(f'M{x + 12} {y + h + 6}H{x + w - 12}', 'none', light, 3, 0.8)
    p.path(cut(x, y, w, h, 16, p.r), p.lin(paper, 0, y, 0, y + h))
    p.clip(rrect(x, y, w, h, 16))
    well = f'M{x} {y}h{WELL}v{h}h-{WELL}Z'
    p.path(well, ground)
    p.clip(well)
    for i in range(5):
        for j in range(4):
            flower(p, x + 16 + i * 48 + j % 2 * 24, y + 24 + j * 44, 13, petals, heart)
    p.close()
    p.path(f'M{x + WELL} {y}v{h}', 'none', line, 3, 0.7)
    p.close()
    p.path(rrect(x + 1, y + 1, w - 2, h - 2, 15), 'none', '#C9A873', 2)
    return p


def price_tag(state='normal', w=236, h=100):
    """Wooden tag on a string: the price, and the way to buy."""
    m = 14
    p = Pic(w + 2 * m, h + 9 + 2 * m, 6, edge=m, keep=(60, *halves(h + 9 + 2 * m)))
    x, y, c = m, m, 24
    face, lip, line, light = {
        'disabled': (((0, '#C4B8A4'), (1, '#B0A38E')), '#85775F', '#85775F', 0.3),
    }.get(state, (((0, '#F9E4B8'), (0.5, '#EBC68A'), (1, '#D6A564')), '#6E4426', '#4A2C1C', 0.8))

    def shape(y):
        return f'M{x + c} {y}H{x + w - 10}Q{x + w} {y} {x + w} {y + 10}V{y + h - 10}Q{x + w} {y + h} {x + w - 10} {y + h}H{x + c}L{x} {y + h - c}V{y + c}Z'

    if state != 'disabled':
        p.path(shape(y + 9), '#1C0A0C', op=0.4, more=' transform="translate(0 5)"')
    p.path(shape(y + 9), lip)
    if state == 'pressed':
        y += 6
    p.path(shape(y), p.lin(face, 0, y, 0, y + h))
    p.clip(shape(y))
    p.grain(x, y, w, h, '#9A6A3A', 0.12 if state == 'disabled' else 0.3, 14)
    p.close()
    p.path(shape(y), 'none', line, 3.4)
    p.path(f'M{x + c + 3} {y + 6}H{x + w - 10}', 'none', '#FFF6DC', 3, light)
    p.disc(x + 22, y + h / 2, 8, line, None if state == 'disabled' else GOLD, 3)
    return p


def strip(dye=None, w=167, h=142):
    """Cloth that hangs from a pole and leads to another stall; the one that is open is undyed and longer."""
    if not dye:
        h += 8
    p = Pic(w + 8, h + 28, 4, edge=4, keep=(40, 30, 40))
    x, y = 4, 14
    d = [
        (x, y, 'c'),
        (x + w, y, 'c'),
        (x + w + 1, y + h * 0.5),
        (x + w - 2, y + h, 'c'),
        (x + w * 0.5, y + h + 5),
        (x + 2, y + h - 1, 'c'),
        (x - 1, y + h * 0.5),
    ]
    d = smooth(d, k=0.12)
    dyed, shade, light, _ = CLOTHS[dye or 'red']
    p.path(d, '#120810', op=0.45, more=' transform="translate(0 7)"')
    tones = ((0, mix(shade, '#000000', 0.35)), (0.2, shade), (1, dyed)) if dye else ((0, '#E9DABA'), (0.16, '#FFFDF6'), (1, '#F3E8D0'))
    p.path(d, p.lin(tones, 0, y, 0, y + h), '#2A1014', 3)
    p.clip(d)
    fold = [(x + w * u, y + h * v) for u, v in ((0.23, -0.05), (0.2, 0.5), (0.24, 1.1))]
    p.path(brush(fold, [14, 17, 14], ends='cc'), '#FFFFFF' if dye else '#B99F72', op=0.1 if dye else 0.14)
    p.close()
    p.path(f'M{x + 8} {y + h - 12}H{x + w - 8}', 'none', light if dye else RED, 2.4 if dye else 5, 0.5 if dye else 1)
    return p


def board(w=700, h=210):
    """Wooden sign that hangs in a stall."""
    m = 16
    p = Pic(w + 2 * m, h + 2 * m + 60, 7, edge=m)
    x, y = m, m + 60
    for at in (x + 90, x + w - 90):
        cord(p, at, 4, y + 20, 6)
    p.path(rrect(x, y + 14, w, h, 12), '#120810', op=0.45)
    p.path(cut(x, y + 9, w, h, 12, p.r), '#5E3420')
    p.path(cut(x, y, w, h, 12, p.r), p.lin(((0, '#F3D9A8'), (0.5, '#E3BC82'), (1, '#C9985C')), 0, y, 0, y + h))
    p.clip(rrect(x, y, w, h, 12))
    p.grain(x, y, w, h, '#8A5531', 0.4, 17)
    p.close()
    p.path(rrect(x + 2, y + 2, w - 4, h - 4, 11), 'none', '#4A2C1C', 4)
    p.path(notched(x + 14, y + 14, w - 28, h - 28, 18), 'none', '#8A5531', 3, 0.8)
    return p


PIECES = (
    {f'goods-row-{dye}': lambda dye=dye: goods_row(dye) for dye in CLOTHS}
    | {f'strip-{dye}': lambda dye=dye: strip(dye) for dye in CLOTHS}
    | {
        'goods-row-off': goods_row,
        'price-tag': price_tag,
        'price-tag-pressed': lambda: price_tag('pressed'),
        'price-tag-disabled': lambda: price_tag('disabled'),
        'strip-open': strip,
        'sign-board': board,
    }
)
