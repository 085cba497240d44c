#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Flesh.h"
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Swimmers.h"
#include "media/parts/Creatures.h"
#include "media/parts/Crowns.h"
#include "media/parts/DragonHead.h"
#include "media/parts/Motion.h"

namespace art::fishing_castrevel2_multiplayer {

constexpr Colour gold = 0xffb01c;

// He has carried the treasure chest off, and it won't close any more.
void crab(Figure& figure, double phase) {
    Sculpture crab;
    constexpr Colour shell = 0xf03c14;
    const double step = swing(phase), snap = pulse(phase, 2);
    Mass& limbs = crab.mass(sleek, 3);
    for (const double side : {-1., 1.}) {
        for (int leg = 0; leg < 3; ++leg) {
            const double lift = 5 * std::sin(fullTurn * phase + leg * 2 + (side > 0 ? pi : 0)), x = 80 + side * (24 + 4 * leg);
            limbs.limb({x, 84, 0}, 4.6, {80 + side * (46 + 9. * leg), 76 + 9 * leg + lift, 6}, 3.8, shell)
                .limb({80 + side * (46 + 9. * leg), 76 + 9 * leg + lift, 6}, 3.8, {80 + side * (53 + 7. * leg), 97 + 4. * leg + lift, 2}, 1.2, 0xc02010);
        }
        const Vec claw{80 + side * 56, 46 - 4 * side * step, 10};
        const auto at = [&](double x, double y) { return claw + Vec{side * x, y, 0}; };
        limbs.chain({{{80 + side * 34, 80, 4}, 6}, {{80 + side * 54, 74, 8}, 6}, {at(0, 10), 5.4}}, shell);
        limbs.blend(1.5).ball(at(0, 0), {14, 12, 10}, 0xff5c20).chain({{at(-8, -6), 7}, {at(-15 - 2 * snap, -20), 6}, {at(-6 - 2 * snap, -36), 1}}, 0xff5c20)
            .chain({{at(9, -6), 5}, {at(15 + 3 * snap, -17), 4.6}, {at(7 + 3 * snap, -30), 1}}, 0xff8a3c).blend(3);
    }
    Mass& wood = crab.mass(finish::lacquer, 0).plate(plate(48, 4, 64, 26, 11), -16, 10, 3, 0x9a4c18).plate(plate(47, 34, 66, 36, 3), 0, 30, 3, 0xb4601c);
    wood.pattern([](Vec at, Colour before) { return std::abs(std::remainder(at.y, 11.)) < .8 ? Colour(0x4a2008) : before; });
    Mass& bands = crab.mass(finish::metal, 0);
    for (const double x : {55., 97.}) bands.plate(plate(x, 33, 8, 38, 2), 2, 31, 1.5, gold).plate(plate(x, 3, 8, 26, 2), -14, 10, 1.5, gold);
    bands.plate(plate(45, 33, 70, 5, 2), 3, 32, 1.5, gold).plate(plate(73, 36, 14, 14, 3), 5, 32, 2, gold);
    Mass& coins = crab.mass(finish::metal, 0);
    for (const Vec& at : {Vec{57, 29, 2}, {69, 25, -2}, {83, 27, -2}, {99, 28, 0}, {64, 32, 10}, {78, 31, 10}, {92, 32, 10}, {105, 33, 6}}) coins.ball(at, {8, 7.4, 3.4}, 0xffb41c, at.x);
    crab.mass(finish::lacquer, 0).ball({73, 21, 4}, 5.4, 0xf01c48).ball({91, 21, 4}, 5, 0x18c870);
    Mass& body = crab.mass(sleek, 6).ball({80, 83, 10}, {42, 20, 25}, shell).dye({80, 100, 20}, {34, 10, 30}, 0xffc890, .5);
    for (const Vec& spot : {Vec{52, 78, 26}, {108, 78, 26}, {58, 72, 26}, {102, 72, 26}}) body.dye(spot, {3.4, 2.6, 10}, 0xffc060, .2);
    grin(crab, body, {}, {.at = {80, 88}, .half = 13, .open = .5});
    for (const double side : {-1., 1.}) {
        body.on({}).blend(3).limb({80 + side * 12, 74, 26}, 4, {80 + side * 13, 66, 28}, 5, shell);
        eye(crab, body, Joint({80 + side * 13, 66, 30}), {.at = {}, .radius = 8.6, .iris = 0x1890e0, .lid = shell, .open = moment(phase, .5, .16) > .5 ? -.7 : .9, .lower = .8, .size = .76}, side);
    }
    crab.put(figure);
}

// King of the hall since the water came.
void shark(Figure& figure, double phase) {
    Sculpture king;
    constexpr Colour back = 0x28509c;
    const double beat = swing(phase), bite = 3 * pulse(phase);
    Mass& body = king.mass(sleek, 6);
    body.plate(scaled(blob("40,62 | 22,42 8,16 3,10 | 12,46 22,62 | 12,84 9,100 | 26,84 40,70 |"), {36, 64}, .8 + .2 * beat, 1), 0, 6, 3, back);
    body.plate(blob("130,44 | 117,16 98,7 | 98,24 88,46 |"), 0, 7, 3, back);
    body.limb({32, 64, 0}, 6, {100, 64, 0}, 20, back).blend(14).ball({138, 65, 0}, {76, 33, 30}, back).limb({176, 60, 0}, 24, {220, 60, 0}, 9, back);
    body.dye({130, 98, 14}, {112, 29, 60}, 0xf0f6ff, .16);
    body.blend(2).hollow(blob({{234, 66, corner}, {206, 68}, {178, 74, corner}, {188, 90 + bite}, {214, 88 + bite}}), 60, 6, 0x9a0c28);
    fangs(king, body, {186, 74.5}, {221, 68}, 6, 10);
    body.blend(3).limb({178, 88 + bite, 4}, 8, {213, 88 + bite, 4}, 5, 0xf0f6ff);
    fangs(king, body, {188, 85 + bite}, {212, 85 + bite}, 4, -8);
    body.blend(1);
    for (const double x : {155., 163., 171.}) body.hollow({x, 66, 32}, {1.4, 9, 9}, 0x14285c, .16);
    paddle(king.mass(sleek, 3), {162, 82, 30}, {112, 111 + 3 * beat, 36}, 10, 0x2048a0);
    Mass& ermine = king.mass(finish::silk, 3);
    for (int tuft = -5; tuft <= 5; tuft++) {
        const Vec out{-.2 * std::cos(tuft * .29), std::sin(tuft * .29), std::cos(tuft * .29)};
        ermine.ball(Vec{144, 64, 0} + out * 31, {9.5, 8, 8}, 0xfffaf0);
        if (tuft % 2) ermine.dye(Vec{144, 64, 0} + out * 39, {2.2, 4.4, 5}, 0x1c1420, .2);
    }
    sideEye(king, body, {{196, 54, 21}, 9, 0xff5a10, back, .5, 0, .5});
    crown(king, {.brim = Joint({178, 40, 0}, {.nod = -.2, .tilt = .2}), .radius = 18, .height = 25, .pearl = 0xf01c3c, .points = 7});
    king.put(figure);
}

// He still jousts.
void narwhal(Figure& figure, double phase) {
    Sculpture knight;
    constexpr Colour coat = 0x4898f0;
    const double beat = swing(phase);
    knight.mass(finish::horn, 0).limb({196, 56, 0}, 6, {257, 42, 0}, .8, 0xfff4d8)
        .pattern([](Vec at, Colour before) { return std::sin(at.x * .62 + at.y * .5) > .35 ? Colour(0xe01c3c) : before; });
    Mass& body = knight.mass(sleek, 7).plate(turned(blob("40,62 | 18,54 4,38 2,30 | 20,36 32,48 | 30,62 28,78 | 14,90 4,100 | 8,82 22,70 |"), {34, 62}, .14 * beat), 0, 6, 3, 0x2868c8);
    body.chain({{{32, 62, 0}, 5}, {{70, 62, 0}, 17}, {{112, 63, 0}, 31}, {{152, 63, 0}, 34}, {{178, 60, 0}, 27}}, coat).ball({182, 56, 0}, {24, 24, 25}, coat);
    body.dye({150, 98, 14}, {100, 24, 60}, 0xf0f8ff, .35);
    // His caparison lies round him.
    body.pattern([](Vec at, Colour before) {
        const double x = at.x - 122 + .004 * (at.y - 62) * (at.y - 62), round = std::atan2(at.y - 62, std::max(1., at.z)) / .42;
        if (std::abs(x) > 32) return before;
        return int(std::floor(x / 16) + std::floor(round) + 40) % 2 ? Colour(0xfff8ec) : Colour(0xe01c3c);
    });
    Mass& hem = knight.mass(finish::metal, 0);
    for (const auto& [x, radius] : {std::pair{88., 23.}, {153., 34.}}) {
        std::vector<Mass::Bead> beads;
        for (int i = -4; i <= 4; i++) {
            const double y = radius * std::sin(i * pi / 8);
            beads.push_back({{x - .004 * y * y, 62.5 + y, radius * std::cos(i * pi / 8)}, 2.6});
        }
        hem.chain(beads, gold);
    }
    hem.ball({200, 55, 0}, {5, 9, 9}, gold);
    paddle(knight.mass(sleek, 3), {172, 78, 30}, {140, 108 + 4 * beat, 36}, 9, 0x2868c8);
    body.blend(1).hollow(strand("207,66 196,72 184,70", 1.6, 1.6), 60, 8, 0x183878);
    sideEye(knight, body, {{183, 55, 21}, 9, 0x1468c8, coat, 0, moment(phase, .4, .14)});
    knight.put(figure);
}

static void tower(Mass& walls, Mass& roofs, Mass& lights, Vec foot, double half, double height) {
    walls.limb(foot, half, foot - Vec{0, height, 0}, half, 0xe0d0ff);
    roofs.turnery(facet({{0, -half * 2.6}, {half * 1.5, 2}, {0, 2}}), foot - Vec{0, height, 0}, 0xf02c4c);
    lights.ball(foot + Vec{0, -height * .56, half}, {half * .3, half * .5, 2}, 0xffd848);
}

// She carries what is left of the castle.
void dragonturtle(Figure& figure, double phase) {
    Sculpture turtle;
    constexpr Colour hide = 0x12b478;
    const double stroke = swing(phase);
    Mass& walls = turtle.mass(finish::stone, 0).plate(plate(84, 60, 80, 40, 1), 0, 12, 1, 0xc4b0f0);
    for (const double x : {102., 146.}) walls.plate(plate(x - 5, 52, 10, 12, 1), 0, 12, 1, 0xc4b0f0);
    Mass& roofs = turtle.mass(finish::lacquer, 0);
    Mass& lights = turtle.mass({.glow = .9}, 0);
    tower(walls, roofs, lights, {86, 88, 0}, 11, 36), tower(walls, roofs, lights, {162, 88, 0}, 11, 36), tower(walls, roofs, lights, {124, 88, 8}, 14, 50);
    turtle.mass(finish::silk, 0).plate(blob({{124, 1, corner}, {134, 4 + stroke}, {143, 2 - stroke, corner}, {134, 10 + stroke}, {124, 9, corner}}), 8, 2, .6, gold);

    Mass& body = turtle.mass(sleek, 6).ball({124, 134, 0}, {80, 22, 44}, 0xc8e880);
    body.chain({{{54, 134, 0}, 10}, {{30, 138 + 5 * stroke, 0}, 6}, {{7, 127 - 8 * stroke, 0}, 1.6}}, hide);
    body.chain({{{186, 130, 4}, 23}, {{214, 116, 8}, 19}, {{226, 92, 10}, 17}}, hide).dye({216, 124, 26}, {9, 40, 14}, 0xc8f098, .5, .5);
    body.ball({58, 160 + 3 * stroke, 12}, {16, 30, 6}, hide, .7 + .18 * stroke);
    Mass& shell = turtle.mass(finish::lacquer, 2).ball({124, 128, 0}, {80, 48, 50}, 0x086048).hollow({124, 190, 0}, {120, 47, 90}, 0xc8e880);
    for (const Vec& at : {Vec{124, 100, 40}, {86, 104, 34}, {162, 104, 34}, {62, 122, 28}, {186, 122, 28}, {104, 126, 46}, {144, 126, 46}})
        shell.blend(1.5).ball(at, {at.y < 103 ? 18. : 17., at.y > 120 ? 12. : 14., 10}, at.y > 120 ? 0xa8d028 : 0xd8f048, (at.x - 124) * .006);
    Mass& rim = turtle.mass(finish::metal, 0);
    Mass& gems = turtle.mass(finish::lacquer, 0);
    std::vector<Mass::Bead> beads;
    for (int i = 0; i <= 8; i++) {
        const double angle = i * pi / 8;
        beads.push_back({{124 + 82 * std::cos(angle), 136 + 9 * std::sin(angle), 50 * std::sin(angle)}, 4.6});
        if (i > 0 && i < 8) gems.ball(beads.back().at + Vec{0, 0, 4}, 3.8, i % 2 ? 0xf0203c : 0x28a0ff);
    }
    rim.chain(beads, gold);
    dragonHead(turtle, {.joint = Joint({232, 74, 14}, {.turn = .85, .nod = .06, .tilt = .04}), .size = 25, .hide = hide, .belly = 0xc8f098, .spikes = 0xff9c20, .muzzle = .62, .horns = .95,
                        .gape = .12 + .14 * pulse(phase), .iris = 0xffb810, .eye = 1.4, .stern = .1, .skin = sleek});
    Mass& arm = turtle.mass(sleek, 3).ball({214, 156 - 3 * stroke, 34}, {17, 36, 7}, hide, -.62 - .2 * stroke);
    for (const Vec& at : {Vec{206, 142, 42}, {216, 152, 42}, {208, 158, 42}, {224, 164, 42}, {216, 169, 42}}) arm.dye(at, {5, 4, 9}, 0x0a7c58, .15);
    turtle.put(figure);
}

}  // namespace art::fishing_castrevel2_multiplayer
