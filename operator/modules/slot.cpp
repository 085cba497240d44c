// Slot games: the table to play at, and paid draws with all the free games that they win.
//
// Outcomes for scripts, one or two words: "lose", "win", "freegames" or "retrigger", and "jackpot" or "item".
#include "operator/kit.h"
#include "operator/slots/SlotMachine.h"

#include <algorithm>
#include <mutex>
#include <sstream>

namespace standin {
namespace {
constexpr Money stakes[] = {1, 2, 5, 10, 20, 50, 100, 200, 500}, defaultStake = 10;

const SlotMachine* machineOf(const std::string& id) {
    static std::mutex mutex;
    static std::map<std::string, SlotMachine> machines;
    const auto* spec = slots::find(id);
    if (!spec) return nullptr;
    const std::lock_guard lock(mutex);
    return &machines.try_emplace(id, *spec).first->second;
}

// ---- Jackpots

struct Level {
    slots::Role meter;
    int award;  // how the reply names it
    std::string_view name;
    JackpotSize size;
};

constexpr Level levels[] = {{slots::Role::grand, 1, "", grandJackpot},
                            {slots::Role::major, 2, "/major", majorJackpot},
                            {slots::Role::minor, 3, "/minor", minorJackpot}};
constexpr double jackpotShare = 0.004;  // of all bets, for each level
constexpr double itemShare = 0.002;     // of all draws

Money amountOf(const Level& level, const std::string& game, const Context& context) {
    return context.jackpots.amount(game + std::string(level.name), level.size, context.now);
}

struct Award {
    int kind = 0;
    Money amount = 0;
};

Award cashAward(const Level& level, const std::string& game, Context& context) {
    const Award award{level.award, amountOf(level, game, context)};
    context.jackpots.restart(game + std::string(level.name), context.now);
    return award;
}

// A jackpot's chance grows with the bet and shrinks with its height, so that each bet is worth the same.
Award awardByChance(const slots::SlotSpec& spec, Money bet, Context& context) {
    const std::string game(spec.id);
    for (const auto& level : levels) {
        const bool shown = std::ranges::count(spec.meters, level.meter, &slots::Meter::role) > 0;
        const double height = static_cast<double>(amountOf(level, game, context));
        if (shown && context.random.chance(jackpotShare * static_cast<double>(bet) / height)) {
            return cashAward(level, game, context);
        }
    }
    if (!context.random.chance(itemShare)) return {};
    return {itemAward, firstItem + context.random.below(lastItem - firstItem + 1)};
}

// ---- Draws

struct Wanted {
    bool scripted = false, known = true;
    std::string reels, award;  // one of the words above, or empty

    explicit Wanted(const std::string& outcome) : scripted(!outcome.empty()) {
        std::istringstream words(outcome);
        for (std::string word; words >> word;) {
            if (word == "jackpot" || word == "item") {
                award = word;
            } else {
                reels = word;
                known = known && (word == "lose" || word == "win" || word == "freegames" || word == "retrigger");
            }
        }
    }

    bool fits(const SlotDraw& draw) const {
        if (reels.empty()) return true;
        if (draw.free.empty()) return reels == (draw.paid.amount > 0 ? "win" : "lose");
        return reels == (static_cast<int>(draw.free.size()) > draw.paid.freeGames ? "retrigger" : "freegames");
    }
};

Award awardFor(const Wanted& wanted, const slots::SlotSpec& spec, Money bet, Context& context) {
    if (!wanted.scripted) return awardByChance(spec, bet, context);
    if (wanted.award == "jackpot") return cashAward(levels[2], std::string(spec.id), context);
    if (wanted.award == "item") return {itemAward, firstItem};
    return {};
}

Json windowOf(const std::array<int, 5>& top, const SlotMachine::Strips& strips) {
    Json window;
    for (int column = 0; column < 5; ++column) {
        const auto length = static_cast<int>(strips[column].size());
        window[std::to_string(column + 1)] = {top[column], (top[column] + 1) % length, (top[column] + 2) % length};
    }
    return window;
}

Json spinOf(const SlotSpin& spin, const SlotMachine::Strips& strips, const slots::SlotSpec& spec) {
    Json wins = Json::array();
    for (const auto& win : spin.wins) {
        wins.push_back({{"paylinenumber", win.line},
                        {"paylineposition", win.rows},
                        {"paylinepattern", win.won},
                        {"paylineamt", win.amount},
                        {"paylinesymbol", spec.symbols[win.symbol].code}});
    }
    return {{"reelsdisplay", windowOf(spin.top, strips)},
            {"totalwinpaylines", wins.size()},
            {"paylinedata", wins},
            {"winamount", spin.amount},
            {"freespin", spin.freeGames}};
}

Json codesOf(const SlotMachine::Strips& strips, const slots::SlotSpec& spec) {
    Json codes;
    for (int column = 0; column < 5; ++column) {
        for (const int symbol : strips[column]) codes[std::to_string(column + 1)].push_back(spec.symbols[symbol].code);
    }
    return codes;
}

Json initslot(Player& player, const Json& fields, Context& context) {
    const std::string id = fields.at("gameid");
    const auto* machine = machineOf(id);
    if (!machine) return refused("unknow_gameid");
    collect(player, context);

    std::array<int, 5> top;
    for (int column = 0; column < 5; ++column) {
        top[column] = context.random.below(static_cast<int>(machine->strips()[column].size()));
    }
    const auto& spec = machine->spec();
    return {
        {"game",
         {{"stakes", stakes},
          {"dfstake", defaultStake},
          {"dfpayline", spec.lines.count},
          {"reels", {{"normal", codesOf(machine->strips(), spec)}, {"freespin", codesOf(machine->freeStrips(), spec)}}},
          {"reelsdisplay", windowOf(top, machine->strips())}}},
        {"jackpot",
         {{"progjp", {{"b", amountOf(levels[0], id, context)}}},
          {"random", {{"m", amountOf(levels[1], id, context)}, {"s", amountOf(levels[2], id, context)}}}}}};
}

Json drawslot(Player& player, const Json& fields, Context& context) {
    const auto* machine = machineOf(fields.at("gameid"));
    if (!machine) return refused("unknow_gameid");
    const auto& spec = machine->spec();
    const Money lines = fields.at("betline"), stake = fields.at("betstake");
    if (lines < 1 || lines > spec.lines.count || std::ranges::count(stakes, stake) == 0 ||
        fields.at("bettotal") != lines * stake) {
        return refused("invalid_betstake");
    }
    const Wanted wanted(context.outcome);
    if (!wanted.known) return refused("invalid_params");
    const SlotBet bet{static_cast<int>(lines), stake};
    if (context.ledger.balance(player.account()) < bet.total()) return refused("insufficient_fund");
    collect(player, context);

    auto draw = machine->draw(bet, context.random);
    while (!wanted.fits(draw)) draw = machine->draw(bet, context.random);
    const auto award = awardFor(wanted, spec, bet.total(), context);
    const bool cash = award.kind != 0 && award.kind != itemAward;
    const auto match = std::to_string(context.random.below(1'000'000'000));
    context.ledger.move(player.account(), "house", bet.total(), "bet " + match);
    context.ledger.move("house", player.account(), draw.paid.amount + draw.freeAmount, "win " + match);
    if (cash) context.ledger.move("house", player.account(), award.amount, "jackpot " + match);
    if (draw.paid.amount > 0 && draw.free.empty() && !cash) {
        player.doubleUp = {.gameid = std::string(spec.id), .matchid = match, .bonusid = "1", .held = draw.paid.amount};
    }

    Json game = spinOf(draw.paid, machine->strips(), spec);
    game["freespindata"] = Json::array();
    for (const auto& free : draw.free) game["freespindata"].push_back(spinOf(free, machine->freeStrips(), spec));
    game["freespintotalamount"] = draw.freeAmount;
    game["bonusdata"]["multiplier"] = spec.free.multiplier;
    game["matchid"] = match;
    game["bonusid"] = "1";
    return {{"game", game}, {"jackpot", {{"awards", award.kind}, {"amount", award.amount}}}};
}
}  // namespace

Module slotModule() {
    using enum Field::Type;
    return {
        {"slot",
         "initslot",
         {{"gameid", text}, {"tableid", whole}, {"ptype", text}, {"ptmultiplier", whole}},
         initslot},
        {"slot",
         "drawslot",
         {{"gameid", text}, {"betline", whole}, {"betstake", whole}, {"bettotal", whole}},
         drawslot},
    };
}
}  // namespace standin
