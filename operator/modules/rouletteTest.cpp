/*
 * Checks the roulettes against their own tables, once for each table with a wheel. The first test
 * bets on all areas, orders each number in turn, and works out from the replies which numbers an
 * area covers. It then compares those sets with the payouts, with known examples and with the
 * places of the areas on the table. The second test checks what is remembered between calls and
 * which bets are refused.
 */
#include "operator/testing/CallerForTest.h"
#include "records/tables/TableSpec.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

namespace standin {
namespace {
struct RouletteTest : testing::TestWithParam<const tables::TableSpec*> {
    Operator server{{.clock = Clock::Turned::byHand}};
    Caller caller{server};

    void SetUp() override { caller.logIn(); }

    Json enter() const {
        return caller.call("roulette", "initroulette",
                           {{"gameid", GetParam()->id}, {"tableid", 0}, {"ptype", "pointa"}, {"ptmultiplier", 1}});
    }
    // With an empty outcome nothing is ordered, and the number is left to chance. The refusals
    // below are tested this way.
    Json draw(const Json& bets, const std::string& outcome) {
        if (!outcome.empty()) server.follow({.action = "drawroulette", .outcome = outcome});
        return caller.call("roulette", "drawroulette", {{"gameid", GetParam()->id}, {"betstakes", bets}});
    }
};

// With a bet of 36 on every area, the sum that an area pays over all numbers must be the same for each area.
TEST_P(RouletteTest, PaysEveryAreaByTheNumbersThatItCovers) {
    const auto& pockets = std::get<tables::WheelSpec>(GetParam()->show).pockets;
    // The zero isn't counted. An area that covers k numbers returns 36 * numbers / k for each of
    // them, so k cancels out over the whole wheel. With 36 numbers, a corner returns 36 * 36 / 4 =
    // 324 four times, which is 1'296, and a single returns 1'296 once.
    const Money stake = 36, numbers = static_cast<Money>(pockets.size()) - 1;
    Json bets;
    for (const auto& id : areasOf(*GetParam())) bets[id] = stake;

    std::map<std::string, std::set<int>> covered;
    std::map<std::string, Money> paidOut;
    Money balance = enter().at("user").at("pointa");
    for (const int number : pockets) {
        const auto reply = draw(bets, std::to_string(number));
        const auto result = reply.at("game").at("result");
        EXPECT_EQ(result.at("winnumber"), number);
        Money won = 0;
        for (const std::string id : result.at("winlabel")) {
            // Each area has a stake here, so each winning area must have an entry, and at() throws
            // if one is absent. The entry leaves out the stake, which is why it is added below.
            const Money pays = result.at("winchipstake_display").at(id);
            covered[id].insert(number);
            paidOut[id] += pays + stake;
            won += pays + stake;
        }
        EXPECT_EQ(result.at("winamt"), won);
        // Some wheels give back half of an even-money stake on zero, here 18 of 36. This is kept
        // out of `paidOut`, because it isn't a win of the area.
        const Money back = result.at("refunds").empty() ? 0 : result.at("refunds").at("total").get<Money>();
        balance += won + back - stake * static_cast<Money>(bets.size());
        EXPECT_EQ(reply.at("user").at("pointa"), balance);
    }
    for (const auto& [id, amount] : bets.items()) EXPECT_EQ(paidOut[id], stake * numbers) << id;
    EXPECT_EQ(sumOf(server.ledger()), 0);

    const std::map<std::string, std::set<int>> known = {
        {"single_0", {0}},          {"split_h_03", {0, 3}},
        {"split_h_3", {3, 6}},      {"split_v_4", {4, 5}},
        {"corner_5", {5, 6, 8, 9}}, {"basket_2", {0, 2, 3}},
        {"basket_1", {0, 1, 2}},    {"street_4", {10, 11, 12}},
        {"line_0", {0, 1, 2, 3}},   {"line_11", {31, 32, 33, 34, 35, 36}}};
    // Not every table has all of these areas, and those it lacks are skipped. contains() is asked
    // first because covered[id] would add an empty set.
    for (const auto& [id, expected] : known) { EXPECT_TRUE(!covered.contains(id) || covered[id] == expected) << id; }
    // Together the two areas of a pair must cover all numbers except the zero, for example 18 + 18
    // = 36. If both left out a number, the set would be too small.
    for (const auto& [one, other] : {std::pair{"red", "black"}, {"odd", "even"}, {"low", "high"}}) {
        std::set<int> both = covered[one];
        both.merge(covered[other]);
        EXPECT_TRUE(covered[one].empty() || both.size() == static_cast<std::size_t>(numbers)) << one;
    }

    // A chip on a border or a corner bets on the numbers that meet there.
    std::map<std::string, Area> places;
    for (const auto& row : GetParam()->areas)
        for (std::size_t i = 0; i < row.ids.size(); ++i) places[row.ids[i]] = boxOf(row, i);
    // Two boxes meet if they overlap or lie at most 2 apart in both directions. A box from x = 0
    // to 10 reaches one that starts at 12, but not one that starts at 13.
    const auto meet = [](const Area& one, const Area& other) {
        constexpr double apart = 2;
        return one.x <= other.x + other.width + apart && other.x <= one.x + one.width + apart &&
               one.y <= other.y + other.height + apart && other.y <= one.y + one.height + apart;
    };
    // This holds in one direction only: a touched number must be covered, but an area such as a
    // column may cover numbers that it doesn't touch.
    for (const auto& [id, at] : places)
        for (const int number : pockets)
            EXPECT_TRUE(covered[id].contains(number) || !meet(at, places.at("single_" + std::to_string(number))))
                << id << " touches " << number;
}

TEST_P(RouletteTest, RemembersBetsAndResultsAndRefusesInvalidBets) {
    EXPECT_FALSE(enter().at("game").contains("rebet"));
    const auto drawn = draw({{"single_7", 100}}, "lose");
    EXPECT_EQ(drawn.at("game").at("result").at("winamt"), 0);
    EXPECT_TRUE(drawn.at("game").at("result").at("winchipstake_display").is_array()) << "an empty map is a list";

    const auto again = enter().at("game");
    EXPECT_EQ(again.at("rebet"), (Json{{"single_7", 100}}));
    EXPECT_EQ(again.at("lastresult"), drawn.at("game").at("lastresult"));
    EXPECT_EQ(again.at("lastresult").at(0), drawn.at("game").at("result").at("winnumber"));

    // An unknown area, a negative stake, a stake that is text, and one more than the limit. The
    // limit is read from the reply, so the case follows the table. A draw without bets is
    // accepted, which the empty error stands for.
    const struct {
        Json bets;
        const char* error;
    } cases[] = {{{{"single_99", 100}}, "invalid_betstake"},
                 {{{"single_7", -1}}, "invalid_betstake"},
                 {{{"single_7", "100"}}, "invalid_betstake"},
                 {{{"single_7", again.at("maxbet_list").at("single_7").get<Money>() + 1}}, "maxbet_exceeded"},
                 {Json::object(), ""}};
    for (const auto& c : cases) EXPECT_EQ(draw(c.bets, "").value("error", ""), c.error) << c.bets;

    server.transact("mira", {"withdrawal", startMoney});
    EXPECT_EQ(draw({{"single_7", 100}}, "").at("error"), "insufficient_fund");
}

// The table's id becomes part of the test's name, so it may contain only letters, digits and
// underscores.
INSTANTIATE_TEST_SUITE_P(Tables, RouletteTest, testing::ValuesIn(tables::allWith<tables::WheelSpec>()),
                         [](const auto& table) { return std::string(table.param->id); });
}  // namespace
}  // namespace standin
