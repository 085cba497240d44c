#include "media/parts/Creatures.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

void laughingOctopus(Figure& figure, double phase) {
    const Colour skin = 0xff7a28;
    Sculpture sculpture;
    const Joint head({75, 52, 0}, {.turn = .16, .tilt = .04 * swing(phase, 2)});
    Mass& body = sculpture.mass(finish::skin, 9).on(head);
    body.ball({0, -10, -4}, {36, 34, 34}, skin).ball({0, 14, 4}, {29, 24, 28}, skin);
    body.pattern([skin](Vec p, Colour before) {
        const double x = p.x - 6, y = p.y + 30;
        return std::sin(x * .42 + 2 * std::sin(y * .2)) * std::sin(y * .5 + x * .12) > .82 && p.y < -14 ? mix(before, 0xfff0b0, .7) : before;
    });
    const Joint still;
    Mass& suckers = sculpture.mass(finish::wet, 0);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 4; i++) {
            const double wave = 5 * swing(phase, 2) * (i % 2 ? 1 : -1);
            static const Vec paths[4][4] = {{{50, 20, -8}, {66, -4, 0}, {60, -26, 8}, {48, -22, 14}}, {{48, 34, 6}, {70, 28, 12}, {68, 6, 20}, {57, 10, 24}}, {{36, 44, 16}, {60, 54, 18}, {72, 44, 22}, {66, 34, 26}}, {{18, 46, 24}, {30, 62, 26}, {44, 66, 28}, {54, 60, 30}}};
            std::vector<Mass::Bead> beads{{{75 + side * 16, 74, 4}, 12}};
            for (int k = 0; k < 4; k++) beads.push_back({{75 + side * paths[i][k].x * .86, 52 + paths[i][k].y + wave * (k + 1) * .3, paths[i][k].z}, 10. - 2.2 * k});
            body.on(still).blend(4).chain(beads, skin);
            for (std::size_t k = 1; k + 1 < beads.size(); k++)
                for (const double t : {.15, .5, .85}) {
                    const double radius = beads[k].radius + (beads[k + 1].radius - beads[k].radius) * t;
                    suckers.ball(between(beads[k].at, beads[k + 1].at, t) + Vec{0, radius * .5, radius * .8}, {radius * .3, radius * .3, radius * .24}, 0xffe8c8);
                }
        }
    grin(sculpture, body, head, {.at = {0, 15}, .half = 15, .open = .8 + .14 * pulse(phase, 4)});
    eyes(sculpture, body, head, {.at = {14, -6, 22}, .radius = 12, .iris = 0x1c8ce8, .lid = 0xe85c18, .open = .9 - 1.2 * moment(phase, .5, .35), .lower = .7, .size = .72});
    for (const double side : {-1., 1.}) body.on(head).dye({side * 24, 12, 22}, {8, 6, 14}, {0xff2c4c, .7}, 1);
    sculpture.put(figure);
}

void octopus(Figure& figure, double phase) {
    laughingOctopus(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x3c0c0c, .95});
}

}  // namespace art::slot_dormelin
