/*
 * Finds the maker for the game's id and wraps its table as a screen; `games.list` is expanded
 * twice, to declare the makers and to enter them in the map under their names.
 */
#include "client/screens/multiplayer/TableScreen.h"

#include "client/screens/multiplayer/ServerTable.h"

#include <map>

namespace multiplayer {

#define EACH(game) extern const TableMaker game;
#include "client/screens/multiplayer/games.list"
#undef EACH

static std::unique_ptr<ServerTable> makeTable(const MultiplayerSpec& spec) {
    static const std::map<std::string_view, TableMaker> makers{
#define EACH(game) {#game, game},
#include "client/screens/multiplayer/games.list"
#undef EACH
    };
    return makers.at(spec.id)(spec);
}

TableScreen::TableScreen(const MultiplayerSpec& spec) : spec(spec), table(add(makeTable(spec))) {
    if (!spec.turned) return;
    // The turn leaves the table above the upper edge, since its x axis now points up. Moving it
    // down by its width brings it back into view.
    table.rotation(Angle::degrees(-90));
    table.y(spec.extent().width);
}

// A table for a device that is held upright is turned by 90°, and so are the messages over it.
void TableScreen::shown() {
    popUps = &PopUps::of(*stage());
    popUps->upright = spec.turned;
}

void TableScreen::hidden() { popUps->upright = false; }

bool TableScreen::keepsPlayer() const { return table.keepsPlayer(); }
bool TableScreen::playsAgainstTime() const { return table.playsAgainstTime(); }

std::unique_ptr<Screen> screenOf(const MultiplayerSpec& spec) { return std::make_unique<TableScreen>(spec); }

}  // namespace multiplayer
