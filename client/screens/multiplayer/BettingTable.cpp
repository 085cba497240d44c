/*
 * Reads the bets and the limits of the player's move, and offers the moves as buttons. Each move
 * has a fixed slot in `choices`, so one that isn't possible leaves its slot empty. `offer` keeps
 * the button for raising, and `chooseRaise` changes the amount and that button's label without
 * building the row again.
 */
#include "client/screens/multiplayer/BettingTable.h"

#include "client/global.h"

#include <algorithm>

namespace multiplayer {

void BettingTable::Bettor::read(const Fields& fields) {
    fields("bet", bet)("folded", folded)("allin", allin)("cards", cards)("count", count, 4);
}

void BettingTable::read(const Fields& match, const Fields& legal, const Fields&) {
    match("players", bettors)("pot", pot)("dseatindex", dealer);
    legal("call", callAmount)("minraise", leastRaise)("potraise", potRaise)("maxraise", mostRaise);
    if (!table().running)
        for (auto& [seatindex, bettor] : bettors) bettor.bet = 0;  // all bets lie in the pot
}

// Folded counts before all-in, and both hide the amount.
Node* BettingTable::putBet(const Bettor& bettor, Spot at) {
    if (bettor.folded) return &putTag(middle, translate("fold"), at, 0xc8c8c8, 18);
    if (bettor.allin) return &putTag(middle, translate("allin"), at, 0xff9a5a, 18);
    return bettor.bet > 0 ? &putTag(middle, shownMoney(bettor.bet), at) : nullptr;
}

void BettingTable::offer() {
    std::vector<Choice> choices(choiceCount);
    const auto move = [this](const char* action) { return [=, this] { makeMove({{"action", action}}); }; };
    const auto raiseTo = [this](Money to) { makeMove({{"action", "raise"}, {"to", to}}); };
    // Only a new turn resets the amount; during the same turn the player's choice survives another
    // `offer`.
    if (std::exchange(chosenInTurn, table().turn.id) != table().turn.id) chosen = leastRaise;

    choices[fold] = {Hue::stop, translate("fold"), move("fold")};
    // Both buttons send "call"; with nothing to pay it is a check.
    if (callAmount == 0)
        choices[check] = {Hue::go, translate("check"), move("call")};
    else
        choices[call] = {Hue::go, translate("call") + " " + shownMoney(callAmount), move("call")};
    // Reads `chosen` when tapped, so that it sends what `chooseRaise` set last. If the least raise
    // is also the most, only the all-in button remains.
    if (leastRaise < mostRaise) choices[raise] = {Hue::calm, nameOfRaise(chosen), [=, this] { raiseTo(chosen); }};
    // Left out where it would repeat the least raise or all-in.
    if (leastRaise < potRaise && potRaise < mostRaise)
        choices[raiseByPot] = {Hue::calm, nameOfRaise(potRaise), [=, to = potRaise] { raiseTo(to); }};
    if (mostRaise > 0) choices[allIn] = {Hue::calm, nameOfRaise(mostRaise), [=, to = mostRaise] { raiseTo(to); }};
    raiseButton = putChoices(std::move(choices))[raise];
}

// A player who is back may tap once more, so this button lies where only CHECK comes, which costs nothing.
void BettingTable::offerReturn() {
    std::vector<Choice> choices(choiceCount);
    choices[check] = {Hue::go, translate("imback"), [this] { send(ask::ready); }};
    putChoices(std::move(choices));
}

// Only for use after an `offer` that had a raise, because `raiseButton` is used without a test.
void BettingTable::chooseRaise(Money to) { relabel(*raiseButton, nameOfRaise(chosen = to)); }

std::string BettingTable::nameOfRaise(Money to) const {
    if (to == mostRaise) return translate("allin");
    const bool first = std::ranges::all_of(bettors, [](const auto& one) { return one.second.bet == 0; });
    return translate(first ? "bet" : "raise") + " " + shownMoney(to);
}

}  // namespace multiplayer
