// A page that lists the games of the open tab. It sends no requests: whenever it is shown again, it waits for the
// lobby's next list.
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
    void changeCat();  // for another wallet: the old tiles vanish, and the next list opens at its first page
    void updateGameList(const LobbyNews&);

protected:
    // The list stays hidden until the next reply: a late one may have come during a game, and be out of date by now.
    void shown() override { games.visible(false); }

private:
    const TabbedSkin& skin;
    PagedTileList<ListedGame>& games;
    GameMeters jackpots{5};
    bool catChanged = false;
};
