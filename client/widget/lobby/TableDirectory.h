// The tables of one game, as the server lists them, and the way to sit down at one.
#pragma once

#include "client/Json.h"
#include "engine/motion/Signal.h"

#include <string>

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
    // Mode: "group" lists one table for each stake.
    TableDirectory(Scope& owner, std::string gameid, std::string type, std::string_view genre,
                   std::string_view mode = "table");

    Signal<const Json&> listed;   // the records
    Signal<bool> unlisted;        // true: the server refused; false: it didn't answer
    Signal<> left, noGameServer;  // on the way to a table, or not

    // "public", "private", or empty for requests that name none. What was asked for before won't be told.
    void genre(std::string_view);
    Json genreFields() const;

    void callServerGetGameRoom();
    void stopListing() { listing.renew(); }

    enum class Wait { overlay, own };  // what covers the wait for a game server
    // `back` is called when the player returns from it.
    void enter(const GameTable&, Fn back, Json moreFields = Json::object(), Wait = Wait::overlay);
    void enter(int tableid);  // one that no list tells of

private:
    void turnTo(int tableid, Fn back);
    void askForServer(Json fields, Wait);
    void getServerIPPort(const Json& reply);
    void open(std::string_view packId);

    Scope scope, listing;
    Scope::Hold covered;  // what is beneath the overlay may be closed by the touch that brought it
    const std::string gameid, type, mode;
    std::string genre_;
    bool known = false;
};
