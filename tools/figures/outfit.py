"""The parts of a person: skin, hair, eyes, clothes and scarf, each as a mesh that moves with the bones."""
import os

import numpy as np
from mathutils import Vector

from body import polygons
from mesh import Part, normals, pieces, relaxed, rings, surface
from scarf import scarf

CLOTHES = {  # only the shape of these pieces is used, not their colours
    'tee': ('clothes', 'male_casualsuit06', 'top'),
    'longTee': ('clothes', 'male_casualsuit02', 'top'),
    'womanTee': ('clothes', 'female_casualsuit01', 'top'),
    'trousers': ('clothes', 'male_casualsuit04', 'bottom'),
    'leggings': ('clothes', 'female_sportsuit01', 'bottom'),
    'shorts': ('clothes', 'female_sportsuit01', 'bottom'),
}
PIECES = {  # whether a connected piece belongs to the garment, by heights: own, of all pieces, of the chest
    'top': lambda own, whole, chest: own.max() > chest,
    'bottom': lambda own, whole, chest: own.max() < chest,
    'shoe': lambda own, whole, chest: own.min() < whole.min() + .3,  # not the sock
}


class Wardrobe:
    def __init__(self, library, skeleton, points):
        self.lib, self.s, self.points = library, skeleton, points
        names = [m['DbgName'] for m in library.human['materials']]
        self.skin = [i for i, g in enumerate(library.groups) if g == names.index('body')]
        self.faces = [library.faces[i] for i in self.skin]
        self.weights = skeleton.weights(library.human, len(points))

    def proxy(self, kind, name, piece=None, **more):
        """A garment, hair or eyes from the library, fitted to this body."""
        folder = f'public/data/proxies/{kind}/{name}/'
        model = self.lib.read(f'{folder}{name}.json')
        three = lambda key: np.array(model[key], float).reshape(-1, 3)
        points = (self.points[three('ref_vIdxs').astype(int)] * three('weights')[:, :, None]).sum(1) + three('offsets')
        faces, _, corners = polygons(model)
        uvs = np.array(model['uvs'][0]).reshape(-1, 2)
        part = Part(name, points, faces, self.s.weights(model, len(points)), uvs, corners, **more)
        part.texture = self.lib.path(folder + model['materials'][0].get('mapDiffuse', ''))
        if piece:
            label, chest = pieces(faces, len(points)), self.s.head['spine02'][1]
            wanted = {k: PIECES[piece](points[label == k, 1], points[:, 1], chest) for k in np.unique(label)}
            part.cut(np.array([1 if wanted[k] else -1 for k in label]))
        return part

    def body(self, cover, look, paint, deep):
        """The visible skin. Skin well under clothes is left out, because it could poke through them."""
        hidden, out = np.zeros(len(self.points), bool), normals(self.points, self.faces)
        used = sorted({v for f in self.faces for v in f})
        for part in cover:
            tree = surface(part.points, part.faces)
            for v in used:
                at, way = Vector(self.points[v]), Vector(out[v])
                hidden[v] |= tree.ray_cast(at - way * .12, way, .9)[0] is not None or tree.find_nearest(at, .15)[0] is not None
        hidden = ~rings(self.faces, ~hidden, 3)  # hides small visible spots between hidden ones
        hidden = rings(self.faces, hidden, 3 + deep)
        shown = [i for i in self.skin if not hidden[self.lib.faces[i]].all()]
        return Part('skin', self.points, [self.lib.faces[i] for i in shown], self.weights, self.lib.uvs,
                    [self.lib.corners[i] for i in shown], look, paint=paint)

    def beard(self):
        """Where a short beard grows: jaw, chin and upper lip, not the lips or the cheeks above."""
        s, p = self.s, self.points
        mouth = (s.tail['oris01'] + s.tail['oris05']) / 2
        q = p - mouth
        wide = np.abs(q[:, 0])
        step = lambda v, a, b: np.clip((v - a) / (b - a), 0, 1) ** 2 * (3 - 2 * np.clip((v - a) / (b - a), 0, 1))
        line = np.interp(wide, [0, .1, .25, .4, .55, .75, 1], [.2, .25, .21, .1, .14, .62, 1.0])
        below = step(line - q[:, 1], -.04, .07)
        lips = 1 - step(np.hypot(wide / .29, (q[:, 1] + .01) / .12), .85, 1.1)
        neck = step(q[:, 1] - np.interp(q[:, 2], [-1.2, 0], [-.5, -.72]), -.1, .12)
        back = step(q[:, 2], -1.12, -.95)
        return below * (1 - lips) * neck * back

    def fit(self, part, gap):
        """Moves a garment to a distance of `gap` from the skin."""
        tree = surface(self.points, self.faces)
        for i in {v for f in part.faces for v in f}:
            at, normal, *_ = tree.find_nearest(Vector(part.points[i]))
            part.points[i] = np.array(at + normal * gap)


def lowest(part):
    return part.points[np.unique([v for f in part.faces for v in f]), 1].min()


def tailor(w, person):
    """The clothes of a person, adapted to each other and to the body."""
    s, tight = w.s, person.get('tight')
    cloth = {kind: w.proxy(*CLOTHES[kind], look={'colour': colour}, thick=.03)
             for kind, colour in person['wears'].items()}
    parts = list(cloth.values())
    top = parts[0] if len(parts) == 2 else None
    if top:
        hem = lowest(top)
        longer = .35 if 'womanTee' in cloth else -.3  # down to the trousers, but not into the lap
        top.points[:, 1] -= longer * np.clip(1 - (top.points[:, 1] - hem) / 2, 0, 1)
    if tight:
        for part, gap in zip(parts[::-1], (.05, .1)):
            w.fit(part, gap)
    if 'shorts' in cloth:
        shorts = cloth['shorts']
        height = shorts.points[:, 1]
        shorts.trim(np.minimum(height - s.head['lowerleg01.L'][1] - .5, s.head['root'][1] + .4 - height))
    if 'longTee' in cloth:
        narrow_cuffs(top, s.head['lowerarm01.L'], s.head['wrist.L'])
    if top:
        hem = lowest(top)
        if person.get('loose'):
            top.points = relaxed(top, person['loose'])
        if not tight:
            wide = .04 + .1 * np.clip(1 - (top.points[:, 1:2] - hem) / 1.6, 0, 1)
            top.points = top.points + wide * normals(top.points, top.faces)
        parts[1].cut(hem + (.9 if tight else .4) - parts[1].points[:, 1])  # trousers end a little above the hem
    return parts


def narrow_cuffs(part, elbow, wrist):
    """Long sleeves end before the wrist so that the hand can bend."""
    mirror = np.where(part.points[:, :1] < 0, [-1, 1, 1], 1)
    spots, way = part.points * mirror, wrist - elbow
    reach = (spots - elbow) @ way / (way @ way)
    sleeve = (spots[:, 0] > elbow[0] - .3) & (reach > 0)
    slim = np.where(sleeve, .28 * np.clip(reach, 0, 1) ** 2, 0)[:, None]
    part.points = (spots + (elbow + reach[:, None] * way - spots) * slim) * mirror
    part.trim(np.where(sleeve, .9 - reach, 1))


def dress(library, skeleton, points, person):
    """All parts of a person, each as a mesh."""
    w = Wardrobe(library, skeleton, points)
    hair = {'hair': person.get('hairColour', '#2a1d17')}
    cloth = tailor(w, person)
    parts = cloth + [w.proxy('clothes', 'shoes06', 'shoe', look={'shoe': person.get('shoes', '#ffffff')})]
    if person.get('plain'):  # a model without a face, to show muscles on
        plain = {'colour': person['plain']}
        return parts + [w.body(parts, plain, {}, 1), w.proxy('eyes', 'HighPolyEyes', look=plain)]
    folder = library.path(f"public/data/skins/{person['skin']}/textures")
    skin = next(f for f in sorted(os.listdir(folder)) if 'diffuse' in f)
    skin = {'skin': os.path.join(folder, skin), 'tint': person.get('tint', '#ffffff')}
    paint = {'beard': w.beard()} if person.get('beard') else {}
    parts.append(w.body(parts, skin, paint, 1 if person.get('tight') else 2))
    if person.get('scarf'):
        parts.append(scarf(skeleton, points, w.faces, w.weights, cloth[0], {'colour': person['scarf']}))
    else:
        parts.append(w.proxy('hair', person['hair'], look=hair))
    return parts + [
        w.proxy('eyes', 'HighPolyEyes', look={'eye': 'brown'}),
        w.proxy('eyebrows', person.get('brows', 'eyebrow001'), look=hair),
        w.proxy('eyelashes', 'eyelashes02', look={'hair': '#120d0a'}),
    ]
