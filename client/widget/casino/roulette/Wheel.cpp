/*
 * Plays a roulette round as a queue of steps: the wheel slides in, the ball runs, the number is
 * shown and called, and the wheel slides out. Meanwhile a timer advances `BallRun` tick by tick
 * and copies its angles and places to the pictures. The queue waits for the ball through `rested`,
 * which `frame` calls when the run reports rest. Apart from this queue, `follow` moves the marker
 * as the bets are settled.
 */
#include "client/widget/casino/roulette/Wheel.h"

#include "client/widget/casino/sounds.h"
#include "client/widget/put.h"
#include "engine/motion/Random.h"

#include <algorithm>
#include <cmath>

namespace tables {

namespace {

constexpr Spot centre{480, 360};
// Scaling starts at the widget's origin, so its place makes up for the growth: `shownY` is 1200 *
// (1 - 1.05) = -60, and a point at y 1200 stays there, since 1200 * 1.05 - 60 = 1200.
constexpr double size = 1.05, hiddenY = -680, shownY = 1200 * (1 - size);
constexpr double slideSeconds = 1.2, throwAfter = 2.2, ballHeardAfter = 0.5, callAfter = 1.2, pause = 0.3;
constexpr double markerFrom = -300, retrieveSeconds = 1;
constexpr Spot shadowFalls{6, 10};

Image& putCentred(Node& into, const Art& art, double scale = 1) {
    const double width = art.width * scale, height = art.height * scale;
    auto& image = put(into, pictureOf(art), {centre.x, centre.y, width, height});
    // The pivot is measured in the texture's own size, not in the drawn one, so that the picture
    // turns about its middle at any scale.
    image.pivot(image.texture().size().width / 2, image.texture().size().height / 2);
    return image;
}

// Zero is called by its number alone. Otherwise a pair adds the word that wins, or none if neither
// does: 7 with winning `red` and `odd` gives "sound 7", "sound red" and "sound odd".
std::vector<std::string> callsOf(int number, const DrawResult& drawn) {
    std::vector<std::string> calls{"sound " + std::to_string(number)};
    if (number == 0) return calls;
    for (const auto& [one, other] : {std::pair{"red", "black"}, {"odd", "even"}})
        if (drawn.wins(one) || drawn.wins(other))
            calls.push_back(std::string("sound ") + (drawn.wins(one) ? one : other));
    return calls;
}

}  // namespace

Wheel::Wheel(const WheelSpec& spec, ShowPlace place)
    : spec(spec),
      place(place),
      widget(place.front.make<Node>()),
      scope(widget.scope()),
      steps(scope),
      run(spec),
      frames(scope, everyTick, 0, [this] { frame(); }),
      backdrop(widget.make<Node>()),
      winner(widget.make<Node>()) {
    widget.touchAsOne(true);
    widget.scale(size);
    // Keeps the middle in place despite the scale: 480 * 1.05 - 24 = 480.
    widget.at(centre.x * (1 - size), hiddenY);
    widget.visible(false);
    backdrop.at(centre.x, centre.y);
    // The order of these calls is the order of depth: the ball must come after the ring and its
    // shadow, but before the rim.
    ring = &putCentred(widget, spec.ring);
    putCentred(widget, spec.bowl);
    auto& shade = putCentred(widget, spec.ball, spec.ballScale);
    shade.colour(0x000000);
    shade.alpha(0.4);
    shadow = &shade;
    ball = &putCentred(widget, spec.ball, spec.ballScale);
    putCentred(widget, spec.rim);
    // `winner` is a reference and was made before the pictures, so it has to be raised above them.
    winner.raise();
    winner.at(centre.x, centre.y);
}

void Wheel::reveal(const DrawResult& drawn, Done done) {
    const auto number = std::get<Pocket>(drawn.result).number;
    // For a number that the wheel doesn't have, the round goes on at once without the show.
    if (!std::ranges::count(spec.pockets, number)) return done();

    // The slide takes 1.2 of these 2.2 seconds, so the wheel stands in place for a second before
    // the throw.
    steps.then([this](Done next) { showWheel(), next(); }).wait(throwAfter);
    // Hands on `next` instead of calling it, so the queue stands still until the ball rests,
    // however long that takes.
    steps.then([this, number](Done next) { startSpin(int(number), std::move(next)); });
    steps.then([this, number](Done next) { showNumber(int(number)), next(); }).wait(callAfter);
    // Waiting for the length of the words and a pause keeps the calls from overlapping.
    for (const std::string& words : callsOf(int(number), drawn))
        steps.then([words](Done next) { playSound(words), next(); }).wait(secondsOf(words) + pause);
    steps.then([this](Done next) { hideWheel(), next(); }).wait(slideSeconds);
    steps.then([this, done = std::move(done)](Done next) {
        widget.visible(false);
        winner.clear();
        backdrop.clear();
        // `ray` pointed into `winner`, which has just been cleared. `frame` tests it before use.
        ray = nullptr;
        frames.stop();
        next();
        done();
    });
}

void Wheel::showWheel() {
    run.pushRing();
    frames.start();
    widget.visible(true);
    scope.clock().tween(widget, slideSeconds, {{Property::y, shownY}});
    // The sound is optional, as a table's pack may lack it.
    if (assets.gameAssetsManager.hasSound("roulette push")) playSound("roulette push");
}

void Wheel::hideWheel() { scope.clock().tween(widget, slideSeconds, {{Property::y, hiddenY}}); }

void Wheel::startSpin(int number, Done done) {
    // Kept in a member because the ball comes to rest many ticks later, in `frame`.
    rested = std::move(done);
    run.throwTo(number);
    scope.clock().after(ballHeardAfter, [this] {
        // The start sound is played once, and its callback then begins the repeated one.
        assets.soundManager.playSfx(assets.gameAssetsManager, "roulette start", SoundOf::game, 0, 0, 0,
                                    scope.guard([this] { repeatBallSound(); }));
    });
}

// Plays the sound of the running ball again and again, until the ball drops.
void Wheel::repeatBallSound() {
    assets.soundManager.playSfx(assets.gameAssetsManager, "roulette mid", SoundOf::game, 0, 0, 0,
                                scope.guard([this] { repeatBallSound(); }));
}

void Wheel::frame() {
    const auto events = run.tick();
    if (events.dropped) {
        // The quieter sound that follows gets no callback, so it doesn't take up the chain of
        // `repeatBallSound` again.
        assets.soundManager.stopAllSfx();
        // The ball now runs over the pockets.
        assets.soundManager.playSfx(assets.gameAssetsManager, "roulette mid", {.loudness = .4}, 2);
    }
    if (events.hit) playSound("sound hit " + std::to_string(2 + randomBelow(3)));

    ring->rotation(run.ring());
    for (Node* node : {ball, shadow}) node->visible(run.thrown());
    const auto [x, y] = run.ball();
    const double lift = run.lift();
    ball->at(centre.x + x, centre.y + y - lift);
    // A hop moves the ball up and its shadow away to the lower right. With a lift of 10, the ball
    // is 10 higher, and the shadow falls 3 further right and 2 further down than usual.
    shadow->at(centre.x + x + shadowFalls.x + lift * 0.3, centre.y + y + shadowFalls.y + lift * 0.2);
    // The resting ball still turns with the ring, so the light has to be aimed anew in every
    // frame.
    if (ray) ray->rotation(Angle::radians(std::atan2(y, x)));
    if (!events.rested) return;
    assets.soundManager.stopSfx("roulette mid");
    rested();
}

// Shows the number on a shield in its pocket's colour, from which light falls on the ball.
void Wheel::showNumber(int number) {
    constexpr double growSeconds = 0.4, glowSeconds = 0.8;
    constexpr Extent glow{1500, 1150};  // reaches the stage's edges
    constexpr std::uint32_t lights[] = {0x10d860, 0xf01828, 0x5c7cd8};
    auto& behind = put(backdrop, pictureOf(spec.glow), {-glow.width / 2, -glow.height / 2, glow.width, glow.height});
    // The colour's enum value is the index, so `lights` must keep the order of the enum.
    behind.colour(lights[int(colourOf(spec, number))]);
    behind.alpha(0);
    scope.clock().tween(behind, glowSeconds, {{Property::alpha, 1}});
    // Sets a pivot but no position, so the picture's middle lies on its parent's origin. For
    // `winner`, that is the middle of the wheel.
    const auto putByMiddle = [](Node& into, const Art& art) -> Image& {
        auto& image = put(into, Placed{pictureOf(art)});
        image.pivot(image.texture().size().width / 2, image.texture().size().height / 2);
        return image;
    };
    ray = &putByMiddle(winner, spec.ray);
    auto& shield = winner.make<Node>();
    const std::string key = shieldOf(spec, colourOf(spec, number));
    putByMiddle(shield, {key, spec.shield.width, spec.shield.height});
    put(shield,
        {.at = {-90, -75, 180, 150}, .size = {112}, .side = Side::Centre, .font = "chineseFont", .outlined = true},
        std::to_string(number));
    shield.scale(0.2);
    scope.clock().tween(shield, growSeconds, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
}

// ---- the marker

void Wheel::follow(StepAct act, const DrawResult& drawn) {
    // One key, such as "single_17", finds both the bet's area and its payment.
    const std::string id = "single_" + std::to_string(std::get<Pocket>(drawn.result).number);
    const BetArea* area = place.areas.find(id);
    if (!area) return;
    const Spot chips = area->bet.anchor;
    const ChipStyle& style = area->bet.style;
    const double height = area->bet.rise();
    const auto won = drawn.pays.find(id);

    if (act == StepAct::showWinners) {
        marker = &put(place.marks, Placed{pictureOf(spec.marker), {chips.x, markerFrom}});
        put(*marker, {.at = {5, 1, 45, 31}, .size = {28}, .side = Side::Centre, .font = "chineseFont"},
            std::to_string(std::get<Pocket>(drawn.result).number));
        // A smaller y is higher, so every term subtracted lifts the marker further above the bet's
        // anchor.
        sendMarker({chips.x, chips.y - height - style.pitch - spec.marker.height / 4.});
        playSound("move_chip");
    }
    // Without a marker, the remaining steps have nothing to move.
    if (!marker) return;
    if (act == StepAct::removeMarker) {
        // `marker` is emptied at once, so that later steps leave the departing picture alone. The
        // tween disposes of it on arrival through its own copy of the pointer.
        Node* leaving = std::exchange(marker, nullptr);
        scope.clock().tween(*leaving, retrieveSeconds,
                            {{Property::x, style.offTable.x}, {Property::y, style.offTable.y}},
                            {.done = [leaving] { leaving->dispose(); }});
    }
    if (std::ranges::count(place.table.settlement, StepAct::removeMarker, &Step::act)) return;
    // At tables without the step `removeMarker`, the marker leaves together with the chips.
    if (act == StepAct::removeLostChips && (won == drawn.pays.end() || won->second <= 0)) sendMarker(style.offTable);
    // A marker whose y is 0 or less isn't fetched to the win box.
    if (act == StepAct::collectChips && marker->y() > 0) sendMarker({style.winBox.x, style.winBox.y - height});
    if (act == StepAct::showWin) {
        marker->dispose();
        marker = nullptr;
    }
}

// Needs a marker: `follow` has either just put one or checked that it is there.
void Wheel::sendMarker(Spot to) {
    scope.clock().tween(*marker, place.table.chipStyle.flight, {{Property::x, to.x}, {Property::y, to.y}});
}

}  // namespace tables
