#include "client/widget/casino/Fountain.h"

#include "client/widget/put.h"
#include "engine/motion/Random.h"
#include "records/skins/awards.h"
#include "records/tables/TableSpec.h"

#include <algorithm>
#include <cmath>

namespace tables {

namespace {

constexpr double gravity = 0.16, lowest = 45, highest = 125;  // a coin's leap
constexpr double smallest = 0.28, largest = 0.62;             // its scale
constexpr double raySeconds = 0.5;

}  // namespace

Fountain::Fountain(const Area& field) : field(field), flying(scope(), everyTick, 0, [this] { fly(); }) {
    touchable(false);
    const double rise = wonBeam.size.height;
    auto& beam = put(*this, wonBeam, {field.x, field.y + field.height * 0.7 - rise, field.width, rise});
    beam.alpha(0.5);
    scope().motion().tween(beam, raySeconds, {{Property::alpha, 1}}, {.repeat = -1, .back = true});
    const int count = std::clamp(int(field.width / 16), 5, 12);
    for (int i = 0; i < count; ++i) {
        const double scale = std::lerp(smallest, largest, randomUnit());
        const auto [width, height] = cashAward.coin.size;
        Coin& coin = coins.emplace_back(
            Coin{&put(*this, cashAward.coin, {0, 0, width * scale, height * scale}, scope().motion()), 0, 0});
        throwUp(coin);
        coin.clip->y(coin.clip->y() + i * highest / count);  // they don't all leap at once
    }
}

void Fountain::throwUp(Coin& coin) {
    const double out = randomUnit() - 0.5;
    coin.clip->at(field.x + field.width * (0.5 + out * 0.6) - coin.clip->width() / 2, field.y + field.height * 0.7);
    coin.clip->frame(randomBelow(std::max(1, coin.clip->frames())));
    coin.rise = std::sqrt(2 * gravity * std::lerp(lowest, highest, randomUnit()));
    coin.aside = out * field.width * 0.012;
}

void Fountain::fly() {
    for (Coin& coin : coins) {
        coin.clip->at(coin.clip->x() + coin.aside, coin.clip->y() - coin.rise);
        coin.rise -= gravity;
        if (coin.rise < 0 && coin.clip->y() > field.y + field.height * 0.7) throwUp(coin);
    }
}

}  // namespace tables
