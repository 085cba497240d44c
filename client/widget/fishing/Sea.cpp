#include "client/widget/fishing/Sea.h"

#include "client/assets.h"
#include "records/multiplayer/Fishing.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace multiplayer::fishing {

using namespace rules::fishing;

namespace {

Money clientTime() { return Ticker::current().elapsed() * 1000 / ticksPerSecond; }

const Kind& kindOf(const Sea::Fish& fish) { return kinds()[std::size_t(fish.kind)]; }

// Its clip passes once in a stroke of its tail, or in a thrust.
double strokesASecond(const Kind& kind) {
    return kind.surge > 0 ? 1 : std::clamp(1.1 * kind.speed / kind.length, 0.6, 2.);
}

}  // namespace

void drawAt(Canvas& canvas, const Texture& texture, Size size, Point at, Angle turn, double facing, Blend blend,
            double alpha) {
    Sprite sprite = texture.whole();
    sprite.x0 = sprite.y0 = -0.5f, sprite.x1 = sprite.y1 = 0.5f;
    sprite.alpha = float(alpha);
    const float wide = float(size.width * facing), high = float(size.height);
    canvas.draw(texture.page(), sprite,
                {wide * turn.cosine, wide * turn.sine, -high * turn.sine, high * turn.cosine, float(at.x), float(at.y)},
                blend);
}

Sea::Sea()
    : bullet(assets.gameAssetsManager.texture(shotPicture.key)), moving(scope(), everyTick, 0, [this] { advance(); }) {
    touchable(false);
    for (const Kind& kind : kinds()) pictures.push_back(assets.gameAssetsManager.frames(fishPicture(kind.name)));
    moving.start();
}

// ---- the view. A seat on the other side sees the sea mirrored.

void Sea::viewFrom(int own) { seat = own; }

Point Sea::seen(Position spot) const {
    const Position own = cannonOf(seat), first = cannonOf(1);
    return {own.x == first.x ? spot.x : seaWidth - spot.x, own.y == first.y ? spot.y : seaHeight - spot.y};
}

double Sea::seen(double angle) const {
    const Point from = seen(Position{0, 0}), to = seen(Position{std::cos(angle), std::sin(angle)});
    return std::atan2(to.y - from.y, to.x - from.x);
}

// ---- time. What was told with the least delay is nearest to the truth.

void Sea::follow(Money tableTime) {
    ahead = std::max(ahead.value_or(tableTime - clientTime()), tableTime - clientTime());
}

Money Sea::now() const { return clientTime() + ahead.value_or(0); }

void Sea::advance() {
    const Money time = now();
    const auto since = [time](Money start) { return double(time - start) / 1000; };
    std::erase_if(all, [&](Fish& one) {
        one.pose = poseOf(kindOf(one), one.way, since(one.start));
        one.startled = std::max(0., one.startled - 4. / ticksPerSecond);
        return !one.pose && time > one.start;
    });
    std::vector<std::pair<Shot, Fish>> hits;
    for (Shot& shot : shots) {
        if (shot.spent) continue;
        const Position at = flightOf(shot.seat, shot.angle, since(shot.at)).at;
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

void Sea::add(const Json& told) {
    const Fish fish{int(numberOf(field(told, "id"))), int(numberOf(field(told, "kind"), -1)),
                    int(numberOf(field(told, "way"), -1)), numberOf(field(told, "start"))};
    if (fish.kind < 0 || fish.kind >= int(kinds().size()) || fish.way < 0 || fish.way >= ways()) return;
    if (std::ranges::count(all, fish.id, &Fish::id) > 0) return;
    all.insert(std::ranges::upper_bound(all, fish.kind, std::greater(), &Fish::kind), fish);
}

std::optional<Sea::Fish> Sea::take(int id) {
    const auto found = std::ranges::find(all, id, &Fish::id);
    if (found == all.end()) return std::nullopt;
    const Fish taken = *found;
    all.erase(found);
    return taken;
}

// ---- shots

void Sea::shoot(Shot shot) { shots.push_back(shot); }

void Sea::end(int own, int number) {
    std::erase_if(shots, [&](const Shot& shot) { return shot.seat == own && shot.number == number; });
}

void Sea::endAll(int own) {
    std::erase_if(shots, [&](const Shot& shot) { return shot.seat == own; });
}

int Sea::flying(int own) const { return int(std::ranges::count(shots, own, &Shot::seat)); }

int Sea::powerFlying(int own) const {
    int power = 0;
    for (const Shot& shot : shots)
        if (shot.seat == own) power += shot.power;
    return power;
}

// ---- drawing

void Sea::drawFish(Canvas& canvas, const Fish& fish) const {
    const auto& clip = pictures[std::size_t(fish.kind)];
    if (!fish.pose || clip.empty()) return;
    const double strokes = double(now() - fish.start) / 1000 * strokesASecond(kindOf(fish));
    const Texture& picture = clip[std::size_t((strokes - std::floor(strokes)) * double(clip.size())) % clip.size()];
    if (!picture) return;
    const Point at = seen(fish.pose->at);
    const double ahead = seen(Position{1, 0}).x - seen(Position{0, 0}).x,
                 down = seen(Position{0, 1}).y - seen(Position{0, 0}).y;
    const bool upright = kindOf(fish).upright;
    const double facing = upright ? 1 : fish.pose->facing * ahead;
    const Angle tilt(fish.pose->tilt * ahead * down);
    drawAt(canvas, picture, picture.size(), at, tilt, facing, Blend::cover);
    if (fish.startled > 0) drawAt(canvas, picture, picture.size(), at, tilt, facing, Blend::add, 0.7 * fish.startled);
}

void Sea::draw(Canvas& canvas) const {
    for (const Fish& one : all) drawFish(canvas, one);
    if (!bullet) return;
    for (const Shot& shot : shots) {
        if (shot.spent) continue;
        const Flight flight = flightOf(shot.seat, shot.angle, double(now() - shot.at) / 1000);
        const double scale = 0.8 + 0.06 * shot.power;
        drawAt(canvas, bullet, {bullet.size().width * scale, bullet.size().height * scale}, seen(flight.at),
               Angle(seen(flight.angle)), 1, Blend::cover);
    }
}

}  // namespace multiplayer::fishing
