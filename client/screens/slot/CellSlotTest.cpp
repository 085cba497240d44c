// Tests `CellSlot`, the base of all games in which each cell turns by itself. The game used here adds no features.
#include "client/screens/slot/CellSlot.h"

#include "client/global.h"
#include "client/testing/SlotForTest.h"

using slots::Role;

namespace {

// The slot keeps a reference to this record instead of a copy, so it has to outlive each screen
// that `makeScreen` builds.
const slots::TallySpec rule{};

std::unique_ptr<Screen> makeScreen(const slots::SlotSpec& spec) { return std::make_unique<CellSlot>(spec, rule); }

class CellSlotTest : public SlotForTest {
protected:
    CellSlotTest() { open(spec, makeScreen); }

    // The line stays in one row across all five columns, and the pattern has a one for each
    // winning column from the left: a length of 3 gives 1, 1, 1, 0, 0. A length above 5 would
    // write past the pattern.
    static Json line(int number, int row, int length, Money amount) {
        std::vector<int> pattern(5);
        std::fill_n(pattern.begin(), length, 1);
        return {{"paylinenumber", number},
                {"paylineposition", std::vector(5, row)},
                {"paylinepattern", pattern},
                {"paylineamt", amount},
                {"paylinesymbol", "A"}};
    }

    // The window is indexed by column and then by row, both from zero.
    static Window windowOf(const Json& spin) {
        Window window;
        for (const Json& column : spin["reels"]) window.push_back({column[0], column[1], column[2]});
        return window;
    }

    // The cast gives null for a child that isn't a reel, so such children don't count.
    int dimmed() const {
        return int(std::ranges::count_if(field().reels.children(), [](const auto& child) {
            const auto* reel = dynamic_cast<const Reel*>(child.get());
            return reel && reel->isDim();
        }));
    }

    inline static const slots::SlotSpec spec = copyWith(slots::cellSlot("slot_cells"), [](slots::SlotSpec& s) {
        s.symbols = {{"S1", "gate"}, {"W1", "flag"}, {"A", "horse"}, {"B", "bow"}, {"C", "fan"}, {"D", "drum"}};
        s.reel.at = {78, 170};
        s.reel.pitch = {163, 116};
        s.reel.cell = {150, 110};
        s.lines.box = "no#_";
        s.lines.boxSize = {40, 30};
        s.lines.boxX = {28, 892};
        s.bar.at = {120, 560};
        s.stopButton = {"stop", 180, 76};
        s.scene = {{Role::reels},
                   {Role::frames},
                   {Role::lines},
                   {Role::boxes},
                   {Role::betMinus, {"minus", 50, 76}},
                   {Role::bet, {"bet", 100, 76}},
                   {Role::betPlus, {"plus", 50, 76}},
                   {Role::win, {"win", 190, 76}},
                   {Role::automatic, {"auto", 140, 76}},
                   {Role::spin, {"spin", 180, 76}}};
    });
};

TEST_F(CellSlotTest, LandsEachCellAfterTheOneBefore) {
    const Json drawn = spin(0);
    std::vector<slots::Cell> rested;
    std::vector<double> at;
    Scope listening(stage.scope());
    // The listener stays connected during the second spin as well, so both vectors are checked
    // before that spin starts.
    field().reels.rests.connect(listening, [&](slots::Cell cell) {
        rested.push_back(cell);
        at.push_back(double(Ticker::current().now()) / ticksPerSecond);
    });
    play(draw(balance, drawn));
    // The fourteen gaps of 0.2 seconds between fifteen cells make up 2.8 of these seconds.
    EXPECT_NEAR(playToIdle(), 4.6, 0.1);
    ASSERT_EQ(rested.size(), 15u);
    EXPECT_TRUE(std::ranges::is_sorted(rested));
    for (std::size_t i = 1; i < at.size(); ++i) EXPECT_NEAR(at[i] - at[i - 1], 0.2, 0.03);
    EXPECT_EQ(field().reels.window(), windowOf(drawn));

    // A held cell keeps its symbol; STOP lands the others at once.
    const Json next = spin(40);
    Window expected = windowOf(next);
    // The held cell {2, 3} counts from one and the window from zero, hence [1][2]. Its symbol is
    // read before the next spin starts, while it still shows the old draw.
    expected[1][2] = field().reels.window()[1][2];
    field().reels.hold({2, 3});
    play(draw(balance, with(next, {{"totalwinpaylines", 0}, {"winamount", 0}})));
    // Half a second is too short for all cells to land by themselves, so a complete window after
    // the tap is due to STOP.
    stage.runFor(0.5);
    EXPECT_TRUE(tap(Role::spin));
    EXPECT_EQ(field().reels.window(), expected);
}

TEST_F(CellSlotTest, AddsUpTheLinesBeforeThePlayerGoesOn) {
    play(draw(balance, with(spin(0), {{"totalwinpaylines", 2},
                                      {"winamount", 70},
                                      {"paylinedata", {line(2, 1, 3, 20), line(1, 2, 5, 50)}}})));
    // The lines are added in the order sent: 20 with three cells framed, then 50 more with five.
    // Of fifteen cells this leaves 12 and then 10 dimmed. At the end both lines are framed
    // together, 3 + 5 = 8 cells in different rows, while the dimming stays as the second line left
    // it. Only then is the spin button live.
    const struct {
        Money sum;
        std::size_t framed;
        int dimmed;
        bool live;
    } moments[] = {{20, 3, 12, false}, {70, 5, 10, false}, {70, 8, 10, true}};
    // The win field leaves zero when the first line is added, and the moments are counted from
    // there.
    ASSERT_TRUE(until([&] { return bar->shownWin() != shownMoney(0); }, 10));
    for (const auto& moment : moments) {
        EXPECT_EQ(bar->shownWin(), shownMoney(moment.sum));
        EXPECT_EQ(field().frames.markedCells().size(), moment.framed);
        EXPECT_EQ(dimmed(), moment.dimmed);
        EXPECT_EQ(live(Role::spin), moment.live);
        stage.runFor(rule.line);
    }
    play(draw(balance, spin(0)));
    EXPECT_EQ(dimmed(), 0);
}

}  // namespace
