// The line to the game server at which the lobby has booked a table. Nothing is sent twice, and nothing reconnects.
#pragma once

#include "client/Json.h"
#include "engine/net/Line.h"

namespace multiplayer {

class TableConnection {
public:
    explicit TableConnection(Scope& owner);  // joins at once

    Signal<const std::string&, const Json&> heard;  // an event and its data, which has a `table`
    Signal<> on_error;                              // once; then it is closed

    void send(std::string_view event, Json data = Json::object());

private:
    void receive(std::string_view text);
    void keepAlive();
    void fail();

    Line line;
    int silentSeconds = 0;
    Timer watch;
};

}  // namespace multiplayer
