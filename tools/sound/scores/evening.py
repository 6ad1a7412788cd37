"""The music of a quiet evening: one lamp after the other is lit, then all are put out. 20 bars.

Form: the bass koto walks the same four bars five times. A second koto joins it (1-4), a tune (5-8), the flute (9-12), the
shamisen (13-16); then they leave the last round to it (17-20). Scale: min'yo on D (D F G A C).
"""
from score import Part, Piece

KOTO = "D3 F3 G3 A3 C4 D4 F4 G4 A4 C5 D5 F5 G5"
BASS = "D2 F2 G2 A2 C3 D3 F3"

WALK = ("D3:2.5 A2:1.5,", "C3:2.5 G2:1.5,", "F2:2.5 C3:1.5,", "G2:2 A2:2")
GROUND = {4 * turn + step: bar for turn in range(5) for step, bar in enumerate(WALK, 1)}
MELODY = {
    4: "-:3 G4:.5, A4:.5,",
    5: "A4:1.5~ C5:.5 D5:2~", 6: "C5:1 A4:.5 G4:.5 A4:2~", 7: "F4:1 G4:.5 A4:.5 C5:1.5~ A4:.5", 8: "G4:1 F4:.5 G4:.5 A4:2~",
    10: "-:2 G4:.5, A4:.5, C5:1,~", 12: "-:2.5 A4:.5, C5:.5, D5:.5,",
    13: "D5:1.5&~ F5:.5 D5:1& C5:1", 14: "A4:.5& C5:.5 D5:1& C5:2&~", 15: "A4:1& C5:.5 A4:.5 G4:1& F4:1", 16: "G4:1& A4:.5 C5:.5 A4:2&~",
    17: "-:2 D5:2,~", 19: "-:1 F4:1, G4:2,~", 20: "A4:3,~ -:1",
}
FIGURES = {
    1: "-:1 D4:.5 F4:.5 A4:2,", 2: "-:1 C4:.5 G4:.5 C5:2,", 3: "-:1 F4:.5 A4:.5 C5:2,", 4: "-:1 D4:.5 G4:.5 A4:1, -:1",
    5: "-:2.5 D4:.5, F4:1,", 6: "-:2.5 C4:.5, G4:1,", 7: "-:2.5 C4:.5, F4:1,", 8: "-:2 D4:.5, G4:.5, C4:1,",
    9: "D4:.5 A4:.5 D5:1, -:.5 A4:.5 F4:1", 10: "C4:.5 G4:.5 C5:1, -:2", 11: "F3:.5 C4:.5 F4:1 -:.5 C4:.5 A4:1", 12: "G3:.5 D4:.5 G4:1 -:2",
    13: "D4:.5 A4:.5 D4:.5 F4:.5 -:.5 A3:.5 D4:1", 14: "C4:.5 G4:.5 C4:1 -:.5 G3:.5 C4:1", 15: "F3:.5 C4:.5 F4:.5 A4:.5 -:.5 C4:.5 F4:1", 16: "G3:.5 D4:.5 G4:1 A3:.5 C4:.5 D4:1,",
    17: "-:1 A3:1, -:2", 20: "-:2 D4:.5, G4:.5, C4:1,",
}
FLUTE = {
    9: "/D5:2.5 F5:.5 D5:1", 10: "C5:1.75 -:2.25", 11: "/A4:1 C5:1 D5:1 C5:1", 12: "A4:1.75 -:2.25", 14: "-:2 /G4:2", 15: "A4:2 C5:1.5 -:.5", 16: "-:2 /D4:1.75 -:.25",
}
SHAMISEN = {13: "-:3 D4:.5, A3:.5,", 14: "-:3 G3:.5, C4:.5,", 15: "-:3 F3:.5, A3:.5,", 16: "-:2.5 D4:.5, C4:.5, A3:.5,"}
BELLS = {1: "0:.2", 5: "0:.25", 9: "0:.25", 13: "0:.3", 17: "0:.15"}

PIECE = Piece(20, 60, [
    Part('melody', 'koto', MELODY, 1.2, -.20, .34, force=.50, late=.006, loose=.007, strings=KOTO),
    Part('figures', 'koto', FIGURES, 1.3, .28, .36, force=.34, strings=KOTO),
    Part('ground', 'bass koto', GROUND, 1.7, .05, .20, force=.46, strings=BASS),
    Part('flute', 'shakuhachi', FLUTE, .44, -.10, .55, force=.44, late=-.02, loose=.010),
    Part('shamisen', 'shamisen', SHAMISEN, .9, .40, .30, force=.42, strings="D3 A3 D4"),
    Part('bells', 'bells', BELLS, .10, .45, .55, loose=.004),
], broad=(16,))
