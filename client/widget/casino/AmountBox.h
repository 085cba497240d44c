// A small frame that tells an amount beside chips.
#pragma once

#include "client/parameters/Money.h"
#include "client/parameters/skins/Picture.h"
#include "engine/display/Node.h"

class Text;

namespace tables {

class AmountBox : public Node {
public:
    static constexpr Extent size{140, 35};

    AmountBox();  // hidden
    void show(Money, Spot middle);  // or as near as it fits on the stage, above boxes that are there already

private:
    bool covers(const Node& others) const;

    ::Text& amount;
};

}  // namespace tables
