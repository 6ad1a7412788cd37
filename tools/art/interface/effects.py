"""Particles and full pictures behind a yaku."""
from calls import swath
from pic import *
from plants import cherry, maple
from plants.pampas import plume, susuki
from plants.pine import pine_pad
from sea import breakers


def sprite(w, h=None, scale=2):
    """A small picture drawn by its own function."""

    def wrap(fn):
        def draw():
            p = Pic(w, h or w, 7, scale)
            fn(p)
            return p

        return draw

    return wrap


PETAL = [(3, 20, 'c'), (15, 7), (33, 4), (46, 12, 'c'), (41, 19.5, 'c'), (46, 27, 'c'), (33, 36), (15, 33)]
CURLED = [(3, 20, 'c'), (16, 12), (34, 11), (46, 15, 'c'), (42, 19, 'c'), (45, 23, 'c'), (34, 24), (16, 26)]


@sprite(48, 40)
def cherry_petal(p):
    p.path(smooth(PETAL), p.lin(((0, '#FFFDF8'), (0.55, '#F8D3DA'), (1, '#EDA3B6')), 46, 4, 4, 38), '#D47F95', 1.1)
    p.path(brush([(6, 20), (18, 19), (32, 18)], [2.2, 1.4, 0.5], ends='cp'), '#E08FA3')


@sprite(48, 40)
def curled_petal(p):
    """Seen from its edge."""
    p.path(smooth(CURLED), p.lin(((0, '#F8D3DA'), (1, '#E08FA3')), 0, 10, 0, 28), '#D47F95', 1.1)
    p.path(smooth([(3, 20, 'c'), (18, 18), (34, 17), (43, 18.5, 'c'), (34, 24), (16, 26)]), '#FBE7EA')


@sprite(32)
def flake(p):
    """Snow from afar."""
    p.disc(16, 16, 16, p.rad(((0, ('#FFFFFF', 1)), (0.5, ('#FFFFFF', 0.92)), (1, ('#FFFFFF', 0))), 16, 16, 16))


@sprite(64)
def ginkgo_leaf(p):
    """The fan of a ginkgo."""
    d = smooth([(32, 42, 'c'), (14, 34), (3, 22, 'c'), (10, 9), (27, 5), (32, 14, 'c'), (37, 5), (54, 9), (61, 22, 'c'), (50, 34)])
    p.path(brush([(32, 40), (33, 52), (29, 62)], [2.4, 2.2, 3], ends='cc'), '#B97A1E')
    p.path(d, p.lin(((0, '#FBE08A'), (1, '#E0A52C')), 0, 4, 0, 42), '#A8691A', 1.4)
    p.path(''.join(brush([(32, 40), (32 + x * 0.6, 26), (32 + x, y)], [0.6, 1.2, 0.4], ends='pp') for x, y in ((-22, 18), (-13, 11), (13, 11), (22, 18))), '#C98A2A')


@sprite(80)
def firefly(p):
    p.disc(40, 40, 40, p.rad(((0, ('#F6FFB8', 0.95)), (0.16, ('#E4F58A', 0.75)), (0.45, ('#BEE05A', 0.24)), (1, ('#9AC83A', 0))), 40, 40, 40))
    p.disc(40, 40, 5, '#FFFFF0')


@sprite(200, 72, 1)
def ripple(p):
    """A ring on wet stone, seen from the side."""
    for k, op in ((0.96, 0.9), (0.56, 0.6)):
        p.path(smooth([(100 + 98 * k * math.cos(a * math.pi / 6), 36 + 34 * k * math.sin(a * math.pi / 6)) for a in range(12)]), 'none', '#EAF4FA', 4, op)


@sprite(120, 24, 1)
def glint(p):
    """Sun on a wave."""
    p.path(brush([(4, 14), (40, 9), (116, 13)], [1, 9, 1], ends='pp'), '#FFFFFF')


@sprite(64)
def maple_leaf(p):
    with p.grown(2) as c:
        maple.leaf(c, (32, 40), -90, 32)


@sprite(64)
def snow(p):
    d = ''
    for i in range(6):
        a = i * 60
        d += brush([(32, 32), pol((32, 32), 29, a)], [4.4, 2.6], ends='rr')
        for k, w in ((13, 11), (20, 8)):
            for s in (-52, 52):
                q = pol((32, 32), k, a)
                d += brush([q, pol(q, w, a + s)], [3, 1.6], ends='rr')
    p.path(d, '#FFFFFF', '#BFD2EA', 1)


@sprite(96)
def spark(p):
    c = (48, 48)
    p.disc(*c, 46, p.rad(((0, ('#FFF3C4', 0.75)), (0.4, ('#F3B84A', 0.28)), (1, ('#F3B84A', 0))), *c, 46))
    star = ''.join(
        needle(c, a, r, w) for a, r, w in ((0, 46, 9), (90, 46, 9), (180, 46, 9), (270, 46, 9), (45, 24, 7), (135, 24, 7), (225, 24, 7), (315, 24, 7))
    )
    p.path(star, '#FFFBE6')
    p.disc(*c, 6, '#FFFFFF')


@sprite(256, scale=1)
def glow(p):
    p.disc(128, 128, 128, p.rad(((0, ('#FFFFFF', 1)), (0.18, ('#FFFFFF', 0.72)), (0.5, ('#FFFFFF', 0.24)), (1, ('#FFFFFF', 0))), 128, 128, 128))


@sprite(96, 640, 1)
def ray(p):
    p.path('M48 640L0 0H96Z', p.lin(((0, ('#FFF3C4', 0)), (0.35, ('#F3D58A', 0.38)), (1, ('#FFF3C4', 0.95))), 0, 0, 0, 640))


@sprite(1200, scale=1)
def rays(p):
    """A whole wheel of rays, to turn slowly."""
    c = (600, 600)
    d = ''.join(
        f'M600 600L{n(q[0])} {n(q[1])}L{n(r[0])} {n(r[1])}Z' for a in range(0, 360, 18) for q, r in ((pol(c, 600, a - 4), pol(c, 600, a + 4)),)
    )
    p.path(d, p.rad(((0, ('#FFF3C4', 0.9)), (0.4, ('#F3D58A', 0.5)), (1, ('#E0A52C', 0))), *c, 600))


@sprite(320, scale=1)
def ring(p):
    p.disc(160, 160, 146, 'none', ('#FFF3C4'), 3, 0.9)
    p.disc(160, 160, 138, 'none', p.lin(LEAFGOLD, 0, 20, 0, 300), 9)
    p.disc(160, 160, 128, 'none', '#FFF3C4', 1.6, 0.6)


@sprite(40)
def gold_leaf(p):
    """A torn scrap of gold leaf, folded once, so that it flashes on one side."""
    p.path(smooth([(4, 8, 'c'), (15, 5), (22, 7, 'c'), (31, 4), (36, 11, 'c'), (33, 19), (36, 27, 'c'), (31, 35, 'c'), (20, 33), (9, 36, 'c'), (7, 27), (3, 19, 'c')]), p.lin(LEAFGOLD, 0, 0, 34, 40))
    p.path('M4 8L22 7L9 36L7 27L3 19Z', '#FFF6D0', op=0.85)
    p.path('M36 27L31 35L20 33Z', '#9A641A', op=0.7)


@sprite(180, 160)
def puff(p):
    """A ball of smoke, as a fox leaves it behind."""
    d = circle(90, 80, 48) + ''.join(circle(*pol((90, 80), 44, i * 52 - 90), (30, 24, 28, 22, 31, 25, 23)[i]) for i in range(7))
    p.path(d, INK, INK, 7)
    p.path(d, p.lin(((0, '#FFFDF6'), (0.6, '#F3E8D0'), (1, '#CDB9A8')), 0, 10, 0, 150))
    p.path(brush([(52, 96), (62, 114), (84, 120)], [1, 5, 1], ends='pp') + brush([(112, 66), (122, 78), (118, 94)], [1, 5, 1], ends='pp'), '#B9A293')


@sprite(40, 220, 1)
def rain(p):
    p.path(brush([(32, 4), (20, 110), (8, 216)], [1, 6, 1], ends='pp'), '#DCE8F6', op=0.85)


@sprite(700, 520, 1)
def ink(p):
    """A splash: one heavy blot with drops flung round it."""
    c = (350, 260)
    blot = []
    for i in range(44):
        a = i * 360 / 44
        far = 150 * (1 + 0.10 * math.sin(i * 1.7) + p.r.uniform(-0.07, 0.07)) * (1.3 if i % 22 in (0, 1, 21) else 1)
        if i % 4 == 0:
            far *= p.r.uniform(1.12, 1.5)
        blot.append((c[0] + far * 1.25 * math.cos(math.radians(a)), c[1] + far * 0.86 * math.sin(math.radians(a))))
    d = smooth(blot)
    for _ in range(46):
        a = p.r.uniform(0, 360)
        far = p.r.uniform(1.15, 1.75)
        r = p.r.uniform(2.5, 15) * (2 - far)
        x, y = c[0] + 190 * far * math.cos(math.radians(a)), c[1] + 142 * far * math.sin(math.radians(a))
        turn = math.degrees(math.atan2(y - c[1], x - c[0]))
        long = p.r.uniform(1, 2.4)
        d += smooth(
            [
                pol((x, y), r * long, turn),
                pol((x, y), r, turn + 70),
                pol((x, y), r, turn + 150),
                pol((x, y), r, turn + 210),
                pol((x, y), r, turn + 290),
            ]
        )
    p.path(d, INK)


def stroke(fill):
    def draw():
        p = Pic(1080, 260, 6, 1)
        swath(p, 10, 34, 1050, 200, fill)
        return p

    return draw


@sprite(1080, 300, 1)
def slash(p):
    """The cut of light that crosses the screen with a call."""
    p.path(
        brush([(0, 250), (420, 170), (1080, 40)], [2, 74, 2], ends='pp'),
        p.lin(((0, ('#F3D58A', 0)), (0.5, ('#F3D58A', 0.75)), (1, ('#F3D58A', 0))), 0, 0, 1080, 0),
    )
    p.path(brush([(40, 242), (460, 160), (1050, 46)], [1, 30, 1], ends='pp'), '#FFFDF2')


def ground(seed, sky, grain, w=1080, h=1920):
    p = Pic(w, h, seed, 1)
    p.path(f'M0 0H{w}V{h}H0Z', p.lin(sky, 0, 0, 0, h))
    p.grain(0, 0, w, h, grain, 0.22, 26)
    return p


def wheel(p, c, col, op, step=18, reach=2000):
    """Rays from c to the edges, as wide as the gaps between them."""
    p.path(
        ''.join(
            f'M{c[0]} {c[1]}L{n(a[0])} {n(a[1])}L{n(b[0])} {n(b[1])}Z'
            for t in range(0, 360, step)
            for a, b in ((pol(c, reach, t - step / 4), pol(c, reach, t + step / 4)),)
        ),
        col,
        op=op,
    )


def sun():
    p = ground(51, ((0, '#6F1420'), (0.45, '#B5301F'), (1, '#E58A45')), '#5A121C')
    c = (540, 620)
    wheel(p, c, '#F0A14E', 0.34, reach=3200)
    p.disc(*c, 420, p.rad(((0.6, ('#FFE9B4', 0.7)), (1, ('#FFE9B4', 0))), *c, 420))
    p.disc(*c, 300, p.lin(((0, '#FFF3CF'), (0.6, '#F8CF72'), (1, '#EFA23C')), 0, 320, 0, 920))
    p.mist([(-60, 460, 860, 44), (-60, 350, 904, 38), (640, 1140, 330, 44), (760, 1140, 374, 38), (700, 1140, 1020, 40)], PALE, 0.92)
    breakers(p, 1560, (('#3D6B93', WASHI), ('#22395B', '#B9CBDC'), ('#14203A', '#5C7FA3')))
    return p


def moon():
    p = ground(52, ((0, '#090D24'), (0.5, '#1D2E5E'), (1, '#5C6FA6')), '#070A1A')
    c = (540, 640)
    p.disc(*c, 620, p.rad(((0.5, ('#FFF3CF', 0.5)), (1, ('#FFF3CF', 0))), *c, 620))
    p.disc(*c, 350, p.lin(((0, '#FFFEF6'), (0.6, '#FBF1D4'), (1, '#EFD69C')), 0, 290, 0, 990))
    p.path(''.join(circle(p.r.uniform(0, 1080), p.r.uniform(20, 560), p.r.uniform(1.4, 3.6)) for _ in range(70)), '#EAF0FA', op=0.7)
    p.mist([(-60, 520, 820, 44), (-60, 380, 864, 38), (620, 1140, 440, 44), (760, 1140, 484, 38)], '#8FA6CC', 0.82)
    with p.further(1200, 0), p.grown(5) as c2:
        for x, h, b, s in (
            (60, 720, 110, 1),
            (180, 560, 130, 1),
            (20, 520, 20, 1),
            (1020, 700, -120, -1),
            (900, 520, -110, -1),
            (1070, 560, -20, -1),
        ):
            plume(
                c2,
                [(x, 1920), (x + b * 0.1, 1920 - h * 0.4), (x + b * 0.5, 1920 - h * 0.75), (x + b, 1920 - h)],
                L=190,
                side=s,
                w=13,
                sw=8,
                n=14,
                cols=('#8A93B4', '#C4CEE2', '#F4F6FA'),
                sc='#1B2440',
            )
        for i in range(12):
            susuki(c2, (i * 100 - 10, 1930), 250 - 90 * math.sin(i / 11 * 3.14), ['#0E1530', '#18234A'][i % 2], n=9, spread=84, w=15, droop=70)
    return p


def waves():
    p = ground(53, ((0, '#E8DCC0'), (0.5, '#C9D6D2'), (1, '#8FAFC6')), '#8A7A5A')
    c = (540, 560)
    p.disc(*c, 250, p.lin(((0, '#D9472F'), (1, '#E8895A')), 0, 310, 0, 810))
    p.mist([(-60, 420, 620, 40), (-60, 330, 660, 34), (680, 1140, 400, 40), (780, 1140, 440, 34)], '#FFFDF6', 0.9)
    breakers(
        p,
        1010,
        (
            ('#7FA3BE', WASHI),
            ('#4C7CA0', WASHI),
            ('#2F5B86', '#DCE8F0'),
            ('#22395B', '#B9CBDC'),
            ('#182A48', '#8FAFC6'),
            ('#101C34', '#5C7FA3'),
            ('#0B1428', '#3D5C8A'),
        ),
    )
    return p


def blossoms():
    """Boughs in full bloom above, a sea of blossoms below, petals in between."""
    p = ground(54, ((0, '#5E9CC4'), (0.34, '#BFD9E4'), (0.62, '#FBE3DC'), (1, '#E59AAE')), '#B9596F')
    c = (540, 700)
    wheel(p, c, '#FFFFFF', 0.2, reach=3200)
    p.disc(*c, 330, p.lin(((0, '#FFFDF6'), (1, '#FBE3DC')), 0, 370, 0, 1030), op=0.92)
    p.mist([(-60, 300, 560, 40), (-60, 220, 600, 34), (800, 1140, 900, 40), (880, 1140, 940, 34)], '#FFFFFF', 0.75)
    with p.further(1080, 0), p.grown(9, 'transform="scale(3)"') as k:
        for side in (1, -1):
            x = lambda v: v if side > 0 else 360 - v
            cherry.bark(k, [(x(-20), 70), (x(40), 58), (x(96), 66), (x(140), 52)], [30, 20, 12, 5])
            for u, y, w, rows in ((24, 40, 130, 3), (92, 62, 96, 2), (140, 52, 70, 2), (10, 108, 80, 2)):
                cherry.cloud(k, x(u), y, w, rows, leaves=0)
        for u, y, w, rows in ((180, 596, 300, 3), (40, 616, 190, 4), (320, 616, 190, 4), (180, 652, 260, 3)):
            cherry.cloud(k, u, y, w, rows, leaves=0)
    u = p.r.uniform
    p.path(''.join(blade((u(60, 1020), u(340, 1560)), u(0, 360), u(26, 44), u(18, 26), 4, base=0.2) for _ in range(34)), '#FDE8EB', '#D9748A', 2)
    return p


def leaves():
    """Maples in their colours, above and on the ground."""
    p = ground(55, ((0, '#7A3418'), (0.36, '#DE8A2A'), (0.7, '#F6D58A'), (1, '#C8602E')), '#8A4A1C')
    c = (540, 700)
    wheel(p, c, '#FBE6AE', 0.34, reach=3200)
    p.disc(*c, 320, '#FFF8E2', op=0.92)
    p.mist([(-60, 320, 1010, 40), (-60, 240, 1050, 34), (780, 1140, 420, 40), (860, 1140, 460, 34)], '#FFF3CF', 0.75)
    tones = maple.VERMILION, maple.CRIMSON, maple.GOLD
    with p.further(1080, 0), p.grown(10) as k:
        for side in (0, 1080):
            x = lambda v: abs(side - v)
            k.path(brush([(x(-40), 250), (x(140), 170), (x(300), 190), (x(470), 120)], [46, 34, 20, 6], ends='cp'), '#3A2119', '#1F100C', 4)
            for i, (u, y) in enumerate(((30, 90), (150, 60), (270, 90), (400, 60), (60, 240), (190, 210), (310, 240), (440, 170), (20, 380), (130, 350), (40, 500))):
                bigger(k, (x(u), y), k.r.uniform(2.3, 3), maple.leaf, k.r.uniform(60, 120), 50, tones[(i + side) % 3])
        for row in range(4):
            for i in range(9):
                at = i * 136 + row % 2 * 68 - 20, 1640 + row * 84 + k.r.uniform(-22, 22)
                bigger(k, at, k.r.uniform(2.4, 3), maple.leaf, k.r.uniform(0, 360), 50, tones[(i * 2 + row) % 3])
        for at, size in (((210, 720), 1.5), ((880, 860), 1.7), ((300, 1240), 1.9), ((760, 1400), 1.6), ((120, 1060), 1.4)):
            bigger(k, at, size, maple.leaf, k.r.uniform(0, 360), 50, k.r.choice(tones))
    return p


def plain():
    """what most yaku appear before: a lacquered night with its gold along the edges, so that any girl stands out"""
    p = ground(56, ((0, '#241430'), (0.5, '#5A2E4E'), (1, '#A05A5E')), '#1A0E1C')
    c = (540, 640)
    wheel(p, c, '#F3D58A', 0.13, reach=3200)
    p.disc(*c, 560, p.rad(((0.3, ('#F6CF92', 0.5)), (1, ('#F6CF92', 0))), *c, 560))
    p.disc(*c, 404, 'none', p.lin(LEAFGOLD, 0, 236, 0, 1044), 7)
    p.disc(*c, 384, p.lin(((0, '#8A4468'), (1, '#D98A76')), 0, 256, 0, 1024), GOLD, 2)
    p.mist([(-60, 300, 420, 46), (-60, 220, 466, 40), (800, 1140, 820, 46), (880, 1140, 866, 40)], '#F3C9A0', 0.5)
    with p.further(1080, 0):
        p.waves(0, 1440, 1080, 480, 90, 0.7)
    with p.further(1080, 0), p.grown(12) as k:
        for side in (0, 1080):
            for x, y, w in ((120, 60, 420), (40, 190, 300)):
                pine_pad(k, abs(side - x), y, w, rows=2, r=84)
    return p


def families():
    particles = {
        'petal': cherry_petal,
        'petal-curled': curled_petal,
        'leaf': maple_leaf,
        'leaf-gold': ginkgo_leaf,
        'snow': snow,
        'flake': flake,
        'firefly': firefly,
        'ripple': ripple,
        'glint': glint,
        'spark': spark,
        'glow': glow,
        'ray': ray,
        'rays': rays,
        'ring': ring,
        'gold-leaf': gold_leaf,
        'rain': rain,
        'puff': puff,
        'ink': ink,
        'slash': slash,
        'stroke-ink': stroke(INK),
        'stroke-red': stroke(RED),
        'stroke-white': stroke('#FFFDF6'),
    }
    grounds = {'sun': sun, 'moon': moon, 'waves': waves, 'blossoms': blossoms, 'leaves': leaves, 'plain': plain}
    return {f'fx/{name}': draw for name, draw in particles.items()} | {f'SkillEffect/back_{name}': draw for name, draw in grounds.items()}
