// The people around a table on the game server, and a clock beside each player whose turn it is.
#pragma once

#include "client/widget/multiplayer/tableParts.h"
#include "client/widget/multiplayer/TableState.h"
#include "engine/motion/Timer.h"

namespace multiplayer {

class TurnClock : public Node {
public:
    // `own`: the clock is for this client's player, and ticks audibly near the end.
    TurnClock(Moment until, Moment length, bool own);

private:
    void show();

    const Moment until, length;
    const bool own;
    Image &bar, &tip;
    int lastCalled = 0;
    Timer burning;
};

// Returns the number of each person's face, from 1. This client's player always has the same face. As long as there are
// enough faces, no two people share one.
BySeat<int> facesAt(const TableState&);
constexpr bool isWoman(int itsFace) { return itsFace % 2 == 0; }

class SeatRing : public Node {
public:
    explicit SeatRing(const MultiplayerSpec&);

    Signal<int> chosen;  // sent with the number of a free seat, when a player who only watches has tapped it

    void show(const TableState&, int firstSeat);  // `firstSeat` gets the first place on the screen
    std::size_t placeOf(int seatindex) const;     // the index of the seat's place in the record
    Spot middleOf(int seatindex) const { return spec.places[placeOf(seatindex)]; }

private:
    void putSeat(const Seat&, const Picture& ground, int itsFace, Spot middle);

    const MultiplayerSpec& spec;
    // A button for each seat, with which the player takes it. The buttons are only hidden and never removed, so that
    // none disappears under a finger.
    std::vector<PictureButton*> buttons;
    Node& people;
    int first = 1;
};

}  // namespace multiplayer
