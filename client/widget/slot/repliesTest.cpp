/*
 * Feeds hand-built JSON replies to `decodeSetup` and `decodeDraw` and checks what comes back.
 * `opened` is a reply that opens a game, and `drawn` makes an accepted spin reply with one part
 * replaced, so a case in the table departs from a good reply in a single place. A draw can only be
 * decoded against a setup, so the tests decode `opened`, or a changed copy of it, first. The
 * remaining tests look at the setup's own values and at windows that come as symbol codes.
 */
#include "client/widget/slot/replies.h"

#include <gtest/gtest.h>

#include <set>

namespace slots {
namespace {

// This is a function, since records may not exist yet when this file's constants are initialised.
const SlotSpec& spec() { return *find("slot_velmoriad"); }

// Gives columns "1" to "5" the same value. A case in which the columns differ, such as the one
// with a missing column, has to write its object out.
Json columns(const Json& value) { return {{"1", value}, {"2", value}, {"3", value}, {"4", value}, {"5", value}}; }

// The window holds indexes into the "normal" strip, counted from 0: {3, 0, 1} stands for S1, A, B.
// The 99 lines are more than the 15 that the setup is expected to report, so a decoder that copied
// the number would fail.
const Json opened{{"game",
                   {{"dfpayline", 99},
                    {"reels", {{"normal", columns({"A", "B", "C", "S1"})}, {"freespin", columns({"K", "J"})}}},
                    {"reelsdisplay", columns({3, 0, 1})}}}};

// Returns an accepted draw with one win, in which the part at `path` is replaced.
Json drawn(const char* path, const Json& value) {
    Json reply{{"status", "ok"},
               {"user", {{"pointa", 500}}},
               {"game",
                {{"reelsdisplay", columns({1, 2, 3})},
                 {"totalwinpaylines", 1},
                 {"paylinedata",
                  {{{"paylinenumber", 1}, {"paylineposition", {2, 2, 2, 2, 2}}, {"paylinepattern", {1, 1, 1, 0, 0}}}}},
                 {"winamount", 40},
                 {"freespin", 0}}}};
    // A JSON pointer creates what is missing on its way, so "/jackpot/awards" adds a whole
    // `jackpot` object. A null value leaves the key in place with null in it, and "/game" drops
    // all the fields that the new value doesn't repeat.
    reply[Json::json_pointer(path)] = value;
    return reply;
}

// `wins` is the number of wins in the decoded draw, not the number that the reply announces.
struct Case {
    const char* name;
    Json reply;
    int wins;  // -1: malformed
};

// The cases check whether a draw is accepted and how many wins it has, not which symbols it shows.
// For example, three announced wins with one listed count as 1. A refused draw is expected to give
// -1 just like a malformed one.
const Case cases[] = {
    {"all is there", drawn("/game/winamount", 40), 1},
    {"an index beyond the strip goes round", drawn("/game/reelsdisplay", columns({41, 42, 43})), 1},
    {"more wins are announced than listed", drawn("/game/totalwinpaylines", 3), 1},
    {"numbers come as texts", drawn("/game/totalwinpaylines", "1"), 1},
    {"no bonus, as a text", drawn("/game/bonusamt", ""), 1},
    {"no free games, as a list", drawn("/game/freespin", Json::array()), 1},
    {"no jackpot, as a list", drawn("/jackpot", Json::array()), 1},
    {"no win of its own reels, as a text", drawn("/game/winnormal", ""), 1},
    {"scatters, whose line 0 isn't named",
     drawn("/game/paylinedata/0", {{"paylineposition", {2, 2, 2, 2, 2}}, {"paylinepattern", {1, 1, 1, 0, 0}}}), 1},
    {"only its line is named", drawn("/game/paylinedata/0", {{"paylinenumber", 1}}), 1},
    {"its rows aren't named", drawn("/game/paylinedata/0/paylineposition", nullptr), 1},
    {"the rows end early", drawn("/game/paylinedata/0/paylineposition", {2, 2}), 1},
    {"no window", drawn("/game/reelsdisplay", nullptr), -1},
    {"a window of words", drawn("/game/reelsdisplay", columns("A")), -1},
    {"a column is missing", drawn("/game/reelsdisplay", {{"1", {0, 1, 2}}}), -1},
    {"a row off the grid", drawn("/game/paylinedata/0/paylineposition", {4, 4, 4, 4, 4}), -1},
    {"a line that the game hasn't got", drawn("/game/paylinedata/0/paylinenumber", 16), -1},
    {"a free game without a window",
     drawn("/game", {{"reelsdisplay", columns({0, 1, 2})}, {"freespin", 1}, {"freespindata", {{{"winamount", 5}}}}}),
     -1},
    {"a win of the game's own, on no line", drawn("/game/paylinedata/0/paylinenumber", -1), 1},
    {"a line that pays no amount", drawn("/game/winamount", nullptr), -1},
    {"a number of free games that is none", drawn("/game/freespin", "some"), -1},
    {"a bonus of less than nothing", drawn("/game/bonusamt", Json::array({-5})), -1},
    {"a jackpot without its amount", drawn("/jackpot/awards", 1), -1},
    {"refused", drawn("/status", "error"), -1},
};

TEST(SlotReplies, AreRefusedOnlyIfTheDrawCantBeShown) {
    const auto setup = decodeSetup(opened, spec());
    ASSERT_TRUE(setup);
    for (const Case& c : cases) {
        SCOPED_TRACE(c.name);
        const auto draw = decodeDraw(c.reply, spec(), *setup);
        // -1 keeps a draw that wasn't decoded apart from one without wins, which would give 0.
        EXPECT_EQ(draw ? int(draw->wins.size()) : -1, c.wins);
    }
}

TEST(SlotReplies, SetUpAGameWithItsLinesAndReels) {
    const auto setup = decodeSetup(opened, spec());
    ASSERT_TRUE(setup);
    EXPECT_EQ(setup->lines, 15);
    // Row 1 is the first index of the window and row 2 the second: index 3 is S1 and index 0 is A,
    // hence "S1A".
    EXPECT_EQ(setup->window[0].at(1) + setup->window[0].at(2), "S1A");

    for (const char* path : {"/game/reels/freespin", "/game/reelsdisplay", "/game"}) {
        // A fresh copy for each path, so that one missing part alone must make the setup fail.
        Json broken = opened;
        broken[Json::json_pointer(path)] = nullptr;
        EXPECT_FALSE(decodeSetup(broken, spec())) << path;
    }
}

TEST(SlotReplies, ContinueAWindowOfCodesWithTheStrips) {
    const SlotSpec& yarrowen = *find("slot_yarrowen");
    const Json codes = columns({"S1", "S1", "S1"});
    Json setup = opened;
    // The setup and the draw both get codes, since both windows are checked below.
    setup["game"]["reelsdisplay"] = codes;
    const auto read = decodeSetup(setup, yarrowen);
    ASSERT_TRUE(read);
    const auto draw = decodeDraw(drawn("/game/reelsdisplay", codes), yarrowen, *read);
    ASSERT_TRUE(draw);
    for (const Column& column : {read->window[0], draw->window[4]}) {
        std::set<std::string> others;
        // Rows 1 to 3 are the window itself, all S1. The eight rows after it are two turns of the
        // four-symbol strip, so every symbol must turn up wherever the strip is entered. K or J,
        // from the strip for free spins, would fail the comparison.
        for (int row = 4; row < 12; ++row) others.insert(column.at(row));
        EXPECT_EQ(others, (std::set<std::string>{"A", "B", "C", "S1"}));
    }
}

}  // namespace
}  // namespace slots
