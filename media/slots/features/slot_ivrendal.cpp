// Draws the feature in which a giant is knitted over the reels, row by row.
#include "records/slots/games/slot_ivrendal.h"

#include "media/parts/Ivrendal.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Wool.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/games/slot_ivrendal/Symbols.h"
#include "media/slots/words.h"

#include <utility>

namespace art::features::slot_ivrendal {

using art::slot_ivrendal::colossus;
namespace record = slots::ivrendal;

constexpr Texts respins{"RESPINS", "重转", "QUAY LẠI", "RESPIN", "หมุนซ้ำ"};
constexpr Texts moreFollow{"ANOTHER RESPIN FOLLOWS", "接下来再重转一次", "CÒN MỘT LƯỢT QUAY LẠI", "MASIH ADA RESPIN LAGI", "ยังมีหมุนซ้ำอีกครั้ง"};
// Used when a single reel becomes wild. Only the English wording differs from wildReels, and
// growthSign chooses between the two by the number of reels.
constexpr Texts wildReel{"# WILD REEL", "#列百搭", "# CỘT WILD", "# GULUNGAN WILD", "ไวลด์ # วงล้อ"};
constexpr Texts wildReels{"# WILD REELS", "#列百搭", "# CỘT WILD", "# GULUNGAN WILD", "ไวลด์ # วงล้อ"};
// The # becomes the number of respins from growths[0], but the two balls and the middle reel are
// fixed in the wording.
constexpr Texts ruleGrows{"Two balls of wool on the three middle reels: Ivrendal grows over the middle one, which stays wild for # respins.",
                          "中间三列出现两个毛线球：伊文达尔长满正中一列，该列在#次重转中保持百搭。",
                          "Hai cuộn len trên ba cột giữa: Ivrendal phủ cột chính giữa, cột này là Wild trong # lượt quay lại.",
                          "Dua gulungan wol di tiga gulungan tengah: Ivrendal menutupi yang paling tengah, yang menjadi wild selama # respin.",
                          "ไหมพรมสองก้อนบนสามวงล้อกลาง: อิฟเรนดัลโตเต็มวงล้อกลางสุด ซึ่งเป็นไวลด์ตลอดหมุนซ้ำ # ครั้ง"};
constexpr Texts ruleGrowsWide{"Three balls of wool: he grows over all three, for # respin.", "三个毛线球：他长满全部三列，并获得#次重转。",
                              "Ba cuộn len: anh phủ cả ba cột trong # lượt quay lại.", "Tiga gulungan wol: ia menutupi ketiganya selama # respin.",
                              "ไหมพรมสามก้อน: เขาโตเต็มทั้งสามวงล้อ หมุนซ้ำ # ครั้ง"};
constexpr Texts ruleLastGame{"Balls of wool bring respins in free games too. Those of the last one are only paid, not shown.",
                             "免费游戏中毛线球同样带来重转。最后一次免费游戏的重转只派彩，不展示。",
                             "Trong lượt miễn phí, cuộn len cũng cho quay lại. Của lượt cuối chỉ được trả thưởng, không chiếu lại.",
                             "Dalam game gratis wol juga memberi respin. Respin dari game terakhir hanya dibayar, tidak diputar.",
                             "ไหมพรมให้หมุนซ้ำในเกมฟรีด้วย ส่วนของเกมสุดท้ายจะจ่ายรางวัลโดยไม่แสดง"};

// The sky over the giant's cap, of felt with a seam around it.
void feltGround(cairo_t* c, Size size) {
    // The light spreads from this point, and the rays start from it too, so it lies high in the
    // picture, at 28 percent of the height.
    const Point heart{size.w / 2, size.h * .28};
    filled(around(heart, size.h * .8, {{0, 0xfff8d8}, {.34, 0x60c0f4}, {1, 0x2850b8}}))(c);
    painted(star(heart, 14, size.h * 1.6, 24), {0xffffff, .18})(c);
    fuzz({0, 0, size.w, size.h}, white)(c);
    Figure border(c, size);
    const double in = 7;
    // The first corner is repeated at the end to close the seam along the left side.
    seam(border, {{in, in, corner}, {size.w - in, in, corner}, {size.w - in, size.h - in, corner}, {in, size.h - in, corner}, {in, in, corner}}, 0xfff2d8, 8);
    border.canvas.put(c);
}

// Shows the giant finished up to a given share, from the bottom upwards. The complete picture is
// painted each time and clipped at the edge of the work, so the parts already knitted stay still
// from frame to frame. The yarn and the ball then go on top, outside the clip.
void knitted(cairo_t* c, const SlotLook& look, const Wanted& wanted, double share) {
    const auto [width, height] = wanted.size;
    const double edge = height * (1 - smooth(0, 1, share));
    clipped(plate(0, edge, width, height), [&](cairo_t* c) {
        feltGround(c, wanted.size);
        Figure giant(c, wanted.size);
        // The drawing is 440 units wide for the giant over several reels and 150 for the one over
        // a single reel. The view is centred on it: a picture 400 wide starts at 220 - 200 = 20
        // and ends at 420.
        const double made = width > 200 ? 440 : 150;
        giant.view({made / 2 - width / 2, -16}, width);  // the giant's cap ends below the sign above the reels
        (width > 200 ? ivrendalEmbracing : colossus)(giant, 0);
        giant.outline(0x241038, 1.6);
        giant.view();
        place(c, giant.canvas, 3);
        Figure sign(c, wanted.size);
        // The rim is drawn 4 wide and set in by 2, so its outer side meets the edge of the
        // picture. Being inside the clip, rim and nameplate appear along with the giant.
        sign.add(matter::cast(*look.metal), drawn(plate(2, 2, width - 4, height - 4, 4), white, 4));
        nameplate(sign, "WILD", wildGreen, *look.metal, {width / 2, height - 20});
        place(c, sign.canvas, 2);
    })(c);
    // The finished giant has no loose loops and no ball, so the last frame can stay on the reels
    // as it is.
    if (share >= 1) return;
    Figure work(c, wanted.size);
    Line loops;
    // The loops zigzag 4 above and 4 below the edge, and start and end beyond the sides so that no
    // loose end shows.
    for (double x = -6; x <= width + 6; x += 6) loops.push_back({x, edge + (loops.size() % 2 ? 4 : -4)});
    work.add(matter::knitted, wire(loops, 4.6), 0xff6ab8);
    // The ball swings between 20 and 80 percent of the width. Over twelve frames it mostly changes
    // sides from one to the next: share 1/12 puts it at about .21 of the width, share 2/12 at
    // about .76.
    const double ball = lerp(width * .2, width * .8, .5 + .5 * std::cos(share * 11 * pi));
    // With a radius of 22, the ball would leave the picture at the top if its middle rose above
    // 24.
    yarnBall(work, {ball, std::max(edge, 24.)}, 22, {0xff9ad8, 0xe8389c, 0x780c58}, share * 9);
    work.outline(0x30061c);
    place(c, work.canvas, 2);
}

// Ivrendal among the clouds, above the number of free games that he brings.
void freeIntro(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const SlotLook& look = game.look;
    look.scene(c, true);
    Figure giant(c, wanted.size);
    // A view 446 wide from -3 has its middle at 220, half of the wide giant's 440 units.
    giant.view({-3, -14}, 446);
    ivrendalEmbracing(giant, .12);
    giant.outline(0x241038, 1.4);
    giant.view();
    place(c, giant.canvas, 4);
    panel(c, {170, 372, 620, 150}, 40, look.panelHue(), look.rim(7), .95);
    const std::string words = std::to_string(game.spec.free.award) + "  " + in(words::freeGames, wanted.language);
    // The panel runs from 170 to 790, so 480 is its middle, and fitting the words to 560 leaves 30
    // free on either side.
    metalLabel(c, words, fitted(words, look.face.at(72, 2, wanted.language), 560), {480, 446}, {.line = look.base * .1, .lineWidth = 5, .edge = 4});
}

// A sign that shows how many balls of wool let the giant grow, and how many reels then become wild.
void growthSign(cairo_t* c, const SlotLook& look, const record::Growth& growth, std::string_view language, const Area& row) {
    // The words start 72 into the row. Three balls reach 11 + 42 + 10 = 63, so a fourth would run
    // into the words.
    const double y = row.middle().y, words = row.x + 72;
    Figure sign(c);
    for (int i = 0; i < growth.balls; i++) yarnBall(sign, {row.x + 11 + i * 21., y}, 10, {0xff9ad8, 0xe8389c, 0x780c58}, i);
    sign.outline(0x1a0c30, .8);
    place(c, sign.canvas, 1);
    // Both first and last belong to the range, so equal values mean one reel.
    const int reels = growth.last - growth.first + 1;
    const std::string text = "= " + in(reels > 1 ? wildReels : wildReel, language, reels);
    valueName(c, look, text, 19, {words + (row.w - 72) / 2, y}, row.w - 72);
}

void pictures(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    // This is both the number of frames in the clip and the divisor of the share. Frame 0 shows
    // 1/12, so knitting has already begun, and frame 11 gives exactly 1, the finished giant.
    constexpr int growing = 12;
    for (const record::Growth& growth : record::growths)
        gallery.addClip(growth.clip.prefix, growing, [&look](cairo_t* c, const Wanted& wanted) { knitted(c, look, wanted, (wanted.frame + 1.) / growing); });
    // This painter keeps its own copy of the game, while those that capture look refer to the
    // caller's object and need it to stay alive.
    gallery.add(record::freeIntro.key, [game](cairo_t* c, const Wanted& wanted) { freeIntro(c, game, wanted); });
    gallery.add(record::moreRespins.key, [&look](cairo_t* c, const Wanted& wanted) {
        // This board lies over the title. It stays clear of the board that names won lines, which is wider in languages
        // with longer words.
        const bool wideBoard = wanted.language == "vi" || wanted.language == "id";
        // Only the right side moves in, by 46. The label takes its middle and its greatest width
        // from the same value, so it stays centred on the narrower board.
        const double width = wanted.size.w - (wideBoard ? 46 : 0), height = wanted.size.h;
        panel(c, {3, 4, width - 6, height - 6}, 18, look.panelHue(), look.rim(2.4));
        const std::string words = in(moreFollow, wanted.language);
        metalLabel(c, words, fitted(words, look.face.at(26, 1, wanted.language), width - 34), {width / 2, height / 2 + 1}, {.line = look.base * .1,
            .lineWidth = 2, .edge = 1.6});
    });
    gallery.add("rule", [&look](cairo_t* c, const Wanted& wanted) {
        panel(c, {2, 2, wanted.size.w - 4, wanted.size.h - 6}, 18, look.panelHue(), look.rim(2.4), .92);
        // The exchange hands over the current y and moves it on by 25, so the rows start at 5 and
        // 30.
        for (double y = 5; const record::Growth& growth : record::growths)
            growthSign(c, look, growth, wanted.language, {12, std::exchange(y, y + 25), wanted.size.w - 24, 26});
    });
    addTotal(gallery, look, record::respinTotal, respins);
}

SlotFeatures describe() {
    // The wording ties the first rule to growths[0] and the second to growths[1], so reordering
    // the record would put the wrong numbers into them. The third text has no # and needs no
    // number.
    return {.rules = {{record::wool, ruleGrows, record::growths[0].respins}, {record::wool, ruleGrowsWide, record::growths[1].respins},
                      {record::wool, ruleLastGame}}, .pictures = pictures};
}

}  // namespace art::features::slot_ivrendal
