// The games of the open tab. It asks for nothing itself: whenever it has been off the stage, it waits for the lobby's
// next list.
#pragma once

#include "client/util/LobbyNews.h"
#include "client/widget/lobby/GameIconItem.h"
#include "client/widget/lobby/PagedTileList.h"
#include "records/skins/TabbedSkin.h"

class TabbedGames : public Node {
public:
    static constexpr char NAME[] = "gamelist";

    explicit TabbedGames(const TabbedSkin&);

    Signal<const GameEntry&> chosen;

    void showLoading();
    void changeCat();  // the tiles are another wallet's: they rest, and the next list begins at its first page
    void updateGameList(const LobbyNews&);

protected:
    void hidden() override { games.visible(false); }

private:
    const TabbedSkin& skin;
    PagedTileList<ListedGame>& games;
    bool catChanged = false;
};
