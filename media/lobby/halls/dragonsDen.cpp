/*
 * Paints a dragon's cave: glowing water-blue depth, two layers of rock, crystals in the lower left
 * and drifting motes, then the dragon. The scenes before the lobby use another cave altogether. In
 * the lobby the dragon is a large host at the left; otherwise he is split into a separately drawn
 * tail and a body further right.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Shades.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace den {

void walls(Layer& picture) {
    filled(around({480, 430}, 600, {0x5af0f0, 0x1c98b0, 0x0c4a68, 0x04182c}))(picture);
    for (const auto& [free, rise, crest, foot, seed] : {std::tuple{110., 560., 0x14607cu, 0x0a3048u, 3}, {290., 620., 0x0a3448u, 0x03111cu, 8}}) {
        // Each rock gets a blank layer, so that carving marks only that rock and not the glow or
        // the rock behind it.
        Layer rock = picture.blank();
        sideRocks(rock, {.y = 600, .rise = rise, .free = free, .width = 80, .crest = crest, .foot = foot, .seed = seed});
        carve(rock, {.width = 60, .ledge = 80, .light = mix(crest, 0x6af0ff, .3), .shade = 0x010810, .strength = .5, .seed = seed});
        rock.put(picture);
    }
}

void crystals(Layer& picture) {
    glowSpot(picture, {40, 470}, 210, {0x2ae8ff, .6});
    Figure p(picture, {-40, 240, 260, 340});
    for (const auto& [x, way, length, width, colour] : {std::tuple{6., -.16, 220., 34., 0x2ad8ffu}, {92., .5, 120., 22., 0x8a6affu}, {56., .2, 176., 30.,
            0x5af8ffu}, {20., .02, 96., 24., 0xb88affu}})
        motif::crystal(p, {x, 552}, way, length, width, colour);
    p.outline({0x02141c, .9}, 1.2);
    // With no offset and a bright colour this shadow becomes a halo. It has to come before the
    // crystals are placed, or it would lie over them.
    shadow(picture, p.canvas, {0x4ff2ff, .9}, {0, 0}, 14);
    place(picture, p.canvas, 4);
    for (const Point at : {Point{18, 430}, {62, 450}, {104, 500}}) glowSpot(picture, at, 60, {0xb0ffff, .6});
}

}  // namespace den

void dragonsDen(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return crystalCave(picture, scene);
    den::walls(picture);
    // Shading the edges before the crystals keeps them bright, though they stand right at the left
    // border.
    shadedEdges(picture, 0x010c14, 1, {480, 400});
    den::crystals(picture);
    motes(picture, 40, {150, 120}, {820, 530}, {0x8affff, 0xc8b0ff}, 4);
    if (scene == Scene::lobby) return largeHost(picture, greeter::dragon, -.62, 0x1c0630, {0x6af4ff, .9}, {54, 558});
    // He lies around the jackpot: his tail comes out below it.
    Figure tail(picture, {280, 290, 130, 170});
    constexpr Hue hide{0xffc0f8, 0xd048d8, 0x54188a};
    // The strand tapers from 46 to 9, and the horn tip starts around its thin end so that no gap
    // shows between them.
    tail.add(matter::hide, strand({{300, 300}, {338, 326}, {366, 366}, {356, 408}, {332, 412}}, 46, 9), lit({340, 350}, 60, hide));
    tail.add(matter::horn, blob({{338, 404, corner}, {326, 392}, {300, 398, corner}, {304, 416}, {318, 434, corner}, {334, 422}}), 0xff8a3c);
    tail.outline({0x1c0630, .95}, 1.3);
    place(picture, tail.canvas, 5);
    enter(picture, greeter::dragon, {790, 314}, .8, 0x1c0630, {0x6af4ff, .9});
}

}  // namespace art::hall
