"""Plain signs for round buttons, arrows and marks on controls: one pale shape, legible at 40."""
from icons import icon, poly, pts
from pic import *

TONE = PALE


def stroke(p, d, w=14):
    p.path(d, 'none', TONE, w)


@icon
def close(p):
    stroke(p, 'M34 34L94 94M94 34L34 94')


@icon
def back(p):
    stroke(p, 'M58 28L24 62L58 96M28 62H84Q106 62 106 84V92')


@icon
def left(p):
    p.path(pts((84, 18, 'c'), (84, 110, 'c'), (52, 84), (28, 64, 'c'), (52, 44)), TONE)


@icon
def right(p):
    p.path(pts((44, 18, 'c'), (76, 44), (100, 64, 'c'), (76, 84), (44, 110, 'c')), TONE)


@icon
def ahead(p):
    """Over what is being played."""
    for x in (0, 46):
        p.path(pts((22 + x, 28, 'c'), (44 + x, 48), (60 + x, 64, 'c'), (44 + x, 80), (22 + x, 100, 'c')), TONE)


@icon
def up(p):
    p.path(pts((18, 84, 'c'), (44, 52), (64, 28, 'c'), (84, 52), (110, 84, 'c')), TONE)


@icon
def down(p):
    p.path(pts((18, 44, 'c'), (110, 44, 'c'), (84, 76), (64, 100, 'c'), (44, 76)), TONE)


@icon
def plus(p):
    stroke(p, 'M64 26V102M26 64H102')


@icon
def minus(p):
    stroke(p, 'M26 64H102')


@icon
def check(p):
    p.path(brush([(22, 66), (50, 94), (108, 30)], [12, 22, 5], ends='rp'), TONE)


@icon
def question(p):
    stroke(p, 'M42 46Q42 22 65 22Q88 22 88 44Q88 60 66 68V80')
    p.disc(66, 102, 9, TONE)


@icon
def lock(p):
    stroke(p, 'M42 58V42Q42 20 64 20Q86 20 86 42V58', 12)
    p.path(rrect(28, 56, 72, 54, 10), TONE)
    p.disc(64, 80, 8, '#2C1B1F')
    p.path('M64 82V96', 'none', '#2C1B1F', 7)


def speaker(p):
    p.path(pts((16, 48, 'c'), (36, 48, 'c'), (62, 24, 'c'), (62, 104, 'c'), (36, 80, 'c'), (16, 80, 'c')), TONE)


@icon
def sound(p):
    speaker(p)
    stroke(p, 'M78 48Q88 64 78 80M93 34Q112 64 93 94', 9)


@icon
def silent(p):
    speaker(p)
    stroke(p, 'M80 48L112 80M112 48L80 80', 10)


def balloon(p):
    p.path(pts((64, 18), (102, 26), (112, 56), (102, 86), (64, 92), (48, 91), (28, 110, 'c'), (30, 86), (16, 62), (18, 34), (34, 22)), TONE)


@icon
def stamps_on(p):
    balloon(p)
    for x in (46, 82):
        p.path(f'M{x - 8} 52Q{x} 42 {x + 8} 52', 'none', '#2C1B1F', 6)
    p.path('M46 66Q64 82 82 66', 'none', '#2C1B1F', 6)


@icon
def stamps_off(p):
    balloon(p)
    p.path('M22 112L108 16', 'none', '#2C1B1F', 20)
    p.path('M22 112L108 16', 'none', '#E0603C', 9)


@icon
def refresh(p):
    stroke(p, 'M98 52A38 38 0 1 0 100 76', 12)
    p.path(poly((108, 24), (108, 62), (72, 58)), TONE)


@icon
def search(p):
    p.disc(54, 54, 30, 'none', TONE, 12)
    stroke(p, 'M77 77L104 104', 15)


@icon
def pen(p):
    p.path(poly((24, 104), (30, 78), (84, 24), (104, 44), (50, 98)), TONE)
    p.path('M74 34L94 54', 'none', '#2C1B1F', 4)
    p.path(poly((24, 104), (28, 88), (40, 100)), '#2C1B1F')


@icon
def copy(p):
    p.path(rrect(20, 18, 62, 72, 8), 'none', TONE, 9)
    p.path(rrect(42, 38, 66, 74, 8), TONE, '#2C1B1F', 5)


@icon
def clock(p):
    p.disc(64, 64, 44, 'none', TONE, 11)
    stroke(p, 'M64 38V66L82 78', 9)


SIGNS = [
    close,
    back,
    left,
    right,
    ahead,
    up,
    down,
    plus,
    minus,
    check,
    question,
    lock,
    sound,
    silent,
    stamps_on,
    stamps_off,
    refresh,
    search,
    pen,
    copy,
    clock,
]
