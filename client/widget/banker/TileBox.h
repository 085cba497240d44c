// A place at the domino table, of the player or the banker: the bets (ante and call) on their spots, and up to four
// dominoes in two sets.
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
    TileBox(const BetContext&, const DominoSpec&, const TilePlace&);

    BetChips& mainBet() override { return ante; }
    BetChips& callBet() { return call; }
    void takeBets(bool on) override;

    void spawnCard(rules::domino::Tile);
    Tile& spawnFaceDown();
    TileRow& tiles() { return row; }

    // Shows the value of the tiles in their present order; in red if the player must change the order.
    void countValue();
    void showSets(int first, int second);
    void showBonus(std::string_view name);  // shows nothing if there is no bonus, or if both sets are worth nine

    void enlarge(bool playing);
    void showCurrentTurn(bool on);

    // Each of these starts an animation, and returns its length in seconds.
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
    void fadeSpots(double after);

    const DominoSpec& game;
    const TilePlace& place;
    Node &spots, &litSpots, &values;
    BetChips &ante, &call, &extra;
    std::vector<Image*> ownSpots;
    TileRow& row;
    Node& banners;
    std::array<Text*, 2> sets{};
    bool hasFolded = false;
};

}  // namespace banker
