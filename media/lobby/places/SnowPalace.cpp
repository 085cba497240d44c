#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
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

// What lies on a ledge, hanging over its edge here and there.
void snowOn(Figure& p, Point left, Point right, double thick) {
    const double wide = right.x - left.x;
    Line edge{{left.x, left.y, corner}, {left.x + wide * .1, left.y - thick * .8}, {left.x + wide * .5, left.y - thick},
              {right.x - wide * .1, left.y - thick * .8}, {right.x, right.y, corner}};
    const int drips = 5;
    for (int i = 0; i < drips; ++i) edge.push_back({right.x - wide * (i + .5) / drips, left.y + thick * (i % 2 ? .1 : .55 + .3 * noise(i, left.x))});
    p.add(matter::porcelain, blob(edge), down(left.y - thick, left.y + thick, {0xffffff, 0xcfe4fa}));
}

void spire(Figure& p, const Tower& t) {
    p.add(matter::lacquered, blob({t.at(-.66, 0, corner), t.at(-.24, .8), t.at(0, 2.2, corner), t.at(.24, .8), t.at(.66, 0, corner)}),
          t.lit(0x7ac8ff, 0x2a78e0, 0x14388c));
    p.add(matter::porcelain, blob({t.at(-.25, .84, corner), t.at(-.1, 1.4), t.at(0, 2.22, corner), t.at(.1, 1.4), t.at(.25, .84, corner), t.at(.12, .66),
                                   t.at(0, .92), t.at(-.14, .62)}), t.pale(0xffffff));
    p.add(matter::cast(metal::gold), strand({t.at(0, 2.1), t.at(0, 2.6)}, t.width * .08, 1));
    p.add(matter::cast(metal::gold), disc(t.at(0, 2.3), t.width * .07));
}

void battlements(Figure& p, const Tower& t) {
    for (double x = -.62; x < .54; x += .31) {
        p.add(matter::porcelain, plate(t.at(x, 0).x, t.at(0, .26).y, t.width * .2, t.width * .3, 1.5), t.lit(0xffffff, 0xc4dcf4, 0x8ab0dc));
        snowOn(p, t.at(x - .02, .24), t.at(x + .22, .24), t.width * .07);
    }
}

void flag(Figure& p, const Tower& t) {
    p.add(matter::cast(metal::gold), strand({t.at(0, 0), t.at(0, 1.5)}, t.width * .06, 1.4));
    p.add(matter::silk, blob({t.at(0, 1.46, corner), t.at(.5, 1.5), t.at(.95, 1.24, corner), t.at(.45, 1.12), t.at(0, .98, corner)}), t.pale(0xe8305a));
}

void dome(Figure& p, const Tower& t) {
    const Shape onion = blob({t.at(-.48, 0, corner), t.at(-.62, .42), t.at(-.34, .9), t.at(0, 1.5, corner), t.at(.34, .9), t.at(.62, .42),
                              t.at(.48, 0, corner)});
    p.add(matter::lacquered, onion, t.lit(0xffe89a, 0xf0a42c, 0x9a4a14), [&](cairo_t* c) {
        for (int rib = -2; rib <= 2; ++rib) drawn(curve({t.at(rib * .2, 0), t.at(rib * .25, .44), t.at(0, 1.44)}), {0x8a4410, .5}, t.width * .025)(c);
    });
    p.add(matter::porcelain, blob({t.at(-.42, .78, corner), t.at(-.22, 1.06), t.at(0, 1.52, corner), t.at(.22, 1.06), t.at(.42, .78, corner), t.at(.26, .62),
                                   t.at(.12, .84), t.at(-.06, .58), t.at(-.24, .8)}), t.pale(0xffffff));
    p.add(matter::cast(metal::gold), strand({t.at(0, 1.44), t.at(0, 1.86)}, t.width * .07, 1));
}

void tower(Figure& p, const Tower& t) {
    const double left = t.at(-.5, 0).x, top = t.at(0, 0).y, width = t.width;
    const Area wall{left, top, width, t.height};
    p.add(matter::porcelain, plate(wall, 2), along(t.at(-.5, 0), t.at(.5, 0), {{0, t.pale(0xe8f4ff)}, {.25, t.pale(0xffffff)}, {.6, t.pale(0xa8ccf0)},
                                                                               {1, t.pale(0x4a78b8)}}), [&](cairo_t* c) {
        Dice dice(int(t.foot.x));
        for (int i = 0; i < t.height * width / 320; ++i)  // a few stones show through the rime
            painted(plate(dice.between(left, left + width), top + 9 * std::floor(dice.between(2, t.height / 9)), width * dice.between(.12, .24), 7, 2),
                    {0x5a88c0, .28})(c);
    });
    p.add(matter::porcelain, plate(left - width * .1, top - width * .04, width * 1.2, width * .18, 2), t.lit(0xffffff, 0xc4dcf4, 0x7aa0d0));
    if (t.top == Top::spire) spire(p, t);
    else battlements(p, t);
    if (t.top == Top::crown) flag(p, t);
    if (t.top == Top::dome) dome(p, t);
    if (t.top != Top::crown) snowOn(p, {left - width * .13, top + width * .02}, {left + width * 1.13, top + width * .02}, width * .13);
    for (double y = top + width * .42; y < t.foot.y - width * .6; y += width * 1.2) {
        const Point middle{t.foot.x, y};
        const auto pane = [&](double half) { return together({plate(middle.x - half, y, half * 2, width * .42), disc(middle, half)}); };
        p.add(matter::porcelain, pane(width * .2), t.pale(0xf4faff));
        p.mark(pane(width * .145), down(y - width * .14, y + width * .42, {{0, mix(0xff8a2a, 0xdcecf8, t.haze * .5)},
                                                                           {1, mix(0xfff4b0, 0xdcecf8, t.haze * .5)}}));
        p.mark(plate(middle.x - width * .016, y - width * .14, width * .032, width * .56), 0x8a4a1c);
        snowOn(p, middle + Point{-width * .24, width * .46}, middle + Point{width * .24, width * .46}, width * .07);
        p.lamp(middle + Point{0, width * .16}, width * .62, {0xffb04a, .6 * (1 - t.haze)});
    }
}

// Battlements under snow, from the picture's edge to a turret beside the way in.
void wall(Figure& p, double side) {
    const auto x = [side](double off) { return 480 + side * off; };
    Line edge{{x(490), 492, corner}};
    for (double off = 490; off > 150; off -= 24)
        for (const auto& [by, y] : {std::pair{0., 392.}, {14., 392.}, {14., 404.}, {24., 404.}}) edge.push_back({x(off - by), y, corner});
    edge.push_back({x(140), 492, corner});
    p.add(ice, facet(edge), down(392, 470, {0xffffff, 0xb4d4f4, 0x7aa4d8}));
    tower(p, {{x(146), 470}, 44, 92, 0});
}

// Her spell: frost that flows, and glitters.
void frost(Layer& picture, const Line& way, double from, double to) {
    Layer light = picture.blank();
    painted(strand(way, from, to), white)(light);
    shadow(picture, light, {0x2ac8ff, .8}, {0, 0}, 16, 1.2);
    Layer band = picture.blank();
    painted(strand(way, from, to), {0x8af0ff, .8})(band);
    for (const double share : {.6, .26}) painted(strand(way, from * share, to * share), {share > .5 ? 0xc8fbff : 0xffffffu, .8})(band);
    blur(band, 2);
    band.put(picture);
    Dice dice(int(way[0].x));
    for (const Point at : placesAlong(way, 5)) {
        const Point spark = at + Point{dice.between(-.6, .6), dice.between(-.7, .7)} * std::max(from, to);
        painted(star(spark, 4, dice.between(2, 9), 1, dice.between(0, 1)), {0xffffff, .95})(picture);
    }
}

}  // namespace

void snowPalace(Layer& picture, Scene scene) {
    sky(picture, {{0, 0x0c1448}, {.26, 0x24388a}, {.46, 0x6a78c8}, {.6, 0xe8b8d8}, {1, 0xa8b8e8}}, {{480, 330}, 0xffd8e8, .3},
        {.colour = 0x6a80c8, .amount = .25, .stretch = 4.5, .lowest = 330, .seed = 10});
    stars(picture, 160, 260);
    Layer peaks(picture, {0, 0, 960, 640});
    painted(facet("-20,500 -20,250 70,180 130,240 220,140 300,270 360,250 440,330 540,336 620,240 670,262 760,130 "
                  "850,250 910,190 980,270 980,500"),
            down(130, 460, {0x8a9ae0, 0xa8b0e0}))(peaks);
    carve(peaks, {.width = 110, .ledge = 260, .light = 0xd0d8ff, .shade = 0x4a60b0, .strength = .4, .seed = 5});
    peaks.put(picture);
    mist(picture, 330, 470, 0xc8c8f0, .7);

    Figure palace(picture, {0, 0, 960, 640});
    for (const auto& [x, width, height, haze, top] : {std::tuple{330., 30., 130., .5, Top::spire},
                                                      {630., 36., 116., .5, Top::dome},
                                                      {268., 44., 170., .3, Top::dome},
                                                      {694., 34., 206., .3, Top::spire},
                                                      {124., 78., 290., .05, Top::spire},
                                                      {846., 84., 232., .05, Top::dome},
                                                      {210., 44., 130., .1, Top::crown},
                                                      {922., 40., 250., .1, Top::spire}})
        tower(palace, {{x, 452}, width, height, haze, top});
    for (const double side : {-1., 1.}) wall(palace, side);
    tint(palace.canvas, filled({0x1c2a80, .5}));
    place(picture, palace.canvas, 4);
    for (const auto& [x, y] : {std::pair{210., 350.}, {268., 306.}, {846., 262.}, {846., 362.}, {922., 226.}, {334., 394.}, {626., 394.}})
        glowSpot(picture, {x, y}, 44, {0xffa040, .5});  // lamps behind its panes
    ridge(picture, {.y = 462, .height = 26, .width = 150, .crest = 0xb8c8f8, .foot = 0x6a80d0, .fade = 170, .roughness = 0, .seed = 11});
    clipped(plate(0, 470, 960, 170), sand({.horizon = 446, .bottom = 640, .light = 0xe0e8ff, .shade = 0x34489a}))(picture);
    if (scene == Scene::login) {
        // From her hand behind the form to the tower, which turns to ice where it is touched.
        const Area frozen{84, 196, 80, 256};
        painted(plate(frozen, 3), along({84, 0}, {164, 0}, {{0, {0xe8fdff, .85}}, {.3, {0x5ae0ff, .7}}, {.7, {0x1c90e8, .75}}, {1, {0x0c3ca8, .8}}}),
                [](cairo_t* c) {
            for (const double x : {92., 112., 150.}) painted(facet({{x, 190}, {x + 9, 190}, {x + 2, 460}, {x - 5, 460}}), {0xffffff, .34})(c);
        })(picture);
        painted(blob("56,462 | 84,446 124,450 164,445 196,462 | 124,472 |"), down(444, 470, {0xe8f4ff, 0x8a9ce0}))(picture);
        glowSpot(picture, {124, 330}, 220, {0x2ab0ff, .4});
        frost(picture, {{778, 352}, {716, 306}, {620, 330}, {470, 430}, {330, 452}, {250, 420}, {196, 392}, {120, 400}, {66, 372}}, 26, 50);
        frost(picture, {{176, 330}, {124, 326}, {70, 294}}, 48, 40);
        frost(picture, {{172, 256}, {124, 246}, {78, 216}}, 36, 14);
    }
    motes(picture, 130, {0, 0}, {960, 640}, {0xffffff, 0xa8e0ff}, 4.6);
    settle(picture, scene, 0x1c2850);
    enter(picture, scene, {{greeter::snowQueen, {846, 644}, 1.04}, 0x14204c, {0xa8f4ff, .9}});
}

}  // namespace art
