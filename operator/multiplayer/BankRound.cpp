#include "operator/multiplayer/BankRound.h"

#include "records/multiplayer/MultiplayerSpec.h"

#include <algorithm>

namespace standin::multiplayer {
namespace {
constexpr double betSeconds = 15;
}  // namespace

// At a new table, the second player becomes the banker. So the first player, usually the person who has opened the
// table, begins by betting.
BankRound::BankRound(Deal dealt, int mostOdds, double showSeconds)
    : Round(std::move(dealt)),
      banker(deal.playerAfter(deal.memory.value("banker", deal.seatOf(0)))),
      mostOdds(mostOdds),
      showSeconds(showSeconds),
      bets(deal.players.size()) {
    deal.memory["banker"] = deal.seatOf(banker);
}

void BankRound::begin() { addEvent(news::placeBet); }

bool BankRound::open() const { return std::ranges::count(bets, std::optional<Money>()) == 1; }

Round::Turn BankRound::turn() const {
    if (open()) return {.number = 1, .players = {}, .seconds = showSeconds};
    Turn betting{.number = 0, .players = {}, .seconds = betSeconds};
    for (int player = 0; player < deal.count(); ++player)
        if (player != banker && !bets[std::size_t(player)]) betting.players.push_back(player);
    return betting;
}

void BankRound::elapse() { over = true; }

// The highest bet for which both the player's deposit and an equal share of the banker's could pay the highest odds.
// One stake is always allowed, since `withinDeposits` limits losses to the deposits.
Money BankRound::mostFor(int player) const {
    const auto backing = [&](int of) { return deal.players[std::size_t(of)].deposit / mostOdds; };
    const Money most = std::min(backing(player), backing(banker) / (deal.count() - 1));
    return std::clamp<Money>(most / deal.stake, 1, ::multiplayer::mostAgainstBank) * deal.stake;
}

Json BankRound::legal(int player) const { return {{"minbet", deal.stake}, {"maxbet", mostFor(player)}}; }

bool BankRound::act(int player, const Json& move) {
    const Json& bet = partOf(move, "bet");
    if (!bet.is_number_integer() || bet < 0 || bet > mostFor(player) || bet.get<Money>() % deal.stake != 0)
        return false;
    bets[std::size_t(player)] = bet;
    addEvent(open() ? news::showdown : bet == 0 ? news::pass : news::bet, {{"seatindex", deal.seatOf(player)}});
    return true;
}

Json BankRound::robotMove(int player) const {
    Random whim(std::uint64_t(deal.players[std::size_t(player)].deposit + player));
    return {{"bet", (1 + whim.below(int(mostFor(player) / deal.stake))) * deal.stake}};
}

Json BankRound::timeoutMove(int) const { return {{"bet", 0}}; }

Json BankRound::bankView() const {
    Json players = Json::array();
    for (int player = 0; player < deal.count(); ++player) {
        Json& one = players.emplace_back(Json{{"seatindex", deal.seatOf(player)}, {"bettotal", betOf(player)}});
        if (open() && betOf(player) > 0) one["factor"] = factorOf(player);
    }
    return {{"banker", deal.seatOf(banker)}, {"open", open()}, {"players", players}};
}

std::optional<Round::Incomes> BankRound::incomes() const {
    if (!over) return std::nullopt;
    Incomes all(bets.size());
    for (int player = 0; player < deal.count(); ++player)
        if (betOf(player) > 0) all[std::size_t(banker)] -= all[std::size_t(player)] = factorOf(player) * betOf(player);
    return all;
}
}  // namespace standin::multiplayer
