#include "media/paint/Plane.h"

#include <cmath>

namespace art {

// ---------------------------------------------------------------- size

template <class Field>
static Field halved(const Field& from) {
    Field to((from.columns + 1) / 2, (from.rows + 1) / 2);
    auto clampedRow = [&](int y) { return from.row(std::min(y, from.rows - 1)); };
    for (int y = 0; y < to.rows; y++)
        for (int x = 0; x < to.columns; x++) {
            const int left = 2 * x, right = std::min(2 * x + 1, from.columns - 1);
            const float *upper = clampedRow(2 * y), *lower = clampedRow(2 * y + 1);
            to.row(y)[x] = .25f * (upper[left] + upper[right] + lower[left] + lower[right]);
        }
    return to;
}

template <class Field>
static void doubled(const Field& from, Field& to) {
    auto clampedRow = [&](int y) { return from.row(std::clamp(y, 0, from.rows - 1)); };
    for (int y = 0; y < to.rows; y++) {
        const int upper = (y - 1) >> 1;
        const float down = y & 1 ? .25f : .75f;
        const float *a = clampedRow(upper), *b = clampedRow(upper + 1);
        for (int x = 0; x < to.columns; x++) {
            const int left = (x - 1) >> 1, first = std::max(left, 0), second = std::min(left + 1, from.columns - 1);
            const float across = x & 1 ? .25f : .75f;
            const float above = a[first] + (a[second] - a[first]) * across,
                        below = b[first] + (b[second] - b[first]) * across;
            to.row(y)[x] = above + (below - above) * down;
        }
    }
}

// ---------------------------------------------------------------- blur

// The mean of 2 * reach + 1 rows, for a whole row of columns at a time.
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

static Plane turned(const Plane& plane) {
    constexpr int block = 16;  // small enough for the cache on both sides
    Plane result(plane.rows, plane.columns);
    for (int top = 0; top < plane.rows; top += block)
        for (int left = 0; left < plane.columns; left += block)
            for (int y = top; y < std::min(top + block, plane.rows); y++)
                for (int x = left; x < std::min(left + block, plane.columns); x++) result.row(x)[y] = plane.row(y)[x];
    return result;
}

void blur(Plane& plane, double radius) {
    if (radius < .25 || plane.values.empty()) return;
    if (radius > 4 && plane.columns > 8 && plane.rows > 8) {  // so little is left that fewer pixels hold it
        Plane coarse = halved(plane);
        blur(coarse, radius / 2);
        return doubled(coarse, plane);
    }
    // Three boxes come close to a bell curve; their widths are odd and their variances add up to its own.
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
        plane = turned(plane);
        if (direction == 0) spare = Plane(plane.columns, plane.rows);
    }
}

// ---------------------------------------------------------------- distance

namespace {

constexpr float unknown = 1e9f;

// Every pixel learns the nearest point of the edge from its neighbours.
class NearestEdge {
public:
    explicit NearestEdge(const Plane& coverage)
        : coverage(coverage), x(coverage.columns, coverage.rows), y(coverage.columns, coverage.rows) {
        std::fill(x.values.begin(), x.values.end(), unknown);
        std::fill(y.values.begin(), y.values.end(), unknown);
        for (int row = 0; row < coverage.rows; row++)
            for (int column = 0; column < coverage.columns; column++) seed(column, row);
        spread();
    }

    float distance(int column, int row) const {
        const float nearest = x.row(row)[column];
        if (nearest == unknown) return float(x.columns + x.rows);
        return std::hypot(nearest - float(column), y.row(row)[column] - float(row));
    }

private:
    static bool partly(float value) { return value > .01f && value < .99f; }

    // The edge lies where coverage is one half, which can be told to a fraction of a pixel.
    void seed(int column, int row) {
        const Plane& a = coverage;
        const float here = a.row(row)[column];
        const float left = a.at(column - 1, row), right = a.at(column + 1, row);
        const float above = a.at(column, row - 1), below = a.at(column, row + 1);
        if (!partly(here)) {
            const bool inside = here > .5f;
            const bool apart =
                (left > .5f) != inside || (right > .5f) != inside || (above > .5f) != inside || (below > .5f) != inside;
            // Full and empty pixels know less than a partly covered one beside them.
            if (!apart || partly(left) || partly(right) || partly(above) || partly(below)) return;
        }
        const float nw = a.at(column - 1, row - 1), ne = a.at(column + 1, row - 1);
        const float sw = a.at(column - 1, row + 1), se = a.at(column + 1, row + 1);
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

    void learn(int column, int row, int stepX, int stepY) {
        const int fromX = column + stepX, fromY = row + stepY;
        if (fromX < 0 || fromY < 0 || fromX >= x.columns || fromY >= x.rows) return;
        const float offeredX = x.row(fromY)[fromX], offeredY = y.row(fromY)[fromX];
        if (offeredX == unknown) return;
        float &knownX = x.row(row)[column], &knownY = y.row(row)[column];
        auto far = [&](float toX, float toY) {
            const float dx = toX - float(column), dy = toY - float(row);
            return dx * dx + dy * dy;
        };
        if (knownX != unknown && far(offeredX, offeredY) >= far(knownX, knownY)) return;
        knownX = offeredX;
        knownY = offeredY;
    }

    void spread() {
        for (int row = 0; row < x.rows; row++) {
            for (int column = 0; column < x.columns; column++) {
                for (int step = -1; step <= 1; step++) learn(column, row, step, -1);
                learn(column, row, -1, 0);
            }
            for (int column = x.columns - 1; column >= 0; column--) learn(column, row, 1, 0);
        }
        for (int row = x.rows - 1; row >= 0; row--) {
            for (int column = x.columns - 1; column >= 0; column--) {
                for (int step = 1; step >= -1; step--) learn(column, row, step, 1);
                learn(column, row, 1, 0);
            }
            for (int column = 0; column < x.columns; column++) learn(column, row, -1, 0);
        }
    }

    const Plane& coverage;
    Plane x, y;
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

// A plane with an empty border, so that the sweeps need no questions at its edge.
struct Grid {
    int columns, rows, stride;
    std::vector<float> values;

    Grid(int columns, int rows)
        : columns(columns), rows(rows), stride(columns + 2), values(std::size_t(stride) * std::size_t(rows + 2)) {}
    float* row(int y) { return values.data() + std::size_t(y + 1) * std::size_t(stride) + 1; }
    const float* row(int y) const { return values.data() + std::size_t(y + 1) * std::size_t(stride) + 1; }
};

// One step towards the membrane's rest: every pixel becomes the mean of its neighbours plus the lift. Pixels take
// turns like the fields of a chessboard; a whole row is computed and half of it kept, which is faster than skipping.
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

// A soap film over the shape, held down outside of it and lifted evenly. It is found on a coarse grid first.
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
