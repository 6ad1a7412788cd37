"""The twelve girls and the guest: how each speaks, and the tunes she has instead of longer lines."""


class Girl:
    """A throat (smaller is older), its colour, her habits of speech, her instrument and her tunes.

    `low` and `high` are the two tones of her speech in Hz, `pace` stretches her sounds, `end` is what she does with the last tone.
    `koikoi` and `shobu` are the melodies of her two calls. She `plays` an instrument, `octave` away from her humming, `with_` a second one.
    A tune has one tone for each sound of its line, see `lines.TUNES`.
    """

    def __init__(self, throat, bright, breath, low, high, pace, end, koikoi, shobu, plays, octave, with_, tunes, rough=.006):
        self.throat, self.bright, self.breath, self.rough = throat, bright, breath, rough
        self.low, self.high, self.pace, self.end, self.koikoi, self.shobu = low, high, pace, end, koikoi, shobu
        self.plays, self.octave, self.with_, self.tunes = plays, octave, with_, tunes


GIRLS = {
    # Rat: quick, thrifty, teasing.
    '001': Girl(1.35, .42, .12, 285, 390, .90, 1.08, (275, 355, 335, 425), (365, 390, 260), 'koto', 1, 'bells', {
        '1010': "G4 A4 D5 D5 D5", '1040': "D5 G5 D5 G5", '1250': "D5 - G5", '1260': "D5 E5 D5 B4 D5 G5", '1270': "D5 B4 A4 - E4"}),
    # Ox: patient, strong, slow to anger.
    '002': Girl(1.06, .15, .06, 180, 250, 1.30, .92, (195, 230, 245, 205), (250, 255, 180), 'bass koto', .5, 'taiko', {
        '1010': "D4 D4 G4 G4 D4", '1040': "G4 G4 A4 D4", '1250': "D4 - G4", '1260': "D4 G4 G4 A4 G4 D4", '1270': "A4 G4 E4 - A4"}),
    # Tiger: bold, proud, warm-hearted.
    '003': Girl(1.06, .30, .06, 250, 355, 1.18, .85, (280, 350, 370, 285), (350, 360, 220), 'shamisen', 1, 'taiko', {
        '1010': "D4 G4 A4 A4 D4", '1040': "D4 G4 A4 D5", '1250': "D4 - D5", '1260': "D4 G4 A4 B4 D5 D5", '1270': "D5 A4 G4 - A4"}, rough=.008),
    # Rabbit: lively, shy with strangers.
    '004': Girl(1.35, .38, .16, 325, 450, .88, 1.06, (355, 395, 415, 460), (390, 425, 335), 'koto', 1, 'small drum', {
        '1010': "A4 D5 D5 A4 G5", '1040': "A4 D5 A4 D5", '1250': "G5 - D5", '1260': "A4 D5 A4 D5 E5 G5", '1270': "G5 E5 D5 - A4"}),
    # Dragon: grand, dreamy, generous.
    '005': Girl(1.06, .25, .12, 210, 295, 1.36, .97, (220, 265, 305, 295), (275, 300, 210), 'koto', .5, 'bells', {
        '1010': "D4 A4 D5 D5 A4", '1040': "D4 A4 D5 A4", '1250': "G4 - D5", '1260': "D4 A4 D5 E5 D5 A4", '1270': "B4 A4 D4 - A4"}),
    # Snake: calm, clever, says little.
    '006': Girl(1.20, .20, .14, 195, 245, 1.16, .93, (215, 235, 245, 210), (245, 240, 195), 'shakuhachi', 1, None, {
        '1010': "G4 G4 A4 G4 D4", '1040': "A4 A4 G4 A4", '1250': "G4 - G4", '1260': "G4 A4 B4 A4 G4 D4", '1270': "A4 G4 D4 - E4"}),
    # Horse: restless, honest, loud.
    '007': Girl(1.06, .45, .06, 275, 400, .95, .95, (315, 400, 410, 350), (395, 410, 265), 'shamisen', 1, 'bells', {
        '1010': "D4 D4 G4 D5 G4", '1040': "D5 D5 G4 D5", '1250': "D5 - D5", '1260': "D4 G4 D4 G4 A4 D5", '1270': "D5 D5 A4 - E4"}, rough=.008),
    # Sheep: gentle, sleepy, stubborn.
    '008': Girl(1.35, .10, .18, 220, 290, 1.38, .95, (235, 270, 280, 250), (280, 275, 220), 'koto', 1, None, {
        '1010': "A4 A4 G4 G4 G4", '1040': "G4 A4 G4 G4", '1250': "G4 - D5", '1260': "G4 A4 B4 A4 B4 G4", '1270': "B4 A4 G4 - E4"}),
    # Monkey: playful, copies everybody.
    '009': Girl(1.35, .40, .10, 220, 335, .86, 1.10, (230, 320, 245, 340), (320, 255, 305), 'shamisen', 1, 'small drum', {
        '1010': "G4 D5 G4 D5 G5", '1040': "G4 D5 G4 D5", '1250': "G4 - G5", '1260': "D4 D5 D4 D5 E5 D5", '1270': "D5 A4 D5 - D4"}),
    # Rooster: early, exact, vain.
    '010': Girl(1.20, .50, .05, 320, 460, 1.00, 1.04, (365, 410, 450, 480), (410, 460, 325), 'koto', 1, 'bells', {
        '1010': "D4 G4 A4 D5 D5", '1040': "G4 A4 D5 G5", '1250': "D5 - G5", '1260': "D4 E4 G4 A4 B4 D5", '1270': "G5 D5 B4 - A4"}),
    # Dog: loyal, eager, bad at bluffing.
    '011': Girl(1.20, .35, .08, 280, 395, .94, 1.03, (305, 365, 375, 410), (375, 395, 290), 'koto', 1, 'small drum', {
        '1010': "G4 G4 D5 D5 D5", '1040': "G4 D5 D5 G4", '1250': "G4 - D5", '1260': "G4 B4 G4 B4 D5 D5", '1270': "D5 B4 G4 - D4"}),
    # Boar: headlong, brave, soft inside.
    '012': Girl(1.20, .33, .07, 240, 350, .90, .84, (320, 345, 335, 260), (350, 335, 215), 'bass koto', .5, 'taiko', {
        '1010': "D4 G4 G4 G4 G4", '1040': "D5 A4 G4 D4", '1250': "D5 - G4", '1260': "D5 D5 A4 D5 A4 D4", '1270': "A4 A4 G4 - D4"}, rough=.009),
    # The guest: friendly with everybody.
    '021': Girl(1.20, .30, .10, 205, 285, 1.05, .96, (230, 270, 280, 250), (270, 285, 200), 'koto', 1, None, {
        '1010': "D4 G4 A4 A4 D4", '1040': "D4 G4 A4 G4", '1250': "D4 - G4", '1260': "D4 G4 A4 G4 A4 D5", '1270': "A4 G4 E4 - D4"}),
}

# How she ends the name of a yaku once the player knows her better, and for each vowel whether it is High or Low.
ENDINGS = {
    '001': ('いただき', 'LHHH'), '002': ('ですね', 'HL'), '003': ('だな', 'HL'), '004': ('だよ', 'HH'), '005': ('ですわ', 'HL'), '006': ('ほら', 'HL'), '007': ('っす', 'H'),
    '008': ('なの', 'HL'), '009': ('じゃじゃん', 'LH'), '010': ('よ', 'H'), '011': ('です', 'H'), '012': ('だぞ', 'HL'), '021': ('だっけ', 'LH'),
}
