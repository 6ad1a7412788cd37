"""Rank badges: the plant of a month for each rank, in copper, silver and gold."""
from labels import write
from months import MONTHS
from pic import *
from presents import blossom

METALS = (
    ((0, '#F0C09A'), (0.45, '#B8704A'), (1, '#6E3420')),
    ((0, '#FFFFFF'), (0.45, '#B4BECC'), (1, '#66718A')),
    LEAFGOLD,
)
NUMERALS = '一二三四五六七八九十'
HIGHEST = 12
LARGE = (400, 400)      # as a change of rank shows them


def numeral(rank):
    return NUMERALS[rank - 1] if rank <= 10 else '十' + NUMERALS[rank - 11]


def badge(rank):
    """The place above the highest rank shows the flower of all girls."""
    p = Pic(240, 240, rank, 1.5)
    c = (120, 112)
    metal = METALS[min(2, (rank - 1) // 4)]
    rim = [pol(c, 104 if i % 2 else 92, i * 15) for i in range(24)]
    p.path(smooth(rim), '#0B0710', op=0.45, more=' transform="translate(0 8)"')
    p.path(smooth(rim), p.lin(metal, 0, 8, 60, 216), '#2C1B1F', 5)
    p.disc(*c, 80, '#2C1B1F')
    if rank > HIGHEST:
        p.disc(*c, 76, p.rad(((0, '#FFF3CF'), (0.55, '#C8402B'), (1, '#6F1420')), *c, 76))
        blossom(p, *c, 70)
        return p
    _, _, plant, sky = MONTHS[rank - 1]
    p.clip(circle(*c, 76))
    p.disc(*c, 76, sky)
    k = 76 / 46
    with p.grown(3, f'transform="translate({n(c[0] - 62 * k)} {n(c[1] - 62 * k)}) scale({k:.3f})"') as card:
        plant(card)
    p.close()
    p.disc(120, 202, 32, '#2C1B1F')
    p.disc(120, 200, 30, p.lin(((0, '#DE5B3B'), (1, '#B02C22')), 0, 170, 0, 230), WASHI, 3)
    write(p, 'serif', numeral(rank), 120, 213, 36, '#FFFDF6', room=46)
    return p


def families():
    bar = 'Main/main_scoreBar_parts'
    out = {f'{bar}.sheet/main_scoreBar_rank_{rank:02}': lambda rank=rank: badge(rank) for rank in range(1, HIGHEST + 2)}

    def same(rank, size=None):
        return lambda: Copy(f'{bar}[main_scoreBar_rank_{rank:02}]', 1.5, size=size)

    out |= {f'{bar}.sheet/main_scoreBar_rankDown_{rank:02}': same(rank) for rank in range(1, HIGHEST)}
    for low in range(1, HIGHEST):
        for way, before, after in (('Up', low, low + 1), ('Down', low + 1, low)):
            name = f'result_icon_rank{way}_{before:02}to{after:02}'
            out |= {f'Result/{name}.sheet/{name}_{when}': same(rank, LARGE) for when, rank in (('before', before), ('after', after))}
    return out
