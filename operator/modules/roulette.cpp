// The roulettes, for one player and at a shared table. The pay of a bet depends on how many numbers it covers.
//
// Outcomes that tests can order with a `Script`: a number, "win" or "lose" (as the bets allow), or "item" (the player
// wins an item as well).
#include "operator/betsAndItems.h"
#include "operator/SharedTable.h"
#include "records/tables/TableSpec.h"

#include <algorithm>
#include <charconv>

namespace standin {
namespace {
using tables::WheelSpec;

// The highest bet on an area is this times the number of numbers that it covers.
constexpr Money mostPerNumber = 20'000;

// ---- The numbers that a bet covers

// Splits an area's id: "corner_5" is {"corner", 5}. Without a number, `number` is -1.
struct AreaName {
    std::string_view kind;
    int number = -1;

    explicit AreaName(std::string_view id) : kind(id) {
        const auto end = id.rfind('_');
        if (end == id.npos) return;
        kind = id.substr(0, end);
        std::from_chars(id.data() + end + 1, id.data() + id.size(), number);
    }
};

// On the table, the numbers lie in columns of three, with the highest of each column at the top. The zero lies beside
// the first column.
bool covers(std::string_view id, int n, const WheelSpec& wheel) {
    const auto [kind, k] = AreaName(id);
    const int most = static_cast<int>(wheel.pockets.size()) - 1;
    const auto within = [n](int first, int last) { return n >= first && n <= last; };

    if (kind == "single") return n == k;
    if (id.starts_with("split_h_0")) return n == 0 || n == k;
    if (id == "line_0") return within(0, 3);
    if (kind == "basket") return n == 0 || within(k, k + 1);
    if (n == 0) return false;

    if (kind == "split_h") return n == k || n == k + 3;
    if (kind == "split_v") return within(k, k + 1);
    if (kind == "corner") return within(k, k + 1) || within(k + 3, k + 4);
    if (kind == "street") return within(3 * k - 2, 3 * k);
    if (kind == "line") return most == 12 ? within(4 * k - 3, 4 * k) : within(3 * k - 2, 3 * k + 3);
    if (kind == "column") return n % 3 == k % 3;
    if (kind == "dozen") return within((k - 1) * most / 3 + 1, k * most / 3);
    if (kind == "low") return n <= most / 2;
    if (kind == "high") return n > most / 2;
    if (kind == "even") return n % 2 == 0;
    if (kind == "odd") return n % 2 == 1;
    if (kind == "red") return colourOf(wheel, n) == tables::Colour::red;
    return kind == "black" && colourOf(wheel, n) == tables::Colour::black;
}

int numbersUnder(std::string_view id, const WheelSpec& wheel) {
    return static_cast<int>(std::ranges::count_if(wheel.pockets, [&](int n) { return covers(id, n, wheel); }));
}

// ---- A round

struct Round {
    int number = 0;
    std::vector<std::string> winners{};  // all areas that cover the number, whether there are bets on them or not
    // By area: `pays` is won in addition to the stake, and `refunds` is the part of a lost stake that is paid back.
    Bets pays{}, refunds{};
    Money won = 0;  // includes the stakes of winning bets
    Money refunded = 0;
};

Round play(const tables::TableSpec& spec, const WheelSpec& wheel, const Bets& bets, int number) {
    const int most = static_cast<int>(wheel.pockets.size()) - 1;
    Round round{.number = number};
    for (const auto& id : areasOf(spec)) {
        const auto found = bets.find(id);
        const Money stake = found == bets.end() ? 0 : found->second;
        const int numbers = numbersUnder(id, wheel);
        if (covers(id, number, wheel)) {
            round.winners.push_back(id);
            round.won += stake * most / numbers;
            if (stake > 0) round.pays[id] = stake * most / numbers - stake;
        } else if (number == 0 && wheel.halfBackOnZero && numbers == most / 2 && stake > 1) {
            round.refunds[id] = stake / 2;
            round.refunded += stake / 2;
        }
    }
    return round;
}

// Returns nothing if the outcome is impossible with these bets.
std::optional<int> numberFor(const std::string& outcome, const tables::TableSpec& spec, const WheelSpec& wheel,
                             const Bets& bets, Random& random) {
    if (outcome.empty() || outcome == "item") return random.oneOf(wheel.pockets);
    std::vector<int> fitting;
    for (const int n : wheel.pockets) {
        if (outcome == std::to_string(n)) return n;
        if (outcome == (play(spec, wheel, bets, n).won > 0 ? "win" : "lose")) fitting.push_back(n);
    }
    if (fitting.empty()) return std::nullopt;
    return random.oneOf(fitting);
}

// ---- On the wire

Bets limitsOf(const tables::TableSpec& spec, const WheelSpec& wheel) {
    Bets limits;
    for (const auto& id : areasOf(spec)) limits[id] = mostPerNumber * numbersUnder(id, wheel);
    return limits;
}

const tables::TableSpec* rouletteOf(const Json& fields) {
    const auto* spec = tables::findAlone(fields.at("gameid").get<std::string>());
    return spec && std::holds_alternative<WheelSpec>(spec->show) ? spec : nullptr;
}

Json initroulette(Player& player, const Json& fields, Context& context) {
    const auto* spec = rouletteOf(fields);
    if (!spec) return refused("unknow_gameid");
    const auto& wheel = std::get<WheelSpec>(spec->show);
    auto& memory = player.tableMemories[std::string(spec->id)];
    while (memory.results.size() < TableMemory::remembered)
        memory.results.push_back(context.random.oneOf(wheel.pockets));
    Json game = {{"stakes", chipValues},
                 {"dfstake", firstChip},
                 {"maxbet_list", limitsOf(*spec, wheel)},
                 {"lastresult", memory.results}};
    if (!memory.lastBets.empty()) game["rebet"] = memory.lastBets;
    return {{"game", game}};
}

Json drawroulette(Player& player, const Json& fields, Context& context) {
    const auto* spec = rouletteOf(fields);
    if (!spec) return refused("unknow_gameid");
    const auto& wheel = std::get<WheelSpec>(spec->show);
    const auto [bets, staked, error] = readBets(fields.at("betstakes"), limitsOf(*spec, wheel), context);
    if (!error.empty()) return refused(error);

    const auto number = numberFor(context.outcome, *spec, wheel, bets, context.random);
    if (!number) return refused("invalid_params");
    const auto round = play(*spec, wheel, bets, *number);
    takeBet(context, spec->id, staked);
    payWin(context, spec->id, round.won + round.refunded);
    auto& memory = player.tableMemories[std::string(spec->id)];
    memory.remember(bets, round.number);

    auto refunds = round.refunds;
    if (round.refunded > 0) refunds["total"] = round.refunded;
    return {{"game",
             {{"betstakes", mapOf(bets)},
              {"lastresult", memory.results},
              {"result",
               {{"winnumber", round.number},
                {"winlabel", round.winners},
                {"winamt", round.won},
                {"winchipstake_display", mapOf(round.pays)},
                {"refunds", mapOf(refunds)}}}}},
            {"jackpot", itemOrNothing(context)}};
}

// ---- At a shared table

class RouletteDealer : public Dealer {
public:
    RouletteDealer(const tables::TableSpec& spec, Random& random) : spec(spec), wheel(std::get<WheelSpec>(spec.show)) {
        while (numbers.size() < TableMemory::remembered) numbers.push_back(random.oneOf(wheel.pockets));
    }

    std::vector<std::string> areas() const override { return areasOf(spec); }

    Json opening(const TableLimits& table) const override {
        Bets limits;
        for (const auto& id : areas()) limits[id] = table.most;
        return {{"maxbet_list", limits}, {"lastresult", numbers}};
    }

    Draw draw(const std::string& outcome, const Bets& bets, Random& random) override {
        const int number = numberFor(outcome, spec, wheel, bets, random).value_or(random.oneOf(wheel.pockets));
        numbers.push_front(number);
        numbers.pop_back();
        const auto describe = [this, number, history = numbers](const Bets& own, const Bets& others) {
            Json result = shareOf(own, number);
            result.update({{"winnumber", number},
                           {"winlabel", play(spec, wheel, {}, number).winners},
                           {"winother", shareOf(others, number)}});
            return Json{{"lastresult", history}, {"result", result}};
        };
        return {[this, number](const Bets& staked) { return play(spec, wheel, staked, number).won; }, describe};
    }

private:
    Json shareOf(const Bets& bets, int number) const {
        const auto round = play(spec, wheel, bets, number);
        Bets back = round.pays;
        for (auto& [id, amount] : back) amount += bets.at(id);
        return {{"winamt", round.won}, {"winstakes", mapOf(back)}, {"winchipstake_display", mapOf(round.pays)}};
    }

    const tables::TableSpec& spec;
    const WheelSpec& wheel;
    std::deque<int> numbers;  // the newest first
};
}  // namespace

Module rouletteModule() {
    using enum Field::Type;
    Module actions{{"roulette", "initroulette", initFields, initroulette},
                   {"roulette", "drawroulette", {{"gameid", text}, {"betstakes", object}}, drawroulette}};
    for (const auto* spec : tables::allWith<WheelSpec>(tables::allShared()))
        addShared(actions, spec->module, spec->clock->game, spec->id,
                  [spec](Random& random) { return std::make_unique<RouletteDealer>(*spec, random); });
    return actions;
}
}  // namespace standin
