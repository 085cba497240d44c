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

enum class Top { spire, crown, dome };

struct Tower {
    Point foot;
    double width, height, haze;
    Top top = Top::spire;

    Colour pale(std::uint32_t colour) const { return mix(colour, 0xdcecf8, haze); }
    // In widths from the middle, and above the wall's upper edge.
    Node at(double x, double y, bool sharp = false) const { return {foot.x + x * width, foot.y - height - y * width, sharp}; }
    Paint lit(std::uint32_t light, std::uint32_t body, std::uint32_t dark) const {
        return along(at(-.5, 0), at(.5, 0), {{0, pale(light)}, {.5, pale(body)}, {1, pale(dark)}});
    }
};

void spire(Figure& p, const Tower& t) {
    p.add(ice, blob({t.at(-.64, 0, corner), t.at(-.2, .8), t.at(0, 2.1, corner), t.at(.2, .8), t.at(.64, 0, corner)}),
          t.lit(0x9ad0f8, 0x5a9ade, 0x2c5a9c));
    p.add(ice, blob({t.at(-.4, .4, corner), t.at(-.16, .9), t.at(0, 2.12, corner), t.at(.06, 1), t.at(-.1, .6)}), t.pale(0xffffff));
    p.add(matter::cast(metal::silver), strand({t.at(0, 2), t.at(0, 2.5)}, t.width * .07, 1));
}

void battlements(Figure& p, const Tower& t) {
    for (double x = -.58; x < .54; x += .3) p.add(ice, plate(t.at(x, 0).x, t.at(0, .26).y, t.width * .18, t.width * .28, 1.5), t.pale(0xe4f2ff));
}

void flag(Figure& p, const Tower& t) {
    p.add(matter::cast(metal::silver), strand({t.at(0, 0), t.at(0, 1.5)}, t.width * .06, 1.4));
    p.add(matter::silk, blob({t.at(0, 1.46, corner), t.at(.5, 1.5), t.at(.95, 1.24, corner), t.at(.45, 1.12), t.at(0, .98, corner)}), t.pale(0x2a5ac8));
}

void dome(Figure& p, const Tower& t) {
    p.add(ice, blob({t.at(-.5, 0, corner), t.at(-.56, .5), t.at(-.2, .95), t.at(0, 1.4, corner), t.at(.2, .95), t.at(.56, .5), t.at(.5, 0, corner)}),
          t.lit(0xffe0a0, 0xe0a848, 0x9a6420));
    p.add(ice, leaf(t.at(-.32, .3), t.at(0, 1.3), t.width * .12, t.width * .1), t.pale(0xffffff));
}

void tower(Figure& p, const Tower& t) {
    const double left = t.at(-.5, 0).x, top = t.at(0, 0).y, width = t.width;
    p.add(ice, plate(left, top, width, t.height, 2), t.lit(0xf4fbff, 0xc0dcf4, 0x7aa4cc),
          ashlar({left, top, width, t.height}, width * .42, int(t.foot.x)));
    p.add(ice, plate(left - width * .1, top - width * .06, width * 1.2, width * .18, 2), t.pale(0xffffff));
    if (t.top == Top::spire) spire(p, t);
    else battlements(p, t);
    if (t.top == Top::crown) flag(p, t);
    if (t.top == Top::dome) dome(p, t);
    for (double y = top + width * .34; y < t.foot.y - width * .5; y += width * .95) {
        const Point middle{t.foot.x, y};
        p.mark(together({plate(middle.x - width * .11, y, width * .22, width * .36), disc(middle, width * .11)}), mix(0xffd890, 0xdcecf8, t.haze * .6));
        p.lamp(middle + Point{0, width * .1}, width * .3, {0xffd890, .35 * (1 - t.haze)});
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
    tower(p, {{x(146), 470}, 44, 92, 0});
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
    const Point sun{480, 300};
    sky(picture, {{0, 0x12387c}, {.2, 0x2c64b0}, {.42, 0x8ab8e8}, {.56, 0xffe8e0}, {1, 0xdfe9f4}}, {sun, 0xfffaf0, .5},
        {.colour = 0xb8d4f8, .amount = .25, .stretch = 4.5, .lowest = 330, .seed = 10});
    painted(disc(sun, 46), around(sun, 46, {{0, white}, {.85, 0xfffaf0}, {1, {0xffffff, 0}}}))(picture);
    Layer peaks(picture, {0, 0, 960, 640});
    painted(facet("-20,500 -20,250 70,180 130,240 220,140 300,270 360,250 440,330 540,336 620,240 670,262 760,130 "
                  "850,250 910,190 980,270 980,500"),
            down(130, 460, {0xf0f8ff, 0xa8c8e6}))(peaks);
    carve(peaks, {.width = 48, .ledge = 90, .light = white, .shade = 0x6c98c8, .strength = .55, .seed = 5});
    peaks.put(picture);
    mist(picture, 330, 470, white, .7);

    Figure palace(picture, {0, 0, 960, 640});
    for (const auto& [x, width, height, haze, top] : {std::tuple{330., 30., 130., .5, Top::spire},
                                                      {630., 36., 116., .5, Top::dome},
                                                      {268., 44., 170., .3, Top::dome},
                                                      {694., 34., 206., .3, Top::spire},
                                                      {124., 62., 270., .05, Top::spire},
                                                      {846., 84., 232., .05, Top::dome},
                                                      {200., 44., 150., .1, Top::crown},
                                                      {766., 50., 170., .1, Top::crown},
                                                      {44., 66., 190., .1, Top::dome},
                                                      {922., 40., 250., .1, Top::spire}})
        tower(palace, {{x, 452}, width, height, haze, top});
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
