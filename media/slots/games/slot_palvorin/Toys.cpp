#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Garments.h"
#include "media/parts/Strides.h"
#include "media/parts/Gems.h"
#include "media/parts/GrazerHead.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

// On the tip of one shoe, with the key in her back.
static void dancer(Figure& figure, double phase, const std::array<Reach, 2>& arms) {
    constexpr Hue bodice{0xa8fff0, 0x20b8a8, 0x0a6058}, tights{0xffffff, 0xffe8f0, 0xd0a4bc}, satin{0xffb4d4, 0xf85898, 0xa01850};
    const double turn = .65 + .35 * std::cos(2 * fullTurn * phase);
    const Actor her{.face = {.centre = {74, 23.6}, .size = 7, .skin = 0xffdcc8, .blush = 0xff6080, .lips = 0xc82040, .iris = 0x20a8c8, .lidColour = 0x58b8b0,
                             .eyeSize = .9, .closed = moment(phase, .5, .2), .smile = .9, .skull = Skull::slender, .nose = Nose::straight,
                             .eyes = EyeCut::almond, .chin = .14, .brows = 1.2, .turn = glance(.3, phase), .frown = -.3, .wing = 1.4},
                    .hair = {hairHue::auburn, Cut::bun, 0}, .tilt = .08 + .04 * swing(phase), .hips = {-.1, 3.9}, .shoulders = -.12, .belly = -.25, .build = 1.1};
    const double u = her.u();
    const Point back = her.at(.8, .6);
    figure.add(matter::cast(metal::gold), together({wire({back, back + Point{16, 0}}, 4.4), oval(back + Point{9, 0}, 2.6, 6)}));
    figure.add(matter::cast(metal::gold), scaled(together({ring(back + Point{21, -5.4}, 6.4, 3.2), ring(back + Point{21, 5.4}, 6.4, 3.2)}), back, 1, turn));
    stride(figure, her, {.side = -1, .ankle = {0, 12}, .toes = pi / 2, .bow = -1, .width = 1.5}, tights, satin);
    stride(figure, her, {.side = 1, .ankle = {6.4, 8.9}, .toes = .68, .bow = 1, .width = 1.5}, tights, satin);  // stretched to its tip
    const Point waist = her.at(0, .94);
    for (int layer = 0; layer < 5; layer++) {  // net that the light comes through
        const Point at = waist + Point{0, 5.4 - layer * 2.4};
        const double wide = 47 - layer * 6;
        const Shape net = turned(scaled(star(at, 26, wide, wide * .93, fullTurn / 13 * phase + layer), at, 1, .27), at, -.06);
        figure.add(matter::silk, net, around(at, wide, {{0, white}, {.55, layer % 2 ? 0xe8fffa : 0xc0fff0}, {1, layer % 2 ? 0xffc8e0 : 0x68e8d4}}),
                   drawn(together({ring(at, wide * .8, wide * .78)}), {0xffffff, .5}, 1));
    }
    body(figure, her);
    const Line neckline{{-.98, .03}, {-.66, -.02}, {-.5, .06, corner}, {0, .2}, {.5, .06, corner}, {.66, -.02}, {.98, .03}, {1.08, .14}};
    clothe(figure, her.torso(), matter::silk, her.covering(neckline, 1.04), bodice.body,
               all({drawn(curve({her.at(-.5, .06), her.at(0, .2), her.at(.5, .06)}), white, u * .26),
                    drawn(together({curve({her.at(-.2, .4), her.at(.2, .54)}), curve({her.at(.2, .4), her.at(-.2, .54)}), curve({her.at(-.18, .62), her.at(.18, .76)}),
                                    curve({her.at(.18, .62), her.at(-.18, .76)})}), 0xffe0f0, u * .12)}));
    head(figure, her, [&](cairo_t* c) {
        Figure crown(c);
        const Point brow = onHead(her.face, 0, -1.04);
        crown.add(matter::forged(metal::gold, .6), moved(scaled(facet("-8,3 -9,-5 -4,-1 0,-8 4,-1 9,-5 8,3 0,1"), {0, 0}, u / 11, u / 11), brow));
        crown.canvas.put(c);
    });
    for (const Reach& arm : arms) sleevedArm(figure, her, arm, {.3, bodice, white, 1.5});
}

void ballerina(Figure& figure, double phase) {
    const double sway = swing(phase);
    dancer(figure, phase, {{{.side = -1, .hand = {-1.5, -3.3 + .1 * sway}, .turn = .5}, {.side = 1, .hand = {4.5, .5 - .2 * sway}, .turn = .2}}});
}

void windUpBallerina(Figure& figure, double phase) {
    figure.view({50, 9}, 48);  // head and shoulders
    dancer(figure, phase, {{{.side = -1, .hand = {-.6, 3}}, {.side = 1, .hand = {.6, 3}}}});
    figure.add(matter::silk, wire("69.6,35.6 74.3,37.2 79,35.6", 2.6), 0xf85898);
    figure.view();
    cabochon(figure, {76, 90}, 5, 6, 0x20b8a8, metal::gold);
    fade(figure.canvas, painted(plate(20, -4, 99, 122), white));
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 120});
    figure.outline({0x280c28, .95});
    figure.halo({75, 60}, 68, {{0, {0xff78c0, .9}}, {.6, {0xff4898, .5}}, {1, {0xff4898, 0}}});
}

void bonbon(Figure& figure, double phase) {
    const Joint joint({75, 67, 0}, {.turn = .16 * swing(phase), .tilt = -.5});
    Sculpture sweet;
    sweet.mass({.gloss = 1.1, .focus = 60, .fuzz = .3, .flesh = .4}, 0).on(joint).ball({}, {39, 31, 30}, 0xfffaf0).pattern([](Vec at, Colour before) {
        const double stripe = (at.x + std::sin(at.y / 31 * 1.2) * 12) / 17, near = std::abs(stripe - std::round(stripe));
        return near < .25 ? int(std::floor(stripe + 20.5)) % 2 ? 0xf0a818 : 0xd01850 : before;
    });
    Mass& paper = sweet.mass(finish::silk, 2).on(joint);
    for (const double side : {-1., 1.})
        for (int i = -3; i <= 3; i++) paper.limb({side * 34, i * 1.6, i % 2 ? 3. : -2.}, 3, {side * (66 - std::abs(i) * 2), i * 7.4, i % 2 ? 7. : -5.}, 5, i % 2 ? 0xffc8dc : 0xf04880);
    for (const double side : {-1., 1.}) sweet.mass(finish::metal).on(joint.at({side * 38, 0, 0}, {.turn = pi / 2})).ring({}, 8, 3, 0xffc848);
    sweet.put(figure);
    figure.outline({0x380c20, .95});
}

// Of porcelain, gilt, with a saddle in red lacquer.
void rockingHorse(Figure& figure, double phase) {
    constexpr Colour glaze = 0xfffaf4, gilt = 0xffc040, cobalt = 0x2048c0;
    const Joint rocked({74, 113, 0}, {.turn = .14, .tilt = .05 * swing(phase, 2)});
    Sculpture horse;
    Mass& body = horse.mass(finish::lacquer, 8).on(rocked);
    body.ball({8, -44, 0}, {34, 19, 18}, glaze).limb({-16, -50, 2}, 15, {-30, -72, 4}, 10, glaze);
    for (const double side : {-1., 1.}) {
        body.chain({{{-16, -40, side * 10}, 10}, {{-28, -24, side * 11}, 6.4}, {{-34 + side * 4, 0, side * 12}, 4.4}}, glaze);
        body.chain({{{32, -42, side * 10}, 11}, {{42, -24, side * 11}, 6.4}, {{38 + side * 4, 0, side * 12}, 4.4}}, glaze);
        horse.mass(finish::lacquer, 0).on(rocked).chain({{{-62, -14, side * 12}, 4}, {{-38, 3, side * 12}, 4.6}, {{2, 10, side * 12}, 4.8}, {{42, 3, side * 12}, 4.6}, {{62, -14, side * 12}, 4}}, cobalt);
        for (const double x : {-63., 63.}) horse.mass(finish::metal).on(rocked).ball({x, -16, side * 12}, 5.4, gilt);
    }
    for (const Vec at : {Vec{34, -50, 16}, {24, -34, 18}, {40, -38, 12}, {-18, -46, 16}, {-24, -60, 14}}) body.dye(at, {4.4, 4.4, 8}, 0x6c8ce0, .3);
    grazerHead(horse, {.joint = rocked.at({-36, -81, 8}, {.turn = -.7, .nod = .06}), .size = 14, .coat = glaze, .muzzle = 0xffd8d0, .length = 1.1, .ear = .8, .prick = 1, .iris = 0x2048a8, .eye = 1.1, .laugh = .2, .fur = finish::lacquer});
    Mass& mane = horse.mass(finish::hair, 2).on(rocked);
    for (int i = 0; i < 6; i++) mane.chain({{{-28. + i * 3, -91. + i * 8, -2}, 4}, {{-15. + i * 4, -87. + i * 8, 4}, 4.6}, {{-9. + i * 3, -76. + i * 8, 9}, 1.2}}, i % 2 ? gilt : Colour(0xf09818));
    for (const double low : {0., 5., 10.}) mane.chain({{{38, -52, 0}, 4}, {{56 - low * .4, -54 + low, 4}, 6}, {{62 - low, -28 + low, 4}, 1.4}}, low == 5 ? gilt : Colour(0xf09818));
    horse.mass(finish::leather, 4).on(rocked).ball({8, -50, 0}, {16, 17, 19.4}, 0xb80c30).ball({-6, -63, 0}, {4, 5, 8}, 0xb80c30).ball({22, -64, 0}, {4, 6, 12}, 0xb80c30);
    Mass& trim = horse.mass(finish::metal, 0).on(rocked);
    trim.chain({{{-7, -54, 17}, 1.6}, {{-2, -39, 20}, 1.6}, {{8, -34, 20}, 1.6}, {{18, -39, 20}, 1.6}, {{23, -54, 17}, 1.6}}, gilt).ring({8, -24, 20}, 5, 1.5, gilt);
    horse.put(figure);
    figure.outline({0x181838, .95});
}

// Lacquer boxes that fit into each other, with inlays of gold.
void block(Figure& figure, Point middle, double side, Colour colour, double turn) {
    const double half = side / 2;
    Sculpture box;
    const Joint joint({middle.x, middle.y, 0}, {.turn = turn < 0 ? .42 : -.42, .nod = -.2, .tilt = turn});
    box.mass(finish::lacquer, 0).on(joint).plate(plate(-half * .9, -half * .9, side * .9, side * .9, side * .08), 0, side * .9, side * .06, colour)
        .pattern([half, colour](Vec at, Colour before) {  // a line along every edge
            const double inner = half * .74, x = std::abs(at.x), y = std::abs(at.y), z = std::abs(at.z);
            const double second = std::max(std::min(x, y), std::min(std::max(x, y), z));
            return std::abs(second - inner) < half * .05 ? Colour(0xffd070) : before;
        });
    Mass& inlay = box.mass(finish::metal, 0).on(joint);
    inlay.plate(int(middle.x) % 2 ? heart({0, 0}, side * .2) : star({0, 0}, 5, side * .25, side * .12), half * .9, side * .06, side * .02, 0xffc848);
    box.put(figure);
}

}  // namespace art::slot_palvorin
