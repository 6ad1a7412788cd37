"""The music of a farewell: who leaves turns round five times, and each look is longer. 20 bars.

Form: phrases of two, three, four, five and six bars. Each begins the tune of the title anew and gets one bar further: koto alone
(1-2), flute (3-5), koto on its ground (6-9), shamisen with the flute above it (10-14), all (15-20). Nobody says the last bar.
Scale: yo on D (D E G A B).
"""
from score import Part, Piece

KOTO = "D3 G3 A3 B3 D4 E4 G4 A4 B4 D5 E5 G5 A5"
BASS = "D2 G2 A2 B2 D3 E3 G3"

MELODY = {
    1: "A4:1, D5:1.5~ E5:.5, D5:1", 2: "B4:2,~ -:2", 5: "-:1 G4:.5, A4:.5, B4:2,~",
    6: "A4:1 D5:1.5~ E5:.5 D5:1", 7: "B4:.5 A4:.5 B4:1 A4:2~", 8: "G4:1 A4:.5 B4:.5 D5:1 B4:1,", 9: "A4:3~ -:1",
    11: "-:3 D5:.5, E5:.5,", 13: "-:2.5 G5:.5, E5:.5, D5:.5,", 14: "-:2 B4:.5, A4:.5, E4:1,",
    15: "A4:1& D5:1.5'&~ E5:.5& D5:1&", 16: "B4:.5& A4:.5 B4:1& A4:2&~", 17: "G4:1& A4:.5 B4:.5& D5:1& B4:1", 18: "A4:1& D5:1.5&~ E5:.5 G5:1'&", 19: "E5:.5 D5:.5 E5:1& D5:1 B4:1,", 20: "A4:3,~ -:1",
}
FIGURES = {
    2: "-:2 G3:.5, D4:.5, G4:1,", 3: "D4:2, -:1 A3:1,", 4: "G3:.5 D4:.5 G4:1, -:2", 5: "G3:1, -:3",
    6: "-:1 D3:.5 A3:.5 D4:1 A3:1,", 7: "G3:1 D4:1 A3:.5 E4:.5 D4:1,", 8: "G3:.5 D4:.5 G3:1 B3:.5 D4:.5 G3:1,", 9: "A3:.5 D4:.5 E4:1 A3:.5 D4:.5, E4:1,",
    10: "D4:.5 A4:.5 D5:1, -:2", 11: "G3:.5 D4:.5 G4:1 -:2", 12: "G3:.5 D4:.5 B4:1, -:.5 D4:.5 G4:1", 13: "A3:.5 E4:.5 A4:1 -:2", 14: "D4:.5 A4:.5 D4:1, -:2",
    15: "D3:.5 A3:.5 D4:1 -:.5 A3:.5 D4:1", 16: "G3:.5 D4:.5 G4:1 -:.5 E4:.5 A3:1", 17: "G3:.5 D4:.5 G4:1 -:.5 D4:.5 B3:1", 18: "A3:.5 D4:.5 A4:1 -:.5 D4:.5 G3:1", 19: "A3:.5 E4:.5 A4:1 G3:.5 D4:.5, G3:1,", 20: "-:1.5 A3:.5, E4:2,",
}
GROUND = {
    6: "D3:4", 7: "G2:2 A2:2", 8: "G2:4", 9: "A2:4", 10: "D3:2.5 A2:1.5,", 11: "G2:2.5 D3:1.5,", 12: "G2:4", 13: "A2:4", 14: "D3:4,",
    15: "D2:2' A2:2", 16: "G2:2 A2:2", 17: "G2:2 B2:2", 18: "D3:2 G2:2", 19: "A2:2 G2:2", 20: "A2:4,",
}
FLUTE = {
    3: "/A4:1 D5:1.5 E5:.5 D5:1", 4: "B4:.5 A4:1.5 -:2", 11: "-:2 /D5:2", 12: "B4:1 A4:1 B4:1.5 -:.5", 13: "/E5:1.5 D5:.5 B4:1 A4:1", 14: "A4:1 -:3", 17: "/D5:2 E5:1 D5:1", 18: "A4:1.5 -:.5 /G4:1 B4:1", 19: "A4:2 G4:1 E4:.75 -:.25",
}
SHAMISEN = {
    10: "A3:1' D4:1.5 E4:.5 D4:1", 11: "B3:.5 A3:.5 B3:1 A3:1 -:1", 12: "G3:1 A3:.5 B3:.5 D4:1 B3:1", 13: "A3:1 D4:1 E4:.5 G4:.5 E4:1", 14: "D4:1.5 -:2.5", 16: "-:3 A3:.5, E4:.5,", 18: "-:3 D4:.5, G4:.5,",
}
TAIKO = {10: "0:.16", 15: "0:.3", 17: "0:.2", 18: "0:.24"}
BELLS = {1: "0:.2", 3: "0:.2", 6: "0:.25", 10: "0:.25", 15: "0:.4", 20: "0:.2"}

PIECE = Piece(20, 66, [
    Part('melody', 'koto', MELODY, 1.2, -.20, .32, force=.56, late=.008, loose=.007, strings=KOTO),
    Part('figures', 'koto', FIGURES, 1.3, .30, .34, force=.35, strings=KOTO),
    Part('ground', 'bass koto', GROUND, 1.7, .05, .18, force=.48, strings=BASS),
    Part('flute', 'shakuhachi', FLUTE, .46, -.10, .52, force=.46, late=-.02, loose=.010),
    Part('shamisen', 'shamisen', SHAMISEN, 1.0, .38, .26, force=.50, late=.004, loose=.006, strings="D3 G3 D4"),
    Part('taiko', 'taiko', TAIKO, 1.2, 0, .30, loose=.004),
    Part('bells', 'bells', BELLS, .10, .45, .55, loose=.004),
], broad=(2, 5, 9, 14, 20))
