/*
 * Shows two short scenes as nodes that take no touches, move by tweens on their scope's motion
 * clock and dispose themselves when their last fade ends. Both place a still fish through
 * `putFish`, and the celebration also counts the win up in its text.
 */
#include "client/widget/fishing/Triumph.h"

#include "client/countUp.h"
#include "records/multiplayer/Fishing.h"

#include <algorithm>

namespace multiplayer::fishing {

void putFish(Node& into, std::string_view kind, Spot middle, Extent room) {
    // `kind` must be in `fishPictures`, since the result of the search is used unchecked. A
    // picture of 460 by 200 in a room of 230 by 150 gets min(1, 0.5, 0.75) = 0.5, so it's shown at
    // 230 by 100.
    const Extent size = std::ranges::find(fishPictures, kind, &FishPicture::name)->size;
    const double scale = std::min({1., room.width / size.width, room.height / size.height});
    putCentred(into, fishPicture(kind) + "0001", {size.width * scale, size.height * scale}, middle);
}

Triumph::Triumph(std::string_view kind, Money income) {
    constexpr double seconds = 3.4, countSeconds = 1.4, fadeSeconds = 0.4;
    touchable(false);
    Node& rays = putCentred(*this, raysPicture.key, {double(raysPicture.width), double(raysPicture.height)}, {});
    putFish(*this, kind, {0, -14}, {230, 150});
    Text& amount = putWords(*this, "", {0, 86}, 420, 54, 0xffe45c);
    scale(0.2);
    Clock& motion = scope().motion();
    motion.tween(*this, 0.5, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    motion.tween(rays, seconds, {{Tilt::rotation, Angle::radians(1.2)}}, {.ease = linear});
    motion.tween(*this, fadeSeconds, {{Property::alpha, 0}},
                 {.delay = seconds - fadeSeconds, .done = [this] { dispose(); }});
    // Without the lower limit, a small income would give a step of 0 and the count would never
    // end.
    const Money step = std::max<Money>(1, income / Money(countSeconds * ticksPerSecond));
    countUp(
        scope(), income, step, [&amount](Money moved) { amount.text(signedMoney(moved)); }, [] {});
}

Entrance::Entrance(std::string_view kind, int multiple) {
    constexpr double width = 960, height = 190, seconds = 2.6, fadeSeconds = 0.4;
    touchable(false);
    make<Quad>(width, height, 0x16021c).alpha(0.8);
    for (const double y : {0., height - 4}) make<Quad>(width, 4, 0xffc83a).y(y);
    putCentred(*this, glowPicture.key, {620, 330}, {360, height / 2});
    auto& lord = make<Node>();
    lord.at(-200, height / 2);
    putFish(lord, kind, {}, {300, 200});
    putWords(*this, "×" + std::to_string(multiple), {690, height / 2}, 340, 110, 0xffe45c);
    // With the pivot on the middle line, the band unfolds up and down from there, not from its top
    // edge.
    pivot(0, height / 2);
    scaleY(0.1);
    Clock& motion = scope().motion();
    motion.tween(*this, 0.25, {{Property::scaleY, 1}});
    motion.tween(lord, 0.7, {{Property::x, 360}}, {.ease = backOut});
    motion.tween(*this, fadeSeconds, {{Property::alpha, 0}},
                 {.delay = seconds - fadeSeconds, .done = [this] { dispose(); }});
}

}  // namespace multiplayer::fishing
