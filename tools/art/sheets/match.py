"""The match table, put together from its pieces, to see that everything sits right."""
import subprocess
import sys
import tempfile
from pathlib import Path

sys.path.insert(0, str(Path(__file__).resolve().parents[1] / 'interface'))
from labels import write
from pic import *

ART = Path('content/art')
HAND, TABLE, PILE = 168, 123, 62
OWN = [
    (-395, -513, 12.5),
    (-283, -492, 8.93),
    (-170, -478, 5.36),
    (-57, -471, 1.79),
    (57, -471, -1.79),
    (170, -478, -5.36),
    (283, -492, -8.93),
    (394, -513, -12.5),
]
OTHER = [
    (355, 866.5, 174),
    (254, 857.5, 175.71),
    (152, 850.5, 177.43),
    (51, 848.5, 179.14),
    (-51, 848.5, -179.14),
    (-152, 850.5, -177.43),
    (-254, 857.5, -175.71),
    (-355, 866.5, -174),
]


def put(p, address, x, y, w=None, edge=0):
    """A picture with its rectangle, without the free edge, at x, y."""
    p.put(str(ART / f'{address}.svg'), x - edge, y - edge, w)


def card(p, name, x, y, w, turn=0, up=0, guide=False):
    h = w * 540 / 330
    p.open(f'transform="translate({n(x)} {n(y)}) rotate({turn})"')
    p.shadow(-w / 2, -h / 2 - up, w, h, w * 0.055, w * 0.08 + 2, w * 0.05, 0.42)
    p.put(str(ART / f'cards/{name}.svg'), -w / 2, -h / 2 - up, w)
    if guide:
        k = w / 330
        p.put(str(ART / 'FudaCreateTest/game_fuda_select_red.svg'), -w / 2 - 12 * k, -h / 2 - up - 12 * k, w + 24 * k)
    p.close()


def seat(p, x, y, own, name, points, active):
    put(p, 'ui/table-plate-' + ('own' if own else 'other') + ('-active' if active else ''), x, y, edge=20)
    icon = x + 16 if own else x + 264
    text = x + 206 if own else x + 34
    p.disc(icon + 85, y + 100, 74, '#8873AE', WASHI, 5)
    put(p, f'ui/seal-{"oya" if own else "ko"}' + ('-active' if active else ''), text - 4, y + 22)
    write(p, 'sans', name, text + 62, y + 63, 36, anchor='start')
    p.path(f'M{text} {y + 88}h210', 'none', GOLD, 1.6, 0.6)
    write(p, 'serif', str(points), text + 142, y + 168, 84, PALE, 'end')
    write(p, 'serif', '文', text + 150, y + 168, 35, PALE, 'start')
    if active:
        put(p, 'ui/table-turn', icon + 29, y + 156)
        write(p, 'sans', '手番', icon + 85, y + 186, 26, '#FFFDF6')


def piles(p, x, y, cards):
    for row in (0, 1):
        put(p, 'ui/table-tray', x, y + row * 110)
    for k, (kind, names) in enumerate(zip(('光', 'たね', 'たん', 'かす'), cards)):
        left, top, w = x + (0, 254)[k % 2], y + k // 2 * 110, (248, 352)[k % 2]
        step = 52 if len(names) < 4 else 26
        write(p, 'serif', kind, left + 14, top + 37, 26, '#8C8A5C', 'start')
        for i, name in enumerate(names):
            card(p, name, left + w - 40 - step * i, top + 53, PILE)


def table(stage):
    p = Pic(1080, 1920, 3, 1)
    put(p, f'Game/Stage{stage}/stage', 0, 0)
    p.path('M0 0H1080V1920H0Z', '#0E0B18', op=0.3)
    put(p, 'ui/table-mat', 0, 262)
    for x, y, turn in OTHER:
        card(p, '61000000', 540 + x, 960 - y, HAND, turn)
    put(p, 'ui/stage-header', 0, 0)
    put(p, f'Game/Stage{stage}/game_head_Stage{stage}', 436, 19)
    write(p, 'serif', '2', 494, 108, 42, PALE)
    write(p, 'serif', '/ 3 回戦', 512, 106, 27, anchor='start')
    put(p, 'ui/button-round', 944, 12, 136, 24)
    put(p, 'ui/icon-menu-plain', 966, 32, 50)
    piles(p, 12, 376, ((), (), ('62000061', '62000091'), ('62000063', '62000093')))
    seat(p, 631, 382, False, 'ねね', 8, False)
    for row, names in enumerate((('62000110', '62000041', '62000023', '62000102'), ('62000090', '62000083', '62000073', '62000043'))):
        for i, name in enumerate(names):
            card(p, name, 114 + i * 190, (717, 935)[row], TABLE, guide=name == '62000023')
    for i in range(5):
        card(p, '61000000', 924 - i * 2, 832 - i * 2, TABLE)
    piles(
        p,
        462,
        1066,
        (('62000080', '62000010'), (), ('62000031', '62000021', '62000011'), ('62000083', '62000032', '62000022', '62000013', '62000012')),
    )
    seat(p, 0, 1070, True, 'こはる', 12, True)
    put(p, 'yaku/a_12', 16, 328, 107)
    put(p, 'ui/table-rest', 0, 1590)
    for x, y, slip in ((26, 1718, 'a_7'), (26, 1784, 'b_11'), (642, 1718, 'a_3'), (782, 1718, 'kasu_b_12')):
        put(p, f'yaku/{slip}', x, y, 132)
    put(p, 'ui/timer-ring', 452, 1688, 176)
    put(p, 'ui/timer-fill', 452, 1688, 176)
    write(p, 'serif', '12', 540, 1800, 67, '#FFFDF6')
    put(p, 'ui/button-round', 954, 1724, 152, 24)
    put(p, 'ui/icon-stamp', 975, 1745, 62)
    for i, ((x, y, turn), name) in enumerate(
        zip(OWN, ('62000033', '62000053', '62000052', '62000063', '62000093', '62000103', '62000113', '62000122'))
    ):
        card(p, name, 540 + x, 960 - y, HAND, -turn, 25 if i == 4 else 0, i in (4, 5, 6))
    return p


with tempfile.NamedTemporaryFile(suffix='.svg') as file:
    table(sys.argv[2] if len(sys.argv) > 2 else '0009').save(file.name)
    subprocess.run(['tools/render', file.name, sys.argv[1]], check=True)
