/*
 * Shows turning rays with coins falling over them, clipped to the given size. The constructor
 * makes the coins and spreads them out; `build` starts the endless turn and the timer that calls
 * `rain`. A coin that has passed the lower edge goes back through `throwIn`, so the same clips
 * serve again.
 */
#include "client/widget/Glory.h"

#include "client/widget/put.h"
#include "engine/motion/Random.h"
#include "records/skins/awards.h"

#include <numbers>

namespace {

constexpr double turnSeconds = 24;

}  // namespace

Glory::Glory(double width, double height, int count)
    : wide(width), high(height), rays(put(*this, cashAward.rays)), raining(scope(), everyTick, 0, [this] { rain(); }) {
    clipRect(Rect{0, 0, wide, high});
    touchable(false);
    rays.centrePivot();
    rays.at(wide / 2, high / 2);
    const auto [coinWide, coinHigh] = cashAward.coin.size;
    for (int i = 0; i < count; ++i) {
        auto& clip = put(*this, cashAward.coin, {0, 0, coinWide, coinHigh}, scope().motion());
        throwIn(coins.emplace_back(Coin{&clip, 0}));
        // Replaces the height that `throwIn` has just set. If `high` is 500, the coins start
        // between -1000 and 0, so they don't all arrive together.
        clip.y(-randomUnit() * 2 * high);
    }
}

void Glory::build() {
    scope().motion().tween(rays, turnSeconds, {{Property::rotation, 2 * std::numbers::pi}},
                           {.ease = linear, .repeat = -1});
    raining.start();
}

void Glory::throwIn(Coin& coin) {
    coin.clip->at(randomUnit() * wide - coin.clip->width() / 2, -coin.clip->height());
    coin.clip->frame(randomBelow(std::max(1, coin.clip->frames())));
    coin.fall = 4 + 6 * randomUnit();
}

void Glory::rain() {
    for (Coin& coin : coins) {
        coin.clip->y(coin.clip->y() + coin.fall);
        if (coin.clip->y() > high) throwIn(coin);
    }
}
