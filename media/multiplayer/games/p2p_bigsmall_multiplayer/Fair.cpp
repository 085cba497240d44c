// A toy fairground of bright wood. A mouse and an elephant, both on wheels, ride the seesaw in its middle.
#include "media/multiplayer/HostLook.h"
#include "media/parts/Fittings.h"
#include "media/parts/Scenery.h"
#include "media/tables/Die.h"
#include "records/Assets.h"

namespace art::p2p_bigsmall_multiplayer {

constexpr std::uint32_t orange = 0xf0914a, blue = 0x4a6ad8, cream = 0xfff0d0, red = 0xe0402c, green = 0x4ab868, yellow = 0xffcc40;
constexpr std::uint32_t paints[] = {orange, blue, cream, red, green, yellow};

// ---- the two animals, each on 170 x 150

static void wheel(Figure& toy, Point hub, double radius, Colour colour) {
    toy.add(matter::lacquer(3), disc(hub, radius), colour);
    toy.add(matter::lacquer(2), disc(hub, radius * .45), cream);
}

static void mouse(Figure& toy) {
    toy.add(matter::lacquered, wire("116,116 140,120 150,104 142,92", 4), 0xf08aa8);
    for (const double side : {-1., 1.}) wheel(toy, {85 + side * 26, 134}, 13, red);
    toy.add(matter::lacquered, blob("85,74 112,96 114,124 85,134 56,124 58,96"), down(74, 134, {0xd8c8e8, 0x9a84b8}));
    toy.add(matter::lacquered, oval({85, 112}, 17, 18), cream);
    toy.twins(matter::lacquered, disc({52, 42}, 26), 0xb8a4d0, painted(disc({53, 44}, 17), 0xffb0c4));
    toy.add(matter::lacquered, blob("85,32 112,46 116,70 85,96 54,70 58,46"), down(32, 96, {0xe4d8f0, 0xa890c4}));
    toy.twins(matter::porcelain, oval({72, 60}, 7, 9), white, all({painted(disc({73.5, 61}, 4.6), 0x241830), painted(disc({71.5, 58.5}, 1.8), white)}));
    toy.twinMarks(drawn(curve("64,80 50,78"), {0x4a3860, .8}, 1.6));
    toy.twinMarks(drawn(curve("64,84 51,87"), {0x4a3860, .8}, 1.6));
    toy.mark(drawn(arc({85, 76}, 11, .5, pi - .5), 0x4a2840, 2.2));
    toy.mark(plate(81, 86.5, 8, 7, 2), white);
    toy.add(matter::lacquered, oval({85, 75}, 6.5, 5), 0xff5a7a);
    toy.add(matter::lacquered, facet("70,33 | 85,4 | 100,33"), yellow, all({painted(plate(60, 22, 50, 5), red), painted(plate(60, 12, 50, 4), blue)}));
    toy.add(matter::lacquered, disc({85, 5}, 5), red);
}

static void elephant(Figure& toy) {
    for (const double side : {-1., 1.}) wheel(toy, {85 + side * 40, 132}, 16, yellow);
    toy.add(matter::lacquered, blob("85,54 128,72 134,116 112,132 58,132 36,116 42,72"), down(54, 132, {0x84a4f4, 0x3a56b8}));
    toy.twins(matter::lacquered, blob("56,30 30,18 8,34 6,64 24,86 48,82 60,62"), 0x5a7ae0, painted(blob("52,40 32,30 18,42 18,60 30,74 48,70"), 0xffa8b8));
    toy.add(matter::lacquered, blob("85,16 118,30 122,64 104,86 66,86 48,64 52,30"), down(16, 86, {0x9ab4fa, 0x4a68d0}));
    toy.twins(matter::lacquered, wire("66,84 62,98 50,102", 8), cream);
    toy.add(matter::lacquered, strand("85,60 85,88 92,108 110,108 116,94", 30, 13), down(60, 112, {0x8aa8f8, 0x4060c8}),
            drawn(rungs("85,60 85,88 92,108 110,108 116,94", 28, 12, 9), {0x2a409a, .5}, 1.4));
    toy.twins(matter::porcelain, oval({66, 52}, 7, 9), white, all({painted(disc({67.5, 53}, 4.6), 0x141c3c), painted(disc({65.5, 50.5}, 1.8), white)}));
    toy.twinMarks(drawn(curve("58,40 65,37 73,40"), 0x2a409a, 2.4));
    toy.add(matter::lacquer(3), blob("60,20 | 85,6 110,20 | 100,40 85,46 70,40"), red, drawn(blob("60,20 | 85,6 110,20 | 100,40 85,46 70,40"), yellow, 5));
    toy.add(matter::lacquer(2), star({85, 26}, 5, 9, 4), yellow);
}

struct Toy {
    const char* side;
    void (*draw)(Figure&);
    Colour ring;
    Point head;
};
constexpr auto toys = [] { return std::array{Toy{"bigsmall_s", mouse, orange, {33, 8}}, Toy{"bigsmall_b", elephant, blue, {29, 0}}}; };

static void carve(cairo_t* c, void (*draw)(Figure&)) {
    Figure toy(c, Size{170, 150});
    draw(toy);
    toy.outline({0x281430, .9}, 1.6);
    place(c, toy.canvas, 2);
}

// ---- the fairground

static void bigWheel(cairo_t* c, Point hub, double radius) {
    Figure wheel(c);
    for (const double side : {-1., 1.}) wheel.add(matter::wood, strand({hub, hub + Point{side * radius * .6, radius * 1.35}}, 10, 14), 0xd89a58);
    for (int spoke = 0; spoke < 8; ++spoke) wheel.add(matter::wood, strand({hub, hub + dial(spoke * pi / 4, radius)}, 5, 5), 0xf0c080);
    wheel.add(matter::lacquer(3), ring(hub, radius + 4, radius - 5), red);
    wheel.add(matter::lacquer(2), ring(hub, radius * .6 + 3, radius * .6 - 3), yellow);
    for (int cabin = 0; cabin < 8; ++cabin) {
        const Point at = hub + dial(cabin * pi / 4, radius);
        wheel.add(matter::lacquer(3), together({plate(at.x - 12, at.y + 2, 24, 16, 5), plate(at.x - 2, at.y - 8, 4, 12)}), paints[cabin % 6]);
        wheel.add(matter::lacquer(2), facet({{at.x - 15, at.y + 2}, {at.x, at.y - 9}, {at.x + 15, at.y + 2}}), paints[(cabin + 3) % 6]);
    }
    wheel.add(matter::lacquer(4), disc(hub, 13), blue);
    wheel.outline({0x3a1c14, .7});
    place(c, wheel.canvas, 3);
}

static void carousel(cairo_t* c, Point foot, double half) {
    Figure round(c);
    const double eaves = foot.y - half * 1.25;
    round.add(matter::lacquer(4), plate(foot.x - half, foot.y - 12, 2 * half, 24, 10), red, painted(plate(foot.x - half, foot.y - 3, 2 * half, 5), yellow));
    for (int pole = -2; pole <= 2; ++pole) {
        const Point at{foot.x + pole * half * .42, foot.y - 26. - (pole & 1) * 16};
        round.add(matter::cast(metal::gold), plate(at.x - 2.5, eaves, 5, half * 1.2, 2));
        round.add(matter::lacquered, blob({at + Point{-20, -4}, at + Point{-8, -14}, at + Point{8, -14}, at + Point{16, -28},
                                           at + Point{25, -24}, at + Point{18, -6}, at + Point{14, 8}, at + Point{-16, 8}}), paints[std::size_t(pole + 2)]);
        round.add(matter::lacquer(1.5), facet({at + Point{24, -30}, at + Point{36, -24}, at + Point{24, -21}}), yellow);
        round.mark(disc(at + Point{20, -26}, 2), 0x281430);
    }
    for (int stripe = 0; stripe < 9; ++stripe) {
        const auto x = [&](double at, double wide) { return foot.x + (at / 4.5 - 1) * half * wide; };
        round.add(matter::lacquer(2), facet({{x(stripe, .12), eaves - half * .62}, {x(stripe + 1, .12), eaves - half * .62},
                                             {x(stripe + 1, 1.12), eaves}, {x(stripe, 1.12), eaves}}), stripe % 2 ? cream : orange);
        round.add(matter::lacquered, disc({x(stripe + .5, 1.12), eaves + 3}, half * .12), stripe % 2 ? blue : yellow);
    }
    round.add(matter::cast(metal::gold), disc({foot.x, eaves - half * .68}, 8));
    round.outline({0x3a1c14, .7});
    place(c, round.canvas, 3);
}

static void block(Figure& blocks, Point middle, double size, Colour colour, const char* letter) {
    blocks.add(matter::wood, plate(middle.x - size / 2, middle.y - size / 2, size, size, 5), 0xf0c484);
    blocks.add(matter::lacquer(2), plate(middle.x - size * .4, middle.y - size * .4, size * .8, size * .8, 4), colour);
    blocks.add(matter::lacquer(1.5), lettering(letter, typeface::fairground.at(size * .7), middle), cream);
}

static void fair(cairo_t* c) {
    Figure wall(c);
    const auto grain = [](const Area& plank, Colour colour, double across) {
        return [=](cairo_t* c) {
            Dice random(int(plank.x + plank.y * 7));
            for (int line = 0; line < 9; ++line) {
                const Point at{random.between(plank.x, plank.x + plank.w), random.between(plank.y, plank.y + plank.h)};
                const double length = random.between(60, 200);
                drawn(curve({at, at + (across ? Point{length, random.between(-2, 2)} : Point{random.between(-2, 2), length})}),
                      alpha(colour, .16), random.between(1, 3))(c);
            }
        };
    };
    for (int plank = 0; plank < 16; ++plank) {
        const Area area{plank * 60., -10, 59, 460};
        const double tone = .94 + .1 * noise(plank * 2.7, 3);
        wall.add(matter::lacquer(2), plate(area, 2), down(0, 430, {{0, Colour(0x5cb0e4) * tone}, {1, Colour(0xc8ecf4) * tone}}), grain(area, 0x2c70a8, false));
    }
    for (const auto& [at, size] : {std::pair{Point{250, 118}, 1.}, {{700, 96}, 1.2}})
        wall.add(matter::lacquer(4), together({oval(at, 56 * size, 20 * size), disc(at + Point{-18 * size, -12 * size}, 22 * size),
                                               disc(at + Point{16 * size, -16 * size}, 27 * size)}), white);
    wall.add(matter::lacquer(5), blob("-10,360 120,318 280,352 430,322 600,356 780,314 970,352 | 970,470 | -10,470 |"), 0x7ccc6a);
    for (const auto& [foot, crown, colour] : {std::tuple{Point{760, 366}, 34., green}, {{608, 372}, 22., yellow}, {{704, 350}, 42., orange},
                                              {{120, 372}, 30., green}, {{378, 362}, 20., red}}) {
        wall.add(matter::lacquered, plate(foot.x - 4, foot.y - crown * 2, 8, crown * 2 + 10, 3), 0xa8683c);
        wall.add(matter::lacquer(6), disc(foot - Point{0, crown * 2.3}, crown), colour,
                 painted(disc(foot - Point{crown * .1, crown * 2.4}, crown * .55), alpha(white, .25)));
    }
    wall.canvas.put(c);
    Figure balloons(c, Area{0, 180, 190, 260});  // who buys one of these is lifted off his feet
    const Point knot{84, 400};
    constexpr Point bunch[] = {{38, 258}, {128, 262}, {84, 232}, {56, 300}, {112, 304}, {86, 278}, {30, 316}, {140, 322}};
    for (const Point at : bunch) balloons.mark(drawn(curve({at + Point{0, 26}, between(at, knot, .6), knot}), {0xfff4e0, .8}, 1.2));
    for (std::size_t i = 0; const Point at : bunch) {
        const Colour paint = paints[i++ % std::size(paints)];
        balloons.add(matter::lacquered, together({oval(at, 23, 27), facet({at + Point{-4, 32}, at + Point{0, 25}, at + Point{4, 32}})}), paint);
        balloons.mark(oval(at - Point{8, 10}, 4, 7, .5), {0xffffff, .75});
    }
    balloons.add(matter::wood, plate(knot.x - 4, knot.y - 4, 8, 36, 3), 0xa8683c);
    balloons.outline({0x3a1c14, .6});
    place(c, balloons.canvas, 3);
    bigWheel(c, {262, 262}, 92);
    carousel(c, {480, 372}, 62);
    Figure floor(c);
    for (int plank = 0; plank < 7; ++plank) {
        const Area area{-10, 408 + plank * 30 + plank * plank * 1.4, 980, 46};
        floor.add(matter::lacquer(2), plate(area, 2), Colour(0xe09c54) * (.86 + .22 * noise(plank * 4.1, 2)), grain(area, 0x6a3410, true));
    }
    floor.add(matter::lacquer(6), oval({480, 470}, 338, 70), 0xffe8a8, [](cairo_t* c) {  // the ring: a drum's skin in a striped rim
        const auto on = [](double turn, double share) { return Point{480 + 338 * share * std::cos(turn), 470 + 70 * share * std::sin(turn)}; };
        constexpr int stripes = 40;
        for (int i = 0; i < stripes; ++i) {
            const double from = i * 2 * pi / stripes, to = from + 2 * pi / stripes;
            painted(facet({on(from, 1.1), on(to, 1.1), on(to, .88), on(from, .88)}), i % 2 ? red : cream)(c);
            if (i % 4 == 0) painted(facet({{480, 470}, on(from, .87), on(to + .16, .87)}), {0xffa040, .34})(c);
        }
        drawn(oval({480, 470}, 338 * .88, 70 * .88), yellow, 4)(c);
    });
    floor.add(matter::lacquer(6), facet("480,384 | 536,478 | 424,478"), blue);
    floor.add(matter::lacquer(3), star({480, 448}, 5, 18, 8), yellow);
    block(floor, {878, 590}, 62, red, "B");
    block(floor, {934, 604}, 50, green, "S");
    block(floor, {904, 540}, 46, yellow, "6");
    floor.canvas.put(c);
    for (int flag = 0; flag < 33; ++flag) {
        const double x = 30. * flag, y = 6 + 16 * std::sin(flag % 11 * pi / 11);
        painted(facet({{x, y}, {x + 26, y + 1}, {x + 13, y + 28}}), paints[std::size_t(flag) % std::size(paints)])(c);
    }
    filled(around({480, 300}, 330, 640, {{0, {0x401808, 0}}, {1, {0x401808, .14}}}))(c);
}

static void plank(cairo_t* c, const Wanted& wanted) {
    Figure board(c, wanted.size);
    const auto [width, height] = wanted.size;
    board.add(matter::wood, plate(4, 10, width - 8, 22, 9), glazed(4, 44, {0xffd8a0, 0xe89848, 0xa85c24}));
    for (const double x : {40., width - 40}) board.add(matter::lacquer(2), plate(x - 14, 10, 28, 22, 3), x < width / 2 ? orange : blue);
    board.add(matter::cast(metal::gold), disc({width / 2, 21}, 12));
    board.outline({0x3a1c14, .8});
    place(c, board.canvas, 2);
}

static void onSeesaw(Figure& figure) {
    const auto ride = [&](void (*toy)(Figure&), Point at, double zoom) { figure.stamp(placed([toy](cairo_t* c) { carve(c, toy); }, at, zoom)); };
    figure.add(matter::lacquer(4), facet("92,104 | 112,138 | 72,138"), red);
    figure.add(matter::wood, strand("8,124 172,90", 11, 11), 0xf0b060);
    ride(elephant, {82, 22}, .5);
    ride(mouse, {1, 38}, .5);
}

GameLook tile() { return {"p2p_bigsmall_multiplayer", "Big or Small", orange, blue, metal::gold, onSeesaw, typeface::fairground, "比大小",
                          "Tài Xỉu Làm Cái", "Besar Kecil", "สูงต่ำ"}; }

static void cup(cairo_t* c, const Wanted& wanted) {
    Figure one(c, wanted.size);
    one.add(matter::lacquered, blob("24,24 | 65,8 106,24 | 120,116 | 65,126 10,116 |"), glazed(0, 140, {0xff9a7a, red, 0x8a1c14}),
            all({painted(plate(0, 32, 130, 8), yellow), painted(plate(0, 100, 130, 8), blue)}));
    one.add(matter::lacquer(3), star({65, 70}, 5, 24, 11), yellow);
    one.outline({0x3a1010, .9});
    place(c, one.canvas, 2);
}

static void topHat(cairo_t* c, const Wanted& wanted) {
    Figure hat(c, wanted.size);
    hat.add(matter::lacquered, oval({26, 40}, 23, 7), 0x2c3a8a);
    hat.add(matter::lacquered, blob("13,8 | 26,4 39,8 | 36,24 37,39 | 26,43 15,39 | 16,24"), 0x3a50b8);
    hat.add(matter::lacquer(2), blob("15,28 26,31 37,28 | 37,36 | 26,39 15,36 |"), red);
    hat.add(matter::lacquer(1.5), star({26, 20}, 5, 8, 3.6), yellow);
    hat.outline({0x10143a, .9});
    place(c, hat.canvas, 1.5);
}

void dress(HostLook& look) {
    look.scene = fair;
    look.glass = {0xa8b8f8, 0x2c3c8c, 0x141c48};
    look.more = [](Gallery& gallery) {
        for (const auto& [side, draw, ring, head] : toys()) {
            gallery.addButton(side, [draw = draw](cairo_t* c, const Wanted&, bool pressed) {
                if (pressed) cairo_translate(c, 0, 9), cairo_scale(c, 1, .94);
                carve(c, draw);
            });
            gallery.add(std::string("bet/") + side, [=](cairo_t* c, const Wanted&) {
                painted(disc({28, 28}, 25), ring, placed([=](cairo_t* c) { carve(c, draw); }, {-head.x * .5, -head.y * .5}, .5))(c);
                drawn(disc({28, 28}, 25), cream, 3)(c);
            });
        }
        gallery.add("plank", plank);
        gallery.add("cup", cup);
        gallery.add("banker", topHat);
        for (int face = 1; face <= 6; ++face)
            gallery.add(numbered("die/#", face),
                        [face](cairo_t* c, const Wanted&) { die(c, {33, 33}, 29, face,
                                                                {.hue = {0xffffff, 0xf8ecd0, 0xb89868}, .pip = 0x2c3c8c, .luckyPip = 0xd83020}, .3 * face); });
    };
    look.words = {{"place_bet", {"Choose a stake, then the mouse or the elephant", "先选注额，再点老鼠或大象", "Chọn mức cược, rồi chuột hoặc voi",
                                 "Pilih taruhan, lalu tikus atau gajah", "เลือกเดิมพัน แล้วแตะหนูหรือช้าง"}},
                  {"bigsmall_s", {"SMALL 4 – 10", "小 4 – 10", "XỈU 4 – 10", "KECIL 4 – 10", "ต่ำ 4 – 10"}},
                  {"bigsmall_b", {"BIG 11 – 17", "大 11 – 17", "TÀI 11 – 17", "BESAR 11 – 17", "สูง 11 – 17"}},
                  {"triple", {"Triple: the bank wins", "围骰：庄家赢", "Bộ ba: nhà cái thắng", "Kembar tiga: bandar menang", "ตอง: เจ้ามือชนะ"}},
                  {"rules",
                   {"The bank goes round the table, hand by hand. The others bet one to five stakes, and three dice are thrown for all.\n"
                    "The mouse wins with a total of 4 to 10, the elephant with 11 to 17. Each bet wins or loses its own amount against the banker. Three dice alike win for him, whatever their total.\n"
                    "You can bet what you have at the table, and your share of what the banker has; one stake is always allowed. Whoever lets the time run out bets one stake on the mouse.",
                    "每局轮流坐庄。其余玩家下一至五倍底注，然后为所有人掷三颗骰子。\n"
                    "总点数4至10为小，老鼠赢；11至17为大，大象赢。每注与庄家一比一输赢。三颗相同则不论点数，庄家通吃。\n"
                    "投注不超过您桌上的金额，也不超过庄家金额中您的一份；一倍底注总是可以下。超时者自动押小一倍底注。",
                    "Người chơi lần lượt làm cái, mỗi ván một người. Những người khác cược một đến năm mức, rồi ba xúc xắc được gieo cho tất cả.\n"
                    "Chuột thắng với tổng 4 đến 10, voi thắng với 11 đến 17. Mỗi cược thắng hoặc thua đúng số tiền của nó với nhà cái. Ba mặt giống nhau thì nhà cái thắng, bất kể tổng.\n"
                    "Bạn được cược số tiền mình có trên bàn và phần của bạn trong số tiền nhà cái; luôn được cược một mức. Ai hết giờ sẽ cược một mức vào chuột.",
                    "Bandar berganti setiap ronde. Pemain lain memasang satu sampai lima taruhan, lalu tiga dadu dilempar untuk semua.\n"
                    "Tikus menang dengan jumlah 4 sampai 10, gajah dengan 11 sampai 17. Tiap taruhan menang atau kalah sebesar nilainya melawan bandar. Tiga dadu kembar dimenangkan bandar, berapa pun jumlahnya.\n"
                    "Anda boleh memasang uang Anda di meja dan bagian Anda dari uang bandar; satu taruhan selalu boleh. Yang kehabisan waktu memasang satu taruhan pada tikus.",
                    "ผู้เล่นผลัดกันเป็นเจ้ามือตาละคน คนอื่นวางหนึ่งถึงห้าเท่าของเดิมพัน แล้วทอยลูกเต๋าสามลูกให้ทุกคน\n"
                    "หนูชนะเมื่อแต้มรวม 4 ถึง 10 ช้างชนะเมื่อ 11 ถึง 17 ได้เสียกับเจ้ามือเท่าที่วาง ออกตองเจ้ามือชนะไม่ว่าแต้มเท่าไร\n"
                    "วางได้ไม่เกินเงินที่มีบนโต๊ะ และไม่เกินส่วนของคุณในเงินของเจ้ามือ วางหนึ่งเท่าได้เสมอ ผู้ที่หมดเวลาจะวางหนึ่งเท่าที่หนู"}}};
}

}  // namespace art::p2p_bigsmall_multiplayer
