// A small frame that shows an amount beside chips.
#pragma once

#include "engine/display/Node.h"
#include "records/tables/TableSpec.h"

#include <string>
#include <vector>

namespace tables {

class AmountBox : public Node {
public:
    static constexpr Extent size{140, 35};
    static constexpr std::uint32_t textOnGold = 0x3c1a02;  // the text colour on `wonPlate`

    explicit AmountBox(std::uint32_t colour = 0xffffff, const Picture& plate = {});  // a new box is hidden

    // Shows the amount near `middle`, where it covers no other amount and none of `faces`, the visible tops of chips.
    // The frame is as wide as the amount, and lies on `field` if that is near enough.
    void show(Money, Spot middle, const Area& field = {}, double width = size.width,
              const std::vector<Area>& faces = {});
    void narrow(double width);  // makes the box narrower around its middle
    bool hides(const Area&) const;

private:
    bool covers(const Node& others) const;
    bool moveAside(const std::vector<Area>& faces);
    double frameOffset(double wide) const;
    Area onStage() const;
    void redraw();

    const std::uint32_t colour;
    const Picture plate;  // the picture behind the amount, if there is one
    std::string amount;
    double widest = size.width;
    Area field = {};  // the place of the field on the stage
    Area frame = {};  // the place of the frame in the box
};

}  // namespace tables
