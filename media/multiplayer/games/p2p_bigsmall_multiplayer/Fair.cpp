// A toy theatre. A mouse and an elephant, both on wheels, ride the seesaw on its stage, and one of them is thrown off.
#include "media/multiplayer/HostLook.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/tables/Die.h"
#include "records/Assets.h"

namespace art::p2p_bigsmall_multiplayer {

constexpr std::uint32_t orange = 0xf0914a, blue = 0x4a6ad8, cream = 0xfff0d0, red = 0xe0402c, yellow = 0xffcc40;

// ---- the two animals, each on 170 x 150

static void wheel(Figure& toy, Point hub, double radius, Colour colour) {
    toy.add(matter::lacquer(3), disc(hub, radius), colour);
    toy.add(matter::lacquer(2), disc(hub, radius * .45), cream);
}

// Who flies has all limbs stretched out.
static void limbs(Figure& toy, Colour coat, double width) {
    for (const double side : {-1., 1.}) {
        toy.add(matter::lacquered, wire({{85 + side * 22, 96}, {85 + side * 58, 78}, {85 + side * 78, 56}}, width), coat);
        toy.add(matter::lacquered, wire({{85 + side * 16, 122}, {85 + side * 44, 142}, {85 + side * 66, 146}}, width * 1.1), coat);
        for (const Point at : {Point{85 + side * 78, 54}, {85 + side * 70, 146}}) toy.add(matter::lacquered, disc(at, width * .8), cream);
    }
}

static void scream(Figure& toy, Point at, double half) {
    toy.add(matter::lacquered, oval(at, half, half * 1.25), 0x5a1020, painted(oval(at + Point{0, half * .8}, half * .7, half * .5), 0xff6a80));
}

static void mouse(Figure& toy, bool aloft) {
    toy.add(matter::lacquered, wire("116,116 140,120 150,104 142,92", 4), 0xf08aa8);
    if (aloft) limbs(toy, 0xb8a4d0, 13);
    else for (const double side : {-1., 1.}) wheel(toy, {85 + side * 26, 134}, 13, red);
    toy.add(matter::lacquered, blob("85,74 112,96 114,124 85,134 56,124 58,96"), down(74, 134, {0xd8c8e8, 0x9a84b8}));
    toy.add(matter::lacquered, oval({85, 112}, 17, 18), cream);
    toy.twins(matter::lacquered, disc({52, 42}, 26), 0xb8a4d0, painted(disc({53, 44}, 17), 0xffb0c4));
    toy.add(matter::lacquered, blob("85,32 112,46 116,70 85,96 54,70 58,46"), down(32, 96, {0xe4d8f0, 0xa890c4}));
    toy.twins(matter::porcelain, oval({72, 60}, 7, 9), white, all({painted(disc({73.5, 61}, 4.6), 0x241830), painted(disc({71.5, 58.5}, 1.8), white)}));
    toy.twinMarks(drawn(curve("64,80 50,78"), {0x4a3860, .8}, 1.6));
    toy.twinMarks(drawn(curve("64,84 51,87"), {0x4a3860, .8}, 1.6));
    if (aloft) scream(toy, {85, 88}, 10);
    else toy.mark(drawn(arc({85, 76}, 11, .5, pi - .5), 0x4a2840, 2.2)), toy.mark(plate(81, 86.5, 8, 7, 2), white);
    toy.add(matter::lacquered, oval({85, 75}, 6.5, 5), 0xff5a7a);
    const auto hat = [=](const Shape& shape) { return aloft ? turned(moved(shape, {46, -20}), {131, 0}, .7) : shape; };
    toy.add(matter::lacquered, hat(facet("70,33 | 85,4 | 100,33")), yellow,
            aloft ? Drawing{} : all({painted(plate(60, 22, 50, 5), red), painted(plate(60, 12, 50, 4), blue)}));
    toy.add(matter::lacquered, hat(disc({85, 5}, 5)), red);
}

static void elephant(Figure& toy, bool aloft) {
    if (aloft) limbs(toy, 0x5a7ae0, 21);
    else for (const double side : {-1., 1.}) wheel(toy, {85 + side * 40, 132}, 16, yellow);
    toy.add(matter::lacquered, blob("85,54 128,72 134,116 112,132 58,132 36,116 42,72"), down(54, 132, {0x84a4f4, 0x3a56b8}));
    toy.twins(matter::lacquered, blob("56,30 30,18 8,34 6,64 24,86 48,82 60,62"), 0x5a7ae0, painted(blob("52,40 32,30 18,42 18,60 30,74 48,70"), 0xffa8b8));
    toy.add(matter::lacquered, blob("85,16 118,30 122,64 104,86 66,86 48,64 52,30"), down(16, 86, {0x9ab4fa, 0x4a68d0}));
    toy.twins(matter::lacquered, wire("66,84 62,98 50,102", 8), cream);
    const Line trunk = aloft ? "85,60 92,74 116,70 126,46 112,30" : "85,60 85,88 92,108 110,108 116,94";
    if (aloft) scream(toy, {82, 84}, 13);
    toy.add(matter::lacquered, strand(trunk, 30, 13), down(60, 112, {0x8aa8f8, 0x4060c8}), drawn(rungs(trunk, 28, 12, 9), {0x2a409a, .5}, 1.4));
    toy.twins(matter::porcelain, oval({66, 52}, 7, 9), white, all({painted(disc({67.5, 53}, 4.6), 0x141c3c), painted(disc({65.5, 50.5}, 1.8), white)}));
    toy.twinMarks(drawn(curve("58,40 65,37 73,40"), 0x2a409a, 2.4));
    const auto hat = [=](const Shape& shape) { return aloft ? turned(moved(shape, {-44, -32}), {41, -6}, -.5) : shape; };
    const Shape cap = hat(blob("60,20 | 85,6 110,20 | 100,40 85,46 70,40"));
    toy.add(matter::lacquer(3), cap, red, drawn(cap, yellow, 5));
    toy.add(matter::lacquer(2), hat(star({85, 26}, 5, 9, 4)), yellow);
}

struct Toy {
    const char* side;
    void (*draw)(Figure&, bool aloft);
    Colour ring;
    Point head;
};
constexpr auto toys = [] { return std::array{Toy{"bigsmall_s", mouse, orange, {33, 8}}, Toy{"bigsmall_b", elephant, blue, {29, 0}}}; };

static void carve(cairo_t* c, void (*draw)(Figure&, bool), bool aloft = false) {
    Figure toy(c, Area{0, 0, 170, 150}.grown(aloft ? 50 : 0));
    draw(toy, aloft);
    toy.outline({0x281430, .9}, 1.6);
    place(c, toy.canvas, 2);
}

// ---- the stage

static void theatre(cairo_t* c) {
    filled(down(0, 430, {0x2c8ad0, 0x7ac8ec}))(c);
    filled(around({480, 240}, 560, {{0, {0x0c3c70, 0}}, {.4, {0x0c3c70, 0}}, {1, {0x0c2450, .8}}}))(c);
    Layer spot(c);
    painted(disc({480, 232}, 236), around({480, 200}, 250, {{0, {0xffffff, .9}}, {1, {0xd8f2ff, .72}}}))(spot);
    blur(spot, 2.5);
    spot.put(c);
    Figure floor(c);
    for (int plank = 0; plank < 7; ++plank) {
        const Area area{-10, 408 + plank * 30 + plank * plank * 1.4, 980, 46};
        floor.add(matter::lacquer(2), plate(area, 2), Colour(0xc88044) * (.86 + .12 * noise(plank * 4.1, 2)), [=](cairo_t* c) {
            Dice random(plank + 7);
            for (int line = 0; line < 7; ++line) {
                const Point at{random.between(0, 900), random.between(area.y, area.y + area.h)};
                drawn(curve({at, at + Point{random.between(90, 240), random.between(-2, 2)}}), {0x5a2c10, .16}, 2)(c);
            }
        });
    }
    floor.canvas.put(c);
    contactShade({480, 474}, 380, 92, {0xfff4d0, .85})(c);
    Figure foot(c);
    foot.add(matter::lacquer(6), facet("480,384 | 536,478 | 424,478"), blue);
    foot.add(matter::lacquer(3), star({480, 448}, 5, 18, 8), yellow);
    place(c, foot.canvas, 5);
    Figure cloth(c);  // drawn aside
    for (const double side : {-1., 1.}) {
        const auto at = [side](double out, double y) { return Point{480 + side * out, y}; };
        const Shape drape = blob({{at(300, -10), corner}, at(336, 150), at(400, 290), {at(436, 350), corner}, {at(452, 366), corner}, at(420, 470),
                                  {at(404, 660), corner}, {at(500, 660), corner}, {at(500, -10), corner}});
        cloth.add(matter::silk, drape, along(at(320, 0), at(490, 0), {0xe8342c, 0xa8141c, 0x5a0810}), [=](cairo_t* c) {
            for (int fold = 0; fold < 9; ++fold) {
                const double top = 318 + 22. * fold;
                drawn(curve({at(top, -10), at(top + 20, 180), at(440 + fold * 3, 358)}), fold % 2 ? Colour{0x3a0408, .5} : Colour{0xff8a70, .35}, 7)(c);
                drawn(curve({at(444 + fold * 2, 362), at(420 + 9. * fold, 480), at(412 + 10. * fold, 660)}), fold % 2 ? Colour{0x3a0408,
                    .5} : Colour{0xff8a70, .35}, 6)(c);
            }
        });
        cloth.add(matter::cast(metal::gold), wire({at(424, 352), at(462, 364), at(490, 356)}, 9));
    }
    for (int scallop = 0; scallop < 9; ++scallop) {
        const double x = -20 + 112. * scallop;
        cloth.add(matter::silk, blob({{x, -30, corner}, {x + 114, -30, corner}, {x + 114, 8, corner}, {x + 57, 36}, {x, 8, corner}}), down(-30, 36, {0x8a1018,
            0xe0342c}));
        cloth.add(matter::cast(metal::gold), drawn(curve({{x, 8}, {x + 57, 36}, {x + 114, 8}}), white, 4));
    }
    place(c, cloth.canvas, 7);
    filled(around({480, 330}, 360, 660, {{0, {0x1c0410, 0}}, {1, {0x1c0410, .6}}}))(c);
}

// Where the heavier one has come down.
static void dustRing(cairo_t* c, const Wanted& wanted) {
    Layer dust(c);
    const Point middle{wanted.size.w / 2, wanted.size.h * .55};
    for (int puff = 0; puff < 11; ++puff) {
        const double way = pi * (.02 + .096 * puff);
        const Point at = middle + Point{std::cos(way) * middle.x * .78, std::sin(way) * 12 - 6 * std::abs(std::cos(way))};
        vapour(dust, {.middle = at, .halfWidth = 30, .halfHeight = 16, .lit = 0xfffaf0, .shaded = 0xd8b088, .strength = .95, .seed = puff});
    }
    dust.put(c);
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
    const auto ride = [&](void (*toy)(Figure&, bool), Point at, double zoom) { figure.stamp(placed([toy](cairo_t* c) { carve(c, toy); }, at, zoom)); };
    figure.add(matter::lacquer(4), facet("92,100 | 112,136 | 72,136"), red);
    figure.add(matter::wood, strand("8,122 176,82", 11, 11), 0xf0b060);
    ride(elephant, {94, -2}, .56);
    ride(mouse, {-2, 30}, .56);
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
    look.scene = theatre;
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
        for (const auto& [side, draw, ring, head] : toys())
            gallery.add(std::string("aloft/") + side, [=](cairo_t* c, const Wanted& wanted) {
                for (const double x : {-16., 14.})  // the air he leaves behind
                    painted(leaf({wanted.size.w / 2 + x, wanted.size.h - 2}, {wanted.size.w / 2 + x, wanted.size.h - 52}, 4), white)(c);
                cairo_translate(c, 45, 44);
                carve(c, draw, true);
            });
        gallery.add("dust", dustRing);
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
