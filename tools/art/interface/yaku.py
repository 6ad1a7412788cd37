"""The logos of the yaku: an emblem of what its cards show, and over it the name in brush letters.

Both pictures have the same size, so that they lie right on one another and can arrive one by one.
"""
from figures.boar import boar
from figures.butterfly import BLUE as BLUE_WING, GOLD as GOLD_WING, butterfly
from figures.crane import crane
from figures.cup import cup
from figures.goose import goose
from figures.phoenix import phoenix
from figures.rain_man import umbrella
from figures.stag import stag
from lettering import call
from pic import *
from plants import cherry, maple, plum
from plants.kiku import kiku
from plants.paulownia import leaf as paulownia
from plants.pampas import plume, susuki
from plants.pine import pine_pad
from plants.willow import willow
from ribbon import BLUE, RED as RED_SLIP, cord, ribbon

W, H = 1000, 600
C, R = (500, 300), 222
TOP, FOOT = C[1] - R, C[1] + R

RED_SKY = ((0, '#7A1620'), (0.5, RED), (1, '#F0A14E'))
NIGHT_SKY = ((0, '#0B1230'), (0.55, '#22395B'), (1, '#6A88AE'))
GOLD_SKY = ((0, '#D9942A'), (0.4, '#F0BE58'), (1, '#FBEFD0'))
SPRING_SKY = ((0, '#7C9FBA'), (0.5, '#B9CBD6'), (1, '#F2BFC6'))
PLUM_SKY = ((0, '#2A1838'), (0.5, '#6B4478'), (1, '#D9A5B0'))
PINE_SKY = ((0, '#16352B'), (0.6, '#3A7A62'), (1, '#A7C59A'))


def emblem(sky, rays=0):
    """A disc with a scene in it. Rays round it reach that far to the sides. The scene may return what is drawn over the rim."""

    def wrap(scene):
        def draw():
            p = Pic(W, H, 5, 1)
            if rays:
                p.path(beams(rays, H / 2), p.lin(LEAFGOLD, 0, TOP, 0, FOOT))
            p.disc(C[0], C[1] + 9, R + 9, '#0B0710', op=0.4)
            p.disc(*C, R + 9, '#2C1B1F')
            p.disc(*C, R + 5, p.lin(LEAFGOLD, 0, TOP, 0, FOOT))
            p.clip(circle(*C, R))
            p.path(circle(*C, R), p.lin(sky, 0, TOP, 0, FOOT))
            p.grain(C[0] - R, TOP, 2 * R, 2 * R, '#2A1016', 0.16)
            over = scene(p)
            p.close()
            if over:
                over()
            return p

        return draw

    return wrap


def beams(wide, high):
    """Rays that end on an ellipse, every other one earlier."""
    out = ''
    for i in range(0, 48, 2 if wide == high else 1):
        a = i * 7.5
        turn = math.radians(a)
        long = wide * high / math.hypot(high * math.cos(turn), wide * math.sin(turn)) - R - 16
        out += needle(pol(C, R + 16, a), a, long * (1 if i % 4 == 0 else 0.7), 24)
    return out


def sun(p, y=250, r=120, tones=('#FBE6AE', '#F0B04A')):
    p.disc(C[0], y, r, p.lin(tuple(enumerate(tones)), 0, y - r, 0, y + r))


def moon(p, y=250, r=150):
    sun(p, y, r, ('#FFFEF6', '#F3DCA4'))


def stripes(p, y):
    """The curtain of a party under the blossoms."""
    p.path(f'M270 {y}H730V540H270Z', '#FFFBF1', '#5A1620', 3)
    p.path(''.join(f'M{x} {y}h34v130h-34Z' for x in range(284, 720, 68)), CRIM)
    p.path(f'M270 {y}H730', 'none', GOLD, 8)


def hill(c, tones=('#4F7048', '#3B6349', '#2B4F40')):
    for row in range(3):
        for i in range(7):
            susuki(
                c, (290 + (i + row % 2 * 0.5) * 70, 500 + row * 40 - 30 * math.sin(i / 6 * math.pi)), 78, tones[row], n=8, spread=92, w=7, droop=78
            )


def plum_flower(c, q):
    bigger(c, q, c.r.uniform(1.2, 1.6), plum.plum, 25)


def petals(c, spots):
    for x, y in spots:
        bigger(c, (x, y), c.r.uniform(1.2, 1.7), cherry.cherry, 24, None, c.r.choice((cherry.PINK, cherry.PALE, cherry.DEEP)))


@emblem(RED_SKY, rays=470)
def goko(p):
    """The greatest: all five lights at once, round the letters."""
    p.disc(500, 176, 190, p.rad(((0.5, ('#FFE7A8', 0.8)), (1, ('#FFE7A8', 0))), 500, 176, 190))
    moon(p, 176, 112)
    p.mist([(250, 420, 250, 18), (250, 390, 268, 15), (610, 760, 300, 18), (640, 760, 285, 15)], PALE, 0.9)
    stripes(p, 410)

    def over():
        with p.grown(3) as c:
            with c.moved((84, 2), 0, 0.86):
                crane(c)
            with c.moved((644, 18), 0, 0.73):
                phoenix(c)
            pine_pad(c, 282, 540, 270, rows=2, r=48)
            with c.moved((656, 520), 0, 1.16):
                umbrella(c, 0, 0, 108, 18, 70, 7)

    return over


@emblem(GOLD_SKY, rays=H / 2)
def shiko(p):
    """All lights but the one in the rain."""
    sun(p, 230, 126, ('#FFFDF2', '#FBE6AE'))
    p.mist([(250, 400, 300, 18), (250, 370, 318, 15), (620, 760, 160, 18), (660, 760, 178, 15)], '#FFFBEA', 0.9)
    stripes(p, 426)

    def over():
        with p.grown(4) as c:
            cherry.cloud(c, 470, 122, 190, 2, 30, leaves=0)
            with c.moved((44, 40), 0, 0.74):
                phoenix(c)
            with c.moved((690, 60), 0, 0.84):
                crane(c)
            pine_pad(c, 730, 552, 260, rows=2, r=48, tones=('lit', 'mid'))

    return over


@emblem(((0, '#16263F'), (0.6, '#42648C'), (1, '#C9D6D8')))
def ame_shiko(p):
    """Three lights and the umbrella."""
    moon(p, 330, 116)
    d = ''.join(needle((p.r.uniform(250, 780), p.r.uniform(60, 480)), 104, p.r.uniform(60, 120), 2.6) for _ in range(90))
    p.path(d, '#DCE8F0', op=0.6)
    with p.grown(5) as c:
        for x, long in ((330, 300), (390, 210), (640, 230), (700, 320)):
            willow(c, [(x, 60), (x + 14, 60 + long * 0.5), (x - 6, 60 + long)], L=40, w=13, gap=16, sw=3)

    def over():
        with p.grown(6) as c:
            with c.moved((500, 150), 0, 1.9):
                umbrella(c, 0, 0, 108, 18, 62, 0)
            cherry.cloud(c, 280, 480, 210, 3, 30, leaves=0)
            with c.moved((650, 204), 0, 0.68):
                crane(c)
            pine_pad(c, 716, 560, 200, rows=2, r=40)

    return over


@emblem(PLUM_SKY)
def sanko(p):
    """The moon, the crane and the blossoms."""
    moon(p, 236, 140)
    p.mist([(250, 440, 330, 18), (250, 400, 348, 15), (600, 760, 170, 18), (640, 760, 188, 15)], '#E9BFB4', 0.85)
    with p.grown(7) as c:
        hill(c)

    def over():
        with p.grown(7) as c:
            cherry.bark(c, [(800, 146), (700, 118), (600, 126), (520, 110)], [28, 20, 13, 6])
            for x, y, w in ((690, 152, 250), (560, 126, 150), (766, 214, 130)):
                cherry.cloud(c, x, y, w, 2, 31, leaves=0)
            with c.moved((110, 40), 0, 0.88):
                crane(c)
            pine_pad(c, 290, 548, 260, rows=2, r=48)
            petals(c, [(730, 420), (776, 350)])

    return over


@emblem(SPRING_SKY)
def hanami(p):
    sun(p, 270, 130, ('#FFFDF6', '#FBE3DC'))
    stripes(p, 412)

    def over():
        with p.grown(8) as c:
            cherry.bark(c, [(250, 250), (330, 170), (460, 120), (620, 118), (770, 190)], [30, 26, 22, 18, 8])
            for x, y, w in ((500, 146, 240), (352, 202, 230), (650, 196, 240)):
                cherry.cloud(c, x, y, w, 3, 29, leaves=0)
            petals(c, [(250, 330), (752, 330), (296, 474), (708, 470)])
            cup(c, 500, 490, 106, 43, -4)

    return over


@emblem(NIGHT_SKY)
def tsukimi(p):
    moon(p, 262, 168)
    p.mist([(250, 400, 340, 20), (250, 370, 360, 16), (620, 760, 150, 20), (660, 760, 170, 16)], '#8FA6CC', 0.85)

    def over():
        with p.grown(9) as c:
            for x, h, b, s in ((300, 340, -40, -1), (350, 400, 10, -1), (690, 410, 10, 1), (740, 330, 50, 1)):
                plume(c, [(x, 520), (x + b * 0.1, 520 - h * 0.4), (x + b * 0.5, 520 - h * 0.75), (x + b, 520 - h)], L=96, side=s, w=7, sw=4, n=13)
            for i in range(6):
                susuki(c, (340 + i * 64, 524), 80, ['#2B4F40', '#1F3A3E'][i % 2], n=9, spread=92, w=8, droop=76)
            cup(c, 500, 474, 118, 48, -4)

    return over


@emblem(((0, '#3E2A5E'), (0.5, '#A0628A'), (1, '#F6CF92')))
def nomi(p):
    moon(p, 250, 150)

    def over():
        with p.grown(10) as c:
            cup(c, 500, 462, 150, 62, -4)
            cherry.cloud(c, 350, 156, 180, 2, 30, leaves=0)
            petals(c, [(690, 130), (740, 210), (268, 330), (736, 420)])

    return over


@emblem(GOLD_SKY)
def inoshikacho(p):
    sun(p, 262, 126, ('#FFFDF2', '#FBE6AE'))

    def over():
        with p.grown(11) as c:
            for i, (x, y, turn) in enumerate(((270, 380, 160), (300, 448, 130), (700, 452, 50), (736, 384, 20))):
                bigger(c, (x, y), 1.35, maple.leaf, turn, 50, (maple.VERMILION, maple.CRIMSON, maple.GOLD)[i % 3])
            with c.moved((420, 240), 0, 0.93):
                stag(c)
            with c.moved((504, 482), 4, 0.92):
                boar(c)
            with c.moved((660, 130), 24, 0.86):
                butterfly(c, GOLD_WING)
            with c.moved((754, 250), -20, 0.5):
                butterfly(c, BLUE_WING, 0.9)

    return over


def slips(p, places, writing=()):
    """Ribbons tied to a branch, each (x, bend, colours); the middle of the writing stays empty, since the name covers it."""
    xs = [x for x, _, _ in places]
    a, b = min(xs) - 110, max(xs) + 120
    with p.grown(12) as c:
        plum.branch(c, [(a, 50), (lerp1(a, b, 0.3), 18), (lerp1(a, b, 0.7), 26), (b, 8)], [26, 22, 16, 7])
        for i, (x, bend, colours) in enumerate(places):
            line = [(x, 50), (x + bend, 160), (x + bend * 0.6, 290), (x - bend * 0.4, 420), (x - bend * 0.2, 560)]
            text = writing[i] if writing else ''
            ribbon(c, line, text, colours or RED_SLIP, 100, 82, 18, 394 / max(1, len(text) - 1))
            cord(c, (x, 62), (x + 4, 18))


def lerp1(a, b, t):
    return a + (b - a) * t


@emblem(((0, '#DDB98C'), (0.5, '#F6EFDF'), (1, '#F2BFC6')))
def akatan(p):
    def over():
        slips(p, ((364, 12, None), (500, -10, None), (636, 12, None)), ('あ　　　し', 'み　　の', 'あ　　　し'))
        with p.grown(13) as c:
            [plum_flower(c, q) for q in ((300, 74), (440, 52), (566, 70), (716, 52), (290, 420), (716, 440))]

    return over


@emblem(((0, '#5C7FA3'), (0.5, '#E6EDEC'), (1, '#F3D58A')))
def aotan(p):
    def over():
        slips(p, ((372, 12, BLUE), (500, -10, BLUE), (628, 12, BLUE)))
        with p.grown(14) as c:
            kiku(c, (292, 420), 66)
            kiku(c, (716, 190), 58)
            bigger(c, (700, 460), 1.5, maple.leaf, 40, 50, maple.CRIMSON)
            bigger(c, (300, 190), 1.3, maple.leaf, 200, 50, maple.VERMILION)

    return over


@emblem(((0, '#8A5A2C'), (0.5, '#F3D58A'), (1, '#FFFBEA')), rays=H / 2)
def book(p):
    return lambda: slips(p, ((330, 12, None), (443, -10, BLUE), (557, 10, None), (670, -12, BLUE)), ('あ　　　し', '', 'み　　の', ''))


@emblem(((0, '#6F1A29'), (0.6, '#D9633A'), (1, '#F6CF92')))
def tane(p):
    moon(p, 270, 140)
    with p.grown(15) as c:
        hill(c)

    def over():
        with p.grown(16) as c:
            for x, y, turn, k, pose in ((690, 120, 8, 0.8, 'up'), (500, 104, 10, 0.84, 'spread'), (318, 150, 6, 0.9, 'up')):
                with c.moved((x, y), turn, k):
                    goose(c, pose)

    return over


@emblem(PINE_SKY)
def tan(p):
    """Slips of every kind on one branch, none of them special."""
    with p.grown(17) as c:
        for x, long in ((300, 330), (430, 250), (570, 260), (710, 340)):
            willow(c, [(x, 70), (x + 14, 70 + long * 0.5), (x - 6, 70 + long)], L=44, w=14, gap=17, sw=3)

    def over():
        with p.grown(19) as c:
            plum.branch(c, [(266, 62), (410, 22), (600, 30), (752, 8)], [26, 22, 16, 7])
            for x, y, turn, size, colours in ((364, 44, 7, 0.74, BLUE), (640, 40, -7, 0.74, RED_SLIP), (500, 30, 0, 1, RED_SLIP)):
                with c.moved((x, y), turn, size):
                    ribbon(c, [(0, 20), (12, 130), (6, 260), (-8, 390), (-2, 530)], '', colours, 100, 82, 18, 100)
                    cord(c, (0, 32), (4, -14))

    return over


@emblem(((0, '#5E6F35'), (0.5, '#A7B55A'), (1, '#F6EFDF')))
def kasu(p):
    sun(p, 262, 126, ('#FFFDF2', '#F3E3B0'))

    def over():
        with p.grown(18) as c:
            for x, y, turn, tone in ((352, 440, 62, 0), (648, 440, 118, 0)):
                paulownia(c, (x, y), turn, 112, tone)
            pine_pad(c, 500, 548, 270, rows=2, r=46)
            for i, (x, y, turn) in enumerate(((300, 196, 200), (372, 118, 236), (628, 118, 304), (700, 196, 340))):
                bigger(c, (x, y), 1.4, maple.leaf, turn, 50, (maple.VERMILION, maple.GOLD)[i % 2])
            kiku(c, (500, 92), 62)

    return over


def hand(p, cards, width):
    """Cards laid out before the disc, each (number, x, y, turn)."""
    folder = Path(__file__).resolve().parents[3] / 'content/art/cards'
    high = width * 540 / 330
    for number, x, y, turn in cards:
        p.open(f'transform="rotate({turn} {x} {y})"')
        p.shadow(x - width / 2, y - high / 2, width, high, 9, 14, 10, 0.4)
        p.put(str(folder / f'62000{number}.svg'), x - width / 2, y - high / 2, width)
        p.close()


@emblem(RED_SKY)
def teshi(p):
    """All four cards of one month."""
    p.mist([(250, 470, 420, 18), (250, 440, 438, 15), (540, 760, 474, 18), (570, 760, 456, 15)], PALE, 0.9)
    return lambda: hand(p, (('083', 262, 196, -21), ('082', 420, 146, -7), ('081', 580, 146, 7), ('080', 738, 196, 21)), 164)


@emblem(NIGHT_SKY)
def kuttsuki(p):
    """Pairs of the same month."""
    p.mist([(250, 450, 250, 18), (250, 410, 268, 15), (560, 760, 330, 18), (600, 760, 348, 15)], '#5F7BA6', 0.9)
    return lambda: hand(p, (('013', 262, 152, -17), ('012', 352, 128, -5), ('083', 648, 128, 5), ('082', 738, 152, 17),
        ('053', 296, 448, 12), ('052', 386, 464, 2), ('123', 614, 464, -2), ('121', 704, 448, -12)), 136)


LOGOS = {
    'gokou': ('五光', 340, goko),
    'youkou': ('四光', 340, shiko),
    'ameyoukou': ('雨四光', 290, ame_shiko),
    'sankou': ('三光', 340, sanko),
    'hanami': ('花見で一杯', 240, hanami),
    'tukimi': ('月見で一杯', 240, tsukimi),
    'nomi': ('のみ', 340, nomi),
    'inosikatyou': ('猪鹿蝶', 300, inoshikacho),
    'akatan': ('赤短', 340, akatan),
    'aotan': ('青短', 340, aotan),
    'buku': ('ぶっく', 300, book),
    'tane': ('たね', 340, tane),
    'tan': ('たん', 340, tan),
    'kasu': ('かす', 340, kasu),
    'teyotu': ('手四', 340, teshi),
    'kutuki': ('くっつき', 270, kuttsuki),
}

EMBLEM = 210, 10, 580, 580  # the middle of such a picture


def letters(text, size):
    def draw():
        p = Pic(W, H, len(text) + size, 1)
        call(p, text, *C, size, W - 80)
        return p

    return draw


def families():
    """Names and emblems; the middle of an emblem is also the icon of its yaku."""
    out = {}
    for name, (text, size, scene) in LOGOS.items():
        back = f'SkillEffect/logo_yaku_{name}_back'
        out |= {f'SkillEffect/logo_yaku_{name}': letters(text, size), back: scene}
        out[f'ui/yaku-{name}'] = lambda back=back: Copy(back, part=EMBLEM, size=(128, 128))
    return out
