#include "client/screens/multiplayer/BettingTable.h"

#include "client/global.h"

namespace multiplayer {

void BettingTable::putPot(Spot at) {
    if (const auto pot = amountOf(field(match(), "pot")))
        putTag(middle, translate("pot") + " " + shownMoney(pot), at, 0xffe45c);
}

Node* BettingTable::putBet(const Json& player, Spot at) {
    const Money bet = numberOf(field(player, "bet"));
    if (flagOf(field(player, "folded"))) return &putTag(middle, translate("fold"), at, 0xb0b0b0);
    if (flagOf(field(player, "allin"))) return &putTag(middle, translate("allin"), at, 0xff9a5a);
    return bet > 0 ? &putTag(middle, shownMoney(bet), at) : nullptr;
}

void BettingTable::offer(const Json& legal) {
    const Money call = numberOf(field(legal, "call")), most = numberOf(field(legal, "maxraise"));
    std::vector<Choice> choices{
        {Hue::stop, translate("fold"),
         [this] {
             move({{"action", "fold"}});
         }},
        {Hue::go, call == 0 ? translate("check") : translate("call") + " " + shownMoney(call), [this] {
             move({{"action", "call"}});
         }}};
    for (Money before = 0; const char* size : {"minraise", "potraise", "maxraise"}) {
        const Money to = numberOf(field(legal, size));
        if (to <= std::exchange(before, to)) continue;
        choices.push_back(
            {Hue::calm, to == most ? translate("allin") : translate("raise") + " " + shownMoney(to), [this, to] {
                 move({{"action", "raise"}, {"to", to}});
             }});
    }
    putChoices(std::move(choices));
}

}  // namespace multiplayer
