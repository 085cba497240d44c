#include "client/assets.h"
#include "client/testing/ClientForTest.h"
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/MysterySymbol.h"

namespace {

struct ScrollCase {
    const char *name, *data;
    const char* restsOn;  // null: the scroll isn't shown
};

const ScrollCase scrollCases[] = {
    {"a list", R"({"bonus_reelset":["A","B","C"],"bonus_position":2,"bonus_symbol":"C"})", "C"},
    {"an object by places", R"({"bonus_reelset":{"0":"A","1":"B"},"bonus_position":"1","bonus_symbol":"B"})", "B"},
    {"a place beyond it", R"({"bonus_reelset":["A"],"bonus_position":7,"bonus_symbol":"A"})", nullptr},
    {"another symbol than pays", R"({"bonus_reelset":["A","B"],"bonus_position":0,"bonus_symbol":"B"})", nullptr},
    {"nothing", "null", nullptr},
};

TEST(Mystery, ScrollsOnlyToTheSymbolThatPays) {
    for (const auto& c : scrollCases) {
        SCOPED_TRACE(c.name);
        slots::DrawResult result;
        const auto scroll = decodeMystery({{"bonusdata", Json::parse(c.data)}}, result).scroll;
        ASSERT_EQ(scroll.has_value(), c.restsOn != nullptr);
        if (scroll) { EXPECT_EQ(scroll->at(1), c.restsOn); }
    }
}

using MysteryGames = SlotForTest;

// A free game that wins by its mystery symbol alone.
Json expansionOver(const Json& columns, const char* symbol) {
    const Json expansion = {{"paylinenumber", -1},
                            {"paylineposition", {1, 1, 2, 1, 3}},
                            {"paylinepattern", columns},
                            {"paylineamt", 200},
                            {"paylinesymbol", symbol}};
    Json game = SlotForTest::spin(200);  // a win with fewer than three scatters on the reels
    game["paylinedata"] = Json::array({expansion});
    game["totalwinpaylines"] = 1;
    return game;
}

TEST_F(MysteryGames, DrawTheirSymbolAndFillItsColumns) {
    open("slot_jorrelin");
    const Json game = expansionOver({1, 0, 1, 0, 1}, "");
    const Json drawn = {{"bonus_reelset", {"B", "A", "C", "D"}}, {"bonus_position", 0}, {"bonus_symbol", "B"}};
    play(draw(balance + 600, with(spin(100, 1, {game}), {{"bonus", 1}, {"bonusdata", drawn}})));

    const auto scroll = [&]() -> StripReel* {
        for (const auto& child : screen->children())
            if (child.get() != &field().reels)
                if (auto* reel = firstIn<StripReel>(*child)) return reel;
        return nullptr;
    };
    ASSERT_TRUE(until(scroll));
    stage.runFor(3);
    EXPECT_TRUE(assets.soundManager.isSfxPlaying("slot_jorrelin_iconLoop"));
    stage.runFor(2);
    EXPECT_FALSE(assets.soundManager.isSfxPlaying("slot_jorrelin_iconLoop"));
    ASSERT_TRUE(scroll());
    EXPECT_EQ(scroll()->shownAt(1) + scroll()->shownAt(2) + scroll()->shownAt(3), "DBA");

    std::vector<slots::Cell> filled;
    for (const int column : {1, 3, 5})
        for (const int row : {1, 2, 3}) filled.push_back({column, row});
    EXPECT_TRUE(until([&] { return field().frames.markedCells() == filled; }));
}

TEST_F(MysteryGames, PlayASoundForTheNumberOfColumnsThatTheirSymbolFills) {
    const struct {
        Json columns;
        const char *symbol, *sound;
    } cases[] = {{{1, 1, 1, 1, 1}, "H", "slot_jorrelin_win5"},
                 {{1, 1, 0, 1, 1}, "A", "slot_jorrelin_win4"},
                 {{1, 0, 1, 0, 1}, "A", "slot_jorrelin_captain"}};
    for (const auto& [columns, symbol, sound] : cases) {
        SCOPED_TRACE(sound);
        open("slot_jorrelin");
        play(draw(balance + 600, with(spin(0, 1, {expansionOver(columns, symbol)}), {{"bonus", 1}})));
        EXPECT_TRUE(until([&] { return assets.soundManager.isSfxPlaying(sound); }, 30));
    }
}

TEST_F(MysteryGames, PlayAClipOnTheScattersThatWinThem) {
    const struct {
        const char* game;
        int games;
        const char* clip;  // the clip that plays after a while
    } cases[] = {{"slot_amberquist", 1, "scatterLoop_"},
                 {"slot_korvellon", 1, "flowerScatter_"},
                 {"slot_korvellon", 0, "flower_"}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.clip);
        open(c.game);
        play(draw(balance, spin(50, c.games, {spin(0)})));  // a win of 50 puts a "W1" on top of the first column
        ASSERT_TRUE(until([&] { return !field().frames.markedCells().empty(); }, 30));
        stage.runFor(0.6);
        const auto frames = assets.gameAssetsManager.frames(c.clip);
        EXPECT_TRUE(std::ranges::any_of(all<Clip>(field().frames), [&](const Clip* clip) {
            return clip->visible() && std::ranges::count(frames, clip->texture()) > 0;
        }));
    }
}

TEST_F(MysteryGames, PlayTheSoundOfALineOnlyAfterTheFirstPass) {
    open("slot_jorrelin");
    play(draw(balance, spin(100)));
    ASSERT_TRUE(until([&] { return !field().frames.markedCells().empty(); }, 30));
    const auto sounds = [] { return assets.soundManager.isSfxPlaying("slot_jorrelin_winline"); };
    EXPECT_FALSE(until(sounds, 2));
    EXPECT_TRUE(until(sounds, 0.2));  // when the lines are shown for the second time
}

}  // namespace
