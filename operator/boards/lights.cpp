#include "operator/boards/lights.h"

#include <algorithm>

namespace standin::boardDraws {
namespace {
using boards::LightSpec;

constexpr double lampReturn = 0.945;

// Collects the lamps at which a special round stops. `more` adds `count` lamps whose symbols haven't won yet, and
// `everyLamp` adds all lamps, but both only lamps whose symbols fit the pattern.
class Stops {
public:
    Stops(const std::vector<std::string>& ring, std::string_view kind, int first)
        : ring(ring), outcome{std::string(kind), {}, {}} {
        add(first);
    }

    // A '?' in the pattern fits any character.
    static bool fits(std::string_view symbol, std::string_view pattern) {
        return std::ranges::equal(symbol, pattern, [](char is, char wanted) { return wanted == '?' || is == wanted; });
    }

    Stops& more(int count, std::string_view pattern = "???") {
        for (int step = 0; step < 2 * std::ssize(ring) && count > 0; ++step) {
            const int lamp = (outcome.places.front() + stride * (step + 1)) % int(ring.size());
            if (!fits(ring[std::size_t(lamp)], pattern) || won(lamp)) continue;
            add(lamp);
            --count;
        }
        return *this;
    }
    Stops& everyLamp(std::string_view pattern) {
        for (int lamp = 0; lamp < std::ssize(ring); ++lamp)
            if (lamp != outcome.places.front() && fits(ring[std::size_t(lamp)], pattern)) add(lamp);
        return *this;
    }
    Outcome times(int multiplier) const {
        return copyWith(outcome, [=](Outcome& copy) { copy.multiplier = multiplier; });
    }
    operator Outcome() const { return outcome; }

private:
    static constexpr int stride = 7;  // has no common factor with 24 or 30 lamps, so that the steps reach every lamp

    bool won(int lamp) const { return std::ranges::count(outcome.winners, ring[std::size_t(lamp)]) > 0; }
    void add(int lamp) {
        outcome.places.push_back(lamp);
        if (!won(lamp)) outcome.winners.push_back(ring[std::size_t(lamp)]);
    }

    const std::vector<std::string>& ring;
    Outcome outcome;
};

// The pattern of the symbols that an "all_…" round lights.
std::string groupOf(std::string_view kind) {
    if (kind == "all_light") return "???";
    const char sign = kind[4];
    return std::isdigit(sign) ? std::string{'?', '-', sign} : std::string{char(std::toupper(sign)), '-', '?'};
}

// All the ways in which a special round can go on from the lamp `first`.
Outcomes specialsFrom(const LightSpec& light, const std::vector<std::string>& ring, std::string_view kind, int first,
                      const std::string& dearest) {
    Stops stops(ring, kind, first);
    const std::string& symbol = ring[std::size_t(first)];
    const bool listed = light.stops == LightSpec::list;
    if (kind.starts_with("all_")) {
        const std::string group = groupOf(kind);
        if (!Stops::fits(symbol, group)) return {};
        if (!listed) return {stops.everyLamp(group)};
        Outcome all = stops.more(int(ring.size()), group);
        if (kind == "all_light") all.places.resize(1);  // the client lights the other lamps by itself
        return {all};
    }
    if (kind == "multiplier") return {stops.more(1).times(2), stops.times(2), stops.times(3), stops.times(5)};
    if (kind == "multiwin") return {stops.more(1), stops.more(1), stops.more(1), stops.more(1)};
    if (kind == "twowin") return {stops.more(1)};
    if (kind == "threewin") return {stops.more(2)};
    if (kind == "fourwin") return {stops.more(3)};
    if (kind == "samesymbol_1") return {stops.more(1, std::string{'?', '-', symbol[2]})};
    if (kind == "random_color") return {stops.more(2, std::string{symbol[0], '-', '?'})};
    if (kind == "random123" && symbol[2] == '3') return {stops.more(1, "?-2").more(1, "?-1")};
    if (kind == "random4") return {stops.more(1, "?-4")};
    if (kind == "highest" && symbol != dearest) return {stops.more(1, dearest)};
    return {};
}

// For each kind of special round, the weights add up to the share that the game's record gives this kind.
Outcomes specialsOf(const LightSpec& light, const Odds& odds) {
    const auto ring = light.ring();
    const std::string dearest =
        std::ranges::max(light.symbols(), {}, [&](const std::string& symbol) { return odds.at(symbol); });
    Outcomes all;
    for (const auto& [kind, share] : light.specials) {
        const std::size_t before = all.size();
        for (int first = 0; first < std::ssize(ring); ++first)
            std::ranges::move(specialsFrom(light, ring, kind, first, dearest), std::back_inserter(all));
        for (std::size_t i = before; i < all.size(); ++i) all[i].weight = share / double(all.size() - before);
    }
    return all;
}

// Draws the bosses on the three small reels. Three equal bosses start a fight: the hero loses it in a normal round, and
// wins it in a special round.
std::vector<int> fightSlotFor(const boards::JourneySpec& journey, bool special, const WantedOutcome& wanted,
                              Random& random) {
    const int bosses = int(journey.bosses.size());
    std::vector<int> reels(boards::journey::slotReels);
    for (int& reel : reels) reel = 1 + random.below(bosses);
    const bool fight =
        wanted.scripted ? wanted.boss >= 1 && wanted.boss <= bosses : random.chance(special ? 0.6 : 0.06);
    if (fight) std::ranges::fill(reels, wanted.scripted ? wanted.boss : int(reels.front()));
    if (!fight && reels.back() == reels.front()) reels.back() = reels.front() % bosses + 1;
    return reels;
}

}  // namespace

Odds dealOdds(const LightSpec& light, Random& random) {
    Odds odds{{"B", 2}, {"P", 2}, {"T", 16 + random.below(5)}};
    for (int figure = 1; std::vector<int> values : light.odds) {
        random.shuffle(values);
        for (std::size_t i = 0; i < values.size(); ++i) odds[boards::symbolOf(light.colours[i], figure)] = values[i];
        ++figure;
    }
    return odds;
}

Outcomes lampOutcomes(const LightSpec& light, const Odds& odds) {
    std::map<std::string, double> owed;  // by symbol: the share of rounds that must pay it
    double payments = 0;
    for (const std::string& symbol : light.symbols()) payments += owed[symbol] = lampReturn / double(odds.at(symbol));

    // A plain round pays one symbol. Special rounds may pay several symbols, or multiply a win.
    Outcomes table = specialsOf(light, odds);
    double beyond = 0;
    for (const Outcome& special : table)
        beyond += special.weight * (double(special.winners.size()) * special.multiplier - 1);
    for (Outcome& special : table) {
        special.weight *= (payments - 1) / beyond;
        for (const std::string& symbol : special.winners) owed[symbol] -= special.weight * special.multiplier;
    }
    const auto ring = light.ring();
    for (int lamp = 0; const std::string& symbol : ring)
        table.push_back({"normal", {lamp++}, {symbol}, 1, owed[symbol] / double(std::ranges::count(ring, symbol))});
    return table;
}

Outcomes sideOutcomes(const Odds& odds) {
    Outcomes table;
    for (const std::string_view side : boards::sides)
        table.push_back({"normal", {}, {std::string(side)}, 1, 1 / double(odds.find(side)->second)});
    return table;
}

std::optional<LightDraw> drawLight(const LightSpec& light, const Odds& odds, const WantedOutcome& wanted,
                                   const Bets& bets, Random& random) {
    const Outcomes lamps = lampOutcomes(light, odds), sides = sideOutcomes(odds);
    const auto pays = [&](const Outcome& outcome) { return winOf(outcome, bets, odds) > 0; };
    const std::string kind = wanted.scripted && wanted.kind.empty() ? "normal" : wanted.kind;
    const auto isWanted = [&](const Outcome& outcome) {
        return (kind.empty() || outcome.kind == kind) &&
               (wanted.places.empty() || outcome.places[0] + 1 == wanted.places[0]);
    };

    // If a test demands "win", the lamps pay if there is a bet on any of them; otherwise a side bet pays.
    const Outcome* lit = pick(lamps, random, [&](const Outcome& one) {
        return isWanted(one) && (!wanted.wins || pays(one) == *wanted.wins);
    });
    const bool sideMustPay = !lit && wanted.wins.value_or(false);
    if (sideMustPay) lit = pick(lamps, random, isWanted);
    const Outcome* side = pick(sides, random, [&](const Outcome& one) {
        return sideMustPay ? pays(one) : wanted.wins != false || !pays(one);
    });
    if (!lit || !side) return std::nullopt;

    LightDraw draw{*lit, *side, {}};
    if (const auto* journey = std::get_if<boards::JourneySpec>(&light.scene))
        draw.fightSlot = fightSlotFor(*journey, lit->kind != "normal", wanted, random);
    return draw;
}

// ---- On the wire

Json splitBySide(const Bets& all, const char* lamps, const char* sides) {
    Bets ofLamps, ofSides;
    for (const auto& entry : all) (boards::isSide(entry.first) ? ofSides : ofLamps).insert(entry);
    return {{lamps, mapOf(ofLamps)}, {sides, mapOf(ofSides)}};
}

// A bet in the wrong map, or in none, gets a name that no box has, so that it is refused.
Json joinedBets(const Json& betstakes) {
    Json all = Json::object();
    for (const std::string_view key : {"lightbets", "otherbets"}) {
        if (!faultIn(betstakes, {{key, Field::object}}).empty()) return {{"", 0}};
        for (const auto& [box, amount] : betstakes.at(key).items())
            all[boards::isSide(box) == (key == "otherbets") ? box : ""] = amount;
    }
    return all;
}

CheckedBets readLightBets(const boards::BoardSpec& spec, const Json& betstakes, const Context& context) {
    return readStakes(spec, joinedBets(betstakes), context);
}

Json betstakesOf(const Bets& bets) { return splitBySide(bets, "lightbets", "otherbets"); }
Json oddsOnWire(const Odds& odds) { return splitBySide(odds, "lightodds", "otherodds"); }

Json withTotal(const Bets& bets) {
    Json betstakes = betstakesOf(bets);
    betstakes["bettotal"] = tables::sumOf(bets);
    return betstakes;
}

Json historyEntryOf(const LightDraw& draw) {
    return {{"wintype", draw.lamps.kind},
            {"winlight", draw.lamps.winners},
            {"winbtp", draw.side.winners.front()},
            {"multiplier", draw.lamps.multiplier}};
}

Json resultOnWire(const LightSpec& light, const LightDraw& draw, const Bets& bets, const Odds& odds) {
    const std::vector<int>& stops = draw.lamps.places;
    Json result = historyEntryOf(draw);
    if (light.stops == LightSpec::list)
        for (const int lamp : stops) result["winpos"].push_back(lamp + 1);
    else
        result["winpos"] = {{"normal", stops.front()}, {"bonus", std::vector(stops.begin() + 1, stops.end())}};
    result["normal_winlight"] = draw.lamps.winners.front();
    result["winodds"] = odds.at(draw.lamps.winners.front());
    result["winamt"] = draw.winOn(bets, odds);
    result["jackpotamt"] = draw.jackpot;
    if (!draw.fightSlot.empty()) result["fightslot"] = draw.fightSlot;
    return result;
}

Json initialOf(const LightSpec& light, const Odds& odds, const Json& history) {
    Json initial = oddsOnWire(odds);
    initial["lastresult"] = history;
    initial["symposition"] = light.ring();
    return initial;
}
}  // namespace standin::boardDraws
