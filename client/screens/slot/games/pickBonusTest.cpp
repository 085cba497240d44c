// Tests bonuses in which the player picks, shoots or turns a wheel.
#include "client/assets.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/freeGameContainer.h"
#include "client/widget/slot/games/slot_rostavel_bonusGame.h"
#include "client/widget/slot/reels/ReelPick.h"
#include "client/widget/slot/RevealStage.h"

#include <cmath>

namespace {

// Plays prepared draws through slot games with a bonus, and checks what the bonus stages show, how
// long they take and how the balance moves. A test opens a game, gives play() a draw whose spin
// carries the bonus data, and waits for the widget that belongs to it. It then touches live
// buttons itself or leaves that to playUntil, while secondsUntil lets time pass without a touch of
// its own. Widgets are looked up from the screen again and again, because a stage goes away when
// its bonus ends.
class PickBonus : public SlotForTest {
protected:
    using Texts = std::vector<std::string>;

    static Json bonusWith(const Json& data) {
        return draw(balance, with(spin(40, 1, {spin(0)}), {{"bonus", 1}, {"bonusdata", data}}));
    }

    template <class Stage>
    Stage* opened() {
        until([this] { return firstIn<Stage>(*screen); }, 30);
        stage.runTicks(2);
        return firstIn<Stage>(*screen);
    }

    // The answer holds only for this moment, as buttons go dead while something moves. The tests
    // therefore ask again after each touch instead of keeping the list.
    std::vector<PictureButton*> liveIn(Node& node) {
        auto buttons = buttonsIn(node);
        std::erase_if(buttons, [this](PictureButton* button) { return !stage.reachable(*button); });
        return buttons;
    }

    // The player presses every button that a stage offers.
    void playUntil(const std::function<bool()>& reached) {
        // The condition is tested before each tick, so nothing is pressed once it holds. After 60
        // seconds of stage time the loop ends without a failure, so a test that depends on the
        // condition has to check it afterwards.
        for (int tick = 0; !reached() && tick < 60 * ticksPerSecond; ++tick) {
            Node* shown = firstIn<RevealStage>(*screen);
            if (!shown) shown = firstIn<slot_rostavel_bonusGame>(*screen);
            if (!shown) shown = firstIn<ReelPick>(*screen);
            if (shown && !liveIn(*shown).empty()) stage.tap(*liveIn(*shown).front());
            stage.tick();
        }
    }

    // Gives 0 if the condition holds already and 60 if it doesn't come true in time, which then
    // misses the expected duration.
    double secondsUntil(const std::function<bool()>& reached) {
        int ticks = 0;
        for (; !reached() && ticks < 60 * ticksPerSecond; ++ticks) stage.tick();
        return double(ticks) / ticksPerSecond;
    }
};

TEST_F(PickBonus, TheWheelRestsOnTheFieldThatWasDrawn) {
    const struct {
        Json position;
        // Positions 0 to 35 are steps of 10 degrees from 31: position 6 gives 31 + 60 = 91, and 35
        // gives 31 + 350 = 381, which is 21 after a full turn. The number 36, the string "6" and
        // null are no such positions and have to end at 183.
        double angle;
    } wheelCases[] = {{6, 91}, {0, 31}, {7, 101}, {35, 21}, {36, 183}, {"6", 183}, {nullptr, 183}};
    for (const auto& [position, angle] : wheelCases) {
        SCOPED_TRACE(position.dump());
        open("slot_rostavel");
        play(bonusWith({{"wheel_position", position}, {"freespin", 15}, {"multiplier", 3}}));
        auto* wheel = opened<slot_rostavel_bonusGame>();
        ASSERT_TRUE(wheel);
        stage.runTicks(300);
        EXPECT_EQ(wheel->angle(), Angle{}) << "it waits for the player";
        tap(*liveIn(*wheel).at(0));
        EXPECT_NEAR(secondsUntil([&] { return !liveIn(*wheel).empty(); }), 6, 0.1);
        // Adding 360 before taking the remainder turns an angle such as -10 into 350, and full
        // turns made on the way drop out.
        EXPECT_NEAR(std::fmod(wheel->angle().degrees() + 360, 360), angle, 0.01);
        EXPECT_EQ(textsIn(*wheel), (Texts{"15", "3"}));
        EXPECT_LT(playToIdle(), 30);
    }
}

TEST_F(PickBonus, ThePenaltyWinsTheFirstPrizeOfEachListWhateverIsTouched) {
    const Json lists = {{"freespin", {10, 5, 6, 8, 12, 15}}, {"multiplier", {4, 2, 2, 3, 3, 5}}};
    const struct {
        std::size_t touched;  // index of the target; the targets at the top come first
        double flight;
    } shotCases[] = {{0, 1.2}, {2, 2.5}, {3, 1.3}, {5, 1}};
    for (const auto& [touched, flight] : shotCases) {
        SCOPED_TRACE(touched);
        open("slot_ulvarine");
        play(bonusWith({{"display_pick", lists}, {"multiplier", 4}}));
        const auto live = [this] { return liveIn(*firstIn<RevealStage>(*screen)); };
        const auto waits = [&] { return !live().empty(); };
        ASSERT_TRUE(opened<RevealStage>());
        tap(*live().at(touched));
        // The first shot takes about 5.5 seconds whichever target is touched. Only the second
        // depends on the target: for target 2 it is 2.5 + 0.5 = 3 seconds.
        EXPECT_NEAR(secondsUntil(waits), 5.5, 0.1);
        tap(*live().at(0));
        ASSERT_EQ(live().size(), 6u);
        tap(*live().at(touched));
        EXPECT_NEAR(secondsUntil(waits), flight + 0.5, 0.1);
        ASSERT_EQ(live().size(), 1u) << "no second shot";
        tap(*live().at(0));
        EXPECT_EQ(textsIn(*firstIn<RevealStage>(*screen)), (Texts{"10", "4"}));
        EXPECT_LT(playToIdle(), 30);
    }
}

TEST_F(PickBonus, NoFreeGameOpensTheWheelOrThePenaltyAgain) {
    for (const char* game : {"slot_rostavel", "slot_ulvarine"}) {
        SCOPED_TRACE(game);
        open(game);
        // This free game carries the bonus flag itself and wins one more game. The flag must not
        // open the stage again, and the further game makes `played` reach 2.
        const Json again = with(spin(30, 1), {{"bonus", 1}});
        play(draw(balance, with(spin(40, 1, {again, spin(0)}), {{"bonus", 1}})));
        playUntil([this] { return field().round.inFree; });
        ASSERT_TRUE(field().round.inFree);
        // Only time passes here. playUntil would press a reopened stage away and so hide it.
        EXPECT_TRUE(until([this] { return screen->phase() == Phase::idle; }, 30)) << "without a touch";
        EXPECT_EQ(field().round.played, 2);
    }
}

TEST_F(PickBonus, TheMusicOfTheRulesEndsWithTheNextFreeGame) {
    const struct {
        const char *game, *ofRules, *ofFreeGames;
    } cases[] = {{"slot_ulvarine", "slot_ulvarine_bgMusic", "slot_ulvarine_freeGameMusic"},
                 {"slot_dormelin", "slot_dormelin_bgMusic", "slot_dormelin_freegame_bgMusic"}};
    const auto sounds = [](const char* music) { return assets.soundManager.isBgSndPlaying(music); };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.game);
        open(c.game);
        play(draw(balance, spin(20, 2, {spin(30), spin(30)})));
        ASSERT_TRUE(until([&] { return sounds(c.ofFreeGames); }, 60));
        // The first call opens the rules and the second closes them, but their music has to go on
        // until a free game starts.
        gameInfo.guideDisplay();
        gameInfo.guideDisplay();
        EXPECT_TRUE(sounds(c.ofRules) && !sounds(c.ofFreeGames));
        EXPECT_TRUE(until([&] { return sounds(c.ofFreeGames); }, 10)) << "with the next game";
        EXPECT_FALSE(sounds(c.ofRules));
    }
}

TEST_F(PickBonus, TheBoxNamesTheWinThatBringsFreeGamesUntilTheyStart) {
    for (const char* game : {"slot_rostavel", "slot_gorsaline", "slot_dormelin"}) {
        SCOPED_TRACE(game);
        open(game);
        play(bonusWith({}));
        playUntil([this] { return firstIn<freeGameContainer>(*screen) != nullptr; });
        const auto& box = *firstIn<PayLineBox>(*screen);
        EXPECT_TRUE(box.visible());
        ASSERT_TRUE(until([this] { return field().round.played == 1; }));
        EXPECT_FALSE(box.visible());
    }
}

TEST_F(PickBonus, AStageShowsWhatTheDrawWonIfItsListCantBeUsed) {
    const struct {
        const char* game;
        Json list;
        // The texts the stage must end with: "7" is the number of games the spin won, "4" the
        // multiplier in the data and 400 the bonus amount. In the second case the first entries
        // are null and "four", neither of them a number, so both prizes come from the draw.
        Texts last;
    } listCases[] = {{"slot_ulvarine", nullptr, {"7", "4"}},
                     {"slot_ulvarine", {{"freespin", {nullptr, 5}}, {"multiplier", {"four", 2}}}, {"7", "4"}},
                     {"slot_elmaquin", {1, 2, 3, 4}, {"7", shownMoney(400)}},
                     {"slot_elmaquin", {"freespin_3", "freespin_4", "freespin_5"}, {"7", shownMoney(400)}}};
    for (const auto& [game, list, last] : listCases) {
        SCOPED_TRACE(game + list.dump());
        open(game);
        const Json data = {{"display_pick", list}, {"multiplier", 4}};
        play(draw(balance, with(spin(40, 7, {spin(0)}), {{"bonus", 1}, {"bonusamt", 400}, {"bonusdata", data}})));
        Texts seen;
        playUntil([&] {
            // Copied at each check, because the stage may be gone when the bar of the free games
            // appears. The last copy is what it showed at the end.
            if (auto* shown = firstIn<RevealStage>(*screen)) seen = textsIn(*shown);
            return firstIn<freeGameContainer>(*screen) != nullptr;
        });
        ASSERT_GE(seen.size(), last.size());
        EXPECT_EQ(Texts(seen.end() - std::ssize(last), seen.end()), last);
        EXPECT_LT(playToIdle(), 30);
    }
}

TEST_F(PickBonus, AJackpotBesideABonusIsCountedOnceAndTheBonusPlayed) {
    const struct {
        const char* game;
        Money line, bonus;
        int games;
    } jackpotCases[] = {{"slot_rostavel", 40, 0, 1},   {"slot_rostavel", 0, 0, 1},    {"slot_ulvarine", 40, 0, 1},
                        {"slot_dervanth", 50, 0, 15},  {"slot_dervanth", 50, 0, 10},  {"slot_dervanth", 0, 0, 15},
                        {"slot_elmaquin", 40, 400, 1}, {"slot_elmaquin", 40, 400, 0}, {"slot_elmaquin", 0, 400, 0}};
    for (const auto& [game, line, bonus, games] : jackpotCases) {
        SCOPED_TRACE(testing::Message() << game << ' ' << line << ' ' << games);
        open(game);
        // Needs the opened game, whose number of lines sets the bet. For elmaquin with one game,
        // 40 + 400 + 30 + 5'000 = 5'470 is added to what the bet leaves; without a game the 30
        // drops out.
        const Money after = balance - 10 * field().spec.lines.count + line + bonus + (games > 0 ? 30 : 0) + 5'000;
        const Json won = with(spin(line, games, {spin(30)}), {{"bonus", 1}, {"bonusamt", bonus}});
        play(draw(after, won, cashAward, 5'000));
        Money before = header->getCredit();
        // The condition runs once per tick and so sees each step of the header. A step above 50
        // would mean that an amount such as the jackpot arrived in one piece, and a step down that
        // something was taken back.
        playUntil([&] {
            const Money now = header->getCredit();
            EXPECT_TRUE(now >= before && now - before <= 50) << "it jumps from " << before << " to " << now;
            before = now;
            return screen->phase() == Phase::idle;
        });
        EXPECT_EQ(screen->phase(), Phase::idle);
        EXPECT_EQ(header->getCredit(), after);
        EXPECT_EQ(field().round.played, std::min(games, 1));
    }
}

TEST_F(PickBonus, FreeGamesWonByWildsWaitForATouchAndThoseWonByScattersDont) {
    const struct {
        const char* name;
        Money amount;  // the win; 50 puts a wild among the won cells
        int games;
        // 15 and 20 games are won by wilds, 10 by scatters and 7 by neither. Only the 15 wait,
        // since the 20 come without a wild to touch.
        bool waits;
    } joustCases[] = {{"wild games", 50, 15, true},
                      {"scatter games", 50, 10, false},
                      {"wild games without a wild to touch", 10, 20, false},
                      {"a number of games that neither wilds nor scatters win", 50, 7, false}};
    for (const auto& c : joustCases) {
        SCOPED_TRACE(c.name);
        open("slot_dervanth");
        play(draw(balance + 30, with(spin(c.amount, c.games, {spin(30)}), {{"bonusdata", {{"freespin", c.games}}}})));
        const auto bar = [this] { return firstIn<freeGameContainer>(*screen); };
        EXPECT_EQ(until(bar, 20), !c.waits);
        if (c.waits) {
            tap(*liveIn(*firstIn<ReelPick>(*screen)).at(0));
            EXPECT_NEAR(secondsUntil(bar), 3, 0.1);
        }
        ASSERT_TRUE(bar());
        EXPECT_EQ(textsIn(*bar()).at(0), std::to_string(c.games));
        EXPECT_LT(playToIdle(), 30);
        EXPECT_EQ(header->getCredit(), balance + 30);
    }
}

TEST_F(PickBonus, ABonusAmountIsAddedToTheWinBeforeBothAreCountedIntoTheBalance) {
    open("slot_elmaquin");
    const Money afterBet = balance - 200;
    play(draw(afterBet + 440, with(spin(40), {{"bonus", 1}, {"bonusamt", 400}})));
    ASSERT_TRUE(opened<RevealStage>());
    // The condition does the touching itself and ends as soon as the stage has gone, so that the
    // time measured next starts at that moment.
    until([this] {
        auto* lamps = firstIn<RevealStage>(*screen);
        if (lamps && !liveIn(*lamps).empty()) stage.tap(*liveIn(*lamps).front());
        return !lamps;
    });
    // These two measurements follow on from each other: the bar reaches 40 + 400 = 440 after 20
    // ticks, and the header moves a second later.
    EXPECT_NEAR(secondsUntil([this] { return bar->shownWin() == shownMoney(440); }), 20. / ticksPerSecond, 0.05);
    EXPECT_NEAR(secondsUntil([&] { return header->getCredit() != afterBet; }), 1, 0.05);
    EXPECT_LT(playToIdle(), 1);
    EXPECT_EQ(header->getCredit(), afterBet + 440);
}

}  // namespace
