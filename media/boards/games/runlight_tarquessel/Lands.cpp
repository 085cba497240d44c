// The cloud road past mountains, palaces and the sea, and the grounds on which the four foes wait.
#include "media/boards/games/runlight_tarquessel/Cast.h"
#include "media/paint/Noise.h"
#include "media/parts/Flames.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"

namespace art::runlight_tarquessel {

namespace {

struct Land {
    Tones  sky;
    Colour haze, rock, green, cloud;
    enum { mountains, palaces, sea } kind;
};
const Land lands[] = {{{0x3a8ae0, 0x9fd8f8, 0xfff0c8}, 0xb4d8f0, 0x2c6a78, 0x3ca858, 0xa8c0ec, Land::mountains},
                      {{0x5a2c94, 0xf07a6a, 0xffd880}, 0xf0a890, 0x6a3468, 0xff9ac0, 0xe088a0, Land::palaces},
                      {{0x0c2060, 0x2c6ab8, 0x9fe8e8}, 0x5a9cd0, 0x14345c, 0x1c8a78, 0x6a90d0, Land::sea}};

void peak(cairo_t* c, const Land& land, Point top, double width, double haze, Dice& dice) {
    const Colour rock = mix(land.rock, land.haze, haze);
    const double w = width / 2, lean = dice.between(-.2, .2) * w;
    const Shape shape = blob({{top.x - w * 1.3, 600, corner}, {top.x - w * .9, top.y + 190}, {top.x - w * .62, top.y + 120},
                              {top.x - w * .5 + lean, top.y + 30},
                              {top.x + lean, top.y}, {top.x + w * .5 + lean, top.y + 44}, {top.x + w * .8, top.y + 170}, {top.x + w * 1.3, 600, corner}});
    painted(shape, along(top - Point{w, 0}, top + Point{w, 0}, {{0, mix(rock, white, .3)}, {.5, rock}, {1, rock * .72}}), [&](cairo_t* c) {
        for (int i = 0; i < 14; ++i) {
            const Point from = top + Point{dice.between(-w, w), dice.between(20, 240)};
            painted(leaf(from, from + Point{dice.between(-6, 6), 90}, 4), alpha(rock * .55, .35))(c);
        }
        filled(down(top.y + 110, 560, {{0, alpha(land.haze, 0)}, {1, land.haze}}))(c);
    })(c);
    const Colour green = mix(land.green, land.haze, haze);
    for (const Point at : {top + Point{lean, 8}, top + Point{-w * .55, 112}, top + Point{w * .55, 84}})
        foliage(c, dice, at, w * .38, w * .15, 70, 7, green * .6, mix(green, white, .3), at - Point{60, 90});
}

void pagoda(cairo_t* c, Point foot, double width, int floors) {
    Figure house(c, Area{foot.x - width, foot.y - width * (floors * .42 + .5), 2 * width, width * (floors * .42 + .6)});
    for (int floor = 0; floor < floors; ++floor, width *= .82) {
        const double w = width / 2, high = width * .44;
        house.add(matter::paper, plate(foot.x - w * .72, foot.y - high, w * 1.44, high), 0xd02c24, [&](cairo_t* c) {
            for (const double x : {-.44, 0., .44}) painted(plate(foot.x + (x - .12) * w, foot.y - high * .6, w * .24, high * .5, 3), 0xffe090)(c);
        });
        foot.y -= high;
        house.add(matter::lacquer(3), moved(scaled(blob("-1.25,-.1 | -.8,-.08 -.45,-.34 | .45,-.34 | .8,-.08 1.25,-.1 | .9,.2 | -.9,.2 |"),
                                                   {}, w, w), foot), 0xffc030);
    }
    house.add(matter::cast(metal::gold), strand({foot, foot - Point{0, width * .6}}, 8, 1));
    place(c, house.canvas, 2);
}

// Whole billows from edge to edge, so that strips join.
void billows(cairo_t* c, double width, double y, double size, Colour shade, int seed) {
    const int count = int(width / size / 1.1);
    painted(plate(-10, y + size * .3, width + 20, 700), shade)(c);
    for (int pass = 0; pass < 2; ++pass)
        for (int i = pass; i <= count; i += 2) {
            const double luck = i == 0 || i == count ? .5 : noise(i * 7.3, seed), radius = size * (.66 + .36 * luck);
            const Point at{width * i / count, y + size * .5 * (.5 - luck)};
            painted(disc(at, radius), down(at.y - radius, at.y + radius * .8, {{0, white}, {.45, mix(white, shade, .35)}, {1, shade}}))(c);
            drawn(arc(at + Point{0, radius * .1}, radius * .5, pi * 1.05, pi * 1.9), alpha(shade, .7), 3)(c);
        }
}

void strip(cairo_t* c, const Land& land, double width, int seed) {
    Dice dice(seed);
    filled(down(0, 480, land.sky))(c);
    if (land.kind == Land::sea)
        for (int i = 0; i < width / 10; ++i) painted(disc({dice.between(4, width - 4), dice.between(0, 280)}, dice.between(.8, 2)), {0xffffff, .8})(c);
    for (double x = 160; x < width - 160; x += dice.between(220, 380))
        painted(luckyCloud({x, dice.between(120, 220)}, dice.between(.7, 1.3)), {0xffffff, .5})(c);
    if (land.kind == Land::sea) {
        painted(plate(-4, 380, width + 8, 260), down(380, 560, {0x58b8d8, 0x0c3c84}))(c);
        for (int i = 0; i < width / 4; ++i) {
            const Point at{dice.between(30, width - 30), dice.between(386, 540)};
            painted(oval(at, 6 + (at.y - 380) * .12, 1.4), {0xe8ffff, .5})(c);
        }
    }
    for (const double haze : {.65, .15})
        for (double x = dice.between(130, 200); x < width - 130; x += dice.between(130, 240) * (haze > .5 ? .7 : land.kind == Land::mountains ? 1.3 : 2)) {
            const Point top{x, dice.between(190, 300) + (land.kind == Land::mountains ? 0 : 90)};
            if (land.kind == Land::sea && haze > .5) continue;
            if (land.kind == Land::palaces && haze < .5) {
                pagoda(c, {x, 450}, dice.between(130, 170), 3 + int(dice.between(0, 2)));
                painted(luckyCloud({x - 10, 462}, 1.4), down(430, 500, {{0, white}, {1, land.cloud}}))(c);
                continue;
            }
            peak(c, land, top, dice.between(110, 170), haze, dice);
            if (haze < .5 && dice.between(0, 1) < .4) pagoda(c, top + Point{0, 8}, 54, 2);
        }
    billows(c, width, 545, 50, land.cloud, seed);
    billows(c, width, 615, 64, mix(land.cloud, white, .2), seed + 1);
}

// ---------------------------------------------------------------- battle grounds

void seaPalace(Layer& scene) {
    filled(down(0, 640, {0x1ca0d0, 0x0c4c94, 0x061c48}))(scene);
    rays(scene, {480, -120}, 0xb4f4ff, .5, 760);
    for (const auto& [x, width] : {std::pair{270., 150.}, {690., 150.}, {480., 230.}}) pagoda(scene, {x, 500}, width, 4);
    filled({0x0c4c94, .62})(scene);
    ridge(scene, {.y = 510, .height = 20, .crest = 0x3a84b0, .foot = 0x0a2450});
    Figure reef(scene);
    for (int i = 0; i < 7; ++i) coral(reef, {70. + i * 140, 560}, 120, i % 2 ? 0xff7a8a : 0xffb04a, i);
    place(scene, reef.canvas, 2);
    motes(scene, 70, {0, 0}, {960, 560}, {0xc8f4ff}, 6);
}

void webCave(Layer& scene) {
    filled(around({480, 300}, 620, {0x4a8a4c, 0x3a2064, 0x0e0620}))(scene);
    for (const auto& [centre, radius] : {std::pair{Point{480, 290}, 420.}, {{60, 70}, 240.}, {{900, 90}, 220.}})
        for (int i = 0; i < 14; ++i) {
            const double angle = 2 * pi * i / 14, step = 2 * pi / 14;
            drawn(curve({centre, polar(centre, angle, radius)}), {0xe8e0ff, .4}, 2)(scene);
            for (double r = 40; r < radius; r += 44)
                drawn(curve({polar(centre, angle, r), polar(centre, angle + step / 2, r * .92), polar(centre, angle + step, r)}), {0xe8e0ff, .3}, 1.6)(scene);
        }
    Dice dice(5);
    for (double x = -30; x < 1000; x += 46) painted(strand({{x, -40}, {x + 4, dice.between(60, 190)}}, 70, 3), down(0, 190, {0x140a28, 0x4a2c74}))(scene);
    ridge(scene, {.y = 500, .height = 30, .width = 80, .crest = 0x4a2c74, .foot = 0x0e0620, .roughness = .5});
    mist(scene, 420, 640, 0x7af03c, .35);
    motes(scene, 50, {0, 100}, {960, 560}, {0x9aff5a});
}

void flamingMountains(Layer& scene) {
    sky(scene, {0x3a0818, 0xc8301c, 0xffb040}, {{480, 330}, 0xffe090}, {0x4a1018, .45});
    ridge(scene, {.y = 360, .height = 110, .width = 130, .crest = 0x8a241c, .foot = 0xf07a24, .fade = 190, .roughness = .45});
    Figure fires(scene);
    for (int i = 0; i < 8; ++i) bonfire(fires, {20. + i * 132, 500}, 130, 110 + 70 * noise(i * 3.1, 2), i % 3 - 1);
    fires.canvas.put(scene, .8);
    ridge(scene, {.y = 495, .height = 22, .width = 110, .crest = 0x5a1414, .foot = 0x1c0608, .roughness = .5, .seed = 4});
    motes(scene, 110, {0, 40}, {960, 560}, {0xffd060, 0xff7a24});
}

void heavensGate(Layer& scene) {
    sky(scene, {0x14184c, 0x4a4cb0, 0xf0c890}, {{480, 260}, 0xfff0c0}, {0x9a90d8, .35});
    rays(scene, {480, 260}, 0xffe8a0, .4, 560);
    Figure gate(scene);
    for (const double x : {300., 400., 560., 660.}) gate.add(matter::porcelain, plate(x - 15, 220, 30, 320), 0xe8e0f8);
    for (const auto& [y, w] : {std::pair{230., 210.}, {170., 130.}}) {
        gate.add(matter::lacquer(3), plate(480 - w, y, 2 * w, 34), 0x3a54b8);
        gate.add(matter::forged(metal::gold, 4),
                 moved(scaled(blob("-1.25,-.7 | -.95,-.4 -.7,-1 | .7,-1 | .95,-.4 1.25,-.7 | 1.05,.2 | -1.05,.2 |"), {}, w, 34), {480, y}));
    }
    gate.canvas.put(scene, .8);
    cairo_save(scene);
    cairo_translate(scene, -32, 0);
    billows(scene, 1024, 520, 56, 0x8a84c8, 3);
    billows(scene, 1024, 610, 70, 0x6a64b0, 4);
    cairo_restore(scene);
}

}  // namespace

void cloudRoad(Layer& scene) { strip(scene, lands[0], 960, 1); }

void addLands(Gallery& gallery, const boards::JourneySpec& journey) {
    for (std::size_t i = 0; i < journey.sceneries.size(); ++i)
        for (int half = 0; half < 2; ++half)
            gallery.add(journey.sceneries[i].strips[half].name, [=](cairo_t* c, const Wanted& wanted) {
                cairo_scale(c, .5, .5);
                strip(c, lands[i], 2 * wanted.size.w, int(i) * 10 + half * 3 + 1);
            });
    constexpr void (*grounds[])(Layer&) = {seaPalace, webCave, flamingMountains, heavensGate};
    for (std::size_t i = 0; i < journey.bosses.size(); ++i)
        gallery.add(journey.bosses[i].ground, [draw = grounds[i]](cairo_t* c, const Wanted&) {
            cairo_scale(c, .5, .5);
            cairo_translate(c, -boards::journey::ground.x, -boards::journey::ground.y);
            Layer scene(c);
            draw(scene);
            scene.put(c);
        });
}

}  // namespace art::runlight_tarquessel
