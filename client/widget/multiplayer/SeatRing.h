// The people at a table, the player's own seat below, and the clock of whoever's turn it is.
#pragma once

#include "client/widget/multiplayer/kit.h"
#include "engine/motion/Timer.h"

namespace multiplayer {

// Burns down from the moment in which it is made.
class TurnClock : public Node {
public:
    TurnClock(const Json& turn, bool own);  // his own ticks audibly near its end

private:
    void show();

    const std::int64_t end;  // in ticks
    const double length;
    const bool own;
    Image &bar, &tip;
    int lastCalled = 0;
    Timer burning;
};

class SeatRing : public Node {
public:
    explicit SeatRing(const HostSpec& spec) : spec(spec) {}

    Signal<int> chosen;  // a seat that a watcher may take

    void show(const Json& table, int firstSeat);  // that one takes the first place
    std::size_t placeOf(int seatindex) const;     // among the record's places
    Spot middleOf(int seatindex) const { return spec.places[placeOf(seatindex)]; }

private:
    void putSeat(const Json& seat, Money staked, Spot middle);

    const HostSpec& spec;
    int first = 1;
};

}  // namespace multiplayer
