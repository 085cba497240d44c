// The champion: a kangaroo, who has the longest reach in the arena and stands on three feet.
#include "media/parts/BeastHead.h"
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

static constexpr Colour coat = 0xd87038, cream = 0xfff0d0;

static void kangarooHead(Sculpture& sculpture, const Joint& head, double u, double phase, double laugh) {
    Mass& fur = beastHead(sculpture, {.joint = head, .size = u, .coat = coat, .mask = cream, .nose = 0x38202c, .iris = 0x9a5410, .muzzle = .66, .broad = .95, .cheeks = 0, .ears = Ears::tall, .ear = .64,
                                      .eye = 1.16, .closed = moment(phase, .5, .2), .stern = .16, .laugh = laugh}).on(head);
    for (const double x : {-1., 0., 1.}) fur.blend(.1 * u).limb(Vec{x * .16, -.8, .2} * u, .14 * u, Vec{x * .34, -1.24 + std::abs(x) * .12, .3} * u, .03 * u, coat);
}

// Laid out on the wild's three cells.
static void kangaroo(Figure& figure, const Boxer& how) {
    const double sway = 2.4 * swing(how.phase, 2), flick = swing(how.phase);
    Sculpture sculpture;
    Mass& fur = sculpture.mass(finish::fur, 8);
    fur.chain({{{92, 268, -20}, 24}, {{124, 296, -26}, 17}, {{141, 270, -24}, 11}, {{140 + flick * 2, 232, -20}, 8}, {{145 + flick * 3, 212, -18}, 4}}, coat);
    for (const double side : {-1., 1.}) {  // long feet, and knees that point forwards
        const double x = 75 + side * 26;
        fur.chain({{{x, 276, 0}, 25}, {{x + side * 14, 312, 22}, 17}, {{x + side * 6, 346, 0}, 10}}, coat).chain({{{x + side * 6, 352, 0}, 10}, {{x + side * 16, 360, 30}, 11}, {{x + side * 22, 364, 52}, 9}}, coat);
    }
    fur.ball({74 + sway, 142, -4}, {30, 24, 24}, coat).dye({72 + sway, 138, 20}, {18, 26, 20}, cream, .4);
    const Colour singlet = 0x18b4e8;
    sculpture.mass(finish::cloth, 10).limb({74 + sway, 172, -4}, 37, {76, 232, -4}, 38, singlet).hollow({74 + sway, 138, 16}, {20, 24, 40}, white).hollow({74 + sway, 120, 0}, {70, 22, 60}, white);
    sculpture.mass(finish::metal, 0).plate(star({75 + sway, 192}, 5, 17, 7.4), 33, 5, 2, 0xffffff);
    Mass& shorts = sculpture.mass(finish::silk, 8).ball({76, 262, -4}, {45, 32, 38}, 0xffb818);
    for (const double side : {-1., 1.}) shorts.limb({75 + side * 22, 268, 2}, 29, {75 + side * 32, 290, 12}, 28, 0xffb818);
    shorts.pattern([](Vec p, Colour before) { return std::sin(p.y * .42 + p.x * .08) > .5 && std::abs(p.x - 75) > 24 ? Colour(0x2c1210) : before; });
    sculpture.mass(finish::lacquer, 2).chain({{{36, 238, 4}, 8}, {{54, 244, 28}, 9}, {{76, 246, 36}, 9}, {{98, 244, 28}, 9}, {{116, 238, 4}, 8}}, 0x8c34c8);
    sculpture.mass(finish::metal, 1).ball({76, 246, 44}, {17, 17, 6}, 0xffc838).plate(star({76, 246}, 5, 11, 5), 50, 4, 1, 0xffe070);

    const auto arm = [&](Vec shoulder, Vec elbow, Vec fist, double glove, double turn) {
        sculpture.mass(finish::fur, 6).chain({{shoulder, 17}, {elbow, 13}, {fist, 10}}, coat);
        boxingGlove(sculpture, Joint(fist, {.turn = .1, .tilt = turn}), glove, 0xf42028);
    };
    if (how.lifted)
        for (const double side : {-1., 1.}) arm({74 + side * 32, 150, 0}, {74 + side * 62, 126, 6}, {74 + side * 62, 58, 10}, .5, side * -.1);
    else {
        arm({106 + sway, 152, 0}, {134, 186, 16}, {122 + sway, 152, 40}, .5, .12);  // guards his chin
        arm({42 + sway, 154, 0}, between(Vec{18, 190, 16}, {26, 156, 20}, how.punch), between(Vec{28, 158, 44}, {18, 122, 70}, how.punch), .54 + .14 * how.punch, -.2);
    }
    kangarooHead(sculpture, Joint({72 + sway * 1.4, 88, 12}, {.turn = -.24, .nod = how.lifted ? -.16 : .02, .tilt = .05 - .05 * flick}), 37, how.phase, how.lifted ? .8 : .7);
    sculpture.put(figure);
    if (how.lifted) zoomed(figure, {75, 67}, {74, -28}, 1.12, [](Figure& belt) { championsBelt(belt, 0); });
}

void boxer(Figure& figure, const Boxer& how) {
    zoomed(figure, {75, 100}, how.at, how.zoom, [&](Figure& who) { kangaroo(who, how); });
}

void championsHead(Figure& figure, double phase) {
    Sculpture sculpture;
    kangarooHead(sculpture, Joint({73, 70, 0}, {.turn = -.22, .tilt = .05 * swing(phase)}), 35, phase, .8);
    for (const double side : {-1., 1.}) boxingGlove(sculpture, Joint({75 + side * 51, 88 - 6 * side * swing(phase, 2), 20}, {.turn = side * -.2, .tilt = side * -.2}), .5, 0xf42028);
    sculpture.put(figure);
}

void boxerOnGuard(Figure& figure, double phase) { boxer(figure, {.phase = phase}); }
void boxerPunching(Figure& figure, double phase) { boxer(figure, {.phase = phase, .punch = pulse(phase, 2)}); }

void championCheers(Figure& figure) { boxer(figure, {.at = {212, 180}, .zoom = .82, .lifted = true}); }

}  // namespace art::slot_farvessa
