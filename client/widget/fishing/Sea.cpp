/*
 * Computes where fish and shots are from the table's time and finds out which shots hit.
 * Everything is stored and compared in the table's coordinates; `asSeen` converts only for the
 * player's view. On each tick, `advance` renews the poses, then tests the shots against them and
 * reports hits through `struck`. A hit removes neither fish nor shot: `haul` and `removeShot` do
 * that.
 */
#include "client/widget/fishing/Sea.h"

#include "client/assets.h"
#include "records/multiplayer/Fishing.h"

#include <algorithm>
#include <cmath>

namespace multiplayer::fishing {

using namespace rules::fishing;

namespace {

constexpr Milliseconds haulTime = 700;

// Multiplies before dividing, since whole-number division would otherwise drop the fractions of a
// second.
Milliseconds clientTime() { return Ticker::current().elapsed() * 1000 / ticksPerSecond; }

const Kind& kindOf(const Sea::Fish& fish) { return kinds()[std::size_t(fish.kind)]; }

// Returns how often a second the fish swings its tail, or thrusts if it swims in thrusts.
double strokesASecond(const Kind& kind) {
    return kind.surge > 0 ? 1 : std::clamp(1.1 * kind.speed / kind.length, 0.6, 2.);
}

}  // namespace

Sea::Sea() : moving(scope(), everyTick, 0, [this] { advance(); }) {
    touchable(false);
    // Seats count from 1, so `bullets[0]` stays empty.
    for (int each = 1; each <= seats; ++each)
        bullets[each] = assets.gameAssetsManager.texture(numbered(shotPicture.key, each));
    moving.start();
}

// ---- the view. A seat on the other side sees the sea mirrored.

void Sea::viewFrom(int own) { seat = own; }

// An axis is mirrored if the own cannon differs from seat 1's on it. Mirroring twice gives the old
// place, which is why the same function converts back.
Point Sea::asSeen(Position spot) const {
    const Position own = cannonOf(seat), first = cannonOf(1);
    return {own.x == first.x ? spot.x : seaWidth - spot.x, own.y == first.y ? spot.y : seaHeight - spot.y};
}

// Converts two points and measures the direction between them, which covers each way of mirroring.
// If only x is mirrored, 0 becomes pi.
double Sea::asSeen(double angle) const {
    const Point from = asSeen(Position{0, 0}), to = asSeen(Position{std::cos(angle), std::sin(angle)});
    return std::atan2(to.y - from.y, to.x - from.x);
}

// ---- time. Of all times that the server has sent, the one that came with the least delay is the most exact.

void Sea::syncTime(Milliseconds tableTime) {
    // A delay makes the difference too small, so the largest is the best. If the true offset is
    // 5000, delays of 80 and 30 give 4920 and 4970, and 4970 stays. After the first message the
    // offset can only grow, so the time doesn't jump back.
    timeOffset = std::max(timeOffset.value_or(tableTime - clientTime()), tableTime - clientTime());
}

Milliseconds Sea::now() const { return clientTime() + timeOffset.value_or(0); }

void Sea::advance() {
    const Milliseconds time = now();
    const auto since = [time](Milliseconds start) { return double(time - start) / 1000; };
    std::erase_if(all, [&](Fish& one) {
        one.pose = poseOf(kindOf(one), one.way, since(one.start));
        one.startled = std::max(0., one.startled - 4. / ticksPerSecond);
        // No pose after the start means that the fish has left; before the start, it is still to
        // come and has to stay.
        return !one.pose && time > one.start;
    });
    std::erase_if(hauled, [&](const Hauled& one) { return time - one.since >= haulTime; });
    // The hits are sent after the loop, as copies, because a receiver may call `haul` or
    // `removeShot`, which change the lists being searched.
    std::vector<std::pair<Shot, Fish>> hits;
    for (Shot& shot : shots) {
        if (shot.spent) continue;
        const Position at = flightOf(shot.seat, shot.angle, since(shot.at)).at;
        // If several fish are hit, the first in the list counts, which is the one with the highest
        // kind.
        const auto target =
            std::ranges::find_if(all, [&](const Fish& one) { return one.pose && strikes(at, kindOf(one), *one.pose); });
        if (target == all.end()) continue;
        shot.spent = true;
        target->startled = 1;
        hits.emplace_back(shot, *target);
    }
    for (const auto& [shot, fish] : hits) struck(shot, fish);
}

// ---- fish

void Sea::add(const Fish& fish) {
    // Kind and way have to be checked here, because later code uses the kind as an index without a
    // check.
    if (fish.kind < 0 || fish.kind >= int(kinds().size()) || fish.way < 0 || fish.way >= ways()) return;
    if (std::ranges::count(all, fish.id, &Fish::id) > 0) return;
    // Keeps the kinds in falling order; a fish goes behind those of its own kind.
    all.insert(std::ranges::upper_bound(all, fish.kind, std::greater(), &Fish::kind), fish);
}

std::optional<Sea::Fish> Sea::haul(int id) {
    const auto found = std::ranges::find(all, id, &Fish::id);
    if (found == all.end()) return std::nullopt;
    const Fish taken = *found;
    all.erase(found);
    // `advance` doesn't touch the copy, so the fish leaves the water from where it was caught. One
    // that hasn't appeared yet goes without a farewell.
    if (taken.pose) hauled.push_back({taken, now()});
    return taken;
}

// ---- shots

void Shot::read(const Fields& fields) {
    fields("seatindex", seat)("shot", number)("power", power, mostPower)("angle", angle)("at", at);
    power = std::max(1, power);
}

void Sea::shoot(Shot shot) { shots.push_back(shot); }

void Sea::removeShot(int own, int number) {
    std::erase_if(shots, [&](const Shot& shot) { return shot.seat == own && shot.number == number; });
}

void Sea::removeShots(int own) {
    std::erase_if(shots, [&](const Shot& shot) { return shot.seat == own; });
}

// Spent shots count here and in `powerInFlight` until they are removed.
int Sea::shotsInFlight(int own) const { return int(std::ranges::count(shots, own, &Shot::seat)); }

int Sea::powerInFlight(int own) const {
    int power = 0;
    for (const Shot& shot : shots)
        if (shot.seat == own) power += shot.power;
    return power;
}

// ---- drawing

// Draws a fish. `share`: how much of a caught fish's way out of the water is over. On this way it struggles and
// shrinks.
void Sea::drawFish(Canvas& canvas, const Fish& fish, double share) const {
    if (!fish.pose) return;
    const Kind& kind = kindOf(fish);
    const Point origin = asSeen(Position{0, 0}), unit = asSeen(Position{1, 1});
    // Each is 1, or -1 if that axis is mirrored. Mirroring one axis reverses the tilt; mirroring
    // both leaves it as it is, and `facing` does the rest.
    const double across = unit.x - origin.x, down = unit.y - origin.y;
    const double strokes = double(now() - fish.start) / 1000 * strokesASecond(kind) * (share > 0 ? 3 : 1);
    const double shake = share > 0 ? 0.3 * std::sin(40 * share) : 0;
    // A caught fish first grows to 1.15 of its size, then shrinks to nothing. Both formulas give
    // 1.15 at a share of 0.5, so the size doesn't jump.
    clips.draw(canvas, fish.kind, strokes,
               {.at = asSeen(fish.pose->at),
                .tilt = Direction(Angle::radians(fish.pose->tilt * across * down + shake)),
                .facing = kind.upright ? 1 : fish.pose->facing * across,
                .scale = share < 0.5 ? 1 + 0.3 * share : 2.3 * (1 - share),
                .alpha = std::min(1., 3 * (1 - share)),
                .glow = std::max(0.7 * fish.startled, share > 0 ? 0.5 * (1 - share) : 0)});
}

void Sea::draw(Canvas& canvas) const {
    for (const Fish& one : all) drawFish(canvas, one);
    for (const auto& [fish, since] : hauled) drawFish(canvas, fish, double(now() - since) / haulTime);
    for (const Shot& shot : shots) {
        if (shot.spent) continue;
        const Flight flight = flightOf(shot.seat, shot.angle, double(now() - shot.at) / 1000);
        const Texture& bullet = bullets[shot.seat];
        const double scale = 0.8 + 0.06 * shot.power;
        drawAt(canvas, bullet, {bullet.size().width * scale, bullet.size().height * scale}, asSeen(flight.at),
               Direction(Angle::radians(asSeen(flight.angle))));
    }
}

}  // namespace multiplayer::fishing
