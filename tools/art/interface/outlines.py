"""Outlines that the materials of the interface are cut from."""
from geometry import f as n


def circle(x, y, r):
    return f'M{n(x - r)} {n(y)}a{n(r)} {n(r)} 0 1 1 {n(2 * r)} 0a{n(r)} {n(r)} 0 1 1 {n(-2 * r)} 0Z'


def rrect(x, y, w, h, r):
    r = max(0, min(r, w / 2, h / 2))
    k = r * 0.448
    return (
        f'M{n(x + r)} {n(y)}H{n(x + w - r)}C{n(x + w - k)} {n(y)} {n(x + w)} {n(y + k)} {n(x + w)} {n(y + r)}V{n(y + h - r)}'
        f'C{n(x + w)} {n(y + h - k)} {n(x + w - k)} {n(y + h)} {n(x + w - r)} {n(y + h)}H{n(x + r)}C{n(x + k)} {n(y + h)} {n(x)} {n(y + h - k)} {n(x)} {n(y + h - r)}'
        f'V{n(y + r)}C{n(x)} {n(y + k)} {n(x + k)} {n(y)} {n(x + r)} {n(y)}Z'
    )


def cut(x, y, w, h, r, rng, amp=1.1):
    """A rounded box whose long edges waver like a knife cut; the corners stay true."""
    r = min(r, w / 2, h / 2)
    k = r * 0.448
    u = lambda: rng.uniform(-amp, amp)

    def edge(ax, ay, bx, by):
        L = abs(bx - ax) + abs(by - ay)
        m = max(1, int(L / 150))
        out = ''
        px, py = ax, ay
        for i in range(1, m + 1):
            t = i / m
            hor = ay == by
            o = 0 if i == m else u()
            qx, qy = ax + (bx - ax) * t + (0 if hor else o), ay + (by - ay) * t + (o if hor else 0)
            out += (
                f'C{n(px + (qx - px) / 3)} {n(py)} {n(qx - (qx - px) / 3)} {n(qy)} {n(qx)} {n(qy)}'
                if hor
                else f'C{n(px)} {n(py + (qy - py) / 3)} {n(qx)} {n(qy - (qy - py) / 3)} {n(qx)} {n(qy)}'
            )
            px, py = qx, qy
        return out

    R, B = x + w, y + h
    return (
        f'M{n(x + r)} {n(y)}'
        + edge(x + r, y, R - r, y)
        + f'C{n(R - k)} {n(y)} {n(R)} {n(y + k)} {n(R)} {n(y + r)}'
        + edge(R, y + r, R, B - r)
        + f'C{n(R)} {n(B - k)} {n(R - k)} {n(B)} {n(R - r)} {n(B)}'
        + edge(R - r, B, x + r, B)
        + f'C{n(x + k)} {n(B)} {n(x)} {n(B - k)} {n(x)} {n(B - r)}'
        + edge(x, B - r, x, y + r)
        + f'C{n(x)} {n(y + k)} {n(x + k)} {n(y)} {n(x + r)} {n(y)}Z'
    )


def notched(x, y, w, h, r):
    """The gold line of the card back: corners cut inwards."""
    k = r * 0.55
    return (
        f'M{n(x + r)} {n(y)}H{n(x + w - r)}C{n(x + w - r)} {n(y + k)} {n(x + w - k)} {n(y + r)} {n(x + w)} {n(y + r)}V{n(y + h - r)}'
        f'C{n(x + w - k)} {n(y + h - r)} {n(x + w - r)} {n(y + h - k)} {n(x + w - r)} {n(y + h)}H{n(x + r)}'
        f'C{n(x + r)} {n(y + h - k)} {n(x + k)} {n(y + h - r)} {n(x)} {n(y + h - r)}V{n(y + r)}C{n(x + k)} {n(y + r)} {n(x + r)} {n(y + k)} {n(x + r)} {n(y)}Z'
    )


def halves(h):
    """Upper and lower border of a piece that doesn't stretch upwards: all of it but one unit in the middle."""
    top = int(h - 1) // 2
    return top, int(h - 1) - top
