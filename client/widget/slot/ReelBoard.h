// All columns of a slot: they start together and land one after another.
#pragma once

#include "client/widget/slot/StripReel.h"
#include "engine/motion/Timer.h"

#include <vector>

int scattersIn(const slots::Column&);  // in its three rows

class ReelBoard : public Node {
public:
    ReelBoard(const slots::SlotSpec&, const std::vector<slots::Column>& window);

    struct Stop {
        int column;
        slots::Column result;
        double due;  // seconds from now, at the earliest
        int scattersBefore = 0;
        bool covered = false;   // lands unseen and unheard
        bool suspense = false;  // turns longer than the others, in a glow
    };

    void spinReels(const std::vector<int>& columns);
    void spinStop(std::vector<Stop>, Done rested);  // half a second after the last of them rests
    void instanceSpinStop();
    void stopReels();     // no result came
    void freeLook(bool);  // the columns' backs

    Area column(int number) const;
    Area cell(slots::Cell) const;

private:
    void sound(const Stop&) const;
    void glowOn(const Stop*);  // null: on none

    const slots::SlotSpec& spec;
    StripReel::Pictures pictures;
    std::vector<StripReel*> reels;
    Node* backs[2] = {};  // of paid spins, of free games
    Clip* glow = nullptr;
    Timer turning;
    std::vector<Stop> plan;  // of this spin, in the order in which they land
    int landing = 0;         // columns that haven't come to rest
};
