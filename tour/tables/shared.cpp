// Plays the shared tables, whose rounds run on the server's clock for all players at once.
#include "client/global.h"
#include "operator/SharedTable.h"
#include "records/Brand.h"
#include "records/skins/HeaderSkin.h"
#include "tour/countChecks.h"
#include "tour/reading.h"
#include "tour/tables/pages.h"
#include "tour/tables/Play.h"
#include "tour/tiles.h"
#include "tour/Visit.h"

namespace {

// Plays one table as one long sitting, in which each step starts from what the step before it has
// left. `player` acts on the table and reads it, `play` holds the rounds and what they should
// bring, and `world` gives access to the stage and to the server, whose replies the steps bend.
class SharedVisit {
public:
    explicit SharedVisit(Visit& visit)
        : visit(visit), world(visit.world), player(world, visit.screen), spec(player.spec), play(playOf(spec)) {}

    // The order counts: `returnWithConfirmedBets` begins by leaving a table that `limit` has
    // cleared, and it ends in the lobby, as does `enterWhileClosed`, so that the next step can
    // enter anew.
    void run() {
        enterWhileBetting();
        roundsOnEnd();
        twoConfirms();
        chipsLeftAtClose();
        refusedConfirm();
        latePoll();
        failedResult();
        limit();
        returnWithConfirmedBets();
        enterWhileClosed();
        enterWhileWaiting();
    }

private:
    using ButtonAct = tables::ButtonAct;

    const TableRound& winning() const { return play.rounds.front(); }
    const std::string& anyArea() const { return winning().bets.front().area; }
    // Chips on the table lower the shown balance at once, but the account only when they are
    // confirmed. Two loose chips of 500 give 1'000 here, and 0 after CONFIRM.
    Money unconfirmed() const { return player.balance() - player.shown(); }
    bool totalIs(Money staked) const { return player.bar().totalField().text() == world.written(staked); }
    void mustOpen() { must(player.awaitBets(play.meanwhile), "betting doesn't open"); }

    std::function<void(std::string_view)> pictures(std::string name) {
        return [this, name](std::string_view moment) {
            visit.savePicture(name + " " + std::string(moment));
            if (moment == "paid") visit.drawnWithin(120);
        };
    }

    void enterWhileBetting() {
        player.enterAt(0);
        must((world.find<tables::RulesGuide>() != nullptr) == spec.clock->opensWithRules,
             "the rules open though they shouldn't, or don't open though they should");
        // Where the rules don't open by themselves, they are opened by hand, because `turnPages`
        // expects them on their first page.
        if (!spec.clock->opensWithRules) world.tapPicture(player.header().info.up.key);
        turnPages(visit, spec.guide);
        player.startPlaying();
        world.run(1.2);
        judgeHistory(player, play);
        must(player.mayLeave() && player.secondsLeft() > 0, "no countdown runs");
        visit.savePicture("open");
    }

    void roundsOnEnd() {
        std::optional<std::int64_t> roundOfLast;
        for (const TableRound& round : play.rounds) {
            playRound(player, play, round, round.pictured ? pictures(round.name) : nullptr);
            // The moment of the close, less the time that its round has run by then, is the start
            // of the round; divided by the length of a round it gives the round's number. The
            // first pass accepts any number, since `value_or` makes the comparison true. After
            // that each number must be one higher: 41 may be followed by 42, but not by 43.
            const auto closes = world.server.clock().now() + std::chrono::seconds(player.secondsLeft());
            const std::int64_t number =
                (closes - standin::SharedTable::intoRound(tourTable, closes)) / standin::SharedTable::roundLength;
            must(player.secondsLeft() >= 8 && number == roundOfLast.value_or(number - 1) + 1, "a round is missed");
            roundOfLast = number;
        }
    }

    // Bets that were confirmed in two steps must win together, even if the player opens no cards.
    void twoConfirms() {
        // Two chips are confirmed, three more are put on top and cleared, so 1'000 must remain.
        // The single chip placed afterwards makes the second bet and brings the stake to 1'500.
        player.place(anyArea(), 2);
        player.draw();
        must(!player.mayLeave() && !player.bar().button(ButtonAct::rebet)->visible(),
             "the player can leave or replace confirmed bets");
        player.place(anyArea(), 3);
        player.press(ButtonAct::clear);
        must(totalIs(1'000) && unconfirmed() == 0 && player.lyingOn(anyArea()) == 1'000, "CLEAR takes confirmed bets");
        player.place(anyArea());
        const Money before = player.balance();
        bool item = false;
        // Without `meanwhile` the player does nothing while the round runs. The prize must appear
        // all the same.
        playRound(player, copyWith(play, [](TablePlay& idle) { idle.meanwhile = {}; }), "item",
                  [&](std::string_view moment) {
                      item = item || moment == "prize";
                      if (moment == "squeeze" || moment == "prize") visit.savePicture(moment);
                  });
        // `before` already lacks the first 1'000 but not the last chip. On an area that pays
        // double, all three chips bring 3'000 back and the first two alone only 2'000, so the
        // bound of 2'800 tells the cases apart.
        must(item && player.balance() >= before - 500 + 2 * 1'400, "two confirmed bets don't win together");

        // The last round's bets are both confirmed steps together, 1'000 + 500. DOUBLE is judged
        // only if it can be pressed.
        player.press(ButtonAct::rebet);
        must(unconfirmed() == 1'500 && totalIs(1'500), "REBET doesn't place the last round's bets");
        if (player.tryToPress(ButtonAct::doubled)) must(unconfirmed() == 3'000, "DOUBLE doesn't double the bets");
        player.press(ButtonAct::clear);
    }

    // Chips that weren't confirmed must not take part. Watches rounds until there is one that only other players win.
    void chipsLeftAtClose() {
        const Money before = player.balance();
        player.place(anyArea());
        // Forgets the sounds of earlier rounds, or an old call could pass for this close.
        world.heard.clear();
        // Expects "timer5" to "timer1" in the last five seconds and no sound otherwise. The check
        // remembers what it has seen, so both waits below must use this one object by reference; a
        // copy would start afresh.
        auto count = [&, seconds = CountdownCheck()]() mutable {
            const int left = player.secondsLeft();
            seconds.tick(world, left, left > 0 && left <= 5 ? "timer" + std::to_string(left) : "");
            return left;
        };
        must(world.runUntil([&] { return count() == 3; }, 40), "the count doesn't go down");
        world.run(0.4);
        visit.savePicture("last seconds");
        const auto closed = [&] { return count() == 0 && player.sees(spec.clock->noMoreBet); };
        must(world.runUntil(closed, 3), "the bets don't close");
        must(world.hears(tables::closeSound), "the close isn't called out");
        // The loose chip must be out of the total once bets are closed. Even a player without a
        // bet can't leave at this moment.
        must(totalIs(0) && !player.mayLeave(), "chips that weren't confirmed seem to play");
        visit.savePicture("closed");
        bool theyWon = false;
        // Watches ten rounds at most. Each must leave the balance at `before`, as the player has
        // nothing at stake.
        for (int rounds = 0; !theyWon; ++rounds) {
            must(rounds < 10, "the other players never win");
            watchRound(player, play, before, [&](std::string_view moment) {
                if (moment != "others paid") return;
                visit.savePicture(moment);
                theyWon = true;
            });
        }
        must(player.balance() == before, "chips that weren't confirmed have played");
    }

    void refusedConfirm() {
        player.place(anyArea());
        // Must be set before the press, so that it meets this request.
        world.server.follow({.action = player.actionName("placebet"), .status = "error", .error = "nomorebet_allowed"});
        player.press(ButtonAct::commit);
        must(world.sees(errorText("nomorebet_allowed")) && world.tap("OK"), "no message reports a refusal");
        must(unconfirmed() == 0 && player.lyingOn(anyArea()) == 0 && player.betting() && player.mayLeave(),
             "a refused CONFIRM leaves something behind");
    }

    void latePoll() {
        world.server.follow({.action = player.actionName("betting"), .delay = std::chrono::seconds(2)});
        // Waits until a poll is on its way, so that the CONFIRM below falls between the poll and
        // its delayed reply.
        world.runUntil([&] { return world.server.clock().waiting() > 0; }, 4);
        player.place(anyArea());
        player.draw();
        // Looks at every tick for 3 seconds, longer than the delay of 2, so that the moment at
        // which the old reply arrives is among them.
        for (int ticks = 0; ticks < 3 * ticksPerSecond; ++ticks) {
            world.run(0);
            must(totalIs(500) && unconfirmed() == 0 && global.credit == player.balance(),
                 "a late poll undoes a CONFIRM");
        }
    }

    // A result can't be read. The bet that `latePoll` has left on the table must be paid all the same.
    void failedResult() {
        world.server.follow({.action = player.actionName("result"), .times = 2, .body = R"({"status":"ok"})"});
        must(world.runUntil([&] { return world.sees(errorText("unexpected_error")); }, 45) && world.tap("OK"),
             "no message reports a failed result");
        mustOpen();
        // With nothing unconfirmed, the shown balance equals the account, so whatever the unread
        // round paid is already on display.
        must(!player.sees(spec.clock->noMoreBet) && totalIs(0) && unconfirmed() == 0, "a failed round lingers");
        for (const tables::BetArea* area : player.areas().all())
            must(area->bet.empty(), "the chips of a failed round stay");
    }

    void limit() {
        // The last child of the bar is the chosen chip, and a tap on it opens the tray. The last
        // chip of the tray is then chosen in its place.
        must(world.stage.tap(*player.bar().children().back()), "the chosen chip is out of reach");
        world.run(0.6);
        visit.savePicture("tray");
        must(world.stage.tap(*player.layer(tables::Layer::tray).children().front()->children().back()),
             "the tray doesn't open");
        world.run(1.5);
        must(player.chosenChip() > 0, "the chosen chip is worth nothing");
        // Offers two chips, of which the field may take no more than 20'000 in all.
        player.place(anyArea(), 2);
        must(unconfirmed() == 20'000, "a full field takes more chips");
        player.press(ButtonAct::clear);
    }

    void returnWithConfirmedBets() {
        leave();
        player.enterAt(0);
        player.startPlaying();
        const Money before = player.balance();
        for (const auto& [area, chips] : winning().bets) player.place(area, chips);
        // Must be read before `draw`, as confirming brings `unconfirmed` to 0. In roulette it is
        // 11'000.
        const Money staked = unconfirmed();
        world.server.follow({.action = player.actionName("placebet"), .outcome = winning().outcome});
        player.draw();
        leave();
        player.enter();
        player.startPlaying();
        // After the return the stake comes from the server. It must show in the total, but the
        // shown balance must not drop for it again.
        must(world.runUntil([&] { return totalIs(staked); }, 4) && unconfirmed() == 0,
             "confirmed bets are missing or deducted twice");
        leave();
        // The round ends while the player is in the lobby, where the new balance must appear
        // without a visit to the table.
        world.run(30);
        must(player.balance() == before + winning().gain && world.sees(world.written(player.balance())),
             "a round that was left isn't paid");
    }

    void enterWhileClosed() {
        // Second 18 of the round lies after the close, and second 30 in the next step lies in the
        // wait for a new round.
        player.enterAt(18);
        player.closeRules();
        must(player.sees(spec.clock->noMoreBet) && !player.betting(), "bets are taken after the close");
        judgeHistory(player, play);
        watchRound(player, play, player.balance());
        leave();
    }

    void enterWhileWaiting() {
        player.enterAt(30);
        player.closeRules();
        must(player.sees(spec.clock->waiting) && !player.betting() && !player.mayLeave(),
             "the player doesn't wait for the next round");
        judgeHistory(player, play);
        visit.savePicture("waiting");
        mustOpen();
        must(!player.sees(spec.clock->waiting) && player.secondsLeft() >= 15,
             "the player misses the start of the next round");
        // An area may have no pile for other players at all, hence the test for null.
        for (const tables::BetArea* area : player.areas().all())
            must(!area->othersChips() || area->othersChips()->empty(), "the chips of the last round stay");
        // Uses the table's own button, unlike `leave`, to prove that it works for a player without
        // bets.
        world.stage.tap(player.backButton());
        world.run(0.1);
        must(world.screen() == brandOf(global.country).lobbyId, "the player can't leave");
    }

    // Goes through `backToLobby` and not the back button, so it also works with confirmed bets,
    // when `mayLeave` is false.
    void leave() {
        backToLobby();
        world.run(0.5);
        must(world.screen() == brandOf(global.country).lobbyId, "the lobby doesn't come back");
    }

    Visit& visit;
    World& world;
    // The order of these fields matters: `spec` refers into `player`, and `play` is built from
    // `spec` and may keep references to it.
    TablePlayer player;
    const tables::TableSpec& spec;
    const TablePlay play;
};

}  // namespace

void visitSharedTable(Visit& visit) {
    visit.login();
    SharedVisit(visit).run();
}
