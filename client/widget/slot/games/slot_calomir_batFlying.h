// Five small bats that fly from a cell of the reels up into a wishing bowl. All of them disappear when the first one
// arrives.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "engine/display/Node.h"

class slot_calomir_batFlying : public Node {
public:
    explicit slot_calomir_batFlying(slots::Cell from);
};
