// A midnight club: a table of smoked glass with a green neon edge, and a black cat at its head.
#include "media/dominoes/Tiles.h"
#include "media/multiplayer/HostLook.h"
#include "media/parts/Buttons.h"
#include "media/parts/Eyes.h"
#include "media/parts/Glyphs.h"
#include "media/parts/Panels.h"
#include "media/parts/Scenery.h"
#include "media/tables/Felt.h"

namespace art::p2p_domino_multiplayer {

constexpr std::uint32_t neon = 0x58e0a0, coat = 0x262836;

// Around the point between its eyes; the head is 100 wide.
static void cat(Figure& figure, Point at) {
    const auto both = [&](const Matter& matter, const Shape& shape,
                          Colour colour) { figure.add(matter, moved(together({shape, mirrored(shape, 0)}), at), colour); };
    figure.add(matter::fur, oval(at + Point{0, 74}, 56, 48), Colour(coat) * .8);
    both(matter::fur, facet("14,-30 48,-62 50,-12"), coat);
    both(matter::skin, facet("26,-31 43,-48 44,-22"), 0x8a4a68);
    figure.add(matter::fur, oval(at + Point{0, 4}, 52, 42), coat);
    both(matter::fur, oval({9, 24}, 11, 8), 0x44485c);
    figure.add(matter::lacquered, moved(facet("-6,13 6,13 0,21"), at), 0xe880a0);
    for (const char* whisker : {"14,22 44,16 70,20", "14,26 42,27 66,36"})
        figure.mark(drawn(moved(together({curve(whisker), mirrored(curve(whisker), 0)}), at), {0xe8f0ff, .75}, 1));
}

static void catsEyes(Figure& figure, Point at, double closed) {
    for (const double side : {-1., 1.})
        eyeIn(figure, {.centre = at + Point{side * 22, 0}, .radius = 11, .bright = 0xd0ff80, .dark = 0x20a860, .lid = coat,
                       .white = 0x58d080, .pupil = .8, .slit = .36, .closed = closed},
              almond(at + Point{side * 9, 5}, at + Point{side * 37, -4}, 10, 9));
}

static void club(cairo_t* c) {
    Layer room(c);
    filled(down(0, 640, {0x1c2444, 0x101628, 0x080a14}))(room);
    Dice dice(11);
    for (double x = 0; x < 960; x += 46) {
        const double top = dice.between(14, 96);
        painted(plate(x, top, 42, 220), 0x0c1024)(room);
        for (int window = 0; window < 12; ++window)
            if (dice.between(0, 1) < .4) painted(plate(x + 6 + window % 3 * 11, top + 8 + window / 3 * 16, 6, 9), {0xffd890, dice.between(.3, .9)})(room);
    }
    motes(room, 26, {0, 140}, {960, 640}, {neon, 0x6a7aff}, 16);
    blur(room, 1.2);
    room.put(c);
    Figure pet(c, Area{380, 0, 180, 200});
    cat(pet, {468, 67});
    pet.outline({0x7a8ac8, .6});
    pet.canvas.put(c);

    const Shape top = plate(118, 132, 724, 430, 190);
    Figure table(c);
    table.add(matter::lacquer(12), plate(100, 116, 760, 464, 206), 0x1c202e);
    // Smoked glass with the cat's face in it, under a lamp.
    table.mark(painted(top, around({480, 300}, 430, {{0, 0x4c7c98}, {.4, 0x2a4a6c}, {1, 0x0e1830}}),
                       all({rosette({480, 346}, 196, mix(neon, white, .3)), painted(facet("250,130 420,130 200,570 110,470"), {0xffffff, .06}),
                            drawn(plate(142, 156, 676, 382, 166), {neon, .35}, 2)})));
    for (const double x : {436., 500.}) table.add(matter::fur, oval({x, 128}, 17, 13), coat);
    place(c, table.canvas, 6);
    Layer tube(c);
    drawn(top, mix(neon, white, .5), 2.4)(tube);
    shadow(c, tube, neon, {0, 0}, 7, 3);
    tube.put(c);
}

static void catWithTiles(Figure& figure) {
    cat(figure, {90, 60});
    catsEyes(figure, {90, 60}, 0);
    for (int i = 0; const rules::domino::Tile tile : {rules::domino::Tile{0, 6}, {1, 5}, {2, 4}, {3, 3}}) {
        figure.stamp([&](cairo_t* c) { domino(c, {48. + 28 * i, 122}, 27, tile, (i - 1.5) * .14); });
        ++i;
    }
    figure.add(matter::fur, oval({136, 102}, 16, 12, -.5), coat);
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
    addDominoes(gallery, {0x7af0c0, 0x1c7a58, 0x0a3028});
    gallery.add("player/banker", bowTie);
    gallery.addClip("eye/", 3, [](cairo_t* c, const Wanted& wanted) {
        Figure eyes(c, wanted.size);
        catsEyes(eyes, {42, 15}, wanted.frame == 0 ? 0 : wanted.frame == 1 ? 1 : .5);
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
