#include "media/parts/Creatures.h"
#include "media/parts/DragonHead.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"

namespace art::slot_sarvenith {

static const Colour hide = 0xff7c18, belly = 0xffdc90;

void dragonWing(Figure& figure, Point shoulder, double size, double turn, double side) {
    Sculpture sculpture;
    dragonWing(sculpture, {.shoulder = Joint({shoulder.x, shoulder.y, 0}, {.tilt = side * turn}), .length = 70 * size, .side = side, .skin = 0xffa820, .bones = 0xd84c10});
    sculpture.put(figure);
}

void dragonHead(Sculpture& sculpture, Vec at, double size, double gape) {
    dragonHead(sculpture, {.joint = Joint(at, {.turn = -.72, .nod = -.06, .tilt = .04}), .size = 27 * size, .hide = hide, .belly = belly, .muzzle = .9, .gape = gape, .eye = 1.1});
}

void dragonHead(Figure& figure, Point at, double size, double gape) {
    Sculpture sculpture;
    dragonHead(sculpture, {at.x, at.y, 0}, size, gape);
    sculpture.put(figure);
}

void dragonNeck(Sculpture& sculpture, const std::vector<Mass::Bead>& beads) {
    std::vector<Vec> line;
    for (const auto& bead : beads) line.push_back(bead.at);
    const double wide = beads.back().radius;
    std::vector<Mass::Bead> front;
    for (const auto& [at, radius] : beads) front.push_back({at + Vec{-.3, 0, .42} * radius, radius * .74});
    sculpture.mass(finish::scales, 4).chain(beads, hide);
    sculpture.mass(finish::hide, 4).chain(front, belly).pattern(ringed(line, wide * .3, wide * 4, 0xc07828, .8));
    Mass& spikes = sculpture.mass(finish::horn, 1);
    for (std::size_t i = 0; i + 1 < beads.size(); i++)
        for (const double t : {.1, .6}) {
            const Vec way = unit(beads[i + 1].at - beads[i].at), out{way.y, -way.x, -.2};
            const double radius = beads[i].radius + (beads[i + 1].radius - beads[i].radius) * t;
            const Vec root = between(beads[i].at, beads[i + 1].at, t) + out * (radius * .9);
            spikes.limb(root, radius * .24, root + out * (radius * .56) - way * (radius * .2), .6, 0x20b8a0);
        }
}

void dragon(Figure& figure, double phase) {
    const double roar = pulse(phase, 2);
    Sculpture sculpture;
    dragonWing(sculpture, {.shoulder = Joint({100, 92, -20}, {.turn = -.2, .tilt = .1 - .22 * roar}), .length = 62, .side = 1, .skin = 0xffb428, .bones = 0xd84c10});
    dragonNeck(sculpture, {{{84, 50, -6}, 18}, {{100, 72, -8}, 21}, {{92, 98, 0}, 26}});
    dragonHead(sculpture, {70, 55, 12}, 1.04, .2 + .3 * roar);
    sculpture.put(figure);
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x240604, .95});
}

void volcano(Figure& figure, double phase) {
    const double burst = pulse(phase, 2);
    for (const Point at : Line("44,30 106,30 58,18 92,18 75,16"))
        figure.add(matter::cloth, together({disc(at, 13 + burst), disc(at + Point{-9, 6}, 9), disc(at + Point{9, 6}, 9)}),
                   down(2, 46, {0xa898c0, 0x584868, 0xd06040}));
    for (int i = -3; i <= 3; i++)
        figure.add(matter::wax, leaf({75, 56}, Point{75, 56} + dial(i * .3, (i % 2 ? 32 : 42) + 7 * burst), 5.4, i),
                   down(10, 56, {0xff5410, 0xffb428, 0xfff8c0}));
    const Shape cone = blob("57,48 | 66,52 75,49 84,52 93,48 | 106,78 142,114 | 8,114 | 44,78");
    figure.add(matter::stone, cone, along({30, 60}, {120, 100}, {0x8c7ca8, 0x504068, 0x282038}), [](cairo_t* c) {
        for (const char* gully : {"62,54 50,86 30,114 46,114", "88,54 100,88 112,114 126,114", "76,60 72,114 84,114"}) painted(facet(gully), {0x140c28, .4})(c);
    });
    figure.add(matter::wax, together({strand("56,49 75,53 94,49", 7, 7), strand("63,52 60,70 50,84 44,104", 9, 3),
                                      strand("76,52 78,68 72,82 76,100", 11, 4), strand("88,52 94,70 104,90", 8, 3)}),
               down(46, 106, {0xfff4a0, 0xffa018, 0xf03c0c}));
    for (const Point at : Line("22,56 128,54 34,70 118,72")) figure.add(matter::wax, disc(at + Point{(at.x - 75) * .1 * burst, -8 * burst}, 3.6), 0xffb428);
    figure.shine({75, 50}, 40, {0xffa030, .3 + .4 * burst});
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x140618, .95});
    figure.halo({75, 56}, 62, {{0, {0xffc040, .8}}, {1, {0xffa020, 0}}});
}

}  // namespace art::slot_sarvenith
