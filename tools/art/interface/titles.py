"""The title of a month in eight pictures that lie on one another and come one after the other."""
from labels import write
from lettering import call
from months import MONTHS
from pic import *
from ranks import numeral

W, H = 900, 560
DISC, R = (450, 250), 214
OLD_NAMES = ('睦月', '如月', '弥生', '卯月', '皐月', '水無月', '文月', '葉月', '長月', '神無月', '霜月', '師走')


def part(draw):
    def picture(*month):
        p = Pic(W, H, 7, 1)
        draw(p, *month)
        return p

    return picture


@part
def sky(p, month):
    ground = MONTHS[month - 1][3]
    p.disc(*DISC, R, p.lin(((0, mix(ground, '#FFFDF6', 0.1)), (1, mix(ground, '#FFFDF6', 0.55))), 0, DISC[1] - R, 0, DISC[1] + R))


@part
def mist(p):
    p.mist([(60, 420, 120, 34), (150, 500, 154, 30), (500, 850, 356, 34), (420, 740, 390, 30)], PALE, 0.92)


@part
def plant(p, month):
    k = R / 46
    p.clip(circle(*DISC, R))
    with p.grown(3, f'transform="translate({n(DISC[0] - 62 * k)} {n(DISC[1] - 62 * k)}) scale({k:.3f})"') as card:
        MONTHS[month - 1][2](card)
    p.close()


@part
def ring(p):
    p.disc(*DISC, R, 'none', '#2C1B1F', 18)
    p.disc(*DISC, R, 'none', p.lin(LEAFGOLD, 0, DISC[1] - R, 0, DISC[1] + R), 9)


@part
def number(p, month):
    letters = numeral(month)
    for i, letter in enumerate(letters):
        call(p, letter, (300, 165, 430)[i if len(letters) == 1 else i + 1], 262, 270 if len(letters) == 1 else 236)


@part
def moon(p, month):
    call(p, '月', 600 if month <= 10 else 690, 262, 270 if month <= 10 else 236)


@part
def slip(p, month):
    p.path(cut(330, 446, 240, 86, 10, p.r), '#0B0710', op=0.45, more=' transform="translate(0 7)"')
    p.path(cut(330, 446, 240, 86, 10, p.r), RED, '#5A121C', 4)
    p.path(rrect(339, 455, 222, 68, 5), 'none', PALE, 2, 0.8)
    write(p, 'serif', MONTHS[month - 1][1], 450, 508, 56, '#FFFDF6', room=190)


@part
def old_name(p, month):
    for x in (180, 720):
        p.path(f'M{x - 100} 514H{x + 100}', 'none', PALE, 3)
    write(p, 'serif', OLD_NAMES[month - 1], 180, 498, 52, '#FFFDF6')
    write(p, 'serif', '花こよみ', 720, 498, 46, '#FFFDF6')


def families():
    """What looks the same in several months is drawn once."""
    out = {}
    for month in range(1, 13):
        first = 11 if month > 10 else 1
        for i, (draw, drawn) in enumerate(((sky, month), (mist, 1), (plant, month), (ring, 1), (number, month), (moon, first), (slip, month), (old_name, month)), 2):
            name = 'etc_common/img_anim_month_{:02}_{:02}'
            if drawn != month:
                out[name.format(month - 1, i)] = lambda source=name.format(drawn - 1, i): Copy(source, 1)
            else:
                out[name.format(month - 1, i)] = lambda draw=draw, month=month: draw() if draw in (mist, ring) else draw(month)
    return out
