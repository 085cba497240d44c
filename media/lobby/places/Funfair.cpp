/*
 * Paints a summer fair into a layer from back to front. funfair puts sky, trees, turf and a sand
 * path straight onto the picture, then gathers wheel, tents and balloons in two Figures, far and
 * near, and places them in that order so that near things cover far ones. The helpers in fair draw
 * one object each from a few anchor points and sizes. The scene decides whether the signboard
 * appears and who stands in front.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Carousel.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art {

namespace fair {

// The wheel, the balloons and the flowers pick from this list with a fixed % 6, so its length and
// those numbers must change together.
const std::uint32_t paints[] = {0xe5283c, 0xffc82a, 0x1f7ae0, 0x2fc86a, 0xf060b0, 0xff7a1c};

void bigWheel(Figure& p, Point hub, double radius, double ground) {
    // The spokes stand pi / 12 apart, the even ones broad and the odd ones thin. The zigzag leaves
    // the ring at .84 on one spoke, touches the rim half a step later and comes back on the next
    // spoke.
    for (int i = 0; i < 24; ++i) {
        p.mark(drawn(curve({hub, hub + dial(i * pi / 12, radius)}), i % 2 ? 0xdce8f8 : 0xffffff, i % 2 ? 1.6 : 3.4));
        p.mark(drawn(curve({hub + dial(i * pi / 12, radius * .84), hub + dial((i + .5) * pi / 12, radius),
                            hub + dial((i + 1) * pi / 12, radius * .84)}), white, 1.8));
    }
    for (const auto& [share, width] : {std::pair{1., 11.}, {.84, 5.}, {.42, 7.}})
        p.add(matter::lacquered, drawn(disc(hub, radius * share), 0xe5283c, width));
    for (int i = 0; i < 48; ++i) p.mark(disc(hub + dial(i * pi / 24, radius), 2.8), 0xfff6c0);
    for (double side : {-1., 1.}) p.add(matter::lacquer(3), strand({hub, {hub.x + side * 104, ground}}, 12, 20), 0xf4f6ff);
    p.add(matter::forged(metal::gold, 4), disc(hub, 30));
    p.add(matter::lacquer(5), star(hub, 5, 23, 10), 0xe5283c);
    for (int i = 0; i < 12; ++i) {
        // The .26 is about pi / 12, so the twelve cabins hang at the thin odd spokes. They are
        // moved but not turned, which keeps them upright all round the wheel.
        const Point at = hub + dial(i * pi / 6 + .26, radius);
        p.mark(drawn(moved(curve("-15,32 -15,12 | 15,12 | 15,32"), at), white, 2.2));
        p.add(matter::lacquered, moved(blob("-22,14 | -12,3 0,-2 | 12,3 22,14 |"), at), paints[i % 6]);
        p.add(matter::lacquered, moved(blob("-21,28 | 21,28 | 16,43 0,47 -16,43"), at), paints[i % 6]);
    }
}

void tent(Figure& p, Point foot, double half, Colour stripe) {
    const double eaves = foot.y - half * .62, peak = foot.y - half * 1.42;
    const auto colour = [&](int i) { return i % 2 ? Colour(0xfff8ec) : stripe; };
    // Equal angles round a half circle make the cloth look round: of half, the outermost stripe
    // takes 1 - cos(pi / 13) = .03, the middle one .24.
    const auto x = [&](double i, double wide) { return foot.x - std::cos(i * pi / 13) * half * wide; };
    const auto bow = [&](double i) { return std::sin(i * pi / 13) * half * .07; };
    p.add(matter::cloth, [&](cairo_t* c) {
        // The extra .5 lets a panel reach under the next one, so no seam shows. The wall takes
        // colour(i + 1) where the roof takes colour(i), so the stripes change over at the eaves.
        for (int i = 0; i < 13; ++i)
            painted(facet({{x(i, .9), eaves}, {x(i + 1, .9) + .5, eaves}, {x(i + 1, .96) + .5, foot.y + bow(i + 1)},
                           {x(i, .96), foot.y + bow(i)}}), colour(i + 1))(c);
    });
    // The wall's hem is lowest in the middle, where bow gives half * .07, and the entrance ends at
    // that same height.
    const double sill = foot.y + half * .07;
    p.mark(blob({{foot.x, eaves + half * .16, corner}, {foot.x + half * .1, sill - half * .24}, {foot.x + half * .28, sill, corner},
                 {foot.x - half * .28, sill, corner}, {foot.x - half * .1, sill - half * .24}}),
           down(eaves, sill, {0x2a0618, 0x7a1c1c, 0xffb84a}));
    p.add(matter::silk, [&](cairo_t* c) {
        for (int i = 0; i < 13; ++i) {
            const double waist = lerp(peak, eaves, .58);
            painted(blob({{foot.x, peak, corner}, {x(i + 1, .4), waist}, {x(i + 1, 1) + .5, eaves + bow(i + 1), corner},
                          {x(i + .5, 1), eaves + bow(i + .5) + half * .1}, {x(i, 1), eaves + bow(i), corner}, {x(i, .4), waist}}), colour(i))(c);
        }
    });
    for (int i = 0; i <= 26; ++i) p.mark(disc({x(i / 2., 1), eaves + bow(i / 2.)}, half * .017), 0xffd84a);
    p.add(matter::cast(metal::gold), together({plate(foot.x - 1.5, peak - half * .28, 3, half * .3), disc({foot.x, peak}, half * .04)}));
    p.add(matter::silk, moved(scaled(blob("0,0 | .4,-.04 1,.2 | .4,.34 0,.46 |"), {0, 0}, half * .3, half * .3), {foot.x, peak - half * .28}), 0xffc82a);
}

void balloons(Figure& p, Point knot, Point middle, int seed) {
    SeededRandom random(seed);
    for (int i = 0; i < 7; ++i) {
        // Six balloons ring the middle in steps of 1.05, about a sixth of a turn. The seventh sits
        // in the middle and, drawn last, lies over the others.
        const Point at = middle + dial(i * 1.05, i == 6 ? 0 : random.between(32, 44));
        p.mark(drawn(curve({knot, at}), {0xffffff, .8}, .9));
        p.add(matter::lacquered, oval(at, 22, 27, (at.x - middle.x) * .006), paints[(i + seed) % 6]);
    }
}

// The dark blue board behind the funfair's name, with lamps along its edge.
void signboard(Figure& p) {
    const Shape board = blob("222,454 | 300,438 480,424 660,438 738,454 | 738,580 | 660,592 480,600 300,592 222,580 |");
    for (const double x : {262., 698.}) p.add(matter::lacquer(3), plate(x - 7, 560, 14, 90), 0xf4f6ff);
    // The frame is the board itself, enlarged and drawn first. Unequal factors give a nearly even
    // rim: 258 * .02 is about 5 at the sides, 88 * .07 about 6 above and below.
    p.add(matter::forged(metal::gold, 6), scaled(board, {480, 512}, 1.02, 1.07));
    for (int i = 0; i < 15; ++i) {  // flowers grow at the board's foot
        // The remainders scatter the flowers without random numbers: i = 1 gives x = 266 + 30 + 9
        // = 305 and y = 608 + 16 = 624.
        const Point at{266. + i * 30 + i * 7 % 4 * 3, 608. + i * 5 % 3 * 8};
        for (const double angle : {-.9, 0., .9}) greenLeaf(p, {at.x, 650}, Point{at.x, 650} + dial(angle, 40), 6);
        blossom(p, at, 10. + i * 3 % 5, paints[i % 6]);
    }
    p.add(matter::lacquer(4), board, down(424, 600, {0x2456b8, 0x142c78, 0x0a1848}), [](cairo_t* c) {
        for (int i = -9; i <= 9; ++i) painted(facet({{480, 640}, {480 + i * 60. - 13, 380}, {480 + i * 60. + 13, 380}}), {0x6aa8ff, .16})(c);
    });
    // This repeats the board's outline and must change with it. The first point comes again at the
    // end so that the left edge gets lamps too.
    for (const Point at : placesAlong("222,454 | 300,438 480,424 660,438 738,454 | 738,580 | 660,592 480,600 300,592 222,580 | 222,454 |", 27)) {
        p.lamp(at, 13, {0xffd060, .6});
        p.mark(disc(at, 4.6), 0xfffbe0);
    }
}

}  // namespace fair

void funfair(Layer& picture, Scene scene) {
    sky(picture, {{0, 0x1c6ee0}, {.34, 0x58bff2}, {.68, 0xdcf4ff}, {1, 0xffffff}}, {{520, 150}, 0xfffff0, .35},
        {.colour = white, .amount = .5, .stretch = 2.4, .lowest = 420, .seed = 14});
    ridge(picture, {.y = 430, .height = 36, .width = 190, .crest = 0x8ad0c0, .foot = 0xb8e8c8, .roughness = .05, .seed = 3});
    SeededRandom random(2);
    for (double x = 0; x < 980; x += 34)
        foliage(picture, random, {x, 452 + random.between(-10, 6)}, 30, 24, 70, 4.5, 0x2c8a58, 0xa8e878, {520, 100});
    painted(plate(0, 466, 960, 180), down(466, 640, {0xb8e468, 0x5cc040, 0x1c8a3c}),
            turf({.horizon = 466, .bottom = 640, .light = 0xe8ff8a, .shade = 0x0c6a34}))(picture);
    painted(blob("450,466 | 520,466 | 590,530 800,650 | 170,650 | 390,530"), down(466, 640, {0xfff4d8, 0xf0c078, 0xd89a50}),
            sand({.horizon = 466, .bottom = 640, .light = 0xfff8e0, .shade = 0x9a5c28}))(picture);
    // These shadows belong to the four tents below, each a little wider than its tent and a little
    // lower than its foot. A tent that moves needs its shadow moved here.
    for (const auto& [x, y, half] : {std::tuple{392., 476., 60.}, {590., 480., 74.}, {826., 542., 226.}, {96., 598., 130.}})
        contactShade({x, y}, half, half * .13, {0x0c3a24, .8})(picture);

    Figure far(picture, {0, 0, 960, 640});
    fair::tent(far, {392, 474}, 50, 0xf0a81c);
    fair::tent(far, {590, 478}, 62, 0x2fb86a);
    fair::bigWheel(far, {98, 270}, 152, 500);
    place(picture, far.canvas, 2);
    Figure near(picture, {0, 0, 960, 640});
    fair::tent(near, {826, 530}, 196, 0xe5283c);
    fair::tent(near, {96, 590}, 112, 0x1f6ae0);
    fair::balloons(near, {236, 612}, {250, 476}, 1);
    fair::balloons(near, {930, 640}, {904, 520}, 4);
    if (scene == Scene::login) fair::signboard(near);
    place(picture, near.canvas, 5);
    motif::bulbString(picture, motif::sagging({420, -12}, {980, 40}, 56), 38, 6);
    motif::bulbString(picture, motif::sagging({-20, 6}, {440, -12}, 30), 38, 6);
    // The figures in front come after this call, so what it does to the picture doesn't reach
    // them.
    finishPlace(picture, scene, 0x173a6b);
    constexpr Colour line = 0x200820, light{0xfff0b0, .8};
    putHero(picture, greeter::carouselHorse, {72, 618}, .6, line, light);
    if (scene == Scene::loading) {
        contactShade({476, 626}, 150, 14, {0x3a1c10, .7})(picture);
        carousel(picture, {476, 620}, 118);
        // Without the return, the line below would draw the ringmaster a second time.
        return putHero(picture, greeter::ringmaster, {880, 630}, -.6, line, light);
    }
    putHero(picture, greeter::ringmaster, {846, 628}, -.9, line, light);
}

}  // namespace art
