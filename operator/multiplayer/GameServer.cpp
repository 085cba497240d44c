/*
 * Carries messages between connections and tables. Bytes gather in a connection's input, are cut
 * into lines and go to the table that the connection has joined with a ticket; answers gather in
 * its output until the caller takes them. Closing only marks a connection. `tidy` then takes its
 * player from the table and drops deserted tables, which is why `received`, `closed` and `advance`
 * call it. Only `closed` removes the connection itself.
 */
#include "operator/multiplayer/GameServer.h"

#include "operator/Digest.h"
#include "operator/multiplayer/FishingTable.h"
#include "operator/multiplayer/HandTable.h"

namespace standin::multiplayer {
namespace {
constexpr Clock::Time ticketLife = std::chrono::minutes(10), longestSilence = std::chrono::seconds(15);
constexpr std::size_t mostUnsent = 256 << 10;

std::unique_ptr<Table> tableAt(const Table::Setup& setup) {
    if (const Rules* rules = rulesOf(setup.spec.id)) return std::make_unique<HandTable>(setup, *rules);
    return std::make_unique<FishingTable>(setup);
}
}  // namespace

GameServer::GameServer(Ledger& ledger, std::uint64_t seed, SessionLasts sessionLasts, ReportReturn reportReturn)
    : seed(seed),
      sessionLasts(std::move(sessionLasts)),
      services{ledger, {}, {}, [](std::string_view) { return ""; }, std::move(reportReturn)} {
    services.close = [this](ConnectionId connection) { connections.at(connection).open = false; };
    services.send = [this](ConnectionId connection, std::string_view event, const Json& data) {
        Connection& to = connections.at(connection);
        if (to.open) to.output += Json{{"event", event}, {"data", data}}.dump() + "\n";
        if (to.output.size() > mostUnsent) to.open = false;
    };
}

// ---- for the lobby

std::string GameServer::ticketFor(Admission admission, Clock::Time now) {
    // `join` checks the time too, because old tickets stay until the next one is issued.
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

bool GameServer::isInHand(std::string_view user) const {
    return std::ranges::any_of(tables, [&](const auto& one) { return one.second->isInHand(user); });
}

Json GameServer::suggestion(std::string_view user) const {
    for (const auto& [name, table] : tables)
        if (Json move = table->suggestion(user); !move.is_null()) return move;
    return {};
}

// ---- connections

ConnectionId GameServer::opened(Clock::Time now) {
    return connections.size() < mostConnections ? connections.emplace(++lastConnection, Connection{now}).first->first
                                                : noConnection;
}

void GameServer::received(ConnectionId id, std::string_view bytes, Clock::Time now) {
    Connection& connection = connections.at(id);
    connection.input += bytes;
    // Without a newline `find` returns `npos`, which is greater than `longestLine`, so the same
    // comparison ends the loop for unfinished and for overlong lines. An unfinished line waits for
    // more bytes.
    for (std::size_t end; connection.open && (end = connection.input.find('\n')) <= longestLine;
         connection.input.erase(0, end + 1))
        handle(id, connection.input.substr(0, end), now);
    if (connection.input.size() > longestLine) connection.open = false;
    tidy(now);
}

void GameServer::handle(ConnectionId id, const std::string& text, Clock::Time now) {
    Connection& connection = connections.at(id);
    const Json message = Json::parse(text, nullptr, false);
    const Json &event = partOf(message, "event"), &data = partOf(message, "data");
    connection.heardAt = now;
    if (!event.is_string() || (!connection.table && event != ask::join) || event == ask::quit)
        services.close(id);
    else if (!connection.table)
        join(id, partOf(data, "ticket"), now);
    else if (!sessionLasts(connection.session))
        refuse(id, "unknown_session");
    else if (event == ask::ping)
        services.send(id, news::pong, Json::object());
    else
        connection.table->request(id, event, data, now);
}

void GameServer::join(ConnectionId id, const Json& ticket, Clock::Time now) {
    // Taking the ticket out before any check spends it even if the join is refused.
    const auto taken = tickets.extract(ticket.is_string() ? ticket.get<std::string>() : "");
    if (!taken || taken.mapped().until < now) return refuse(id, news::expired);
    const auto& [guest, session, game, number, stake] = taken.mapped().admission;
    if (!sessionLasts(session)) return refuse(id, "unknown_session");
    // A table that is opened again gets another seed: table 1 starts from `seed` + 1 as the first
    // table opened and from `seed` + 1001 as the second.
    std::uint64_t own = seed + std::uint64_t(number) + 1000 * tablesOpened;
    for (const char letter : game) own = own * 131 + std::uint64_t(letter);
    auto& table = tables[{game, number}];
    // The new entry must be filled at once, because the other methods use the tables in the map
    // without looking for null.
    if (!table) table = tableAt({*::multiplayer::find(game), number, stake, own, services}), ++tablesOpened;
    Connection& connection = connections.at(id);
    connection.session = session, connection.table = table.get();
    table->join(id, guest, now);
}

void GameServer::refuse(ConnectionId id, Name reason) {
    // Before closing, since nothing is sent to a closed connection.
    services.send(id, news::error, {{"error", reason}});
    services.close(id);
}

void GameServer::closed(ConnectionId id, Clock::Time now) {
    connections.at(id).open = false;
    // `tidy` finds the table through the connection, so it must run before the entry is erased.
    tidy(now);
    connections.erase(id);
}

void GameServer::advance(Clock::Time now) {
    for (auto& [id, connection] : connections)
        if (now - connection.heardAt > longestSilence) connection.open = false;
    // Once before the tables advance, so that they don't play on with lost connections, and once
    // after, for connections that were closed meanwhile.
    tidy(now);
    for (auto& [name, table] : tables) table->advance(now);
    tidy(now);
}

// Tables are notified of closed connections only here, so never while they handle something else. This may close
// further connections.
void GameServer::tidy(Clock::Time now) {
    // A departure can close a connection that this pass has already gone by, hence another pass.
    // It ends because each departure clears a table pointer, so no connection leaves twice.
    for (bool again = true; std::exchange(again, false);)
        for (auto& [id, connection] : connections)
            if (!connection.open && connection.table)
                std::exchange(connection.table, nullptr)->leave(id, now), again = true;
    std::erase_if(tables, [](const auto& one) { return one.second->deserted(); });
}

bool GameServer::takeOutput(ConnectionId id, std::string& into) {
    Connection& connection = connections.at(id);
    into += std::exchange(connection.output, {});
    // `into` may still hold bytes that the caller hasn't sent, so they count towards the limit
    // too.
    if (into.size() > mostUnsent) connection.open = false, into.clear();
    return connection.open;
}
}  // namespace standin::multiplayer
