"""The short tunes: each announces one thing and gets out of the way.

Tones over a match are D and G only, which stay clear of its music at both speeds. A yaku's tune strikes once and then leaves
its first second to the voice that names the yaku; the rarer the yaku, the more strings.
"""
import desk
from instruments import RATE
from score import Part, Piece

IN_D = "D3 G3 A3 B3 D4 E4 G4 A4 B4 D5 E5 G5 A5"
LOW = "D2 G2 A2 B2 D3 E3 G3"
PLACES = {      # level, place, share of the room, force
    'koto': (1.15, -.20, .28, .58), 'bass koto': (1.7, .05, .18, .56), 'shamisen': (1.1, .35, .22, .60), 'shakuhachi': (.48, -.05, .46, .52),
    'taiko': (1.2, 0, .28, .5), 'small drum': (.95, -.35, .30, .5), 'bells': (.13, .40, .5, .5), 'clappers': (.9, .10, .30, .5),
}
STRINGS = {'koto': IN_D, 'bass koto': LOW, 'shamisen': "D3 A3 D4"}
BACK = .4


class Jingle(Piece):
    """A piece that ends: after its last bar it rings for some seconds more. From a second on it may be in the background, for somebody who speaks."""

    def __init__(self, bars, tempo, loudness, ring, lines, back=None):
        parts = []
        for i, (kind, text) in enumerate(lines):
            level, place, room, force = PLACES[kind]
            second = kind in [k for k, _ in lines[:i]]      # the second player of a kind sits at the other side, and is softer
            parts.append(Part(f'{kind} {i}', kind, text, level, -place if second else place, room, force=force * (.7 if second else 1), loose=.004, strings=STRINGS.get(kind)))
        super().__init__(bars, tempo, parts)
        self.loudness, self.ring, self.back = loudness, ring, back

    def write(self, path):
        size, fade = self.length + int(self.ring * RATE), int(min(1.2, self.ring) * RATE)
        sides = [side[:size] for side in self.stand()]
        for side in sides:
            for n in range(fade):
                side[size - fade + n] *= (1 - n / fade) ** 2
            for n in range(int(self.back * RATE) if self.back else size, size):
                side[n] *= max(BACK, 1 - (n / RATE - self.back) / .5)
        desk.finish(path, *sides, loudness=self.loudness, leap=3.5)


JINGLES = {
    # The draw at the shrine: strings gather for two bars, on the third everything opens (4.25 s).
    '39980001': Jingle(4, 112.94, -17, 2.0, [
        ('koto', {1: "D4:.5, A4:.5, D5:.5 A4:.5 E4:.5 B4:.5 E5:.5 B4:.5", 2: "G4:.5 D5:.5 G5:.5 D5:.5 A4:.25 B4:.25 D5:.25 E5:.25 G5:.25 A5:.25 -:.5", 3: "D5:1'& A5:1.5~ G5:.5 E5:1", 4: "D5:4&~"}),
        ('koto', {1: "-:1 D3:1 -:1 E3:1", 2: "G3:1 -:1 A3:1 -:1", 3: "D4:.25 A4:.25 D4:.25 A4:.25 D4:.5 A4:.5 G4:.5 D4:.5 B3:1", 4: "A3:.5 D4:.5 A4:3"}),
        ('bass koto', {1: "D3:2 E3:2", 2: "G2:2 A2:2", 3: "D2:4'", 4: "D3:4"}),
        ('taiko', {1: "0:.2 2:.22", 2: "0:.26 1:.2 2:.26 2.5:.24 3:.3 3.25:.26 3.5:.34 3.75:.3", 3: "0:.62 2.5:.26", 4: "0:.36"}),
        ('bells', {1: "0:.25", 2: "0:.25", 3: "0:.7 .5:.4 1.5:.35", 4: "0:.45"}),
    ]),
    # Somebody new steps in; from the second second on she speaks herself.
    '39980002': Jingle(2, 100, -18, 1.6, [
        ('koto', {1: "A4:.5 D5:1'& E5:.5 D5:2~", 2: "-:2 A4:2,~"}), ('koto', {1: "-:.5 D4:.5 A4:1 -:2", 2: "D4:1, A3:3,"}), ('bass koto', {1: "-:.5 D3:3.5", 2: "G2:4,"}), ('bells', {1: "2:.4", 2: "2:.2"}),
    ], back=1.75),
    '39980003': Jingle(2, 116, -17.5, 1.8, [
        ('koto', {1: "A4:.25 B4:.25 D5:1'& E5:.5 G5:.5 E5:.5 D5:1~", 2: "-:2 A4:.5, B4:.5, D5:1,~"}), ('shamisen', {1: "-:.5 D4:1' D4:.5 A4:.5 G4:.5 D4:1"}), ('bass koto', {1: "-:.5 D3:2 A2:1.5", 2: "D3:4,"}),
        ('taiko', {1: ".5:.44 2:.22 3:.3"}), ('bells', {1: "3:.5", 2: "3:.25"}),
    ], back=1.75),
    '39980004': Jingle(2, 116, -17, 2.2, [
        ('koto', {1: "D4:.125 G4:.125 A4:.125 B4:.125 D5:1'& E5:.5& G5:.5& A5:1.5~&", 2: "-:1.5 G5:.5, E5:.5, D5:1.5,~"}), ('koto', {1: "-:.5 D4:.5 A4:.5 D4:.5 G4:.5 D4:.5 A4:1", 2: "D4:.5, A4:.5, D5:1, -:2"}),
        ('shamisen', {1: "-:.5 D4:1' D4:.5 A4:.5 A4:.5 D5:1"}), ('shakuhachi', {1: "-:2.5 /D5:1.5", 2: "D5:1.5 A4:1.75 -:.75"}), ('bass koto', {1: "-:.5 D2:2' A2:1.5", 2: "D3:4,"}),
        ('taiko', {1: ".5:.6 1.5:.24 2:.3 2.5:.5"}), ('bells', {1: ".5:.4 2.5:.7", 2: "0:.4 2:.25"}),
    ], back=1.75),
    # Two seats face each other: a call from the left, one from the right, then both bow. It is over when both have greeted.
    '39980005': Jingle(2, 176, -17.5, .3, [
        ('clappers', {1: "0:.8 2:.8"}), ('shamisen', {1: "-:2 D4:.5' G4:.5 D4:.5 D5:.5", 2: "-:2 G4:1, D4:1,"}), ('koto', {1: "D5:.5' G4:.5 D5:.5 G5:.5 -:2", 2: "D5:2&'~ G4:1, D4:1,"}),
        ('bass koto', {1: "D3:2' G2:2'", 2: "D3:4'"}), ('taiko', {1: "0:.5 1.5:.26 2:.5 3.5:.26 3.75:.24", 2: "0:.6 2:.2 3:.16"}), ('bells', {2: "0:.5"}),
    ]),
    # The match is won: the title's call, and this time it arrives.
    '39980006': Jingle(2, 104, -13.5, 2.2, [
        ('koto', {1: "A4:.5 D5:1.25'& E5:.25 D5:.5& E5:.5& G5:1'&", 2: "A5:1'&~ D5:3&~"}), ('koto', {1: "-:.5 D4:.5 A4:.5 D4:.5 A4:.5 D4:.5 G4:.5 B4:.5", 2: "A4:.25 E5:.25 A4:.5 D4:.25 G4:.25 A4:.25 D5:2.25"}),
        ('shamisen', {1: "-:.5 D4:.5' D4:.5 A4:.5 D4:.5 A4:.5 G4:1", 2: "A4:1 D4:.5 D4:.5 -:2"}), ('shakuhachi', {1: "-:2.5 /D5:.5 E5:1", 2: "E5:1 D5:2.5 -:.5"}), ('bass koto', {1: "-:.5 D3:1.5' A2:1 G2:1", 2: "A2:1 D2:3'"}),
        ('taiko', {1: ".5:.5 1.5:.22 2:.3 3:.36 3.5:.3", 2: "0:.4 .5:.26 1:.62 1.5:.24 2:.3"}), ('small drum', {1: "1:.2 2.5:.2 3.25:.16", 2: ".25:.16 .75:.2"}), ('bells', {1: ".5:.4", 2: "1:.7 1.5:.35"}),
    ]),
    # The match is lost: the same tones go home downhill and leave the door open.
    '39980007': Jingle(2, 80, -18.5, 1.8, [
        ('koto', {1: "D5:1~ B4:.5 A4:.5 G4:1, E4:1,", 2: "G4:.5, A4:3.5,~"}), ('koto', {1: "D4:.5 A3:1.5 G3:2", 2: "-:.5 E4:.5, D4:.5, A3:2.5,"}), ('shakuhachi', {1: "-:2 /B4:1 A4:1", 2: "E4:.5 A4:2.25 -:1.25"}), ('bass koto', {1: "D3:2 G2:2", 2: "A2:4,"}), ('taiko', {1: "0:.3", 2: ".5:.16"}),
    ]),
    # Neither: call and answer are the same.
    '39980008': Jingle(2, 92, -18, 1.4, [
        ('shamisen', {1: "D4:.5' G4:.5 D4:1 -:2"}), ('koto', {1: "-:2 D5:.5' G5:.5 D5:1", 2: "G4:1& D5:3&~"}), ('koto', {1: "D4:2, G4:2,", 2: "G3:.5, D4:.5, G4:3,"}), ('bass koto', {1: "D3:2 G2:2", 2: "G2:1 D3:3"}), ('taiko', {1: "0:.34 2:.34", 2: "1:.3"}), ('bells', {2: "1:.3"}),
    ]),
    # Yaku, from the common ones to the five brights. Their names are spoken over them, so the common ones are soft; four and five brights are what a match is remembered for.
    '39980009': Jingle(1, 100, -22.5, .9, [
        ('clappers', {1: "0:.55"}), ('koto', {1: "D4:.08 G4:1.42 D5:.5 G5:2~"}), ('small drum', {1: "0:.3 1.5:.2 2:.24"}), ('taiko', {1: "0:.26"}), ('bells', {1: "2:.2"}),
    ]),
    '39980010': Jingle(1, 100, -22, 1.3, [
        ('clappers', {1: "0:.7"}), ('koto', {1: "D4:.08 G4:1.42 G4:.17 D5:.16 G5:.17 D5:.5 G5:1.5~"}), ('koto', {1: "-:1.5 D4:.5 G4:2"}), ('bass koto', {1: "G2:1.5 D3:2.5"}), ('taiko', {1: "0:.42 2:.26"}), ('bells', {1: "2:.4 2.5:.24"}),
    ]),
    '39980011': Jingle(1, 100, -21.5, 1.4, [
        ('clappers', {1: "0:.8"}), ('koto', {1: "G3:.07 D4:.07 G4:1.36 D5:.25 G5:.25 D5:.25 G4:.25 D5:1.5&~"}), ('shamisen', {1: "-:1.5 D4:.25' D4:.25 G4:.25 D4:.25 D5:1.5"}), ('bass koto', {1: "G2:1.5' D3:1 G2:1.5"}), ('taiko', {1: "0:.5 1.5:.24 2:.26 2.5:.44"}),
        ('small drum', {1: "1.75:.16 2.25:.2"}), ('bells', {1: "2.5:.5"}),
    ]),
    '39980012': Jingle(1, 92, -17.5, 1.9, [
        ('clappers', {1: "0:.9 .35:.5"}), ('koto', {1: "G3:.07 D4:.07 G4:.07 D5:1.04 D4:.125 G4:.125 D5:.125 G5:.125 D5:.25 G5:.25 D5:.25 G5:1.5&~"}), ('koto', {1: "-:1.5 G4:.25 D4:.25 G4:.25 D4:.25 D4:.125 G4:.125 D5:.25 G4:1"}), ('shakuhachi', {1: "-:1.75 /D5:2.25"}),
        ('bass koto', {1: "D2:1.5' G2:1 D2:1.5'"}), ('taiko', {1: "0:.58 1.25:.2 1.5:.26 1.75:.28 2:.32 2.5:.56"}), ('bells', {1: "0:.3 2.5:.7 3:.4"}),
    ]),
    '39980013': Jingle(2, 144, -16.5, 2.2, [
        ('clappers', {1: "0:1 .4:.6 .7:.45"}), ('koto', {1: "G3:.07 D4:.07 G4:.07 D5:.07 G5:1.22 D4:.125 G4:.125 D5:.125 G5:.125 D5:.25 G4:.25 D5:.25 G5:.25 D5:.5 G5:.5'", 2: "D5:.5& G5:.5& D5:.5& G4:.5& D5:2'&~"}),
        ('koto', {1: "-:2 G4:.25 D4:.25 G4:.25 D4:.25 G4:.25 D4:.25 G4:.25 D5:.25", 2: "G4:.25 D5:.25 G4:.25 D5:.25 G4:.25 D4:.25 G3:.25 D4:.25 G4:.125 D5:.125 G5:1.75"}),
        ('shamisen', {1: "-:2 D4:.5' D4:.5 G4:.5 D4:.5", 2: "D5:.5 D4:.5 G4:.5 G4:.5 D5:2"}), ('shakuhachi', {1: "-:2 /D5:2", 2: "G4:1.5 -:.25 /D5:2 -:.25"}), ('bass koto', {1: "D2:2' G2:2'", 2: "D3:1 G2:1 D2:2'"}),
        ('taiko', {1: "0:.66 1.5:.22 1.75:.26 2:.5 2.5:.26 3:.36 3.5:.3", 2: "0:.5 .5:.26 1:.36 1.5:.36 1.75:.34 2:.68"}), ('small drum', {1: "2.25:.16 2.75:.2 3.25:.16 3.75:.2", 2: ".25:.16 .75:.2 1.25:.18"}), ('bells', {1: "0:.4 2:.5", 2: "0:.4 2:.9 2.5:.5 3:.35"}),
    ]),
    # A great opponent gives up.
    '39980014': Jingle(2, 112, -14.5, 2.0, [
        ('koto', {1: "D4:.25 G4:.25 D5:1'& G5:.5& D5:.5& G5:.5& D5:.5 G5:.5", 2: "G5:1'& D5:3&~"}), ('shamisen', {1: "-:.5 D4:.5' D4:.5 G4:.5 D4:.5 D5:.5 D4:.5 G4:.5", 2: "D5:1 D4:.5 D4:.5 -:2"}), ('bass koto', {1: "-:.5 D2:2' G2:1.5", 2: "G2:1 D2:3'"}),
        ('taiko', {1: ".5:.6 1.5:.3 2:.4 2.5:.3 3:.44 3.5:.4", 2: "0:.5 .5:.3 1:.7"}), ('small drum', {1: "1:.2 2.25:.2 3.25:.2", 2: ".25:.2 .75:.2"}), ('bells', {1: ".5:.5", 2: "1:.8 1.5:.4"}),
    ]),
    # An omen over the draw: bells from above, one breath of the flute.
    '39980015': Jingle(1, 80, -18, 2.0, [
        ('bells', {1: "0:.9 .3:.6 .6:.7 1:.5 1.5:.5 2:.35 2.5:.3"}), ('shakuhachi', {1: "/D5:1 E5:.5 D5:2.25 -:.25"}), ('koto', {1: "D5:.125 E5:.125 G5:.125 A5:.625' G5:.5 A5:.5 D5:2&~"}), ('taiko', {1: "0:.6 1:.2 2:.34"}),
    ]),
    # A festival opens its gates.
    '39980016': Jingle(2, 116, -17, 1.6, [
        ('shamisen', {1: "D4:.5' D4:.5 A4:.5 G4:.5 A4:.5 D5:.5 B4:1", 2: "A4:.5 G4:.5 E4:.5 G4:.5 D4:2"}), ('koto', {1: "-:3 E5:.5 D5:.5", 2: "B4:.5 A4:.5 G4:.5 B4:.5 D5:2&~"}), ('bass koto', {1: "D3:2' G2:2", 2: "A2:2 D3:2'"}), ('taiko', {1: "0:.5 1.5:.26 2:.36 3:.3", 2: "0:.4 1:.3 1.5:.3 2:.56"}),
        ('small drum', {1: "1:.2 2.5:.2 3.5:.2", 2: ".5:.2 1.25:.16 1.75:.2"}), ('bells', {1: "0:.5", 2: "2:.6"}),
    ]),
}
