// A small frame that tells an amount beside chips.
#pragma once

#include "engine/display/Node.h"
#include "records/tables/TableSpec.h"

#include <string>
#include <vector>

namespace tables {

class AmountBox : public Node {
public:
    static constexpr Extent size{140, 35};
    static constexpr std::uint32_t onGold = 0x3c1a02;  // the colour of what `wonPlate` tells

    explicit AmountBox(std::uint32_t colour = 0xffffff, const Picture& plate = {});  // hidden

    // Lies beside boxes that are there already, and beside `faces` of chips. Its frame is as wide as the amount, and
    // lies on `field` if that is in reach.
    void show(Money, Spot middle, const Area& field = {}, double width = size.width,
              const std::vector<Area>& faces = {});
    void narrow(double width);  // about its middle
    bool hides(const Area&) const;

private:
    bool covers(const Node& others) const;
    bool moveAside(const std::vector<Area>& faces);
    double frameOffset(double plate) const;
    Area onStage() const;
    void fill();

    const std::uint32_t colour;
    const Picture plate;  // on the frame, or none
    std::string amount;
    double widest = size.width;
    Area field = {};  // on the stage
    Area frame = {};  // in the box
};

}  // namespace tables
