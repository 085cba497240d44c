/*
 * A veranda after rain, painted from far to near: sky, rainbow, ridges, hedge and floor go
 * straight onto the picture, and later paint covers earlier. Woodwork, drops, leaves and flowers
 * are then gathered in one Figure, which is placed as a whole. finishPlace() comes last, since it
 * tints and grades all that is there by then.
 */
#include "media/lobby/places/places.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace porch {

void hibiscus(Figure& p, Point heart, double size, double turn, Colour colour) {
    for (int i = 0; i < 5; ++i) {
        const double angle = turn + i * 2 * pi / 5;
        // A petal is written in units with the heart at 0,0 and its tip near y = -1. So it is
        // scaled and turned about that origin first and moved to the heart last. The veins go
        // through the same steps and stay on their petal.
        const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, angle), heart); };
        const Drawing veins = [&](cairo_t* c) {
            for (double x = -.4; x < .45; x += .1)
                painted(laid(strand({{0, 0}, {x * .5, -.42}, {x, -.9 + std::abs(x) * .3}}, .035, .002)), alpha(colour * .45, .42))(c);
        };
        p.add(matter::petal, laid(blob("0,.04 | -.3,-.26 -.53,-.62 -.44,-.84 -.28,-.9 -.14,-1.01 .04,-.97 .22,-1.01 .36,-.88 .52,-.76 .5,-.5 .24,-.2")),
              around(heart, size, {{0, 0x3a0414}, {.2, 0x8a0624}, {.36, colour * .92}, {.8, colour}, {1, mix(colour, white, .45)}}), veins);
    }
    const double angle = heart.x < 480 ? .8 : -.8;
    const Point tip = heart + dial(angle, size * .98);
    p.add(matter::petal, strand({heart, heart + dial(angle * 1.25, size * .5), tip}, size * .1, size * .04), along(heart, tip, {0xc81434, 0xffc0b0}));
    // The size is the seed, so the two flowers of size 70 get the same random numbers.
    SeededRandom random(static_cast<int>(size));
    for (int i = 0; i < 16; ++i)
        p.add(matter::wax, disc(heart + dial(angle * random.between(.9, 1.24), size * random.between(.66, .9)), size * .026), 0xffd82a);
    for (int i = 0; i < 5; ++i) p.add(matter::wax, disc(tip + dial(angle + (i - 2) * .7, size * .06), size * .032), 0xc80c2c);
    for (int i = 0; i < 5; ++i) bubble(p, heart + dial(random.between(0, 2 * pi), size * random.between(.5, .82)), size * random.between(.025, .05), 0xffffff);
}

void woodwork(Figure& p) {
    const Tones teak{0xb8683a, 0x8a3c20, 0x5a2014};
    // Balusters run from y 452 to 544. The rails, at 436 to 458 and 538 to 554, come after them
    // and hide both ends.
    p.add(matter::lacquer(3), [&](cairo_t* c) {
        for (double x = -6; x < 970; x += 36)
            painted(moved(blob("-5,0 | 5,0 | 6,18 13,42 5,66 9,92 | -9,92 | -5,66 -13,42 -6,18"), {x, 452}), down(452, 544, teak))(c);
    });
    p.add(matter::lacquer(5), plate(-10, 436, 980, 22), down(436, 470, teak));
    p.add(matter::lacquer(4), plate(-10, 538, 980, 16), down(530, 556, teak));
    for (double x : {132., 828.}) {
        p.add(matter::lacquer(9), plate(x - 19, 0, 38, 556), along({x - 19, 0}, {x + 26, 0}, teak));
        for (double y : {120., 134., 410.}) p.add(matter::lacquer(3), plate(x - 24, y, 48, 10, 4), 0xd89040);
    }
    // Each pendant is 30 wide at a pitch of 30, so the row has no gaps. The beam comes later and
    // covers their tops, from 26 to 30.
    p.add(matter::lacquer(2), [&](cairo_t* c) {
        for (double x = 0; x < 980; x += 30) {
            painted(moved(blob("-15,0 | 15,0 | 14,20 6,30 0,44 | -6,30 -14,20"), {x, 26}), down(20, 76, teak))(c);
            painted(star({x, 44}, 4, 8, 3), 0xffd890)(c);
        }
    });
    p.add(matter::lacquer(5), plate(-10, -10, 980, 40), down(-20, 34, teak));
}

}  // namespace porch

void hibiscusVeranda(Layer& picture, Scene scene) {
    sky(picture, {{0, 0xd8507a}, {.3, 0xff9a94}, {.55, 0xffe8c0}, {1, 0xc8f0c0}}, {{560, 270}, 0xfff8e0, .6},
        {.colour = 0xfff0f0, .amount = .45, .stretch = 3.4, .lowest = 330, .seed = 21});
    // On a layer of its own the rainbow can be blurred while the sky stays as it is. Its lines are
    // 10 wide and 9 apart, so no sky shows between the bands.
    Layer rainbow = picture.blank();
    for (int i = 0; const std::uint32_t colour : {0xff3a3a, 0xffa02a, 0xfff04a, 0x4ae06a, 0x3aa0ff, 0xa05af0})
        drawn(disc({480, 470}, 350 - 9 * i++), colour, 10)(rainbow);
    blur(rainbow, 4);
    rainbow.put(picture, .34);
    ridge(picture, {.y = 340, .height = 70, .width = 170, .crest = 0x8ab8a0, .foot = 0xd8e8c8, .seed = 8});
    ridge(picture, {.y = 396, .height = 50, .width = 140, .crest = 0x4a9a6a, .foot = 0xa8d8a0, .seed = 2});
    SeededRandom random(7);
    for (double y : {446., 490., 530.})
        for (double x = 0; x < 990; x += 44)
            foliage(picture, random, {x, y + random.between(-16, 12)}, 44, 34, 110, 6, 0x0c4a2c, 0x7ad05a, {560, 200});
    mist(picture, 360, 470, 0xfff4e8, .6);
    painted(plate(0, 550, 960, 90), down(550, 640, {0xc8784a, 0x6a2418}))(picture);
    // The back end of a joint is pulled towards 480, as in perspective: x = 940 in front starts at
    // 480 + 460 * .62 = 765 at the back.
    for (double x = -600; x < 1600; x += 70) drawn(curve({{lerp(480, x, .62), 550}, {x, 640}}), {0x2a0808, .6}, 1.8)(picture);
    glitter(picture, random, 540, 556, 640, 170, 0xffe0d0);

    Figure p(picture, {-60, -60, 1080, 760});
    porch::woodwork(p);
    // Whole multiples of 30 are the pendants' own pitch, so a drop hangs below a pendant's tip,
    // which ends at y 70.
    for (int i = 0; i < 16; ++i) drop(p, {30. * int(random.between(6, 27)), random.between(72, 170)}, random.between(7, 12), 0xd8f4ff);
    struct Bloom {
        Point at;
        double size;
        std::uint32_t colour;
    };
    const Bloom blooms[] = {{{40, 110}, 86, 0xff8a3a},  {{926, 96}, 100, 0xf0284a}, {{30, 350}, 74, 0xff6a9a},  {{940, 330}, 70, 0xffc02a},
                            {{236, 606}, 70, 0xffc02a}, {{730, 612}, 66, 0xff6a9a}, {{86, 530}, 132, 0xf0284a}, {{878, 524}, 124, 0xf0475a}};
    // The leaves of all flowers go in before the first petal, so that no leaf covers a neighbour's
    // flower.
    for (const auto& [at, size, colour] : blooms)
        for (int i = 0; i < 7; ++i)
            greenLeaf(p, at, at + dial(i * .9 + size, size * random.between(1.35, 1.75)), size * .34, {0x06401c, 0x5ac84a}, random.between(-9, 9));
    for (const auto& [at, size, colour] : blooms) porch::hibiscus(p, at, size, size, colour);
    place(picture, p.canvas, 6);
    finishPlace(picture, scene, 0x4a0f24);
}

}  // namespace art
