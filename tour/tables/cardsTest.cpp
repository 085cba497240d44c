// Tests the pace of the card tables, and replies with faults in the fields that only card tables have.
#include "client/widget/casino/OnlookerFigure.h"
#include "records/Cards.h"
#include "tour/reading.h"
#include "tour/tables/Play.h"

#include <gtest/gtest.h>
#include <cmath>

namespace {

// The members are built in this order, and each needs those above it: the world runs on the stage,
// the player sits in the world, and the play is worked out from the player's spec.
struct CardTable {
    Stage stage;
    World world{stage, "tolvane_my_kiosk", World::Media::blank};
    TablePlayer player;
    const TablePlay play = playOf(player.spec);

    // The edit of the init reply is handed to the server before the player enters, since entering
    // is what asks for that reply. Without editInit the reply stays as the server makes it.
    explicit CardTable(std::string_view id, std::function<void(Json&)> editInit = {}) : player(world, id) {
        world.enterLobby();
        if (editInit) world.server.follow({.action = std::string(player.spec.init), .edit = editInit});
        player.enter();
    }
    // Sets the reply to the draw, so it has to be called before the draw. The outcome is a word
    // such as "win" or the cards themselves, as in "7S 7H".
    void script(const std::string& outcome, std::function<void(Json&)> edit = {}) {
        world.server.follow({.action = std::string(player.spec.draw), .outcome = outcome, .edit = std::move(edit)});
    }
    // Measures by the stage's ticker, not by the wall clock. If the condition isn't reached in
    // time, the test counts as failed but goes on, and the result is merely the time spent
    // waiting. The condition is asked again and again, so it may also act for the player, as those
    // that call meanwhile do.
    double secondsUntil(const std::function<bool()>& reached) {
        const auto began = stage.ticker().now();
        EXPECT_TRUE(world.runUntil(reached, 30));
        return double(stage.ticker().now() - began) / ticksPerSecond;
    }
    bool shows(const Art& art) const { return player.find(player.layer(tables::Layer::show), tables::pictureOf(art)); }
};

// NEXT takes the place of CLEAR.
TEST(CardTables, DealNoHandForASecondTapOnClear) {
    CardTable at("casino_baccarat");
    at.player.startPlaying();
    at.player.place("tie");
    // The middle is worked out before the first tap, so the second tap lands on the same spot,
    // where NEXT lies by then. If that tap counted, a hand would be dealt and NEXT could not be
    // pressed below.
    at.world.tapTwice(middleOf(*at.player.bar().button(tables::ButtonAct::clear)));
    EXPECT_TRUE(at.player.tryToPress(tables::ButtonAct::next));
}

// They wait without end until he has cut the shoe, and later until he has squeezed his cards.
TEST(CardTables, ShowATopUpWhileTheyWaitForThePlayer) {
    CardTable at("casino_baccarat", [](Json& reply) {
        reply["game"]["initial"].update({{"cutoffcount", 2}, {"cutoffcard", {"2S", "KH", "5D"}}});
    });
    const auto topUp = [&] {
        at.world.server.transact("mira", {"topup", 700});
        EXPECT_TRUE(at.world.runUntil([&] { return at.world.sees("OK"); }, 10) && at.world.tap("OK"));
    };
    at.player.closeRules();
    // Nothing has cut the shoe yet, so the table still waits when the first top-up comes.
    at.world.run(2);
    topUp();
    EXPECT_EQ(at.player.shown(), at.player.balance());
    // Here meanwhile makes the cut that the table waits for. The comma drops its result, so the
    // wait ends when bets are open.
    at.secondsUntil([&] { return at.play.meanwhile(at.player), at.player.betting(); });
    at.player.place("player");
    at.script("win");
    at.player.draw();
    // The reply with the win is already there, but the cards aren't squeezed. A display that
    // simply took over the server's balance would give the win away, so the sum is checked against
    // this one and not against balance().
    const Money before = at.player.shown();
    topUp();
    EXPECT_EQ(at.player.shown(), before + 700) << "and nothing of the win";
}

// A player who taps while the first cards are dealt must see why no chip comes.
TEST(CardTables, LightUpTheFieldsWhenTheyTakeChips) {
    for (const char* id : {"casino_baccarat", "casino_dragontiger"}) {
        SCOPED_TRACE(id);
        CardTable at(id);
        std::vector<std::string> grounds;
        for (const tables::AreaRow& row : at.player.spec.areas) grounds.emplace_back(row.ground.art.key);
        const auto all = at.player.areas().all().size();
        // The field's own picture and its dark copy have the same key. With ten fields, twenty
        // pictures mean ten dark copies, and ten pictures mean none.
        const auto darkFields = [&] {  // a dark copy of the field's picture lies on each
            return at.player.picturesIn(at.player.areas(), grounds).size() - all;
        };
        at.player.closeRules();
        for (const char* round : {"the first round", "the next one"}) {
            SCOPED_TRACE(round);
            at.world.run(0.5);
            EXPECT_FALSE(at.player.betting());
            EXPECT_EQ(darkFields(), all);
            at.secondsUntil([&] { return at.player.betting(); });
            at.world.run(0.3);
            EXPECT_EQ(darkFields(), 0);
            at.player.draw();
            // The pass ends with dark fields, which is the state that the next pass checks first.
            at.secondsUntil([&] { return darkFields() == all; });
        }
    }
}

// The table waits for the winner's call and for the applause, which take 0.1 s each in blank packs.
TEST(CardTables, KeepTheirPace) {
    const struct {
        const char *name, *table, *bet, *cards, *winner;
        // toWinner runs from the tap to the lit panel, toWinBox from there until the bet has left
        // its field, and toBets from there until bets open. The sums for toBets come to about
        // 4.07, 5.07 and 3.7 s. The point in "60." matters, since 10 / 60 in whole numbers is 0.
        double toWinner, toWinBox, toBets;  // seconds, each from the moment before
    } cases[] = {
        {"a win", "casino_dragontiger", "tie", "7S 7H", "tie", 1.4, 4.1, 1 + 10 / 60. + 0.2 + 1.2 + 1.5},
        {"both draw", "casino_baccarat", "banker_pair", "AS 2H 3D 2C 3H 5S", "banker", 4.3, 4.1,
         1 + 10 / 60. + 0.2 + 1.2 + 2.5},
        {"a loss", "casino_baccarat", "tie", "9S 5H KD 2C", "player", 1.4, 2, 1.2 + 2.5},
    };
    // In the second case the cards, dealt in turn, give the player an ace and a 3 and the banker
    // two 2s. Both have 4 and draw, and the bet on the banker's pair wins. In the third case a 9
    // and a king beat 5 and 2 without a draw.
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        CardTable at(c.table);
        at.player.startPlaying();
        at.player.place(c.bet);
        at.script(c.cards);
        at.stage.tap(*at.player.bar().button(tables::ButtonAct::commit));
        const tables::BetArea &winner = *at.player.areas().find(c.winner), &bet = *at.player.areas().find(c.bet);
        EXPECT_NEAR(at.secondsUntil([&] { return winner.lightPanel(); }), c.toWinner, 0.09);
        // lightPanel() gives null until the area lights up, so it may be followed only after the
        // wait above.
        const double lit = at.secondsUntil([&] { return !winner.lightPanel()->visible(); });
        EXPECT_NEAR(lit, 0.5, 0.02);
        // The time of the light has already passed when this wait begins, so it is added: of the
        // 4.1 s in the first case, about 3.6 s are left.
        EXPECT_NEAR(lit + at.secondsUntil([&] { return bet.bet.empty(); }), c.toWinBox, 0.04);
        EXPECT_NEAR(at.secondsUntil([&] { return at.player.betting(); }), c.toBets, 0.04);
    }
}

// The reply has only the sum of all the money that comes back.
TEST(CardTables, ReturnHalfOfTheBetsAfterATie) {
    CardTable at("casino_dragontiger");
    at.player.startPlaying();
    at.player.place("dragon", 3);
    at.player.place("tiger");
    at.script("7S 7H");
    at.player.draw();
    // Stops as soon as the sum on the dragon changes. Three chips of 500 lie there and one on the
    // tiger, 2'000 in all. Half comes back as a single 1'000, which the table must share out as
    // 750 and 250.
    at.secondsUntil([&] { return at.play.meanwhile(at.player), at.player.lyingOn("dragon") != 1'500; });
    EXPECT_EQ(at.player.lyingOn("dragon"), 750);
    EXPECT_EQ(at.player.lyingOn("tiger"), 250);
}

TEST(CardTables, HideTheDealerOnlyBehindAThirdCard) {
    // The alpha also tells which side wins: 0 goes with the six cards that the banker wins, 1 with
    // the four that the player wins.
    for (const auto& [cards, alpha] : {std::pair{"AS 2H 3D 2C 3H 5S", 0}, {"9S 5H KD 2C", 1}}) {
        SCOPED_TRACE(cards);
        CardTable at("casino_baccarat");
        const tables::OnlookerFigure& dealer = *at.world.find<tables::OnlookerFigure>();
        at.player.startPlaying();
        at.player.place("tie");
        at.script(cards);
        at.stage.tap(*at.player.bar().button(tables::ButtonAct::commit));
        at.secondsUntil([&] { return at.player.areas().find(alpha ? "player" : "banker")->lightPanel(); });
        EXPECT_EQ(dealer.alpha(), alpha);
        at.secondsUntil([&] { return at.player.betting(); });
        at.world.run(0.5);
        EXPECT_EQ(dealer.alpha(), 1) << "she deals the next round";
    }
}

TEST(CardTables, GoOnAfterDamagedReplies) {
    const struct {
        const char *name, *table, *path;
        // Braces around several strings make a JSON list, but around a single one they may be
        // taken for the string itself, so the hand of one card says Json::array.
        Json value;
        // True if the table must refuse the reply with an error message, false if it must play the
        // round in spite of the damage. Null in the third place passes for no third card, while
        // null before a card is an error.
        bool failed;
    } cases[] = {
        {"a card without a code", "casino_dragontiger", "/game/result/dragoncard", nullptr, true},
        {"no winner", "casino_dragontiger", "/game/result/windragontiger", nullptr, true},
        {"a winner that nobody knows", "casino_dragontiger", "/game/result/windragontiger", "phoenix", false},
        {"a refund that is no number", "casino_dragontiger", "/game/result/refund", "half", true},
        {"a hand of one card", "casino_baccarat", "/game/result/p_result/card", Json::array({"9S"}), true},
        {"a hand of four", "casino_baccarat", "/game/result/b_result/card", {"2S", "2S", "2S", "2S"}, true},
        {"a gap before the third card", "casino_baccarat", "/game/result/p_result/card", {"2S", nullptr, "2S"}, true},
        {"null for a third card", "casino_baccarat", "/game/result/p_result/card", {"2S", "7H", nullptr}, false},
        {"a pair beside the winner", "casino_baccarat", "/game/result/winner", {"player", "player_pair"}, false},
        {"winning areas as a text", "casino_baccarat", "/game/result/windisplay", "player,banker_pair", false},
        {"no road", "casino_baccarat", "/game/last_match", 7, false},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        CardTable at(c.table);
        at.player.startPlaying();
        at.player.place("tie");
        // A refused reply comes twice, which shows that the first error leaves the table able to
        // commit again.
        for (int answers = c.failed ? 2 : 1; answers > 0; --answers) {
            at.script("", [&](Json& reply) { reply[Json::json_pointer(c.path)] = c.value; });
            at.player.press(tables::ButtonAct::commit);
            EXPECT_EQ(at.world.runUntil([&] { return at.world.sees(errorText("unexpected_error")); }, 2), c.failed);
            at.world.run(0.5);
            // The result is ignored, since there may be no OK to tap if the reply was accepted.
            at.world.tap("OK");
            at.world.run(0.5);
        }
        at.secondsUntil([&] { return at.player.betting(); });
        EXPECT_EQ(at.player.shown(), at.player.balance());
        EXPECT_TRUE(at.shows(backcover));
    }
}

TEST(CardTables, LetThePlayerOpenACardThatHasNoPicture) {
    CardTable at("casino_dragontiger");
    at.player.startPlaying();
    at.player.place("dragon");
    at.script("KS 2H", [](Json& reply) { reply["game"]["result"]["dragoncard"] = "joker"; });
    at.player.draw();
    // Nothing acts for the player here, so the bets must still be closed after 20 s. The steps
    // below are the squeeze: a finger drags the card by 200, with a short run between the steps so
    // that the stage gets them at different moments.
    ASSERT_FALSE(at.world.runUntil([&] { return at.player.betting(); }, 20)) << "it waits for the squeeze";
    at.stage.press({480, 430});
    at.world.run(0.05);
    at.stage.move({480, 230});
    at.world.run(0.05);
    at.stage.release();
    at.secondsUntil([&] { return at.player.betting(); });
    EXPECT_EQ(at.player.shown(), at.player.balance());
}

TEST(CardTables, DrawTheBigRoadOfTheOperatorsList) {
    // The oldest first: seven wins of the banker, which are too many for one column; a win of the player and two ties;
    // a win of the banker.
    std::vector<std::string> winners(7, "banker");
    winners.insert(winners.end(), {"player", "tie", "tie", "banker"});
    Json list = Json::array();
    // Each win is put in front of the older ones, so the list ends up with the newest first.
    for (const auto& winner : winners) list.insert(list.begin(), Json::array({winner}));
    CardTable at("casino_baccarat", [&](Json& reply) {
        reply["game"]["initial"]["last_match"] = list;
        // The list has 11 rounds, so a 99 on the board must come from this field.
        reply["game"]["initial"]["last_match_data"]["Total"] = 99;
    });
    at.player.startPlaying();
    at.world.run(2);
    EXPECT_TRUE(at.world.sees("99")) << "the operator counts more rounds than it lists";

    std::map<std::string, std::string> cells;  // by picture: row and column of each
    // Asks only the nodes without children for pictures, so that a picture isn't counted again for
    // each of its parents.
    const std::function<void(const Node&)> look = [&](const Node& node) {
        for (const auto& child : node.children()) look(*child);
        if (!node.children().empty()) return;
        for (const auto& key : at.player.picturesIn(node, {"Red_circle", "Blue_circle", "Tie_symbol"})) {
            const auto [x, y] = node.toStage({});
            // A cell is 32 wide and high, and the first one lies at 214, 82. A picture at 246, 82
            // is in row 0 and column 1, which adds "01 ". The division is in whole numbers and
            // drops what is left within a cell.
            cells[key] += std::to_string(std::lround(y - 82) / 32) + std::to_string(std::lround(x - 214) / 32) + " ";
        }
    };
    look(at.player.layer(tables::Layer::history));
    // The banker's wins fill rows 0 to 5 of column 0, and the seventh turns right at the bottom,
    // to 51. The player's win opens column 1, both ties share one symbol on it, and the banker's
    // last win opens column 2.
    EXPECT_EQ(cells["Red_circle"], "00 10 20 30 40 50 51 02 ");
    EXPECT_EQ(cells["Blue_circle"], "01 ");
    EXPECT_EQ(cells["Tie_symbol"], "01 ");
}

TEST(CardTables, CloseTheRoadBoardForATapOfAnUnsteadyFinger) {
    CardTable at("casino_baccarat");
    at.player.startPlaying();
    at.world.run(1.5);
    const Node& board = *at.player.layer(tables::Layer::history).children().front();
    // The drag by 30 comes first because it must leave the board open for the second pass. A move
    // of 8 still counts as a tap.
    for (const auto& [moves, closes] : {std::pair{30, false}, {8, true}}) {
        SCOPED_TRACE(moves);
        at.stage.press({600, 200});
        at.world.run(0.05);
        at.stage.move({600. + moves, 200});
        at.world.run(0.05);
        at.stage.release();
        at.world.run(1);
        EXPECT_EQ(board.x() > 0, closes);
    }
}

TEST(CardTables, ShowTheBlackCardInTheLastRoundOfAShoe) {
    CardTable last("casino_baccarat", [](Json& reply) { reply["game"]["round"] = 60; });
    last.player.startPlaying();
    EXPECT_TRUE(last.shows(blackCard));
}

TEST(CardTables, CutANewShoeOnceAndShowNoRoadWithAGap) {
    CardTable at("casino_baccarat", [](Json& reply) {
        reply["game"]["round"] = 60;
        reply["game"]["initial"].update({{"cutoffcount", 2}, {"cutoffcard", {"2S", "KH", "5D"}}});
        // This entry names a pair but no winner, so the road has a gap there, and the table must
        // draw none of it.
        reply["game"]["initial"]["last_match"][3] = Json::array({"player_pair"});
    });
    ASSERT_TRUE(at.world.tapPicture(at.player.spec.guide.back.up.key));
    EXPECT_FALSE(at.world.runUntil([&] { return at.player.betting(); }, 20)) << "it waits for the cut";
    at.secondsUntil([&] { return at.play.meanwhile(at.player), at.player.betting(); });
    EXPECT_FALSE(at.shows(blackCard)) << "the cut comes instead";
    EXPECT_EQ(at.play.latestInHistory(at.player), "");

    at.player.draw();
    // Without meanwhile, a second request for a cut would keep the bets closed and fail this wait.
    at.secondsUntil([&] { return at.player.betting(); });
    EXPECT_NE(at.play.latestInHistory(at.player), "");
}

}  // namespace
