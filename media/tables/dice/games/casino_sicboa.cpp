// A canal at midnight, with boats and paper lights. The dice are lanterns themselves.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/BeastHead.h"
#include "media/parts/Scenery.h"
#include "media/tables/dice/Ware.h"

namespace art::casino_sicboa {

using namespace dice;

const Tones litPaper{0xfff6c8, 0xffb648, 0xe0581c};
const DieLook oiledPaper{.hue = {0xfffad8, 0xffb848, 0xd0501a}, .pip = 0x40160c, .luckyPip = 0xb80c14, .lookDown = 1.08, .glow = .9};

static void lantern(cairo_t* c, Point at, double radius) {
    glowSpot(c, at, radius * 4, {0xff7a2a, .5});
    painted(plate(at.x - radius * .4, at.y - radius * 1.25, radius * .8, radius * 2.5, 1), 0x2a120c)(c);
    painted(oval(at, radius, radius * 1.1), around(at, radius * 1.1, litPaper))(c);
}

static void houses(Layer& scene) {
    Dice chance(3);
    for (double x = -30; x < 960; x += 118) {
        const double eaves = chance.between(170, 230);
        painted(plate(x + 8, eaves, 108, 310 - eaves), 0x241a34)(scene);
        painted(blob({{x - 10, eaves - 8, corner}, {x + 22, eaves - 16}, {x + 34, eaves - 38, corner}, {x + 90, eaves - 38, corner},
                      {x + 102, eaves - 16}, {x + 134, eaves - 8, corner}, {x + 112, eaves + 5, corner}, {x + 12, eaves + 5, corner}}),
                0x120c20)(scene);
        for (const double across : {28., 72.}) painted(plate(x + across, eaves + 26, 24, 34, 3), {0xff9a3a, chance.between(.25, .8)})(scene);
    }
}

static void canal(Layer& scene) {
    sky(scene, {0x140e30, 0x4a2c62, 0x7a3c5a}, {{760, 110}, 0x8a78c8, .5}, {0x5a4478, .3});
    stars(scene, 90, 200);
    houses(scene);
    sea(scene, {300, 640, 0x40285a, 0x0e0a24, {480, 200}, 0xff8a3a, .6});
    Dice chance(8);
    for (const Point at : {Point{30, 392}, {190, 450}, {400, 372}, {610, 470}, {800, 400}, {300, 520}, {930, 500}}) {
        glitter(scene, chance, at.x, at.y + 16, at.y + 90, 20, 0xff9a3a, 26);
        painted(moved(blob("-44,4 | -20,12 20,12 44,4 | 26,22 -26,22"), at), 0x120a14)(scene);
        lantern(scene, at, 11);
    }
    for (int i = 0; i < 17; ++i) lantern(scene, {i * 60., 128 + 20 * std::abs(std::sin(i * pi / 4))}, 8);
    painted(plate(0, 60, 960, 520), down(60, 580, {{0, {0x0c1c54, .5}}, {1, {0x081440, .6}}}))(scene);  // between bets only their glow is left
    for (int i = 0; i < 34; ++i) {
        const Point petal{chance.between(0, 960), chance.between(110, 560)};
        painted(leaf(petal, polar(petal, chance.between(0, 6), 9), 3, .3), mix(0xff8aa8, 0xfff0f4, chance.between(0, 1)))(scene);
    }
    motes(scene, 60, {0, 110}, {960, 560}, {0xffe890, 0xfff8c0}, 4);
}

// A silk lantern: the moon and a plum branch painted on it, light inside, so that the dice show as shadows.
static void lampshade(Figure& figure) {
    const Round foot{{190, 397}, 176, 110}, top{{190, 196}, 84, 36};
    const Shape silk = blob("14,397 | 6,330 40,244 106,196 | 274,196 | 340,244 374,330 366,397 | 320,476 190,507 60,476");
    std::vector<Drawing> print;
    print.push_back(painted(disc({244, 296}, 52), around({232, 284}, 60, {{0, {0xffffff, .95}}, {1, {0xfff0b0, .75}}})));
    for (const auto& [at, turn] : {std::pair{Point{128, 436}, .2}, {{190, 452}, -.3}, {{250, 434}, .4}})
        for (double soft = 0; soft < 7; soft++)  // the dice's shadows on the silk
            print.push_back(painted(turned(plate(at.x - 32 + soft * 2, at.y - 32 + soft * 2, 64 - soft * 4, 64 - soft * 4, 18), at, turn), {0x7a2c0c, .075}));
    for (int rib = 1; rib < 12; ++rib) print.push_back(drawn(curve({foot.at(rib * pi / 12), {lerp(foot.at(rib * pi / 12).x, 190, -.04), 320},
        top.at(rib * pi / 12)}), {0xa8440c, .4}, 2.4));
    print.push_back(painted(strand("58,413 90,404 150,360 200,344 300,330", 13, 3), 0x4a1c10));
    print.push_back(painted(strand("110,394 130,350 120,306", 7, 2), 0x4a1c10));
    print.push_back(painted(strand("170,354 220,372 262,368", 6, 2), 0x4a1c10));
    for (const Point at : {Point{92, 392}, {124, 330}, {118, 300}, {160, 346}, {214, 334}, {258, 322}, {300, 326}, {238, 374}, {268, 366}, {140, 366},
        {60, 412}}) {
        for (int i = 0; i < 5; ++i) print.push_back(painted(disc(polar(at, i * 2 * pi / 5, 9), 7.4), {0xd81c2c, .95}));
        print.push_back(painted(disc(at, 4), 0xffe070));
    }
    figure.add(matter::silk, silk, around({190, 380}, 230, {0xffffff, 0xffeca0, 0xffa83c, 0xd0500c}), all(print));
    figure.add(matter::lacquered, drawn(foot.front(), 0x4a2014, 13));
    figure.add(matter::lacquer(4), top.upTo(top.times(.82, 20)), down(150, 232, {0x8a3c20, 0x3c1408}));
    figure.add(matter::cast(metal::copper), drawn(curve("136,176 150,118 190,100 230,118 244,176"), white, 8));
}

// White foxes carry the signs: one with a small lantern, and one of many tails that laughs.
static void lanternFox(cairo_t* c, bool big) {
    added(filled(fading({0, -8}, 74, {0xffb040, .7})))(c);
    const Colour coat = 0xfffaf8, paint = 0xf02848, dusk = 0xff7a3c;
    Sculpture fox;
    const auto tail = [&](Vec bend, Vec end) {
        Mass& brush = fox.mass(finish::fur, 2).chain({{{0, 14, -20}, 6}, {bend, 11}, {between(bend, end, .6), 11}, {end, 1.5}}, coat);
        brush.dye(end, {20, 20, 20}, dusk, .4);
    };
    if (big) for (const double side : {-1., 1.}) tail({side * 38, 0, -20}, {side * 57, -34, -20}), tail({side * 30, -20, -24}, {side * 50, -66, -24});
    else tail({40, 24, -20}, {52, -22, -20});

    const double half = big ? 26 : 25;  // of the head
    const Joint head({0, big ? -51. : -49., 6}, {.turn = big ? .18 : -.18, .nod = .04, .tilt = big ? .06 : -.08});
    Mass& fur = beastHead(fox, {.joint = head, .size = half, .coat = coat, .mask = white, .nose = 0x30101c, .iris = 0xf08a20, .muzzle = .5, .broad = .76, .cheeks = .4, .ears = Ears::pointed, .ear = .64, .within = paint, .tip = dusk,
                                .eye = 1.14, .closed = big ? 1. : 0, .laugh = big ? 1 : .5}).on(head);
    fur.dye(Vec{0, -.56, .6} * half, Vec{.09, .3, .5} * half, paint, .1);
    for (const double side : {-1., 1.}) fur.dye(Vec{side * .36, -.58, .6} * half, Vec{.07, .18, .5} * half, paint, .1, side * .9).dye(Vec{side * .76, .2, .6} * half, Vec{.2, .12, .5} * half, {0xff5060, .6}, .6);

    const double wide = big ? 42 : 35;
    const Joint lamp({0, 4, 20});
    fox.mass({.gloss = .1, .fuzz = .2, .flesh = .4, .glow = .5}, 2).on(lamp).ball({0, 0, 0}, {wide, 35, 24}, 0xffdc84).pattern([wide](Vec p, Colour before) {
        const double across = std::asin(std::clamp(p.x / wide / std::sqrt(std::max(.05, 1 - p.y * p.y / 1300)), -1., 1.));
        const double light = std::exp(-(p.x * p.x + p.y * p.y) / (wide * wide * .5));
        return mix(mix(before, white, light * .8), 0xf08020, std::abs(std::remainder(across, .5)) < .035 ? .45 * (1 - light) : 0);
    });
    for (const double y : {-32., 32.}) fox.mass(finish::lacquer, 1).on(lamp).limb({-wide * .42, y, 2}, 4.4, {wide * .42, y, 2}, 4.4, 0xc01c38);
    for (const double side : {-1., 1.}) toes(fox.mass(finish::fur, 1), {side * wide * .92, -10, 30}, {-side, .3, .3}, 7, white);
    Figure figure(c, Area{-60, -96, 120, 146});
    fox.put(figure);
    figure.outline({0x2a0818, .85}, 1.4);
    place(c, figure.canvas, 2);
}

static void raft(Figure& figure) {
    const Round rim{{220, 148}, 210, 132};
    dish(figure, rim, matter::lacquer(8), around(rim.centre, 260, {0x6a3a24, 0x381a12}), around(rim.centre, 170, {0x8a4a3a, 0x3a2450, 0x1c1438}),
         rim.times(.9).beset(painted(leaf({0, -14}, {0, 14}, 10), down(-14, 14, litPaper)), 36, 2 * pi));
    figure.add(matter::cast(metal::copper), drawn(rim.shape(), white, 5));
}

static void pieces(Gallery& gallery, const Game& game) {
    addFigure(gallery, "plate", raft);
    addFigure(gallery, "cap", lampshade);
    addDice(gallery, game, oiledPaper);
}

Look look() {
    const auto token = [](cairo_t* c, int face) {
        painted(disc({50, 50}, 60), fading({50, 50}, 60, 0xff8a3a))(c);
        blankFace(c, {0xffffff, 0xffeca8, 0xffb44c}, 0x8a3410);
        pips(c, face, oiledPaper.pip, oiledPaper.luckyPip);
    };
    return {{"casino_sicboa", 0x2c4c94, 0x101c44, 0xffa848, &metal::gold, wooden({0x2c3c70, 0x182248, 0x0a1028}), {}, typeface::brush},
            canal, {{0, {0x3058a8, .92}}, {.5, {0x1c3878, .92}}, {1, {0x10204c, .94}}}, [](const Board& board) { sicBoBoard(board, lanternFox); }, token,
                {}, pieces, sicBoPages()};
}

static void hero(Figure& tile) {
    constexpr double zoom = 1.6;
    tile.stamp(placed([](cairo_t* c) { lanternFox(c, true); }, Point{90, 52} - Point{0, -51} * zoom, zoom));
}

GameLook tile() { return {"casino_sicboa", "Paper-Lantern Sic Bo", 0x2c2236, 0xff8a3a, metal::copper, hero, typeface::brush, "灯笼骰宝",
                          "Tài Xỉu Đèn Lồng", {}, "ไฮโล โคมกระดาษ"}; }

}  // namespace art::casino_sicboa
