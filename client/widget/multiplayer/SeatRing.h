// The people at a table, the player's own seat below, and the clock of whoever's turn it is.
#pragma once

#include "client/widget/multiplayer/kit.h"
#include "client/widget/multiplayer/TableState.h"
#include "engine/motion/Timer.h"

namespace multiplayer {

class TurnClock : public Node {
public:
    TurnClock(Moment until, Moment length, bool own);  // `own`: the player's, which ticks audibly near its end

private:
    void show();

    const Moment until, length;
    const bool own;
    Image &bar, &tip;
    int lastCalled = 0;
    Timer burning;
};

// The faces' numbers, from 1. The player has his own, and others differ from each other while there are enough.
BySeat<int> facesAt(const TableState&);
constexpr bool isWoman(int itsFace) { return itsFace % 2 == 0; }

class SeatRing : public Node {
public:
    explicit SeatRing(const HostSpec&);

    Signal<int> chosen;  // a seat that a watcher may take

    void show(const TableState&, int firstSeat);  // `firstSeat` takes the first place
    std::size_t placeOf(int seatindex) const;     // among the record's places
    Spot middleOf(int seatindex) const { return spec.places[placeOf(seatindex)]; }

private:
    void putSeat(const Seat&, const Picture& ground, int itsFace, Spot middle);

    const HostSpec& spec;
    std::vector<PictureButton*> buttons;  // for taking each seat; they stay, so that no event takes one from a finger
    Node& people;
    int first = 1;
};

}  // namespace multiplayer
