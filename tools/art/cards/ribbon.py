"""The paper slip that hangs in the plant, with its cord and brush writing."""
from card import *

GLYPHS = {
    'あ': [[(18, 26), (48, 23), (80, 17)], [(46, 5), (43, 34), (46, 62), (55, 88)],
          [(68, 36), (58, 62), (38, 84), (22, 84), (17, 68), (30, 52), (54, 44), (76, 50), (85, 66), (76, 84), (56, 95)]],
    'か': [[(10, 38), (34, 33), (56, 28), (64, 38), (60, 66), (50, 88), (38, 80)], [(40, 7), (35, 36), (26, 62), (11, 90)],
          [(72, 22), (84, 34), (92, 50)]],
    'よ': [[(54, 34), (70, 31), (84, 27)], [(50, 4), (53, 40), (53, 70), (44, 87), (27, 88), (20, 78), (32, 69), (52, 73), (70, 83), (85, 95)]],
    'ろ': [[(24, 16), (48, 14), (68, 9)], [(68, 10), (52, 28), (34, 46), (16, 64)],
          [(17, 63), (38, 48), (62, 42), (82, 53), (82, 74), (64, 92), (40, 96)]],
    'し': [[(36, 5), (33, 40), (34, 72), (47, 91), (67, 88), (86, 68)]],
    'み': [[(22, 17), (40, 16), (57, 11), (50, 34), (38, 60), (22, 78), (11, 70), (20, 56), (44, 56), (70, 66), (93, 80)],
          [(76, 36), (76, 56), (69, 76), (54, 94)]],
    'の': [[(52, 20), (48, 44), (36, 70), (22, 80), (11, 66), (16, 42), (36, 22), (60, 16), (82, 28), (90, 52), (80, 76), (56, 92)]],
    '　': [],
}

RED = ('#C8402B', '#9E2B34', '#4A141C', '#E0A52C')
BLUE = ('#22395B', '#5C7FA3', '#0F1A30', '#E0A52C')


@grouped('ribbon')
def ribbon(c, line, text='', colours=RED, width=90, size=60, top=24, step=64):
    """a slip along a gentle centre line; the writing follows it"""
    fill, edge, outline, gold = colours
    n = 200
    points = sample(line, n)
    run = [0]
    for i in range(n):
        run.append(run[-1] + ln(sub(points[i + 1], points[i])))

    def at(v, u):
        i = min(range(n + 1), key=lambda k: abs(run[k] - v))
        a, b = points[max(i - 1, 0)], points[min(i + 1, n)]
        t = sub(b, a)
        l = ln(t)
        e = v - run[i]
        return (points[i][0] + t[0] / l * e + t[1] / l * u, points[i][1] + t[1] / l * e - t[0] / l * u)

    half = width / 2
    side = lambda u: [at(run[-1] * k / 8, u) for k in range(9)]
    cut = lambda p: [p[0] + ('c',)] + p[1:-1] + [p[-1] + ('c',)]
    c.path(smooth(cut(side(half)) + cut(side(-half)[::-1])), fill, outline, 2.4)
    c.path(smooth(cut(side(half)) + cut(side(half - 6)[::-1])), edge)
    for u in (half - 13, -half + 7):
        c.path(smooth(side(u), False), 'none', gold, 1.6)
    if text:
        d = ''
        for k, ch in enumerate(text):
            for stroke in GLYPHS[ch]:
                p = [at(top + k * step + b / 100 * size, (a - 50) / 100 * size - 2) for a, b in stroke]
                w = size * .122
                d += brush(p, [w * 1.05] + [w * .92] * (len(p) - 2) + [w * .32], n=len(p) * 4, ends='rp')
        with c.tag('writing'):
            c.path(d, 'sumi')


def cord(c, hole, top, outline='#4A141C'):
    """the loop that ties a slip to the twig at top"""
    (x, y), (u, v) = hole, top
    c.circle(hole, 4, outline)
    c.path(brush([(x, y), lerp(hole, (u - 9, v), .4), (u - 6, v + 4), (u + 2, v), (u + 10, v + 6), lerp(hole, (u + 9, v), .4), (x, y)],
                 [2.8] * 7, n=28), 'pgold', outline, 1)
