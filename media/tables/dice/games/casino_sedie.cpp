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

static void courtyard(Layer& scene) {
    filled(down(70, 300, {0x5aa878, 0x1c5c40, 0x0a2c20}))(scene);
    for (int i = 0; i < 13; ++i) bamboo(scene, 20 + i * 77, 12 + i % 3 * 3, .8, i);
    rays(scene, {300, 0}, 0xf4ffd0, .3, 500);
    // The bowl waits half behind the header, on a stand of its own.
    constexpr Point stand{480, 58};
    Figure tray(scene, Area{200, 60, 560, 190});
    tray.add(matter::lacquer(6), oval(stand, 262, 172), down(70, 230, {0xb83a28, 0x6c1410}));
    tray.mark(drawn(oval(stand, 246, 157), {0xffdc90, .85}, 2.4));
    for (int i = 1; i < 22; ++i) {
        const double angle = pi * i / 22;
        tray.mark(lotus(stand + Point{std::cos(angle) * 222, std::sin(angle) * 142}, 15, {0xffdc90, .8}, {0x8c2018, 1}));
    }
    place(scene, tray.canvas, 4);
    Layer mat(scene, Area{0, 236, 960, 404});
    for (int row = 0; row < 26; ++row)
        for (int column = 0; column < 60; ++column) {
            const Point at{column * 16., 240 + row * 16.};
            const bool across = (column + row) % 4 < 2;
            painted(plate(at.x, at.y, 16, 16), along(at, at + (across ? Point{0, 16} : Point{16, 0}),
                                                      across ? Tones{0xb8a458, 0xe8d890, 0xa08c44} : Tones{0x8a8a3c, 0xc0c068, 0x74742c}))(mat);
        }
    filled(around({480, 400}, 560, {{0, {0x2a1c02, .12}}, {1, {0x2a1c02, .5}}}))(mat);
    painted(plate(0, 238, 960, 12), down(238, 250, {0xe8504a, 0x9c141c}))(mat);
    place(scene, mat, 3);
    for (const double x : {22., 68., 890., 940.}) bamboo(scene, x, 30, 0, int(x));
    lamplight(scene);
}

// Chips lie in the ring, what they win left of it beside the words.
static void mats(const Board& board) {
    for (const std::string& area : board.areas("")) {
        const SedieBet& bet = sedieBet(area);
        const Area box = board.box(area);
        const Point chips{box.x + 151, box.y + 92};
        board.field(box, 12, bet.field);
        for (const auto& [radius, strength] : {std::pair{31., .5}, {26., .25}}) drawn(disc(chips, radius), {0xfff0c0, strength}, 1.6)(board.c);
        board.odds(area, {box.x + 211, chips.y}, 24, 50);
        if (bet.coins.empty()) {
            board.heading(board.say(bet.name), {box.x + 47, box.y + 64}, 50, 74);
            board.faces.token(redFace, {box.x + 145, box.y + 32}, 38);
            board.print(bet.reds, {box.x + 202, box.y + 31}, 26, 70);
        } else {
            board.faces.row(bet.coins, {box.middle().x, box.y + 33}, 54, {58, 0});
            board.heading(board.say(bet.name), {box.x + 46, chips.y}, 34, 72);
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
    return {{"casino_sedie", 0x5a8a34, 0x1c4424, 0xffe07a, &metal::gold, wooden({0xb4b050, 0x74782c, 0x3a4014}), {}, typeface::poster},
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
