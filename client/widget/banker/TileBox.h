// One box of the domino table, or the banker's: ante and call on their spots, and up to four tiles in two sets.
#pragma once

#include "client/widget/banker/Box.h"
#include "client/widget/banker/hands.h"
#include "client/widget/dominoes/TileRow.h"

#include <array>

class Image;
class Text;

namespace banker {

class TileBox : public Box {
public:
    TileBox(const Bank&, const DominoSpec&, const TilePlace&);

    Stake& stake() override { return ante; }
    Stake& callStake() { return call; }
    void takeBets(bool on) override;

    void spawnCard(rules::domino::Tile);
    Tile& spawnFaceDown();  // a tile face down
    TileRow& tiles() { return row; }

    void countValue();  // tells the value of the tiles as they lie; in red while the player must still change them
    void showSets(int first, int second);
    void showBonus(std::string_view name);  // nothing for a hand without one, or with two sets of nine

    void enlarge(bool playing);
    void showCurrentTurn(bool on);

    // Each of these returns the seconds that it takes.
    double fold();
    double settle(const BoxOutcome&);
    double discardCards();

    bool folded() const { return hasFolded; }
    void resetTable();

private:
    void putSpots(bool lit);
    Image& announce(const Art&, Spot middle);
    Spot betweenValues() const;
    void showVerdict(const Art&, double after);
    void makeRoom(double after);

    const DominoSpec& game;
    const TilePlace& place;
    Node &spots, &litSpots, &values;
    Stake &ante, &call, &extra;
    std::vector<Image*> ownSpots;
    TileRow& row;
    Node& banners;
    std::array<Text*, 2> sets{};
    bool hasFolded = false;
};

}  // namespace banker
