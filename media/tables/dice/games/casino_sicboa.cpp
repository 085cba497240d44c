// A canal at midnight, with boats and paper lights. The dice are lanterns themselves.
#include "media/lobby/tiles/GameTile.h"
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
    painted(plate(0, 60, 960, 520), down(60, 580, {{0, {0x24143c, .9}}, {1, {0x160a26, .93}}}))(scene);  // between bets only their glow is left
}

static void lampshade(Figure& figure) {
    const Round foot{{190, 397}, 176, 110}, top{{190, 176}, 104, 52};
    std::vector<Drawing> print;
    for (int rib = 1; rib < 10; ++rib) print.push_back(drawn(curve({foot.at(rib * pi / 10), top.at(rib * pi / 10)}), {0x8a340c, .5}, 2.4));
    print.push_back(painted(strand("50,420 120,400 180,346 270,318", 11, 3), 0x4a1c10));
    print.push_back(painted(strand("150,378 210,404 290,396", 6, 2), 0x4a1c10));
    for (const Point at : {Point{112, 392}, {176, 340}, {232, 322}, {272, 312}, {214, 408}, {286, 392}, {146, 402}})
        for (int i = 0; i < 5; ++i) print.push_back(painted(disc(polar(at, i * 2 * pi / 5, 8), 6.4), {0xd81c2c, .9}));
    figure.add(matter::paper, foot.upTo(top), around({190, 350}, 220, litPaper), all(print));
    figure.mark(top.shape(), around(top.centre, 104, {0xfffce0, 0xffb648}));
    for (const Shape& hoop : {foot.front(), top.shape()}) figure.add(matter::lacquered, drawn(hoop, 0x4a2014, 11));
    figure.add(matter::cast(metal::copper), drawn(curve("90,176 128,104 190,82 252,104 290,176"), white, 7));
}

// The lampshade, lit, as a child carries it.
static void paperLantern(cairo_t* c) {
    painted(disc({}, 74), fading({}, 74, {0xff8a2a, .75}))(c);
    Figure shade(c, Area{-56, -56, 112, 116});
    const Shape body = blob("-30,-40 | 0,-44 30,-40 | 50,-14 50,16 30,40 | 0,44 -30,40 | -50,16 -50,-14");
    shade.add(matter::paper, body, around({0, 4}, 52, {0xfff4b8, 0xffc24c, 0xf07818}), all({
        drawn(curve("-26,-42 -34,0 -26,42"), {0xb8480c, .45}, 2), drawn(curve("26,-42 34,0 26,42"), {0xb8480c, .45}, 2)}));
    for (const double y : {-42., 42.}) shade.add(matter::lacquered, plate(-31, y - 5, 62, 10, 4), 0x5a2014);
    shade.outline({0x2a0c08, .8}, 1.4);
    place(c, shade.canvas, 2);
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
        blankFace(c, {0xfffad8, 0xffd070, 0xf08a2c}, 0x8a3410);
        pips(c, face, oiledPaper.pip, oiledPaper.luckyPip);
    };
    return {{"casino_sicboa", 0x5a3c78, 0x2c2236, 0xff9a44, &metal::gold, wooden({0x4a3040, 0x2c1c2a, 0x140c16}), {}, typeface::brush},
            canal, {{0, {0x4a2c78, .9}}, {1, {0x24123e, .95}}}, [](const Board& board) { sicBoBoard(board, paperLantern); }, token, {}, pieces, sicBoPages()};
}

static void afloat(Figure& figure) {
    figure.add(matter::glass, oval({90, 104}, 82, 20), down(84, 124, {0x5a3c88, 0x1c1444}));
    for (const Point at : {Point{46, 110}, {134, 111}, {90, 118}})
        for (int i = 0; i < 3; ++i) figure.shine(drawn(curve({at + Point{-18. + 5 * i, i * 4.}, at + Point{18. - 5 * i, i * 4.}}), 0xff9a3a, 2));
    const DieLook seen = like(oiledPaper, [](DieLook& look) { look.lookDown = .55; });
    figure.stamp([&](cairo_t* c) {
        die(c, {90, 44}, 42, 1, seen, .7);
        die(c, {46, 84}, 35, 5, seen, .4);
        die(c, {134, 85}, 35, 3, seen, -.5);
    });
    figure.lamp({90, 60}, 64, {0xff8a3a, .25});
}

GameLook tile() { return {"casino_sicboa", "Paper-Lantern Sic Bo", 0x2c2236, 0xff8a3a, metal::copper, afloat, typeface::brush, "灯笼骰宝",
                          "Tài Xỉu Đèn Lồng", {}, "ไฮโล โคมกระดาษ"}; }

}  // namespace art::casino_sicboa
