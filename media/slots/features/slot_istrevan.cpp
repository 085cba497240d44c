/*
 * Describes a bonus game whose rules and stage come from its record, and adds a frame for the
 * total win, in which two amounts with a plus between them stand apart from their total.
 */
#include "records/slots/games/slot_istrevan.h"

#include "media/slots/Celebration.h"
#include "media/slots/RevealStage.h"
#include "media/slots/words.h"

namespace art::features::slot_istrevan {

constexpr Texts pick{"OPEN # JARS", "打开#个陶罐", "MỞ # CHIẾC BÌNH", "BUKA # GUCI", "เปิดไห # ใบ"};

// The upper amounts of the total stand so close to the title that their names are written beneath them.
static void totalFrame(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const slots::TotalWinSpec& total = game.spec.total;
    titledBoard(c, game.look, in(words::totalWin, wanted.language), wanted);
    constexpr double width = 270;
    double between = 0;
    for (const auto& [name, at] : {std::pair{words::gameWin, total.game.at}, {words::featureWin, total.feature.at}}) {
        const double middle = at.x + at.width / 2;
        // Each box is 270 wide and centred on its amount's field, however wide that field is.
        valueBox(c, game.look, {middle - width / 2, at.y, width, at.height}, 0);
        valueName(c, game.look, in(name, wanted.language), 26, {middle, at.y + at.height + 24}, width);
        // Half of each middle is added, so the sum ends halfway between the two: middles at 300
        // and 660 give 150 + 330 = 480, where the plus goes.
        between += middle / 2;
    }
    metalLabel(c, "+", {typeface::heavy, 84}, {between, total.game.at.y + total.game.at.height / 2}, {.line = game.look.base * .1, .lineWidth = 4, .edge = 4});
    totalInLight(c, game.look, total.total.at);
}

SlotFeatures describe() {
    return {.rules = rulesOf(slots::istrevan::bonusGame, slots::wild),
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addRevealStage(gallery, game, slots::istrevan::bonusGame, {pick});
                gallery.add(game.spec.total.frame.key, [game](cairo_t* c, const Wanted& wanted) { totalFrame(c, game, wanted); });
            }};
}

}  // namespace art::features::slot_istrevan
