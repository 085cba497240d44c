// The pop-up over a lobby that lists a game's tables.
#pragma once

#include "client/widget/lobby/TableDirectory.h"
#include "engine/motion/Timer.h"
#include "engine/ui/List.h"
#include "records/skins/ChooserSkin.h"

#include <optional>
#include <string>

class multiGamesRoom : public Node {
public:
    multiGamesRoom(const ChooserSkin&, std::string gameid, std::string type);

    Signal<> closed, left;  // closed by the player, or left for a table; the pop-up is gone by then

protected:
    void build() override;

private:
    void buildList();
    void gameRoomDisplay(const std::vector<GameTable>&);
    void listTables(const std::vector<GameTable>&);
    void update(List<GameTable>::Item);
    void timerStart();

    const ChooserSkin& skin;
    const bool onServers;  // tables on game servers come and go
    TableDirectory tables;
    std::optional<Timer> secondtimer;
    int timerCount = 1;
    Node* loading = nullptr;
    List<GameTable>* roomList = nullptr;
};
