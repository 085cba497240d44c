#include "client/widget/cards/Squeeze.h"

#include "engine/display/fingertip.h"

#include <cmath>

namespace {

constexpr Rect clipWindow{-127.5, -128.5, 255, 257};  // high enough for a card that stands on its corner
constexpr double turnSeconds = 0.5;
// The card's edge lifts by `inviteHeight` to invite the player. That shows only the blank margin of the face.
constexpr double inviteAfter = 4, inviteSeconds = 0.5, inviteHeight = 20;

}  // namespace

Squeeze::Squeeze(Parts parts, Size card)
    : parts(parts),
      card(card),
      cornerCover(parts.front.make<Quad>(0, 0)),
      shadow(parts.window.make<PeelShadow>()),
      untouched(parts.body.scope()) {
    parts.window.clipRect(clipWindow);
    letGo();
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
    if (ended && !dragged && !turning.running()) turn();
    letGo();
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
    inviteLater();
}

void Squeeze::lieFlat() {
    show({});
    parts.front.visible(false);
    parts.back.raise();
}

void Squeeze::inviteLater() {
    untouched.renew();
    untouched.clock().after(inviteAfter, [this] {
        lifted = 0;
        untouched.clock().tween(lifted, inviteSeconds, inviteHeight,
                                {.repeat = 1,
                                 .back = true,
                                 .update = [this] { show(peel(orientation, lifted, card)); },
                                 .done = [this] { letGo(); }});
    });
}
