/*
 * Runs games whose rounds follow from the clock. `addShared` registers the actions, which find or
 * create the table and call its method. Bets go from `placebet` into the stakes of the undrawn
 * round, `drawRound` pays them, and `result` reports the draw. `catchUp` has to run before an
 * action, since the actions rely on the current round being there and on due rounds being drawn.
 */
#include "operator/SharedTable.h"

#include "operator/wallets.h"
#include "records/tables/TableSpec.h"

#include <algorithm>
#include <array>

namespace standin {
namespace {
using namespace std::chrono_literals;

// Table 3 starts its rounds 21 seconds before a table with id 0 would.
constexpr auto tablesApart = 7s;
// A round's id is the id of its table times this, plus the round's number.
constexpr std::int64_t idsPerTable = 1'000'000;
constexpr std::size_t roundsKept = 60;  // an hour: a device that sleeps may ask for the result much later

// Rounds up, so a phase with 200 ms left is shown as 1 second, not 0.
std::int64_t wholeSeconds(Clock::Time time) { return std::chrono::ceil<std::chrono::seconds>(time).count(); }
}  // namespace

void addShared(Module& actions, std::string_view module, std::string_view suffix, std::string_view game,
               MakeDealer makeDealer, std::string_view idOfResults) {
    const auto add = [&](std::string_view name, std::vector<Field> fields, auto serve, std::string_view id) {
        // The lambda is stored and keeps `module` and `game` as views, so their text must outlive
        // `actions`.
        const auto run = [=](Player& player, const Json& given, Context& context) {
            // Uses `game` instead of the request's "gameid", since requests for results may contain another id.
            context.account = player.account(walletOf(player, module, {{"gameid", game}}));
            // Refused before the map is touched, so an unknown id creates no table. A known one
            // gets its table at the first request, and later requests find the same one.
            const auto table = tableWithId(given.at("tableid"));
            if (!table) return refused("gametable_nofound");
            const auto at =
                context.tables.try_emplace({std::string(game), table->id}, game, *table, makeDealer, context);
            return (at.first->second.*serve)(player, given, context);
        };
        actions.push_back({module, name, std::move(fields), run, id, suffix});
    };
    const std::vector<Field> round{{"gameid", Field::text}, {"tableid", Field::whole}, {"gamematchid", Field::whole}};
    std::vector<Field> bets = round;
    bets.push_back({"betstakes", Field::object});
    add("init", initFields, &SharedTable::init, game);
    add("betting", round, &SharedTable::betting, game);
    add("placebet", bets, &SharedTable::placebet, game);
    add("result", round, &SharedTable::result, idOfResults.empty() ? game : idOfResults);
}

// The initializers rely on the order of the members in the class: `makeDealer` gets `random`, and
// `numberAt` reads `table.id`. `undrawn` begins with the round that is running now. If its draw
// time has passed, `catchUp` draws it without stakes and moves on to the next.
SharedTable::SharedTable(std::string_view game, const TableLimits& table, const MakeDealer& makeDealer,
                         Context& context)
    : game(game),
      table(table),
      random(std::uint64_t(context.random.below(1 << 30))),
      dealer(makeDealer(random)),
      undrawn(numberAt(context.now)) {
    catchUp(context);
}

// ---- time

Clock::Time SharedTable::intoRound(int tableid, Clock::Time now) { return (now + tableid * tablesApart) % roundLength; }

Clock::Time SharedTable::startOf(std::int64_t number) const { return number * roundLength - table.id * tablesApart; }
// The inverse of `startOf`. For table 3 at 600 s, (600 + 21) / 60 gives round 10, which began at
// 600 - 21 = 579 s.
std::int64_t SharedTable::numberAt(Clock::Time now) const { return (now - startOf(0)) / roundLength; }

void SharedTable::catchUp(Context& context) {
    // Draws missed rounds one by one, in order. Afterwards `undrawn` is the current round until
    // its draw, and the next round from then on.
    for (; context.now >= startOf(undrawn) + drawnAt; ++undrawn) drawRound(roundNumbered(undrawn), context);
    // Creates the round that takes bets now, even if nobody has bet yet. `numberIn` and `placebet`
    // find only rounds that are in the map.
    roundNumbered(undrawn);
    while (rounds.size() > roundsKept) rounds.erase(rounds.begin());
}

// The bets of invented players, the `crowd`, are only shown, and move no money. They begin before the round, since
// players may bet as soon as they have seen the last result.
SharedTable::Round& SharedTable::roundNumbered(std::int64_t number) {
    const auto [round, fresh] = rounds.try_emplace(number);
    if (!fresh) return round->second;
    const auto areas = dealer->areas();
    const auto values = chips();
    // With 16 areas, this makes 11 to 16 bets: 9, plus 0 to 5, plus 2.
    for (int bets = 9 + random.below(6) + int(areas.size()) / 8; bets > 0; --bets)
        round->second.crowd.push_back({startOf(number) - 8s + Clock::Time(random.below(24'000)), random.oneOf(areas),
                                       values[std::size_t(random.below(4))]});
    return round->second;
}

bool SharedTable::awaitsResult(const std::string& user) const {
    // The undrawn round may hold bets that wait for the draw, and the one before it a result that
    // the player hasn't fetched.
    return std::ranges::any_of(std::array{undrawn - 1, undrawn}, [&](std::int64_t number) {
        const auto round = rounds.find(number);
        return round != rounds.end() && round->second.stakes.contains(user) &&
               !round->second.resultSeenBy.contains(user);
    });
}

bool SharedTables::awaitsResult(const std::string& user) const {
    return std::ranges::any_of(*this, [&](const auto& at) { return at.second.awaitsResult(user); });
}

std::optional<std::int64_t> SharedTable::numberIn(const Json& fields) const {
    // Undoes the id that `init` gave out: for table 3, 3'000'010 is round 10. An id of another
    // table leads to a number far from the rounds kept, and so to nothing.
    const auto number = fields.at("gamematchid").get<std::int64_t>() - table.id * idsPerTable;
    return rounds.contains(number) ? std::optional(number) : std::nullopt;
}

// ---- money

std::vector<Money> SharedTable::chips() const {
    // A table from 100 to 2'000 has the chips 100, 500, 1'000 and 2'000. `roundNumbered` picks
    // among the first four and `init` takes the second, so `most` must be at least 20 times
    // `least`.
    std::vector<Money> values;
    for (const int times : {1, 5, 10, 20, 50, 100, 200})
        if (table.least * times <= table.most) values.push_back(table.least * times);
    return values;
}

void SharedTable::drawRound(Round& round, Context& context) {
    const auto scripted = round.stakes.find(round.scriptedBy);
    // An item is a prize that isn't money. The client shows it only together with a win.
    const bool item = round.outcome == "item";
    // The dealer doesn't know items, so it is asked for a win. The item itself is added below, for
    // the player who demanded it.
    round.drawn = dealer->draw(item ? "win" : round.outcome,
                               scripted == round.stakes.end() ? Bets{} : scripted->second.bets, random);
    // The request that triggers the draw may come from anybody, so wins go to the account saved
    // with each stake, not to `context.account`. Players without a demand still get an item by
    // chance.
    for (const auto& [user, stake] : round.stakes) {
        payWin(context, game, round.drawn->pays(stake.bets), stake.account);
        round.jackpots[user] = itemOrNothing(user == round.scriptedBy ? round.outcome : "", random);
        lastBets[user] = stake.bets;
    }
}

Bets SharedTable::betsOf(const Round& round, const Player& player) const {
    const auto stake = round.stakes.find(player.user);
    return stake == round.stakes.end() ? Bets{} : stake->second.bets;
}

Bets SharedTable::othersOf(const Round& round, const Player& player, Clock::Time now) const {
    Bets others;
    for (const auto& [at, area, amount] : round.crowd)
        if (at <= now) others[area] += amount;
    for (const auto& [user, stake] : round.stakes)
        if (user != player.user)
            for (const auto& [area, amount] : stake.bets) others[area] += amount;
    return others;
}

Json SharedTable::betsShown(const Round& round, const Player& player, Clock::Time now) const {
    const Bets own = betsOf(round, player);
    return {{"betstakes", dealer->onWire(own)},
            {"bettotal", tables::sumOf(own)},
            {"betother", dealer->onWire(othersOf(round, player, now))}};
}

// ---- the four actions

// A player who has got a round's result is in the next round, even while others still look at the result.
Json SharedTable::init(Player& player, const Json&, Context& context) {
    std::int64_t number = numberAt(context.now);
    if (rounds.at(number).resultSeenBy.contains(player.user)) ++number;
    // In the next round, `into` is negative. 30 seconds before it starts, the phases last 50, 3
    // and 37 seconds. 21 seconds into a round they are -1, 2 and 37: a phase that is over isn't
    // above zero.
    const Clock::Time into = context.now - startOf(number), none{0};
    Json reply = {{"id", game},
                  {"gamematchid", table.id * idsPerTable + number},
                  {"interval",
                   {{"placebet", wholeSeconds(closesAt - into)},
                    {"nomorebet", wholeSeconds(drawnAt - closesAt - std::max(none, into - closesAt))},
                    {"onresult", wholeSeconds(roundLength - drawnAt - std::max(none, into - drawnAt))}}},
                  {"stakes", chips()},
                  {"dfstake", chips()[1]},
                  {"minbet", table.least},
                  {"maxbet", table.most}};
    if (const auto last = lastBets.find(player.user); last != lastBets.end())
        reply["rebet"] = dealer->onWire(last->second);
    // Comes last, so the game's own members replace those of the same name.
    reply.update(dealer->opening(table));
    return {{"game", reply}};
}

Json SharedTable::betting(Player& player, const Json& fields, Context& context) {
    const auto number = numberIn(fields);
    if (!number) return refused("invalid_params");
    return {{"game", betsShown(rounds.at(*number), player, context.now)}};
}

Json SharedTable::placebet(Player& player, const Json& fields, Context& context) {
    // An unknown round is an empty optional, which never equals `undrawn`. The time is checked
    // too, since a round stays undrawn for 3 seconds after its bets close. The next round takes
    // bets before it starts.
    if (numberIn(fields) != undrawn || context.now >= startOf(undrawn) + closesAt) return refused("nomorebet_allowed");
    Round& round = rounds.at(undrawn);
    // The limit holds for all of the player's bets in the round: with 700 of 1'000 placed on an
    // area, 300 more fit. `confirmed` is a copy, so a refusal below leaves the round as it was.
    Bets confirmed = betsOf(round, player), room;
    for (const auto& area : dealer->areas()) room[area] = table.most;
    for (const auto& [area, amount] : confirmed) room[area] -= amount;

    const auto [bets, total, error] = readBets(dealer->offWire(fields.at("betstakes")), room, context);
    if (!error.empty()) return refused(error);
    // The minimum also applies to the sum. If it is 100, a further 60 on top of 100 is accepted,
    // but 60 alone isn't.
    for (const auto& [area, amount] : bets)
        if (amount > 0 && (confirmed[area] += amount) < table.least) return refused("minbet_required");

    // Money moves only after the last check that can refuse. A request without any amount leaves
    // no stake, so the player doesn't wait for a result.
    takeBet(context, game, total);
    if (total > 0) round.stakes[player.user] = {confirmed, context.account};
    // The round has one draw for all players, so a later demand replaces an earlier one.
    if (!context.outcome.empty()) round.outcome = context.outcome, round.scriptedBy = player.user;
    Json reply = betsShown(round, player, context.now);
    reply["betcurrent"] = total;
    return {{"game", reply}};
}

Json SharedTable::result(Player& player, const Json& fields, Context& context) {
    const auto number = numberIn(fields);
    // Every other round that is kept has been drawn, so `round.drawn` has a value below.
    if (!number || *number == undrawn) return refused("invalid_action");
    Round& round = rounds.at(*number);
    // From now on, `init` puts this player into the next round, and `awaitsResult` no longer
    // counts this one.
    round.resultSeenBy.insert(player.user);
    Json reply = betsShown(round, player, context.now);
    reply.update(round.drawn->describe(betsOf(round, player), othersOf(round, player, context.now)));
    const auto jackpot = round.jackpots.find(player.user);
    return {{"game", reply}, {"jackpot", jackpot == round.jackpots.end() ? noAward() : jackpot->second}};
}
}  // namespace standin
