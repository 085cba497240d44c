// A roof terrace after rain, a table of polished wood and green leather, and a black cat at its head.
#include "media/dominoes/Tiles.h"
#include "media/multiplayer/HostLook.h"
#include "media/multiplayer/characters.h"
#include "media/parts/BeastHead.h"
#include "media/parts/Buttons.h"
#include "media/parts/Glyphs.h"
#include "media/parts/Panels.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/tables/Chips.h"
#include "media/tables/Felt.h"
#include "records/multiplayer/HostSpec.h"

namespace art::p2p_domino_multiplayer {

constexpr std::uint32_t neon = 0x58e0a0, coat = 0x262a48;
constexpr Finish sable{.gloss = .22, .focus = 12, .fuzz = .7, .flesh = .15, .relief = .6, .width = 1.4, .length = 6};

struct Temper {
    double closed = 0, laugh = .3;
    bool downcast = false;
};

static void blackCat(Sculpture& sculpture, const Joint& head, double size, const Temper& temper) {
    const auto at = [size](double x, double y, double z) { return Vec{x, y, z} * size; };
    beastHead(sculpture, {.joint = head, .size = size, .coat = coat, .mask = 0x464e7c, .nose = 0xff80ac, .iris = 0x28c868, .muzzle = .16, .broad = .9, .cheeks = .3, .ears = Ears::pointed, .ear = temper.downcast ? .4 : .66, .within = 0xf080a8, .eye = 1.16, .closed = temper.closed, .laugh = temper.laugh, .fangs = temper.laugh > .8 ? 1. : 0., .fur = sable});
    Mass& whiskers = sculpture.mass({.glow = .5}, 0).on(head);
    for (const double side : {-1., 1.})
        for (const double low : {0., .16}) whiskers.chain({{at(side * .34, .42 + low, .84), .014 * size}, {at(side * .9, .36 + low * 1.6, .8), .013 * size}, {at(side * 1.34, .44 + low * 2.4, .6), .006 * size}}, 0xf0f4ff);
}

static Shape tableRim() { return plate(100, 116, 760, 464, 206); }

// The hostess: a collar of diamonds, both paws on the rim, and an eye on every tile.
static void hostess(Figure& figure, tables::Onlooker::Mood mood, double closed = 0) {
    const bool glad = mood == tables::Onlooker::glad, sorry = mood == tables::Onlooker::sorry;
    if (glad) {  // she leans far over the table
        cairo_translate(figure.canvas, 468, 0);
        cairo_scale(figure.canvas, 1.3, 1.3);
        cairo_translate(figure.canvas, -468, -4);
    }
    Sculpture trunk;
    Mass& back = trunk.mass(sable, 14).ball({468, 118, -30}, {88, 62, 44}, coat);
    if (!glad) back.blend(5).chain({{{540, 150, -20}, 12}, {{576, 118, -14}, 11}, {{572, 84, -10}, 9}, {{592, 68, -8}, 5}}, coat);
    trunk.put(figure);
    if (!glad) sitBehind(figure, tableRim());

    Sculpture cat;
    Mass& diamonds = cat.mass({.gloss = 1.2, .focus = 90, .flesh = .3, .glow = .3}, 0);
    for (int stone = -6; stone <= 6; ++stone) diamonds.ball({468 + stone * 9.6, 142 - .72 * stone * stone, 34 - .8 * stone * stone}, 5.4, 0xa0fff0);
    blackCat(cat, Joint({468, 84, 10}, {.tilt = glad ? .07 : 0}), 56, {.closed = closed, .laugh = glad ? 1. : sorry ? 0. : .3, .downcast = sorry});
    const Vec left = glad ? Vec{382, 146, 50} : sorry ? Vec{430, 142, 60} : Vec{392, 126, 40}, right = glad ? Vec{554, 146, 50} : Vec{546, 126, 40};
    for (const Vec& paw : {left, right}) {
        Mass& foot = cat.mass(sable, 5).limb(paw + Vec{(468 - paw.x) * -.06, -14, -22}, 17, paw, 15, coat);
        toes(foot, paw + Vec{0, 3, 4}, {0, .8, .5}, 15, 0x3c4470);
    }
    cat.put(figure);
    const auto chips = [&](Point middle, int columns, double radius) {  // what was bet
        constexpr ChipColour colours[] = {ChipColour::green, ChipColour::red, ChipColour::black, ChipColour::amber, ChipColour::blue};
        for (int row = 0; row < 2; ++row)
            for (int i = 0; i < columns; ++i) {
                const double across = i - (columns - 1) / 2.;
                figure.stamp([=](cairo_t* c) {
                    chipStack(c, middle + Point{across * radius * 1.7 + row * radius * .7, row * radius * .8}, radius, "", colours[(i * 2 + row) % 5],
                              1 + int((columns - std::abs(across) * 1.6) * (row ? .5 : .9)));
                });
            }
    };
    if (glad) chips({468, 164}, 7, 14);
    if (sorry) chips({424, 146}, 3, 12);
    figure.outline({0x9aa8e8, .7}, 1.2);
}

struct Kitten {
    Colour coat, patch, iris;
    double turn, wink = 0;
};

// In a box that smelt of fish, and in the best mood about it.
static void kittenInBox(cairo_t* c, Point foot, const Kitten& kitten) {
    glowSpot(c, foot - Point{0, 60}, 110, {0xffc070, .5});
    Figure box(c, Area{foot.x - 60, foot.y - 150, 120, 170});
    const auto at = [&](double x, double y) { return foot + Point{x, y}; };
    const auto in = [&](double x, double y, double z) { return Vec{foot.x + x, foot.y + y, z}; };
    Sculpture sculpture;
    sculpture.mass(finish::cloth, 0).plate(facet({at(-42, -58), at(42, -58), at(38, -30), at(-38, -30)}), -34, 4, 1, 0x8a5830);
    sculpture.mass(finish::fur, 8).ball(in(0, -38, -4), {25, 32, 20}, kitten.coat);
    Mass& head = beastHead(sculpture, {.joint = Joint(in(0, -82, 6), {.turn = kitten.turn, .tilt = kitten.turn * .3}), .size = 30, .coat = kitten.coat, .mask = 0xfff8f0, .nose = 0xff7098, .iris = kitten.iris,
                                       .muzzle = .16, .broad = .9, .cheeks = .28, .ears = Ears::pointed, .ear = .72, .eye = 1.16, .wink = kitten.wink, .laugh = .8});
    head.dye({-21, -30, 0}, {17, 20, 40}, kitten.patch, .3);
    sculpture.mass(finish::cloth, 0).plate(facet({at(-42, -50), at(42, -50), at(38, 0), at(-38, 0)}), 22, 6, 1.5, 0xe8a058).dye(in(0, -50, 24), {60, 9, 12}, 0xf8c888, .6);
    for (const double side : {-1., 1.}) toes(sculpture.mass(finish::fur, 3), in(side * 20, -49, 30), {0, .9, .3}, 7.4, 0xfff8f0);
    sculpture.put(box);
    box.mark(together({oval(at(-4, -20), 13, 7), facet({at(6, -20), at(18, -28), at(18, -12)})}), {0x7a4420, .6});
    box.outline({0x1c1030, .9}, 1.4);
    place(c, box.canvas, 4);
}

// After the rain: signs burn over wet roofs, and the moon is out again.
static void club(cairo_t* c) {
    Layer night(c);
    sky(night, {{0, 0x141c4c}, {.16, 0x3c2c78}, {.3, 0x8a3c88}, {1, 0x1c1034}}, {{468, 60}, 0xe8e0ff, .7}, {0x5a4898, .4, 4, 150});
    stars(night, 60, 90);
    fullMoon(night, {468, 66}, 96);  // behind her ears
    filled(fading({468, 66}, 230, {0xc8d4ff, .35}))(night);
    Dice dice(11);
    for (int row = 0; row < 2; ++row)
        for (double x = -10; x < 960; x += 58 + 22 * row) {
            const double top = dice.between(52, 96) + 40 * row, wide = 50 + 22 * row;
            const Colour wall = row ? 0x2a2658 : 0x443a80;
            painted(plate(x, top, wide, 300), down(top, top + 190, {{0, mix(wall, 0xc04a98, .2)}, {1, wall}}))(night);
            for (int window = 0; window < 24; ++window)
                if (dice.between(0, 1) < .38) painted(plate(x + 6 + window % 4 * 11, top + 10 + window / 4 * 17, 7, 10, 1),
                    {window % 5 ? 0xffd080u : 0x7af0ffu, dice.between(.4, 1)})(night);
        }
    // Signs, each with its glow on the wet street below.
    const auto sign = [&](const Shape& shape, Colour colour, Point at) {
        Layer tube(night);
        drawn(shape, mix(colour, white, .6), 3)(tube);
        shadow(night, tube, colour, {0, 0}, 6, 3);
        tube.put(night);
        glowSpot(night, at, 100, alpha(colour, .4));
    };
    std::vector<Shape> bones{curve("24,186 78,186"), facet("78,186 96,172 96,200"), curve("14,172 24,186 14,200")};
    for (const double x : {38., 51., 64.}) bones.push_back(curve({{x - 5, 170}, {x, 186, corner}, {x - 5, 202}}));
    sign(together(bones), 0xff4aa8, {56, 186});
    sign(together({plate(884, 136, 42, 84, 7), curve("884,178 926,178"), disc({905, 157}, 3), disc({895, 190}, 3), disc({915, 190}, 3), disc({895, 208}, 3),
                   disc({915, 208}, 3)}), 0x4ae8ff, {905, 178});
    painted(plate(0, 236, 960, 404), down(236, 640, {0x4c2c8c, 0x281a5c}))(night);
    reflect(night, 236, .6, 5);
    night.put(c);
    for (double x = 20; x < 340; x += 38)  // a string of bulbs
        for (const double side : {0., 1.}) {
            const Point at{side > 0 ? 960 - x : x, 108 + 16 * std::sin(x / 320 * pi)};
            painted(disc(at, 4.4), 0xfff0b0)(c), glowSpot(c, at, 22, {0xffb850, .6});
        }

    const Shape top = plate(124, 140, 712, 416, 184);
    Figure table(c);
    table.add(matter::wood, tableRim(), down(116, 580, {0xb86a44, 0x6a3224, 0x3a1820}), [](cairo_t* c) {
        for (double inset = 2; inset < 26; inset += 4) drawn(plate(Area{100, 116, 760, 464}.grown(-inset), 206 - inset), {0x2c0c10, .3}, 1.2)(c);
    });
    table.add(matter::cast(metal::gold), drawn(top, white, 7));
    table.mark(painted(top, around({480, 300}, 420, {{0, 0x48b890}, {.45, 0x247c64}, {1, 0x10463a}}), [](cairo_t* c) {
        Layer print(c, Area{120, 130, 720, 440});  // stamped into the leather: a cat before the moon
        drawn(disc({480, 346}, 128), {0xb8ffe0, .3}, 3)(print);
        painted(disc({480, 346}, 118), {0xb8ffe0, .08})(print);
        painted(together({oval({476, 420}, 46, 58), disc({476, 346}, 34), facet("446,336 446,296 474,320"), facet("506,336 506,296 478,320"),
            strand("516,452 560,440 566,396 548,372", 13, 8)}), {0x04201a, .35})(print);
        drawn(plate(146, 162, 668, 372, 162), {0xb8ffe0, .3}, 2)(print);
        weave(print);
        print.put(c);
        filled(around({480, 250}, 60, 430, {{0, {0xffe8b0, .3}}, {.5, {0, 0}}, {1, {0x02100c, .25}}}))(c);
    }));
    place(c, table.canvas, 8);
    kittenInBox(c, {49, 566}, {.coat = 0xffa030, .patch = 0xe87010, .iris = 0x28a850, .turn = .26});
    kittenInBox(c, {911, 566}, {.coat = 0xfffaf4, .patch = 0x8a88b0, .iris = 0x2f8ae8, .turn = -.26, .wink = 1});
}

static void catWithTiles(Figure& figure) {
    Sculpture hostess;
    hostess.mass(sable, 8).ball({90, 140, -20}, {58, 56, 30}, coat);
    blackCat(hostess, Joint({90, 64, 0}, {.turn = -.12, .tilt = .05}), 47, {});
    hostess.put(figure);
    for (int i = 0; const rules::domino::Tile tile : {rules::domino::Tile{0, 6}, {1, 5}, {2, 4}, {3, 3}}) {
        figure.stamp([&](cairo_t* c) { domino(c, {48. + 28 * i, 122}, 27, tile, (i - 1.5) * .14); });
        ++i;
    }
    Sculpture paw;
    toes(paw.mass(sable, 4), {138, 101, 0}, {-.6, .8, .3}, 11, 0x3c4470);
    paw.put(figure);
}

GameLook tile() { return {"p2p_domino_multiplayer", "Domino Poker", 0x26364e, neon, metal::silver, catWithTiles, typeface::poster, "骨牌扑克",
                          "Poker Domino", "Domino QiuQiu", "โป๊กเกอร์ โดมิโน"}; }

static void bowTie(cairo_t* c, const Wanted& wanted) {
    Figure tie(c, wanted.size);
    tie.add(matter::porcelain, disc({22, 22}, 20), 0xf4f4f8);
    tie.twins(matter::silk, blob("22,22 | 7,12 | 5,22 7,32 |"), 0xc8203c);
    tie.add(matter::silk, plate(18, 17, 8, 10, 3), 0xe8405c);
    place(c, tie.canvas, 1);
}

static void addPictures(Gallery& gallery, const Hue& glass) {
    constexpr Texts waiting{"Waiting for the next hand", "等待牌局开始", "Chờ ván mới bắt đầu", "Menunggu ronde dimulai", "รอเริ่มตาใหม่"};
    addDominoes(gallery, {0xff9a80, 0xc82c3c, 0x5c0c24});
    gallery.add("player/banker", bowTie);
    gallery.addClip("eye/", 3, [](cairo_t* c, const Wanted& wanted) {
        Figure eyes(c, wanted.size);
        cairo_translate(eyes.canvas, -416, -57);
        hostess(eyes, tables::Onlooker::calm, wanted.frame == 0 ? 0 : wanted.frame == 1 ? 1 : .5);
        fade(eyes.canvas, painted(plate(417, 58, 102, 36, 16), white));
        eyes.canvas.put(c);
    });
    for (const bool pressed : {false, true})
        gallery.add(pressed ? "button/add/2" : "button/add/1", [pressed](cairo_t* c, const Wanted&) {
            button(c, {3, 2, 52, 50}, {.hue = hue::green, .pressed = pressed, .metal = &metal::silver, .corner = 25,
                                       .sign = [](cairo_t* c) { sign(c, glyph::plus, {29, 27}, 14); }});
        });
    gallery.add("notice/wait_match_start_notice", [=](cairo_t* c, const Wanted& wanted) {
        const std::string text = in(waiting, wanted.language);
        panel(c, {4, 4, wanted.size.w - 8, wanted.size.h - 10}, 23, glass, {&metal::silver, 2}, .9);
        label(c, text, fitted(text, {typeface::heavy, 24}, wanted.size.w - 50), {wanted.size.w / 2, 27}, {.fill = {{0, white}, {1, neon}}});
    });
    gallery.add("chip", [](cairo_t* c, const Wanted& wanted) {
        Figure chip(c, wanted.size);
        chip.add(matter::lacquer(3), disc({17, 17}, 15), 0x1c9a68, all({painted(star({17, 17}, 6, 20, 6), white), painted(disc({17, 17}, 9), 0x1c9a68)}));
        place(c, chip.canvas, 1);
    });
}

void dress(HostLook& look) {
    look.scene = club;
    look.companion = [](Figure& figure, tables::Onlooker::Mood mood) { hostess(figure, mood); };
    look.more = [glass = look.glass](Gallery& gallery) { addPictures(gallery, glass); };
    look.words = {
        {"timeup", {"Your time ran out", "操作超时，已弃牌", "Bạn đã hết giờ", "Waktu Anda habis", "หมดเวลาแล้ว"}},
        {"sixes", {"Four sixes", "六点神", "Bốn sáu", "Enam dewa", "หกสี่ตัว"}},
        {"doubles", {"Four doubles", "四对子", "Bốn đôi", "Empat balak", "เบิ้ลสี่ตัว"}},
        {"small", {"Small", "纯小", "Xỉu", "Murni kecil", "ต่ำ"}},
        {"big", {"Big", "纯大", "Tài", "Murni besar", "สูง"}},
        {"rules",
         {"Everyone antes one stake and gets three dominoes. Check, call, raise or fold; then comes a fourth tile, and a second round of bets.\n"
          "Your tiles make two pairs, each worth the last figure of its pips. The higher pair is compared first, then the lower, then the highest double, then the heaviest tile.\n"
          "Above all pairs stand, from the top: four tiles of six pips, four doubles, at most 9 pips, at least 39 pips. Who is all in can win from each only what he has bet himself.",
          "每人下一倍底注，发三张骨牌。可过牌、跟注、加注或弃牌；随后发第四张，再投注一轮。\n四张牌分成两组，各取点数的个位。先比大的一组，再比小的一组，再比最大的对子牌，最后比最重的一张。\n"
          "以下牌型大于所有点数，依次为：四张六点、四张对子牌、总点数不超过9、总点数不少于39。全下者从每家最多赢得自己所下的数额。",
          "Mỗi người đặt một mức cược và nhận ba quân. Xem, theo, tố hoặc úp; sau đó chia quân thứ tư và cược vòng hai.\n"
          "Bốn quân chia thành hai cặp, mỗi cặp tính theo hàng đơn vị của tổng chấm. So cặp lớn trước, rồi cặp nhỏ, rồi quân đôi lớn nhất, rồi quân nặng nhất.\n"
          "Trên mọi cặp, từ cao xuống: bốn quân sáu chấm, bốn quân đôi, tối đa 9 chấm, ít nhất 39 chấm. Ai tất tay chỉ thắng mỗi người bằng số mình đã cược.",
          "Setiap pemain memasang satu taruhan dan mendapat tiga kartu. Cek, ikut, naikkan, atau tutup; lalu kartu keempat dan putaran taruhan kedua.\n"
          "Kartu dibagi dua pasang, nilainya angka terakhir jumlah matanya. Pasangan tinggi dibandingkan dulu, lalu yang rendah, balak tertinggi, lalu kartu terberat.\n"
          "Di atas semua pasangan, dari tertinggi: enam dewa, empat balak, paling banyak 9 mata, paling sedikit 39 mata. Yang all-in hanya menang sebesar taruhannya dari tiap lawan.",
          "ทุกคนวางเดิมพันหนึ่งเท่าและได้โดมิโนสามตัว เลือกผ่าน ตาม เกทับ หรือหมอบ จากนั้นแจกตัวที่สี่และเดิมพันอีกรอบ\n"
          "แบ่งเป็นสองคู่ นับหลักหน่วยของแต้มรวม เทียบคู่สูงก่อน แล้วคู่ต่ำ ตัวเบิ้ลที่สูงที่สุด และตัวที่แต้มมากที่สุด\n"
          "มือที่เหนือทุกคู่ จากสูงสุด ได้แก่ หกแต้มสี่ตัว เบิ้ลสี่ตัว รวมไม่เกิน 9 แต้ม รวมตั้งแต่ 39 แต้ม ผู้เทหมดหน้าตักชนะจากแต่ละคนได้เท่าที่ตนลง"}}};
}

}  // namespace art::p2p_domino_multiplayer
