/*
 * Paints an orange grove in low sunlight, with a path between rows of trees and a near foreground
 * framed by boughs. The trees shrink towards a shared horizon and fade into a warm haze as they
 * recede. The foreground is built in two figures side by side: the boughs with their butterflies
 * are laid down before the finishing step, the fruit and coins at the lower edge after it. The
 * login scene alone gets a hedgehog, as the very last step.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/places.h"
#include "media/parts/Citrus.h"
#include "media/parts/Coins.h"
#include "media/parts/Ground.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art {

namespace grove {

constexpr Point sun{480, 250};
constexpr double horizon = 350;
const LeafColours leaves{0x0c4a1c, 0x6ad04a};

void tree(Layer& picture, SeededRandom& random, Point foot, double size, double haze) {
    const auto hazed = [haze](Colour colour) { return mix(colour, 0xf8e0a0, haze); };
    const Point crown = foot - Point{0, size * 1.45};
    // The shadow slides away from the middle, where the sun is: a foot at x 815 moves it about 27
    // to the right, one at 145 as far to the left.
    const Point shade = foot + Point{(foot.x - 480) * .08, size * .06};
    contactShade(shade, size * 1.1, size * .19, {0x0c3c10, .75})(picture);
    painted(strand({foot, foot + Point{size * .04, -size * .5}, crown}, size * .17, size * .1), hazed(0x5a3014))(picture);
    painted(oval(crown, size * .8, size * .7), hazed(0x0c3c18))(picture);
    foliage(picture, random, crown, size, size * .88, 700, size * .085, hazed(0x0c4a1c), hazed(0x8ad84a), sun);
    for (int i = 0; i < 50; ++i) {
        // Turning by 2.4 radians a step, close to the golden angle, with a radius that grows as a
        // square root, spreads the 50 spots evenly over the crown instead of crowding its middle.
        const Point at = crown + dial(i * 2.4, size * .86 * std::sqrt((i + .5) / 50)) + Point{random.between(-.06, .06) * size, 0};
        // Two spots in five become oranges, so a tree has 20 oranges and 30 blossoms. The
        // gradient's centre sits up and left of the fruit's, which puts the highlight there and
        // the darkest colour at the lower right.
        if (i % 5 < 2)
            painted(disc(at, size * .08), around(at - Point{size, size} * .025, size * .11,
                                                 {{0, 0xffe07a}, {.5, hazed(0xff8a1a)}, {1, hazed(0xc84408)}}))(picture);
        else
            for (int petal = 0; petal < 6; ++petal)  // five petals, and then the middle of the blossom
                painted(disc(at + dial(petal * 1.257 + i, petal < 5 ? size * .026 : 0), size * (petal < 5 ? .024 : .014)),
                        petal < 5 ? 0xfffaf0 : 0xffc83a)(picture);
    }
}

void bough(Figure& p, double side) {
    // Coordinates are given for the left bough: a side of -1 leaves x as it is, and 1 mirrors it
    // to 960 - x.
    const auto at = [side](double x, double y) { return Point{480 + side * (480 - x), y}; };
    const Line stem{at(-20, 70), at(80, 52), at(180, 20), at(270, -10)}, twig{at(-20, 120), at(30, 170), at(50, 250)};
    // The seeds are 4 and 6, so the leaves of the two boughs are not mirror images.
    SeededRandom random(int(5 + side));
    for (const Line& line : {stem, twig}) {
        p.add(matter::wood, strand(line, 13, 5), 0x6a3c1c);
        for (const Point root : placesAlong(line, 17))
            greenLeaf(p, root, root + dial(random.between(0, 2 * pi), random.between(54, 82)), 15, leaves, random.between(-8, 8));
    }
    for (const auto& [x, y, radius] : {std::tuple{58., 118., 38.}, {150., 84., 31.}}) orange(p, at(x, y), radius);
    for (const auto& [x, y, radius] : {std::tuple{104., 44., 23.}, {20., 48., 19.}, {204., 30., 19.}, {26., 190., 22.}, {84., 196., 16.}})
        blossom(p, at(x, y), radius, 0xffffff, 5, x);
}

}  // namespace grove

void orangeGrove(Layer& picture, Scene scene) {
    using grove::horizon;
    sky(picture, {{0, 0xff9a3a}, {.28, 0xffc86a}, {.52, 0xfff0b8}, {1, 0xfff0b8}}, {grove::sun, 0xfff4d0, .5},
        {.colour = 0xfff4dc, .amount = .35, .stretch = 4, .lowest = 260, .seed = 17});
    ridge(picture, {.y = 316, .height = 70, .width = 190, .crest = 0xe0b070, .foot = 0xf0dc98, .seed = 5});
    painted(plate(0, horizon, 960, 300), down(horizon, 640, {0xd8e47a, 0x62b034, 0x24701c}),
            turf({.horizon = horizon, .bottom = 640, .light = 0xf0f07a, .shade = 0x1c5a1c}))(picture);
    painted(blob({{474, horizon, corner}, {488, horizon, corner}, {516, 372}, {500, 404}, {530, 452}, {596, 530}, {664, 650, corner},
                  {286, 650, corner}, {344, 560}, {404, 490}, {432, 430}, {470, 392}, {492, 368}}), down(horizon, 640, {0xffe8a8, 0xe0a458, 0xb86c2c}),
            sand({.horizon = horizon, .bottom = 640, .light = 0xffe0a0, .shade = 0x6a2c0c}))(picture);
    SeededRandom random(4);
    // Far trees come first, and within a row the outer ones, so that those nearer the path cover
    // them. The row at depth d is scaled by .68 to the power d.
    for (int depth = 6; depth >= 0; --depth) {
        const double zoom = std::pow(.68, depth);
        for (const double across : {2500., 1800., 1250., 780., 335.})
            for (const double side : {-1., 1.})
                if (across * zoom < 600)
                    grove::tree(picture, random, {480 + side * across * zoom, horizon + 200 * zoom}, 140 * zoom, depth * .1);
    }
    rays(picture, grove::sun, 0xfff0b0, .25, 600);
    grass(picture, {.blades = 900, .y = 646, .rise = 30, .shortest = 16, .longest = 50, .tip = 0x9ae04a, .foot = 0x1c5a14, .gap = 170});

    Figure tools(picture, Area{700, 300, 260, 340});
    for (const double x : {0., 34.}) tools.add(matter::wood, wire({{762 + x, 590}, {796 + x * .7, 360}}, 8), 0xc88a4c);
    // The rungs shift right as they rise and shrink from 28 to 23.8, to follow the ladder's
    // leaning, narrowing rails.
    for (int rung = 0; rung < 8; ++rung)
        tools.add(matter::wood, wire({{766. + rung * 4.2, 566. - rung * 27}, {794. + rung * 3.6, 566. - rung * 27}}, 6), 0xe0a860);
    // The fruit goes in before the crate, whose front then hides the lower part of the bottom row;
    // the upper two oranges rest over that row.
    for (const auto& [x, y] : {std::pair{842., 536.}, {868., 530.}, {894., 536.}, {856., 518.}, {882., 518.}}) orange(tools, {x, y}, 17);
    tools.add(matter::wood, plate(822, 542, 92, 48, 3), 0xc8823c, [](cairo_t* c) {
        for (const double y : {556., 573.}) painted(plate(820, y, 96, 3), {0x4a2008, .7})(c);
    });
    place(picture, tools.canvas, 4);
    Figure boughs(picture, {-60, -60, 1080, 760}), p(picture, {-60, -60, 1080, 760});
    SeededRandom gold(7);
    for (int i = 0; i < 22; ++i) {  // gold coins in the grass, behind the oranges
        const double x = gold.between(186, 292);
        // Even numbers go to the right side and odd ones to the left. The callback draws from the
        // same random sequence as the loop, so when it runs affects the coins that follow.
        p.stamp([&](cairo_t* c) { starCoin(c, {i % 2 ? x : 960 - x, gold.between(604, 626)}, 14, {gold.between(.7, 1.2), pi / 2, double(i)}); });
    }
    for (const double side : {-1., 1.}) {
        grove::bough(boughs, side);
        const auto at = [side](double x, double y) { return Point{480 + side * (480 - x), y}; };
        // Multiplying the angle by the side mirrors the fan of leaves along with its root.
        for (const double angle : {-1.1, -.3, .5}) greenLeaf(p, at(58, 616), at(58, 616) + dial(side * angle, 90), 18, grove::leaves, 6);
        for (const double angle : {-1., -.5, 0., .5, 1.}) greenLeaf(p, at(168, 656), at(168, 656) + dial(side * angle, 98), 21, grove::leaves, 6);
        blossom(p, at(224, 622), 20, 0xffffff);
        if (side < 0) continue;  // oranges lie only at the right
        orange(p, at(46, 604), 46);
        orange(p, at(136, 612), 34);
    }
    // The butterflies join the boughs' figure after both boughs are in it, so they sit on top of
    // the leaves.
    for (const auto& [x, y, size, colour] : {std::tuple{236., 250., 17., 0xff5a9au}, {716., 262., 15., 0x3aa0ffu}, {700., 560., 17., 0xff7a2au}})
        greeter::butterfly(boughs, {x, y}, size, colour);
    place(picture, boughs.canvas, 6);
    motes(picture, 60, {0, 0}, {960, 600}, {0xffffff, 0xfff0c8}, 4);
    finishPlace(picture, scene, 0x6e2a05);
    place(picture, p.canvas, 6);
    // Anything added below this line would show in the login scene alone.
    if (scene != Scene::login) return;  // in a lobby, the hedgehog appears in the banners
    const Point foot{142, 550};  // in a lobby that shows the login's picture, a banner covers this place
    contactShade(foot, 72, 9, {0x0c2c08, .6})(picture);
    putHero(picture, greeter::orangeHedgehog, foot, .6, 0x2a1408, {0xfff0b0, .6});
}

}  // namespace art
