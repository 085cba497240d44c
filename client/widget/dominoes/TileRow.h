// A row of dominoes. If the player drags a tile onto another one, the two change places.
#pragma once

#include "client/widget/dominoes/Tile.h"
#include "engine/motion/Signal.h"

class TileRow : public Node {
public:
    static constexpr double slideSeconds = 0.3;

    explicit TileRow(std::vector<double> places);  // `places`: the x of the middle of each tile in the row

    Signal<> arranged;  // sent when the player has let two tiles change places

    Tile& deal(Point from);  // the tile slides from a point on the stage to the next free place
    void sweep(Point to);    // the tiles slide to a point on the stage and fade
    void removeTiles();

    const std::vector<Tile*>& tiles() const { return positionArray; }
    rules::domino::Tiles faces() const;  // the faces that are known so far, from left to right

    void canDrag(bool);  // false: the player can't drag tiles, and one that is being dragged goes back

protected:
    void touched(std::span<const Touch>) override;

private:
    void lift(Tile&, int finger);
    void drop();
    void settle();

    const std::vector<double> places;
    std::vector<Tile*> positionArray;
    Tile* held = nullptr;
    int holdingFinger = 0;  // the finger that holds the tile
};
