/*
 * Keeps a list of nets and one of coins, each entry with the tick at which it starts. `draw` works
 * out size, place and opacity from the entry's age alone, while a timer removes entries whose time
 * is over.
 */
#include "client/widget/fishing/NetsAndCoins.h"

#include "client/assets.h"
#include "records/multiplayer/Fishing.h"

#include <algorithm>
#include <cmath>

namespace multiplayer::fishing {

namespace {

constexpr double netSeconds = 0.5, coinSeconds = 0.9;

// Returns the share of the effect that is over: 1 at its end, and below 0 for a coin that is still
// waiting.
double passed(std::int64_t since, double seconds) {
    return double(Ticker::current().now() - since) / (seconds * ticksPerSecond);
}

}  // namespace

NetsAndCoins::NetsAndCoins()
    : net(assets.gameAssetsManager.texture(netPicture.key)),
      coin(assets.gameAssetsManager.frames(coinPicture.key)),
      fading(scope(), everyTick, 0, [this] { advance(); }) {
    touchable(false);
    fading.start();
}

void NetsAndCoins::castNet(Point at, double size) { nets.push_back({at, size, at.x + at.y, Ticker::current().now()}); }

// Lets coins leap up from the fish and fall to the cannon, one after another.
void NetsAndCoins::pourCoins(Point from, Point to, int count) {
    for (int i = 0; i < count; ++i) {
        // Successive coins are 2.4 radians apart, close to the golden angle, and the distance
        // grows with the root: 24, 33, then 42 for the fifth. This spreads any number of them
        // evenly.
        const double turn = 2.4 * i, reach = 24 + 9 * std::sqrt(i);
        const Point start{from.x + reach * std::cos(turn), from.y + reach * std::sin(turn)};
        coins.push_back({start,
                         {(start.x + to.x) / 2 + 50 * std::cos(turn), std::min(start.y, to.y) - 60},
                         to,
                         Ticker::current().now() + 2 * i});
    }
}

// Coins that are still waiting count too, and a place appears once for each coin.
std::vector<Point> NetsAndCoins::coinTargets() const {
    std::vector<Point> goals;
    for (const Coin& one : coins) goals.push_back(one.to);
    return goals;
}

void NetsAndCoins::advance() {
    std::erase_if(nets, [](const Net& one) { return passed(one.since, netSeconds) >= 1; });
    std::erase_if(coins, [](const Coin& one) { return passed(one.since, coinSeconds) >= 1; });
}

void NetsAndCoins::draw(Canvas& canvas) const {
    for (const Net& one : nets) {
        // The net opens from 45% to its full size in the first 0.2 seconds and fades during the
        // last 0.2.
        const double time = passed(one.since, netSeconds),
                     open = one.size * (0.45 + 0.55 * quadOut(std::min(1., 2.5 * time)));
        drawAt(canvas, net, {open, open}, one.at, Direction(Angle::radians(one.turn)), 1,
               std::min(1., 2.5 * (1 - time)));
    }
    for (const Coin& one : coins) {
        const double time = passed(one.since, coinSeconds), left = 1 - time;
        // Waiting coins have to be skipped before `time` is converted to an unsigned index below.
        if (time < 0 || coin.empty()) continue;
        // A quadratic curve that `crest` pulls upwards without lying on it. From y = 200 to 500
        // the crest is at 140, and halfway the coin is at 245.
        const auto along = [&](double a, double b, double c) {
            return left * left * a + 2 * left * time * b + time * time * c;
        };
        const Texture& face = coin[std::size_t(time * 24) % coin.size()];
        drawAt(canvas, face, face.size(),
               {along(one.from.x, one.crest.x, one.to.x), along(one.from.y, one.crest.y, one.to.y)});
    }
}

}  // namespace multiplayer::fishing
