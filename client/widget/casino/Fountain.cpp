#include "client/widget/casino/Fountain.h"

#include "client/widget/put.h"
#include "engine/motion/Random.h"
#include "records/skins/awards.h"
#include "records/tables/TableSpec.h"

#include <algorithm>
#include <cmath>

namespace tables {

namespace {

constexpr double gravity = 0.2, above = 75;        // how far coins and light rise over the field
constexpr double smallest = 0.32, largest = 0.78;  // a coin's scale
constexpr double raySeconds = 0.5;

}  // namespace

Fountain::Fountain(const Area& field) : field(field), flying(scope(), everyTick, 0, [this] { fly(); }) {
    touchable(false);
    auto& beam = put(*this, wonBeam, {field.x, field.y - above, field.width, above + field.height * 0.9});
    beam.alpha(0.5);
    scope().motion().tween(beam, raySeconds, {{Property::alpha, 1}}, {.repeat = -1, .back = true});
    const int count = std::clamp(int(field.width / 10), 6, 20);
    for (int i = 0; i < count; ++i) {
        const double scale = std::lerp(smallest, largest, randomUnit());
        const auto [width, height] = cashAward.coin.size;
        Coin& coin = coins.emplace_back(
            Coin{&put(*this, cashAward.coin, {0, 0, width * scale, height * scale}, scope().motion()), 0, 0});
        throwUp(coin);
        coin.clip->y(coin.clip->y() + i * field.height / count);  // they don't all leap at once
    }
}

void Fountain::throwUp(Coin& coin) {
    const double out = randomUnit() - 0.5;
    coin.clip->at(field.x + field.width * (0.5 + out * 0.6) - coin.clip->width() / 2, field.y + field.height * 0.7);
    coin.clip->frame(randomBelow(std::max(1, coin.clip->frames())));
    coin.rise = std::sqrt(2 * gravity * (field.height * 0.7 * std::lerp(0.6, 1, randomUnit()) + above * randomUnit()));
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
