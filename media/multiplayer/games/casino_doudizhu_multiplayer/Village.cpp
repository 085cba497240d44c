// A rice village at harvest: the landlord's gate behind, and the threshing floor for a table.
#include "media/multiplayer/HostLook.h"
#include "media/multiplayer/characters.h"
#include "media/parts/Flames.h"
#include "media/parts/Folk.h"
#include "media/parts/Panels.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/tables/Felt.h"
#include "records/multiplayer/HostSpec.h"

namespace art::casino_doudizhu_multiplayer {

static void gate(Figure& figure, double x) {
    figure.add(matter::stone, plate(x - 120, 92, 240, 52), 0xeadcc0);
    figure.add(matter::lacquer(2), plate(x - 120, 86, 240, 9, 4), 0x44545c);
    figure.add(matter::lacquer(3), plate(x - 38, 68, 76, 76), 0xb82820, drawn(curve({{x, 70}, {x, 144}}), 0x501008, 2));
    for (const double side : {-1., 1.}) {
        figure.add(matter::cast(metal::gold), ring({x + side * 9, 108}, 6, 3.6));
        figure.add(matter::silk, oval({x + side * 54, 84}, 10, 12), 0xf03820);
    }
    figure.add(matter::lacquer(3), moved(blob("-84,52 | -56,54 -40,32 | 40,32 | 56,54 84,52 | 64,70 | -64,70 |"), {x, 0}), down(32, 70, {0x5a7078, 0x283840}));
}

static void sheaf(Figure& figure, Point foot, double height) {
    for (int stalk = -6; stalk <= 6; ++stalk) {
        const Point waist = foot + Point{stalk * 1.2, -height * .45}, ear = waist + dial(stalk * .13, height * .5);
        figure.add(matter::horn, wire({foot + Point{stalk * 3.4, 0}, waist, ear}, 3), 0xd8a030);
        figure.add(matter::wax, leaf(ear, ear + dial(stalk * .3, height * .24), 4.4), 0xffd458);
    }
    figure.add(matter::cloth, plate(foot.x - 12, foot.y - height * .48, 24, 8, 4), 0xc02c20);
}

static void village(cairo_t* c) {
    Layer land(c);
    sky(land, {0x5ab4e8, 0xbfe4ec, 0xffe8b0}, {{300, 60}, 0xfff4c0}, {0xffffff, .3, 3.4, 90});
    ridge(land, {.y = 84, .height = 40, .width = 110, .crest = 0x74b0a0, .foot = 0xb8d8b0});
    for (int terrace = 0; terrace < 7; ++terrace)
        ridge(land, {.y = 124 + terrace * (14. + 9 * terrace), .height = 9, .width = 260, .crest = terrace % 2 ? 0xf0c450u : 0xe0a83au,
                     .foot = 0xa87420, .fade = 50, .seed = terrace + 3});
    grass(land, {.blades = 900, .y = 660, .rise = 150, .shortest = 50, .longest = 120, .tip = 0xffe070, .foot = 0x8a6418});
    land.put(c);
    Figure yard(c);
    gate(yard, 340);
    yard.add(matter::wood, oval({480, 400}, 440, 268), down(130, 640, {0xa06a30, 0x5a3414}));
    yard.add(matter::paper, oval({480, 400}, 424, 254), around({480, 320}, 460, {0x3a9a56, 0x24703e, 0x124428}),
             all({drawn(oval({480, 400}, 406, 238), {0xffe08a, .4}, 2), rosette({480, 330}, 150, 0xffe08a)}));
    sheaf(yard, {34, 640}, 130), sheaf(yard, {926, 640}, 130);
    place(c, yard.canvas, 4);
}

// Under a hat of straw, in a jacket that closes to the right.
static void villager(Figure& figure, const Face& look, const Hair& hair, const Hue& jacket) {
    hairBehind(figure, look, hair);
    neck(figure, look, 116, look.man ? 25 : 20);
    figure.add(matter::cloth, blob("72,108 | 92,124 112,108 | 138,122 148,170 | 36,170 | 46,122"), glazed(96, 190, jacket),
               drawn(together({curve("70,106 92,130 96,170"), curve("114,106 92,130")}), 0xf4f0e0, 7));
    for (const double y : {142., 158.}) figure.add(matter::cloth, wire({{88, y}, {104, y}}, 4), 0xf4f0e0);
    if (look.man) ears(figure, look);
    face(figure, look);
    hairBefore(figure, look, hair);
    figure.add(matter::wood, blob("92,8 | 168,56 | 130,65 92,68 54,65 16,56 |"), down(8, 66, {0xffe490, 0xc89030}), [](cairo_t* c) {
        for (double x = 10; x < 176; x += 12) drawn(curve({{92, 8}, {x, 68}}), {0x7a4c10, .45}, 1.2)(c);
        for (const double y : {30., 46., 60.}) drawn(curve({{92 - y * 1.4, y}, {92, y + 8}, {92 + y * 1.4, y}}), {0x7a4c10, .4}, 1.4)(c);
    });
}

static void farmer(Figure& figure) {
    villager(figure, {.centre = {92, 84}, .size = 30, .skin = 0xe8a874, .iris = 0x5a3418, .smile = 1, .man = true, .turn = .3, .frown = -.3,
                      .wry = .5}, {hairHue::black, Cut::cropped}, hue::blue);
}

static void farmersWife(Figure& figure) {
    villager(figure, {.centre = {92, 84}, .size = 29, .skin = 0xf4bc8c, .iris = 0x4a2c18, .lidColour = 0xd88868, .smile = .9, .jaw = 1.1,
                      .turn = -.3}, {hairHue::black, Cut::bob}, hue::red);
}

static void landlordWithAbacus(Figure& figure) {
    stoutLandlord(figure);
    figure.add(matter::wood, plate(52, 128, 80, 44, 4), 0x7a3c18, painted(plate(57, 133, 70, 34), 0x2c140c));
    for (int rod = 0; rod < 5; ++rod)
        for (const double y : {138., 151. + rod % 2 * 4, 162.}) figure.add(matter::lacquered, oval({66. + rod * 13, y}, 5.6, 3.4), 0xffc838);
}

static void trio(Figure& figure) {
    figure.stamp(portrait(farmer, {-8, 52}, 100));
    figure.stamp(portrait(farmersWife, {88, 52}, 100));
    figure.stamp(portrait(landlordWithAbacus, {18, 8}, 144));
}

GameLook tile() { return {"casino_doudizhu_multiplayer", "Dou Dizhu", 0xe0a83a, 0x2f8a4a, metal::gold, trio, typeface::brush, "斗地主",
                          "Đấu Địa Chủ", {}, "โต้วตี้จู่"}; }

static void joker(cairo_t* c, Size size, Colour colour) {
    painted(plate(.5, .5, size.w - 1, size.h - 1, size.w * .07), down(0, size.h, {0xffffff, 0xf0e8d8}))(c);
    drawn(plate(.5, .5, size.w - 1, size.h - 1, size.w * .07), {0x302820, .6}, 1)(c);
    for (double y = -2; const char letter : std::string("JOKER")) painted(lettering({letter}, {typeface::card, 25}, {17, y += 22}), colour)(c);
    Figure jester(c, size);
    for (const Point tip : {Point{42, 52}, {70, 32}, {98, 52}}) {
        jester.add(matter::silk, strand({{70, 80}, between({70, 56}, tip, .6), tip}, 22, 3), colour);
        jester.add(matter::cast(metal::gold), disc(tip, 4.4));
    }
    jester.add(matter::silk, star({70, 116}, 8, 28, 15), colour);
    face(jester, {.centre = {70, 92}, .size = 17, .smile = 1, .man = true});
    jester.add(matter::forged(metal::gold, 2), plate(51, 72, 38, 7, 3));
    jester.canvas.put(c);
}

// ---- the effects, 240 x 180, facing left

static void wave(Figure& f) {
    for (const auto& [x, size] : {std::pair{70., .7}, {0., 1.}})
        f.add(matter::glass, moved(scaled(blob("20,150 | 70,132 84,92 56,78 34,92 | 46,46 100,34 150,80 214,150 |"), {120, 150}, size, size), {x - 14, 0}),
              down(34, 150, {0xd8f8ff, 0x38a8f0, 0x1050b8}));
    for (const Point at : Line{"22,88 26,70 36,54 52,42 72,36 92,36"}) f.add(matter::pearl, disc(at, 9));
}

static void carts(Figure& f) {
    for (const double x : {66., 176.}) {
        f.add(matter::wax, oval({x, 80}, 36, 26), 0xffd458);
        f.add(matter::wood, together({plate(x - 42, 84, 84, 34, 4), wire({{x - 62, 96}, {x, 104}}, 6)}), 0xb0602c);
        f.add(matter::wood, together({ring({x, 124}, 24, 18), star({x, 124}, 6, 21, 4)}), 0x6a3414);
    }
}

static void plane(Figure& f) {
    f.add(matter::lacquered, blob("176,84 | 206,40 224,42 | 214,92 |"), 0xffc838);
    f.add(matter::glass, oval({92, 70}, 28, 18), 0x8ad8ff);
    f.add(matter::lacquered, blob("26,96 50,72 130,74 218,88 140,112 50,118"), glazed(66, 122, hue::red));
    f.add(matter::lacquered, blob("76,100 | 126,100 | 160,148 132,150 |"), 0xffc838);
    f.add(matter::cast(metal::silver), together({oval({22, 96}, 5, 44), disc({22, 96}, 9)}));
}

static void shuttle(Figure& f) {
    for (const double y : {86., 104.}) f.add(matter::wax, leaf({184, y}, {238, y}, 9), 0xffa020);
    f.add(matter::porcelain, blob("146,76 | 184,28 198,30 | 190,80 |"), 0x4060a8);
    f.add(matter::porcelain, blob("10,102 50,74 190,74 | 190,114 | 44,116"), 0xf4f6ff, painted(disc({6, 104}, 24), 0x283040));
    f.add(matter::glass, plate(48, 82, 30, 10, 4), 0x2060b0);
    f.add(matter::porcelain, facet("84,106 180,106 196,152 172,152"), 0xc8d0e8);
}

static void bomb(Figure& f) {
    f.add(matter::wax, star({120, 92}, 13, 86, 54), around({120, 92}, 86, {0xfff8c0, 0xffc020, 0xe8380c}));
    f.add(matter::cloth, wire("140,62 152,42 168,44", 5), 0xe8c890);
    f.add(matter::lacquered, together({disc({118, 98}, 42), oval({138, 64}, 13, 9, .6)}), 0x303048);
}

static void rocket(Figure& f) {
    f.add(matter::wax, leaf({120, 116}, {120, 180}, 15), down(120, 180, {0xfff4b0, 0xff9a1c, 0xe8380c}));
    f.twins(matter::lacquered, blob("104,84 | 80,112 78,142 | 106,122 |"), 0xdc2a3a);
    f.add(matter::porcelain, blob("120,4 | 144,56 138,126 | 102,126 | 96,56"), 0xf4f6ff, painted(plate(90, 0, 60, 40), 0xdc2a3a));
    f.add(matter::cast(metal::gold), disc({120, 68}, 14));
    f.add(matter::glass, disc({120, 68}, 10), 0x38b4ff);
}

static void spring(Figure& f) {
    f.add(matter::wood, together({strand("14,150 90,112 160,90 226,44", 12, 3), strand("90,112 104,66 92,34", 7, 2)}), 0x6a3824);
    for (double turn = 0; const Point at : Line{"52,122 94,38 116,74 128,116 166,80 206,52 196,112"}) blossom(f, at, 24, 0xff9ac0, 5, turn += 1);
}

static void addPictures(Gallery& gallery, const Hue& glass) {
    for (const auto& [name, draw] : {Motif{"顺子", wave}, {"连对", carts}, {"飞机", plane}, {"航天飞机", shuttle}, {"炸弹", bomb}, {"火箭", rocket}, {"春天", spring}})
        gallery.add(name, [draw = draw](cairo_t* c, const Wanted& wanted) {
            Figure figure(c, wanted.size);
            draw(figure);
            figure.outline({0x200c08, .8});
            figure.canvas.put(c);
        });
    for (const auto& [name, draw] : {Motif{"landlord", landlordWithAbacus}, {"farmer", farmer}})
        gallery.add(name, [draw = draw](cairo_t* c, const Wanted& wanted) { portrait(draw, {}, wanted.size.w)(c); });
    for (const auto& [name, colour] : {std::pair{"BJ", 0x30304au}, {"RJ", 0xd82030u}})
        gallery.add(multiplayer::cardPicture(name), [colour = colour](cairo_t* c, const Wanted& wanted) { joker(c, wanted.size, colour); });
    gallery.add("unhost_bg", [](cairo_t* c, const Wanted&) { filled(down(0, 40, {{0, {0, 0}}, {1, {0, .55}}}))(c); });

    const auto addPlate = [&](const std::string& name, Texts texts, Hue hue, int number = 0) {
        gallery.add(name, [=](cairo_t* c, const Wanted& wanted) {
            const std::string text = in(texts, wanted.language, number);
            const auto [width, height] = wanted.size;
            panel(c, {4, 3, width - 8, height - 9}, 18, hue, {&metal::gold, 2}, .95);
            label(c, text, fitted(text, {typeface::heavy, 24}, Size{width - 32, height - 18}), {width / 2, height / 2 - 2}, {});
        });
    };
    for (int point = 1; point <= 3; ++point) addPlate(numbered("#point", point), {"Calls #", "#分", "# điểm", "# poin", "# แต้ม"}, hue::amber, point);
    addPlate("passCall", {"No call", "不叫", "Không gọi", "Lewat", "ไม่ขาน"}, hue::steel);
    addPlate("passCard", {"Pass", "不出", "Bỏ lượt", "Lewat", "ผ่าน"}, hue::steel);
    addPlate("no_large_card_msg", {"You have nothing higher", "没有牌能大过上家", "Bạn không có bài lớn hơn", "Tidak ada kartu yang lebih tinggi",
                                   "คุณไม่มีไพ่ที่สูงกว่า"}, glass);
    addPlate("play_error", {"These cards can't be played", "出牌不符合规则", "Không thể đánh các lá này", "Kartu ini tidak bisa dimainkan",
                            "ลงไพ่ชุดนี้ไม่ได้"}, hue::red);
}

void dress(HostLook& look) {
    look.scene = village;
    look.glass = {0xf0a060, 0x8a2c1c, 0x34100a};
    look.more = [glass = look.glass](Gallery& gallery) { addPictures(gallery, glass); };
    look.words = {
        {"multiple", {"Multiple", "倍数", "Hệ số", "Kelipatan", "ตัวคูณ"}},
        {"continue", {"CONTINUE", "继续", "TIẾP TỤC", "LANJUT", "เล่นต่อ"}},
        {"call_0", {"NO CALL", "不叫", "KHÔNG GỌI", "LEWAT", "ไม่ขาน"}},
        {"call_1", {"CALL 1", "1分", "1 ĐIỂM", "1 POIN", "1 แต้ม"}},
        {"call_2", {"CALL 2", "2分", "2 ĐIỂM", "2 POIN", "2 แต้ม"}},
        {"call_3", {"CALL 3", "3分", "3 ĐIỂM", "3 POIN", "3 แต้ม"}},
        {"pair", {"Pair", "对子", "Đôi", "Pasangan", "คู่"}},
        {"three", {"Three and one", "三带一", "Ba kèm một", "Tiga plus satu", "ตองพ่วงหนึ่ง"}},
        {"run", {"Run", "顺子", "Sảnh", "Urutan", "เรียง"}},
        {"bomb", {"Bomb", "炸弹", "Bom", "Bom", "ระเบิด"}},
        {"rocket", {"Both jokers", "火箭", "Hai joker", "Dua joker", "โจ๊กเกอร์คู่"}},
        {"rules",
         {"Each gets 17 cards. Whoever calls highest (1 to 3) is the landlord, takes three more, and plays against the two farmers. "
          "If nobody calls in three deals, the hand is void.\n"
          "Cards rise from 3 to ace, 2 and the jokers. Play a single, a pair, three (alone or with a single or pair), four with two singles or pairs, "
          "or a run from 3 to ace: at least five singles, three pairs, two threes or two fours. Beat the last play with a higher one of its kind, or pass. "
          "Four alike are a bomb and beat all else; both jokers beat a bomb.\n"
          "The side that is first rid of a hand wins. Each farmer wins or pays stake × call, doubled for each bomb, for both jokers, "
          "and if no farmer played or the landlord only once.",
          "每人17张牌。叫分（1至3分）最高者当地主，获得三张底牌，对抗两位农民。连续三次发牌无人叫分则本局作废。\n"
          "牌由小到大为3至A、2、小王、大王。可出单张、对子、三张（可带一单或一对）、四带两单或两对，或3至A的连牌：至少五张单牌、三个对子、两个三张或两个四张。"
          "跟牌须牌型相同且更大，或不出。四张相同为炸弹，可压其他牌型；双王最大。\n"
          "先出完牌的一方获胜。每位农民输赢为底注×叫分；每个炸弹、王炸及春天各翻一倍。",
          "Mỗi người nhận 17 lá. Ai gọi cao nhất (1 đến 3) làm địa chủ, nhận thêm ba lá và đấu với hai nông dân. Ba lần chia không ai gọi thì hủy ván.\n"
          "Bài tăng dần từ 3 đến A, 2 và hai lá joker. Đánh lá lẻ, đôi, bộ ba (có thể kèm một lá hoặc một đôi), tứ quý kèm hai lá hoặc hai đôi, "
          "hoặc sảnh từ 3 đến A: ít nhất năm lá, ba đôi, hai bộ ba hoặc hai tứ quý. Chặn bằng bộ cùng loại cao hơn, hoặc bỏ lượt. "
          "Tứ quý là bom, chặn mọi bộ khác; hai joker chặn bom.\n"
          "Bên hết bài trước thắng. Mỗi nông dân được hoặc mất mức cược × điểm gọi, nhân đôi cho mỗi bom, cho hai joker, "
          "và khi nông dân chưa đánh lần nào hoặc địa chủ chỉ đánh một lần.",
          "Setiap pemain mendapat 17 kartu. Penawar tertinggi (1 sampai 3) menjadi tuan tanah, mendapat tiga kartu lagi, dan melawan dua petani. "
          "Jika tiga kali tak ada yang menawar, ronde batal.\n"
          "Kartu naik dari 3 sampai As, 2, lalu joker. Mainkan satu kartu, sepasang, tiga (boleh dengan satu kartu atau sepasang), empat dengan dua kartu atau dua pasang, "
          "atau urutan dari 3 sampai As: minimal lima kartu, tiga pasang, dua tiga, atau dua empat. Kalahkan dengan jenis sama yang lebih tinggi, atau lewat. "
          "Empat kembar adalah bom dan mengalahkan yang lain; dua joker mengalahkan bom.\n"
          "Pihak yang pertama habis menang. Tiap petani menang atau membayar taruhan × tawaran, digandakan untuk tiap bom, dua joker, "
          "dan bila petani tidak pernah main atau tuan tanah hanya sekali.",
          "ได้ไพ่คนละ 17 ใบ ผู้ขานสูงสุด (1 ถึง 3) เป็นเจ้าที่ดิน ได้ไพ่เพิ่มสามใบและสู้กับชาวนาสองคน ถ้าแจกสามครั้งแล้วไม่มีใครขาน ตานั้นเป็นโมฆะ\n"
          "ไพ่เรียงจาก 3 ถึง A, 2 และโจ๊กเกอร์ ลงได้ทั้งใบเดี่ยว คู่ ตอง (พ่วงหนึ่งใบหรือหนึ่งคู่ได้) สี่ใบพ่วงสองใบหรือสองคู่ "
          "หรือไพ่เรียงจาก 3 ถึง A อย่างน้อยห้าใบ สามคู่ สองตอง หรือสี่ใบสองชุด ลงชุดแบบเดียวกันที่สูงกว่า หรือผ่าน สี่ใบเหมือนกันคือระเบิด ชนะชุดอื่นทั้งหมด โจ๊กเกอร์คู่ชนะระเบิด\n"
          "ฝ่ายที่หมดมือก่อนชนะ ชาวนาแต่ละคนได้หรือเสีย เดิมพัน × แต้มที่ขาน คูณสองทุกระเบิด โจ๊กเกอร์คู่ และเมื่อชาวนาไม่ได้ลงเลยหรือเจ้าที่ดินลงเพียงครั้งเดียว"}}};
}

}  // namespace art::casino_doudizhu_multiplayer
