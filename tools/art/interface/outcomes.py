"""What stands behind the girl when a round or a match is over: a disc for the outcome, mist before it, and the plates with the sums."""
from pic import *
from table import plate

SKIES = {
    'won': ((0, '#B5301F'), (0.5, RED), (1, '#E58A45')),
    'lost': ((0, '#0F1630'), (0.5, INDIGO), (1, '#6A88AE')),
    'drawn': ((0, '#16352B'), (0.5, '#2F6350'), (1, '#9DAE72')),
}


def disc(outcome):
    p = Pic(800, 800, 9, 1)
    p.disc(400, 400, 392, GOLD)
    p.disc(400, 400, 380, p.lin(SKIES[outcome], 0, 20, 0, 780))
    p.clip(circle(400, 400, 380))
    p.grain(20, 20, 760, 760, '#1A0E1C', 0.16, 24)
    p.close()
    return p


def mist():
    """White, to be tinted; it hangs in front of the disc and runs out of both sides."""
    p = Pic(1080, 480, 9, 1)
    p.mist([(760, 1180, 10, 34), (850, 1180, 44, 30), (-100, 300, 400, 34), (-100, 210, 434, 30)], '#FFFFFF', 0.92)
    return p


def families():
    return {f'Result/disc_{outcome}': lambda outcome=outcome: disc(outcome) for outcome in SKIES} | {
        'Result/mist': mist,
        'Result/plate_own': lambda: plate(1, True, 560, 270),
        'Result/plate_other': lambda: plate(0, True, 560, 270),
    }
