"""What lies beside the upright game in a wide window."""
from pic import *


def post(w=30, h=1080, left=True):
    """Lacquer post between the game and what lies beside it, gold towards the game. left: it stands left of the game."""
    p = Pic(w + 40, h, 3, 1)
    x = 40 if left else 0
    p.path(f'M0 0H{w + 40}V{h}H0Z', p.lin(((0, ('#07060B', 0.6)), (1, ('#07060B', 0))), 40 if left else w, 0, 0 if left else w + 40, 0))
    p.path(f'M{x} 0h{w}v{h}h-{w}Z', p.lin(((0, '#1D1418'), (0.35, '#4A2C2F'), (0.6, '#33201F'), (1, '#1D1418')), x, 0, x + w, 0))
    g = x + w - 2.5 if left else x + 2.5
    p.path(f'M{g} 0V{h}', 'none', p.lin(((0, '#B47A24'), (0.5, '#F3D58A'), (1, '#B47A24')), 0, 0, 0, h), 3)
    return p
