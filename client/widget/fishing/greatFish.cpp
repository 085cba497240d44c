/*
 * Builds the scenes for a fish that pays much: its entrance, and the celebration once it's caught.
 * Each constructor puts the pictures in place and starts all tweens at once; delays set the order
 * in which things appear. The last tween fades the whole node and then disposes it, so the owner
 * needn't end a scene.
 */
#include "client/widget/fishing/greatFish.h"

#include "client/countUp.h"
#include "records/multiplayer/Fishing.h"

#include <algorithm>

namespace multiplayer::fishing {

void putFish(Node& into, std::string_view kind, Spot middle, Extent room) {
    const Extent size = std::ranges::find(fishPictures, kind, &FishPicture::name)->size;
    // The leading 1 keeps small pictures at their own size; larger ones shrink by the tighter of
    // the two ratios, which keeps their proportions.
    const double scale = std::min({1., room.width / size.width, room.height / size.height});
    putCentred(into, fishPicture(kind) + "0001", {size.width * scale, size.height * scale}, middle);
}

CatchCelebration::CatchCelebration(std::string_view kind, Money income) {
    constexpr double seconds = 3.4, countSeconds = 1.4, fadeSeconds = 0.4;
    touchable(false);
    Node& rays = putCentred(*this, raysPicture.key, {double(raysPicture.width), double(raysPicture.height)}, {});
    putFish(*this, kind, {0, -14}, {230, 150});
    Text& amount = putWords(*this, "", {0, 86}, 420, 54, 0xffe45c);
    scale(0.2);
    Clock& motion = scope().clock();
    motion.tween(*this, 0.5, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    motion.tween(rays, seconds, {{Tilt::rotation, Angle::radians(1.2)}}, {.ease = linear});
    // The fade starts at 3.4 - 0.4 = 3 seconds, well after the 1.4 seconds that the count is meant
    // to take.
    motion.tween(*this, fadeSeconds, {{Property::alpha, 0}},
                 {.delay = seconds - fadeSeconds, .done = [this] { dispose(); }});
    const Money step = std::max<Money>(1, income / Money(countSeconds * ticksPerSecond));
    countUp(
        scope(), income, step, [&amount](Money moved) { amount.text(signedMoney(moved)); }, [] {});
}

Entrance::Entrance(std::string_view kind, int multiple) {
    constexpr Spot window{480, 232}, there{350, 330};
    constexpr double seconds = 2.6, fadeSeconds = 0.4, large = 1.75;
    touchable(false);
    Image& blaze = putCentred(*this, glowPicture.key, {760, 760}, window);
    blaze.colour(0xff3c20);
    auto& lord = make<Node>();
    lord.at(window.x, window.y);
    // The fish sits at the origin of its own node, so scaling `lord` enlarges it around its
    // middle. Fitted into 280 by 200 at first, it may reach 490 by 350 at the scale of 1.75.
    putFish(lord, kind, {}, {280, 200});
    lord.scale(0.25);
    Text& worth = putWords(*this, "×" + std::to_string(multiple), {730, 300}, 380, 120, 0xffe45c);
    worth.alpha(0);
    Clock& motion = scope().clock();
    motion.tween(blaze, 0.3, {{Property::alpha, 0.75}}, {.repeat = 7, .back = true});
    motion.tween(lord, 0.9,
                 {{Property::x, there.x}, {Property::y, there.y}, {Property::scaleX, large}, {Property::scaleY, large}},
                 {.ease = backOut});
    motion.tween(worth, 0.3, {{Property::alpha, 1}}, {.delay = 0.5});
    motion.tween(*this, fadeSeconds, {{Property::alpha, 0}},
                 {.delay = seconds - fadeSeconds, .done = [this] { dispose(); }});
}

}  // namespace multiplayer::fishing
