"""The soft shadow under a card, cut in nine so that it fits any size."""
import math

from geometry import f

WIDTH, HEIGHT = 330, 540
EDGE = 24     # free edge round the card
DROP = 6      # the light comes from above
CORNER = 36   # straight sides begin here, counted from the shadow's own edge
BLUR = 8.5
COLOUR, STRENGTH = '#07100C', .62


def fade():
    """stops from well inside the shadow to the rim of the picture, as a blurred edge falls off"""
    reach = EDGE - DROP
    out = ''
    for k in range(13):
        u = k / 12
        d = -CORNER + (CORNER + reach) * u
        alpha = STRENGTH * (.5 - .5 * math.erf(d / BLUR / math.sqrt(2)))
        if k == 12:
            alpha = 0
        out += '<stop offset="%.3f" stop-color="%s" stop-opacity="%.3f"/>' % (u, COLOUR, alpha)
    return out


def svg():
    reach = CORNER + EDGE - DROP
    left, right = EDGE + CORNER, EDGE + WIDTH - CORNER
    top, bottom = EDGE + DROP + CORNER, EDGE + DROP + HEIGHT - CORNER
    w, h = WIDTH + 2 * EDGE, HEIGHT + 2 * EDGE
    defs, parts = [], ['<path d="M%d %dH%dV%dH%dZ" fill="%s" fill-opacity="%s"/>' % (left, top, right, bottom, left, COLOUR, STRENGTH)]

    def part(x0, y0, x1, y1, kind, where):
        name = 's%d' % len(defs)
        defs.append('<%sGradient id="%s" gradientUnits="userSpaceOnUse" %s>%s</%sGradient>' % (kind, name, where, fade(), kind))
        parts.append('<path d="M%d %dH%dV%dH%dZ" fill="url(#%s)"/>' % (x0, y0, x1, y1, x0, name))

    for x, x1 in ((left, left - reach), (right, right + reach)):
        part(min(x, x1), top, max(x, x1), bottom, 'linear', 'x1="%d" y1="0" x2="%d" y2="0"' % (x, x1))
    for y, y1 in ((top, top - reach), (bottom, bottom + reach)):
        part(left, min(y, y1), right, max(y, y1), 'linear', 'x1="0" y1="%d" x2="0" y2="%d"' % (y, y1))
    for x, x1 in ((left, left - reach), (right, right + reach)):
        for y, y1 in ((top, top - reach), (bottom, bottom + reach)):
            part(min(x, x1), min(y, y1), max(x, x1), max(y, y1), 'radial', 'cx="%d" cy="%d" r="%d"' % (x, y, reach))
    slices = ' '.join(f(v) for v in (left, top, w - right, h - bottom))
    root = '<svg xmlns="http://www.w3.org/2000/svg" width="%d" height="%d" viewBox="0 0 %d %d" data-scale="1" data-edge="%d" data-slice="%s">'
    return '\n'.join([root % (w, h, w, h, EDGE, slices), '<defs>%s</defs>' % ''.join(defs), *parts, '</svg>', ''])


def save(folder):
    (folder / 'card_shadow.svg').write_text(svg())
