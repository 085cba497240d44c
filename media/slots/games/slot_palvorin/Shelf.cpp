// Old treasures of tin and porcelain; collectors come from far away for them.
#include "media/parts/Fowl.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

static constexpr Colour gold = 0xffc848, ivory = 0xfffaf0, crimson = 0xc81838, navy = 0x183888;

// The crimson disc is slightly smaller than the rim and sits one unit behind it, so the gold
// stands out in front. For radius 8 the disc has radius 7.2 and the rim is 1.92 thick.
static void wheel(Sculpture& toy, const Joint& joint, Vec at, double radius) {
    toy.mass(finish::metal, 0).on(joint).ring(at, radius, radius * .24, gold).ball(at, {radius * .3, radius * .3, radius * .4}, gold);
    toy.mass(finish::lacquer, 0).on(joint).ball(at - Vec{0, 0, 1}, {radius * .9, radius * .9, 1.6}, crimson);
}

// Builds a standing man around a joint between his feet: y is negative upwards and positive z is
// his front. Only the joint places him, so the same code serves for a soldier on the shelf and for
// one on horseback.
static void trooper(Sculpture& tin, const Joint& joint, int role, double stride) {
    constexpr std::uint32_t coats[] = {0xc81830, 0x1c4cb8, 0x14804c, 0x6828b0, 0xc81830, 0xd87010};
    const Colour coat = coats[role % 6];
    Mass& paint = tin.mass(finish::lacquer, 1).on(joint);
    // The feet also part in depth, by 3 units to the front and to the back, so a step remains
    // visible when the figure is turned.
    for (const double side : {-1., 1.})
        paint.limb({side * 4, -24, 0}, 4, {side * (4 + stride), -6, side * 3}, 3.4, ivory).limb({side * (4 + stride), -6, side * 3}, 3.8, {side * (4 + stride), -2, side * 3 + 3}, 3.4, 0x181828);
    // The profile gives the distance from the axis at each height and is turned into a round body.
    // The pattern paints crossed belts on the front only: they meet at y -34, and ten units higher
    // they are 8 units to either side.
    tin.mass(finish::lacquer, 1).on(joint).turnery(blob("0,-46 | 8,-45 11,-40 8,-30 12,-21 | 0,-21 |"), {}, coat).pattern([](Vec at, Colour before) {
        return at.z > 0 && std::abs(std::abs(at.x) - std::abs(at.y + 34) * .8) < 1.3 ? ivory : before;
    });
    tin.mass(finish::lacquer, 1).on(joint).ball({0, -51, 1}, {6.4, 7.6, 6.6}, 0xf0b890).ball({0, -50, 8}, 1.6, 0xf0b890);
    Mass& hair = tin.mass(finish::lacquer, 0).on(joint);
    for (const double side : {-1., 1.}) hair.ball({side * 2.6, -53, 7}, 1, 0x20141c).limb({0, -47.4, 8}, 1.3, {side * 5, -48.6, 6}, .5, 0x402010);  // a moustache
    const Shape hat = role % 2 ? blob("0,-76 | 7,-75 8,-55 | 0,-55 |") : blob("0,-78 | 8,-74 10,-66 8,-55 | 0,-55 |");
    tin.mass(role % 2 ? finish::lacquer : finish::fur, 1).on(joint).turnery(hat, {}, role % 2 ? coat * .6 : Colour(0x241c30));
    // Instruments are added to this mass further down, after the arms have created more masses, so
    // the reference has to stay valid while the sculpture grows.
    Mass& brass = tin.mass(finish::metal, 0).on(joint);
    brass.ball({0, -64, 9}, {3, 3, 1.6}, gold);
    for (const double side : {-1., 1.}) brass.ball({side * 10, -43, 0}, {4, 2, 4}, gold);
    // Runs from the shoulder over a fixed elbow to the given hand and ends in an ivory glove. Only
    // the hand differs between the roles, so it has to match the position of the thing he holds.
    const auto arm = [&](double side, Vec hand) { tin.mass(finish::lacquer, 1).on(joint).chain({{{side * 10, -41, 0}, 3.4}, {{side * 15, -34, 5}, 3.2}, {hand, 3}}, coat).ball(hand, 3.2, ivory); };
    switch (role) {
        case 0:
            arm(-1, {-4, -30, 13}), arm(1, {16, -32, 14});
            // The drum has a tipped joint of its own, which turns its upper skin towards the
            // viewer. Both sticks, added to the brass below, end at the same point above it.
            tin.mass(finish::lacquer, 1).on(joint.at({8, -18, 14}, {.nod = .3})).turnery(blob("0,-8 | 10,-8 | 10,8 | 0,8 |"), {}, navy).limb({0, -8, 0}, 1, {0, -9, 0}, 1, ivory);
            brass.limb({0, -34, 14}, .9, {10, -27, 18}, .9, gold).limb({18, -36, 14}, .9, {10, -27, 18}, .9, gold);
            break;
        case 1:  // a trumpeter
        case 5:
            arm(-1, {-12, -24, 4}), arm(1, {14, -44, 12});
            // A thin tube, followed by a second limb that widens from 1.6 to 6 and forms the bell.
            brass.limb({2, -48, 10}, 1, {24, -54, 14}, 1.6, gold).limb({24, -54, 14}, 1.6, {34, -57, 16}, 6, gold);
            break;
        case 2:  // the standard
            arm(-1, {-12, -24, 4}), arm(1, {15, -30, 10});
            brass.limb({15, -2, 10}, 1.2, {15, -86, 10}, 1.2, gold).ball({15, -88, 10}, 2.6, gold);
            tin.mass(finish::silk, 0).on(joint).plate(blob("16,-85 | 30,-89 46,-82 | 44,-64 30,-68 16,-64 |"), 10, 2, 1, 0xffd040);
            break;
        // Roles 3 and 4 come here, so the officer on the horse holds a sabre, which tapers from
        // 1.6 to .6.
        default:
            arm(-1, {-12, -24, 4}), arm(1, {16, -36, 10});
            tin.mass(finish::metal, 0).on(joint).limb({16, -38, 10}, 1.6, {30, -66, 10}, .6, 0xe8f0ff);
    }
}

// Collects horse and rider in one sculpture and puts it into the shop once, at the end. The joint
// turns odd and even roles in opposite directions, so that a row does not look uniform.
void soldier(Figure& shop, Point foot, int role, double stride) {
    Sculpture tin;
    const Joint joint({foot.x, foot.y, 0}, {.turn = role % 2 ? .3 : -.2});
    if (role == 3) {  // the officer has a horse
        Mass& horse = tin.mass(finish::lacquer, 4).on(joint).ball({0, -28, 0}, {21, 10, 9}, ivory).limb({14, -32, 0}, 7, {26, -50, 0}, 5, ivory).limb({26, -52, 0}, 5, {37, -46, 0}, 3.4, ivory);
        // A hoof that lies behind its hip belongs to the far side, at z -4, and one that lies
        // ahead of it to the near side, at z 4. The pair -14 and -20 is therefore a far leg, and
        // 15 and 22 a near one.
        for (const auto& [hip, hoof] : {std::pair{-14., -20.}, {-12., -8.}, {13., 10.}, {15., 22.}}) horse.limb({hip, -24, hoof < hip ? -4. : 4.}, 4, {hoof, -3, hoof < hip ? -4. : 4.}, 2.6, ivory);
        tin.mass(finish::hair, 1).on(joint).chain({{{28, -60, 0}, 2.4}, {{19, -52, 0}, 3.4}, {{12, -38, 0}, 2.4}}, gold).chain({{{-20, -32, 0}, 2.6}, {{-30, -24, 0}, 3.4}, {{-30, -8, 0}, 1}}, gold);
    }
    // The rider's joint is 20 above the shelf. His legs are always spread by 6, whatever stride
    // was asked for.
    trooper(tin, role == 3 ? joint.at({0, -20, 0}) : joint, role, role == 3 ? 6 : stride);
    tin.put(shop);
}

static void porcelainBall(Sculpture& toy, const Joint& joint) {
    toy.mass(finish::lacquer).on(joint.at({0, -28, 0}, {.nod = .3, .tilt = .3})).ball({}, 23, ivory).pattern([](Vec at, Colour before) {
        // The angle around the ball becomes a number from -4 to 4, which makes eight gores with a
        // seam at each whole number. Adding 8 keeps the number positive before its parity chooses
        // the colour: .5 becomes 8 and stays ivory, 1.5 becomes 9 and turns crimson. Near a seam,
        // as at 1.02, and beyond 20 units from the middle in height the ball is gold.
        const double gore = std::atan2(at.x, at.z) / pi * 4, edge = std::abs(gore - std::round(gore));
        return std::abs(at.y) > 20 || edge < .04 ? gold : int(std::floor(gore + 8)) % 2 ? crimson : before;
    });
    toy.mass(finish::metal, 1).on(joint).turnery(blob("0,-7 | 9,-7 13,-4 15,0 | 0,0 |"), {}, gold);
}

static void rocket(Sculpture& toy, const Joint& joint) {
    toy.mass(finish::lacquer, 1).on(joint).turnery(blob("0,-70 5,-62 14,-44 16,-28 12,-9 | 0,-9 |"), {}, ivory).pattern([](Vec at, Colour before) {
        // The tip above y -52 is crimson, and a navy band lies between y -23 and -15.
        return at.y < -52 ? crimson : std::abs(at.y + 19) < 4 ? navy : before;
    });
    Mass& brass = toy.mass(finish::metal, 1).on(joint).turnery(blob("0,-10 | 9,-10 11,-2 | 0,-2 |"), {}, gold);
    for (const double side : {-1., 1.}) brass.limb({side * 13, -24, 0}, 2, {side * 22, -6, 2}, 2.4, gold).limb({side * 22, -6, 2}, 2.4, {side * 22, -1, 2}, 1.4, gold);
    // The third leg points forwards, so that the rocket stands on three feet; the ring frames the
    // window that is added next.
    brass.limb({0, -22, 14}, 2, {0, -2, 20}, 2, gold).ring({0, -39, 15}, 6, 1.6, gold);
    toy.mass(finish::wet).on(joint).ball({0, -39, 14}, {5.6, 5.6, 3}, 0x38b8ff);
}

static void engine(Sculpture& toy, const Joint& joint) {
    Mass& tin = toy.mass(finish::lacquer, 1).on(joint).limb({2, -24, 0}, 11, {22, -24, 0}, 11, 0x0c7448);
    tin.plate(plate(-27, -46, 24, 36, 2), 0, 24, 2, 0x0c7448).plate(plate(-22, -41, 14, 12, 2), 12, 3, 1, 0xffe8a0).plate(plate(-31, -50, 32, 5, 2), 0, 30, 2, crimson).plate(plate(-28, -13, 60, 5, 1), 0, 22, 1, 0x281c28);
    // The chimney reaches down to y -32, while the top of the boiler is at -35, so the two overlap
    // and no gap can show.
    Mass& brass = toy.mass(finish::metal, 1).on(joint).turnery(blob("0,-50 | 7,-50 | 4,-44 4,-32 | 0,-32 |"), {20, 0, 0}, gold).ball({8, -36, 0}, 5, gold);
    brass.ring({33, -24, 0}, 5, 1.6, gold);
    // The wheels have radius 8 and their middles are at y -8, so they just touch the shelf. They
    // sit at z 12, in front of the boiler.
    for (const double x : {-17., 2., 20.}) wheel(toy, joint, {x, -8, 12}, 8);
}

static void drake(Sculpture& toy, const Joint& joint) {
    const Colour glaze = 0xfff4d8, green = 0x0c7c5c;
    toy.mass(finish::lacquer, 4).on(joint).ball({-4, -23, 0}, {23, 13, 14}, glaze).limb({-20, -26, 0}, 7, {-32, -36, 0}, 2, navy).limb({10, -28, 0}, 8, {14, -38, 2}, 7, ivory);
    toy.mass(finish::lacquer, 1).on(joint).ball({-7, -25, 13}, {14, 7, 4}, navy, -.2).ball({-9, -23, 15}, {10, 4, 3}, gold, -.2);
    // The head has its own joint at the top of the neck and is turned by .7, independently of the
    // body.
    fowlHead(toy, {.joint = joint.at({15, -46, 4}, {.turn = .7}), .size = 11, .plumage = green, .beak = gold, .length = .8, .deep = .3, .open = 0, .plumes = finish::lacquer});
    for (const double x : {-16., 10.}) wheel(toy, joint, {x, -7, 12}, 7);
}

static void drum(Sculpture& toy, const Joint& joint) {
    // Tipping the drum brings its upper skin into view. The hoops and the sticks use the same
    // joint, so they stay attached to it.
    const Joint tipped = joint.at({0, -20, 0}, {.nod = .36});
    toy.mass(finish::lacquer, 0).on(tipped).turnery(blob("0,-17 | 24,-17 | 24,17 | 0,17 |"), {}, crimson).pattern([](Vec at, Colour before) {
        // A zigzag of ten teeth around the side. The distance to the nearest whole number, 0 to
        // .5, becomes a height from -15 to 15, and the gold line is drawn within 2 units of it.
        const double around = std::atan2(at.x, at.z) / pi * 5, tooth = std::abs(around - std::round(around)) * 60 - 15;
        return at.y < -16.5 ? ivory : std::abs(at.y - tooth) < 2 ? gold : before;
    });
    // A ring faces the viewer by default, as in a wheel, so a quarter turn lays it flat around the
    // drum.
    for (const double y : {-16., 15.}) toy.mass(finish::metal, 0).on(tipped.at({0, y, 0}, {.nod = pi / 2})).ring({}, 24, 2.6, gold);
    Mass& sticks = toy.mass(finish::lacquer, 0).on(tipped);
    for (const double side : {-1., 1.}) sticks.limb({side * 16, -21, 6}, 1.6, {side * -10, -21, -8 + side * 3}, 1.4, 0x6c3018).ball({side * -10, -21, -8 + side * 3}, 3, ivory);
}

static void automaton(Sculpture& toy, const Joint& joint) {
    const Colour tin = 0x2c90a0;
    Mass& body = toy.mass({.gloss = .8, .focus = 40, .fuzz = .2}, 1).on(joint).plate(plate(-15, -38, 30, 28, 4), 0, 20, 3, tin).plate(plate(-12, -61, 24, 20, 4), 1, 18, 3, tin);
    for (const double side : {-1., 1.}) body.plate(plate(side * 7 - 5, -12, 10, 12, 2), 2, 14, 2, crimson);
    Mass& brass = toy.mass(finish::metal, 1).on(joint).limb({0, -42, 0}, 5, {0, -38, 0}, 5, gold).limb({0, -61, 0}, 1.4, {0, -68, 0}, 1.2, gold).ball({0, -70, 0}, 3, gold);
    for (const double side : {-1., 1.}) {
        brass.chain({{{side * 16, -33, 0}, 3.4}, {{side * 22, -26, 4}, 3}, {{side * 18, -17, 10}, 3.4}}, gold).ring({side * 5.4, -52, 10}, 4.4, 1.4, gold);
        // The eyes need a mass of their own because their finish glows. They have radius 4 and lie
        // inside brass rings of radius 4.4.
        toy.mass({.gloss = 1, .focus = 90, .glow = .5}, 0).on(joint).ball({side * 5.4, -52, 9}, {4, 4, 2.6}, 0xffe060);
    }
    brass.plate(plate(-6, -46, 12, 3, 1), 10, 2, 1, gold).ring({0, -25, 10}, 6, 1.6, gold);
    toy.mass(finish::wet).on(joint).ball({0, -25, 9}, {5.4, 5.4, 3}, 0xf02848);
}

void toyOnShelf(Figure& shop, Point foot, int kind) {
    // Blocks are flat drawings that go straight into the figure, so this kind returns before a
    // sculpture is made.
    if (kind % 8 == 2) {
        block(shop, foot + Point{-14, -13}, 24, crimson, -.04);
        block(shop, foot + Point{15, -13}, 24, navy, .04);
        return block(shop, foot + Point{0, -38}, 24, 0x14804c, .1);
    }
    Sculpture toy;
    const Joint joint({foot.x, foot.y, 0}, {.turn = kind % 2 ? .3 : -.24});
    // Indexed by kind, so the order fixes which number means which toy. Entry 2 is null because
    // blocks were handled above. The lambda supplies the two further arguments that the bear
    // takes, which gives it the same signature as the others.
    constexpr void (*others[])(Sculpture&, const Joint&) = {[](Sculpture& toy, const Joint& joint) { seatedBear(toy, joint, .44, 0); }, porcelainBall, nullptr, rocket, engine, drake, drum, automaton};
    others[kind % 8](toy, joint);
    toy.put(shop);
}

}  // namespace art::slot_palvorin
