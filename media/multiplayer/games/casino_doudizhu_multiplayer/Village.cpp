// A rice village at harvest. The table stands in front of the landlord's gate.
#include "media/multiplayer/MultiplayerLook.h"
#include "media/multiplayer/characters.h"
#include "media/multiplayer/games/casino_doudizhu_multiplayer/Plays.h"
#include "media/parts/Eaves.h"
#include "media/parts/Flames.h"
#include "media/parts/Masonry.h"
#include "media/parts/Panels.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/tables/TablePerson.h"
#include "media/tables/Felt.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace art::casino_doudizhu_multiplayer {

static void gate(Figure& figure, double x) {
    const Area wall{x - 132, 94, 264, 66};
    figure.add(matter::stone, plate(wall), 0xf4e8cc, weathered(wall, 13, 4));
    for (const double side : {-1., 1.}) tiledRoof(figure, {x + side * 92, 98}, 48, 15, 0x4c6c74);
    figure.add(matter::wood, plate(x - 46, 66, 92, 96), 0x6a1812);
    for (const double side : {-1., 1.}) {
        const double left = side < 0 ? x - 37 : x + 1;
        figure.add(matter::lacquer(2), plate(left, 74, 36, 88, 1), down(74, 160, {0xd8382a, 0x8c1814}));
        for (int stud = 0; stud < 9; ++stud)
            figure.add(matter::cast(metal::gold), disc({left + 8 + 10. * (stud % 3), 83 + 10. * (stud / 3)}, 2.2));
        figure.add(matter::cast(metal::gold), ring({x + side * 9, 120}, 6, 3.6));
        figure.add(matter::lacquered, plate(x + side * 44 - 5, 62, 10, 100, 3), 0xc02c1c);
        paperLamp(figure, {x + side * 66, 122}, 10, 0xf03820, true);
    }
    figure.add(matter::lacquer(2), plate(x - 56, 56, 112, 15, 2), 0x1c6a78, [x](cairo_t* c) {
        for (double at = -48; at <= 48; at += 12) painted(star({x + at, 63.5}, 4, 5, 2), 0xffd060)(c);
    });
    tiledRoof(figure, {x, 58}, 80, 32, 0x3c5c68);
}

static void farmhouse(Figure& figure, double x, double foot, double size) {
    const auto at = [&](double dx, double dy) { return Point{x, foot} + Point{dx, dy} * size; };
    const Area wall{x - 34 * size, foot - 30 * size, 68 * size, 32 * size};
    figure.add(matter::stone, plate(wall), 0xe8d0a0, weathered(wall, 8, 7));
    figure.add(matter::wood, plate(x - 7 * size, foot - 20 * size, 14 * size, 22 * size), 0x6a3a1c);
    for (const double side : {-22., 22.}) figure.mark(plate(x + (side - 5) * size, foot - 20 * size, 10 * size, 9 * size), 0xffd070);
    figure.add(matter::fur, blob({{at(-46, -24), corner}, at(-28, -46), at(0, -56), at(28, -46), {at(46, -24), corner}, at(0, -29)}),
               down(foot - 56 * size, foot - 24 * size, {0xf0cc78, 0x9a6a28}), [&](cairo_t* c) {
                   for (double straw = -46; straw < 48; straw += 3) drawn(curve({at(straw * .5, -56), at(straw, -22)}), {0x6a4010, .35}, 1)(c);
               });
}

// Rice terraces on a hillside. Each follows the slope and ends in a bank of earth. Some are still green.
static Colour terraces(double x, double y) {
    const double depth = (y - 104) / 536, level = 11 * std::sqrt(std::max(0., depth)) + 2.2 * noise(x / 240, y / 500, 3) + .3 * noise(x / 70, y / 90, 8);
    const double step = std::floor(level), within = level - step, grain = 3 + 9 * depth;
    const double chance = noise(step * 3.7, std::floor((x + 1.7 * y) / 330 + step * .4) * 2.1, 5);
    const double ears = fractalNoise(x / grain, y / (grain * 2.6), 3, 6), rows = .5 + .5 * std::sin((x + 40 * noise(x / 90, step)) / (1.2 + 2.6 * depth));
    if (within > .84) return mix(0x9a7034, 0x5a3a1c, (within - .84) / .16 + .4 * (ears - .5));  // the bank
    const Colour ripe = chance > .62 ? Colour(0x8cb83c) : chance > .35 ? Colour(0xf0bc3c) : Colour(0xe0a030);
    const Colour lit = mix(ripe, 0xfff0a0, .1 + .5 * std::max(0., ears - .38));
    return mix(lit, ripe * .55, .3 * rows * depth + .5 * std::max(0., .12 - within) / .12 + .6 * std::max(0., .5 - ears));
}

static void sheaf(Figure& figure, Point foot, double height) {
    for (int stalk = -6; stalk <= 6; ++stalk) {
        const Point waist = foot + Point{stalk * 1.2, -height * .45}, ear = waist + dial(stalk * .13, height * .5);
        figure.add(matter::horn, wire({foot + Point{stalk * 3.4, 0}, waist, ear}, 3), 0xd8a030);
        figure.add(matter::wax, leaf(ear, ear + dial(stalk * .3, height * .24), 4.4), 0xffd458);
    }
    figure.add(matter::cloth, plate(foot.x - 12, foot.y - height * .48, 24, 8, 4), 0xc02c20);
}

// What is woven into the cloth: clouds along its edge, and in its middle the sun in a wreath of rice.
static void woven(cairo_t* c) {
    Layer print(c);
    constexpr Colour thread{0xffe8a0, .3};
    drawn(oval({480, 400}, 402, 234), thread, 2.4)(print);
    for (int cloud = 0; cloud < 18; ++cloud) {
        const double angle = cloud * pi / 9 + .17;
        const Point at{480 + 374 * std::cos(angle), 400 + 212 * std::sin(angle)};
        for (const auto& [x, radius] : {std::pair{-17., 8.}, {0., 12.}, {17., 8.}}) drawn(arc(at + Point{x, 0}, radius, pi, 2 * pi), thread, 2)(print);
        drawn(curve({at + Point{-26, 0}, at + Point{26, 0}}), thread, 2)(print);
    }
    // The sun in its wreath, between two magpies.
    const Point sun{480, 352};
    painted(disc(sun, 62), around(sun, 62, {{0, 0xfff4b0}, {.6, 0xffc848}, {1, 0xf0902c}}))(print);
    for (int ray = 0; ray < 24; ++ray) painted(leaf(polar(sun, ray * pi / 12, 70), polar(sun, ray * pi / 12, ray % 2 ? 92 : 108), 5), {0xffd050, .9})(print);
    for (const double side : {-1., 1.}) {
        const Line stalk{{480 + side * 10, 500}, {480 + side * 96, 470}, {480 + side * 160, 380}, {480 + side * 132, 270}};
        drawn(curve(stalk), 0xf0c050, 4)(print);
        const Line places = placesAlong(stalk, 15);
        for (std::size_t i = 3; i + 1 < places.size(); ++i)
            for (const double out : {-.6, .6})
                painted(leaf(places[i], polar(places[i], angleOf(places[i - 1], places[i]) + out, 29), 6.4), i % 2 ? 0xffd860 : 0xf8bc40)(print);
        const auto bird = [side](const Shape& shape) { return moved(scaled(shape, {}, side, 1), {480 + side * 236, 330}); };
        painted(bird(strand("10,14 52,44 96,58", 17, 5)), 0x103c78)(print);
        painted(bird(blob("-36,-18 -20,-32 2,-22 30,8 22,26 -4,22 -26,2")), 0x1c4c98, painted(bird(oval({-6, 18}, 24, 13, .6)), 0xfff8e8))(print);
        painted(bird(blob("-10,-10 | 30,4 58,36 | 22,30 2,14")), 0x3c98f0)(print);
        painted(bird(facet("-36,-22 -54,-14 -34,-12")), 0xffc040)(print);
        painted(bird(disc({-26, -20}, 3)), white)(print);
    }
    weave(print);
    print.put(c);
}

// An old herdsman who rides home on a buffalo and plays the flute.
static void herdsman(Figure& figure, Point at) {
    const auto laid = [at](const Shape& shape) { return moved(scaled(shape, {}, .84, .84), at); };
    const Paint hide = down(at.y - 28, at.y + 38, {0x9aa4b4, 0x545c6c});
    for (const char* leg : {"-20,8 -21,22 -20,36", "26,8 25,22 26,36"}) figure.add(matter::hide, laid(strand(leg, 13, 8)), 0x4c5464);
    figure.add(matter::hide, laid(strand("-40,-6 -48,6 -45,22", 5, 3)), 0x4c5464);
    figure.add(matter::hide, laid(together({blob("-42,0 -36,-18 -8,-24 24,-20 40,-6 34,14 -2,18 -36,14"), strand("-32,8 -33,22 -32,37", 14, 9),
        strand("14,8 13,22 14,37", 14, 9)})), hide);
    figure.add(matter::horn, laid(strand("44,-18 34,-32 18,-30", 7, 2)), 0xf0e4cc);
    figure.add(matter::hide, laid(blob("32,-16 44,-22 58,-14 68,2 62,10 48,6 34,2")), hide, painted(laid(disc({66, 6}, 9)), 0xd0b0b4));
    figure.add(matter::horn, laid(strand("48,-20 42,-36 28,-40", 7, 2)), 0xfff4dc);
    figure.add(matter::hide, laid(leaf({42, -12}, {30, -6}, 4)), 0x6c7484);
    figure.mark(laid(disc({54, -8}, 3)), 0x1c1418), figure.mark(laid(disc({53, -9}, 1)), white);
    figure.add(matter::cloth, laid(strand("-6,-26 4,-22 10,-8", 12, 8)), 0x3a6ad0);
    figure.add(matter::cloth, laid(strand("-6,-24 -6,-36 -3,-46", 17, 13)), 0xe8402c);
    figure.add(matter::skin, laid(disc({0, -55}, 10)), 0xf4c090);
    figure.add(matter::fur, laid(blob("-4,-49 | 6,-50 11,-47 | 8,-36 2,-29 -3,-38")), 0xf4f4fc);
    figure.mark(drawn(laid(arc({4, -56}, 2.6, pi + .3, 2 * pi - .3)), 0x3a2018, 1.6));
    figure.add(matter::wood, laid(wire("8,-50 30,-44", 3.4)), 0xe8d070);
    figure.add(matter::cloth, laid(wire("-3,-42 8,-38 18,-46", 6)), 0xf05a44);
    figure.add(matter::wood, laid(blob("-18,-58 | 0,-74 18,-58 | 0,-54 |")), 0xf4d070);
    for (const Point note : {Point{40, -62}, {52, -50}}) figure.mark(laid(together({oval(note, 3.4, 2.6), plate(note.x + 2, note.y - 12, 1.6, 12)})), 0x3a2018);
}

static void ducks(Figure& figure, Point at) {
    figure.mark(painted(oval(at + Point{0, 14}, 58, 20), down(at.y - 6, at.y + 34, {0xb8f0f4, 0x4cb4cc})));
    for (const auto& [x, y, size, colour] : {std::tuple{-24., 2., 1., 0xffffffu}, {20., 8., .74, 0xffe060u}, {44., 14., .6, 0xffe060u}}) {
        const auto laid = [=, x = x, y = y, size = size](const Shape& shape) { return moved(scaled(shape, {}, size, size), at + Point{x, y}); };
        figure.add(matter::feather, laid(blob("-20,-6 | -10,4 8,6 20,-2 18,-12 0,-10 -12,-6")), colour);
        figure.add(matter::feather, laid(together({disc({16, -22}, 8), wire("16,-20 14,-8", 8)})), colour);
        figure.add(matter::horn, laid(blob("22,-25 | 33,-21 | 22,-17 |")), 0xff9a1c);
        figure.mark(laid(disc({18, -24}, 1.8)), 0x1c1418);
        figure.mark(drawn(laid(curve("-24,8 0,12 24,6")), {0xffffff, .8}, 1.8));
    }
}

// The notice board on which the client shows the landlord's three cards.
static void noticeBoard(Figure& figure) {
    for (const double x : {474., 566.}) figure.add(matter::wood, wire({{x, 14}, {x, 146}}, 9), 0x8a4c20);
    figure.add(matter::wood, plate(458, 8, 124, 82, 7), 0xb46c30);
    figure.add(matter::cloth, plate(464, 14, 112, 70, 4), down(14, 84, {0xc8382a, 0x8c1c18}), [](cairo_t* c) {
        for (const double x : {490., 520., 550.}) painted(star({x, 49}, 4, 10, 4), 0xffd060)(c);
    });
}

static void village(cairo_t* c) {
    Layer land(c);
    sky(land, {0x5ab4e8, 0xbfe4ec, 0xffe8b0}, {{300, 60}, 0xfff4c0}, {0xffffff, .3, 3.4, 90});
    ridge(land, {.y = 84, .height = 40, .width = 110, .crest = 0x74b0a0, .foot = 0xb8d8b0});
    Layer slope(land, Area{0, 104, 960, 536});
    perPixel(slope, terraces);
    slope.put(land);
    mist(land, 70, 150, 0xfff0c8, .5);
    SeededRandom random(5);
    for (const auto& [x, y, size] : {std::tuple{178., 92., 26.}, {214, 104, 18}, {486, 100, 20}, {610, 92, 27}, {646, 104, 17}, {790, 98, 21}})
        foliage(land, random, {x, y}, size * 1.2, size, int(size * 9), 5, 0x2c6a3c, 0xb4dc5c, {300, 20});
    land.put(c);
    Figure fields(c);
    herdsman(fields, {612, 102}), ducks(fields, {892, 132});  // in places where neither players nor cards hide them
    fields.outline({0x2c1c10, .8}, 1.2);
    place(c, fields.canvas, 3);
    Figure yard(c);
    farmhouse(yard, 716, 126, 1);
    gate(yard, 340);
    noticeBoard(yard);
    yard.add(matter::lacquer(9), oval({480, 400}, 444, 272), down(128, 660, {0xf0503a, 0xa81c18, 0x5a0c10}));
    yard.add(matter::cast(metal::gold), drawn(oval({480, 400}, 424, 254), white, 6));
    for (const double angle : {-2.5, -.64, -1.57}) {
        const Point at{480 + 434 * std::cos(angle), 400 + 263 * std::sin(angle)};
        yard.add(matter::forged(metal::gold, 3), together({disc(at, 14), disc(at + Point{-17, 3}, 9), disc(at + Point{17, 3}, 9)}));
        yard.add(matter::gem, disc(at, 6), 0x2cd890);
    }
    yard.add(matter::paper, oval({480, 400}, 421, 251), around({480, 300}, 430, {{0, 0x54b868}, {.45, 0x2a7c46}, {1, 0x0c3820}}), woven);
    for (const double side : {-1., 1.}) {  // tea for the guests
        const Point cup{480 + side * 250, 196};
        yard.add(matter::porcelain, oval(cup, 20, 9), white);
        yard.add(matter::porcelain, blob({{cup + Point{-13, -12}, corner}, {cup + Point{13, -12}, corner}, cup + Point{9, 2}, cup + Point{-9, 2}}), 0x4a90d8);
        yard.add(matter::glass, oval(cup - Point{0, 12}, 12, 4), 0xb8862c);
    }
    sheaf(yard, {34, 640}, 130), sheaf(yard, {926, 640}, 130);
    place(c, yard.canvas, 4);
}

// Adds a collar and cloth buttons to somebody's jacket.
static void buttonedJacket(Figure& figure, const TablePerson& who) {
    figure.add(matter::cloth, strand({who.chest(-.5, 1.46), who.chest(0, 1.86), who.chest(.5, 1.46)}, 7, 7), 0xfff4e0);
    for (const double y : {2.1, 2.45}) figure.add(matter::cloth, wire({who.chest(-.26, y), who.chest(.26, y)}, 4.4), 0xfff4e0);
}

static void strawHatAndBeard(Figure& figure, const TablePerson& who) {
    const auto at = [&](double x, double y) { return LinePoint(onHead(who.face, x, y)); };
    moustache(figure, who);
    figure.add(matter::fur, blob({at(-.4, 1), at(0, .96), at(.4, 1), at(.3, 1.36), at(0, 1.66), at(-.3, 1.36)}), who.hair.hue.body);
    figure.add(matter::wood, blob("92,2 | 172,48 | 130,59 92,63 54,59 12,48 |"), down(0, 64, {0xfff0a8, 0xe8b850, 0xc08a30}), [](cairo_t* c) {
        for (double x = 4; x < 182; x += 12) drawn(curve({{92, 2}, {x, 66}}), {0x8a5c18, .4}, 1.2)(c);
        for (const double y : {22., 36., 48.}) drawn(curve({{92 - y * 1.5, y}, {92, y + 10}, {92 + y * 1.5, y}}), {0x8a5c18, .35}, 1.4)(c);
    });
}

// A farmer who chews on a stalk.
static void chewingFarmer(Figure& figure, const Face& face, const Hue& hair, const Hue& jacket) {
    const TablePerson man{.face = face, .hair = {hair, Haircut::cropped}, .coat = jacket, .rim = 165, .dress = buttonedJacket, .adorn = strawHatAndBeard};
    tablePerson(figure, man);
    const Point lip = onHead(man.head(), .3, .78), tip = lip + Point{34, -12};
    figure.add(matter::leaf, strand({lip, between(lip, tip, .5) + Point{0, 3}, tip}, 3, 2.4), 0xd8a838);
    for (const double grain : {.0, .3, .6}) {
        const Point root = between(tip, lip, grain);
        for (const double side : {-.7, .7}) figure.add(matter::wax, leaf(root, polar(root, -.35 + side, 11), 3), 0xffcc48);
    }
}

static void neighbour(Figure& figure) {
    chewingFarmer(figure, {.centre = {92, 85}, .size = 36, .skin = 0xe0a06c, .iris = 0x4a2c14, .eyeSize = .65, .smile = .9, .man = true, .skull = Skull::square,
                           .nose = Nose::broad, .chin = .2, .turn = .3, .wry = .5}, {white, 0xc8c8d0, 0x686878}, hue::blue);
}

static void farmer(Figure& figure) {
    chewingFarmer(figure, {.centre = {92, 85}, .size = 38, .skin = 0xb87444, .iris = 0x2c1808, .eyeSize = .6, .smile = .7, .man = true, .skull = Skull::round,
                           .nose = Nose::hooked, .brows = 1.4, .turn = .3, .frown = .3}, hairHue::black, hue::red);
}

// A farmer with a chick on her headscarf.
static void scarfedFarmer(Figure& figure, const Tones& scarf, const Hue& jacket) {
    tablePerson(figure, {.face = {.centre = {92, 85}, .size = 36, .skin = 0xf4bc90, .iris = 0x4a2c18, .lidColour = 0xb87860, .eyeSize = .56, .smile = .55,
                                  .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::narrow, .jaw = .94, .chin = .34, .turn = -.3, .wing = 1.1},
                         .hair = {hairHue::black, Haircut::bob}, .coat = jacket, .rim = 165, .dress = buttonedJacket,
                         .adorn = [&](Figure& figure, const TablePerson& who) {
                             const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(onHead(who.face, x, y), sharp); };
                             figure.add(matter::cloth, blob({at(-1.24, .1, true), at(-1.12, -1), at(0, -1.62), at(1.12, -1), at(1.24, .1, true), at(.84, -.62),
                                 at(0, -.9), at(-.84, -.62)}), down(26, 90, scarf), [&](cairo_t* c) {
                                 for (const Point spot : {at(-.7, -1), at(0, -1.24), at(.7, -1), at(-1, -.4), at(1, -.4)}) painted(disc(spot, 4), 0xfff0c0)(c);
                             });
                             earrings(figure, who, 0x2cd890);
                             const Point chick = at(.1, -1.84);
                             figure.add(matter::fur, oval(chick, 15, 13.6), around(chick - Point{4, 5}, 22, {0xfffbc0, 0xffd83c, 0xf0a818}));
                             for (const double x : {-7., 2.}) figure.mark(disc(chick + Point{x, -2}, 2.3), 0x2c1408);
                             figure.add(matter::horn, facet({chick + Point{-5.4, 0}, chick + Point{.4, 0}, chick + Point{-2.5, 5}}), 0xf07818);
                         },
                         .lean = -.06});
}

static void farmersWife(Figure& figure) { scarfedFarmer(figure, {0xff8a78, 0xe0343c, 0x9a1820}, hue::amber); }
static void neighboursWife(Figure& figure) { scarfedFarmer(figure, {0x90b8ff, 0x3060d0, 0x142c80}, hue::green); }

// Both hands hold an ingot tightly.
static void huggedIngot(Figure& figure, const TablePerson& who) {
    ingot(figure, {92, 160}, 33, {0xfff6b8, 0xffc832, 0xc87810});
    for (const double side : {-1., 1.}) armOf(figure, who, side, {1.8, 2.5}, {1.06, 2.5}, Hold::rests);
}

static void landlord(Figure& figure) {
    tablePerson(figure, stoutLandlord());
    huggedIngot(figure, stoutLandlord());
}

static void landlady(Figure& figure) {
    const TablePerson lady{.face = {.centre = {92, 88}, .size = 35, .skin = 0xffdcc0, .iris = 0x5a3018, .lidColour = 0xb880d0, .eyeSize = .65, .smile = .8,
                                    .skull = Skull::slender, .nose = Nose::straight, .chin = .16, .turn = -.26, .wry = -.5, .wing = 1.4},
                           .hair = {hairHue::black, Haircut::bun, .1}, .coat = hue::red, .rim = 176, .cuff = 0xffd060,
                           .dress = buttonedJacket,
                           .adorn = [](Figure& figure, const TablePerson& who) {
                               for (const double side : {-1., 1.}) {
                                   figure.add(matter::cast(metal::gold), wire({who.at(side * .3, -1.4), who.at(side * 1.14, -1.7)}, 4));
                                   figure.add(matter::gem, disc(who.at(side * 1.2, -1.72), 6), 0xf0283c);
                                   figure.add(matter::gem, oval(onHead(who.face, side * .98, .62), 4.4, 7), 0x2cd890);
                               }
                               blossom(figure, who.at(0, -1.22), 14, 0xffa8c8);
                           },
                           .handsFree = false};
    tablePerson(figure, lady);
    huggedIngot(figure, lady);
}

static void trio(Figure& figure) {
    figure.stamp(portrait(neighbour, {-8, 52}, 100));
    figure.stamp(portrait(farmersWife, {88, 52}, 100));
    figure.stamp(portrait(landlord, {18, 8}, 144));
}

TileLook tile() { return {"casino_doudizhu_multiplayer", "Dou Dizhu", 0xe0a83a, 0x2f8a4a, metal::gold, trio, typeface::brush, "斗地主",
                          "Đấu Địa Chủ", {}, "โต้วตี้จู่"}; }

static void joker(cairo_t* c, Size size, Colour colour) {
    painted(plate(.5, .5, size.w - 1, size.h - 1, size.w * .07), down(0, size.h, {0xffffff, 0xf0e8d8}))(c);
    drawn(plate(.5, .5, size.w - 1, size.h - 1, size.w * .07), {0x302820, .6}, 1)(c);
    for (double y = -2; const char letter : std::string("JOKER")) painted(lettering({letter}, {typeface::card, 22}, {17, y += 22}), colour)(c);
    Figure jester(c, size);
    jesterHead(jester, {69, 86}, 21, {colour, mix(colour, white, .14), mix(colour, white, .3), colour});
    jester.outline({0x140a10, .5}, .7);
    jester.canvas.put(c);
}

static void addPictures(Gallery& gallery, const Hue& panelHue) {
    addPlays(gallery);
    for (const auto& [name, draw] : {Motif{"landlord", landlord}, {"landlady", landlady}, {"farmer", farmer}, {"farmerswife", farmersWife},
                                     {"neighbour", neighbour}, {"neighbourswife", neighboursWife}})
        gallery.add(name, [draw = draw](cairo_t* c, const Wanted& wanted) { portrait(draw, {}, wanted.size.w)(c); });
    for (const auto& [name, colour] : {std::pair{"BJ", 0x30304au}, {"RJ", 0xd82030u}})
        gallery.add(multiplayer::cardPicture(name), [colour = colour](cairo_t* c, const Wanted& wanted) { joker(c, wanted.size, colour); });
    gallery.add("unhost_bg", [](cairo_t* c, const Wanted&) { filled(down(0, 40, {{0, {0, 0}}, {1, {0, .55}}}))(c); });

    const auto addPlate = [&](const std::string& name, Texts texts, Hue hue, int number = 0) {
        gallery.add(name, [=](cairo_t* c, const Wanted& wanted) {
            const std::string text = in(texts, wanted.language, number);
            const auto [width, height] = wanted.size;
            panel(c, {4, 3, width - 8, height - 9}, 18, hue, {&metal::gold, 2}, .95);
            label(c, text, fitted(text, {typeface::heavy, 24}, Size{width - 32, height - 18}), {width / 2, height / 2 - 2}, {});
        });
    };
    for (int point = 1; point <= 3; ++point) addPlate(numbered("#point", point), {"Calls #", "#分", "# điểm", "# poin", "# แต้ม"}, hue::amber, point);
    addPlate("passCall", {"No call", "不叫", "Không gọi", "Lewat", "ไม่ขาน"}, hue::steel);
    addPlate("passCard", {"Pass", "不出", "Bỏ lượt", "Lewat", "ผ่าน"}, hue::steel);
    addPlate("no_large_card_msg", {"You have nothing higher", "没有牌能大过上家", "Bạn không có bài lớn hơn", "Tidak ada kartu yang lebih tinggi",
                                   "คุณไม่มีไพ่ที่สูงกว่า"}, panelHue);
    addPlate("play_error", {"These cards can't be played", "出牌不符合规则", "Không thể đánh các lá này", "Kartu ini tidak bisa dimainkan",
                            "ลงไพ่ชุดนี้ไม่ได้"}, hue::red);
}

void dress(MultiplayerLook& look) {
    look.scene = village;
    look.panelHue = {0xf0a060, 0x8a2c1c, 0x34100a};
    look.more = [panelHue = look.panelHue](Gallery& gallery) { addPictures(gallery, panelHue); };
    look.words = {
        {"multiple", {"Stake ×", "倍数", "Cược ×", "Taruhan ×", "เดิมพัน ×"}},
        {"continue", {"CONTINUE", "继续", "TIẾP TỤC", "LANJUT", "เล่นต่อ"}},
        {"call_0", {"NO CALL", "不叫", "KHÔNG GỌI", "LEWAT", "ไม่ขาน"}},
        {"call_1", {"CALL 1", "1分", "1 ĐIỂM", "1 POIN", "1 แต้ม"}},
        {"call_2", {"CALL 2", "2分", "2 ĐIỂM", "2 POIN", "2 แต้ม"}},
        {"call_3", {"CALL 3", "3分", "3 ĐIỂM", "3 POIN", "3 แต้ม"}},
        {"pair", {"Pair", "对子", "Đôi", "Pasangan", "คู่"}},
        {"three", {"Three and one", "三带一", "Ba kèm một", "Tiga plus satu", "ตองพ่วงหนึ่ง"}},
        {"run", {"Run", "顺子", "Sảnh", "Urutan", "เรียง"}},
        {"bomb", {"Bomb", "炸弹", "Bom", "Bom", "ระเบิด"}},
        {"rocket", {"Both jokers", "火箭", "Hai joker", "Dua joker", "โจ๊กเกอร์คู่"}},
        {"rules",
         {"Whoever calls highest (1 to 3) is the landlord. He takes three more cards and plays against both farmers.\n"
          "Lay one of the kinds above, a run of pairs, threes or fours, or four with two more. Beat the last play with a higher one of its kind, or pass. "
          "Cards rise from 3 to ace, 2 and the jokers. A bomb beats all but both jokers.\n"
          "The side that is first rid of a hand wins. Each farmer wins or pays stake × call, doubled for each bomb, for both jokers, "
          "and if no farmer played or the landlord only once.",
          "叫分（1至3分）最高者当地主，取得三张底牌，独自对抗两位农民。\n"
          "可出上列牌型，以及连对、飞机或四带二。跟牌须牌型相同且更大，或不出。牌由小到大为3至A、2、小王、大王。炸弹可压其他牌型，只有火箭更大。\n"
          "先出完牌的一方获胜。每位农民输赢为底注×叫分；每个炸弹、火箭及春天各翻一倍。",
          "Ai gọi cao nhất (1 đến 3) làm địa chủ, nhận thêm ba lá và đấu với cả hai nông dân.\n"
          "Đánh một bộ như trên, sảnh đôi, sảnh ba hay sảnh tứ quý, hoặc tứ quý kèm hai. Chặn bằng bộ cùng loại cao hơn, hoặc bỏ lượt. "
          "Bài tăng dần từ 3 đến A, 2 và hai joker. Bom chặn mọi bộ, trừ hai joker.\n"
          "Bên hết bài trước thắng. Mỗi nông dân được hoặc mất mức cược × điểm gọi, nhân đôi cho mỗi bom, cho hai joker, "
          "và khi nông dân chưa đánh lần nào hoặc địa chủ chỉ đánh một lần.",
          "Penawar tertinggi (1 sampai 3) menjadi tuan tanah, mendapat tiga kartu lagi, dan melawan kedua petani.\n"
          "Mainkan jenis di atas, urutan pasangan, tiga, atau empat kembar, atau empat dengan dua tambahan. "
          "Kalahkan dengan jenis sama yang lebih tinggi, atau lewat. "
          "Kartu naik dari 3 sampai As, 2, lalu joker. Bom mengalahkan semua kecuali dua joker.\n"
          "Pihak yang pertama habis menang. Tiap petani menang atau membayar taruhan × tawaran, digandakan untuk tiap bom, dua joker, "
          "dan bila petani tidak pernah main atau tuan tanah hanya sekali.",
          "ผู้ขานสูงสุด (1 ถึง 3) เป็นเจ้าที่ดิน ได้ไพ่เพิ่มสามใบ และสู้กับชาวนาทั้งสอง\n"
          "ลงไพ่ชุดข้างบน เรียงคู่ เรียงตอง เรียงสี่ใบ หรือสี่ใบพ่วงสอง ทับด้วยชุดชนิดเดียวกันที่สูงกว่า หรือผ่าน "
          "ไพ่เรียงจาก 3 ถึง A, 2 และโจ๊กเกอร์ ระเบิดชนะทุกชุด ยกเว้นโจ๊กเกอร์คู่\n"
          "ฝ่ายที่หมดมือก่อนชนะ ชาวนาแต่ละคนได้หรือเสีย เดิมพัน × แต้มที่ขาน คูณสองทุกระเบิด โจ๊กเกอร์คู่ และเมื่อชาวนาไม่ได้ลงเลยหรือเจ้าที่ดินลงเพียงครั้งเดียว"}}};
}

}  // namespace art::casino_doudizhu_multiplayer
