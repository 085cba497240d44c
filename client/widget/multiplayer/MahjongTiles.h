// The player's mahjong tiles. A tap raises a tile, and a tap on a raised tile chooses it.
#pragma once

#include "client/widget/multiplayer/tableParts.h"

namespace multiplayer {

// Adds tiles side by side. `first` is the middle of the leftmost tile.
Node& putTiles(Node& into, const std::vector<std::string>& names, Spot first, double width);

class MahjongTiles : public Node {
public:
    explicit MahjongTiles(Spot middle) : middle(middle) {}

    Signal<const std::string&> chosen;

    // `drawn`: the tile that was drawn last and lies apart.
    void show(std::vector<std::string> names, const std::string& drawn);
    void deal(Spot from);
    Point spotOf(const std::string& name) const;  // a point on the stage where a finger reaches the tile

protected:
    void touched(std::span<const Touch>) override;

private:
    static constexpr std::size_t none = std::string::npos;

    double xOf(std::size_t tile) const;
    void lift(std::size_t tile);

    const Spot middle;
    std::vector<std::string> names;
    double gap = 0;  // the distance between the last tile and the others
    std::size_t raised = none;
};

}  // namespace multiplayer
