/*
 * Paints pyramids behind an oasis, framed by two painted columns, and separately a winged sun for
 * a bar. The hall is built from back to front: sky, sun, pyramids and haze are finished first, a
 * copy of them is kept, and the oasis later shows that copy as its mirror image. Scenes before the
 * lobby are handed to obeliskAvenue. The winged sun shares nothing with the hall and paints
 * straight onto the cairo context it is given.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Palms.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art::hall {

namespace desert {

// A pyramid of stone courses, one side in the evening sun.
void pyramid(Layer& picture, Point foot, double half, double high) {
    // The top leans left and the near edge stands right of the middle, which makes the sunny face
    // the broader one. With half = 150 and the foot at x 236, the top is at 221 and the edge at
    // 272, so the left face is 186 wide at the foot and the right one 114.
    const Point top = foot - Point{half * .1, high}, edge = foot + Point{half * .24, 4};
    const auto side = [&](Point end, Colour light, Colour joint) {
        painted(facet({end, top, edge}), along(top, between(end, edge, .5), {{0, mix(light, white, .25)}, {1, light}}), [&](cairo_t* c) {
            const int courses = int(high / 6.5);
            // Courses are counted from the top down; a pyramid 130 high has 20. Starting at 1
            // keeps t above zero, which the step between the joints below divides by.
            for (int i = 1; i < courses; ++i) {
                const double t = double(i) / courses, next = double(i + 1) / courses;
                drawn(curve({between(top, end, t), between(top, edge, t)}), alpha(joint, .6), 1.1)(c);
                // The step is a share of the course's length, and courses grow longer with t, so
                // dividing by t keeps the stones equally wide: .14 of the course halfway down,
                // about .07 at the foot. Odd and even courses start at different shares, so that
                // their joints do not line up. Inside this loop the variable hides the function
                // along.
                for (double along = i % 2 ? .06 : .12; along < 1; along += .14 / t * .5)
                    drawn(curve({between(between(top, end, t), between(top, edge, t), along),
                                 between(between(top, end, next), between(top, edge, next), along)}), alpha(joint, .45), 1)(c);
            }
        })(picture);
    };
    side(foot - Point{half, 0}, 0xffd468, 0xc07a2c);
    side(foot + Point{half, 0}, 0xe88c48, 0x9a4a2c);
    // The bright cap takes 13 hundredths of the way down each edge and has to follow both faces,
    // as it covers their tips.
    painted(facet({top, between(top, foot - Point{half, 0}, .13), between(top, edge, .13), between(top, foot + Point{half, 0}, .13)}), 0xfff0a0)(picture);
}

void dunes(Layer& picture) {
    // Listed from far to near, so that each ridge covers the foot of the one behind it.
    for (const auto& [y, height, width, crest, seed] : {std::tuple{364., 8., 240., 0xfff0b0u, 5}, {396., 16., 330., 0xffe08au, 8},
            {452., 20., 420., 0xffcc68u, 3}})
        ridge(picture, {.y = y, .height = height, .width = width, .crest = crest, .foot = 0xf0a048, .fade = 84, .roughness = .03, .seed = seed});
    clipped(plate(0, 470, 960, 130), sand({.horizon = 380, .bottom = 620, .light = {0xffd890, .4}, .shade = {0x8a3c34, .4}, .size = 1, .seed = 3}))(picture);
}

// Water that mirrors the sky and the pyramids, between banks of green.
void oasis(Layer& picture, Layer water) {
    // The mirror image and its tint are made on the water layer over the full width; only the clip
    // to the pond's outline further down gives them their shape.
    reflect(water, 364, 1, 3);
    painted(plate(0, 364, 960, 176), down(390, 510, {{0, {0xc0fff0, .2}}, {.4, {0x20d8e0, .55}}, {1, {0x0a78d8, .8}}}))(water);
    const Line edge{{230, 414}, {330, 400}, {560, 396}, {800, 399}, {1000, 396}, {1000, 500}, {860, 496}, {700, 506}, {560, 496}, {430, 476}, {300, 450}};
    // The damp bank has a layer of its own, so that the blur softens nothing else. It goes down
    // before the water, which then covers the inner half of the band and leaves a soft rim
    // outside.
    Layer wet = picture.blank();
    drawn(blob(edge), {0x8a4038, .7}, 15)(wet);
    blur(wet, 5);
    wet.put(picture);
    clipped(blob(edge), [&](cairo_t* c) { water.put(c); })(picture);
    drawn(blob(edge), {0xfff0c0, .35}, 1.4)(picture);
    // A fixed seed gives the same reeds each time. One more draw from it would change the reeds
    // that follow.
    SeededRandom random(6);
    for (const Point at : placesAlong({{250, 428}, {300, 452}, {430, 480}, {560, 500}, {700, 510}, {860, 500}, {960, 502}}, 17))  // reeds
        for (int i = 0; i < 5; ++i) {
            const Point root = at + Point{random.between(-8, 8), random.between(-3, 6)};
            painted(leaf(root, root + Point{random.between(-9, 9), -random.between(12, 30)}, 2.4, random.between(-3, 3)), mix(0x1c6a4a, 0xb8d85a, random.between(0, 1)))(picture);
        }
    Figure p(picture, {200, 120, 800, 420});
    for (const auto& [x, y, high, lean] : {std::tuple{330., 404., 70., -10.}, {362., 402., 54., 8.}, {905., 402., 74., 12.}})
        palm(p, {x, y}, high, lean);
    p.outline({0x3a1430, .85}, 1);
    place(picture, p.canvas, 3);
}

}  // namespace desert

void lapisTemple(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return obeliskAvenue(picture, scene);
    sky(picture, {{0, 0x1464e8}, {.24, 0x28b4ff}, {.42, 0x98ecf8}, {.555, 0xfff2a8}, {1, 0x2a1430}}, {{480, 352}, 0xffe890, .6}, {.colour = 0xffffff,
            .amount = .3, .stretch = 6, .lowest = 340, .seed = 8});
    rays(picture, {480, 300}, 0xfff0b0, .4, 520);
    painted(disc({480, 300}, 58), around({480, 300}, 58, {{0, 0xffffff}, {.7, 0xfffac0}, {.94, 0xffe060}, {1, {0xffd040, 0}}}))(picture);
    for (const auto& [x, half, high] : {std::tuple{506., 60., 50.}, {236., 150., 130.}, {744., 206., 184.}}) desert::pyramid(picture, {x, 362}, half, high);
    mist(picture, 340, 372, 0xfff0c0, .4);
    // The copy has to be taken here, after the haze and before the dunes, or the dunes would show
    // up in the water too.
    const Layer mirrored = picture;
    desert::dunes(picture);
    desert::oasis(picture, mirrored);
    Figure p(picture, {-60, 60, 1080, 580});
    for (const double x : {14., 946.}) {  // painted columns, each with the sun on its inner side
        // The gradient starts at the inner side of each column: it runs from x 41 to -13 on the
        // left one and from 919 to 973 on the right one.
        const double sunny = x < 480 ? 1 : -1;
        p.add(matter::stone, plate(x - 27, 100, 54, 480), along({x + sunny * 27, 0}, {x - sunny * 27, 0}, {{0, 0xfff0c0}, {.3, 0xf0b860}, {1, 0xa86038}}));
        constexpr std::uint32_t bands[] = {0x14b4d8, 0xffd040, 0xe8442c, 0xffd040, 0x2454e0};
        // Three groups of five bands, 124 apart. For i = 7 the group is 1 and the band 2, so it
        // lies at 196 + 124 + 22 = 342; bands 10 high at steps of 11 leave a thin gap.
        for (int i = 0; i < 15; ++i) p.add(matter::lacquer(3), plate(x - 29, 196 + i / 5 * 124 + i % 5 * 11, 58, 10, 4), bands[i % 5]);
    }
    place(picture, p.canvas, 6);
}

// A sun between wings, as over the door of a temple, on the bar's band of gold.
void wingedSun(cairo_t* c, Size bar) {
    // The wings reach about 305 to each side of the sun, which itself stands 50 right of the
    // middle, so the bar has to be about 710 wide to hold the right wing.
    const Point sun{bar.w / 2 + 50, 37};
    Figure p(c, Area{0, 0, bar.w, bar.h});
    constexpr std::uint32_t colours[] = {0xffffff, 0x14b4d8, 0xffffff, 0xe03c24};
    for (const double side : {-1., 1.}) {
        // The long row goes down first and the short row over it, and each row runs from the tip
        // inward, so that feathers nearer the sun overlap those further out. At t = 1 the long row
        // stands 288 from the sun, and its feathers have shrunk from 25 to 13.75.
        for (int row = 1; row >= 0; --row)
            for (int i = 25; i >= 0; --i) {
                const double t = i / 25., x = side * (20 + t * (row ? 268 : 190)), length = (row ? 25 : 15) * (1 - .45 * t);
                const Point root = sun + Point{x, -9 + 4 * t};
                const Colour colour = colours[(i + row) % 4];
                // Of the four colours only white has that much blue, so every second feather is of
                // forged gold and the others are enamel.
                p.add(colour.b > .95 ? matter::forged(metal::gold, 1.6) : matter::enamel, leaf(root, root + Point{side * 17, length}, 5.6, side * 3), colour);
            }
        p.add(matter::cast(metal::gold), strand({sun + Point{side * 12, -9}, sun + Point{side * 150, -10}, sun + Point{side * 292, -3}}, 9, 3));
    }
    p.add(matter::forged(metal::gold, 3), disc(sun, 22));
    p.add(matter::gem, disc(sun, 16), around(sun - Point{5, 6}, 22, {0xffd0a0, 0xf0381c, 0x8a0c0c}));
    p.outline({0x040a2c, .95}, 1.1);
    place(c, p.canvas, 3);
}

}  // namespace art::hall
