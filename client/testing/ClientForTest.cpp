/*
 * Sets up the globals that the client's screens rely on, fills the asset managers with blank media
 * and takes it all down again. The brand is chosen through global.country, so that comes before
 * its skins are read. The server is a member and has put its address into `global` before the
 * constructor's body runs, which therefore must not reset `global`.
 */
#include "client/testing/ClientForTest.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/Screen.h"
#include "client/testing/BlankPackForTest.h"
#include "client/widget/messages.h"
#include "engine/storage/Store.h"
#include "records/skins/pictures.h"

#include <unistd.h>

ClientForTest::ClientForTest(std::string_view brand, const std::vector<std::string>& games) {
    static int count = 0;
    folders::set({}, std::filesystem::temp_directory_path() /
                         ("brand" + std::to_string(getpid()) + "_" + std::to_string(++count)));
    // Comes before the erase, so that the password is removed from memory and not from the
    // device's store.
    secrets::keepInMemory();
    secrets::erase("password");
    global.country = brand;
    global.lang = "eng";
    global.lobbyNav = &nav;
    global.showError = showError;
    global.changeScreen = [this](const downloadParam& param) { opened = param; };

    BlankPackForTest media;
    media.add(picturesOf(*Enviroment::brand().skins));
    AssetList more;
    for (const std::string& game : games) more.add(Asset::picture, game);
    for (const char* sound : {"btn_click", "lobby_arrow", "lobby_music1", "lobby_music2"})
        more.add(Asset::sound, sound);
    media.add(more.list);
    media.load(assets.assetsManager, stage);
    media.load(assets.lobbyAssetsManager, stage);
    assets.soundManager.start(stage.scope());
}

ClientForTest::~ClientForTest() {
    nav.clear();
    stage.tick();
    assets.purge();
    std::filesystem::remove_all(folders::storage());
    // lobbyNav and changeScreen still point at this object, so they must not outlast it.
    global = {};
}

Node& ClientForTest::show(std::string_view screen) {
    nav.add(std::string(screen), makeScreen(screen));
    nav.show(screen);
    stage.runTicks(3);
    return *nav.shownScreen();
}
