// Draws what follows a shot that has hit: a net opens around the fish, and coins fly to the player's cannon.
#pragma once

#include "client/widget/fishing/Sea.h"

namespace multiplayer::fishing {

class NetsAndCoins : public Node {
public:
    NetsAndCoins();

    void castNet(Point at, double size);
    void pourCoins(Point from, Point to, int coins);
    std::vector<Point> coinTargets() const;  // the places to which coins are flying now

protected:
    void draw(Canvas&) const override;

private:
    struct Net {
        Point at;
        double size, turn;
        std::int64_t since;
    };
    struct Coin {
        Point from, crest, to;
        std::int64_t since;  // when the coin starts; this may lie in the future
    };
    void advance();

    const Texture net;
    const std::vector<Texture> coin;
    std::vector<Net> nets;
    std::vector<Coin> coins;
    Timer fading;
};

}  // namespace multiplayer::fishing
