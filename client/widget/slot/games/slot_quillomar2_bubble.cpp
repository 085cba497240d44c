#include "client/widget/slot/games/slot_quillomar2_bubble.h"

#include "client/widget/slot/parts.h"
#include "engine/display/Stage.h"
#include "records/slots/games/slot_quillomar2.h"

namespace quillomar2 = slots::quillomar2;

slot_quillomar2_bubble::slot_quillomar2_bubble() {
    touchable(false);
    const double bottom = Stage::size.height;
    for (const double below : {0., 284., 410.}) putArt(*this, quillomar2::bubbles, {-20, bottom + below});
    scope().clock().tween(*this, quillomar2::bubblesRise, {{Property::y, -(bottom + 640 + 440)}},
                          {.ease = linear, .done = [this] { dispose(); }});
}
