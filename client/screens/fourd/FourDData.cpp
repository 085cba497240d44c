/*
 * Turns the server's replies into the state that the pages read, and tells the pages of changes by
 * signals. `init` sends the first request, and `start` fills providers, packages and remembered
 * choices before it fires `started`. Record lists are kept by query until a bet or a cancellation
 * makes them stale. The balance arrives with bets, cancellations and lists; one that is missing or
 * overtaken by a newer one leads to another request.
 */
#include "client/screens/fourd/FourDData.h"

#include "client/global.h"
#include "client/parameters/lobbyInfo.h"
#include "engine/motion/Clock.h"
#include "engine/motion/Ticker.h"
#include "records/fourd/FourDSkin.h"

#include <algorithm>

namespace fourd {

namespace {

constexpr int timeoutMs = 300'000;
constexpr int mostPages = 1'000'000;
constexpr double balancePause = 5;  // seconds, before the balance is asked for again

std::vector<Provider> providersOf(const Json& initial) {
    std::vector<Provider> providers;
    Fields{initial}("providers", providers);
    // Must precede the loop below: the brand is the key under which the dates, and later the
    // player's choice, are found.
    std::erase_if(providers, [](const Provider& provider) { return provider.brand.empty(); });
    for (Provider& provider : providers)
        for (const Json& date : listOf(field(initial, "verifydate", provider.brand)))
            provider.dates.insert(textOf(date));
    return providers;
}

}  // namespace

void Package::read(const Fields& fields) {
    fields("id", id);
    // `pays[kind]` makes an entry even if the field is missing, so readers may use `at` for each
    // stake kind.
    for (const char* kind : stakeKinds) fields(kind, pays[kind]);
}

void BetRecord::read(const Fields& fields) {
    fields("ticketid", ticketid)("bettingid", bettingid)("orders", orders);
    fields("date", date)("provider", provider)("number", number)("status", status);
    for (const char* amount : {"B", "S", "SA", "cost", "win"}) fields(amount, amounts[amount]);
}

Json FourDData::withCommonFields(Json fields) const {
    fields["ptype"] = "pointa";
    fields["gameid"] = gameId;
    return fields;
}

void FourDData::ask(std::string_view action, Json fields, Reply reply, Failure failure) {
    apiManager request = failure == Failure::shown ? apiManager(scope) : apiManager2(scope);
    request.callAPI("number", action, std::move(reply), withCommonFields(std::move(fields)), timeoutMs);
}

void FourDData::takeBalance(const Json& reply) {
    records.clear();  // the lists don't show yet what has changed the balance
    const Balance balance = balanceIn(reply);
    // Must be found out before `update`, which changes the credit that it's compared with.
    const bool old = !balance || global.credit.overtaken(balance);
    global.credit.update(balance);
    balanceChanged();
    if (old) requestBalance();
}

void FourDData::requestBalance() {
    // There is no request for the balance alone: it comes with the first page of the "history"
    // list. While one such request is under way, further calls do nothing.
    if (!std::exchange(asksBalance, true)) loadRecord({recordKinds.front()}, Failure::silent);
}

// ---- the start

void FourDData::init() {
    lobbyInfo.needUpdateLobby = false;
    ask("init4d", Json::object(), [this](const Json& reply) { start(reply); });
}

void FourDData::start(const Json& reply) {
    const Json& initial = field(reply, "initial");
    if (!succeeded(reply) || !amountOf(field(initial, "timestamp"))) return showUnreadable(reply);
    Fields{initial}("timestamp", startTime)("packages", packages_)("pastdates", pastDates_);
    providers_ = providersOf(initial);
    // Clamped to 0–4 before the conversion, so that a huge number can't overflow the `int`.
    inputType = int(std::clamp<Money>(numberOf(field(initial, "betmethod")), 0, inputWays - 1));

    const Json& remembered = field(initial, "dfselect");
    // Without a remembered selection, all open providers are chosen; with one, only those flagged
    // in it. A closed provider starts unchosen even if it was remembered.
    for (const Provider& provider : providers_)
        selectedBrands[provider.brand] =
            provider.placebet && (!remembered.is_object() || flagOf(field(remembered, "provider", provider.brand)));
    package = field(remembered, "dfpackage");
    currentDate = flagOf(field(remembered, "date"));
    startTick = Ticker::current().elapsed();
    // Comes last, because the pages are built in its handler and read what was set above.
    started();
}

std::int64_t FourDData::serverTime() const {
    // Counts on from the server's time by elapsed ticks, so the date set on the device doesn't
    // matter. Multiplying first keeps the fractions of a second: at 60 ticks a second, 90 ticks
    // give 1500 ms, not 1000.
    return startTime + (Ticker::current().elapsed() - startTick) * 1000 / ticksPerSecond;
}

std::string FourDData::nameOf(const std::string& brand) const {
    const auto found = std::ranges::find(providers_, brand, &Provider::brand);
    return found == providers_.end() ? brand : found->name;
}

// ---- the player's choices

bool FourDData::chosen(const std::string& brand) const {
    const auto found = selectedBrands.find(brand);
    return found != selectedBrands.end() && found->second;
}

void FourDData::selectBrand(const std::string& brand, bool on) {
    selectedBrands[brand] = on;
    brandsChanged();
}

void FourDData::isCurrentDate(bool on) {
    currentDate = on;
    datesChanged();
}

std::vector<std::string> FourDData::isBrandinValidDates(const std::string& brand, std::span<const std::string> dates,
                                                        bool tip) const {
    const auto found = std::ranges::find(providers_, brand, &Provider::brand);
    return reasonsAgainstBets(found == providers_.end() ? Provider{brand, brand} : *found, dates, serverTime(), tip);
}

// ---- bets

bool FourDData::placed(const Json& reply) { return succeeded(reply) && field(reply, "validate") == "ok"; }

void FourDData::placeBet(const Slip& slip, const Json& packageid, Cashier::Callbacks callbacks) {
    // "dfselect" has the form that `start` reads, which lets the server hand the choices back at
    // the next opening.
    const Json fields{{"panel", "app"},
                      {"betstakes", slip.betstakes()},
                      {"package", packageid},
                      {"betmethod", inputType},
                      {"dfselect", {{"date", currentDate}, {"provider", selectedBrands}, {"dfpackage", packageid}}}};
    // The page's callback is moved into the new one before the member is overwritten. A successful
    // reply without a text in "validate" says neither that the bet stands nor why not, so the page
    // doesn't get it.
    callbacks.onReply = [this, then = std::move(callbacks.onReply)](const Json& reply) {
        if (succeeded(reply) && !field(reply, "validate").is_string()) return false;
        // Comes before `then`, so that the page's handler finds the old lists gone and the balance
        // updated.
        if (placed(reply)) takeBalance(reply);
        return then(reply);
    };
    callbacks.onUnsure = [this, then = std::move(callbacks.onUnsure)] {
        records.clear();  // otherwise the player might look for the bet in an old list, and place it again
        requestBalance();
        then();
    };
    // Earlier cancellations mustn't count for the new ticket, even if its reply names no ticket.
    cancelled.clear();
    cashier.ask("number", "placebet", withCommonFields(fields), std::move(callbacks), timeoutMs);
}

void FourDData::cancel(const BetRecord& record, bool wholeTicket, Reply done) {
    Json fields{{"panel", "app"}};
    if (wholeTicket)
        fields["ticketid"] = record.ticketid;
    else
        fields["bettingid"] = Json::array({record.bettingid});
    // The record is copied because it may lie in `records`, which `takeBalance` clears before
    // `done` runs.
    const auto answered = [this, record, wholeTicket, done = std::move(done)](const Json& reply) {
        if (succeeded(reply)) {
            cancelled[textOf(record.ticketid)] += wholeTicket ? largestNumber : record.amounts.at("cost");
            takeBalance(reply);
        }
        done(reply);
    };
    ask("cancelbet", std::move(fields), answered);
}

bool FourDData::isStillPlaced(const Receipt& receipt) const {
    const auto found = cancelled.find(receipt.ticketid);
    // Cancelled costs add up: for a ticket of 10, after 4 are cancelled 4 < 10 holds, after
    // another 6 it doesn't. Cancelling the whole ticket adds `largestNumber`, which reaches any
    // cost. If the receipt names no cost, only that can count as fully cancelled.
    return found == cancelled.end() || found->second < receipt.cost.value_or(largestNumber);
}

// ---- records

void FourDData::loadRecord(const RecordQuery& query, Failure failure) {
    Json fields{{"method", query.method}, {"page", query.page}, {"pagelimit", recordsAPage}};
    if (!query.search.empty()) fields["search"] = query.search;
    if (!query.date.empty()) fields["date"] = query.date;
    const auto loaded = [this, query, failure](const Json& reply) {
        const Json& game = field(reply, "game");
        if (failure == Failure::silent) asksBalance = false;
        if (!succeeded(reply) || !game.is_object()) {
            if (failure == Failure::shown) return showUnreadable(reply);
            // A silent request is tried again after five seconds, until it succeeds or the session
            // is over. `asksBalance` is already false here, otherwise the retry would do nothing.
            if (!sessionIsOver(reply)) scope.clock().after(balancePause, [this] { requestBalance(); });
            return;
        }
        // The list was requested before a bet or a cancellation, so the balance and the bets in it are out of date.
        if (global.credit.overtaken(balanceIn(reply))) return loadRecord(query, failure);
        // The list is stored under the query that the reply names, which may differ from the one
        // asked for. Listeners should go by the query in `recordsLoaded`.
        RecordQuery listed;
        Fields{game}("method", listed.method)("page", listed.page, mostPages)("search", listed.search)("date",
                                                                                                       listed.date);
        listed.page = std::max(1, listed.page);
        // An empty list also gets an entry, so `getRecord` can tell "loaded, but empty" from "not
        // loaded".
        Fields{game}("records", records[listed])("totalpages", pageCount, mostPages);
        global.credit.updateFromPoll(balanceIn(reply));
        balanceChanged();
        recordsLoaded(listed);
    };
    ask("betrecord", std::move(fields), loaded, failure);
}

// The pointer is valid only until the lists are cleared by a bet or a cancellation, so callers
// should fetch it anew and not keep it.
const std::vector<BetRecord>* FourDData::getRecord(const RecordQuery& query) const {
    const auto found = records.find(query);
    return found == records.end() ? nullptr : &found->second;
}

}  // namespace fourd
