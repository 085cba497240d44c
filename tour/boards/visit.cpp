// Plays the boards: the rounds of their races and running lights, and what may happen around them.
#include "tour/Visit.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "records/Brand.h"
#include "records/skins/BrandSkins.h"
#include "tour/boards/BoardPlay.h"
#include "tour/tables/pages.h"

namespace {

// Takes one board through a whole visit as a chain of steps. stake() demands a board without bets,
// so the steps hand it on empty: round() ends with nothing staked, and cap(), rebet() and the
// steps that disturb a round end with CLEAR. automatic() is the exception, as it leaves 200
// staked, and returnInMidRun() allows for that.
class BoardVisit {
public:
    explicit BoardVisit(Visit& visit)
        : visit(visit), world(visit.world), player(world, visit.screen), spec(player.spec) {}

    void run() {
        // The server keeps the edit functions and calls them when a request comes in, so they
        // share ownership of these records. They copy the replies and change nothing in them. Both
        // scripts must be in place before player.enter(), or the replies wouldn't be recorded for
        // judgeOpening().
        const auto init = std::make_shared<Json>(), last = std::make_shared<Json>();
        world.server.follow({.action = std::string(spec.requests.init), .edit = [init](Json& sent) { *init = sent; }});
        if (!spec.requests.last.empty())
            world.server.follow(
                {.action = std::string(spec.requests.last), .edit = [last](Json& sent) { *last = sent; }});
        player.enter();
        world.run(0.4);
        visit.savePicture("opening");
        player.awaitBetting();
        // On a board without a request of its own for the last result, the opening reply serves in
        // both roles.
        judgeOpening(player, *init, spec.requests.last.empty() ? *init : *last);
        leafThroughRules(visit, spec);
        cap();
        for (const char* outcome : {"win", "lose", "item"}) round(outcome);
        // `spec.show` is a variant, and the generic lambda lets overloading choose the playOf()
        // for the kind of show that it holds. A new kind of show needs such an overload, or this
        // doesn't compile.
        for (const auto& outcome : std::visit([](const auto& show) { return playOf(show); }, spec.show).outcomes)
            round(outcome);
        // LAST RESULT and REBET are compared with the round that was just played, so both come
        // before the steps that play further rounds.
        lastResult();
        if (has(ButtonAct::rebet)) rebet();
        refusal(ButtonAct::start);
        if (has(ButtonAct::automatic)) refusal(ButtonAct::automatic);
        latePreparedRound();
        newGameDuringCount();
        if (has(ButtonAct::automatic)) automatic();
        returnInMidRun();
    }

private:
    using ButtonAct = boards::ButtonAct;
    // stake() lays four chips of 50, hence 200.
    static constexpr Money chip = 50, roundsStake = 4 * chip;

    bool has(ButtonAct act) const { return player.game().bar->button(act); }
    // Bets are measured by what the shown amount lacks of the balance, so chips must lower the
    // display as soon as they are laid. While a win is being counted, the same difference is the
    // part that hasn't been counted yet; newGameDuringCount() relies on that.
    Money staked() const { return player.balance() - player.shown(); }
    Fn start() {
        return [this] { player.press(ButtonAct::start); };
    }

    // Three chips go on the second box and one on the last. They make 200 only while the chip of
    // 50 is chosen, so a step that changes the chip has to bring it back.
    void stake() {
        player.hold(spec.boxes[1].id, 3);
        player.hold(spec.boxes.back().id);
        must(staked() == roundsStake, "the stake isn't worth its chips");
    }

    void round(const std::string& outcome) {
        const SavePicture savePicture = [&](std::string_view moment) {
            visit.savePicture(outcome + " " + std::string(moment));
        };
        stake();
        const Json reply = watchRound(player, outcome, start(), savePicture);
        // Taken before watchPayout(), after which the next round is already open.
        lastSeen = boxesOf(*player.game().lastResult);
        watchPayout(player, reply, savePicture);
        must(player.betting() && staked() == 0, "the next round doesn't open with the balance");
    }

    // Lists for each box whether it has won, its odds and its stake.
    static std::vector<std::string> boxesOf(const boards::Board& board) {
        // The texts are copied, because the board that they come from is read again later, when
        // lastResult() compares it with this round.
        std::vector<std::string> texts;
        for (const boards::BetBox* box : board.boxes())
            texts.push_back((box->lit() ? "won " : "") + box->odds->text() + " " + box->stake->text());
        return texts;
    }

    void cap() {
        must(!player.can(ButtonAct::start), "START takes taps without bets");
        const std::string& box = spec.boxes.front().id;
        player.hold(box);
        for (int i = 0; i < 4; ++i) {
            player.press(ButtonAct::chip);
            // In the first turn the chip from before the loop still lies on the box. The value of
            // a chip is therefore the growth since `before`, not the whole stake.
            const Money before = staked();
            player.hold(box);
            must(world.sees(world.written(staked() - before), in(*player.game().bar->button(ButtonAct::chip))),
                 "a chip isn't worth what its button says");
            player.press(ButtonAct::clear);
        }
        // Thirty of the chips reached by four presses must run into the cap, and the box must stop
        // at exactly 20'000.
        player.hold(box, 30);
        must(staked() == 20'000 && player.game().board->find(box)->stake->text() == world.written(20'000),
             "a box doesn't fill to its cap");
        visit.savePicture("cap");
        visit.drawnWithin(33);
        // With the four presses above these make six, after which the chip of 50 that stake()
        // counts on must be chosen again.
        for (int i = 0; i < 2; ++i) player.press(ButtonAct::chip);
        player.press(ButtonAct::clear);
        must(staked() == 0 && player.game().board->find(box)->stake->text().empty(), "CLEAR leaves bets");
    }

    void lastResult() {
        world.run(1);  // LAST RESULT has just replaced NEW GAME, and ignores taps at first
        player.press(ButtonAct::lastResult);
        world.run(0.6);
        // The board's own origin must coincide with that of the stage, so it has to be fully in
        // place after 0.6 seconds.
        must(player.game().lastResult->toStage({}) == Point{} && world.sees(world.written(roundsStake)),
             "LAST RESULT isn't shown");
        must(boxesOf(*player.game().lastResult) == lastSeen, "LAST RESULT shows another round");
        player.press(ButtonAct::newGame);
        player.awaitBetting();
    }

    void rebet() {
        player.press(ButtonAct::rebet);
        must(staked() == roundsStake, "REBET doesn't place the last round's bets");
        player.press(ButtonAct::clear);
    }

    // `draws` is the button that sends the request for a draw, START or AUTO. The refusal must
    // leave the chips where they are, and AUTO switched off, which automatic() checks first of
    // all.
    void refusal(ButtonAct draws) {
        stake();
        world.server.follow({.action = std::string(spec.requests.draw), .status = "error", .error = "invalid_params"});
        player.press(draws);
        world.run(1);
        must(world.tap("OK"), "no message reports a refusal");
        world.run(1);
        must(player.betting() && player.game().staking->total() == roundsStake,
             "a refused draw doesn't leave the stakes");
        player.press(ButtonAct::clear);
    }

    // The reply that prepares the next round is late. NEW GAME then sends a request of its own, and the late reply must
    // leave the new chips alone.
    void latePreparedRound() {
        stake();
        // Scripted before the round, because the request that prepares the next one goes out
        // before NEW GAME is pressed.
        world.server.follow({.action = std::string(spec.requests.init), .delay = std::chrono::seconds(20)});
        watchRound(player, "lose", start());
        player.press(ButtonAct::newGame);
        player.awaitBetting();
        stake();
        // 25 seconds outlast the delay of 20, so the late reply is in before the check. The
        // balance shown and the board's own sum are both compared, since either could lose the
        // chips alone.
        world.run(25);
        must(staked() == roundsStake && player.game().staking->total() == roundsStake,
             "a late reply takes the new chips");
        player.press(ButtonAct::clear);
    }

    void newGameDuringCount() {
        stake();
        watchRound(player, "win", start());
        const Money before = player.shown();
        // NEW GAME has to interrupt a count that has really begun, so this waits for the first
        // rise of the shown amount.
        must(world.runUntil([&] { return player.shown() > before; }, 2), "the win isn't counted");
        player.press(ButtonAct::newGame);
        must(staked() == 0, "NEW GAME doesn't end the count");
        player.awaitBetting();
        stake();
        // If the old count were still running, it would change the shown amount within these four
        // seconds, and staked() would no longer be 200.
        world.run(4);
        must(staked() == roundsStake && player.game().bar->totalText->text() == world.written(roundsStake),
             "the old count goes on");
        player.press(ButtonAct::clear);
    }

    // No chips are laid here: the step before ends with CLEAR, so the 200 that are staked at the
    // end have been placed by AUTO.
    void automatic() {
        must(player.looksSwitched(ButtonAct::automatic, false), "AUTO looks as if it were on");
        watchPayout(player, watchRound(player, "win", [&] { player.press(ButtonAct::automatic); }));
        visit.savePicture("auto");
        must(player.looksSwitched(ButtonAct::automatic, true), "AUTO doesn't look as if it were on");
        // The empty start function is the point of this round: AUTO has to begin it without a
        // press.
        watchPayout(player, watchRound(player, "lose", [] {}));
        player.press(ButtonAct::automatic);
        world.run(5);
        must(player.can(ButtonAct::start) && staked() == roundsStake, "AUTO draws after it was switched off");
    }

    void returnInMidRun() {
        // After automatic() 200 are already staked, and stake() would fail on top of them. On a
        // board without AUTO nothing is staked yet.
        if (staked() == 0) stake();
        player.press(ButtonAct::start);
        world.run(2);
        leaveBoard(visit);
        player.enter();
        player.awaitBetting();
        must(staked() == 0, "a round that was left is missing from the balance");
        leaveBoard(visit);
    }

    Visit& visit;
    World& world;
    // Members are initialised in the order of their declaration. `spec` refers to a member of
    // `player`, so it has to come after it.
    BoardPlayer player;
    const boards::BoardSpec& spec;
    std::vector<std::string> lastSeen;  // `boxesOf` the last round
};

}  // namespace

void leafThroughRules(Visit& visit, const boards::BoardSpec& spec) {
    World& world = visit.world;
    visit.savePicture("open");
    must(world.tapPicture(Enviroment::brand().skins->header->info.up.key), "the rules can't be opened");
    turnPages(visit, spec.guide);
    must(world.tapPicture(spec.guide.back.up.key), "the rules can't be closed");
    world.run(0.4);  // until the controls beneath the rules take touches again
}

void leaveBoard(Visit& visit) {
    backToLobby();
    visit.world.run(10);
    must(visit.world.screen() == Enviroment::brand().lobbyId, "the lobby doesn't come back");
}

// `visit.screen` must name a board, since the result of the search is used at once. Boards with a
// clock take the other path, after the same login.
void visitBoard(Visit& visit) {
    visit.login();
    if (boards::find(visit.screen)->clock) return visitSharedBoard(visit);
    BoardVisit(visit).run();
}
