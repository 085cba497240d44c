/*
 * Draws the parts that the covering pages share and guards the way to a table with `entering`.
 * `startEntering` sets it, the directory's signals clear it, and meanwhile the back button does
 * nothing.
 */
#include "client/screens/rooms/RoomPage.h"

#include "client/parameters/gameInfo.h"
#include "client/widget/put.h"

#include <utility>

RoomPage::RoomPage(const RoomPageSkin& skin) {
    put(*this, Placed{skin.background});
    put(*this, skin.frame);
    put(*this, skin.title);
    putButton(*this, skin.back, [this] {
        if (!entering) complete();
    });
}

void RoomPage::openDirectory(std::string_view genre, std::string_view mode) {
    // Replaces an earlier directory, so a page has to connect to the new one's signals after this
    // call.
    directory.emplace(scope(), gameInfo.gameid, "multiplayer", genre, mode);
    directory->tableOpening.connect(scope(), [this] { entering = false; });
    directory->noGameServer.connect(scope(), [this] { entering = false; });
}

bool RoomPage::startEntering() { return !std::exchange(entering, true); }
