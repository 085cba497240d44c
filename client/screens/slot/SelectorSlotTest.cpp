// Tests how games made with `selectorSlot` differ from a plain slot.
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/RevealStage.h"

namespace {

// No game is opened in advance: each case opens its own by name, so one test can go through
// several games.
class SelectorSlotTest : public SlotForTest {
protected:
    // Returns `spin` with other columns. Each letter stands for the symbol that its column shows: S for a scatter, W
    // for a wild, A for the symbol A, which is balvessor's scatter. With any other letter the column shows none of
    // these.
    static Json showing(std::string_view columns, Json spin) {
        // Each column gets three consecutive numbers from `top`: W gives 11, 12, 13. The columns
        // are keyed "1", "2" and so on. The spin is taken by value, so the caller's Json stays as
        // it was.
        for (int column = 1; const char letter : columns) {
            const int top = letter == 'S' ? 4 : letter == 'W' ? 11 : letter == 'A' ? 0 : 6;
            spin["reelsdisplay"][std::to_string(column++)] = {top, top + 1, top + 2};
        }
        return spin;
    }
};

TEST_F(SelectorSlotTest, LetsReelsTurnLongerByEachGamesOwnRule) {
    // A fifth reel that isn't delayed lands after 2 seconds, and the longer times exceed this by
    // 3, 6 or 9. In slot_orvissant two scatters at the front give 2 + 9 = 11, but with the second
    // one on the third reel it is 2 + 6 = 8. The same columns can give different times in
    // different games, as SS--- does in slot_wendrasil.
    const struct {
        const char *game, *columns;
        double lastDelay;  // seconds until the fifth reel lands
    } cases[] = {
        {"slot_orvissant", "SS---", 11}, {"slot_orvissant", "S-S--", 8}, {"slot_orvissant", "WW---", 2},
        {"slot_wendrasil", "SS---", 2},  {"slot_calomir", "SS---", 2},   {"slot_bervasque", "WW---", 11},
        {"slot_bervasque", "SW---", 2},  {"slot_balvessor", "AA---", 5}, {"slot_balvessor", "AAW--", 11},
        {"slot_balvessor", "AW---", 11}, {"slot_balvessor", "AWW--", 5}, {"slot_balvessor", "A--A-", 2},
        {"slot_wystravel", "SS---", 11}, {"slot_wystravel", "SSS--", 5}, {"slot_palvorin", "SS---", 2},
    };
    for (const auto& [game, columns, lastDelay] : cases) {
        SCOPED_TRACE(std::string(game) + " " + columns);
        open(game);
        play(draw(balance, showing(columns, spin(0))));
        // The screen comes to rest about 2.5 seconds after the last reel has landed, whichever
        // rule applies.
        EXPECT_NEAR(playToIdle(), lastDelay + 2.5, 0.15);
    }
}

TEST_F(SelectorSlotTest, PaysAFeatureWhoseReplyIsIncomplete) {
    // Each spin brings two free games, one with 30 and one with 0, whatever its bonus data look
    // like. The checks below can therefore expect the same number of games and the same extra win
    // in each case.
    const auto feature = [](const char* columns, Json bonus, Json data, Money amount = 20) {
        return with(showing(columns, spin(amount, 2, {spin(30), spin(0)})), {{"bonus", bonus}, {"bonusdata", data}});
    };
    const auto eggs = [](int picks, Json list) {
        return Json{{"freespin", 2}, {"number_of_pick", picks}, {"display_pick", list}};
    };
    const auto list = [](Json::array_t picks) { return Json{{"display_pick", picks}}; };
    // The replies lack data, contradict themselves or name unknown things. The round must still
    // reach its end and pay, since the amounts come with the draw and not from the bonus data.
    const struct {
        const char *name, *game;
        Json spin;
        int award = 0;
    } cases[] = {
        {"fewer eggs than picks", "slot_lamberosk", feature("S----", 1, eggs(3, {"2", "5", "10"}))},
        {"fewer prizes than picks, one unknown", "slot_lamberosk", feature("SSS--", 1, eggs(3, {"2", "7"}))},
        {"no egg has won", "slot_lamberosk", feature("SSS--", 1, eggs(3, {"2", "2", "2"}), 0)},
        {"free games without eggs", "slot_lamberosk", feature("SSS--", 0, nullptr)},
        {"no sign to pick", "slot_wystravel", feature("-----", "gf_free", nullptr)},
        {"an unknown kind", "slot_wystravel", feature("SSS--", "other_free", nullptr)},
        {"a lucky strike without symbols", "slot_wystravel", feature("SSS--", "sil_free", nullptr)},
        {"more symbols than rocks", "slot_wystravel",
         feature("SSS--", "sil_free", list({"A", "B", "C", "D", "E", "F", "Z", "S1"}))},
        {"respins without a line or a wild", "slot_balvessor", feature("-----", 0, {{"gametype", "respin"}}, 0)},
        {"free games of no type", "slot_balvessor", feature("AAA--", 0, nullptr)},
        {"lotuses without prizes", "slot_bervasque", feature("WWW--", 1, nullptr)},
        {"too few prizes, one unknown", "slot_bervasque", feature("WWW--", 1, list({"betx_7", "freespin_5"}), 0)},
        {"a net without a line", "slot_delvarosk", feature("SSS--", 0, nullptr, 0)},
        {"no multiplier", "slot_nistrell", feature("SSS--", 0, nullptr)},
        {"a jackpot that no coin shows", "slot_calomir", feature("SSS--", 0, nullptr, 0), 9},
    };
    for (const auto& [name, game, drawn, award] : cases) {
        SCOPED_TRACE(name);
        open(game);
        // The new balance is deliberately unrelated to the wins, so the credit matches it only if
        // the screen takes over the balance from the draw.
        const Money after = balance + 1234;
        play(draw(after, drawn, award, 40));
        // A result below the limit of 90 seconds shows that the round has ended by itself and
        // doesn't wait for something that the reply left out.
        EXPECT_LT(playToIdle(90), 90);
        EXPECT_EQ(field().round.played, 2);
        // The first free game adds its 30 to the paid win: a `winamount` of 20 makes 50, and one
        // of 0 makes 30.
        EXPECT_EQ(field().round.total, drawn["winamount"].get<Money>() + 30);
        EXPECT_EQ(header->getCredit(), after);
        // Neither a bonus stage nor a jackpot animation may be left on the screen once the round
        // is over.
        EXPECT_EQ(firstIn<RevealStage>(*screen), nullptr);
        EXPECT_EQ(firstIn<jackpotAnimation>(*screen), nullptr);
    }
}

}  // namespace
