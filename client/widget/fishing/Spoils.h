// What shots bring: nets that close, fish that are hauled in, and coins that run to a cannon.
#pragma once

#include "client/widget/fishing/Sea.h"

namespace multiplayer::fishing {

class Spoils : public Node {
public:
    Spoils();

    void castNet(Point at, double size);
    void pour(Point from, Point to, int coins);
    std::vector<Point> goals() const;  // of the coins that are on their way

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
        std::int64_t since;  // in the future for a coin that is yet to leap
    };
    void advance();

    const Texture net;
    const std::vector<Texture> coin;
    std::vector<Net> nets;
    std::vector<Coin> coins;
    Timer fading;
};

}  // namespace multiplayer::fishing
