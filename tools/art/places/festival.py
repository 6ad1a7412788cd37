"""Festivals on the slope: the street at night, and the bamboo of the star festival."""
from labels import write
from lettering import glyph
from plants.pampas import susuki
from scene import *

RED, CREAM, INKY = '#D2452C', '#FFF3D6', '#1C0E20'


def festival():
    """All strings of lanterns run to the drum tower."""
    p = sheet(231, ((0, '#120A2E'), (0.4, '#3A1A52'), (0.75, '#8A3A5A'), (1, '#E0804A')), 960, '#0A0620', 0.3)
    glow(p, 540, 800, 640, '#FF9A4A', 0.75)
    roofs(p)
    for reach, height in ((820, 330), (740, 70), (560, -190)):
        for side in (-1, 1):
            string(p, (540 + side * 96, 290), (540 + side * reach, height), 8)
    with p.middle():
        tower(p, 540, 1060)
    ground(p, 1060)
    booth(p, 282, 1096, 220, '#3E7A5F', 'あめ', apples, 20)
    booth(p, 798, 1096, 220, '#2F5F9A', '金魚', goldfish, -20)
    booth(p, 20, 1190, 380, '#C2382A', 'お面', masks, 72)
    booth(p, 1060, 1190, 380, '#E0A52C', 'だんご', dumplings, -72)
    return p


def roofs(p):
    for x, y, w in ((60, 800, 300), (250, 840, 240), (1020, 790, 320), (820, 846, 230)):
        p.path(poly((x - w / 2, y), (x - w * 0.3, y - 90), (x + w * 0.3, y - 90), (x + w / 2, y), (x + w * 0.4, y), (x + w * 0.4, 1080),
            (x - w * 0.4, 1080), (x - w * 0.4, y)), '#3A1A44')


def tower(p, x, foot):
    """Striped cloth, the great drum, a small roof."""
    for s in (-1, 1):
        p.path(poly((x + s * 170, foot), (x + s * 142, foot), (x + s * 98, 250), (x + s * 118, 250)),
            p.lin(((0, '#B06E42'), (1, '#5E3430')), x - 20, 250, x + 20, foot), INKY, 4)
    p.path(f'M{x - 152} {foot - 30}L{x + 130} 716M{x + 152} {foot - 30}L{x - 130} 716', 'none', INKY, 20)
    p.path(f'M{x - 152} {foot - 30}L{x + 130} 716M{x + 152} {foot - 30}L{x - 130} 716', 'none', '#8A5238', 12)
    p.path(box(300, 540, x - 96, x + 96), '#2A1030', op=0.55)
    drum(p, x, 436, 88)
    for i in range(8):
        a, b = x - 168 + i * 42, x - 168 + (i + 1) * 42
        p.path(smooth([(a, 540, 'c'), (b, 540, 'c'), (b + 3, 660), (b - 2, 724, 'c'), ((a + b) / 2, 736), (a - 2, 724, 'c'), (a + 3, 660)]),
            (RED, CREAM)[i % 2], INKY, 3)
    p.path(box(520, 546, x - 182, x + 182), '#D09A62', INKY, 4)
    p.path(smooth([(x - 212, 300, 'c'), (x - 96, 254), (x, 168, 'c'), (x + 96, 254), (x + 212, 300, 'c'), (x, 276)]),
        p.lin(((0, '#4A4E8E'), (1, '#23264E')), 0, 168, 0, 300), INKY, 5)
    p.path(brush([(x - 176, 286), (x - 78, 250), (x - 8, 186)], [2, 8, 2], ends='pp'), '#8A8CC8')
    p.disc(x, 166, 15, GOLD, INKY, 4)


def drum(p, x, y, r):
    p.disc(x, y, r + 13, p.lin(((0, '#C2382A'), (1, '#6A1622')), 0, y - r, 0, y + r), INKY, 5)
    p.disc(x, y, r, p.rad(((0, '#FFF9EA'), (1, '#EBCFA0')), x, y - 10, r), INKY, 4)
    p.path(''.join(circle(*pol((x, y), r + 6, a), 4) for a in range(0, 360, 15)), GOLD)
    p.path(''.join(blade((x, y), a, r * 0.66, r * 0.3, base=0.3) for a in range(0, 360, 30)), RED, '#6A1622', 2)
    p.disc(x, y, r * 0.15, '#F3D58A', '#6A1622', 2)


def string(p, a, b, count):
    """Lanterns on a rope that comes towards the eye."""
    sag = lambda t: (a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t + 280 * t * (1 - t))
    p.path(smooth([sag(i / 12) for i in range(13)], False), 'none', INKY, 4)
    for i in range(2, count + 1):
        t = (i / count) ** 1.3
        paper_lantern(p, *sag(t), 13 + 50 * t, i % 2)


def paper_lantern(p, x, y, r, red):
    h = r * 1.16
    glow(p, x, y + h, r * 2, '#FFB45A', 0.5)
    tone = ((0, '#FFD6A0'), (0.5, '#F0704A'), (1, '#C2382A')) if red else ((0, '#FFFDF0'), (0.6, '#FFE6A8'), (1, '#F0B25A'))
    body = smooth([(x - r * 0.5, y + h * 0.1, 'c'), (x + r * 0.5, y + h * 0.1, 'c'), (x + r, y + h), (x + r * 0.5, y + h * 1.9, 'c'),
        (x - r * 0.5, y + h * 1.9, 'c'), (x - r, y + h)])
    p.path(body, p.rad(tone, x, y + h, r * 1.2), '#4A141C', max(1.4, r * 0.07))
    if r > 24:
        p.path(''.join(f'M{n(x - r * w)} {n(y + h * k)}Q{n(x)} {n(y + h * (k + 0.12))} {n(x + r * w)} {n(y + h * k)}'
            for k, w in ((0.42, 0.78), (0.74, 0.95), (1.06, 0.99), (1.38, 0.88), (1.68, 0.66))), 'none', '#8F2328' if red else '#C98A3E', 2, 0.55)
    for k in (0, 1.84):
        p.path(rrect(x - r * 0.54, y + h * k, r * 1.08, h * 0.17, 2), INKY)


def ground(p, y):
    """Trodden earth; everything throws its shadow towards the eye."""
    p.path(box(y, HEIGHT), p.lin(((0, '#FFC47A'), (0.1, '#D08450'), (0.3, '#7C4660'), (0.6, '#42224C'), (1, '#180C2C')), 0, y, 0, HEIGHT))
    glow(p, 540, 1180, 640, '#FFC070', 0.6, 0.36)
    light = (540, 860)
    ray = lambda x, foot, w: poly(*((light[0] + (a - light[0]) * k, light[1] + (foot - light[1]) * k)
        for a, k in ((x, 1), (x + w, 1), (x + w * 1.4, 5.2), (x - w * 0.4, 5.2))))
    shadows = ''.join(ray(x, foot, w) for x, foot, w in ((370, y, 28), (682, y, 28), (160, 1096, 240), (680 + 10, 1096, 240), (-180, 1190, 400),
        (860, 1190, 400)))
    p.path(shadows, p.lin(((0, ('#2A1038', 0.5)), (1, ('#180C2C', 0))), 0, y, 0, 1780))
    stones = ''.join(smooth([(a - r, b), (a - r * 0.3, b - r * 0.5), (a + r * 0.7, b - r * 0.36), (a + r, b + r * 0.1), (a, b + r * 0.34)])
        for a, b, r in ((p.r.uniform(LEFT, RIGHT), b, p.r.uniform(3, 9) * (b - 800) / 500) for b in (p.r.uniform(y + 30, 1800) for _ in range(60))))
    p.path(stones, '#FFD6A0', op=0.12)


def booth(p, x, foot, w, tone, name, goods, aside):
    """A stall seen from the front; its board hangs aside, where the street sees it."""
    k = w / 300
    q = lambda a, b: (x + a * k, foot + b * k)
    p.path(poly(q(-150, 0), q(150, 0), q(150, -400), q(-150, -400)), p.lin(((0, '#FFE2A0'), (0.5, '#F9BE6A'), (1, '#B8683E')), 0, foot - 400 * k, 0,
        foot), INKY, 5)
    goods(p, q, k)
    p.path(poly(q(-162, -118), q(162, -118), q(162, -96), q(-162, -96)), '#D09A62', INKY, 4)
    p.path(poly(q(-154, -96), q(154, -96), q(154, 0), q(-154, 0)), p.lin(((0, tone), (1, mix(tone, INKY, 0.5))), 0, foot - 96 * k, 0, foot), INKY, 4)
    for s in (-1, 1):
        p.path(poly(q(s * 158 - 8, 0), q(s * 158 + 8, 0), q(s * 158 + 8, -420), q(s * 158 - 8, -420)), '#8A5238', INKY, 4)
    for i in range(8):
        a, b = -176 + i * 44, -132 + i * 44
        stripe = tone if i % 2 else CREAM
        p.path(smooth([(*q(a * 0.82, -520), 'c'), (*q(b * 0.82, -520), 'c'), (*q(b, -400), 'c'), q((a + b) / 2, -378), (*q(a, -400), 'c')]),
            p.lin(((0, mix(stripe, INKY, 0.35)), (1, stripe)), 0, foot - 520 * k, 0, foot - 400 * k), INKY, 3)
    board = (*q(aside - 92, -474), 184 * k, 68 * k)
    p.path(rrect(*board, 8), p.lin(LACQUER, board[0], board[1], board[0] + 60, board[1] + board[3]), GOLD, 3)
    write(p, 'serif', name, q(aside, 0)[0], foot - 421 * k, 52 * k, PALE, room=160 * k)


def apples(p, q, k):
    for i in range(5):
        x, y = q(-104 + i * 52, -178 - i % 2 * 26)
        p.path(f'M{n(x)} {n(y)}V{n(q(0, -110)[1])}', 'none', '#E9C890', 6 * k)
        p.disc(x, y, 23 * k, p.rad(((0, '#FF9A7A'), (0.5, '#D2342C'), (1, '#8F1A24')), x - 7 * k, y - 8 * k, 34 * k), '#4A0E18', 3)


def goldfish(p, q, k):
    for i, (a, b) in enumerate(((-92, -300), (0, -270), (92, -300))):
        x, y = q(a, b)
        p.path(f'M{n(x)} {n(q(0, -380)[1])}V{n(y - 30 * k)}', 'none', '#C2382A', 4 * k)
        p.path(smooth([(x - 8 * k, y - 34 * k, 'c'), (x + 8 * k, y - 34 * k, 'c'), (x + 36 * k, y + 14 * k), (x, y + 46 * k),
            (x - 36 * k, y + 14 * k)]), '#BFE6EE', '#2F5F7A', 3, 0.85)
        p.path(smooth([(x - 20 * k, y + 10 * k, 'c'), (x - 2 * k, y - 2 * k), (x + 10 * k, y + 10 * k), (x + 24 * k, y, 'c'),
            (x + 22 * k, y + 22 * k, 'c'), (x + 8 * k, y + 16 * k), (x - 4 * k, y + 22 * k)]), '#E8502E', '#8F1A24', 2)
    p.path(poly(q(-120, -112), q(120, -112), q(104, -160), q(-104, -160)), '#7FC4D8', '#2F5F7A', 3)


def masks(p, q, k):
    """Foxes and round faces; one nail is empty."""
    for i, (a, b) in enumerate(((-96, -330), (0, -330), (96, -330), (-96, -220), (96, -220))):
        x, y = q(a, b)
        r = 34 * k
        if i % 2 == 0:
            fox = [(x - r, y - r * 1.25, 'c'), (x - r * 0.4, y - r * 0.7), (x + r * 0.4, y - r * 0.7), (x + r, y - r * 1.25, 'c'), (x + r * 0.95, y),
                (x, y + r * 1.15), (x - r * 0.95, y)]
            p.path(smooth(fox), '#FFFDF6', '#4A141C', 3)
            p.path(''.join(poly((x + s * r * 0.86, y - r * 1.02), (x + s * r * 0.48, y - r * 0.7), (x + s * r * 0.84, y - r * 0.5)) for s in (-1, 1)), RED)
            p.path(''.join(f'M{n(x + s * r * 0.62)} {n(y - r * 0.16)}Q{n(x + s * r * 0.38)} {n(y + r * 0.1)} {n(x + s * r * 0.2)} {n(y + r * 0.04)}'
                for s in (-1, 1)), 'none', INKY, 5 * k)
            p.path(f'M{n(x - r * 0.5)} {n(y + r * 0.42)}l{n(-r * 0.3)} {n(-r * 0.08)}M{n(x + r * 0.5)} {n(y + r * 0.42)}l{n(r * 0.3)} {n(-r * 0.08)}',
                'none', RED, 4 * k)
            p.disc(x, y + r * 0.86, r * 0.13, INKY)
        else:
            p.disc(x, y, r, '#FBE0C8', '#4A141C', 3)
            p.path(''.join(f'M{n(x + s * r * 0.6)} {n(y - r * 0.05)}Q{n(x + s * r * 0.4)} {n(y - r * 0.3)} {n(x + s * r * 0.2)} {n(y - r * 0.05)}'
                for s in (-1, 1)), 'none', INKY, 4 * k)
            p.path(f'M{n(x - r * 0.2)} {n(y + r * 0.5)}Q{n(x)} {n(y + r * 0.66)} {n(x + r * 0.2)} {n(y + r * 0.5)}', 'none', RED, 5 * k)
            p.path(''.join(circle(x + s * r * 0.62, y + r * 0.3, r * 0.16) for s in (-1, 1)), '#F09A8A')
    p.disc(*q(0, -244), 5 * k, INKY)


def dumplings(p, q, k):
    for i in range(4):
        x = q(-96 + i * 64, 0)[0]
        p.path(f'M{n(x)} {n(q(0, -116)[1])}V{n(q(0, -262)[1])}', 'none', '#B8743E', 7 * k)
        for j, tone in enumerate(('#A7B55A', '#FFFDF6', '#F2BFC6')):
            p.disc(x, q(0, -162 - j * 38)[1], 21 * k, tone, '#5A3A30', 3)


# One sign for each girl's wish, from January to December.
WISHES = ('茶', '勝', '声', '隣', '静', '走', '眠', '私', '夜', '友', '本', '得')
STRIPS = ('#8FC4A0', '#F08A8A', '#F6C8D0', '#B9A9D6', '#8CA0DC', '#E87A6A', '#C9D07A', '#F3E2B0', '#F6C85A', '#F0A05A', '#A8D07A', '#A58AD0')
PLACES = ((120, 330), (262, 210), (352, 430), (470, 230), (214, 560), (590, 380), (668, 190), (760, 420), (872, 250), (470, 590), (986, 400), (884, 600))
CANE, CANE_LIT, CANE_INK = '#2F7A5C', '#8ACB96', '#0C2E30'


def star_festival():
    """The bamboo bows under twelve wishes; above it runs the river of stars."""
    p = sheet(232, ((0, '#071A34'), (0.4, '#0F3F5E'), (0.75, '#2F7A84'), (1, '#9CCBB0')), 1240, '#04101E', 0.3)
    river(p)
    for y, rise, tone in ((1110, 70, '#2A6A74'), (1200, 50, '#1B4E5C')):
        p.path(smooth([(LEFT - 20, y, 'c'), (160, y - rise), (420, y - rise * 0.3), (700, y - rise * 1.2), (960, y - rise * 0.2),
            (RIGHT + 20, y - rise, 'c'), (RIGHT + 20, 1400, 'c'), (LEFT - 20, 1400, 'c')]), tone)
    p.path(box(1240, HEIGHT), p.lin(((0, '#2E6A66'), (0.3, '#1A4650'), (1, '#08202E')), 0, 1240, 0, HEIGHT))
    twigs = cane(p, [(1190, 1330), (1130, 900), (1060, 620), (930, 470), (760, 420)], 34, 5)
    twigs += cane(p, [(-80, 1330), (20, 900), (140, 480), (360, 170), (680, 90), (960, 190), (1090, 330)], 54, 3)
    twigs += cane(p, [(30, 1330), (90, 1000), (170, 700), (320, 470), (540, 400), (700, 480)], 36, 4)
    for place, sign, tone in zip(PLACES, WISHES, STRIPS):
        wish(p, min(twigs, key=lambda q: ln(sub(q, (place[0], place[1] - 60)))), place, sign, tone)
    meadow(p)
    return p


def late_star_festival():
    """Everybody has gone. The game hangs a thirteenth wish on the last thread."""
    p = star_festival()
    shade(p, '#04101E', 0.42, 0.72, 0.5, 0.5)
    p.path(box(0, HEIGHT), '#04101E', op=0.3)
    glow(p, 1000, 790, 260, '#E6FFFA', 0.5)
    thread(p, (1024, 604), (1000, 714))
    return p


def last_wish():
    """Without a colour."""
    p = Pic(84, 180, 233, 1)
    p.open('transform="translate(42 4)"')
    strip(p, '今', '#FFFDF6')
    p.close()
    return p


def river(p):
    """The Milky Way as a river with waves, a star on each bank."""
    bed = [(RIGHT + 120, -80), (860, 210), (560, 400), (260, 610), (LEFT - 120, 760)]
    for w, op in ((380, 0.1), (320, 0.12), (270, 0.14)):
        p.path(brush(bed, [w, w * 0.9, w * 0.8, w * 0.9, w * 1.1]), '#CFF0F0', op=op)
    p.clip(brush(bed, [270, 243, 216, 243, 297]))
    p.waves(LEFT, -40, RIGHT - LEFT, 900, 44, 0.62)
    p.path(''.join(circle(p.r.uniform(LEFT, RIGHT), p.r.uniform(0, 860), p.r.uniform(1.5, 4.5)) for _ in range(300)), '#FFFDF0', op=0.9)
    p.close()
    for x, y, r in ((118, 150, 62), (700, 780, 56)):
        glow(p, x, y, r * 2, '#E6FFFA', 0.5)
        p.path(''.join(needle((x, y), a, r * (1, 0.5)[a // 45 % 2], r * 0.2) for a in range(0, 360, 45)), '#FFFFFF')


def cane(p, pts, width, twigs):
    """A bamboo that bends under what hangs on it; returns the ends of its twigs."""
    s, ends = sample(pts, 120), []
    w = lambda i: width * (1 - 0.84 * i / 120)
    joints = [0, 12, 23, 33, 43, 52, 61, 69, 77, 85, 92, 99, 106, 113, 120]
    for k, j in enumerate(joints[twigs:]):
        t = sub(s[min(j + 2, 120)], s[j - 2])
        deg = math.degrees(math.atan2(t[1], t[0]))
        for turn, long in ((46, 120), (-42, 100)):
            end = pol(s[j], long * p.r.uniform(0.8, 1.2), deg + turn)
            p.path(brush([s[j], lerp(s[j], end, 0.5), end], [5, 4, 2]), CANE, CANE_INK, 1.4)
            ends.append(end)
            leaves(p, end, deg + turn * 0.6)
            leaves(p, lerp(s[j], end, 0.5), deg + turn * 1.6, 0.8)
    for a, b in zip(joints, joints[1:]):
        part = s[a : b + 1 : max(1, (b - a) // 4)] + [s[b]]
        p.path(brush(part, [w(a) * 1.06, w((a + b) / 2) * 0.92, w(b) * 1.06], ends='rr'),
            p.lin(((0, '#4F9C6E'), (1, CANE)), part[0][0] - width, part[0][1], part[0][0] + width, part[0][1]), CANE_INK, 3)
        inner = [(x - w(a) * 0.2, y - w(a) * 0.08) for x, y in part[1:-1]]
        if len(inner) > 1:
            p.path(brush(inner, [w(a) * 0.1, w(a) * 0.18, w(b) * 0.1], ends='rr'), CANE_LIT)
    return ends


def leaves(p, at, deg, k=1):
    for i, turn in enumerate((-58, 56, -27, 28, 0)):
        p.path(blade(at, deg + turn, p.r.uniform(74, 108) * k, 20 * k, 6), ('#1F5E50', '#2F7A5C', '#4F9C6E')[i % 3], CANE_INK, 1.8)


def wish(p, twig, place, sign, tone):
    """A strip of paper with one great sign, on a thread from its twig."""
    x, y = place
    y = max(y, twig[1] + 30)
    thread(p, twig, (x, y + 14))
    p.open(f'transform="translate({x} {n(y)}) rotate({n(p.r.uniform(-7, 7))})"')
    strip(p, sign, tone)
    p.close()


def thread(p, twig, end):
    p.path(smooth([twig, lerp(twig, (end[0] + 6, end[1]), 0.5), end], False), 'none', '#F6EFDF', 3)


def strip(p, sign, tone):
    w, h = 76, 172
    p.path(box(0, h, -w / 2, w / 2), p.lin(((0, mix(tone, '#FFFFFF', 0.25)), (1, tone)), 0, 0, 0, h), '#0C2430', 3.4)
    p.disc(0, 14, 5, '#0C2430')
    p.path(glyph('brush', sign).around(0, h * 0.54, 76), '#231A2F', '#231A2F', 1.6)


def meadow(p):
    """Seven lights in the grass."""
    with p.grown(7) as c:
        for x, r in ((-10, 170), (60, 130), (1090, 160)):
            susuki(c, (x, 1360), r, '#163E4E', n=11, spread=100, w=15, droop=50)
            susuki(c, (x + 14, 1366), r * 0.8, '#246470', n=9, spread=110, w=13, droop=56)
        for i in range(34):
            susuki(c, (LEFT + i * 37, 1252 + i % 3 * 8), 64, ('#1B4E5C', '#246470', '#163E4E')[i % 3], n=8, spread=80, w=8, droop=50)
    for x, y in ((120, 1330), (300, 1300), (440, 1346), (590, 1306), (740, 1350), (884, 1304), (1010, 1340)):
        glow(p, x, y - 26, 130, '#FFD890', 0.6)
        glow(p, x, y + 6, 150, '#FFD890', 0.6, 0.3)
        p.path(poly((x - 25, y), (x + 25, y), (x + 21, y - 66), (x - 21, y - 66)), p.lin(((0, '#FFF9E6'), (1, '#F9C46A')), 0, y - 66, 0, y), '#3A1E1A', 4)
        p.path(box(y - 3, y + 7, x - 30, x + 30), '#3A1E1A')
    blades = ''
    for _ in range(330):
        x, y = p.r.uniform(LEFT, RIGHT), p.r.uniform(1300, 1860)
        size = (y - 900) / 9
        blades += blade((x, y), -90 + p.r.uniform(-30, 30), size * p.r.uniform(0.6, 1.2), size * 0.16, p.r.uniform(-12, 12))
    p.path(blades, p.lin(((0, '#4F9C86'), (0.4, '#24586A'), (1, '#0E2C3E')), 0, 1240, 0, HEIGHT), op=0.45)
