// Tests the features of orvissant, mervalot, wendrasil, bervasque and calomir.
#include "client/assets.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/FreeCounter.h"
#include "client/widget/slot/games/slot_bervasqueBonus.h"
#include "client/widget/slot/games/slot_calomir_batFlying.h"
#include "client/widget/slot/games/slot_calomir_bonusGame.h"
#include "engine/ui/Alert.h"
#include "records/slots/selector.h"

namespace {

// Runs draws made for particular pictures on the reels and checks the sounds, marks, counters,
// bonus boards and requests that follow. `showing` sets which symbols land, picturesIn counts a
// picture in the tree of nodes, and pickAll plays a bonus by touching its covers. A test usually
// stops at a phase in the middle of a round, looks at the screen, and then runs on to idle before
// the next draw. Several tests open their game once and play all their cases in it, so whatever a
// round leaves behind is met by the next one.
class Selector : public SlotForTest {
protected:
    using Role = slots::Role;

    // Indexes that put a symbol into the top row: `paid...` on the test's first set of strips, `free...` on all others.
    static constexpr int paidScatter = 4, paidWild = 11, freeButterfly = 2, freeIngot = 9, plain = 6;

    // Columns are named from "1", so the first index goes to the leftmost reel. Each entry is a
    // strip index in an array of its own.
    static Json showing(Json spin, std::vector<int> tops) {
        for (int column = 0; const int top : tops) spin["reelsdisplay"][std::to_string(++column)] = {top};
        return spin;
    }

    // Compares the texture and not a name, and counts the node itself as well as all its
    // descendants. Visibility isn't looked at, so a hidden picture counts too.
    static int picturesIn(Node& node, std::string_view key) {
        const auto* image = dynamic_cast<Image*>(&node);
        int found = image && image->texture() == assets.gameAssetsManager.texture(key);
        for (const auto& child : node.children()) found += picturesIn(*child, key);
        return found;
    }

    // Touches the covers from the last to the first, as long as one can be touched. Returns how many were touched.
    template <class Stage>
    int pickAll() {
        int picks = 0;
        until([this] { return firstIn<Stage>(*screen); }, 30);
        stage.runFor(2);
        // The stage is looked up once and has to stay for all the picks. If none has opened, the
        // loop is skipped and the result is 0.
        for (auto* shown = firstIn<Stage>(*screen); shown; ++picks) {
            const auto covers = buttonsIn(*shown);
            // none_of stops at the first cover that takes the touch, so one pass picks one cover.
            // If no cover takes it, the picking is over.
            if (std::none_of(covers.rbegin(), covers.rend(),
                             [this](PictureButton* cover) { return stage.tap(*cover); }))
                break;
            stage.runFor(1.5);
        }
        return picks;
    }
};

TEST_F(Selector, PlaysTheSoundThatFitsAWin) {
    const std::vector threeScatters{paidScatter, paidScatter, paidScatter, plain, plain};
    const std::vector bothEnds{paidScatter, plain, plain, plain, paidWild};
    // The pairs lie on either side of a rule. In orvissant a win of 200 is big and 199 is medium,
    // while mervalot plays its line sound even at 200. Three scatters trigger in a paid spin of
    // mervalot but are a mere win in a free one. In wendrasil's paid spins it takes a scatter and
    // a wild at the two ends.
    const struct {
        const char *game, *sound;
        Json spin;
        bool free = false;
    } cases[] = {
        {"slot_orvissant", "bigWin", showing(spin(200), {5, 5, 5, 5, 5})},
        {"slot_orvissant", "mediumWin", showing(spin(199), {5, 5, 5, 5, 5})},
        {"slot_mervalot", "winLine", showing(spin(200), {5, 5, 5, 5, 5})},
        {"slot_mervalot", "scatterTrigger", showing(spin(10), threeScatters)},
        {"slot_mervalot", "scatterWin", showing(spin(10), threeScatters), true},
        {"slot_wendrasil", "scatterTrigger", showing(spin(10), bothEnds)},
        {"slot_wendrasil", "scatterWin", showing(spin(10), threeScatters)},
        {"slot_wendrasil", "scatterTrigger", showing(spin(10), {freeButterfly, 8, freeButterfly, 8, freeButterfly}),
         true},
    };
    for (const auto& c : cases) {
        const std::string sound = std::string(c.game) + "_" + c.sound;
        SCOPED_TRACE(sound);
        open(c.game);
        play(draw(balance, c.free ? spin(0, 1, {c.spin}) : c.spin));
        EXPECT_TRUE(until([&] { return assets.soundManager.isSfxPlaying(sound); }, 30));
        playToIdle();
    }
}

TEST_F(Selector, MarksWhatWinsFurtherGamesUntilTheNextOneStarts) {
    const std::vector butterflies{freeButterfly, 8, freeButterfly, 8, freeButterfly};
    // The scatters top columns 1, 2 and 4, but only two marks are expected. The butterflies are
    // the same in both wendrasil cases, so the number of games won, 3 or 2, decides.
    const struct {
        const char *name, *game;
        Json first;
        int marks;
    } cases[] = {
        {"won scatters, and no other", "slot_orvissant",
         showing(spin(10), {paidScatter, paidScatter, plain, paidScatter, plain}), 2},
        {"butterflies that win three", "slot_wendrasil", showing(spin(10, 3), butterflies), 3},
        {"none where they win two", "slot_wendrasil", showing(spin(10, 2), butterflies), 0},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        open(c.game);
        play(draw(balance, spin(0, 2, {c.first, spin(0)})));
        ASSERT_TRUE(until([&] { return field().round.showsFollowUp(); }, 40));
        EXPECT_EQ(picturesIn(*screen, slots::extraMark.key), c.marks);
        ASSERT_TRUE(until([&] { return field().round.played == 2; }, 10));
        EXPECT_EQ(picturesIn(*screen, slots::extraMark.key), 0);
        playToIdle();
    }
}

TEST_F(Selector, TheCounterLeavesTheReelsWhenTheFirstGameStarts) {
    open("slot_orvissant");
    play(draw(balance, spin(20, 2, {spin(0), spin(0)})));
    ASSERT_TRUE(until([&] { return firstIn<FreeCounter>(*screen); }, 10));
    Text& number = *firstIn<Text>(*firstIn<FreeCounter>(*screen));
    // Taken in stage coordinates, so it follows the counter even if only a parent of the text
    // moves. The reference to the text is kept, which means the same counter has to travel.
    const auto middle = [&] { return number.toStage({number.width() / 2, number.height() / 2}).y; };
    EXPECT_EQ(number.text(), "2");
    EXPECT_NEAR(middle(), 320, 1);
    ASSERT_TRUE(until([&] { return field().round.inFree; }, 10));
    EXPECT_EQ(number.text(), "1");
    EXPECT_NEAR(middle(), 167, 1);  // just below the grand meter's amount
}

TEST_F(Selector, TheLotusBoardShowsWhatTheServerAwarded) {
    // All eight prizes hold "betx_5" three times but the first four only once, so finding three
    // proves that the covers left untouched are opened as well. An unknown prize still takes up a
    // pick.
    const struct {
        const char* name;
        Json list;
        int picks, fives;
    } cases[] = {
        {"all eight are shown",
         {"betx_5", "betx_2", "freespin_5", "betx_2", "betx_5", "betx_5", "betx_2", "betx_2"},
         4,
         3},
        {"unknown prizes show nothing", {"betx_7", "pearl", "betx_5", "betx_2"}, 4, 1},
        {"a short list ends early", {"betx_5"}, 1, 1},
        {"no list at all", nullptr, 0, 0},
    };
    open("slot_bervasque");
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        play(draw(balance + 123,
                  with(spin(40), {{"bonus", 1}, {"bonusamt", 333}, {"bonusdata", {{"display_pick", c.list}}}})));
        EXPECT_EQ(pickAll<slot_bervasqueBonus>(), c.picks);
        auto* pool = firstIn<slot_bervasqueBonus>(*screen);
        ASSERT_TRUE(pool && until([&] { return !textsIn(*pool).empty(); }, 2.1));
        // The amount is the one awarded, 333, and the games are 0 although the list holds
        // "freespin_5": the list is only for show. With the 40 of the lines the bar reaches 373.
        EXPECT_EQ(textsIn(*pool), (std::vector<std::string>{shownMoney(333), "0"}));
        EXPECT_EQ(picturesIn(*pool, "bet_5x"), c.fives);
        EXPECT_TRUE(until([&] { return bar->shownWin() == shownMoney(373); }, 4));
        EXPECT_LT(playToIdle(), 8);
        EXPECT_EQ(header->getCredit(), balance + 123);
    }
}

// ---- calomir

TEST_F(Selector, SendsTheLevelAndTheTotalThatItShows) {
    open("slot_calomir");
    // The last row repeats the first, because the fifth touch has to lead from level 5 back to
    // level 1.
    for (const auto& [level, total] : {std::pair{1, 80}, {2, 180}, {3, 380}, {4, 680}, {5, 880}, {1, 80}}) {
        EXPECT_EQ(textsIn(*bar).at(1), shownMoney(total));
        EXPECT_EQ(picturesIn(*screen, "ASicon_3"), level >= 3);
        play(draw(balance - total, spin(0)));
        EXPECT_FALSE(live(Role::level));
        playToIdle();
        // The whole request is compared, so a field too many fails as well. The stake stays 10 at
        // all levels; only the level and the total change.
        EXPECT_EQ(server.requests("drawslot").back(), (Json{{"gameid", "slot_calomir"},
                                                            {"betrow", level},
                                                            {"betstake", 10},
                                                            {"bettotal", total},
                                                            {"version", global.version}}));
        tap(Role::level);
    }
}

TEST_F(Selector, FramesOnlyTheFirstCellsOfAWinsList) {
    const auto listing = [](Json cells, int count) {
        const Json win{{"paylineposition", cells}, {"totalsymbols", count}, {"paylineamt", 30}};
        return draw(balance, with(showing(spin(30), {freeIngot, plain, plain, plain, plain}),
                                  {{"paylinedata", Json::array({win})}}));
    };
    open("slot_calomir");
    tap(Role::level);
    // With a count of 3 the fourth position, 3, is ignored. The others count from 0 along rows of
    // five: 6 is 5 + 1 and so column 2 of row 2, and 14 is the last cell, column 5 of row 3.
    play(listing({0, 6, 14, 3}, 3));
    ASSERT_TRUE(until([&] { return screen->phase() == Phase::showingLines; }, 5));
    EXPECT_EQ(field().frames.markedCells(), (std::vector<slots::Cell>{{1, 1}, {2, 2}, {5, 3}}));
    EXPECT_EQ(picturesIn(*screen, "icon_YbB_002"), 1) << "the ingot is gold at the second level";
    EXPECT_FALSE(until([&] { return live(Role::spin); }, 0.4));
    EXPECT_TRUE(until([&] { return live(Role::spin); }, 0.2));

    play(listing({0, 15}, 2));
    EXPECT_NE(firstIn<Alert>(stage.root()), nullptr) << "there is no such cell";
    // The second draw shows the ingot too, so a count of 0 means that a draw that can't be read
    // isn't displayed at all.
    EXPECT_EQ(picturesIn(*screen, "icon_FengA_002"), 0);
}

TEST_F(Selector, BatsFlyOnceFromEachColumnWithAWild) {
    open("slot_calomir");
    // An index two below the wild's puts the wild two rows further down, in the third row. That is
    // why the second flock has to start at 205 + 2 * 137.
    play(draw(balance, showing(spin(0), {paidWild, plain, paidWild - 2, plain, plain})));
    tap(Role::spin);
    // The parent is kept and not a flock, since the flocks remove themselves and their parent is
    // still asked afterwards.
    Node* flocks = firstIn<slot_calomir_batFlying>(*screen)->parent();
    ASSERT_EQ(flocks->children().size(), 2u);
    EXPECT_EQ(flocks->children()[1]->y(), 205 + 2 * 137);
    stage.runFor(1.2);
    EXPECT_TRUE(flocks->children().empty());
}

TEST(CalomirCoins, EveryListEndsWithTheThirdOfItsOwnJackpot) {
    for (const auto& jackpot : slots::calomir::jackpots())
        for (const Name list : jackpot.lists) {
            EXPECT_EQ(list.back(), jackpot.letter) << list;
            // The addresses tell whether both loops are at the same jackpot, so jackpots() has to
            // give the same objects each time. A foreign letter may come up twice at most, or the
            // list would win two jackpots.
            for (const auto& each : slots::calomir::jackpots())
                EXPECT_EQ(std::ranges::count(list, each.letter) >= 3, &each == &jackpot) << list;
        }
}

TEST_F(Selector, CoinsShowTheJackpotBeforeItIsPaid) {
    const struct {
        int award;
        const char* board;  // null: no coins
    } cases[] = {{13, "txt_grandjpt"}, {5, "txt_majorjpt"}, {1, "txt_minorjpt"}, {6, "txt_minijpt"}, {7, nullptr}};
    open("slot_calomir");
    for (const auto& c : cases) {
        SCOPED_TRACE(c.award);
        // The bet is 80, so the new balance is -80 + 30 + 5'000 = 4'950 above the old one. While
        // the animation starts, neither the 30 nor the jackpot may show in the header.
        play(draw(balance + 4'950, spin(30), c.award, 5'000));
        if (c.board) {
            EXPECT_GE(pickAll<slot_calomir_bonusGame>(), 3);
            EXPECT_FALSE(live(Role::spin) || firstIn<jackpotAnimation>(*screen));
            ASSERT_TRUE(until([&] { return picturesIn(*screen, c.board) == 1; }, 4));
            EXPECT_EQ(textsIn(*firstIn<slot_calomir_bonusGame>(*screen)), std::vector{shownMoney(5'000)});
        }
        EXPECT_TRUE(until([&] { return firstIn<jackpotAnimation>(*screen); }, 6));
        EXPECT_EQ(header->getCredit(), balance - 80);
        EXPECT_LT(playToIdle(), 9);
        EXPECT_EQ(header->getCredit(), balance + 4'950);
    }
}

// The rules are opened while the bowl shakes. Then the coins and the jackpot lie over them, so they can't be closed.
TEST_F(Selector, AJackpotWaitsForNoRulesThatItCovers) {
    open("slot_calomir");
    play(draw(balance + 4'950, spin(30), cashAward, 5'000));
    ASSERT_TRUE(until([] { return assets.soundManager.isSfxPlaying(slots::calomir::bowlSound); }, 9));
    gameInfo.guideDisplay();
    pickAll<slot_calomir_bonusGame>();
    // The rules were opened and not closed again, so becoming idle in time shows that the payment
    // doesn't wait for them.
    EXPECT_LT(playToIdle(), 30);
    EXPECT_EQ(header->getCredit(), balance + 4'950);
}

}  // namespace
