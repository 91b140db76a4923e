"""The people of people.json, and the shapes of the library that their bodies consist of."""
import json
import os

import numpy as np


def everyone():
    with open(os.path.join(os.path.dirname(os.path.abspath(__file__)), 'people.json')) as f:
        people = json.load(f)
    return {name: over(people[person['like']], person) if 'like' in person else person for name, person in people.items()}


def over(base, more):
    """`base` with the entries of `more` replaced, at any depth. `wears` is replaced as a whole."""
    return {**base, **{k: over(base.get(k, {}), v) if isinstance(v, dict) and k != 'wears' else v for k, v in more.items()}}


def level(sex, muscle, weight):
    """Shares of the nine basic bodies. Values below 0 and above 1 exaggerate the differences."""
    def shares(value, kind):
        far = abs(value - .5) * 2
        return {f'{"max" if value > .5 else "min"}{kind}': far, f'average{kind}': 1 - far}
    return {f'{sex}-young-{m}-{w}': a * b for m, a in shares(muscle, 'muscle').items()
            for w, b in shares(weight, 'weight').items()}


# Body fat in percent, then muscle, weight, belly and tone of the body that looks like it.
FAT = {
    'male': [(7, 1.2, 0, 0, 1.2), (12, 1.05, .2, 0, .8), (17, .85, .42, 0, .4), (22, .68, .7, .08, 0), (27, .55, .98, .2, 0),
             (32, .45, 1.2, .36, 0), (37, .36, 1.42, .55, 0), (47, .25, 1.85, 1, 0)],
    'female': [(12, 1, -.2, 0, 1), (18, .8, .08, 0, .5), (24, .62, .38, 0, .2), (30, .5, .74, .07, 0), (35, .4, 1.05, .18, 0),
               (47, .28, 1.48, .42, 0)],
}


def with_fat(person, fat):
    rows = np.array(FAT[person['shape']['sex']]).T
    muscle, weight, belly, tone = (float(np.interp(fat, rows[0], row)) for row in rows[1:])
    more = {
        'stomach/stomach-pregnant-incr': belly, 'neck/neck-double-more': belly, 'head/head-fat': belly,
        'stomach/stomach-tone-decr': tone * .8, 'torso/torso-muscle-pectoral-incr': tone, 'torso/torso-vshape-more': tone * .4,
    }
    shape = {**person['shape'], 'muscle': muscle, 'weight': weight, 'more': {**person['shape'].get('more', {}), **more}}
    return {**person, 'shape': shape}


def recipe(person):
    shape, face = person['shape'], person.get('face', {})
    sex, african = shape['sex'], shape.get('african', 0)
    mix = {f'macrodetails/caucasian-{sex}-young': 1 - african, f'macrodetails/african-{sex}-young': african}
    for name, share in level(sex, shape['muscle'], shape['weight']).items():
        mix[f'macrodetails/universal-{name}'] = share
        mix[f'macrodetails/proportions/{name}-idealproportions'] = share * .35
    for way in ('horiz', 'vert', 'depth'):
        mix[f'head/head-scale-{way}-more'] = .25
    smile = face.get('smile', 0)
    smiling = {'mouth-corner-puller': 1, 'eye-left-slit': .2, 'eye-right-slit': .2, 'eyebrows-left-inner-up': .7,
               'eyebrows-right-inner-up': .7}
    for name, share in smiling.items():
        mix[f'expression/units/caucasian/{name}'] = share * smile
    return {**mix, **shape.get('more', {}), **face.get('more', {})}
