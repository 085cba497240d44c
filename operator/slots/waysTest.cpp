// Calomir pays ways instead of lines. This compares its wins with the rules in the game's guide.
#include "operator/slots/SlotMachine.h"
#include "records/slots/games/slot_calomir.h"
#include "records/slots/payTable.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
// Walks each of the 243 ways by itself, as the game's guide describes them.
Money paidByWalking(const slots::SlotSpec& spec, const SlotSpin& spin, const SlotBet& bet) {
    const auto at = [&](int column, int row) { return spec.symbols[spin.cells[column][row]].code; };
    const auto showsIn = [&](int column, Name code) {
        // The limit on the column ends a way after the fifth column, before `at` would read past
        // the window.
        return column < 5 && (at(column, 0) == code || at(column, 1) == code || at(column, 2) == code);
    };
    Money sum = 0;
    // Each matching cell starts a branch of its own, and each branch ends as one way. With 2, 1
    // and 1 matching cells in the first three columns and none in the fourth, the pay for three is
    // added twice. `seen` tells whether the symbol itself was on the way: wild, wild, ace counts
    // for the ace, but not for a king. Without it, the leading wilds would be paid again for other
    // symbols.
    const std::function<void(const slots::Symbol&, int, bool)> walk = [&](const slots::Symbol& symbol, int column,
                                                                          bool seen) {
        if (!showsIn(column, symbol.code) && !showsIn(column, slots::wild)) {
            // Columns count from 0, so the first column without a match is also the number of
            // columns that matched.
            if (seen)
                sum += slots::pays(spec, symbol.code, column) *
                       (slots::calomir::goldAt(bet.level, symbol.code) ? 3 : 1) * bet.stake;
            return;
        }
        for (int row = 0; row < 3; ++row)
            if (const Name code = at(column, row); code == symbol.code || code == slots::wild)
                walk(symbol, column + 1, seen || code == symbol.code);
    };
    int scatters = 0;
    // A column counts once, however many scatters it shows.
    for (int column = 0; column < 5; ++column) scatters += showsIn(column, slots::scatter);
    // The wild is walked too, so a way of wilds alone is looked up under the wild's own entry.
    for (const slots::Symbol& symbol : spec.symbols)
        if (symbol.code != slots::scatter) walk(symbol, 0, false);
    // Scatters pay on the total bet, whereas ways pay on the stake.
    return sum + slots::pays(spec, slots::scatter, scatters) * bet.total();
}

TEST(SlotWays, PayAsTheGuideSays) {
    const SlotMachine& machine = *machineOf("slot_calomir");
    Random random(1);
    for (int level = 0; const int stakes : machine.levelStakes()) {
        const SlotBet bet{stakes, 10, ++level};
        for (int draws = 0; draws < 2'000; ++draws) {
            const SlotDraw draw = machine.draw(bet, random);
            // Only the paid spin's amount is compared. For the free games, the test checks just
            // that they use the strips of the same level.
            ASSERT_EQ(draw.paid.amount, paidByWalking(machine.spec, draw.paid, bet));
            ASSERT_EQ(machine.spec.grid.sets[draw.paid.terms.set], numbered("normal#", level));
            for (const SlotSpin& free : draw.free)
                ASSERT_EQ(machine.spec.grid.sets[free.terms.set], numbered("freespin#", level));
        }
    }
}
}  // namespace
}  // namespace standin
