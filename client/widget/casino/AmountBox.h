// A small frame that tells an amount beside chips.
#pragma once

#include "engine/display/Node.h"
#include "records/Money.h"
#include "records/skins/Picture.h"

class Text;

namespace tables {

class AmountBox : public Node {
public:
    static constexpr Extent size{140, 35};

    AmountBox();                    // hidden
    void show(Money, Spot middle);  // or as near as it fits on the stage, above boxes that are there already

private:
    bool covers(const Node& others) const;

    ::Text& amount;
};

}  // namespace tables
