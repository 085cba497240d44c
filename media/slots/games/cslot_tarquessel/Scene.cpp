// A yard with stalls on both sides; in free games the moon shines on it.
#include "media/parts/Eaves.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::cslot_tarquessel {

namespace {

struct Hour {
    Tones sky;
    Colour light, far, near, wall, ground;
    bool night;
};

const Hour morning{{{0, 0x2c6cc8}, {.4, 0x74b8f0}, {.75, 0xffe8c0}, {1, 0xffd898}}, 0xfff0c0, 0x5c8cc0, 0x245080, 0xd8a060, 0xc89c64, false};
const Hour byNight{{{0, 0x060c2c}, {.5, 0x14306c}, {1, 0x2c6c8c}}, 0x7cf0c8, 0x1c4478, 0x0a1c40, 0x503c60, 0x24405c, true};

// Of painted porcelain, on 60 x 60 units.
void feedJar(Figure& figure, Point foot, double size, Colour glaze) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::porcelain, laid(blob("-9,0 | 9,0 | 19,-18 17,-34 9,-41 | -9,-41 | -17,-34 -19,-18")), 0xf4f8ff,
               all({drawn(laid(curve("-20,-30 0,-27 20,-30")), glaze, 4 * size), drawn(laid(curve("-20,-10 0,-7 20,-10")), glaze, 3 * size),
                    painted(laid(disc({0, -19}, 5.4)), glaze)}));
    figure.add(matter::porcelain, laid(together({oval({0, -42}, 12, 4), disc({0, -47}, 3.6)})), glaze);
}

// Three stalls, one above the other, each with straw and a half door. Two beasts are at home; the third plays on the reels,
// and a lamp and jars of feed wait for it.
Layer stalls(Layer& scene, const Hour& hour, const std::array<Colour, 2>& glazes, const std::array<SymbolArt, 2>& atHome) {
    Figure house(scene, Area{-20, 0, 220, sceneHeight});
    const Colour wood = hour.night ? Colour(0x4c2c3c) : Colour(0x9c5428);
    for (int floor = 2; floor >= 0; --floor) {
        const double top = 96 + 150 * floor, right = 118 + 14 * floor;
        house.add(matter::wood, plate(-30, top + 20, right + 30, 150), wood);
        house.mark(plate(8, top + 44, right - 30, 84, 8), down(top + 44, top + 128, {0x1c0c14, hour.night ? 0x4c3418u : 0x6c3c18u}));
        glowSpot(house.canvas, {right / 2, top + 80}, 66, {0xffb850, hour.night ? .8 : .6});
        for (int i = 0; i < 9; ++i)
            house.add(matter::leaf, strand({{10. + i * (right - 34) / 8, top + 128}, {6. + i * (right - 28) / 8, top + 104 - 5. * (i % 3)}},
                                           6, 1.5), i % 2 ? 0xf0c858 : 0xc08c28);
        if (floor == 1) {
            paperLamp(house, {right / 2 - 12, top + 66}, 15, 0xffa838, true);
            for (const double side : {-1., 1.}) feedJar(house, {right / 2 - 11 + side * 26, top + 120}, .8, glazes[std::size_t(side > 0)]);
        } else {
            house.stamp(placed([&](cairo_t* c) { drawnSymbol(c, atHome[std::size_t(floor / 2)]).put(c); }, {right / 2 - 57, top + 46}, .6));
        }
        if (hour.night) house.shine(filled({0x101848, .3}));
        house.add(matter::wood, plate(4, top + 114, right - 22, 26, 3), wood * 1.25,
                  drawn(curve({{8, top + 136}, {right - 22, top + 118}}), {0x2c1008, .5}, 3));
        tiledRoof(house, {right / 2 - 12, top + 30}, right / 2 + 26, 34, hour.night ? 0x1c6c70 : 0x1c9c78);
        paperLamp(house, {right + 8, top + 62}, 13, 0xf0442c, true);
    }
    return std::move(house.canvas);
}

}  // namespace

void scene(cairo_t* under, bool freeGames) {
    const Hour& hour = freeGames ? byNight : morning;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const Point lamp = hour.night ? Point{806, 74} : Point{620, 150};
    sky(scene, hour.sky, {lamp, hour.light, .7},
        {.colour = hour.night ? Colour(0x2c5c7c) : Colour(0xffffff), .amount = .35, .lowest = 260});
    if (hour.night) {
        stars(scene, 110, 300);
        fullMoon(scene, lamp, 23);
    }
    for (int plane = 0; plane < 3; ++plane)
        ridge(scene, {.y = 250 + 46. * plane, .height = 44 - 8. * plane, .width = 130 + 40. * plane,
                      .crest = mix(hour.far, hour.near, plane / 3.), .foot = mix(hour.far, hour.near, plane / 3. + .2), .seed = 5 + plane});
    painted(plate(0, 400, sceneWidth, 170), down(400, 570, {{0, hour.ground}, {1, hour.ground * .5}}))(scene);
    for (int row = 0; row < 5; ++row)
        for (int i = -9; i <= 9; ++i) {
            const double y = 412 + row * row * 8., width = 34 + 12 * row;
            painted(plate(480 + (i + row % 2 * .5) * width - width / 2 + 2, y, width - 4, 6 + 4 * row, 4),
                    alpha(hour.light, .1 + .03 * ((i + row) & 1)))(scene);
        }
    stalls(scene, hour, {0x2868d8, 0x18a080}, {ironRobin, waterOtter}).put(scene);
    mirrored(Shape{[side = stalls(scene, hour, {0xd83838, 0x2868d8}, {mossBadger, griffinCub})](cairo_t* c) { side.put(c); }}, sceneWidth / 2)(scene);
    motes(scene, 60, {0, 80}, {960, 560}, {0xffe8a0, hour.light}, 3.6);
    grade(scene, .18, 1.08, .3);
    scene.put(under);
}

}  // namespace art::cslot_tarquessel
