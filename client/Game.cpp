/*
 * Starts the client and moves it between screens. The constructor resets the shared state and
 * fills it for the brand; `build` then puts functions into `global` through which other code
 * reaches this object, and loads the default media, after which the login appears. From there
 * `changeScreen` leads each change: a game that must load first gets a waiting screen, whose
 * callback ends in `preloadDone`, while other screens go there directly. A failure returns to the
 * screen before, if nothing else is shown, and gives a message.
 */
#include "client/Game.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/Screen.h"
#include "client/screens/FirstLoading.h"
#include "client/widget/loadingScreen.h"
#include "client/widget/lobby/GameEntry.h"
#include "client/widget/messages.h"
#include "client/widget/theme.h"
#include "engine/device/Device.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"
#include "records/skins/BrandSkins.h"

namespace {

constexpr std::string_view preloading = "preloading";

}  // namespace

// The order matters: the resets would wipe what `Enviroment` fills in, and the theme needs the
// brand that it sets.
Game::Game(std::string_view country, std::string_view serverStatus) {
    global = {};
    gameInfo = {};
    lobbyInfo = {};
    loginResultInfo = {};
    Enviroment(country, serverStatus);  // fills `global`
    secrets::setOwner(country);
    theme = makeTheme(*Enviroment::brand().skins->theme);
    global.extendTheme = theme.get();
}

Game::~Game() { assets.purge(); }

void Game::build() {
    global.loadingDisplay = scope().guard([this](bool on, const std::string& text) { loadingDisplay(on, text); });
    // Without a loading display there is nothing to go back from, and `go` is dropped.
    global.letGoBack = scope().guard([this](std::function<void()> go) {
        if (loadingMC) loadingMC->letGoBack(std::move(go));
    });
    global.changeScreen = scope().guard([this](const downloadParam& param) { changeScreen(param); });
    global.updateGameInfo = scope().guard([this](const std::vector<GameEntry>& entries) { updateGameInfo(entries); });
    global.showError = showError;
    assets.soundManager.start(scope());
    // The player may have topped up in the browser. If he didn't see his money soon, he might pay again.
    device::activated.connect(scope(), [] { lobbyInfo.askNow(); });
    loadDefaultMedia();
}

void Game::loadDefaultMedia() {
    assets.assetsManager.purge();
    const std::string logo = "media/" + std::string(Enviroment::brand().logoFolder);
    for (const std::string& folder : {std::string("media/default"), logo})
        if (const auto found = folders::find(folder)) assets.assetsManager.enqueue(*found);

    auto& view = make<FirstLoading>(logo + "/logo_0001", Enviroment::brand().logoAtStart);
    assets.assetsManager.load(scope(), [this, &view](double part) {
        view.value(part);
        // Reports of progress below 1 only move the bar. The last one replaces the loading view
        // with the login.
        if (part < 1) return;
        view.dispose();
        loginScreenDisplay();
    });
}

void Game::loginScreenDisplay() {
    navigator = &make<Navigator>();
    global.lobbyNav = navigator;
    changeTo(Enviroment::brand().loginId);
}

void Game::changeScreen(const downloadParam& wanted) {
    // The id may come from the server, and becomes part of a path.
    if (!knownScreen(wanted.gameID)) return refuse("notopenyet");
    if (!wanted.preload) return preloadDone(wanted);
    // While one game loads, a wish for another is ignored, so there is one waiting screen at most.
    if (navigator->has(preloading)) return;

    // Must be read before the waiting screen is shown, which would otherwise be the one to return
    // to.
    previousScreen = navigator->shownId();
    downloadParam param = wanted;
    // Set on a copy, so that the result comes here whatever callback the caller had filled in.
    param.callBack = scope().guard([this](const downloadParam& loaded) { preloadDone(loaded); });
    navigator->add(std::string(preloading),
                   std::make_unique<preloadingScreen>(*Enviroment::brand().skins->wait, param));
    navigator->show(preloading);
}

void Game::preloadDone(const downloadParam& param) {
    // Goes first in every outcome, because `showPrevious` acts only when no screen is shown.
    navigator->remove(preloading);
    if (param.status == "left") return showPrevious();
    if (param.status != "ok") return refuse("loadfailed");

    // A screen that the navigator still has is shown again as it is, without a second `open`.
    if (!navigator->has(param.gameID)) {
        auto screen = makeScreen(param.gameID);
        // Taken before the move below, after which `screen` is null.
        Screen& added = *screen;
        added.harmless(param.gameID == Enviroment::brand().lobbyId || param.gameID == Enviroment::brand().loginId);
        navigator->add(param.gameID, std::move(screen));
        added.open();
    }
    navigator->show(param.gameID);
}

void Game::showPrevious() {
    // After a refusal without a waiting screen, the current screen is still there and stays.
    if (navigator->shownId().empty() && navigator->has(previousScreen)) navigator->show(previousScreen);
}

void Game::refuse(std::string_view reason) {
    showPrevious();
    showMessage(langTranslate("error"), langTranslate(reason));
}

void Game::loadingDisplay(bool on, const std::string& text) {
    if (!on) {
        if (loadingMC) loadingMC->dispose();
        loadingMC = nullptr;
        return;
    }
    // Later calls with `on` change just the text; input is cancelled once, when the display
    // appears.
    if (!loadingMC) {
        loadingMC = &make<loadingScreen>(*Enviroment::brand().skins->wait);
        stage()->cancelInput();
    }
    loadingMC->setLoadingTxt(text);
}

void Game::updateGameInfo(const std::vector<GameEntry>& entries) {
    auto* screen = dynamic_cast<Screen*>(navigator->shownScreen());
    // Null if no screen is shown, or one of another type, such as one not derived from `Screen`.
    if (!screen) return;
    for (const GameEntry& entry : entries)
        if (entry.gameid == navigator->shownId()) screen->updateGame(entry);
}
