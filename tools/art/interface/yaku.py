"""The logos of the yaku: an emblem of its cards, and over it the name in brush letters."""
from lettering import call
from pic import *
from plants.pampas import plume, susuki
from plants.pine import pine_pad
from plants.willow import willow

W, H = 1000, 560
C, R = (500, 276), 204

def letters(text, size):
    def draw():
        p = Pic(W, H, len(text) + size, 1)
        call(p, text, C[0], C[1], size, W - 70, coats=((13, WASHI),))
        return p
    return draw

def emblem(sky, ring=GOLD, rays=False):
    """A disc with a scene in it; the scene's own function draws between the sky and the rim."""
    def wrap(scene):
        def draw():
            p = Pic(W, H, 5, 1)
            if rays: p.path(''.join(needle(pol(C, R + 14, a), a, 60 if a % 30 else 96, 22) for a in range(0, 360, 15)), p.rad(((.7, GOLD), (1, (PALE, 0))), *C, R + 110))
            p.disc(C[0], C[1] + 9, R + 9, '#0B0710', op=.4)
            p.disc(*C, R + 9, '#2C1B1F'); p.disc(*C, R + 5, p.lin(LEAFGOLD, 0, C[1] - R, 0, C[1] + R) if ring == GOLD else ring)
            p.clip(circle(*C, R))
            p.path(circle(*C, R), p.lin(sky, 0, C[1] - R, 0, C[1] + R)); p.grain(C[0] - R, C[1] - R, 2 * R, 2 * R, '#2A1016', .16)
            over = scene(p)
            p.close()
            if over: over()
            return p
        return draw
    return wrap

RED_SKY = ((0, '#8F2328'), (.5, RED), (1, '#F0A14E'))

@emblem(RED_SKY, rays=True)
def goko(p):
    p.disc(500, 236, 112, p.lin(((0, '#FBE6AE'), (1, '#F0B04A')), 0, 124, 0, 350))
    p.mist([(280, 420, 170, 18), (280, 390, 188, 15), (600, 740, 280, 18), (630, 740, 265, 15)], PALE, .9)
    with p.grown(3) as c:
        pine_pad(c, 390, 450, 250, rows=2, r=46); pine_pad(c, 610, 474, 250, rows=2, r=48)

LOGOS = {'gokou': ('五光', 330, goko)}
