// A small frame that tells an amount beside chips.
#pragma once

#include "engine/display/Node.h"
#include "records/tables/TableSpec.h"

#include <string>

namespace tables {

class AmountBox : public Node {
public:
    static constexpr Extent size{140, 35};
    static constexpr std::uint32_t onGold = 0x3c1a02;  // the colour of what `wonPlate` tells

    explicit AmountBox(std::uint32_t colour = 0xffffff, const Picture& plate = {});  // hidden

    // Or as near as it fits on the stage, above boxes that are there already.
    void show(Money, Spot middle, double width = size.width);
    void narrow(double width);  // about its middle

private:
    bool covers(const Node& others) const;

    void fill(double width);

    const std::uint32_t colour;
    const Picture plate;  // on the frame, or none
    std::string amount;
};

}  // namespace tables
