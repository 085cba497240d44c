/*
 * Paints a woman who stretches on one foot to pick an orange while a full basket swings from her
 * other hand. One Actor holds her build and pose: who.at and who.covering lay the clothes over
 * her, and handOf tells where a Reach puts the hand, so that basket and orange follow the arms.
 * Order makes the depth. Hair, legs, skirt and body come first, then the basket with its arm, then
 * the head and hat, and at last the picked orange with the arm that passes before the brim.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/parts/Actor.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"

namespace art::greeter {

// The pores lie on a spiral with steps of 2.4 radians, and the square root spreads them evenly
// instead of crowding the middle. The last one sits at .9 * sqrt(39 / 40), about .89 of the size,
// so none touches the rim. The divisor must stay a double, as i / 40 in integers would be 0
// throughout.
static void orange(Figure& p, Point at, double size) {
    p.add(matter::wax, disc(at, size), around(at - Point{size, size} * .3, size * 1.45, {0xffd05a, 0xff8a1a, 0xc84808}), [&](cairo_t* c) {
        for (int i = 0; i < 40; ++i) painted(disc(at + dial(i * 2.4, size * .9 * std::sqrt(i / 40.)), .7), {0xb84a08, .4})(c);
    });
}

// It swings from her hand, and somebody has got a lift in it.
static void basket(Figure& p, Point grip) {
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, -.14), grip); };
    // This does for a single point what laid does for a shape: it tilts around the grip by the
    // same -.14, so the two angles must agree or the fruit would leave the basket. For example,
    // at(0, 84) comes out about 12 to the right of the grip and 83 below it.
    const auto at = [&](double x, double y) { return polar(polar(grip, -.14, x), -.14 + pi / 2, y); };
    p.add(matter::wood, laid(strand("-47,64 -38,22 0,2 38,22 47,64", 8, 8)), 0xd89a4c);
    p.stamp(starring(hedgehog, at(3, 84), .62, 0x2a1408));
    for (const auto& [x, y] : {std::pair{-36., 60.}, {38., 60.}, {-20., 70.}, {24., 70.}}) orange(p, at(x, y), 15);
    greenLeaf(p, at(-34, 46), at(-54, 30), 7);
    p.add(matter::wood, laid(blob("-54,64 | 0,74 54,64 | 46,104 32,122 | 0,127 -32,122 | -46,104 |")), down(grip.y + 64, grip.y + 126, {0xf0bc6a, 0xb8742c, 0x6a3814}),
          [&](cairo_t* c) {
        for (int row = 0; row < 8; ++row)
            for (double x = -60 + row % 2 * 8; x < 60; x += 16) painted(laid(plate(x, 67. + row * 9, 10, 6, 2)), {0xffe0a0, .6})(c);
    });
    p.add(matter::wood, laid(strand("-55,64 0,75 55,64", 9, 9)), 0xe0a050);
}

// On the toes of one foot she gets the highest of them.
void orangePicker(Figure& p) {
    constexpr Hue blouse{0xffffff, 0xf4ecdc, 0xb89c8c}, skirt{0x6ac8ff, 0x1f6ad0, 0x103074}, boot{0xd8884c, 0x8a3c18, 0x401408}, apron{0xff8a6a, 0xd8342c, 0x7a1420};
    Actor who{.face = {.centre = {-22, -318}, .size = 24, .skin = 0xffcea4, .blush = 0xff9a80, .iris = 0x2a9a4a, .eyeSize = .84, .smile = .95,
                       .skull = Skull::slender, .nose = Nose::straight, .chin = .14, .mood = Mood::laughing, .turn = .2, .nod = -.14},
              .hair = {hairHue::auburn, Cut::waves, -.3}, .tilt = -.2, .hips = {1.1, 5}, .shoulders = .7, .belly = -.5, .build = 1.16};
    const Point crown = who.face.centre;
    for (const double off : {-13., 13., 0.})  // her hair flies after her
        tail(p, {crown + Point{8, -6 + off * .4}, crown + Point{42, 4 + off}, crown + Point{64, 30 + off}, crown + Point{98, 26 + off * 1.6}}, 34, 3, hairHue::auburn);
    const Point hip = who.at(0, 1);
    // The shaft of the boot is painted after stocking and shoe and covers the seam between them.
    // The raised leg is drawn first, so the standing one passes before it.
    const auto boots = [&](Point knee, Point ankle, double way) {
        p.add(matter::cloth, leg(hip, knee, ankle, 44), 0xfff0dc);
        shoe(p, ankle + Point{0, 3}, way, 40, boot);
        p.add(matter::wax, strand({between(knee, ankle, .42), between(knee, ankle, .7), ankle}, 31, 22), across(ankle - Point{20, 20}, ankle + Point{20, 0}, boot));
    };
    boots({-6, -92}, {-70, -56}, 1.9);
    boots({16, -96}, {14, -26}, 1);
    // The skirt's edge below runs 4 lower than the inner points of this line and hides the top of
    // the ruffle, and the golden trim runs 11 above that edge. A change to one of the three lines
    // needs the same in the others.
    const Line hem{{-66, -92}, {-34, -70}, {2, -80}, {34, -62}, {68, -80}, {112, -106}};
    ruffle(p, hem, 16, 0xffffff);
    p.add(matter::cloth, blob({{who.at(-1, .86), corner}, who.at(-1.24, 1.06), {-44, -130}, {-68, -88, corner}, {-34, -66}, {2, -76}, {34, -58}, {68, -76}, {116, -104, corner},
                               {76, -142}, who.at(1.3, 1.08), {who.at(1, .86), corner}}), across({-60, -120}, {100, -80}, skirt),
          all({folds(who.at(0, .5), .9, 200, 13, alpha(skirt.deep, .7), alpha(skirt.light, .5)),
               drawn(curve("-72,-98 -34,-77 2,-87 34,-69 68,-87 114,-114"), 0xffd060, 4)}));
    body(p, who);
    p.add(matter::cloth, who.covering(toTheThroat, 1.04, 1.05), along(who.at(-1, 0), who.at(1, .8), {{0, white}, {.5, blouse.body}, {1, blouse.deep}}),
          folds(who.at(0, -.3), 1, 160, 9, alpha(blouse.deep, .5), {0xffffff, .6}));
    p.add(matter::cloth, who.covering({{-1, .5, corner}, {-.5, .62}, {0, .56}, {.5, .62}, {1, .5, corner}}, 1.04, 1.07), across(who.at(-1, .7), who.at(1, .7), apron),
          [&](cairo_t* c) {
        for (const double y : {.64, .74, .84, .94}) drawn(curve({who.at(-.16, y), who.at(.16, y + .05)}), 0xffe0a0, 2)(c), drawn(curve({who.at(.16, y), who.at(-.16, y + .05)}),
              0xffe0a0, 2)(c);
    });
    const Reach carries{.side = 1, .hand = {3.5, 4.5}, .grasp = Grasp::closed, .sleeve = .5, .flare = 1.3, .cloth = blouse, .cuff = 0xffffff};
    const Hand held = handOf(who, carries);
    basket(p, polar(held.wrist, held.angle, held.length * .5));
    reach(p, who, carries);
    head(p, who, [&](cairo_t*) {
        const Point at = who.face.centre;
        // Hat shapes are drawn around the face's centre at 1 / .8 of their final size. The
        // gradients and the blossom do not pass through laid and are given at final size.
        const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, .8, .8), at); };
        p.add(matter::cloth, laid(blob("-74,-18 | -40,-34 0,-40 40,-34 74,-18 | 60,-8 30,-22 0,-26 -30,-22 -60,-8 |")),
              down(at.y - 40, at.y, {0xfff0b0, 0xe8b450, 0xa8682c}));
        p.add(matter::cloth, laid(blob("-33,-28 | -30,-62 0,-72 30,-62 | 33,-28 | 0,-36")), along(at + Point{-30, -70}, at + Point{30, -20},
                {0xfff8d0, 0xf0c060, 0xb07830}));
        p.add(matter::silk, laid(strand("-34,-30 0,-38 34,-30", 9, 9)), 0xe83a3a);
        blossom(p, at + Point{21, -30}, 10, 0xffffff);
    });
    // Before her hat's brim.
    const Reach picks{.side = -1, .hand = {-2.3, -4}, .sleeve = .4, .flare = 1.3, .cloth = blouse, .cuff = 0xffffff, .bones = 1.1};
    const Hand hand = handOf(who, picks);
    // At .84 of the hand's length the fruit sits by the fingers, while the basket's handle lay at
    // .5, in the palm. The arm is painted after it.
    const Point picked = polar(hand.wrist, hand.angle, hand.length * .84);  // her fingers close around it
    orange(p, picked, 21);
    greenLeaf(p, picked - Point{-2, 19}, picked + Point{22, -32}, 7);
    reach(p, who, picks);
}

}  // namespace art::greeter
