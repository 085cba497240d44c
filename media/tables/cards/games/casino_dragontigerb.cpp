// A shrine in a cave, by torchlight: a bronze door under green patina.
#include "media/parts/Fittings.h"
#include "media/parts/Flames.h"
#include "media/parts/Scenery.h"
#include "media/tables/cards/Beasts.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/Props.h"

namespace art::casino_dragontigerb {

namespace {

constexpr Hue patina{0x58b8a0, 0x246a60, 0x0c2c2c};
constexpr double floorAt = 318;

// Dented by the hammer, and stained.
Drawing hammered(const Area& area, const Hue& hue) {
    return [=](cairo_t* c) {
        Layer sheet(c, area);
        perPixel(sheet, [&](double x, double y) {
            const double dent = noise(x / 6, y / 6, 5) - noise((x + 1.5) / 6, (y + 2) / 6, 5);
            const Colour stained = mix(hue.deep, hue.body, .25 + fractalNoise(x / 44, y / 60, 4, 3));
            return mix(stained, hue.light, std::clamp(.12 + dent * .5, 0., 1.));
        });
        sheet.put(c);
    };
}

void doorLeaf(Figure& figure, const Area& area, double stud) {
    figure.add(matter::forged(metal::bronze, stud * .8), plate(area, stud * .5));
    figure.add(matter::lacquer(stud * .4), plate(area.grown(-stud * 1.5), 2), white, hammered(area, patina));
    for (const double x : {area.x + stud * 3.4, area.x + area.w - stud * 3.4})
        for (double y = area.y + stud * 3.6; y < area.y + area.h - stud * 2; y += stud * 5.4) rivet(figure, {x, y}, stud, metal::bronze);
}

// On 210 x 210: a beast's head on a boss, a ring below it.
Drawing knocker(void (*bust)(cairo_t*)) {
    const Drawing boss = figureOf({210, 210}, [](Figure& figure) {
        ring(figure, {105, 166}, 36, 10, metal::bronze);
        figure.add(matter::forged(metal::bronze, 5), disc({105, 90}, 84));
        figure.add(matter::lacquer(2), disc({105, 90}, 75), white, hammered({20, 5, 170, 170}, {patina.body, patina.deep, 0x061818}));
    }, 0x140c04);
    const Drawing head = clipped(together({disc({105, 90}, 75), plate(0, 0, 210, 130)}), placed(bust, {14, 4}, .9));
    return all({boss, toned(head, {{0, 0x081c1c}, {.2, 0x1c4c44}, {.42, 0x8a5420}, {.68, 0xe09a4a}, {1, 0xfff0c0}})});
}

Drawing tigerKnocker() { return mirrored(knocker(tigerBust), 105); }

void torch(Layer& stage, double x) {
    glowSpot(stage, {x, 160}, 260, {0xff8a28, .42});
    Figure figure(stage, Area{x - 60, 70, 120, 240});
    figure.add(matter::wood, strand({{x, 190}, {x, 284}}, 15, 7), 0x5a3018);
    bonfire(figure, {x, 184}, 40, 78, x < 480 ? .3 : -.3);
    figure.add(matter::forged(metal::bronze, 3), facet({{x - 24, 178}, {x + 24, 178}, {x + 11, 204}, {x - 11, 204}}));
    figure.add(matter::cast(metal::bronze), plate(x - 13, 238, 26, 9, 3));
    place(stage, figure.canvas, 4);
}

void scene(Layer& stage) {
    Layer rock(stage, Area{0, 70, 960, floorAt - 70});
    perPixel(rock, [](double x, double y) {
        const auto height = [](double x, double y) { return std::abs(fractalNoise(x / 110, y / 70, 5, 2) - .5); };
        return mix(0x060c0e, 0x56584a, std::clamp(.2 + height(x, y) * 1.6 + (height(x + 2, y + 2) - height(x, y)) * 14, 0., 1.));
    });
    rock.put(stage);
    Figure door(stage, Area{230, 60, 500, 280});
    door.add(matter::stone, plate(272, 60, 416, floorAt - 56, 8), 0x4c5048);
    doorLeaf(door, {284, 76, 195, floorAt - 76}, 5);
    doorLeaf(door, {481, 76, 195, floorAt - 76}, 5);
    place(stage, door.canvas, 6);

    Layer floor(stage, Area{0, floorAt, 960, 640 - floorAt});
    perPixel(floor, [](double x, double y) {
        const double near = (y - floorAt) / 320 + .5, row = 5 / near, across = (x - 480) / (near * 170) + std::floor(row) * .5;
        const double joint = smooth(0, .03, std::min(std::abs(across - std::round(across)), std::abs(row - std::round(row))));
        return mix(0x0c1614, 0x3c443a, fractalNoise(x / 50, y / 22, 5, 4) * (1.7 - near)) * (.4 + .6 * joint);
    });
    floor.put(stage);
    for (const double x : {62., 886.}) torch(stage, x);
    motes(stage, 40, {10, 76}, {950, 300}, {0xffb050, 0xff7a28}, 2.4);
}

// A hammered plate in a cast rim; a small one is a coin.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    const double rim = std::min(8., area.h * .1);
    Figure figure(c, area.grown(2));
    figure.add(matter::forged(metal::bronze, rim * .6), plate(area, corner));
    figure.add(matter::lacquer(1.5), plate(area.grown(-rim), std::max(2., corner - rim)), white, hammered(area, hue));
    if (area.h >= 50 && corner * 2 < area.h)
        for (const double x : {area.x + 21, area.x + area.w - 21})
            for (const double y : {area.y + 21, area.y + area.h - 21}) rivet(figure, {x, y}, 5, metal::bronze);
    figure.canvas.put(c);
}

// The double door with its two knockers.
void hero(Figure& figure) {
    doorLeaf(figure, {6, 6, 83, 108}, 2.4);
    doorLeaf(figure, {91, 6, 83, 108}, 2.4);
    figure.mark(placed(knocker(dragonBust), {2, 16}, .43));
    figure.mark(placed(tigerKnocker(), {88, 16}, .43));
}

}  // namespace

GameLook tile() { return {"casino_dragontigerb", "Bronze-Door Dragon Tiger", 0x2c7d70, 0xe09a4a, metal::bronze, hero, typeface::sport,
                          "铜门龙虎", "Rồng Hổ Cửa Đồng", {}, "เสือมังกร ประตูสำริด"}; }

CardLook look() {
    return {.table = tableLookOf(tile(), 0x3c9c88, 0x1e5852, 0xffb850),
            .back = {0x3c9c88, 0x1c5c54, 0x0a2828}, .ground = {0x2c7a6c, 0x123e3a, 0x051a1c},
            .sides = {{0xf07868, 0xa82428, 0x500c14}, {0xffc860, 0xc07818, 0x603008}}, .tie = {0x88d878, 0x388c38, 0x124018},
            .scene = scene, .surface = surface, .emblems = {{"dragon", knocker(dragonBust)}, {"tiger", tigerKnocker()}}};
}

}  // namespace art::casino_dragontigerb
