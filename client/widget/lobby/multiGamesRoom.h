// A pop-up over a lobby that lists the tables of a game.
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

    // Sent when the player has closed the pop-up, or has left for a table; the pop-up is gone by then.
    Signal<> closed, tableOpening;

protected:
    void build() override;

private:
    void buildList();
    void gameRoomDisplay(std::vector<GameTable>);
    void listTables(const std::vector<GameTable>&);
    void update(List<GameTable>::Item);
    void timerStart();  // called every second

    const ChooserSkin& skin;
    const bool onServers;  // true: the tables are on game servers, where new ones open and old ones close
    TableDirectory tables;
    std::optional<Timer> secondtimer;
    int timerCount = 1;
    Node* loading = nullptr;
    List<GameTable>* roomList = nullptr;
};
