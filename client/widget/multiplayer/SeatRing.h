// The people around a table, and a clock at each seat whose turn it is.
#pragma once

#include "client/widget/multiplayer/tableParts.h"
#include "client/widget/multiplayer/TableState.h"
#include "engine/motion/Timer.h"

namespace multiplayer {

class TurnClock : public Node {
public:
    TurnClock(Moment until, Moment length, bool own);  // `own`: for the player's own turn; ticks audibly near the end

private:
    void show();

    const Moment until, length;
    const bool own;
    Image &bar, &tip;
    int lastCalled = 0;
    Timer burning;
};

// The number of each person's face, from 1. The player always keeps the same face. While there are enough faces, no two
// people have the same.
BySeat<int> facesAt(const TableState&);
constexpr bool isWoman(int itsFace) { return itsFace % 2 == 0; }

class SeatRing : public Node {
public:
    explicit SeatRing(const MultiplayerSpec&);

    Signal<int> chosen;  // the player watches, and has tapped this free seat

    void show(const TableState&, int firstSeat);  // `firstSeat` is shown at the first place
    std::size_t placeOf(int seatindex) const;     // an index of the record's places
    Spot middleOf(int seatindex) const { return spec.places[placeOf(seatindex)]; }

private:
    void putSeat(const Seat&, const Picture& ground, int itsFace, Spot middle);

    const MultiplayerSpec& spec;
    // The buttons to take a seat, one for each. They stay, so that no event takes one from under a finger.
    std::vector<PictureButton*> buttons;
    Node& people;
    int first = 1;
};

}  // namespace multiplayer
