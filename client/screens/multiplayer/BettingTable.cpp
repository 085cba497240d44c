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
}

Node* BettingTable::putBet(const Bettor& bettor, Spot at) {
    if (bettor.folded) return &putTag(middle, translate("fold"), at, 0xc8c8c8, 18);
    if (bettor.allin) return &putTag(middle, translate("allin"), at, 0xff9a5a);
    return bettor.bet > 0 ? &putTag(middle, shownMoney(bettor.bet), at) : nullptr;
}

void BettingTable::offer() {
    std::vector<Choice> choices{
        {Hue::stop, translate("fold"),
         [this] {
             makeMove({{"action", "fold"}});
         }},
        {Hue::go, callAmount == 0 ? translate("check") : translate("call") + " " + shownMoney(callAmount), [this] {
             makeMove({{"action", "call"}});
         }}};
    const auto raiseTo = [this](Money to) { makeMove({{"action", "raise"}, {"to", to}}); };
    if (std::exchange(chosenInTurn, table().turn.id) != table().turn.id) chosen = leastRaise;
    if (leastRaise > 0) choices.push_back({Hue::calm, nameOfRaise(chosen), [=, this] { raiseTo(chosen); }});
    for (Money before = leastRaise; const Money to : {potRaise, mostRaise})
        if (to > std::exchange(before, to)) choices.push_back({Hue::calm, nameOfRaise(to), [=] { raiseTo(to); }});
    raiseButton = putChoices(std::move(choices)).at(leastRaise > 0 ? 2 : 0);
}

void BettingTable::chooseRaise(Money to) { relabel(*raiseButton, nameOfRaise(chosen = to)); }

std::string BettingTable::nameOfRaise(Money to) const {
    if (to == mostRaise) return translate("allin");
    const bool first = std::ranges::all_of(bettors, [](const auto& one) { return one.second.bet == 0; });
    return translate(first ? "bet" : "raise") + " " + shownMoney(to);
}

}  // namespace multiplayer
