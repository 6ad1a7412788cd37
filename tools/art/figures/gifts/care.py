"""What painted cards are looked after with, and tokens for luck and feasts."""
from gifts.shapes import *


def polishing_cloth():
    """A soft cloth that wipes a card until it shines."""
    card = "-58,-84! 58,-84! 58,84! -58,84!"
    picture = fill("-58,-84! 58,-84! 58,84! -58,84!", RED) + fill(round_(0, -20, 38), "#FFF6DC") + fill("-70,36! 0,12 70,36! 70,100! -70,100!", PINE)
    r = place(block("-70,-96! 70,-96! 70,96! -70,96!", "#2C1B1F") + clip(card, picture) + brush("-40,-70 -30,-20 -44,40", 13, "#FFFFFF", start=.1, end=.1), -26, -10, -12)
    cloth = "-46,38! -8,6 30,14 58,-20! 92,0 128,-6! 116,44 134,92! 84,86 46,122! 20,98 -22,112! -18,74"
    r += block(cloth, "#F6DE9A") + clip(cloth, fill("60,-30! 140,-30! 140,130! 20,130! 84,70", "#E3B95C") + brush("-20,52 20,56 44,118", 8, "#C98A2A") + brush("58,-14 52,40 84,84", 8, "#C98A2A") + motif("plum", ("#FFFDF2", "#C8402B"), 92, 36, 0, .46))
    return r + "".join(place(fill("0,-30! 6,-6 30,0! 6,6 0,30! -6,6 -30,0! -6,-6", GOLD2) , x, y, 0, z) for x, y, z in ((66, -78, 1.1), (-104, 92, .7)))


def shell_white():
    """White made of shells, in a jar with a brush across it."""
    r = bowl("#8FB3C4", "#5F8CA3", "#D9E4E8", block("-82,-12 -56,-44 -14,-66 20,-62 60,-40 82,-12! 0,6", "#FFFDF6", 10) + fill("10,-56 60,-38 78,-12! 20,0 44,-24", "#DFE3E2"))
    handle = block("-9,-128! 9,-128! 11,6! -11,6!", WOOD2, 10) + block("-15,2! 15,2! 18,30! 0,64! -18,30!", WASHI, 10) + fill("-15,2! 15,2! 15,12! -15,12!", RED)
    return r + place(handle, 56, -58, 34, .9)


def mineral_paints():
    """Ground stones in three little dishes."""
    def dish(colour, light):
        heap = block("-40,-4! -16,-34 6,-42 24,-28 42,-4! 0,8", colour, 9) + brush("-22,-10 -4,-30 8,-30", 8, light, start=.1, end=.1)
        return block("-62,-6! -46,34 -24,42! 24,42! 46,34 62,-6!", WASHI, 10) + block(round_(0, -6, 62, 15), WASHI2, 10) + heap
    return place(dish("#2E6FA8", "#8FC0DC"), 0, -54, 0, 1.05) + place(dish("#3E8A63", "#A9D0A0"), -60, 44, 0, 1.05) + place(dish(RED, "#F2A48C"), 62, 50, 0, 1.05)


def gold_paint():
    """Gold dust in glue, in a lacquer dish, with a fine brush that has just been dipped."""
    r = block("-118,6! -92,62 -40,82! 40,82! 92,62 118,6!", CRIMSON) + clip("-118,6! -92,62 -40,82! 40,82! 92,62 118,6!", fill("30,0! 120,0! 120,100! -20,100! 64,56", "#6F1A29"))
    r += block(round_(0, 6, 118, 40), RED) + fill(round_(0, 10, 94, 28), GOLD) + fill("-80,4 -30,-12 30,-12 60,-2 0,2 -50,14", "#FFF0BC")
    tool = block("-8,-140! 8,-140! 10,0! -10,0!", "#3A2B33", 10) + block("-11,-4! 11,-4! 14,18! 0,56! -14,18!", GOLD, 9) + fill("-9,-30! 9,-30! 10,-18! -10,-18!", GOLD2)
    return r + place(tool, 34, -34, 32, .95) + "".join(place(fill("0,-11 3,-3 11,0 3,3 0,11 -3,3 -11,0 -3,-3", GOLD2), x, y, 0, z) for x, y, z in ((-66, -60, 1.3), (-30, -92, .9), (-98, -26, .8)))


def mother_of_pearl():
    """An opened shell that shines in all colours."""
    shell = "-118,-8 -96,-74 -30,-106 46,-98 104,-52 118,10 84,66 20,96! -30,92 -88,52"
    bands = (("#BFE6DC", 0), ("#C9D7F4", 26), ("#E5C9EC", 52), ("#F7D6DC", 78), ("#FBEFC9", 104))
    rings = "".join(fill(turned(shell, 18 * i, 14 * i, 0, 1 - .19 * i), colour) for i, (colour, _) in enumerate(bands))
    r = block(shell, "#4A5B6E") + fill(turned(shell, 0, 0, 0, .9), "#8E9AAC") + clip(turned(shell, 0, 0, 0, .86), rings + brush("-88,-20 -60,-66 0,-84", 12, "#FFFFFF", start=.1, end=.1))
    r += "".join(place(block(round_(0, 0, 7), INK, 4), x, y) for x, y in ((-92, 14), (-76, 44), (-50, 66), (-18, 78)))
    return place(r + "".join(place(fill("0,-20 4,-4 20,0 4,4 0,20 -4,4 -20,0 -4,-4", WASHI), x, y, 0, z) for x, y, z in ((50, -36, 1), (-40, 32, .7))), 0, 4, -8)


def feast_medal():
    """A gilded medal on a festival cord."""
    r = block("-62,-128! -22,-128! 14,-34! -24,-24!", RED, 10) + block("62,-128! 22,-128! -14,-34! 24,-24!", WASHI, 10) + fill("44,-128! 30,-128! -2,-40! 12,-34!", RED)
    disc = round_(0, 34, 82)
    r += block(disc, GOLD) + clip(disc, fill("24,-60! 100,-60! 100,130! -50,130! 40,90", "#B97A1E")) + fill(round_(0, 34, 62), "#F6DE9A") + motif("cherry", (RED, GOLD2), 0, 34, 0, 1.02)
    return r + brush("-66,16 -48,-16 -14,-36", 9, "#FFF6D8", start=.1, end=.1)
