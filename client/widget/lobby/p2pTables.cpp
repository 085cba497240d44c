/*
 * Runs a panel where a player picks a public or a private table and sits down at it. `build` makes
 * the frame, tabs, buttons and list, then connects the directory's signals to them. From there
 * control goes in a circle: a request, `tablesLoaded` or a failure, `askLater`, and the next
 * request. `reconnectTable` and the list's selection together decide which button is shown and
 * where `join` leads. For a private table, a pane asks for the password first.
 */
#include "client/widget/lobby/p2pTables.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/widget/lobby/JoinPane.h"
#include "client/widget/lobby/TableItem.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/PopUps.h"

#include <algorithm>
#include <utility>

namespace {

constexpr int privateTab = 1;
constexpr double titleRise = 95, joinWidth = 180;

}  // namespace

// The directory is given the member `gameid`, since `game` has been moved from by then, so
// `gameid` must stay declared before `directory`. The genre that it starts with belongs to the
// first tab.
p2pTables::p2pTables(const TablePickerSkin& skin, std::string game)
    : skin(skin),
      gameid(std::move(game)),
      directory(scope(), gameid, "multiplayer", "public"),
      tabs(scope()),
      refreshes(scope(), [this] { return !stage(); }) {}

void p2pTables::build() {
    make<Quad>(Stage::size.width, Stage::size.height, 0x000000).alpha(0.6);
    stage()->cancelInput();
    board = &make<Node>();
    board->at((Stage::size.width - skin.general.size.width) / 2, skin.top);
    frame = &put(*board, Placed{skin.general});
    buildTitle();
    buildTabs();
    buildButtons();
    buildList();

    // Connected last, as the handlers use the list, the tab bar and the buttons that the calls
    // above create.
    directory.listed.connect(scope(), [this](const auto& listed) { tablesLoaded(listed); });
    directory.listFailed.connect(scope(), [this](bool) { askLater(); });  // the tables that are listed stay
    directory.noGameServer.connect(scope(), [this] {
        if (auto* pane = static_cast<JoinPane*>(joinPane.get())) pane->enabledSelf();
    });
    directory.tableOpening.connect(scope(), [this] {
        if (Node* pane = joinPane.get()) pane->dispose();
        list->clearSelection();
    });
}

// Runs at each showing, so also when the player comes back from a table: the board is then locked
// again until a fresh list tells whether he has a seat. The private tables are searched once, as
// `soughtSeat` stays true.
void p2pTables::shown() {
    askAndWait();
    // After a crash, the player may still be in a hand at a private table, which the first tab doesn't list.
    if (!std::exchange(soughtSeat, true))
        directory.seekSeat("private", [this] {
            if (!reconnectTable) tabs.select(privateTab);
        });
}

// Prefers the picture in the player's language to the one without a language, and goes without a
// title if neither exists.
void p2pTables::buildTitle() {
    const std::string plain = std::string(skin.titleFolder) + gameid;
    for (const std::string& key : {plain + "_" + global.lang, plain}) {
        if (!assets.lobbyAssetsManager.has(key)) continue;
        put(*board, {{key, Media::Lobby, skin.titleSize}, {(frame->width() - skin.titleSize.width) / 2, -titleRise}});
        return;
    }
}

// Adds the buttons of the two tabs. They have no pictures of their own, since the picture of the frame shows which tab
// is open.
void p2pTables::buildTabs() {
    // A node of its own lets `tablesLoaded` block both tabs at once. The order of the keys counts:
    // `private` must come at the index `privateTab`.
    tabBar = &board->make<Node>();
    for (double x = 0; const char* key : {"general", "private"}) {
        auto& tab = tabBar->add(unthemed<ToggleButton>(langTranslate(key)));
        tab.look().label = styleOf({.size = fontSize(35), .colour = 0xb8bcc8, .side = Side::Centre});
        tab.look().labelColourSelected = 0xffffff;
        tab.size(skin.tabWidth, skin.tabHeight);
        tab.x(std::exchange(x, x + skin.tabWidth + skin.gap));
        tab.tapped.connect(scope(), clickSound);
        tabs.add(tab);
    }
    tabs.changed.connect(scope(), [this] { tabChange(); });
}

void p2pTables::buildButtons() {
    TouchPictures close = closeButton();
    close.at = {frame->width() - close.up.size.width, 0};
    // It isn't on the board, which takes no touches while a list is awaited.
    putButton(*this, close, [this] { dispose(); }).at(board->x() + close.at.x, board->y());

    // Both buttons take the same place, so `showJoin` must never show them together.
    const auto button = [&](std::string_view label) {
        const TouchPictures look{
            .at = {close.at.x - skin.gap - joinWidth, 0}, .themed = {joinWidth, close.up.size.height}, .label = label};
        auto& made = static_cast<Button&>(putButton(*board, look, [this] { join(); }));
        made.visible(false);
        return &made;
    };
    joinBtn = button("join");
    reconnectBtn = button("reconnect");
    reconnectBtn->look().up = skinOf(skin.reconnect);
    reconnectBtn->look().down = skinOf(skin.reconnectDown);
}

void p2pTables::buildList() {
    const auto known = std::ranges::find(skin.gameTitles, gameid, &GameTitleOption::game);
    const GameTitleOption* option = known == skin.gameTitles.end() ? nullptr : &*known;
    const double left = (frame->width() - skin.listWidth) / 2 + 4, headTop = skin.tabHeight + 18;
    TableItem::putTitle(*board, skin, option ? *option : GameTitleOption{}).at(left, headTop);

    const double top = headTop + skin.rowHeight + 12;
    list =
        &board->make<List<GameTable>>([this, option] { return std::make_unique<TableItem>(skin, option); }, Column{});
    list->bar(Scroller::Bar::always);
    list->rowSize({TableItem::rowWidth(skin), skin.rowHeight});
    list->size(skin.listWidth, frame->height() - 20 - top);
    list->at(left, top);
    list->tapped.connect(scope(), [](const auto&) { clickSound(); });
    list->changed.connect(scope(), [this](const auto&) { showJoin(); });
}

// ---- the list

void p2pTables::tabChange() {
    const bool privately = tabs.selected() == privateTab;
    frame->texture(texture(privately ? skin.privately : skin.general));
    // The genre must change before `askAndWait` sends the request. Emptying the list also drops
    // the choice, which `tablesLoaded` would otherwise look for among tables of the other genre.
    directory.genre(privately ? "private" : "public");
    list->items({});
    askAndWait();
}

void p2pTables::askAndWait() {
    refresh.cancel();
    board->touchable(false);
    createLoadingMc(*board, Spot{frame->width() / 2, frame->height() / 2});
    directory.callServerGetGameRoom();
}

// Replaces the list but keeps the player's choice by its id, since each reply makes new table
// objects. If table 2 was chosen and the reply holds 4, 5, 1 and 2, the selection becomes 3; if
// table 2 is missing, it becomes 0, and with an empty list -1. A seat that the player still has
// overrides his choice.
void p2pTables::tablesLoaded(const std::vector<GameTable>& listed) {
    const auto chosen = list->selected();
    std::vector<List<GameTable>::Item> tables, marked;
    int selection = listed.empty() ? -1 : 0;
    for (const GameTable& table : listed) {
        if (chosen && table.tableid == chosen->tableid) selection = int(tables.size());
        tables.push_back(std::make_shared<GameTable>(table));
        if (table.reconnect) marked.push_back(tables.back());
    }
    // Marks at two or more tables count as none, and the player then chooses freely.
    reconnectTable = marked.size() == 1 ? marked[0] : nullptr;
    if (reconnectTable) {
        for (const auto& table : tables) table->canEnter = table == reconnectTable;
        selection = int(std::ranges::find(tables, reconnectTable) - tables.begin());
    }
    tabBar->touchable(!reconnectTable);
    list->touchable(!reconnectTable);
    list->renew(std::move(tables));
    list->select(selection);
    if (reconnectTable && !list->row(selection)) list->reveal(selection);
    showJoin();
    // The chosen table has gone, and the button now leads to another one.
    if (stage() && chosen && list->selected() && list->selected()->tableid != chosen->tableid)
        stage()->shield(*joinBtn);
    askLater();
}

// Unlocks the board after a reply or a failure and plans the next request, 5 seconds later for an
// interval of 5000. That request doesn't go through `askAndWait`, so the list stays usable
// meanwhile. The earlier call is cancelled so that only one is pending.
void p2pTables::askLater() {
    removeLoadingMC(*board);
    board->touchable(true);
    refresh.cancel();
    refresh = refreshes.after(global.pollInterval() / 1000., [this] { directory.callServerGetGameRoom(); });
}

void p2pTables::showJoin() {
    reconnectBtn->visible(bool(reconnectTable));
    joinBtn->visible(!reconnectTable && list->selected());
}

// ---- sitting down

// Takes the player to the table that was selected at the tap, even if the list changes while the player types the
// password.
void p2pTables::join() {
    const auto table = reconnectTable ? reconnectTable : list->selected();
    if (!table) return;
    if (tabs.selected() != privateTab) return enterGame(*table, std::nullopt);
    auto pane = std::make_unique<JoinPane>(table->tableid,
                                           [this, table](const std::string& typed) { enterGame(*table, typed); });
    joinPane = NodeLink(&PopUps::of(*stage()).show(std::move(pane), scope()));
}

// Takes the table by value, so that the listed one keeps its own multiplier. An empty password is
// left out of the request. The directory also gets the pane, and no game opens if the player
// closes it before the reply.
void p2pTables::enterGame(GameTable table, const std::optional<std::string>& password) {
    table.multiplier = table.multiplierOfStake;
    gameInfo.onlineUsers = table.onlineUsers;
    Json fields = directory.genreFields();
    if (password && !password->empty()) fields["password"] = *password;
    directory.enter(table, std::move(fields), joinPane.get());
}
