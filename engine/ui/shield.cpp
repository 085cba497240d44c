/*
 * Lays an invisible quad over the node's place for 0.4 seconds, which takes the touches there; the
 * node must be on a stage.
 */
#include "engine/ui/shield.h"

#include "engine/display/Image.h"
#include "engine/display/Stage.h"

void shield(const Node& node) {
    constexpr double seconds = 0.4;
    Node& root = node.stage()->root();
    const Rect place = node.bounds(root);
    auto& cover = root.make<Quad>(place.width, place.height);
    cover.at(place.x, place.y);
    cover.alpha(0);
    cover.scope().motion().after(seconds, [&cover] { cover.dispose(); });
}
