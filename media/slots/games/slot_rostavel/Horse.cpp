// The best horse of the carousel, lacquered white and gold.
#include "media/parts/LongFace.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_rostavel/Symbols.h"

namespace art::slot_rostavel {

static constexpr Colour milk = 0xfcf4ff, pink = 0xff3c98, gold = 0xffc028, teal = 0x10b0d0, violet = 0x8c30e8;
static constexpr Finish lacquered{.gloss = .8, .focus = 40, .fuzz = .2, .flesh = .2};

static void horsesHead(Sculpture& horse, const Joint& joint, double size, double closed, double laugh) {
    const auto at = [size](double x, double y, double z) { return Vec{x, y, z} * size; };
    const LongFace head{.joint = joint, .size = size, .coat = milk, .muzzle = 0xffb8d0, .iris = 0x7040e0, .within = 0xff88b8, .face = 1.05,
                          .broad = .84, .ear = .62, .fall = .3, .eye = 1.14, .closed = closed, .laugh = laugh, .fur = lacquered};
    longFace(horse, head);
    halter(horse, head, gold);
    for (const double lean : {-.4, .4, 0.}) horse.mass(finish::hair, .06 * size).on(joint)
        .chain({{at(lean * .5, -.92, -.1), .2 * size}, {at(lean, -.86, .56), .18 * size}, {at(lean * 1.5 + .1, -.4, .84), .03 * size}}, pink);
    horse.mass({.gloss = 1.2, .focus = 90, .glow = .2}).on(joint).ball(at(0, -.3, .86), at(.12, .15, .08), teal);
    for (const double lean : {-.5, 0., .5}) horse.mass(finish::feather).on(joint)
        .ball(at(lean * 1, -1.34 + std::abs(lean) * .2, -.1), at(.17, .6, .1), lean == 0 ? gold : teal, lean);
}

// Twisted like a sweet.
static void pole(Sculpture& horse, double x, double foot, double radius) {
    horse.mass(finish::metal).limb({x, -20, -2}, radius, {x, foot, -2}, radius, gold)
        .pattern([=](Vec at, Colour before) { return std::sin((at.y + at.x * 1.2) / radius) > .72 ? Colour(0xb05010) : before; });
}

void leapingHorse(Figure& figure, double phase) {
    const double rise = -4 * pulse(phase, 2), stride = 3 * swing(phase, 2);
    Sculpture horse;
    const Joint up({0, rise, 0});
    const auto leg = [&](const std::vector<Mass::Bead>& bones) {
        horse.mass(lacquered, 4).on(up).chain(bones, milk);
        const Vec way = unit(bones.back().at - bones[bones.size() - 2].at);
        horse.mass(finish::metal).on(up).limb(bones.back().at, bones.back().radius * 1.1, bones.back().at + way * 6, bones.back().radius * 1.4, gold);
    };
    pole(horse, 90, 116, 3.2);
    leg({{{64, 78, -14}, 9}, {{44, 90, -16}, 6.4}, {{40, 104 + stride, -16}, 4}});
    leg({{{112, 74, -12}, 11}, {{122, 90, -14}, 6.4}, {{138, 94 - stride, -14}, 4}});
    for (int i = 0; i < 4; i++)
        horse.mass(finish::hair, 4).on(up).limb({118, 58, 0}, 6, {132, 50. + i * 4, 2}, 7, i % 2 ? Colour(0xff90c8) : pink)
            .limb({132, 50. + i * 4, 2}, 7, {144. - i * 4 + stride, 82. + i * 5, 4}, 1.4, i % 2 ? Colour(0xff90c8) : pink);
    Mass& body = horse.mass(lacquered, 12).on(up);
    body.ball({88, 66, 0}, {32, 21, 20}, milk).ball({110, 64, 0}, {17, 19, 18}, milk).ball({66, 66, 2}, {18, 20, 19}, milk)
        .chain({{{62, 58, 4}, 15}, {{52, 44, 8}, 13}, {{46, 34, 10}, 12}}, milk);
    leg({{{62, 78, 12}, 10}, {{36, 84, 16}, 7}, {{28, 100 - stride, 18}, 4.4}});
    leg({{{110, 74, 12}, 13}, {{124, 90, 14}, 7.4}, {{126, 108 + stride, 14}, 4.6}});
    for (int i = 0; i < 6; i++) {  // his mane blows back
        const double t = i / 5.;
        horse.mass(finish::hair).on(up).ball({66 + t * 14 + stride * .5, 23 + t * 27, 8}, {16, 6.6, 6}, i % 2 ? Colour(0xff90c8) : pink, .24);
    }
    Mass& cloth = horse.mass(finish::silk, 4).on(up);
    cloth.ball({88, 66, 0}, {18, 22.6, 22}, teal).dye({88, 82, 14}, {30, 2.4, 30}, gold, .1);
    horse.mass(finish::lacquer, 4).on(up).ball({88, 47, 0}, {15, 6, 15}, violet).ball({103, 43, 0}, {5, 8, 11}, violet);
    horse.mass(finish::metal).on(up).chain({{{54, 78, 18}, 2.6}, {{52, 66, 23}, 2.6}, {{62, 52, 20}, 2.6}}, gold);
    horsesHead(horse, up.at({40, 32, 18}, {.turn = -.5 + .2 * pulse(phase), .nod = .1, .tilt = .12}), 20, moment(phase, .5, .22), .5);
    horse.put(figure);
}

void carouselHorse(Figure& figure, double phase) {
    leapingHorse(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::chrome, {75, 118});
    figure.outline({0x24083c, .95});
}

// It has leapt off its turntable, pole and all.
void neighingHorse(Figure& figure) {
    Sculpture horse;
    pole(horse, 34, 350, 7);
    Mass& body = horse.mass(lacquered, 22);
    body.ball({72, 320, -10}, {74, 80, 56}, milk).chain({{{84, 276, 10}, 52}, {{70, 210, 12}, 38}, {{78, 152, 8}, 30}, {{88, 118, 6}, 28}}, milk);
    for (int i = 0; i < 8; i++) {
        const double t = i / 7.;
        horse.mass(finish::hair).chain({{{60 - t * 24, 92 + t * 130, 10}, 17}, {{32 - t * 16, 96 + t * 132, 16}, 16},
                                        {{8 - t * 4, 122 + t * 134, 16}, 3}}, i % 2 ? Colour(0xff90c8) : pink);
    }
    foreleg(horse, {128, 276, 30}, {170, 262, 44}, {160, 306, 52}, 34, milk, gold);
    horse.mass(finish::metal, 2).chain({{{36, 238, 30}, 7}, {{76, 262, 62}, 8}, {{124, 244, 40}, 7}}, gold);
    for (const auto& [x, y, z] : {std::tuple{52., 252., 52.}, {76., 264., 66.}, {102., 258., 60.}}) horse.mass({.gloss = 1.2, .focus = 90,
            .glow = .2}).ball({x, y, z}, 8, x == 76 ? violet : teal);
    horsesHead(horse, Joint({100, 112, 34}, {.turn = .42, .nod = -.12, .tilt = .1}), 45, 0, 1);
    horse.put(figure);
}

}  // namespace art::slot_rostavel
