"""Goals on their rack, presents with their luggage tags, and the cloths these are tied in."""
from controls import flower
from pic import *


def goal(state='open', w=984, h=166):
    """Wooden tablet that hangs between two cords. ready: gilded, done: bare."""
    m = 10
    p = Pic(w + 2 * m, h + 2 * m + 8, 7, edge=m, keep=(60, *halves(h + 2 * m + 8)))
    x = y = m
    c = 26
    d = f'M{x + c} {y}H{x + w - c}L{x + w} {y + c}V{y + h - 12}Q{x + w} {y + h} {x + w - 12} {y + h}H{x + 12}Q{x} {y + h} {x} {y + h - 12}V{y + c}Z'
    face, lip, edge, grain = {
        'open': (((0, '#F6DFB2'), (0.5, '#EAC68C'), (1, '#D5A465')), '#7A4E2C', '#4A2C1C', '#9A6A3A'),
        'ready': (((0, '#FFF3C4'), (0.4, '#F7D682'), (1, '#E0A52C')), '#8A5A18', '#5A3410', '#9A6A3A'),
        'done': (((0, '#D9CCB4'), (1, '#C4B598')), '#8A7D6A', '#85775F', '#8A7D6A'),
    }[state]
    p.path(d, '#120810', op=0.4, more=' transform="translate(0 13)"')
    p.path(d, lip, more=' transform="translate(0 8)"')
    p.path(d, p.lin(face, 0, y, 0, y + h))
    p.clip(d)
    p.grain(x, y, w, h, grain, 0.34, 16)
    if state == 'ready':
        p.path(f'M{x + 380} {y}h90l-70 {h}h-90ZM{x + 500} {y}h30l-70 {h}h-30Z', '#FFFDF2', op=0.35)
    p.close()
    p.path(d, 'none', edge, 3.6)
    p.path(f'M{x + c + 4} {y + 6}H{x + w - c - 4}', 'none', '#FFFDF2', 3, 0.7)
    return p


def well(w=134, h=134):
    """Paper on which a reward lies."""
    p = Pic(w, h + 4, 3, keep=(30, 30, 34))
    p.path(rrect(1, 4, w - 2, h - 2, 16), '#6E4426', op=0.5)
    p.path(rrect(1, 1, w - 2, h - 2, 16), p.lin(((0, '#FFFDF6'), (1, '#F1E5CB')), 0, 0, 0, h), '#4A2C1C', 3)
    p.path(rrect(7, 7, w - 14, h - 14, 11), 'none', '#C9A873', 1.6, 0.8)
    return p


def take_seal(pressed=False, size=124):
    """Seal that takes a reward."""
    m = 12
    p = Pic(size + 2 * m, size + 2 * m + 7, 3, edge=m)
    c, r = m + size / 2, size / 2
    y = c + 6 * pressed
    p.disc(c, c + 11, r, '#1C0A10', op=0.45)
    p.disc(c, c + 7, r, '#10192E')
    p.disc(c, y, r, p.lin(((0, '#34527B'), (1, '#1B2E4C')), 0, c - r, 0, c + r), '#10192E', 3.4)
    p.disc(c, y, r - 8, 'none', GOLD, 3)
    p.disc(c, y, r - 14, 'none', PALE, 1.4, 0.7)
    return p


def parcel_tag(taken=False, w=972, h=170):
    """Luggage tag of a present; its string runs out at the left."""
    m = 10
    p = Pic(w + 2 * m + 60, h + 2 * m + 5, 9, edge=m, keep=(130, *halves(h + 2 * m + 5)))
    x, y, c = m + 60, m, 44
    d = f'M{x + c} {y}H{x + w - 12}Q{x + w} {y} {x + w} {y + 12}V{y + h - 12}Q{x + w} {y + h} {x + w - 12} {y + h}H{x + c}L{x} {y + h - c}V{y + c}Z'
    paper, red, ring = (('#E3D8C3', '#D8CBB1'), '#B5A78F', '#85775F') if taken else (('#FFFDF6', '#F1E5CB'), '#D4502F', '#5A1A1E')
    p.path(d, '#120810', op=0.34, more=' transform="translate(0 10)"')
    p.path(d, '#B99F72', more=' transform="translate(0 5)"')
    p.path(d, p.lin(((0, paper[0]), (1, paper[1])), 0, y, 0, y + h))
    p.clip(d)
    p.fibres(x + 60, y + 8, w - 80, h - 30)
    p.path(f'M{x} {y + h - 14}h{w}v14h-{w}Z', red)
    p.close()
    p.path(d, 'none', '#C9A873', 2.4)
    p.path(f'M{x + 30} {y + h / 2}C{x - 10} {y + h / 2 - 40} {x - 30} {y + h / 2 + 20} {x - 60} {y + h / 2 - 10}', 'none', '#8A5531', 7)
    p.disc(x + 34, y + h / 2, 20, red, ring, 3)
    p.disc(x + 34, y + h / 2, 9, '#3A1A1C')
    return p


WRAPS = {
    'plum': ('#8873AE', '#6B5791', '#B9A9D6'),
    'red': ('#D2452C', '#9E2B34', '#F08A62'),
    'green': ('#3E7A5F', '#24493B', '#7FB093'),
    'blue': ('#3A5F94', '#22395B', '#7C9FC2'),
    'gold': ('#E0A52C', '#A8701C', '#F7DC92'),
}


def bundle(p, x, y, w, dye, turn=0):
    """Present tied in a cloth; x, y is the middle of its foot."""
    tone, shade, light = WRAPS[dye]
    line = 4.4 * (100 / w) ** 0.5
    p.open(f'transform="translate({n(x)} {n(y)}) rotate({turn}) scale({w / 100:g})"')
    body = smooth([(-44, -58, 'c'), (0, -68), (44, -58, 'c'), (50, -14), (38, 0, 'c'), (-38, 0, 'c'), (-50, -14)])
    p.path(body, tone, INK, line)
    p.clip(body)
    p.path(smooth([(-52, -20), (0, -10), (52, -20), (52, 6, 'c'), (-52, 6, 'c')]), shade)
    for u, v in ((-28, -42), (28, -42), (0, -30), (-30, -14), (30, -14)):
        flower(p, u, v, 6.4, light, WASHI)
    p.close()
    for s in (-1, 1):
        p.path(smooth([(0, -62, 'c'), (s * 18, -92), (s * 46, -100), (s * 42, -74), (s * 18, -58)]), light, INK, line)
        p.path(f'M{s * 8} -66Q{s * 22} -80 {s * 34} -86', 'none', shade, 2.4)
    p.path(smooth([(-14, -68), (0, -76), (14, -68), (12, -52), (0, -48), (-12, -52)]), tone, INK, line)
    p.close()


def parcel(dye):
    p = Pic(240, 240, 3)
    bundle(p, 120, 228, 210, dye)
    return p


PIECES = {f'parcel-{dye}': lambda dye=dye: parcel(dye) for dye in WRAPS} | {
    'goal': goal,
    'goal-ready': lambda: goal('ready'),
    'goal-done': lambda: goal('done'),
    'reward-well': well,
    'seal-take': take_seal,
    'seal-take-pressed': lambda: take_seal(True),
    'parcel-tag': parcel_tag,
    'parcel-tag-taken': lambda: parcel_tag(True),
}
