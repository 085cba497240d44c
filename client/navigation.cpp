// Functions that change the screen: to a screen with its pack, from a game back to the lobby, and from anywhere to a
// new login. Two more functions start and stop the sound `global.currSound`.
#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/downloadParam.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "engine/device/Device.h"
#include "engine/storage/Store.h"
#include "engine/ui/Navigator.h"

#include <utility>

namespace {

// Removes the shown screen. If this is a game, its requests, sounds and pictures go, too.
void leaveScreen() {
    if (const auto end = std::exchange(gameInfo.removeAllEvent, {})) end();
    Navigator& screens = *global.lobbyNav;
    screens.remove(std::string(screens.shownId()));
    screens.remove(gameInfo.gameid);
    global.loadingDisplay(false, "");
    assets.soundManager.removeGameSound();
    assets.gameAssetsManager.purge();
}

void removeLobby() {
    global.lobbyNav->remove(Enviroment::brand().lobbyId);
    assets.lobbyAssetsManager.purge();
}

}  // namespace

void changeTo(std::string_view screen) { global.changeScreen({.gameID = std::string(screen), .preload = false}); }

void changeTo(std::string_view screen, PackKind kind, std::string_view packId) {
    global.changeScreen({.gameID = std::string(screen),
                         .pack = packFor(kind, packId, global.country, device::platform(), global.lang)});
}

void backToLobby() {
    leaveScreen();
    changeTo(Enviroment::brand().lobbyId);
}

void backToLogin() {
    leaveScreen();
    removeLobby();
    global.lobbyNav->remove(Enviroment::brand().loginId);

    lobbyInfo.gameCat.clear();
    global.sessionKey.clear();
    secrets::erase("password");
    Store& store = Store::named("localData");
    store.erase("type");
    store.flush();
    changeTo(Enviroment::brand().loginId);
}

void refuseLobby() {
    global.loadingDisplay(false, "");
    changeTo(Enviroment::brand().loginId);
    removeLobby();
}

void removeBgMusicEventListener() { assets.bgMusicChannel.stop(); }

void addBgMusicEventListener() {
    removeBgMusicEventListener();
    if (!assets.lobbyAssetsManager.hasSound(global.currSound)) return;
    assets.bgMusicChannel = play(global.lobbyNav->scope(), assets.lobbyAssetsManager.sound(global.currSound),
                                 {.ended = addBgMusicEventListener});
}
