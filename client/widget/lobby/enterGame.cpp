#include "client/widget/lobby/enterGame.h"

#include "client/global.h"
#include "client/parameters/downloadParam.h"
#include "client/parameters/gameInfo.h"

void enterGame(const GameItem& game) {
    removeBgMusicEventListener();
    gameInfo.gameid = game.gameid;
    gameInfo.type = game.type;
    gameInfo.multiplier = game.multiplier;
    gameInfo.onlineUsers = 0;  // tiles don't show any
    changeTo(game.gameid, PackKind::Singleplayer, game.gameid);
}
