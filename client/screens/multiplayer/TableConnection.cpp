#include "client/screens/multiplayer/TableConnection.h"

#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "engine/ui/Navigator.h"

namespace multiplayer {

namespace {

constexpr int pingSeconds = 5, longestSilence = 15;

Connection::Address gameServer() {
    const bool tls = !global.apiPath.empty() && global.apiPath.front().starts_with("https:");
    return {gameInfo.serverIP, gameInfo.serverPort, tls};
}

}  // namespace

TableConnection::TableConnection(Scope& owner)
    : connection(std::make_shared<Connection>(global.lobbyNav->scope(), gameServer())),
      leaving(owner.atClose([this] { leave(); })),
      watch(owner, everyTick, 0, [this] { keepAlive(); }) {
    connection->received.connect(owner, [this](std::string_view text) { receive(text); });
    connection->broken.connect(owner, [this] { fail(); });
    send(ask::join, {{"ticket", std::exchange(gameInfo.ticket, {})}});
    watch.start();
}

void TableConnection::send(std::string_view event, Json data) {
    connection->send(Json{{"event", event}, {"data", std::move(data)}}.dump());
}

// Decodes a message once for all listeners. If a message states no stake, it describes no table, and the connection is
// closed.
void TableConnection::receive(std::string_view text) {
    const Json mail = parsed(text);
    const Fields fields(mail), data = fields["data"];
    Message message{.event = {}, .table = {}, .error = {}, .data = field(mail, "data")};
    fields("event", message.event.name);
    silentTicks = 0;
    joined = true;
    if (message.event == news::pong) return;
    data("table", message.table)("error", message.error);
    (data["user"].missing() ? data : data["user"])("seatindex", message.event.seat);
    message.table.stake > 0 ? received(message) : fail(message.error);
}

// On a slow device, ticks are dropped, but the server's time goes on, and it closes a connection that is silent.
void TableConnection::keepAlive() {
    if (++silentTicks > longestSilence * ticksPerSecond) return fail();
    const Moment now = Ticker::current().elapsed();
    if (now - pinged < pingSeconds * ticksPerSecond) return;
    pinged = now;
    send(ask::ping);
}

void TableConnection::fail(const std::string& reason) {
    watch.stop();
    connection->close();
    on_error(reason);
}

// The server closes the connection once it has returned the player's deposit. Only then can the lobby learn his true
// balance, so the connection outlives the table.
void TableConnection::leave() {
    // The player may come back before this connection is made. It mustn't replace the next one then.
    if (!joined) return connection->close();
    Scope& lobby = global.lobbyNav->scope();
    send(ask::quit);
    connection->broken.connect(lobby, [] { lobbyInfo.askNow(); });
    lobby.clock().after(longestSilence, [kept = connection] {});
}

}  // namespace multiplayer
