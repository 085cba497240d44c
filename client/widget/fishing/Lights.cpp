/*
 * Paints the light as a function of the ticker's time, so that nothing has to be stored or
 * advanced between two frames. `draw` lays the ripples first, then the beams, the chandelier and
 * its glowing lamps. The bubbles are child nodes instead, which `build` starts on the scope's
 * clock.
 */
#include "client/widget/fishing/Lights.h"

#include "client/assets.h"
#include "engine/display/Emitter.h"
#include "engine/motion/Ticker.h"
#include "records/multiplayer/Fishing.h"
#include "rules/fishing/Sea.h"

#include <cmath>

namespace multiplayer::fishing {

namespace {

using rules::fishing::seaHeight, rules::fishing::seaWidth;

Texture pictureOf(const Art& art) { return assets.gameAssetsManager.texture(art.key); }

}  // namespace

Lights::Lights()
    : chandelier(pictureOf(chandelierPicture)),
      beam(pictureOf(beamPicture)),
      ripple(pictureOf(ripplePicture)),
      glow(pictureOf(glowPicture)) {
    touchable(false);
}

void Lights::build() {
    const Spray rising{.rate = 1.6,
                       .life = 9,
                       .width = 60,
                       .speed = 70,
                       .angle = -90,
                       .spread = 14,
                       .gravity = -4,
                       .size = 6,
                       .endSize = 20};
    // The bubbles start 10 below the sea's lower edge, so that they don't pop up in view.
    for (const double x : {60., 236., 724., 900.}) {
        auto& bubbles = make<Emitter>(rising, pictureOf(bubblePicture));
        bubbles.at(x, seaHeight + 10);
        bubbles.start(scope().clock());
    }
}

void Lights::draw(Canvas& canvas) const {
    const double time = double(Ticker::current().now()) / ticksPerSecond;

    // The light on the ground consists of two patterns that slide over each other.
    constexpr Size tile{ripplePicture.width, ripplePicture.height};
    for (const double way : {-1., 1.}) {
        // The slide wraps after one tile. As the pattern repeats, this jump can't be seen, and the
        // loops below need only one spare tile around the sea.
        const double slideX = std::fmod(9 * time, tile.width), slideY = std::fmod(5 * time, tile.height);
        for (double x = way * slideX - tile.width / 2; x < seaWidth + tile.width; x += tile.width)
            for (double y = slideY - tile.height / 2; y < seaHeight + tile.height; y += tile.height)
                drawAt(canvas, ripple, tile, {x, y}, {}, way, 0.055 + 0.02 * std::sin(0.7 * time + way), Blend::add);
    }

    constexpr double length = 760, hook = -16;
    for (int i = 0; i < 7; ++i) {
        // The middle beam, i = 3, hangs almost straight; the first leans by about -0.51 and starts
        // 102 further left. Since a picture is placed by its middle, the middle moves half a
        // length along the lean, which keeps the upper end still.
        const double lean = 0.17 * (i - 3) + 0.04 * std::sin(0.23 * time + 1.7 * i), top = seaWidth / 2 + 34 * (i - 3);
        // The brightness stays between 0.04 and 0.26, so a beam never gets a negative opacity.
        const double bright = 0.15 + 0.11 * std::sin(0.51 * time + 2.3 * i);
        drawAt(canvas, beam, {130. + 26 * (i % 3), length},
               {top + length / 2 * std::sin(lean), hook + length / 2 * std::cos(lean)},
               Direction(Angle::radians(-lean)), 1, bright, Blend::add);
    }

    const double sway = 0.03 * std::sin(0.6 * time), drop = chandelierPicture.height / 2.0;
    // Turns a place given relative to the hook by the current sway. Chandelier and lamps both go
    // through it, so they swing as one piece.
    const auto hangs = [&](double x, double y) {
        return Point{seaWidth / 2 + x * std::cos(sway) - y * std::sin(sway),
                     hook + y * std::cos(sway) + x * std::sin(sway)};
    };
    drawAt(canvas, chandelier, {chandelierPicture.width, chandelierPicture.height}, hangs(0, drop),
           Direction(Angle::radians(sway)));
    // The lamps form an arc: the outer ones hang 16 higher than the middle one, their neighbours
    // 4. The index shifts the phase, so that they don't flicker in step.
    for (int i = -2; i <= 2; ++i) {
        const double flicker = 0.5 + 0.12 * std::sin(7 * time + 2 * i) + 0.08 * std::sin(17 * time + i);
        drawAt(canvas, glow, {110, 110}, hangs(46. * i, 1.35 * drop - 4. * i * i), {}, 1, flicker, Blend::add);
    }
}

}  // namespace multiplayer::fishing
