/*
 * Runs a hand of video poker as a chain of phases. A pressed button goes through `act` to a method
 * that sends a request, and the reply goes to the reader that was stored with it. The reader
 * checks the reply, keeps the win and the ids, starts the motions and lets the next phase begin
 * when they end. The controls are worked out anew from the state whenever a phase is entered, so
 * the state must be up to date before that. Timers of a hand belong to `handScope`, which a new
 * hand renews.
 */
#include "client/screens/poker/Poker.h"

#include "client/assets.h"
#include "client/replies.h"
#include "client/widget/jackpotAnimation.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/messages.h"
#include "client/widget/poker/BigSmallPanel.h"
#include "client/widget/poker/PickPanel.h"
#include "client/widget/prizeEffects.h"
#include "engine/display/Stage.h"
#include "records/tables/TableSpec.h"

#include <algorithm>

namespace poker {

namespace {

// Covered cards stay closed for `replaceSeconds` before the new ones are turned up. The jackpot's
// fanfare plays for `fanfareSeconds` before its money is counted.
constexpr double replaceSeconds = 0.3, fanfareSeconds = 5;
// The places of the result box. The cards get smaller to make room for the box, so that the winning hand stays in
// sight.
constexpr Spot overCards{480, 510}, belowJackpot{480, 592};
// The box is smaller below a jackpot, so that it doesn't hide the jackpot's gold.
constexpr double besideJackpot = 0.74;
constexpr double cardsTop = 312, steppedBack = 0.77, stepSeconds = 0.3;
// How far below the card's middle the mark of a held card lies. There it hides neither pips nor index.
constexpr double holdBelow = 122;

void playLooped(std::string_view sound) { assets.soundManager.playLoopSfx(assets.assetsManager, sound); }

template <class Kind>
void remove(Kind*& node) {
    // The pointer is null before the node is disposed of, so code that runs during the disposal
    // can't reach the node through it.
    if (node) std::exchange(node, nullptr)->dispose();
}

}  // namespace

Poker::Poker(const PokerSpec& spec) : AllGame(spec.init, "poker"), spec(spec) {}

void Poker::gameStart(const Json& reply) {
    const auto setup = setupOf(spec, reply);
    if (!setup) return refuse(reply);
    put(*this, tables::pictureOf(spec.background), tables::belowHeader);
    for (const auto& [picture, hook] : spec.hanging) {
        Image& one = put(*this, Picture{picture.key, Media::Game},
                         {hook.x, hook.y, double(picture.width), double(picture.height)});
        // The pivot is the middle of the upper edge, so the picture hangs from its hook and
        // `ringBells` swings it about that point.
        one.pivot(one.texture().size().width / 2, 0);
        one.at(hook.x, hook.y);
        bells.push_back(&one);
    }
    // Made before the pay table, the cards and the buttons, so that these are drawn over the
    // coins.
    coinRain = &make<Node>();
    paytable = &make<PayTable>(spec, setup->pays);
    paytable->setBonuses(setup->bonuses);
    table = &make<Node>();
    cards = &table->make<CardRow>(spec.cards, spec.cardScale, spec.holds ? holdMark : Picture{}, holdBelow);
    bar = &make<PokerBar>(spec, stakes);

    header->disableInfoBtn();
    bar->tapped.connect(scope(), [this](ButtonAct wanted) { act(wanted); });
    // A new stake can be chosen only before the first deal, so the odds are shown with no stake
    // paid.
    bar->selector->changed.connect(scope(), [this] { showOdds(0); });
    cards->tapped.connect(scope(), [this](std::size_t place) {
        cards->mark(place, !cards->marked()[place]);
        assets.soundManager.playSfx(assets.gameAssetsManager, holdSound);
    });
    restart();
}

void Poker::updateGameInfo(const GameEntry& news) {
    // News that comes during a hand is passed over, and the header keeps its last figures.
    if (state.idle()) header->setOnlineUserInfo(news.onlineUsers, news.onlineBefore);
}

void Poker::act(ButtonAct wanted) {
    // If the cashier has a request to send again, the press is used up by that, and no second
    // request is started beside it.
    if (cashier.sendAgain()) return;
    switch (wanted) {
        case ButtonAct::deal:
            return deal();
        case ButtonAct::draw:
            return draw();
        case ButtonAct::collect:
            return collect();
        case ButtonAct::next:
            assets.soundManager.stopAllSfx();
            return restart();
        case ButtonAct::doubleUp:
            return send(wanted, Phase::opening, "bonus", "initbonus", ids(), &Poker::readStaked);
        case ButtonAct::confirm:
        case ButtonAct::big:
        case ButtonAct::small:
            return guess(wanted);
    }
}

// Sets the phase first, because `controls` reads it from the state. Flags such as `failed`,
// `unsure` and `step` must also be set before this call, or the buttons will fit the old state.
void Poker::enter(Phase phase) {
    state.phase = phase;
    const Controls now = controls(spec, state);
    bar->offer(now.shown, now.enabled);
    bar->unlockStake(now.stake);
    cards->touchable(now.holds);
    if (doubleBonus) doubleBonus->takePicks(now.picks);
    letLeave({.byHimself = now.back, .whenCalled = state.idle()});
    header->greyBackBtn(!now.back);
}

void Poker::restart() {
    // Ends the old hand's timers before the panels they work on are disposed of.
    handScope.renew();
    header->hide(0);
    remove(doubleBonus);
    remove(resultBox);
    coinRain->clear();
    cards->visible(true);
    // Undoes the step back that `showResult` gives the cards to make room for the result box.
    cards->scale(1);
    cards->at(0, 0);
    cards->reset();
    paytable->restartGame(stake());
    state = {};
    enter(Phase::deciding);
}

// ---- requests

void Poker::send(ButtonAct act, Phase meanwhile, std::string_view toModule, std::string_view action, Json fields,
                 Read read) {
    fields["gameid"] = gameID;
    // Keeps the phase from before the request, since `requestSent` will change it. `requestFailed`
    // goes back to it, so the player can try again.
    request = {act, state.phase, meanwhile, read};
    const auto unsure = [this] {
        // While this is set, `controls` enables just this button, so the player can repeat the
        // request but can't start a different one.
        state.unsure = request->act;
        requestFailed();
    };
    cashier.ask(toModule, action, std::move(fields),
                {.onSent = [this] { requestSent(); },
                 .onReply = [this](const Json& reply) { return received(reply); },
                 .onUnsure = unsure});
}

void Poker::requestSent() {
    state.failed = false;
    state.unsure.reset();
    // The stake of this deal counts as paid as soon as the request is out. `received` takes that
    // back if the server refuses.
    if (request->act == ButtonAct::deal) showOdds(state.step + 1);
    enter(request->meanwhile);
}

// Returns false if the balance or the rest of a successful reply can't be read. The balance is
// checked first, so a reply without one doesn't reach the reader and leaves the hand unchanged. A
// refusal is a clear answer and therefore returns true, after the phase has gone back.
bool Poker::received(const Json& reply) {
    if (succeeded(reply)) return balanceIn(reply) && (this->*request->read)(reply);
    if (request->meanwhile == Phase::dealing) showOdds(state.step);
    requestFailed();
    return true;
}

void Poker::requestFailed() {
    state.failed = true;
    enter(request->from);
}

// ---- the hand

void Poker::deal() {
    if (!header->take(stake())) return showMessage(langTranslate("error"), langTranslate("insufficientfunds"));

    // `state.step` must be below the number of steps. After the first deal `controls` sees to this
    // by no longer showing the deal button once the steps are used up.
    const std::string_view action = spec.steps[state.step].action;
    // The last step may be the draw itself, paid with one more stake. Its reply holds a result and
    // so needs `readDraw`.
    const bool last = action == spec.draw;
    Json fields{{"betstake", stake()}};
    if (last)
        fields["matchid"] = matchID;
    else if (spec.bonus)
        fields.update({{"fhkey", bar->fulKey()}, {"dealstep", state.step}});
    else
        fields["ptype"] = "pointa";
    send(ButtonAct::deal, Phase::dealing, module, action, std::move(fields),
         last ? &Poker::readDraw : &Poker::readDeal);
}

void Poker::draw() {
    Json fields{{"matchid", matchID}};
    if (spec.holds)
        for (const bool held : cards->marked()) fields["hold"].push_back(int(held));
    else
        fields["betstake"] = "";
    // Set before sending and kept if the request fails, so the player can't change his holds
    // between two tries of the same draw.
    state.holdsSent = true;
    send(ButtonAct::draw, Phase::dealing, module, spec.draw, std::move(fields), &Poker::readDraw);
}

bool Poker::readDeal(const Json& reply) {
    const auto dealt = dealtOf(spec, reply, state.step);
    if (!dealt) return false;
    // Later deals belong to the same match, so the id of the first one is kept.
    if (state.step == 0) matchID = dealt->match;
    paytable->showBonusRank(bar->fulKey());
    paytable->setBonuses(dealt->bonuses);
    showOdds(state.step + 1);
    // The step goes up only when the cards are open. Until then the phase stays `dealing` and no
    // button is enabled. The lambda has its own copy of the deal, because it can run after this
    // method has returned.
    cards->reveal(dealt->cards, [this, dealt = *dealt] {
        paytable->setPayline(dealt.payline);
        for (std::size_t place = 0; spec.holds && place < dealt.suggested.size(); ++place) {
            if (!dealt.suggested[place]) continue;
            cards->mark(place, true);
            // The player may be about to touch this card to hold it. Now that would give it away.
            if (stage()) stage()->shield(cards->card(place));
        }
        ++state.step;
        enter(Phase::deciding);
    });
    return true;
}

bool Poker::readDraw(const Json& reply) {
    const auto drawn = drawnOf(spec, reply);
    if (!drawn) return false;
    bonusID = drawn->bonusId;
    winAmt = drawn->win;
    // The win stays out of the balance shown until it is collected. Otherwise the header would
    // give the result away before the cards are turned up.
    header->hide(winAmt + cashIn(reply));
    paytable->setBonuses(drawn->dealt.bonuses);
    // Adds 1 if this draw was itself a paid deal: after three deals that makes four stakes, while
    // a plain draw leaves three.
    showOdds(state.step + (request->act == ButtonAct::deal));

    const auto turnUp = [this, drawn = *drawn] {
        cards->reveal(drawn.dealt.cards, [this, drawn] { showResult(drawn); });
    };
    if (!spec.holds) return turnUp(), true;
    // Held cards stay open. The others are closed first and turned up again after
    // `replaceSeconds`.
    for (std::size_t place = 0; const bool held : cards->marked()) {
        if (!held) cards->close(place);
        ++place;
    }
    handScope.clock().after(replaceSeconds, turnUp);
    return true;
}

void Poker::showOdds(std::size_t stakesPaid) { paytable->setOdds(stake(), stakesPaid); }

void Poker::showResult(const DrawResult& drawn) {
    cards->showWinners(drawn.winners);
    paytable->setWinResult(drawn.row, drawn.bonus);
    if (winAmt == 0) return enter(Phase::lost);

    assets.soundManager.playSfx(assets.gameAssetsManager, spec.winSound);
    if (!spec.payTable.figures) {
        resultBox = &make<ResultBox>();
        resultBox->at(overCards.x, overCards.y);
        // Shrinking alone would pull the cards towards the origin. Moving them by 0.23 of the
        // fixed point makes up for it: 480 * 0.77 + 480 * 0.23 is 480 again, so the point (480,
        // 312) stays where it is.
        const double beside = 1 - steppedBack;
        handScope.clock().tween(*cards, stepSeconds,
                                {{Property::scaleX, steppedBack},
                                 {Property::scaleY, steppedBack},
                                 {Property::x, overCards.x * beside},
                                 {Property::y, cardsTop * beside}});
    }
    ringBells();
    // `winAmt` includes the bonus. For a win of 500 with a bonus of 200 this shows 300, and
    // `payBonus` counts up to 500.
    showWin(winAmt - drawn.bonusWin);
    // If the first deal was also the draw, `step` is still 0, so at least one stake is counted.
    if (drawn.bonusWin == 0)
        celebrate(*coinRain, winAmt, stake() * Money(std::max<std::size_t>(1, state.step)), spec.coins);
    const auto offer = [this, prize = drawn.prize] {
        if (prize) make<jackpotprizeAnimation>(prize, awardOf(spec));
        enter(Phase::won);
    };
    if (drawn.bonusWin > 0)
        return whenWatched(handScope, 0, [this, bonus = drawn.bonusWin, offer] { payBonus(bonus, offer); });
    // With a result box, the player gets his choice only after the cards have stepped back.
    resultBox ? void(handScope.clock().after(stepSeconds, offer)) : offer();
}

void Poker::ringBells() {
    constexpr double wide = 0.3;  // a wider swing would cover the pay table
    for (double swing = wide; Image * bell : bells) {
        Clock& motion = bell->scope().clock();
        // Stops the swing of an earlier win, which would otherwise turn the bell at the same time.
        motion.purgeTweens(*bell);
        bell->rotation(Angle::radians(swing));
        // The first run and 7 repeats of 0.45 seconds take 3.6 seconds. That is the delay after
        // which the next motion brings the bell to rest.
        motion.tween(*bell, 0.45, {{Tilt::rotation, Angle::radians(-swing)}},
                     {.ease = sineInOut, .repeat = 7, .back = true});
        motion.tween(*bell, 0.6, {{Tilt::rotation, Angle{}}}, {.delay = 3.6});
        // Neighbouring bells swing in opposite directions.
        swing = -swing;
    }
}

void Poker::payBonus(Money bonus, Done paid) {
    const auto moveBox = [this](Spot to, double scale) {
        handScope.clock().tween(*resultBox, 0.4,
                                {{Property::y, to.y}, {Property::scaleX, scale}, {Property::scaleY, scale}});
    };
    // No button is enabled in this phase. `paid` ends it once the whole bonus has been counted.
    enter(Phase::awarding);
    auto& jackpotBox = make<jackpotAnimation>(bonus, awardOf(spec));
    resultBox->raise();
    moveBox(belowJackpot, besideJackpot);
    playLooped("jackpotSfx");
    handScope.clock().after(fanfareSeconds, [=, this, &jackpotBox] {
        playLooped("moneyLoop");
        jackpotBox.payOut(
            bonusCount.step(bonus), [this, bonus](Money moved) { showWin(winAmt - bonus + moved); },
            [] { assets.soundManager.stopAllSfx(); },
            [moveBox, paid] {
                moveBox(overCards, 1);
                paid();
            });
    });
}

void Poker::showWin(Money amount) {
    paytable->setWinAmount(amount);
    if (resultBox) resultBox->setWinAmount(amount);
    if (doubleBonus) doubleBonus->setBonusTxt(amount);
}

void Poker::collect() {
    Json fields{{"ptype", "pointa"}};
    // After a double-up the money belongs to the bonus game, so it is collected there and by the
    // bonus id.
    if (state.doubling) fields["bonusid"] = bonusID;
    send(ButtonAct::collect, Phase::collecting, state.doubling ? "bonus" : "poker", "collectmatch", std::move(fields),
         &Poker::readPayment);
}

bool Poker::readPayment(const Json&) {
    header->hide(winAmt);
    enter(Phase::counting);
    playLooped("moneyLoop");
    const auto show = [this](Money left) { showWin(left); };
    // The header counts the win into the balance while `show` displays what is left. The player
    // may press next before the end, and `restart` then stops the counting.
    header->gain(handScope, winAmt, winCount.of(winAmt), show, [this] { act(ButtonAct::next); });
    return true;
}

// ---- the double-up

bool Poker::readStaked(const Json& reply) {
    const auto staked = stakedOf(spec, reply);
    if (!staked) return false;
    header->hide(0);  // the win is staked
    state.doubling = true;
    cards->visible(false);
    remove(resultBox);
    // A panel is still there if the player doubles again after winning a double-up.
    remove(doubleBonus);
    if (spec.doubleBy == DoubleBy::pick)
        doubleBonus = &table->make<PickPanel>(spec, staked->cards.front(), [this] { enter(Phase::choosing); });
    else
        doubleBonus = &table->make<BigSmallPanel>(spec);
    doubleBonus->setBonusTxt(staked->held);
    paytable->setTotalBetAmount(staked->held);
    paytable->setWinAmount(0);
    // With a pick, the confirm button is enabled only after the panel has reported a picked card.
    // BIG or SMALL can be pressed at once.
    enter(spec.doubleBy == DoubleBy::pick ? Phase::picking : Phase::choosing);
    return true;
}

void Poker::guess(ButtonAct pressed) {
    Json fields = ids();
    fields["response"] = doubleBonus->answer(pressed);
    send(pressed, Phase::guessing, "bonus", "playbonus", std::move(fields), &Poker::readGuess);
}

void Poker::playerLeaves() {
    // An unsure double-up counts too: the server may have begun it although `doubling` isn't set
    // yet.
    if (state.doubling || state.unsure == ButtonAct::doubleUp)
        collectForLobby({{"gameid", gameID}, {"bonusid", bonusID}, {"ptype", "pointa"}});
}

bool Poker::readGuess(const Json& reply) {
    const auto guessed = guessedOf(spec, reply);
    if (!guessed) return false;
    winAmt = guessed->held;
    // The phase changes after the panel has shown its cards, so the buttons don't tell the outcome
    // early. A held amount of 0 means that the double-up is lost.
    doubleBonus->setWinResult(guessed->cards, winAmt > 0, [this] {
        showWin(winAmt);
        if (winAmt > 0) assets.soundManager.playSfx(assets.gameAssetsManager, spec.winSound);
        enter(winAmt > 0 ? Phase::won : Phase::lost);
    });
    return true;
}

}  // namespace poker
