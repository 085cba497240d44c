// Pages on their way to the driver. Other threads fill them, and each picture takes over a few, so that none is held
// up.
#pragma once

#include "engine/draw/Page.h"

namespace pageSupply {

// From any thread: one that is full. While too many wait, this does, too, as long as somebody takes them; otherwise the
// page gives up its pixels and is filled again when it is shown.
void offer(const std::shared_ptr<Page>&);

// From the thread that draws.
void refill(const std::shared_ptr<Page>&);  // it comes back through take()
std::shared_ptr<Page> take();               // null: none is full
void await();                               // until one is full that was to be refilled

}  // namespace pageSupply
