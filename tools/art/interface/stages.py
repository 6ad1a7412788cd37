"""The pictures behind the table and the home screen."""
from landscape import *
from plants import maple, plum
from plants.pampas import plume, susuki
from plants.pine import pine_pad
from plants.trunk import trunk


def evening():
    """Tatami room at dusk, seen from the player's cushion. Calm in the middle, warm at both lamps."""
    p = Pic(1080, 1920, 21, 1)
    p.path('M0 0H1080V780H0Z', p.lin(((0, '#1B1626'), (0.45, '#33253A'), (1, '#4B3240')), 0, 0, 0, 780))
    for x, paint in ((-1730, None), (-770, old_pine), (1150, plum_in_flower), (2110, None)):
        doors(p, x, paint)
    # shoji on both sides, lit from within
    for x in (-1030, -70, 890, 1850):
        p.path(f'M{x} 120h260v640h-260Z', p.lin(((0, '#8A5A3C'), (0.55, '#D99A4C'), (1, '#F0C070')), 0, 120, 0, 760))
        for i in range(5):
            p.path(f'M{x + i * 65} 120v640', 'none', '#3A2226', 7)
        for i in range(7):
            p.path(f'M{x} {120 + i * 106}h260', 'none', '#3A2226', 7)
        p.path(f'M{x - 4} 116h268v648h-268Z', 'none', '#241820', 16)
    # round window
    with p.middle():
        C = (540, 446)
        R = 286
        p.disc(*C, R + 26, '#241820')
        p.disc(*C, R + 18, '#6B4432')
        p.disc(*C, R + 8, '#3A2226')
        p.clip(circle(*C, R))
        p.path('M200 100H900V760H200Z', p.lin(((0, '#1B2547'), (0.35, '#4B4F86'), (0.62, '#A77BA0'), (0.82, '#EDA98A'), (1, '#F6CF92')), 0, 130, 0, 730))
        p.disc(640, 330, 74, '#FBF1DA')
        p.disc(640, 330, 74, p.lin(((0, ('#FFFFFF', 0)), (1, ('#F3C98A', 0.55))), 0, 256, 0, 404))
        p.mist([(420, 720, 356, 17), (520, 900, 373, 15), (200, 420, 470, 17), (200, 350, 487, 14)], '#E9BFB4', 0.75)
        p.path(smooth([(180, 640, 'c'), (300, 570), (420, 610), (560, 540), (700, 600), (900, 560, 'c'), (900, 800, 'c'), (180, 800, 'c')]), '#6C5482')
        p.path(smooth([(180, 700, 'c'), (330, 650), (520, 690), (700, 630), (900, 670, 'c'), (900, 800, 'c'), (180, 800, 'c')]), '#3B3258')
        with p.grown(4) as c:
            plum.branch(c, [(160, 90), (300, 190), (430, 230), (560, 330)], [40, 26, 14, 4])
            plum.branch(c, [(300, 190), (330, 330), (310, 440)], [18, 10, 3])
            leaves = (
                ((250, 180), 62, 100),
                ((330, 250), 66, 120),
                ((400, 190), 60, 60),
                ((430, 290), 64, 100),
                ((300, 330), 58, 95),
                ((500, 260), 56, 50),
                ((360, 380), 54, 110),
                ((310, 440), 50, 90),
                ((540, 340), 46, 70),
                ((470, 380), 36, 130),
                ((390, 480), 30, 60),
            )
            for i, (q, r, turn) in enumerate(leaves):
                bigger(c, q, r / 50, maple.leaf, turn, 50, (maple.VERMILION, maple.CRIMSON, maple.GOLD)[i % 3])
        p.close()
        p.disc(*C, R, 'none', '#241820', 10)
    p.path('M0 96h1080v34h-1080Z', '#241820')
    p.path('M0 128h1080v5h-1080Z', '#6B4432')
    tatami(p)
    p.path('M0 748h1080v14h-1080Z', '#241820')
    p.path('M0 1100H1080V1800H0Z', p.rad(((0, ('#FFC98A', 0.42)), (1, ('#FFC98A', 0))), 540, 1440, 620, 1, 0.5))
    # light of the lamps on the floor, dusk from below
    for x in (-870, 90, 990, 1950):
        p.path(f'M{x - 460} 760h920v740h-920Z', p.rad(((0, ('#FFD88A', 0.55)), (1, ('#FFD88A', 0))), x, 800, 460, 1, 0.7))
    # paper lamps
    for x in (-870, 90, 990, 1950):
        # Those in the dark beside the game would look burnt out if they were as pale.
        paper = ((0, '#FFE9B4'), (0.6, '#FFF6DC'), (1, '#F6C56E')) if 0 < x < 1080 else ((0, '#FFC45A'), (0.6, '#FFDF96'), (1, '#F0A23E'))
        p.path(
            f'M{x - 300} 300H{x + 300}V1000H{x - 300}Z', p.rad(((0, ('#FFD98C', 0.6)), (0.5, ('#FFC268', 0.18)), (1, ('#FFC268', 0))), x, 690, 290)
        )
        p.path(f'M{x - 58} 790L{x - 52} 590H{x + 52}L{x + 58} 790Z', p.lin(paper, 0, 590, 0, 790))
        for k in (-1, 0, 1):
            p.path(f'M{x + k * 54} 584L{x + k * 60} 812', 'none', '#3A1E1A', 8 if k else 3)
        for y in (588, 690, 790):
            p.path(f'M{x - 58} {y}H{x + 58}', 'none', '#3A1E1A', 7 if y != 690 else 3)
    p.path(
        'M0 0H1080V1920H0Z', p.lin(((0, ('#0E0B18', 0.5)), (0.2, ('#0E0B18', 0.0)), (0.7, ('#0E0B18', 0.0)), (1, ('#0E0B18', 0.35))), 0, 0, 0, 1920)
    )
    return p


def doors(p, x, paint, w=700, top=133, bottom=750):
    """Four sliding doors beside the game, covered with gold leaf that glows in the dusk and painted as one picture."""
    p.clip(box(top, bottom, x, x + w))
    p.path(box(top, bottom, x, x + w), p.lin(((0, '#3C2A34'), (0.5, '#6F4C38'), (1, '#A2743F')), 0, top, 0, bottom))
    p.mist([(x - 60, x + 330, 236, 38), (x - 60, x + 210, 280, 34), (x + 420, x + 800, 338, 38), (x + 300, x + 800, 382, 34)], '#C4934C', 0.5)
    p.mist([(x - 60, x + 260, 640, 40), (x - 60, x + 400, 688, 44), (x + 480, x + 800, 668, 40), (x + 340, x + 800, 716, 44)], '#C2914C', 0.8)
    if paint:
        with p.grown(5, f'transform="translate({x} {top}) scale(2)"') as c:
            paint(c)
    p.close()
    for i in range(5):
        p.path(f'M{x + i * w / 4:g} {top}V{bottom}', 'none', '#241820', 12 if i % 2 == 0 else 9)
    for i in (0.84, 1.16, 2.84, 3.16):
        p.disc(x + i * w / 4, 520, 13, '#241820', '#B47A24', 3)


def old_pine(c):
    trunk(c, [(262, 330), (250, 262), (214, 212), (150, 186), (92, 150), (40, 142)], [48, 40, 30, 22, 14, 6])
    trunk(c, [(240, 236), (282, 178), (320, 160)], [20, 13, 6])
    for x, y, w in ((306, 158, 104), (204, 130, 112), (100, 112, 104), (26, 146, 84), (144, 206, 96), (322, 232, 76)):
        pine_pad(c, x, y, w, rows=2, r=26)


def plum_in_flower(c):
    plum.branch(c, [(84, 330), (100, 254), (150, 196), (226, 170), (316, 112)], [44, 36, 26, 16, 5])
    plum.branch(c, [(112, 236), (70, 176), (64, 104), (98, 52)], [20, 14, 9, 3])
    plum.branch(c, [(190, 182), (220, 120), (212, 62)], [13, 8, 3])
    plum.branch(c, [(226, 170), (290, 190), (336, 180)], [10, 7, 3])
    flowers = (
        ((66, 170), (52, 128), (84, 84), (100, 50), (118, 222), (150, 190), (216, 124))
        + ((230, 92), (208, 60), (262, 146), (300, 120), (322, 104), (282, 192), (330, 178))
    )
    for i, (x, y) in enumerate(flowers):
        plum.plum(c, (x, y), c.r.uniform(14, 20), tone=(plum.RED, plum.WHITE, plum.ROSE)[i % 3])


def tatami(p):
    """Mats that run away from the eye. Cloth lies along their long sides only; at the short ones they just meet."""
    top, wide = 760, 0.8
    floor = Floor(430)
    far, near = floor.distance(top), 0.98
    p.path(f'M0 {top}H1080V1920H0Z', p.lin(((0, '#A5874F'), (0.22, '#927748'), (0.5, '#776041'), (1, '#3B2B2E')), 0, top, 0, 1920))
    rushes = (floor.at(0, near * 1.012**i)[1] for i in range(128))
    p.path(''.join(f'M0 {n(y)}H1080' for y in rushes), 'none', '#2E2A40', 1.6, 0.28)
    for i in range(-9, 10):
        for end in (3.4, 1.8) if i % 2 == 0 else (4.2, 2.6, 1.06):
            p.path(floor.face((i - 0.5) * wide, (i + 0.5) * wide, end, end - 0.012), '#2E2233')
    for i in range(-9, 9):
        x = (i + 0.5) * wide
        p.path(floor.face(x - 0.034, x + 0.034, far, near), '#2B2F3E')
        p.path(floor.face(x - 0.002, x + 0.002, far, near), '#0F1220')
        p.path(floor.face(x - 0.038, x - 0.034, far, near) + floor.face(x + 0.034, x + 0.038, far, near), '#B79C6C', op=0.35)


def moon_night():
    """Home screen in autumn: moon viewing from the veranda."""
    p = Pic(1080, 1920, 31, 1)
    p.path(
        'M0 0H1080V1920H0Z',
        p.lin(
            ((0, '#101833'), (0.16, '#1F2F5C'), (0.36, '#4A558F'), (0.52, '#8E7BAE'), (0.66, '#D9A5B0'), (0.76, '#F3C9A0'), (1, '#F3D58A')),
            0,
            0,
            0,
            1560,
        ),
    )
    M = (540, 640)
    R = 430
    with p.middle():
        p.disc(*M, R + 150, p.rad(((0, ('#FFF3CF', 0.55)), (0.72, ('#FFF3CF', 0.4)), (1, ('#FFF3CF', 0))), *M, R + 150))
        p.disc(*M, R, p.lin(((0, '#FFFDF2'), (0.6, '#FCEFCB'), (1, '#F6D695')), 0, M[1] - R, 0, M[1] + R))
    d = ''
    for i in range(46):
        x, y, r = p.r.uniform(0, 1080), p.r.uniform(150, 700), p.r.uniform(1.4, 3.4)
        d += circle(x, y, r) if math.hypot(x - M[0], y - M[1]) > R + 60 else ''
    p.path(d, '#FFF6DC', op=0.8)
    with p.further(1500, 200):
        p.mist([(-60, 260, 420, 34), (-60, 170, 454, 30), (-60, 330, 386, 30)], '#C7A7CB', 0.85)
    with p.further(1500, 200):
        p.mist([(840, 1140, 930, 34), (920, 1140, 896, 30), (780, 1140, 964, 28)], '#F6D9B4', 0.9)
    with p.further(1500, 200):
        p.mist([(-60, 300, 1060, 34), (-60, 200, 1026, 30)], '#F3C9A0', 0.8)
    with p.further(1500, 200):
        p.mist([(800, 1140, 330, 30), (890, 1140, 360, 28)], '#6F74AE', 0.7)
    p.path(
        smooth(
            [
                (-20, 1230, 'c'),
                (160, 1150),
                (330, 1190),
                (540, 1130),
                (760, 1190),
                (930, 1140),
                (1100, 1190, 'c'),
                (1100, 1600, 'c'),
                (-20, 1600, 'c'),
            ]
        ),
        '#7A6A9C',
    )
    p.path(
        smooth([(-20, 1310, 'c'), (200, 1250), (420, 1290), (640, 1240), (860, 1290), (1100, 1240, 'c'), (1100, 1700, 'c'), (-20, 1700, 'c')]),
        '#47507F',
    )
    with p.further(1240, 0), p.grown(6) as c:
        for x, h, b, s in (
            (60, 560, 70, 1),
            (130, 460, 120, 1),
            (10, 420, -10, 1),
            (200, 330, 60, 1),
            (1000, 520, -110, -1),
            (930, 400, -70, -1),
            (1060, 600, -60, -1),
            (1080, 380, 10, -1),
        ):
            stem = [(x, 1500), (x + b * 0.1, 1500 - h * 0.4), (x + b * 0.5, 1500 - h * 0.75), (x + b, 1500 - h)]
            plume(c, stem, L=150, side=s, w=10, sw=6, n=14, cols=('#C98A3A', '#EDBE55', '#FBE6AE'), sc='#5A3A22')
        for i in range(15):
            susuki(c, (i * 80 - 20, 1520), 190 - 70 * math.sin(i / 14 * 3.14), ['#2F3C5E', '#3B4A6E'][i % 2], n=9, spread=84, w=12, droop=70)
    boards(p)
    return p


def boards(p):
    """The veranda of the home screen, in warm light."""
    p.path('M0 1490H1080V1920H0Z', p.lin(((0, '#B98455'), (0.3, '#8A5531'), (1, '#4A2C20')), 0, 1490, 0, 1920))
    for i in range(-24, 25):
        p.path(f'M{n(540 + i * 96)} 1490L{n(540 + i * 190)} 1920', 'none', '#4A2C20', 4, 0.6)
    p.path('M0 1482h1080v12h-1080Z', '#5E3722')
    p.path('M0 1494h1080v4h-1080Z', '#E3B98A', op=0.7)
    p.path('M0 1490H1080V1920H0Z', p.rad(((0, ('#FFE9B4', 0.5)), (1, ('#FFE9B4', 0))), 540, 1490, 420, 1, 0.45))
