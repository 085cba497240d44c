// A field that has paid: it glows, and coins leap out of its upper rim, until its chips are taken.
#pragma once

#include "engine/display/Clip.h"
#include "engine/motion/Timer.h"
#include "records/skins/Picture.h"

#include <vector>

namespace tables {

class Fountain : public Node {
public:
    explicit Fountain(const Area& field);  // it takes no touch

    void moveTo(const Area& field, double seconds);  // follows the field's chips

protected:
    void build() override {
        if (!coins.empty()) flying.start();
    }

private:
    struct Coin {
        Clip* clip;
        double aside, rise;  // units a tick
    };
    void throwUp(Coin&);
    void fly();

    Area field;
    Image& halo;
    std::vector<Coin> coins;
    Timer flying;
};

}  // namespace tables
