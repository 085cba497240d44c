/*
 * Keeps all the rings of a shared table in step: each call that changes the number or colour goes
 * through every entry of `rings`. The countdown for bets is driven from outside, second by second,
 * whereas the card timer counts by itself on the layer's clock. Both end in the private `show`,
 * which sets the number, lets it pulse and paints the ring.
 */
#include "client/widget/casino/RoundDisplay.h"

#include "client/widget/casino/sounds.h"
#include "client/widget/put.h"

namespace tables {

namespace {

constexpr double numberBox = 68, pulse = 1.3;
constexpr Area ringBox{-countdown::size.width / 2, -countdown::size.height / 2, countdown::size.width,
                       countdown::size.height};
constexpr const countdown::Ring& lastRing = countdown::rings[std::size(countdown::rings) - 1];

const countdown::Ring& ringFor(int seconds) {
    // The first match wins, so the records must run from the highest `above` to the lowest. With
    // limits of 10 and 5, 7 seconds would pick the second ring.
    for (const countdown::Ring& ring : countdown::rings)
        if (seconds > ring.above) return ring;
    return lastRing;
}

}  // namespace

RoundDisplay::RoundDisplay(const ClockSpec& spec, Node& layer, Node& notices)
    : notices(notices), clock(layer.scope().clock()) {
    layer.touchable(false);
    notices.touchable(false);
    for (const auto [x, y] : spec.rings) {
        Node& ring = layer.make<Node>();
        ring.at(x, y);
        put(ring, countdown::ground, ringBox);
        Node& sweep = ring.make<Node>();
        const Area box{-numberBox / 2, -numberBox / 2, numberBox, numberBox};
        auto& number =
            put(ring.make<Node>(), {.at = box, .size = {35}, .side = Side::Centre, .font = "chineseFont"}, "");
        rings.push_back({sweep, number});
    }
}

void RoundDisplay::showRingColour(int seconds) { paint(ringFor(seconds)); }

void RoundDisplay::paint(const countdown::Ring& look) {
    for (const auto& [sweep, number] : rings) {
        sweep.clear();
        put(sweep, look.clip, ringBox, clock).loops(false);
        number.colour(look.colour);
    }
}

void RoundDisplay::showSeconds(int seconds) { show(seconds, ringFor(seconds), seconds <= countedAloud); }

void RoundDisplay::show(int seconds, const countdown::Ring& look, bool aloud) {
    for (const RingView& ring : rings) {
        // The number has a node of its own, with its box centred on the origin, so that it grows
        // around the middle of the ring.
        Node& pulsing = *ring.number.parent();
        ring.number.text(std::to_string(seconds));
        clock.purgeTweens(pulsing);
        // Each pulse starts from full size, even if the last one was still running.
        pulsing.scale(1);
        if (seconds > 0) clock.tween(pulsing, 1, {{Property::scaleX, pulse}, {Property::scaleY, pulse}});
    }
    // At zero the number changes, but the ring keeps its last look and no sound plays.
    if (seconds == 0) return;
    paint(look);
    if (aloud) playSound(numbered(secondSound, seconds));
}

void RoundDisplay::showNotice(const Art& art) {
    constexpr Spot middle{480, 320};
    notices.clear();
    if (!art.key.empty()) put(notices, Placed{pictureOf(art), {middle.x - art.width / 2., middle.y - art.height / 2.}});
}

void RoundDisplay::startCardTimer(int seconds, Done timerEnd) {
    cardTimer.cancel();
    // Counts down its own copy of the seconds. A start with 3 shows 2, 1 and 0, one second apart,
    // and calls `timerEnd` right after the 0.
    const auto second = [this, left = seconds, timerEnd = std::move(timerEnd)]() mutable {
        show(--left, lastRing, true);
        if (left == 0) timerEnd();
    };
    cardTimer = clock.after(1, second, seconds);
}

void RoundDisplay::stopCardTimer() {
    cardTimer.cancel();
    show(0, lastRing, false);
}

}  // namespace tables
