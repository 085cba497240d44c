#include "media/banker/games/casino_blackjack/Cellar.h"
#include "media/parts/Bulbs.h"
#include "media/parts/Scenery.h"
#include "media/tables/cards/Props.h"
#include "media/tables/Felt.h"

namespace art::casino_blackjack {

namespace {

constexpr Texts blackjackPays{"Blackjack pays 3 to 2", "黑杰克 赔率 3:2", "Blackjack trả 3:2", "Blackjack dibayar 3:2", "แบล็กแจ็กจ่าย 3:2"};
constexpr Texts bankerStands{"Banker draws to 16 and stands on every 17", "庄家16点或以下要牌，17点停牌", "Nhà cái rút đến 16 và dừng ở mọi 17",
                             "Bankir menambah sampai 16, berhenti di semua 17", "เจ้ามือจั่วถึง 16 และอยู่ที่ 17 ทุกแบบ"};
constexpr Texts insurancePays{"INSURANCE PAYS 2 TO 1", "保险 赔率 2:1", "BẢO HIỂM TRẢ 2:1", "ASURANSI DIBAYAR 2:1", "ประกันจ่าย 2:1"};

constexpr Colour printGold = 0xf4c84a;
constexpr double keysTop = 128, clothTop = 150;

// ---------------------------------------------------------------- horns

void trumpet(Figure& figure) {  // 200 x 64
    const Matter brass = matter::cast(metal::gold);
    figure.add(brass, wire("70,26 46,27 37,38 47,50 80,50 128,50 140,41 129,32 100,32", 6));
    figure.add(brass, together({wire("12,24 70,24", 4.6), strand("16,24 4,24", 4, 11)}));
    figure.add(brass, blob("60,21 | 130,20.5 165,16 190,2 | 190,46 | 165,32 130,27.5 60,27 |"));
    figure.add(brass, oval({190, 24}, 6.5, 23));
    figure.mark(oval({191, 24}, 3.8, 19), down(5, 43, {0x2a0f02, 0x8a4a08}));
    for (const double x : {78., 91., 104.}) {
        figure.add(brass, together({plate(x - 4.4, 15, 8.8, 42, 2.5), plate(x - 1.4, 7, 2.8, 10)}));
        figure.add(matter::pearl, plate(x - 5, 4, 10, 4.4, 2), 0xfff8ec);
    }
}

void saxophone(Figure& figure) {  // 100 x 150
    const Matter brass = matter::cast(metal::gold);
    figure.add(matter::lacquered, strand("18,12 4,15", 7, 3), 0x201820);
    figure.add(brass, strand("16,12 30,10 39,18 40,34", 6, 10));
    figure.add(brass, strand("40,30 37,70 35,112 42,132 57,134 68,120 73,92", 11, 27));
    figure.add(brass, blob("59,100 | 60,86 54,70 | 98,84 | 88,93 85,105 |"));
    figure.add(brass, oval({76, 76}, 23, 9.5, .32));
    figure.mark(oval({76, 75.5}, 18.5, 6, .32), along({58, 70}, {94, 82}, {0x2a0f02, 0x8a4a08}));
    figure.add(brass, wire("29,42 25,112", 2.4));
    for (int key = 0; key < 6; key++) figure.add(matter::pearl, disc({39 - key * .7, 44 + key * 12.5}, 3.6 + key * .35), 0xfff8ec);
}

Drawing turnedTo(Drawing drawing, Point at, double turn, double zoom, Point pivot) {
    return [=](cairo_t* c) {
        Layer flat(Area{0, 0, 2 * pivot.x, 2 * pivot.y}, 2 * scaleOf(c));
        drawing(flat);
        cairo_save(c);
        cairo_translate(c, at.x, at.y);
        cairo_rotate(c, turn);
        cairo_scale(c, zoom, zoom);
        cairo_translate(c, -pivot.x, -pivot.y);
        flat.put(c);
        cairo_restore(c);
    };
}

Drawing trumpetAt(Point at, double turn, double zoom) { return turnedTo(figureOf({200, 64}, trumpet, 0x2a1404), at, turn, zoom, {100, 32}); }
Drawing saxophoneAt(Point at, double turn, double zoom) { return turnedTo(figureOf({102, 150}, saxophone, 0x2a1404), at, turn, zoom, {51, 75}); }

// ---------------------------------------------------------------- the room

void neon(cairo_t* c, const Shape& tube, Colour colour) {
    Layer light(c, Area{0, 60, 960, 90});
    painted(tube, mix(colour, white, .8))(light);
    shadow(c, light, colour, {0, 0}, 14, 2.2, CAIRO_OPERATOR_ADD);
    shadow(c, light, colour, {0, 0}, 2, 3);
    light.put(c);
}

void brickWall(Layer& stage) {
    painted(plate(0, 60, 960, 90), 0x1c0c0c)(stage);
    Figure wall(stage, Area{0, 60, 960, 90});
    wall.add(matter::stone, [](cairo_t* c) {
        Dice dice(3);
        for (int row = 0; row < 5; row++)
            for (double x = row % 2 ? -22 : 0; x < 960; x += 44)
                painted(plate(x + 1, 62 + row * 15., 42, 13, 2), mix(0x4a1c1c, 0x7c3424, dice.between(0, 1)))(c);
    });
    wall.canvas.put(stage);
    painted(plate(0, 60, 960, 90), {0x0c0414, .45})(stage);
    for (const double x : {60., 480., 690.}) glowSpot(stage, {x, 96}, 130, {0xff9a40, .34});

    neon(stage, lettering("Jazz", typeface::romance.at(46), {278, 96}), 0xff3c8c);
    neon(stage, together({moved(scaled(quavers(), {0, 0}, 15, 15), {352, 98}), moved(scaled(quavers(), {0, 0}, 11, 11), {206, 96})}), 0x28b8ff);
    Figure bulbs(stage, Area{380, 60, 240, 70});
    bulbString(bulbs, "390,68 495,86 600,68", 30, 4.6, {0xffd070});
    bulbs.outline({0x140808, .8}, .6);
    bulbs.canvas.put(stage);
    Layer horn = stage.blank();
    trumpetAt({690, 101}, -.06, .78)(horn);
    place(stage, horn, 3);
}

// The banker's edge of the table is a piano.
void keyboard(Layer& stage) {
    Figure piano(stage, Area{0, keysTop - 8, 960, 44});
    piano.add(matter::lacquer(3), plate(-10, keysTop - 4, 980, clothTop - keysTop + 8), 0x1c1820);
    piano.add(matter::lacquer(1.2), [](cairo_t* c) {
        for (int key = 0; key < 64; key++) painted(plate(key * 15 + .6, keysTop, 13.8, clothTop - keysTop, 1.6), 0xfff4dc)(c);
    });
    piano.add(matter::lacquer(1.4), [](cairo_t* c) {
        for (int key = 1; key < 64; key++)
            if (key % 7 != 0 && key % 7 != 3) painted(plate(key * 15 - 4.4, keysTop - 1, 8.8, 14, 1.4), 0x18141c)(c);
    });
    piano.add(matter::cast(metal::gold), plate(-10, clothTop + 1.5, 980, 3.6));
    shadow(stage, piano.canvas, {0x021408, .7}, {0, 4}, 6);
    piano.canvas.put(stage);
}

// ---------------------------------------------------------------- the cloth

// All lines of the layout are circles around one point behind the banker.
constexpr Point layoutCentre{480, -330};
constexpr double bandRadius = 670, bandHalfWidth = 19, bandAngle = .40;

Point onLayout(double angle, double radius) { return polar(layoutCentre, pi / 2 - angle, radius); }

Shape bent(const std::string& words, const Font& font, double radius) {
    return {[=](cairo_t* c) {
        const Layer straight(Area{-300, -40, 600, 80}, 3);  // letters beside a layer aren't traced
        lettering(words, font, {0, 0})(straight);
        cairo_path_t* path = cairo_copy_path_flat(straight);
        for (int i = 0; i < path->num_data; i += path->data[i].header.length) {
            const auto kind = path->data[i].header.type;
            if (kind == CAIRO_PATH_CLOSE_PATH) {
                cairo_close_path(c);
                continue;
            }
            const Point at = onLayout(path->data[i + 1].point.x / radius, radius + path->data[i + 1].point.y);
            (kind == CAIRO_PATH_MOVE_TO ? cairo_move_to : cairo_line_to)(c, at.x, at.y);
        }
        cairo_path_destroy(path);
    }};
}

Shape bandLine() { return arc(layoutCentre, bandRadius, pi / 2 - bandAngle, pi / 2 + bandAngle); }

// With a lamp at either end.
void insuranceBand(cairo_t* c, std::string_view language, Colour line, Colour ground, Colour words) {
    drawn(bandLine(), line, 2 * bandHalfWidth)(c);
    drawn(bandLine(), ground, 2 * bandHalfWidth - 4.4)(c);
    const std::string text = in(insurancePays, language);
    painted(bent(text, fitted(text, {typeface::heavy, 21, language == "th" ? 0. : 3.}, 420), bandRadius), words)(c);
    for (const double side : {-1., 1.}) {
        const Point lamp = onLayout(side * bandAngle, bandRadius);
        painted(disc(lamp, 27), line)(c);
        painted(disc(lamp, 24.6), ground)(c);
        painted(moved(scaled(umbrella(), {0, 0}, 18, 18), lamp), words)(c);
    }
}

// A stave that swings across the players' side.
void stave(cairo_t* c) {
    const auto height = [](double x) { return 436 + 62 * std::sin(pi * x / 960) + 16 * std::sin(x / 76.4 + pi / 2); };
    for (int line = 0; line < 5; line++) {
        Line wave;
        for (double x = -20; x <= 980; x += 20) wave.push_back({x, height(x) + line * 9});
        drawn(curve(wave), alpha(printGold, .22), 1.7)(c);
    }
    Dice dice(8);
    for (const double x : {34., 82., 292., 338., 384., 580., 626., 672., 882., 930.})
        painted(moved(scaled(quavers(), {0, 0}, 16, 16), {x, height(x) + dice.between(0, 22)}), alpha(printGold, .32))(c);
}

void print(Layer& cloth, std::string_view language) {
    Layer ink = cloth.blank();
    stave(ink);
    const Tones gilt{0x0c4426, 0xa8902c, 0xf4c84a, 0xfff0b0};
    toned(saxophoneAt({304, 204}, .9, .66), gilt)(ink);
    toned(trumpetAt({712, 190}, -.26, .5), gilt)(ink);
    const std::string pays = in(blackjackPays, language), stands = in(bankerStands, language);
    painted(bent(pays, fitted(pays, look().face.at(38, 0, language), Size{400, 38}), 603), printGold)(ink);
    painted(bent(stands, fitted(stands, {typeface::text, 19}, 460), 637), {0xeaffe8, .85})(ink);
    insuranceBand(ink, language, printGold, 0x0a4024, 0xf8e8b0);
    weave(ink);
    ink.put(cloth, .92);
}

Shape nearEdge(double outwards) { return oval({480, 130}, 640 + outwards, 560 + outwards); }

void armRest(Layer& stage) {
    Layer floor = stage.blank();
    wooden({0x2c140c, 0x3c1c10, 0x1c0c08})(floor);
    fade(floor, clipped(plate(0, 400, 960, 240), drawn(nearEdge(150), white, 290)));
    floor.put(stage);
    Figure rest(stage, Area{-30, 400, 1020, 270});
    rest.add(matter::cast(metal::gold), drawn(nearEdge(0), white, 5));
    rest.add(matter::silk, drawn(nearEdge(21), 0x6a1420, 36));
    shadow(stage, rest.canvas, {0x020c06, .7}, {0, 0}, 9);
    rest.canvas.put(stage);
}

}  // namespace

void scene(cairo_t* c, std::string_view language) {
    Layer stage(c);
    felt(stage, {0, clothTop, 960, 490}, look().cloth, look().shade);
    filled(around({480, 330}, 600, {{0, alpha(look().cloth, .6)}, {1, alpha(look().shade, .6)}}))(stage);
    print(stage, language);
    lamplight(stage);
    armRest(stage);
    brickWall(stage);
    keyboard(stage);
    stage.put(c);
}

void insuranceLight(cairo_t* c, std::string_view language) {
    Layer band(c);
    insuranceBand(band, language, 0xfffbe0, 0xffc83c, 0x5a1408);
    shadow(c, band, {0xffd860, .9}, {0, 0}, 7, 1.5);
    band.put(c);
}

}  // namespace art::casino_blackjack
