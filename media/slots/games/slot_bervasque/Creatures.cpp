#include "media/parts/Cheering.h"
#include "media/parts/Creatures.h"
#include "media/parts/Herons.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_bervasque/Symbols.h"

namespace art::slot_bervasque {

static void carp(Sculpture& sculpture, const Joint& place, double size, double beat) {
    const Colour red = 0xff3418, veil = 0xff9068;
    const Joint fish = place.at({}, {.turn = -.8});
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * size; };
    Mass& skin = sculpture.mass(finish::scales, 8 * size).on(fish);
    skin.ball({}, at(25, 29, 44), red).ball(at(0, 4, 34), at(20, 20, 26), red).chain({{at(0, 0, -24), 22 * size}, {at(4 * beat, -4, -56), 12 * size}, {at(10 * beat, -10, -80), 6 * size}}, red);
    skin.dye(at(0, 32, 10), at(50, 24, 90), 0xfff4e0, .4).dye(at(0, -26, 18), at(24, 16, 18), 0xfff4e0, .4).dye(at(8, -24, -34), at(26, 18, 16), 0xfff4e0, .4);
    skin.pattern([size](Vec p, Colour before) {  // rows of scales behind the gills
        const double z = p.z / size, y = p.y / size, row = std::floor(z / 7), along = y + (std::fmod(std::abs(row), 2) < 1 ? 0 : 4);
        return z < 10 && z > -60 && std::fmod(z + 700, 7) < 1.4 + 1.6 * std::pow(std::cos(along / 8 * pi), 2) ? before * .74 : before;
    });
    const auto fin = [&](const Joint& root, double way, double spread, double far, int rays) {
        const auto tip = [&](double share, double reach) { return Node(polar({0, 0}, way + spread * (share - .5), far * size * reach)); };
        Line edge{{0, 0, corner}};
        for (int i = 0; i < rays; i++) edge.push_back(tip(i / (rays - 1.), i % 2 ? .86 : 1));
        sculpture.mass(finish::silk, 1).on(root).plate(blob(edge), 0, 4 * size, 2 * size, veil)
            .pattern([](Vec p, Colour before) { return std::sin(std::atan2(p.y, p.x) * 40) > .1 ? mix(before, 0xffe8d0, .7) : before; });
    };
    fin(fish.at(at(0, -22, 4), {.turn = pi / 2}), -.9, 1.5, 30, 7);
    fin(fish.at(at(10 * beat, -10, -78), {.turn = pi / 2 + .3 * beat}), -.1, 2.3, 46, 9);
    for (const double side : {-1., 1.}) fin(fish.at(at(side * 18, 16, 14), {.turn = side * .5}), pi / 2 - side * (.9 + .3 * beat), .9, 32, 5);
    const Joint head = fish;
    sculpture.mass(finish::skin, 2 * size).on(head).ring(at(0, 10, 58), 5.6 * size, 3.2 * size, 0xffb898);
    Mass& barbels = sculpture.mass(finish::skin, 0).on(head);
    for (const double side : {-1., 1.}) barbels.chain({{at(side * 9, 13, 55), 1.8 * size}, {at(side * 16, 22, 58), 1.6 * size}, {at(side * (17 + 3 * beat), 32, 56), .8 * size}}, 0xffd8a0);
    sideEyes(sculpture, skin, head, {.at = at(16, -4, 36), .radius = 10.4 * size, .iris = 0xf0a018, .lid = 0xe02c14, .gaze = {-.1, 0}, .open = .9, .lower = .74, .size = .74}, .7);
}

void redCarp(Figure& figure, double phase) {
    const double beat = swing(phase, 2);
    Sculpture sculpture;
    carp(sculpture, Joint({58, 66, 0}, {.tilt = -.1 + .05 * beat}), 1, beat);
    sculpture.put(figure);
    figure.outline({0x380408, .95});
}

void egret(Figure& figure, double phase) {
    heron(figure, {.plumes = white, .wing = 0xe8f0ff, .tips = 0xb8ccff, .crest = 0xe0ecff, .lift = .1 + .5 * pulse(phase, 2), .call = .6 * pulse(phase, 2), .closed = moment(phase, .5, .2)}, {2, 4}, .98);
    figure.outline({0x141c40, .95});
}

void dragonfly(Figure& figure, double phase) {
    art::dragonfly(figure, {.head = 0x58f090, .body = 0x28a8ff, .tail = 0x7838f0, .wings = 0xd8f0ff, .beat = swing(phase, 5)}, -.3);
    figure.outline({0x0c1440, .95});
}

// It leaps from the pool.
void leapingCarp(Figure& figure) {
    lotus(figure, {150, 300}, 92, lotusPink, .9);
    lotus(figure, {40, 316}, 70, 0xe0ecff, .8);
    Sculpture sculpture;
    carp(sculpture, Joint({96, 160, 10}, {.tilt = 1.1}), 1.34, .6);
    sculpture.put(figure);
    for (const Point at : Line("26,96 58,60 12,140 160,150 30,230 172,196 140,250")) drop(figure, at, 17 + std::fmod(at.x, 8), 0xa8f0ff);
}

void proudEgret(Figure& figure) {
    lotus(figure, {176, 312}, 74, 0xe0ecff, .8);
    heron(figure, {.plumes = white, .wing = 0xe8f0ff, .tips = 0xa8c0ff, .crest = 0xe0ecff, .lift = 1, .call = 1}, {112, 104}, 1.36);
    lotus(figure, {262, 318}, 84, lotusPink, 1);
}

}  // namespace art::slot_bervasque
