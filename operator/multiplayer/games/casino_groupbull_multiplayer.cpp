// Niu niu against a player who is the banker. A new banker's move is {"deposit": amount}, where 0 declines the bank.
// The moves of the others are {"zone": 0 to 3, "amount": a chip}, {"rebet": true} and {"done": true}. With the request
// "call", a player applies to be the next banker.
//
// The bank is a part of the banker's deposit. From hand to hand, the table remembers the bank, the applicants, the last
// bets and the results.
#include "operator/multiplayer/Round.h"
#include "rules/cards/bull.h"

#include <algorithm>
#include <numeric>

namespace standin::multiplayer::casino_groupbull_multiplayer {
namespace bull = ::rules::bull;
using namespace ::multiplayer::groupbull;

// Runs one match between a banker and players who bet on zones, each zone's hand being compared
// with the bank's. `begin` takes up the banker and bank saved by the hand before, or looks for a
// new banker, who must then accept with a deposit. From there time drives the match: `elapse` goes
// from waiting to betting to closed, and then to `finish`. `finish` settles the bank and updates
// the table's memory, and once `over` is set, `incomes` has a result and `view` shows the hands.
// Bets are limited by the bank and by the bettor's deposit, both divided by the highest odds.
class GroupBull : public Round {
public:
    using Round::Round;

private:
    static constexpr std::size_t mostApplicants = 5, recentResults = 10;
    static constexpr int nobody = -1, mostMatches = 10;
    // With a stake of 10, chips go from 10 to 500, an applicant needs 600 to take the bank, and a
    // bank that ends a match below 200 is used up.
    static constexpr int chips[] = {1, 2, 5, 10, 20, 50}, leastBank = 60, spentBank = 20;  // in stakes

    using enum Phase;
    using enum Call;
    using enum After;
    using Bets = std::array<Money, zones>;
    // There is one for each player. The banker's stays empty, because `mostFor` allows him
    // nothing. `moves` counts accepted bets, a rebet as one.
    struct Bettor {
        Bets bets{};
        int moves = 0;
        bool done = false;
    };

    const Deal::Player& playerAt(int player) const { return deal.players[std::size_t(player)]; }
    // Memory refers to players by these names, since a player's number is only an index into this
    // deal. The prefix keeps a user from being taken for a robot.
    std::string nameOf(int player) const {
        return playerAt(player).user.empty() ? "robot " + std::to_string(deal.seatOf(player))
                                             : "user " + playerAt(player).user;
    }
    int playerNamed(const Json& name) const {
        for (int player = 0; player < deal.count(); ++player)
            if (name == nameOf(player)) return player;
        return nobody;
    }
    const Json& applicants() const { return deal.memory.at("applicants"); }
    static Money sumOf(const Bets& bets) { return std::reduce(bets.begin(), bets.end()); }

    // ---- the bank

    void begin() override {
        if (deal.memory.empty())
            deal.memory = {
                {"applicants", Json::array()},
                {"last", Json::object()},
                {"record",
                 {{"recent", std::vector<Json>(zones, Json::array())}, {"today", {{"matches", 0}, {"won", Bets{}}}}}}};
        cards = deal.shuffledCards();
        bettors.resize(deal.players.size());
        // The kept bank is taken out of memory here, and `finish` writes it back only if the
        // banker stays. Any other end of a match therefore leads to a new banker in the next hand.
        const Json kept = std::exchange(deal.memory["bank"], {});
        banker = playerNamed(partOf(kept, "holder"));
        if (banker == nobody) return changeBanker();
        // The bank can't be more than the banker still has: a kept balance of 900 with a deposit
        // of 700 leaves a bank of 700.
        bank = std::min(kept.at("balance").get<Money>(), playerAt(banker).deposit);
        matches = kept.at("matches").get<int>() + 1;
        addEvent(news::banker, {{"type", {1, 1}}});
    }

    // The next banker is the first applicant who can still pay for the bank, otherwise the richest robot.
    void changeBanker() {
        banker = nobody;
        // `erase` runs after each pass, also after the one that finds a banker, so applicants
        // leave the queue whether they are chosen or passed over. An applicant who declines is
        // therefore not found again by the next search.
        for (Json& queue = deal.memory["applicants"]; banker == nobody && !queue.empty(); queue.erase(0))
            if (const int player = playerNamed(queue.front());
                player != nobody && playerAt(player).deposit >= leastBank * deal.stake)
                banker = player;
        if (banker == nobody) banker = richestRobot();
        // Without a banker, the phase is `waiting` and `elapse` then finishes the hand without a
        // match.
        enter(banker == nobody ? waiting : depositing);
        addEvent(news::banker, {{"type", {0, int(banker != nobody)}}});
    }

    int richestRobot() const {
        int found = nobody;
        for (int player = 0; player < deal.count(); ++player)
            if (playerAt(player).user.empty() &&
                (found == nobody || playerAt(player).deposit > playerAt(found).deposit))
                found = player;
        return found;
    }

    // A robot may become the banker with less than the least bank, and then its whole deposit is
    // the minimum.
    Money leastDeposit() const { return std::min(leastBank * deal.stake, playerAt(banker).deposit); }

    bool deposit(const Json& amount) {
        if (!amount.is_number_integer()) return false;
        if (amount == 0) return changeBanker(), true;
        if (amount < leastDeposit() || amount > playerAt(banker).deposit) return false;
        bank = amount;
        enter(waiting);
        addEvent(news::bought, {{"seatindex", deal.seatOf(banker)}});
        return true;
    }

    Call callOf(int player) const {
        if (player == banker && (!over || after() == keeps)) return isBanker;
        // Once the match is over, its result already counts: with a stake of 10, a deposit of 650
        // and a loss of 100 make a player too poor, as 550 is below 600.
        if (playerAt(player).deposit + (over ? incomes()->at(std::size_t(player)) : 0) < leastBank * deal.stake)
            return tooPoor;
        if (std::count(applicants().begin(), applicants().end(), nameOf(player)) > 0) return hasCalled;
        return applicants().size() < mostApplicants ? mayCall : tooMany;
    }

    void handle(int player, const std::string& request) override {
        if (request != ask::bank || callOf(player) != mayCall) return;
        deal.memory["applicants"].push_back(nameOf(player));
        addEvent(news::applied, {{"seatindex", deal.seatOf(player)}});
    }

    // ---- a match

    void enter(Phase next) { status = next, ++turns; }

    Turn turn() const override {
        if (status == depositing) return {turns, {banker}, 15};
        if (status != betting) return {turns, {}, 2.5};
        Turn window{.number = turns, .players = {}, .seconds = 15};
        for (int player = 0; player < deal.count(); ++player)
            if (player != banker && !bettors[std::size_t(player)].done) window.players.push_back(player);
        return window;
    }

    void elapse() override {
        if (status == closed || banker == nobody) return finish();
        addEvent(status == waiting ? news::placeBet : news::noMoreBets);
        enter(status == waiting ? betting : closed);
    }

    Money total() const {
        return std::accumulate(bettors.begin(), bettors.end(), Money{},
                               [](Money sum, const Bettor& one) { return sum + sumOf(one.bets); });
    }
    // What all players together may still bet. The bank must cover the case that every bet wins at
    // the highest odds: if these were 5, a bank of 600 would carry bets of 120, and after bets of
    // 100, 20 would remain.
    Money mostForAll() const { return bank / bull::mostOdds - total(); }
    Money mostFor(int player) const {
        if (player == watcher || player == banker || status != betting) return 0;
        // The deposit is divided too, because a lost bet can cost a multiple of the amount laid
        // down.
        return std::min(mostForAll(),
                        playerAt(player).deposit / bull::mostOdds - sumOf(bettors[std::size_t(player)].bets));
    }
    // The player's last bets, which can be repeated until the player makes a new bet.
    std::optional<Bets> rebetOf(int player) const {
        // The first test also returns early for a watcher, before his number could be used as an
        // index. With no moves made, the present bets are empty, so `act` can replace them with
        // the old ones.
        if (mostFor(player) == 0 || bettors[std::size_t(player)].moves > 0) return std::nullopt;
        const Json& last = partOf(deal.memory.at("last"), nameOf(player));
        return last.is_null() || sumOf(last) > mostFor(player) ? std::nullopt : std::optional(last.get<Bets>());
    }

    Json legal(int player) const override {
        return status == depositing ? Json{{"minbuy", leastDeposit()}, {"maxbuy", playerAt(player).deposit}}
                                    : Json::object();
    }

    bool act(int player, const Json& move) override {
        if (status == depositing) return deposit(partOf(move, "deposit"));
        Bettor& bettor = bettors[std::size_t(player)];
        const Json &zone = partOf(move, "zone"), &amount = partOf(move, "amount");
        if (partOf(move, "done") == true) return bettor.done = true;
        if (const auto again = rebetOf(player); again && partOf(move, "rebet") == true)
            bettor.bets = *again;
        else if (zone.is_number_integer() && zone >= 0 && zone < int(zones) && amount.is_number_integer() &&
                 amount <= mostFor(player) &&
                 std::ranges::any_of(chips, [&](int chip) { return amount == chip * deal.stake; }))
            bettor.bets[zone.get<std::size_t>()] += amount.get<Money>();
        else
            return false;
        ++bettor.moves;
        addEvent(news::zoneBet, {{"seatindex", deal.seatOf(player)}});
        return true;
    }

    Json robotMove(int player) const override {
        if (status == depositing) return {{"deposit", playerAt(player).deposit}};
        const int made = bettors[std::size_t(player)].moves;
        // The seed depends only on the state of the table, so asking twice gives the same move.
        // With 7 matches today, player 2 and one bet made, it is 7021.
        Random whim(
            std::uint64_t(deal.memory.at("record").at("today").at("matches").get<int>() * 1000 + player * 10 + made));
        const Money amount = chips[whim.below(2)] * deal.stake;
        // Players with even numbers stop after two bets and those with odd numbers after three, or
        // sooner if the chip is over their limit.
        if (made >= 2 + player % 2 || amount > mostFor(player)) return {{"done", true}};
        return {{"zone", whim.below(int(zones))}, {"amount", amount}};
    }

    // Betting always lasts its full time, and nobody has to bet.
    Json timeoutMove(int) const override { return status == depositing ? Json{{"deposit", 0}} : Json(); }

    // ---- The end of a match. The last of the hands in `cards` is the bank's.

    bull::Five handAt(std::size_t place) const { return bull::Five(&cards[5 * place], 5); }
    // Positive if the zone wins against the bank and negative if it loses, as a multiple of the
    // bet.
    int factorOf(std::size_t zone) const { return bull::factorAgainst(handAt(zones), handAt(zone)); }

    std::optional<Incomes> incomes() const override {
        if (!over) return std::nullopt;
        Incomes all(bettors.size());
        // Whatever a bettor gets, the banker pays, so the sum is zero. Without a banker,
        // everything stays at zero and -1 is never used as an index.
        for (std::size_t player = 0; banker != nobody && player < all.size(); ++player)
            for (std::size_t zone = 0; zone < zones; ++zone) {
                all[player] += bettors[player].bets[zone] * factorOf(zone);
                all[std::size_t(banker)] -= bettors[player].bets[zone] * factorOf(zone);
            }
        return all;
    }

    // `finish` must have added the result to `bank` before this is asked. The first reason that
    // fits is given, so a match without bets ends the bank even if there is plenty in it.
    After after() const {
        return total() == 0                    ? nobodyBet
               : bank < spentBank * deal.stake ? bankUsedUp
               : matches == mostMatches        ? matchesUsedUp
                                               : keeps;
    }

    void finish() {
        // This comes first, because `incomes` gives no result until it is set.
        over = true;
        if (banker == nobody) return;
        bank += incomes()->at(std::size_t(banker));
        if (after() == keeps)
            deal.memory["bank"] = {{"holder", nameOf(banker)}, {"balance", bank}, {"matches", matches}};
        // The number is raised in the initializer, so it also moves past players who made no bet.
        // Their older last bets stay in memory.
        for (int player = 0; const Bettor& bettor : bettors)
            if (const std::string name = nameOf(player++); bettor.moves > 0) deal.memory["last"][name] = bettor.bets;
        const auto add = [](Json& count, int more) { count = count.get<int>() + more; };
        Json& record = deal.memory["record"];
        add(record["today"]["matches"], 1);
        for (std::size_t zone = 0; zone < zones; ++zone) {
            Json& recent = record["recent"][zone];
            if (recent.size() == recentResults) recent.erase(0);
            recent.push_back(factorOf(zone) > 0);
            add(record["today"]["won"][zone], factorOf(zone) > 0);
        }
    }

    Json view(int player) const override {
        Json view{{"status", status},
                  {"applyBankerCondition", leastBank * deal.stake},
                  {"call", {{"number", applicants().size()}, {"type", player == watcher ? watches : callOf(player)}}},
                  {"record", deal.memory.at("record")}};
        for (const int chip : chips) view["stakes"].push_back(chip * deal.stake);
        if (banker == nobody) return view;
        view["banker"] = {{"seatindex", deal.seatOf(banker)}, {"balance", bank}, {"playedround", matches}};
        // This relies on `Phase` listing waiting and depositing before betting.
        if (status < betting) return view;
        Json& betstake = view["betstake"] = {
            {"maxstake", mostFor(player)}, {"rebet", rebetOf(player).has_value()}, {"total", total()}};
        if (!over) betstake["remain"] = mostForAll();
        for (std::size_t zone = 0; zone < zones; ++zone) {
            Money all = 0;
            for (const Bettor& bettor : bettors) all += bettor.bets[zone];
            betstake["betzones"].push_back(
                {{"total", all}, {"own", player == watcher ? 0 : bettors[std::size_t(player)].bets[zone]}});
        }
        if (!over) return view;
        view["banker"]["type"] = after();
        // The place after the last zone is the bank's own, which has no factor.
        for (std::size_t place = 0; place <= zones; ++place)
            view["hands"].push_back({{"cards", namesOf(bull::laidOut(handAt(place)))},
                                     {"bull", bull::bullOf(handAt(place))},
                                     {"factor", place < zones ? factorOf(place) : 0}});
        return view;
    }

    ::rules::Cards cards;
    std::vector<Bettor> bettors;
    Phase status = waiting;
    Money bank = 0;
    int banker = nobody, matches = 1, turns = 0;
    bool over = false;
};

Rules rules() { return {.deal = roundOf<GroupBull>, .least = 2, .pause = 10}; }
}  // namespace standin::multiplayer::casino_groupbull_multiplayer
