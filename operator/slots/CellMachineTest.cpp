/*
 * Checks that an award decided inside a spin reaches the reply unchanged. The machine under test
 * forces nine cells of one symbol after the usual stop, and fifty draws are turned into JSON. Each
 * visible cell must then agree with the award's pattern, and the cells must add up to nine.
 */
#include "operator/slots/CellMachine.h"

#include "operator/slots/wire.h"
#include "records/slots/cells.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
// A machine that shows nine cells of one symbol in every draw.
struct Always : CellMachine {
    using CellMachine::CellMachine;
    void stop(SlotSpin& spin, Random& random, Name wanted) const override {
        CellMachine::stop(spin, random, wanted);
        // Runs after the usual stop, so it replaces whatever window that has left.
        fill(spin, symbolOf("B"), 9, random);
        award(spin, symbolOf("B"));
    }
};

TEST(CellMachines, ShowTheSymbolsOfAnAward) {
    const slots::SlotSpec spec = copyWith(slots::cellSlot("slot_cells"), [](slots::SlotSpec& s) {
        s.symbols = {{"S1", "gate"}, {"W1", "flag"}, {"A", "horse"}, {"B", "bow"}, {"C", "fan"}, {"D", "drum"}};
    });
    const Always machine(spec);
    Random random(1);
    // The codes are expected in sorted order, not in the order of the record above.
    EXPECT_EQ(tableJson(machine, machine.atRest(random))["imagedata"], Json({"A", "B", "C", "D", "S1", "W1"}));
    for (int draws = 0; draws < 50; ++draws) {
        const Json game = drawJson(machine, machine.draw({9, 10}, random));
        int shown = 0;
        for (int column = 0; column < 5; ++column)
            for (int row = 0; row < 3; ++row) {
                const Json& code = game["reels"][std::to_string(column + 1)][row];
                EXPECT_EQ(game["bonusdata"]["slotpattern"][column][row], code == "B" ? 1 : 0);
                EXPECT_NE(code, "W1");
                shown += code == "B";
            }
        EXPECT_EQ(shown, 9);
        EXPECT_EQ(game["bonus"], "allsameaward");
    }
}
}  // namespace
}  // namespace standin
