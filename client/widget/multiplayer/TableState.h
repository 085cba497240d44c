// The state of a table on the game server, as the server's messages describe it. Each game reads its own additional
// data elsewhere.
#pragma once

#include "client/Fields.h"
#include "records/multiplayer/MessageNames.h"

namespace multiplayer {

using Moment = std::int64_t;  // a time, counted like `Ticker::elapsed`; 0: never

// Holds an entry for each seat, by the number of the seat, from 1. `entryOf` returns an empty entry for a seat that
// isn't there.
template <class Entry>
using BySeat = std::map<int, Entry>;
template <class Entry>
const Entry& entryOf(const BySeat<Entry>& seats, int seat) {
    static const Entry none{};
    const auto found = seats.find(seat);
    return found == seats.end() ? none : found->second;
}

struct Seat {
    std::string name;
    int avatar = 0;
    // The player's money at the table, without the bets of this hand. The server subtracts those only at the end.
    Money deposit = 0;
    Presence status = Presence::idle;

    void read(const Fields&);
};

struct Offer {  // the server's offer to bring money to the table ("buy in")
    int id = 0;
    Money least = 0, most = 0;
    Moment until = 0;  // the time at which a player who hasn't brought money loses the seat; 0: no money is needed

    void read(const Fields&);
};

struct Turn {
    int id = 0;
    std::vector<int> seats;
    Moment until = 0, length = 0;

    void read(const Fields&);
};

struct TableState {
    Money stake = 0, deposit = 0, balance = 0;
    int seat = 0;  // the seat of this client's player; 0: the player only watches
    BySeat<Seat> seats;
    std::optional<Offer> offer;

    // `running`: a hand is being played; `playing`: the player takes part in it; `myTurn`: the player may act.
    bool running = false, playing = false, myTurn = false;
    Turn turn;
    BySeat<Money> incomes;  // what each player won or lost in the last hand, until the next one begins
    Moment nextDeal = 0;    // the next hand doesn't begin earlier

    void read(const Fields&);
};

}  // namespace multiplayer
