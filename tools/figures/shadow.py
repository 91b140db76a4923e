"""The soft shadow on the floor, calculated as seen from above."""
import numpy as np

CELLS, WIDE = 160, 4.0  # cells along each side of the calculated square, and its width in metres
AWAY = np.array([.35, .45])  # how far the main light moves the shadow, for each metre of height


def soft(mask, cells):
    """Gaussian blur with a standard deviation of `cells`."""
    far = np.arange(-3 * cells, 3 * cells + 1)
    bell, sides = np.exp(-(far / cells) ** 2 / 2), 3 * cells
    for _ in range(2):
        wide = np.pad(mask, ((sides, sides), (0, 0)))
        mask = sum(share * wide[i:i + len(mask)] for i, share in enumerate(bell / bell.sum())).T
    return mask


class Shadow:
    """`points` cover everything that throws the shadow. `height` is that of the floor."""

    def __init__(self, points, height):
        self.height = height
        self.middle = (points[:, :2].min(0) + points[:, :2].max(0)) / 2
        high = points[:, 2] - height

        def seen(which, far):
            spots = points[which, :2] + AWAY * high[which, None] * far - self.middle
            grid, *_ = np.histogram2d(spots[:, 1], spots[:, 0], CELLS, [[-WIDE / 2, WIDE / 2]] * 2)
            return np.minimum(soft((grid > 0).astype(float), 1) * 1.6, 1)
        close = soft(seen(high < .1, 0), 1)
        near = soft(seen(high < .6, .5), 4)
        whole = soft(seen(high < 3, 1), 8)
        edge = np.clip((1 - np.abs(np.linspace(-1, 1, CELLS))) * 5, 0, 1)
        self.dark = (1 - (1 - .42 * close) * (1 - .20 * near) * (1 - .13 * whole)) * edge * edge[:, None]

    def behind(self, camera):
        """How dark the floor is at each pixel."""
        wide, high = camera.size
        step = 4  # a soft shadow needs only every fourth pixel
        ways = camera.ways(*np.meshgrid(np.arange(0, wide + step, step), np.arange(0, high + step, step)))
        far = (self.height - camera.eye[2]) / np.minimum(ways[..., 2], -1e-6)
        spots = camera.eye[:2] + ways[..., :2] * far[..., None] - self.middle
        inside = (np.abs(spots) < WIDE / 2).all(-1) & (ways[..., 2] < 0)
        cells = (spots / WIDE + .5) * CELLS - .5
        coarse = between(self.dark, cells[..., 1], cells[..., 0]) * inside
        rows, columns = np.mgrid[0:high, 0:wide].astype(np.float32)
        return between(coarse, (rows + .5) / step, (columns + .5) / step)


def between(grid, rows, columns):
    """Interpolates the values of a grid."""
    row = np.clip(np.floor(rows).astype(int), 0, grid.shape[0] - 2)
    column = np.clip(np.floor(columns).astype(int), 0, grid.shape[1] - 2)
    down, along = np.clip(rows - row, 0, 1), np.clip(columns - column, 0, 1)
    upper = grid[row, column] * (1 - along) + grid[row, column + 1] * along
    lower = grid[row + 1, column] * (1 - along) + grid[row + 1, column + 1] * along
    return upper * (1 - down) + lower * down
