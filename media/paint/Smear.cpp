/*
 * Each new row is a weighted mean of the rows around it. Streaks takes in one source row at a time
 * and keeps sums for each column, and only when all rows in reach are added does it turn the sums
 * into pixels. Colours are premultiplied by alpha, both in what is read and in what is written.
 */
#include "media/paint/Smear.h"

namespace art {

namespace {

// Sums for a row of pixels. There is an array for each kind of sum, so that the processor can compute many pixels at
// once.
struct Streaks {
    std::vector<double> cover, weights, red, green, blue;

    explicit Streaks(int columns)
        : cover(std::size_t(columns)), weights(cover), red(cover), green(cover), blue(cover) {}

    void add(const std::uint32_t* pixels, double near) {
        for (std::size_t x = 0; x < cover.size(); x++) {
            const std::uint32_t pixel = pixels[x];
            const int r = int(pixel >> 16 & 255), g = int(pixel >> 8 & 255), b = int(pixel & 255);
            const double alpha = int(pixel >> 24) / 255.;
            // White weighs 20 + 510 - 255 = 275, pure red 530 and black 20.
            const double weight = near * (20 + 2 * std::max({r, g, b}) - std::min({r, g, b}));
            cover[x] += near * alpha;
            weights[x] += weight * alpha;
            red[x] += weight * r, green[x] += weight * g, blue[x] += weight * b;
        }
    }

    std::uint32_t seen(std::size_t x) const {
        if (weights[x] <= 0) return 0;
        // Lifts thin cover, so that .5 becomes .75.
        const double alpha = 1 - (1 - cover[x]) * (1 - cover[x]);
        std::uint32_t pixel = std::uint32_t(alpha * 255);
        for (const double part : {red[x], green[x], blue[x]})
            pixel = pixel << 8 | std::uint32_t(std::min(255., part / weights[x]) * alpha);
        return pixel;
    }
};

}  // namespace

Layer smear(const Layer& still, double distance) {
    Layer rushing = still.blank();
    const int reach = int(distance / 2 * still.scale());
    for (int y = 0; y < still.rows(); y++) {
        Streaks light(still.columns());
        // The factors form a triangle that sums to 1: for a reach of 2 they are 1/9, 2/9, 3/9, 2/9
        // and 1/9. Rows outside the picture add nothing, so streaks thin out at its top and
        // bottom.
        for (int from = std::max(0, y - reach); from < std::min(still.rows(), y + reach + 1); from++)
            light.add(still.row(from), (1 - std::abs(from - y) / (reach + 1.)) / (reach + 1));
        std::uint32_t* pixels = rushing.row(y);
        for (int x = 0; x < rushing.columns(); x++) pixels[x] = light.seen(std::size_t(x));
    }
    rushing.changed();
    return rushing;
}

}  // namespace art
