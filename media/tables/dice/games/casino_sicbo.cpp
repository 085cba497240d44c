// A hall of red lacquer with gold fretwork.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Scenery.h"
#include "media/tables/cards/Beasts.h"
#include "media/tables/cards/Props.h"
#include "media/tables/dice/Ware.h"

namespace art::casino_sicbo {

using namespace dice;

const Tones lacquer{0xf0485a, 0xb01c34, 0x560816};
const DieLook ivory{.hue = {0xffffff, 0xf8f0dc, 0x8a7a5a}, .pip = 0x16204a, .luckyPip = 0xd81428, .lookDown = 1.08};

static void hall(Layer& scene) { filled(around({480, 260}, 620, {0x5c0c1c, 0x34060e, 0x140306}))(scene); }

static void plateOfGold(Figure& figure, const Round& rim) {
    dish(figure, rim, matter::lacquer(rim.rx * .04), around(rim.centre, rim.rx * 1.3, lacquer),
         around(rim.centre, rim.rx * .8, {0x1c9a68, 0x0a4a34}), rim.times(.9).beset(fret(rim.rx * .1, 0xffd25a), 48, 2 * pi));
    for (const double share : {1., .8}) figure.add(matter::cast(metal::gold), drawn(rim.times(share).shape(), white, rim.rx * .028));
}

// A golden dragon winds around it.
static void cap(Figure& figure) {
    const Round foot{{190, 397}, 176, 110};
    figure.add(matter::lacquered, foot.dome(236), around({130, 250}, 290, {0xff5a64, 0xb4142c, 0x5c0414, 0x2c0208}),
               all({foot.times(1, 24).beset(fret(32, 0xffd25a), 16), drawn(foot.times(.98, 46).front(), 0xffd25a, 3),
                    painted(strand("70,330 74,270 112,216", 16, 4), {0xffffff, .38})}));
    const Line body{"288,262 306,326 298,396 250,434 176,440 100,414 58,366 84,326 136,334 180,322 207,294 212,262"};
    const Matter gold = matter::cast(metal::gold);
    std::vector<Shape> spikes;
    const Line along = placesAlong(body, 17);
    for (std::size_t i = 2; i + 2 < along.size(); i++) {
        const double back = angleOf(along[i - 1], along[i + 1]) - pi / 2;
        spikes.push_back(leaf(along[i], polar(along[i], back, 23), 6));
    }
    Layer dragon(figure.canvas);
    Figure relief(dragon);
    relief.add(gold, together(spikes));
    relief.add(gold, strand(body, 5, 44), white, drawn(rungs(body, 5, 42, 46), {0x6a3404, .55}, 1.8));
    for (const Point foot : {Point{104, 424}, {286, 410}}) for (const double claw : {.9, 1.5, 2.1}) relief.add(gold,
        strand({foot, polar(foot, claw, 26)}, 9, 1.5));
    relief.outline({0x3c0a04, .9}, 1.4);
    relief.canvas.put(dragon);
    placed(toned(dragonIn(Luck::calm), {{0, 0x3c1404}, {.3, 0x9a5a10}, {.55, 0xf0b030}, {.8, 0xffe890}, {1, 0xfffbe8}}), {262, 146}, -.86, .86)(dragon);
    fade(dragon, painted(foot.dome(250), white));
    shadow(figure.canvas, dragon, {0x2c0004, .7}, {2, 5}, 4);
    dragon.put(figure.canvas);
    figure.add(matter::cast(metal::gold), drawn(foot.front(), white, 13));
    figure.add(matter::chased(metal::gold, 8), scaled(star({190, 172}, 12, 50, 38), {190, 172}, 1, .5));
    figure.add(matter::gem, disc({190, 148}, 24), around({182, 138}, 36, {0xb8ffd8, 0x24b070, 0x0a5a3c}));
    liftingHands(figure, {190, 148}, 42, {0xffb060, 0xd0401c, 0x6a0c14}, 0xf0b890);
}

// A gate to walk through, and a wide one with two roofs; light stands in them.
static void gate(cairo_t* c, bool big) {
    const double half = big ? 43 : 29, top = big ? -54 : -38, foot = 38;
    added(filled(fading({0, 0}, 74, {0xffc040, big ? .9 : .6})))(c);
    painted(plate(-half, top, 2 * half, foot - top), around({0, 0}, 66, {0xffffff, 0xfffbe0, 0xffe080, 0xffa828}))(c);
    Figure arch(c, Area{-58, -96, 116, 140});
    const auto roof = [&](double wide, double y) {
        const Shape tiles = blob({{-wide - 12, y - 4, corner}, {-wide * .6, y - 9}, {-wide * .42, y - 21, corner}, {wide * .42, y - 21, corner},
                                  {wide * .6, y - 9}, {wide + 12, y - 4, corner}, {wide * .8, y + 5, corner}, {-wide * .8, y + 5, corner}});
        arch.add(matter::cast(metal::gold), tiles);
        arch.add(matter::lacquer(2), scaled(tiles, {0, y - 7}, .86, .62), 0xb01424);
    };
    for (const double side : {-1., 1.}) {
        arch.add(matter::cast(metal::gold), plate(side * (half + 2) - 5.5, top, 11, foot - top, 2));
        arch.add(matter::cast(metal::gold), plate(side * (half + 2) - 8, foot - 5, 16, 8, 2));
    }
    if (big) roof(half * .55, top - 20);
    roof(half, top);
    arch.outline({0x3c0a04, .95}, 1.4);
    place(c, arch.canvas, 3);
}

// White and solid: on these one bets first.
static void solidDie(cairo_t* c, int face) { die(c, {50, 49}, 54, face, ivory, face % 2 ? .5 : .72); }

static void pieces(Gallery& gallery, const Game& game) {
    addFigure(gallery, "plate", [](Figure& figure) { plateOfGold(figure, {{220, 148}, 210, 132}); });
    addFigure(gallery, "cap", cap);
    addDice(gallery, game, ivory);
}

Look look() {
    const auto token = [](cairo_t* c, int face) {  // pips of gold in black lacquer
        blankFace(c, {0x40343a, 0x1e161c, 0x0c080c}, 0x9a7030);
        pips(c, face, 0xffd468, 0xff3c44);
    };
    const auto board = [](const Board& board) {
        static const SicBoDress dress{gate, solidDie, {{0, 0xa81420}, {.3, 0xe85c1c}, {.62, 0xffc050}, {.82, 0xd8541c}, {1, 0x7c1014}}, {0x3c2412, 0x22120a}};
        sicBoBoard(board, dress);
    };
    return {{"casino_sicbo", 0xb01c34, 0x5a0a18, 0xffd25a, &metal::gold, wooden({0x8a2018, 0x50100c, 0x280606}), {}},
            hall, {0xb41c34, 0x90122a, 0x6c0a1c}, board, token, {}, pieces, sicBoPages()};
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
