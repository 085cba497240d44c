/*
 * Describes what this game adds to the usual ones: two rules, and the pictures for picking on the
 * reels. Numbers in the rules are read from the game's record, so the texts cannot fall behind
 * when its values change.
 */
#include "records/slots/games/slot_abrentil.h"

#include "media/slots/ReelPick.h"
#include "media/slots/SlotFeatures.h"

#include <algorithm>

namespace art::features::slot_abrentil {

constexpr Texts picks{"When free games are won, touch each submarine in sight: it adds up to # more.",
                      "赢得免费游戏时，点击画面中的每艘潜艇，每艘最多再加#次。",
                      "Khi thắng lượt miễn phí, hãy chạm từng tàu ngầm: mỗi chiếc thêm tối đa # lượt.",
                      "Saat game gratis dimenangkan, sentuh tiap kapal selam: masing-masing menambah hingga # game.",
                      "เมื่อได้เกมฟรี แตะเรือดำน้ำทุกลำ แต่ละลำเพิ่มได้สูงสุด # เกม"};
constexpr Texts plunder{"Free games may end with plunder of up to # times the bet.", "免费游戏结束时可能获得最高#倍总投注的战利品。",
                        "Lượt miễn phí có thể kết thúc với chiến lợi phẩm tới # lần tiền cược.",
                        "Game gratis bisa berakhir dengan jarahan hingga # kali taruhan.",
                        "เกมฟรีอาจจบด้วยสมบัติสูงสุด # เท่าของเงินเดิมพัน"};

SlotFeatures describe() {
    // The largest value takes the place of # in the text: with values of 2, 5 and 3 it would
    // promise up to 5 more. Both lists must hold at least one value, since the maximum of an empty
    // range is undefined.
    return {.rules = {{slots::wild, picks, std::ranges::max(slots::abrentil::reelPick.values)},
                      {slots::scatter, plunder, std::ranges::max(slots::abrentil::plunder)}},
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addReelPick(gallery, game.look, slots::abrentil::reelPick);
            }};
}

}  // namespace art::features::slot_abrentil
