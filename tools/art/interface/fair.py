"""The places of the fair. Other screens of it stand on grounds of the house and of the stories."""
from grounds.dojo import dojo
from grounds.precinct import CEILINGS, belfry, ceiling, precinct, pulled_rope
from grounds.slope import roofs, storm
from grounds.stall import FRONTS, board, front, stall
from offerings import box
from pic import *
from stalls import CLOTHS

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


# what always lies before a ground, by the beginning of its address
BEFORE = {'Shrine/ground': lowered(box, 1090), 'Shop/': lowered(lambda: front('counter'), 622), 'Event/': lowered(lambda: roofs(h=1170), 750)}
PIECES = {f'front-{kind}': lambda kind=kind: front(kind) for kind in FRONTS} | {'goods-board': board}


def families():
    return GROUNDS | {'Shrine/rope': pulled_rope, 'Event/roofs': roofs}


def beside():
    """Each ground with what lies before it."""
    return {address: [draw, *(front for start, front in BEFORE.items() if address.startswith(start))] for address, draw in GROUNDS.items()}
