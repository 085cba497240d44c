// Slot games: opening a game, and paid draws with all free games that they win.
//
// Outcomes that tests can order with a `Script` are one or two words: one of the machine's `outcomes()`, and one of
// "jackpot", a jackpot meter's name or "item" (the player wins an item as well).
#include "operator/betsAndItems.h"
#include "operator/slots/wire.h"
#include "records/slots/jackpots.h"

#include <algorithm>
#include <sstream>

namespace standin {
namespace {
constexpr Money stakes[] = {1, 2, 5, 10, 20, 50, 100, 200, 500}, defaultStake = 10;

// ---- Jackpots

struct Level {
    slots::Role meter;
    int award;                // the number for this level in a reply's `awards`
    std::string_view word;    // a `Script` orders the level by it
    std::string_view suffix;  // the name of the level's jackpot is the game's id and this
    JackpotSize size;
};

constexpr Level levels[] = {{slots::Role::grand, 11, "grand", "", grandJackpot},
                            {slots::Role::major, 2, "major", "/major", majorJackpot},
                            {slots::Role::minor, 1, "minor", "/minor", minorJackpot},
                            {slots::Role::mini, 3, "mini", "/mini", miniJackpot}};
constexpr double jackpotShare = 0.004;  // the share of all bets that each level's jackpot pays back
constexpr double itemShare = 0.002;     // the share of all draws that win an item

Money amountOf(const Level& level, const std::string& game, const Context& context) {
    return context.jackpots.amount(game + std::string(level.suffix), level.size, context.now);
}

struct Award {
    int kind = 0;
    Money amount = 0;
};

Award cashAward(const Level& level, const std::string& game, Context& context) {
    const Award award{level.award, amountOf(level, game, context)};
    context.jackpots.restart(game + std::string(level.suffix), context.now);
    return award;
}

Award anyItem(Context& context) { return {itemAwardKind, firstItem + context.random.below(lastItem - firstItem + 1)}; }

// The chance to win a jackpot is proportional to the bet, and inversely proportional to the jackpot, so that jackpots
// always return the same share of all bets.
Award awardByChance(const slots::SlotSpec& spec, Money bet, Context& context) {
    const std::string game(spec.id);
    for (const auto& level : levels) {
        const double height = static_cast<double>(amountOf(level, game, context));
        if (paysJackpot(spec, level.meter) && context.random.chance(jackpotShare * static_cast<double>(bet) / height)) {
            return cashAward(level, game, context);
        }
    }
    return context.random.chance(itemShare) ? anyItem(context) : Award{};
}

// Returns the smallest jackpot for which the game has a meter, or the minor jackpot if the game has no meters and shows
// only the amount.
const Level& leastJackpot(const slots::SlotSpec& spec) {
    const Level* least = &levels[2];
    for (const Level& level : levels)
        if (paysJackpot(spec, level.meter)) least = &level;
    return *least;
}

// ---- Draws

struct Wanted {
    bool scripted = false, item = false;
    std::string reels;  // the outcome that a test demands of the slot's machine, or empty
    const Level* jackpot = nullptr;

    Wanted(const std::string& outcome, const slots::SlotSpec& spec) : scripted(!outcome.empty()) {
        std::istringstream words(outcome);
        for (std::string word; words >> word;) {
            const auto named = std::ranges::find(levels, word, &Level::word);
            if (named != std::end(levels))
                jackpot = named;
            else if (word == "jackpot")
                jackpot = &leastJackpot(spec);
            else if (word == "item")
                item = true;
            else
                reels = word;
        }
    }
};

Award awardFor(const Wanted& wanted, const slots::SlotSpec& spec, Money bet, Context& context) {
    if (!wanted.scripted) return awardByChance(spec, bet, context);
    if (wanted.jackpot) return cashAward(*wanted.jackpot, std::string(spec.id), context);
    if (wanted.item) return anyItem(context);
    return {};
}

// The slot's machine, or null if the game is no slot, or its record names another module.
const SlotMachine* machineFor(const Json& fields, Name module) {
    const SlotMachine* machine = machineOf(fields.at("gameid").get<std::string>());
    return machine && machine->spec.module == module ? machine : nullptr;
}

// Returns nothing if the game doesn't offer the bet. In games without a choice of lines, bets must be on all lines.
std::optional<SlotBet> slotBetOf(const Json& fields, const SlotMachine& machine) {
    const slots::SlotSpec& spec = machine.spec;
    const std::vector<int> costs = machine.levelStakes();
    const Json named = fields.value(costs.empty() ? "betline" : "betrow", Json());
    const std::int64_t chosen = named.is_number_integer() ? named.get<std::int64_t>() : 0;
    const Money stake = fields.at("betstake");
    const std::int64_t fewest = has(spec, slots::Role::linePlus) || !costs.empty() ? 1 : spec.lines.count;
    const std::int64_t most = costs.empty() ? spec.lines.count : std::ssize(costs);
    if (chosen < fewest || chosen > most || std::ranges::count(stakes, stake) == 0) return {};
    const int number = static_cast<int>(chosen);
    const SlotBet bet = costs.empty() ? SlotBet{number, stake} : SlotBet{costs[number - 1], stake, number};
    if (fields.at("bettotal") != bet.total()) return {};
    return bet;
}

template <const Name& module>
Json initslot(Player& player, const Json& fields, Context& context) {
    const SlotMachine* machine = machineFor(fields, module);
    if (!machine) return refused("unknow_gameid");

    const std::string id(machine->spec.id);
    Json game = tableJson(*machine, machine->atRest(context.random));
    const LastBet usual{defaultStake, machine->spec.lines.count};
    const auto& [stake, lines] = player.lastBets.try_emplace(id, usual).first->second;
    game.update({{"stakes", stakes}, {"dfstake", stake}, {"dfpayline", lines}});
    for (int level = 0; const int cost : machine->levelStakes())
        game["betrow"][std::to_string(++level)] = std::to_string(cost);
    Json random{{"m", amountOf(levels[1], id, context)}, {"s", amountOf(levels[2], id, context)}};
    if (has(machine->spec, slots::Role::mini)) random["b"] = amountOf(levels[3], id, context);
    return {{"game", game}, {"jackpot", {{"progjp", {{"b", amountOf(levels[0], id, context)}}}, {"random", random}}}};
}

template <const Name& module>
Json drawslot(Player& player, const Json& fields, Context& context) {
    const SlotMachine* machine = machineFor(fields, module);
    if (!machine) return refused("unknow_gameid");
    const slots::SlotSpec& spec = machine->spec;
    const auto bet = slotBetOf(fields, *machine);
    if (!bet) return refused("invalid_betstake");
    if (context.ledger.balance(context.account) < bet->total()) return refused("insufficient_fund");

    const Wanted wanted(context.outcome, spec);
    const auto draw =
        wanted.reels.empty() ? machine->draw(*bet, context.random) : machine->draw(*bet, context.random, wanted.reels);
    if (!draw || (wanted.jackpot && !spec.cash)) return refused("invalid_params");
    collect(player, context);

    const auto award = awardFor(wanted, spec, bet->total(), context);
    const bool cash = award.kind != 0 && award.kind != itemAwardKind;
    const auto match = std::to_string(context.random.below(1'000'000'000));
    takeBet(context, spec.id, bet->total());
    player.lastBets[std::string(spec.id)] = {bet->stake, std::min(bet->lines, spec.lines.count)};
    payWin(context, spec.id, draw->amount() + (cash ? award.amount : 0));
    if (spec.doubleUp && draw->paid.amount > 0 && draw->paid.nothingFollows() && !cash) {
        player.doubleUp = {.gameid = std::string(spec.id), .matchid = match, .bonusid = "1", .held = draw->paid.amount};
    }

    if (draw->paid.waitsForChoice)
        player.choice = {.gameid = std::string(spec.id),
                         .matchid = match,
                         .lines = bet->lines,
                         .stake = bet->stake,
                         .account = context.account};

    Json game = drawJson(*machine, *draw);
    game.update({{"matchid", match}, {"bonusid", "1"}});
    return {{"game", game}, {"jackpot", {{"awards", award.kind}, {"amount", award.amount}}}};
}

// ---- Free games that wait for a choice

// Plays and pays the chosen free games. If the player chooses again, this returns the games that were already played.
const Json& playChoice(OpenChoice& open, Name choice, Context& context) {
    if (!open.played.is_null()) return open.played;
    const SlotMachine& machine = *machineOf(open.gameid);
    const SlotDraw games = machine.playChoice(choice, {open.lines, open.stake}, context.random);
    payWin(context, open.gameid, games.amount(), open.account);
    Json reply = drawJson(machine, games);
    open.played = {{"matchid", open.matchid}, {"bonus", choice}};
    for (const char* key : {"freespin", "freespindata", "freespintotalamount"}) open.played[key] = reply.at(key);
    return open.played;
}

Json chooseslot(Player& player, const Json& fields, Context& context) {
    if (!player.choice || fields.at("gameid") != player.choice->gameid ||
        fields.at("matchid") != player.choice->matchid)
        return refused("invalid_action");
    const auto choices = machineOf(player.choice->gameid)->choices();
    const auto choice = std::ranges::find(choices, fields.at("choice").get<std::string>());
    if (choice == choices.end()) return refused("invalid_params");
    return {{"game", playChoice(*player.choice, *choice, context)}};
}

constexpr Name lineSlots = "slot", cellSlots = "cslot";
}  // namespace

void playOpenChoice(Player& player, Context& context) {
    if (player.choice) playChoice(*player.choice, machineOf(player.choice->gameid)->choices().front(), context);
    player.choice.reset();
}

Module slotModule() {
    using enum Field::Type;
    const std::vector<Field> betFields{{"gameid", text}, {"betstake", whole}, {"bettotal", whole}};
    return {
        {lineSlots, "initslot", initFields, initslot<lineSlots>},
        {lineSlots, "drawslot", betFields, drawslot<lineSlots>},
        {lineSlots, "chooseslot", {{"gameid", text}, {"matchid", text}, {"choice", text}}, chooseslot},
        {cellSlots, "initcslot", initFields, initslot<cellSlots>},
        {cellSlots, "drawcslot", betFields, drawslot<cellSlots>},
    };
}
}  // namespace standin
