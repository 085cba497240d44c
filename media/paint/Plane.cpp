#include "media/paint/Plane.h"

#include <cmath>

namespace art {

// ---------------------------------------------------------------- size

template <class Field>
static Field halved(const Field& from) {
    Field to((from.columns + 1) / 2, (from.rows + 1) / 2);
    for (int y = 0; y < to.rows; y++) {
        const float *upper = from.row(2 * y), *lower = from.row(std::min(2 * y + 1, from.rows - 1));
        const auto mean = [=](int x, int next) { return .25f * (upper[x] + upper[next] + lower[x] + lower[next]); };
        float* out = to.row(y);
        for (int x = 0; x < from.columns / 2; x++) out[x] = mean(2 * x, 2 * x + 1);
        if (from.columns % 2) out[to.columns - 1] = mean(from.columns - 1, from.columns - 1);
    }
    return to;
}

template <class Field>
static void doubled(const Field& from, Field& to) {
    auto clampedRow = [&](int y) { return from.row(std::clamp(y, 0, from.rows - 1)); };
    for (int y = 0; y < to.rows; y++) {
        const int upper = (y - 1) >> 1, last = from.columns - 1;
        const float down = y & 1 ? .25f : .75f;
        const float *a = clampedRow(upper), *b = clampedRow(upper + 1);
        const auto between = [=](int x, int next, float across) {
            const float above = a[x] + (a[next] - a[x]) * across, below = b[x] + (b[next] - b[x]) * across;
            return above + (below - above) * down;
        };
        float* out = to.row(y);
        out[0] = between(0, 0, 0);
        for (int x = 0; x < last; x++) {
            out[2 * x + 1] = between(x, x + 1, .25f);
            out[2 * x + 2] = between(x, x + 1, .75f);
        }
        if (to.columns % 2 == 0) out[to.columns - 1] = between(last, last, 0);
    }
}

// ---------------------------------------------------------------- blur

// Averages 2 * reach + 1 rows around each row. `to` has the same size as `from`.
static void averageDown(const Plane& from, Plane& to, int reach) {
    const int columns = from.columns, last = from.rows - 1;
    const float share = 1.f / float(2 * reach + 1);
    std::vector<float> sum(std::size_t(columns), 0.f);
    for (int y = -reach; y <= reach; y++) {
        const float* row = from.row(std::clamp(y, 0, last));
        for (int x = 0; x < columns; x++) sum[std::size_t(x)] += row[x];
    }
    for (int y = 0; y <= last; y++) {
        const float *enters = from.row(std::min(last, y + reach + 1)), *leaves = from.row(std::max(0, y - reach));
        float* out = to.row(y);
        for (int x = 0; x < columns; x++) {
            out[x] = sum[std::size_t(x)] * share;
            sum[std::size_t(x)] += enters[x] - leaves[x];
        }
    }
}

// Exchanges rows and columns. `spare` is a plane of the same size to work on.
static void turn(Plane& plane, Plane& spare) {
    constexpr int block = 16;  // small enough for parts of both planes to fit into the cache
    spare.columns = plane.rows, spare.rows = plane.columns;
    for (int top = 0; top < plane.rows; top += block)
        for (int left = 0; left < plane.columns; left += block)
            for (int y = top; y < std::min(top + block, plane.rows); y++)
                for (int x = left; x < std::min(left + block, plane.columns); x++) spare.row(x)[y] = plane.row(y)[x];
    plane.values.swap(spare.values);
    std::swap(plane.columns, plane.rows);
}

void blur(Plane& plane, double radius) {
    if (radius < .25 || plane.values.empty()) return;
    // A strong blur leaves so little detail that half the resolution is enough.
    if (radius > 4 && plane.columns > 8 && plane.rows > 8) {
        Plane coarse = halved(plane);
        blur(coarse, radius / 2);
        return doubled(coarse, plane);
    }
    // Three box blurs come close to a bell curve. Their widths are odd, and their variances add up to the curve's.
    const double variance = radius * radius;
    int narrow = int(std::sqrt(4 * variance + 1));
    if (narrow % 2 == 0) narrow--;
    const long narrowOnes = std::lround((12 * variance - 3. * narrow * narrow - 12. * narrow - 9) / (-4. * narrow - 4));
    Plane spare(plane.columns, plane.rows);
    for (int direction = 0; direction < 2; direction++) {
        for (int i = 0; i < 3; i++) {
            const int reach = ((i < narrowOnes ? narrow : narrow + 2) - 1) / 2;
            if (reach < 1) continue;
            averageDown(plane, spare, reach);
            std::swap(plane.values, spare.values);
        }
        turn(plane, spare);
    }
}

// ---------------------------------------------------------------- distance

namespace {

// A plane with an empty border, so that neighbours of edge pixels needn't be checked.
struct Grid {
    int columns, rows, stride;
    std::vector<float> values;

    Grid(int columns, int rows)
        : columns(columns), rows(rows), stride(columns + 2), values(std::size_t(stride) * std::size_t(rows + 2)) {}
    float* row(int y) { return values.data() + std::size_t(y + 1) * std::size_t(stride) + 1; }
    const float* row(int y) const { return values.data() + std::size_t(y + 1) * std::size_t(stride) + 1; }
};

constexpr float unknown = 1e9f;

// Finds, for every pixel, the nearest point of the shape's edge. Each pixel learns of nearer points from its
// neighbours.
class NearestEdge {
public:
    explicit NearestEdge(const Plane& coverage)
        : coverage(coverage), x(coverage.columns, coverage.rows), y(coverage.columns, coverage.rows) {
        std::fill(x.values.begin(), x.values.end(), unknown);
        std::fill(y.values.begin(), y.values.end(), unknown);
        for (int row = 0; row < coverage.rows; row++) seed(row);
        spread();
    }

    float distance(int column, int row) const {
        const float nearest = x.row(row)[column];
        if (nearest == unknown) return float(x.columns + x.rows);
        const double across = nearest - float(column), down = y.row(row)[column] - float(row);
        return float(std::sqrt(across * across + down * down));
    }

private:
    static bool partly(float value) { return value > .01f && value < .99f; }

    // The edge lies where coverage is one half. Partly covered pixels show its place to a fraction of a pixel.
    void seed(int row) {
        const Plane& a = coverage;
        const int last = a.columns - 1;
        const float *line = a.row(row), *upper = a.row(std::max(0, row - 1)), *lower = a.row(std::min(a.rows - 1, row + 1));
        for (int column = 0; column <= last; column++) {
            const int before = std::max(0, column - 1), after = std::min(last, column + 1);
            const float here = line[column], left = line[before], right = line[after];
            const float above = upper[column], below = lower[column];
            if (!partly(here)) {
                const bool inside = here > .5f;
                const bool apart = (left > .5f) != inside || (right > .5f) != inside || (above > .5f) != inside ||
                                   (below > .5f) != inside;
                // If a neighbour is partly covered, it knows the edge more exactly than this full or empty pixel.
                if (!apart || partly(left) || partly(right) || partly(above) || partly(below)) continue;
            }
            const float nw = upper[before], ne = upper[after], sw = lower[before], se = lower[after];
            float slopeX = 2 * (right - left) + ne - nw + se - sw, slopeY = 2 * (below - above) + sw - nw + se - ne;
            const float steepness = std::sqrt(slopeX * slopeX + slopeY * slopeY);
            float offset = 0;
            if (steepness > 1e-4f) {
                slopeX /= steepness;
                slopeY /= steepness;
                offset = (.5f - here) * std::max(std::abs(slopeX), std::abs(slopeY));
            }
            x.row(row)[column] = float(column) + slopeX * offset;
            y.row(row)[column] = float(row) + slopeY * offset;
        }
    }

    // The nearest point of the edge found so far for one pixel.
    struct Nearest {
        const float column, row;
        float x, y, square = away(x, y);

        float away(float toX, float toY) const {
            return (toX - column) * (toX - column) + (toY - row) * (toY - row);
        }
        void learn(float offeredX, float offeredY) {
            const float offered = away(offeredX, offeredY);
            const bool nearer = offered < square;
            x = nearer ? offeredX : x, y = nearer ? offeredY : y, square = nearer ? offered : square;
        }
    };

    // Compares with the three nearest pixels of the row that lies `step` away, beginning in the direction of `first`.
    void learnAcross(int row, int step, int first) {
        float *hereX = x.row(row), *hereY = y.row(row);
        const float *thereX = x.row(row + step), *thereY = y.row(row + step);
        for (int column = 0; column < x.columns; column++) {
            Nearest nearest{float(column), float(row), hereX[column], hereY[column]};
            for (const int aside : {first, 0, -first}) nearest.learn(thereX[column + aside], thereY[column + aside]);
            hereX[column] = nearest.x, hereY[column] = nearest.y;
        }
    }

    // Passes the nearest points on along the row, beginning at the column `first`.
    void learnAlong(int row, int first, int step) {
        float *hereX = x.row(row), *hereY = y.row(row);
        for (int column = first; column >= 0 && column < x.columns; column += step) {
            Nearest nearest{float(column), float(row), hereX[column], hereY[column]};
            nearest.learn(hereX[column - step], hereY[column - step]);
            hereX[column] = nearest.x, hereY[column] = nearest.y;
        }
    }

    void spread() {
        const int last = x.columns - 1;
        for (int row = 0; row < x.rows; row++) {
            learnAcross(row, -1, -1);
            learnAlong(row, 0, 1);
            learnAlong(row, last, -1);
        }
        for (int row = x.rows - 1; row >= 0; row--) {
            learnAcross(row, 1, 1);
            learnAlong(row, last, -1);
            learnAlong(row, 0, 1);
        }
    }

    const Plane& coverage;
    Grid x, y;
};

}  // namespace

Plane distanceInside(const Plane& coverage) {
    const NearestEdge edge(coverage);
    Plane result(coverage.columns, coverage.rows);
    for (int y = 0; y < result.rows; y++)
        for (int x = 0; x < result.columns; x++)
            result.row(y)[x] = coverage.row(y)[x] > .5f ? edge.distance(x, y) : -edge.distance(x, y);
    return result;
}

// ---------------------------------------------------------------- inflate

namespace {

// One step towards the shape of a soap film: every pixel gets the mean height of its neighbours plus the lift. Each
// turn changes every second pixel, like the fields of one colour on a chessboard. A whole row is computed and half of
// it is kept, which is faster than skipping pixels.
void relax(Grid& height, const Grid& quarter, float lift, std::vector<float>& fresh) {
    for (int turn = 0; turn < 2; turn++) {
        for (int y = 0; y < height.rows; y++) {
            float* here = height.row(y);
            const float *above = height.row(y - 1), *below = height.row(y + 1), *share = quarter.row(y);
            float* out = fresh.data();
            for (int x = 0; x < height.columns; x++)
                out[x] = share[x] * (here[x - 1] + here[x + 1] + above[x] + below[x] + lift);
            for (int x = (y + turn) & 1; x < height.columns; x += 2) here[x] = out[x];
        }
    }
}

// The heights of a soap film that is stretched over the shape's edge and lifted evenly inside. A coarse grid gives the
// first estimate.
Grid film(const Grid& coverage, float lift) {
    Grid height(coverage.columns, coverage.rows);
    int steps = 40;
    if (coverage.columns > 12 && coverage.rows > 12) {
        doubled(film(halved(coverage), lift * 4), height);
        steps = 14;
    }
    Grid quarter = coverage;
    for (float& value : quarter.values) value = value < .02f ? 0 : value * .25f;
    std::vector<float> fresh(std::size_t(height.columns));
    for (int i = 0; i < steps; i++) relax(height, quarter, lift, fresh);
    return height;
}

}  // namespace

Plane inflated(const Plane& coverage) {
    Grid mask(coverage.columns, coverage.rows);
    for (int y = 0; y < coverage.rows; y++) std::copy_n(coverage.row(y), coverage.columns, mask.row(y));
    const Grid height = film(mask, 1);
    Plane result(coverage.columns, coverage.rows);
    for (int y = 0; y < result.rows; y++)
        for (int x = 0; x < result.columns; x++) result.row(y)[x] = std::sqrt(std::max(0.f, 2 * height.row(y)[x]));
    return result;
}

}  // namespace art
