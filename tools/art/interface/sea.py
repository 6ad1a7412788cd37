"""The sea as a woodblock shows it: carved lines along the water, foam that reaches out like claws."""
from pic import *
from geometry import compact, local

# A wave that breaks to the right, its foot at 0,0: over its back up to the tip, and below it up to the same place.
BACK = [(-420, 30), (-300, -20), (-190, -110), (-90, -230), (20, -330), (140, -380), (250, -366), (330, -304), (352, -230)]
HOLLOW = [(330, 50), (240, 20), (180, -30), (150, -100), (150, -170), (176, -230), (224, -266), (276, -268), (318, -240)]
CLAW = [(-17, -8, 'c'), (-20, 26), (-12, 56), (10, 76), (34, 78), (50, 66, 'c'), (32, 64), (20, 52), (18, 34, 'c'), (30, 40), (40, 36), (44, 26, 'c'), (30, 26), (20, 14), (18, -8, 'c')]
VEIN = [(-8, 0, 'c'), (-13, 28), (-2, 56), (22, 68, 'c'), (6, 50), (-2, 28)]


def breaker(p, x, y, size, water, foam, left=False):
    """One wave; all its foam is a single shape with one line around it."""
    back, hollow = sample(BACK, 40), sample(HOLLOW, 40)
    dark, light = mix(water, '#0B1428', 0.55), mix(foam, '#5C8FB5', 0.5)
    p.open(f'transform="translate({n(x)} {n(y)}) scale({-size if left else size:.3f} {size:.3f})"')
    rim = [(*back[0], 'c'), *back[4:38:4], (*back[40], 'c'), (*hollow[40], 'c'), *hollow[36:2:-4], (*hollow[0], 'c'), (330, 400, 'c'), (-420, 400, 'c')]
    p.path(compact(smooth(rim)), water)
    for t, tone, w in ((0.14, 0.6, 10), (0.3, 0.25, 22), (0.46, 0.6, 11), (0.62, 0.25, 24), (0.78, 0.6, 10), (0.9, 0.25, 14)):
        line = [lerp(h, b, t) for b, h in list(zip(back, hollow))[2:38:5]]
        p.path(compact(brush(line, [1, w * 0.7, w, w * 0.7, 2], 9, 'pp')), mix(water, light, tone))
    lip, count = back[20:], round(5 + 6 * size)
    shapes, veins = [brush(lip[::4], [3, 26, 44, 58, 40], 8, 'pr')], []
    claws = [(lip[int(t * 20)], 26 - 64 * t + p.r.uniform(-8, 8), 0.5 + 0.7 * t) for t in (i / count + 0.05 for i in range(count))]
    for (cx, cy), turn, k in claws + [(lip[-1], turn, k) for turn, k in ((-20, 1.15), (-64, 1.05), (-92, 0.9))]:
        place = local((cx - 8, cy + 8), turn, k, k)
        shapes.append(smooth([(*place(*q[:2]), *q[2:]) for q in CLAW]))
        veins.append(smooth([(*place(*q[:2]), *q[2:]) for q in VEIN]))
    p.path(compact(''.join(shapes)), foam, dark, 10, more=' paint-order="stroke"')
    p.path(compact(''.join(veins)), light)
    p.path(''.join(circle(p.r.gauss(400, 56), p.r.gauss(-260, 80), p.r.uniform(2.5, 7)) for _ in range(16)), foam)
    p.close()


def breakers(p, y, seas):
    """Rows of waves up to the lower edge, larger towards the front."""
    for i, (water, foam) in enumerate(seas):
        k, at = 0.34 + 0.07 * i, y + i * 112 + 40
        swell = [(x, at + (-1) ** j * 18) for j, x in enumerate(range(-20, p.w + 200, 170))]
        p.path(smooth([(-20, p.h + 20, 'c'), (*swell[0], 'c'), *swell[1:-1], (*swell[-1], 'c'), (p.w + 200, p.h + 20, 'c')]), water)
        x = -200 + i % 2 * 150
        while x < p.w + 220:
            size = k * p.r.uniform(0.75, 1.2)
            with p.further(1300, 40):
                breaker(p, x, at, size, water, foam)
            x += 620 * size


def surf(p, left, right, y, foot, size, water, foam):
    """A row of small breakers with the water below it."""
    p.path(f'M{n(left)} {n(y)}H{n(right)}V{n(foot)}H{n(left)}Z', water)
    x = left + p.r.uniform(0, 200) * size
    while x < right + 420 * size:
        k = size * p.r.uniform(0.8, 1.15)
        breaker(p, x, y + 20 * size, k, water, foam)
        x += 600 * k


def swell(p, y, high, length, phase, water, foam, strokes):
    """A long calm wave across the picture, with a thin line of foam and strokes below it."""
    line = [(x, y + high * math.sin((x + phase) / length * 2 * math.pi) * (1 + 0.25 * math.sin(x / 410 + phase))) for x in range(-40, p.w + 80, 60)]
    top = smooth(line, False)
    p.path(top + f'V{p.h + 80}H-40Z', water)
    p.path(top, 'none', foam, 6)
    for row in (1, 2):
        for start in range(-40 + int(phase * 7 + row * 130) % 260, p.w, 430):
            stroke = [(x, y + row * 20 + 4) for x, y in line if start <= x <= start + 300 - row * 50]
            if len(stroke) > 2:
                p.path(brush(stroke, [1, 6 - row, 1], n=16, ends='pp'), strokes, op=0.55)
