#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

const Matter ice{.relief = Relief::bevelled,
                 .edge = 4,
                 .depth = .7,
                 .ambient = .8,
                 .diffuse = .45,
                 .gloss = .5,
                 .focus = 20,
                 .rim = 1};

void tower(Figure& p, Point foot, double width, double height, double haze) {
    const Colour air = 0xdcecf8;
    const double left = foot.x - width / 2, top = foot.y - height;
    const auto pale = [&](std::uint32_t colour) { return mix(colour, air, haze); };
    p.add(ice, plate(left, top, width, height, 2),
          along({left, 0}, {left + width, 0}, {{0, pale(0xf4fbff)}, {.5, pale(0xc0dcf4)}, {1, pale(0x7aa4cc)}}),
          ashlar({left, top, width, height}, width * .42, int(foot.x)));
    p.add(ice, plate(left - width * .1, top - width * .06, width * 1.2, width * .18, 2), pale(0xffffff));
    const Shape roof = blob({{left - width * .14, top, true},
                             {left + width * .3, top - width * .8},
                             {foot.x, top - width * 2.1, true},
                             {left + width * .7, top - width * .8},
                             {left + width * 1.14, top, true}});
    p.add(ice, roof,
          along({left, 0}, {left + width, 0}, {{0, pale(0x9ad0f8)}, {.5, pale(0x5a9ade)}, {1, pale(0x2c5a9c)}}));
    p.add(ice,
          blob({{left + width * .1, top - width * .4, true},
                {left + width * .34, top - width * .9},
                {foot.x, top - width * 2.12, true},
                {foot.x + width * .06, top - width},
                {left + width * .4, top - width * .6}}),
          pale(0xffffff));
    p.add(matter::cast(metal::silver),
          strand({{foot.x, top - width * 2}, {foot.x, top - width * 2.5}}, width * .07, 1));
    for (double y = top + width * .34; y < foot.y - width * .5; y += width * .95) {
        const Shape window =
            together({plate(foot.x - width * .11, y, width * .22, width * .36), disc({foot.x, y}, width * .11)});
        p.mark(window, mix(0xffd890, air, haze * .6));
        p.lamp({foot.x, y + width * .1}, width * .3, {0xffd890, .35 * (1 - haze)});
    }
}

// Battlements under snow, from the picture's edge to a turret beside the way in.
void wall(Figure& p, double side) {
    const auto x = [side](double off) { return 480 + side * off; };
    Line edge{{x(490), 492, corner}};
    for (double off = 490; off > 150; off -= 24)
        for (const auto& [by, y] : {std::pair{0., 392.}, {14., 392.}, {14., 404.}, {24., 404.}}) edge.push_back({x(off - by), y, corner});
    edge.push_back({x(140), 492, corner});
    p.add(ice, facet(edge), down(392, 470, {0xf4faff, 0xb4d0ec, 0x8cb0d8}), ashlar({0, 388, 960, 110}, 30));
    tower(p, {x(146), 470}, 44, 92, 0);
}

void fir(Figure& p, Point foot, double height) {
    for (int i = 0; i < 6; ++i) {
        const double y = foot.y - height * (.08 + i * .15), half = height * (.27 - i * .04), drop = height * .23;
        const auto tier = [&](double lift, double narrow) {
            return blob({{foot.x, y - drop - lift, true},
                         {foot.x - half * .5 * narrow, y - drop * .4 - lift},
                         {foot.x - half * narrow, y - lift, true},
                         {foot.x - half * .4, y - drop * .12 - lift},
                         {foot.x, y + drop * .04 - lift},
                         {foot.x + half * .4, y - drop * .12 - lift},
                         {foot.x + half * narrow, y - lift, true},
                         {foot.x + half * .5 * narrow, y - drop * .4 - lift}});
        };
        p.add(matter::leaf, tier(0, 1), 0x3a6a8a);
        p.add(matter::cloth, tier(height * .026, .9),
              along({foot.x - half, 0}, {foot.x + half, 0}, {0xffffff, 0xd4e6f6}));
    }
}

}  // namespace

void snowPalace(Layer& picture, Scene scene) {
    const Point sun{480, 170};
    sky(picture, {{0, 0x7ab0e0}, {.3, 0xbcdcf4}, {.56, 0xfff6ec}, {1, 0xdfe9f4}}, {sun, 0xfffaf0, .5},
        {.colour = white, .amount = .4, .stretch = 4.5, .lowest = 330, .seed = 10});
    painted(disc(sun, 46), around(sun, 46, {{0, white}, {.85, 0xfffaf0}, {1, {0xffffff, 0}}}))(picture);
    Layer peaks(picture, {0, 0, 960, 640});
    painted(facet("-20,500 -20,250 70,180 130,240 220,140 300,270 360,250 440,330 540,336 620,240 670,262 760,130 "
                  "850,250 910,190 980,270 980,500"),
            down(130, 460, {0xf0f8ff, 0xa8c8e6}))(peaks);
    carve(peaks, {.width = 48, .ledge = 90, .light = white, .shade = 0x6c98c8, .strength = .55, .seed = 5});
    peaks.put(picture);
    mist(picture, 330, 470, white, .7);

    Figure palace(picture, {0, 0, 960, 640});
    for (const auto& [x, width, height, haze] : {std::tuple{330., 30., 130., .5},
                                                 {630., 30., 136., .5},
                                                 {270., 38., 190., .3},
                                                 {690., 38., 196., .3},
                                                 {120., 56., 300., .05},
                                                 {840., 56., 296., .05},
                                                 {196., 50., 220., .1},
                                                 {764., 50., 226., .1},
                                                 {48., 48., 214., .1},
                                                 {912., 48., 220., .1}})
        tower(palace, {x, 452}, width, height, haze);
    for (const double side : {-1., 1.}) wall(palace, side);
    place(picture, palace.canvas, 4);
    ridge(picture,
          {.y = 462, .height = 26, .width = 150, .crest = 0xffffff, .foot = 0xc4dcf2, .fade = 160, .roughness = 0, .seed = 11});
    clipped(plate(0, 470, 960, 170), sand({.horizon = 446, .bottom = 640, .light = white, .shade = 0x5c88c4}))(picture);
    Figure firs(picture, {0, 0, 960, 640});
    for (const auto& [x, y, height] : {std::tuple{238., 520., 120.},
                                       {728., 522., 126.},
                                       {40., 600., 240.},
                                       {146., 596., 170.},
                                       {920., 604., 246.},
                                       {812., 594., 166.}})
        contactShade({x + height * .12, y + 2}, height * .42, height * .07, {0x3c68a8, .7})(picture), fir(firs, {x, y}, height);
    place(picture, firs.canvas, 5);
    motes(picture, 190, {0, 0}, {960, 640}, {0xffffff, 0xe0f4ff}, 4.6);
    settle(picture, scene, 0x24344f);
}

}  // namespace art
