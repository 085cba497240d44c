/*
 * Paints a skating queen from back to front: blown hair, cloak, skates, body, gown, arms, shoulder
 * fur and crowned head, with a glow at her throwing hand. An Actor describes her build and pose,
 * and points asked of it keep clothes and jewels on the body when that pose changes. The outer
 * edges of cloak and gown are fixed numbers instead, and the ermine repeats them by hand. Two
 * local helpers make the fur trim and the skates.
 */
#include "media/lobby/heroes/heroes.h"
#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Strides.h"

namespace art::greeter {

namespace {

// Ermine along a seam, with hairs that stick out on both sides.
void ermine(Figure& p, const Line& seam, double width, int seed) {
    // One generator serves the outline first and then the dark tips, so a longer seam or another
    // spacing changes the tips as well. A fixed seed gives each trim its own repeatable look.
    SeededRandom random(seed);
    const Line path = placesAlong(seam, 3.4);
    Line left, right;
    for (std::size_t i = 0; i < path.size(); ++i) {
        // The direction at a point is taken from its neighbours on both sides. At the two ends the
        // index is held within the path, so the end point stands in for the neighbour it lacks.
        // Odd points reach .5 of the width and even ones .4, each with up to 1 more or less: 7 and
        // 5.6 for a width of 14.
        const double across = angleOf(path[i ? i - 1 : 0], path[std::min(i + 1, path.size() - 1)]) + pi / 2, half = width * (i % 2 ? .5 : .4) + random.between(-1, 1);
        // Only the far-reaching odd points are sharp, and they become the hairs.
        left.push_back({polar(path[i], across, half), i % 2 == 1});
        right.push_back({polar(path[i], across, -half), i % 2 == 1});
    }
    // The right side is appended backwards so that the outline runs down one side and up the
    // other. In forward order it would cross itself.
    left.insert(left.end(), right.rbegin(), right.rend());
    p.add(matter::fur, blob(left), 0xf4f8ff, [&](cairo_t* c) {
        // Starts at the fifth place and takes every seventh, which puts the tips about 24 apart.
        // They hang downwards whatever way the seam runs.
        for (std::size_t i = 4; i < path.size(); i += 7) painted(leaf(path[i], path[i] + Point{random.between(-2, 2), 7}, 1.5), {0x3c4c7a, .7})(c);
    });
}

void skate(Figure& p, Point ankle, double angle) {
    constexpr Hue leather{0xffffff, 0xe8f0ff, 0x8aa0d0};
    // Measures x along the foot and y towards the ground. A foot that points left would have its y
    // upwards, so the sign is turned: for the ankle {-20, -28} at angle pi, sole(34, 21) is {-54,
    // -7}, still below the boot.
    const auto sole = [&](double x, double y) { return polar(polar(ankle, angle, x), angle + pi / 2, std::cos(angle) < 0 ? -y : y); };
    p.add(matter::cast(metal::seaSilver), wire({sole(-16, 21), sole(34, 21), sole(44, 14)}, 5));
    for (const double x : {-8., 22.}) p.add(matter::cast(metal::seaSilver), wire({sole(x, 10), sole(x, 20)}, 5));
    shoe(p, ankle, angle, 40, leather);
    // The same test on the cosine keeps the shaft of the boot above the ankle in both directions.
    p.add(matter::wax, strand({polar(ankle, angle - pi / 2, std::cos(angle) < 0 ? -26 : 26), ankle}, 24, 22), leather.body);
}

}  // namespace

// A queen who skates to the left and throws snow ahead, with flying gown and cloak.
void snowQueen(Figure& p) {
    constexpr Hue gown{0xe4fbff, 0x58b0f0, 0x1c4a9a}, cape{0x7aa8ff, 0x2444b0, 0x0e1658}, hair{0xffffff, 0xd8e4f8, 0x7a8cc0};
    const Actor who{.face = {.centre = {-30, -340}, .size = 25, .skin = 0xffdcc8, .blush = 0xff8aa0, .lips = 0xc82a5a, .iris = 0x28b0f0, .lidColour = 0x6a8ae0,
                             .eyeSize = .88, .smile = .62, .skull = Skull::slender, .nose = Nose::straight, .chin = .08, .slant = .12, .mouth = .9, .turn = -.26,
                             .nod = -.05, .wing = 1.6},
                    .hair = {hair, Haircut::bob, .3}, .tilt = -.16, .hips = {1.5, 4.5}, .shoulderDrop = .36, .spineBow = -.2, .build = 1.24};
    // Three locks trail to the right, away from her course, and the middle one is the longest.
    for (const auto& [y, far] : {std::pair{0., 76.}, {18., 90.}, {36., 74.}})
        art::hairTail(p, {who.face.centre + Point{0, y - 12}, who.face.centre + Point{32, y - 4}, who.face.centre + Point{far * .7, y + 10}, who.face.centre + Point{far, y - 2}}, 36, 5, hair);
    p.add(matter::silk, blob({who.at(-.6, .02), who.at(.8, .02), who.at(1.4, .12), {70, -266}, {108, -262}, {134, -232, corner}, {118, -208}, {130, -176, corner}, {108, -170}, {100, -136, corner},
                              {50, -150}, who.at(-.4, .9)}), across({-10, -280}, {130, -150}, cape), folds(who.at(-.2, 0), 1.3, 250, 10, alpha(cape.deep, .7), alpha(cape.light, .45)));
    // Follows the free edge of the cloak above with its own copy of the points; change both
    // together.
    ermine(p, {{132, -232}, {118, -208}, {128, -178}, {108, -168}, {98, -138}}, 14, 4);
    skate(p, {112, -66}, .9);
    skate(p, {-20, -28}, pi);
    body(p, who);
    // The lower edge of the gown. The ermine after it retraces the stretch from {130, -84} to
    // {-36, -44}, so a new hem needs new trim.
    const Line hem{{66, -152}, {104, -112}, {130, -84, corner}, {108, -54}, {84, -58}, {58, -38}, {28, -46}, {2, -34}, {-36, -44, corner}, {-30, -100}, {-24, -150}};
    p.add(matter::silk, who.covering(toTheThroat, 1.1, 1.04, hem), across(who.at(-1, .2), {70, -50}, gown),
          all({folds(who.at(0, .8), .9, 230, 11, alpha(gown.deep, .45), {0xffffff, .4}), dab({-10, -116}, 11, 40, {0xffffff, .8}, -.1)}));
    ermine(p, {{130, -82}, {108, -54}, {84, -58}, {58, -38}, {28, -46}, {2, -34}, {-36, -44}}, 14, 5);
    for (const auto& [x, y] : {std::pair{-16., -70.}, {14., -78.}, {44., -72.}, {72., -86.}, {98., -88.}, {0., -104.}, {34., -110.}, {66., -116.}}) p.mark(star({x, y}, 6, 7, 1.5), {0xffffff, .9});
    p.add(matter::cast(metal::seaSilver), strand({who.at(-1.04, .74), who.at(0, .84), who.at(1.04, .74)}, 8, 8));
    p.add(matter::gem, facet({who.at(-.2, .82), who.at(0, .76), who.at(.2, .82), who.at(0, .92)}), 0x28b0f0);
    drawArm(p, who, {.side = 1, .hand = {3.9, 1.2}, .turn = -.3, .sleeve = .94, .flare = 1.2, .cloth = gown, .cuff = white, .thumb = -1, .length = 1.12});
    // Kept in a variable because handOf needs exactly the pose that was drawn in order to find the
    // hand for the glow.
    const ArmPose wave{.side = -1, .hand = {-2.3, -2.9}, .turn = -.1, .sleeve = .94, .flare = 1.2, .cloth = gown, .cuff = white, .thumb = 1, .length = 1.02};
    drawArm(p, who, wave);
    ermine(p, {who.at(-1, .08), who.at(-.62, .16), who.at(0, .24), who.at(.62, .16), who.at(1, .08)}, 40, 6);  // fur lies on her shoulders
    bead(p, who.at(0, .17), 7, 0x28b0f0);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return LinePoint(onHead(who.face, x, y)); };
        // Tips rise to -1.1 - high, so the middle crystal reaches -2.4 and the outer ones -1.7,
        // and they lean outwards by 15%. The silver band comes afterwards and covers their feet.
        for (const auto& [x, high] : {std::pair{-.8, .6}, {.8, .6}, {-.42, .9}, {.42, .9}, {0., 1.3}})
            p.add(matter::gem, facet({at(x - .17, -.98), at(x * 1.15, -1.1 - high), at(x + .17, -.98)}), across(at(x - .2, -2), at(x + .2, -1),
                    {white, 0x8adcff, 0x2a7ae0}));
        p.add(matter::cast(metal::seaSilver), strand({at(-1.02, -.8), at(-.4, -1.02), at(.4, -1.02), at(1.02, -.8)}, 7, 7));
        p.add(matter::gem, disc(at(0, -1.06), 5.5), 0x2a7ae0);
    });
    const Hand throwing = handOf(who, wave);
    p.lamp(polar(throwing.wrist, throwing.angle, throwing.length), 30, {0xb8f0ff, .8});
}

}  // namespace art::greeter
