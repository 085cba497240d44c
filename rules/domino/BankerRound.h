// A round of dominoes against the banker. Each box gets three tiles for its ante, and folds or buys a fourth for as
// much again. The banker lays his four as well as they can lie, and wins ties.
#pragma once

#include "rules/domino/hands.h"

#include <cstdint>
#include <map>

namespace rules::domino {

int bonusPays(Bonus);  // in times the ante, whoever wins

struct Box {
    enum Step { deciding, arranging, ready, folded };

    std::string id;
    std::int64_t ante = 0;
    Tiles tiles{};
    Step step = deciding;

    bool called() const { return tiles.size() == 4; }
};

// What a box gets back, stakes included.
struct Returns {
    std::int64_t ante = 0, call = 0, bonus = 0;

    std::int64_t sum() const { return ante + call + bonus; }
};

Returns returnsOf(const Box&, const Tiles& banker);

class BankerRound {
public:
    // Deals from the front of the tiles: three for each box, the banker's four, and then the fourth tiles for boxes
    // that buy one.
    BankerRound(Tiles shuffled, const std::map<std::string, std::int64_t, std::less<>>& antes);

    const std::vector<Box>& boxes() const { return played; }
    const Tiles& banker() const { return bankers; }
    const Box* turn() const;  // the box that must act; null: all are done

    // These act for the box whose turn it is.
    void call();
    void fold();
    void confirm(Tiles arranged);

    // Folds the boxes that haven't bought a fourth tile, and lays the tiles of the others as well as they can lie.
    void abandon();

private:
    Box& current();
    Tiles draw(std::size_t count);

    Tiles rest, bankers;
    std::vector<Box> played;
};

}  // namespace rules::domino
