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
    : scope(owner), gameid(std::move(gameid)), type(std::move(type)), genre(genre) {}

void TableDirectory::callServerGetGameRoom() {
    Json fields{{"ptype", "pointa"}, {"gameid", gameid}};
    if (!genre.empty()) fields.update({{"mode", "table"}, {"genre", genre}});
    // The player waits for the first list, so he is told why there is none.
    apiManager request = known ? apiManager2(scope) : apiManager(scope);
    request.callAPI(
        "lobby", "mgametable",
        [this](const Json& reply) {
            const std::string status = textOf(field(reply, "status"));
            if (status == "request_timeout" && !known) return callServerGetGameRoom();
            if (status != "ok") return;
            known = true;
            listed(field(reply, "gametable"));
        },
        std::move(fields));
}

void TableDirectory::enter(const GameTable& table) {
    gameInfo.callServerGetRoom = scope.guard([this] { callServerGetGameRoom(); });
    gameInfo.gameid = gameid;
    gameInfo.type = type;
    gameInfo.tableid = int(numberOf(Json(table.tableid)));
    gameInfo.multiplier = table.multiplier;
    removeBgMusicEventListener();
    if (type == "syncres") return open(sharedTablePack(gameid, table.tableindex));

    global.loadingDisplay(true, langTranslate("connectingserver") + "...");
    apiManager(scope).callAPI("lobby", "mgameserver", [this](const Json& reply) { getServerIPPort(reply); },
                              {{"ptype", "pointa"},
                               {"gameid", gameid},
                               {"tableid", gameInfo.tableid},
                               {"minbet", table.minbet},
                               {"maxbet", table.maxbet}});
}

void TableDirectory::getServerIPPort(const Json& reply) {
    global.loadingDisplay(false, "");
    if (textOf(field(reply, "status")) != "ok") return addBgMusicEventListener();
    gameInfo.serverIP = textOf(field(reply, "gameserver", "ip"));
    gameInfo.serverPort = int(numberOf(field(reply, "gameserver", "port")));
    open(gameid);
}

void TableDirectory::open(std::string_view packId) {
    changeTo(gameid, PackKind::Multiplayer, packId);
    left();
}
