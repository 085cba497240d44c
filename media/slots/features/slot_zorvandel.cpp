/*
 * Describes one slot game: its rules about the tool boxes and the pictures of its bonus and its
 * total. pictures() enters the painters under the keys of the game's record; board() serves both
 * the prizes in bets and the two blinking prompts, while total() paints the frame of the total
 * win. describe() fills the numbers in the rules from the same record that the bonus uses, so
 * texts and prizes agree.
 */
#include "records/slots/games/slot_zorvandel.h"

#include "media/paint/Text.h"
#include "media/parts/Bulbs.h"
#include "media/parts/Buttons.h"
#include "media/parts/Scenery.h"
#include "media/slots/FreeBar.h"
#include "media/slots/RevealStage.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"
#include "media/slots/words.h"

namespace art::features::slot_zorvandel {

constexpr Texts choose{"PICK A BOX", "选择工具箱", "CHỌN MỘT HỘP", "PILIH KOTAK", "เลือกกล่อง"};
constexpr Texts ruleFlags{"Three scatters let you open a tool box with up to # free games, in free games too.",
                          "三个分散图案可打开一个工具箱，最多赢得#次免费游戏（免费游戏中亦可）。",
                          "Ba Scatter cho bạn mở một hộp dụng cụ có tới # lượt miễn phí, kể cả trong lượt miễn phí.",
                          "Tiga Scatter membuka kotak perkakas berisi hingga # game gratis, juga dalam game gratis.",
                          "สแคตเตอร์สามตัวให้เปิดกล่องเครื่องมือ รับเกมฟรีสูงสุด # ครั้ง รวมถึงในเกมฟรี"};
constexpr Texts ruleSecond{"Sometimes a second box pays up to # times the whole bet.", "有时可再开一箱，最多赢得总投注的#倍。",
                           "Đôi khi hộp thứ hai trả tới # lần tổng cược.", "Kadang kotak kedua membayar hingga # kali total taruhan.",
                           "บางครั้งกล่องที่สองจ่ายสูงสุด # เท่าของเดิมพันรวม"};

// Two lines on a racer's board: large, and small beneath.
void board(cairo_t* c, const SlotLook& look, const Hue& hue, const std::string& large, const Texts& small, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    // The panel leaves 4 free at the top and 8 at the bottom. Body and edge are darkened so the
    // label stands out.
    panel(c, {4, 4, width - 8, height - 12}, 20, {hue.light, hue.body * .75, hue.deep * .8}, look.rim(3.6));
    // fitted() starts from a little over half the board's height and is given the width less 26,
    // so that a long number stays within the rim.
    metalLabel(c, large, fitted(large, {typeface::figures, height * .52}, width - 26), {width / 2, height * .37},
               {.line = hue.deep * .4, .lineWidth = 3, .edge = 3});
    valueName(c, look, in(small, wanted.language), height * .17, {width / 2, height * .73}, width - 26);
}

// The winner's cup stands on the board.
void total(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    constexpr double above = 150, zoom = 1.56;
    const Point middle{wanted.size.w / 2, 88};
    glowSpot(c, middle, 210, {0xffd060, .8});
    placed([](cairo_t* c) { drawnSymbol(c, art::slot_zorvandel::goldenCupAlone).put(c); },
           {middle.x - symbolWidth * zoom / 2, -4}, zoom)(c);
    // The board starts 150 down and is 150 shorter, which leaves room for the cup above it. The
    // cup is painted first, so the board covers whatever of it reaches below that line.
    placed([&](cairo_t* c) {
        titledBoard(c, game.look, in(words::totalWin, wanted.language), {.size = {wanted.size.w, wanted.size.h - above}, .language = wanted.language});
    }, {0, above})(c);
    const ::Area& sum = game.spec.total.total.at;
    // Moves in by 10 at the sides and by 2 above and below. The record's place counts from the
    // whole picture's corner, so the field is painted outside the shifted board.
    const Area field{sum.x + 10, sum.y + 2, sum.width - 20, sum.height - 4};
    goldenField(c, game.look, field);
    Figure lamps(c, wanted.size);  // lamps as at a finish by night
    // The lamps run 12 outside the field and are painted after it.
    bulbString(lamps, edgeOf(field.grown(12)), 26, 5, {0xffd850, 0xff5038, 0xffffff});
    place(c, lamps.canvas, 2);
}

void pictures(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    gallery.add(game.spec.total.frame.key, [game](cairo_t* c, const Wanted& wanted) { total(c, game, wanted); });
    const slots::RevealSpec& stage = slots::zorvandel::bonusGame;
    addRevealStage(gallery, game, stage, {});
    // The result is used without a test, so bonusGame must have a prize of the kind winsBets.
    const slots::PrizeKind& bets = *stage.kindOf(slots::zorvandel::winsBets);
    for (const int value : bets.values)
        gallery.add(numbered(bets.picture.key, value), [&look, value](cairo_t* c, const Wanted& wanted) {
            board(c, look, hue::amber, numbered("x#", value), words::totalBet, wanted);
        });
    gallery.addClip(slots::zorvandel::prompt.prefix, 2, [&look](cairo_t* c, const Wanted& wanted) {
        // The two pictures differ in colour alone, so the prompt blinks between green and blue and
        // nothing moves.
        board(c, look, wanted.frame == 0 ? hue::green : hue::blue, "?", choose, wanted);
    });
    addWordedButton(gallery, look, game.spec.total.button.key, words::collect, act::collect, game.spec.total.button.ending);
}

SlotFeatures describe() {
    // The text says "up to #", so the largest number in the list is needed. The record must have
    // this kind with at least one value.
    const int games = std::ranges::max(slots::zorvandel::bonusGame.kindOf(slots::winsGames)->values);
    // The first rank fills the # of the second rule, which also says "up to", so betsByRank has to
    // begin with its highest value.
    return {.rules = {{slots::scatter, ruleFlags, games}, {slots::scatter, ruleSecond, slots::zorvandel::betsByRank[0]}}, .pictures = pictures};
}

}  // namespace art::features::slot_zorvandel
