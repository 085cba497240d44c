// A bamboo courtyard after the rain, a woven mat, and blue and white porcelain.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/tables/dice/Sedie.h"
#include "media/tables/dice/Ware.h"

namespace art::casino_sedie {

using namespace dice;

constexpr Colour cobalt = 0x2450b0;
const Tones glaze{0xffffff, 0xeef4fa, 0xb4c4dc};

// From the outer petals to the middle one, each parted from those behind it by a line of the ground.
static Drawing lotus(Point foot, double size, Colour colour, Colour ground) {
    std::vector<Drawing> petals;
    for (const double angle : {-1.35, 1.35, -.66, .66, 0.}) {
        const double length = size * (1 - .1 * std::abs(angle));
        const Shape petal = moved(turned(scaled(blob("0,0 | -.24,-.2 -.31,-.52 -.18,-.82 0,-1 | .18,-.82 .31,-.52 .24,-.2"), {}, length,
                                                length), {}, angle), foot);
        petals.insert(petals.end(), {drawn(petal, ground, std::abs(size) * .1), painted(petal, colour)});
    }
    return all(petals);
}

static void lotusCoin(cairo_t* c, int face) {
    const Tones body = face == redFace ? Tones{0xff6a5c, 0xe0202c, 0x9c0c1c} : Tones{0xffffff, 0xf6f2e8, 0xcfc8b8};
    const Colour relief = face == redFace ? 0xffc890 : 0xb8c4d4;
    Figure coin(c, Size{100, 100});
    coin.add(matter::lacquer(6), disc({50, 48}, 44), around({40, 34}, 66, body), drawn(disc({50, 48}, 35), relief, 2));
    coin.add(matter::enamel, lotus({50, 62}, 33, relief, toneAt(body, .6)));
    coin.outline({0x24100c, .8}, 1.6);
    place(c, coin.canvas, 2);
}

static void bamboo(Layer& scene, double x, double width, double haze, int seed) {
    Figure cane(scene, Area{x - 110, 60, 220, 520});
    Dice chance(seed);
    const Tones green{{0, mix(0xc4dc6a, 0x9cc8a0, haze)}, {1, mix(0x3a7a2c, 0x6aa484, haze)}};
    for (double y = 40 - chance.between(0, 60); y < 580; y += 92) {
        cane.add(matter::leaf, plate(x - width / 2, y, width, 90, width * .2), along({x - width / 2, 0}, {x + width / 2, 0}, green));
        for (int i = 0; i < 3 && y < 220; ++i)
            greenLeaf(cane, {x, y + 90}, polar({x, y + 90}, chance.between(-.5, .9) + (i + seed) % 2 * 2.6, chance.between(60, 100)), 8,
                      {mix(0x1c5a24, 0x6aa484, haze), mix(0x9ad450, 0x9cc8a0, haze)}, .15);
    }
    if (haze == 0) drop(cane, {x + 4, chance.between(150, 230)}, 16, 0xd8f8ff);
    cane.canvas.put(scene, 1 - haze * .72);
}

// It sits behind the mat, its paws on the red edge, and looks at the bowl.
static void panda(Layer& scene, Point at) {
    Figure bear(scene, Area{at.x - 90, at.y - 100, 180, 220});
    const auto there = [&](double x, double y) { return at + Point{x, y}; };
    const Colour coal = 0x2a2630;
    bear.add(matter::fur, oval(there(4, 62), 50, 46), 0xf4f0ea);
    for (const double side : {-1., 1.}) {
        bear.add(matter::fur, disc(there(side * 35 - 4, -34), 14), coal);
        bear.add(matter::fur, strand({there(side * 40, 34), there(side * 48, 60), there(side * 18 - 8, 70)}, 30, 22), coal);
    }
    bear.add(matter::fur, blob({there(-48, 0), there(-34, -34), there(-2, -44), there(30, -34), there(42, 0), there(26, 28), there(-4, 36), there(-36, 28)}),
             around(there(-16, -20), 80, {0xffffff, 0xfaf6f0, 0xc8c4cc}));
    for (const double side : {-1., 1.}) {
        bear.add(matter::fur, oval(there(-9 + side * 17, -2), 10.5, 13, side * .5), coal);
        bear.add(matter::pearl, disc(there(-10 + side * 15, -3), 5.6), 0xfffaf0);
        bear.mark(disc(there(-12 + side * 15, -2.4), 3.7), 0x140c10);
        bear.mark(disc(there(-13.4 + side * 15, -4), 1.3), white);
    }
    bear.add(matter::wax, blob({there(-18, 9), there(-10, 7), there(-3, 9), there(-10, 16)}), 0x1c1418);
    bear.mark(drawn(curve({there(-20, 18), there(-15, 22), there(-10, 17), there(-5, 22), there(0, 18)}), coal, 2));
    bear.mark(painted(oval(there(-10, 23), 5, 4), 0xe86070));
    bear.smudge(disc(there(-32, 12), 6), {0xff8a80, .5}, 2);
    bear.smudge(disc(there(14, 12), 6), {0xff8a80, .5}, 2);
    bear.outline({0x14201c, .8}, 1.2);
    place(scene, bear.canvas, 4);
}

// A pond with lotus, a lamp of stone beside it.
static void pond(Layer& scene) {
    painted(oval({170, 214}, 120, 26), down(188, 240, {0x9ae0d0, 0x2c7c74, 0x14504c}))(scene);
    for (int i = 0; i < 5; ++i) drawn(oval({170. + i * 5, 212}, 104 - i * 20, 19 - i * 3.6), {0xe0fff4, .25}, 1.2)(scene);
    Figure garden(scene, Area{70, 90, 220, 160});
    for (const auto& [x, y] : {std::pair{124., 220.}, {232., 212.}, {196., 228.}}) garden.add(matter::leaf, oval({x, y}, 21, 6), 0x3c9c58);
    for (const auto& [x, y, size] : {std::tuple{214., 212., 13.}, {136., 214., 10.}})
        for (const double angle : {-1.2, 1.2, -.6, .6, 0.}) garden.add(matter::petal, leaf({x, y}, Point{x, y} + dial(angle, size * 1.5), size * .42),
            along({x, y - size}, {x, y}, {0xff9ac0, 0xfff0f4}));
    const Colour stone = 0xa8b0a0;
    garden.add(matter::stone, plate(92, 176, 14, 34, 2), stone);
    garden.add(matter::stone, together({plate(82, 206, 34, 8, 2), plate(84, 168, 30, 9, 2)}), stone);
    garden.add(matter::stone, plate(87, 148, 24, 21, 2), stone);
    garden.mark(plate(92, 152, 14, 14, 2), around({99, 159}, 12, {0xffffff, 0xffe070, 0xff9a28}));
    garden.add(matter::stone, blob("72,148 | 88,138 99,128 110,138 126,148 |"), stone * .9);
    garden.add(matter::stone, disc({99, 126}, 5), stone);
    garden.outline({0x14241c, .7});
    place(scene, garden.canvas, 3);
    glowSpot(scene, {99, 159}, 60, {0xffc050, .5});
}

static void courtyard(Layer& scene) {
    filled(down(70, 250, {0xc8f0b0, 0x6cc084, 0x2c7c54}))(scene);
    mist(scene, 70, 200, 0xf0ffd8, .5);
    for (int i = 0; i < 17; ++i) bamboo(scene, 6 + i * 59 + i % 3 * 9, 8 + i % 3 * 3, .85, i);
    for (int i = 0; i < 7; ++i) bamboo(scene, 46 + i * 146, 15, .45, i + 30);
    rays(scene, {300, 0}, 0xfcffd0, .5, 520);
    pond(scene);
    panda(scene, {800, 157});
    // The bowl waits half behind the header, on a stand of its own.
    constexpr Point stand{480, 40};
    Figure tray(scene, Area{240, 60, 480, 190});
    tray.add(matter::lacquer(7), oval(stand, 216, 188), around({420, 90}, 260, {0xc86838, 0x8a2c18, 0x4c100c}));
    tray.add(matter::cast(metal::gold), drawn(oval(stand, 209, 181), white, 3));
    place(scene, tray.canvas, 6);
    Layer mat(scene, Area{0, 236, 960, 404});
    for (int row = 0; row < 26; ++row)
        for (int column = 0; column < 60; ++column) {
            const Point at{column * 16., 240 + row * 16.};
            const bool across = (column + row) % 4 < 2;
            painted(plate(at.x + .6, at.y + .6, 14.8, 14.8, 2), along(at, at + (across ? Point{0, 16} : Point{16, 0}),
                                                      across ? Tones{0xe0b050, 0xffe098, 0xc08830} : Tones{0xc89840, 0xf4cc78, 0xa87028}))(mat);
        }
    filled(around({480, 380}, 560, {{0, {0x4a2402, .05}}, {1, {0x3c1c02, .55}}}))(mat);
    painted(plate(0, 238, 960, 12), down(238, 250, {0xe8504a, 0x9c141c}))(mat);
    painted(plate(0, 249, 960, 2), 0xffd878)(mat);
    place(scene, mat, 3);
    for (const double x : {18., 942.}) bamboo(scene, x, 30, 0, int(x));
    lamplight(scene);
}

// Chips lie in the ring, what they win left of it beside the words.
static void mats(const Board& board) {
    for (const std::string& area : board.areas("")) {
        const SedieBet& bet = sedieBet(area);
        const Area box = board.box(area);
        const Point chips{box.x + 151, box.y + 92};
        board.field(box, 12, bet.field);
        clipped(plate(box.grown(-4), 9), lotus({box.middle().x + 44, box.y + 128}, 84, {0xffffff, .09}, {0xffffff, .0}))(board.c);
        for (const auto& [radius, strength] : {std::pair{31., .5}, {26., .25}}) drawn(disc(chips, radius), {0xfff0c0, strength}, 1.6)(board.c);
        board.odds(area, {box.x + 209, chips.y}, 22, 46);
        if (bet.coins.empty()) {
            board.heading(board.say(bet.name), {box.x + 56, box.y + 46}, 36, 88);
            board.faces.token(redFace, {box.x + 145, box.y + 32}, 38);
            board.print(bet.reds, {box.x + 202, box.y + 31}, 26, 70);
        } else {
            board.faces.row(bet.coins, {box.middle().x, box.y + 33}, 54, {58, 0});
            board.heading(board.say(bet.name), {box.x + 61, chips.y}, 24, 98);
        }
    }
}

static void upturnedBowl(Figure& figure, const Round& foot) {
    const double size = foot.rx;
    const Round stand = foot.times(.36, size * .46);
    figure.add(matter::porcelain, foot.dome(size * 1.2), around(foot.centre - Point{size * .3, size * .6}, size * 1.7, glaze),
               all({drawn(foot.times(.99, size * .04).front(), cobalt, size * .05),
                    foot.times(.82, size * .1).beset(lotus({}, size * .26, cobalt, 0xe4ecf8), 5),
                    foot.times(.53, size * .38).beset(fret(size * .12, cobalt), 24, 2 * pi)}));
    figure.add(matter::porcelain, drawn(stand.shape(), 0xf4f0e4, size * .08));
    figure.mark(lotus(stand.centre + Point{0, stand.ry * .4}, stand.ry * .85, cobalt, white));
}

static void pieces(Gallery& gallery, const Game& game) {
    addFigure(gallery, "plate", [](Figure& figure) {
        const Round rim{{185, 180}, 177, 168};
        dish(figure, rim, matter::lacquer(7), around({150, 130}, 300, glaze), around(rim.centre, 150, {0x4a78c8, 0x1c3c8c}),
             all({rim.times(.84).beset(lotus({}, -20, cobalt, 0xeef4fa), 22, 2 * pi), drawn(rim.times(.975).shape(), cobalt, 3)}));
    });
    addFigure(gallery, "bowl", [](Figure& figure) { upturnedBowl(figure, {{150, 198}, 143, 133}); });
    addSediePieces(gallery, game);
}

Look look() {
    const Texts round{"Press START. The bowl is lifted from four coins, each white or red.", "按“开始”揭碗，四枚钱币各为白面或红面。",
                      "Nhấn BẮT ĐẦU. Bát được mở, bốn đồng xu ngửa mặt trắng hoặc đỏ.",
                      "Tekan MULAI. Mangkuk diangkat dari empat koin, masing-masing putih atau merah.", "กด “เริ่ม” เพื่อเปิดถ้วย เหรียญสี่อัน ออกขาวหรือแดง"};
    return {{"casino_sedie", 0x5a8a34, 0x1c4424, 0xffe07a, &metal::gold, wooden({0xb4b050, 0x74782c, 0x3a4014}), {}, typeface::history},
            courtyard, {0x2a7a3e, 0x0e4422}, mats, lotusCoin, {}, pieces, {howToPlay(round), {paysTitle, sedieRules()}}};
}

static void tipping(Figure& figure) {
    figure.view({-4, -7}, 192);
    figure.mark([](cairo_t* c) {
        cairo_translate(c, 72, 58);
        cairo_rotate(c, -.45);
        Figure bowl(c, Area{-64, -72, 128, 112});
        upturnedBowl(bowl, {{0, 6}, 52, 24});
        bowl.canvas.put(c);
    });
    int face = 0;
    for (const Point at : {Point{112, 50}, {128, 82}, {90, 84}, {52, 86}})
        figure.stamp(placed([face = 1 + face++ % 2](cairo_t* c) { lotusCoin(c, face); }, at, .42));
}

GameLook tile() { return {"casino_sedie", "Sedie", 0xa4b84c, 0xe8303a, metal::gold, tipping, typeface::poster, "色碟", "Xóc Đĩa"}; }

}  // namespace art::casino_sedie
