#!/usr/bin/python3
"""Draws the interface, the stages and the lettering into content/art.

    tools/art/interface/make.py [FAMILY ...]      all families without an argument
"""
import sys
from pathlib import Path
import album, arrivals, autumn, banners, bars, battle, bells, calls, controls, crafts, drawers, earlier, effects, errands, faces, fair, festivals, giving, goals, guides, homes, icons, labels, ledger, lessons, loading, months, offerings, outcomes, outings, pages, presents, prizes, ranks, records, ropes, scrolls, signs, stages, stalls, stampbook, standings, table, things, title, titles, veranda, versus, voices, waiting, wares, windows, wings, words, yaku
from pic import Copy

ART = Path(__file__).resolve().parents[3] / 'content/art'


def kit():
    """Address "ui/NAME" and its picture."""
    pictures = {
        'window-title': lambda: windows.window(900, 1000),
        'window-plain': lambda: windows.window(900, 620, False),
        'window-crest': windows.crest,
        'panel': windows.panel,
        'row': windows.row,
        'row-selected': lambda: windows.row(state='selected'),
        'row-done': lambda: windows.row(state='done'),
        'row-deck': lambda: windows.row(900, 260),
        'row-deck-selected': lambda: windows.row(900, 260, 'selected'),
        'tab-on': windows.tab,
        'tab-off': lambda: windows.tab(False),
        'toggle-on': controls.toggle,
        'toggle-off': lambda: controls.toggle(False),
        'slider-track': controls.slider_track,
        'slider-fill': controls.slider_fill,
        'slider-knob': controls.slider_knob,
        'meter': controls.meter,
        'meter-fill': controls.meter_fill,
        'badge-number': controls.badge,
        'badge-new': controls.badge_new,
        'timer-ring': controls.timer,
        'timer-fill': controls.timer_fill,
        'balloon': windows.balloon,
        'balloon-left': lambda: windows.balloon(tail=0.16, lean=-1),
        'balloon-right': lambda: windows.balloon(tail=0.84),
        'table-plate-own': table.plate,
        'table-plate-own-active': lambda: table.plate(0, True),
        'table-plate-other': lambda: table.plate(1),
        'table-plate-other-active': lambda: table.plate(1, True),
        'post': wings.post,
        'plate': lambda: table.plate(0, False, 760, 116, (70, 70, 70)),
        'table-tray': table.tray,
        'table-yaku-near': table.tag,
        'table-yaku-full': lambda: table.tag(True),
        'table-seal': table.seal,
        'seal-level': lambda: table.seal(92, table.INDIGO),
        'table-turn': table.turn,
        'table-mat': table.mat,
        'table-rest': table.dock,
        'stage-header': table.header,
        'result-header': lambda: table.header(slips=3),
        'bar-field': bars.field,
        'bar-top': bars.top_bar,
        'bar-bottom': bars.bottom_bar,
        'bar-bottom-chosen': bars.bar_slot,
        'bar-result': bars.strip,
        'banner-frame': bars.banner_frame,
        'banner-tab': bars.banner_tab,
        'home-moon-night': stages.moon_night,
        'tile': windows.tile,
        'tile-pressed': lambda: windows.tile('pressed'),
        'tile-selected': lambda: windows.tile('selected'),
        'tile-disabled': lambda: windows.tile('disabled'),
    }
    for state in ('normal', 'pressed', 'disabled'):
        end = '' if state == 'normal' else '-' + state
        for kind in ('primary', 'secondary', 'indigo'):
            pictures[f'button-{kind}{end}'] = lambda kind=kind, state=state: controls.button(kind, state)
        pictures[f'button-round{end}'] = lambda state=state: controls.button_round(state)
        pictures[f'button-main{end}'] = lambda state=state: controls.main_button(state)
    for icon in icons.ICONS + things.THINGS + crafts.CRAFTS + errands.ERRANDS + wares.WARES:
        pictures[f'icon-{icon.__name__}'.replace('_', '-')] = icon
    for sign in signs.SIGNS:
        pictures[f'sign-{sign.__name__}'.replace('_', '-')] = sign
    for screen in (album, battle, bells, drawers, faces, fair, festivals, giving, goals, ledger, offerings, pages, records, ropes, scrolls, stalls, stampbook, standings, waiting, words):
        pictures |= screen.PIECES
    pictures |= errands.CUSHION_STACKS
    return {f'ui/{name}': draw for name, draw in pictures.items()} | {'FudaCreateTest/game_fuda_select_red': table.guide, 'FudaCreateTest/game_fuda_frame_blue': table.fuda_frame}


def scenery():
    rooms = {'0009': stages.evening, '0001': veranda.veranda, '0002': autumn.autumn}
    return {f'Game/Stage{number}/stage': draw for number, draw in rooms.items()} | {
        f'Game/Stage{number}/blurred': lambda number=number: Copy(f'Game/Stage{number}/stage', 0.33, 9) for number in rooms
    }


def money():
    """Coins, gems, charms, texts about girls and their stories as items."""
    return {f'items/{number}': lambda icon=icon: Copy(f'ui/icon-{icon}') for number, icon in (('20020001', 'coin'), ('20030001', 'gem'), ('20030002', 'gem'), ('20100001', 'charm'), ('profile', 'profile'), ('story', 'story'))}


FAMILIES = {
    'kit': kit,
    'stages': scenery,
    'homes': homes.families,
    'fair': fair.families,
    'standings': standings.families,
    'banners': banners.families,
    'lessons': lessons.families,
    'guides': guides.families,
    'outings': outings.families,
    'labels': labels.families,
    'calls': calls.families,
    'effects': effects.families,
    'versus': versus.families,
    'outcomes': outcomes.families,
    'loading': loading.families,
    'yaku': yaku.families,
    'months': months.families,
    'ranks': ranks.families,
    'presents': presents.families,
    'earlier': earlier.families,
    'title': title.families,
    'titles': titles.families,
    'wings': wings.families,
    'money': money,
    'voices': voices.families,
    'prizes': prizes.families,
    'names': words.families,
    'arrivals': arrivals.families,
}

for family in sys.argv[1:] or FAMILIES:
    for address, draw in FAMILIES[family]().items():
        file = ART / f'{address}.svg'
        file.parent.mkdir(parents=True, exist_ok=True)
        draw().save(file)
