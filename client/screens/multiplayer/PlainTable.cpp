#include "client/screens/multiplayer/PlainTable.h"

#include "client/global.h"
#include "client/widget/prizeEffects.h"
#include "engine/display/Stage.h"
#include "records/skins/awards.h"

#include <algorithm>

namespace multiplayer {

// Lets a node fade once the player has had time to read the result.
static void fadeLater(Node& node, double more = 0) {
    node.scope().clock().tween(node, 0.4, {{Property::alpha, 0}},
                               {.delay = 2.6 + more, .done = [&node] { node.dispose(); }});
}

PlainTable::PlainTable(const MultiplayerSpec& spec)
    : ServerTable(spec),
      beneath(scene.make<Node>()),
      middle(scene.make<Node>()),
      kept(scene.make<Node>()),
      seats(scene.make<SeatRing>(spec)),
      bar(scene.make<Node>()),
      choiceBar(scene.make<Node>()),
      barMiddle{centre().x, spec.extent().height - 220},
      lights(scene.add(std::make_unique<Node>(), &beneath)),
      settlement(scene.make<Node>()) {
    lights.touchable(false);
    if (spec.companion.place.picture) companion = &beneath.make<tables::OnlookerFigure>(spec.companion);
    secondsBeforeBuy = 5;
    seats.chosen.connect(scope(), [this](int seatindex) { showBuy(seatindex); });
}

void PlainTable::showEvent(const Event& event) {
    middle.clear();
    bar.clear();
    choicesOffered = false;
    // The player may move again if the server has refused the move, or if its reply to `ask::look` shows that the turn
    // is still his.
    if (event == news::refused || (event == news::status && event.seat == mySeatIndex())) lastMovedTurn.reset();
    seats.show(table(), firstSeat());
    putTag(middle, stakeText(), infoAt, 0xffffff, 18);
    show(event);

    if (table().running) {
        clearSettlement();
        setMood(tables::Onlooker::calm);
    }
    if (event == news::over)
        settlement.make<Node>().scope().clock().after(secondsBeforeSettlement, [this] { showSettlement(); });
    showMissedIncome(event);
    if (playedFor()) {
        offerReturn();
    } else if (myTurn() && lastMovedTurn != table().turn.id) {
        offer();
        if (std::exchange(announcedTurn, table().turn.id) != table().turn.id) {
            playSound(sfx::turn);
            if (hasStake()) closeRules();
            stage()->treatAsNew(scene);  // buttons, cards and tiles
        }
    } else if (!table().playing && (table().running || table().incomes.empty())) {
        showWaiting();
    }
    if (!choicesOffered) withdrawChoices();
}

void PlainTable::offerReturn() {
    putChoices({{Hue::go, translate("imback"), [this] { send(ask::ready); }}});
}

// Adds up what hands bring a player while the server plays for him. He is told the sum as soon as the next hand has
// removed the last result from his seat.
void PlainTable::showMissedIncome(const Event& event) {
    if (!playedFor())
        missedIncome = 0;
    else if (event == news::over)
        missedIncome += entryOf(table().incomes, mySeatIndex());
    if (missedIncome == 0 || table().incomes.contains(mySeatIndex())) return;
    putTag(bar, translate(missedIncome > 0 ? "you_win" : "you_lose") + " " + signedMoney(missedIncome),
           {choicesAt().x, choicesAt().y - 54}, colourOfIncome(missedIncome));
}

void PlainTable::ownEventArrived(const Event&) {
    if (entryOf(table().seats, mySeatIndex()).status == Presence::playedFor && !playedFor()) withdrawChoices();
}

int PlainTable::firstSeat() const { return std::max(1, mySeatIndex()); }

std::string PlainTable::stakeText() const { return langTranslate("minbet") + ": " + shownMoney(table().stake); }

void PlainTable::putPot(std::optional<Money> pot, Spot at) {
    if (pot) putTag(middle, translate("pot") + " " + shownMoney(pot), at, 0xffe45c, 24);
}

void PlainTable::showWaiting() {
    if (!table().running) putOnEmptyTable(middle);
    putTag(middle, translate(mySeatIndex() > 0 ? "waiting" : "choose_seat"), barMiddle);
}

Spot PlainTable::choicesAt() const { return playedFor() ? returnAt.value_or(barMiddle) : barMiddle; }

std::vector<Button*> PlainTable::putChoices(std::vector<Choice> wanted, double widest) {
    constexpr double height = 62, gap = 12;
    // A game may have changed a button's text since the button was put.
    for (std::size_t choice = 0; choice < choices.size(); ++choice)
        if (buttons[choice]) choices[choice].label = buttons[choice]->label();
    const auto looks = [](const Choice& choice) {
        return std::tuple(bool(choice.chosen), choice.hue, std::string_view(choice.label));
    };
    if (!std::ranges::equal(wanted, choices, {}, looks, looks)) withdrawChoices();
    choicesOffered = true;
    choices = std::move(wanted);
    if (!buttons.empty()) return buttons;
    const double count = double(choices.size()), width = std::min(widest, (spec.extent().width - 40) / count - gap);
    const Spot at = choicesAt();
    double x = at.x - (count * (width + gap) - gap) / 2;
    for (std::size_t choice = 0; choice < choices.size(); ++choice, x += width + gap)
        buttons.push_back(choices[choice].chosen ? &putButton(choiceBar, choices[choice].hue, choices[choice].label,
                                                              {x, at.y - height / 2, width, height},
                                                              [this, choice] { Fn(choices[choice].chosen)(); })
                                                 : nullptr);
    return buttons;
}

void PlainTable::withdrawChoices() {
    choiceBar.clear();
    choices.clear();
    buttons.clear();
}

// Before the server confirms a move, the player may tap another tile, so only the first move in a turn is sent.
void PlainTable::makeMove(Json move) {
    if (std::exchange(lastMovedTurn, table().turn.id) == table().turn.id) return;
    sendMove(std::move(move));
    bar.clear();
    withdrawChoices();
}

// Shows at each seat what its player has won or lost, and the result of this client's player on a panel.
void PlainTable::showSettlement() {
    shineOnWinner();
    showPayment();
    for (const auto& [seatindex, income] : table().incomes) {
        const Spot seat = seats.middleOf(seatindex);
        const Spot aside = seat.y < 90 ? topIncomeOffset : Spot{0, incomeBelowSeat};
        if (income != 0)
            flyIn(putTag(settlement, signedMoney(income), {seat.x + aside.x, seat.y + aside.y}, colourOfIncome(income)),
                  centre());
        if (seatindex == mySeatIndex()) showOwnResult(income);
    }
    playSound(sfx::chips);
}

void PlainTable::showOwnResult(Money income) {
    setMood(income > 0 ? tables::Onlooker::glad : income < 0 ? tables::Onlooker::sorry : tables::Onlooker::calm);
    playSound(income > 0 ? sfx::won : sfx::lost);
    if (playedFor()) return;  // a panel would only hide the button with which the player returns

    auto& panel = settlement.make<Node>();
    constexpr double margin = 6;
    const double scale = (income > 0 ? 0.9 : 0.78) * (spec.turned ? 0.77 : 1),  // an upright table has less room
        besides = incomeBoard.size.width * scale / 2 + margin, above = incomeBoard.size.height * scale / 2 + margin;
    panel.at(std::clamp(ownIncomeAt.x, besides, spec.extent().width - besides),
             std::clamp(ownIncomeAt.y, above, spec.extent().height - above));
    panel.touchable(false);
    if (income > 0) celebrate({panel.x(), panel.y()}, scale);
    putCentred(panel, incomeBoard.key, incomeBoard.size, {});
    putWords(panel, translate(income > 0 ? "you_win" : income < 0 ? "you_lose" : "even"), {0, -44}, 176, 28);
    putWords(panel, signedMoney(income), {0, 20}, 200, 46, colourOfIncome(income));
    panel.scale(0.2);
    panel.scope().clock().tween(panel, 0.35, {{Property::scaleX, scale}, {Property::scaleY, scale}}, {.ease = backOut});
    fadeLater(panel);
}

void PlainTable::clearSettlement() {
    settlement.clear();
    lights.clear();
}

// The seat of this client's player if he has won, otherwise the seat that has won most. 0: nobody has won.
int PlainTable::winner() const {
    if (entryOf(table().incomes, mySeatIndex()) > 0) return mySeatIndex();
    int first = 0;
    for (const auto& [seatindex, income] : table().incomes)
        if (income > std::max<Money>(0, entryOf(table().incomes, first))) first = seatindex;
    return first;
}

void PlainTable::shineOnWinner() {
    lights.clear();
    if (winner() == 0) return;
    Node& light = putCentred(lights, winLight.key, winLight.size, seats.middleOf(winner()));
    light.alpha(0);
    light.scope().clock().tween(light, 0.4, {{Property::alpha, 1}});
    fadeLater(light, 1);
}

// The light surrounds the player's result but lies beneath the cards, so that they stay readable.
void PlainTable::celebrate(Spot at, double scale) {
    const auto [width, height] = spec.extent();
    fadeLater(lights.make<CoinRain>(width, height, 40));
    Node& shine = putCentred(lights, triumphRays.key, triumphRays.size, at);
    shine.scale(0.2);
    shine.scope().clock().tween(shine, 0.45, {{Property::scaleX, scale}, {Property::scaleY, scale}}, {.ease = backOut});
    fadeLater(shine);
}

// Coins fly to the winner from the seats of all players who have lost. The coins take an arc around the middle of the
// table, and end behind the winner's plate.
void PlainTable::showPayment() {
    constexpr double size = 34;
    constexpr int coins = 7;
    if (winner() == 0) return;
    const Spot to = seats.middleOf(winner());
    for (const auto& [seatindex, income] : table().incomes) {
        if (income >= 0) continue;
        const Spot from = seats.middleOf(seatindex), half{(from.x + to.x) / 2, (from.y + to.y) / 2};
        for (int number = 0; number < coins; ++number) {
            Clip& coin =
                put(lights, cashAward.coin, {from.x - size / 2, from.y - size / 2, size, size}, lights.scope().clock());
            coin.alpha(0);
            const double delay = 0.08 * number;
            Clock& motion = coin.scope().clock();
            motion.tween(coin, 0.1, {{Property::alpha, 1}}, {.delay = delay});
            motion.tweenThrough(coin, 0.8,
                                {{half.x + (half.x - centre().x) / 2, half.y + (half.y - centre().y) / 2},
                                 {to.x - size / 2, to.y - size / 2}},
                                {.delay = delay, .done = [&coin] { coin.dispose(); }});
        }
    }
}

void PlainTable::setMood(tables::Onlooker::Mood mood) {
    if (companion) companion->showMood(mood);
}

void PlainTable::putIncomes(Node& into, std::string_view onward, Fn goOn) {
    Node& panel = putDialog(into, spec.extent(), {560, 380}, translate("spoils"));
    panel.y(50);  // so its buttons lie above those for a move
    const double pitch = 176. / double(std::max<std::size_t>(1, table().incomes.size()));
    for (double y = 82 + pitch / 2; const auto& [seatindex, income] : table().incomes) {
        putWords(panel, entryOf(table().seats, seatindex).name, {170, y}, 220, 26);
        putWords(panel, signedMoney(income), {390, std::exchange(y, y + pitch)}, 220, 26, colourOfIncome(income));
    }
    putButton(panel, Hue::stop, translate("leave"), {50, 290, 220, 62}, [this] { leave(); });
    putButton(panel, Hue::go, translate(onward), {290, 290, 220, 62}, std::move(goOn));
}

}  // namespace multiplayer
