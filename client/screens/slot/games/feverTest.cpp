// Awards for one symbol, and the spins in which it stays.
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/AllSame.h"
#include "client/widget/slot/TotalWin.h"

namespace {

class Fever : public SlotForTest {
protected:
    // `rows` has a sign for each cell: the award's symbol where it isn't a dot.
    static Json reelsOf(const std::vector<std::string>& rows) {
        Json reels;
        for (std::size_t column = 0; column < 5; ++column)
            for (const std::string& row : rows)
                reels[std::to_string(column + 1)].push_back(row[column] == '.' ? column % 2 ? "G" : "H" : "D");
        return reels;
    }

    static Json award(Money amount, const std::vector<std::vector<std::string>>& windows) {
        Json results = Json::array(), pattern;
        for (std::size_t i = 1; i < windows.size(); ++i) results.push_back({{"reels", reelsOf(windows[i])}});
        for (std::size_t column = 0; column < 5; ++column)
            for (const std::string& row : windows[0]) pattern[column].push_back(row[column] == '.' ? 0 : 1);
        return {{"reels", reelsOf(windows[0])},
                {"bonus", "allsameaward"},
                {"bonusamt", amount},
                {"bonusdata", {{"bonussymbol", "D"}, {"slotpattern", pattern}, {"results", results}}}};
    }

    std::size_t marked() { return firstIn<AllSame>(*screen)->children().size(); }
};

TEST_F(Fever, MarksItsSymbolWhereverItComesAndPaysInTheEnd) {
    const std::vector<std::string> first{"DD...", "DDD..", "DD..."}, more{"DD..D", "DDD..", "DD..."},
        all{"DDDDD", "DDDDD", "DDDDD"};
    const struct {
        const char* name;
        std::vector<std::vector<std::string>> windows;
        std::size_t marks;
    } cases[] = {
        {"no spin follows", {first}, 7}, {"one more cell", {first, more}, 8}, {"all of them", {first, all, all}, 15}};
    for (const char* game : {"slot_brennark"})
        for (const auto& c : cases) {
            SCOPED_TRACE(std::string(game) + ": " + c.name);
            open(game);
            const Money bet = 90, won = 200, after = balance - bet;
            play(draw(after + won + 1'500, with(spin(won), award(1'500, c.windows))));
            ASSERT_TRUE(until([&] { return header->getCredit() == after + won; }, 60));  // the line first
            EXPECT_EQ(marked(), 7);
            ASSERT_TRUE(until([&] { return firstIn<TotalWin>(*screen); }, 120));
            EXPECT_EQ(marked(), c.marks);
            EXPECT_FALSE(live(slots::Role::spin));
            secondsToIdle();
            EXPECT_EQ(header->getCredit(), after + won + 1'500);
            play(draw(after, spin(0)));
            EXPECT_EQ(marked(), 0);
        }
}

// An award that can't be shown is refused as a whole; the balance is the server's.
TEST_F(Fever, RefusesAnAwardForAnUnknownSymbol) {
    open("slot_brennark");
    Json drawn = with(spin(0), award(500, {{"DD...", "DDD..", "DD..."}}));
    drawn["bonusdata"]["bonussymbol"] = "Z";
    play(draw(balance + 500, drawn));
    EXPECT_EQ(secondsToIdle(), 0);
    EXPECT_EQ(header->getCredit(), balance + 500);
    confirm();
}

}  // namespace
