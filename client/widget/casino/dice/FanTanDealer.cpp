/*
 * Plays a round as a queue of timed steps: the public methods queue their steps in `steps`, and
 * the last step calls `done`. The heap links the phases. beginRound() leaves some buttons under
 * the cup, reveal() replaces them there with a heap that fits the result and takes groups off its
 * end until the result is left, and endRound() sweeps everything away. Tweens run beside the
 * queue, so each step has to wait at least as long as its movements take.
 */
#include "client/widget/casino/dice/FanTanDealer.h"

#include "client/widget/casino/dice/pieces.h"
#include "client/widget/casino/sounds.h"
#include "client/widget/put.h"
#include "engine/motion/Random.h"

#include <cmath>

namespace tables {

namespace {

constexpr double slideSeconds = 1.2, cupSeconds = 0.6, sweepSeconds = 0.6, fourSeconds = 0.5;
constexpr double cupAway = -160, underCup = 92;  // the y of the lifted cup; the radius that the cup covers
// Six groups fill two rows of three places. With four buttons left over, the largest heap has 4 *
// 6 + 4 = 28 buttons. The outermost lies about 16.5 * sqrt(27.5) + 3 = 89.5 from the middle at
// most, which is still under the cup.
constexpr int poured = 64, fewestFours = 4, mostFours = 6, foursInRow = 3;
constexpr Spot wandAway{1040, 330};

}  // namespace

FanTanDealer::FanTanDealer(const FanTanSpec& spec, ShowPlace place)
    : spec(spec),
      table(place.areas),
      buttons(place.front.make<Node>()),
      cup(putByMiddle(place.front, spec.cup, {spec.heap.x, cupAway})),
      wand(place.front.make<Node>()),
      sign(place.front.make<Node>()),
      clock(buttons.scope().clock()),
      steps(buttons.scope()) {
    put(table.ground, Placed{pictureOf(spec.cloth), {0, belowHeader.y}});
    table.pivot(0, spec.raised);  // shifts the areas, so that they lie where the record says while the cloth is raised
    table.y(spec.lowered);
    // Puts the lower end of the picture at the origin of the node, so that the wand turns about
    // this end and pointAt() places this end.
    putByMiddle(wand, spec.wand, {0, -spec.wand.height / 2.});
    wand.rotation(Angle::radians(0.5));
    wand.at(wandAway.x, wandAway.y);
}

void FanTanDealer::then(double seconds, Fn act) {
    steps.then([act = std::move(act)](Done next) { act(), next(); }).wait(seconds);
}

void FanTanDealer::finish(Done done) {
    // Calls `next` first, so that the queue has moved on before `done` runs, which may start the
    // next phase.
    steps.then([done = std::move(done)](Done next) { next(), done(); });
}

void FanTanDealer::slideTable(double to) {
    then(slideSeconds, [this, to] {
        // Ends 0.1 seconds before the step does, so that the cloth lies still when the next step
        // begins.
        clock.tween(table, slideSeconds - 0.1, {{Property::y, to}}, {.ease = sineInOut});
        playSound("scroll");
    });
}

// Makes a heap of buttons. They lie like the seeds of a sunflower: close together, and none on top of another.
void FanTanDealer::heapUp(int count) {
    constexpr double goldenAngle = 2.39996, spacing = 16.5;
    // `heap` points to children of `buttons`, so the two must be emptied together.
    buttons.clear();
    heap.clear();
    const double turn = randomUnit() * 6;
    for (int i = 0; i < count; ++i) {
        // The square root keeps the heap equally dense everywhere: the distance grows from 11.7
        // for the first button to 86.5 for the 28th, plus a little chance.
        const double angle = turn + i * goldenAngle, away = spacing * std::sqrt(i + 0.5) + 3 * randomUnit();
        constexpr ::Colour jades[] = {0xffffff, 0xe8f4d0, 0xfff0d8, 0xd0ece8};
        auto& button = putByMiddle(buttons, spec.button,
                                   {spec.heap.x + away * std::cos(angle), spec.heap.y + away * std::sin(angle)});
        button.rotation(Angle::radians(0.9 * randomUnit() - 0.45));
        button.colour(jades[i % 4]);
        heap.push_back(&button);
    }
}

// ---- before the bets

void FanTanDealer::beginRound(Done done) {
    then(1.1, [this] { pour(); });
    then(cupSeconds, [this] { coverHeap(); });
    then(sweepSeconds + 0.2, [this] { sweepAway(underCup); });
    slideTable(spec.raised);
    finish(std::move(done));
}

void FanTanDealer::pour() {
    heapUp(poured);
    playSound("pour");
    double delay = 0;
    for (Node* button : heap) {
        const double x = button->x(), y = button->y();
        button->at(spec.heap.x, 0);
        // The last of the 64 buttons starts after 0.64 seconds and lands after 0.99, within the
        // 1.1 seconds of this step.
        clock.tween(*button, 0.35, {{Property::x, x}, {Property::y, y}}, {.delay = delay += 0.01});
    }
}

void FanTanDealer::coverHeap() {
    clock.tween(cup, cupSeconds, {{Property::y, spec.heap.y}}, {.done = [] { playSound("cup"); }});
}

void FanTanDealer::sweepAway(double beyond) {
    playSound("pour");
    // Goes through the children and not through `heap`, because counted buttons have left `heap`
    // but must be swept away too.
    for (const auto& button : buttons.children())
        if (std::hypot(button->x() - spec.heap.x, button->y() - spec.heap.y) >= beyond)
            clock.tween(*button, sweepSeconds, {{Property::x, -60}}, {.delay = 0.15 * randomUnit(), .ease = sineIn});
}

// ---- the count

void FanTanDealer::reveal(const DrawResult& drawn, Done done) {
    const std::string face = std::get<Throw>(drawn.result).faces.front();
    const auto rest = numberOf(face);
    if (rest < 1 || rest > 4) return done();

    const int fours = fewestFours + randomBelow(mostFours - fewestFours + 1);
    // Only the rest comes from the draw; the number of groups is left to chance. Five groups and a
    // rest of 3 make 23 buttons.
    heapUp(4 * fours + int(rest));
    slideTable(spec.lowered);
    then(cupSeconds + 0.4, [this] { clock.tween(cup, cupSeconds, {{Property::y, cupAway}}, {.ease = sineIn}); });
    for (int group = 0; group < fours; ++group) takeFour(group);
    then(0.5, [this] { layOutRest(); });
    then(2, [this, face] { announce(sign, spec.result, face, {spec.heap.x, spec.heap.y - 130}); });
    slideTable(spec.raised);
    finish(std::move(done));
}

void FanTanDealer::takeFour(int group) {
    const auto& [left, top, width, height] = spec.counted;
    // Group 4, for example, gets column 1 and row 1: the middle of the width and three quarters of
    // the height.
    const Spot to{left + width * (group % foursInRow + 0.5) / foursInRow,
                  top + height * (group / foursInRow + 0.5) / 2};
    then(fourSeconds * 0.4, [this] { pointAt({heap.back()->x() - 24, heap.back()->y()}, fourSeconds * 0.4); });
    then(fourSeconds * 0.6, [this, to] {
        const double half = spec.button.width / 2.;
        // Takes the outermost buttons first and lays them in a square of two by two. The heap
        // can't run out, because reveal() has put in four for each group besides the rest.
        for (int i = 0; i < 4; ++i, heap.pop_back())
            clock.tween(*heap.back(), fourSeconds * 0.6,
                        {{Property::x, to.x + (i % 2 ? half : -half)}, {Property::y, to.y + (i / 2 ? half : -half)}});
        pointAt({to.x - 3 * half, to.y}, fourSeconds * 0.6);
        playSound("four");
    });
}

void FanTanDealer::layOutRest() {
    constexpr double larger = 1.5, apart = 62;
    pointAt(wandAway, 0.5);
    // Centres the row: three buttons lie at -62, 0 and 62 from the heap's middle. At least one
    // button must be left, or the unsigned size would wrap around.
    double x = spec.heap.x - apart * double(heap.size() - 1) / 2;
    for (Node* button : heap) {
        clock.tween(*button, 0.4,
                    {{Property::x, x},
                     {Property::y, spec.heap.y},
                     {Property::scaleX, button->scaleX() * larger},
                     {Property::scaleY, button->scaleY() * larger}});
        x += apart;
    }
}

void FanTanDealer::pointAt(Spot to, double seconds) {
    clock.tween(wand, seconds, {{Property::x, to.x}, {Property::y, to.y}});
}

void FanTanDealer::endRound(Done done) {
    slideTable(spec.lowered);
    then(sweepSeconds + 0.2, [this] {
        sign.clear();
        sweepAway(0);
        // Lifts the cup, which is still there if nothing was counted.
        clock.tween(cup, cupSeconds, {{Property::y, cupAway}});
    });
    finish(std::move(done));
}

}  // namespace tables
