/*
 * Sends a chosen game down one of three paths: games with other players go to a choice of rooms or
 * tables, the lottery to its own screen if the lobby names one, and other games for one player
 * straight to their pack.
 */
#include "client/widget/lobby/enterGame.h"

#include "client/global.h"
#include "client/parameters/downloadParam.h"
#include "client/parameters/gameInfo.h"
#include "records/fourd/FourDSkin.h"

void enterGame(const GameEntry& game, const GameOpeners& openers) {
    if (!game.active()) return;
    const bool alone = game.type == "singleplayer";
    const bool lottery = alone && game.gameid == fourd::gameId && !openers.fourD.empty();
    if (openers.storesEveryChoice || (alone && !lottery)) {
        gameInfo.gameid = game.gameid;
        gameInfo.type = game.type;
        gameInfo.multiplier = game.multiplier;
        gameInfo.onlineUsers = game.onlineUsers;
    }
    if (!alone) return game.category == "p2p" && openers.tables ? openers.tables() : openers.rooms();

    // Only games that open at once get here. While the player still chooses a room, the lobby's
    // music goes on.
    global.currSound.clear();
    removeBgMusicEventListener();
    if (lottery) return changeTo(openers.fourD, PackKind::FourD, openers.fourD);
    changeTo(game.gameid, PackKind::Singleplayer, game.gameid);
}
