// A temple terrace between the dragon's storm and the tiger's sunset.
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/Felt.h"
#include "media/tables/cards/Beasts.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/Props.h"

namespace art::casino_dragontiger {

namespace {

constexpr Hue lacquer{0xd8483c, 0x8c1420, 0x400814};
constexpr double terraceAt = 316;

void stormAndSunset(Layer& stage) {
    Layer storm = stage.blank(), bolt = stage.blank();
    sky(stage, {{0, 0x5a1c48}, {.25, 0xe8541c}, {.5, 0xffc860}, {1, 0xffc860}}, {{850, 235}, 0xffc060}, {0x8a2038, .5, 3.4, 260, 5});
    painted(disc({880, 226}, 30), 0xfff4c8)(stage);
    sky(storm, {{0, 0x080c30}, {.3, 0x1c3c9c}, {.5, 0x4a88d8}, {1, 0x4a88d8}}, {{80, 130}, 0x70b0ff, .6}, {0x0c1440, .8, 2.2, 280, 2});
    for (const Line& fork : {Line{"96,66 | 74,112 | 92,124 | 58,176 | 72,186 | 44,250"}, {"74,112 | 40,132 | 44,146 | 16,172"}})
        painted(strand(fork, fork.size() > 4 ? 5 : 2.6, .8), white)(bolt);
    shadow(storm, bolt, 0x8ac8ff, {}, 9, 3);
    bolt.put(storm);
    fade(storm, filled(along({330, 0}, {630, 0}, {{0, white}, {1, {0xffffff, 0}}})));
    storm.put(stage);
    ridge(stage, {.y = 262, .height = 40, .width = 110, .crest = {0x3a2458, .7}, .foot = {0x6a4a7c, .5}, .roughness = .4, .seed = 3});
}

void pagoda(cairo_t* c, Point foot, double width) {
    for (int storey = 0; storey < 4; storey++) {
        const double w = width * (1 - storey * .17), y = foot.y - storey * width * .56;
        const Shape roof = blob({{foot.x - w, y - width * .5, corner}, {foot.x - w * .55, y - width * .46}, {foot.x, y - width * .78, corner},
                                 {foot.x + w * .55, y - width * .46}, {foot.x + w, y - width * .5, corner}, {foot.x + w * .6, y - width * .32},
                                 {foot.x - w * .6, y - width * .32}});
        painted(together({plate(foot.x - w * .45, y - width * .5, w * .9, width * .5), roof}), 0x24102c)(c);
        painted(plate(foot.x - w * .12, y - width * .27, w * .24, width * .17), 0xffc860)(c);
    }
    painted(strand({{foot.x, foot.y - width * 2.3}, {foot.x, foot.y - width * 3}}, 3, .6), 0x24102c)(c);
}

void balustrade(Layer& stage) {
    Figure rail(stage, Area{0, 250, 960, 90});
    const Paint red = glazed(264, 340, lacquer);
    for (double x = 0; x < 960; x += 40) rail.add(matter::cast(metal::gold), drawn(plate(x + 8, 294, 24, 14, 3), white, 2.4));
    for (const double y : {284., 310.}) rail.add(matter::lacquer(3), plate(-5, y, 970, 9), red);
    for (double x = 0; x <= 960; x += 120) {
        rail.add(matter::lacquer(3), plate(x - 7, 274, 14, 48, 2), red);
        rail.add(matter::cast(metal::gold), together({disc({x, 268}, 7.5), leaf({x, 270}, {x, 254}, 5)}));
    }
    place(stage, rail.canvas, 5);
}

void scene(Layer& stage) {
    stormAndSunset(stage);
    pagoda(stage, {918, 296}, 40);
    pagoda(stage, {96, 296}, 26);
    Layer cloth(stage, Area{0, terraceAt, 960, 640 - terraceAt});
    filled(along({0, 0}, {960, 0}, {0x12246c, 0x1c3488, 0x3c1c50, 0x8a2c14, 0x70200c}))(cloth);
    filled(down(terraceAt, 600, {{0, {0, 0}}, {1, {0x080410, .6}}}))(cloth);
    weave(cloth);
    cloth.put(stage);
    // Of their bodies only this is seen behind the rail.
    Figure bodies(stage, Area{20, 170, 920, 150});
    const Line coil{"20,330 44,236 92,214 138,244 150,330"};
    for (const Point spike : placesAlong(coil, 17)) bodies.add(matter::horn, leaf(spike, spike + (spike - Point{92, 300}) * .34, 7, 2), 0xff9a3c);
    bodies.add(matter::hide, strand(coil, 40, 34), 0x2f7ff0,
        scales({10, 190}, {180, 340}, 11, 1.2, [](Point at) { return mix(0x6ac0ff, 0x16349c, (at.y - 205) / 110); }));
    bodies.add(matter::fur, blob("690,340 | 700,262 760,236 830,252 868,340 |"), down(236, 330, {0xffc058, 0xf07c18, 0x9a3808}), all({
        painted(strand("740,236 746,264 738,290", 10, 1), 0x24100c), painted(strand("778,234 786,266 780,296", 11, 1), 0x24100c),
        painted(strand("816,242 820,270 812,296", 10, 1), 0x24100c)}));
    const Line tail{"858,318 898,300 906,258 884,226 896,196"};
    bodies.add(matter::fur, strand(tail, 20, 13), 0xf5841c, drawn(rungs(tail, 20, 13, 7), 0x24100c, 6));
    bodies.outline({0x140a20, .9}, 1.4);
    place(stage, bodies.canvas, 3);
    balustrade(stage);
}

// Both lean over the rail, a foot upon it.
void lean(cairo_t* c, const Drawing& head, const std::function<void(Figure&)>& foot) {
    placed(head, {}, 1.05)(c);
    Figure figure(c, Area{0, 150, 210, 60});
    foot(figure);
    figure.outline({0x140a20, .9}, 1.3);
    place(c, figure.canvas, 2);
}

void dragon(cairo_t* c, Luck luck) {
    lean(c, dragonIn(luck, 176), [](Figure& figure) { dragonClaw(figure, {40, 184}, 17), dragonClaw(figure, {128, 184}, 16); });
}

void tiger(cairo_t* c, Luck luck) {
    placed([=](cairo_t* c) {
        lean(c, tigerIn(luck, 176), [=](Figure& figure) {
            tigerPaw(figure, {40, 184}, 17);
            if (luck != Luck::glad) tigerPaw(figure, {132, 184}, 17);
        });
    }, {210, 0}, -1, 1)(c);
}

// Lacquer in a frame of gold, with a key pattern in its corners.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    panel(c, area, corner, hue, {&metal::gold, std::min(5., area.h * .07)});
    if (area.h < 50 || corner * 2 >= area.h) return;
    const Shape key = moved(curve("0,30 | 0,0 | 18,0 | 18,12 | 7,12 | 7,6 | 34,6"), {area.x + 13, area.y + 13});
    const Shape upper = together({key, mirrored(key, area.middle().x)});
    drawn(together({upper, turned(upper, area.middle(), pi)}), {0xffd45c, .75}, 2)(c);
}

// Nose to nose, a card under each chin.
void hero(Figure& figure) {
    figure.mark(placed(dragonBust, {0, 4}, .47));
    figure.mark(placed(tigerBust, {180, 4}, -.47, .47));
    const Shape cloud = together({disc({13, 94}, 9), disc({28, 92}, 12), disc({44, 96}, 10), plate(2, 94, 58, 13, 6.5)});
    const Shape curls = together({curve("20,98 21,88 30,86 33,94 27,96"), curve("40,101 44,93 50,97"), curve("8,99 11,92 16,95")});
    figure.twins(matter::paper, cloud, down(80, 108, {0xfffaf0, 0xffd0a0}), drawn(curls, 0xe07a48, 1.5));
    figure.stamp([](cairo_t* c) { card(c, {62, 102}, 36, {king, Suit::spade}, -.2); });
    figure.stamp([](cairo_t* c) { card(c, {118, 102}, 36, {9, Suit::heart}, .2); });
}

}  // namespace

GameLook tile() { return {"casino_dragontiger", "Dragon Tiger", 0xe8641e, 0x2f6fe0, metal::gold, hero, typeface::saloon, "龙虎", "Rồng Hổ", {}, "เสือมังกร"}; }

CardLook look() {
    return {.table = tableLookOf(tile(), polished(lacquer), 0x6a5ac0, 0x34248a, 0xffd45c),
            .back = lacquer, .ground = {0x6a5ac0, 0x241850, 0x100a2c},
            .sides = {hue::red, {0xffd070, 0xe8841e, 0x8a3806}}, .tie = hue::green,
            .scene = scene, .surface = surface,
            .onlookers = {{"dragon", dragon}, {"tiger", tiger}}};
}

}  // namespace art::casino_dragontiger
