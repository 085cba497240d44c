// A page that lists the games of one wallet. It sends no requests: whenever it is shown, it waits for the lobby's next
// list.
#pragma once

#include "client/screens/stacked/BaseListPage.h"
#include "client/widget/lobby/GameIconItem.h"
#include "client/widget/lobby/PagedTileList.h"

class GameListPage : public BaseListPage {
public:
    static constexpr char NAME[] = "GAME_LIST";

    explicit GameListPage(const GameListSkin&);

    Signal<const GameEntry&> chosen;

    void open(const WalletCategory&);
    void updateGameList(const std::vector<GameEntry>&);

protected:
    void shown() override;

private:
    const GameListSkin& skin;
    Node& stand;
    PagedTileList<ListedGame>& games;
    GameMeters jackpots{5};
    std::string_view wallet;  // the wallet whose games are listed
};
