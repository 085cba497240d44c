/*
 * Turns the server's JSON into the setup of a table, the result of a draw and the bets at a shared
 * table. `decodeInit` and `decodeDraw` read the common fields and then branch on `spec.clock`:
 * tables with a clock are shared, the others belong to one player. `std::visit` picks the family's
 * own reader by the type that `spec.show` holds. Road lists are read after that, because they
 * replace the history found before.
 */
#include "client/screens/casino/replies.h"

#include "client/replies.h"
#include "client/screens/casino/family.h"

#include <set>
#include <sstream>

namespace tables {

namespace {

// The server sends one limit for all areas, or one for each.
Bets limitsOf(const TableSpec& spec, const Json& maxbet) {
    const auto forAll = amountOf(maxbet);
    if (!forAll) return betsOf(maxbet).value_or(Bets{});
    Bets limits;
    for (const auto& area : areasOf(spec)) limits[area] = *forAll;
    return limits;
}

// Joins two flags: whether anybody at the table was paid, and what this player got. With no win,
// no refund and 300 paid back to others, the result is `somebodyPaid | playerUnpaid`. `timeline`
// later picks the steps that share a bit with it.
unsigned kindOf(const DrawResult& drawn) {
    const unsigned ofTable = drawn.win + drawn.refund + drawn.others.back > 0 ? somebodyPaid : nobodyPaid;
    if (drawn.win > 0) return ofTable | (drawn.refund > 0 ? both : Kind::win);
    return ofTable | (drawn.refund > 0 ? Kind::refund : playerUnpaid);
}

// Drops areas with a stake of 0, so {a: 0, b: 50} becomes {b: 50}. An unreadable map stays without
// a result.
std::optional<Bets> stakesOf(const Json& map) {
    auto bets = betsOf(map);
    if (bets) std::erase_if(*bets, [](const auto& bet) { return bet.second == 0; });
    return bets;
}

std::vector<std::vector<std::string>> roundsIn(const Json& list, std::vector<std::string> (*read)(const Json&)) {
    constexpr std::size_t most = 500;  // rounds; no board shows more
    std::vector<std::vector<std::string>> rounds;
    for (const Json& round : listOf(list)) {
        if (rounds.size() == most) break;
        rounds.push_back(read(round));
    }
    return rounds;
}

// An empty outcome counts every round. Otherwise a round counts once if it contains the name.
std::int64_t countOf(Name outcome, const PastRounds& past) {
    return std::ranges::count_if(past.rounds, [outcome](const auto& names) {
        return outcome.empty() || std::ranges::count(names, outcome) > 0;
    });
}

// For tables with a road board, replies contain an additional list. Beside it the server counts the outcomes, except at
// shared tables.
void readRoads(const TableSpec& spec, const Json& holder, PastRounds& past) {
    const auto* roads = std::get_if<RoadSpec>(&spec.history);
    if (!roads) return;
    // Discards what `pastOf` read from "lastresult", so that rounds of the two lists never mix.
    past = {};
    past.rounds = roundsIn(field(holder, roads->list), namesIn);
    const Json& counts = field(holder, std::string(roads->list) + "_data");
    // `past.counts` gets one entry for each counter, in the same order. At shared tables only the
    // rounds just read can be counted, thus 500 at most.
    for (const RoadCounter& counter : roads->counters)
        past.counts.push_back(spec.clock ? countOf(counter.outcome, past) : numberOf(field(counts, counter.field)));
}

// ---- Replies of shared tables

void readSharedInit(const TableSpec& spec, const Json& game, Setup& setup) {
    // Unlike the roulette reader, this keeps the limits from "maxbet" if the list can't be read.
    if (const auto each = betsOf(field(game, "maxbet_list"))) setup.limits = *each;
    if (spec.clock->refusesSmallRest) setup.leastRest = numberOf(field(game, "minbet"));
    setup.rebet = betsOf(field(game, "rebet"));
    setup.history = pastOf(field(game, "lastresult"));
    readRoads(spec, game, setup.history);
}

bool readSharedDraw(const TableSpec& spec, const Json& game, DrawResult& drawn) {
    for (const auto& [key, stakes] : {std::pair{"betstakes", &drawn.staked}, {"betother", &drawn.others.staked}}) {
        // A missing map means that nothing was staked. A value of another type makes the whole
        // draw unreadable.
        const auto newStakes = stakesOf(field(game, key).is_null() ? Json::object() : field(game, key));
        if (!newStakes) return false;
        *stakes = *newStakes;
    }
    if (!std::visit([&](const auto& family) { return readShared(family, game, drawn); }, spec.show)) return false;
    // Adds the winning areas here for all families, whether or not their reader has done so.
    // Inserting an area twice does no harm.
    drawn.kept.insert(drawn.winners.begin(), drawn.winners.end());
    drawn.history = pastOf(field(game, "lastresult"));
    return true;
}

void readOwnInit(const TableSpec& spec, const Json& game, Setup& setup) {
    std::visit([&](const auto& family) { readInit(family, game, setup); }, spec.show);
    // When the table opens, the road list lies under "initial"; in a draw it lies directly in
    // `game`.
    readRoads(spec, field(game, "initial"), setup.history);
}

bool readOwnDraw(const TableSpec& spec, const Json& game, const Bets& sent, DrawResult& drawn) {
    const Json& listed = field(game, "betstakes");
    // The sent bets stand in only for a missing list. If the list is there but unreadable, the
    // draw fails, since the bets that the server counted are then unknown.
    const auto staked = listed.is_null() ? sent : stakesOf(listed);
    if (!staked) return false;
    drawn.staked = *staked;
    return std::visit([&](const auto& family) { return readDraw(family, game, drawn); }, spec.show);
}

}  // namespace

// One unreadable amount voids the whole map, so that callers never work with some of the bets
// only.
std::optional<Bets> betsOf(const Json& map) {
    if (!map.is_null() && blank(map)) return Bets{};
    if (!map.is_object()) return std::nullopt;
    Bets bets;
    for (const auto& [area, amount] : map.items()) {
        const auto money = amountOf(amount);
        if (!money) return std::nullopt;
        bets[area] = *money;
    }
    return bets;
}

std::optional<Bets> betsOrNone(const Json& map) { return map.is_null() ? Bets{} : betsOf(map); }

std::optional<std::vector<std::string>> textsOf(const Json& list) {
    if (blank(list)) return std::vector<std::string>{};
    if (!list.is_array()) return std::nullopt;
    std::vector<std::string> texts;
    for (const Json& entry : list) {
        if (!entry.is_string() && !entry.is_number()) return std::nullopt;
        texts.push_back(textOf(entry));
    }
    return texts;
}

std::vector<std::string> partsOf(const Json& value) {
    std::vector<std::string> parts;
    for (const Json& part : listOf(value)) parts.push_back(textOf(part));
    return value.is_array() ? parts : std::vector{textOf(value)};
}

// Every character but a to z and the underscore separates names: "odd, red 7" gives "odd" and
// "red". The set sorts the names and drops repeated ones.
std::vector<std::string> namesIn(const Json& value) {
    std::set<std::string> names;
    for (std::string part : partsOf(value)) {
        std::ranges::replace_if(
            part, [](char sign) { return sign != '_' && (sign < 'a' || sign > 'z'); }, ' ');
        std::istringstream words(part);
        for (std::string name; words >> name;) names.insert(name);
    }
    return {names.begin(), names.end()};
}

PastRounds pastOf(const Json& list) { return {.rounds = roundsIn(list, partsOf)}; }

Setup decodeInit(const TableSpec& spec, const Json& reply) {
    const Json& game = field(reply, "game");
    Setup setup;
    // Must come before the readers below, which may replace these limits with a list for each
    // area.
    setup.limits = limitsOf(spec, field(game, "maxbet"));
    if (spec.clock)
        readSharedInit(spec, game, setup);
    else
        readOwnInit(spec, game, setup);
    return setup;
}

std::optional<DrawResult> decodeDraw(const TableSpec& spec, const Json& reply, const Bets& sent) {
    const Json& game = field(reply, "game");
    const auto win = amountOf(field(game, "result", "winamt"));
    // A draw needs a success mark, a balance and a win amount; a lost round must therefore still
    // state its win.
    if (!succeeded(reply) || !balanceIn(reply) || !win) return std::nullopt;

    DrawResult drawn;
    drawn.win = *win;
    drawn.prize = itemIn(reply);
    drawn.jackpot = cashIn(reply);
    if (!(spec.clock ? readSharedDraw(spec, game, drawn) : readOwnDraw(spec, game, sent, drawn))) return std::nullopt;
    readRoads(spec, game, drawn.history);
    // Comes last, because it depends on the refund and the others' winnings, which the readers
    // above fill in.
    drawn.kind = kindOf(drawn);
    return drawn;
}

PolledBets decodePoll(const Json& reply) {
    const Json& game = field(reply, "game");
    return {stakesOf(field(game, "betstakes")), stakesOf(field(game, "betother"))};
}

// All must be there but the others' bets: without those the bet still counts as placed, and
// `others` stays empty.
std::optional<PlacedBets> decodePlaced(const Json& reply) {
    const auto [confirmed, others] = decodePoll(reply);
    const auto accepted = amountOf(field(reply, "game", "betcurrent"));
    if (!succeeded(reply) || !accepted || !confirmed || !balanceIn(reply)) return std::nullopt;
    return PlacedBets{*accepted, *confirmed, others};
}

}  // namespace tables
