#include "client/widget/lobby/TableDirectory.h"

#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/downloadParam.h"
#include "client/parameters/gameInfo.h"

GameTable::GameTable(const Json& record)
    : tableid(textOf(field(record, "tableid"))),
      tableindex(int(numberOf(field(record, "tableindex")))),
      multiplier(int(numberOf(field(record, "ptmultiplier")))),
      minbet(numberOf(field(record, "minbet"))),
      maxbet(numberOf(field(record, "maxbet"))) {}

TableDirectory::TableDirectory(Scope& owner, std::string gameid, std::string type, std::string_view genre)
    : scope(owner), listing(scope), gameid(std::move(gameid)), type(std::move(type)), genre_(genre) {}

void TableDirectory::genre(std::string_view to) {
    listing.renew();
    genre_ = to;
    known = false;
}

Json TableDirectory::genreFields() const {
    return genre_.empty() ? Json::object() : Json{{"mode", "table"}, {"genre", genre_}};
}

void TableDirectory::callServerGetGameRoom() {
    Json fields = genreFields();
    fields.update({{"ptype", "pointa"}, {"gameid", gameid}});
    const auto answered = [this](const Json& reply) {
        const std::string status = textOf(field(reply, "status"));
        if (status != "ok") return unlisted(status != "request_timeout");
        known = true;
        listed(listOf(field(reply, "gametable")));
    };
    // The player waits for the first list, so he is told why there is none.
    apiManager request = known ? apiManager2(listing) : apiManager(listing);
    request.callAPI("lobby", "mgametable", answered, std::move(fields));
}

void TableDirectory::enter(const GameTable& table, Json fields, Wait wait) {
    gameInfo.callServerGetRoom = scope.guard([this] { callServerGetGameRoom(); });
    gameInfo.gameid = gameid;
    gameInfo.type = type;
    gameInfo.tableid = int(numberOf(Json(table.tableid)));
    gameInfo.multiplier = table.multiplier;
    global.currSound.clear();
    removeBgMusicEventListener();
    if (type == "syncres") return open(sharedTablePack(gameid, table.tableindex));

    if (wait == Wait::overlay) global.loadingDisplay(true, langTranslate("connectingserver") + "...");
    fields.update({{"ptype", "pointa"},
                   {"gameid", gameid},
                   {"tableid", gameInfo.tableid},
                   {"minbet", table.minbet},
                   {"maxbet", table.maxbet}});
    apiManager(scope).callAPI(
        "lobby", "mgameserver", [this](const Json& reply) { getServerIPPort(reply); }, std::move(fields));
}

void TableDirectory::getServerIPPort(const Json& reply) {
    global.loadingDisplay(false, "");
    if (textOf(field(reply, "status")) != "ok") return noGameServer();
    gameInfo.serverIP = textOf(field(reply, "gameserver", "ip"));
    gameInfo.serverPort = int(numberOf(field(reply, "gameserver", "port")));
    open(gameid);
}

void TableDirectory::open(std::string_view packId) {
    changeTo(gameid, PackKind::Multiplayer, packId);
    left();
}
