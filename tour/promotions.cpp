// Plays the pop-ups of the promotions, and compares what they show with the server's replies.
#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/widget/bonus/TreasureMultiBoxBonus.h"
#include "client/widget/bonus/WheelluckCashBonus.h"
#include "tour/PopUpPlayer.h"
#include "tour/wallets.h"

#include <algorithm>

namespace {

const standin::Script marketRefusal{.status = "error", .error = "service_unavailable"};
constexpr auto unreadable = R"({"status":"ok"})";

class TokenPlayer : PopUpPlayer {
public:
    TokenPlayer(Visit& visit, const BonusSkin& skin)
        : PopUpPlayer(visit, std::string(skin.title)), isWheel(skin.kind == BonusSkin::Kind::wheel) {}

    void play(const Fn& open) {
        world.server.follow(copyWith(marketRefusal, [&](auto& s) { s.action = opening, s.times = 2; }));
        open();
        confirmMessage();
        must(world.runUntil([&] { return bonus().idle(); }, 10), "it doesn't ask again after a refusal");
        visit.drawnWithin(120);
        judgeStanding(opening);
        playRounds();
        tap(bonus().closeBtn, "the close button");
        must(!world.find<TokenBonus>() && !assets.bonusAssetsManager.has(bonusArt::background.key),
             "the pop-up or its pack stays");
    }

private:
    TokenBonus& bonus() const {
        auto* found = world.find<TokenBonus>();
        must(found, "the pop-up isn't open");
        return *found;
    }
    bool shows(const Picture& box) const { return world.shows(box.key, in(bonus())); }
    int tokens() const { return std::stoi(bonus().txtTokens->text()); }

    void playRounds() {
        round("win", {.outcome = "win", .drop = standin::Drop::unanswered}, 1);
        round("refused", marketRefusal, 0);
        round("unanswered", {.outcome = "win", .delay = tooLate}, 1);
        neverLearnOfARound();
        if (isWheel) {
            round("unreadable", {.outcome = "win", .body = unreadable}, 1);
            tap(world.find<WheelluckCashBonus>()->quickStop, "quick stop");
            round("free", {.outcome = "free"}, 0);
            round("lose", {.outcome = "lose"}, 1);
            return;
        }
        while (tokens() > 0) round("win", {.outcome = "win"}, 1);
        tap(bonus().playBtn, "the button that plays");
        world.run(0.5);
        must(bonus().idle() && tokens() == 0 && !world.find<Alert>(), "it plays without a token");
        must(shows(bonusArt::requireBox), "nothing says that the player needs a token");
    }

    // Judges the number of the player's tokens and the list of winners, each with his own prize.
    void judgeStanding(const std::string& action) const {
        const Json reply = world.server.lastReply(action);
        must(tokens() == reply.at("user").at(bonus().skin.token), "another number of tokens is shown");
        std::vector<std::string> winners;
        for (const Json& winner : reply.at("game").at("topwinner")) {
            winners.push_back(winner.at(0));
            winners.push_back(world.written(winner.at(1)));
        }
        must(spaced(textsIn(bonus())).find(spaced(winners)) != std::string::npos, "other winners are shown");
        if (action == "initwheel") judgeSectors(reply.at("game").at("arrangement"));
    }

    void judgeSectors(const Json& arrangement) const {
        std::vector<std::string> expected, seen;
        for (const Json& entry : arrangement)
            if (entry != "0" && entry != "respin") expected.push_back(world.written(amountIn(textOf(entry))));
        eachVisible<Score>(*world.find<WheelluckCashBonus>()->wheel,
                           [&](const Score& amount) { seen.push_back(writtenWith(amount)); });
        must(seen == expected, "the wheel offers " + spaced(seen) + " instead of " + spaced(expected));
    }

    void round(const std::string& name, standin::Script script, int costs) {
        const Money before = inWallet("main");
        std::string balance = world.balanceShown();
        const int had = tokens();
        world.heard.clear();
        script.action = playing;
        world.server.follow(script);
        tap(bonus().playBtn, "the button that plays");
        if (script.outcome == "win" || !script.status.empty())  // other outcomes are shown at once
            must(!shows(bonusArt::resultBox), name + ": the last prize stays during the next round");
        if (script.delay == tooLate) {
            world.run(3);
            savePicture("waiting");
        }
        const bool asksAgain = script.delay == tooLate || script.body;
        if (!script.status.empty() || asksAgain) confirmMessage();
        if (asksAgain) {
            balance = world.balanceShown();  // a poll may have brought a new balance while the message was open
            tap(bonus().playBtn, "the button that asks again");
        }
        if (script.status.empty()) {
            must(!world.stage.tap(*bonus().playBtn) && !world.stage.tap(*bonus().closeBtn),
                 name + ": the buttons take taps during a round");
            if (script.outcome == "win") {
                must(tokens() == had - costs, name + ": its token isn't taken while it plays");
                judgePrize(before, balance);
            } else {
                const Picture& box = script.outcome == "free" ? bonusArt::freeSpinBox : bonusArt::tryAgainBox;
                must(world.runUntil([&] { return shows(box); }, 10), name + ": another outcome is shown");
            }
            world.run(0.6);
            if (script.outcome == "win") savePicture(name);
        }
        must(world.runUntil([&] { return bonus().idle(); }, 10), name + ": the round doesn't end");
        must(tokens() == had - costs, name + ": the tokens are wrong");
        must((inWallet("main") > before) == (script.outcome == "win"), name + ": the ledger has another outcome");
        must(global.credit == inWallet("main"), name + ": the client knows another balance");
        if (script.status.empty()) judgeStanding(script.action);
        for (const auto& [sound, due] :
             {std::pair{"won", script.status.empty() && script.outcome != "lose"}, {"lose", script.outcome == "lose"}})
            must((std::ranges::count(world.heard, sound) == 1) == due, name + ": it sounds like another outcome");
    }

    // The result of a round can't be read, even when the client asks again. The player must get a message and see the
    // true balance, and must be able to play on.
    void neverLearnOfARound() {
        const Money before = inWallet("main");
        world.server.follow({.action = playing, .outcome = "win"});
        world.server.follow({.action = playing, .times = 2, .body = unreadable});
        for (int asked = 0; asked < 2; ++asked) {
            tap(bonus().playBtn, "the button that plays");
            confirmMessage();
        }
        must(inWallet("main") > before && global.credit == inWallet("main"), "the client knows an old balance");
        judgeStanding(opening);
    }

    // The box and, on a wheel, the sector under the pointer must show the amount that the player's balance in the
    // ledger has gained.
    void judgePrize(Money before, const std::string& balance) {
        const auto* wheel = world.find<WheelluckCashBonus>();
        Score *inBox = nullptr, *topmost = nullptr;
        const auto height = [](const Score* score) { return score->toStage(score->pivot()).y; };
        const auto look = [&](Node& node) {
            auto* score = dynamic_cast<Score*>(&node);
            if (score && !(wheel && wheel->wheel->holds(score)))
                inBox = score;
            else if (score && (!topmost || height(score) < height(topmost)))
                topmost = score;
            return false;
        };
        const auto shown = [&] {
            topmost = nullptr;
            world.find(look);
            must(inBox || world.balanceShown() == balance, "the balance has the prize before the pop-up shows it");
            return inBox != nullptr;
        };
        must(world.runUntil(shown, 15), "no prize is shown");
        const std::string gain = world.written(inWallet("main") - before);
        must(writtenWith(*inBox) == gain, "it shows " + writtenWith(*inBox) + " for a prize of " + gain);
        must(!wheel || writtenWith(*topmost) == gain, "the wheel rests on another sector than " + gain);
    }

    const bool isWheel;
    const std::string opening = isWheel ? "initwheel" : "initprize", playing = isWheel ? "spinwheel" : "drawprize";
};

class ChestPlayer : PopUpPlayer {
public:
    ChestPlayer(Visit& visit, const Fn& enterGame) : PopUpPlayer(visit, "treasure"), enterGame(enterGame) {}

    void play() {
        beCalled({.delay = std::chrono::seconds(2)});
        pickAndWin({.drop = standin::Drop::unanswered});

        beCalled({});
        failToPick(marketRefusal);
        beCalled({});
        failToPick({.times = 2, .body = unreadable});
        beCalled(marketRefusal);
        confirmMessage();
        pickAndWin({.delay = tooLate});
        beCalled({});
        seeTheOthers();
    }

private:
    TreasureMultiBoxBonus* box() const { return world.find<TreasureMultiBoxBonus>(); }

    Money inGameWallet() const { return inWallet(lobbyInfo.gameCat.empty() ? standin::mainWallet : lobbyInfo.gameCat); }

    void beCalled(standin::Script init) {
        init.action = "inittreasurebox";
        world.server.follow(init);
        enterGame();
        if (!box()) world.server.follow({.action = "mgamemeta", .outcome = "treasurebox"});
        must(world.runUntil([&] { return box() && !box()->chests.empty(); }, 30), "the treasure box doesn't open");
        must(world.screen() == Enviroment::brand().lobbyId, "the game stays open beneath the treasure box");
        world.run(0.5);
    }

    // Picks a chest. This must work even before the reply to the "init" request has come.
    void pickAndWin(standin::Script redeem) {
        holdPolls();
        const Money before = inGameWallet();
        redeem.action = "redeemprize";
        world.server.follow(redeem);
        if (redeem.delay == tooLate) {  // the player asks again with another chest
            tap(box()->chests[0], "a chest");
            confirmMessage();
        }
        ChestBox& chosen = *box()->chests[4];
        tap(&chosen, "a chest");
        must(world.runUntil([&] { return chosen.isOpen(); }, 5), "the chest doesn't open");
        world.run(2.2);
        savePicture("open");
        const Money after = inGameWallet();
        must(after > before && writtenWith(chosen.amount) == world.written(after - before),
             "the chest shows another prize");
        must(global.credit == after, "the client knows another balance");
        must(std::ranges::all_of(box()->chests, &ChestBox::isOpen), "a chest stays closed");
        must(!world.stage.tap(*box()->chests[0]), "a second chest can be picked");
        must(world.runUntil([&] { return !box(); }, 1), "the treasure box doesn't close by itself");
        lobbyInfo.needUpdateLobby = true;
    }

    // The pick is refused, or its reply can't be read, even when the client asks again.
    void failToPick(standin::Script redeem) {
        const Money before = inGameWallet();
        redeem.action = "redeemprize";
        world.server.follow(redeem);
        for (int answers = redeem.times; answers > 0; --answers) {
            tap(box()->chests[0], "a chest");
            confirmMessage();
        }
        must(!world.stage.tap(*box()->chests[1]), "a second chest can be picked after a failure");
        tap(box()->closeBtn, "the way out");
        const Money after = inGameWallet();
        must((after == before) != redeem.status.empty(), "the ledger has another outcome");
        must(world.runUntil([&] { return !box() && global.credit == after; }, 10), "the lobby shows another balance");
    }

    void seeTheOthers() {
        world.server.follow({.action = "redeemprize",
                             .body = R"({"status": "ok", "game": {"result": {"winamt": 9, "others": [1, 2, 3, 4]}}})"});
        tap(box()->chests[2], "a chest");
        for (std::size_t i = 0; const Money amount : {4, 3, 9, 2, 1, 0})
            must(writtenWith(box()->chests[i++]->amount) == world.written(amount),
                 "the other prizes lie in other chests");
        for (const Node* chest : box()->chests)
            must(world.shows(bonusArt::leadChest.key, in(*chest)) == (chest != box()->chests[2]),
                 "another chest is marked than the player has chosen");
        must(world.runUntil([&] { return !box(); }, 4), "the treasure box doesn't close by itself");
    }

    const Fn& enterGame;
};

}  // namespace

void playBonus(Visit& visit, const BonusSkin& skin, const Fn& open) {
    if (skin.kind == BonusSkin::Kind::chests)
        ChestPlayer(visit, open).play();
    else
        TokenPlayer(visit, skin).play(open);
}
