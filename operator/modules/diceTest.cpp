/*
 * Checks the single-player dice tables in two ways. The DiceTest cases play through a logged-in
 * caller: they order exact throws and compare the reply, the balance and the remembered state with
 * expected values, or expect a refusal. The last test needs no server and works out from the rules
 * alone what each area pays back on average.
 */
#include "operator/testing/CallerForTest.h"
#include "records/tables/TableSpec.h"
#include "rules/dice/bets.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
struct DiceTest : testing::Test {
    Operator server{{.clock = Clock::Turned::byHand}};
    Caller caller{server};

    void SetUp() override { caller.logIn(); }

    // Takes the action's name from the table's spec. Both helpers use the result of find without a
    // check, so they may only be given ids of existing tables.
    Json enter(std::string_view game) const {
        return caller.call("casino", std::string(tables::find(game)->init),
                           {{"gameid", game}, {"tableid", 0}, {"ptype", "pointa"}, {"ptmultiplier", 1}});
    }
    Json draw(std::string_view game, const Json& bets, const std::string& outcome) {
        const std::string action(tables::find(game)->draw);
        if (!outcome.empty()) server.follow({.action = action, .outcome = outcome});
        return caller.call("casino", action, {{"gameid", game}, {"betstakes", bets}});
    }
};

TEST_F(DiceTest, SendsTheThrowAndPaysBackStakesWithTheirWins) {
    // The expected results also fix the form of the reply: faces go out as numbers or letters, a
    // single face without a list, and winstakes as an empty list when nothing is won.
    const struct {
        const char* game;
        Json bets;
        const char *outcome, *result;
    } cases[] = {
        {"casino_sicbo",
         {{"bigsmall_s", 100}, {"single_3", 100}},
         "3 3 3",
         R"({"winsicbo": [3, 3, 3], "winstakes": {"single_3": 400}, "winamt": 400,
             "winlabel": ["double_3", "triple_3", "any_triple", "three_total_9", "single_3"]})"},
        {"casino_sicbo_gong_ji_bao",
         {{"two_dice_25", 100}},
         "5 2 5",
         R"({"winsicbo": [5, 2, 5], "winstakes": {"two_dice_25": 600}, "winamt": 600,
             "winlabel": ["single_2", "single_5", "two_dice_25", "double_5"]})"},
        {"casino_sedie",
         {{"all_red", 100}},
         "W R W W",
         R"({"winsedie": ["W", "R", "W", "W"], "winstakes": [], "winamt": 0, "winlabel": ["triple_white", "odd_number"]})"},
        {"casino_belangkai",
         {{"face_2", 100}, {"faces_13", 100}},
         "2",
         R"({"winbelangkai": 2, "winstakes": {"face_2": 385}, "winamt": 385,
             "winlabel": ["face_2", "faces_12", "faces_23", "faces_24"]})"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.game);
        Money balance = enter(c.game).at("user").at("pointa");
        const Json reply = draw(c.game, c.bets, c.outcome), result = Json::parse(c.result);
        EXPECT_EQ(reply.at("game").at("result"), result);
        // Counts 100 for each area, so every stake in the cases must be 100. In the first case 400
        // comes back for 200 staked, and the balance must rise by 200.
        balance += result.at("winamt").get<Money>() - 100 * Money(c.bets.size());
        EXPECT_EQ(reply.at("user").at("pointa"), balance);
        // Entering again must offer the same bets and show the same history as the draw's reply.
        const Json again = enter(c.game).at("game").at("initial");
        EXPECT_EQ(again.at("rebets"), c.bets);
        EXPECT_EQ(again.at("lastmatch"), reply.at("game").at("lastmatch"));
    }
    // Money only moves from one account to another, so the entries of the whole ledger cancel out.
    EXPECT_EQ(sumOf(server.ledger()), 0);
}

TEST_F(DiceTest, RefusesInvalidBets) {
    // The limit is read from the reply, so one more than it is the lowest stake to be refused,
    // whatever the limit is.
    const Money most = enter("casino_sicbo").at("game").at("maxbet");
    EXPECT_EQ(draw("casino_sicbo", {{"single_1", most + 1}}, "").at("error"), "maxbet_exceeded");
    EXPECT_EQ(draw("casino_sicbo_fish_prawn_crab", {{"bigsmall_s", 100}}, "").at("error"), "invalid_betstake");
    EXPECT_EQ(draw("casino_fantan", Json::array(), "").at("status"), "ok") << "an empty REBET is drawn";
}

// The rules read from an area's id what the area bets on. So an area with a mistyped id would never win, or always.
TEST(DiceTables, LeaveTheHouseAnEdgeOnEveryArea) {
    for (const auto* spec : tables::allWith<tables::DiceSpec>()) {
        const auto& dice = std::get<tables::DiceSpec>(spec->show);
        const auto throws = rules::dice::allThrows(dice.pieces, int(dice.faces.size()));
        for (const auto& area : areasOf(*spec)) {
            // Adds up what a stake of 100 gets back over all throws; the average is then the
            // percentage returned. A sum of 385 over four throws gives 96. The division rounds
            // down, so 98.9 still passes as 98, and an area that never wins gives 0 and fails.
            Money back = 0;
            for (const auto& thrown : throws)
                if (const auto odds = rules::dice::winningOdds(area, thrown)) back += 100 + odds->winOn(100);
            EXPECT_GE(back / Money(throws.size()), 81) << spec->id << " " << area;
            EXPECT_LE(back / Money(throws.size()), 98) << spec->id << " " << area;
        }
    }
}
}  // namespace
}  // namespace standin
