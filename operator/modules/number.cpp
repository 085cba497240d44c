// The 4D lottery: each of three providers draws 23 numbers on three days of the week.
//
// Tests can order an outcome with a `Script` for the request that places a slip: "1234 first" makes this number win the
// first prize in the draws that the slip bets on.
#include "operator/betsAndItems.h"
#include "records/fourd/FourDSkin.h"
#include "records/split.h"

#include <algorithm>
#include <ctime>
#include <numeric>
#include <ranges>
#include <set>

namespace standin {
namespace lottery {
// With `placebet` false, a provider's results still appear in `init`, but `faultInDraw` refuses
// bets on it.
struct Provider {
    std::string_view brand, name;
    bool placebet;
    std::array<int, 3> weekdays;  // Sunday is 0
};
constexpr Provider providers[] = {{"clover", "Clover 4D", true, {3, 6, 0}},
                                  {"comet", "Comet Draw", true, {3, 5, 6}},
                                  {"crown", "Crown Pools", false, {2, 6, 0}}};

// Between the two hours a draw takes no more bets but has no result yet. The 21 days back hold
// each weekday three times, so `init` finds a past draw for each provider.
constexpr int closingHour = 19, drawHour = 20, daysAhead = 9, daysBack = 21;
constexpr int mostLines = 20, firstTicket = 100'001, mostOnPage = 50;
// Limits one kind of stake on one line, before the multiplication by the number of orders.
constexpr Money largestStake = 100'000;
// The position of a kind is its index in `Package` and in `NumberBet::stakes`, and its name is the
// key in requests and replies.
constexpr std::array stakeKinds{"B", "S", "SA"};

// A prize, and the positions of the numbers in a draw that win it.
struct Prize {
    const char* name;
    std::size_t from, count;
};
// The ranges join without a gap and cover all 23 positions: 1 + 1 + 1 + 10 + 10. The order is also
// that of the pays in `packages`.
constexpr Prize prizes[] = {
    {"first", 0, 1}, {"second", 1, 1}, {"third", 2, 1}, {"special", 3, 10}, {"consolation", 13, 10}};
constexpr std::size_t drawnNumbers = 23;

// The win for a stake of 1, by kind of stake and by prize. On average, the three kinds return 64, 65 and 60 %.
using Package = std::array<std::vector<int>, stakeKinds.size()>;
// A list that is shorter than `prizes` pays nothing for the remaining prizes. For "B" in the first
// package, a stake of 1 on each of the 10'000 numbers returns 2500 + 1000 + 500 + 10 * 180 + 10 *
// 60 = 6400, which is 64 %.
const Package packages[] = {{{{2500, 1000, 500, 180, 60}, {3500, 2000, 1000}, {6000}}},
                            {{{3400, 1200, 600, 80, 40}, {4000, 1700, 800}, {6000}}}};

// ---- the calendar, in this machine's time zone

struct Day {
    std::string date;
    int weekday;
    std::time_t closes, drawn;
};

// `started` is in seconds since the epoch, while `now` is the time elapsed since then.
std::time_t secondsOf(const Context& context) {
    return context.started + std::chrono::duration_cast<std::chrono::seconds>(context.now).count();
}

Day dayAfter(std::time_t now, int days) {
    std::tm day{};
    localtime_r(&now, &day);
    // The day may leave the month here, even below 1. `mktime` puts it right: January 30 plus 3
    // becomes February 2.
    day.tm_mday += days;
    const auto at = [&](int hour) {
        // The -1 lets `mktime` find out whether daylight saving time applies on the target day,
        // which can differ from today.
        day.tm_hour = hour, day.tm_min = day.tm_sec = 0, day.tm_isdst = -1;
        return std::mktime(&day);
    };
    // These calls also normalize `day`, so the date and the weekday below may be read only
    // afterwards.
    const std::time_t closes = at(closingHour), drawn = at(drawHour);
    char date[sizeof "2027-01-06"];
    std::strftime(date, sizeof date, "%Y-%m-%d", &day);
    return {date, day.tm_wday, closes, drawn};
}

// The days on which the provider draws, from `first` to `last`, counted in days from today.
std::vector<Day> drawDays(const Provider& provider, const Context& context, int first, int last) {
    // The days come in ascending order, which `init` needs to find the latest draw.
    std::vector<Day> days;
    for (int offset = first; offset <= last; ++offset)
        if (Day day = dayAfter(secondsOf(context), offset); std::ranges::count(provider.weekdays, day.weekday))
            days.push_back(std::move(day));
    return days;
}

// `moment` chooses between the close and the draw. Dates written as year, month and day sort as
// text in the order of time, so only today needs a look at the clock. At exactly 19:00:00 bets are
// still open.
bool isPast(const std::string& date, std::time_t Day::*moment, const Context& context) {
    const Day today = dayAfter(secondsOf(context), 0);
    return date < today.date || (date == today.date && secondsOf(context) > today.*moment);
}

// ---- draws

std::string drawName(std::string_view provider, const std::string& date) { return std::string(provider) + " " + date; }

// Makes a number win the prize that a test demands for it, such as "1234 first".
void applyScript(std::vector<std::string>& numbers, std::string_view script) {
    const auto words = split(script, ' ');
    const auto prize = std::ranges::find_if(prizes, [&](const Prize& one) { return words.back() == one.name; });
    if (words.size() != 2 || prize == std::end(prizes)) return;
    // Swapping keeps the numbers distinct if the demanded one was drawn anyway. For "special" and
    // "consolation", the number takes the first of the ten positions, 3 or 13.
    if (const auto drawn = std::ranges::find(numbers, words.front()); drawn != numbers.end())
        std::swap(*drawn, numbers[prize->from]);
    else
        numbers[prize->from] = words.front();
}

// Nothing stores a draw. The same seed and name give the same numbers each time, so the results
// that `init` shows agree with those that `settleTickets` pays. Changing the seed formula or the
// order of random calls changes past draws too.
std::vector<std::string> drawOf(const std::string& name, const Player& player, const Context& context) {
    std::uint64_t seed = context.seed;
    for (const char letter : name) seed = seed * 131 + std::uint64_t(letter);
    Random random(seed);
    std::vector<std::string> numbers;
    while (numbers.size() < drawnNumbers) {
        // Adding 10'000 and cutting off the first digit keeps leading zeros: 10042 becomes "0042".
        const std::string number = std::to_string(10'000 + random.below(10'000)).substr(1);
        // Repeated numbers are skipped, so a bet on a single order wins at most one prize per
        // draw.
        if (std::ranges::count(numbers, number) == 0) numbers.push_back(number);
    }
    // Scripts belong to the player, so others see the same draw without the change.
    if (const auto script = player.tickets.scriptedDraws.find(name); script != player.tickets.scriptedDraws.end())
        applyScript(numbers, script->second);
    return numbers;
}

// A bet on several orders wins with each drawn permutation of its number, and every hit pays the
// full stake. Example: 100 on "B" in the first package, with the number drawn first, wins 100 *
// 2500 = 250'000.
Money winOf(const NumberBet& bet, const std::vector<std::string>& numbers) {
    const auto hits = [&](const std::string& drawn) {
        return bet.orders > 1 ? std::ranges::is_permutation(drawn, bet.number) : drawn == bet.number;
    };
    Money win = 0;
    for (std::size_t kind = 0; kind < stakeKinds.size(); ++kind)
        for (const Prize* prize = prizes; const int pays : packages[bet.package - 1][kind]) {
            win += bet.stakes[kind] * pays *
                   std::ranges::count_if(std::span(numbers).subspan(prize->from, prize->count), hits);
            ++prize;
        }
    return win;
}

// ---- init4d

Json resultOf(const Provider& provider, const Day& day, const Player& player, const Context& context) {
    const auto numbers = drawOf(drawName(provider.brand, day.date), player, context);
    Json result{{"date", day.date}};
    for (const auto [name, from, count] : prizes) {
        const auto first = numbers.begin() + std::ptrdiff_t(from);
        result[name] = count == 1 ? Json(*first) : Json(std::vector(first, first + std::ptrdiff_t(count)));
    }
    return result;
}

Json init(Player& player, const Json&, Context& context) {
    // Clients get milliseconds, so the seconds of `started` are scaled before the elapsed time is
    // added.
    Json initial{{"timestamp", context.started * 1000 + context.now.count()},
                 {"betmethod", player.tickets.inputWay},
                 {"dfselect", Json::parse(player.tickets.lastChoice)}};
    // Providers share draw days; the set merges them and sorts the dates.
    std::set<std::string> pastDates;
    for (const Provider& provider : providers) {
        Json entry{{"brand", provider.brand},
                   {"name", provider.name},
                   {"placebet", provider.placebet},
                   {"nomorebet", std::to_string(closingHour) + ":00:00"}};
        Json& dates = initial["verifydate"][std::string(provider.brand)] = Json::array();
        std::optional<Day> latest;
        // Each past day replaces `latest`, so the last one remains. Today stays among the open
        // dates until the draw, even after the close.
        for (const Day& day : drawDays(provider, context, -daysBack, daysAhead))
            if (secondsOf(context) > day.drawn)
                pastDates.insert(latest.emplace(day).date);
            else
                dates.push_back(day.date);
        entry["result"] = resultOf(provider, *latest, player, context);
        initial["providers"].push_back(std::move(entry));
    }
    initial["pastdates"] = pastDates;
    for (int id = 1; const Package& package : packages) {
        Json& entry = initial["packages"].emplace_back(Json{{"id", id++}});
        for (std::size_t kind = 0; kind < stakeKinds.size(); ++kind) entry[stakeKinds[kind]] = package[kind];
    }
    return {{"initial", initial}};
}

// ---- placebet

int ordersOf(const std::string& number) {
    // Divides the 24 orders of four different digits by how often each digit has occurred so far.
    // "0042" gives 24 / 1 / 2 / 1 / 1 = 12, and "9999" gives 1.
    int orders = 24;
    for (auto digit = number.begin(); digit != number.end(); ++digit)
        orders /= int(std::count(number.begin(), digit + 1, *digit));
    return orders;
}

// An empty result means that the draw takes bets. Searching back into the past makes a recent draw
// "too_late" instead of "no_lottery".
std::string_view faultInDraw(const Json& brand, const Json& date, const Context& context) {
    const auto provider = std::ranges::find_if(providers, [&](const Provider& one) { return brand == one.brand; });
    if (provider == std::end(providers) || !provider->placebet) return "no_provider";
    for (const Day& day : drawDays(*provider, context, -daysBack, daysAhead))
        if (date == day.date) return secondsOf(context) > day.closes ? "too_late" : "";
    return "no_lottery";
}

// A name given twice would otherwise place and charge the same bet twice.
bool namesEachOnce(const Json& list) {
    return !list.empty() && std::set(list.begin(), list.end()).size() == list.size();
}

// Adds a bet for each draw that a line of the slip names. Returns an error code if the line must be refused.
std::string_view readLine(const Json& line, NumberBet bet, const Context& context, std::vector<NumberBet>& bets) {
    if (!line.is_object() || !faultIn(line, {{"number", Field::text}}).empty()) return "invalid_number";
    bet.number = line.at("number");
    if (bet.number.size() != 4 || bet.number.find_first_not_of("0123456789") != bet.number.npos)
        return "invalid_number";
    // Anything but a literal `true` means the number as written. With four equal digits, permuting
    // changes nothing, as there is one order.
    bet.orders = line.value("permute", Json()) == true ? ordersOf(bet.number) : 1;
    for (std::size_t kind = 0; kind < stakeKinds.size(); ++kind) {
        const Json stake = line.value(stakeKinds[kind], Json(0));
        // A missing kind becomes a signed 0, which isn't of the unsigned type, so 0 needs its own
        // exception. Negative stakes and fractions are refused.
        if (!stake.is_number_unsigned() && stake != 0) return "invalid_amount";
        // Compared as unsigned, before the conversion to `Money`, so that a huge value can't turn
        // negative and slip under the limit.
        if (stake.get<std::uint64_t>() > largestStake) return "over_limit";
        bet.stakes[kind] = stake;
    }
    // The cost is for one draw. A stake of 100 on "0042" with `permute` costs 100 * 12 = 1'200,
    // and two providers on two dates make four such bets.
    bet.cost = std::reduce(bet.stakes.begin(), bet.stakes.end()) * bet.orders;
    if (bet.cost == 0) return "invalid_amount";
    if (!faultIn(line, {{"providers", Field::list}}).empty() || !namesEachOnce(line.at("providers")))
        return "no_provider";
    if (!faultIn(line, {{"dates", Field::list}}).empty() || !namesEachOnce(line.at("dates"))) return "no_date";
    for (const Json& brand : line.at("providers"))
        for (const Json& date : line.at("dates")) {
            // Each provider must draw on each named date. A fault can leave earlier bets in
            // `bets`, so the caller has to drop them all.
            if (const auto fault = faultInDraw(brand, date, context); !fault.empty()) return fault;
            bet.provider = brand, bet.date = date;
            bets.push_back(bet);
            ++bet.id;
        }
    return "";
}

Json place(Player& player, const Json& fields, Context& context) {
    Tickets& tickets = player.tickets;
    const Json &lines = fields.at("betstakes"), &package = fields.at("package"), &way = fields.at("betmethod");
    if (lines.empty() || lines.size() > mostLines || package < 1 || package > std::size(packages) || way < 0 || way > 4)
        return refused("invalid_action");

    // A slip adds at least one bet, and its bets share one ticket number, so the last bet has the
    // highest number.
    const int ticket = tickets.bets.empty() ? firstTicket : tickets.bets.back().ticket + 1;
    std::vector<NumberBet> bets;
    for (const Json& line : lines) {
        // Ids count on from the bets already stored, including those of earlier lines in this
        // slip.
        const NumberBet bet{
            int(tickets.bets.size() + bets.size()) + 1, ticket, {}, {}, {}, 1, {}, package, 0, context.account};
        // Bets collect in a local list, so leaving here changes neither the player nor the ledger.
        if (const auto fault = readLine(line, bet, context, bets); !fault.empty()) return {{"validate", fault}};
    }
    // The whole slip must be covered, not just each line by itself.
    Money cost = 0;
    for (const NumberBet& bet : bets) cost += bet.cost;
    if (cost > context.ledger.balance(context.account)) return {{"validate", "insufficient_fund"}};

    takeBet(context, fourd::gameId, cost);
    for (const NumberBet& bet : bets) {
        // The script is kept until the numbers are computed. A later one for the same draw
        // replaces it.
        if (!context.outcome.empty()) tickets.scriptedDraws[drawName(bet.provider, bet.date)] = context.outcome;
        tickets.bets.push_back(bet);
    }
    tickets.inputWay = way;
    tickets.lastChoice = fields.at("dfselect").dump();
    return {{"validate", "ok"}, {"ticketid", ticket}, {"cost", cost}};
}

// ---- cancelbet: cancels the named bets, or all bets of a ticket that can still be cancelled

Json cancel(Player& player, const Json& fields, Context& context) {
    // Without ids, the ticket number decides. If that is missing too, it is null and matches no
    // bet.
    const Json ids = fields.value("bettingid", Json::array()), ticket = fields.value("ticketid", Json());
    if (!ids.is_array()) return refused("invalid_action");
    std::vector<NumberBet*> chosen;
    for (NumberBet& bet : player.tickets.bets) {
        const bool named = ids.empty() ? ticket == bet.ticket : std::count(ids.begin(), ids.end(), bet.id) > 0;
        if (named && bet.status == NumberBet::open && !isPast(bet.date, &Day::closes, context)) chosen.push_back(&bet);
    }
    // Named bets are cancelled together or not at all: one that is closed, settled or named twice
    // makes `chosen` shorter than `ids`. By ticket, the bets that are still open go and the others
    // stay.
    if (chosen.empty() || chosen.size() < ids.size()) return refused("invalid_action");
    for (NumberBet* bet : chosen) {
        bet->status = NumberBet::cancelled;
        // The refund goes to the account that paid, which may not be the current one.
        context.move("house", bet->account, bet->cost, "refund");
    }
    return Json::object();
}

// ---- betrecord

Json recordOf(const NumberBet& bet) {
    // Indexed by the status, so the order must follow the enum.
    constexpr const char* statuses[] = {"open", "cancelled", "lost", "won"};
    Json record{{"bettingid", bet.id},  {"ticketid", bet.ticket}, {"provider", bet.provider},       {"date", bet.date},
                {"number", bet.number}, {"orders", bet.orders},   {"status", statuses[bet.status]}, {"cost", bet.cost},
                {"win", bet.win}};
    for (std::size_t kind = 0; kind < stakeKinds.size(); ++kind) record[stakeKinds[kind]] = bet.stakes[kind];
    return record;
}

Json records(Player& player, const Json& fields, Context&) {
    using enum NumberBet::Status;
    static const std::map<std::string, std::set<NumberBet::Status>> kinds{{"history", {open, cancelled, lost, won}},
                                                                          {"betrecord", {open}},
                                                                          {"cancelrecord", {cancelled}},
                                                                          {"winlose", {lost, won}},
                                                                          {"hitrecord", {won}}};
    const auto kind = kinds.find(fields.at("method"));
    const Json search = fields.value("search", Json("")), date = fields.value("date", Json(""));
    const std::int64_t page = fields.at("page"), limit = fields.at("pagelimit");
    if (kind == kinds.end() || !search.is_string() || !date.is_string() || page < 1 || limit < 1 || limit > mostOnPage)
        return refused("invalid_action");

    const auto holds = [&](const std::string& text) { return text.find(search.get<std::string>()) != text.npos; };
    Json shown = Json::array();
    std::int64_t found = 0;
    for (const NumberBet& bet : player.tickets.bets | std::views::reverse) {
        if (!kind->second.contains(bet.status) || (date != "" && date != bet.date)) continue;
        // A search matches part of a number but only a whole ticket number. An empty search
        // matches each bet.
        if (!holds(bet.number) && search != std::to_string(bet.ticket)) continue;
        // `found` counts all matches, also those on other pages, for the page total. With a limit
        // of 10, page 2 shows matches 10 to 19 counted from 0, and 21 matches make 3 pages.
        if (found++ / limit == page - 1) shown.push_back(recordOf(bet));
    }
    return {{"game",
             {{"method", kind->first},
              {"page", page},
              {"search", search},
              {"date", date},
              {"records", shown},
              {"totalpages", (found + limit - 1) / limit}}}};
}
}  // namespace lottery

void settleTickets(Player& player, Context& context) {
    using namespace lottery;
    for (NumberBet& bet : player.tickets.bets) {
        // Skipping bets that aren't open means that a repeated call pays nothing twice.
        if (bet.status != NumberBet::open || !isPast(bet.date, &Day::drawn, context)) continue;
        bet.win = winOf(bet, drawOf(drawName(bet.provider, bet.date), player, context));
        bet.status = bet.win > 0 ? NumberBet::won : NumberBet::lost;
        if (bet.win > 0) context.move("house", bet.account, bet.win, std::string(fourd::gameId) + " win");
    }
}

Module numberModule() {
    // Optional fields such as `bettingid`, `ticketid`, `search` and `date` aren't declared below;
    // the handlers read them with defaults.
    const auto with = [](std::vector<Field> fields) {
        fields.insert(fields.end(), {{"gameid", Field::text}, {"ptype", Field::text}});
        return fields;
    };
    return {{"number", "init4d", with({}), lottery::init},
            {"number", "placebet",
             with({{"panel", Field::text},
                   {"betstakes", Field::list},
                   {"package", Field::whole},
                   {"betmethod", Field::whole},
                   {"dfselect", Field::object}}),
             lottery::place},
            {"number", "cancelbet", with({{"panel", Field::text}}), lottery::cancel},
            {"number", "betrecord",
             with({{"method", Field::text}, {"page", Field::whole}, {"pagelimit", Field::whole}}), lottery::records}};
}
}  // namespace standin
