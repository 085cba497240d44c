#include "client/widget/lobby/RoomsPanel.h"

#include "client/parameters/gameInfo.h"
#include "client/widget/lobby/multiGamesRoom.h"

RoomsPanel::RoomsPanel(const ChooserSkin& skin) : skin(skin), gameid(gameInfo.gameid), type(gameInfo.type) {}

void RoomsPanel::shown() {
    auto& rooms = make<multiGamesRoom>(skin, gameid, type);
    rooms.closed.connect(scope(), [this] { dispose(); });
    // If this panel is still on the stage, the table's game didn't open, and the player chooses again.
    rooms.left.connect(scope(), [this] {
        if (stage()) shown();
    });
}
