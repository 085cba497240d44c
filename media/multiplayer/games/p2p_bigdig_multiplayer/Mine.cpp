// A crystal mine. The table has blue cloth in a rim of beams, and stands between two posts with lanterns.
#include "media/multiplayer/MultiplayerLook.h"
#include "media/multiplayer/characters.h"
#include "media/multiplayer/pokerWords.h"
#include "media/paint/Noise.h"
#include "media/paint/Clay.h"
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Flames.h"
#include "media/parts/Gems.h"
#include "media/parts/Rock.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/Felt.h"
#include "media/tables/Hosts.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace art::p2p_bigdig_multiplayer {

// Paints the pictures for a table of Big Two and supplies its rules in five languages. dress is
// the way in for the table: it stores mine, foreman and the small painters as functions and draws
// nothing itself. mine builds a scene of 960 by 640 from back to front, so later steps lie over
// earlier ones. rim gives the scene and the host the same table edge, and crystals serves the
// scene as well as mole, the picture that tile hands out.
static void crystals(Figure& figure, Point foot, double size, Colour colour) {
    // The outer crystals come first and the upright one last, so that it stands in front. Leaning
    // costs length: at size 100 the upright tip is 100 from the foot, the one at -.75 only 62.5.
    for (const double lean : {-.75, .7, -.3, .3, 0.}) {
        const Point tip = foot + dial(lean, size * (1 - .5 * std::abs(lean))), side = dial(lean + pi / 2, size * .13);
        // At each lean the shoulder lies .22 of size short of the tip, since .78 replaces 1 in the
        // same formula. The pointed end therefore keeps its length while the shaft below it
        // shrinks.
        const Point shoulder = foot + dial(lean, size * (.78 - .5 * std::abs(lean)));
        cutGem(figure, {{foot - side * .6}, {shoulder - side}, {tip}, {shoulder + side}, {foot + side * .6}}, colour, .4);
    }
}

// x is the middle of the trunk. The arm points to the middle of the scene, so the post at 14 has
// its lantern at 48 and the one at 946 has it at 912.
static void post(cairo_t* c, double x) {
    Figure timber(c, Area{x - 70, 0, 140, 480});
    const double arm = x < 480 ? 34 : -34;
    timber.add(matter::wood, plate(x - 15, -10, 30, 480, 4), down(0, 470, {0x8a5a2c, 0x3a2410}));
    timber.add(matter::forged(metal::iron, 2), wire({{x, 96}, {x + arm, 96, corner}, {x + arm, 112}}, 4));
    timber.add(matter::glass, plate(x + arm - 12, 116, 24, 34, 7), 0xffd070);
    flame(timber, {x + arm, 146}, 22);
    for (const double y : {110., 148.}) timber.add(matter::forged(metal::brass, 2), plate(x + arm - 15, y, 30, 7, 3));
    place(c, timber.canvas, 4);
    // The glow goes straight onto c, because its radius of 210 would not fit in the timber's area,
    // which is 140 wide.
    glowSpot(c, {x + arm, 134}, 210, {0xffb040, .6});
}

// One outline for two users: mine paints the wood with it and foreman passes it to sitBehind. The
// cloth, the iron bands and the paws have numbers of their own and must be moved by hand if this
// changes.
static Shape rim() { return blob("150,130 300,92 500,86 690,94 820,136 856,280 812,430 640,468 320,468 146,428 104,280"); }

// The foreman, an old mole, who watches the game.
static void foreman(Figure& figure, Luck mood) {
    const bool glad = mood == Luck::glad, sorry = mood == Luck::sorry;
    // y grows downward, so 58 is the highest seat and belongs to the neutral mood. Body, face and
    // hat are placed through at and follow this point; arms and paws have fixed places.
    const Point middle{726, glad ? 62. : sorry ? 64. : 58.};
    const auto at = [middle](double x, double y) { return middle + Point{x, y}; };
    const Paint coat = down(middle.y - 30, 118, {0x9a88b0, 0x66567c, 0x382c4c});
    const auto paw = [&](Point wrist, double angle) {
        const Point palm = polar(wrist, angle, 10);
        // The claws go in before the palm, which hides their roots: they start 8 units from its
        // middle, within its radii of 12 and 14, and end 24 away.
        for (const double spread : {-.75, -.25, .25, .75})
            figure.add(matter::horn, leaf(polar(palm, angle + spread, 8), polar(palm, angle + spread * .8, 24), 4), 0xfff4dc);
        figure.add(matter::skin, oval(palm, 12, 14, angle), around(palm - Point{4, 4}, 20, {0xffd0c4, 0xe89a94}));
    };
    for (const double side : {-1., 1.}) {
        // Arms are drawn for the glad mood alone. The wrist below must agree with the point given
        // to paw at the end, 726 + side * 68 by 48, or hand and arm come apart.
        if (!glad) break;
        const Point shoulder{726 + side * 50, 100}, elbow{726 + side * 74, 80}, wrist{726 + side * 68, 48};
        Clay(figure).mass(strand({shoulder, elbow, wrist}, 27, 21), .8).finish(matter::fur, filled(coat));
    }
    Clay(figure).mass(blob({at(0, 0), at(50, 14), at(68, 44), at(72, 90), at(-72, 90), at(-68, 44), at(-50, 14)}), .5)
        .mass(oval(at(0, 2), 50, 41), .8).finish(matter::fur, all({filled(coat), dab(at(-22, -6), 22, 18, {0xc8b8dc, .5})}));
    // Coat and raised arms are in the figure by now, face and paws are not. Keep the paws after
    // this step, since the resting ones belong on top of the rim.
    sitBehind(figure, rim());
    figure.add(matter::skin, oval(at(0, 19), 25, 16), around(at(-6, 12), 30, {0xffe4dc, 0xf0b0a8}));
    // With y growing downward, the angles from pi + .5 to 2 * pi - .5 cover the upper part of the
    // circle, so the corners of the mouth turn down.
    if (sorry) figure.mark(drawn(arc(at(0, 34), 8, pi + .5, 2 * pi - .5), 0x5c1c2c, 2.4));
    else laughingMouth(figure, at(0, 23), 12, glad ? .9 : .45);
    figure.add(matter::lacquered, oval(at(0, 9), 11, 7.5), 0xf0486c);
    hostsEyes(figure, at(0, -8), 21, 9.4, 0x3a8ad0, 0x7a6a90, mood);
    // Hat shapes are written around their own origin, stretched by 1.5 across and 1.2 up, set 24
    // above the middle and tilted there. The crown's top at -24 becomes -28.8 and lands about 53
    // above the middle, which is where its shading begins. Crown and brim both pass through here,
    // so they tilt as one.
    const auto worn = [&](const Shape& shape) { return turned(moved(scaled(shape, {}, 1.5, 1.2), at(0, -24)), at(0, -24), glad ? -.14 : .04); };
    figure.add(matter::lacquered, worn(blob("-27,4 | -24,-14 -10,-24 10,-24 24,-14 27,4 |")), glazed(middle.y - 52, middle.y - 18, hue::amber));
    figure.add(matter::lacquered, worn(plate(-32, 0, 64, 7, 3.5)), 0xf0a020);
    // The lamp does not pass through worn, so its tilt is copied by hand: it sits 12 above the
    // turning point, and .14 radians shift it by 12 * sin(.14), about 1.7 units, taken as 2.
    const Point lamp = at(glad ? -2 : 0, -36);
    figure.add(matter::cast(metal::brass), disc(lamp, 11));
    figure.add(matter::glass, disc(lamp, 8), 0xfffbe0);
    figure.lamp(lamp, 30, 0xffe890);
    // Glad paws point up from the raised wrists. The others point down at y 90 on the left and 98
    // on the right, because the rim falls away toward the right.
    for (const double side : {-1., 1.})
        glad ? paw({726 + side * 68, 48}, -pi / 2 + side * .1) : paw({726 + side * 44, 94 + side * 4}, pi / 2 + side * .2);
    figure.outline({0x0c0608, .85}, 1.2);
}

// A cart full of crystals on the rails, in a place that only the player's own cards cover.
static void loadedCart(cairo_t* c) {
    Figure cart(c, Area{560, 440, 400, 200});
    const std::uint32_t colours[] = {0x45d0ff, 0xff4a6a, 0x5cf06a, 0xffc83a, 0xb06aff};
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 7 - row; ++i) {
            // The rows hold 7, 6 and 5 pieces. Each row starts 16 further right, half the distance
            // between pieces, so a piece sits over the gap between two below it.
            const double x = 668 + 32 * i + 16 * row, y = 540 - 21 * row + 5 * noise(i * 2.3, row), r = 17 + 5 * noise(i * 1.7, row * 3);
            // This picks two places in each row, shifted by one from row to row, so six of the
            // eighteen pieces are coins.
            if ((i + row) % 3 == 2) {
                cart.stamp([=](cairo_t* c) { starCoin(c, {x, y}, r, {.tilt = .5, .towards = i * 1.3}); });
                continue;
            }
            cutGem(cart, {{x - r, y - r * .2}, {x - r * .5, y - r}, {x + r * .5, y - r}, {x + r, y - r * .2}, {x, y + r}},
                colours[std::size_t(i + 2 * row) % std::size(colours)]);
        }
    // The front comes after the heap. Its upper edge at 544 hides the lower part of the bottom
    // row, whose middles lie near 540, and so the pieces seem to lie inside.
    cart.add(matter::wood, facet("632,544 904,544 872,614 664,614"), down(544, 614, {0xc8803c, 0x7a4420}), [](cairo_t* c) {
        for (const double y : {566., 590.}) drawn(curve({{620, y}, {910, y}}), {0x3a1c08, .7}, 2.4)(c);
    });
    cart.add(matter::forged(metal::steel, 3), together({plate(622, 538, 292, 12, 4), facet("690,550 706,550 714,614 700,614"),
        facet("830,550 846,550 836,614 822,614")}));
    // A middle at 616 and a radius of 22 bring the wheels down to 638, just inside the cart's
    // area, which ends at 640.
    for (const double x : {700., 836.}) {
        cart.add(matter::forged(metal::iron, 4), disc({x, 616}, 22));
        cart.add(matter::cast(metal::brass), together({ring({x, 616}, 14, 10), disc({x, 616}, 5)}));
    }
    cart.outline({0x180c08, .9}, 1.4);
    place(c, cart.canvas, 5);
    glowSpot(c, {768, 510}, 120, {0xffd890, .3});
}

static void mine(cairo_t* c) {
    Layer rock(c);
    filled(around({480, 300}, 680, {0xe09a58, 0xb0643c, 0x5c2c4c}))(rock);
    brokenRock({0, 0, 960, 640}, 150, .2, 4)(rock);
    rock.put(c);
    Figure ground(c);
    // The sleepers fan out to give depth: the near end is shifted by a tenth of the distance from
    // 480. For the first one, at -10, that is 49 units to the left.
    for (double x = -10; x < 960; x += 74)
        ground.add(matter::wood, facet({{x, 520}, {x + 30, 520}, {x + 30 + (x - 480) * .1, 640}, {x - 6 + (x - 480) * .1, 640}}), 0x8a5a30);
    for (const double y : {540., 612.}) ground.add(matter::forged(metal::steel, 3), plate(-10, y, 980, 9));
    // The table's rim: beams with iron bands. The cloth within is as blue as the crystals, with golden threads.
    ground.add(matter::wood, rim(), down(90, 468, {0xd08a44, 0x7a4420}), [](cairo_t* c) {
        for (double y = 84; y < 470; y += 9) drawn(curve({{90, y}, {480, y + 7 * noise(y, 3)}, {870, y}}), {0x2c1408, .35}, 1.5)(c);
    });
    const Shape slab = blob("176,150 310,116 500,110 680,118 796,154 826,274 788,402 632,438 328,438 172,400 134,274");
    ground.add(matter::cloth, slab, 0x0c6c94, [](cairo_t* c) {
        felt(c, {130, 100, 700, 350}, 0x1c98c4, 0x0a5084);
        // Veins and picks share a layer, so that weave works on all of them before they are laid
        // on the felt.
        Layer thread(c);
        SeededRandom random(12);
        for (int vein = 0; vein < 9; ++vein) {
            // Eight steps of 46 take a vein from y 100 to 468, past the lowest point of the slab
            // at 438, so that no thread ends in the middle of the cloth.
            Line path{{random.between(120, 820), 100}};
            for (int i = 0; i < 8; ++i) path.push_back(path.back() + Point{random.between(-46, 46), 46});
            drawn(curve(path), {0xe08a18, .3}, 4)(thread);
            drawn(curve(path), {0xffc850, .7}, 1.6)(thread);
        }
        // Two crossed picks.
        for (const double side : {-1., 1.}) {
            // side mirrors the pick about x = 480, where the two handles cross at a height of
            // about 273.
            const Shape pick = together({wire({{480 - side * 92, 366}, {480 + side * 66, 206}}, 11),
                                         strand({{480 + side * 14, 182}, {480 + side * 74, 196}, {480 + side * 112, 252}}, 15, 3),
                                         strand({{480 + side * 74, 196}, {480 + side * 30, 178}, {480 - side * 4, 186}}, 15, 3)});
            painted(pick, {0x063c68, .6})(thread), drawn(pick, {0xffc850, .5}, 1.6)(thread);
        }
        weave(thread);
        thread.put(c);
        // The stops run from radius 90 to 430, so the clear one at .5 lies at 260: within it the
        // cloth is warmed, beyond it darkened. Coming after thread.put, this shades the threads
        // too.
        filled(around({480, 240}, 90, 430, {{0, {0xfff0c0, .16}}, {.5, {0xfff0c0, 0}}, {1, {0x02143c, .3}}}))(c);
    });
    ground.add(matter::cast(metal::gold), drawn(slab, white, 6));
    for (const Point at : Line{"210,116 404,92 596,92 760,118 846,270 770,430 480,452 190,428 114,270"}) {
        // The band follows the line from the table's middle and so lies across the rim. At 846,270
        // the angle is 0: the band spans x 826 to 866, from the cloth's edge to just past the
        // wood, with rivets at 836 and 856.
        const double angle = angleOf({480, 270}, at);
        ground.add(matter::forged(metal::iron, 3), turned(plate(at.x - 20, at.y - 9, 40, 18, 3), at, angle));
        ground.add(matter::cast(metal::brass), together({disc(polar(at, angle, 10), 3), disc(polar(at, angle, -10), 3)}));
    }
    for (const LinePoint& stud : placesAlong("300,107 500,100 690,109", 78)) cutGem(ground, {stud + Point{-9, 0}, stud + Point{0, -9}, stud + Point{9, 0}, stud + Point{0, 9}}, 0x45d0ff, .4);
    // The first entry fixes the element type, and the bare braces after it are converted to that.
    // The comma in the body matters, as there are no braces around it: both the crystals and their
    // light, set halfway up, belong to the loop.
    for (const auto& [foot, size, colour] : {std::tuple{Point{46, 470}, 110., 0x45d0ffu}, {{918, 470}, 120., 0xb06affu}, {{262, 96}, 58., 0xb06affu},
                                             {{742, 100}, 64., 0x45d0ffu}})
        crystals(ground, foot, size, colour), ground.lamp(foot + Point{0, -size / 2}, size, {colour, .35});
    ground.outline({0x08040c, .7});
    ground.canvas.put(c);
    loadedCart(c);
    post(c, 14), post(c, 946);
    // The layer's first content is already on c, so the variable can be used again. The motes go
    // on last and float in front of table, cart and posts.
    motes(rock = rock.blank(), 40, {0, 0}, {960, 480}, {0x9fe8ff, 0xffd890}, 3);
    rock.put(c);
}

static void mole(Figure& figure) {
    // The numbers below are written for this view, up to the call of view without arguments at the
    // end; anything added after that call uses the figure's usual units.
    figure.view({-24, 8}, 240);
    figure.stamp([](cairo_t* c) { card(c, {124, 88}, 92, {2, Suit::spade}, .22); });
    figure.add(matter::fur, oval({66, 128}, 44, 50), down(80, 176, {0x7a6a80, 0x3a3044}));
    figure.add(matter::fur, oval({66, 84}, 34, 31), 0x82728a);
    figure.add(matter::skin, oval({72, 96}, 16, 11), 0xf0c0b0);
    figure.add(matter::lacquered, oval({76, 90}, 8, 6), 0xf05a7a);
    figure.mark(together({plate(67, 103, 5, 8, 1.5), plate(73, 103, 5, 8, 1.5)}), white);
    for (const Point eye : {Point{54, 81}, {86, 79}}) {
        figure.add(matter::glass, oval(eye, 5.4, 6.6), 0x140c1c);
        figure.mark(disc(eye - Point{1.8, 2.4}, 2), white);
    }
    figure.add(matter::lacquered, together({blob("32,68 | 40,44 66,36 92,44 100,66 |"), plate(26, 63, 80, 9, 4)}), 0xffc020);
    figure.add(matter::cast(metal::silver), disc({68, 51}, 11));
    figure.add(matter::gem, disc({68, 51}, 7.5), 0xfffbe0);
    figure.lamp({68, 51}, 14, {0xfff0a0, .7});
    for (const Point paw : {Point{100, 122}, {34, 138}}) {
        figure.add(matter::skin, oval(paw, 14, 11), 0xf0b8a8);
        for (int i = -1; i <= 1; ++i) figure.add(matter::horn, strand({paw + Point{8, 6. * i}, paw + Point{22, 8. * i}}, 5, 1.5), 0xfff4dc);
    }
    // The heap of earth comes after the body, whose lower end it hides.
    figure.add(matter::stone, blob("6,178 | 30,152 70,158 110,146 150,150 186,178 |"), down(146, 178, {0xa06a38, 0x50301a}));
    crystals(figure, {160, 168}, 44, 0x45d0ff);
    figure.view();
}

// The names after the Chinese one go by position, so the empty braces must stay to keep the last
// name in its place.
TileLook tile() { return {"p2p_bigdig_multiplayer", "Big Two", 0x70492a, 0x45d0ff, metal::gold, mole, typeface::saloon, "锄大地", {}, "Capsa Banting"}; }

// The game's name, in the upper half of the picture, which the client never covers with cards.
static void carvedName(cairo_t* c, const Wanted& wanted) {
    const Shape name = lettering("BIG TWO", fitted("BIG TWO", typeface::saloon.at(46, 2), 172), {wanted.size.w / 2, 32});
    // The dark line is drawn first. The letters then cover its inner half, which leaves an edge of
    // 2.5 units around them.
    drawn(name, {0x062030, .7}, 5)(c);
    painted(name, down(10, 52, {0xfffbd0, 0xffcc3c, 0xe08a18}))(c);
}

static void fuse(cairo_t* c, const Wanted& wanted) {
    painted(plate(0, 2, wanted.size.w, wanted.size.h - 4, 4), 0xe8c890)(c);
    for (double x = 3; x < wanted.size.w; x += 7) drawn(curve({{x, 3}, {x + 3, wanted.size.h - 3}}), 0x7a5020, 1.6)(c);
}

static void spark(cairo_t* c, const Wanted& wanted) {
    // Half the width also serves as the radius, so the disc stays inside only if the picture is at
    // least as high as it is wide.
    const Point middle{wanted.size.w / 2, wanted.size.h / 2};
    painted(disc(middle, middle.x), fading(middle, middle.x, 0xff7a1a))(c);
    painted(star(middle, 7, middle.x * .85, 4), 0xfff0a0)(c);
}

void dress(MultiplayerLook& look) {
    look.scene = mine;
    look.companion = foreman;
    look.more = [](Gallery& gallery) {
        gallery.add("logo", carvedName);
        gallery.add(multiplayer::clockBar.key, fuse);
        gallery.add(multiplayer::clockTip.key, spark);
    };
    // This assignment replaces the whole table of words, so the game's own rules have to be set
    // after it.
    look.words = pokerWords();
    // Five texts in the order English, Chinese, Vietnamese, Indonesian, Thai. Neighbouring
    // literals join into one text and only a comma starts the next language, so a lost comma would
    // merge two and shift the rest. By these rules nine cards left cost 9 stakes, ten cost 20 and
    // thirteen cost 39.
    look.words["rules"] = {
        "Everyone gets thirteen cards. The 3 is lowest and the 2 highest; suits rise ♦ ♣ ♥ ♠. Whoever holds ♦3 opens with it.\n"
        "Play a single card, a pair, three of a kind or five cards: straight, flush, full house, four and one, or straight flush, in rising order. "
        "Beat the last play with as many cards, or pass. When all others have passed, lead anew.\n"
        "The first to have no cards wins. The others pay one stake for each card left: double from ten cards, triple for all thirteen.",
        "每人十三张牌。3最小，2最大；花色由小到大为♦♣♥♠。持♦3者先出，且须带上这张牌。\n"
        "可出单张、对子、三条或五张：顺子、同花、葫芦、四带一、同花顺，依次增大。须用相同张数的更大牌型压过上家，或选择不出。其余各家都不出时重新领出。\n"
        "最先出完者获胜。其余各家每剩一张付一倍底注；剩十张以上加倍，十三张全剩则三倍。",
        "Mỗi người nhận mười ba lá. Lá 3 nhỏ nhất, lá 2 lớn nhất; chất tăng dần ♦ ♣ ♥ ♠. Ai có ♦3 đánh trước và phải đánh lá đó.\n"
        "Đánh lá lẻ, đôi, bộ ba hoặc năm lá: sảnh, thùng, cù lũ, tứ quý kèm một, thùng phá sảnh, theo thứ tự tăng dần. "
        "Chặn bằng cùng số lá hoặc bỏ lượt. Khi mọi người đều bỏ, bạn đánh vòng mới.\n"
        "Ai hết bài trước sẽ thắng. Người khác trả một mức cược cho mỗi lá còn lại: gấp đôi từ mười lá, gấp ba nếu còn cả mười ba lá.",
        "Setiap pemain mendapat tiga belas kartu. 3 terendah, 2 tertinggi; urutan jenis ♦ ♣ ♥ ♠. Pemegang ♦3 membuka dengan kartu itu.\n"
        "Mainkan satu kartu, pasangan, tiga kembar, atau lima kartu: straight, flush, full house, empat dan satu, straight flush, dari rendah ke tinggi. "
        "Kalahkan dengan jumlah kartu yang sama, atau lewat. Jika semua lewat, mulailah putaran baru.\n"
        "Yang pertama habis kartunya menang. Yang lain membayar satu taruhan per kartu sisa: dua kali mulai sepuluh kartu, tiga kali untuk tiga belas.",
        "ผู้เล่นได้ไพ่คนละสิบสามใบ 3 ต่ำสุด 2 สูงสุด ดอกเรียงจาก ♦ ♣ ♥ ♠ ผู้ถือ ♦3 ต้องลงใบนั้นก่อน\n"
        "ลงได้ทั้งใบเดี่ยว คู่ ตอง หรือห้าใบ ได้แก่ เรียง สี ฟูลเฮาส์ โฟร์การ์ด สเตรทฟลัช จากต่ำไปสูง ต้องลงทับด้วยจำนวนใบเท่ากันหรือผ่าน เมื่อทุกคนผ่านให้เริ่มลงใหม่\n"
        "ผู้ที่ไพ่หมดก่อนชนะ คนอื่นจ่ายหนึ่งเท่าของเดิมพันต่อไพ่ที่เหลือหนึ่งใบ เหลือสิบใบขึ้นไปจ่ายสองเท่า เหลือครบสิบสามใบจ่ายสามเท่า"};
}

}  // namespace art::p2p_bigdig_multiplayer
