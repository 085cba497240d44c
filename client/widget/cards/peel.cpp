/*
 * Turns the finger's distance into crops, positions and a bend for a card peeled from below, from
 * the right or by a corner. `peel` picks the helper by orientation, takes its crops, cover and
 * opening rule, and adds the bend, whose flap is half the distance within limits.
 */
#include "client/widget/cards/peel.h"

#include "records/Cards.h"

#include <algorithm>
#include <numbers>

namespace {

constexpr Rect wholeCover{cardIndex.x, cardIndex.y, cardIndex.width, cardIndex.height};

Peel peelUpright(double d, double h) {
    // With `h` 200 and `d` 100, the back keeps 100 rows and the face shows 50 from there on; above
    // 150 the card opens. The cover ends at the last visible row until it reaches its own place.
    const double rows = std::clamp(d / 2, 0., h / 2), covered = std::clamp(rows - 4, 0., wholeCover.height);
    return {.back = {.bottom = std::clamp(d, 0., h)},
            .face = {.bottom = h - rows},
            .faceAt = {0, std::clamp(h - d, 0., h)},
            .cover = {wholeCover.x, std::min(rows - covered, wholeCover.y), wholeCover.width, covered},
            .opens = h - d < h / 4};
}

Peel peelSideways(double d, double w) {
    const double columns = std::clamp(d / 2, 0., w / 2), covered = std::clamp(columns - 2, 0., wholeCover.width);
    return {.back = {.right = std::clamp(d, 0., w)},
            .face = {.right = w - columns},
            .faceAt = {std::clamp(w - d, 0., w), 0},
            .cover = {std::min(columns - covered, wholeCover.x), wholeCover.y, covered, wholeCover.height},
            .opens = w - d < w / 4};
}

Peel peelCorner(double d, double w, double h) {
    const double p = std::clamp(d / 2, 0., h), middle = std::clamp((w + h) / 2 - p, 0., h);
    return {.back = {},
            .face = {.left = std::clamp(w - p, 0., w), .bottom = h - p},
            .faceAt = {middle, middle},
            .cover = wholeCover,
            .folded = true,
            .cutOff = std::min(p / 1.45, 128.),
            .opens = h - d / 2 < h / 4};
}

}  // namespace

Peel peel(Orientation orientation, double distance, Size card) {
    const auto [w, h] = card;
    const bool sideways = orientation == Orientation::horizontal;
    if (orientation == Orientation::diagonal) {
        Peel peeled = peelCorner(distance, w, h);
        // Along axes turned by 45 degrees, the corner lies at (w - h) and (w + h), both divided by
        // `diagonal`. A right-angled corner folded `flap` deep has an edge twice as long.
        const double flap = peeled.cutOff, diagonal = 2 * std::numbers::sqrt2;
        peeled.bend = {(w - h) / diagonal, (w + h) / diagonal - flap, 2 * flap, flap, true};
        return peeled;
    }
    Peel peeled = sideways ? peelSideways(distance, w) : peelUpright(distance, h);
    const double across = sideways ? h : w, along = sideways ? w : h, flap = std::clamp(distance / 2, 0., along / 2);
    peeled.bend = {0, along / 2 - flap, across, flap};
    return peeled;
}
