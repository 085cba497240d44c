// Ways between screens: on to one with its pack, back from a game to the lobby, and from anywhere to a fresh login.
#include "client/assets.h"
#include "client/downloadParam.h"
#include "client/Enviroment.h"
#include "client/gameInfo.h"
#include "client/global.h"
#include "client/lobbyInfo.h"
#include "engine/device/Device.h"
#include "engine/storage/Store.h"
#include "engine/ui/Navigator.h"

#include <utility>

namespace {

// Ends what the open game has running, once.
void endGame() {
    // `exchange` empties the function before it is called, so a second call, even from within it,
    // finds nothing to end.
    if (const auto end = std::exchange(gameInfo.removeAllEvent, {})) end();
}

void leave(std::string_view screen) {
    if (!screen.empty()) global.lobbyNav->remove(screen);
}

}  // namespace

void changeTo(std::string_view screen) { global.changeScreen({.gameID = std::string(screen), .preload = false}); }

void changeTo(std::string_view screen, PackKind kind, std::string_view packId) {
    global.changeScreen({.gameID = std::string(screen),
                         .pack = packFor(kind, packId, global.country, device::platform(), global.lang)});
}

void backToLobby() {
    endGame();
    // A copy, since the id may belong to the very screen that is removed.
    leave(std::string(global.lobbyNav->shownId()));
    leave(gameInfo.gameid);
    global.loadingDisplay(false, "");
    // The screens have left by now, so they no longer need the pack.
    assets.gameAssetsManager.purge();
    assets.soundManager.removeGameSound();
    changeTo(Enviroment::brand().lobbyId);
    // The local copy keeps the function alive even if the call replaces it in `gameInfo`.
    if (const auto askForTables = gameInfo.callServerGetRoom) askForTables();
}

// Goes further than `backToLobby`: lobby and login leave too, and the session key and the saved
// password are forgotten. The last line then opens the login afresh.
void backToLogin() {
    endGame();
    lobbyInfo.gameCat.clear();
    leave(std::string(global.lobbyNav->shownId()));
    leave(gameInfo.gameid);
    leave(Enviroment::brand().lobbyId);
    leave(Enviroment::brand().loginId);
    global.loadingDisplay(false, "");
    assets.gameAssetsManager.purge();
    assets.lobbyAssetsManager.purge();

    global.sessionKey.clear();
    secrets::erase("password");
    Store& store = Store::named("localData");
    store.erase("type");
    store.flush();
    changeTo(Enviroment::brand().loginId);
}

// Changes to the login first and removes the lobby only then. The session key and the saved
// password stay.
void refuseLobby() {
    global.loadingDisplay(false, "");
    changeTo(Enviroment::brand().loginId);
    leave(Enviroment::brand().lobbyId);
    assets.lobbyAssetsManager.purge();
}

void removeBgMusicEventListener() { assets.bgMusicChannel.stop(); }

// Plays one piece and names itself as what follows its end, so the music goes on. `currSound` is
// read anew each time, so a change is heard from the next piece at the latest. If the pack lacks
// the sound, the chain ends in silence.
void addBgMusicEventListener() {
    removeBgMusicEventListener();
    if (!assets.lobbyAssetsManager.hasSound(global.currSound)) return;
    assets.bgMusicChannel = play(global.lobbyNav->scope(), assets.lobbyAssetsManager.sound(global.currSound),
                                 {.ended = addBgMusicEventListener});
}
