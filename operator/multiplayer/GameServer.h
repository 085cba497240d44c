// The game server, without sockets or threads. The caller passes it the time and the bytes that arrive on its
// connections, and sends the bytes that it returns.
#pragma once

#include "operator/multiplayer/Table.h"

namespace standin::multiplayer {
class GameServer {
public:
    static constexpr std::size_t longestLine = 4 << 10, mostConnections = 64;

    struct Admission {
        Guest guest;
        std::string session, game;
        int table;
        Money stake;
    };
    using SessionLasts = std::function<bool(const std::string& session)>;

    GameServer(Ledger&, std::uint64_t seed, SessionLasts, ReportReturn);

    // ---- Called by the lobby

    // A ticket with which the client can join a table once, within ten minutes.
    std::string ticketFor(Admission, Clock::Time now);
    const Table* tableOf(std::string_view game, int id) const;  // null while nobody is there
    Money depositsOf(std::string_view user) const;
    bool isInHand(std::string_view user) const;  // at any table
    Json suggestion(std::string_view user) const;
    void setScripts(decltype(Services::script) script) { services.script = std::move(script); }

    // ---- Called by the `SocketServer`
    ConnectionId opened(Clock::Time now);  // returns `noConnection` if there are too many connections
    void received(ConnectionId, std::string_view bytes, Clock::Time now);
    void closed(ConnectionId, Clock::Time now);
    void advance(Clock::Time now);
    bool takeOutput(ConnectionId, std::string& into);  // false if the connection must be closed after sending `into`

private:
    struct Ticket {
        Admission admission;
        Clock::Time until;
    };
    struct Connection {
        Clock::Time heardAt;
        std::string input{}, output{};
        std::string session{};  // the session of the player who has joined on this connection
        Table* table = nullptr;
        bool open = true;
    };

    void handle(ConnectionId, const std::string& line, Clock::Time now);
    void join(ConnectionId, const Json& ticket, Clock::Time now);
    void refuse(ConnectionId, Name reason);
    void tidy(Clock::Time now);

    const std::uint64_t seed;
    const SessionLasts sessionLasts;
    Services services;
    std::map<std::string, Ticket> tickets;
    std::map<ConnectionId, Connection> connections;
    std::map<std::pair<std::string, int>, std::unique_ptr<Table>> tables;
    ConnectionId lastConnection = noConnection;
    std::uint64_t tablesOpened = 0;
};
}  // namespace standin::multiplayer
