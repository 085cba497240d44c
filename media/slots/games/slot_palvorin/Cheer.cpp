/*
 * Models two cheering figures in three dimensions, a bear with a camera and a tin robot, and makes
 * them the winner and companion of a SlotLook. Each figure collects its masses in a Sculpture,
 * places them by joints or by plain coordinates, and puts the result into the Figure in one step.
 * Glowing lights are added flat after that step, because the sculpture would otherwise cover them.
 */
#include "media/parts/BeastBody.h"
#include "media/parts/Cheering.h"
#include "media/parts/Creatures.h"
#include "media/parts/JollyFace.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

// He has taken the picture of the year.
static void bearWithCamera(Figure& figure) {
    Sculpture sculpture;
    // Body, head, strap, camera and hat are all placed from the neck, so they move with it. The
    // flash further down has coordinates of its own and must be moved by hand.
    const Vec neck{96, 178, 0};
    beastBody(sculpture, {.coat = 0xd88c34, .belly = 0xffe4b8, .foot = 0xd88c34, .stout = 1.12, .turn = .16, .neck = neck, .left = {-74, -58, 34}, .right = {44, 62, 62}});
    bearsHead(sculpture, Joint(neck + Vec{-2, -48, 22}, {.turn = .22, .nod = -.04, .tilt = .08}), 1.6, .9);
    for (const double side : {-1., 1.}) sculpture.mass(finish::leather, 0).chain({{neck + Vec{side * 30, -2, 18}, 3.4}, {neck + Vec{side * 32, 28, 44}, 3.4}, {neck + Vec{side * 26, 56, 52}, 3}}, 0x6c2c14);
    camera(sculpture, Joint(neck + Vec{-4, 82, 62}, {.turn = -.12, .tilt = -.04}), .86);
    Mass& hat = sculpture.mass(finish::silk, 1).on(Joint(neck + Vec{8, -88, 44}, {.tilt = .2}));  // for the opening night
    // The outline is turned about the axis at x 0: a crown of radius 22 and height 40 on a brim of
    // radius 34. The dye colours a band 12 high, from -12 to 0, which sits right on the brim.
    hat.turnery(blob("0,-40 | 22,-40 | 21,0 | 34,0 | 34,4 | 0,4 |"), {}, 0x281c38).dye({0, -6, 0}, {30, 6, 30}, 0xc81850, .05);
    sculpture.put(figure);
    const Point flash{34, 244};
    figure.mark(star(flash, 10, 40, 11, .2), around(flash, 40, {0xffffff, 0xffffff, 0xfff080}));
    figure.lamp(flash, 60, {0xffffff, .8});
}

static void tinRobot(Figure& figure) {
    constexpr Colour tin = 0x1c7c98, gold = 0xffc848, crimson = 0xd01838;
    const Finish painted{.gloss = .9, .focus = 40, .fuzz = .25};
    // Two joints, so that head and body can turn separately. Whatever is given on a joint counts
    // from that joint's origin.
    const Joint body({86, 270, 0}, {.turn = .2}), head({86, 126, 8}, {.turn = .26, .tilt = .05});
    Sculpture robot;
    // The body is 64 deep around z 0, so its front lies near 32. That is why the panel, rivets and
    // buttons have a z of 31 to 33. The head is 76 deep, and its rivets are at 37.
    robot.mass(painted, 2).on(body).plate(plate(-50, -80, 100, 170, 14), 0, 64, 9, tin);
    robot.mass(finish::metal, 1).on(body).plate(plate(-35, -62, 70, 62, 8), 32, 5, 2, gold).ring({0, -31, 36}, 23, 4, gold).limb({0, -100, 0}, 18, {0, -78, 0}, 20, gold);
    robot.mass({.gloss = 1.1, .focus = 80, .fuzz = .4, .flesh = .5, .glow = .3}, 1).on(body).ball({0, -31, 34}, {21, 21, 10}, 0xf02050);
    Mass& skull = robot.mass(painted, 2).on(head).plate(plate(-52, -50, 104, 100, 18), 0, 76, 12, tin);
    jollyFace(robot, skull, head, {.middle = {0, 2}, .size = 40, .blush = tin, .laughs = .7}, 0x145c78);
    // This reference is used while further masses are added to the robot, so the Sculpture must
    // not move the masses it already holds.
    Mass& brass = robot.mass(finish::metal, 1);
    brass.on(head).limb({0, -50, 0}, 5, {0, -74, 0}, 3, gold).ball({0, -50, 0}, {14, 5, 14}, gold);
    for (const double side : {-1., 1.}) {
        robot.mass(painted, 1).on(head).ball({side * 54, 0, 0}, {10, 19, 19}, crimson);
        brass.on(head).ball({side * 63, 0, 0}, 6, gold);
        for (const double y : {-40., 40.}) brass.on(head).ball({side * 43, y, 37}, 3.6, gold);
        for (const double y : {-70., 12.}) brass.on(body).ball({side * 42, y, 31}, 3.6, gold);
        // The arms are given in the figure's coordinates, not on the body's joint: a change to
        // that joint does not carry the shoulders along. The left arm is raised, the right one
        // bent in front.
        const std::vector<Mass::Bead> arm = side < 0 ? std::vector<Mass::Bead>{{{40, 212, 0}, 10}, {{10, 196, 16}, 9}, {{18, 142, 24}, 9}} : std::vector<Mass::Bead>{{{132, 212, 0}, 10}, {{166, 234, 16}, 9}, {{146, 262, 36}, 9}};
        std::vector<Vec> line;
        for (const auto& bead : arm) line.push_back(bead.at);
        robot.mass(finish::metal, 0).chain(arm, 0xe8f0ff).pattern(ringed(line, 8, 40, 0x404868, .9));
        // The joint set by `on` stays in force, and the rivets have just set the body's. The empty
        // joint brings back plain coordinates, which the wrist is given in.
        brass.on({}).ball(arm.back().at, 13, gold);
        for (const double claw : {-1., 1.}) {
            // `way` is where the hand points and `aside` runs across it. A claw spreads to 13 and
            // closes again to 7: on the left hand, with its wrist at 18,142, the tips end at x 11
            // and 25, y 108.
            const Vec wrist = arm.back().at, way = side < 0 ? Vec{0, -1, .1} : Vec{-.9, .3, .3}, aside = side < 0 ? Vec{1, 0, 0} : Vec{.3, .9, 0};
            robot.mass(painted, 1).chain({{wrist + way * 8, 6}, {wrist + way * 20 + aside * (claw * 13), 5}, {wrist + way * 34 + aside * (claw * 7), 3.6}}, crimson);
        }
    }
    for (int i = 0; i < 4; i++) robot.mass(finish::wet).on(body).ball({-27. + i * 18, 22, 33}, {6, 6, 4}, i % 2 ? 0xffd030 : 0x48e070);
    robot.mass({.gloss = 1, .focus = 60, .glow = .7}, 0).on(head).ball({0, -84, 0}, 12, 0xffe060);
    robot.mass(finish::metal, 0).limb({18, 120, 26}, 1.6, {24, 76, 24}, 1.6, gold);  // he has brought his heart along
    robot.mass({.gloss = 1.1, .focus = 60, .fuzz = .3, .flesh = .5}, 0).plate(heart({26, 58}, 25), 24, 20, 9, 0xe81840);
    robot.put(figure);
    figure.lamp({86, 38}, 34, {0xfff080, .8});
}

// Sets only these two fields and leaves the rest of the look as it is.
void cheer(SlotLook& look) {
    look.winner = cheering(bearWithCamera, 0x301408);
    look.companion = mirrored(cheering(tinRobot, 0x101838), 150);
}

}  // namespace art::slot_palvorin
