// Requests the list of tables of one game, and takes the player to the chosen table.
#pragma once

#include "client/Fields.h"
#include "engine/motion/Signal.h"

#include <string>

class Node;

struct GameTable {
    std::string tableid;
    int tableindex = 0;
    int number = 0;  // the number of the table that the player sees
    int multiplier = 0, multiplierOfStake = 0;
    Money minbet = 0, maxbet = 0;
    int onlineUsers = 0;
    bool reconnect = false;  // true: the player still has a seat there
    bool canEnter = true;    // false while the player has a seat at another table
    // All fields that the server sent, since a skin can name any of them for a column.
    std::map<std::string, std::string, std::less<>> fields;

    void read(const Fields&);
};

class TableDirectory {
public:
    // `type`: "multiplayer" for tables on game servers, "syncres" for tables that run on the operator's clock. `mode`:
    // with "group", the server lists one table for each stake.
    TableDirectory(Scope& owner, std::string gameid, std::string type, std::string_view genre,
                   std::string_view mode = "table");

    Signal<const std::vector<GameTable>&> listed;
    Signal<bool> listFailed;  // sent if no list came; true: the server refused; false: it didn't reply
    // `tableOpening`: the player goes to a table; `noGameServer`: no game server has room.
    Signal<> tableOpening, noGameServer;

    // Sets which tables are listed: "public", "private", or empty if requests shall name no genre. Replies for the
    // former genre are ignored.
    void genre(std::string_view);
    Json genreFields() const;

    void callServerGetGameRoom();
    void seekSeat(std::string_view genre, Fn found);  // `found`: the player still has a seat at a table of that genre
    void stopListing() { listing.renew(); }

    // `popUp`: what shows the player that he waits for a game server; if he closes it, he stays in the lobby. Without
    // it, an overlay does.
    void enter(const GameTable&, Json moreFields = Json::object(), Node* popUp = nullptr);
    void enter(int tableid);  // goes to a table that isn't in a list

private:
    void storeChoice(int tableid);
    void askForServer(Json fields, Node* popUp);
    void getServerIPPort(const Json& reply);
    void open(std::string_view packId);

    Scope scope, listing, asking;  // `asking`: for a game server
    Scope::Hold overlay;           // removes the overlay, at the latest when this object is destroyed
    const std::string gameid, type, mode;
    std::string genre_;
    bool wasAnswered = false;
};
