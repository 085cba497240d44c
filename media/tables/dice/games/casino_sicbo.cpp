// A hall of red lacquer with gold fretwork.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Scenery.h"
#include "media/tables/dice/Ware.h"

namespace art::casino_sicbo {

using namespace dice;

const Tones lacquer{0xf0485a, 0xb01c34, 0x560816};
const DieLook ivory{.hue = {0xffffff, 0xf8f0dc, 0x8a7a5a}, .pip = 0x16204a, .luckyPip = 0xd81428, .lookDown = 1.08};

static void hall(Layer& scene) {
    filled(around({480, 260}, 620, {0x7a1020, 0x4c0814, 0x24030a}))(scene);
    for (int row = 0; row < 24; ++row)
        for (int column = 0; column < 40; ++column) placed(fret(22, {0xffd25a, .13}), {12 + column * 24., 82 + row * 24.})(scene);
}

static void plateOfGold(Figure& figure, const Round& rim) {
    dish(figure, rim, matter::lacquer(rim.rx * .04), around(rim.centre, rim.rx * 1.3, lacquer),
         around(rim.centre, rim.rx * .8, {0x1c9a68, 0x0a4a34}), rim.times(.9).beset(fret(rim.rx * .1, 0xffd25a), 48, 2 * pi));
    for (const double share : {1., .8}) figure.add(matter::cast(metal::gold), drawn(rim.times(share).shape(), white, rim.rx * .028));
}

static void cap(Figure& figure) {
    const Round foot{{190, 397}, 176, 110};
    figure.add(matter::lacquered, foot.dome(236), around({140, 270}, 260, lacquer),
               all({foot.times(1, 24).beset(fret(32, 0xffd25a), 16), drawn(foot.times(.98, 46).front(), 0xffd25a, 3),
                    foot.times(.84, 104).beset(painted(together({disc({0, -9}, 9), disc({-10, 2}, 9), disc({10, 2}, 9),
                        star({0, 10}, 4, 12, 5)}), {0xffd25a, .85}), 7)}));
    figure.add(matter::cast(metal::gold), drawn(foot.front(), white, 10));
    figure.add(matter::chased(metal::gold, 8), scaled(star({190, 205}, 12, 62, 46), {190, 205}, 1, .6));
    figure.add(matter::cast(metal::gold), plate(180, 172, 20, 36, 8));
    figure.add(matter::gem, disc({190, 160}, 26), around({182, 150}, 38, {0xb8ffd8, 0x24b070, 0x0a5a3c}));
}

static void medal(cairo_t* c) {
    Figure gold(c, Area{-54, -54, 108, 110});
    gold.add(matter::chased(metal::gold, 5), star({}, 16, 50, 43));
    gold.add(matter::forged(metal::gold, 3), disc({}, 41));
    gold.mark(disc({}, 36), around({-10, -12}, 50, {0xfff4c0, 0xffd860, 0xe09a20}));
    place(c, gold.canvas, 4);
}

static void pieces(Gallery& gallery, const Game& game) {
    addFigure(gallery, "plate", [](Figure& figure) { plateOfGold(figure, {{220, 148}, 210, 132}); });
    addFigure(gallery, "cap", cap);
    addDice(gallery, game, ivory);
}

Look look() {
    const auto token = [](cairo_t* c, int face) {
        blankFace(c, {0xffffff, 0xfaf2e0, 0xe4d6b4}, 0xa8946a);
        pips(c, face, ivory.pip, ivory.luckyPip);
    };
    return {{"casino_sicbo", 0xb01c34, 0x5a0a18, 0xffd25a, &metal::gold, wooden({0x8a2018, 0x50100c, 0x280606}), {}},
            hall, {0xc8283e, 0x9c142a, 0x7c0e20}, [](const Board& board) { sicBoBoard(board, medal); }, token, {}, pieces, sicBoPages()};
}

static void underGlass(Figure& figure) {
    figure.view({-6, -6}, 192);
    const Round foot{{90, 100}, 62, 20};
    figure.mark(foot.dome(86), down(14, 110, {0xf8a8a8, 0xc8485c}));
    plateOfGold(figure, foot.times(1.2));
    const DieLook seen = like(ivory, [](DieLook& look) { look.lookDown = .6; });
    figure.stamp([&](cairo_t* c) {
        die(c, {90, 58}, 30, 4, seen, .7);
        die(c, {65, 90}, 30, 6, seen, .4);
        die(c, {114, 91}, 30, 1, seen, -.5);
    });
    figure.mark(foot.dome(86), around({80, 66}, 30, 70, {{0, {0xd8f4ff, .04}}, {1, {0xd8f4ff, .5}}}));
    figure.mark(drawn(curve("42,74 50,44 72,25"), {0xffffff, .8}, 4));
    figure.add(matter::cast(metal::gold), disc({90, 10}, 7));
}

GameLook tile() { return {"casino_sicbo", "Sic Bo", 0xb01c34, 0xffd25a, metal::gold, underGlass, typeface::history, "骰宝", "Tài Xỉu", {}, "ไฮโล"}; }

}  // namespace art::casino_sicbo
