"""The phoenix over the paulownia."""
from card import *
from figures.feathers import courses, feather, wing

LINE = 'sumi'
EDGE = '#3A1216'
QUILL = ('#C8402B', '#B5323F')
COVER = ('#E0A52C', '#D9932A')
SHORT = ('#F3D58A', '#FBEBC0')
FAR = ('#86222F', '#9E2B34'), ('#C8402B', '#B5371F'), ('#E0A52C', '#D9932A')


@grouped('tail-plume')
def plume(c, pts, width, tones):
    """a long tail feather: barbs in pairs along a rib, with an eye at the end"""
    g = c.r
    outer, inner, rib = tones
    s = sample(pts, 300)
    run = [0]
    for a, b in zip(s, s[1:]):
        run.append(run[-1] + ln(sub(b, a)))
    total = run[-1]
    step = width * .40
    v = total - width * .9
    barbs = [['', ''], ['', '']]
    row = 0
    while v > total * .04:
        i = min(range(300), key=lambda j: abs(run[j] - v))
        t = sub(s[min(i + 1, 300)], s[max(i - 1, 0)])
        deg = math.degrees(math.atan2(t[1], t[0]))
        u = v / total
        size = width * (.55 + .45 * math.sin(math.pi * min(1, u * 1.05))) * g.uniform(.93, 1.07)
        for k, side in enumerate((-1, 1)):
            barbs[k][row % 2] += blade(s[i], deg + side * 42, size, size * .32, -side * size * .12, base=.2)
        v -= step
        row += 1
    c.path(barbs[0] + barbs[1], EDGE, EDGE, 3)
    for side, tone in zip(barbs, (outer, inner)):
        c.path(side[0], tone)
        c.path(side[1], mix(tone, '#FBEBC0', .24))
    c.path(brush(pts, [5, 4, 3], n=40), rib, EDGE, 1)
    t = sub(s[300], s[292])
    deg = math.degrees(math.atan2(t[1], t[0]))
    q = local(s[286], deg, width, width)
    drop = lambda k: smooth([q(.60 - k * .95, 0) + ('c',), q(.60 - k * .45, -k * .50), q(.60 + k * .22, -k * .58), q(.60 + k * .78, 0),
                             q(.60 + k * .22, k * .58), q(.60 - k * .45, k * .50)])
    for k, fill in ((1, outer), (.70, '#F3D58A'), (.46, '#22395B'), (.22, '#C8402B')):
        c.path(drop(k), fill, EDGE, 1.8)


def plumage(c, axis, widths, step, length, tones):
    """rows of small feathers across a body, from the tail up, each row over the last"""
    g = c.r
    n = 60
    s = sample(axis, n)
    w = sample([(x, 0) for x in widths], n)
    run = [0]
    for a, b in zip(s, s[1:]):
        run.append(run[-1] + ln(sub(b, a)))
    v, row = 0, 0
    while v < run[-1]:
        i = min(range(n), key=lambda j: abs(run[j] - v))
        t = sub(s[max(i - 1, 0)], s[i + 1])
        deg = math.degrees(math.atan2(t[1], t[0]))
        wide = w[i][0]
        size = length * (.55 + .45 * wide / max(widths))
        m = max(2, round(wide / (size * .62))) + row % 2
        tone = tones[min(len(tones) - 1, int(v / run[-1] * len(tones)))]
        for k in range(m):
            u = k / (m - 1) * 2 - 1
            p = add(s[i], pol((0, 0), u * wide / 2, deg + 90))
            c.path(feather(p, deg + u * 10 + g.uniform(-4, 4), size * g.uniform(.94, 1.06), size * .66, 0), tone[0 if u > 0 else 1], EDGE, 1.3)
        v += step * size / length
        row += 1


def head(c):
    """crest, comb, a hooked bill and a long calm eye"""
    for pts, width, tone in (([(72, 106), (92, 84), (124, 76), (150, 88)], 15, ('#2F7A6B', '#6B9440', '#F3D58A')),
                             ([(66, 102), (78, 74), (104, 54), (132, 56)], 15, ('#C8402B', '#E0A52C', '#FBEBC0')),
                             ([(58, 102), (58, 74), (72, 48), (96, 36)], 14, ('#2F7A6B', '#6B9440', '#F3D58A'))):
        plume(c, pts, width, tone)
    c.path(smooth([(44, 120), (46, 106), (58, 98), (74, 102), (84, 116), (82, 132), (68, 140), (52, 134)]), '#F3D58A', LINE, 2.4)
    c.path(smooth([(42, 112, 'c'), (38, 98), (46, 92, 'c'), (50, 84), (58, 90, 'c'), (66, 84), (70, 96, 'c'), (62, 102), (50, 106)]), '#C8402B', LINE,
           1.9)
    c.path(smooth([(47, 111, 'c'), (32, 112), (18, 122), (14, 136, 'c'), (28, 130), (46, 130, 'c')]), '#E0A52C', LINE, 2.2)
    c.path(brush([(45, 122), (32, 122), (22, 129)], [2, 1.8, .5], n=6, ends='cp'), LINE)
    c.path(smooth([(44, 131, 'c'), (36, 140), (40, 154), (50, 150), (54, 136, 'c')]), '#C8402B', LINE, 1.9)
    c.path(smooth([(48, 119, 'c'), (58, 111), (78, 109, 'c'), (66, 120)]), LINE)
    c.circle((60, 115), 2, '#FBEBC0')
    c.path(brush([(50, 110), (60, 104), (76, 103)], [1, 3, .6], n=8, ends='pp'), '#C8402B')


@grouped('phoenix')
def phoenix(c):
    """comes down from the upper right; the tail sweeps over the leaves"""
    green, red = ('#2F7A6B', '#6B9440', '#F3D58A'), ('#C8402B', '#E0A52C', '#FBEBC0')
    plume(c, [(206, 232), (292, 250), (330, 330), (304, 430), (226, 488)], 36, green)
    plume(c, [(206, 236), (272, 282), (284, 366), (236, 440), (150, 470)], 40, red)
    plume(c, [(198, 240), (238, 300), (228, 378), (162, 424), (76, 428)], 38, green)
    plume(c, [(188, 244), (206, 300), (184, 352), (124, 380), (46, 366)], 34, red)
    wing(c, (132, 178), (88, 100), -50, -142, (50, 78, 104), 17, FAR, EDGE, 13)
    for p, deg, length in (((196, 226), 52, 62), ((200, 222), 38, 70), ((202, 216), 24, 66), ((200, 208), 10, 54)):
        c.path(feather(p, deg, length, 18, 4), QUILL[deg % 4 // 2], EDGE, 1.8)
    body = [(60, 122), (76, 110), (92, 118), (102, 142), (122, 168), (160, 184), (198, 206), (222, 238, 'c'), (188, 256), (148, 250), (112, 228),
            (90, 196), (78, 162), (66, 140)]
    c.path(smooth(body), '#D9932A', LINE, 2.8)
    with c.clipped(smooth(body)):
        plumage(c, [(214, 236), (176, 222), (134, 202), (106, 172), (88, 142), (70, 120)], [34, 62, 66, 50, 36, 26], 13, 24,
                (('#E0A52C', '#F3D58A'), ('#E0A52C', '#F3D58A'), ('#C8402B', '#E0703F'), ('#2F7A6B', '#4F9A7C'), ('#2F7A6B', '#4F9A7C')))
    wing(c, (148, 192), (206, 112), 12, -72, (70, 94, 126), 20, (QUILL, COVER, SHORT), EDGE, 15)
    courses(c, (((162, 204), 16, 46), ((158, 196), 8, 46), ((158, 186), -2, 42)), 18, SHORT, EDGE)
    head(c)
