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

// A cub that crouches behind its disc, and a grown lion that roars.
static void lion(cairo_t* c, bool big) {
    if (big) cairo_scale(c, .88, .88);
    Figure beast(c, Area{-58, -96, 116, 140});
    const Matter gold = matter::cast(metal::gold);
    const Point head{0, -46};
    const double mane = big ? 1 : .84;  // the cub's has only begun to grow
    for (int i = 0; i < 17; i++) {
        const double way = -pi - .5 + i * (pi + 1) / 16;
        beast.add(matter::chased(metal::gold, 3),
            strand({polar(head, way, 18), polar(head, way + .1, 34 * mane), polar(head, way + .3, 43 * mane)}, 15 * mane, 2));
    }
    for (const double side : {-1., 1.}) {
        beast.add(gold, disc(head + Point{side * 19, -18}, big ? 8 : 9));
        beast.mark(disc(head + Point{side * 19, -17}, big ? 4 : 5), 0x8c2c10);
    }
    beast.add(gold, oval(head, 25, 23));
    for (const double side : {-1., 1.}) {
        beast.add(gold, strand({head + Point{side * 4, -8}, head + Point{side * 10, -12}, head + Point{side * 18, -9}}, 4, 5));
        beast.add(matter::pearl, oval(head + Point{side * 10, -3}, big ? 5 : 6.5, big ? 4.4 : 6.5), 0xfffaf0);
        beast.mark(disc(head + Point{side * 9.6, -2.4}, big ? 2.8 : 4), 0x1c0804);
    }
    beast.add(gold, together({oval(head + Point{-6, 8}, 9, 7), oval(head + Point{6, 8}, 9, 7)}));
    beast.mark(blob({{head + Point{-5, 2}}, head + Point{0, .5}, {head + Point{5, 2}}, head + Point{0, 7}}), 0x5c1008);
    if (big) {
        beast.mark(oval(head + Point{0, 18}, 10, 8), 0x6a0410);
        for (const double side : {-1., 1.}) beast.add(matter::horn,
            facet({head + Point{side * 8, 11}, head + Point{side * 3.6, 11}, head + Point{side * 6, 18}}), white);
    } else {
        beast.mark(drawn(curve({head + Point{-9, 10}, head + Point{-4, 13}, head + Point{0, 8}, head + Point{4, 13}, head + Point{9, 10}}), 0x5c1008, 2));
    }
    beast.add(matter::forged(metal::gold, 4), disc({}, 33));
    beast.mark(disc({}, 27.5), around({-8, -9}, 38, {0xffffff, 0xfff0b8, 0xf0b848}));
    for (const double side : {-1., 1.})
        for (const double toe : {0., 1., 2.}) beast.add(gold, oval({side * (34 - toe * 1.5), -4 + toe * 7.5}, 6.4, 4.6));
    beast.outline({0x3c1004, .95}, 1.4);
    place(c, beast.canvas, 4);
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
    return {{"casino_sicbo", 0xc82840, 0x78101f, 0xffd25a, &metal::gold, wooden({0x8a2018, 0x50100c, 0x280606}), {}},
            hall, {0xd82c44, 0xb01834, 0x8a0e28}, [](const Board& board) { sicBoBoard(board, lion); }, token, {}, pieces, sicBoPages()};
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
