// Tiles side by side. The player may drag one onto another, and the two change places.
#pragma once

#include "client/widget/dominoes/Tile.h"
#include "engine/motion/Signal.h"

class TileRow : public Node {
public:
    static constexpr double slideSeconds = 0.3;

    explicit TileRow(std::vector<double> places);  // the middles of its tiles, from its own place

    Signal<> arranged;  // by the player, who has let two tiles change places

    Tile& deal(Point from);  // from a place on the stage to the next one in the row
    void sweep(Point to);    // the tiles slide there and fade
    void removeTiles();

    const std::vector<Tile*>& tiles() const { return positionArray; }
    rules::domino::Tiles faces() const;  // leaves out tiles that the server hasn't named

    void canDrag(bool);  // false: a tile that is held goes back

protected:
    void touched(std::span<const Touch>) override;

private:
    void lift(Tile&, int finger);
    void drop();
    void settle();

    const std::vector<double> places;
    std::vector<Tile*> positionArray;
    Tile* held = nullptr;
    int holder = 0;  // the finger that holds it
};
