"""The places of the fair. Other screens of it stand on grounds of the house and of the stories."""
from grounds.dojo import dojo
from grounds.precinct import CEILINGS, belfry, ceiling, precinct, pulled_rope
from grounds.slope import roofs, storm
from grounds.stall import FRONTS, board, front, stall
from lessons import drawing
from offerings import box
from pic import *
from stalls import CLOTHS

# upper edges of the boards on the wall below a counter, and what stands there
RACKS = 900, 1238, 1576
GOODS = 20010121, 20010054, 20010052, 20010022, 20010055, 20010102, 20010114, 20010044, 20010092, 20010104, 20010122, 20010073

GROUNDS = (
    {'Shrine/ground': precinct, 'Shrine/belfry': belfry, 'Event/storm': storm, 'Competition/hall': dojo}
    | {f'Shrine/ceiling_{best}': lambda best=best: ceiling(best) for best in CEILINGS}
    | {f'Shop/stall_{dye}': lambda dye=dye: stall(dye) for dye in CLOTHS}
)


def lowered(draw, y):
    """A piece in its place on the stage."""

    def stage():
        p = draw()
        p.lower(y)
        return p

    return stage


def racks():
    """Below the counters of the stalls beside the open one, as in that one while it has little to sell."""
    p = Pic(1080, 1920, 5, 1)
    with p.further(1080, 0):
        for row, y in enumerate(RACKS):
            p.put(board(), 0, y)
            for place in range(4):
                drawing(f'items/{GOODS[row * 4 + place]}', 164 + place * 190, y + 86, 180)(p)
    return p


# what always lies before a ground, by the beginning of its address
BEFORE = {
    'Shrine/ground': [lowered(box, 1090)],
    'Shop/': [lowered(lambda: front('counter'), 622), racks],
    'Event/': [lowered(lambda: roofs(h=1170), 750)],
}
PIECES = {f'front-{kind}': lambda kind=kind: front(kind) for kind in FRONTS} | {'goods-board': board}


def families():
    return GROUNDS | {'Shrine/rope': pulled_rope, 'Event/roofs': roofs}


def beside():
    """Each ground with what lies before it."""
    before = lambda address: (piece for start, pieces in BEFORE.items() if address.startswith(start) for piece in pieces)
    return {address: [draw, *before(address)] for address, draw in GROUNDS.items()}
