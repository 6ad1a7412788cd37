"""The two halves of the versus screen, and what stamps are made of."""
from effects import wheel
from labels import write
from lettering import call, cheer
from pic import *
from plants import cherry
from sea import breakers
from table import plate


def half(own):
    """A half of the screen with a slanting edge: below the own side with the sun, above the other's with the moon."""
    p = Pic(1080, 1120, 61, 1)
    edge = [(0, 240), (1080, 0)] if own else [(1080, 800), (0, 1040)]
    d = 'M0 240L1080 0V1120H0Z' if own else 'M0 0H1080V800L0 1040Z'
    sky = ((0, '#E58A45'), (0.4, RED), (1, '#6F1420')) if own else ((0, '#0B1230'), (0.6, '#22395B'), (1, '#5C7FA3'))
    p.clip(d)
    p.path(d, p.lin(sky, 0, 0, 0, 1120 if own else 1040))
    p.grain(0, 0, 1080, 1120, '#4A0E18' if own else '#070A1A', 0.25, 24)
    c = (330, 640) if own else (760, 420)
    wheel(p, c, '#F8CF72' if own else '#8FA6CC', 0.3 if own else 0.16)
    p.disc(*c, 300, p.lin(((0, '#FBE6AE'), (1, '#F0A23C')) if own else ((0, '#FFFEF6'), (1, '#EFD69C')), 0, c[1] - 300, 0, c[1] + 300))
    if own:
        breakers(p, 930, (('#3D6B93', WASHI), ('#22395B', '#B9CBDC')))
    p.mist(
        [(640, 1140, 560, 40), (760, 1140, 600, 34)] if own else [(-60, 430, 300, 40), (-60, 330, 340, 34), (700, 1140, 610, 38)],
        PALE if own else '#8FA6CC',
        0.85,
    )
    p.close()
    (x0, y0), (x1, y1) = edge
    s = 1 if own else -1
    for o, w, col in ((7, 16, '#2C1B1F'), (17, 7, GOLD), (27, 2.4, PALE)):
        p.path(f'M{x0} {y0 + s * o}L{x1} {y1 + s * o}', 'none', col, w)
    return p


def sign():
    p = Pic(360, 360, 5, 1.5)
    call(p, '対', 180, 176, 290, None, '#FFFDF6', ((24, GOLD), (17, '#8F2328')))
    return p


WORDS = ('よろしく', 'やったあ', 'まいった', 'ありがとう', 'うーん…')
TONES = ('#24614A', '#C8402B', '#2C4A7A', '#B5406A', '#5F4C8A')


def word(i):
    def draw():
        p = Pic(320, 110, i + 3, 2)
        cheer(p, WORDS[i], 160, 52, 72, TONES[i], ((11, '#2C1B1F'), (8, '#FFFDF6')), 286)
        return p

    return draw


def confetti(p):
    wheel(p, (160, 190), '#FCEBB0', 1, 24)
    for i in range(20):
        x, y = pol((160, 160), (112, 142)[i % 2], i * 12 - 204)
        p.path(smooth([(*pol((x, y), 12, a + i * 50), 'c') for a in (0, 60, 180, 240)]), (RED, '#3F7A62', '#3D6EA8')[i % 3])


def blossoms(p):
    with p.grown(4) as k:
        for x, y, size in ((24, 112, 1.5), (82, 38, 1.3), (238, 38, 1.3), (296, 112, 1.5), (16, 200, 1.2), (304, 200, 1.2), (160, 10, 1.1)):
            bigger(k, (x, y), size, cherry.cherry, 24, None, cherry.PALE)


def nods(p):
    """What the air does round a head that bows."""
    for s in (-1, 1):
        for r, width in ((116, 12), (142, 10)):
            p.path(brush([pol((160, 170), r, -90 + s * a) for a in (34, 54, 74)], [2, width, 2], ends='pp'), '#7FAE74')


def gloom(p):
    for x in range(14, 320, 17):
        p.path(brush([(x, -4), (x, 60), (x, p.r.uniform(110, 200))], [7, 6, 1], ends='cp'), '#7F9FCB')


def questions(p):
    for x, y, size in ((36, 130, 84), (284, 130, 84), (84, 62, 60), (238, 62, 60)):
        write(p, 'serif', '？', x, y, size, '#A98FD0')


# The disc behind the girl, a colour for each word and what hangs in the air.
GROUNDS = (('#DDEBD0', nods), ('#F9D975', confetti), ('#B9CFEB', gloom), ('#F7BFCD', blossoms), ('#DCCFF0', questions))


def air(i):
    def draw():
        colour, fill = GROUNDS[i]
        p = Pic(320, 320, i + 3, 1.5)
        p.path('M0 0H320V320H0Z', colour)
        fill(p)
        return p

    return draw


def bubble(own):
    """Round balloon in which a stamp pops up; the tail points to the seat's plate."""
    p = Pic(400, 430, 8, 1.5, 10)
    c = (200, 196 if own else 234)
    r = 176
    tail = (
        [(110, 340, 'c'), (96, 396), (70, 424, 'c'), (140, 400), (190, 356, 'c')]
        if own
        else [(290, 90, 'c'), (304, 34), (330, 6, 'c'), (260, 30), (210, 74, 'c')]
    )
    body = smooth([pol(c, r * (1.0 + 0.012 * math.sin(i * 2.1)), i * 15) for i in range(24)])
    for d in (body, smooth(tail)):
        p.path(d, '#0B0710', '#0B0710', 10, 0.34, ' transform="translate(0 8)"')
    for d in (smooth(tail), body):
        p.path(d, '#3B2A30', '#3B2A30', 8)
    fill = p.lin(((0, '#FFFDF6'), (1, '#F1E6CF')), 0, c[1] - r, 0, c[1] + r)
    for d in (smooth(tail), body):
        p.path(d, fill)
    p.disc(*c, r - 12, 'none', '#C9A873', 2.4, 0.85)
    return p


def families():
    out = {
        'Game/vs_own': lambda: half(True),
        'Game/vs_other': lambda: half(False),
        'Game/vs_sign': sign,
        'Game/vs_name_own': lambda: plate(0, True, 660, 150),
        'Game/vs_name_other': lambda: plate(1, True, 660, 150),
        'Stamp/frame_own': lambda: bubble(True),
        'Stamp/frame_other': lambda: bubble(False),
    }
    for i in range(len(WORDS)):
        out |= {f'Stamp/word_{i + 1}': word(i), f'Stamp/ground_{i + 1}': air(i)}
    return out
