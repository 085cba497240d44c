// The tables of one game, as the server lists them, and the way to sit down at one.
#pragma once

#include "client/Fields.h"
#include "engine/motion/Signal.h"

#include <string>

struct GameTable {
    std::string tableid;
    int tableindex = 0;
    int number = 0;  // the table's number as the player sees it
    int multiplier = 0, multiplierOfStake = 0;
    Money minbet = 0, maxbet = 0;
    int onlineUsers = 0;
    bool reconnect = false;                                  // the player still sits there
    bool open = true;                                        // false while the player sits at another
    std::map<std::string, std::string, std::less<>> fields;  // all fields, for columns that a skin names

    void read(const Fields&);
};

class TableDirectory {
public:
    // Type: "multiplayer" tables stand on game servers, those of "syncres" run on the operator's clock.
    // Mode: "group" lists one table for each stake.
    TableDirectory(Scope& owner, std::string gameid, std::string type, std::string_view genre,
                   std::string_view mode = "table");

    Signal<const std::vector<GameTable>&> listed;
    Signal<bool> unlisted;        // true: the server refused; false: it didn't reply
    Signal<> left, noGameServer;  // the player goes to a table, or no game server takes him

    // "public", "private", or empty for requests that name no genre. Replies for the former genre are ignored.
    void genre(std::string_view);
    Json genreFields() const;

    void callServerGetGameRoom();
    void stopListing() { listing.renew(); }

    enum class Wait { overlay, own };  // what covers the wait for a game server
    // `back` is called when the player returns from the table.
    void enter(const GameTable&, Fn back, Json moreFields = Json::object(), Wait = Wait::overlay);
    void enter(int tableid);  // a table that isn't in a list

private:
    void turnTo(int tableid, Fn back);
    void askForServer(Json fields, Wait);
    void getServerIPPort(const Json& reply);
    void open(std::string_view packId);

    Scope scope, listing;
    Scope::Hold covered;  // removes the overlay if this directory is destroyed before the reply comes
    const std::string gameid, type, mode;
    std::string genre_;
    bool known = false;
};
