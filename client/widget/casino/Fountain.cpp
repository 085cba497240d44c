#include "client/widget/casino/Fountain.h"

#include "client/widget/put.h"
#include "engine/motion/Random.h"
#include "records/skins/awards.h"
#include "records/tables/TableSpec.h"

#include <algorithm>
#include <cmath>

namespace tables {

namespace {

constexpr double gravity = 0.2, above = 30;  // `above`: how far coins leap above the field
constexpr double smallest = 0.28, largest = 0.62;
constexpr double glowSeconds = 0.5;

Area lightOf(const Area& field) {
    return {field.x - haloReach, field.y - haloReach, field.width + 2 * haloReach, field.height + 2 * haloReach};
}

}  // namespace

Fountain::Fountain(const Area& field)
    : field(field), halo(put(*this, wonHalo, lightOf(field))), flying(scope(), everyTick, 0, [this] { fly(); }) {
    touchable(false);
    halo.alpha(0.55);
    scope().clock().tween(halo, glowSeconds, {{Property::alpha, 1}}, {.repeat = -1, .back = true});
    constexpr double narrow = 100;  // on a narrower field, coins would cover the neighbours
    const int count = field.width < narrow ? 0 : std::clamp(int(field.width / 12), 5, 16);
    for (int i = 0; i < count; ++i) {
        const double scale = std::lerp(smallest, largest, randomUnit());
        const auto [width, height] = cashAward.coin.size;
        Coin& coin = coins.emplace_back(
            Coin{&put(*this, cashAward.coin, {0, 0, width * scale, height * scale}, scope().clock()), 0, 0});
        throwUp(coin);
        // Lets each coin start at another height, so that they don't leap all at once.
        coin.clip->y(coin.clip->y() + coin.rise * i);
    }
}

void Fountain::moveTo(const Area& to, double seconds) {
    field = to;
    const Area light = lightOf(field);
    scope().clock().tween(halo, seconds,
                          {{Property::x, light.x},
                           {Property::y, light.y},
                           {Property::width, light.width},
                           {Property::height, light.height}});
}

// Starts a coin at the upper edge of the field, so that it doesn't cover the texts on the field.
void Fountain::throwUp(Coin& coin) {
    const double across = randomUnit();
    coin.clip->at(field.x + field.width * across - coin.clip->width() / 2, field.y - coin.clip->height() / 2);
    coin.clip->frame(randomBelow(std::max(1, coin.clip->frames())));
    coin.rise = std::sqrt(2 * gravity * above * std::lerp(0.3, 1, randomUnit()));
    coin.aside = across - 0.5;
}

void Fountain::fly() {
    for (Coin& coin : coins) {
        const double rim = field.y - coin.clip->height() / 2;
        coin.clip->at(coin.clip->x() + coin.aside, coin.clip->y() - coin.rise);
        coin.clip->visible(coin.clip->y() <= rim);
        coin.rise -= gravity;
        if (coin.rise < 0 && coin.clip->y() > rim) throwUp(coin);
    }
}

}  // namespace tables
