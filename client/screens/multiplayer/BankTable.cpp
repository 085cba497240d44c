/*
 * Shows the bets, the banker's mark and the moving chips of a table with a banker. `read` stores
 * the match's state and `show` draws from it: before the reveal the bets of the seats, afterwards
 * whatever the derived class draws in `showRevealed`. `moveChips` and `putAmounts` are there for
 * derived classes, to settle bets and to offer them. A banker of 0 means that there is none.
 */
#include "client/screens/multiplayer/BankTable.h"

#include "client/global.h"

namespace multiplayer {

// `betsAt` is kept as a span, so the caller's array must outlive the table.
BankTable::BankTable(const MultiplayerSpec& spec, std::span<const Spot> betsAt, double showdownSeconds)
    : PlainTable(spec),
      bankerMark(putCentred(scene, "banker", {52, 52}, {})),
      betsAt(betsAt),
      showdownSeconds(showdownSeconds) {
    secondsBeforeSettlement = 0;
    secondsBeforeBuy = 3;  // the result has faded by then, and soon after that the next bets are open
    topIncomeOffset = {150, 0};
    bankerMark.visible(false);
}

double BankTable::secondsToShow(const Event& event) const { return event == news::showdown ? showdownSeconds : 0; }

void BankTable::read(const Fields& match, const Fields& legal, const Fields&) {
    match("players", bettors)("banker", banker)("open", revealed);
    legal("maxbet", mostBet);
    // With a stake of 100 and five times that as the most, 0 becomes 100 and 900 becomes 500.
    mostBet = std::clamp(mostBet, table().stake, mostAgainstBank * table().stake);
}

void BankTable::show(const Event& event) {
    moveBankerMark(event == news::placeBet);
    if (event == news::placeBet) playSound("banker");
    if (event == news::bet || event == news::showdown) playSound(sfx::chips);
    if (revealed) return showRevealed(event == news::showdown);
    for (const auto& [seatindex, bettor] : bettors)
        if (Node* bet = putBet(seatindex); bet && event == news::bet && event.seat == seatindex)
            flyIn(*bet, seats.middleOf(seatindex));
    if (banker > 0 && banker == mySeatIndex()) putTag(middle, translate("you_bank"), barMiddle, 0xffe45c);
}

void BankTable::moveBankerMark(bool gliding) {
    bankerMark.visible(banker > 0);
    if (!bankerMark.visible()) return;
    // Asked only once there is a banker, as 0 is no seat.
    const Spot seat = seats.middleOf(banker);
    // The banker's mark lies at a seat where it covers neither the face nor the name nor the cards.
    const Spot at = seat.y < 60 ? Spot{seat.x - 116, seat.y} : Spot{seat.x + 66, seat.y - 50};
    if (gliding)
        bankerMark.scope().clock().tween(bankerMark, 0.5, {{Property::x, at.x}, {Property::y, at.y}});
    else
        bankerMark.at(at.x, at.y);
}

Node* BankTable::putBet(int seatindex) {
    const Money amount = entryOf(bettors, seatindex).bet;
    if (amount == 0) return nullptr;
    auto& bet = middle.make<Node>();
    // `betsAt` goes by the place on the screen, not by the seat's number.
    const Spot at = betsAt[seats.placeOf(seatindex)];
    bet.at(at.x, at.y);
    putTag(bet, shownMoney(amount), {26, 2}, 0xffe45c);
    putCentred(bet, pictureOfBet(seatindex), {56, 56}, {-26, -8});
    return &bet;
}

// Call it once `revealed`, as `factor` counts only then. A won bet flies back to its owner, and a
// second heap of the same size follows from the banker; otherwise the bet flies to the banker. The
// factor doesn't change the amount shown.
void BankTable::moveChips(int seatindex, double delay) {
    const auto [bet, factor] = entryOf(bettors, seatindex);
    if (bet == 0) return;
    const Spot own = seats.middleOf(seatindex), bank = seats.middleOf(banker);
    const auto send = [&](Node& chips, Spot to) {
        chips.scope().clock().tween(chips, 0.45, {{Property::x, to.x}, {Property::y, to.y}, {Property::alpha, 0}},
                                    {.delay = delay});
    };
    send(*putBet(seatindex), factor > 0 ? own : bank);
    if (factor <= 0) return;
    Node& paid = *putBet(seatindex);
    paid.at(bank.x, bank.y);
    paid.visible(false);  // until the chips fly, since they tell who has won
    paid.scope().clock().after(delay, [&paid] { paid.visible(true); });
    send(paid, own);
}

void BankTable::putAmounts(Money chosen, const std::function<void(Money)>& choose) {
    std::vector<Choice> amounts(mostAgainstBank);
    // The sum grows on each pass. With a stake of 100 and `mostBet` at 300, three choices are
    // filled and the others stay empty, so each amount keeps its index.
    for (Money amount = 0; Choice & one : amounts)
        if ((amount += table().stake) <= mostBet)
            one = {chosen == 0 || amount == chosen ? Hue::go : Hue::calm, shownMoney(amount),
                   [choose, amount] { choose(amount); }};
    putTag(middle, translate("place_bet"), {barMiddle.x, barMiddle.y - 54});
    const auto buttons = putChoices(std::move(amounts), 104);
    if (chosen == 0) return;
    // `chosen` must be one of the amounts offered: with a stake of 100, 300 gives index 2.
    Button& raised = *buttons[std::size_t(chosen / table().stake - 1)];  // this button stands out of the row
    raised.y(barMiddle.y - raised.height() / 2 - 8);
}

}  // namespace multiplayer
