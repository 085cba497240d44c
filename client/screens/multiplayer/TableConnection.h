// The line to the game server at which the lobby has booked a table. Nothing is sent twice, and nothing reconnects.
#pragma once

#include "client/Json.h"
#include "engine/net/Line.h"

namespace multiplayer {

class TableConnection {
public:
    explicit TableConnection(Scope& owner);  // joins at once

    Signal<const std::string&, const Json&> heard;  // an event and its data
    Signal<> on_error;                              // once; then it is closed

    const Json& table() const { return table_; }  // as the latest event told it
    void send(std::string_view event, Json data = Json::object());

private:
    void receive(std::string_view text);
    void keepAlive();
    void fail();

    Json table_;
    Line line;
    int silentSeconds = 0;
    Timer watch;
};

}  // namespace multiplayer
