// The parrot who dives, and what he brings up.
#include "media/parts/Fowl.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

static constexpr Colour scarlet = 0xf82c1c, copper = 0xff8038, brass = 0xffc850;

// Builds the helmet and the bird's head in the space of the given joint, so both turn and tilt
// together. Lengths and radii alike are multiplied by size; one left out would keep its measure
// while the rest grew.
static void helmeted(Sculpture& sculpture, const Joint& head, double size, double call, double closed) {
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * size; };
    // The hollow is centred 40 in front of the ball's middle and is 42 deep, so it opens the front
    // and reaches back to about z -2. That leaves room for the head at z 10.
    Mass& shell = sculpture.mass(finish::metal, 2 * size).on(head).ball({}, at(45, 44, 42), brass).hollow(at(0, 2, 40), at(34, 33, 42), 0x14788c);
    // The side caps start at x 40, inside the ball's half width of 45, so no gap shows where they
    // join.
    for (const double side : {-1., 1.}) shell.limb(at(side * 40, 0, 0), 11 * size, at(side * 52, 0, 0), 11 * size, copper);
    shell.limb(at(0, -40, 0), 8 * size, at(0, -50, 0), 9 * size, copper);
    Mass& rim = sculpture.mass(finish::metal, size).on(head).ring(at(0, 2, 25), 37 * size, 5 * size, copper);
    // The eight bolts lie on the rim's own circle of 37, but at z 31 instead of 25, which lifts
    // their heads out of the copper.
    for (int i = 0; i < 8; i++) rim.ball(at(37 * std::cos(i * pi / 4 + .4), 2 + 37 * std::sin(i * pi / 4 + .4), 31), 2.8 * size, brass);
    // The beak stands .2 open at rest and .7 at a full call. The returned mass is kept so that the
    // crest can be blended into the same plumage.
    Mass& plumes = fowlHead(sculpture, {.joint = head.at(at(0, 5, 10), {.turn = -.16, .tilt = .04}), .size = 27 * size, .plumage = scarlet, .face = 0xfffaf0, .beak = 0xffc030, .length = .8, .deep = .36, .hook = .8, .open = .2 + .5 * call,
                                        .iris = 0xffb018, .eye = 1.16, .closed = closed});
    // The outer plumes end 13 to either side and 4 lower than the middle one, which makes a fan.
    for (int i = -1; i <= 1; i++) plumes.blend(2 * size).limb(at(i * 4, -18, 6), 7 * size, at(i * 13, -33 + std::abs(i) * 4, 10), 1.4 * size, i ? 0xffd030 : 0xff6020);
}

static void breastplate(Sculpture& sculpture, Vec middle, double size) {
    // The copper spans 12 above and below the middle, while the narrower brass sits 6 higher and
    // reaches 16 up, so it shows as a collar above the plate.
    sculpture.mass(finish::metal, 4 * size).ball(middle, Vec{37, 12, 30} * size, copper).ball(middle - Vec{0, 6 * size, 0}, Vec{30, 10, 26} * size, brass);
    Mass& rivets = sculpture.mass(finish::metal, 0);
    // The depth follows a cosine so that the rivets bend back with the chest: 30 in the middle and
    // about 20 at the outermost ones.
    for (int i = -2; i <= 2; i++) rivets.ball(middle + Vec{i * 13., 3, 30 * std::cos(i * .42)} * size, 3 * size, brass);
}

void divingHelmet(Figure& figure, double call, double closed) {
    Sculpture sculpture;
    helmeted(sculpture, Joint({75, 54, 0}, {.turn = -.14}), 1, call, closed);
    sculpture.put(figure);
}

void divingParrot(Figure& figure, double phase) {
    // One value moves the wings and opens the beak, so the bird calls in time with its wingbeat.
    const double flap = pulse(phase, 2);
    Sculpture sculpture;
    for (const double side : {-1., 1.})
        fowlWing(sculpture, Joint({75, 104, -14}), {.shoulder = {side * 20, 0, 0}, .length = 50, .side = side, .angle = .1 + .6 * flap, .spread = .9, .near = scarlet, .middle = 0xffd030, .far = 0x2070ff, .feathers = 5});
    sculpture.mass(finish::feather, 6).ball({75, 116, -6}, {28, 20, 20}, scarlet);
    breastplate(sculpture, {75, 101, 0}, 1);
    helmeted(sculpture, Joint({75, 57, 8}, {.turn = -.14, .tilt = .05 * swing(phase)}), .95, flap, moment(phase, .5, .2));
    // The solid parts become visible on the figure here; the bubbles follow so that they lie on
    // top, and the outline goes round the finished whole.
    sculpture.put(figure);
    bubble(figure, {126, 22 - 6 * pulse(phase)}, 7);
    bubble(figure, {137, 42 - 10 * pulse(phase)}, 4.4);
    figure.outline({0x200c08, .95});
}

// He has brought the largest ruby up.
void surfacedParrot(Figure& figure) {
    Sculpture sculpture;
    for (const double side : {-1., 1.})
        fowlWing(sculpture, Joint({94, 220, -20}), {.shoulder = {side * 34, 0, 0}, .length = 92, .side = side, .angle = side < 0 ? 1.2 : .5, .spread = 1.1, .near = scarlet, .middle = 0xffd030, .far = 0x2070ff, .feathers = 7});
    sculpture.mass(finish::feather, 12).ball({94, 268, -4}, {48, 62, 42}, scarlet).ball({94, 268, 12}, {34, 50, 32}, 0xffd040);
    breastplate(sculpture, {94, 208, 4}, 1.35);
    Mass& claws = sculpture.mass(finish::horn, 3);
    for (const double side : {-1., 1.}) {
        // The left foot hangs at y 322 with its toes spread sideways and down. The right one is
        // raised to 284 and sends its toes 22 to the right, to x 142, past the ruby's left edge at
        // about 130, so that it grips the stone.
        const Vec foot{94 + side * 26, side < 0 ? 322. : 284, 44};
        claws.limb(foot - Vec{0, 8, 14}, 9, foot, 7, 0xf0a838);
        for (const double toe : {-13., 0., 13.}) claws.limb(foot, 6, foot + (side < 0 ? Vec{toe, 9, 14} : Vec{22, toe, 6}), 3.4, 0xf0a838);
    }
    sculpture.mass({.gloss = 1.2, .focus = 60, .fuzz = .5, .flesh = .4, .glow = .2}, 0).on(Joint({152, 280, 54}, {.turn = .3, .nod = .2}))
        .plate(facet("-22,-14 -10,-24 10,-24 22,-14 16,14 0,24 -16,14"), 0, 22, 9, 0xff1850);
    // This figure has no phase, so the head is fixed at a full call with open eyes.
    helmeted(sculpture, Joint({92, 146, 20}, {.turn = .12, .nod = -.05, .tilt = -.05}), 1.24, 1, 0);
    sculpture.put(figure);
    for (const Point at : Line("20,40 156,96 34,14 168,152 8,90")) bubble(figure, at, 6 + std::fmod(at.y, 7));
}

}  // namespace art::slot_abrentil
