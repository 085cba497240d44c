/*
 * Paints a stormy sea at night, where a lighthouse throws its beam over a ship under sail. Sky,
 * sea, waves and mist come first, then the beam, then the ship and the foam at its hull, so that
 * the ship stands in the light and also in the water. Rocks and tower close the two sides in
 * front. Scenes before the lobby are handed to beaconCliff.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Shades.h"
#include "media/parts/Water.h"

namespace art::hall {

namespace beacon {

// The beams, the glow and the light in the lantern room start from the lamp, but the tower around
// it is drawn with fixed numbers. The ship and its glow follow the second point, while the foam at
// the hull does not and must be moved by hand.
constexpr Point lamp{46, 216}, ship{897, 236};

void tower(Layer& picture) {
    Figure p(picture, {-30, 100, 190, 500});
    // One gradient over the tower's full width serves the wall, the red bands and the roof, so all
    // of them are lit from the same side. Within this method it hides the function of the same
    // name.
    const auto across = [](const Tones& tones) { return along({-10, 0}, {104, 0}, tones); };
    const Shape wall = blob("-16,590 | 4,400 14,250 | 78,250 | 88,400 110,590 |");
    p.add(matter::porcelain, wall, across({0x8a9cd0, 0xe8ecff, 0x6a78b0, 0x1c2450}), [&](cairo_t* c) {
        // The bands run from -30 to 130, past both sides of the wall, and leave it to the wall's
        // shape to cut them off. They sag by 10 to 12 in the middle, which makes the tower look
        // round.
        for (const double y : {258., 394., 530.})
            painted(blob({{-30, y, corner}, {46, y + 10}, {130, y, corner}, {130, y + 66, corner}, {46, y + 78}, {-30, y + 66, corner}}),
                    across({0x9a3040, 0xe0343c, 0x7a1430, 0x240a24}))(c);
    });
    // The windows sit in the white between the bands: the first spans 356 to 378, below a band
    // that ends at 336 and above the next at 394.
    for (const double y : {356., 490.}) {
        p.mark(plate(39, y, 14, 22, 7), 0xffd070);
        p.lamp({46, y + 14}, 34, {0xffb040, .7});
    }
    p.add(matter::forged(metal::iron, 3), plate(0, 240, 92, 15, 4));
    // The glowing pane is marked before the bars and the roof, which have to stand in front of the
    // light.
    p.mark(plate(20, 186, 52, 56), around(lamp, 44, {0xffffe0, 0xffd860, 0xe08020}));
    for (const double x : {20., 38., 54., 72.}) p.add(matter::cast(metal::iron), wire({{x, 186}, {x, 242}}, 3));
    p.add(matter::lacquered, blob("8,188 | 18,160 46,146 74,160 84,188 |"), across({0xff8a6a, 0xd82c34, 0x4a0a20}));
    p.add(matter::cast(metal::brass), strand("46,148 46,124", 6, 2));
    p.outline({0x060818, .95}, 1.3);
    place(picture, p.canvas, 6);
}

// A ship under full sail, thrown up by a wave.
void brig(Layer& picture) {
    // From here the ship is drawn around its own origin, then shrunk, tilted and moved to its
    // place, in that order for each point. The pennant's foot at {0, -126} comes out near {888,
    // 171}. The matching cairo_restore has to be reached, or all later painting would be tilted
    // and shrunk as well.
    cairo_save(picture);
    cairo_translate(picture, ship.x, ship.y);
    cairo_rotate(picture, -.13);
    cairo_scale(picture, .52, .52);
    Figure p(picture, {-150, -160, 300, 220});
    const Hue sail{0xffffff, 0xfff0c0, 0xd89a50};
    for (const auto& [x, high, half] : {std::tuple{-52., 86., 26.}, {0., 118., 32.}, {52., 92., 27.}}) {
        p.add(matter::wood, wire({{x, 6}, {x, -high - 8}}, 4), 0x6a3418);
        for (int row = 0; row < 3; ++row) {
            // Sails start every .31 of the mast's height and are .27 tall, which leaves a small
            // gap. For high = 118 they begin at -118, -81.4 and -44.8, and their half widths grow
            // from 19.8 to 32.6.
            const double y = -high + row * high * .31, wide = half * (.62 + row * .2), tall = high * .27;
            p.add(matter::cloth, blob({{x - wide, y, corner}, {x + wide, y, corner}, {x + wide + 9, y + tall * .55}, {x + wide + 3, y + tall, corner}, {x,
                    y + tall * .82},
                                       {x - wide + 3, y + tall, corner}, {x - wide + 10, y + tall * .5}}), across({x - wide, 0}, {x + wide + 8, 0}, sail));
        }
    }
    p.add(matter::cloth, facet("-62,-74 -118,-14 -70,-14"), sail.light);
    p.add(matter::wood, strand("-84,2 -126,-16", 7, 3), 0x8a4a20);
    p.add(matter::wood, blob("-96,-2 | -60,8 40,10 84,-12 94,-16 | 88,14 72,34 | -66,36 | -88,16"), down(-14, 36, {0xe88a3c, 0x6a2c18}),
          drawn(curve("-92,8 -50,17 50,18 90,-2"), 0xffd070, 4));
    for (double x = -60; x < 74; x += 18) p.mark(plate(x, 20, 7, 6), 0xffc850);
    // These are the tops of the masts, 8 above the heights in the list of sails: 86 gives -94 and
    // 118 gives -126. Change both together.
    for (const auto& [x, y] : {std::pair{-52., -94.}, {0., -126.}, {52., -100.}}) p.add(matter::silk, blob({{x, y, corner}, {x + 12, y - 5}, {x + 26, y + 1,
            corner}, {x + 12, y + 7}, {x, y + 10, corner}}), 0xf0303c);
    p.outline({0x0a1028, .9}, 1.2);
    shadow(picture, p.canvas, {0xffe8a0, .9}, {0, 0}, 9);
    p.canvas.put(picture);
    cairo_restore(picture);
}

// Waves whose crests catch the light: the nearer to the beam, the more of its colour.
void waves(Layer& picture) {
    SeededRandom random(14);
    // The rows lie closer together towards the horizon: the step is about 5.5 units at the far end
    // and up to 15 at the near one. Length and height of the waves grow with the same value, which
    // gives the sea its depth.
    for (double near = .01; near < 1; near += .017 + .03 * near) {
        const double y = 252 + 320 * near, longest = 16 + 84 * near, high = 1 + 5 * near;
        for (double x = random.between(-90, 40); x < 980; x += longest * random.between(1.5, 5)) {
            const double half = longest * random.between(.4, 1);
            const Point at{x, y + random.between(-1.6, 1.6) * high};
            const Line crest{at + Point{-half, high * .5}, at + Point{-half * .4, -high * .5}, at + Point{half * .2, -high * .2}, at + Point{half, high * .6}};
            // Two strands start at the peak and thin out to both ends, so a wave is thickest where
            // it is highest. The dark line is painted first and a little lower, as the shade under
            // the bright crest.
            const auto line = [&](double drop, double width) { return moved(together({strand({crest[1], crest[2], crest[3]}, width, .3), strand({crest[1], crest[0]}, width, .3)}), {0, drop}); };
            painted(line(high * .7, high * .9), {0x04103c, .45})(picture);
            painted(line(0, high * .8), alpha(mix(0xffe0d0, 0x9accff, near * 1.6), random.between(.35, .8)))(picture);
        }
    }
}

}  // namespace beacon

void nightBeacon(Layer& picture, Scene scene) {
    using namespace beacon;
    if (beforeLobby(scene)) return beaconCliff(picture, scene);
    sky(picture, {{0, 0x14207c}, {.18, 0x2c50c0}, {.32, 0x8a64c8}, {.385, 0xc85a7c}, {1, 0x0a1640}}, {{900, 120}, 0x6a9aff, .16},
        {.colour = 0x8a70b8, .amount = .5, .stretch = 3.4, .lowest = 300, .seed = 31});
    sea(picture, {.horizon = 244, .bottom = 640, .far = 0x7aa8e8, .near = 0x0c3a84, .lamp = {840, 236}, .light = 0xffe8b0, .strength = .9, .seed = 8});
    // The blur comes before the waves, so the water is soft while their crests stay sharp.
    blurWater(picture, 262, 3, 0x081c50);
    waves(picture);
    mist(picture, 216, 276, 0xa878b8, .55);
    jackpotLight(picture, 0x02061a, .3);
    // Three beams lie inside one another, 120, 74 and 34 at the far end. Where they overlap their
    // light builds up, which gives a bright core with soft sides.
    for (const auto& [from, to, strength] : {std::tuple{18., 120., .2}, {12., 74., .2}, {7., 34., .24}})
        beam(picture, lamp, from, {1060, 136}, to, {0xffe890, strength}, 4);
    brig(picture);
    // Painted after the ship, so that the foam hides the line where the hull meets the sea.
    Figure spray(picture, {620, 190, 340, 110});
    foam(spray, {{790, 268}, {840, 264}, {890, 262}, {950, 256}}, 5, 5);
    spray.canvas.put(picture);
    glowSpot(picture, ship - Point{0, 30}, 90, {0xfff0b0, .5});
    // A layer of its own keeps the carving to the rocks. The surf that follows covers their foot.
    Layer rocks = picture.blank();
    painted(blob("980,430 | 930,440 900,480 872,496 850,540 800,600 | 980,620 |"), down(430, 600, {0x2c3c70, 0x060a1c}))(rocks);
    carve(rocks, {.width = 44, .ledge = 50, .light = 0x8aa8e8, .shade = 0x02040f, .strength = .6, .seed = 9});
    rocks.put(picture);
    Figure surf(picture, {780, 500, 200, 100});
    foam(surf, {{800, 566}, {850, 548}, {900, 556}, {970, 540}}, 12, 3);
    surf.canvas.put(picture);
    tower(picture);
    // The glow comes after the tower, so that it shines over the bars and the roof as well.
    glowSpot(picture, lamp, 150, {0xffd070, .45});
    grade(picture, .06, 1.08, 0);
    // Put in after the grading, which therefore leaves the keeper's colours alone.
    putHero(picture, greeter::lightKeeper, {902, 546}, .36, 0x0a1028, {0xffd080, .8});
}

}  // namespace art::hall
