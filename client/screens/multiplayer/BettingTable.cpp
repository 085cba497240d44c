#include "client/screens/multiplayer/BettingTable.h"

#include "client/global.h"

namespace multiplayer {

Node* BettingTable::putBet(const Json& player, Spot at) {
    const Money bet = numberOf(field(player, "bet"));
    if (flagOf(field(player, "folded"))) return &putTag(middle, translate("fold"), at, 0xb0b0b0);
    if (flagOf(field(player, "allin"))) return &putTag(middle, translate("allin"), at, 0xff9a5a);
    return bet > 0 ? &putTag(middle, shownMoney(bet), at) : nullptr;
}

void BettingTable::offer(const Json& legal) {
    const Money call = numberOf(field(legal, "call"));
    std::vector<Choice> choices{
        {Hue::stop, translate("fold"),
         [this] {
             move({{"action", "fold"}});
         }},
        {Hue::go, call == 0 ? translate("check") : translate("call") + " " + shownMoney(call), [this] {
             move({{"action", "call"}});
         }}};
    const auto raiseTo = [this](Money to) { move({{"action", "raise"}, {"to", to}}); };
    const Money least = numberOf(field(legal, "minraise"));
    const Json& turn = field(table(), "turn", "id");
    if (std::exchange(chosenIn, turn) != turn) chosen = least;
    if (least > 0) choices.push_back({Hue::calm, nameOfRaise(chosen), [=, this] { raiseTo(chosen); }});
    for (Money before = least; const char* size : {"potraise", "maxraise"})
        if (const Money to = numberOf(field(legal, size)); to > std::exchange(before, to))
            choices.push_back({Hue::calm, nameOfRaise(to), [=] { raiseTo(to); }});
    raise = putChoices(std::move(choices)).at(least > 0 ? 2 : 0);
}

void BettingTable::chooseRaise(Money to) { relabel(*raise, nameOfRaise(chosen = to)); }

std::string BettingTable::nameOfRaise(Money to) const {
    return to == numberOf(field(table(), "legal", "maxraise")) ? translate("allin")
                                                               : translate("raise") + " " + shownMoney(to);
}

}  // namespace multiplayer
