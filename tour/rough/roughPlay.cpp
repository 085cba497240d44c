#include "tour/rough/roughPlay.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/game_header.h"
#include "client/widget/loadingScreen.h"
#include "engine/device/Device.h"
#include "engine/motion/Random.h"
#include "engine/ui/Alert.h"
#include "engine/ui/Navigator.h"
#include "engine/ui/PopUps.h"
#include "media/packs/contents.h"
#include "operator/lobby.h"
#include "records/Brand.h"
#include "records/catalogue.h"
#include "records/skins/BrandSkins.h"
#include "records/skins/LoginSkin.h"
#include "tour/reading.h"
#include "tour/rough/HiddenResults.h"
#include "tour/rough/RandomFingers.h"
#include "tour/rough/RepeatedTaps.h"
#include "tour/rough/ServerFaults.h"
#include "tour/rough/Witness.h"
#include "tour/tables/Play.h"
#include "tour/tiles.h"

#include <sys/resource.h>
#include <optional>

namespace {

class RoughPlay {
public:
    RoughPlay(World& world, std::string_view screen, std::uint64_t seed)
        : world(world), brand(brandOf(global.country)), screen(screen), random(seed), faults(world, seed) {}

    void play() {
        must(reach(screen), "the screen can't be reached");
        const int decimals = global.decimal;
        playWithHiddenResults();
        playWithCoincidences();
        world.restart();  // the unlucky server may have made the lobby's polls rare
        must(reach(screen), "the screen can't be reached again");
        faults.setMood(ServerFaults::Mood::raging);
        fumbleFor(roughSeconds);
        const bool ousted = random.chance(0.25);  // a login on another device ends the player's session
        if (ousted) world.server.openSession("mira");
        fumbleFor(lastSeconds);
        faults.setMood(ServerFaults::Mood::calm);

        must(faults.bookedTwice().empty(), faults.bookedTwice() + " was booked twice");
        mustReachLobby();
        mustLeaveNothing();
        // Starts the client anew in three cases in which the lobby may rightly show an old balance. After a login on
        // another device, the lobby gets no news. In a room lobby, the home page may lie beneath a list of tables. And
        // a damaged login may have changed the number of decimals.
        if (ousted || brand.skins->roomLobby || global.decimal != decimals) {
            world.restart();
            mustReachLobby();
        }
        mustShowBalance();
        tapOnAndOn();
    }

private:
    static constexpr double tapSeconds = 180;
    static constexpr double hiddenResultSeconds = 180, playOnSeconds = 600;
    static constexpr double tableSeconds = 90;  // by then a table that the player has left has ended the player's round
    static constexpr int mostPresses = 40;
    static constexpr double coincidenceSeconds = 450;
    static constexpr int usualInterval = 5'000;  // ms between a lobby's polls
    static constexpr double roughSeconds = 280, lastSeconds = 20, straySeconds = 3;
    static constexpr double searchSeconds = 1800;  // long, since dozens of free games may have to end first
    static constexpr double pollSeconds = 6;       // by then the lobby shows a balance that has just changed
    static constexpr double unluckyPoll = 115;     // as `pollSeconds`, but two replies in a row may come too late
    static constexpr double quietSeconds = 50;     // by then the latest reply has come, and the reply to a later poll

    double now() const { return double(world.stage.ticker().now()) / ticksPerSecond; }

    // If the fingers lead to another screen, they go on there for a moment. Then the player goes back to `screen`.
    void fumbleFor(double seconds) {
        double lastThere = now();
        for (const double end = now() + seconds; now() < end;) {
            if (world.screen() == screen) {
                const bool fillsIn = freeOn(brand.loginId) && random.chance(0.05);
                fillsIn ? logIn() : fingers.fumble();
                if (world.screen() != screen) fingers.shun();
                lastThere = now();
            } else if (now() < lastThere + straySeconds) {
                fingers.fumble();
            } else {
                stepTowards(screen);
            }
        }
    }

    // ---- coincidences

    // Gives the player, by turns, enough money for any bet, and only enough for one more bet. Does so only where the
    // client learns its new balance within a round.
    void fillOrEmptyPurse() {
        if (global.interval > usualInterval) return;
        const std::string_view wallet = world.walletOf(screen);
        const Money has = world.balance(screen);
        if (has < Witness::fortune) return world.server.transact("mira", {"topup", Witness::fortune, wallet});
        world.server.transact("mira", {"withdrawal", has - stake - random.below(int(stake)), wallet});
    }

    void sleep() { world.stall(1 + random.below(60)); }

    void logInElsewhere() {
        world.server.openSession("mira");
        ousted = true;
    }

    void openLink() {
        if (brand.skins->login->launch == Launch::Query)
            device::launched("sessionKey=" + world.server.openSession("mira"));
    }

    void restart() { world.restart(); }

    // Plays while other things happen at random moments, such as a top-up.
    void playWithCoincidences() {
        static constexpr void (RoughPlay::*events[])() = {
            &RoughPlay::fillOrEmptyPurse, &RoughPlay::fillOrEmptyPurse, &RoughPlay::sleep,
            &RoughPlay::logInElsewhere,   &RoughPlay::openLink,         &RoughPlay::restart};
        faults.setMood(ServerFaults::Mood::unlucky);
        world.restart();  // from now on the lobby polls as often as the unlucky server wants
        witness.emplace(world, faults);
        for (const double end = now() + coincidenceSeconds; now() < end;) {
            if (random.chance(0.01)) (this->*random.oneOf(events))();
            ousted = ousted && world.screen() != brand.loginId;
            if (world.screen() != screen)
                stepTowards(screen);
            else if (!ousted && random.chance(0.01))
                goElsewhere();
            else
                playOn();
        }
        faults.setMood(ServerFaults::Mood::calm);
        witness.reset();
        world.server.transact("mira", {"topup", standin::startMoney, world.walletOf(screen)});
    }

    // The player touches something. If this has sent a request of the game, the player sometimes watches for a while.
    void playOn() {
        const std::string before = faults.latest().request;
        const auto asked = [&] { return faults.latest().request != before; };
        const bool begins = !world.server.isInRound("mira");
        begins&& random.chance(0.2) ? fingers.playAgain(asked) : fingers.fumble(RandomFingers::Header::spared);
        if (!asked() || ousted) return;
        const Money paid = movedBy(world.server.ledger(), faults.latest().request).paid;
        if (paid > 0) stake = paid;
        if (paid > 0 && begins) fingers.learn();
        // The worst case is a player who can only just afford a hand, and gets a top-up in the middle of that hand.
        const bool inHand = world.server.isInRound("mira"), rich = world.balance(screen) >= Witness::fortune;
        if (random.chance(inHand ? (rich ? 0 : 0.8) : (rich ? 0.5 : 0.2))) fillOrEmptyPurse();
        if ((paid > 0 || !begins) && random.chance(0.5)) lookOn();
    }

    // The player touches nothing. Soon the true balance must be shown, unless the game waits for the player, or the
    // player still has to take a win.
    void lookOn() {
        witness->rest(random.below(15));
        if (world.server.isInRound("mira")) return;
        const Money won = movedBy(world.server.ledger(), faults.latest().request).won;
        const game_header* header = nullptr;
        Money shown = 0, held = 0;
        const auto settled = [&] {
            header = world.find<game_header>();
            if (!header || world.screen() != screen) return true;
            shown = header->getCredit(), held = world.balance(screen);
            return shown == held || won > 0;
        };
        if (witness->restUntil(settled, 60)) return;
        const bool waits = !header->canLeave() || global.interval > usualInterval;
        must(waits, "the player sees " + world.written(shown) + " instead of " + world.written(held) + " after " +
                        faults.latest().action);
    }

    // Goes from a game to the lobby, or from a lobby into a game.
    void goElsewhere() {
        const bool inGame = findGame(screen);
        const std::string there(inGame ? brand.lobbyId : std::string_view(random.oneOf(standin::firstList(brand)).id));
        if (there == screen) return;
        for (const double end = now() + 30; !freeOn(there) && now() < end;) stepTowards(there);
        if (!freeOn(there)) return;
        if (!inGame)
            for (const double end = now() + 20; world.screen() == there && now() < end;) playOn();
        else if (world.runUntil([this] { return world.deposits() == 0; }, 10))
            mustShowBalance(unluckyPoll);
    }

    // ---- replies that never come or can't be read

    void playWithHiddenResults() {
        HiddenResults hidden(world);
        for (const double end = now() + hiddenResultSeconds; now() < end;) {
            const Place asked = place();
            world.screen() == screen ? fingers.fumble() : stepTowards(screen);
            if (!hidden.begins()) continue;
            const bool stays = hidden.forGood() ? getUnreadableReplies(hidden, asked) : getNoReply(hidden, asked);
            if (!stays) mustFindBalance();
            hidden.end();  // only now: no call on the player's way out may be lost, too
        }
    }

    // Where the player made the call: in a game, or in a pop-up over the lobby.
    struct Place {
        std::string screen;
        NodeLink popUp;
    };

    Place place() const {
        const auto popUps = PopUps::of(world.stage).children();
        const bool opened = world.screen() == brand.lobbyId && !popUps.empty();
        return {world.screen(), NodeLink(opened ? popUps.back().get() : nullptr)};
    }

    bool hasLeft(const Place& place) const { return world.screen() != place.screen || place.popUp.away(); }

    void mustFindBalance() {
        mustReachLobby();
        world.run(quietSeconds);
        mustShowBalance();
    }

    // The player has paid, and gets no reply. The next press, however late, must show what was paid for, and cost
    // nothing more. Returns false if the player leaves.
    bool getNoReply(const HiddenResults& hidden, const Place& asked) {
        const standin::Call call = hidden.call();
        world.run(3);
        must(hasLeft(asked) || world.showsWaiting(), "nothing shows that the player waits for " + call.action);
        world.run(45);
        readMessages();
        return !random.chance(0.2) && askAgain(hidden, asked);
    }

    void readMessages() {
        while (Alert* message = world.find<Alert>()) {
            // A finger that was down when the message came may have opened something over it.
            if (!world.stage.tap(message->button(0))) seeker.tryNext();
            world.run(0.5);
        }
    }

    // The player gets two messages that something went wrong, and never learns the result. The player must see the true
    // balance, and must be able to bet again without leaving the game. Returns false if the player leaves.
    bool getUnreadableReplies(const HiddenResults& hidden, const Place& asked) {
        if (hasLeft(asked)) return false;
        const standin::Call call = hidden.call();
        const auto mustHearOfIt = [&] {
            must(world.runUntil([&] { return world.find<Alert>() != nullptr; }, 5),
                 "no message says that " + call.action + " failed");
            readMessages();
        };
        mustHearOfIt();
        for (int presses = 0; !hidden.answered() && presses < mostPresses; ++presses) {
            fingers.tapAgain();
            world.run(0.5);
            if (hasLeft(asked)) return false;
        }
        must(hidden.answered(), "no button repeats " + call.action);
        mustHearOfIt();
        if (const NodeLink game(world.find<game_header>()); game.get()) mustPlayOn(hidden, call, game);
        return true;
    }

    // The part of the balance that the header doesn't show yet: when a player has left a table, the money from that
    // table is shown with the next round.
    Money unseen(const game_header& header) const { return world.balance(world.screen()) - header.getCredit(); }

    void mustPlayOn(const HiddenResults& hidden, const standin::Call& call, const NodeLink& game) {
        const auto balanced = [&] {
            const auto* header = dynamic_cast<const game_header*>(game.get());
            return !header || (!world.server.isInRound("mira") && hidden.cameBack(unseen(*header)));
        };
        must(world.runUntil(balanced, tableSeconds),
             "after " + call.action + ", whose replies couldn't be read, the balance is wrong");
        const auto over = [&] { return !game.get() || hidden.chargedMore() > 0; };
        for (const double end = now() + playOnSeconds; !over() && now() < end;)
            fingers.fumble(RandomFingers::Header::spared);
        must(over(), "after " + call.action + ", whose replies couldn't be read, the player can't bet");
    }

    // The player makes the same call again. Returns false if a touch leads elsewhere, perhaps to a game whose tile lies
    // beside the button.
    bool askAgain(const HiddenResults& hidden, const Place& asked) {
        if (hasLeft(asked)) return false;
        const standin::Call call = hidden.call();
        const auto [paid, won, refunded] = movedBy(world.server.ledger(), call.request);
        // A transfer wins nothing, but shows in the balances of the wallets.
        const bool transfer = call.gameid().empty() && paid > 0;
        const auto amounts = transfer ? balancesAfter(world.server.ledger(), call.request) : std::vector{won};
        bool shown = false;
        const auto look = [&] {
            return (shown =
                        shown || std::ranges::any_of(amounts, [this](Money one) { return showsAmount(world, one); }));
        };
        // At a shared table the polls show the bets, and pressing again would place another bet.
        if (!call.fields.contains("gamematchid")) {
            for (int presses = 0; !hidden.answered() && presses < mostPresses; ++presses) {
                fingers.tapAgain();
                world.runUntil([&] { return look(), hidden.answered(); }, 0.5);
                if (hasLeft(asked)) return false;
            }
            must(hidden.answered(), "no button brings the reply to " + call.action);
            must(hidden.chargedMore() == 0, call.action + " was paid for again");
        }
        // Cards may wait for the player to turn them, and a win may have to be taken first.
        std::optional<TablePlayer> player;
        TablePlay play;
        if (const tables::TableSpec* table = tables::find(asked.screen))
            player.emplace(world, asked.screen), play = playOf(*table);
        const auto settled = [&] {
            if (play.meanwhile && world.screen() == asked.screen) play.meanwhile(*player);
            const auto* header = world.find<game_header>();
            const Money left = header ? unseen(*header) : 0;
            return look() && (hidden.cameBack(left) || hidden.cameBack(left - won));
        };
        const bool balanced = world.runUntil(settled, tableSeconds);
        must(shown, "the " + shownMoney(amounts.front()) + " after " + call.action + " aren't shown");
        must(balanced, "after " + call.action + " the balance is wrong");
        return true;
    }

    // ---- repeated taps

    void tapOnAndOn() {
        world.server.transact("mira", {"topup", standin::startMoney, world.walletOf(screen)});
        world.restart();
        must(reach(screen), "it can't be reached for the third time");
        RepeatedTaps finger(world, random);
        for (const double end = now() + tapSeconds; now() < end;)
            world.screen() == screen ? finger.goOn() : stepTowards(screen);
    }

    // ---- finding the way

    void logIn() { world.login("mira", "mira888"); }

    // Whether this screen is shown, and nothing covers it.
    bool freeOn(std::string_view id) const {
        return world.screen() == id && !world.find<loadingScreen>() && PopUps::of(world.stage).empty();
    }

    void stepTowards(std::string_view id) {
        const bool elsewhere = !world.screen().empty() && world.screen() != id;
        if (id == brand.loginId && elsewhere)
            backToLogin();
        else if (freeOn(brand.loginId) && elsewhere)
            logIn();
        else if (!(findGame(id) && freeOn(brand.lobbyId) && enterByTile(world, id)))
            seeker.tryNext();
        world.run(0.1);
    }

    bool reach(std::string_view id) {
        seeker.forget();
        for (const double end = now() + searchSeconds; !freeOn(id) && now() < end;) stepTowards(id);
        return freeOn(id);
    }

    // ---- what must hold

    void mustReachLobby() {
        const bool reached = reach(brand.lobbyId);
        must(reached, "the player is locked into " + world.screen() + "; the last request: " + faults.latest().action);
    }

    void mustLeaveNothing() {
        world.run(31);  // for half a minute the client tries to collect what the player held in a double-up
        must(world.runUntil([this] { return world.deposits() == 0; }, searchSeconds), "a deposit never returns");
        const int calls = faults.gameCalls();
        world.run(quietSeconds);
        must(faults.gameCalls() == calls, "a game that was left goes on asking the server");
        for (const GameRecord& game : catalogue())
            must(!global.lobbyNav->has(game.id), std::string(game.id) + " lives on beneath the lobby");
        if (const GameRecord* game = findGame(screen))
            for (const Asset& asset : gamePack(game->packs.front()))
                must(!assets.gameAssetsManager.has(asset.key), "the game's pictures stay loaded");
    }

    void mustShowBalance(double within = pollSeconds) {
        if (brand.skins->stackedLobby)
            must(goHome(world), "the home page can't be reached from " +
                                    spaced(textsIn(world.stage.root())));  // the home page shows the main wallet
        std::string account = "player mira";
        if (const TabbedSkin* lobby = brand.skins->tabbedLobby) {
            if (!goHome(world)) {  // the lobby's tabs came with a damaged reply
                world.restart();
                mustReachLobby();
                must(goHome(world), "the tabs can't be turned");
            }
            if (lobby->nav.ofWallets) account.append("/").append(lobby->nav.tabs.front().list);
        }
        const std::string balance = world.written(world.server.balance(account));
        const auto shown = [&] { return world.balanceShown() == balance; };
        const bool right = world.runUntil(shown, within);
        must(right, "the lobby shows " + world.balanceShown() + " instead of " + balance);
    }

    World& world;
    const Brand& brand;
    const std::string_view screen;
    standin::Random random;
    ServerFaults faults;
    std::optional<Witness> witness;  // only while the server is unlucky
    Money stake = 500;               // of the player's latest round
    bool ousted = false;             // by a login on another device, and the player hasn't come back yet
    RandomFingers fingers{world, random}, seeker{world, random};
};

// A phone ends a client that takes too much memory. No limit is set for the checks for memory faults, which reserve far
// more.
void limitMemory() {
#ifndef __SANITIZE_ADDRESS__
    constexpr rlimit most{rlim_t(2) << 30, rlim_t(2) << 30};
    setrlimit(RLIMIT_AS, &most);
#endif
}

}  // namespace

void playRough(std::string_view brand, std::string_view screen, std::uint64_t seed) {
    limitMemory();
    seedRandom(seed);
    Stage stage;
    World world(stage, brand, World::Media::blank, seed);
    RoughPlay(world, screen, seed).play();
}
