// A round of dominoes against the banker. Each box gets three tiles for its ante, and then folds, or buys a fourth tile
// for the same amount. The banker has four tiles in their best arrangement, and wins ties.
#pragma once

#include "rules/domino/hands.h"

#include <cstdint>
#include <map>

namespace rules::domino {

int bonusPays(Bonus);  // how many times the ante a bonus pays, whoever wins the round

struct Box {
    enum Step { deciding, arranging, ready, folded };

    std::string id;
    std::int64_t ante = 0;
    Tiles tiles{};
    Step step = deciding;

    bool called() const { return tiles.size() == 4; }
};

// The amounts that are paid to a box, including stakes.
struct Returns {
    std::int64_t ante = 0, call = 0, bonus = 0;

    std::int64_t sum() const { return ante + call + bonus; }
};

Returns returnsOf(const Box&, const Tiles& banker);

class BankerRound {
public:
    // Deals tiles from the front: three for each box, then four for the banker, then one for each box that buys a
    // fourth.
    BankerRound(Tiles shuffled, const std::map<std::string, std::int64_t, std::less<>>& antes);

    const std::vector<Box>& boxes() const { return played; }
    const Tiles& banker() const { return bankers; }
    const Box* turn() const;  // the box whose turn it is, or null if all are done

    // Moves of the box whose turn it is.
    void call();
    void fold();
    void confirm(Tiles arranged);

    // Folds the boxes that haven't bought a fourth tile, and puts the tiles of the others into their best arrangement.
    void abandon();

private:
    Box& current();
    Tiles draw(std::size_t count);

    Tiles rest, bankers;
    std::vector<Box> played;
};

}  // namespace rules::domino
