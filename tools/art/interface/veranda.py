"""A stage: the veranda above a moonlit pond."""
from pic import *
from plants.pampas import plume, susuki

NIGHT_GRASS = ('#16283C', '#20384C', '#2B4A5A')


def veranda():
    """Night on the veranda: moon and pond in front, bamboo at the side, cool boards below."""
    p = Pic(1080, 1920, 41, 1)
    p.path('M0 0H1080V900H0Z', p.lin(((0, '#0B1230'), (0.35, '#16265A'), (0.7, '#3A5590'), (1, '#7E96BE')), 0, 60, 0, 800))
    M = (650, 392)
    r = 158
    with p.middle():
        p.disc(*M, r + 220, p.rad(((0, ('#FFF3CF', 0.6)), (0.42, ('#DCE4F0', 0.32)), (1, ('#DCE4F0', 0))), *M, r + 220))
    stars = ''
    for _ in range(60):
        x, y = p.r.uniform(60, 1020), p.r.uniform(150, 560)
        if math.hypot(x - M[0], y - M[1]) > r + 70:
            stars += circle(x, y, p.r.uniform(1.2, 3))
    p.path(stars, '#EAF0FA', op=0.85)
    with p.middle():
        p.disc(*M, r, p.lin(((0, '#FFFEF6'), (0.6, '#FBF1D4'), (1, '#F0D9A4')), 0, M[1] - r, 0, M[1] + r))
    with p.further(1500, 200):
        p.mist([(560, 1140, 470, 24), (690, 1140, 494, 21), (-60, 400, 250, 24), (-60, 320, 274, 21)], '#8FA6CC', 0.75)
    # far hills and their mirror in the pond
    p.path(
        smooth([(-20, 640, 'c'), (150, 560), (330, 610), (520, 540), (720, 610), (930, 560), (1100, 610, 'c'), (1100, 900, 'c'), (-20, 900, 'c')]),
        '#33507E',
    )
    p.path(smooth([(-20, 700, 'c'), (240, 650), (470, 690), (700, 640), (900, 690), (1100, 650, 'c'), (1100, 900, 'c'), (-20, 900, 'c')]), '#223B63')
    p.path('M0 742H1080V1080H0Z', p.lin(((0, '#5D7BA8'), (0.35, '#2E4C7C'), (1, '#15274C')), 0, 742, 0, 1080))
    glint = ''
    for i in range(15):
        y = 756 + i * 20
        w = (150, 96, 132, 70, 116)[i % 5] * (1 - 0.03 * i) * p.r.uniform(0.85, 1.1)
        glint += brush([(M[0] - w, y), (M[0] + p.r.uniform(-20, 20), y + 2), (M[0] + w, y)], [1, 7 + i * 0.4, 1], ends='pp')
    with p.middle():
        p.path(glint, '#FBF1D4', op=0.82)
    ripples = ''
    for _ in range(34):
        x, y = p.r.uniform(-20, 1080), p.r.uniform(760, 1060)
        w = p.r.uniform(30, 110)
        ripples += brush([(x, y), (x + w / 2, y - 3), (x + w, y)], [0.6, 3, 0.6], ends='pp')
    p.path(ripples, '#9DB4D6', op=0.45)
    p.path(
        smooth([(-40, 880, 'c'), (40, 846), (170, 836), (300, 850), (372, 892), (430, 960), (520, 1100, 'c'), (-40, 1100, 'c')]),
        '#182C44',
        '#0E1C30',
        3,
    )
    p.path(smooth([(20, 862, 'c'), (160, 842), (290, 858), (350, 894, 'c'), (250, 874), (130, 862)]), '#3B5672')
    stone_lantern(p, 236, 812)
    with p.further(1300, 0), p.grown(8) as c:
        for i in range(8):
            susuki(c, (60 + i * 50, 1010 + (i % 2) * 14), 96, NIGHT_GRASS[i % 3], n=8, spread=90, w=9, droop=70)
        for x, h, b in ((60, 420, 60), (150, 340, 90), (20, 330, 20)):
            plume(
                c,
                [(x, 1060), (x + b * 0.1, 1060 - h * 0.4), (x + b * 0.5, 1060 - h * 0.75), (x + b, 1060 - h)],
                L=120,
                side=1,
                w=8,
                sw=5,
                n=13,
                cols=('#7F8FB0', '#B9C6DC', '#EAEFF6'),
                sc='#2B3E58',
            )
        for i in range(9):
            susuki(c, (i * 130, 1090), 120, NIGHT_GRASS[(i + 1) % 3], n=9, spread=90, w=11, droop=70)
    bamboo(p)
    boards(p)
    with p.middle():
        dango(p, 850, 1236)
    # the house: posts, beam, rolled blind
    for x in (-1062, -14, 1034, 2082):
        post(p, x)
    blind(p)
    p.path('M0 0H1080V1920H0Z', p.lin(((0, ('#070A1A', 0.5)), (0.16, ('#070A1A', 0)), (0.72, ('#070A1A', 0)), (1, ('#070A1A', 0.45))), 0, 0, 0, 1920))
    return p


def stone_lantern(p, x, y):
    """A lit lantern on the bank."""
    p.disc(x, y - 96, 190, p.rad(((0, ('#FFD98C', 0.55)), (1, ('#FFD98C', 0))), x, y - 96, 190))
    stone, dark, lit = '#52627E', '#2C3A54', '#8496B2'
    q = lambda *c: smooth([(x + a[0], y + a[1], *a[2:]) for a in c])
    p.path(q((-22, 0, 'c'), (-17, -50), (17, -50), (22, 0, 'c'), (26, 46, 'c'), (-26, 46, 'c')), stone, dark, 3)
    p.path(q((-54, -50, 'c'), (54, -50, 'c'), (46, -68, 'c'), (-46, -68, 'c')), stone, dark, 3)
    p.path(f'M{x - 36} {y - 68}h72v-54h-72Z', stone, dark, 3)
    p.path(f'M{x - 20} {y - 76}h40v-38h-40Z', '#FFE7A8', '#8A5A18', 3)
    p.path(q((-82, -112, 'c'), (-40, -134), (-14, -160), (14, -160), (40, -134), (82, -112, 'c'), (64, -118), (-64, -118)), stone, dark, 3)
    p.path(brush([(x - 60, y - 122), (x - 32, y - 140), (x - 12, y - 154)], [1, 6, 2], ends='pp'), lit)
    p.path(q((-10, -160, 'c'), (-13, -176), (0, -194), (13, -176), (10, -160, 'c')), stone, dark, 3)


def bamboo(p):
    """Stems at the right, half in the dark."""
    with p.grown(15) as c:
        for x, w, top, col, lit in ((1010, 30, 60, '#1F4650', '#4F8486'), (930, 24, 130, '#183A48', '#3D6E76'), (1064, 34, 20, '#255560', '#5F9894')):
            y = 1100
            k = 0
            while y > top:
                h = 118 - k * 3
                c.path(
                    smooth(
                        [
                            (x - w / 2, y, 'c'),
                            (x - w * 0.45, y - h * 0.5),
                            (x - w / 2, y - h + 5, 'c'),
                            (x + w / 2, y - h + 5, 'c'),
                            (x + w * 0.45, y - h * 0.5),
                            (x + w / 2, y, 'c'),
                        ]
                    ),
                    col,
                    '#0C1F2C',
                    2,
                )
                c.path(brush([(x - w * 0.24, y - 8), (x - w * 0.22, y - h + 14)], [w * 0.14, w * 0.14], ends='rr'), lit)
                y -= h
                k += 1
        for x, y, deg, n_ in ((930, 330, 160, 6), (1000, 250, 190, 7), (1010, 520, 170, 6), (930, 640, 150, 5), (1060, 420, 185, 6)):
            for i in range(n_):
                c.path(
                    blade((x - i * 14, y + i * 9), deg + (-1) ** i * 26 - 20, 84 - i * 5, 17, 6),
                    ['#2E666A', '#1D4854', '#5B958C'][i % 3],
                    '#0C1F2C',
                    1.6,
                )


def boards(p):
    """The veranda's floor in moonlight."""
    p.path('M0 1080H1080V1920H0Z', p.lin(((0, '#6F7C9C'), (0.18, '#4C5474'), (0.6, '#33334F'), (1, '#1C1A30')), 0, 1080, 0, 1920))
    for i in range(-22, 23):
        p.path(f'M{n(540 + i * 104)} 1080L{n(540 + i * 214)} 1920', 'none', '#161428', 5, 0.6)
    for i in range(-22, 23):
        p.path(f'M{n(544 + i * 104)} 1080L{n(546 + i * 214)} 1920', 'none', '#A3B0CC', 1.5, 0.25)
    p.path('M380 1080H930L1100 1920H60Z', p.lin(((0, ('#E8EEF8', 0.34)), (0.7, ('#E8EEF8', 0.06)), (1, ('#E8EEF8', 0))), 0, 1080, 0, 1780))
    p.path('M0 1070h1080v16h-1080Z', '#1C2038')
    p.path('M0 1086h1080v4h-1080Z', '#A9B8D6', op=0.7)


def dango(p, x, y):
    """Rice dumplings for the moon on their stand."""
    dark = '#3B3046'
    p.open(f'transform="translate({x + 14} {y + 166}) scale(1 .16)"')
    p.disc(0, 0, 132, '#0E0C1C', op=0.5)
    p.close()
    p.path(f'M{x - 74} {y + 40}h148l10 126h-168Z', p.lin(((0, '#B79C78'), (1, '#7A6470')), 0, y + 40, 0, y + 166), dark, 4)
    p.disc(x, y + 104, 25, '#3B3046', dark, 3)
    p.path(f'M{x - 124} {y + 10}h248l-14 34h-220Z', p.lin(((0, '#E2CDA6'), (1, '#A98E78')), 0, y + 10, 0, y + 44), dark, 4)
    for row, (count, up) in enumerate(((4, 0), (3, 40), (2, 80), (1, 118))):
        for i in range(count):
            cx = x + (i - (count - 1) / 2) * 49
            cy = y - 14 - up
            p.disc(cx, cy, 26, p.lin(((0, '#FFFEF8'), (0.6, '#F0E8E0'), (1, '#A9AEC8')), cx - 10, cy - 26, cx + 12, cy + 28), dark, 3.4)


def post(p, x):
    p.path(f'M{x} 0h60v1096h-60Z', p.lin(((0, '#2A2234'), (0.4, '#4A3A4A'), (1, '#1C1626')), x, 0, x + 60, 0))
    p.path(f'M{x} 0v1096M{x + 60} 0v1096', 'none', '#120E1C', 4)


def blind(p):
    """Rolled reed blind below the beam."""
    p.path('M0 0H1080V96H0Z', p.lin(((0, '#191322'), (1, '#33283A')), 0, 0, 0, 96))
    p.path('M0 96h1080v6h-1080Z', '#0E0A16')
    p.path(rrect(46, 100, 988, 66, 30), '#0B0914', op=0.5)
    p.path(rrect(46, 94, 988, 62, 30), p.lin(((0, '#9A8A6A'), (0.45, '#C9B78A'), (1, '#5E5250')), 0, 94, 0, 156), '#241C2A', 4)
    p.path(''.join(f'M70 {y}H1010' for y in range(104, 150, 7)), 'none', '#5A4C44', 1.6, 0.6)
    for x in (220, 540, 860):
        p.path(f'M{x - 12} 90h24v70h-24Z', '#22395B', '#101830', 2)
        p.path(f'M{x} 160v34', 'none', '#9E2B34', 5)
        p.path(smooth([(x - 8, 192, 'c'), (x + 8, 192, 'c'), (x + 13, 236, 'c'), (x - 13, 236, 'c')]), '#C8402B', '#5A1620', 2.4)
