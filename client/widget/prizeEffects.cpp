/*
 * Provides the effects for a big win: a rain of coins, a backdrop with turning rays, and figures
 * that rise into view. `CoinRain` reuses a fixed set of coins, throwing each in again at the top
 * once it has left the area. `PrizeScene` stacks backdrop, rays and rain, while `celebrate` lays a
 * rain of its own over a node and removes it after a few seconds.
 */
#include "client/widget/prizeEffects.h"

#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/motion/Random.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr double turnSeconds = 24;
constexpr Money bigWin = 5, hugeWin = 20;  // times the stake
constexpr double fewestCoins = 14;         // even over a narrow area
constexpr double rainSeconds = 3, endsSeconds = 0.6;
constexpr double coinsPerArea = 5.5e-5;
constexpr double farthest = 0.55, nearest = 2.3;  // scale of coins
constexpr double enterSeconds = 0.7;

}  // namespace

CoinRain::CoinRain(double width, double height, int count, const CashAwardSkin& skin)
    : wide(width), high(height), raining(scope(), everyTick, 0, [this] { rain(); }) {
    clipRect(Rect{0, 0, wide, high});
    touchable(false);
    const auto rainOf = [this](const ClipArt& thing, int many) {
        for (int i = 0; i < many; ++i) {  // the first coins are far away, the last ones close; only a few are close
            // The fourth power keeps most coins small: halfway through, the scale is 0.55 + 1.75 *
            // 0.0625, or about 0.66, and only the last few come near 2.3. As these are added last,
            // they also fall in front.
            const double depth = double(i) / many, scale = farthest + (nearest - farthest) * std::pow(depth, 4);
            const Area size{0, 0, thing.size.width * scale, thing.size.height * scale};
            auto& clip = put(*this, thing, size, scope().clock());
            throwIn(coins.emplace_back(Coin{&clip, 0}));
            // Replaces the height set by `throwIn`, so that the coins start up to two heights
            // above the area and don't arrive all at once.
            clip.y(-randomUnit() * 2 * high);
        }
    };
    // With a second kind of thing to rain, the count is shared: of 33, 16 are of that kind and 17
    // are coins.
    const int own = skin.shower ? count / 2 : 0;
    rainOf(skin.coin, count - own);
    rainOf(skin.shower, own);
}

void CoinRain::throwIn(Coin& coin) {
    // The middle of the coin falls somewhere within the width, and its lower edge starts at the
    // top.
    coin.clip->at(randomUnit() * wide - coin.clip->width() / 2, -coin.clip->height());
    // The lower limit of 1 covers a clip without frames, which would leave nothing to draw a
    // number from.
    coin.clip->frame(randomBelow(std::max(1, coin.clip->frames())));
    // Larger coins fall faster, which makes them look nearer. At the normal height a coin falls 4
    // to 8 units per step, at four times that height 8 to 16.
    coin.fall = (4 + 4 * randomUnit()) * std::sqrt(coin.clip->height() / cashAward.coin.size.height);
}

void CoinRain::rain() {
    for (Coin& coin : coins) {
        coin.clip->y(coin.clip->y() + coin.fall);
        if (coin.clip->y() > high) throwIn(coin);
    }
}

PrizeBackdrop::PrizeBackdrop(double width, double height, const Picture& scene) {
    clipRect(Rect{0, 0, width, height});
    touchable(false);
    const auto [wide, high] = Stage::size;
    // The scene keeps the size of the stage, centred and resting on the lower edge. If the area is
    // 200 narrower than the stage, x is -100 and the clip cuts 100 off each side.
    put(*this, scene, {(width - wide) / 2, height - high, wide, high});
}

void PrizeBackdrop::build() {
    alpha(0);
    scope().clock().tween(*this, 0.3, {{Property::alpha, 1}});
}

PrizeScene::PrizeScene(double width, double height, int coins, const CashAwardSkin& skin) {
    // The order of creation is the order of depth: backdrop, rays, then coins in front.
    make<PrizeBackdrop>(width, height, skin.backdrop);
    rays = &put(*this, skin.rays);
    clipRect(Rect{0, 0, width, height});
    touchable(false);
    rays->centrePivot();
    rays->at(width / 2, height / 2);
    make<CoinRain>(width, height, coins, skin);
}

void PrizeScene::build() {
    // The pivot was put in the middle beforehand, so the rays turn on the spot, once every 24
    // seconds without end.
    scope().clock().tween(*rays, turnSeconds, {{Tilt::rotation, Angle::turns(1)}}, {.ease = linear, .repeat = -1});
}

Cheerers::Cheerers(double foot, const CashAwardSkin& skin) {
    touchable(false);
    // The positions are given for a foot at the lower edge of the stage; with the foot 100 higher,
    // each figure moves up by 100.
    for (const Placed& guest : {skin.hero, skin.companion})
        if (guest.picture) put(*this, guest).y(guest.at.y + foot - Stage::size.height);
}

void Cheerers::build() {
    for (const auto& guest : children()) {
        // The final height is read before the figure is moved down by its own height, from where
        // it rises back.
        const double there = guest->y();
        guest->y(there + guest->height());
        scope().clock().tween(*guest, enterSeconds, {{Property::y, there}}, {.ease = sineOut});
    }
}

void celebrate(Node& over, Money won, Money staked, const Area& there, const CashAwardSkin& skin) {
    // Without a stake there is nothing to measure the win by, and less than five times the stake
    // gets no rain.
    if (staked <= 0 || won < bigWin * staked) return;
    const auto [left, top, width, height] = there;
    // An area of 1000 by 600 gets 33 coins, or 82 for a win of at least 20 stakes. One of 400 by
    // 300 would get only 6.6, so the minimum of 14 applies.
    const double coins = std::max(fewestCoins, width * height * coinsPerArea);
    auto& rain = over.make<CoinRain>(width, height, int(won < hugeWin * staked ? coins : 2.5 * coins), skin);
    rain.at(left, top);
    // The timer and the fade hold a reference to the rain, so they run in its own scope rather
    // than in that of `over`.
    rain.scope().clock().after(rainSeconds, [&rain] {
        rain.scope().clock().tween(rain, endsSeconds, {{Property::alpha, 0}}, {.done = [&rain] { rain.dispose(); }});
    });
}
