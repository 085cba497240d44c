// A lobby whose tiles are categories. Each tile opens a list of games. The lobby goes on polling the server while a
// game is open.
#pragma once

#include "client/Screen.h"
#include "client/util/LobbyRefresh.h"
#include "client/widget/lobby/gameIcon.h"
#include "client/widget/lobby/PagedTileList.h"
#include "client/widget/noticePane.h"
#include "engine/motion/Timer.h"
#include "engine/ui/Group.h"
#include "records/skins/TileLobbySkin.h"

#include <map>
#include <optional>
#include <string_view>

class TileLobby : public Screen {
public:
    explicit TileLobby(const TileLobbySkin&);

protected:
    void build() override;
    void shown() override;
    void hidden() override;

private:
    void lobbyDisplay(const Json& firstReply);
    void buildHeader(const std::string& username);
    void buildCategories();
    void buildGameList();

    void getGameInfo(const Json& reply);  // takes the news from the reply to a poll
    void readGames(const Json& reply);
    void showNotice();
    void updateCredit();
    void animate();  // called in every tick while the lobby is visible

    void openCategory(const Category&);
    void returnToGameTypeSelect();
    void switchView(bool listShown);
    void choose(const GameItem&);

    const TileLobbySkin& skin;
    // The clock of the lobby's animations. It stands still while a game covers the lobby.
    std::optional<Clock> lobbyJuggler;
    std::optional<Timer> tickTimer;
    LobbyRefresh refresh;
    RunningMeter jackpot;
    GameMeters gameJackpots{2};

    std::map<std::string_view, std::vector<GameEntry>> gamesObj;  // by category, as the server lists them
    const Category* gameTypeSelect = nullptr;

    // The jackpot, the tiles of the categories, and the title and the games of the open category.
    Node *jackpotS = nullptr, *gameTypeSelectS = nullptr, *titleS = nullptr, *gameS = nullptr;
    Image *categoryBackground = nullptr, *listBackground = nullptr;
    noticePane* noticeS = nullptr;
    Text *jackpotTxt = nullptr, *balanceTxt = nullptr;
    PagedTileList<GameItem>* gameList = nullptr;
};
