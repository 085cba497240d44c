// The line to the game server at which the lobby has booked a table. Nothing is sent twice, and nothing reconnects.
#pragma once

#include "client/widget/multiplayer/TableState.h"
#include "engine/net/Line.h"

namespace multiplayer {

struct Event {
    std::string name;  // one of `news`
    int seat = 0;      // the player of whom it tells

    bool operator==(std::string_view other) const { return name == other; }
};

struct Message {
    Event event;
    TableState table;
    std::string error;  // why the player was refused, or is cut off
    Json data;          // the message's data as it came
};

class TableConnection {
public:
    explicit TableConnection(Scope& owner);  // joins at once

    Signal<const Message&> heard;
    Signal<const std::string&> on_error;  // once, with the server's reason, if it gave any; then the line is closed

    void send(std::string_view event, Json data = Json::object());

private:
    void receive(std::string_view text);
    void keepAlive();
    void fail(const std::string& reason = {});

    Line line;
    int silentSeconds = 0;
    Timer watch;
};

}  // namespace multiplayer
