"""Two more places to play: a veranda above a moonlit pond, and a garden in autumn."""
from pic import *
from plants import maple, plum
from plants.pampas import plume, susuki
from plants.pine import pine_pad
from plants.trunk import trunk

NIGHT_GRASS = ('#16283C', '#20384C', '#2B4A5A')


def veranda():
    """Night on the veranda: moon and pond in front, bamboo at the side, cool boards below."""
    p = Pic(1080, 1920, 41, 1)
    p.path('M0 0H1080V900H0Z', p.lin(((0, '#0B1230'), (.35, '#16265A'), (.7, '#3A5590'), (1, '#7E96BE')), 0, 60, 0, 800))
    M = (650, 392); r = 158
    p.disc(*M, r + 220, p.rad(((0, ('#FFF3CF', .6)), (.42, ('#DCE4F0', .32)), (1, ('#DCE4F0', 0))), *M, r + 220))
    stars = ''
    for _ in range(60):
        x, y = p.r.uniform(60, 1020), p.r.uniform(150, 560)
        if math.hypot(x - M[0], y - M[1]) > r + 70: stars += circle(x, y, p.r.uniform(1.2, 3))
    p.path(stars, '#EAF0FA', op=.85)
    p.disc(*M, r, p.lin(((0, '#FFFEF6'), (.6, '#FBF1D4'), (1, '#F0D9A4')), 0, M[1] - r, 0, M[1] + r))
    p.mist([(560, 1140, 470, 24), (690, 1140, 494, 21), (-60, 400, 250, 24), (-60, 320, 274, 21)], '#8FA6CC', .75)
    # far hills and their mirror in the pond
    p.path(smooth([(-20, 640, 'c'), (150, 560), (330, 610), (520, 540), (720, 610), (930, 560), (1100, 610, 'c'), (1100, 900, 'c'), (-20, 900, 'c')]), '#33507E')
    p.path(smooth([(-20, 700, 'c'), (240, 650), (470, 690), (700, 640), (900, 690), (1100, 650, 'c'), (1100, 900, 'c'), (-20, 900, 'c')]), '#223B63')
    p.path('M0 742H1080V1080H0Z', p.lin(((0, '#5D7BA8'), (.35, '#2E4C7C'), (1, '#15274C')), 0, 742, 0, 1080))
    glint = ''
    for i in range(15):
        y = 756 + i * 20; w = (150, 96, 132, 70, 116)[i % 5] * (1 - .03 * i) * p.r.uniform(.85, 1.1)
        glint += brush([(M[0] - w, y), (M[0] + p.r.uniform(-20, 20), y + 2), (M[0] + w, y)], [1, 7 + i * .4, 1], ends='pp')
    p.path(glint, '#FBF1D4', op=.82)
    ripples = ''
    for _ in range(34):
        x, y = p.r.uniform(-20, 1080), p.r.uniform(760, 1060); w = p.r.uniform(30, 110)
        ripples += brush([(x, y), (x + w / 2, y - 3), (x + w, y)], [.6, 3, .6], ends='pp')
    p.path(ripples, '#9DB4D6', op=.45)
    p.path(smooth([(-40, 880, 'c'), (40, 846), (170, 836), (300, 850), (372, 892), (430, 960), (520, 1100, 'c'), (-40, 1100, 'c')]), '#182C44', '#0E1C30', 3)
    p.path(smooth([(20, 862, 'c'), (160, 842), (290, 858), (350, 894, 'c'), (250, 874), (130, 862)]), '#3B5672')
    stone_lantern(p, 236, 812)
    with p.grown(8) as c:
        for i in range(8): susuki(c, (60 + i * 50, 1010 + (i % 2) * 14), 96, NIGHT_GRASS[i % 3], n=8, spread=90, w=9, droop=70)
        for x, h, b in ((60, 420, 60), (150, 340, 90), (20, 330, 20)):
            plume(c, [(x, 1060), (x + b * .1, 1060 - h * .4), (x + b * .5, 1060 - h * .75), (x + b, 1060 - h)], L=120, side=1, w=8, sw=5, n=13, cols=('#7F8FB0', '#B9C6DC', '#EAEFF6'), sc='#2B3E58')
        for i in range(9): susuki(c, (i * 130, 1090), 120, NIGHT_GRASS[(i + 1) % 3], n=9, spread=90, w=11, droop=70)
    bamboo(p)
    boards(p)
    dango(p, 850, 1236)
    # the house: posts, beam, rolled blind
    for x in (0, 1): post(p, -14 if x == 0 else 1034)
    blind(p)
    p.path('M0 0H1080V1920H0Z', p.lin(((0, ('#070A1A', .5)), (.16, ('#070A1A', 0)), (.72, ('#070A1A', 0)), (1, ('#070A1A', .45))), 0, 0, 0, 1920))
    return p


def stone_lantern(p, x, y):
    """A lit lantern on the bank."""
    p.disc(x, y - 96, 190, p.rad(((0, ('#FFD98C', .55)), (1, ('#FFD98C', 0))), x, y - 96, 190))
    stone, dark, lit = '#52627E', '#2C3A54', '#8496B2'
    q = lambda *c: smooth([(x + a[0], y + a[1], *a[2:]) for a in c])
    p.path(q((-22, 0, 'c'), (-17, -50), (17, -50), (22, 0, 'c'), (26, 46, 'c'), (-26, 46, 'c')), stone, dark, 3)
    p.path(q((-54, -50, 'c'), (54, -50, 'c'), (46, -68, 'c'), (-46, -68, 'c')), stone, dark, 3)
    p.path(f'M{x - 36} {y - 68}h72v-54h-72Z', stone, dark, 3); p.path(f'M{x - 20} {y - 76}h40v-38h-40Z', '#FFE7A8', '#8A5A18', 3)
    p.path(q((-82, -112, 'c'), (-40, -134), (-14, -160), (14, -160), (40, -134), (82, -112, 'c'), (64, -118), (-64, -118)), stone, dark, 3)
    p.path(brush([(x - 60, y - 122), (x - 32, y - 140), (x - 12, y - 154)], [1, 6, 2], ends='pp'), lit)
    p.path(q((-10, -160, 'c'), (-13, -176), (0, -194), (13, -176), (10, -160, 'c')), stone, dark, 3)


def bamboo(p):
    """Stems at the right, half in the dark."""
    with p.grown(15) as c:
        for x, w, top, col, lit in ((1010, 30, 60, '#1F4650', '#4F8486'), (930, 24, 130, '#183A48', '#3D6E76'), (1064, 34, 20, '#255560', '#5F9894')):
            y = 1100; k = 0
            while y > top:
                h = 118 - k * 3
                c.path(smooth([(x - w / 2, y, 'c'), (x - w * .45, y - h * .5), (x - w / 2, y - h + 5, 'c'), (x + w / 2, y - h + 5, 'c'), (x + w * .45, y - h * .5), (x + w / 2, y, 'c')]), col, '#0C1F2C', 2)
                c.path(brush([(x - w * .24, y - 8), (x - w * .22, y - h + 14)], [w * .14, w * .14], ends='rr'), lit)
                y -= h; k += 1
        for x, y, deg, n_ in ((930, 330, 160, 6), (1000, 250, 190, 7), (1010, 520, 170, 6), (930, 640, 150, 5), (1060, 420, 185, 6)):
            for i in range(n_): c.path(blade((x - i * 14, y + i * 9), deg + (-1) ** i * 26 - 20, 84 - i * 5, 17, 6), ['#2E666A', '#1D4854', '#5B958C'][i % 3], '#0C1F2C', 1.6)


def boards(p):
    """The veranda's floor in moonlight."""
    p.path('M0 1080H1080V1920H0Z', p.lin(((0, '#6F7C9C'), (.18, '#4C5474'), (.6, '#33334F'), (1, '#1C1A30')), 0, 1080, 0, 1920))
    for i in range(-8, 9): p.path(f'M{n(540 + i * 104)} 1080L{n(540 + i * 214)} 1920', 'none', '#161428', 5, .6)
    for i in range(-8, 9): p.path(f'M{n(544 + i * 104)} 1080L{n(546 + i * 214)} 1920', 'none', '#A3B0CC', 1.5, .25)
    p.path('M380 1080H930L1100 1920H60Z', p.lin(((0, ('#E8EEF8', .34)), (.7, ('#E8EEF8', .06)), (1, ('#E8EEF8', 0))), 0, 1080, 0, 1780))
    p.path('M0 1070h1080v16h-1080Z', '#1C2038'); p.path('M0 1086h1080v4h-1080Z', '#A9B8D6', op=.7)


def dango(p, x, y):
    """Rice dumplings for the moon on their stand."""
    wood, dark = '#C9B08A', '#3B3046'
    p.open(f'transform="translate({x + 14} {y + 166}) scale(1 .16)"'); p.disc(0, 0, 132, '#0E0C1C', op=.5); p.close()
    p.path(f'M{x - 74} {y + 40}h148l10 126h-168Z', p.lin(((0, '#B79C78'), (1, '#7A6470')), 0, y + 40, 0, y + 166), dark, 4); p.disc(x, y + 104, 25, '#3B3046', dark, 3)
    p.path(f'M{x - 124} {y + 10}h248l-14 34h-220Z', p.lin(((0, '#E2CDA6'), (1, '#A98E78')), 0, y + 10, 0, y + 44), dark, 4)
    for row, (count, up) in enumerate(((4, 0), (3, 40), (2, 80), (1, 118))):
        for i in range(count):
            cx = x + (i - (count - 1) / 2) * 49; cy = y - 14 - up
            p.disc(cx, cy, 26, p.lin(((0, '#FFFEF8'), (.6, '#F0E8E0'), (1, '#A9AEC8')), cx - 10, cy - 26, cx + 12, cy + 28), dark, 3.4)


def post(p, x):
    p.path(f'M{x} 0h60v1096h-60Z', p.lin(((0, '#2A2234'), (.4, '#4A3A4A'), (1, '#1C1626')), x, 0, x + 60, 0)); p.path(f'M{x} 0v1096M{x + 60} 0v1096', 'none', '#120E1C', 4)


def blind(p):
    """Rolled reed blind below the beam."""
    p.path('M0 0H1080V96H0Z', p.lin(((0, '#191322'), (1, '#33283A')), 0, 0, 0, 96)); p.path('M0 96h1080v6h-1080Z', '#0E0A16')
    p.path(rrect(46, 100, 988, 66, 30), '#0B0914', op=.5); p.path(rrect(46, 94, 988, 62, 30), p.lin(((0, '#9A8A6A'), (.45, '#C9B78A'), (1, '#5E5250')), 0, 94, 0, 156), '#241C2A', 4)
    p.path(''.join(f'M70 {y}H1010' for y in range(104, 150, 7)), 'none', '#5A4C44', 1.6, .6)
    for x in (220, 540, 860):
        p.path(f'M{x - 12} 90h24v70h-24Z', '#22395B', '#101830', 2); p.path(f'M{x} 160v34', 'none', '#9E2B34', 5)
        p.path(smooth([(x - 8, 192, 'c'), (x + 8, 192, 'c'), (x + 13, 236, 'c'), (x - 13, 236, 'c')]), '#C8402B', '#5A1620', 2.4)


def autumn():
    """A red parasol and a felt seat in the garden, late in the afternoon."""
    p = Pic(1080, 1920, 42, 1)
    p.path('M0 0H1080V900H0Z', p.lin(((0, '#D98A3C'), (.3, '#F0B860'), (.62, '#F8DE9E'), (1, '#FBEFD0')), 0, 0, 0, 760))
    S = (330, 470)
    p.disc(*S, 330, p.rad(((0, ('#FFFBEA', .9)), (.3, ('#FFF3CF', .5)), (1, ('#FFF3CF', 0))), *S, 330)); p.disc(*S, 86, '#FFFDF0')
    p.mist([(-60, 360, 540, 26), (-60, 290, 566, 22), (640, 1140, 420, 26), (740, 1140, 446, 22)], '#FFFBEA', .7)
    for pts, col in (([(-20, 660, 'c'), (140, 560), (300, 620), (500, 520), (700, 610), (900, 550), (1100, 600, 'c')], '#C79A78'),
                     ([(-20, 720, 'c'), (220, 650), (430, 690), (660, 630), (880, 690), (1100, 640, 'c')], '#A8715A')):
        p.path(smooth(pts + [(1100, 1000, 'c'), (-20, 1000, 'c')]), col)
    # hills of maples, cut as round crowns
    crowns(p)
    stream(p)
    p.path(smooth([(452, 942), (520, 902), (610, 890), (720, 900), (800, 936), (740, 962), (610, 972), (500, 964)]), '#6E7A3A', '#3E4624', 3)
    p.path(smooth([(470, 946), (560, 952), (700, 950), (790, 938), (740, 962), (610, 972), (500, 964)]), '#59606A', '#2E3440', 3)
    with p.grown(12) as c:
        trunk(c, [(668, 912), (650, 850), (690, 800), (664, 744)], [26, 22, 16, 10])
        pine_pad(c, 620, 836, 130, rows=2, r=30); pine_pad(c, 724, 806, 140, rows=2, r=32); pine_pad(c, 660, 752, 150, rows=2, r=34)
    bridge(p, 216, 934)
    p.path('M0 1010H1080V1300H0Z', p.lin(((0, ('#7F8A3C', 0)), (.2, '#8A9444'), (1, '#5E6F35')), 0, 990, 0, 1300))
    p.path(smooth([(-20, 1030, 'c'), (200, 1004), (430, 1030), (640, 1012), (860, 1034), (1100, 1008, 'c'), (1100, 1300, 'c'), (-20, 1300, 'c')]), p.lin(((0, '#98A24A'), (1, '#56692F')), 0, 1000, 0, 1300))
    felt(p)
    parasol(p, 866, 560)
    leaves_on_ground(p)
    canopy(p)
    p.path('M0 0H1080V1920H0Z', p.lin(((0, ('#3A1420', .42)), (.16, ('#3A1420', 0)), (.7, ('#3A1420', 0)), (1, ('#3A1420', .5))), 0, 0, 0, 1920))
    return p


def crowns(p):
    """Maple woods on the far bank."""
    tones = ('#B5462C', '#D9702E', '#E89A3C', '#9E2B34', '#C8582C', '#EDB04E')
    for row, (y, r) in enumerate(((742, 92), (792, 104), (840, 112))):
        for i in range(9):
            x = i * 140 - 30 + (row % 2) * 70; k = r * p.r.uniform(.86, 1.12); col = tones[(i * 2 + row * 3) % 6]
            rim = [pol((x, y), k * (1 if j % 2 else .92) * p.r.uniform(.97, 1.03), j * 18) for j in range(20)]
            p.path(smooth(rim), col, mix(col, '#4A141C', .5), 2.4)
            p.path(smooth([pol((x - k * .2, y - k * .24), k * .56 * (1 if j % 2 else .9), j * 24) for j in range(15)]), mix(col, '#FBE6AE', .28))


def stream(p):
    p.path(smooth([(-20, 872, 'c'), (260, 862), (560, 884), (820, 866), (1100, 880, 'c'), (1100, 1050, 'c'), (-20, 1050, 'c')]), p.lin(((0, '#9DB9BE'), (.4, '#5C8FA3'), (1, '#2F5F78')), 0, 866, 0, 1050))
    d = ''
    for _ in range(40):
        x, y = p.r.uniform(-40, 1060), p.r.uniform(890, 1020); w = p.r.uniform(40, 150)
        d += brush([(x, y), (x + w * .5, y - 4), (x + w, y)], [.6, 4, .6], ends='pp')
    p.path(d, '#E6F0EC', op=.6)


def bridge(p, x, y):
    """Arched bridge in vermilion, its feet on both banks."""
    red, dark, lit = '#C8402B', '#5A1620', '#E77A54'
    arch = lambda o, a, b: [(x - 300 + (600 * t), y - o - 96 * math.sin(math.pi * t)) for t in [a + (b - a) * i / 8 for i in range(9)]]
    p.path(brush(arch(0, 0, 1), [30] * 9, n=24), '#7A2A24', dark, 3)
    for i in range(9):
        t = .06 + i * .11; q = arch(0, t, t)[0]; p.path(f'M{n(q[0] - 7)} {n(q[1] + 4)}v-74h14v74Z', red, dark, 2.6); p.disc(q[0], q[1] - 76, 9, GOLD, dark, 2.4)
    for o, w in ((34, 9), (62, 12)): p.path(brush(arch(o, .02, .98), [w] * 9, n=24), red, dark, 2.4)
    p.path(brush(arch(66, .05, .95), [2] * 9, n=24), lit); p.path(brush(arch(10, .02, .98), [9] * 9, n=24), '#E0A080')


def felt(p):
    """The low bench, covered with red felt, on which the cards will lie."""
    p.path('M-40 1226H1120V1960H-40Z', '#1E1016', op=.4)
    p.path('M-20 1190H1100V1920H-20Z', p.lin(((0, '#D9472F'), (.3, '#B5301F'), (1, '#6A1622')), 0, 1190, 0, 1920))
    p.grain(-20, 1200, 1120, 720, '#5A121C', .28, 26)
    p.path('M-20 1190h1140v10h-1140Z', '#F0906A', op=.8); p.path('M-20 1236h1140', 'none', GOLD, 4, .75); p.path('M-20 1250h1140', 'none', GOLD, 1.8, .6)
    p.path('M0 1200H1080V1900H0Z', p.rad(((0, ('#FFD9A0', .34)), (1, ('#FFD9A0', 0))), 430, 1330, 620, 1, .5))


def parasol(p, x, y):
    """A paper parasol on its pole, seen a little from below."""
    p.path(rrect(x - 46, y + 606, 92, 50, 8), p.lin(((0, '#7A4A36'), (1, '#3A1E1A')), 0, y + 606, 0, y + 656), '#2E1410', 3.4)
    p.path(f'M{x - 9} {y}h18v612h-18Z', p.lin(((0, '#6A4030'), (.4, '#B07A50'), (1, '#4A2620')), x - 9, 0, x + 9, 0), '#2E1410', 3)
    rim = lambda t, k=1: (x + 330 * k * math.sin(t), y + 66 * k * math.cos(t) - 10)
    top = (x, y - 196); segs = 16
    # far ribs of the inside, then the outside as gores
    p.path(smooth([rim(i * math.pi / 12) for i in range(24)]), '#5E1620', '#2E0C12', 4)
    for i in range(segs):
        a, b = -math.pi / 2 * 1.0 + math.pi * i / segs, -math.pi / 2 + math.pi * (i + 1) / segs
        A, B = rim(a), rim(b); m = ((A[0] + B[0]) / 2, (A[1] + B[1]) / 2 - 7)
        col = mix('#DE5436', '#8F2328', abs(i + .5 - 5) / 12)
        bow = lambda P: ((P[0] + top[0]) / 2 + (P[0] - x) * .10, (P[1] + top[1]) / 2 - 26)
        p.path(f'M{n(top[0])} {n(top[1])}Q{n(bow(A)[0])} {n(bow(A)[1])} {n(A[0])} {n(A[1])}Q{n(m[0])} {n(m[1])} {n(B[0])} {n(B[1])}Q{n(bow(B)[0])} {n(bow(B)[1])} {n(top[0])} {n(top[1])}Z', col, '#5A121C', 2)
    def gore(t, k):
        """A place on the outside, k from the top to the rim."""
        P = rim(t); B = ((P[0] + top[0]) / 2 + (P[0] - x) * .10, (P[1] + top[1]) / 2 - 26)
        return lerp(lerp(top, B, k), lerp(B, P, k), k)
    turns = [-math.pi / 2 + math.pi * i / 16 for i in range(17)]
    p.path('M' + 'L'.join(f'{n(q[0])} {n(q[1])}' for q in [gore(t, .58) for t in turns] + [gore(t, .70) for t in turns[::-1]]) + 'Z', '#FFF6E2', op=.93)
    p.path(smooth([(x - 26, y - 176, 'c'), (x - 14, y - 204), (x, y - 232), (x + 14, y - 204), (x + 26, y - 176, 'c'), (x, y - 170)]), '#2C1B1F', '#12080C', 3)


def leaves_on_ground(p):
    with p.grown(23) as c:
        for x, y, r, t in ((90, 1150, 30, 20), (250, 1120, 26, 100), (420, 1160, 32, 160), (600, 1126, 26, 60), (720, 1166, 30, 200), (980, 1140, 28, 130),
                           (130, 1330, 46, 70), (330, 1460, 52, 190), (70, 1620, 58, 20), (940, 1400, 50, 140), (1010, 1660, 60, 60), (820, 1560, 44, 250)):
            bigger(c, (x, y), r / 50, maple.leaf, t, 50, (maple.GOLD, maple.VERMILION, maple.CRIMSON)[int(x) % 3])


def canopy(p):
    """Boughs that hang in from above."""
    with p.grown(31) as c:
        plum.branch(c, [(-30, 40), (140, 90), (320, 110), (520, 190)], [46, 32, 20, 5]); plum.branch(c, [(140, 90), (220, 200), (230, 320)], [22, 12, 4])
        plum.branch(c, [(1110, 60), (940, 110), (780, 130), (640, 210)], [44, 30, 16, 5])
        spots = [(30, 120), (110, 60), (90, 190), (190, 140), (250, 70), (180, 250), (270, 200), (330, 130), (240, 330), (400, 90), (420, 180), (500, 130), (500, 230), (300, 290), (60, 280),
                 (1040, 100), (980, 180), (930, 90), (870, 170), (820, 90), (760, 180), (700, 120), (680, 230), (900, 250), (1040, 240), (600, 70), (1000, 320)]
        for i, q in enumerate(spots): bigger(c, q, c.r.uniform(1.15, 1.65), maple.leaf, c.r.uniform(40, 150), 50, (maple.VERMILION, maple.CRIMSON)[i % 2])
