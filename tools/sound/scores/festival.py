"""The music of a festival: a small band comes up the steps, and nobody stays in bed. 48 bars.

Form: drums come nearer (1-4), the shamisen's tune (5-12), the flute's (13-20), the koto tries the first one higher up (21-28),
the two drums talk (29-32), the koto leads all through the flute's tune, which rises above it (33-40), the shamisen's with everybody, open at the end (41-48).
Scale: yo on D (D E G A B).
"""
from score import Part, Piece

KOTO = "D3 G3 A3 B3 D4 E4 G4 A4 B4 D5 E5 G5 A5"
BASS = "D2 G2 A2 B2 D3 E3 G3"

TUNE = ["D4:.5' E4:.5 G4:.5 A4:.5 -:.5 A4:.5 G4:1", "A4:.5 B4:.5 A4:.5 G4:.5 E4:1 D4:1", "E4:.5 G4:.5 A4:.5 B4:.5 -:.5 D5:.5 B4:1", "A4:1 G4:.5 A4:.5 E4:1 -:1",
        "D4:.5' E4:.5 G4:.5 A4:.5 -:.5 A4:.5 G4:1", "A4:.5 B4:.5 D5:.5 B4:.5 A4:1 G4:1", "E4:.5 G4:.5 A4:.5 G4:.5 E4:.5 D4:.5 E4:1", "D4:1.5' -:2.5"]
HIGH = ["D5:.5' E5:.5 G5:.5 A5:.5 -:.5 A5:.5 G5:1", "A5:.5 G5:.5 E5:.5 G5:.5 E5:1 D5:1", "B4:.5 D5:.5 E5:.5 G5:.5 -:.5 E5:.5 D5:1", "B4:1 A4:.5 B4:.5 D5:1 -:1",
        "D5:.5' E5:.5 G5:.5 A5:.5 -:.5 A5:.5 G5:1", "E5:.5 D5:.5 B4:.5 D5:.5 A4:1 B4:1", "D5:.5 B4:.5 A4:.5 G4:.5 A4:.5 B4:.5 D5:1", "D5:1.5& -:2.5"]
SONG = ["/D5:1.5 E5:.5 D5:1 B4:1", "A4:1.5 -:2.5", "/B4:1 D5:1 E5:1.5 D5:.5", "B4:1.75 -:2.25", "/D5:1.5 E5:.5 D5:.5 B4:.5 A4:1", "G4:1.5 -:2.5", "/A4:.5 B4:.5 D5:1 B4:1 A4:1", "D5:1.75 -:2.25"]
PARADE = ["D5:1.5'& E5:.5 D5:1& B4:1", "A4:1.5& -:.5 E5:.5, D5:.5, B4:.5, A4:.5,", "B4:1& D5:1& E5:1.5& D5:.5", "B4:2&~ G5:.5, E5:.5, D5:1,", "D5:1.5'& E5:.5 D5:.5 B4:.5 A4:1", "G4:1.5& -:.5 B4:.5, D5:.5, E5:1,", "A4:.5 B4:.5 D5:1& B4:1 A4:1", "D5:2&~ -:2"]
ABOVE = ["/A4:3 B4:1", "E5:1.75 -:2.25", "/B4:2 G4:2", "B4:1.75 -:2.25", "/A4:3 D5:1", "B4:1.75 -:2.25", "/E5:2 D5:1 B4:1", "A4:1.75 -:2.25"]
ECHO = {1: "-:2 E5:.5, D5:.5, B4:.5, A4:.5,", 3: "-:2 G5:.5, E5:.5, D5:1,", 5: "-:2 B4:.5, D5:.5, E5:1,", 7: "-:2 A5:.5, G5:.5, E5:.5, D5:.5,"}
CHORDS = ["D", "A", "G", "E", "D", "G", "A", "D"]
STRUM = {"D": "-:.5 D4:.5 A4:.5 D4:.5 -:.5 D4:.5 A4:1,", "G": "-:.5 G3:.5 D4:.5 G3:.5 -:.5 G3:.5 D4:1,", "A": "-:.5 A3:.5 E4:.5 A3:.5 -:.5 A3:.5 E4:1,", "E": "-:.5 B3:.5 E4:.5 B3:.5 -:.5 B3:.5 E4:1,"}
BEAT = {"D": "-:1 D4:.5 D4:.5, -:1 D4:.5 A3:.5,", "G": "-:1 D4:.5 D4:.5, -:1 D4:.5 G3:.5,", "A": "-:1 E4:.5 E4:.5, -:1 E4:.5 A3:.5,", "E": "-:1 E4:.5 E4:.5, -:1 E4:.5 B3:.5,"}
ROOT = {"D": "D3:1.5' A2:1.5, D3:1", "G": "G2:1.5' D3:1.5, G2:1", "A": "A2:1.5' E3:1.5, A2:1", "E": "E3:1.5' B2:1.5, E3:1"}


def at(bar, lines):
    """Lays eight bars from this one on."""
    return {bar + i: line for i, line in (lines.items() if isinstance(lines, dict) else enumerate(lines))}


MELODY = {3: "-:2 A4:.5, B4:.5, D5:1,", 4: "-:1 E5:.5, D5:.5, B4:.5, A4:.5, -:1", 12: "-:2 A4:.5, B4:.5, D5:.5, E5:.5,", **at(13, ECHO), **at(21, HIGH), 32: "-:2 D5:.5, E5:.5, G5:.5, A5:.5,", **at(33, PARADE),
          **at(41, HIGH[:7]), 48: "A4:2.5&~ -:1.5"}
FIGURES = {**at(5, [STRUM[chord] for chord in CHORDS[:7]]), **at(13, [STRUM[chord] for chord in CHORDS[:7]]), **at(33, [STRUM[chord] for chord in CHORDS[:7]])}
GROUND = {1: "D2:4,", 3: "D2:4", 4: "A2:4", **at(5, [ROOT[chord] for chord in CHORDS]), **at(13, [ROOT[chord] for chord in CHORDS]), **at(21, [ROOT[chord] for chord in CHORDS]), 32: "D2:4'",
          **at(33, [ROOT[chord] for chord in CHORDS]), **at(41, [ROOT[chord] for chord in CHORDS[:7]]), 48: "A2:4"}
SHAMISEN = {**at(5, TUNE), **at(13, [BEAT[chord] for chord in CHORDS[:7]]), 20: "-:2 D4:.5 E4:.5 G4:.5 A4:.5", **at(21, [BEAT[chord] for chord in CHORDS[:7]]), **at(33, [BEAT[chord] for chord in CHORDS[:7]]), 40: "-:2 D4:.5 E4:.5 G4:.5 A4:.5",
            **at(41, TUNE[:7]), 48: "A3:1.5' -:1.5 A3:.5, A3:.5,"}
FLUTE = {**at(13, SONG), **at(33, ABOVE)}
TAIKO = {
    1: "0:.16 2:.12", 2: "0:.18 1.5:.12 2:.16", 3: "0:.24 1.5:.14 2:.2", 4: "0:.3 1.5:.18 2:.26 3:.2 3.5:.24", **{bar: "0:.42 1.5:.2 2:.3" if bar % 2 else "0:.34 1.5:.2 2:.3 3:.18 3.5:.2" for bar in (*range(5, 12), *range(13, 20), *range(21, 28), *range(33, 40), *range(41, 48))},
    **{bar: "0:.46 2:.2 2.5:.24 3:.3 3.5:.26" for bar in (12, 20, 28, 40)}, 29: "0:.5 .75:.26 1.5:.36", 30: "0:.46 .75:.26 1.5:.36", 31: "0:.44 .5:.24 1:.3 1.5:.26 2:.4 2.5:.26 3:.36 3.5:.32", 32: "0:.58", 48: "0:.42",
}
SMALL_DRUM = {
    2: "3:.1", 3: "1:.12 3:.14", 4: "1:.16 2.5:.14 3:.16", **{bar: ".5:.14 1:.2 2.5:.14 3:.2 3.5:.12" for bar in (*range(5, 12), *range(13, 20), *range(21, 28), *range(41, 48))}, **{bar: ".5:.14 1:.2 1.5:.14 2.5:.16 3:.22 3.25:.12 3.5:.14" for bar in range(33, 40)},
    29: "2:.26 2.5:.18 2.75:.2 3:.28", 30: "2:.26 2.25:.18 2.5:.2 2.75:.2 3:.28 3.5:.2", 32: "2:.2 2.5:.16 3:.22 3.5:.2", 48: "2:.14 3:.16",
}
BELLS = {**{bar: "0:.35" for bar in (5, 13, 21, 33, 41)}, **{bar: "1:.16 3:.2" for bar in (6, 8, 10, 22, 24, 26, 42, 44, 46)}, 32: "0:.5", 48: "0:.3"}

PIECE = Piece(48, 116, [
    Part('shamisen', 'shamisen', SHAMISEN, 1.2, .28, .22, force=.60, late=-.004, strings="D3 A3 D4"),
    Part('melody', 'koto', MELODY, 1.1, -.20, .28, force=.56, late=.004, strings=KOTO),
    Part('figures', 'koto', FIGURES, 1.1, .20, .28, force=.34, strings=KOTO),
    Part('ground', 'bass koto', GROUND, 1.6, .05, .14, force=.50, strings=BASS),
    Part('flute', 'shakuhachi', FLUTE, .48, -.08, .46, force=.52, late=-.02, loose=.009),
    Part('taiko', 'taiko', TAIKO, 1.2, 0, .28, loose=.004),
    Part('small drum', 'small drum', SMALL_DRUM, 1.1, -.30, .28, late=.002, loose=.004),
    Part('bells', 'bells', BELLS, .12, .15, .5, loose=.004),
], broad=(32,), loudness=-19.0, open_air=True)
