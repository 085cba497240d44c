// The base class of the pages that cover the room lobby's home page, and lead to a table of the game that was chosen
// there.
#pragma once

#include "client/widget/lobby/TableDirectory.h"
#include "engine/display/Node.h"
#include "records/skins/RoomLobbySkin.h"

#include <optional>

class RoomPage : public Node {
public:
    Signal<> complete;  // sent when the player goes back

protected:
    explicit RoomPage(const RoomPageSkin&);

    void openDirectory(std::string_view genre, std::string_view mode);  // for the game in `gameInfo`
    bool startEntering();  // false: the player is on his way to a table already

    std::optional<TableDirectory> directory;

private:
    bool entering = false;
};
