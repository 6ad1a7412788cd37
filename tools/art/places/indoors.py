"""Two rooms of the later stories: Inori's shelf on a rainy day, and the stage on which everybody plays somebody else."""
from lettering import line
from scene import *

EDGE = '#24161E'


def bookshelf():
    """Up to the ceiling, twelve bowls under the leaks, and footprints that end before it."""
    p = sheet(291, ((0, '#2E3A3E'), (0.5, '#5E6A62'), (1, '#8A8A74')), 1100)
    p.path(box(0, 1130), p.lin(((0, '#54403C'), (1, '#D3AE80')), 0, 0, 0, 1130))
    glow(p, 690, 640, 520, '#FFE0A0', 0.5)
    door(p, 850, 150, 1130)
    patch(p, 722, 930)
    with p.further(760, 0):
        shelf(p, LEFT, 640, 190, 1130)
    bowls(p, 190)
    mats(p, 1130)
    return p


def door(p, x, top, foot):
    """Open, as long as it rains."""
    p.path(box(top, foot, x, RIGHT), p.lin(((0, '#7FA08E'), (0.6, '#CFE0BE'), (1, '#8FB48A')), 0, top, 0, foot), EDGE, 14)
    p.clip(box(top, foot, x, RIGHT))
    for a, b, r, tone in ((830, 760, 130, '#7FA67C'), (1010, 700, 150, '#6B9470'), (960, 880, 150, '#6B9470'), (1120, 860, 130, '#5A8464'),
        (870, 930, 120, '#5A8464')):
        cushion(p, a, b, r, tone, lit=mix(tone, '#DDEBB8', 0.35))
    p.path(box(980, foot, x, RIGHT), '#4E7A5E')
    rain = ''.join(f'M{n(a)} {n(b)}l-12 {n(long)}' for a, b, long in ((p.r.uniform(x, RIGHT), p.r.uniform(top, foot), p.r.uniform(60, 150))
        for _ in range(60)))
    p.path(rain, 'none', '#F6FCF2', 4, 0.7)
    p.close()
    p.path(box(top - 34, top, x - 40, RIGHT), '#5A4438', EDGE, 4)
    p.path(box(top, foot, x - 60, x - 6), p.lin(((0, '#EFE6CC'), (1, '#B9B294')), 0, top, 0, foot), EDGE, 5)
    p.path(''.join(f'M{x - 60} {y}h54' for y in range(top + 90, foot, 90)) + f'M{x - 33} {top}V{foot}', 'none', '#7A5E4A', 4)


def patch(p, x, y):
    """Where a boar went through the wall, and boards were nailed over it."""
    shape = smooth([(x - 52, y + 50, 'c'), (x - 58, y - 8), (x - 42, y - 46), (x - 40, y - 78, 'c'), (x - 18, y - 58), (x + 18, y - 58),
        (x + 40, y - 78, 'c'), (x + 42, y - 46), (x + 58, y - 8), (x + 52, y + 50, 'c'), (x + 48, y + 150, 'c'), (x + 16, y + 150, 'c'), (x, y + 120),
        (x - 16, y + 150, 'c'), (x - 48, y + 150, 'c')])
    p.path(shape, '#B98455', EDGE, 5)
    p.clip(shape)
    for k in range(-2, 5):
        p.path(box(y - 90 + k * 46 + 60, y - 90 + k * 46 + 104, x - 90, x + 90), ('#C9955E', '#A8703F')[k % 2], EDGE, 3)
    p.path(''.join(circle(x + s * 38, y - 8 + k * 46, 4.4) for s in (-1, 1) for k in range(-1, 4)), EDGE)
    p.close()


SPINES = ('#8F2F34', '#2F5B47', '#22395B', '#C78F55', '#6A4F92', '#B5683F', '#3E6A7A', '#A7A05A', '#7A3A52', '#E6D9BF')


def shelf(p, x0, x1, top, foot):
    """Books upright, books lying, and here and there one that leans."""
    p.path(box(top, foot, x0, x1), p.lin(((0, '#3A2620'), (1, '#241614')), 0, top, 0, foot), EDGE, 5)
    rows, h = 5, (foot - top) / 5
    for row in range(rows):
        y, x = top + (row + 1) * h - 20, x0 + 12
        while x < x1 - 44:
            if p.r.random() < 0.12 and x < x1 - 170:
                for k in range(p.r.randint(3, 5)):
                    w = p.r.uniform(112, 136)
                    p.path(rrect(x + p.r.uniform(0, 8), y - 24 - k * 25, w, 24, 3), p.r.choice(SPINES), EDGE, 3)
                x += 150
                continue
            w, tall = p.r.uniform(24, 46), h * p.r.uniform(0.56, 0.8)
            tone = p.r.choice(SPINES)
            lean = 8 if p.r.random() < 0.14 else 0
            p.open(f'transform="rotate({lean} {n(x)} {n(y)})"')
            p.path(rrect(x, y - tall, w, tall, 3), p.lin(((0, mix(tone, '#FFF0C8', 0.2)), (1, mix(tone, EDGE, 0.25))), x, 0, x + w, 0), EDGE, 3)
            p.path(box(y - tall * 0.84, y - tall * 0.5, x + w * 0.26, x + w * 0.74), '#F3E6C8', op=0.9)
            p.path(f'M{n(x + 3)} {n(y - tall * 0.16)}h{n(w - 6)}M{n(x + 3)} {n(y - tall * 0.1)}h{n(w - 6)}', 'none', '#F3D58A', 3, 0.8)
            p.close()
            x += w + (26 if lean else 2)
        p.path(box(y, y + 20, x0, x1), p.lin(((0, '#A8703F'), (1, '#6A4430')), 0, y, 0, y + 20), EDGE, 4)
    p.path(box(top - 24, top, x0, x1 + 14), '#A8703F', EDGE, 4)
    p.path(box(top - 24, foot, x1 - 8, x1 + 16), p.lin(((0, '#B97E4C'), (1, '#6A4430')), x1 - 8, 0, x1 + 16, 0), EDGE, 4)


def bowls(p, top):
    """They guard the books; a drop is on its way into each third one."""
    for i in range(12):
        x, y, tone = 30 + i * 52, top - 26, ('#E6D9BF', '#8FB0B4', '#D9A08A', '#B9C08A')[i % 4]
        p.path(smooth([(x - 25, y - 34, 'c'), (x + 25, y - 34, 'c'), (x + 20, y - 10), (x + 9, y, 'c'), (x - 9, y, 'c'), (x - 20, y - 10)]),
            p.lin(((0, tone), (1, mix(tone, EDGE, 0.35))), 0, y - 34, 0, y), EDGE, 3.4)
        if i % 3 == 1:
            b = y - 70 - i * 6
            p.path(f'M{x} 0V{n(b - 16)}', 'none', '#CFE6E0', 3, 0.5)
            p.path(smooth([(x, b - 20, 'c'), (x + 8, b), (x, b + 9), (x - 8, b)]), '#E9F6F2', '#3E5A5E', 2.4)


def mats(p, y):
    """Green mats; muddy hooves in a straight line."""
    p.path(box(y, HEIGHT), p.lin(((0, '#A9AC7A'), (0.35, '#7E8662'), (0.7, '#4E5A50'), (1, '#28323A')), 0, y, 0, HEIGHT))
    p.path(''.join(f'M{LEFT} {n(y + 8 + i * 7 + i * i * 0.16)}H{RIGHT}' for i in range(70)), 'none', '#2E3A36', 1.6, 0.28)
    p.path(box(y, y + 20), '#2F5B47', EDGE, 3)
    prints = ''
    for i in range(13):
        t = i / 12
        k = 0.34 + 1.1 * t
        x, b = 420 + 170 * t + (-1) ** i * 34 * k, y + 50 + 640 * t ** 1.35
        for s in (-1, 1):
            prints += smooth([(x + s * 3 * k, b - 18 * k, 'c'), (x + s * 17 * k, b - 6 * k), (x + s * 15 * k, b + 12 * k), (x + s * 3 * k, b + 10 * k, 'c')])
    p.path(prints, '#4A3A2C', op=0.6)


STRIPES = ('#2A2230', '#D9702E', '#3E6A4A')


def play():
    """The curtain is half drawn; behind it somebody has painted a sea. The game hangs the sun over it."""
    p = sheet(292, ((0, '#1E1428'), (0.5, '#4A2A3E'), (1, '#6A3A3E')), 1130)
    backdrop(p)
    for x0, x1 in ((-1846, LEFT - 10), (RIGHT + 4, 2920), (LEFT - 10, 640)):
        curtain(p, x0, x1, 1120)
    p.path(box(0, 92), p.lin(((0, '#2A1826'), (1, '#5A2A34')), 0, 0, 0, 92), EDGE, 5)
    with p.middle():
        sign(p, 540, 40)
    boards(p, 1120)
    return p


def sun():
    """Of paper, on its string."""
    p = Pic(260, 410, 293, 1)
    p.path('M130 0V160', 'none', EDGE, 4)
    p.disc(130, 278, 122, '#D9472F', EDGE, 5)
    p.path(''.join(circle(130 + a, 278 + b, 7) for a, b in ((0, -104), (0, 104), (-104, 0), (104, 0))), '#F3D58A', EDGE, 2)
    return p


def backdrop(p):
    """Paper waves."""
    p.path(box(92, 1120, 600, RIGHT), p.lin(((0, '#8FC0C8'), (0.6, '#F3E6C0'), (1, '#F9D9A0')), 0, 92, 0, 1120))
    for i, (tone, foam) in enumerate((('#7FA3BE', WASHI), ('#4C7CA0', WASHI), ('#2F5B86', '#DCE8F0'))):
        y = 800 + i * 96
        d = f'M560 1130V{y}' + ''.join(f'a62 62 0 0 1 {124} 0' for _ in range(6)) + 'V1130Z'
        p.path(d, tone, EDGE, 5, more=f' transform="translate({-i * 46} 0)"')
        p.path(''.join(f'M{n(586 + k * 124 - i * 46)} {y}a36 36 0 0 1 72 0' for k in range(6)), 'none', foam, 7)
    for x in (690, 1040):
        p.path(box(1040, 1130, x, x + 16), '#B98455', EDGE, 3)


def curtain(p, x0, x1, foot):
    """Black, persimmon, green."""
    w = 74
    count = round((x1 - x0) / w)
    for i in range(count):
        squeeze = 1 - 0.45 * max(0, (i - count + 4) / 4)
        x = x0 + sum(w * (1 - 0.45 * max(0, (k - count + 4) / 4)) for k in range(i))
        a, b, tone = x, x + w * squeeze, STRIPES[i % 3]
        hem = foot - 16 + 10 * math.sin(i * 1.3)
        p.path(smooth([(a, 80, 'c'), (b, 80, 'c'), (b + 5, 500), (b - 3, hem, 'c'), ((a + b) / 2, hem + 10), (a - 3, hem, 'c'), (a + 5, 500)]),
            p.lin(((0, mix(tone, '#FFF0D0', 0.16)), (0.5, tone), (1, mix(tone, '#120A14', 0.4))), a, 0, b, 0), EDGE, 4)
        p.path(brush([((a + b) / 2 + 6, 120), ((a + b) / 2 + 12, 560), ((a + b) / 2 + 2, hem - 10)], [2, 9, 14], ends='pc'), '#120A14', op=0.22)


def sign(p, x, y):
    """Tonight's piece."""
    p.path(rrect(x - 210, y - 26, 420, 150, 8), p.lin(((0, '#FCF7EB'), (1, '#E6D4AC')), 0, y - 26, 0, y + 124), EDGE, 5)
    p.path(notched(x - 198, y - 14, 396, 126, 12), 'none', GOLD, 4)
    d, _ = line('brush', '十二人しばい', x, y + 82, 78, room=360)
    p.path(d, INK, INK, 2)


def boards(p, y):
    """Planed boards, and candles in paper along the edge."""
    p.path(box(y, HEIGHT), p.lin(((0, '#F6D9A0'), (0.16, '#DDB070'), (0.3, '#B07E4C'), (0.301, '#5A2A30'), (0.36, '#7A2E34'), (1, '#1E0E1E')), 0, y,
        0, HEIGHT))
    edge = y + (HEIGHT - y) * 0.3
    p.path(''.join(f'M{n(540 + i * 90)} {y}L{n(540 + i * 128)} {n(edge)}' for i in range(-21, 22)), 'none', '#7A5230', 3, 0.5)
    p.path(poly((500, y), (RIGHT, y), (RIGHT, edge), (360, edge)), '#FFF3C8', op=0.22)
    for i in range(-10, 17):
        x = 30 + i * 170
        glow(p, x, edge - 30, 120, '#FFD080', 0.65)
        p.path(smooth([(x - 26, edge + 8, 'c'), (x - 30, edge - 30), (x - 18, edge - 56, 'c'), (x + 18, edge - 56, 'c'), (x + 30, edge - 30),
            (x + 26, edge + 8, 'c')]), p.lin(((0, '#FFFBE6'), (1, '#F9C46A')), 0, edge - 56, 0, edge), EDGE, 4)
    p.path(''.join(f'M{x} {n(edge + 70)}V{HEIGHT}' for x in range(-1840, 2900, 90)), 'none', '#1E0E1E', 5, 0.35)
