"""Full pictures for waiting, the busy flower, the mark under a finger and the cursors."""
from pathlib import Path

from controls import flower
from effects import ground, wheel
from things import event as lantern
from labels import write
from nap import nap
from pic import *
from plants.kiku import petal
from plants.pine import pine_pad
from plants.trunk import trunk
from sea import breakers

CARDS = Path(__file__).resolve().parents[3] / 'content/art/cards'


def sail():
    """A boat runs before the wind under the moon."""
    p = ground(71, ((0, '#0B1230'), (0.45, '#2C4478'), (0.75, '#C58C9A'), (1, '#F3C9A0')), '#0B1230')
    c = (640, 620)
    p.disc(*c, 560, p.rad(((0.4, ('#FFF3CF', 0.5)), (1, ('#FFF3CF', 0))), *c, 560))
    p.disc(*c, 270, p.lin(((0, '#FFFEF6'), (1, '#F3DCA4')), 0, 350, 0, 890))
    p.mist([(-60, 460, 420, 44), (-60, 340, 464, 38), (620, 1140, 780, 44), (740, 1140, 824, 38)], '#E9BFB4', 0.8)
    p.path(smooth([(-20, 1130, 'c'), (180, 1040), (360, 1100), (560, 1060), (1100, 1130, 'c'), (1100, 1300, 'c'), (-20, 1300, 'c')]), '#4C5C8E')
    breakers(p, 1140, (('#7FA3BE', WASHI),))
    boat(p, 470, 1174)
    breakers(p, 1270, (('#4C7CA0', WASHI), ('#2F5B86', '#DCE8F0'), ('#22395B', '#B9CBDC'), ('#182A48', '#8FAFC6'), ('#101C34', '#5C7FA3')))
    with p.grown(4) as k:
        trunk(k, [(1130, 120), (960, 190), (820, 180), (700, 240)], [70, 52, 34, 14])
        pine_pad(k, 900, 250, 330, rows=2, r=60)
        pine_pad(k, 720, 300, 250, rows=2, r=54)
        pine_pad(k, 1040, 140, 260, rows=2, r=60)
    return p


def boat(p, x, y):
    p.path(f'M{x - 8} {y - 560}h16v560h-16Z', '#6A4030', '#2E1410', 4)
    p.path(
        smooth(
            [
                (x - 190, y - 500, 'c'),
                (x, y - 520),
                (x + 190, y - 500, 'c'),
                (x + 236, y - 300),
                (x + 200, y - 90, 'c'),
                (x, y - 60),
                (x - 200, y - 90, 'c'),
                (x - 164, y - 300),
            ]
        ),
        '#FFF9EA',
        '#2C1B1F',
        6,
    )
    for i in (-2, -1, 1, 2):
        p.path(f'M{x + i * 62} {y - 508 + abs(i) * 6}Q{x + i * 62 + 40} {y - 300} {x + i * 66} {y - 74 - abs(i) * 6}', 'none', '#CDBB95', 4)
    p.disc(x + 20, y - 300, 92, RED)
    flower(p, x + 20, y - 300, 74, '#FFF9EA', RED)
    p.path(
        smooth([(x - 290, y - 40, 'c'), (x - 120, y + 6), (x + 150, y + 6), (x + 330, y - 90, 'c'), (x + 250, y + 90, 'c'), (x - 210, y + 90, 'c')]),
        p.lin(((0, '#A8683F'), (1, '#5A3020')), 0, y - 80, 0, y + 90),
        '#2C1410',
        6,
    )
    p.path(brush([(x - 260, y - 8), (x, y + 44), (x + 290, y - 40)], [3, 9, 3], ends='pp'), '#E0A060')
    p.path(brush([(x + 300, y - 70), (x + 318, y - 190), (x + 372, y - 210)], [11, 8, 5], ends='cr'), '#6A4030', '#2E1410', 3)
    light = (x + 370, y - 146)
    p.disc(*light, 150, p.rad(((0, ('#FFD98C', 0.6)), (1, ('#FFD98C', 0))), *light, 150))
    p.put(lantern(), light[0] - 56, light[1] - 62, 112)


def fireworks():
    """Summer festival by the river."""
    p = ground(72, ((0, '#0A0E26'), (0.6, '#20285A'), (1, '#6A4A7E')), '#05081A')
    for x, y, R, cols in (
        (330, 480, 300, ('#F3D58A', '#E0603C', '#FFF3CF')),
        (800, 760, 220, ('#8FC3D8', '#FFFDF6', '#4C7CA0')),
        (770, 300, 170, ('#E38EAE', '#FBE3DC', '#B5406A')),
    ):
        p.disc(x, y, R * 1.3, p.rad(((0, (cols[0], 0.34)), (1, (cols[0], 0))), x, y, R * 1.3))
        for k, (r0, r1, count, col) in enumerate(((0.62, 1.0, 36, cols[0]), (0.34, 0.62, 24, cols[1]), (0.10, 0.30, 12, cols[2]))):
            d = ''
            for i in range(count):
                a = i * 360 / count + k * 5
                d += brush(
                    [pol((x, y), R * r0, a), pol((x, y), R * (r0 + r1) / 2, a + 1), pol((x, y), R * r1, a + 2.4)],
                    [1, R * 0.016, R * 0.034],
                    ends='pr',
                )
                d += circle(*pol((x, y), R * (r1 + 0.07), a + 3), R * 0.014)
            p.path(d, col)
    hills = [(-20, 1240, 'c'), (180, 1170), (420, 1220), (700, 1150), (900, 1200), (1100, 1160, 'c'), (1100, 1500, 'c'), (-20, 1500, 'c')]
    p.path(smooth(hills), '#141A3C')
    p.path('M0 1330H1080V1920H0Z', p.lin(((0, '#3A3A70'), (1, '#0B1028')), 0, 1330, 0, 1920))
    d = ''
    for _ in range(60):
        x, y = p.r.uniform(0, 1080), p.r.uniform(1350, 1800)
        w = p.r.uniform(30, 130)
        d += brush([(x, y), (x + w / 2, y - 3), (x + w, y)], [0.6, 5, 0.6], ends='pp')
    p.path(d, '#F3D58A', op=0.4)
    for row, (y, k) in enumerate(((1290, 0.9), (1480, 1.3))):
        with p.further(1120, 0):
            p.path(f'M-20 {y - 60 * k}Q540 {y + 40 * k} 1100 {y - 60 * k}', 'none', '#2C1B1F', 6)
            for i in range(7 - row):
                x = 90 + i * (150 + row * 30)
                dy = 46 * k * (1 - ((x - 540) / 540) ** 2)
                p.disc(x, y + dy + 10, 120 * k, p.rad(((0, ('#FFD98C', 0.5)), (1, ('#FFD98C', 0))), x, y + dy + 10, 120 * k))
                p.put(lantern(), x - 64 * k, y + dy - 60 * k, 128 * k)
    return p


def cards():
    """Cards in the wind before the sun."""
    p = ground(74, ((0, '#7A1620'), (0.5, '#C8402B'), (1, '#F0B060')), '#5A121C')
    c = (540, 760)
    wheel(p, c, '#F0A14E', 0.34, reach=3200)
    p.disc(*c, 360, p.lin(((0, '#FFF3CF'), (1, '#F3B84A')), 0, 400, 0, 1120))
    p.mist([(-60, 420, 560, 44), (-60, 300, 604, 38), (680, 1140, 980, 44), (800, 1140, 1024, 38)], PALE, 0.9)
    breakers(p, 1560, (('#3D6B93', WASHI), ('#22395B', '#B9CBDC'), ('#14203A', '#5C7FA3')))
    places = (
        ('62000010', 250, 420, 210, -18),
        ('62000030', 740, 330, 230, 14),
        ('62000080', 520, 760, 330, -6),
        ('62000110', 200, 1130, 250, 12),
        ('62000120', 830, 1120, 270, -14),
        ('62000090', 520, 1480, 240, 8),
    )
    for name, x, y, w, turn in places:
        h = w * 540 / 330
        p.open(f'transform="rotate({turn} {x} {y})"')
        p.shadow(x - w / 2, y - h / 2, w, h, w * 0.055, 22, 18, 0.4)
        p.put(str(CARDS / f'{name}.svg'), x - w / 2, y - h / 2, w)
        p.close()
    return p


def busy():
    """Turns while the game waits: a flower whose petals fade behind the leading one."""
    p = Pic(160, 160, 2)
    c = (80, 80)
    p.disc(*c, 74, '#2C1B1F', op=0.82)
    p.disc(*c, 71, 'none', p.lin(LEAFGOLD, 0, 9, 0, 151), 4)
    for i in range(12):
        p.path(petal(c, i * 30 - 90, 22, 62, 26), mix('#4A3034', '#F3D58A', (i / 11) ** 1.5))
    p.disc(*c, 13, RED, PALE, 3)
    return p


def saving():
    p = Pic(240, 64, 2)
    p.path(rrect(2, 2, 236, 60, 30), '#2C1B1F', GOLD, 2.4, 0.9)
    write(p, 'sans', '保存中', 120, 43, 32)
    return p


def touch():
    """Ring of ink where a finger met the glass."""
    p = Pic(160, 160, 5)
    rim = [pol((80, 80), 62 * p.r.uniform(0.97, 1.03), i * 20) for i in range(16)]
    p.path(brush(rim, [2, 10, 13, 14, 13, 12, 11, 10, 10, 9, 8, 7, 6, 5, 3, 1], n=48, ends='rp'), '#FFFDF6', '#2C1B1F', 1.6, 0.92)
    for a in (20, 110, 200, 300):
        p.path(needle(pol((80, 80), 42, a), a + 180, 20, 7), PALE)
    return p


def hand():
    """Points up at the chosen thing."""
    p = Pic(120, 140, 3)
    L = INK
    p.path(
        smooth(
            [
                (44, 66, 'c'),
                (44, 18),
                (54, 8),
                (64, 18),
                (64, 56, 'c'),
                (74, 50),
                (84, 58, 'c'),
                (94, 56),
                (100, 66, 'c'),
                (108, 68),
                (112, 80),
                (108, 108),
                (94, 126, 'c'),
                (50, 126, 'c'),
                (30, 100),
                (14, 78),
                (18, 66),
                (32, 70),
            ]
        ),
        '#FBE5D0',
        L,
        5,
    )
    p.path('M64 56V78M84 60V80M100 68V84', 'none', L, 4)
    p.path(rrect(46, 118, 54, 18, 5), RED, L, 5)
    return p


def cursor():
    """Frame round the chosen item."""
    p = Pic(160, 120, 3, 2, 14, (40, 40, 40))
    for w, col in ((12, '#2C1B1F'), (7, GOLD), (2, '#FFF3C4')):
        p.path(rrect(9, 9, 142, 102, 22), 'none', col, w)
    return p


def shade():
    """Cover of the koi-koi choice: dark behind the sheet and a little behind the answers, while all that lies on the table keeps its light."""
    p = Pic(1080, 1920, 1, 0.25)
    p.path(
        'M0 0H1080V1920H0Z',
        p.lin(tuple((o, ('#0E0B18', a)) for o, a in ((0, 0.8), (0.13, 0.7), (0.16, 0), (0.82, 0), (0.9, 0.3), (1, 0.4))), 0, 0, 0, 1920),
    )
    return p


def families():
    out = {f'Fade/loading_illust_{i:03}': draw for i, draw in enumerate((sail, fireworks, nap, cards))}
    return out | {
        'Main/icon_busy': busy,
        'Main/icon_saving': saving,
        'TouchMark/ring': touch,
        'ui/cursor-hand': hand,
        'ui/cursor-frame': cursor,
        'ui/cover-choice': shade,
    }
