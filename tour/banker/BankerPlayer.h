// A player at a table where the player bets against a banker: moves the fingers, and reads what the table shows. Throws
// when a move is impossible.
#pragma once

#include "client/screens/banker/BankerTable.h"
#include "tour/World.h"

struct BankerTurn {
    banker::ButtonAct act;
    int from = 0, to = 0;  // if they differ, the tile at `from` is dragged to `to` first
    std::string box = "2";
    bool refused = false;
};

class BankerPlayer {
public:
    using ButtonAct = banker::ButtonAct;

    BankerPlayer(World&, std::string_view game);

    World& world;
    const banker::BankerSpec& spec;

    void enter();  // opens the game from the lobby; its rules then cover the table
    void startPlaying();
    void place(std::string_view box, int chips = 1);
    void tapAt(Point);
    void deal(const std::string& pieces);  // the server will deal these pieces, in this order
    // The server will answer the next request for this action with `outcome`. Then `latestResult` returns the result in
    // that reply.
    void scriptReply(std::string_view action, const std::string& outcome = {});
    void awaitBets();
    void await(ButtonAct);
    void press(ButtonAct);  // as soon as a finger can reach the button
    void take(const BankerTurn&, const Fn& midway = {});
    void drag(std::string_view box, int from, int to, const Fn& midway = {});  // moves a tile from place to place

    std::vector<ButtonAct> offered() const;  // the buttons that can be used, from right to left
    bool offers(ButtonAct) const;
    bool reaches(ButtonAct) const;
    bool mayLeave() const;
    Money shown() const;    // the balance in the header
    Money balance() const;  // the balance in the stand-in's ledger
    std::string totalBets() const;
    Money lyingOn(std::string_view box) const;           // the sum of the amounts beside the chips
    const Json& latestResult() const { return *reply; }  // from the latest reply that `scriptReply` has ordered
    std::string win() const;

    // What lies on a box, separated by spaces.
    std::string pictures(std::string_view box, const std::vector<std::string>& amongKeys) const;  // from the left
    std::string pieces(std::string_view box) const;  // cards or tiles that lie face up
    std::string texts(std::string_view box) const;

    banker::BankerTable& table() const;

private:
    // Shared with the server's script, which may still run after a round has failed.
    const std::shared_ptr<Json> reply = std::make_shared<Json>();

    banker::BankerBar& bar() const { return *world.find<banker::BankerBar>(); }
};
