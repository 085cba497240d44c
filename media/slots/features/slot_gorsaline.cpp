/*
 * Joins the bonus rules that rulesOf builds from the game's record with one more rule, about free
 * games, then registers the stage and logo pictures.
 */
#include "records/slots/games/slot_gorsaline.h"

#include "media/slots/Logo.h"
#include "media/slots/RevealStage.h"

namespace art::features::slot_gorsaline {

constexpr Texts pick{"OPEN # GARAGES", "打开#间车库", "MỞ # GA-RA", "BUKA # GARASI", "เปิดโรงรถ # แห่ง"};
constexpr Texts ruleAgain{"The bonus can be won in free games too; its money isn't multiplied.", "免费游戏中也可触发奖励游戏，其奖金不计倍数。",
                          "Vòng thưởng cũng có thể đến trong lượt miễn phí; tiền của nó không được nhân.",
                          "Bonus juga bisa didapat dalam game gratis; uangnya tidak dikalikan.", "โบนัสเกิดในเกมฟรีได้ด้วย โดยเงินโบนัสไม่ถูกคูณ"};

SlotFeatures describe() {
    std::vector<SlotRule> rules = rulesOf(slots::gorsaline::bonusGame, slots::scatter);
    rules.push_back({slots::scatter, ruleAgain});
    return {.rules = rules, .pictures = [](Gallery& gallery, const SlotGame& game) {
                addRevealStage(gallery, game, slots::gorsaline::bonusGame, {pick});
                // The painter holds a reference into the SlotGame, so that object must stay alive
                // for as long as the picture can be drawn. The logo fills whatever size is asked
                // for.
                gallery.add("slot_gorsaline_logo", [&look = game.look](cairo_t* c, const Wanted& wanted) {
                    logo(c, look, look.title, {0, 0, wanted.size.w, wanted.size.h});
                });
            }};
}

}  // namespace art::features::slot_gorsaline
