#include "client/screens/multiplayer/BankTable.h"

#include "client/global.h"

namespace multiplayer {

BankTable::BankTable(const HostSpec& spec, std::span<const Spot> betsAt, double showdownSeconds)
    : PlainTable(spec),
      mark(putCentred(scene, "banker", {52, 52}, {})),
      betsAt(betsAt),
      showdownSeconds(showdownSeconds) {
    secondsBeforeBoard = 0;
    topIncomesAt = {150, 0};
    mark.visible(false);
}

double BankTable::holdOf(const std::string& event, const Json&) const {
    return event == "showdown" ? showdownSeconds : 0;
}

void BankTable::show(const std::string& event, const Json& data) {
    moveMark(event == "placebet");
    if (event == "placebet") playSound("banker");
    if (event == "broadcast_bet" || event == "showdown") playSound(sfx::chips);
    if (open()) return showOpen(event == "showdown");
    for (const Json& player : listOf(field(match(), "players")))
        if (Node* bet = putBet(player);
            bet && event == "broadcast_bet" && field(player, "seatindex") == field(data, "seatindex"))
            flyIn(*bet, seats.middleOf(int(numberOf(field(data, "seatindex")))));
    if (banker() > 0 && banker() == mySeatIndex()) putTag(middle, translate("you_bank"), barMiddle, 0xffe45c);
}

void BankTable::moveMark(bool gliding) {
    mark.visible(banker() > 0);
    if (!mark.visible()) return;
    const Spot seat = seats.middleOf(banker());
    // On the corner of his picture, or beside it where that is at the edge.
    const Spot at = seat.y < 60 ? Spot{seat.x - 106, seat.y} : Spot{std::max(seat.x - 70, 26.), seat.y - 36};
    if (gliding)
        mark.scope().motion().tween(mark, 0.5, {{Property::x, at.x}, {Property::y, at.y}});
    else
        mark.at(at.x, at.y);
}

Node* BankTable::putBet(const Json& player) {
    const Money amount = numberOf(field(player, "bettotal"));
    if (amount == 0) return nullptr;
    auto& bet = middle.make<Node>();
    const Spot at = betsAt[seats.placeOf(int(numberOf(field(player, "seatindex"))))];
    bet.at(at.x, at.y);
    putTag(bet, shownMoney(amount), {26, 2}, 0xffe45c);
    putCentred(bet, pictureOf(player), {56, 56}, {-26, -8});
    return &bet;
}

void BankTable::settle(const Json& player, double delay) {
    if (numberOf(field(player, "bettotal")) == 0) return;
    const Spot own = seats.middleOf(int(numberOf(field(player, "seatindex")))), bank = seats.middleOf(banker());
    const bool wins = numberOf(field(player, "factor")) > 0;
    const auto send = [&](Node& bet, Spot to) {
        bet.scope().motion().tween(bet, 0.45, {{Property::x, to.x}, {Property::y, to.y}, {Property::alpha, 0}},
                                   {.delay = delay});
    };
    send(*putBet(player), wins ? own : bank);
    if (!wins) return;
    Node& paid = *putBet(player);
    paid.at(bank.x, bank.y);
    send(paid, own);
}

void BankTable::putAmounts(const Json& legal, Money chosen, const std::function<void(Money)>& choose) {
    std::vector<Choice> amounts;
    const Money least = numberOf(field(legal, "minbet")), most = numberOf(field(legal, "maxbet"));
    for (Money amount = least; least > 0 && amount <= most; amount += least)
        amounts.push_back({chosen == 0 || amount == chosen ? Hue::go : Hue::calm, shownMoney(amount),
                           [choose, amount] { choose(amount); }});
    putTag(middle, translate("place_bet"), {barMiddle.x, barMiddle.y - 54});
    putChoices(std::move(amounts), 104);
}

}  // namespace multiplayer
