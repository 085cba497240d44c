/*
 * Lets the player choose a table from a pop-up whose list is kept up to date. `build` requests the
 * tables from TableDirectory; the first list fills the rows, and later ones change these rows in
 * place. A tapped table goes back to TableDirectory, which reports either that it opens, whereupon
 * the panel disposes of itself, or that no game server has room, and then the list stays. Tables
 * on game servers and shared rounds differ in how they are numbered, locked and refreshed.
 */
#include "client/widget/lobby/multiGamesRoom.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "records/skins/styles.h"

#include <algorithm>

namespace {

constexpr int mostNumbers = 100;  // the tables after the hundredth show 100, too
// At each of these stakes, the chips in the picture change their colour.
constexpr Money chipColourFrom[] = {50, 100, 500, 1000, 5000};

std::string limits(const GameTable& table) {
    const std::string least = shownMoney(table.minbet), most = shownMoney(table.maxbet);
    return least == most ? least : least + " - " + most;
}

class RoomTile : public List<GameTable>::ItemRow {
public:
    explicit RoomTile(const RoomSkin& skin) : skin(skin) {}

protected:
    void show(const List<GameTable>::Item& table) override {
        // The list can give the same tile another table, so everything drawn for the former one is
        // removed as a whole.
        if (face) face->dispose();
        face = &make<Node>();
        face->touchable(false);
        face->alpha(table->canEnter ? 1 : 0.5);
        put(*face, Placed{skin.frame});
        put(*face, skin.number, std::to_string(table->number));
        shrinkToBox(put(*face, skin.limits, limits(*table)));
        if (!skin.chips) return;
        const auto chips = assets.of(skin.chips.pack).frames(skin.chips.prefix);
        // This counts the thresholds that the stake has reached: 0 for 40, 1 for 50, 2 for 100 and
        // 5 from 5000 on. A full set of pictures thus has six frames; if the one needed is absent,
        // the tile shows the stake without chips.
        const auto height =
            std::size_t(std::ranges::upper_bound(chipColourFrom, table->minbet) - std::begin(chipColourFrom));
        if (height < chips.size()) face->make<Image>(chips[height]).at(skin.chip.x, skin.chip.y);
        shrinkToBox(put(*face, skin.stake, shownMoney(table->minbet)));
    }

private:
    const RoomSkin& skin;
    Node* face = nullptr;
};

}  // namespace

multiGamesRoom::multiGamesRoom(const ChooserSkin& skin, std::string gameid, std::string type)
    : skin(skin), onServers(type == "multiplayer"), tables(scope(), std::move(gameid), std::move(type), skin.genre) {}

void multiGamesRoom::build() {
    make<Quad>(Stage::size.width, Stage::size.height, 0x000000).alpha(0.6);
    stage()->cancelInput();
    put(*this, popUpFrame(), skin.frame);
    buildList();

    loading = &make<Node>();
    createLoadingMc(*loading, skin.spinner);
    put(*loading, skin.loading);

    const auto close = [this] {
        dispose();
        closed();
    };
    putButton(*this, skin.close, close);

    // The timer is only created here. It starts when the first list arrives, so it doesn't send
    // requests while that one is pending.
    secondtimer.emplace(scope(), Period{1000}, 0, [this] { timerStart(); });
    tables.listed.connect(scope(), [this](const auto& listed) { gameRoomDisplay(listed); });
    tables.listFailed.connect(scope(), [this, close](bool refused) {
        // Once a list is shown, a failed request changes nothing. Before that, the panel closes if
        // the server refused, and asks again if it didn't reply.
        if (!loading->visible()) return;
        refused ? close() : tables.callServerGetGameRoom();
    });
    // TableDirectory removed the music's listener when the player chose the table. He stays in the
    // lobby now, so it is added again.
    tables.noGameServer.connect(scope(), addBgMusicEventListener);
    tables.tableOpening.connect(scope(), [this] {
        // RoomsPanel may answer the signal by making a new list, so this one has to be gone
        // before.
        dispose();
        tableOpening();
    });
    tables.callServerGetGameRoom();
}

void multiGamesRoom::buildList() {
    roomList = &make<List<GameTable>>([this] { return std::make_unique<RoomTile>(skin.room); },
                                      Tiles{.gapDown = skin.rowGap, .across = Align::centre});
    roomList->rowStyle(styles::GAME_LIST_ITEM_RENDERER);
    roomList->bar(Scroller::Bar::always);
    roomList->stopAtPages(true);
    roomList->pageLength(skin.page);
    roomList->rowSize({skin.room.frame.size.width, skin.room.frame.size.height});
    roomList->size(skin.list.width, skin.list.height);
    roomList->at(skin.list.x, skin.list.y);
    roomList->tapped.connect(scope(), [this](const auto& table) {
        if (table->canEnter) tables.enter(*table);
    });
}

void multiGamesRoom::gameRoomDisplay(std::vector<GameTable> listed) {
    // At another table, the player would miss his turns in the hand that he still plays. Shared rounds have no turns.
    if (onServers && std::ranges::count(listed, true, &GameTable::reconnect) == 1)
        for (GameTable& table : listed) table.canEnter = table.reconnect;
    // An empty first list doesn't fix the rows: the next reply that has tables fills them.
    if (roomList->items().empty())
        listTables(listed);
    else
        for (const GameTable& table : listed) update(std::make_shared<GameTable>(table));
    loading->visible(false);
    secondtimer->start();
}

void multiGamesRoom::listTables(const std::vector<GameTable>& listed) {
    std::vector<List<GameTable>::Item> tables;
    for (const GameTable& one : listed) {
        auto table = tables.emplace_back(std::make_shared<GameTable>(one));
        // The table is in the vector already, so the size is its number counted from 1. Shared
        // rounds keep the index that the server sent.
        if (onServers) table->number = std::min(mostNumbers, int(tables.size()));
    }
    roomList->items(std::move(tables));
    const auto own = std::ranges::find(listed, true, &GameTable::reconnect);
    // The rows have the same order as `listed`, so the position found there is also the row to
    // scroll to.
    if (own != listed.end()) roomList->reveal(int(own - listed.begin()));
}

// Updates a table if the list shows it already. New tables appear when the list is opened again.
void multiGamesRoom::update(List<GameTable>::Item table) {
    const auto& shown = roomList->items();
    const auto same = std::ranges::find(shown, table->tableid, [](const auto& known) { return known->tableid; });
    if (same == shown.end()) return;
    // The new data carries the server's index again, so the number that the player already knows
    // is taken over from the old row.
    table->number = (*same)->number;
    roomList->replace(int(same - shown.begin()), std::move(table));
}

void multiGamesRoom::timerStart() {
    // The timer runs once a second, which makes a request every five seconds. For shared rounds,
    // it sends none.
    if (onServers && ++timerCount % 5 == 0) tables.callServerGetGameRoom();
}
