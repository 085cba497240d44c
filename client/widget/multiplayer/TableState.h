// The state of a table on the game server, as a message holds it. Each game reads its own part elsewhere.
#pragma once

#include "client/Fields.h"
#include "records/multiplayer/MessageNames.h"

namespace multiplayer {

using Moment = std::int64_t;  // a time as `Ticker::elapsed` counts it; 0: never

// Holds an entry for each seat; the seats' numbers begin with 1. For a missing seat `entryOf` returns an empty entry.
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
    Money deposit = 0;  // without this hand's bets, though the server subtracts them only in the settlement
    Presence status = Presence::idle;

    void read(const Fields&);
};

struct Offer {  // the offer to buy in
    int id = 0;
    Money least = 0, most = 0;
    Moment until = 0;  // then a player who hasn't bought in loses the seat; 0: the player needn't buy in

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
    int seat = 0;  // the player's own seat; 0: the player watches
    BySeat<Seat> seats;
    std::optional<Offer> offer;

    // Whether a hand runs, whether the player is in the hand, and whether the player may act.
    bool running = false, playing = false, myTurn = false;
    Turn turn;
    BySeat<Money> incomes;  // of the last hand, until the next
    Moment nextDeal = 0;    // the earliest time of the next hand

    void read(const Fields&);
};

}  // namespace multiplayer
