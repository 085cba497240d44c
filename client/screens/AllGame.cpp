#include "client/screens/AllGame.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/gameInfo.h"
#include "records/skins/BrandSkins.h"

AllGame::AllGame(std::string_view initAction, std::string_view module)
    : gameID(gameInfo.gameid), module(module), cashier(scope(), &global.credit), initAction(initAction) {}

void AllGame::open() {
    gameInfo.guideDisplay = scope().guard([this] { guideDisplay(); });
    gameInfo.removeAllEvent = scope().guard([this] { scope().close(); });

    global.loadingDisplay(true, langTranslate("loadinggameinfo") + "...");
    apiManager(scope()).callAPI(module, initAction, [this](const Json& reply) { gameInit(reply); },
                                {{"gameid", gameInfo.gameid},
                                 {"tableid", gameInfo.tableid},
                                 {"ptype", "pointa"},
                                 {"ptmultiplier", gameInfo.multiplier}});
}

void AllGame::gameInit(const Json& reply) {
    global.loadingDisplay(false, "");
    if (textOf(field(reply, "status")) != "ok") return backToLobby();
    global.credit = numberOf(field(reply, "user", "pointa"), global.credit);
    header = &make<game_header>(*Enviroment::brand().skins->header);
    gameStart(reply);
    header->raise();
}

void AllGame::updateGame(const Json& onlineUsers, const Json& jackpot) {
    if (header) updateGameInfo(onlineUsers, jackpot);
}
