// People in a crowd, seen from behind against the light. Each looks a little different.
#pragma once

#include "media/paint/Shape.h"

namespace art {

struct Guest {
    Point head;
    double size;  // half the width of the head
    int who;      // each number gives a person with other clothes, hair and gestures
    bool cheers = true;
};
void guest(cairo_t* c, const Guest& guest, Colour dusk, Colour light);

}  // namespace art
