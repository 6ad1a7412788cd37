"""The bush warbler that sings in the plum tree."""
from card import *
from figures.feathers import feather

LINE = 'sumi'
BACK = ('#A7B55A', '#8CA046', '#6E8A38')
DARK = '#3C5222'


@grouped('warbler')
def warbler(c):
    # feet grip the wood, which lies in front of the tail
    for i, (dg, length) in enumerate(((48, 104), (43, 112), (38, 112), (33, 102))):
        c.path(feather((222, 236 - i * 4), dg, length, 17, 2), (BACK[2], '#5C772F')[i % 2], DARK, 1.8)
    for x, y in ((158, 262), (184, 268)):
        c.path(brush([(x, y - 8), (x - 3, y + 14), (x + 1, y + 30)], [6, 4.4, 4]), '#6B4632', LINE, 1.2)
        for dx, dy in ((-16, 34), (-6, 40), (9, 36)):
            c.path(brush([(x, y + 27), (x + dx * .6, y + 26), (x + dx, y + dy)], [4.4, 4, 2]), '#6B4632', LINE, 1.2)
    body = [(88, 146), (96, 128), (114, 116), (138, 117), (156, 132), (168, 154), (192, 180), (220, 208), (244, 242, 'c'), (228, 262), (198, 276),
            (164, 272),
            (134, 254), (112, 228), (100, 202), (94, 180), (88, 162)]
    c.path(smooth(body), '#F6EFDF', LINE, 2.6)
    with c.clipped(smooth(body)):
        c.path(smooth([(80, 140, 'c'), (100, 142), (122, 150), (138, 166), (146, 190), (160, 214), (196, 244), (250, 256, 'c'), (260, 150), (150, 90),
                       (90, 100)]), BACK[0])
        c.path(smooth([(112, 240, 'c'), (140, 248), (178, 256), (232, 250, 'c'), (220, 290), (150, 290)]), '#DDD3A6')
        # breast: short cuts in courses
        d = ''
        for x, y in ((112, 190), (124, 208), (112, 212), (126, 228), (142, 238), (138, 220), (156, 250), (172, 262), (150, 264)):
            d += arc((x, y), 7)
        c.path(d, 'none', '#B9AE7C', 1.8)
    # pale brow, dark line through the eye
    c.path(brush([(92, 136), (112, 129), (136, 138)], [2, 6, 1], ends='pp'), '#F6EFDF')
    c.path(brush([(88, 146), (110, 142), (138, 150)], [2, 4, 1], ends='pp'), DARK)
    c.circle((111, 141), 6.2, LINE)
    c.circle((109, 139), 1.9, '#FFFDF6')
    # open bill
    c.path(smooth([(92, 141, 'c'), (78, 130), (58, 122, 'c'), (72, 140), (86, 152, 'c')]), '#8A5A2B', LINE, 1.8)
    c.path(smooth([(90, 149, 'c'), (76, 148), (60, 154, 'c'), (76, 162), (92, 160, 'c')]), '#B98455', LINE, 1.8)
    c.path('M90 143L74 142L88 154Z', '#C8402B')
    # crown and nape in small feathers
    d = ''
    for x, y in ((124, 124), (138, 132), (146, 146), (156, 160), (166, 174), (152, 176)):
        d += arc((x, y), 7, 30)
    c.path(d, 'none', BACK[2], 1.8)
    # folded wing, last course first
    for i, (p, dg, length) in enumerate((((196, 238), 37, 76), ((192, 230), 39, 80), ((190, 221), 42, 80), ((192, 212), 45, 74),
                                         ((196, 204), 48, 64))):
        c.path(feather(p, dg, length, 15, 2), (BACK[2], '#5C772F')[i % 2], DARK, 1.7)
    for p, dg, length in (((170, 232), 33, 46), ((166, 221), 37, 48), ((166, 210), 41, 48), ((170, 199), 45, 46), ((178, 190), 50, 42)):
        c.path(feather(p, dg, length, 16, 2), BACK[1], DARK, 1.7)
    for p, dg, length in (((150, 222), 30, 36), ((146, 211), 36, 38), ((147, 199), 42, 38), ((152, 188), 47, 37), ((160, 178), 52, 34)):
        c.path(feather(p, dg, length, 16, 2), BACK[0], DARK, 1.7)
    c.path(smooth([(146, 228, 'c'), (140, 212), (140, 196), (148, 180), (160, 166, 'c'), (170, 176), (160, 190), (156, 206), (158, 220)]), BACK[0])
    c.path(''.join(arc(p, 6.5, 30) for p in ((150, 214), (150, 200), (157, 187), (164, 176))), 'none', BACK[2], 1.7)


def arc(p, r, deg=20):
    """a short curved cut, the tip of a small feather"""
    return 'M%sQ%s %s' % (pt(pol(p, r, deg - 90)), pt(pol(p, r * 1.1, deg)), pt(pol(p, r, deg + 90)))
