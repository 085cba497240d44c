/*
 * Shows categories, then the games of the one that is tapped. The first reply builds the page;
 * afterwards polls and a timer keep it up to date. Each reply refills `gamesObj`, from which
 * opening a category makes its list. The polls also set new targets for the jackpots, and the
 * timer ticks the meters that show them. `gameTypeSelect` tells the polls which category is open,
 * and is null while the tiles show.
 */
#include "client/screens/TileLobby.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/lobbyInfo.h"
#include "client/util/LobbyUtil.h"
#include "client/widget/gameSetting.h"
#include "client/widget/lobby/enterGame.h"
#include "client/widget/lobby/multiGamesRoom.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "records/skins/BrandSkins.h"
#include "records/split.h"

#include <algorithm>

namespace {

constexpr Money jackpotStep = 20;

const LobbyRequest lobbyPoll{.action = "mlobby", .quiet = true};

// The list at a path such as "singleplayer.games.slot".
const Json& listAt(const Json& reply, std::string_view path) {
    // The path above leads from the reply to `singleplayer`, then to `games`, then to `slot`.
    const Json* found = &reply;
    for (const std::string_view part : split(path, '.')) found = &field(*found, part);
    return *found;
}

}  // namespace

TileLobby::TileLobby(const TileLobbySkin& skin)
    : skin(skin),
      refresh(
          scope(), LobbyRefresh::Pace::Period, [] { return lobbyPoll; },
          [this](const Json& reply) { getGameInfo(reply); }) {}

void TileLobby::build() {
    global.loadingDisplay(true, langTranslate("loadinggamelist") + "...");
    global.letGoBack(refuseLobby);
    apiManager(scope()).callAPI(
        "lobby", lobbyPoll.action, [this](const Json& reply) { lobbyDisplay(reply); }, lobbyPoll.fields);
}

void TileLobby::shown() {
    // Polls are sent only while this flag is set, so each return to the lobby sets it again.
    lobbyInfo.needUpdateLobby = true;
    LobbyUtil::startMusic();
    // Before the first reply is in there is no text to update; lobbyDisplay then starts the polls
    // itself.
    if (!balanceTxt) return;
    jackpot.comeBack();
    gameJackpots.comeBack();
    updateCredit();
    refresh.resume();
}

void TileLobby::hidden() { LobbyUtil::stopMusic(); }

void TileLobby::lobbyDisplay(const Json& reply) {
    global.loadingDisplay(false, "");
    const LobbyNews first(reply);
    if (!first.accepted) return refuseLobby();

    lobbyInfo.setPasswordPattern(first.passwordPattern);
    global.credit.updateFromPoll(first.balance);
    global.notice = first.bareNotice();
    readGames(reply);
    jackpot = RunningMeter(first.tilesJackpot.value_or(0), jackpotStep);

    // Must exist before buildHeader and buildCategories, which hand it to the logo and the
    // jackpot's clip.
    lobbyJuggler.emplace(scope(), [this] { return !stage(); });
    buildHeader(skin.nameFromReply ? first.username : global.username);
    buildCategories();
    buildGameList();
    // Touches nodes from all three build functions, so it follows them.
    switchView(false);

    lobbyInfo.updateLobbyCredit = scope().guard([this] { updateCredit(); });
    lobbyInfo.askNow = scope().guard([this] { refresh.resume(); });
    // Comes last, as do the polls: animate and getGameInfo dereference the texts, the notice and
    // the list without a check.
    tickTimer.emplace(
        scope(), everyTick, 0, [this] { animate(); }, Fn{}, this);
    tickTimer->start();
    refresh.start();
}

void TileLobby::buildHeader(const std::string& username) {
    constexpr Area all{0, 0, Stage::size.width, Stage::size.height};
    categoryBackground = &put(*this, skin.background, all);
    if (skin.listBackground) listBackground = &put(*this, skin.listBackground, all);
    for (const Placed& ornament : skin.ornaments) put(*this, ornament);
    put(*this, skin.logo, skin.logoAt, *lobbyJuggler);

    noticeS = &make<noticePane>(skin.notice);
    showNotice();
    putButton(*this, skin.settings, [this] { gameSetting::open(*this, skin.settingsPopUp, true); });
    put(*this, skin.nameLabel);
    shrinkToBox(put(*this, skin.name, username));
    balanceTxt = &put(*this, skin.balance);
    updateCredit();
    put(*this, skin.version, langTranslate("version") + " = " + global.version);
}

void TileLobby::buildCategories() {
    jackpotS = &make<Node>();
    const auto& [frame, clip, at, amount] = skin.jackpot;
    if (clip) put(*jackpotS, clip, {at.x, at.y, clip.size.width, clip.size.height}, *lobbyJuggler);
    if (frame) put(*jackpotS, {frame, at});
    jackpotTxt = &put(*jackpotS, amount);

    auto& strip = make<Group>(Row{.across = Align::centre, .down = Align::centre});
    strip.size(skin.strip.width, skin.strip.height);
    strip.at(skin.strip.x, skin.strip.y);
    for (const Category& category : skin.categories) {
        // A category without a picture gets no tile, though readGames goes on reading its games.
        if (!assets.lobbyAssetsManager.has(category.tile.key)) continue;
        auto& tile = strip.make<Button>();
        tile.themed(false);
        tile.look().up = skinOf(category.tile);
        tile.look().pressedScale = 0.95;
        // The category is captured by reference, and openCategory keeps its address, so the skin
        // has to outlive the lobby.
        tile.tapped.connect(scope(), [this, &category] {
            clickSound();
            openCategory(category);
        });
    }
    gameTypeSelectS = &strip;
    titleS = &make<Node>();
}

void TileLobby::buildGameList() {
    gameS = &make<Node>();
    // Every row is a gameIcon. The cast in animate relies on that.
    gameList = &gameS->make<PagedTileList<GameItem>>(skin.list, [] { return std::make_unique<gameIcon>(); });
    gameList->list().tapped.connect(scope(), [this](const auto& game) { choose(*game); });
    putButton(*gameS, skin.back, [this] { returnToGameTypeSelect(); });
}

// ---- updates

void TileLobby::readGames(const Json& reply) {
    for (const Category& category : skin.categories) {
        std::vector<GameEntry>& games = gamesObj[category.id];
        // Emptied first, so a game that the server has dropped disappears. The lists of a category
        // are joined in the skin's order, and a game in two of them is entered twice.
        games.clear();
        for (const std::string_view list : category.lists)
            for (const Json& entry : listOf(listAt(reply, list))) games.emplace_back().read(Fields(entry));
    }
}

void TileLobby::getGameInfo(const Json& reply) {
    const LobbyNews news(reply);
    LobbyUtil::checkLobbyRefresh(news);
    updateCredit();
    showNotice();
    jackpot.retarget(news.tilesJackpot);

    readGames(reply);
    // With no category open there are no tiles to feed. openCategory will read the fresh entries.
    if (!gameTypeSelect) return;
    // The open list isn't refilled, so games that come or go show up when the category is next
    // opened; the jackpots of its tiles follow at once.
    const std::vector<GameEntry>& entries = gamesObj[gameTypeSelect->id];
    global.updateGameInfo(entries);
    for (const GameEntry& entry : entries) gameJackpots.update(entry);
}

void TileLobby::showNotice() {
    noticeS->update();
    noticeS->visible(!global.notice.empty());
}

void TileLobby::updateCredit() { showFitted(*balanceTxt, skin.balance, shownMoney(global.credit)); }

void TileLobby::animate() {
    jackpot.tick();
    showFitted(*jackpotTxt, skin.jackpot.amount, shownMoney(jackpot.shown()));
    auto& games = gameList->list();
    for (int i = 0; i < games.count(); ++i) {
        if (RunningMeter* meter = games.items()[i]->meter) meter->tick();
        if (auto* tile = static_cast<gameIcon*>(games.row(i))) tile->jackpotLoop();
    }
}

// ---- what the player does

void TileLobby::openCategory(const Category& category) {
    gameTypeSelect = &category;
    gameJackpots.comeBack();
    std::vector<List<GameItem>::Item> items;
    for (const GameEntry& entry : gamesObj[category.id])
        if (assets.lobbyAssetsManager.has(entry.gameid))
            items.push_back(std::make_shared<GameItem>(entry, gameJackpots));
    // Playable games come first, and both parts keep the server's order: with 0 and 2 closed, 0 1
    // 2 3 becomes 1 3 0 2.
    std::ranges::stable_partition(items, [](const auto& item) { return item->active(); });
    gameList->fill(std::move(items));

    // The skin's x is the title's centre: a picture 200 wide at 480 begins at 380.
    auto& title = titleS->make<Image>(texture(category.title));
    title.at(skin.title.x - title.width() / 2, skin.title.y);
    switchView(true);
}

void TileLobby::returnToGameTypeSelect() {
    gameTypeSelect = nullptr;
    titleS->clear();
    gameList->fill({});
    switchView(false);
}

void TileLobby::switchView(bool listShown) {
    jackpotS->visible(!listShown);
    gameTypeSelectS->visible(!listShown);
    gameS->visible(listShown);
    noticeS->y(listShown ? -skin.noticeRise : 0);
    // Without a second background the first one serves both views.
    if (listBackground) {
        categoryBackground->visible(!listShown);
        listBackground->visible(listShown);
    }
}

void TileLobby::choose(const GameItem& game) {
    // Captures `game` by reference, so it may be called only while choose runs. Games of other
    // types get no chooser.
    const auto rooms = [&] {
        if (game.type == "multiplayer" || game.type == "syncres")
            make<multiGamesRoom>(*Enviroment::brand().skins->chooser, game.gameid, game.type);
    };
    enterGame(game, {.rooms = rooms, .fourD = skin.fourD, .storesEveryChoice = false});
}
