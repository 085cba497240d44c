/*
 * Runs a round against the banker, from the first chip to the removal of the cards, while a
 * BankerGame handles what is particular to the game. The phase changes only in enter, which
 * derives from it what the player can press. A press leads to a request, the reply is decoded into
 * the game, and its animations are queued in steps, with a last step that moves the round on. When
 * no hand has a move left, the draw is requested until it is read or given up. The game's
 * playerList and currentPlayerTurn together tell whose turn it is.
 */
#include "client/screens/banker/BankerTable.h"

#include "client/screens/banker/Blackjack.h"
#include "client/screens/banker/Domino.h"
#include "client/widget/casino/sounds.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "records/tables/prizeScenery.h"

#include <algorithm>

namespace banker {

namespace {

// askForDraw doubles the pause after each failure up to the longest, so the waits are 2, 4, 8, 16
// and then 16 again.
constexpr double firstPause = 2, longestPause = 16;  // seconds before a failed request for the draw is repeated
constexpr Name countingSound = "moneyLoop", chipSound = "chip_call";

// The overloads let std::visit in gameStart choose the game by the type of spec that the variant
// holds.
std::unique_ptr<BankerGame> makeGame(const BlackjackSpec& game, BankerGame::Table table) {
    return std::make_unique<Blackjack>(game, table);
}
std::unique_ptr<BankerGame> makeGame(const DominoSpec& game, BankerGame::Table table) {
    return std::make_unique<Domino>(game, table);
}

}  // namespace

BankerTable::BankerTable(const BankerSpec& spec) : Casino(spec.init, "casino"), spec(spec) {}

// ---- building

void BankerTable::gameStart(const Json& reply) {
    // The chip values have to be in context before the game receives it and before the tray is
    // made from them.
    context.chipValues = stakes.values;
    Bets limits;
    for (const std::string& id : boxIds) limits[id] = mostBetIn(reply);
    book = {boxIds, limits};
    book.reserveTimes = spec.reserveTimes;

    put(*this, tables::pictureOf(spec.background), tables::belowHeader);
    host = &make<tables::OnlookerFigure>(spec.host);
    const BankerGame::Table table{make<Node>(), scope().clock(), context};
    game = std::visit([&](const auto& kind) { return makeGame(kind, table); }, spec.game);
    bar = &make<BankerBar>(spec);
    tray = &make<tables::chip_tray>(chipColumn, context.chipValues);
    rules = guide = &make<tables::RulesGuide>(spec.guide);

    auto offered = tables::trayChips(context.chipValues);
    offered.resize(std::min<std::size_t>(offered.size(), chipColumn.most));
    const auto usual = std::ranges::find(offered, stakes.usual, &tables::ChipShown::value);
    // If the column has no chip of the usual stake, the first one is chosen, so at least one chip
    // must be offered.
    changeChip(usual == offered.end() ? offered.front() : *usual);
    // The signals belong to the game, the bar, the tray and the guide, so all of them must exist
    // by now.
    connect();
    enter(Phase::rules);
}

void BankerTable::connect() {
    // The handler refers to the element of boxIds itself, not to a copy, so that list has to
    // outlive the connection.
    for (const std::string& id : boxIds) box(id).tapped.connect(scope(), [this, &id] { placeChip(id); });
    bar->tapped.connect(scope(), [this](ButtonAct wanted) { act(wanted); });
    bar->chipTapped.connect(scope(), [this] {
        clickSound();
        tray->isOpen() ? tray->closeChipTray() : tray->openChipTray();
    });
    tray->picked.connect(scope(), [this](const tables::ChipShown& chip) { changeChip(chip); });
    guide->closed.connect(scope(), [this] {
        // The guide can be opened again during a round. Only a closing in the rules phase starts
        // the betting, otherwise reading the rules would wipe the round.
        if (phase == Phase::rules) resetGame();
    });
    game->raised.connect(scope(), [this](Name hand, Money by) {
        book.increase(hand, by);
        showBets();
    });
    // Payments add up in won while the boxes are settled, and countWin starts from that sum.
    context.paid.connect(scope(), [this](Money amount) { showWin(won + amount); });
}

void BankerTable::act(ButtonAct wanted) {
    // A request that is due to be repeated goes first. Otherwise a second press on DEAL would run
    // dealCards again and add the same hands to playerList twice.
    if (cashier.sendAgain()) return clickSound();
    if (wanted == ButtonAct::clear) return clearBet();
    if (wanted == ButtonAct::deal) return dealCards();
    if (wanted == ButtonAct::rebet || wanted == ButtonAct::newGame) return newGame(wanted == ButtonAct::rebet);
    playTurn(wanted);
}

void BankerTable::enter(Phase next, const std::vector<ButtonAct>& moves) {
    phase = next;
    const Controls now = controls(phase, book.total() > 0, moves);
    letLeave({.byHimself = now.back, .whenCalled = now.called});
    for (const std::string& id : boxIds) box(id).takeBets(now.bets);
    bar->enableChip(now.bets || spec.chipInRound);
    if (!now.shown.empty()) bar->show(now.shown);
    bar->enable(now.live);
}

// ---- bets

void BankerTable::resetGame() {
    game->reset();
    host->showMood(tables::Onlooker::calm);
    // Split hands go as well. dealCards fills the list again from the boxes that have a bet.
    game->playerList.clear();
    book.reset();
    header->hide(0);
    showWin(0);
    // The phase must be betting before showBets runs, since in other phases it returns before the
    // header learns of the stakes.
    enter(Phase::betting);
    showBets();
}

void BankerTable::changeChip(const tables::ChipShown& chip) {
    currentStakeValue = chip.value;
    bar->changeChip(chip);
}

void BankerTable::placeChip(Name id) {
    if (phase != Phase::betting || currentStakeValue <= 0) return;
    if (book.place(id, currentStakeValue, header->getCredit()) != tables::Taken::yes) return;
    box(id).mainBet().show(book.on(id));
    showBets();
    tables::playSound(chipSound);
}

void BankerTable::clearBet() {
    book.reset();
    for (const std::string& id : boxIds) box(id).mainBet().reset();
    showBets();
}

void BankerTable::rebetChip(const Bets& earlier) {
    // If the book can't repeat the bets with this credit, the table stays without bets.
    if (earlier.empty() || !book.repeat(earlier, header->getCredit())) return;
    for (const auto& [id, amount] : *book.bets) box(id).mainBet().show(amount);
    showBets();
    tables::playSound(chipSound);
}

void BankerTable::showBets() {
    bar->total(book.total());
    // During a round, a double or a call changes only the total on the bar.
    if (phase != Phase::betting) return;
    header->lay(book.total());
    enter(phase);  // without a bet, DEAL and CLEAR are grey
}

// ---- requests

void BankerTable::dealCards() {
    Bets bets;
    // The order of boxIds becomes the order of the turns. DEAL is live only with a stake on the
    // table, so at least one hand gets in, and current() needs one.
    for (const std::string& id : boxIds)
        if (book.on(id) > 0) bets[game->playerList.emplace_back(id)] = book.on(id);
    currentPlayerTurn = 0;
    tray->closeChipTray();
    send(ButtonAct::deal, spec.deal, {{"betstakes", bets}});
}

void BankerTable::playTurn(ButtonAct wanted) {
    auto fields = game->requestFields(wanted, current(), header->getCredit());
    // The game has turned the move down itself, for example for lack of credit. Nothing is sent,
    // and the hand keeps its turn.
    if (!fields) return;
    (*fields)["player"] = current();
    send(wanted, buttonOf(spec, wanted).action, std::move(*fields));
}

void BankerTable::send(ButtonAct wanted, Name action, Json fields) {
    clickSound();
    const auto waits = [this] { enter(Phase::waiting); };
    const auto heard = [this, wanted](const Json& reply) { return received(wanted, reply); };
    const auto unsure = [this, wanted] {
        // This greys the buttons, so the pressed one has to be enabled after it.
        enter(Phase::unsure);
        bar->button(wanted).enabled(true);  // it repeats the request
    };
    // If the reply can never be read, the round stays open at the server, and the next deal ends it first.
    const auto lost = [this, wanted](const Json&) {
        // After a deal no turn has begun yet, so there is none to end.
        if (wanted != ButtonAct::deal) game->endTurn(current());
        newGame(false);
    };
    sendMoneyRequest(action, std::move(fields), {waits, heard, unsure, lost});
}

bool BankerTable::received(ButtonAct asked, const Json& reply) {
    if (!succeeded(reply)) {
        // A refused deal goes back to empty boxes. A refused move has changed nothing in the
        // game's data, so continueTurns offers the same hand its moves again.
        asked == ButtonAct::deal ? resetGame() : continueTurns(Phase::refused);
        return true;
    }
    // A copy, because decode can replace playerList, where current() finds the name, and because
    // the queued animation uses it later.
    const std::string hand(current());
    if (!game->decode(reply, asked, hand)) return false;
    if (!buttonOf(spec, asked).staysShown) bar->show({});
    if (balanceIn(reply)) header->hide(0);  // it lacks the stakes; without it, they still lie on the table
    if (asked == ButtonAct::deal) {
        for (const std::string& id : game->playerList) queueAnimation([this, id] { return game->deal(id); });
        queueAnimation([this] { return game->dealBanker(); });
    } else {
        queueAnimation([this, asked, hand] { return game->showMove(asked, hand); });
    }
    // The turns go on only after the cards are shown, since Domino::offered counts the tiles on
    // the table.
    queueStep([this] { continueTurns(); });
    return true;
}

// A repeated request for the draw pays nothing more, and gets the same result. The player sees a message at the first
// failure, and at the second reply that can't be read: after that the client gives the draw up.
void BankerTable::askForDraw(double pause, bool garbled) {
    // Only the first request is made in the drawing phase. A failure leads to the unsure phase, so
    // the repeats go through poll.
    const bool first = phase == Phase::drawing;
    const auto heard = [this, pause, first, garbled](const Json& reply) {
        const auto drawn = drawnOf(spec, reply);
        if (drawn && game->decodeDraw(reply)) return settleRound(*drawn);
        // A reply that reports success but can't be decoded is unreadable. Once one has come,
        // garbled stays true through later failures, and the next unreadable one ends the round.
        const bool unreadable = succeeded(reply), lost = garbled && unreadable;
        if (first || lost) showUnreadable(reply);
        enter(Phase::unsure);
        if (lost) {
            cashier.requestBalance();
            return newGame(false);
        }
        const auto again = [=, this] { askForDraw(std::min(2 * pause, longestPause), garbled || unreadable); };
        scope().clock().after(pause, again);
    };
    if (first)
        ask(spec.draw, Json::object(), heard);
    else
        poll(spec.draw, Json::object(), heard, true);
}

// ---- the round

void BankerTable::queueAnimation(std::function<double()> start) {
    steps.then([this, start = std::move(start)](const Done& done) {
        whenWatched(scope(), 0, [this, start, done] {
            const double seconds = start();
            // Without a duration the queue moves on at once, which is how queueStep runs plain
            // functions in order with the animations.
            if (seconds <= 0) return done();
            scope().clock().after(seconds, done);
        });
    });
}

void BankerTable::queueStep(Fn next) {
    queueAnimation([next = std::move(next)] { return next(), 0.; });
}

Name BankerTable::current() const { return game->playerList[currentPlayerTurn]; }

// Starts with the current hand, which keeps its turn as long as the game offers it a move. The
// hands without one are ended and passed over.
void BankerTable::continueTurns(Phase turn) {
    for (const auto before = currentPlayerTurn; currentPlayerTurn < game->playerList.size(); ++currentPlayerTurn) {
        if (const auto acts = game->offered(current()); !acts.empty()) {
            game->beginTurn(current());
            enter(turn, acts);
            // If hand 0 goes on, the index equals before and nothing is shielded. If the turn has
            // passed from hand 0 to hand 1, the buttons are.
            if (currentPlayerTurn > before)
                for (const ButtonAct act : acts) stage()->shield(bar->button(act));
            return;
        }
        game->endTurn(current());
    }
    // The index now equals the size of the list, so current() must not be called until the next
    // deal sets it to 0.
    enter(Phase::drawing);
    askForDraw(firstPause);
}

void BankerTable::settleRound(const DrawResult& drawn) {
    enter(Phase::settling);
    // Otherwise the credit could show the result before the banker's cards do.
    header->hide(drawn.win + drawn.jackpot);
    // The bets are kept until the next settlement, because newGame needs them after resetGame.
    // Amounts of 0 and hands outside this round are left out.
    betsToRepeat.clear();
    for (const auto& [id, amount] : drawn.rebet)
        if (amount > 0 && std::ranges::count(game->playerList, id) > 0) betsToRepeat[id] = amount;

    queueAnimation([this] { return game->reveal(); });
    queueStep([this, win = drawn.win] { host->showMood(win > 0 ? tables::Onlooker::glad : tables::Onlooker::sorry); });
    for (const std::string& id : game->playerList) queueAnimation([this, id] { return game->settle(id); });
    if (drawn.win > 0) {
        if (drawn.prize)
            queueStep([this, prize = drawn.prize] { make<jackpotprizeAnimation>(prize, tables::prizeScenery); });
        queueAnimation([] { return 0.5; });
        // countWin gets done itself instead of returning seconds, so the queue waits for as long
        // as the count takes.
        steps.then([this, win = drawn.win](Done done) { countWin(win, std::move(done)); }).wait(0.2);
    }
    queueStep([this] {
        header->hide(0);
        enter(Phase::over);
    });
}

void BankerTable::countWin(Money winamt, Done done) {
    if (won > 0) assets.soundManager.playLoopSfx(assets.assetsManager, countingSound);
    const auto counted = [this, done = std::move(done)] {
        // done must follow in every case, since the step that opens the over phase is queued
        // behind the count.
        assets.soundManager.stopSfx(countingSound);
        done();
    };
    const auto show = [this](Money left) { showWin(left); };
    header->gain(scope(), won, winCount.of(std::max(winamt, won)), show, counted);
}

// The field and the bar change together, so the handler of paid can add to what is shown.
void BankerTable::showWin(Money amount) { bar->win(won = amount); }

void BankerTable::newGame(bool rebet) {
    enter(Phase::sweeping);
    // enter leaves the old buttons in place when a phase names none, so they are removed here.
    bar->show({});
    for (const std::string& id : game->playerList) queueAnimation([this, id] { return game->sweep(id); });
    queueAnimation([this] { return game->sweep(bankerId); });
    queueAnimation([this] { return game->tidy(); });
    queueStep([this, rebet] {
        // The reset comes first: it opens the betting, and after rebetChip it would clear the
        // repeated bets.
        resetGame();
        if (rebet) rebetChip(betsToRepeat);
    });
}

// ---- from outside

bool BankerTable::undecided() const { return phase == Phase::drawing || phase == Phase::unsure || Casino::undecided(); }

void BankerTable::updateGameInfo(const GameEntry& news) {
    if (phase != Phase::rules) header->setOnlineUserInfo(news.onlineUsers, news.onlineBefore);
}

void BankerTable::guideDisplay() { guide->visible() ? guide->closeRules() : guide->visible(true); }

}  // namespace banker
