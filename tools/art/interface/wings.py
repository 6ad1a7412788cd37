"""What lies beside the upright game in a wide window: its post, and how a ground goes on behind it."""
import album, autumn, effects, fair, homes, loading, stages, title, veranda
from pic import *
from surroundings import ROOM, around


def post(w=54, shadow=72, h=480):
    """Lacquer post at the left of the game, gold towards it; stretched as high as the window."""
    p = Pic(shadow + w, h, 3, 1)
    p.path(f'M0 0H{shadow + w}V{h}H0Z', p.lin(((0, ('#07060B', 0)), (1, ('#07060B', 0.6))), 0, 0, shadow, 0))
    p.path(f'M{shadow} 0h{w}v{h}h-{w}Z', p.lin(((0, '#1D1418'), (0.35, '#4A2C2F'), (0.6, '#33201F'), (1, '#1D1418')), shadow, 0, shadow + w, 0))
    p.path(f'M{shadow + w - 4.5} 0V{h}', 'none', p.lin(((0, '#B47A24'), (0.5, '#F3D58A'), (1, '#B47A24')), 0, 0, 0, h), 5)
    return p


def beside(*grounds):
    """A ground as far as a wide window shows it. The game stands before its middle, which stays empty."""
    whole = Pic(1080 + 2 * ROOM, 1920, scale=0.4)
    whole.open(f'transform="translate({ROOM} 0)"')
    for draw in grounds:
        p = draw()
        whole.body += around(p)
        whole.defs += p.defs
    whole.path('M0 0H1080V1920H0Z', '#33201F')
    whole.close()
    return whole


def families():
    """Under the address of each ground with "_beside" after it."""
    whole = (homes.families() | effects.families() | loading.families()).items()
    grounds = {address: [draw] for address, draw in whole if address.startswith(('Home/', 'SkillEffect/back_', 'Fade/')) and draw != homes.autumn}
    grounds |= {'ui/home-moon-night': [stages.moon_night], 'ui/album-cloth': [album.cloth], 'ui/album-card': [album.card_ground]}
    grounds |= {'Title/sky': [title.sky, title.water]} | fair.beside()
    again = {'Home/homeBG/ground_60010002': 'ui/home-moon-night'}
    for number, draw in (('0009', stages.evening), ('0001', veranda.veranda), ('0002', autumn.autumn)):
        stage = f'Game/Stage{number}'
        grounds[f'{stage}/stage'] = [draw]
        again[f'{stage}/blurred'] = f'{stage}/stage'
    return {f'{address}_beside': lambda draw=draw: beside(*draw) for address, draw in grounds.items()} | {
        f'{address}_beside': lambda source=source: Copy(f'{source}_beside', 0.4) for address, source in again.items()
    }
