// The player's own mahjong tiles. A tap raises a tile, and a tap on the raised tile chooses it.
#pragma once

#include "client/widget/multiplayer/tableParts.h"

namespace multiplayer {

// Puts tiles side by side; `first` is the middle of the leftmost tile.
Node& putTiles(Node& into, const std::vector<std::string>& names, Spot first, double width);

class MahjongTiles : public Node {
public:
    explicit MahjongTiles(Spot middle) : middle(middle) {}

    Signal<const std::string&> chosen;

    void show(std::vector<std::string> names, const std::string& drawn);  // `drawn`: the tile that lies apart
    void deal(Spot from);
    Point spotOf(const std::string& name) const;  // where a finger reaches the tile, on the stage

protected:
    void touched(std::span<const Touch>) override;

private:
    static constexpr std::size_t none = std::string::npos;

    double xOf(std::size_t tile) const;
    void lift(std::size_t tile);

    const Spot middle;
    std::vector<std::string> names;
    double gap = 0;  // between the last tile and the others
    std::size_t raised = none;
};

}  // namespace multiplayer
