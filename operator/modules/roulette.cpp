// The single-player roulettes. Every bet pays by how many numbers it covers.
//
// Outcomes for scripts: a number, "win" or "lose" (as the bets allow), or "item".
#include "operator/Action.h"
#include "records/tables/TableSpec.h"

#include <algorithm>
#include <charconv>
#include <numeric>

namespace standin {
namespace {
using tables::WheelSpec;

constexpr Money stakes[] = {100, 500, 1'000, 5'000, 10'000, 50'000, 100'000}, defaultStake = 500;
constexpr Money mostPerNumber = 20'000;  // bets that cover more numbers may be higher
constexpr std::size_t rememberedResults = 20;
constexpr double itemShare = 0.01;  // of all rounds
constexpr int itemAward = 20, firstItem = 2, lastItem = 18;

// ---- What a bet covers

// "corner_5" is {"corner", 5}; a word without a number has -1.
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

// The numbers lie in columns of three, the highest of each column on top; the zero lies beside the first column.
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
    std::vector<std::string> winners{};  // all areas that cover it, with or without a bet
    tables::Bets pays{}, refunds{};      // beyond the stake; handed back of a lost one
    Money won = 0;                       // with the stakes of the winners
    Money refunded = 0;
};

Round play(const tables::TableSpec& spec, const WheelSpec& wheel, const tables::Bets& bets, int number) {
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
        } else if (number == 0 && spec.halfBackOnZero && numbers == most / 2 && stake > 1) {
            round.refunds[id] = stake / 2;
            round.refunded += stake / 2;
        }
    }
    return round;
}

// Nothing, when the bets don't allow the outcome.
std::optional<int> numberFor(const std::string& outcome, const tables::TableSpec& spec, const WheelSpec& wheel,
                             const tables::Bets& bets, Random& random) {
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

// An empty list stands for an empty map.
Json mapOf(const tables::Bets& bets) { return bets.empty() ? Json::array() : Json(bets); }

tables::Bets limitsOf(const tables::TableSpec& spec, const WheelSpec& wheel) {
    tables::Bets limits;
    for (const auto& id : areasOf(spec)) limits[id] = mostPerNumber * numbersUnder(id, wheel);
    return limits;
}

const tables::TableSpec* rouletteOf(const Json& fields) {
    const auto* spec = tables::find(fields.at("gameid").get<std::string>());
    return spec && spec->module == "roulette" ? spec : nullptr;
}

// The error that refuses the bets; empty when they can be placed.
std::string_view read(const Json& staked, const tables::Bets& limits, tables::Bets& bets) {
    for (const auto& [id, amount] : staked.items()) {
        const auto limit = limits.find(id);
        if (limit == limits.end() || !amount.is_number_integer() || amount < 0) return "invalid_betstake";
        if (amount > limit->second) return "maxbet_exceeded";
        bets[id] = amount;
    }
    return "";
}

Json initroulette(Player& player, const Json& fields, Context& context) {
    const auto* spec = rouletteOf(fields);
    if (!spec) return refused("unknow_gameid");
    const auto& wheel = std::get<WheelSpec>(spec->stage);
    auto& seat = player.seats[std::string(spec->id)];
    while (seat.results.size() < rememberedResults) seat.results.push_back(context.random.oneOf(wheel.pockets));
    Json game = {{"stakes", stakes},
                 {"dfstake", defaultStake},
                 {"maxbet_list", limitsOf(*spec, wheel)},
                 {"lastresult", seat.results}};
    if (!seat.lastBets.empty()) game["rebet"] = seat.lastBets;
    return {{"game", game}};
}

Json drawroulette(Player& player, const Json& fields, Context& context) {
    const auto* spec = rouletteOf(fields);
    if (!spec) return refused("unknow_gameid");
    const auto& wheel = std::get<WheelSpec>(spec->stage);
    tables::Bets bets;
    if (const auto error = read(fields.at("betstakes"), limitsOf(*spec, wheel), bets); !error.empty()) {
        return refused(error);
    }
    const Money staked = std::accumulate(bets.begin(), bets.end(), Money{0},
                                         [](Money sum, const auto& bet) { return sum + bet.second; });
    if (context.ledger.balance(player.account()) < staked) return refused("insufficient_fund");

    const auto number = numberFor(context.outcome, *spec, wheel, bets, context.random);
    if (!number) return refused("invalid_params");
    const auto round = play(*spec, wheel, bets, *number);
    context.ledger.move(player.account(), "house", staked, "bet on " + std::string(spec->id));
    context.ledger.move("house", player.account(), round.won + round.refunded, "win on " + std::string(spec->id));
    auto& seat = player.seats[std::string(spec->id)];
    seat.lastBets = {bets.begin(), bets.end()};
    seat.results.push_front(round.number);
    seat.results.resize(std::min(seat.results.size(), rememberedResults));

    auto refunds = round.refunds;
    if (round.refunded > 0) refunds["total"] = round.refunded;
    const bool item = context.outcome.empty() ? context.random.chance(itemShare) : context.outcome == "item";
    return {{"game",
             {{"betstakes", mapOf(bets)},
              {"lastresult", seat.results},
              {"result",
               {{"winnumber", round.number},
                {"winlabel", round.winners},
                {"winamt", round.won},
                {"winchipstake_display", mapOf(round.pays)},
                {"refunds", mapOf(refunds)}}}}},
            {"jackpot",
             {{"awards", item ? itemAward : 0},
              {"amount", item ? firstItem + context.random.below(lastItem - firstItem + 1) : 0}}}};
}
}  // namespace

Module rouletteModule() {
    using enum Field::Type;
    return {
        {"roulette",
         "initroulette",
         {{"gameid", text}, {"tableid", whole}, {"ptype", text}, {"ptmultiplier", whole}},
         initroulette},
        {"roulette", "drawroulette", {{"gameid", text}, {"betstakes", object}}, drawroulette},
    };
}
}  // namespace standin
