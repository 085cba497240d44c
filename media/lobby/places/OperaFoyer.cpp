#include "media/lobby/places/places.h"
#include "media/parts/Architecture.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

const double floorAt = 452;

void wallAndFloor(Layer& picture) {
    painted(plate(0, 0, 960, floorAt),
            along({0, 0}, {960, 0}, {0x2a0614, 0x8a1c44, 0xb83a5c, 0x8a1c44, 0x2a0614}))(picture);
    for (double x = -10; x < 980; x += 44)  // damask
        for (int row = 0; row < 11; ++row)
            painted(leaf({x + row % 2 * 22, row * 44. - 4}, {x + row % 2 * 22, row * 44. + 32}, 9),
                    {0xf0a890, .10})(picture);
}

void marble(Layer& picture) {
    Layer floor(picture, {0, floorAt, 960, 640 - floorAt});
    perPixel(floor, [](double x, double y) {
        const double near = (y - floorAt) / (640 - floorAt) + .12, u = (x - 480) / (near * 240), v = 2.4 / near;
        const bool dark = (int(std::floor(u)) + int(std::floor(v))) & 1;
        const double vein = std::pow(1 - std::abs(2 * fractalNoise(u * 2, v * 2, 4, 6) - 1), 8);
        Colour tile = mix(dark ? 0x4a0c24 : 0xe8b8a4, dark ? 0xc86a6a : 0xffffff, vein * .5);
        return mix(tile, 0xffe0b0, .45 * std::exp(-std::pow((x - 480) / (120 + 160 * near), 2)));
    });
    floor.put(picture);
}

// One leaf of the double door, swung towards us.
void door(Figure& p, bool right) {
    const auto x = [&](double off) { return right ? 480 + off : 480 - off; };
    const auto panel = [&](double in, double out, double top, double foot, double rise) {
        return facet({{x(in), top}, {x(out), top - rise}, {x(out), foot + rise}, {x(in), foot}});
    };
    const Paint wood = along({x(88), 0}, {x(166), 0}, {0x5a1810, 0xa8442c, 0x6a2014});
    p.add(matter::lacquer(4), panel(88, 166, -20, floorAt + 2, 16), wood);
    for (const auto& [top, foot] : {std::pair{20., 130.}, {150., 262.}, {284., 424.}}) {
        p.add(matter::forged(metal::gold, 2.4), panel(98, 156, top, foot, 9));
        p.add(matter::lacquer(3), panel(103, 151, top + 6, foot - 6, 8), wood);
    }
    p.add(matter::cast(metal::gold), ring({x(100), 276}, 10, 6));
}

void portal(Layer& picture) {
    painted(plate(390, 0, 180, floorAt), down(0, floorAt, {0xb8502c, 0xffb860, 0xfff0c8}))(picture);
    glowSpot(picture, {480, 340}, 330, {0xffc070, .5});
    Figure p(picture, {0, 0, 960, 640});
    door(p, false);
    door(p, true);
    const Matter gold = matter::forged(metal::gold, 4);
    for (double x : {296., 646.}) p.add(gold, plate(x, -20, 18, floorAt + 22, 3));
    place(picture, p.canvas, 5);
}

}  // namespace

void operaFoyer(Layer& picture, Scene scene) {
    wallAndFloor(picture);
    marble(picture);
    portal(picture);
    Figure p(picture, {-60, -60, 1080, 760});
    for (double x : {232., 728.}) column(p, {{x, floorAt + 30}, 440, 44, 0xffe4d4, 0xa85a54, &metal::gold});
    for (double x : {120., 840.}) candelabra(p, {x, floorAt + 66}, 250, metal::gold, .2);
    chandelier(p, {480, -70}, 64, 190, metal::gold);
    curtain(p, -50, 250, -30, 640, 0xb0143c, false);
    curtain(p, 710, 1010, -30, 640, 0xb0143c, true);
    place(picture, p.canvas, 8);
    for (Point at : Line{"120,300 840,300 480,20"}) glowSpot(picture, at, 190, {0xffb060, .32});
    motes(picture, 70, {180, 40}, {780, 560}, {0xffe0a0, 0xffb890}, 3.6);
    settle(picture, scene, 0x2a0614);
}

}  // namespace art
