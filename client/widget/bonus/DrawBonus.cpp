#include "client/widget/bonus/DrawBonus.h"

#include "client/widget/put.h"

namespace {

constexpr double drawSuspense = 1.6;  // the seconds between the reply and the prize
constexpr Angle sway = Angle::radians(0.05);

}  // namespace

Node* DrawBonus::buildGame(Node& into, const BonusReply&) {
    const auto [wide, high] = bonusArt::drawHero.size;
    shaken = &into.make<Node>();
    shaken->at(bonusArt::centre.x, bonusArt::centre.y + 40);
    hero = &put(*shaken, bonusArt::drawHero, {-wide / 2, -high / 2 - 82, wide, high}, scope().clock());
    PictureButton& button = put(into, bonusArt::drawButton);
    button.tapped.connect(scope(), [this] { play(); });
    return &button;
}

void DrawBonus::start() {
    hero->rate(3 * bonusArt::drawHero.rate);
    shaken->rotation(-sway);
    scope().clock().tween(*shaken, 0.12, {{Tilt::rotation, sway}}, {.ease = sineInOut, .repeat = -1, .back = true});
}

void DrawBonus::halt() {
    scope().clock().purgeTweens(*shaken);
    shaken->rotation({});
    hero->rate(bonusArt::drawHero.rate);
}

bool DrawBonus::aimAt(const BonusReply& result) {
    if (!result.prize) return false;
    scope().clock().after(drawSuspense, [this, prize = *result.prize] {
        halt();
        finish(prize);
    });
    return true;
}
