// The badger with moss on his head and the yard's finest mushrooms.
#include "media/parts/BeastHead.h"
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

// Height is counted from the foot, and up is negative. All measures are multiplied by size, so the
// mushroom keeps its shape.
static void mushroom(Sculpture& sculpture, Vec foot, double size, Colour cap, double stalk = 18) {
    const Joint joint(foot, {.tilt = .1});
    sculpture.mass(finish::skin, 2).on(joint).limb({0, 0, 0}, 5 * size, {0, -stalk * size, 0}, 5 * size, 0xfff0d8);
    // Moves the hat along with a stalk that isn't 18 long. For 40 the shift is -22, which puts the
    // hat's middle at -42, again 2 above the stalk's end.
    const Joint top = joint.at({0, (18 - stalk) * size, 0});
    Mass& hat = sculpture.mass(finish::lacquer, size).on(top).ball({0, -20 * size, 0}, Vec{18, 15, 18} * size, cap).hollow({0, -6 * size, 0}, Vec{24, 10, 24} * size, 0xffe8c8);
    for (const Vec at : {Vec{-7, -29, 11}, {6, -31, 9}, {1, -21, 18}, {-13, -20, 12}, {13, -20, 13}}) hat.dye(at * size, Vec{4, 4, 5} * size, white, .1);
}

static void badgerWithBasket(Figure& figure, double phase) {
    const Colour coat = 0xa09cac, night = 0x343648;
    // One unit of the head is u; the patches and the moss below are given in it and grow with the
    // head.
    const double toss = pulse(phase, 2), u = 37;
    Sculpture sculpture;
    Mass& body = sculpture.mass(finish::fur, 9).ball({78, 104, -8}, {34, 30, 26}, coat);
    for (const double side : {-1., 1.}) {  // his soles
        const Vec sole{78 + side * 42, 119, 16};
        body.blend(4).limb({78 + side * 24, 112, 0}, 14, sole - Vec{0, 0, 6}, 11, night).ball(sole, {12, 12, 8}, night);
        // The outer toes sit 2.1 lower than the middle one, so the three form an arch. Each pad is
        // dyed 6 further forward, on the toe's front.
        for (const double toe : {-7., 0., 7.}) body.ball(sole + Vec{toe, -10 + std::abs(toe) * .3, 2}, {4.4, 5, 6}, night).dye(sole + Vec{toe, -10 + std::abs(toe) * .3, 8}, {2.8, 3, 4}, 0xffa8a0, .1);
        body.dye(sole + Vec{0, 3, 8}, {6.4, 5, 5}, 0xffa8a0, .1);
    }
    mushroom(sculpture, {62, 114, 26}, .66, 0xffa018);
    mushroom(sculpture, {98, 114, 26}, .66, 0xff3828);
    mushroom(sculpture, {80, 114, 34}, .74, 0xff3828);
    // A ball hollowed out from above becomes the basket. In the pattern the dark stripes change
    // places every 4 units of height, which looks woven. The 900 keeps the argument of fmod
    // positive, since a negative one would give a negative rest and break the rows.
    sculpture.mass(finish::wood, 3).ball({80, 122, 22}, {34, 15, 22}, 0xe09840).hollow({80, 104, 22}, {40, 9, 30}, 0x6a3810)
        .pattern([](Vec p, Colour before) { return std::sin(p.x * .8 + (std::fmod(p.y + 900, 8) < 4 ? pi : 0)) > .2 || std::fmod(p.y + 900, 4) < .8 ? before * .62 : before; });
    // At full toss the fist rises from 74 to 67. The mushroom is placed from the fist, and its
    // long stalk passes through it, so both move together.
    const Vec fist{19, 74 - 7 * toss, 24};
    mushroom(sculpture, fist + Vec{7, 15, 7}, .84, 0xff3828, 40);
    paw(sculpture, {}, {.from = {54, 94, 4}, .elbow = {26, 106, 14}, .to = fist, .width = 18, .coat = night, .foot = night, .way = {.8, -.1, .6}});
    paw(sculpture, {}, {.from = {106, 96, 6}, .elbow = {124, 104, 24}, .to = {108, 114, 42}, .width = 18, .coat = night, .foot = night, .way = {-.8, .3, .3}});

    const Joint head({80, 56 - 2 * toss, 14}, {.turn = -.16, .nod = -.05, .tilt = .05 + .06 * swing(phase)});
    Mass& fur = beastHead(sculpture, {.joint = head, .size = u, .coat = 0xffffff, .mask = 0xffffff, .nose = 0x242430, .iris = 0xe08818, .muzzle = .46, .broad = .95, .cheeks = .26, .ears = Ears::round, .ear = .8, .within = 0xf0d8d0,
                                      .eye = 1.16, .closed = moment(phase, .5, .25), .laugh = .6 + .4 * toss}).on(head);
    // The head itself is white, and two dark dyes on each side make the stripe over the eye and
    // the ear.
    for (const double side : {-1., 1.})
        fur.dye(Vec{side * .5, -.3, .5} * u, Vec{.3, .86, .8} * u, night, .12, side * -.16).dye(Vec{side * .78, -.78, -.1} * u, Vec{.42, .4, .16} * u, night, .1);
    Mass& moss = sculpture.mass(finish::wool, 3).on(head);
    // The outer tufts lie lower, at -.82 against -.94 in the middle, and so follow the round
    // skull. For i = -1 the rest is -1, which still counts as true, so the colours alternate on
    // both sides.
    for (int i = -2; i <= 2; i++) moss.ball(Vec{i * .2, -.94 + .03 * i * i, .1 + (i % 2) * .1} * u, Vec{.2, .16, .24} * u, i % 2 ? 0x58b830 : 0x88e050);
    sculpture.put(figure);
}

void mossBadger(Figure& figure, double phase) {
    // The outline is added here and not in the shared drawing, so joyfulBadger() can use the same
    // badger without it.
    badgerWithBasket(figure, phase);
    figure.outline({0x10141c, .95});
}

// He holds up his finest mushroom.
void joyfulBadger(Figure& figure) {
    // The phase is fixed, as this picture doesn't move.
    zoomed(figure, {80, 130}, {106, 318}, 1.5, [](Figure& him) { badgerWithBasket(him, .25); });
}

}  // namespace art::cslot_tarquessel
