"""The smallest box around a drawing, from its paths, ovals, turns and clips."""
import math
import re
import xml.etree.ElementTree as tree

FULL = (-1e6, -1e6, 1e6, 1e6)


def around(points):
    xs, ys = [p[0] for p in points], [p[1] for p in points]
    return min(xs), min(ys), max(xs), max(ys)


def path_points(data):
    """The ends and handles of the curves; paths know M, relative c and Z only."""
    found, x, y = [], 0, 0
    for letter, text in re.findall(r"([McZ])([^McZ]*)", data):
        n = [float(v) for v in re.findall(r"-?[\d.]+(?:e-?\d+)?", text)]
        if letter == "M":
            x, y = n
            found.append((x, y))
        for i in range(0, len(n) - 5, 6):
            found += [(x + n[i + k], y + n[i + k + 1]) for k in (0, 2, 4)]
            x, y = found[-1]
    return found


def matrix(text):
    """The transform attribute as a, b, c, d, e, f."""
    m = (1, 0, 0, 1, 0, 0)
    for name, arguments in re.findall(r"(\w+)\(([^)]*)\)", text or ""):
        n = [float(v) for v in re.split(r"[ ,]+", arguments.strip())]
        if name == "translate":
            m = multiply(m, (1, 0, 0, 1, *n))
        elif name == "scale":
            m = multiply(m, (n[0], 0, 0, n[-1], 0, 0))
        elif name == "rotate":
            c, s = math.cos(math.radians(n[0])), math.sin(math.radians(n[0]))
            x, y = n[1:] or (0, 0)
            m = multiply(m, (c, s, -s, c, x - c * x + s * y, y - s * x - c * y))
    return m


def multiply(m, n):
    return (m[0] * n[0] + m[2] * n[1], m[1] * n[0] + m[3] * n[1], m[0] * n[2] + m[2] * n[3], m[1] * n[2] + m[3] * n[3],
            m[0] * n[4] + m[2] * n[5] + m[4], m[1] * n[4] + m[3] * n[5] + m[5])


def bounds(drawing):
    """left, top, right, bottom, or None for an empty drawing."""
    root = tree.fromstring(f"<g>{drawing}</g>")
    boxes = []

    def walk(node, m, frame):
        m = multiply(m, matrix(node.get("transform")))
        place = lambda points: around([(m[0] * x + m[2] * y + m[4], m[1] * x + m[3] * y + m[5]) for x, y in points])
        if (clip := re.match(r"url\(#(.*)\)", node.get("clip-path", ""))) is not None:
            shape = root.find(f".//clipPath[@id='{clip[1]}']/path")
            own = place(path_points(shape.get("d")))
            frame = tuple(f(a, b) for f, a, b in zip((max, max, min, min), frame, own))
        points = []
        if node.tag == "path":
            points = path_points(node.get("d"))
        elif node.tag == "ellipse":
            x, y, rx, ry = (float(node.get(k)) for k in ("cx", "cy", "rx", "ry"))
            points = [(x - rx, y - ry), (x + rx, y - ry), (x - rx, y + ry), (x + rx, y + ry)]
        if points:
            half = float(node.get("stroke-width", 0)) / 2 * math.hypot(m[0], m[1])
            box = place(points)
            box = max(box[0] - half, frame[0]), max(box[1] - half, frame[1]), min(box[2] + half, frame[2]), min(box[3] + half, frame[3])
            if box[0] < box[2] and box[1] < box[3]:
                boxes.append(box)
        for child in node:
            if child.tag != "clipPath":
                walk(child, m, frame)

    walk(root, (1, 0, 0, 1, 0, 0), FULL)
    return around([p for b in boxes for p in (b[:2], b[2:])]) if boxes else None
