#include "client/widget/cards/Squeeze.h"

#include "engine/display/fingertip.h"
#include "records/Cards.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr Rect clipWindow{-127.5, -128.5, 255, 257};  // high enough for a card that stands on its corner
constexpr double turnSeconds = 0.5;

// ---- The hand that shows how to open the card

constexpr double firstSeconds = 2, againSeconds = 3.5;  // until the hand comes
constexpr double afterTapSeconds = 0.2;  // while the card still turns, since who only taps will soon tap again
constexpr double approach = 30, pullSeconds = 0.9, holdSeconds = 0.25, fallSeconds = 0.3;
constexpr double pulls[] = {48, 90, 48};  // how far the hand lifts the lower edge, a corner or the right edge
constexpr double overEdge = 7;            // how far its fingers reach over the edge

// Where the visible part of the face may be printed. The blank rim is as wide as beside the index.
Rect printOn(const Crop& face, Size card) {
    constexpr double aside = cardIndex.x, above = cardIndex.y;
    const double left = std::max(face.left, aside), right = std::max(face.right, aside);
    const double width = card.width - left - right, height = card.height - above - std::max(face.bottom, above);
    return {left, above, std::max(0., width), std::max(0., height)};
}

}  // namespace

Squeeze::Squeeze(Parts parts, Size card)
    : parts(parts),
      card(card),
      cornerCover(parts.front.make<Quad>(0, 0)),
      shadow(parts.window.make<PeelShadow>()),
      untouched(parts.body.scope()) {
    parts.window.clipRect(clipWindow);
    letGo();
    demonstrateAfter(firstSeconds);
}

bool Squeeze::follow(const Touch& touch) {
    if (touch.phase == Touch::began && !finger) {
        finger = touch.id;
        untouched.renew();
        lieFlat();
    }
    if (finger != touch.id) return false;

    const Peel peeled = peel(orientation, touch.begin.y - touch.at.y, card);
    if (touch.phase == Touch::began || touch.phase == Touch::moved) {
        dragged = dragged || std::hypot(touch.at.x - touch.begin.x, touch.at.y - touch.begin.y) > tapSlip;
        if (dragged) show(peeled);
        return false;
    }
    const bool ended = touch.phase == Touch::ended, opens = ended && dragged && peeled.opens;
    const bool tapped = ended && !dragged;
    if (tapped && !turning.running()) turn();
    letGo();
    demonstrateAfter(tapped ? afterTapSeconds : againSeconds);
    return opens;
}

void Squeeze::turn() {
    constexpr struct {
        double degrees;
        Orientation then;
    } turns[] = {{45, Orientation::diagonal}, {90, Orientation::horizontal}, {180, Orientation::none}};
    const auto [degrees, then] = turns[int(orientation)];
    orientation = then;
    Node& body = parts.body;
    const auto upright = [&body, then] {
        if (then == Orientation::none) body.rotation({});
    };
    turning =
        body.scope().clock().tween(body, turnSeconds, {{Tilt::rotation, Angle::degrees(degrees)}}, {.done = upright});
}

void Squeeze::show(const Peel& peeled) {
    parts.back.crop(peeled.back);
    parts.face.crop(peeled.face);
    parts.front.visible(true);
    parts.front.at(peeled.faceAt.x, peeled.faceAt.y);
    parts.front.rotation(Angle::degrees(peeled.folded ? -90 : 0));
    if (peeled.folded) parts.front.raise();
    cornerCover.at(peeled.cover.x - card.width / 2, peeled.cover.y - card.height / 2);
    cornerCover.size(peeled.cover.width, peeled.cover.height);
    // The window moves up, so that its lower edge becomes the fold. The card must stay in its place, and so moves down
    // in the window.
    parts.window.y(-peeled.cutOff);
    parts.body.y(peeled.cutOff);
    shadow.y(peeled.cutOff);
    shadow.show(peeled.bend);
}

void Squeeze::letGo() {
    lieFlat();
    finger.reset();
    dragged = false;
}

void Squeeze::lieFlat() {
    show({});
    parts.front.visible(false);
    parts.back.raise();
    parts.hand.visible(false);
}

void Squeeze::demonstrateAfter(double seconds) {
    untouched.renew();
    untouched.clock().after(seconds, [this] { demonstrate(); });
}

void Squeeze::demonstrate() {
    const auto pull = [this] {
        Peel peeled = peel(orientation, pulled, card);
        peeled.cover = printOn(peeled.face, card);  // only the player himself may find out what the card is
        show(peeled);
        const Bend& fold = peeled.bend;
        // At the right, as most people hold a card, and not before a countdown in the middle of the table.
        const double aside = fold.pointed ? 0 : fold.width / 4;
        parts.hand.at(fold.x + aside - peelGrip.x, fold.y - overEdge + std::max(0., -pulled) - peelGrip.y);
    };
    const auto release = [this, pull] {
        untouched.clock().tween(parts.hand, fallSeconds, {{Property::alpha, 0}}, {.delay = holdSeconds});
        const auto again = [this] { lieFlat(), demonstrateAfter(againSeconds); };
        untouched.clock().tween(pulled, fallSeconds, 0, {.delay = holdSeconds, .update = pull, .done = again});
    };
    pulled = -approach;
    parts.hand.visible(true);
    parts.hand.alpha(0);
    untouched.clock().tween(parts.hand, pullSeconds / 3, {{Property::alpha, 1}});
    untouched.clock().tween(pulled, pullSeconds, pulls[int(orientation)],
                            {.ease = sineInOut, .update = pull, .done = release});
}
