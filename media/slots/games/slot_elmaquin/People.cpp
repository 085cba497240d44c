#include "media/paint/Clay.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Fittings.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

#include <tuple>

namespace art::slot_elmaquin {

void lampMaker(Figure& figure, double phase) {
    const Cheerer her{.face = {.centre = {70, 58}, .size = 22, .skin = 0xe8a878, .iris = 0xc07818, .lidColour = 0xe08020, .eyeSize = .9,
                               .closed = moment(phase, .5, .2),
                               .smile = 1, .skull = Skull::round, .nose = Nose::straight, .chin = .06, .turn = glance(.28, phase), .frown = -.4, .wry = .5},
                      .cloth = {0x78f0e8, 0x18b8b8, 0x086878}, .sleeve = .74, .cuff = 0xffa818};
    const double bounce = 2 * swing(phase, 2);
    for (const Point at : Line("70,22 55,22 86,22 42,31 98,31 33,45 107,45 31,61 109,61 36,76 104,76")) {
        const Point curl = at + Point{0, bounce * (at.y - 20) / 50};
        figure.add(matter::fur, disc(curl, 12.5), around(curl - Point{4, 5}, 20, {0xc07048, 0x6c3020, 0x28100c}),
                   drawn(together({arc(curl, 8.4, 2.6, 6), arc(curl, 4.4, 2, 6.4)}), {0xf0a070, .6}, 1.3));
    }
    const Point elbow{2.9, 2.2}, wrist{2.4, .5 - .4 * pulse(phase, 3)}, grip = gripOf(her, elbow, wrist);
    const auto held = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .16), grip); };
    figure.add(matter::wood, held(wire("0,16 0,-26", 5.4)), 0xc88038);
    figure.add(matter::cast(metal::silver), held(blob("-15,-38 | 10,-37 20,-29 | 10,-24 -15,-24 |")));
    raisedArm(figure, her, 1, elbow, wrist, Palm::clenched);
    trunk(figure, her, 134, drawn(curve("54,92 70,106 86,92"), 0xffa818, 6));
    {
        const LargeHead head(figure, her.face, 1.06, .15);
        face(figure, her.face);
        hairBefore(figure, her.face, {{0xc88058, 0x6c3020, 0x28100c}, Cut::bun, .2});
        figure.add(matter::hide, strand("42,42 70,34 98,42", 7.4, 7.4), 0x9c5824);
        for (const double x : {57.5, 83.5}) {
            figure.add(matter::cast(metal::gold), disc({x, 33}, 12.5));
            figure.add(matter::glass, disc({x, 33}, 9), along({x - 8, 25}, {x + 8, 41}, {0xd8ffff, 0x38c8f0, 0x1860b8}));
            figure.mark(together({leaf({x - 5, 34}, {x + 2, 26}, 1.8), disc({x + 4, 37}, 1.4)}), {0xffffff, .9});
        }
    }
    fade(figure.canvas, painted(plate(-10, -10, 170, 126), white));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x240c08, .95});
}

void princessFace(Figure& figure, const Face& look) {
    const double u = look.size;
    const auto at = [&](double x, double y) { return Node(look.centre + Point{x, y} * u); };
    face(figure, look);
    hairBefore(figure, look, princessHair);
    for (const double side : {-1., 1.}) figure.add(matter::cast(metal::gold), crescent(at(side * 1.1, .94), .267 * u, pi / 2, .5));
    beadString(figure, {at(-1.07, -.67), at(-.6, -1.06), at(0, -1.2), at(.6, -1.06), at(1.07, -.67)}, .108 * u, {0xffd050});
    figure.add(matter::chased(metal::gold, .14 * u), star(at(0, -1.72), 8, .58 * u, .32 * u));
    cabochon(figure, at(0, -.92), .157 * u, .216 * u, 0x18c8d8, metal::gold);
}

void princess(Figure& figure, double phase) {
    const Cheerer her{.face = {.centre = {64, 60}, .size = 21, .skin = 0xf4bc90, .iris = 0x7c48e0, .lidColour = 0x3058e0, .eyeSize = .9,
                               .closed = moment(phase, .5, .25),
                               .smile = .9, .turn = glance(.34, phase), .nod = -.06, .gaze = {.3 * (1 - pulse(phase)), -.3 * (1 - pulse(phase))},
                                   .wing = 1.5},
                      .cloth = {0x90fff0, 0x18b0c0, 0x086078}, .sleeve = .72, .cuff = 0xffd050, .weave = matter::silk};
    figure.add(matter::silk, blob("64,16 94,28 106,74 116,134 | 8,134 | 22,74 34,28"), down(14, 128, {0xff90d8, 0xd030a0, 0x701878}), [](cairo_t* c) {
        for (const Point at : Line("28,74 20,102 34,42 98,66 104,108")) painted(star(at, 4, 5, 1.6), 0xffe890)(c);
    });
    {
        const LargeHead head(figure, her.face, 1.06, .15);
        hairBehind(figure, her.face, princessHair);
    }
    const Point elbow{3, 2.6}, wrist{2.6, 1}, grip = gripOf(her, elbow, wrist), tip = grip + dial(.16 + .1 * swing(phase, 2), 44);
    figure.add(matter::cast(metal::gold), strand({grip + Point{-2, 14}, tip}, 5, 3));
    figure.add(matter::chased(metal::gold, 4), star(tip, 5, 15 + 2 * pulse(phase, 3), 6.6, .2));
    cabochon(figure, tip, 3.6, 3.6, 0x28e0f0, metal::gold);
    raisedArm(figure, her, 1, elbow, wrist, Palm::clenched);
    trunk(figure, her, 138, drawn(curve("50,94 64,110 78,94"), 0xffd050, 6));
    {
        const LargeHead head(figure, her.face, 1.06, .15);
        princessFace(figure, her.face);
    }
    endBelow(figure);
    figure.outline({0x1c0830, .95});
    for (const auto& [at, size] : {std::pair{Point{-17, 6}, 4.}, {{12, 17}, 5.}, {{-12, 20}, 3.}}) figure.mark(star(tip + at, 4,
                                                                                                              size * (.6 + pulse(phase, 2)), size * .24),
                                                                                                              0xfff8c0);
}

// He rises out of his own smoke, arms folded, and waits for the wish.
void genie(Figure& figure, double phase) {
    constexpr Colour skin = 0xa070f8;
    const Face him{.centre = {75, 47}, .size = 20, .skin = skin, .blush = 0xe058e0, .lips = 0x6828b0, .iris = 0xffc828, .lashes = 0x281050, .eyeSize = .9,
                   .closed = moment(phase, .5, .2), .smile = 1.1, .man = true, .skull = Skull::slender, .nose = Nose::hooked, .jaw = 1.04, .mood = Mood::sly,
                       .turn = glance(.3, phase), .frown = .6, .wry = 1};
    const double curl = 3 * swing(phase, 2), breath = pulse(phase, 2);
    const Hue flesh{0xc8a0ff, skin, 0x5020b0};
    const Matter vapour{.depth = .5, .ambient = .84, .diffuse = .46, .gloss = .06, .rim = .6, .soft = 1.8};
    const auto puff = [&](Point at, double size) {
        figure.add(vapour, disc(at, size), around(at - Point{4, 5}, size * 1.5, {0xf8c8ff, 0xc068f0, 0x6828b8}),
                   drawn(curve({at + dial(-2, size * .7), at + dial(-.6, size * .74), at + dial(.9, size * .6), at + dial(2.4, size * .4),
                                at + dial(4, size * .2)}), {0x6020a0, .5}, size * .13));
    };
    for (const auto& [at, size] : {std::pair{Point{14, 112}, 15.}, {{30, 96}, 12.}, {{136, 108}, 16.}, {{122, 92}, 11.}}) puff(at + Point{curl, 0}, size);
    Clay(figure).mass(blob({{75, 72}, {104 + breath, 74}, {116 + breath, 88}, {106, 108}, {92, 124}, {80, 138}, {66, 138}, {56, 124}, {44, 108}, {34 - breath,
                                                                                                              88}, {46 - breath, 74}}), .6)
        .crease(drawn(curve("75,84 75,112"), white, 2), 2, 1.4).finish(matter::skin, filled(along({40, 70}, {110, 130}, {{0, flesh.light}, {.5, flesh.body},
                                                                                                              {1, flesh.deep}})));
    neck(figure, him, 78, 17);
    const auto folded = [&](double side, double height) {
        const auto at = [&](double x, double y) { return Point{75 + side * x, y}; };
        const Point shoulder = at(35, 83), elbow = at(44, 109), wrist = at(-9, height);
        Clay(figure).mass(together({disc(shoulder, 13), strand({shoulder, elbow}, 25, 19), disc(elbow, 9.5), strand({elbow, between(elbow, wrist, .4), wrist},
                                                                                                              20, 12)}), .8)
            .finish(matter::skin, filled(along(shoulder - Point{14, 10}, shoulder + Point{16, 34}, {{0, flesh.light}, {.5, flesh.body},
                                                                                                    {1, mix(flesh.body, flesh.deep, .7)}})));
        const double way = angleOf(elbow, wrist);
        figure.add(matter::skin, openHand({wrist, way, 25, mix(skin, white, .12), side, .1}));
        const Point cuff = polar(wrist, way, -3);
        figure.add(matter::cast(metal::gold), wire({polar(cuff, way + pi / 2, 7), polar(cuff, way - pi / 2, 7)}, 9));
    };
    folded(-1, 108);
    folded(1, 99);
    {
        const LargeHead head(figure, him, 1.06, .15);
        for (const double side : {-1., 1.}) {
            figure.add(matter::skin, blob({{75 + side * 18, 43}, {75 + side * 38, 30, corner}, {75 + side * 32, 49}, {75 + side * 20, 58}}),
                       skin, painted(leaf({75 + side * 20, 50}, {75 + side * 34, 35}, 3), {0x5020a0, .6}));
            figure.add(matter::cast(metal::gold), ring({75 + side * 24, 61}, 5, 3));
        }
        face(figure, him);
        figure.add(matter::fur, strand({onHead(him, .02, 1.06), onHead(him, .04, 1.42), onHead(him, .34, 1.6), onHead(him, .42, 1.34)}, 9, 1.6), 0x1c1038);
        for (const double side : {-1., 1.})
            figure.add(matter::fur, strand({onHead(him, side * .03, .5), onHead(him, side * .44, .5), onHead(him, side * .78, .24)}, 3.4, 1), 0x1c1038);
        for (const double turn : {.26, -.26})
            figure.add(matter::silk, oval({76, 24}, 27, 12.5, turn), down(10, 40, {0xffe070, 0xf08c10}), drawn(oval({76, 19}, 27, 10, turn), {0xa04808, .6},
                                                                                                               1.2));
        feather(figure, {{77, 24}, {91 + curl / 2, 2}, 5.4, 0x18a8c8, 0xb8ffff, 3});
        cabochon(figure, {77, 26}, 5.4, 6, 0xf02040, metal::gold);
    }
    for (const auto& [at, size] : {std::pair{Point{36, 126}, 16.}, {{114, 126}, 17.}, {{62, 130}, 15.}, {{90, 131}, 16.}}) puff(at - Point{curl, 0}, size);
    endBelow(figure, 133);
    figure.outline({0x20084c, .95});
}

void monkey(Figure& figure, double phase) {
    const Paint fur = down(20, 128, {0xc07838, 0x7c4018}), bare = Paint(0xffd8a8);
    const double jingle = .25 * swing(phase, 3);
    figure.add(matter::fur, strand("50,118 22,116 12,96 20,82 30,88 24,96", 9, 4), fur);
    figure.add(matter::fur, blob("64,74 86,86 92,118 80,128 48,128 36,118 42,86"), fur, painted(oval({64, 108}, 13, 20), bare));
    for (const double side : {-1., 1.}) {
        figure.add(matter::silk, scaled(blob("46,80 | 58,82 | 55,100 48,114 | 37,110 | 39,92"), {64, 0}, side, 1), 0x8830d8);
        figure.add(matter::fur, disc({64 + side * 32, 52}, 12), fur, painted(disc({64 + side * 33, 52}, 7), 0xf8b090));
    }
    figure.add(matter::fur, strand("84,88 102,96 116,82", 12, 9), fur);
    const auto held = [&](const Shape& shape) { return turned(shape, {117, 80}, .12 + jingle); };
    figure.add(matter::cast(metal::gold),
               held(together({wire("117,46 117,116", 6), plate(117, 100, 15, 5.4, 1), plate(117, 110, 15, 5.4, 1), ring({117, 27}, 9, 4.4),
                                                        ring({108, 39}, 9, 4.4), ring({126, 39}, 9, 4.4)})));
    figure.add(matter::skin, oval({116, 80}, 8, 7), bare);
    figure.add(matter::fur, oval({64, 52}, 30, 29), fur);
    figure.add(matter::skin, together({oval({53, 48}, 13, 14), oval({75, 48}, 13, 14), oval({64, 65}, 21, 14)}), bare);
    for (const double x : {54., 74.})
        eyeIn(figure, {.centre = {x + 1.4, 48}, .radius = 4.8, .bright = 0xb06820, .dark = 0x301408, .lid = 0xf0c090,
                       .closed = moment(phase, .5, .25)}, oval({x, 48}, 6.4, 7.4));
    figure.mark(together({disc({61.5, 59}, 1.3), disc({66.5, 59}, 1.3)}), 0x5c2810);
    figure.mark(painted(blob("51,64 | 64,67 77,64 | 71,73 64,75 57,73"), 0x6a1018, painted(plate(52, 63, 24, 6), white)));
    figure.add(matter::cloth, blob("46,29 | 48,9 | 70,5 | 77,25 | 62,29"), down(5, 30, {0xff4840, 0xb00c20}));
    figure.add(matter::silk, strand({{59, 7}, {45, 9}, {39 + jingle * 12, 25}}, 1.6, 5), 0xffd048);
    figure.outline({0x280e04, .95});
}

}  // namespace art::slot_elmaquin
