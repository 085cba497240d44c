// Slot games: the table to play at, and paid draws with all the free games that they win.
//
// Outcomes for scripts, one or two words: one of the machine's `outcomes()`, and "jackpot" or "item".
#include "operator/kit.h"
#include "operator/slots/wire.h"

#include <algorithm>
#include <sstream>

namespace standin {
namespace {
constexpr Money stakes[] = {1, 2, 5, 10, 20, 50, 100, 200, 500}, defaultStake = 10;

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
        const bool shown = spec.cash && std::ranges::count(spec.meters, level.meter, &slots::Meter::role) > 0;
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
    bool scripted = false;
    std::string reels, award;  // one of the words above, or empty

    explicit Wanted(const std::string& outcome) : scripted(!outcome.empty()) {
        std::istringstream words(outcome);
        for (std::string word; words >> word;) (word == "jackpot" || word == "item" ? award : reels) = word;
    }
};

Award awardFor(const Wanted& wanted, const slots::SlotSpec& spec, Money bet, Context& context) {
    if (!wanted.scripted) return awardByChance(spec, bet, context);
    if (wanted.award == "jackpot") return cashAward(levels[2], std::string(spec.id), context);
    if (wanted.award == "item") return {itemAward, firstItem};
    return {};
}

// A game answers in its record's module alone.
const SlotMachine* machineFor(const Json& fields, slots::Text module) {
    const SlotMachine* machine = machineOf(fields.at("gameid").get<std::string>());
    return machine && machine->spec.module == module ? machine : nullptr;
}

// Without a selector all lines are played.
std::optional<SlotBet> slotBetOf(const Json& fields, const slots::SlotSpec& spec) {
    const Money lines = fields.at("betline"), stake = fields.at("betstake");
    const int fewest = has(spec, slots::Role::linePlus) ? 1 : spec.lines.count;
    if (lines < fewest || lines > spec.lines.count || std::ranges::count(stakes, stake) == 0) return {};
    if (fields.at("bettotal") != lines * stake) return {};
    return SlotBet{static_cast<int>(lines), stake};
}

template <const slots::Text& module>
Json initslot(Player&, const Json& fields, Context& context) {
    const SlotMachine* machine = machineFor(fields, module);
    if (!machine) return refused("unknow_gameid");

    const std::string id(machine->spec.id);
    Json game = tableJson(*machine, machine->atRest(context.random));
    game.update({{"stakes", stakes}, {"dfstake", defaultStake}, {"dfpayline", machine->spec.lines.count}});
    return {{"game", game},
            {"jackpot",
             {{"progjp", {{"b", amountOf(levels[0], id, context)}}},
              {"random", {{"m", amountOf(levels[1], id, context)}, {"s", amountOf(levels[2], id, context)}}}}}};
}

template <const slots::Text& module>
Json drawslot(Player& player, const Json& fields, Context& context) {
    const SlotMachine* machine = machineFor(fields, module);
    if (!machine) return refused("unknow_gameid");
    const slots::SlotSpec& spec = machine->spec;
    const auto bet = slotBetOf(fields, spec);
    if (!bet) return refused("invalid_betstake");
    if (context.ledger.balance(player.account()) < bet->total()) return refused("insufficient_fund");

    const Wanted wanted(context.outcome);
    const auto draw =
        wanted.reels.empty() ? machine->draw(*bet, context.random) : machine->draw(*bet, context.random, wanted.reels);
    if (!draw || (wanted.award == "jackpot" && !spec.cash)) return refused("invalid_params");
    collect(player, context);

    const auto award = awardFor(wanted, spec, bet->total(), context);
    const bool cash = award.kind != 0 && award.kind != itemAward;
    const auto match = std::to_string(context.random.below(1'000'000'000));
    takeBet(player, context, spec.id, bet->total());
    payWin(player, context, spec.id, draw->amount() + (cash ? award.amount : 0));
    if (spec.doubleUp && draw->paid.amount > 0 && draw->paid.plain() && !cash) {
        player.doubleUp = {.gameid = std::string(spec.id), .matchid = match, .bonusid = "1", .held = draw->paid.amount};
    }

    Json game = drawJson(*machine, *draw);
    game.update({{"matchid", match}, {"bonusid", "1"}});
    return {{"game", game}, {"jackpot", {{"awards", award.kind}, {"amount", award.amount}}}};
}

constexpr slots::Text lineSlots = "slot", cellSlots = "cslot";
}  // namespace

Module slotModule() {
    using enum Field::Type;
    const std::vector<Field> betFields{{"gameid", text}, {"betline", whole}, {"betstake", whole}, {"bettotal", whole}};
    return {
        {lineSlots, "initslot", initFields, initslot<lineSlots>},
        {lineSlots, "drawslot", betFields, drawslot<lineSlots>},
        {cellSlots, "initcslot", initFields, initslot<cellSlots>},
        {cellSlots, "drawcslot", betFields, drawslot<cellSlots>},
    };
}
}  // namespace standin
