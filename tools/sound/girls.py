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
    '001': Girl(1.30, .35, .10, 365, 500, .90, 1.08, (350, 455, 430, 545), (470, 500, 335), 'koto', 1, 'bells', {
        '1010': "G4 A4 D5 D5 D5 G5 D5 Bb4 A4 G4 D5", '1040': "D5 G5 D5 G5", '1050': "D5 G5", '1060': "G5 D5 G4 D5", '1250': "D5 - G5", '1260': "D5 E5 D5 B4 D5 G5", '1270': "D5 B4 A4 - E4"}),
    # Ox: patient, strong, slow to anger.
    '002': Girl(1.18, .24, .05, 235, 330, 1.30, .92, (255, 300, 320, 270), (325, 335, 235), 'bass koto', .5, 'taiko', {
        '1010': "D4 D4 G4 G4 G4 A4 A4 G4 G4 A4 D4", '1040': "G4 G4 A4 D4", '1050': "G4 D4", '1060': "D4 D4 G4 D4", '1250': "D4 - G4", '1260': "D4 G4 G4 A4 G4 D4", '1270': "A4 G4 E4 - A4"}),
    # Tiger: bold, proud, warm-hearted.
    '003': Girl(1.20, .30, .05, 290, 410, 1.18, .85, (320, 400, 425, 330), (400, 415, 255), 'shamisen', 1, 'taiko', {
        '1010': "D4 G4 A4 A4 A4 D5 A4 G4 A4 G4 D4", '1040': "D4 G4 A4 D5", '1050': "G4 D5", '1060': "D5 D5 G4 D4", '1250': "D4 - D5", '1260': "D4 G4 A4 B4 D5 D5", '1270': "D5 A4 G4 - A4"}, rough=.008),
    # Rabbit: lively, shy with strangers.
    '004': Girl(1.32, .33, .13, 370, 510, .88, 1.06, (400, 450, 470, 520), (440, 480, 380), 'koto', 1, 'small drum', {
        '1010': "A4 D5 D5 A4 D5 G5 D5 A4 D5 D5 G5", '1040': "A4 D5 A4 D5", '1050': "G5 G5", '1060': "D5 G5 D5 G5", '1250': "G5 - D5", '1260': "A4 D5 A4 D5 E5 G5", '1270': "G5 E5 D5 - A4"}),
    # Dragon: grand, dreamy, generous.
    '005': Girl(1.19, .28, .10, 265, 375, 1.36, .97, (280, 340, 385, 375), (350, 380, 265), 'koto', .5, 'bells', {
        '1010': "D4 A4 D5 D5 Bb4 A4 G4 A4 D5 A4 A4", '1040': "D4 A4 D5 A4", '1050': "D4 D5", '1060': "G4 D5 D5 G4", '1250': "G4 - D5", '1260': "D4 A4 D5 E5 D5 A4", '1270': "B4 A4 D4 - A4"}),
    # Snake: calm, clever, says little.
    '006': Girl(1.22, .26, .12, 265, 330, 1.16, .93, (290, 315, 330, 285), (330, 325, 265), 'shakuhachi', 1, None, {
        '1010': "G4 G4 A4 G4 G4 A4 Bb4 A4 G4 Eb4 D4", '1040': "A4 A4 G4 A4", '1050': "G4 G4", '1060': "D5 G4 G4 D4", '1250': "G4 - G4", '1260': "G4 A4 B4 A4 G4 D4", '1270': "A4 G4 D4 - E4"}),
    # Horse: restless, honest, loud.
    '007': Girl(1.24, .36, .05, 325, 470, .95, .95, (370, 470, 480, 410), (465, 480, 310), 'shamisen', 1, 'bells', {
        '1010': "D4 D4 G4 D5 D5 D5 D5 A4 A4 D5 G4", '1040': "D5 D5 G4 D5", '1050': "D5 D5", '1060': "G4 D5 G4 D5", '1250': "D5 - D5", '1260': "D4 G4 D4 G4 A4 D5", '1270': "D5 D5 A4 - E4"}, rough=.008),
    # Sheep: gentle, sleepy, stubborn.
    '008': Girl(1.27, .22, .15, 295, 385, 1.38, .95, (315, 360, 370, 335), (375, 365, 295), 'koto', 1, None, {
        '1010': "A4 A4 G4 G4 A4 Bb4 A4 G4 G4 A4 G4", '1040': "G4 A4 G4 G4", '1050': "G4 G4", '1060': "G4 G4 D4 G4", '1250': "G4 - D5", '1260': "G4 A4 B4 A4 B4 G4", '1270': "B4 A4 G4 - E4"}),
    # Monkey: playful, copies everybody.
    '009': Girl(1.31, .34, .08, 345, 520, .86, 1.10, (360, 500, 380, 530), (500, 400, 480), 'shamisen', 1, 'small drum', {
        '1010': "G4 D5 G4 D5 A4 D5 A4 D5 Bb4 A4 G5", '1040': "G4 D5 G4 D5", '1050': "G4 G5", '1060': "D5 G4 D5 G4", '1250': "G4 - G5", '1260': "D4 D5 D4 D5 E5 D5", '1270': "D5 A4 D5 - D4"}),
    # Rooster: early, exact, vain.
    '010': Girl(1.25, .38, .04, 335, 480, 1.00, 1.04, (380, 430, 470, 500), (430, 480, 340), 'koto', 1, 'bells', {
        '1010': "D4 G4 A4 D5 D5 A4 G4 A4 D5 G5 D5", '1040': "G4 A4 D5 G5", '1050': "G5 D5", '1060': "G5 G5 D5 G5", '1250': "D5 - G5", '1260': "D4 E4 G4 A4 B4 D5", '1270': "G5 D5 B4 - A4"}),
    # Dog: loyal, eager, bad at bluffing.
    '011': Girl(1.28, .32, .07, 330, 465, .94, 1.03, (360, 430, 440, 480), (440, 465, 340), 'koto', 1, 'small drum', {
        '1010': "G4 G4 D5 D5 A4 A4 D5 D5 G4 A4 D5", '1040': "G4 D5 D5 G4", '1050': "G4 D5", '1060': "D5 D5 G4 D5", '1250': "G4 - D5", '1260': "G4 B4 G4 B4 D5 D5", '1270': "D5 B4 G4 - D4"}),
    # Boar: headlong, brave, soft inside.
    '012': Girl(1.23, .31, .06, 300, 440, .90, .84, (400, 430, 420, 325), (440, 420, 270), 'bass koto', .5, 'taiko', {
        '1010': "D4 G4 G4 G4 D5 A4 G4 G4 D4 D4 G4", '1040': "D5 A4 G4 D4", '1050': "D5 D4", '1060': "D5 G4 D5 D4", '1250': "D5 - G4", '1260': "D5 D5 A4 D5 A4 D4", '1270': "A4 A4 G4 - D4"}, rough=.009),
    # The guest: friendly with everybody.
    '021': Girl(1.26, .30, .08, 310, 425, 1.05, .96, (340, 400, 415, 370), (405, 425, 300), 'koto', 1, None, {
        '1010': "D4 G4 A4 A4 G4 A4 D5 A4 G4 A4 D4", '1040': "D4 G4 A4 G4", '1050': "D5 G4", '1060': "G4 D5 G4 D4", '1250': "D4 - G4", '1260': "D4 G4 A4 G4 A4 D5", '1270': "A4 G4 E4 - D4"}),
}
