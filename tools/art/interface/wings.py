"""What lies beside the upright game in a wide window."""
from pic import *


def post(w=54, shadow=72, h=480):
    """Lacquer post at the left of the game, gold towards it; stretched as high as the window."""
    p = Pic(shadow + w, h, 3, 1)
    p.path(f'M0 0H{shadow + w}V{h}H0Z', p.lin(((0, ('#07060B', 0)), (1, ('#07060B', 0.6))), 0, 0, shadow, 0))
    p.path(f'M{shadow} 0h{w}v{h}h-{w}Z', p.lin(((0, '#1D1418'), (0.35, '#4A2C2F'), (0.6, '#33201F'), (1, '#1D1418')), shadow, 0, shadow + w, 0))
    p.path(f'M{shadow + w - 4.5} 0V{h}', 'none', p.lin(((0, '#B47A24'), (0.5, '#F3D58A'), (1, '#B47A24')), 0, 0, 0, h), 5)
    return p
