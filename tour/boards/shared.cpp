// Plays a board whose rounds run on the server's clock, for all players at once. Confirmed bets are played, all others
// are dropped, and no failure stops the game.
#include "client/global.h"
#include "client/widget/board/Countdown.h"
#include "operator/SharedTable.h"
#include "tour/boards/BoardPlay.h"
#include "tour/countChecks.h"
#include "tour/tiles.h"
#include "tour/Visit.h"

#include <algorithm>

namespace {

// Plays one long visit in which the steps follow each other on the same running table. Most steps
// end by waiting for the next betting phase, so that the following one can lay chips at once.
class SharedBoardVisit {
public:
    explicit SharedBoardVisit(Visit& visit)
        : visit(visit), world(visit.world), player(world, visit.screen), spec(player.spec) {}

    void run() {
        // Copies each betting request's data into *poll without changing it, so judgeOthers() can
        // compare the boxes with the latest one. The lambda shares ownership, so the Json lives as
        // long as the server keeps this rule.
        world.server.follow({.action = "betting" + std::string(spec.clock->game),
                             .times = 1'000'000,
                             .edit = [poll = poll](Json& sent) { *poll = sent; }});
        enterAt(30, spec.clock->waiting);
        leafThroughRules(visit, spec);
        for (const char* outcome : {"win", "lose", "item"}) round(outcome);
        for (const auto& outcome : std::visit([](const auto& show) { return playOf(show); }, spec.show).outcomes)
            round(outcome);
        // Must come straight after the rounds, because it expects REBET to bring back the three
        // chips that round() lays.
        unconfirmedIsDropped();
        capCountsConfirmed();
        failures();
        returnToConfirmedBets();
        leaveBoard(visit);
        enterAt(18, spec.clock->closed);
        leaveBoard(visit);
    }

private:
    using ButtonAct = boards::ButtonAct;
    static constexpr Money chip = 500;

    const std::string& box() const { return spec.boxes[1].id; }
    Money total() const { return player.game().staking->total(); }
    // The header already lacks chips that are laid but not confirmed, so its distance from the
    // balance is their sum. Zero means that both agree.
    Money unconfirmed() const { return player.balance() - player.shown(); }
    bool sees(const Art& notice) const { return player.seesPicture(player.game(), notice.key); }

    // Seconds count from 1, so for 30 it waits until 29 whole seconds of the round have passed. It
    // returns with betting open.
    void enterAt(int second, const Art& notice) {
        const auto due = [&] {
            return standin::SharedTable::intoRound(tourTable, world.server.clock().now()) / std::chrono::seconds(1) ==
                   second - 1;
        };
        must(world.runUntil(due, 61), "the table's clock stands");
        player.enter();
        must(world.runUntil([&] { return sees(notice); }, 2) && !player.betting(),
             "no notice says that a late player has to wait");
        world.run(0.1);
        must(player.game().children().back().get() == world.find<boards::Notice>(), "something lies above the notice");
        // Compares addresses, so callers must pass the spec's own member. A copy of the waiting
        // notice would be taken for the other one.
        judgeHistory(player, world.server.lastReply("init" + std::string(spec.clock->game)).at("game"),
                     &notice == &spec.clock->waiting);
        visit.savePicture(notice.key);
        player.awaitBetting();
    }

    // `accepted` is what this confirmation adds, not all that lies on the table:
    // capCountsConfirmed() passes cap - chip when one chip was confirmed before.
    void confirm(Money accepted) {
        player.press(ButtonAct::start);
        world.run(0.5);
        // A missing text must not pass: if it were empty, only a colon and the amount would be
        // looked for.
        must(!langText("betsuccessful").empty() &&
                 world.sees(langText("betsuccessful") + ": " + world.written(accepted)) && world.tap("OK"),
             "the bet isn't acknowledged");
        world.run(0.4);
        must(unconfirmed() == 0, "the header isn't the balance after a bet");
    }

    void awaitClose() {
        must(world.runUntil([&] { return sees(spec.clock->closed); }, 70), "bets don't close");
    }

    void round(const std::string& outcome) {
        const SavePicture savePicture = [&](std::string_view moment) {
            visit.savePicture(outcome + " " + std::string(moment));
        };
        // Two chips on the second box and one on the last make the 3 * chip, or 1500, that
        // confirm() expects.
        player.hold(box(), 2);
        player.hold(spec.boxes.back().id);
        const auto play = [&] {
            confirm(3 * chip);
            // The lambda is mutable because the countdown check keeps its state between calls. A
            // sound is only expected from the warning second on; before that its name is empty.
            const auto fourLeft = [&, seconds = CountdownCheck()]() mutable {
                const int left = world.find<boards::Countdown>()->seconds();
                seconds.tick(world, left, left <= spec.clock->warning ? numbered(spec.clock->warningSound, left) : "");
                return left == 4;
            };
            must(world.runUntil(fourLeft, 60), "the countdown doesn't reach 4");
            const auto flag = [this](const char* digit) {
                return shown(*world.find<boards::Countdown>(), boards::named(spec.clock->digit.key, digit));
            };
            // Four seconds left must read "04", so the 0 has to stand left of the 4.
            must(flag("0") && flag("4") && flag("0")->x() < flag("4")->x(), "the flags show other seconds");
            must(world.hears(numbered(spec.clock->warningSound, 4)), "the last seconds aren't called");
            judgeOthers();
            if (outcome == "win") savePicture("betting");
        };
        // watchRound() gets the betting as a callback and runs before watchPayout(), which takes
        // its result.
        watchPayout(player, watchRound(player, outcome, play, savePicture), savePicture);
        player.awaitBetting();
        must(total() == 0 && unconfirmed() == 0, "the next round doesn't open with the balance");
    }

    // Each box must show what the other players have bet on it, by the latest poll.
    void judgeOthers() const {
        const Json& bets = field(*poll, "game", "betother");
        Money sum = 0;
        for (const boards::BetBox* one : player.game().board->boxes()) {
            const std::string& id = one->box.id;
            const Money bet = numberOf(field(bets, "lightbets", id)) + numberOf(field(bets, "otherbets", id));
            // A box without bets of others must have an empty text, not a zero.
            must(one->others->text() == (bet > 0 ? world.written(bet) : ""),
                 "box " + id + " shows another stake of the other players than " + std::to_string(bet));
            sum += bet;
        }
        // Without this, a poll with no bets at all would pass, as all the boxes would rightly be
        // empty.
        must(sum > 0, "the other players don't bet");
    }

    void unconfirmedIsDropped() {
        // Taken before REBET, so that both the header and the balance can be compared with it once
        // betting has closed.
        const Money before = player.balance();
        player.press(ButtonAct::rebet);
        must(total() == 3 * chip, "REBET doesn't place the last round's bets");
        awaitClose();
        must(total() == 0 && player.shown() == before, "bets that weren't confirmed stay");
        player.awaitBetting();
        must(player.balance() == before, "bets that weren't confirmed are played");
    }

    void capCountsConfirmed() {
        player.hold(box());
        confirm(chip);
        player.hold(box(), 60);
        // Holding the box for 60 chips runs into its limit, and the total is then taken as the
        // cap. This works only if the limit is within the 61 chips laid so far.
        const Money cap = total();
        player.press(ButtonAct::clear);
        world.run(6);  // a poll of the lobby comes in between
        must(total() == chip && unconfirmed() == 0 && player.can(ButtonAct::start),
             "CLEAR takes confirmed bets, or leaves others");
        // Fills the box again on top of the confirmed chip, so only the rest is accepted: with a
        // cap of 10000 that would be 9500. One more chip must then change nothing, which shows
        // that confirmed bets count towards the limit.
        player.hold(box(), 60);
        confirm(cap - chip);
        player.hold(box());
        must(total() == cap, "a full box takes more chips");
        awaitClose();
        player.awaitBetting();
    }

    void failures() {
        const auto refuse = [&](const char* action, int times) {
            world.server.follow({.action = action, .times = times, .status = "error", .error = "unexpected_error"});
        };
        // The refusal is set up before the bet is sent and holds for one request, so the next
        // confirm() succeeds.
        refuse("placebetlight", 1);
        player.hold(box());
        player.press(ButtonAct::start);
        world.run(0.5);
        must(world.tap("OK") && total() == 0 && unconfirmed() == 0, "a refused bet stays");
        world.run(0.4);

        player.hold(box());
        confirm(chip);
        // These refusals come after the bet is confirmed and before betting closes, so that the
        // result fails and two attempts to load the table again do too.
        refuse("resultlight", 1);
        refuse("initlight", 2);
        awaitClose();
        world.run(6);
        must(world.tap("OK"), "no message reports a failed result");
        must(!sees(spec.clock->closed), "the stage stays dimmed");
        player.awaitBetting();
        must(total() == 0 && unconfirmed() == 0, "the table goes on with the wrong balance");
    }

    // The chip is confirmed before leaving, so the total seen after coming back must be restored
    // from outside the old screen. The round is then waited out, as the visit goes on to leave the
    // board.
    void returnToConfirmedBets() {
        player.hold(box());
        confirm(chip);
        backToLobby();
        world.run(2);
        player.enter();
        world.run(1);
        must(total() == chip && unconfirmed() == 0, "a player who comes back doesn't see his bets");
        awaitClose();
        world.run(7);  // the light runs
    }

    Visit& visit;
    World& world;
    // Must stay above spec, which is initialised from player.spec.
    BoardPlayer player;
    const boards::BoardSpec& spec;
    const std::shared_ptr<Json> poll = std::make_shared<Json>();
};

}  // namespace

void visitSharedBoard(Visit& visit) { SharedBoardVisit(visit).run(); }
