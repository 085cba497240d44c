#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/paint/Clay.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"

namespace art {

namespace avenue {

constexpr Point sun{800, 250};
constexpr double horizon = 380;

void pyramid(cairo_t* c, Point foot, double height) {
    const Point tip = foot - Point{0, height};
    const double sunny = foot.x < 480 ? 1 : -1;
    painted(facet({foot - Point{height * 1.2, 0}, tip, foot + Point{height * 1.2, 0}}), 0xc8845c)(c);
    painted(facet({foot + Point{sunny * height * .4, 0}, tip, foot + Point{sunny * height * 1.2, 0}}), 0xffcc8a)(c);
}

void paving(cairo_t* c) {
    const Shape road = facet({{462, horizon}, {498, horizon}, {790, 640}, {170, 640}});
    painted(road, down(horizon, 640, {0xfff0c0, 0xe6bd72, 0xb87c40}), [](cairo_t* c) {
        for (double x = -3; x <= 3; ++x) drawn(curve({{480 + x * 5, horizon}, {480 + x * 90, 640}}), {0x6a3810, .3}, 1.2)(c);
        for (double near = 250; near > 3; near *= .78) drawn(curve({{0, horizon + near}, {960, horizon + near}}), {0x6a3810, .3}, near / 130)(c);
    })(c);
    for (const double side : {-1., 1.})
        painted(facet({{480 + side * 17, horizon}, {480 + side * 296, 640}, {480 + side * 322, 640}}), {0x18a7ae, .85})(c);
}

// A seated king of stone beside us, so large that only half of him is seen.
void colossus(Layer& picture) {
    const Paint sunny = along({-40, 200}, {220, 300}, {0x5a3460, 0xb87850, 0xffd898});
    Figure p(picture, Area{-120, -60, 360, 760});
    p.contact = {.blur = 9, .strength = .95, .offset = {-5, 9}};
    const auto joints = [](cairo_t* c) {
        for (const double y : {30., 128., 226., 324., 422., 520., 610.}) drawn(curve({{-120, y}, {240, y + 3}}), {0x4a2438, .45}, 2)(c);
    };
    p.add(matter::stone, plate(-120, 90, 120, 620), 0x6a4460, joints);  // his throne's back
    Clay(p).mass(blob("-100,270 | 40,262 130,276 168,310 | 160,440 150,540 | -100,540 |"), .5).swell(oval({70, 340}, 84, 44), 12)
        .finish(matter::stone, all({filled(sunny), joints}));
    p.add(matter::stone, blob("-60,60 | 40,28 100,44 138,92 | 150,200 164,290 | 92,300 | 84,210 | -60,220 |"), sunny, [](cairo_t* c) {  // his headcloth
        for (int i = 0; i < 14; ++i) drawn(curve({{-60, 64. + i * 19}, {60, 50. + i * 18}, {190, 84. + i * 18}}), i % 2 ? Colour{0x2a78a0,
                .75} : Colour{0xf0b840, .6}, 8)(c);
    });
    Clay(p).mass(blob("-60,84 40,66 92,84 112,130 108,190 84,236 48,258 -60,262"), .7).swell(oval({42, 166}, 13, 36, -.06), 22)
        .swell(oval({42, 190}, 20, 11), 14).swell(oval({92, 172}, 24, 26), 7).swell(oval({48, 214}, 34, 11), 14)
        .crease(all({drawn(curve("18,214 48,217 84,210"), white, 4), drawn(curve("60,124 84,112 108,122"), white, 5),
                drawn(curve("62,146 86,138 106,146"), white, 3.4), drawn(curve("62,147 86,155 106,147"), white, 3)}), 6)
        .finish(matter::stone, filled(along({-30, 130}, {112, 190}, {0x6a3c60, 0xc88a58, 0xffe0a8})));
    for (const char* line : {"60,126 84,113 106,122", "60,147 84,137 108,147", "62,147 86,156 108,147", "20,214 48,217 82,211"})
        p.mark(drawn(curve(line), {0x4a1c38, .75}, 3.4));
    p.mark(disc({85, 146}, 6.4), {0x4a1c38, .8});
    p.add(matter::stone, strand("40,256 44,300 40,336", 30, 22), 0xc8905c);  // his beard
    Clay(p).mass(strand("152,318 170,400 150,474", 62, 50), .9).finish(matter::stone, all({filled(sunny), joints}));
    Clay(p).mass(blob("-100,470 | 60,456 180,462 208,486 | 206,560 190,700 | -100,700 |"), .6).finish(matter::stone, all({filled(sunny), joints}));
    Clay(p).mass(blob("84,470 | 120,446 178,448 | 204,462 206,478 | 180,486 90,492 |"), .8).crease(all({drawn(curve("150,458 204,463"), white, 3),
            drawn(curve("150,468 206,471"), white, 3), drawn(curve("146,478 200,480"), white, 3)}), 5).finish(matter::stone, filled(sunny));
    p.outline({0x3a1c38, .7}, 1.2);
    standInLight(p.canvas, 1, {0xfff0b8, .95}, {0x3a1c58, .75}, 4);
    place(picture, p.canvas, 9);
}

}  // namespace avenue

void obeliskAvenue(Layer& picture, Scene scene) {
    using avenue::horizon, avenue::sun;
    sky(picture, {{0, 0x0c6a84}, {.2, 0x4aa8ac}, {.4, 0xf8c08a}, {.58, 0xffd890}, {1, 0xffd890}}, {sun, 0xffe0a0, .6},
        {.colour = 0xffc8a0, .amount = .3, .stretch = 7, .lowest = 300, .seed = 3});
    stars(picture, 40, 90);
    painted(disc(sun, 50), around(sun, 50, {{0, 0xffffff}, {.88, 0xfff0c0}, {1, {0xffe0a0, 0}}}))(picture);
    avenue::pyramid(picture, {820, horizon}, 150);
    ridge(picture, {.y = horizon - 2, .height = 20, .width = 200, .crest = 0xf0b878, .foot = 0xe6bd72, .roughness = .05, .seed = 4});
    painted(plate(0, horizon + 8, 960, 270), down(horizon, 640, {0xf0c884, 0xd89850, 0xa86028}),
            sand({.horizon = horizon, .bottom = 640, .light = 0xfff0b8, .shade = 0x6a2c0c}))(picture);
    avenue::paving(picture);

    rays(picture, sun, 0xfff0c0, .3, 560);
    avenue::colossus(picture);
    motes(picture, 50, {0, 200}, {960, 600}, {0xfff0c8, 0xffffff}, 3);
    settle(picture, scene, 0x57300f);
    const bool waits = scene == Scene::loading;  // below the board
    enter(picture, greeter::palaceCat, {116, 458}, waits ? .38 : .58, 0x0c0818, {0xffe0a0, .9});
    enter(picture, greeter::nileQueen, {waits ? 872. : 862., waits ? 638. : 724.}, waits ? .6 : 1.12, 0x1c0c08, {0xffe0a0, .9});
}

}  // namespace art
