/*
 * Stages a round as an animated ride and keeps the light, the reels, the battle and the hero in
 * step. `open` brings the hero in, and `run` starts everything at once and then queues steps, each
 * of which waits for the one before: the laps, the reels with a possible battle, the side, the
 * lamps, the result. Steps read the round from `result` when their turn comes. A timer moves the
 * landscape all the while, steered by `landSpeed`, `cycling` and `shaking`.
 */
#include "client/widget/board/lights/Journey.h"

#include "client/global.h"
#include "client/widget/board/lights/ResultPlate.h"
#include "client/widget/board/parts.h"
#include "engine/motion/Random.h"

#include <algorithm>

namespace boards {

namespace {

constexpr Spot stageMiddle{480, 320}, plateAt{480, 472}, slotAt{130, 130}, sideAt{760, 130};
constexpr double fadeSeconds = 0.5, idleSeconds = 8, shakeReach = 30;

// The direction of the ray that runs from the middle to a lamp. The lamps stand on a square, so a corner is 45 degrees
// away from the middle of a side.
Angle rayTurn(std::size_t lamp) {
    // In units of 11.25 degrees: lamp 3 has 0, and the corner lamp 7 has 4, which is 45 degrees.
    // Two sides hold nine lamps with their corners and go up by 1, the other two hold five and go
    // up by 2. The remainder keeps the index in range if a ring has more than 24 lamps.
    constexpr double sixteenths[] = {-3, -2, -1, 0,  1,   2,   3,   4,   6,   8,  10, 12,
                                     13, 14, 15, 16, -15, -14, -13, -12, -10, -8, -6, -4};
    return Angle::degrees(sixteenths[lamp % std::size(sixteenths)] * 180. / 16);
}

}  // namespace

Journey::Journey(const LightSpec& spec, const JourneySpec& scene, const Setup& setup)
    : spec(spec), scene(scene), ticking(scope(), everyTick, 0, [this] { tick(); }) {
    // The order of these calls is the order of the layers, from the scenery at the bottom to the
    // announcements on top. `battle` comes last because it takes references to three of them.
    land = &make<Node>();
    grounds = &make<Node>();
    arena = &make<Arena>();
    ring = &make<LampRing>(spec, setup.ring);
    slot = &make<FightSlot>(int(scene.bosses.size()));
    slot->at(slotAt.x, slotAt.y);
    indicator = &groupAt(*this, sideAt);
    for (const Art& mark : sideMarks) putCentred(*indicator, mark, {mark.width / 2., mark.height / 2.});
    announcements = &make<Node>();
    battle = std::make_unique<Battle>(Battle::Views{*arena, *grounds, *slot}, scope());

    slot->alpha(0);
    indicator->alpha(0);
    showSide(0);
    // Must be done before `ticking` starts, since `tick` reads `scenery`.
    showScenery(scene.sceneries.front());
    arena->shakes.connect(scope(), [this](bool on) { shake(on); });
    // Looks up the member `lapsDone` when the signal comes, so that it calls the step that the
    // present run has left there.
    ring->lapsDone.connect(scope(), [this] { lapsDone(); });
}

void Journey::open(Done done) {
    showLogo();
    playMusic("bgmusic1");
    ticking.start();
    idling = scope().clock().after(
        idleSeconds, [this] { idle(); }, 0);
    // Kept in `opening` so that `run` can bring it forward if a round starts before the opening is
    // over. `run` needs the hero on the stage.
    opening = scope().clock().after(spec.openingSeconds, [this, done = std::move(done)] {
        bringHero();
        done();
    });
}

void Journey::showLastRound(const DrawResult& last) {
    ring->showWon(last.stops);
    slot->showSymbols(last.fightSlot);
}

// ---- the scene

void Journey::tick() {
    // A strip whose left edge reaches 960 has left the stage and goes back by `wrap`. Subtracting
    // keeps what it has run too far: with a wrap of 1920, a strip at 965 goes to -955, and no gap
    // opens between the strips.
    for (const auto& strip : land->children()) {
        strip->x(strip->x() + landSpeed);
        if (strip->x() >= 960) strip->x(strip->x() - scenery->wrap);
    }
    if (cycling) showSide((side + 1) % std::size(sides));
    // Moves the whole scene, lamps included. `shake` puts it back to 0, 0, so the scene must have
    // that place in its parent.
    if (shaking) at(shakeReach * randomUnit(), shakeReach * randomUnit());
}

// Keeps a pointer to `next`, which must therefore outlive its time on the stage. The sceneries in
// `scene` do.
void Journey::showScenery(const Scenery& next) {
    scenery = &next;
    land->clear();
    for (const auto& strip : next.strips) put(*land, Picture{strip.name, Media::Game}, {strip.x, 0, next.width(), 640});
}

void Journey::showLogo() { putCentred(*announcements, journey::logo, stageMiddle, 5, scope().clock()); }

void Journey::bringHero() {
    announcements->clear();
    arena->enter(Who::hero, scene.hero, {960, heroAt.y}).go(heroAt.x, 1);
}

// Picks one of the scene's idle moves, of which there must be at least one, and returns to the
// idle pose when the move is over.
void Journey::idle() {
    const Move& move = scene.idling[std::size_t(randomBelow(int(scene.idling.size())))];
    arena->play(move, [this] { arena->actor(Who::hero)->pose("idle"); });
}

void Journey::fadeIndicators(double to) {
    // The cast gives both entries one type, without which the list couldn't be deduced.
    for (Node* node : {static_cast<Node*>(slot), indicator})
        scope().clock().tween(*node, fadeSeconds, {{Property::alpha, to}});
}

// Relies on `indicator` holding its marks in the order of `sides`.
void Journey::showSide(std::size_t which) {
    side = which;
    for (std::size_t i = 0; i < std::size(sides); ++i) indicator->children()[i]->visible(i == side);
}

void Journey::shake(bool on) {
    shaking = on;
    land->visible(!on);
    at(0, 0);
}

// ---- a run

void Journey::run(const DrawResult& drawn, Done done) {
    // From here on the hero is needed, so the opening can't be left waiting.
    opening.runNow();
    idling.cancel();
    arena->interrupt();
    // The steps run long after this call has returned, so they need a copy of their own.
    result = drawn;
    fought = false;
    landSpeed = 10;
    cycling = true;
    Actor& hero = *arena->actor(Who::hero);
    hero.pose("dash");
    hero.go(heroAt.x, fadeSeconds);
    slot->spin();
    fadeIndicators(1);
    playEffect("light_startrun");
    ring->start(result.bets);

    // Holds up the queue until the ring reports its laps. Up to then the light couldn't stop
    // anyway.
    steps.then([this](Done next) { lapsDone = next; });
    // `next` goes on to `slotStopped`, which calls it at once or hands it to the battle. So the
    // side and the lamps are decided after the fight.
    steps.then([this](Done next) { slot->stop(result.fightSlot, [=, this](int boss) { slotStopped(boss, next); }); });
    steps.thenCall([this] {
        cycling = false;
        if (isSide(result.side)) showSide(std::size_t(std::ranges::find(sides, result.side) - sides));
    });
    addStops();
    if (result.kind == "normal" || result.stops.empty()) {
        steps.thenCall([this] { showResult(); });
        // `fought` is read when the step runs, as the reels haven't stopped yet when it is queued.
        steps.then([this](Done next) { scope().clock().after(fought ? 4 : 5, next); });
    } else {
        if (result.kind == "all_light") addAllLights();
        addBonusShow();
    }
    // Whether there was a fight is known only at the end, so the last steps are queued from within
    // a step. The restart is queued behind the scene change and thus waits for it.
    steps.thenCall([this, done = std::move(done)] {
        if (fought || result.kind != "normal") addSceneChange();
        steps.thenCall([this, done] {
            restart();
            done();
        });
    });
}

// Bosses count from 1 here, and 0 means no battle. The boss wins in a normal round and the hero in
// a special one. The landscape stands still until `restart`.
void Journey::slotStopped(int boss, Done settled) {
    if (boss == 0) return settled();
    fought = true;
    landSpeed = 0;
    battle->fight(scene.bosses[std::size_t(boss - 1)], result.kind == "normal" ? Who::boss : Who::hero,
                  std::move(settled));
}

// A normal or all-light round uses the first stop alone. In other rounds the light slows down for
// the first stop, then starts afresh for each further one and stops there suddenly.
void Journey::addStops() {
    if (result.stops.empty()) return steps.thenCall([this] { ring->halt(); });
    const bool once = result.kind == "normal" || result.kind == "all_light";
    steps.then([this](Done next) { ring->stopOn(result.stops.front(), LampRun::Stop::slowed, next); });
    if (once || result.stops.size() > 1) steps.thenCall([] { playEffect("light_selected"); });
    for (std::size_t i = 1; !once && i < result.stops.size(); ++i) {
        steps.thenCall([this, i] {
            playEffect(i == 1 ? "bonusWinEffect1" : "bonusWinEffect2");
            ring->resume();
        });
        // `resume` has cleared the target, so the light runs freely for a second before it gets a
        // new one.
        steps.wait(1).then([this, i](Done next) { ring->stopOn(result.stops[i], LampRun::Stop::sudden, next); });
    }
}

// The hero strikes a ball of light, which then sends a ray to every lamp.
void Journey::addAllLights() {
    steps.thenCall([] { playEffect("unitedOcean"); });
    steps.wait(5);
    steps.thenCall([this] {
        playEffect("shineBall");
        arena->actor(Who::hero)->pose("cast");
        Node& ball = groupAt(*announcements, stageMiddle);
        putCentred(ball, journey::ball, {});
        scope().clock().tween(ball, 0.5, {{Property::scaleX, 1.5}, {Property::scaleY, 1.5}});
        // Starts when the growing ends. Both halves together fill the wait of one second below.
        scope().clock().tween(ball, 0.5, {{Property::scaleX, 0.5}, {Property::scaleY, 0.5}}, {.delay = 0.5});
    });
    steps.wait(1);
    steps.thenCall([this] { arena->actor(Who::hero)->go(stageMiddle.x + 130, 0.25); });
    steps.wait(0.25);
    steps.thenCall([this] {
        announcements->clear();
        playEffect("hitBall");
        arena->actor(Who::hero)->pose("strike");
        Node& flash = groupAt(*announcements, stageMiddle);
        // The flash fades on its own clock and removes itself, while the steps go on without
        // waiting for it.
        Clock& motion = flash.scope().clock();
        Clip& shine = putCentred(flash, journey::shine, {}, 6, motion);
        shine.loops(false);
        shine.complete.connect(flash.scope(), [&flash, &motion] {
            motion.tween(flash, 0.5, {{Property::scaleX, 3}, {Property::scaleY, 3}, {Property::alpha, 0}},
                         {.done = [&flash] { flash.dispose(); }});
        });
        // The rays take 0.5 seconds, as long as the wait that follows, so the lamps light up just
        // as the rays reach them.
        for (std::size_t lamp = 0; lamp < spec.lamps.size(); ++lamp) {
            Image& ray = putCentred(*announcements, journey::ray, stageMiddle);
            ray.rotation(rayTurn(lamp));
            const Spot to = spec.lamps[lamp].at;
            scope().clock().tween(ray, 0.5, {{Property::x, to.x}, {Property::y, to.y}},
                                  {.done = [&ray] { ray.dispose(); }});
        }
    });
    steps.wait(0.5);
    steps.thenCall([this] {
        for (int lamp = 0; lamp < std::ssize(spec.lamps); ++lamp) ring->markWon(lamp);
    });
}

void Journey::addBonusShow() {
    steps.thenCall([this] {
        Node& bonus = arena->floor().make<Node>();
        Clock& motion = bonus.scope().clock();
        put(bonus, ClipArt{journey::bonusGround.key, Media::Game, 4}, {0, 0, 960, 640}, motion);
        playEffect("specialBonus");
        // As long as the wait below, so the ground and the caption are gone when the result
        // appears.
        motion.after(3, [&bonus] { bonus.dispose(); });
        const auto found = std::ranges::find(scene.announcements, result.kind, &Announcement::kind);
        // A kind without an announcement still gets the ground and the sound.
        if (found == scene.announcements.end()) return;
        motion.after(0.5, [voice = found->voice] { playEffect(voice); });
        Node& caption = groupAt(bonus, stageMiddle);
        putCentred(caption, {found->caption, int(journey::caption.width), int(journey::caption.height)}, {}, 6, motion)
            .loops(false);
        caption.scale(0.2);
        motion.tween(caption, 0.5, {{Property::scaleX, 1.3}, {Property::scaleY, 1.3}}, {.ease = backOut});
    });
    steps.wait(3);
    steps.thenCall([this] {
        arena->actor(Who::hero)->pose("win");
        showResult();
        // The sum is shown for a jackpot alone, and is shrunk if it is too long for its box of 200
        // by 50.
        if (result.kind != "jackpot") return;
        putCentred(arena->floor(), journey::jackpot, {480, 120 + journey::jackpot.height / 2.});
        const Caption amount{
            .at = {380, 155, 200, 50}, .size = {40}, .colour = 0x00f0ff, .side = Side::Centre, .font = "chineseFont"};
        shrinkToBox(put(arena->floor(), amount, shownMoney(result.jackpot)));
    });
    steps.wait(5);
    steps.thenCall([this] {
        arena->actor(Who::hero)->pose("dash");
        // The hero leaves past the left edge. `addSceneChange` has to bring him back before
        // `restart` gives him a pose.
        arena->actor(Who::hero)->go(-fighterSize.width, 1, 160);
    });
    steps.wait(1);
}

void Journey::showResult() {
    // The plate animates its own scale, so the smaller size is set on a group around it. From six
    // symbols on, the plate makes its pictures smaller by itself.
    Node& plate = groupAt(*announcements, plateAt);
    plate.make<ResultPlate>(spec, result, Spot{});
    // The plate must fit between the lamps and the clouds on which the fighters ride.
    if (result.winners.size() <= 5) plate.scale(0.8);
    if (!isSide(result.side)) return;
    const bool voiced = std::ranges::count(spec.symbols(), result.firstSymbol) > 0;
    // `run` has already set `side` from the result, so it fits the voice. The symbol is copied
    // because the callback comes later.
    playEffect(journey::sideVoices[side], scope().guard([voiced, symbol = result.firstSymbol] {
        if (voiced) playEffect(symbol);
    }));
}

void Journey::addSceneChange() {
    steps.thenCall([this] { scope().clock().tween(*this, fadeSeconds, {{Property::alpha, 0}}); });
    steps.wait(fadeSeconds);
    // Everything is exchanged while the scene is at alpha 0, so nobody sees it happen. The wait of
    // 2 seconds then covers the fade back in and leaves time for the logo.
    steps.thenCall([this] {
        announcements->clear();
        grounds->clear();
        arena->reset();
        showScenery(scene.sceneries[std::size_t(randomBelow(int(scene.sceneries.size())))]);
        playMusic(numbered("bgmusic#", 1 + randomBelow(journey::tunes)));
        showLogo();
        scope().clock().tween(*this, fadeSeconds, {{Property::alpha, 1}});
    });
    steps.wait(2);
    steps.thenCall([this] { bringHero(); });
}

// Undoes what `run` has changed: the speed, the reels and side marks, the hero's pose and the
// cancelled idling. The hero must be on the stage.
void Journey::restart() {
    announcements->clear();
    arena->clearSprays();
    landSpeed = 1;
    fadeIndicators(0);
    arena->actor(Who::hero)->pose("idle");
    idling = scope().clock().after(
        idleSeconds, [this] { idle(); }, 0);
}

}  // namespace boards
