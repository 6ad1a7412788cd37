"""The white card, one stroke fuller in each chapter. It lies wherever somebody notices, and what is about there lies beside it."""
from festival import strip
from near import DUSK, EDGE, WOOD, X, Y, shadow, table
from scene import *

# On a card of 330 × 540, one more in each chapter, until they are somebody who turns her back.
STROKES = (
    ([(72, 436), (164, 428), (262, 434)], [17, 11, 15]),
    ([(92, 232), (166, 222), (246, 228)], [15, 10, 13]),
    ([(168, 332), (206, 328), (238, 332)], [13, 9, 12]),
    ([(166, 226), (168, 330), (165, 430)], [14, 10, 13]),
    ([(112, 334), (110, 384), (112, 432)], [12, 9, 12]),
    ([(166, 222), (150, 176), (172, 130), (206, 104)], [12, 12, 10, 4]),
    ([(118, 438), (106, 476), (78, 512)], [13, 11, 5]),
)
# Each part of her with how dark its wash is.
BACK = (
    ('M92 404C96 360 128 340 165 340C202 340 234 360 238 404L252 520H78Z', 0.3),
    ('M92 404C74 430 62 462 64 496L104 504L112 412ZM238 404C256 430 268 462 266 496L226 504L218 412Z', 0.4),
    ('M165 412C128 378 92 392 98 418C102 442 140 440 165 420C190 440 228 442 232 418C238 392 202 378 165 412Z', 0.1),
    ('M152 424L136 480L160 474L165 432L170 474L194 480L178 424Z', 0.1),
    ('M85 166a27 27 0 1 1 54 0a27 27 0 1 1 -54 0Z', 0.6),
    ('M88 262C82 190 122 152 166 152C212 152 248 190 242 262C242 296 236 322 226 336Q196 350 165 349Q132 350 104 336C94 322 88 296 88 262Z', 0.5),
    ('M90 236Q165 206 242 232', 0),
    ('M214 176L222 142L240 164L262 156L262 190C264 214 252 236 240 240C224 234 212 206 214 176Z', 0),
)


def white_card(strokes):
    tones, beside = PLACES[strokes]
    p = table(301, tones)
    beside(p)
    p.open(f'transform="translate({X} {Y - 20}) rotate(-5) scale(1.75) translate(-165 -270)"')
    p.shadow(0, 0, 330, 540, 18, 18, 12)
    p.path(rrect(0, 0, 330, 540, 18), '#2C1B1F')
    p.washi(7, 7, 316, 526, 12)
    if strokes > len(STROKES):
        for shape, wash in BACK:
            p.path(shape, mix('#FCF7EB', '#4A5878', wash) if shape.endswith('Z') else 'none', INK, 6)
        p.path('M112 214C118 250 114 300 118 330M142 196C144 240 140 300 144 338M188 196C188 240 192 300 188 338M216 250C212 270 216 300 212 330',
            'none', INK, 3, 0.6)
        p.path('M222 190Q230 184 236 194M244 192Q252 184 258 190', 'none', INK, 4)
    else:
        for at, widths in STROKES[:strokes]:
            p.path(brush(at, widths, ends='rr', wob=0.12, rng=p.r), INK, op=0.86)
    p.close()
    return p


def step(p):
    """On the stair: the shadows of leaves, and the other 48."""
    p.path(''.join(blade((p.r.uniform(LEFT, RIGHT), p.r.uniform(0, 1500)), p.r.uniform(20, 80), p.r.uniform(120, 220), 80)
        for _ in range(46)), '#1E2E2A', op=0.2)
    for turn in (-31, -17, 10, 24):
        p.open(f'transform="translate({X} {Y + 290}) rotate({turn}) translate(0 -350)"')
        p.shadow(-240, -390, 480, 780, 26, 18, 12)
        p.path(rrect(-240, -390, 480, 780, 26), '#2C1B1F')
        p.path(rrect(-222, -372, 444, 744, 14), p.lin(((0, '#C23A40'), (1, '#8F2328')), 0, -372, 0, 372), GOLD, 4)
        p.path(rrect(-196, -346, 392, 692, 10), 'none', GOLD, 4)
        p.close()


def cup(p, x, y, tea='#9AAA4E'):
    """Seen from above."""
    shadow(p, circle(x, y, 150), 8, 26)
    p.disc(x, y, 150, p.lin(((0, '#5E8A9E'), (1, '#2E4A66')), x - 150, y - 150, x + 150, y + 150), EDGE, 7)
    p.disc(x, y, 118, tea, EDGE, 5)
    p.path(brush([(x - 84, y - 14), (x - 60, y - 64), (x - 10, y - 86)], [3, 13, 3], ends='rr'), '#FFFFFF', op=0.6)


def tea(p):
    """Where the cup stood before there is a ring."""
    for r, w in ((128, 15), (116, 4)):
        p.path(blot(p, 150, 1040, r, 1), 'none', '#4A2A1E', w, 0.4)
    cup(p, 940, 1130)


def window(p):
    """Moonlight through a paper door."""
    p.path(''.join(poly(*((x + a * 210 - (y + b * 250) * 0.3, y + b * 250) for a, b in ((0, 0), (1, 0), (1, 1), (0, 1)))) for x in range(120, 1500, 240)
        for y in range(-220, 1400, 280)), p.lin(((0, ('#C9D6FF', 0.3)), (0.6, ('#C9D6FF', 0.2)), (1, ('#C9D6FF', 0))), 0, 0, 0, 1420))


def meadow(p):
    """Under the bamboo with the wishes."""
    p.path(''.join(blade((x, y), 40 + i * 34, 260, 46) for x, y in ((120, 160), (900, 120), (60, 900), (960, 820)) for i in range(4)), '#0C2430', op=0.4)
    p.open('transform="translate(976 900) rotate(12) scale(1.8)"')
    strip(p, '眠', '#F3C6D0')
    p.close()


def moon(p):
    """It looks out of the tea."""
    window(p)
    cup(p, 930, 1130, '#26305A')
    p.disc(950, 1140, 54, '#FFF3CC')


def arbour(p):
    petals(p, 70, 60, 1380, 60, ('#B9A2E0', '#8E74C6', '#E0D3F4'))


def supper(p):
    """What is left of the omelette."""
    window(p)
    shadow(p, circle(170, 1120, 210), 8, 26)
    p.disc(170, 1120, 210, '#E6EEF0', EDGE, 7)
    p.disc(170, 1120, 168, 'none', '#5E7CA8', 6)
    for x, y in ((110, 1070), (190, 1130)):
        p.path(rrect(x - 70, y - 44, 140, 88, 26), p.lin(((0, '#FFE48A'), (1, '#E9A83C')), 0, y - 44, 0, y + 44), EDGE, 6)
        p.path(f'M{x - 30} {y + 14}q-10 -34 26 -32q30 4 22 28', 'none', '#C9822E', 6)


def lamp(p):
    """The last evening of February."""
    glow(p, X, Y, 900, '#FFC46A', 0.7)
    petals(p, 24, 60, 1380, 64, ('#E2707E', '#FBD9DC'))


# Where it is seen, by the number of strokes: the colours of the table, and what lies there.
PLACES = {0: (('#B9BEA0', '#5E6E5E'), step), 1: (WOOD, tea), 2: (DUSK, window), 3: (('#3E7E7A', '#163242'), meadow), 5: (DUSK, moon),
    6: (('#C99E72', '#6A4650'), arbour), 7: (('#4E6496', '#1E2648'), supper), 8: (WOOD, lamp)}
