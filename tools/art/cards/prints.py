"""Further series of cards: the same pictures printed with other inks. The packer prints them; here only stands how."""

# From the darkest ink to the paper; after the slash those for blossoms and everything red.
SERIES = {
    'blue': '#0D1B3A #22395B #4F79A6 #A9C3D6 #F6EFDF / #3A1226 #A03448 #D96A5C #F3BFA8 #F6EFDF',
    'rose': '#1C2A1E #3F5E3E #86985A #CBD2A6 #FBF1E2 / #4A0F1C #A62A38 #DC655C #F5BBAA #FBF1E2',
    'ink': '#16110F #3B3532 #7A7068 #C4B8A6 #F6EFDF / #2A1210 #7E2C22 #B9604A #DDB49C #F6EFDF',
    'gold': '#2A1408 #6A3A14 #B47A24 #EDBE55 #FFF0C0 / #3A0A0A #8E1F1C #C8432B #F0A050 #FFF0C0',
}

# Whatever is stamped
SEAL = '#3A0F1C #8F2328 #D0563C #F0B49A #FBF1E2'


def save(folder):
    """each series has a number in its cards' names: 62001010 is 62000010 in blue"""
    for number, (series, inks) in enumerate(SERIES.items(), 1):
        (folder / series).mkdir(exist_ok=True)
        for file in folder.glob('62000*.svg'):
            copy = f'<svg xmlns="http://www.w3.org/2000/svg" data-source="{file.stem}" data-inks="{inks}" data-keep="ribbon" data-scale="1.125"/>\n'
            (folder / series / f'62{number:03}{file.stem[5:]}.svg').write_text(copy)
