#include "media/parts/BeastHead.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

// Locks that stand around the face in two wreaths, the outer ones darker.
static void mane(Sculpture& sculpture, const Joint& head, double u, double sway) {
    struct Wreath {
        int locks;
        double far, root, deep;
        Colour colour;
    };
    for (const Wreath& wreath : {Wreath{15, 1.66, .4, -.5, 0xb83408}, {14, 1.38, .33, -.36, 0xf06810}}) {
        Mass& locks = sculpture.mass(finish::fur, .12 * u).on(head);
        locks.ball({0, .1 * u, (wreath.deep - .1) * u}, Vec{1.2, 1.2, .5} * u, wreath.colour);
        for (int i = 0; i < wreath.locks; i++) {
            const double angle = (i + (wreath.deep < -.3 ? 0 : .5)) * 2 * pi / wreath.locks - pi / 2, bend = angle + .26 + sway * .1;
            const double far = wreath.far * (i % 2 ? 1 : .92) * u;
            locks.chain({{{std::cos(angle) * u, (.06 + std::sin(angle)) * u, wreath.deep * u}, wreath.root * u},
                         {{std::cos(angle) * far * .8, std::sin(angle) * far * .8, (wreath.deep + .16) * u}, wreath.root * .6 * u},
                         {{std::cos(bend) * far, std::sin(bend) * far, wreath.deep * u}, .04 * u}},
                        i % 2 ? wreath.colour : mix(wreath.colour, 0xffa030, .25));
        }
    }
}

void lion(Figure& figure, double phase) {
    const double u = 34;
    const Joint head({75, 58, 0}, {.turn = .2, .nod = .02, .tilt = -.05 + .05 * swing(phase)});
    Sculpture sculpture;
    mane(sculpture, head, u, swing(phase, 2));
    Mass& fur = beastHead(sculpture, {.joint = head, .size = u, .coat = 0xffb02c, .mask = 0xfff0d0, .nose = 0x8a3038, .iris = 0xc87a10, .muzzle = .34, .broad = 1.2, .cheeks = 0,
                                      .ears = Ears::round, .ear = 1.2, .within = 0xf08a68, .eye = 1.15, .closed = moment(phase, .5, .3), .stern = .08, .laugh = .9, .fangs = .8}).on(head);
    strung(sculpture, fur, head, {{-.74 * u, -.5 * u}, {-.4 * u, -.46 * u}, {0, -.4 * u}, {.4 * u, -.46 * u}, {.74 * u, -.5 * u}}, .085 * u);
    jewel(sculpture, fur, head, {0, -.46 * u}, .2 * u, turquoise);
    sculpture.put(figure);
    nameplate(figure, "WILD", wildGreen, metal::copper);
    figure.outline({0x240806, .95}, 1.1);
}

}  // namespace art::slot_cadrivex
