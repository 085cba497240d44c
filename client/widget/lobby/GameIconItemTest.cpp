/*
 * Checks what a tile shows for a given entry. Each test hands entries to a list with a single tile
 * and reads the texts and images in its row. The entries are made from JSON and go through
 * `GameEntry::read`, as a server's would, and then through `GameMeters`. The tests of the jackpot
 * count ticks, because the meter moves once per tick and once more whenever a counter is built.
 */
#include "client/widget/lobby/GameIconItem.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/testing/ClientForTest.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace {

// A client with one visible tile and a pack of four pictures. Only "twin" has a second picture for
// the active state. All entries share `jackpots`, so a game that is handed over again meets its
// earlier meter.
struct OneTile : ClientForTest {
    explicit OneTile(bool hidesNegativePlayers = true)
        : ClientForTest("pellory", {"one", "other", "twin", "twin_active"}) {
        skin.hidesNegativePlayers = hidesNegativePlayers;
        list.rowSize({165, 165});
        list.size(200, 200);
    }

    List<ListedGame>::Item entry(const char* id, Json more) {
        Json game{{"gameid", id}, {"status", "active"}, {"onlineuser", {{"current", 5}}}};
        // Replaces whole top-level values: a new "onlineuser" takes the place of the default one
        // with its 5 players.
        game.update(more);
        GameEntry read;
        read.read(Fields(game));
        return std::make_shared<ListedGame>(read, jackpots);
    }
    List<ListedGame>::Item worth(Money jackpot, const char* id = "one") {
        return entry(id, {{"progjp", {{"b", jackpot}}}});
    }
    void hand(List<ListedGame>::Item game) { list.renew({std::move(game)}); }

    // Returns the texts on the tile, without the faint eights behind its digits.
    std::string words() {
        // The unlit eights have an alpha of 0.1, so the comparison with 1 leaves them out. The
        // number of players comes first, hence the "5 " at the start of most results.
        std::string shown;
        for (const Text* text : all<Text>(*list.row(0)))
            if (text->alpha() == 1 && !text->text().empty()) shown += text->text() + " ";
        return shown;
    }

    GameItemSkin skin;
    GameMeters jackpots{5};
    List<ListedGame>& list = nav.make<List<ListedGame>>([this] { return std::make_unique<GameIconItem>(skin); });
};

TEST(GameIconItem, CatchesUpWithEachJackpotByTheNextPoll) {
    // The count gains 2 per tick for 300 ticks, so 900 starts at 300. Building the counter makes
    // the first step, which gives 302, shown as "3 02"; after 299 more ticks it is at 900, and
    // after 359 at 1020. After 114 ticks it stands at 530, from where it has to cover 450 in the
    // next 300 ticks to reach 980.
    const struct {
        const char* name;
        Money first;
        int ticks;
        Money next;  // the next amount from the server; 0: none comes
        const char* game;
        int ticksAfter;
        const char* shown;
    } cases[] = {
        {"the count starts 600 below the amount", 900, 0, 0, "", 0, "5 3 02 "},
        {"it reaches the amount after five seconds", 900, 299, 0, "", 0, "5 9 00 "},
        {"it goes on after that", 900, 359, 0, "", 0, "5 10 20 "},
        {"it continues towards a higher amount", 900, 299, 980, "one", 150, "5 9 40 "},
        {"it reaches that by the next poll", 900, 114, 980, "one", 300, "5 9 80 "},
        {"it stands still if it has passed the new amount", 900, 314, 920, "one", 9, "5 9 30 "},
        {"it falls to a lower amount", 900, 314, 899, "one", 0, "5 8 99 "},
        {"another game's count isn't carried over", 900, 114, 980, "other", 0, "5 3 82 "},
        {"below 100 there are no large digits", 650, 0, 0, "", 0, "5 52 "},
        {"a small amount starts at zero", 300, 0, 0, "", 0, "5 1 "},
        {"beyond 32 bits", 9'000'000'000, 299, 0, "", 0, "5 90000000 00 "},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        OneTile tile;
        global.interval = 5'000;
        // Starts with a game that has no jackpot, so that the same tile has to change from no
        // counter to one.
        tile.hand(tile.entry("twin", Json::object()));
        tile.hand(tile.worth(c.first));
        tile.stage.runTicks(c.ticks);
        if (c.next) tile.hand(tile.worth(c.next, c.game));
        tile.stage.runTicks(c.ticksAfter);
        EXPECT_EQ(tile.words(), c.shown);
    }
}

TEST(GameIconItem, ContinuesTheCountOfAGameThatComesBack) {
    OneTile tile;
    const auto game = tile.worth(900);
    tile.hand(game);
    tile.stage.runTicks(9);
    tile.hand(tile.worth(5000, "other"));
    tile.stage.runTicks(50);
    tile.hand(game);
    // 302 at first, 320 after nine ticks, and 322 once the tile is built again. The 50 ticks that
    // the other game was shown don't count, since only the tile that shows a game moves its meter.
    EXPECT_EQ(tile.words(), "5 3 22 ");
}

TEST(GameIconItem, ShowsWhatItsEntrySays) {
    const struct {
        const char* name;
        Json entry;
        bool hidesNegative;
        // The second of two badges lies 25 below the first. Under maintenance, one centred badge
        // replaces the others, and the jackpot of 900 isn't shown because an inactive game gets no
        // meter.
        std::vector<double> badges;  // the y of the upper edge of each badge
        const char* words;
    } cases[] = {
        {"plain", Json::object(), true, {}, "5 "},
        {"hot", {{"feature", true}}, true, {-20}, "5 "},
        {"new and hot", {{"new", true}, {"feature", true}}, true, {-20, 5}, "5 "},
        {"under maintenance", {{"status", "maintenance"}, {"new", true}, {"progjp", {{"b", 900}}}}, true, {56.5}, "5 "},
        {"a negative number of players is hidden", {{"onlineuser", {{"current", -1}}}}, true, {}, ""},
        {"a negative number of players is shown", {{"onlineuser", {{"current", -1}}}}, false, {}, "-1 "},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        OneTile tile(c.hidesNegative);
        tile.hand(tile.entry("one", c.entry));
        std::vector<double> badges;
        // The game's picture lies at y 0, so this leaves just the badges.
        for (const Image* image : all<Image>(*tile.list.row(0)))
            if (image->texture() && image->y() != 0) badges.push_back(image->y());
        EXPECT_EQ(badges, c.badges);
        EXPECT_EQ(tile.words(), c.words);
    }
}

TEST(GameIconItem, MayShowOneBadge) {
    OneTile tile;
    tile.skin.hotHidesNew = true;
    // A jackpot of 0 is still a jackpot: the counter appears, with nothing in the first part and
    // "0" in the second.
    tile.hand(tile.entry("one", {{"new", true}, {"feature", true}, {"progjp", {{"b", 0}}}}));
    const auto images = all<Image>(*tile.list.row(0));
    // Both badges would have the same x, so counting the images there shows whether one was left
    // out.
    EXPECT_EQ(std::ranges::count_if(images, [](const Image* image) { return image->x() == -20; }), 1);
    EXPECT_EQ(tile.words(), "5 0 ");
}

TEST(GameIconItem, GreysAnInactiveGameUnlessThePackHasAPictureForIt) {
    OneTile tile;
    const struct {
        const char *game, *status;
        bool muted;
    } cases[] = {{"one", "active", false}, {"one", "comingsoon", true}, {"twin", "comingsoon", false}};
    for (const auto& c : cases) {
        tile.hand(tile.entry(c.game, {{"status", c.status}}));
        // The image at index 1 is the game's picture, the one that `putPicture` may grey.
        EXPECT_EQ(all<Image>(*tile.list.row(0)).at(1)->tone().saturation < 0, c.muted) << c.game << " " << c.status;
    }
}

TEST(GameIconItem, WritesTheLastDigitsSmallOnlyWhereTheyAreHundredths) {
    for (const auto& [brand, hundredths] : {std::pair{"pellory", true}, {"kavrel", false}}) {
        OneTile tile;
        global.country = brand;
        tile.hand(tile.worth(162807));
        const auto texts = all<Text>(*tile.list.row(0));
        // `putCounter` creates the two lit texts last, first the one for "1628" and then the one
        // for "07".
        const double last = texts.at(texts.size() - 1)->style().size, others = texts.at(texts.size() - 2)->style().size;
        EXPECT_EQ(last < others, hundredths) << brand;
    }
}

}  // namespace
