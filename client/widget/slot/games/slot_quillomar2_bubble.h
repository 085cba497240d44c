// A column of bubbles that rises over the whole screen and disappears.
#pragma once

#include "engine/display/Node.h"

class slot_quillomar2_bubble : public Node {
public:
    slot_quillomar2_bubble();
};
