/*
 * Paints a marsh at sunrise, from the sky down to the animals in the foreground. Layers of mist
 * lie between the ridges and the rows of reeds, so that what is farther away looks paler. One
 * random sequence places first the far and then the near reeds, so a change to the first loop also
 * moves the second row. The lilies and animals come after finishPlace, which therefore can't alter
 * them.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

// A reed whose leaves fork below the surface of the water.
static void reed(Layer& picture, Point surface, double height, double lean, double haze) {
    Figure p(picture, {surface.x - 140, surface.y - height - 10, 280, height * 1.2 + 20});
    // The foot is .18 of the height below the surface and the plant is 1.18 heights tall, so its
    // tip ends exactly one height above the water. The clip below then cuts off what is under the
    // surface.
    motif::bulrush(p, surface + Point{0, height * .18}, height * 1.18, lean, haze);
    clipped(plate(0, 0, 960, surface.y), [&](cairo_t* c) { p.canvas.put(c); })(picture);
    for (const double wide : {.07, .11}) drawn(oval(surface, height * wide, height * wide * .16), {0xffffff, .6 - wide * 3}, height * .006)(picture);
}

void morningMarsh(Layer& picture, Scene scene) {
    const Point sun{480, 236};
    sky(picture, {{0, 0x3c8cb0}, {.2, 0x9cc8b0}, {.4, 0xffe090}, {.56, 0xffb860}, {1, 0x96a456}}, {sun, 0xfff4d0, .6},
        {.colour = 0xfff8e0, .amount = .3, .stretch = 5, .lowest = 280, .seed = 13});
    glowSpot(picture, sun, 230, {0xffe890, .55});
    rays(picture, sun, 0xfff4c0, .3, 560);
    // The last tone is transparent, so the sun melts into the sky without a hard rim.
    painted(disc(sun, 62), around(sun, 62, {{0, white}, {.75, 0xfffef4}, {1, {0xfffce8, 0}}}))(picture);
    ridge(picture, {.y = 336, .height = 50, .width = 120, .crest = 0x8ab88a, .foot = 0xd8e0a0, .seed = 3});
    mist(picture, 280, 380, 0xfff8e0, .7);
    ridge(picture,
          {.y = 362, .height = 34, .width = 60, .crest = 0x5c9058, .foot = 0xb0c078, .roughness = .35, .seed = 8});
    sea(picture, {.horizon = 374,
                  .bottom = 640,
                  .far = 0xe8e0b0,
                  .near = 0x2c6450,
                  .lamp = sun,
                  .light = 0xffffff,
                  .strength = .7,
                  .seed = 4});
    // This comes after the sun and the ridges but before the reeds, which therefore take no part
    // in the reflection.
    reflect(picture, 376, .4, 4);
    mist(picture, 350, 440, 0xfffbe8, .6, 9);

    SeededRandom random(12);
    for (int i = 0; i < 16; ++i) {
        // Odd turns stay on the left, from 0 to 300, and even ones are mirrored to 660 to 960. The
        // middle remains open for the sun and its light on the water.
        const double x = random.between(0, 300);
        reed(picture, {i % 2 ? x : 960 - x, random.between(420, 450)}, random.between(110, 170), random.between(-14, 14), .5);
    }
    mist(picture, 400, 500, 0xfffbe8, .5, 14);
    Layer near = picture.blank();
    for (int i = 0; i < 20; ++i) {
        // Eight reeds at the left edge, two around 250 and ten on the right leave a gap around x
        // 118, where the heron stands.
        const double x = i < 8 ? random.between(-10, 50) : i < 10 ? random.between(220, 280) : random.between(690, 970);
        reed(near, {x, random.between(560, 630)}, random.between(190, 330), random.between(-24, 24), 0);
    }
    place(picture, near, 6);
    motes(picture, 50, {0, 260}, {960, 600}, {0xfff8d0, 0xffffff}, 3.4);
    finishPlace(picture, scene, 0x2a3316);
    constexpr Colour ink = 0x0c2410, light{0xfff8d8, .8};
    Figure pads(picture, {0, 380, 960, 260});
    for (const auto& [x, y, size, blooms] : {std::tuple{420., 470., 26., true}, {560., 452., 20., false}, {622., 500., 32., true}, {356., 540., 38., false}, {470., 574., 46., true},
                                             {596., 604., 44., false}})
        motif::waterLily(pads, {x, y}, size, blooms);
    pads.outline(alpha(ink, .8), .9);
    place(picture, pads.canvas, 3);
    constexpr Point foot{118, 612};
    // Flattening the circles to .16 of their height lays them on the water. They fade outwards,
    // from .53 at radius 34 to .2 at radius 100.
    for (double r : {34., 54., 76., 100.}) drawn(scaled(disc(foot, r), foot, 1, .16), {0xffffff, .7 - r / 200}, 1.8)(picture);
    putHero(picture, greeter::fishingHeron, foot, 1.03, 0x141c38, light);
    for (const auto& [x, y, size] : {std::tuple{232., 560., .56}, {272., 596., .7}}) {
        for (double r : {34., 48.}) drawn(scaled(disc({x, y + 2}, r * size * 1.3), {x, y + 2}, 1, .2), {0xffffff, .5}, 1.4)(picture);
        greeter::putCritter(picture, greeter::duckling, {x, y}, size, 0x2a2410, light);
    }
    greeter::putCritter(picture, greeter::frogKing, {800, 602}, 1.3, ink, light);
}

}  // namespace art
