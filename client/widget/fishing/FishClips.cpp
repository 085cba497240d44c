/*
 * Draws pictures by mapping a unit square onto the canvas, whole or in upright slices. The
 * constructor collects the pictures and swimming style of each kind, and `draw` picks one by its
 * index. The caller keeps the stroke count and the look, so drawing changes no state here.
 */
#include "client/widget/fishing/FishClips.h"

#include "client/assets.h"
#include "records/multiplayer/Fishing.h"
#include "rules/fishing/Kind.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace multiplayer::fishing {

namespace {

// Returns the matrix that maps a square with sides of 1 to an area of this size around `middle`.
Matrix fieldAt(Size size, Point middle, Direction turn, double facing) {
    const float wide = float(size.width * facing), high = float(size.height);
    return {wide * turn.cosine, wide * turn.sine, -high * turn.sine,
            high * turn.cosine, float(middle.x),  float(middle.y)};
}

// Returns the part of a picture between `from` and `to`. The picture's left edge is at -0.5 and its right edge at 0.5.
Sprite partOf(const Texture& texture, float from, float to, double alpha) {
    // `u1` of the whole picture is its full extent in the texture, so it has to be read before it
    // is overwritten. A slice from -0.25 to -0.125 covers 0.25 to 0.375 of that extent.
    Sprite sprite = texture.stretchedTo({from, -0.5, to - from, 1});
    const float wide = sprite.u1;
    sprite.u0 = (from + 0.5f) * wide, sprite.u1 = (to + 0.5f) * wide;
    sprite.alpha = float(alpha);
    return sprite;
}

}  // namespace

void drawAt(Canvas& canvas, const Texture& texture, Size size, Point middle, Direction turn, double facing,
            double alpha, Blend blend) {
    if (texture) canvas.draw(texture, partOf(texture, -0.5f, 0.5f, alpha), fieldAt(size, middle, turn, facing), blend);
}

// The clips follow the order of `kinds()`, because `draw` uses the kind's number as the index.
// Every kind's name needs an entry in `fishPictures`.
FishClips::FishClips() {
    for (const auto& kind : rules::fishing::kinds()) {
        const auto look = std::ranges::find(fishPictures, kind.name, &FishPicture::name);
        clips.push_back({assets.gameAssetsManager.frames(fishPicture(kind.name)), look->bend, look->waves});
    }
}

// Draws the fish and its shadow on the fish beneath. A wave runs down the body and grows towards the tail.
void FishClips::draw(Canvas& canvas, int kind, double strokes, const Look& look) const {
    const auto& [pictures, bend, waves] = clips[std::size_t(kind)];
    if (pictures.empty() || !pictures.front()) return;
    // With 4 pictures and 3.6 strokes, `pass` is 2.4: picture 2 is shown, and picture 3 lies over
    // it with 0.4 of the opacity.
    const double pass = (strokes - std::floor(strokes)) * double(pictures.size());
    const auto frame = std::size_t(pass) % pictures.size();
    const Texture &now = pictures[frame], &next = pictures[(frame + 1) % pictures.size()];
    const Size own = now.size(), size{own.width * look.scale, own.height * look.scale};
    const Matrix field = fieldAt(size, look.at, look.tilt, look.facing);
    // `back` is 0 at the right edge, the head, and 1 at the tail, so the swing grows from a tenth
    // of `bend` to all of it. Dividing by the unscaled height converts it to the unit square, and
    // the wave then scales with the fish.
    const auto sideways = [&, bend = bend, waves = waves](float place) {
        const double back = 0.5 - place;
        return float(bend / own.height * (0.1 + 0.9 * back * back) *
                     std::sin(2 * std::numbers::pi * (strokes - waves * back)));
    };

    Sprite shadow = partOf(now, -0.5f, 0.5f, 0.3 * look.alpha);
    shadow.colour = 0x041040;
    canvas.draw(now, shadow, fieldAt(size, {look.at.x + 9, look.at.y + 15}, look.tilt, look.facing), Blend::cover);

    const int slices = bend > 0 ? 8 : 1;
    for (int slice = 0; slice < slices; ++slice) {
        const float from = float(slice) / float(slices) - 0.5f, to = float(slice + 1) / float(slices) - 0.5f;
        const float start = bend > 0 ? sideways(from) : 0, slope = bend > 0 ? (sideways(to) - start) / (to - from) : 0;
        // Shears the slice so that its left edge moves by `sideways(from)` and its right edge by
        // `sideways(to)`. Neighbouring slices share these values, so the body has no gaps.
        const Matrix bent = field * Matrix{1, slope, 0, 1, 0, start - slope * from};
        const auto lay = [&](const Texture& picture, double alpha, Blend blend) {
            canvas.draw(picture, partOf(picture, from, to, alpha), bent, blend);
        };
        // The current picture keeps its full opacity beneath the next one; fading both would let
        // the ground show through halfway.
        lay(now, look.alpha, Blend::cover);
        lay(next, look.alpha * (pass - std::floor(pass)), Blend::cover);
        if (look.glow > 0) lay(now, look.glow, Blend::add);
    }
}

}  // namespace multiplayer::fishing
