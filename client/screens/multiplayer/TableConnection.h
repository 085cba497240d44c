// A connection to the game server, for the table that the lobby has booked. A lost message isn't sent again, and a
// broken connection stays closed.
#pragma once

#include "client/widget/multiplayer/TableState.h"
#include "engine/net/Connection.h"

namespace multiplayer {

struct Event {
    std::string name;  // one of the names in `news`
    int seat = 0;      // the seat that the event is about; 0: none

    bool operator==(std::string_view other) const { return name == other; }
};

struct Message {
    Event event;
    TableState table;
    std::string error;  // why the server has refused a request or ends the connection
    Json data;          // the message's data, not decoded
};

class TableConnection {
public:
    explicit TableConnection(Scope& owner);  // joins the table at once, and leaves it when the owner closes

    Signal<const Message&> received;
    // Sent once, after the connection was closed; with the server's reason, if any.
    Signal<const std::string&> on_error;

    void send(std::string_view event, Json data = Json::object());

private:
    void receive(std::string_view text);
    void keepAlive();
    void fail(const std::string& reason = {});
    void leave();

    const std::shared_ptr<Connection> connection;
    const Scope::Hold leaving;
    bool joined = false;                          // the server has answered
    int silentTicks = 0;                          // since the server was last heard
    Moment pinged = Ticker::current().elapsed();  // when the server was last sent a ping
    Timer watch;
};

}  // namespace multiplayer
