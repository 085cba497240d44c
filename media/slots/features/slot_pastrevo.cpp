/*
 * Turns the record's bonus game into rules and a reveal stage. rulesOf() makes the list of rules,
 * describe() rewords the first one, and the callback registers the stage under the title in pick.
 */
#include "records/slots/games/slot_pastrevo.h"

#include "media/slots/RevealStage.h"

namespace art::features::slot_pastrevo {

constexpr Texts pick{"UNLOAD # CAMELS", "卸下#头骆驼的货物", "DỠ HÀNG # CON LẠC ĐÀ", "BONGKAR # UNTA", "ขนของลงจากอูฐ # ตัว"};
constexpr Texts ruleDoors{"Three doors anywhere start the bonus, in free games too. There you pick # times.",
                          "任意位置三扇石门开启奖励游戏（免费游戏中亦可），可选择#次。",
                          "Ba cánh cửa ở bất kỳ đâu mở vòng thưởng, kể cả trong lượt miễn phí. Bạn được chọn # lần.",
                          "Tiga pintu di mana saja membuka bonus, juga dalam game gratis. Anda memilih # kali.",
                          "ประตูสามบานที่ใดก็ได้เริ่มโบนัส รวมถึงในเกมฟรี ให้คุณเลือก # ครั้ง"};

SlotFeatures describe() {
    std::vector<SlotRule> rules = rulesOf(slots::pastrevo::bonusGame, "B1");
    // Just the wording changes; the symbol and the number stay as rulesOf() set them. front()
    // needs the list to have at least one rule.
    rules.front().text = ruleDoors;
    return {.rules = rules,
            .pictures = [](Gallery& gallery, const SlotGame& game) { addRevealStage(gallery, game, slots::pastrevo::bonusGame, {pick}); }};
}

}  // namespace art::features::slot_pastrevo
