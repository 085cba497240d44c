/*
 * Checks slot machines in two ways. Some tests play many draws and compare the measured return
 * with 94.5 percent, also for records that were altered and then given a new payback. The others
 * fix the middle row or take a single window, and compare the wins or the JSON with exact values.
 * Altered records are local copies, so those that `slots::find` points to stay as they are.
 */
#include "operator/slots/SlotMachine.h"

#include "operator/slots/payback.h"
#include "operator/slots/wire.h"
#include "records/slots/payTable.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
using slots::SlotSpec;

// After so few draws, a return is accurate to about one point; the benchmark plays more.
constexpr int fewDraws = 200'000;

TEST(SlotMachines, ReturnTheSameShareInEveryGame) {
    // The tolerance lets returns from 90 to 99 pass, which leaves room for the chance error of so
    // few draws.
    for (const auto* spec : slots::all())
        EXPECT_NEAR(returnOf(*spec, fewDraws), 94.5, 4.5)
            << "./dev bench return " << spec->id << " prints the .payback that brings it there";
}

TEST(SlotMachines, CanBeBalancedInEveryShape) {
    const struct {
        const char* name;
        void (*change)(SlotSpec&);
    } cases[] = {
        {"free games worth three times as much", [](SlotSpec& spec) { spec.free.multiplier = 3; }},
        {"two wild reels in many free games",
         [](SlotSpec& spec) {
             // This replaces the whole copy of velmoriad that the loop made, so the case starts
             // from another record.
             spec = *slots::find("slot_quillomar");
             spec.free.award = 15;
         }},
        {"a wild reel that moves",
         [](SlotSpec& spec) {
             spec = *slots::find("slot_lissoma");
             spec.free.award = 15;
         }},
        {"seven symbols", [](SlotSpec& spec) { spec.symbols.resize(7); }},
        {"three by three without wild, scatter or free games",
         [](SlotSpec& spec) {
             spec.grid = {3, 3, slots::WindowFormat::codes, {"normal"}};
             // Six symbols stay, the third to the eighth. The braces build a new vector before the
             // assignment, so the range isn't overwritten while it is read.
             spec.symbols = {spec.symbols.begin() + 2, spec.symbols.begin() + 8};
             spec.lines = {.count = 3, .shapes = {{2, 2, 2}, {1, 1, 1}, {1, 2, 3}}};
             spec.free = {};
         }},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        SlotSpec spec = *slots::find("slot_velmoriad");
        c.change(spec);
        const auto payback = findPayback(spec, fewDraws / 10);
        // Without a payback, the next line would dereference an empty optional. A failure here
        // leaves the whole test, so later cases don't run either.
        ASSERT_TRUE(payback);
        spec.payback = *payback;
        EXPECT_NEAR(returnOf(spec, fewDraws / 10), 94.5, 1);
    }
}

// A machine whose middle row is always the same.
struct Fixed : SlotMachine {
    Fixed(const SlotSpec& spec, std::vector<Name> row) : SlotMachine(spec), row(std::move(row)) {}
    // Ignores the demanded outcome and doesn't set `top`. The J's above and below can't disturb a
    // test as long as it bets on one line, the one through the middle row.
    void stop(SlotSpin& spin, Random&, Name) const override {
        for (int column = 0; column < 5; ++column) {
            spin.landed[column].fill(symbolOf("J"));
            spin.landed[column][1] = symbolOf(row[column]);
        }
    }
    std::vector<Name> row;
};

TEST(SlotMachines, PayTheBestRowFromTheLeft) {
    const struct {
        const char* name;
        std::vector<Name> row;
        Name symbol;
        int length;
    } cases[] = {
        {"three from the left", {"B", "B", "B", "C", "B"}, "B", 3},
        {"a row that doesn't begin at the left", {"C", "B", "B", "B", "B"}, "", 0},
        {"wilds fill a row", {"W1", "C", "W1", "C", "A"}, "C", 4},
        {"three wilds beat the cheap row that they begin", {"W1", "W1", "W1", "K", "A"}, "W1", 3},
        {"a dear row beats its wilds", {"W1", "W1", "W1", "A", "A"}, "A", 5},
        {"no wild stands for a scatter", {"S1", "W1", "W1", "A", "B"}, "", 0},
    };
    const SlotSpec& spec = *slots::find("slot_velmoriad");
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Random random(1);
        const SlotSpin spin = Fixed(spec, c.row).draw({1, 20}, random).paid;
        EXPECT_EQ(spin.amount, 20 * slots::pays(spec, c.symbol, c.length));
        // A row pays either as its wilds or as the symbol that they stand for, not as both: W1 W1
        // W1 A A must give one win of five A's.
        ASSERT_EQ(spin.wins.size(), c.length > 0 ? 1u : 0u);
        for (const SlotWin& win : spin.wins) EXPECT_EQ(std::ranges::count(win.won, 1), c.length);
    }
}

TEST(SlotMachines, GiveUpAnImpossibleOutcome) {
    Random random(1);
    // No two neighbours in this row are equal, so no draw can win. `draw` must then return an
    // empty optional instead of trying for ever.
    EXPECT_FALSE(Fixed(*slots::find("slot_velmoriad"), {"A", "B", "C", "D", "E"}).draw({1, 1}, random, "win"));
}

TEST(SlotMachines, SendTheSameWindowInEveryFormat) {
    SlotSpec spec = *slots::find("slot_velmoriad");
    const SlotMachine machine(spec);
    Random random(1);
    const SlotSpin spin = machine.atRest(random);
    const Json table = tableJson(machine, spin), &strip = table["reels"]["normal"]["2"];
    const std::size_t top = table["reelsdisplay"]["2"][0];
    // Reads the strip as a ring. The size is added first because row -1 would otherwise go below
    // zero in unsigned arithmetic: with 30 symbols and `top` 0, row -1 is index 29.
    const auto at = [&](int row) { return strip[(top + strip.size() + row) % strip.size()]; };

    // The machine refers to `spec` instead of copying it, so this change reaches `tableJson`
    // without a new machine.
    spec.grid.window = slots::WindowFormat::codes;
    EXPECT_EQ(tableJson(machine, spin)["reels"]["2"], Json::array({at(0), at(1), at(2)}));
    spec.grid.window = slots::WindowFormat::paddedCodes;
    EXPECT_EQ(tableJson(machine, spin)["reels"]["2"], Json::array({at(-1), at(0), at(1), at(2), at(3)}));
}
}  // namespace
}  // namespace standin
