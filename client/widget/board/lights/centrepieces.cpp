/*
 * Builds a furnace, or a pointer with a figure, in the middle of a ring, and gives single nodes
 * endless motions. Each motion runs on the clock of the node's own scope. The furnace moves by
 * itself, while the pointer and the figure follow the ring's `moved` signal.
 */
#include "client/widget/board/lights/centrepieces.h"

#include "client/widget/board/parts.h"
#include "engine/motion/Random.h"

#include <cmath>

namespace boards {

namespace {

constexpr Spot furnaceAt{480, 320};

void keepTurning(Node& node, double seconds, double way = 1) {
    // The speed is even, so no halt shows where one turn ends and the next begins. A `way` of -1
    // turns backwards.
    node.scope().clock().tween(node, seconds, {{Tilt::rotation, Angle::turns(way)}}, {.ease = linear, .repeat = -1});
}

}  // namespace

void pulse(Node& node, Property what, double high, double low) {
    Clock& motion = node.scope().clock();
    const auto beat = [=, &node, &motion] {
        motion.tween(node, 0.5, {{what, high}});
        motion.tween(node, 1, {{what, low}}, {.delay = 0.5});
    };
    // The first beat starts here, as the timer fires only after 1.5 seconds, just when the rise of
    // 0.5 and the fall of 1 are over.
    beat();
    motion.after(1.5, beat, 0);
}

void pulseSize(Node& node, double high, double low) {
    for (const Property side : {Property::scaleX, Property::scaleY}) pulse(node, side, high, low);
}

void flicker(Node& node) {
    const auto change = [&node] {
        node.rotation(Angle::turns(randomUnit() / 2));
        node.alpha(0.7 + 0.3 * randomUnit());
    };
    node.scope().clock().after(4. / ticksPerSecond, change, 0);
}

void putFurnace(Node& into) {
    put(into, furnace::frame, {100, 131, 760, 378});
    Image& light = put(into, Picture{furnace::light.key, Media::Game}, {104, 136, 752, 370});
    light.alpha(0);
    light.scope().clock().tween(light, 5, {{Property::alpha, 1}}, {.repeat = -1, .back = true});

    // Both sides use one picture. It begins at 102, and its mirror image ends at 858, which is 102
    // from the right edge of a scene 960 wide.
    for (const auto& [x, way] : {std::pair{102., 1.}, {858., -1.}}) {
        Node& side = groupAt(into, {x, furnaceAt.y});
        putCentred(side, furnace::side, {furnace::side.width / 2., 0});
        side.scaleX(way);
    }
    Node& glow = groupAt(into, furnaceAt);
    putCentred(glow, {furnace::discGlow.key, 440, 440}, {});
    pulseSize(glow, 1.1, 0.9);
    keepTurning(putCentred(into, furnace::disc, furnaceAt), 24);
    putSpray(into, furnace::sparks, furnaceAt);
    for (const double x : {126, 834}) putSpray(into, furnace::sideSparks, {x, furnaceAt.y});
    flicker(putCentred(into, furnace::zoom, furnaceAt));
}

void putPointer(Node& into, const PointerSpec& spec, LampRing& ring) {
    Node& pointer = putCentred(into, spec.pointer, spec.at);
    Node& figure = groupAt(into, spec.figureAt);
    if (!spec.figure.key.empty()) putCentred(figure, spec.figure, {});
    ring.moved.connect(into.scope(), [&pointer, &figure, at = spec.at, side = 1.](Spot lamp) mutable {
        // Angle 0 is straight up, so the picture has to point up. A lamp 100 to the right at the
        // same height gives atan2(100, 0), a quarter turn.
        pointer.rotation(Angle::radians(std::atan2(lamp.x - at.x, at.y - lamp.y)));
        // The figure turns around at once when the light changes sides. If it turned slowly, it would be seen from its
        // edge.
        const double aside = lamp.x - at.x;
        // A lamp almost straight above or below leaves the figure as it stands.
        if (std::abs(aside) < 1 || aside * side > 0) return;
        side = -side;
        Clock& motion = figure.scope().clock();
        // A turn to the other side may still be running, and would go on changing the same scale.
        motion.purgeTweens(figure);
        figure.scaleX(0.6 * side);
        motion.tween(figure, 0.16, {{Property::scaleX, side}});
    });
}

}  // namespace boards
