// A table on the game server as one message tells it, without what is each game's own.
#pragma once

#include "client/Fields.h"
#include "records/multiplayer/Wire.h"

namespace multiplayer {

using Moment = std::int64_t;  // a time as `Ticker::elapsed` counts it; 0: never

// Seats count from 1. For a seat that isn't there, `entryOf` gives an empty entry.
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
    Money deposit = 0;  // less this hand's bets, which the server takes off only when it settles the hand
    Presence status = Presence::idle;

    void read(const Fields&);
};

struct Offer {  // the offer to buy in
    int id = 0;
    Money least = 0, most = 0;
    Moment until = 0;  // then the player loses his seat; 0: he needn't buy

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
    int seat = 0;  // the player's own; 0: he watches
    BySeat<Seat> seats;
    std::optional<Offer> offer;

    bool running = false, playing = false, myTurn = false;  // a hand runs; the player is in it; he may act
    Turn turn;
    BySeat<Money> incomes;  // of the last hand, until the next
    Moment nextDeal = 0;    // the next hand isn't dealt earlier

    void read(const Fields&);
};

}  // namespace multiplayer
