/*
 * Describes a slot with two ways to free games: three wilds, which lead to a pick among the reels,
 * and scatters, which have their own number of games and their own background. describe() lists
 * the rules in reading order and registers the pictures for the pick and the background in the
 * gallery.
 */
#include "records/slots/games/slot_dervanth.h"

#include "media/slots/ReelPick.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/games/slot_dervanth/Symbols.h"
#include "media/slots/words.h"

namespace art::features::slot_dervanth {

// The counts 15, 20 and 25 are written into all five languages instead of coming from the record
// through a `#`. A change to the prizes therefore needs an edit in each text.
constexpr Texts ruleWilds{
    "Three wilds anywhere win 15, 20 or 25 free games: touch one to learn how many. Their second and fourth reels are full of wilds.",
    "任意位置三个百搭图案赢得15、20或25次免费游戏：点击其一揭晓次数。其间第二和第四列布满百搭。",
    "Ba Wild ở bất kỳ đâu thưởng 15, 20 hoặc 25 lượt miễn phí: chạm vào một Wild để biết số lượt. Khi đó cột hai và bốn có rất nhiều Wild.",
    "Tiga Wild di mana saja memberi 15, 20, atau 25 game gratis: sentuh salah satunya untuk melihat jumlahnya. Gulungan kedua dan keempatnya penuh Wild.",
    "ไวลด์สามตัวที่ใดก็ได้ รับเกมฟรี 15, 20 หรือ 25 ครั้ง แตะหนึ่งตัวเพื่อดูจำนวน วงล้อที่สองและสี่จะเต็มไปด้วยไวลด์"};
constexpr Texts ruleScatterReels{"From then on the reels have no 9 and no 10.", "此后转轴上不再出现9和10。",
                                 "Từ đó các cột không còn số 9 và 10.", "Sejak itu gulungan tidak memuat 9 dan 10.",
                                 "จากนั้นวงล้อจะไม่มีเลข 9 และ 10"};

constexpr Texts ruleScattersFirst{"They go before three wilds in the same spin.", "同时出现三个百搭时以分散图案为准。",
                                  "Scatter được ưu tiên hơn ba Wild trong cùng lượt.",
                                  "Scatter didahulukan dari tiga Wild pada putaran yang sama.", "สแคตเตอร์มาก่อนไวลด์สามตัวในรอบเดียวกัน"};

SlotFeatures describe() {
    // The scatter has three entries in a row, which read as one explanation. Of the four rules,
    // the second alone takes a number from the record.
    return {.rules = {{slots::wild, ruleWilds},
                      {slots::scatter, words::ruleFree, slots::dervanth::scatterGames},
                      {slots::scatter, ruleScatterReels},
                      {slots::scatter, ruleScattersFirst}},
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addReelPick(gallery, game.look, slots::dervanth::wildPick);
                // The closure copies `game` and so doesn't depend on the callback's argument
                // later. It ignores the wanted size, since cabinet() gets none.
                gallery.add(slots::dervanth::scatterBack.key,
                            [game](cairo_t* c, const Wanted&) { cabinet(c, game, art::slot_dervanth::joustingGroundByTorchlight); });
            }};
}

}  // namespace art::features::slot_dervanth
