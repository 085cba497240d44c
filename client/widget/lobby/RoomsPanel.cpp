#include "client/widget/lobby/RoomsPanel.h"

#include "client/parameters/gameInfo.h"
#include "client/widget/lobby/multiGamesRoom.h"

RoomsPanel::RoomsPanel(const ChooserSkin& skin) : skin(skin), gameid(gameInfo.gameid), type(gameInfo.type) {}

void RoomsPanel::shown() {
    auto& rooms = make<multiGamesRoom>(skin, gameid, type);
    rooms.closed.connect(scope(), [this] { dispose(); });
    // `tableOpening` is sent when the player goes to a table. If the panel is still on the stage then, the game hasn't
    // opened, and the player can choose again.
    rooms.tableOpening.connect(scope(), [this] {
        if (stage()) shown();
    });
}
