"""What the gifts share: discs, bowls, steam and motifs, about 240 units wide around 0,0."""
from ink import *
from motifs import DOT, MOTIFS
from props import flip


def round_(x, y, rx, ry=None):
    """The outline of a disc, or of an oval, which takes more points to stay one when it is flat."""
    count = 12 if ry else 4
    return [(x + rx * math.cos(a), y + (ry or rx) * math.sin(a), False) for a in (i * math.tau / count for i in range(count))]


def motif(name, colours, x=0, y=0, turn=0, size=1):
    return place(MOTIFS[name](colours), x, y, turn, size)


def steam(y, *places):
    """Wisps that rise from y; they are inked, so that they show on paper too."""
    lines = [f"{x},{y} {x-12},{y-24} {x+8},{y-46} {x-4},{y-72}" for x in places]
    return "".join(brush(s, 18, INK, start=.3, end=.3) for s in lines) + "".join(brush(s, 9, WASHI, start=.1, end=.1) for s in lines)


def bowl(glaze, dark, inside, heap="", foot=True):
    """A bowl whose rim lies at y -10; the heap lies in it and may rise above the rim."""
    body = "-108,-10! -98,50 -48,88! 48,88! 98,50 108,-10!"
    r = block("-44,80! 44,80! 38,104! -38,104!", dark) if foot else ""
    r += block(body, glaze) + clip(body, fill("20,-20! 110,-20! 110,100! 10,100! 62,50", dark) + brush("-84,14 -70,50 -42,72", 9, WASHI, start=.1, end=.1))
    return r + block(round_(0, -10, 108, 24), dark) + fill(round_(0, -8, 94, 17), inside) + heap + (brush("-106,-8 -60,12 0,16 60,12 106,-8", 11, glaze, start=.6, end=.6) if heap else "")


def sheet(w, h, paper=WASHI, inner="", line=11):
    """An upright slip or picture around 0,0."""
    edge = f"{-w},{-h}! {w},{-h}! {w},{h}! {-w},{h}!"
    return block(edge, paper, line) + clip(edge, inner)


def cord(s, w, colour):
    """A cord with an inked edge."""
    return brush(s, w + 11, INK, start=1, end=1) + brush(s, w, colour, start=1, end=1)


def tassel(x, y, colour, length=46):
    return place(block(f"-9,0! 9,0! 15,{length}! 0,{length + 6} -15,{length}!", colour, 10) + fill("-11,8! 11,8! 11,15! -11,15!", GOLD2), x, y)


def lying(inner, x, y, flat=.5):
    """Laid flat, as it is seen from the side."""
    return f'<g transform="translate({x:g} {y:g}) scale(1 {flat:g})">{inner}</g>'
