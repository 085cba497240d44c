/*
 * Draws the whole spin from one number: a tween takes `remaining` evenly from 1 to 0, and at each
 * update placeTop() works out position, tilt and turn from it alone. reveal() must set `front`
 * before that, because turnSides() measures all angles from this side. When the spin is over, the
 * result is announced, and the widget is hidden before `done` is called.
 */
#include "client/widget/casino/dice/SpinningTop.h"

#include "client/widget/casino/dice/pieces.h"
#include "client/widget/casino/sounds.h"

#include <cmath>
#include <numbers>

namespace tables {

namespace {

constexpr double fullTurn = 2 * std::numbers::pi;
constexpr double spinSeconds = 5, spinTurns = 14, restingTilt = 0.42, shownSeconds = 1.2;

Node& putDish(Node& into, const TopSpec& spec) {
    auto& widget = into.make<Node>();
    widget.visible(false);
    putByMiddle(widget, spec.dish, spec.tip);
    return widget;
}

}  // namespace

SpinningTop::SpinningTop(const TopSpec& spec, const DiceSpec& dice, ShowPlace place)
    : spec(spec),
      dice(dice),
      widget(putDish(place.front, spec)),
      top(widget.make<Node>()),
      sign(widget.make<Node>()),
      clock(widget.scope().clock()) {
    constexpr double overlap = 26;  // how far the round foot and crown reach over the edges of the sides
    // The tip of the foot is the origin, so the top tilts about it. The lower edge of the sides
    // lies 26 below the upper edge of the foot.
    const double waist = overlap - spec.foot.height - spec.side.height / 2.;
    putByMiddle(top, spec.foot, {0, -spec.foot.height / 2.});
    for (const Name face : dice.faces) sides.push_back(&putFace(top, spec.side, face, {0, waist}));
    putByMiddle(top, spec.crown, {0, waist - (spec.side.height + spec.crown.height) / 2. + overlap});
}

void SpinningTop::reveal(const DrawResult& drawn, Done done) {
    const std::string face = std::get<Throw>(drawn.result).faces.front();
    const auto side = std::ranges::find(dice.faces, face);
    // A face that the dice don't have can't be shown, so the round goes on without a spin.
    if (side == dice.faces.end()) return done();

    front = double(side - dice.faces.begin());
    remaining = 1;
    placeTop();
    widget.visible(true);
    playSound("spin");
    clock.tween(remaining, spinSeconds, 0, {.ease = linear, .update = [this] { placeTop(); }});
    clock.after(spinSeconds + 0.3, [this, face, done = std::move(done)] {
        const double heard = announce(sign, spec.result, face, {spec.tip.x - 220, spec.tip.y - 250});
        clock.after(heard + shownSeconds, [this, done] {
            widget.visible(false);
            sign.clear();
            done();
        });
    });
}

// Draws the top at its present moment. It moves in a shrinking circle, and sways more and more as it gets slower.
void SpinningTop::placeTop() {
    constexpr double dropShare = 0.06, dropHeight = 420, wander = 110;
    // The fall takes the first 6 percent of the spin, 0.3 seconds. Halfway through it the top is
    // still 315 of 420 above the dish, so it falls faster and faster.
    const double gone = 1 - remaining, falling = std::max(0., 1 - gone / dropShare), round = fullTurn * 2.5 * remaining;
    top.at(spec.tip.x + wander * remaining * std::sin(round),
           spec.tip.y + 0.3 * wander * remaining * std::cos(round) - dropHeight * falling * (2 - falling));
    const double tilt =
        restingTilt * (0.08 + 0.92 * std::pow(gone, 4)) * std::cos(fullTurn * 7 * std::pow(remaining, 1.4));
    top.rotation(Angle::radians(tilt));
    // The square lets the spin run out gently: 14 turns are left at the start, 3.5 at half time
    // and none at the end, where the front side faces the player exactly.
    turnSides(fullTurn * spinTurns * remaining * remaining);
}

// Draws the sides. The more a side is turned towards the player, the wider and brighter it is.
void SpinningTop::turnSides(double turned) {
    for (std::size_t i = 0; i < sides.size(); ++i) {
        const double angle = turned + fullTurn * (double(i) - front) / double(sides.size()), facing = std::cos(angle);
        Image& side = *sides[i];
        // Hides the sides that face away, whose width would be zero or negative.
        side.visible(facing > 0.01);
        side.x(spec.side.width / 2. * std::sin(angle));
        side.scaleX(facing * spec.side.width / side.texture().size().width);
        // Gives red, green and blue the same value, from 114 at the edge to 255 in front, so no
        // channel spills into the next.
        side.colour(0x010101 * unsigned(255 * (0.45 + 0.55 * std::abs(facing))));
    }
}

}  // namespace tables
