/*
 * Describes the special rules and pictures of this game: a multiplier of its own, respins with a
 * wild middle reel, and a clip for one of its symbols. The rules take their numbers from the
 * game's record, and the pictures are left to shared helpers.
 */
#include "records/slots/games/slot_balvessor.h"

#include "media/slots/WildReels.h"
#include "media/slots/words.h"

namespace art::features::slot_balvessor {

constexpr Texts ruleRespins{
    "Two scatters and a wild on one of the first four reels win # respins, in which the middle reel is wild.",
    "两个分散图案加前四列任意一个百搭，赢得#次重转，其间中间一列全为百搭。",
    "Hai Scatter cùng một Wild ở bốn cột đầu thưởng # lượt quay lại, khi đó cả cột giữa là Wild.",
    "Dua Scatter dan satu Wild di empat gulungan pertama memberi # putaran ulang dengan gulungan tengah penuh Wild.",
    "สแคตเตอร์สองตัวกับไวลด์หนึ่งตัวในสี่วงล้อแรก ได้หมุนซ้ำ # ครั้ง โดยวงล้อกลางเป็นไวลด์ทั้งแถว"};
constexpr Texts ruleSameType{"Games that are won again are of the same kind.", "再次赢得的游戏与当前种类相同。", "Các lượt thắng thêm vẫn cùng loại.",
                             "Game yang didapat lagi tetap sejenis.", "เกมที่ได้เพิ่มจะเป็นแบบเดียวกัน"};

SlotFeatures describe() {
    // The rule names the highest multiplier, so that list must not be empty. The last rule has no
    // # in its text and therefore comes without a number.
    return {.rules = {{"A", words::ruleOwnMultiplier, std::ranges::max(slots::balvessor::multipliers)},
                      {slots::wild, ruleRespins, slots::balvessor::respins},
                      {slots::wild, ruleSameType}},
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addWildReels(gallery, game.look, slots::balvessor::respinWilds);
                // The clip is made from the game's own art for A and belongs to the last entry of
                // lordWins, which needs at least one.
                addCellClip(gallery, slots::balvessor::lordWins.back(), game.artOf({"A", {}}), 6);
            }};
}

}  // namespace art::features::slot_balvessor
