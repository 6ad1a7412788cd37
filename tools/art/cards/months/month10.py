CARDS = None, None, None, None
