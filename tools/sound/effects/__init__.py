"""Card, table and button sounds: thick paper, wood, lacquer, a string that answers.

A sound is a row of contacts. Each contact is a burst of noise of a millisecond or two that drives the bodies
that touch; the air that a card pushes away comes before it, the second corner a few milliseconds after it.
What sounds over a match has the tones D and G only: these stay clear of the music at both of its speeds.
"""
import math
import random

import desk
from effects.buttons import decide, start, to_battle, choose, page, tab, cancel, back, refuse, chosen_card
from effects.calls import koikoi, shobu, yaku, line, score, tick, counting, own_turn, game_start, found, league, stamp, table_shown
from effects.cards import pick, put, move, capture, turn, slam
from effects.rewards import present, filling, level_up, received, limit_up, clay_bell, gold_bell, smoke, gauge_full, board, signature, draw_lots, guard, soothe, menace, answer
from effects.story import temple_bell, announcement, rain, drips, drop, footsteps, step, tea, coins, sliding_door, knock, soft_knock, small_bell, mallet, saw, crowd, room
from effects.strokes import add
from instruments import RATE, track

LOUDEST = -17     # LUFS: what rings is held down to this, however low its peak

# name: (sound, variation, peak in dB)
SOUNDS = {
    '39990001': (decide, 0, -6), '39990002': (start, 0, -6), '39990003': (to_battle, 0, -5), '39990004': (choose, 0, -10), '39990005': (page, 0, -10),
    '39990006': (tab, 0, -10), '39990007': (cancel, 0, -9), '39990008': (back, 0, -9), '39990009': (refuse, 0, -8), '39990010': (found, 0, -6),
    '39990011': (draw_lots, 0, -5), '39990012': (present, 0, -7), '39990013': (filling, 0, -7), '39990014': (level_up, 0, -4), '39990015': (received, 0, -6),
    '39990016': (move, 0, -7), '39990017': (turn, 0, -11), '39990018': (capture, 0, -3), '39990019': (put, 0, -5), '39990020': (slam, 0, -2),
    '39990021': (league, 0, -5), '39990022': (stamp, 0, -6), '39990023': (chosen_card, 0, -8), '39990024': (koikoi, 0, -5), '39990025': (shobu, 0, -4),
    '39990026': (line, 0, -13), '39990027': (score, 0, -8), '39990029': (tick, 0, -7), '39990030': (table_shown, 0, -7),
    '39990031': (clay_bell, 0, -8), '39990032': (gold_bell, 0, -8), '39990033': (smoke, 0, -7), '39990034': (own_turn, 0, -19), '39990035': (gauge_full, 0, -5),
    '39990037': (board, 0, -7), '39990038': (signature, 0, -7), '39990039': (game_start, 0, -4), '39990040': (limit_up, 0, -4), '39990048': (guard, 0, -6),
    '39990049': (soothe, 0, -4), '39990051': (menace, 0, -4), '39990052': (answer, 0, -8),
    '39990060': (temple_bell, 0, -4), '39990061': (announcement, 0, -6), '39990062': (rain, 0, -14), '39990063': (drips, 0, -12), '39990064': (footsteps, 0, -8),
    '39990065': (tea, 0, -12), '39990066': (coins, 0, -8), '39990067': (sliding_door, 0, -7), '39990068': (knock, 0, -6), '39990069': (mallet, 0, -4),
    '39990070': (saw, 0, -9), '39990071': (crowd, 0, -17), '39990072': (drop, 0, -12), '39990073': (step, 0, -8), '39990074': (soft_knock, 0, -14),
    '39990075': (small_bell, 0, -16),
    'yaku': (yaku, 0, -5),
    **{f'{name}-{i + 1}': (sound, i, peak) for name, sound, peak in (('choose', choose, -10), ('chosen-card', chosen_card, -8), ('own-turn', own_turn, -19), ('clay-bell', clay_bell, -8), ('gold-bell', gold_bell, -8)) for i in (1, 2)},
    **{f'card-{name}-{i + 1}': (sound, i, peak) for name, sound, peak in (('pick', pick, -11), ('move', move, -7), ('put', put, -5), ('capture', capture, -3), ('turn', turn, -11)) for i in range(3)},
}
LOOPS = {'39990028': (counting, -5), 'room': (room, -30)}


def place(sound, seconds):
    """Stands the sound in the room of the music, and lets it fade before its end."""
    out = track(len(sound) / RATE + seconds)
    add(out, sound, 1)
    left, right = desk.room(out, seconds)
    add(out, left, .12)
    add(out, right, .12)
    top = max(map(abs, out))
    for n in range(len(out)):       # the blow itself gives way a little, so that its body is heard over music
        out[n] = math.tanh(2.2 * out[n] / top)
    fade = len(out) // 4
    for n in range(fade):
        out[len(out) - fade + n] *= .5 + .5 * math.cos(math.pi * n / fade)
    return out


def render(name):
    if name in LOOPS:
        play, peak = LOOPS[name]
        sound = play(random.Random(name))
        gain = 10 ** (peak / 20) / max(map(abs, sound))
        return [v * gain for v in sound]
    play, variation, peak = SOUNDS[name]
    sound = play(random.Random(f'{play.__name__}{variation}'))
    sound = place(sound, .6 if len(sound) > RATE else .22)
    gain = 10 ** (peak / 20) / max(map(abs, sound))
    gain *= min(1, 10 ** ((LOUDEST - desk.measure([v * gain for v in sound])[1]) / 20))
    last = max(n for n, v in enumerate(sound) if abs(v * gain) > .0004)
    return [v * gain for v in sound[:last + 200]]
