#include "operator/multiplayer/GameServer.h"

#include "operator/Digest.h"
#include "operator/multiplayer/FishingTable.h"
#include "operator/multiplayer/HandTable.h"

namespace standin::multiplayer {
namespace {
constexpr Clock::Time ticketLife = std::chrono::minutes(10), longestSilence = std::chrono::seconds(15);
constexpr std::size_t mostUnsent = 256 << 10;

std::unique_ptr<Table> tableAt(const Table::Site& site) {
    if (const Rules* rules = rulesOf(site.spec.id)) return std::make_unique<HandTable>(site, *rules);
    return std::make_unique<FishingTable>(site);
}
}  // namespace

GameServer::GameServer(Ledger& ledger, std::uint64_t seed, SessionLasts sessionLasts)
    : seed(seed), sessionLasts(std::move(sessionLasts)), post{ledger, {}, {}, [](std::string_view) { return ""; }} {
    post.close = [this](LineId line) { lines.at(line).open = false; };
    post.send = [this](LineId line, std::string_view event, const Json& data) {
        Connection& to = lines.at(line);
        if (to.open) to.mail += Json{{"event", event}, {"data", data}}.dump() + "\n";
        if (to.mail.size() > mostUnsent) to.open = false;
    };
}

// ---- for the lobby

std::string GameServer::ticketFor(Admission admission, Clock::Time now) {
    std::erase_if(tickets, [&](const auto& one) { return one.second.until < now; });
    return tickets.emplace(randomKey(32), Ticket{std::move(admission), now + ticketLife}).first->first;
}

const Table* GameServer::tableOf(std::string_view game, int id) const {
    const auto found = tables.find({std::string(game), id});
    return found == tables.end() ? nullptr : found->second.get();
}

Money GameServer::depositsOf(std::string_view user) const {
    Money sum = 0;
    for (const auto& [name, table] : tables) sum += table->depositOf(user);
    return sum;
}

bool GameServer::holds(std::string_view user) const {
    return std::ranges::any_of(tables, [&](const auto& one) { return one.second->holds(user); });
}

Json GameServer::suggestion(std::string_view user) const {
    for (const auto& [name, table] : tables)
        if (Json move = table->suggestion(user); !move.is_null()) return move;
    return {};
}

// ---- lines

LineId GameServer::opened(Clock::Time now) {
    return lines.size() < mostLines ? lines.emplace(++lastLine, Connection{now}).first->first : noLine;
}

void GameServer::received(LineId id, std::string_view bytes, Clock::Time now) {
    Connection& line = lines.at(id);
    line.input += bytes;
    for (std::size_t end; line.open && (end = line.input.find('\n')) <= longestLine; line.input.erase(0, end + 1))
        handle(id, line.input.substr(0, end), now);
    if (line.input.size() > longestLine) line.open = false;
    tidy(now);
}

void GameServer::handle(LineId id, const std::string& text, Clock::Time now) {
    Connection& line = lines.at(id);
    const Json message = Json::parse(text, nullptr, false);
    const Json &event = partOf(message, "event"), &data = partOf(message, "data");
    line.heardAt = now;
    if (!event.is_string() || (!line.table && event != ask::join))
        post.close(id);
    else if (!line.table)
        join(id, partOf(data, "ticket"), now);
    else if (!sessionLasts(line.session))
        refuse(id, "unknown_session");
    else if (event == ask::ping)
        post.send(id, news::pong, Json::object());
    else
        line.table->request(id, event, data, now);
}

void GameServer::join(LineId id, const Json& ticket, Clock::Time now) {
    const auto taken = tickets.extract(ticket.is_string() ? ticket.get<std::string>() : "");
    if (!taken || taken.mapped().until < now) return refuse(id, news::expired);
    const auto& [guest, session, game, number, stake] = taken.mapped().admission;
    if (!sessionLasts(session)) return refuse(id, "unknown_session");
    std::uint64_t own = seed + std::uint64_t(number) + 1000 * tablesOpened;
    for (const char letter : game) own = own * 131 + std::uint64_t(letter);
    auto& table = tables[{game, number}];
    if (!table) table = tableAt({*::multiplayer::find(game), number, stake, own, post}), ++tablesOpened;
    Connection& line = lines.at(id);
    line.session = session, line.table = table.get();
    table->join(id, guest, now);
}

void GameServer::refuse(LineId id, Name reason) {
    post.send(id, news::error, {{"error", reason}});
    post.close(id);
}

void GameServer::closed(LineId id, Clock::Time now) {
    lines.at(id).open = false;
    tidy(now);
    lines.erase(id);
}

void GameServer::advance(Clock::Time now) {
    for (auto& [id, line] : lines)
        if (now - line.heardAt > longestSilence) line.open = false;
    tidy(now);
    for (auto& [name, table] : tables) table->advance(now);
    tidy(now);
}

// Tables are notified of closed lines only here, so never while they handle something else. This may close further
// lines.
void GameServer::tidy(Clock::Time now) {
    for (bool again = true; std::exchange(again, false);)
        for (auto& [id, line] : lines)
            if (!line.open && line.table) std::exchange(line.table, nullptr)->leave(id, now), again = true;
    std::erase_if(tables, [](const auto& one) { return one.second->deserted(); });
}

bool GameServer::takeMail(LineId id, std::string& into) {
    Connection& line = lines.at(id);
    into += std::exchange(line.mail, {});
    if (into.size() > mostUnsent) line.open = false, into.clear();
    return line.open;
}
}  // namespace standin::multiplayer
