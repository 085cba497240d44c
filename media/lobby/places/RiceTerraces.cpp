#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art {

namespace paddy {

// Five wide mirrors of the sky, each behind its green wall of earth.
void terraces(Layer& picture, Dice& dice) {
    for (int step = 0; step < 5; ++step) {
        const double level = 372 + step * (30 + step * 8.), bank = 7 + step * 4., haze = (4 - step) * .1;
        const auto edge = [&](double x) {
            const double side = (x - 480) / 480;
            return level - side * side * (50 - step * 8) + (noise(x / (190 + step * 50), step * .9, 3) - .5) * (50 + step * 14);
        };
        Line line;
        for (double x = -20; x <= 980; x += 20) line.push_back({x, edge(x)});
        Line field = line;
        field.insert(field.end(), {{980, 700, corner}, {-20, 700, corner}});
        const auto far = [&](Colour colour) { return mix(colour, 0xdcf4c8, haze); };
        painted(blob(field), down(level - 20, level + 40, {{0, far(0x9ad83c)}, {1, far(0x3c8a24)}}))(picture);
        for (double x = 0; x < 960; x += 4 + step)
            drawn(curve({{x, edge(x) + bank * .6}, {x + dice.between(-3, 3), edge(x) - 3 - step * 1.5}}), far(mix(0x3c9a1c, 0xc0f050, dice.between(0, 1))),
                  1.8 + step * .4)(picture);
        painted(moved(blob(field), {0, bank}), down(level, level + 80 + step * 16, {{0, far(0x1c78c0)}, {.5, far(0x5ab8e8)}, {1, far(0xb8e8f4)}}))(picture);
        for (int i = 0; i < 5; ++i) {  // clouds in the water
            const double x = dice.between(0, 960);
            placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xffffff, .5})), {x, edge(x) + bank + 16 + step * 9.}, 60 + step * 26., 5 + step * 3.)(picture);
        }
    }
}

// A bird of paper and bamboo with light shining through; its string leads to 0,0 of the sky's other side.
void birdKite(Figure& p, Point at, double size, Point hand) {
    p.mark(drawn(curve({at, between(at, hand, .5) + Point{0, 60}, hand}), 0x9a1c24, 2.6));
    p.lamp(at - Point{0, size * .2}, size * .9, {0xffd070, .3});  // the sun shines through
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, -.3), at); };
    const auto on = [&](double x, double y) { return at + polar({0, 0}, -.3, x * size) + polar({0, 0}, -.3 + pi / 2, y * size); };
    constexpr std::uint32_t ribbons[] = {0xff3a4a, 0xffc82a, 0x14b8d8};
    for (const int i : {-1, 0, 1})
        p.add(matter::silk, strand({on(i * .1, .4), on(i * .3, 1), on(i * .34 - .5, 1.7), on(i * .6 - .1, 2.4), on(i * .7 - .7, 3.1), on(i * .9 - .4, 3.7)},
                size * .15, size * .05),
              ribbons[i + 1]);
    const Matter sheet{.depth = .3, .ambient = 1.05, .diffuse = .25, .gloss = .2, .rim = .3};
    for (const double side : {-1., 1.}) {
        const Shape wing = scaled(blob(".08,-.3 | .6,-.66 1.3,-.62 1.72,-.1 | 1.44,-.04 1.3,.26 | 1.06,.08 .86,.36 | .64,.14 .44,.4 | .08,.3 |"), {0, 0},
                                  side, 1);
        p.add(sheet, laid(wing), around(at, size * 1.7, {0xfffbd0, 0xffc83a, 0xff5a2a, 0xd01c4a}), [&](cairo_t* c) {
            for (const double x : {.44, .86, 1.3, 1.7})
                drawn(laid(scaled(curve({{.08, -.2}, {x * .7, -.3}, {x, .1}}), {0, 0}, side, 1)), {0x7a2410, .7}, size * .025)(c);
            for (const auto& [x, y] : {std::pair{.5, -.2}, {.94, -.26}, {1.3, -.2}}) {
                painted(laid(disc({side * x, y}, .13)), 0x14b8d8)(c);
                painted(laid(disc({side * x, y}, .06)), 0xfffbe0)(c);
            }
        });
    }
    p.add(sheet, laid(blob("0,-.9 .16,-.6 .2,0 .1,.5 0,.64 -.1,.5 -.2,0 -.16,-.6")), around(at, size * .9, {0xfff0a0, 0xff7a2a, 0xd0203a}));
    for (const double side : {-1., 1.}) p.mark(laid(disc({side * .08, -.6}, .05)), 0x1c1020);
    p.add(matter::paper, laid(facet("-.07,-.8 .07,-.8 0,-1.06")), 0xffe04a);
}

}  // namespace paddy

void riceTerraces(Layer& picture, Scene scene) {
    sky(picture, {{0, 0x2a9ae8}, {.28, 0x8adcf8}, {.5, 0xfff8d0}, {1, 0xf0ffc0}}, {{330, 250}, 0xfffbd8, .4},
        {.colour = white, .amount = .42, .stretch = 3, .lowest = 300, .seed = 23});
    Layer volcano = picture.blank();
    painted(blob("330,380 | 500,286 592,190 | 610,196 632,186 | 730,280 900,380 |"), down(186, 360, {0x6a98c0, 0x8ac0c0, 0xd8f0d0}))(volcano);
    carve(volcano, {.width = 26, .ledge = 200, .light = 0xc8e0e0, .shade = 0x5a88b0, .strength = .3});
    volcano.put(picture);
    ridge(picture, {.y = 338, .height = 40, .width = 170, .crest = 0x7ac090, .foot = 0xd0f0c0, .seed = 13});
    Dice dice(9);
    paddy::terraces(picture, dice);
    mist(picture, 310, 390, 0xfffff0, .4);

    Figure p(picture, {-60, -120, 1080, 800});
    const bool login = scene == Scene::login;
    if (login) paddy::birdKite(p, {820, 170}, 84, {258, 262});  // its string ends in her fist
    else paddy::birdKite(p, {820, 150}, 74, {146, 416});
    p.outline({0x123008, .4}, .7);
    p.canvas.put(picture);
    settle(picture, scene, 0x23480f);
    if (login) enter(picture, greeter::waterBuffalo, {872, 588}, -.46, 0x123008, {0xfffbd0, .8});
    enter(picture, scene, {{greeter::kiteRunner, {158, 620}, 1.08}, 0x123008, {0xfffbd0, .9},
                           login ? Role{} : Role{greeter::waterBuffalo, {850, 618}, -.86}});
}

}  // namespace art
