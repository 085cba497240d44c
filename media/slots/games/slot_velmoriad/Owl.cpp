/*
 * Paints an owl twice: as a reel symbol that sits on a branch, and in flight with a coin in its
 * claws. Both pictures share the routines for breast, head, eyes and jewel, which draw at the
 * symbol's coordinates around x = 75; the flying owl moves and enlarges them. A change to one of
 * these routines therefore shows in both. Within each picture parts go from back to front, so the
 * branch lies behind the claws and the head above the breast.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

static constexpr Colour violet = 0x7668b4, cream = 0xffe8c4;
static constexpr Matter plumes{.depth = .75, .ambient = .62, .diffuse = .6, .gloss = .06, .rim = .9, .bump = 2.4};

static void branch(Figure& figure) {
    figure.add(
        matter::wood, strand("4,121 40,123 80,120 120,124 147,117", 13, 7), down(114, 130, {0x8d6a52, 0x3c2530}),
        [](cairo_t* c) {
            // The grain lines swing by two sines with different steps, so they look irregular yet
            // stay the same in every frame.
            for (int i = 0; i < 13; i++) {
                const double y = 114 + i * 1.4;
                drawn(curve({{0, y}, {50, y + 3 * std::sin(i * 2.1)}, {100, y - 3 * std::sin(i * 1.3)}, {150, y - 3}}),
                      i & 1 ? Colour(0x24141c, .5) : Colour(0xb38b68, .5), .6)(c);
            }
        });
}

static void breast(Figure& figure) {
    // The distance is measured in an ellipse around {75, 88}. Feathers stay cream up to .6, that
    // is 18 to the side or 24 up and down, and are fully violet from 1.15.
    figure.add(plumes, blob("75,46 108,58 120,88 108,114 75,124 42,114 30,88 42,58"), violet,
               plumage({26, 54}, {124, 128}, 10.5, 7.6, [](Point at) {
                   return mix(cream, violet, smooth(.6, 1.15, std::hypot((at.x - 75) / 30, (at.y - 88) / 40)));
               }));
}

static void body(Figure& figure, double ruffled) {
    breast(figure);
    // Ruffling turns the wings about a point near the shoulder; breast and claws keep still.
    const Shape wing = turned(blob("36,60 50,74 51,96 42,116 32,126 27,112 22,92 25,70"), {40, 64}, .1 * ruffled);
    figure.addPair(plumes, wing, violet * .7, plumage({14, 62}, {58, 134}, 8, 10, [](Point at) {
                     return mix(0x9184d6, 0x3f3478, smooth(64, 122, at.y));
                   }));
    // Two feet with three claws each, mirrored about 75. They come after the breast and so lie
    // over both it and the branch.
    for (double x : {58., 64., 70., 80., 86., 92.})
        figure.add(matter::horn, oval({x, 120}, 3.2, 6.2), down(113, 127, {0xffc765, 0x9c5215}));
}

static void head(Figure& figure) {
    // The sine in the feathers' colour depends on place alone, so the mottling does not flicker;
    // .5 + .5 * sin keeps the share between 0 and 1.
    figure.add(plumes,
               blob("75,17 | 60.7,14.5 45.3,10.5 27,2 | 27.2,14.3 26.2,25.7 25,38 24.2,54.5 31.6,69.8 48.2,81.6 75,88 "
                    "101.8,81.6 118.4,69.8 125.8,54.5 125,38 123.8,25.7 122.8,14.3 123,2 | 104.7,10.5 89.3,14.5"),
               violet, plumage({16, 0}, {134, 92}, 7, 5.4, [](Point at) {
                   return mix(0x5a4ba0, 0xa79be8, .5 + .5 * std::sin(at.x * .9 + at.y * 1.7));
               }));
    // Short feathers, like rays around both eyes.
    figure.addPair(
        {.depth = .42, .ambient = .7, .diffuse = .5, .gloss = .04, .rim = .3, .bump = 1.6},
        blob("76,34 60,24 38,28 30,48 37,68 56,77 76,82"),
        around({55, 50}, 8, 30, {{0, 0xf0a850}, {.45, 0xffe9c0}, {.82, 0xf6d8b0}, {.92, 0xa87a78}, {1, 0x35255c}}),
        [](cairo_t* c) {
            // Ninety rays, 4 degrees apart, start about where the eye's edge will be. Every third
            // one is brown, the others pale.
            for (int i = 0; i < 90; i++)
                drawn(curve({polar({55, 50}, i * pi / 45, 15), polar({55, 50}, i * pi / 45, 29)}),
                      i % 3 ? Colour(0xfff6e0, .35) : Colour(0x9a6330, .35), .5)(c);
        });
    // Four feathers per side climb from {26, 17} to {47, 3.5} at their tips, each laid over the
    // one before. The roots at 75.5 let the two sides meet without a gap.
    for (int i = 0; i < 4; i++) {
        const Point root{75.5, 45 - i * 3.5}, tip{26. + i * 7, 17. - i * 4.5};
        figure.addPair(matter::feather, leaf(root, tip, 7.5, -5), along(root, tip, {0xd9cdf8, 0x7d6fc4, 0x43357f}));
    }
}

static void owlEyes(Figure& figure, double closed) {
    for (double x : {54., 96.})
        roundEye(figure, {.centre = {x, 51},
                          .radius = 15.5,
                          .bright = 0xffd84a,
                          .dark = 0xe06a08,
                          .lid = 0x8a7cd0,
                          .rim = 0x2a1430,
                          .pupil = .48,
                          .closed = closed});
    // The beak follows the eyes because it overlaps their inner edges.
    figure.add(matter::horn, blob("75,54 | 82.5,63.4 75,81 | 67.5,63.4"), down(54, 80, {0xffd98a, 0xe8962c, 0x7a3610}));
}

// A jewel in the shape of a moon, which the animals of this forest wear.
static void moonJewel(Figure& figure, double glow) {
    figure.add(matter::forged(metal::gold, 2.4), disc({75, 25}, 10));
    figure.add(matter::enamel, disc({75, 25}, 7.4), around({75, 28}, 8, {0x4a8cff, 0x121c70}));
    figure.mark(crescent({75, 25}, 5.4, -2.6, .36), 0xf4ffff);
    // With a glow of 0 the light is left out altogether.
    if (glow > 0) figure.shine({75, 25}, 22, {0xa8e8ff, glow});
}

void owl(Figure& figure, double phase) {
    branch(figure);
    body(figure, swing(phase, 2));
    head(figure);
    // Adding the two gives two blinks in one cycle. Keep their times apart: if they overlapped,
    // the sum could exceed what a single blink reaches.
    owlEyes(figure, moment(phase, .3, .18) + moment(phase, .62, .14));
    moonJewel(figure, pulse(phase));
    figure.outline({0x120a2a, .95});
}

// The owl swoops out of the moon, with a golden coin in its claws.
void swoopingOwl(Figure& figure) {
    // Breast and head must share this zoom to fit together. Scaled alone, the head's centre would
    // lie 38 * 1.24 = 47 above that of the breast; here it lies 72 above, which stretches the neck
    // while the two shapes still overlap.
    constexpr double zoom = 1.24;
    figure.view({0, 14}, 300);
    constexpr std::array<Hue, 3> wing{{{0xd0c4ff, 0x7c68d8, 0x2c1c68}, {0xfff0d8, 0xe0a868, 0x7c4430}, {0xc0b4f8, 0x8c7ce0, 0x3c2c84}}};
    // The tail opens from the outside in, so the middle feather comes last and lies on top.
    for (const double angle : {-.5, .5, -.26, .26, 0.})
        feather(figure, {{146, 270}, Point{146, 270} + dial(pi + angle, 62), 13, 0x3c2c84, 0x9484e0});
    // The wings start 36 to either side of x = 146 and differ in length, 112 against 150. The
    // breast drawn next covers their joints.
    raisedWing(figure, {182, 204}, 1, 112, wing, 1.5);
    raisedWing(figure, {110, 204}, -1, 150, wing, 1.5);
    zoomed(figure, {75, 88}, {146, 232}, zoom, [](Figure& it) { breast(it); });
    figure.stamp([](cairo_t* c) { starCoin(c, {146, 300}, 27, {.2, .5, .2}); });
    // The claws come after the coin and curl over it: their tips end at most 26.2 from its centre,
    // inside its radius of 27.
    for (const double side : {-1., 1.})
        for (const double toe : {8., 17., 26.})
            figure.add(matter::horn, strand({{146 + side * 18, 272}, {146 + side * (toe + 4), 282}, {146 + side * toe, 297}}, 10, 3), 0xffb848);
    // Head, eyes and jewel share one call, so the last argument, -.08, acts on them as one piece.
    zoomed(figure, {75, 50}, {146, 160}, zoom, [](Figure& it) {
        head(it);
        owlEyes(it, 0);
        moonJewel(it, 1);
    }, -.08);
}

}  // namespace art::slot_velmoriad
