// Tests at every betting table when the buttons of its bar look as if they could be pressed.
#include "tour/tables/AtTable.h"

namespace {

using enum tables::ButtonAct;

struct AtAnyTable : AtTable, testing::WithParamInterface<const tables::TableSpec*> {
    AtAnyTable() : AtTable(GetParam()->id) {}

    // `alive` may name buttons that this table's bar lacks.
    void expect(const char* when, Money staked, std::set<tables::ButtonAct> alive) {
        // Compares both the live buttons and the total of the stakes. The unknown buttons are
        // dropped first, since aliveButtons() can't report what the bar lacks.
        SCOPED_TRACE(when);
        std::erase_if(alive, [this](tables::ButtonAct act) { return !player.bar().button(act); });
        EXPECT_EQ(player.aliveButtons(), alive);
        EXPECT_EQ(player.bar().totalField().text(), world.written(staked));
    }
};

// Goes through one round in order; each step relies on the chips left by the step before.
TEST_P(AtAnyTable, OnlyButtonsWithSomethingToDoLookAlive) {
    expect("on the first visit", 0, {automatic, next});
    player.place(anyArea);
    expect("a chip", 500, {automatic, clear, doubled, commit});
    player.press(clear);
    expect("CLEAR", 0, {automatic, next});
    player.place(anyArea);
    player.draw();
    expect("the bets are sent", 500, {});
    // At a shared table bets stay open after CONFIRM. A second chip makes 1,000, and CLEAR takes
    // back just that one, which leaves the confirmed 500.
    if (player.spec.clock) {
        player.place(anyArea);
        expect("a chip more", 1'000, {clear, doubled, commit});
        player.press(clear);
        expect("CLEAR keeps what is confirmed", 500, {});
        world.runUntil([this] { return !player.betting(); }, 30);
        expect("no more bets", 500, {});
    }
    player.awaitBets(play.meanwhile);
    expect("the next round", 0, {automatic, next, rebet});
    // Without REBET there is nothing more to look at.
    if (!player.bar().button(rebet)) return;
    player.press(rebet);
    expect("REBET", 500, {clear, rebet, doubled, commit});
}

// Takes in the shared tables too, which is why the test has to handle a clock.
INSTANTIATE_TEST_SUITE_P(Tables, AtAnyTable, testing::ValuesIn(tables::all()),
                         [](const auto& table) { return std::string(table.param->id); });

}  // namespace
