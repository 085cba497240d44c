// The effects on a field that has won, until its chips are collected: the field glows, and coins leap out of its upper
// edge.
#pragma once

#include "engine/display/Clip.h"
#include "engine/motion/Timer.h"
#include "records/skins/Picture.h"

#include <vector>

namespace tables {

class Fountain : public Node {
public:
    explicit Fountain(const Area& field);  // takes no touches

    void moveTo(const Area& field, double seconds);  // moves the effects along with the field's chips

protected:
    void build() override {
        if (!coins.empty()) flying.start();
    }

private:
    struct Coin {
        Clip* clip;
        double aside, rise;  // speeds in units per tick
    };
    void throwUp(Coin&);
    void fly();

    Area field;
    Image& halo;
    std::vector<Coin> coins;
    Timer flying;
};

}  // namespace tables
