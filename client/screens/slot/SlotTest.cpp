#include "client/screens/slot/Slot.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/testing/BlankPackForTest.h"
#include "client/testing/ServerForTest.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/messages.h"
#include "engine/display/Renderer.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"
#include "engine/testing/AllocationsForTest.h"
#include "engine/ui/Alert.h"
#include "engine/ui/Navigator.h"

#include <gtest/gtest.h>
#include <unistd.h>

using slots::Role;

namespace {

constexpr Money balance = 10'000, bet = 15 * 10;

const std::vector<std::string> strip{"A", "F", "B", "G", "S1", "H", "D", "I", "E", "J", "K", "W1", "F", "C"};

Json forColumns(const Json& value) {
    Json columns;
    for (const char* column : {"1", "2", "3", "4", "5"}) columns[column] = value;
    return columns;
}

Json table() {
    return {{"user", {{"pointa", balance}}},
            {"game",
             {{"stakes", {5, 10, 50}},
              {"dfstake", 10},
              {"dfpayline", 15},
              {"reels", {{"normal", forColumns(strip)}, {"freespin", forColumns(strip)}}},
              {"reelsdisplay", forColumns({0, 1, 2})}}},
            {"jackpot", {{"progjp", {{"b", 100'000}}}, {"random", {{"m", 5'000}, {"s", 700}}}}}};
}

// Wins on one line of three equal symbols, or nothing.
Json spin(Money amount, int freeSpins = 0, std::vector<Json> freeGames = {}) {
    Json lines = Json::array();
    if (amount > 0)
        lines.push_back({{"paylinenumber", 2},
                         {"paylineposition", {1, 1, 1, 1, 1}},
                         {"paylinepattern", {1, 1, 1, 0, 0}},
                         {"paylineamt", amount},
                         {"paylinesymbol", "A"}});
    return {{"reelsdisplay", forColumns({0, 1, 2})},
            {"totalwinpaylines", lines.size()},
            {"paylinedata", lines},
            {"winamount", amount},
            {"freespin", freeSpins},
            {"freespindata", freeGames}};
}

Json draw(Money balanceAfter, Json game, int award = 0, Money awarded = 0) {
    game["matchid"] = "match";
    game["bonusid"] = "1";
    return {
        {"user", {{"pointa", balanceAfter}}}, {"game", game}, {"jackpot", {{"awards", award}, {"amount", awarded}}}};
}

constexpr int item = 20, cash = 1;

template <class T>
T* findIn(Node& node) {
    if (auto* found = dynamic_cast<T*>(&node)) return found;
    for (const auto& child : node.children())
        if (T* found = findIn<T>(*child)) return found;
    return nullptr;
}

class SlotTest : public testing::Test {
protected:
    SlotTest() {
        global.country = "tolvane_my_kiosk";
        global.lang = "eng";
        global.lobbyNav = &nav;
        global.refused = showError;
        folders::set({}, testing::TempDir() + "slots" + std::to_string(getpid()));
        assets.soundManager.start(stage.scope());
        BlankPackForTest common;
        common.add(picturesOf(*Enviroment::brand().skins));
        AssetList sounds;
        for (const char* name : {"btn_click", "fireworksound", "bgmusicfx"}) sounds.add(Asset::sound, name);
        for (const slots::SlotSpec* spec : slots::all())
            for (const slots::Cue& cue : spec->cues)
                if (cue.from == Media::Default) sounds.addNumbered(Asset::sound, cue.sound, spec->lines.count);
        common.add(sounds.list);
        common.load(assets.assetsManager, stage);
        common.load(assets.lobbyAssetsManager, stage);
    }
    ~SlotTest() override {
        nav.remove(gameInfo.gameid);
        stage.tick();
        assets.purge();
    }

    void open(const char* id) {
        const slots::SlotSpec& spec = *slots::find(id);
        BlankPackForTest pack;
        pack.add(assetsOf(spec));
        pack.load(assets.gameAssetsManager, stage);

        gameInfo.gameid = id;
        auto made = makeScreen(id);
        screen = made.get();
        nav.add(id, std::move(made));
        server.answer("initslot", table());
        screen->open();
        nav.show(id);
        stage.run(3);
        bar = findIn<ControlBar>(*screen);
        header = findIn<game_header>(*screen);
        findIn<GuidePager>(*screen)->visible(false);
    }

    bool tap(Node& button) {
        const bool reached = stage.tap(button);
        stage.run(2);
        return reached;
    }
    bool tap(Role role) { return tap(bar->button(role)); }
    bool live(Role role) { return stage.reachable(bar->button(role)); }
    int draws() const { return int(server.requests("drawslot").size()); }

    Buttons& button(Node& panel, int number) {
        for (const auto& child : panel.children())
            if (auto* found = dynamic_cast<Buttons*>(child.get()))
                if (number-- == 0) return *found;
        throw std::out_of_range("no such button");
    }
    // Closes a message or a prize.
    void confirm() {
        if (auto* message = findIn<Alert>(stage.root())) tap(message->button(0));
        if (auto* prize = findIn<jackpotprizeAnimation>(*screen)) tap(*findIn<Buttons>(*prize));
    }

    // Until the player can choose his stake again; he presses whatever must be confirmed.
    double secondsToIdle(double limit = 200) {
        int ticks = 0;
        while (!bar->button(Role::betPlus).touchable() && ticks < limit * ticksPerSecond) {
            if (auto* total = findIn<TotalWin>(*screen)) stage.tap(*findIn<Buttons>(*total));
            stage.tick();
            ++ticks;
        }
        return double(ticks) / ticksPerSecond;
    }

    Stage stage;
    Navigator& nav = stage.root().make<Navigator>();
    ServerForTest server;
    Screen* screen = nullptr;
    ControlBar* bar = nullptr;
    game_header* header = nullptr;
};

// ---- one paid spin each

struct Round {
    const char* name;
    Json reply;
    Money shown;           // by the header, once the player can bet again
    double seconds;        // until then
    bool offered = false;  // GAMBLE
};

const Money afterBet = balance - bet;

const Round rounds[] = {
    {"nothing is won", draw(afterBet, spin(0)), afterBet, 3.8},
    {"the next spin reveals a plain win", draw(afterBet + 200, spin(200)), afterBet, 4.85, true},
    {"a refusal gives the stake back", {{"status", "error"}, {"user", {{"pointa", balance}}}}, balance, 0},
    {"a reply without a window is a refusal", draw(balance, {{"winamount", 10}}), balance, 0},
    {"free games need no winning line", draw(afterBet + 30, spin(0, 2, {spin(30), spin(0)})), afterBet + 30, 17.8},
    {"fewer free games than announced", draw(afterBet + 50, spin(20, 15, {spin(30)})), afterBet + 50, 14.1},
    {"free games win more of them", draw(afterBet + 40, spin(20, 1, {spin(0, 1), spin(20)})), afterBet + 40, 18.9},
    {"a jackpot needs no winning line", draw(afterBet + 300, spin(0), cash, 300), afterBet + 300, 10.5},
    {"a jackpot of 40 ends", draw(afterBet + 40, spin(0), cash, 40), afterBet + 40, 9.5},
    {"a jackpot and free games", draw(afterBet + 330, spin(0, 1, {spin(30)}), cash, 300), afterBet + 330, 19.6},
    {"an item prize waits for nobody", draw(afterBet, spin(0), item, 8), afterBet, 3.8},
    {"an item prize and free games", draw(afterBet + 30, spin(0, 1, {spin(30)}), item, 8), afterBet + 30, 13},
};

TEST_F(SlotTest, EndsEachRoundOnTheServersBalance) {
    open("slot_velmoriad");
    for (const Round& round : rounds) {
        SCOPED_TRACE(round.name);
        global.credit = balance;
        server.answer("drawslot", round.reply);
        EXPECT_TRUE(tap(Role::spin));
        EXPECT_NEAR(secondsToIdle(), round.seconds, 0.1);
        EXPECT_EQ(header->getCredit(), round.shown);
        EXPECT_EQ(bar->gamble().visible(), round.offered);
        confirm();
        EXPECT_EQ(findIn<jackpotAnimation>(*screen), nullptr);
    }
    EXPECT_EQ(draws(), int(std::size(rounds)));
}

// The header takes a poll's balance when nothing is left to be revealed by the next spin.
TEST_F(SlotTest, ShowsPolledBalancesOnlyBetweenRounds) {
    struct {
        const char* name;
        Json reply;
        bool follows;
    } const cases[] = {
        {"after a loss", draw(afterBet, spin(0)), true},
        {"not after a win that is still to be revealed", draw(afterBet + 200, spin(200)), false},
        {"after a spin of which nobody knows whether it was played", {{"status", "lost"}}, true},
    };
    open("slot_velmoriad");
    const auto polled = [&](Money balance) {
        global.credit = balance;
        screen->updateGame({}, {});
        return header->getCredit() == balance;
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        server.answer("drawslot", c.reply);
        tap(Role::spin);
        EXPECT_TRUE(bar->button(Role::betPlus).touchable() || !polled(7'777));  // while the reels turn
        secondsToIdle();
        EXPECT_EQ(polled(8'888), c.follows);
        confirm();
    }
}

// Every game goes through everything that it can show, with nothing but what its record names.
class EachSlot : public SlotTest, public testing::WithParamInterface<const slots::SlotSpec*> {};

TEST_P(EachSlot, PlaysWithWhatItsRecordNames) {
    testing::internal::CaptureStderr();
    open(GetParam()->id.data());
    const Json wins = spin(60), retrigger = spin(20, GetParam()->free.award);
    for (const Json& game : {spin(0), spin(200), spin(60, 2, {wins, retrigger, wins})}) {
        global.credit = balance;
        server.answer("drawslot", draw(afterBet + 500, game));
        EXPECT_TRUE(tap(Role::spin));
        EXPECT_LT(secondsToIdle(), 60);
    }
    EXPECT_EQ(header->getCredit(), afterBet + 500);

    server.answer("drawslot", draw(afterBet + 200, spin(200)));
    tap(Role::spin);
    secondsToIdle();
    server.answer("initbonus", {{"game", {{"bettotal", 200}, {"initial", {"2S"}}, {"lastresult", {"2S"}}}}});
    EXPECT_TRUE(tap(bar->gamble()));
    stage.runFor(1);
    EXPECT_NE(findIn<DoubleUpPanel>(*screen), nullptr);
    EXPECT_EQ(testing::internal::GetCapturedStderr().find("Missing"), std::string::npos);
}

INSTANTIATE_TEST_SUITE_P(, EachSlot, testing::ValuesIn(slots::all()),
                         [](const auto& game) { return std::string(game.param->id); });

// ---- automatic play

// AUTO is switched on before the first spin and off again after some seconds; each spin loses after 3.8.
struct Switched {
    const char* name;
    double offAfter;
    int spins;
    double seconds;  // from then on until the player can bet again
};

const Switched switches[] = {
    {"while the reels turn: that spin ends", 2, 1, 1.8},
    {"in the pause: no further spin starts", 4.3, 1, 0},
    {"in the second spin", 6, 2, 2.6},
};

TEST_F(SlotTest, StopsAutomaticPlayWhenItIsSwitchedOff) {
    open("slot_velmoriad");
    for (const Switched& off : switches) {
        SCOPED_TRACE(off.name);
        const int before = draws();
        for (int i = 0; i < 3; ++i) server.answer("drawslot", draw(balance, spin(0)));
        tap(Role::automatic);
        stage.runFor(off.offAfter);
        tap(Role::automatic);
        EXPECT_NEAR(secondsToIdle(), off.seconds, 0.1);
        stage.runFor(5);
        EXPECT_EQ(draws() - before, off.spins);
    }
}

TEST_F(SlotTest, EndsAutomaticPlayWhenMoneyRunsOut) {
    open("slot_velmoriad");
    server.answer("drawslot", draw(bet - 1, spin(0)));
    tap(Role::automatic);
    stage.runFor(10);
    EXPECT_EQ(draws(), 1);
    EXPECT_NE(findIn<Alert>(stage.root()), nullptr);
    EXPECT_EQ(header->getCredit(), bet - 1);
    confirm();
    EXPECT_TRUE(live(Role::automatic) && live(Role::betPlus));
}

TEST_F(SlotTest, LandsAtOnceOnStopAndLeavesTheRestOfTheClientAlone) {
    open("slot_velmoriad");
    int polls = 0;
    stage.scope().motion().after(
        1, [&] { ++polls; }, 0);
    server.answer("drawslot", draw(afterBet, spin(0)));
    tap(Role::spin);
    stage.runFor(1.5);
    EXPECT_TRUE(tap(Role::spin));
    EXPECT_FALSE(live(Role::spin));
    EXPECT_NEAR(secondsToIdle(), 0.5, 0.1);
    stage.runFor(5);
    EXPECT_GE(polls, 6);
}

TEST_F(SlotTest, AllocatesNothingWhileItsReelsTurn) {
    open("slot_velmoriad");
    tap(Role::spin);  // refused, but by then all has been used once
    confirm();
    server.answer("drawslot", draw(afterBet, spin(0)));
    tap(Role::spin);
    stage.runFor(0.2);
    Canvas canvas;
    const auto tick = [&] {
        stage.tick();
        Renderer(canvas).draw(stage.root(), Stage::size, 1);
    };
    tick();
    const long before = allocations();
    for (int i = 0; i < 30; ++i) tick();
    EXPECT_EQ(allocations(), before);
}

// ---- double-up

TEST_F(SlotTest, DoublesAWinOrLosesIt) {
    open("slot_velmoriad");
    const Json opened{{"user", {{"pointa", afterBet}}},
                      {"game", {{"id", "game"}, {"matchid", "match"}, {"bonusid", "2"}, {"bettotal", 200}}}};
    const auto guessed = [](Money held) {
        return Json{{"user", {{"pointa", afterBet}}},
                    {"game", {{"matchid", "match"}, {"bonusid", "3"}, {"result", {{"winamt", held}, {"card", "2H"}}}}}};
    };
    const auto win = [&] {
        global.credit = balance;
        server.answer("drawslot", draw(afterBet + 200, spin(200)));
        tap(Role::spin);
        secondsToIdle();
    };

    win();
    EXPECT_TRUE(tap(bar->gamble()));  // refused: nothing was prepared
    confirm();
    EXPECT_TRUE(live(Role::spin));
    EXPECT_EQ(header->getCredit(), afterBet);

    server.answer("initbonus", opened);
    EXPECT_TRUE(tap(bar->gamble()));
    EXPECT_FALSE(live(Role::spin) || live(Role::betPlus));
    server.answer("playbonus", guessed(400));
    server.answer("collectmatch", {{"user", {{"pointa", afterBet + 400}}}});
    Node& panel = *findIn<DoubleUpPanel>(*screen);
    tap(button(panel, 0));
    stage.runFor(3);
    tap(button(panel, 6));
    secondsToIdle();
    EXPECT_EQ(header->getCredit(), afterBet + 400);
    const Json collected{{"gameid", "game"}, {"matchid", "match"}, {"bonusid", "3"}, {"version", global.version}};
    EXPECT_EQ(server.requests("collectmatch").at(0), collected);

    win();
    server.answer("initbonus", opened);
    tap(bar->gamble());
    server.answer("playbonus", guessed(0));
    tap(button(*findIn<DoubleUpPanel>(*screen), 0));
    EXPECT_NEAR(secondsToIdle(), 2.4, 0.1);
    EXPECT_EQ(header->getCredit(), afterBet);
    EXPECT_TRUE(live(Role::automatic) && !bar->gamble().visible());
}

TEST_F(SlotTest, LeavesNothingRunningBehind) {
    open("slot_velmoriad");
    server.answer("drawslot", draw(balance, spin(50, 3, {spin(30), spin(30), spin(30)})));
    tap(Role::spin);
    stage.runFor(9);
    backToLobby();
    screen = nullptr;
    stage.runFor(60);
    EXPECT_FALSE(assets.soundManager.isBgSndPlaying("slot_velmoriad_freegame_bgMusic"));
}

}  // namespace
