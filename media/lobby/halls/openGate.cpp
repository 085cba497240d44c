/*
 * Paints an open gate from in front, with golden light pouring out between two lacquered wings.
 * Scenes for which beforeLobby holds are handed to palaceGate at once. Otherwise the layers go on
 * from back to front: the glow, distant roofs, rays, floor, wings, the fan of light over the
 * threshold, lanterns, darkened edges and at last the lion. That order is what hides one thing
 * behind another, so a new element must go in at its depth.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Eaves.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace newYear {

constexpr double inner = 152, outer = 500;  // of a wing's edges, from the middle

// Swung open towards us, its studs in perspective.
void wing(Layer& picture, double side) {
    // Maps a wing's own coordinates, both from 0 to 1, onto the picture; side, -1 or 1, mirrors
    // them about 480. With side 1, at(0, 0) is {632, 116} and at(1, 1) is {980, 660}, so the outer
    // edge is taller and runs past the picture's width of 960.
    const auto at = [side](double in, double y) {  // 0 is the edge in the light
        return Point{480 + side * lerp(inner, outer, in), lerp(lerp(116, 60, in), lerp(548, 660, in), y)};
    };
    Figure p(picture, {-60, 40, 1080, 640});
    p.add(matter::lacquer(4), facet({at(0, 0), at(1, 0), at(1, 1), at(0, 1)}),
          along(at(0, 0), at(1, 0), {{0, 0xff7a3c}, {.1, 0xe82c20}, {.4, 0x9a0c18}, {1, 0x2c0408}}), [&](cairo_t* c) {
        for (const double in : {.34, .67}) drawn(curve({at(in, 0), at(in, 1)}), {0x1c0204, .8}, 3)(c);
    });
    for (int column = 0; column < 7; ++column)
        for (int row = 0; row < 7; ++row) {
            // The studs grow from 7.48 in the first column to 12.7 in the last, where in is .95,
            // since that edge is nearer.
            const double in = .08 + column * .145, size = 7 + 6 * in;
            p.add(matter::cast(metal::gold), oval(at(in, .08 + row * .142), size * .8, size), mix(white, 0x6a4a40, in * 1.1));
        }
    p.add(matter::cast(metal::gold), strand({at(0, 0), at(0, 1)}, 9, 13));
    p.outline({0x1c0204, .9}, 1);
    // The offset points to the middle for either wing.
    shadow(picture, p.canvas, {0xffd060, .8}, {-side * 5, 0}, 12);
    p.canvas.put(picture);
}

}  // namespace newYear

void openGate(Layer& picture, Scene scene) {
    using namespace newYear;
    if (beforeLobby(scene)) return palaceGate(picture, scene);
    filled(around({480, 330}, 330, {{0, 0xfffce0}, {.34, 0xffe080}, {.7, 0xffa02c}, {1, 0xc83c14}}))(picture);
    Figure far(picture, {300, 100, 360, 420});
    for (const auto& [y, half, high] : {std::tuple{250., 96., 40.}, {196., 66., 34.}}) {
        far.add(matter::lacquer(2), plate(480 - half * .7, y, half * 1.4, 52), 0xe07a30);
        tiledRoof(far, {480, y}, half, high, 0xd88428);
    }
    far.canvas.put(picture, .75);
    glowSpot(picture, {480, 330}, 300, {0xffe080, .5});
    rays(picture, {480, 250}, 0xfff0a0, .8, 360, 22);
    painted(plate(0, 545, 960, 100), down(545, 640, {0x7a1410, 0x2a0406}))(picture);
    for (const double side : {-1., 1.}) wing(picture, side);
    // The light falls out over the threshold.
    Layer fan = picture.blank();
    painted(facet({{336, 470}, {624, 470}, {860, 640}, {100, 640}}), down(470, 640, {{0, {0xffe890, .9}}, {1, {0xff9a30, .2}}}))(fan);
    blur(fan, 12);
    fan.put(picture);
    Figure lamps(picture, {0, 60, 960, 300});
    for (const auto& [x, y, size] : {std::tuple{382., 150., 15.}, {578., 150., 15.}, {44., 150., 30.}, {668., 156., 22.}, {292., 156.,
            22.}}) motif::silkLantern(lamps, {x, y}, size, 0xf0281c);
    lamps.canvas.put(picture);
    for (const double x : {44., 292., 668.}) glowSpot(picture, {x, 154}, 80, {0xff9a30, .5});
    shadedEdges(picture, 0x1c0204, .5);
    enter(picture, greeter::goldenLion, {480, 547}, .28, 0x2a0408, {0xfff0b0, .9});
}

}  // namespace art::hall
