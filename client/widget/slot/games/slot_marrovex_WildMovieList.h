// Wilds that the pilots' beams put over cells, whatever the reels show beneath.
#pragma once

#include "client/widget/slot/reels/ReelBoard.h"
#include "records/skins/Picture.h"

#include <map>

class slot_marrovex_WildMovieList : public Node {
public:
    explicit slot_marrovex_WildMovieList(const ReelBoard&);

    void addManMovie(slots::Cell, const ClipArt&, int games);  // adds a wild that stays for this many free games
    bool has(slots::Cell cell) const { return wilds.contains(cell); }
    void freeGameOver();  // call this after each free game
    void remove();

private:
    struct Wild {
        Node* node;
        int games;
    };

    const ReelBoard& reels;
    std::map<slots::Cell, Wild> wilds;
};
