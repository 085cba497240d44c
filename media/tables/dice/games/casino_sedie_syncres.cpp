// A party in a stilt house over a lake: a brocade on the floor, and a bowl of black lacquer.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Bulbs.h"
#include "media/parts/Scenery.h"
#include "media/tables/dice/Sedie.h"
#include "media/tables/dice/Ware.h"
#include "media/tables/Felt.h"
#include "media/tables/Together.h"

namespace art::casino_sedie_syncres {

using namespace dice;

namespace {

constexpr Colour coral = 0xff6a5a, leafGold = 0xf4c860, dusk = 0x281838;
constexpr double floorAt = 236;
const Tones blackLacquer{0x6a4a5c, 0x2a1824, 0x0c060c};

// The sun of a bronze drum, between two rings.
void drumCoin(cairo_t* c, int face) {
    const Tones body = face == redFace ? Tones{0xff7a64, 0xe02830, 0x98101c} : Tones{0xffffff, 0xf8f2e6, 0xd0c6b4};
    const Colour relief = face == redFace ? 0xffd098 : 0xbcb0cc;
    Figure coin(c, Size{100, 100});
    coin.add(matter::lacquer(6), disc({50, 48}, 44), around({40, 34}, 66, body),
             all({drawn(disc({50, 48}, 36), relief, 1.8), drawn(disc({50, 48}, 30), relief, 1.2)}));
    coin.add(matter::enamel, star({50, 48}, 12, 26, 10), relief);
    coin.outline({0x24100c, .8}, 1.6);
    place(c, coin.canvas, 2);
}

void stiltHouse(cairo_t* c, Point foot, double size) {
    const auto there = [&](Shape shape) { return moved(scaled(std::move(shape), {}, size / 100, size / 100), foot); };
    for (const double x : {-42., -16., 14., 40.}) painted(there(plate(x, -30, 3.4, 32)), dusk)(c);
    painted(there(together({plate(-52, -32, 104, 5), plate(-40, -58, 80, 28), facet("-58,-54 -30,-90 -38,-99 -24,-92 24,-92 38,-99 30,-90 58,-54")})), dusk)(c);
    for (const double x : {-28., -6., 16.}) painted(there(plate(x, -50, 12, 13)), 0xffc860)(c);
    glowSpot(c, foot - Point{0, size * .42}, size * .7, {0xffa040, .3});
}

void lake(Layer& scene) {
    const Point sun{480, 146};
    sky(scene, {{0, 0x38206c}, {.14, 0x9a4aa4}, {.25, 0xff7a68}, {1, 0xffc888}}, {sun, 0xffb878}, {0x6a2c7c, .35, 3.6, 170, 6});
    ridge(scene, {.y = 150, .height = 30, .width = 70, .crest = {0x6a3c8c, .85}, .foot = 0xb05c8c, .fade = 50, .roughness = .35, .seed = 7});
    sea(scene, {172, floorAt + 10, 0xe88888, 0x4a2c78, sun, 0xffe0b0});
    Dice chance(8);
    for (const auto& [foot, size] : {std::pair{Point{130, 206}, 88.}, {{268, 186}, 50.}, {{680, 184}, 38.}, {{800, 202}, 80.}}) {
        glitter(scene, chance, foot.x, foot.y, floorAt, size * .3, 0xffc860, 16);
        stiltHouse(scene, foot, size);
    }
}

// Posts, the fringe of the thatch, and the party's bulbs.
void veranda(Layer& scene) {
    Figure house(scene, Area{0, 60, 960, 200});
    for (const double x : {18., 342., 618., 942.}) house.add(matter::wood, plate(x - 8, 60, 16, 190, 4), down(70, 240, {0x8a5428, 0x4a2410}));
    std::vector<Shape> straw;
    Dice chance(2);
    for (double x = -4; x < 970; x += 4) straw.push_back(strand({{x, 58}, {x + chance.between(-4, 4), chance.between(82, 96)}}, 6, 1));
    house.add(matter::fur, together(straw), down(66, 96, {0x6a4418, 0xd8a858}));
    house.outline({0x180818, .6});
    place(scene, house.canvas, 2);
    Figure lights(scene, Area{0, 60, 960, 100});
    for (const auto& [from, to] : {std::pair{18., 342.}, {618., 942.}})
        bulbString(lights, {{from, 98}, {(from + to) / 2, 122}, {to, 98}}, 30, 4.6, {coral, 0xffd860, 0x6ae0c0, 0xd89aff});
    lights.canvas.put(scene);
}

std::function<void(Layer&)> stiltParty(Colour cloth, Colour shade) {
    return [=](Layer& scene) {
        lake(scene);
        veranda(scene);
        Layer brocade(scene, Area{0, floorAt, 960, 640 - floorAt});
        filled(around({480, 340}, 560, {{0, cloth}, {1, shade}}))(brocade);
        for (double y = floorAt + 32; y < 600; y += 40)
            for (double x = 0; x <= 960; x += 40) {
                drawn(star({x, y}, 2, 17, 17), {0xffffff, .13}, 2)(brocade);
                painted(star({x, y}, 2, 6, 6), alpha(coral, .5))(brocade);
            }
        for (const double y : {floorAt, 545.}) {
            painted(plate(0, y, 960, 11), 0x1c0c24)(brocade);
            for (int i = 0; i < 80; i++) painted(facet({{i * 12., y + 10}, {i * 12. + 6, y + 1}, {i * 12. + 12, y + 10}}), i % 2 ? coral : leafGold)(brocade);
        }
        weave(brocade);
        place(scene, brocade, 3);
        lamplight(scene);
    };
}

void mats(const Board& board) {
    for (const tables::AreaRow& row : board.game.spec.areas) {
        const std::string& area = row.ids.front();
        const Area box = board.box(area);
        const double x = box.middle().x;
        const SedieBet& bet = sedieBet(area);
        board.field(box, 10, bet.field);
        totalSlots(board.c, row.totals, board.game.look);
        if (bet.coins.empty()) {
            const Point drum{x, box.y + 88};
            clipped(plate(box.grown(-4), 8), all({painted(star(drum, 12, 64, 26), {0xffffff, .09}), drawn(disc(drum, 74), {0xffffff, .1}, 3),
                                                  drawn(disc(drum, 86), {0xffffff, .08}, 2), drawn(disc(drum, 112), {0xffffff, .07}, 8)}))(board.c);
            board.heading(board.say(bet.name), {x, box.y + 36}, 46, box.w - 236);
            board.faces.token(redFace, {box.x + 26, box.y + 28}, 30);
            board.print(bet.reds, {box.x + 44 + widthOf(bet.reds, {typeface::heavy, 19}) / 2, box.y + 27}, 19);
            board.odds(area, {box.x + box.w - 45, box.y + 27}, 24, 74);
        } else {
            // The coins say it all: chips would lie on its name, and a win is told at its foot.
            board.odds(area, {box.x + 34, box.y + 30}, 23, 48);
            board.faces.row(bet.coins, {box.x + 121, box.y + 30}, 36, {25, 0});
        }
    }
}

Drawing tooth(double size, Colour colour) { return placed(painted(facet("-5,4 0,-5 5,4"), colour), {}, size / 10); }

void lacquerBowl(Figure& figure, const Round& foot, double height) {
    const double size = foot.rx;
    const Round stand = foot.times(.36, size * .46);
    figure.add(matter::lacquered, foot.dome(height), around(foot.centre - Point{size * .3, size * .6}, size * 1.6, blackLacquer),
               all({drawn(foot.times(.99, size * .04).front(), 0xd8342c, size * .09),
                    foot.times(.86, size * .13).beset(tooth(size * .17, leafGold), 15),
                    drawn(foot.times(.56, size * .36).shape(), leafGold, size * .02)}));
    figure.add(matter::lacquered, stand.shape(), 0xc82828, drawn(stand.shape(), leafGold, size * .07));
    figure.mark(scaled(star(stand.centre, 12, stand.rx * .74, stand.rx * .28), stand.centre, 1, stand.ry / stand.rx), leafGold);
}

void pieces(Gallery& gallery, const Game& game) {
    addFigure(gallery, "plate", [](Figure& figure) {
        const Round rim{{185, 180}, 177, 168};
        dish(figure, rim, matter::lacquer(7), around({150, 130}, 300, {0xf05844, 0xb82020, 0x6a0c14}), around(rim.centre, 150, {0x4a3060, 0x1c1028}),
             all({rim.times(.89).beset(tooth(18, leafGold), 44, 2 * pi), drawn(rim.times(.975).shape(), leafGold, 3)}));
    });
    addFigure(gallery, "bowl", [](Figure& figure) { lacquerBowl(figure, {{150, 198}, 143, 133}, 172); });
    addSediePieces(gallery, game);
}

// The bowl, lifted by many hands.
void hero(Figure& figure) {
    figure.mark([](cairo_t* c) {
        Figure bowl(c, Area{20, -10, 140, 110});
        lacquerBowl(bowl, {{90, 52}, 52, 19}, 42);
        bowl.canvas.put(c);
    });
    for (int face = 0; const Point at : {Point{52, 84}, {108, 84}, {69, 74}, {90, 76}})
        figure.stamp(placed([face = 1 + face++ % 2](cairo_t* c) { drumCoin(c, face); }, at - Point{4, 0}, .3));
    const std::pair<Point, Point> hands[] = {{{20, 56}, {48, 50}}, {{160, 56}, {132, 50}}, {{28, 90}, {48, 66}}, {{152, 90}, {132, 66}},
                                             {{32, 22}, {58, 34}}, {{148, 22}, {122, 34}}};
    for (int player = 0; const auto& [wrist, tips] : hands) playersHand(figure, wrist, tips, player++);
}

}  // namespace

Look look() {
    Page together{tableWords::roundTitle, {}};
    for (const Texts& step : tableWords::roundSteps) together.rules.push_back({step});
    Page pays{paysTitle, sedieRules()};
    pays.rules.insert(pays.rules.begin() + 2,
                      {{"Two coins are red and two are white.", "两枚红面、两枚白面。", "Hai đồng đỏ và hai đồng trắng.",
                        "Dua koin merah dan dua koin putih.", "แดงสอง ขาวสอง"}, {"double_double"}, {2, 1, 2, 1}});
    Look first{{"casino_sedie_syncres", 0x8a54b8, 0x38205c, 0xffd890, &metal::gold, wooden({0xa86a34, 0x6a3818, 0x381a08}), {}, typeface::history},
               stiltParty(0x7a4aa4, 0x38205c), {0x4a2878, 0x281448}, mats, drumCoin, {}, pieces, {together, pays}};
    first.otherTables = {like(first, [](Look& second) {
        second.cloth = 0x3a946c, second.shade = 0x123c30;
        second.scene = stiltParty(0x2f7a5c, 0x123c30);
        second.field = {0x128058, 0x06402e};
    })};
    return first;
}

GameLook tile() { return {"casino_sedie_syncres", "Sedie Together", 0x7a4aa4, 0xff6a5a, metal::gold, hero, typeface::sweet, "多人色碟",
                          "Xóc Đĩa Chung Bàn", "Sedie Bersama", "Sedie ร่วมโต๊ะ"}; }

}  // namespace art::casino_sedie_syncres
