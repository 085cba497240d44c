#include "tour/rough/roughPlay.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/screens/loadingScreen.h"
#include "client/widget/game_header.h"
#include "client/widget/Score.h"
#include "engine/motion/Random.h"
#include "engine/text/Text.h"
#include "engine/ui/Alert.h"
#include "engine/ui/Navigator.h"
#include "engine/ui/PopUps.h"
#include "media/packs/contents.h"
#include "records/Brand.h"
#include "records/catalogue.h"
#include "records/skins/BrandSkins.h"
#include "tour/rough/Fingers.h"
#include "tour/rough/Mischief.h"
#include "tour/rough/Silence.h"
#include "tour/tables/Play.h"
#include "tour/tiles.h"

#include <sys/resource.h>
#include <optional>
#include <stdexcept>

namespace {

class RoughPlay {
public:
    RoughPlay(World& world, std::string_view screen, std::uint64_t seed)
        : world(world), brand(brandOf(global.country)), screen(screen), random(seed), mischief(world, seed) {}

    void play() {
        must(reach(screen), "it can't be reached");
        const int decimals = global.decimal;
        bearSilence();
        must(reach(screen), "it can't be reached again");
        mischief.rage(true);
        fumbleFor(roughSeconds);
        const bool ousted = random.chance(0.25);  // by a login on another device
        if (ousted) world.server.openSession("mira");
        fumbleFor(lastSeconds);
        mischief.rage(false);

        must(mischief.bookedTwice().empty(), mischief.bookedTwice() + " was booked twice");
        mustReachLobby();
        mustLeaveNothing();
        // His lobby has heard nothing since; the home page of a room lobby may lie beneath a list of tables; and a
        // damaged login may have told of other decimals.
        if (ousted || brand.skins->roomLobby || global.decimal != decimals) {
            world.restart();
            mustReachLobby();
        }
        mustShowBalance();
    }

private:
    static constexpr double silenceSeconds = 180, playOnSeconds = 600;
    static constexpr int mostPresses = 40;
    static constexpr double roughSeconds = 280, lastSeconds = 20, straySeconds = 3;
    static constexpr double searchSeconds = 900;  // free games may have to end first
    static constexpr double pollSeconds = 6;      // whoever has just moved money sees it by then
    static constexpr double quietSeconds = 50;    // by then the latest reply has come, and a poll after it

    static void must(bool held, const std::string& otherwise) {
        if (!held) throw std::runtime_error(otherwise);
    }

    double now() const { return double(world.stage.ticker().now()) / ticksPerSecond; }

    // Whoever strays to another screen fumbles on there for a moment, and is then led back.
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

    // ---- silence

    void bearSilence() {
        Silence silence(world);
        NodeLink game;
        for (const double end = now() + silenceSeconds; now() < end;) {
            world.screen() == screen ? fingers.fumble() : stepTowards(screen);
            if (game.away()) silence.end();  // nobody waits any more for what was asked there
            game = NodeLink(world.find<game_header>());
            if (silence.begins()) silence.forGood() ? hearNonsense(silence) : hearNothing(silence);
        }
    }

    // The player has paid. His next press, however late, shows what for and costs nothing more; or he leaves, and finds
    // his balance in the lobby.
    void hearNothing(Silence& silence) {
        const standin::Call call = silence.call();
        world.run(3);
        must(world.showsWaiting(), "nothing shows that the player waits for " + call.action);
        world.run(45);
        readMessages();
        const bool stays = !random.chance(0.2) && askAgain(silence, call);
        silence.end();
        if (stays) return;
        mustReachLobby();
        world.run(quietSeconds);
        mustShowBalance();
    }

    void readMessages() {
        while (Alert* message = world.find<Alert>()) {
            // A finger that was down when it came may have opened something over it.
            if (!world.stage.tap(message->button(0))) seeker.tryNext();
            world.run(0.5);
        }
    }

    // The player is told twice that something went wrong, and that's all that he will ever learn. Then he sees his true
    // balance, and bets again without leaving the game.
    void hearNonsense(Silence& silence) {
        const standin::Call call = silence.call();
        const std::string askedOn = world.screen();
        const auto mustHearOfIt = [&] {
            must(world.runUntil([&] { return world.find<Alert>() != nullptr; }, 5),
                 "nobody tells that " + call.action + " failed");
            readMessages();
        };
        mustHearOfIt();
        for (int presses = 0; !silence.told() && presses < mostPresses; ++presses) {
            fingers.tapAgain();
            world.run(0.5);
            if (world.screen() != askedOn) return silence.end();
        }
        must(silence.told(), "nothing asks again what became of " + call.action);
        mustHearOfIt();
        if (const NodeLink game(world.find<game_header>()); game.get()) mustPlayOn(silence, call, game);
        silence.end();
    }

    void mustPlayOn(const Silence& silence, const standin::Call& call, const NodeLink& game) {
        const auto balanced = [&] {
            const auto* header = dynamic_cast<const game_header*>(game.get());
            return !header || header->getCredit() == world.balance(call.gameid());
        };
        must(world.runUntil(balanced, 30), "after " + call.action + ", never told, the balance is wrong");
        const auto over = [&] { return !game.get() || silence.chargedMore() > 0; };
        for (const double end = now() + playOnSeconds; !over() && now() < end;) fingers.fumble(Fingers::Header::spared);
        must(over(), "after " + call.action + ", never told, he can't bet");
    }

    // False if that leads him to another screen: a lobby's game lies beside what he had touched.
    bool askAgain(const Silence& silence, const standin::Call& call) {
        const std::string askedOn = world.screen();
        const auto [paid, won, refunded] = movedBy(world.server.ledger(), call.request);
        // What has only changed its wallet shows in what those hold.
        const bool transfer = call.gameid().empty() && paid > 0;
        const auto told = transfer ? balancesAfter(world.server.ledger(), call.request) : std::vector{won};
        bool shown = false;
        const auto look = [&] {
            return (shown = shown || std::ranges::any_of(told, [this](Money one) { return showsAmount(one); }));
        };
        // At a shared table the polls tell the bets, and whoever presses again bets again.
        if (!call.fields.contains("gamematchid")) {
            for (int presses = 0; !silence.told() && presses < mostPresses; ++presses) {
                fingers.tapAgain();
                world.runUntil([&] { return look(), silence.told(); }, 0.5);
                if (world.screen() != askedOn) return false;
            }
            must(silence.told(), "nothing tells what became of " + call.action);
            must(silence.chargedMore() == 0, call.action + " was paid for again");
        }
        // Cards may wait for his hand. What he has won he may have to take first, and a game learns with its next round
        // what a table has given back.
        std::optional<TablePlayer> player;
        TablePlay play;
        if (const tables::TableSpec* table = tables::find(askedOn))
            player.emplace(world, askedOn), play = playOf(*table);
        const auto settled = [&] {
            if (play.meanwhile && world.screen() == askedOn) play.meanwhile(*player);
            const auto* header = world.find<game_header>();
            const Money left = header ? world.balance(call.gameid()) - header->getCredit() : 0;
            return look() && (left == 0 || left == won || silence.cameBack(left) || silence.cameBack(left - won));
        };
        const bool balanced = world.runUntil(settled, 90);
        must(shown, "the " + shownMoney(told.front()) + " after " + call.action + " aren't shown");
        must(balanced, "after " + call.action + " the balance is wrong");
        return true;
    }

    bool showsAmount(Money amount) const {
        const Money written = amountIn(shownMoney(amount));
        return amount == 0 || world.find([&](Node& node) {
            const auto* text = dynamic_cast<Text*>(&node);
            const auto* score = dynamic_cast<Score*>(&node);
            return (text && amountIn(text->text()) == written) || (score && amountIn(score->getStrValue()) == written);
        });
    }

    // ---- finding the way

    void logIn() { world.login("mira", "mira888"); }

    // It is shown, and nothing lies over it.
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
        must(reached, "the player is locked into " + world.screen() + "; the last request: " + mischief.latestAction());
    }

    void mustLeaveNothing() {
        world.run(0.1);
        must(world.runUntil([this] { return world.deposits() == 0; }, searchSeconds), "a deposit never returns");
        const int calls = mischief.gameCalls();
        world.run(quietSeconds);
        must(mischief.gameCalls() == calls, "a game that was left goes on asking the server");
        for (const GameRecord& game : catalogue())
            must(!global.lobbyNav->has(game.id), std::string(game.id) + " lives on beneath the lobby");
        if (const GameRecord* game = findGame(screen))
            for (const Asset& asset : gamePack(game->packs.front()))
                must(!assets.gameAssetsManager.has(asset.key), "the game's pictures stay loaded");
    }

    void mustShowBalance() {
        if (brand.skins->stackedLobby)
            must(goHome(world), "the home page can't be reached");  // it shows the main wallet
        std::string account = "player mira";
        if (const TabbedSkin* lobby = brand.skins->tabbedLobby) {
            if (!goHome(world)) {  // its tabs are those of a damaged reply
                world.restart();
                mustReachLobby();
                must(goHome(world), "the tabs can't be turned");
            }
            if (lobby->nav.ofWallets) account.append("/").append(lobby->nav.tabs.front().list);
        }
        const std::string balance = world.written(world.server.ledger().balance(account));
        const auto shown = [&] { return world.balanceShown() == balance; };
        const bool right = world.runUntil(shown, pollSeconds);
        must(right, "the lobby shows " + world.balanceShown() + " instead of " + balance);
    }

    World& world;
    const Brand& brand;
    const std::string_view screen;
    standin::Random random;
    Mischief mischief;
    Fingers fingers{world, random}, seeker{world, random};
};

// A reply that makes the client take more would end it on a phone. The checks for memory faults reserve far more.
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
