#include "client/screens/TileLobby.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/downloadParam.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/util/LobbyUtil.h"
#include "client/widget/gameSetting.h"
#include "client/widget/lobby/enterGame.h"
#include "client/widget/lobby/multiGamesRoom.h"
#include "client/widget/messages.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/PopUps.h"
#include "records/skins/BrandSkins.h"
#include "records/skins/styles.h"
#include "records/split.h"

#include <algorithm>

namespace {

constexpr std::string_view music = "lobbyMusic";
constexpr Money jackpotStep = 20;
constexpr int leastInterval = 1000;  // a reply without one would make a flood of requests
constexpr double pageSeconds = 1;

const Json request{{"ptype", "pointa"}};

int pollInterval() { return std::max(leastInterval, global.interval); }

void click() { assets.soundManager.playSfx(assets.assetsManager, "btn_click"); }

// The list at "singleplayer.games.slot".
const Json& listAt(const Json& reply, std::string_view path) {
    const Json* found = &reply;
    for (const std::string_view part : split(path, '.')) found = &field(*found, part);
    return *found;
}

std::map<std::string_view, Json> grouped(const Json& reply, std::span<const Category> categories) {
    std::map<std::string_view, Json> games;
    for (const Category& category : categories) {
        Json& joined = games[category.id] = Json::array();
        for (const std::string_view list : category.lists)
            for (const Json& entry : listAt(reply, list)) joined.push_back(entry);
    }
    return games;
}

std::string trimmedNotice(const Json& notice) {
    constexpr std::string_view edges = " \t\r\n|\"";
    const std::string text = textOf(notice);
    const auto from = text.find_first_not_of(edges);
    return from == text.npos ? "" : text.substr(from, text.find_last_not_of(edges) - from + 1);
}

}  // namespace

TileLobby::TileLobby(const TileLobbySkin& skin) : skin(skin) {}

void TileLobby::build() {
    global.loadingDisplay(true, langTranslate("loadinggamelist") + "...");
    apiManager(scope()).callAPI(
        "lobby", "mlobby", [this](const Json& reply) { lobbyDisplay(reply); }, request);
}

void TileLobby::shown() {
    lobbyInfo.needUpdateLobby = true;
    assets.soundManager.loopDiffSound(
        assets.lobbyAssetsManager, SoundKind::bg,
        {.names = {Enviroment::soundHandler.begin(), Enviroment::soundHandler.end()}, .times = {1, 1}, .repeat = true},
        music, SoundOf::lobby);
    if (balanceTxt) updateCredit();
}

void TileLobby::hidden() { assets.soundManager.stoploopDiffSound(music); }

void TileLobby::lobbyDisplay(const Json& reply) {
    global.loadingDisplay(false, "");
    if (textOf(field(reply, "status")) != "ok") return refuseLobby();

    lobbyInfo.takePattern(field(reply, "pattern"));
    global.credit = numberOf(field(reply, "user", "pointa"));
    global.notice = trimmedNotice(field(reply, "notice"));
    gamesObj = grouped(reply, skin.categories);
    jackpot = RunningMeter(numberOf(field(reply, "singleplayer", "lobby_jackpot")), jackpotStep);

    lobbyJuggler.emplace(scope(), this);
    buildHeader(reply);
    buildCategories();
    buildGameList();
    switchView(false);

    lobbyInfo.updateLobbyCredit = scope().guard([this](Money, Money) { updateCredit(); });
    frames.emplace(
        scope(), everyTick, 0, [this] { animate(); }, Fn{}, this);
    frames->start();
    lobbyTimer.emplace(scope(), Period{pollInterval()}, 0, [this] { poll(); });
    lobbyTimer->start();
}

void TileLobby::buildHeader(const Json& reply) {
    constexpr Area all{0, 0, Stage::size.width, Stage::size.height};
    categoryBackground = &put(*this, skin.background, all);
    if (skin.listBackground) listBackground = &put(*this, skin.listBackground, all);
    for (const Placed& ornament : skin.ornaments) put(*this, ornament);
    put(*this, skin.logo, skin.logoAt, *lobbyJuggler);

    noticeS = &make<Node>();
    put(*noticeS, skin.notice.frame, skin.notice.frameAt);
    noticeMsg = &noticeS->make<Marquee>(skin.notice);

    put(*this, skin.settings).tapped.connect(scope(), [this] {
        click();
        openSettings();
    });
    put(*this, skin.nameLabel);
    shrinkToBox(put(*this, skin.name, skin.nameFromReply ? textOf(field(reply, "user", "name")) : global.username));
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
        if (!assets.lobbyAssetsManager.has(category.tile.key)) continue;
        auto& tile = strip.make<Button>();
        tile.themed(false);
        tile.look().up = skinOf(category.tile);
        tile.look().pressedScale = 0.95;
        tile.tapped.connect(scope(), [this, &category] {
            click();
            openCategory(category);
        });
    }
    gameTypeSelectS = &strip;
    titleS = &make<Node>();
}

void TileLobby::buildGameList() {
    const TileGrid& grid = skin.list;
    gameS = &make<Node>();
    gameList = &gameS->make<List<GameItem>>(
        [] { return std::make_unique<gameIcon>(); },
        Tiles{.order = Tiles::columns, .gapAcross = grid.columnGap, .gapDown = grid.rowGap});
    gameList->rowStyle(styles::GAME_LIST_ITEM_RENDERER);
    gameList->axis(Scroller::Axis::across);
    gameList->bar(Scroller::Bar::none);
    gameList->snaps(true);
    gameList->pageLength(grid.page);
    // Three columns make a page.
    gameList->rowSize({grid.page / 3 - grid.columnGap, (grid.at.height - grid.rowGap * (grid.rows - 1)) / grid.rows});
    gameList->size(grid.at.width, grid.at.height);
    gameList->at(grid.at.x, grid.at.y);
    gameList->tapped.connect(scope(), [this](const auto& game) { choose(*game); });
    gameList->scrolled.connect(scope(), [this] { showArrows(); });

    put(*gameS, skin.back).tapped.connect(scope(), [this] {
        click();
        returnToGameTypeSelect();
    });
    leftarrow = &put(*gameS, skin.left);
    rightarrow = &put(*gameS, skin.right);
    leftarrow->visible(false);
    for (const auto& [arrow, pages] : {std::pair{leftarrow, -1}, {rightarrow, 1}})
        arrow->tapped.connect(scope(), [this, pages] {
            assets.soundManager.playSfx(assets.lobbyAssetsManager, "lobby_arrow");
            scrollBy(pages);
        });
}

// ---- staying current

void TileLobby::poll() {
    if (!lobbyInfo.needUpdateLobby) return;
    apiManager2(scope()).callAPI(
        "lobby", "mlobby", [this, writes = global.credit.writes](const Json& reply) { getGameInfo(reply, writes); },
        request, pollInterval());  // gives up when the next is due
}

void TileLobby::getGameInfo(const Json& reply, int creditWrites) {
    const std::string status = textOf(field(reply, "status"));
    if (status == "critical") lobbyTimer->stop();
    if (status != "ok") return;

    LobbyUtil::announce(field(reply, "transaction"));
    if (parent() || !skin.balanceOnlyWhenShown) {
        global.credit.poll(numberOf(field(reply, "user", "pointa"), global.credit), creditWrites);
        updateCredit();
    }
    global.notice = trimmedNotice(field(reply, "notice"));
    noticeMsg->text(global.notice);
    jackpot.retarget(numberOf(field(reply, "singleplayer", "lobby_jackpot")));

    gamesObj = grouped(reply, skin.categories);
    if (!gameTypeSelect) return;
    const Json& entries = gamesObj[gameTypeSelect->id];
    global.updateGameInfo(entries);
    for (const Json& entry : entries)
        for (const auto& item : gameList->items())
            if (item->jackpot && item->gameid == textOf(field(entry, "gameid")) &&
                textOf(field(entry, "status")) == "active")
                item->jackpot->retarget(numberOf(field(entry, "progjp", "b")));
}

void TileLobby::updateCredit() { balanceTxt->text(shownMoney(global.credit)); }

void TileLobby::animate() {
    jackpot.tick();
    jackpotTxt->text(shownMoney(jackpot.shown()));
    for (int i = 0; i < gameList->count(); ++i) {
        if (auto& meter = gameList->items()[i]->jackpot) meter->tick();
        if (auto* tile = static_cast<gameIcon*>(gameList->row(i))) tile->jackpotLoop();
    }
}

// ---- what the player does

void TileLobby::openCategory(const Category& category) {
    gameTypeSelect = &category;
    std::vector<List<GameItem>::Item> items;
    for (const Json& entry : gamesObj[category.id])
        if (assets.lobbyAssetsManager.has(textOf(field(entry, "gameid"))))
            items.push_back(std::make_shared<GameItem>(entry));
    std::ranges::stable_partition(items, [](const auto& item) { return item->status == "active"; });
    gameList->items(std::move(items));

    auto& title = titleS->make<Image>(texture(category.title));
    title.at(skin.title.x - title.width() / 2, skin.title.y);
    switchView(true);
}

void TileLobby::returnToGameTypeSelect() {
    gameTypeSelect = nullptr;
    titleS->clear();
    gameList->items({});
    switchView(false);
}

void TileLobby::switchView(bool listShown) {
    jackpotS->visible(!listShown);
    gameTypeSelectS->visible(!listShown);
    gameS->visible(listShown);
    noticeS->y(listShown ? -skin.noticeRise : 0);
    if (listBackground) {
        categoryBackground->visible(!listShown);
        listBackground->visible(listShown);
    }
}

void TileLobby::scrollBy(int pages) {
    const int last = gameList->pages() - 1;
    const int target = std::clamp(gameList->page() + pages, 0, last);
    leftarrow->visible(target > 0);
    rightarrow->visible(target < last);
    gameList->scrollTo(target, pageSeconds);
}

void TileLobby::showArrows() {
    const int page = gameList->page(), last = gameList->pages() - 1;
    leftarrow->visible(page > 0);
    rightarrow->visible(page < last);
}

void TileLobby::choose(const GameItem& game) {
    if (game.status != "active") return;
    if (game.type == "multiplayer" || game.type == "syncres")
        make<multiGamesRoom>(*Enviroment::brand().skins->chooser, game.gameid, game.type);
    else if (game.type != "singleplayer")
        return;
    else if (game.gameid == "number_4d" && !skin.fourD.empty())
        changeTo(skin.fourD, PackKind::FourD, skin.fourD);
    else
        enterGame(game);
}

void TileLobby::openSettings() {
    PopUps::of(*stage()).show(std::make_unique<gameSetting>(*Enviroment::brand().skins->settings, true), scope());
}
