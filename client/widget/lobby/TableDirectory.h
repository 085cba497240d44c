// The tables of one game, as the server lists them, and the way to sit down at one.
#pragma once

#include "client/Json.h"
#include "engine/motion/Signal.h"

#include <memory>
#include <string>

class apiManager;

struct GameTable {
    explicit GameTable(const Json& record);

    std::string tableid;
    int tableindex, multiplier;
    int number = tableindex;  // that the player sees
    Money minbet, maxbet;
};

class TableDirectory {
public:
    // Type: "multiplayer" tables stand on game servers, those of "syncres" run on the operator's clock.
    // Genre: "public", "private", or empty for a request that names none.
    TableDirectory(Scope& owner, std::string gameid, std::string type, std::string_view genre);

    Signal<const Json&> listed;  // the records
    Signal<> left;               // on the way to a table

    void callServerGetGameRoom();  // again by itself until it has had a first answer
    void enter(const GameTable&);

private:
    void getServerIPPort(const Json& reply);
    void open(std::string_view packId);

    Scope scope;
    const std::string gameid, type, genre;
    bool known = false;
};
