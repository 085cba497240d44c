/*
 * Models two dogs in railway uniform as solid sculptures and puts them into a Figure. Each driver
 * fills in a Guard, lets guard build the trunk, head and cap from it, then adds sleeves and props
 * before calling put. Height is negative y, with the ground at 0, and trunk, head and cap follow
 * Guard::tall. The arms and props are fixed coordinates instead, so a new height must be carried
 * into them by hand: both drivers start their arms 36 below the shoulders, at -226 for 262 and
 * -176 for 212.
 */
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

namespace platform {

constexpr Colour brass = 0xffac14, peak = 0x181c30;

// stout scales the coat's radii but not its heights: the waist radius of 50 becomes 47 at .94 and
// 60 at 1.2.
struct Guard {
    Colour coat, tan, uniform;
    double tall;  // up to the shoulders: they are as long as their trains
    double stout;
};

void trunk(Sculpture& dog, const Guard& of) {
    const double top = -of.tall, waist = top * .5, wide = of.stout;
    Mass& fur = dog.mass(finish::fur, 9);
    fur.chain({{{-30, -30, -30}, 11}, {{-78, -22, -24}, 9}, {{-100, -54, -20}, 7}, {{-94, -88, -20}, 3}}, of.coat);
    for (const double side : {-1., 1.}) {
        fur.ball({side * 42, -34, 6}, {32, 34, 36}, of.coat).ball({side * 50, -13, 44}, {25, 14, 28}, of.tan);
        // The smaller blend keeps the three toes distinct, the middle one 5 further forward. Blend
        // stays set on the mass, so it goes back to 9 before the other side's haunch.
        for (const double toe : {-1., 0., 1.}) fur.blend(3).ball({side * 50 + toe * 14, -11, 70 - std::abs(toe) * 5}, {9, 10, 10}, of.tan);
        fur.blend(9);
    }
    Mass& cloth = dog.mass(finish::cloth, 6);
    cloth.turnery(blob({{0, top - 6, corner}, {40, top}, {58 * wide, top + 30}, {56 * wide, waist - 20}, {50 * wide, waist}, {56 * wide, waist + 30}, {64 * wide, -44, corner}, {58 * wide, -38, corner}, {0, -38, corner}}), {}, of.uniform);
    // Nine folds run from -1.4 to 1.8 radians round the body, where 0 faces the viewer, so they
    // cover the front and sides but not the back.
    for (int i = -4; i <= 4; i++) {  // its skirt falls in folds
        const double way = i * .4 + .2, side = std::sin(way) * wide, near = std::cos(way) * wide;
        cloth.limb({side * 48, waist + 16, near * 48}, 4, {side * 63, -48, near * 63}, 10, of.uniform);
    }
    // A ring lies upright in its joint's plane; the quarter turn of nod lays it flat round the
    // body.
    const auto hoop = [&](const Finish& finish, double y, double radius, double thick, Colour colour) { dog.mass(finish, 0).on(Joint({0, y, 0}, {.nod = pi / 2})).ring({}, radius, thick, colour); };
    hoop(gilded, -44, 70 * wide, 4.4, brass);
    hoop(finish::lacquer, waist, 47 * wide, 8, peak);
    dog.mass(gilded, 2).plate(plate(-15, waist - 12, 30, 24, 5), 54 * wide, 7, 3, brass).plate(plate(-8, waist - 6, 16, 12, 3), 54 * wide + 3, 6, 1, peak);
    // Rows closer than 19 to the waist would run into the belt and are left out. At a height of
    // 262 the waist is -131, so -148 and -120 go and -204, -176, -92 and -64 stay.
    for (double y = top + 58; y < -56; y += 28)
        for (const double side : {-1., 1.})
            if (std::abs(y - waist) > 19) dog.mass(gilded, 0).ball(cloth.front({side * 19, y}), {7, 7, 4}, brass);
    for (const double side : {-1., 1.}) dog.mass(gilded, 2).ball({side * 50, top + 12, 0}, {24, 8, 26}, brass, side * .4);
}

void cap(Sculpture& dog, const Joint& on, Colour cloth) {
    dog.mass(finish::cloth, 3).on(on).turnery(blob("0,-52 50,-50 70,-38 68,-28 | 56,0 | 0,0 |"), {}, cloth);
    dog.mass(finish::silk, 0).on(on).turnery(blob("0,-12 | 57,-12 | 57,6 | 0,6 |"), {}, brass);
    dog.mass(finish::lacquer, 4).on(on.at({0, 3, 34}, {.nod = .38})).ball({}, {54, 5, 48}, peak);
    dog.mass(gilded, 1).on(on.at({0, -28, 66}, {.nod = -.2})).plate(star({0, 0}, 5, 19, 8), 3, 8, 3, brass);
}

// He looks to the right.
void guard(Sculpture& dog, const Guard& of) {
    const Joint skull({4, -of.tall - 40, 22}, {.turn = .4, .nod = .03, .tilt = .05});
    trunk(dog, of);
    Mass& fur = beastHead(dog, {.joint = skull, .size = 62, .coat = of.coat, .mask = of.tan, .nose = 0x281824, .iris = 0x9a5418, .muzzle = .82, .broad = 1, .cheeks = 0, .ears = Ears::hanging, .ear = 1.15,
                                .tip = of.coat * .72, .eye = 1.3, .closed = -.2, .laugh = .9, .jaw = .05});
    for (const double side : {-1., 1.}) fur.on(skull).dye({side * 22, -31, 44}, {13, 8, 26}, of.tan, .4, side * .2);
    // The cap's joint is derived from the skull's, so it follows each change to the pose of the
    // head.
    cap(dog, skull.at({0, -42, -4}, {.nod = -.16, .tilt = -.06}), of.uniform);
}

}  // namespace platform

// The line is clear.
void blueDriver(Figure& p) {
    using namespace platform;
    Sculpture dog;
    const Guard who{0xb05c24, 0xffc888, 0x1c60f0, 262, .94};
    guard(dog, who);
    const Joint signal({-92, -306, 74}, {.turn = .1, .tilt = -.04});
    // The stick spans 24 to 140 below the disc's centre, and the fist at y = -212 meets it 94
    // below, so it closes round the stick.
    dog.mass(finish::wood, 0).on(signal).limb({0, 24, 0}, 4.6, {0, 140, 0}, 4.6, 0xf0d0a0);
    dog.mass(finish::lacquer, 0).on(signal).ball({}, {34, 34, 8}, 0x14b84c);
    dog.mass(gilded, 1).on(signal).ring({}, 34, 5, brass);
    dog.mass({.gloss = .5, .focus = 40, .glow = .5}, 1).on(signal).plate(star({0, 0}, 5, 21, 9), 8, 6, 2, white);
    sleeve(dog, fist({-48, -226, 8}, {-88, -172, 40}, {-90, -212, 78}, 36, who.tan), finish::cloth, who.uniform, brass);
    const Paw open{.from = {48, -226, 8}, .elbow = {92, -184, 34}, .to = {104, -228, 62}, .width = 36, .coat = who.tan, .foot = who.tan, .way = {.12, -1, .05}};
    sleeve(dog, open, finish::cloth, who.uniform, brass);
    pads(dog, {}, open, 0x7a3c3c);
    dog.put(p);
    // The light repeats the signal's x and y; move them together.
    p.lamp({-92, -306}, 60, {0x4aff8a, .3});
}

// Tickets, please.
void redDriver(Figure& p) {
    using namespace platform;
    Sculpture dog;
    const Guard who{0x9aa0b8, 0xfff0dc, 0xf02430, 212, 1.2};
    guard(dog, who);
    const Joint ticket({108, -222, 78}, {.turn = -.15, .tilt = .2});
    dog.mass(finish::cloth, 1).on(ticket).plate(plate(-26, -46, 52, 92, 5), 0, 4, 1, 0xffd870).plate(plate(-20, -40, 40, 80, 3), 1, 4, 1, 0xfff0b8).plate(star({0, -14}, 5, 16, 7), 3, 4, 1, 0xf02430);
    // The fist sits 48 below the ticket's centre, right at its lower edge of 46.
    sleeve(dog, fist({48, -176, 8}, {94, -128, 40}, {106, -174, 84}, 36, who.tan), finish::cloth, who.uniform, brass);
    sleeve(dog, {.from = {-48, -176, 8}, .elbow = {-96, -128, 28}, .to = {-54, -98, 62}, .width = 36, .coat = who.tan, .foot = who.tan, .way = {1, .1, .2}}, finish::cloth, who.uniform, brass);
    dog.put(p);
}

}  // namespace art::greeter
