/*
 * Supplies the rules and the animated pictures for an egg pick, for wilds that eat other symbols,
 * and for plates with the number of free games won. The description's callback walks the clip
 * tables of the game's record and registers one painter per clip. Each painter turns the frame
 * number into a phase and places the symbol art or plate by it. The phase formulas differ on
 * purpose between clips that loop and clips that play to an end.
 */
#include "records/slots/games/slot_lamberosk.h"

#include "media/parts/Motion.h"
#include "media/slots/ReelPick.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/games/slot_lamberosk/Symbols.h"
#include "media/slots/words.h"

namespace art::features::slot_lamberosk {

namespace valley = art::slot_lamberosk;

// The # is replaced by the number given beside the text in the rule list, here `picks`. The five
// languages keep one order: English, Chinese, Vietnamese, Indonesian, Thai.
constexpr Texts ruleEggs{"Three eggs start free games: pick # of them. Each holds 2, 5 or 10 games, and they can be won again.",
                         "三枚恐龙蛋触发免费游戏：选择其中#枚，每枚含2、5或10次，并可再次触发。",
                         "Ba quả trứng mở lượt miễn phí: hãy chọn # quả. Mỗi quả chứa 2, 5 hoặc 10 lượt, và có thể thắng lại.",
                         "Tiga telur memulai game gratis: pilih # butir. Masing-masing berisi 2, 5, atau 10 game, dan bisa didapat lagi.",
                         "ไข่สามฟองเริ่มเกมฟรี เลือก # ฟอง แต่ละฟองมี 2, 5 หรือ 10 เกม และรับซ้ำได้"};
constexpr Texts ruleHunt{"In free games a wild on the middle reel eats all other dinosaurs, and their cells turn wild.",
                         "免费游戏中，中间一列的百搭会吃掉其他所有恐龙，使其变为百搭。",
                         "Trong lượt miễn phí, Wild ở cột giữa ăn mọi khủng long khác và các ô đó thành Wild.",
                         "Dalam game gratis, Wild di gulungan tengah memakan semua dinosaurus lain, dan tempatnya menjadi Wild.",
                         "ในเกมฟรี ไวลด์ที่วงล้อกลางจะกินไดโนเสาร์ตัวอื่นทั้งหมด และช่องเหล่านั้นจะกลายเป็นไวลด์"};

constexpr int mealFrames = 10, hatchFrames = 7;

// The open jaws come down on the prey, which fills the cell at the picture's foot.
static void meal(cairo_t* c, const SymbolArt& prey, Size size, double t) {
    // The prey keeps its full size until t = .45 and is gone at .7, while the jaws are closing. At
    // zero it is not drawn, because cairo cannot work with a scale of zero. The offset shrinks it
    // about the centre of its cell: at .5 it is 60 wide and starts 30 left of the centre.
    const double remaining = 1 - smooth(.45, .7, t), cell = 120;
    if (remaining > 0)
        placed([&](cairo_t* c) { symbolAt(c, prey, t, {cell, cell}); }, Point{size.w / 2, size.h - cell / 2} - Point{cell, cell} * (remaining / 2), remaining)(c);
    Figure hunter(c, size);
    // The head arrives at t = .6. The opening factor starts its ramp at -.3, so the jaws are
    // already partly open in the first picture; they stay wide from .3 to .6 and are shut at .8.
    valley::thunderjawHead(hunter, {size.w / 2, lerp(48, size.h - 70, smooth(0, .6, t))}, lerp(.7, 1.05, smooth(0, .5, t)),
                           .8 * smooth(-.3, .3, t) * smooth(.8, .6, t));
    hunter.outline({0x280604, .95});
    hunter.canvas.put(c);
}

// The plate with the free games that were won: it stands before the hatchling, no higher than its breast.
static void hatchedGames(cairo_t* c, const SlotLook& look, int games, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    panel(c, {9, height - 65, width - 18, 55}, 12, hue::green, look.rim(2.6));  // within the frame of the won cell
    metalLabel(c, std::to_string(games), {typeface::figures, 33}, {width / 2, height - 46}, {.line = 0x04240c, .lineWidth = 2.6, .edge = 2});
    valueName(c, look, in(words::freeGames, wanted.language), 18, {width / 2, height - 22}, width - 34);
}

static void addNumber(Gallery& gallery, const SlotLook& look, const slots::CellClip& clip, int games) {
    const bool loops = clip.end == slots::CellClip::loops;
    // The look is held by reference, so the game must outlive the gallery's drawings.
    gallery.addClip(clip.clip, 6, [&look, games, loops](cairo_t* c, const Wanted& wanted) {
        // A loop swells from .95 over six equal steps and joins its own start. A clip that plays
        // once grows to .95 at frame 5, its last, which is the size the loop builds on.
        const double zoom = loops ? .95 + .05 * pulse(wanted.frame / 6.) : lerp(.6, .95, smooth(-1, 5, wanted.frame));
        const Point foot{wanted.size.w / 2, wanted.size.h};
        // This offset keeps the middle of the lower edge in place while the plate is scaled: for a
        // foot at (75, 150) and zoom .6 it is (30, 60), and 45 + 30 = 75, 90 + 60 = 150.
        placed([&](cairo_t* c) { hatchedGames(c, look, games, wanted); }, foot - foot * zoom, zoom)(c);
    });
}

SlotFeatures describe() {
    using namespace slots::lamberosk;
    return {.rules = {{slots::scatter, ruleEggs, picks}, {slots::scatter, words::ruleOneMultiplier, std::ranges::max(multipliers)}, {slots::wild, ruleHunt}},
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addReelPick(gallery, game.look, eggPick);
                gallery.addClip(wildWins.front().clip, winFrames, [art = game.artOf({slots::wild, {}})](cairo_t* c, const Wanted& wanted) {
                    // The phase stops one step short of 1, so the last picture leads back to the
                    // first. The height follows the width to keep the symbol's proportions.
                    const double phase = double(wanted.frame) / winFrames, wide = wanted.size.w * (.86 + .14 * pulse(phase)),
                        high = wide * symbolHeight / symbolWidth;
                    placed([&](cairo_t* c) { symbolAt(c, art, phase, {wide, high}); },
                           {(wanted.size.w - wide) / 2, wanted.size.h - high - 14 * pulse(phase)})(c);
                });
                gallery.addClip(eggBreaks.front().clip, hatchFrames, [](cairo_t* c, const Wanted& wanted) {
                    // Frame 0 is already one seventh hatched and the last frame reaches 1.
                    symbolAt(c, valley::hatching, (wanted.frame + 1.) / hatchFrames, wanted.size);
                });
                for (const auto& [games, clips] : hatched)
                    for (const slots::CellClip& clip : clips) addNumber(gallery, game.look, clip, games);
                // The code names the symbol that is eaten, so each clip carries the art of its own
                // prey.
                for (const auto& [code, clips] : eaten)
                    gallery.addClip(clips.front().clip, mealFrames, [prey = game.artOf({code, {}})](cairo_t* c, const Wanted& wanted) {
                        // Dividing by one less than the frame count makes the last picture land on
                        // t = 1, with the jaws shut and the prey gone.
                        meal(c, prey, wanted.size, double(wanted.frame) / (mealFrames - 1));
                    });
            }};
}

}  // namespace art::features::slot_lamberosk
