"""Where the picture is taken from."""
import math

import numpy as np

LENS = 4.72  # how much farther away the camera is than half of what it sees is wide


class Camera:
    def __init__(self, angle, height=6):
        a, e = math.radians(angle), math.radians(height)
        self.back = np.array([math.sin(a) * math.cos(e), -math.cos(a) * math.cos(e), math.sin(e)])
        self.right = np.array([math.cos(a), math.sin(a), 0])
        self.up = np.cross(self.back, self.right)

    def fit(self, points, size, margin=1.08):
        """Stands so that all points are in the picture; gives how much wider than high they look."""
        self.size = size
        halves = np.array([min(1, size[0] / size[1]), min(1, size[1] / size[0])]) / LENS
        middle, away = points.mean(0), 5.0
        for _ in range(12):
            seen = points - middle
            depth = away - seen @ self.back
            flat = np.stack([seen @ self.right, seen @ self.up], 1) / depth[:, None]
            low, high = flat.min(0), flat.max(0)
            middle = middle + (self.right * (low + high)[0] + self.up * (low + high)[1]) / 2 * away
            away *= ((high - low) / 2 / halves).max() * margin
        self.eye, self.scale = middle + self.back * away, max(size) / 2 * LENS
        return (high - low)[0] / (high - low)[1]

    def cut(self, points, canvas, margin=1.16):
        """A picture cut to what shows, as large as a canvas needs it, upright or lying."""
        short, long = sorted(canvas)
        ratio = self.fit(points, (short, short))
        wide = max(min(short, long * ratio), min(long, short * ratio))
        self.fit(points, [round(v / 2) * 2 for v in (wide, wide / ratio)], margin)

    def see(self, points):
        """Pixels from the upper left corner, and the distance."""
        seen = points - self.eye
        far = -seen @ self.back
        return np.stack([self.size[0] / 2 + seen @ self.right / far * self.scale,
                         self.size[1] / 2 - seen @ self.up / far * self.scale, far], 1)

    def ways(self, x, y):
        """From the eye through some pixels."""
        across, down = (x - self.size[0] / 2) / self.scale, (y - self.size[1] / 2) / self.scale
        return across[..., None] * self.right - down[..., None] * self.up - self.back
