"""Renders the dishes of the stand-in's meal plan: `blender -b -P dishes.py -- FOLDER WIDTH SAMPLES [id ...]`."""

import sys
from math import cos, exp, hypot, pi, sin
from os.path import dirname
from random import gauss, random, uniform

sys.path.insert(0, dirname(__file__))

import foods as f
from kitchen import lay_table, material, take_picture


def toss(makers, radius, tall=0.3, middle=(0, 0)):
    """A heap of pieces that lean outwards, as in a salad."""
    for place, make in enumerate(makers):
        share = (place + 0.5) / len(makers)
        r, a = radius * share**0.5, place * 2.4 + uniform(-0.3, 0.3)
        piece = make()
        piece.location = (middle[0] + r * cos(a), middle[1] + r * sin(a), 0.12 + tall * (1 - share) + uniform(0, 0.05))
        piece.rotation_euler = (uniform(-0.35, 0.35), 0.2 + 0.5 * share + uniform(-0.2, 0.2), a)


def leaves(count):
    green, dark = ((0.10, 0.30, 0.04), (0.27, 0.5, 0.1)), ((0.04, 0.17, 0.03), (0.1, 0.29, 0.05))
    return [lambda i=i: f.leaf(uniform(0.42, 0.58), *(green if i % 3 else dark), kind=i % 4) for i in range(count)]


def mix(*groups):
    return sorted((piece for group in groups for piece in group), key=lambda _: random())


def sauce(at, size, colour, name):
    spot = f.mesh_of(name, lambda form: f.ball(form, (1, 0.8, 0.05), 3, 0.1))
    return f.add(spot, material(name, colour, rough=0.12, coat=0.8), at=at, size=size)


def oil(x, y, top):
    """Drops of olive oil on a soup or a dip."""
    golden = material("oil", (0.55, 0.42, 0.02), rough=0.05, coat=1)
    for _ in range(16):
        f.add(f.mesh_of("drop", lambda form: f.ball(form, (0.05, 0.045, 0.012), 3)), golden, at=(x + gauss(0, 0.2), y + gauss(0, 0.16), top), size=uniform(0.4, 1.3))


def omelette():
    f.plate()

    def folded(form):
        f.ball(form, (0.86, 0.5, 0.16), 5, 0.03)
        for vertex in form.verts:
            x, y, z = vertex.co
            vertex.co = (x, y - 0.16 * (1 - x * x), max(0, z + 0.03) + 0.02 * sin(9 * x) * sin(7 * y))

    egg = material("omelette", (0.93, 0.62, 0.12), (0.78, 0.38, 0.06), 0.38, 3.4, 0.5, 0.25)
    f.add(f.mesh_of("omelette", folded), egg, at=(0, 0.14, 0.07))
    for i in range(7):
        piece = f.tomato()
        piece.location, piece.rotation_euler = (-0.66 + 0.22 * i, -0.56 - 0.14 * sin(0.52 * i), 0.17), (1.9, uniform(-0.3, 0.3), uniform(-0.5, 0.5))
    toss(leaves(26), 0.42, 0.14, (0.1, 0.6))
    f.herbs(70, 0.55, lambda x, y: 0.25 - 0.12 * x * x, (0, -0.02))


def oats():
    f.bowl((0.10, 0.22, 0.26))
    f.fill("porridge", (0.80, 0.68, 0.48), (0.88, 0.78, 0.6), rough=0.4, scale=9, bump=0.35, height=lambda x, y: 0.02 * sin(9 * x) * sin(8 * y) + 0.05 * exp(-2 * (x * x + y * y)))
    for i in range(15):
        slice_ = f.banana()
        a = 0.35 + i * 0.29
        slice_.location, slice_.rotation_euler = (0.62 * cos(a), 0.55 * sin(a) - 0.02, 0.5), (0.35, 0.1, a)
    for _ in range(60):
        flake = f.lump("flake", (0.045, 0.035, 0.008), (0.74, 0.56, 0.32), (0.85, 0.7, 0.46), 0.6, 0.05)
        flake.location, flake.rotation_euler = (gauss(-0.15, 0.22), gauss(-0.32, 0.14), 0.52 + 0.01 * random()), (uniform(-0.4, 0.4), 0.2, 6 * random())
    cinnamon = material("cinnamon", (0.3, 0.11, 0.03), rough=0.8)
    for _ in range(260):
        x, y = gauss(0.05, 0.22), gauss(-0.05, 0.2)
        f.add(f.mesh_of("dust", lambda form: f.ball(form, (0.009, 0.009, 0.004), 1)), cinnamon, at=(x, y, 0.505))


def beans():
    f.bowl((0.55, 0.23, 0.10), at=(0.12, 0, 0))
    f.fill("ful", (0.24, 0.10, 0.04), (0.36, 0.17, 0.07), rough=0.25, scale=9, bump=0.6).location.x = 0.12
    for _ in range(230):
        r, a = 0.93 * random() ** 0.5, 2 * pi * random()
        bean = f.lump("bean", (0.088, 0.058, 0.05), (0.30, 0.12, 0.045), (0.42, 0.2, 0.08), 0.22, 0.04, coat=0.5)
        bean.location, bean.rotation_euler = (0.12 + r * cos(a), r * sin(a), 0.47 + 0.05 * random()), (uniform(-0.4, 0.4), uniform(-0.4, 0.4), 6 * random())
    for _ in range(34):
        bit = f.block("tomato dice", (0.085, 0.085, 0.07), (0.72, 0.06, 0.02), (0.85, 0.16, 0.05), 0.2, coat=0.6)
        bit.location, bit.rotation_euler = (gauss(0.12, 0.2), gauss(0, 0.17), 0.55 + 0.06 * random()), (random(), random(), 6 * random())
    f.herbs(110, 0.5, 0.6, (0.12, 0))
    f.bread((-1.32, 0.55, 0.02), 0.66)
    f.bread((-1.18, -0.62, 0.02), 0.6, 2)


def cheese():
    f.plate((0.12, 0.2, 0.24))
    for ring, (count, radius) in enumerate(((17, 0.78), (12, 0.55))):
        for i in range(count):
            a = 2 * pi * i / count
            piece = f.cucumber()
            piece.location, piece.rotation_euler = (radius * cos(a), radius * sin(a), 0.09 + 0.05 * ring), (0.25 * sin(a), -0.25 * cos(a), a)
    for x, y, z in [(-0.16, -0.1, 0), (0.14, -0.12, 0), (0, 0.15, 0), (-0.28, 0.17, 0), (0.28, 0.15, 0), (0.0, -0.02, 0.19), (0.2, 0.08, 0.17), (-0.18, 0.08, 0.18)]:
        cube = f.block("white cheese", (0.25, 0.23, 0.19), (0.9, 0.88, 0.81), (0.95, 0.93, 0.88), 0.4, 0.3, 16)
        cube.location, cube.rotation_euler = (x, y, 0.21 + z), (0, 0, uniform(-0.6, 0.6))
    f.herbs(60, 0.42, 0.4)
    f.bread((1.42, 0.62, 0.02), 0.62)


def swirl(x, y):
    r = hypot(x, y)
    from math import atan2

    return 0.06 * sin(atan2(y, x) + 9 * r) * min(1, 3 * r) * (1 - r * 0.6)


def dip(at, name, colour, other):
    """A little bowl of it on the plate."""
    size = 0.36
    f.bowl((0.16, 0.30, 0.30), at=at, size=size)
    cream = f.fill(name, colour, other, rough=0.35, scale=4, bump=0.1, height=swirl, coat=0.4)
    cream.scale = (size, size, size)
    cream.location.x, cream.location.y, cream.location.z = at[0], at[1], at[2] + 0.44 * size


def dates():
    f.bowl((0.16, 0.30, 0.30))
    f.fill("yogurt", (0.93, 0.91, 0.86), rough=0.25, scale=2, bump=0, height=swirl, coat=0.4)
    for i, (x, y) in enumerate([(-0.42, -0.2), (-0.08, -0.38), (0.3, -0.3), (0.48, -0.02), (-0.16, -0.08), (0.16, 0.02), (-0.4, 0.14), (0, 0.26), (0.34, 0.28)]):
        date = f.lump("date", (0.2, 0.1, 0.09), (0.13, 0.04, 0.012), (0.28, 0.1, 0.03), 0.22, 0.07, 5, 0.8, 0.6)
        date.location, date.rotation_euler = (x, y, 0.52), (0, uniform(-0.2, 0.2), i * 1.3)
    for i in range(3):
        mint = f.leaf(0.24, (0.05, 0.25, 0.05), (0.13, 0.4, 0.1), i)
        mint.location, mint.rotation_euler = (0.08 + 0.07 * cos(2 * i), -0.12 + 0.07 * sin(2 * i), 0.6), (0.3, 0, 2 * i)


def apple():
    f.plate()

    def fruit(form):
        outline = []
        for i in range(25):
            a = pi * i / 24
            outline.append((max(1e-4, 0.46 * sin(a) * (1 + 0.10 * cos(a))), -0.42 * cos(a) - 0.16 * exp(-30 * sin(a) ** 2) * (1 if a > 2 else -0.7)))
        f.lathe(form, outline, 60)

    skin = material("apple", (0.45, 0.012, 0.014), (0.68, 0.11, 0.03), 0.14, 2.2, 0, 0.9, (5, 5, 0.5))
    flesh = material("apple flesh", (0.92, 0.82, 0.55), (0.95, 0.89, 0.68), 0.3, 8, 0.15, 0.4)
    stalk = material("stalk", (0.16, 0.08, 0.03), rough=0.7)
    f.add(f.mesh_of("apple", fruit), skin, at=(-0.38, 0.3, 0.46), turn=(0.1, 0.05, 0.3))
    f.string("stalk", [(-0.38, 0.3, 0.64), (-0.37, 0.3, 0.8), (-0.33, 0.31, 0.92)], 0.016, stalk)

    def half(form):
        fruit(form)
        f.cut(form, (0, -0.02, 0), (0, -1, 0))

    seed = material("seed", (0.1, 0.035, 0.012), rough=0.2, coat=0.6)
    for x, y, turn in ((0.5, 0.12, 0.15), (0.08, -0.42, -0.25)):
        piece = f.add(f.mesh_of("half apple", half), skin, flesh, at=(x, y, 0.34), turn=(-0.75, 0, turn))
        for side in (-1, 1):
            pip = f.add(f.mesh_of("pip", lambda form: f.ball(form, (0.028, 0.012, 0.055), 2)), seed, at=(0.055 * side, -0.025, 0.02), turn=(0, 0.3 * side, 0))
            pip.parent = piece
    dip((0.8, -0.5, 0.07), "tahini", (0.72, 0.56, 0.34), (0.80, 0.66, 0.44))


def carrots():
    f.plate((0.1, 0.2, 0.24))
    sticks = [lambda: f.block("carrot stick", (0.95, 0.1, 0.1), (0.85, 0.24, 0.02), (0.95, 0.38, 0.06), 0.32, 0.3, 7, 0.3)] * 24
    for i, make in enumerate(sticks):
        stick = make()
        layer, place = divmod(i, 8)
        stick.location = (uniform(-0.06, 0.06), -0.45 + 0.125 * place + 0.05 * layer, 0.11 + 0.1 * layer)
        stick.rotation_euler = (uniform(-0.2, 0.2), uniform(-0.03, 0.03), uniform(-0.09, 0.09) + 0.12)
    f.herbs(40, 0.5, 0.36, (0, 0.05))
    dip((0.9, -0.1, 0.07), "hummus", (0.74, 0.55, 0.30), (0.82, 0.66, 0.42))


def banana_milk():
    milk = material("banana milk", (0.93, 0.83, 0.58), (0.95, 0.87, 0.66), 0.14, 3, 0, 0.8)
    foam = material("foam", (0.95, 0.89, 0.72), (0.9, 0.8, 0.55), 0.4, 14, 0.25)
    for x, y in ((-0.46, 0.02), (0.42, 0.16)):
        f.add(f.mesh_of("glass", lambda form: f.lathe(form, [(1e-4, 0), (0.31, 0), (0.34, 0.04), (0.42, 0.54), (0.425, 0.57), (0.4, 0.57), (0.39, 0.52)])), milk, at=(x, y, 0))
        f.add(f.mesh_of("foam", lambda form: f.surface(form, 0.4, lambda a, b: 0.03 * (1 - 5 * (a * a + b * b)))), foam, at=(x, y, 0.53))
        for i in range(3):
            slice_ = f.banana()
            slice_.location, slice_.rotation_euler = (x - 0.1 + 0.1 * i, y - 0.05 + 0.05 * i, 0.585 + 0.02 * i), (0.3, 0.2, i)
    for i in range(12):
        slice_ = f.banana()
        slice_.location, slice_.rotation_euler = (-0.85 + 0.155 * i, -0.72 + 0.07 * sin(2 * i), 0.03 + 0.012 * (i % 2)), (0.2, 0.14 * (i % 2), i)


def chicken_rice():
    f.plate((0.1, 0.2, 0.24))
    toss(leaves(34), 0.36, 0.26, (-0.5, 0.28))
    f.rice(at=(0.33, 0.2, 0.05))
    f.breast((-0.24, -0.36, 0.2), (0.3, 0.05, 0.12))
    f.breast((0.36, -0.44, 0.22), (0.35, -0.1, 0.5), 0.92)
    f.herbs(60, 0.45, lambda x, y: 0.41 - 0.7 * (x * x + y * y), (0.33, 0.2))


def fish():
    f.plate()
    toss(mix(leaves(30), [f.tomato] * 7, [f.cucumber] * 8), 0.5, 0.2, (-0.3, 0.42))
    f.fillet((-0.02, -0.36, 0.17), (0.16, 0, 0.12))
    f.fillet((0.34, 0.06, 0.26), (0.2, 0.03, 0.3))
    for i in range(3):
        slice_ = f.lemon()
        slice_.location, slice_.rotation_euler = (-0.62 + 0.2 * i, -0.42 + 0.03 * i, 0.28), (0.2, 0.14, i)
    f.herbs(60, 0.4, 0.26, (0.12, -0.34))


def spaghetti():
    red = material("spaghetti", (0.78, 0.24, 0.04), (0.9, 0.48, 0.14), 0.25, 2, 0, 0.5)
    for _ in range(110):
        a, r, z = 2 * pi * random(), uniform(0.12, 0.66), 0
        points = []
        for _ in range(22):
            a += uniform(0.25, 0.42)
            r = min(0.72, max(0.05, r + gauss(0, 0.07)))
            z = 0.08 + 0.34 * (1 - (r / 0.78) ** 2) * uniform(0.72, 1.08)
            points.append((r * cos(a), r * sin(a), z))
        f.string("spaghetti", points, 0.0175, red)


def pasta():
    f.plate((0.1, 0.2, 0.24))
    spaghetti()
    sauce((0, 0, 0.38), 0.3, (0.5, 0.035, 0.012), "tomato sauce")
    for i in range(9):
        piece = f.lump("chicken piece", (0.16, 0.11, 0.085), (0.58, 0.27, 0.08), (0.84, 0.57, 0.28), 0.38, 0.12, 6, 0.7, 0.3)
        a = i * 2.4
        piece.location, piece.rotation_euler = (0.11 * i**0.62 * cos(a), 0.11 * i**0.62 * sin(a), 0.47 - 0.014 * i), (random(), random(), 6 * random())
    for i in range(4):
        green = f.leaf(0.27, (0.05, 0.24, 0.03), (0.12, 0.36, 0.06), i)
        green.location, green.rotation_euler = (0.09 * cos(1.6 * i), 0.09 * sin(1.6 * i), 0.58), (0.3, 0.2, 1.6 * i)
    for _ in range(130):
        crumb = f.block("parmesan", (0.05, 0.008, 0.008), (0.93, 0.85, 0.62), (0.95, 0.9, 0.72), 0.6)
        x, y = gauss(0, 0.26), gauss(0, 0.26)
        crumb.location, crumb.rotation_euler = (x, y, 0.5 - 0.6 * (x * x + y * y)), (random(), random(), 6 * random())


def stew():
    f.bowl((0.5, 0.2, 0.09))
    f.fill("stew", (0.52, 0.2, 0.04), (0.66, 0.3, 0.07), rough=0.25, scale=10, bump=0.6)
    for _ in range(900):
        r, a = 0.97 * random() ** 0.5, 2 * pi * random()
        lentil = f.lump("lentil", (0.036, 0.036, 0.017), (0.44, 0.19, 0.05), (0.62, 0.32, 0.1), 0.35, 0, coat=0.3)
        lentil.location, lentil.rotation_euler = (r * cos(a), r * sin(a), 0.455 + 0.03 * random()), (uniform(-0.6, 0.6), uniform(-0.6, 0.6), 0)
    for _ in range(26):
        r, a = 0.8 * random() ** 0.5, 2 * pi * random()
        slice_ = f.carrot()
        slice_.location, slice_.rotation_euler = (r * cos(a), r * sin(a), 0.475), (uniform(-0.3, 0.3), uniform(-0.3, 0.3), a)
    f.rice(900, 0.33, 0.2, (0.05, 0.05, 0.47))
    f.herbs(130, 0.8, 0.51)


def tuna():
    f.plate((0.1, 0.2, 0.24))
    toss(mix(leaves(64), [f.tomato] * 15), 0.82, 0.32)
    for i in range(17):
        piece = f.lump("tuna", (0.14, 0.09, 0.055), (0.68, 0.41, 0.27), (0.84, 0.6, 0.44), 0.5, 0.2, 11, 0.9)
        a = i * 2.4
        piece.location, piece.rotation_euler = (0.085 * i**0.6 * cos(a), 0.085 * i**0.6 * sin(a), 0.52 - 0.009 * i), (random(), random(), 6 * random())
    f.herbs(40, 0.35, 0.56)


def soup():
    f.bowl()
    f.fill("soup", (0.83, 0.42, 0.05), (0.88, 0.5, 0.09), rough=0.16, scale=2.4, bump=0.12, coat=0.6)
    oil(0, 0.06, 0.455)
    for i in range(9):
        slice_ = f.carrot()
        slice_.location, slice_.rotation_euler = (gauss(0.3, 0.17), gauss(-0.34, 0.12), 0.465 + 0.012 * i), (uniform(-0.3, 0.3), uniform(-0.3, 0.3), i)
    f.herbs(100, 0.6, 0.475, (-0.1, 0))
    for i in range(2):
        slice_ = f.lemon()
        slice_.location, slice_.rotation_euler = (1.25 + 0.1 * i, -0.75 + 0.18 * i, 0.02 + 0.03 * i), (0.1 * i, 0, i)


def eggs():
    f.plate((0.1, 0.2, 0.24))
    toss(leaves(70), 0.85, 0.12)
    f.fried_egg((-0.3, -0.08, 0.3))
    f.fried_egg((0.42, 0.06, 0.32), 2)
    pepper = material("pepper", (0.04, 0.03, 0.025), rough=0.6)
    for _ in range(60):
        f.add(f.mesh_of("grain of pepper", lambda form: f.ball(form, (0.008, 0.008, 0.006), 1)), pepper, at=(gauss(0.05, 0.4), gauss(0, 0.18), 0.36))
    f.bread((1.4, 0.7, 0.02), 0.62)


def yogurt():
    f.bowl((0.16, 0.30, 0.30))
    f.fill("yogurt", (0.93, 0.91, 0.86), rough=0.25, scale=2, bump=0, height=swirl, coat=0.4)
    for i in range(11):
        a = -0.5 + i * 0.36
        slice_ = f.cucumber()
        slice_.location, slice_.rotation_euler = (0.66 * cos(a), 0.6 * sin(a), 0.52), (0.5 * sin(a), -0.5 * cos(a), a)
    oil(-0.1, -0.15, 0.46)
    for i in range(5):
        green = f.leaf(0.3, (0.05, 0.25, 0.05), (0.13, 0.4, 0.1), i % 4)
        green.location, green.rotation_euler = (-0.05 + 0.1 * cos(1.3 * i), -0.02 + 0.1 * sin(1.3 * i), 0.54), (0.35, 0, 1.3 * i)
    f.herbs(50, 0.5, 0.475, (-0.1, -0.1))


def hummus():
    f.bowl((0.16, 0.30, 0.30), at=(0.12, 0, 0))
    f.fill("hummus", (0.74, 0.55, 0.30), (0.82, 0.66, 0.42), rough=0.4, scale=7, bump=0.15, height=swirl, coat=0.2).location.x = 0.12
    oil(0.12, -0.05, 0.47)
    for i in range(22):
        a = i * 2.4
        pea = f.chickpea()
        pea.location, pea.rotation_euler = (0.12 + 0.065 * i**0.5 * cos(a), 0.065 * i**0.5 * sin(a), 0.54 - 0.002 * i), (random(), random(), 6 * random())
    for i in range(9):
        a = 0.5 + i * 0.28
        slice_ = f.cucumber()
        slice_.location, slice_.rotation_euler = (0.12 + 0.7 * cos(a), 0.64 * sin(a), 0.53), (0.5 * sin(a), -0.5 * cos(a), a)
    f.herbs(90, 0.6, 0.5, (0.12, -0.05))
    f.bread((-1.32, 0.55, 0.02), 0.66)
    f.bread((-1.18, -0.62, 0.02), 0.6, 2)


def toast():
    f.plate((0.1, 0.2, 0.24))
    for x, y, turn in ((-0.42, 0.16, 0), (0.44, -0.1, 2)):
        f.bread((x, y, 0.07), 0.6, turn)
        for i in range(60):
            r, a = 0.45 * random() ** 0.5, 2 * pi * random()
            bit = f.block("tomato dice", (0.085, 0.085, 0.07), (0.72, 0.06, 0.02), (0.85, 0.16, 0.05), 0.2, coat=0.6)
            bit.location, bit.rotation_euler = (x + r * cos(a), y + r * sin(a), 0.27 - 0.3 * r * r + 0.05 * random()), (random(), random(), 6 * random())
        for i in range(4):
            green = f.leaf(0.24, (0.05, 0.24, 0.03), (0.12, 0.36, 0.06), i)
            green.location, green.rotation_euler = (x + 0.08 * cos(1.6 * i), y + 0.08 * sin(1.6 * i), 0.37), (0.3, 0.2, 1.6 * i)
        f.herbs(40, 0.36, 0.33, (x, y))


def spiced_chickpeas():
    f.bowl((0.16, 0.30, 0.30))
    f.fill("broth", (0.62, 0.2, 0.03), (0.75, 0.32, 0.06), rough=0.12, scale=3, bump=0.1, coat=0.8)
    for _ in range(170):
        r, a = 0.86 * random() ** 0.5, 2 * pi * random()
        pea = f.chickpea()
        pea.location, pea.rotation_euler = (r * cos(a), r * sin(a), 0.47 + 0.09 * (1 - r) * random()), (random(), random(), 6 * random())
    for _ in range(50):
        r, a = 0.8 * random() ** 0.5, 2 * pi * random()
        bit = f.block("tomato dice", (0.085, 0.085, 0.07), (0.72, 0.06, 0.02), (0.85, 0.16, 0.05), 0.2, coat=0.6)
        bit.location, bit.rotation_euler = (r * cos(a), r * sin(a), 0.5), (random(), random(), 6 * random())
    oil(0, 0, 0.46)
    f.herbs(90, 0.7, 0.56)
    for i in range(3):
        slice_ = f.lemon()
        slice_.location, slice_.rotation_euler = (1.22 + 0.12 * i, -0.7 + 0.2 * i, 0.02 + 0.03 * i), (0.1 * i, 0, i)


def koshari():
    f.bowl((0.5, 0.2, 0.09))
    f.rice(6000, 0.98, 0.2, (0, 0, 0.4))
    top = lambda x, y: 0.6 - 0.17 * (x * x + y * y)
    for _ in range(420):
        x, y = gauss(0, 0.42), gauss(0, 0.42)
        if hypot(x, y) < 0.9:
            lentil = f.lump("lentil", (0.036, 0.036, 0.017), (0.2, 0.09, 0.03), (0.34, 0.17, 0.06), 0.35, 0, coat=0.3)
            lentil.location, lentil.rotation_euler = (x, y, top(x, y) + 0.015), (uniform(-0.6, 0.6), uniform(-0.6, 0.6), 0)
    dough = material("macaroni", (0.86, 0.66, 0.32), (0.92, 0.76, 0.45), 0.3, 4, 0, 0.4)
    for _ in range(60):
        r, a, turn = uniform(0.3, 0.86), 2 * pi * random(), 6 * random()
        x, y = r * cos(a), r * sin(a)
        f.string("macaroni", [(x + 0.09 * cos(turn + b), y + 0.09 * sin(turn + b), top(x, y) + 0.03) for b in (0, 0.6, 1.2, 1.8)], 0.032, dough)
    sauce((0, 0, 0.64), 0.5, (0.5, 0.035, 0.012), "tomato sauce")
    for i in range(26):
        r, a = uniform(0.1, 0.72), i * 2.4
        pea = f.chickpea()
        pea.location, pea.rotation_euler = (r * cos(a), r * sin(a), top(r, 0) + 0.07), (random(), random(), 6 * random())
    crisp = material("fried onion", (0.28, 0.1, 0.02), (0.5, 0.22, 0.05), 0.4, 6, 0, 0.3)
    for _ in range(60):
        x, y, turn, bend = gauss(0, 0.14), gauss(0, 0.14), 6 * random(), uniform(0.06, 0.12)
        z = 0.7 + 0.1 * random() - x * x - y * y
        f.string("fried onion", [(x + bend * cos(turn + b), y + bend * sin(turn + b), z + 0.02 * sin(3 * b)) for b in (0, 0.8, 1.6, 2.4, 3)], 0.011, crisp)


def tomato_pasta():
    f.plate()
    spaghetti()
    sauce((0, 0, 0.4), 0.42, (0.5, 0.035, 0.012), "tomato sauce")
    for _ in range(40):
        x, y = gauss(0, 0.15), gauss(0, 0.15)
        bit = f.block("tomato dice", (0.085, 0.085, 0.07), (0.72, 0.06, 0.02), (0.85, 0.16, 0.05), 0.2, coat=0.6)
        bit.location, bit.rotation_euler = (x, y, 0.47 - 0.6 * (x * x + y * y)), (random(), random(), 6 * random())
    for i in range(5):
        green = f.leaf(0.3, (0.05, 0.24, 0.03), (0.12, 0.36, 0.06), i % 4)
        green.location, green.rotation_euler = (0.1 * cos(1.3 * i), 0.1 * sin(1.3 * i), 0.58), (0.3, 0.2, 1.3 * i)
    f.herbs(60, 0.6, lambda x, y: 0.47 - 0.6 * (x * x + y * y))


def chickpea_salad():
    f.plate()
    toss(mix(leaves(56), [f.tomato] * 12, [f.cucumber] * 12), 0.82, 0.3)
    for _ in range(110):
        x, y = gauss(0, 0.23), gauss(0, 0.2)
        pea = f.chickpea()
        pea.location, pea.rotation_euler = (x, y, 0.5 - 0.5 * (x * x + y * y) + 0.04 * random()), (random(), random(), 6 * random())
    f.herbs(40, 0.5, 0.58)


def tomato_soup():
    f.bowl((0.10, 0.22, 0.26), at=(0.12, 0, 0))
    f.fill("tomato soup", (0.58, 0.075, 0.015), (0.68, 0.13, 0.03), rough=0.16, scale=2.4, bump=0.12, coat=0.6).location.x = 0.12
    oil(0.12, 0, 0.455)
    for i in range(5):
        green = f.leaf(0.3, (0.05, 0.25, 0.05), (0.13, 0.4, 0.1), i % 4)
        green.location, green.rotation_euler = (0.12 + 0.1 * cos(1.3 * i), 0.1 * sin(1.3 * i), 0.54), (0.35, 0, 1.3 * i)
    f.herbs(70, 0.7, 0.475, (0.12, 0))
    f.bread((-1.32, 0.5, 0.02), 0.66)


PLATE, BOWL = 0.2, 0.46
DISHES = {
    9001: (omelette, "wood", PLATE), 9002: (oats, "linen", BOWL),
    9003: (beans, "wood", BOWL), 9004: (cheese, "linen", PLATE),
    9011: (dates, "linen", BOWL), 9012: (apple, "teal", 0.36),
    9013: (carrots, "wood", PLATE), 9014: (banana_milk, "teal", 0.42),
    9021: (chicken_rice, "wood", PLATE), 9022: (fish, "slate", PLATE),
    9023: (pasta, "linen", 0.3), 9024: (stew, "slate", BOWL),
    9031: (tuna, "linen", 0.3), 9032: (soup, "wood", BOWL),
    9033: (eggs, "slate", PLATE), 9034: (yogurt, "wood", BOWL),
    9005: (hummus, "wood", BOWL), 9006: (toast, "linen", PLATE), 9015: (spiced_chickpeas, "teal", BOWL),
    9025: (koshari, "wood", BOWL), 9026: (tomato_pasta, "slate", 0.3),
    9035: (chickpea_salad, "linen", 0.3), 9036: (tomato_soup, "linen", BOWL),
}  # fmt: skip

if __name__ == "__main__":
    folder, width, samples, *wanted = sys.argv[sys.argv.index("--") + 1 :]
    for number, (cook, cloth, height) in DISHES.items():
        if wanted and str(number) not in wanted:
            continue
        lay_table(cloth, height)
        cook()
        take_picture(f"{folder}/{number}.png", int(width), int(samples))
