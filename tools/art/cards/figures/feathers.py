"""One cut feather, repeated in rows on every bird."""
from card import *


def feather(p, deg, L, w, bend=0):
    q = local(p, deg)
    return smooth([q(0, -w * .42) + ('c',), q(L * .45, -w * .5 + bend * .25), q(L * .82, -w * .42 + bend * .7), q(L, bend),
                   q(L * .86, w * .40 + bend * .75), q(L * .45, w * .5 + bend * .25), q(0, w * .42) + ('c',)])


def courses(c, rows, width, fills, line, sw=1.6, bend=2):
    """feathers in the order given, each (foot, direction, length), in alternating tones"""
    for i, (p, deg, length) in enumerate(rows):
        c.path(feather(p, deg, length, width, bend), fills[i % len(fills)], line, sw)


def wing(c, shoulder, wrist, inner, outer, lengths, width, tones, line, count=13, bend=6, sw=1.7):
    """an open wing: quills from shoulder to wrist and fanned over the hand, then shorter courses that cover their feet.

    inner and outer are the directions of the first and last quill, lengths theirs and that of the wrist between them;
    tones run from the quills to the shortest course, each a pair."""
    l0, l1, l2 = lengths
    arm = .48

    def quill(u):
        """foot, direction and full length at u from the body (0) to the wing tip (1)"""
        if u < arm:
            t = u / arm
            foot = lerp(shoulder, wrist, t)
            return foot, inner + (outer - inner) * .28 * t, l0 + (l1 - l0) * t
        t = (u - arm) / (1 - arm)
        foot = add(wrist, pol((0, 0), width * .9 * t, outer))
        return foot, inner + (outer - inner) * (.28 + .72 * t), l1 + (l2 - l1) * t ** .8

    sign = 1 if outer > inner else -1
    for k, share in enumerate((1, .60, .36)):
        n = count - 2 * k
        for i in range(n - 1, -1, -1):
            u = i / (n - 1) * (1 if k == 0 else .93)
            foot, deg, length = quill(u)
            size = length * share * c.r.uniform(.97, 1.03)
            c.path(feather(foot, deg, size, width * (1 - .12 * k), -sign * bend * share * (.4 + u)), tones[k][i % 2], line, sw)
    hand = pol(wrist, l2 * .30, outer)
    arm_line = [shoulder, lerp(shoulder, wrist, .55), wrist, hand]
    c.path(brush(arm_line, [width * 1.25, width * 1.1, width * .8, 1], n=14, ends='rp'), tones[-1][0], line, sw)
    s = sample(arm_line, 30)
    d = ''
    for k, i in enumerate(range(3, 24, 3)):
        t = sub(s[i + 1], s[i - 1])
        deg = math.degrees(math.atan2(t[1], t[0]))
        m = pol(s[i], width * (.18 if k % 2 else -.18), deg + 90)
        r = width * (.26 - .005 * i)
        d += 'M%sQ%s %s' % (pt(pol(m, r, deg + 90)), pt(pol(m, r * 1.5, deg + 180)), pt(pol(m, r, deg - 90)))
    c.path(d, 'none', tones[-2][1], max(1.2, sw * .8))
