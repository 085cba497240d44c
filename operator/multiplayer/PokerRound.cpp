/*
 * Plays a hand street by street, leaving the stakes to `betting` and the cards to the derived
 * game. While someone has to act, `turn` names that player and `act` applies the move; when nobody
 * has, `turn` reports a pause, and `elapse` then opens the next street or ends the hand. Only
 * after that does `incomes` give a result.
 */
#include "operator/multiplayer/PokerRound.h"

#include <algorithm>

namespace standin::multiplayer {
// One stack per player in the same order, so that indexes in `betting` are player numbers.
static std::vector<Money> stacksOf(const Deal& deal) {
    std::vector<Money> stacks;
    for (const Deal::Player& player : deal.players) stacks.push_back(player.deposit);
    return stacks;
}

// The button is remembered as a seat, because player numbers can change between hands. Without a
// memory, seat 0 leads to the first player.
PokerRound::PokerRound(Deal dealt, int streets, Money leastBet)
    : Round(std::move(dealt)),
      betting(stacksOf(deal)),
      button(deal.playerAfter(deal.memory.value("button", 0))),
      leastBet(leastBet),
      streets(streets) {
    deal.memory["button"] = deal.seatOf(button);
}

// Between two streets there is a pause, so that players see the last bet.
Round::Turn PokerRound::turn() const {
    // `moves` serves as the turn number. It grows with each move and each pause, so every turn
    // gets its own time.
    if (const auto player = betting.toAct())
        return {.number = moves, .players = {*player}, .showSeconds = moves == 0 ? 1.5 : 0};
    return {.number = moves, .players = {}, .seconds = 1.2};
}

void PokerRound::elapse() {
    ++moves;
    // With four streets, the pause after street 3 ends the hand, since 3 + 1 = 4. A single player
    // left ends it on any street.
    over = betting.inHand() == 1 || street + 1 == streets;
    if (over) return;
    // Must come before `dealStreet`, which reads `street` to know what to deal.
    ++street;
    betting.openStreet(after(button), leastBet);
    dealStreet();
}

Json PokerRound::legal(int) const {
    const auto [call, least, most] = betting.options();
    const Money bet = betting.players()[std::size_t(*betting.toAct())].bet;
    // Raises are given as the total bet to reach. With a bet of 10, 20 to call and a pot of 60,
    // `potraise` is 10 + 40 + 60 = 110, unless the limits cut it.
    return {{"call", call},
            {"minraise", least},
            {"maxraise", most},
            {"potraise", std::clamp(bet + 2 * call + betting.pot(), least, most)}};
}

// `betting` applies the move to whoever has to act, so the caller must have checked that this is
// `player`. A refused raise returns before `moves` is counted, so the turn goes on.
bool PokerRound::act(int player, const Json& move) {
    const Json &action = partOf(move, "action"), &to = partOf(move, "to");
    if (action == "fold")
        betting.fold();
    else if (action == "call")
        betting.call();
    else if (action != "raise" || !to.is_number_integer() || !betting.raiseTo(to))
        return false;
    ++moves;
    addEvent(action == "fold" ? news::fold : news::bet, {{"user",
                                                          {{"seatindex", deal.seatOf(player)},
                                                           {"bettotal", betting.players()[std::size_t(player)].total},
                                                           {"timeup", partOf(move, "timeup") == true}}}});
    return true;
}

// A robot raises at most once a street, and calls if its chances justify the price.
Json PokerRound::robotMove(int player) const {
    const Json may = legal(player);
    const double winChance = winChanceOf(player), call = may.at("call");
    if (winChance > 0.72 && may.at("maxraise") > 0 && !betting.players()[std::size_t(player)].actedAt)
        return {{"action", "raise"}, {"to", may.at(winChance > 0.93 ? "potraise" : "minraise")}};
    // To call 20 into a pot of 60, the price is 20 / 80 = 0.25, so the robot needs a chance of at
    // least 0.5. If calling costs nothing, it never folds.
    return {{"action", winChance * winChance >= call / (call + double(betting.pot())) ? "call" : "fold"}};
}

Json PokerRound::timeoutMove(int) const {
    return {{"action", betting.options().call == 0 ? "call" : "fold"}, {"timeup", true}};
}

// If all others have folded, the winner's cards stay hidden.
bool PokerRound::shows(int player) const {
    return over && betting.inHand() > 1 && !betting.players()[std::size_t(player)].folded;
}

Json PokerRound::bettingView() const {
    Json players = Json::array();
    for (int number = 0; const auto& player : betting.players())
        players.push_back({{"seatindex", deal.seatOf(number++)},
                           {"bet", player.bet},
                           {"bettotal", player.total},
                           {"folded", player.folded},
                           {"allin", player.stack == 0}});
    return {{"dseatindex", deal.seatOf(button)}, {"pot", betting.pot()}, {"players", players}};
}

std::optional<Round::Incomes> PokerRound::incomes() const {
    if (!over) return std::nullopt;
    std::vector<int> strengths;
    // Hands that aren't shown count as 0, so `strengthOf` is asked only at a showdown.
    for (int player = 0; player < deal.count(); ++player) strengths.push_back(shows(player) ? strengthOf(player) : 0);
    return betting.incomes(strengths, after(button));
}
}  // namespace standin::multiplayer
