/*
 * Wins free games by scatters and pays a mystery symbol in them. `addFeatures` decides on the free
 * games during each spin, but the symbol's wins are added in `finish`, when all free games have
 * been played and can be gone through in order.
 */
#include "operator/slots/MysteryMachine.h"

#include "records/slots/MysterySpec.h"
#include "records/slots/payTable.h"

#include <algorithm>

namespace standin {
namespace {
constexpr int expansionLine = -1;

int mysteryCopies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    // One scatter per strip, but two on the third.
    return code == spec.scatterCode ? 1 + (place.column == 2) : usualCopies(spec, code, place) + 1;
}
}  // namespace

MysteryMachine::MysteryMachine(const slots::SlotSpec& spec) : SlotMachine(spec, mysteryCopies) {}

void MysteryMachine::addFeatures(SlotSpin& spin, const SlotBet& bet, Random&, Name) const {
    if (count(spin, spec.scatterCode) < 3) return;
    add(spin, scatterWin(spin, spec.scatterCode), slots::mysteryPrize * bet.total());
    spin.freeGames = spec.free.award;
    spin.bonus = 1;
}

Name MysteryMachine::drawMystery(SlotSpin& spin, Random& random) const {
    std::vector<Name> codes = slots::plainSymbols(spec);
    random.shuffle(codes);
    const int place = random.below(static_cast<int>(codes.size()));
    // The reply gets the whole shuffled list and the position of the chosen symbol in it.
    spin.own["bonusdata"] = {{"bonus_reelset", codes}, {"bonus_position", place}, {"bonus_symbol", codes[place]}};
    return codes[place];
}

void MysteryMachine::finish(SlotDraw& draw, const SlotBet& bet, Random& random) const {
    if (draw.free.empty()) return;
    Name symbol = drawMystery(draw.paid, random);
    for (SlotSpin& spin : draw.free) {
        SlotWin win = scatterWin(spin, symbol);
        win.line = expansionLine;
        // Counts columns, not cells, and they needn't be adjacent.
        if (const int times = slots::pays(spec, symbol, static_cast<int>(std::ranges::count(win.won, 1))); times > 0) {
            add(spin, win, times * bet.total());
            draw.paid.event = "mystery";
        }
        // Drawn after this game is paid, so the new symbol counts from the next game on.
        if (spin.freeGames > 0) symbol = drawMystery(spin, random);
    }
}
}  // namespace standin
