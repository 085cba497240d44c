/*
 * Keeps two kinds of requests apart, each in its own scope: `listing` for lists of tables and
 * `asking` for a place on a game server. Renewing a scope drops the replies that are still due in
 * it. To enter a table, the choice is first stored in `gameInfo`; then a shared table opens at
 * once, while any other waits for the server's address. Both ways end in `open`, which changes the
 * screen and sends `tableOpening`.
 */
#include "client/widget/lobby/TableDirectory.h"

#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/downloadParam.h"
#include "client/parameters/gameInfo.h"
#include "engine/display/Node.h"

#include <algorithm>
#include <utility>

namespace {

std::vector<GameTable> tablesIn(const Json& reply) {
    std::vector<GameTable> tables;
    Fields{reply}("gametable", tables);
    return tables;
}

}  // namespace

void GameTable::read(const Fields& table) {
    table("tableid", tableid)("tableindex", tableindex)("minbet", minbet)("maxbet", maxbet);
    table("ptmultiplier", multiplier)("multiplier", multiplierOfStake);
    table("onlineuser", onlineUsers)("reconnect", reconnect).all(fields);
    // This is just the number to begin with. A lobby may count its tables itself, as
    // multiGamesRoom does.
    number = tableindex;
}

TableDirectory::TableDirectory(Scope& owner, std::string gameid, std::string type, std::string_view genre,
                               std::string_view mode)
    : scope(owner),
      listing(scope),
      asking(scope),
      gameid(std::move(gameid)),
      type(std::move(type)),
      mode(mode),
      genre_(genre) {}

void TableDirectory::genre(std::string_view to) {
    listing.renew();
    genre_ = to;
    // The player waits again for the first list of the new genre, so a failure must be reported to
    // him again.
    wasAnswered = false;
}

Json TableDirectory::genreFields() const {
    // Without a genre, the mode is left out too.
    return genre_.empty() ? Json::object() : Json{{"mode", mode}, {"genre", genre_}};
}

void TableDirectory::callServerGetGameRoom() {
    Json fields = genreFields();
    fields.update({{"ptype", "pointa"}, {"gameid", gameid}});
    const auto answered = [this](const Json& reply) {
        const std::string status = textOf(field(reply, "status"));
        const bool silent = status == "request_timeout";
        // A refusal counts as an answer as well; only a timeout doesn't. After the first answer,
        // requests go through apiManager2.
        wasAnswered = wasAnswered || !silent;
        if (status != "ok") return listFailed(!silent);
        listed(tablesIn(reply));
    };
    // The player waits for the first list, so a message says if that request fails. Later requests fail silently.
    apiManager request = wasAnswered ? apiManager2(listing) : apiManager(listing);
    request.callAPI("lobby", "mgametable", answered, std::move(fields));
}

void TableDirectory::seekSeat(std::string_view genre, Fn found) {
    const auto answered = [found = std::move(found)](const Json& reply) {
        // `found` isn't called if there are two or more such seats. The request belongs to
        // `listing`, so stopListing and a change of genre cancel it, too.
        if (std::ranges::count(tablesIn(reply), true, &GameTable::reconnect) == 1) found();
    };
    apiManager2(listing).callAPI("lobby", "mgametable", answered,
                                 {{"mode", mode}, {"genre", genre}, {"ptype", "pointa"}, {"gameid", gameid}});
}

void TableDirectory::enter(const GameTable& table, Json fields, Node* popUp) {
    gameInfo.multiplier = table.multiplier;
    storeChoice(int(numberOf(Json(table.tableid))));
    // A shared table needs no address from a game server. Its pack is named after the table's
    // index, not its id.
    if (type == "syncres") return open(sharedTablePack(gameid, table.tableindex));
    fields.update({{"minbet", table.minbet}, {"maxbet", table.maxbet}});
    askForServer(std::move(fields), popUp);
}

void TableDirectory::enter(int tableid) {
    storeChoice(tableid);
    askForServer(genreFields(), nullptr);
}

void TableDirectory::storeChoice(int tableid) {
    gameInfo.gameid = gameid;
    gameInfo.type = type;
    gameInfo.tableid = tableid;
    global.currSound.clear();
    removeBgMusicEventListener();
}

void TableDirectory::askForServer(Json fields, Node* popUp) {
    if (!popUp) {
        global.loadingDisplay(true, langTranslate("connectingserver") + "...");
        overlay = scope.atClose([] { global.loadingDisplay(false, ""); });
        // If the player goes back, the pending reply is dropped first, so that it can't open the
        // table later. The empty reply then takes the path of a failed request: the overlay goes,
        // and `noGameServer` is sent.
        global.letGoBack(asking.guard([this] {
            asking.renew();
            getServerIPPort({});
        }));
    }
    fields.update({{"ptype", "pointa"}, {"gameid", gameid}, {"tableid", gameInfo.tableid}});
    // In the pop-up's scope, the request ends with the pop-up, so closing it keeps the player in
    // the lobby.
    apiManager(popUp ? popUp->scope() : asking)
        .callAPI(
            "lobby", "mgameserver", [this](const Json& reply) { getServerIPPort(reply); }, std::move(fields));
}

void TableDirectory::getServerIPPort(const Json& reply) {
    overlay.reset();
    global.loadingDisplay(false, "");
    if (!succeeded(reply)) return noGameServer();
    Fields{reply}["gameserver"]("ip", gameInfo.serverIP)("port", gameInfo.serverPort)("ticket", gameInfo.ticket);
    open(gameid);
}

void TableDirectory::open(std::string_view packId) {
    changeTo(gameid, PackKind::Multiplayer, packId);
    // This must stay the last step, since a listener may dispose of the owner of this object, as
    // multiGamesRoom does.
    tableOpening();
}
