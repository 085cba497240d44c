/*
 * Shows a pond with drifting fish and, in `run`, a race of frogs whose places come from a
 * `FrogRun`. `run` queues the race and the scenes after it in `steps`; `jumpIn` starts the
 * `swimming` timer, and `swim` moves the clips every tick until the winner is over the line, then
 * calls `finished` to let the steps go on. `frogs` and `fly` point to clips in the layers, so they
 * are reset whenever those layers are cleared. After a race, `newRound` builds the scene afresh
 * with the next background.
 */
#include "client/widget/board/races/Pond.h"

#include "client/assets.h"
#include "client/widget/board/parts.h"
#include "client/widget/board/races/RacePanel.h"
#include "engine/motion/Random.h"

#include <algorithm>
#include <cmath>

namespace boards {

namespace {

constexpr Angle fullTurn = Angle::turns(1);

// Both ends are included: `between(1, 360)` gives 1 to 360.
double between(int least, int most) { return least + randomBelow(most - least + 1); }
double rowOf(int racer) { return 100. * (racer - 1); }

Image& putAt(Node& into, const Art& art, Spot corner, Name part = {}) {
    const std::string key = named(art.key, part);
    return put(into, Picture{key, Media::Game}, {corner.x, corner.y, double(art.width), double(art.height)});
}

Clip& putClip(Node& into, const Art& art, Spot corner, double rate, Name part = {}) {
    auto& clip = into.make<Clip>(assets.gameAssetsManager.frames(named(art.key, part)), rate);
    clip.size(art.width, art.height);
    clip.at(corner.x, corner.y);
    clip.scope().clock().add(clip);
    return clip;
}

void tweenOf(Node& node, double seconds, std::initializer_list<To> to, TweenOptions options = {}) {
    node.scope().clock().tween(node, seconds, to, std::move(options));
}

// Lets a fish swim through the pond. It swims in the direction opposite to its rotation, and makes a quarter turn when
// it has passed an edge.
void swimAbout(Node& fish) {
    constexpr double quarter = 90, half = 180;
    const Angle heading = fish.rotation();
    // One unit per tick. At rotation 0 the cosine is 1, so the fish swims to the left.
    fish.at(fish.x() - std::cos(heading.radians()), fish.y() - std::sin(heading.radians()));
    // `leftFrom` and `rightFrom` are the starts of the two quarters in which a fish heads for this
    // edge, in degrees from -180 to 180. At the top, a fish at 30 swims up and to the left; it
    // turns to -60 and swims down. That is outside both quarters, so it isn't turned again while
    // it is still past the edge.
    const auto turn = [&](bool passed, double leftFrom, double rightFrom) {
        const auto within = [now = fish.rotation().degrees()](double from) {
            return now >= from && now <= from + quarter;
        };
        if (passed && (within(leftFrom) || within(rightFrom)))
            fish.rotation(fish.rotation() + Angle::degrees(within(leftFrom) ? -quarter : quarter));
    };
    turn(fish.y() < 110, 0, quarter);
    turn(fish.y() > 530, -half, -quarter);
    turn(fish.x() > 790, quarter, -half);
    turn(fish.x() < 170, -quarter, 0);
}

void silence() {
    assets.soundManager.stopAllSfx();
    assets.soundManager.stopAllBgMusic();
}

}  // namespace

int outsiderOf(const Odds& odds) {
    int outsider = 0;
    double best = 0;
    for (int racer = 1; racer <= pond::racers; ++racer) {
        const auto found = odds.find(std::to_string(racer));
        // Racers without odds are skipped, and between equal whole odds the lower number stays.
        // The result is 0 if there are no odds above 0.
        if (found == odds.end() || found->second <= best) continue;
        outsider = racer;
        best = std::trunc(found->second);
    }
    return outsider;
}

// ---- at rest

Pond::Pond(const PondSpec& spec)
    : spec(spec),
      drifting(scope(), everyTick, 0, [this] { drift(); }),
      swimming(scope(), everyTick, 0, [this] { swim(); }) {
    // The bed, the ripples and the fish are added before the layers, so they lie below them.
    putAt(*this, pond::bed, {});
    ripples = &putAt(*this, pond::ripples, {});
    for (int i = 0; i < 8; ++i) {
        const std::string kind = std::to_string(1 + randomBelow(pond::fishKinds));
        fishes.push_back(
            &putCentred(*this, pond::fish, {between(171, 790), between(111, 530)}, 4, scope().clock(), kind));
        fishes.back()->rotation(Angle::degrees(between(1, 360)));
    }
    for (Node** layer : {&idlers, &inWater, &surface, &banks, &outOfWater, &air}) *layer = &make<Node>();
    for (double y = 73; const Name colour : pond::colours) {
        putClip(*idlers, pond::swimming, {556, y}, 16, colour);
        Clip& mirrored = putClip(*idlers, pond::swimming, {430, y}, 16, colour);
        // The sign is changed instead of setting -1, because the scale also carries the clip's
        // size. The clip turns over at its left edge, so it reaches from 430 to the left.
        mirrored.scaleX(-mirrored.scaleX());
        y += 101;
    }
    buildScene();
    // Only the fish and the ripples move from the start. `swimming` waits for `jumpIn`.
    drifting.start();
}

void Pond::buildScene() {
    // `idlers` isn't cleared, since its clips are made only once. It is just hidden during a race
    // and shown again below.
    for (Node* layer : {inWater, surface, banks, outOfWater, air}) layer->clear();
    // The clips have gone with their layers, and `replaceFrog` would otherwise dispose of them a
    // second time.
    frogs = {};
    fly = nullptr;
    putAt(*surface, pond::surface, {}, std::to_string(background)).alpha(0.75);
    putAt(*banks, pond::banks, {}, std::to_string(background));
    for (std::size_t lane = 0; lane < frogs.size(); ++lane)
        replaceFrog(lane, pond::standing, {837, 93 + 100. * double(lane)});
    idlers->visible(true);
}

void Pond::drift() {
    const double x = ripples->x() + driftSpeed;
    if (x < -430 || x > 0) driftSpeed = -driftSpeed;
    // Keeps the ripples exactly at the limit, so the next tick, with the new direction, leads back
    // inside.
    ripples->x(std::clamp(x, -430., 0.));
    for (Clip* fish : fishes) swimAbout(*fish);
}

void Pond::open(Done done) {
    playMusic(numbered(pond::music, background));
    done();
}

void Pond::newRound() {
    // Without a race since the last call, the scene and the music stay as they are.
    if (!std::exchange(raced, false)) return;
    // Counts from 1 and starts again after the last: with three backgrounds, 1, 2, 3, 1.
    background = background % pond::backgrounds + 1;
    buildScene();
    assets.soundManager.stopAllSfx();
    playMusic(numbered(pond::music, background));
}

// ---- the race

void Pond::run(const DrawResult& result, Done done) {
    raced = true;
    idlers->visible(false);
    silence();
    const int winner = result.placing.first;
    // Without a winner there is no race, only a pause of a second before `done`.
    if (winner == 0) {
        steps.wait(1);
        return steps.thenCall(std::move(done));
    }

    const std::string kind = kindToShow(result);
    // The last argument turns a rest of half a second into steps. With 60 ticks a second and 5
    // ticks a step, it is 60 / 2 / 5 = 6. One frog sinks only in a "multiplier" round.
    race.emplace(winner, kind == "multiplier", ticksPerSecond / 2 / spec.ticksAStep);
    for (int racer = 1; const FrogRun::Frog& frog : race->frogs) {
        const std::string leaf = std::to_string(1 + randomBelow(pond::leaves));
        // The leaf is laid before the race, at the place where `FrogRun` will let this frog rest.
        if (frog.willRest) putAt(*outOfWater, pond::leaf, {frog.padX - 10., 93 + rowOf(racer)}, leaf);
        const auto [x, y] = pond::numberAt[background - 1][racer - 1];
        const double across = pond::number.width;
        // `numberAt` gives a corner, but the ring needs a middle, hence the half width on both
        // axes.
        if (hasBetOn(result.bets, racer)) putChipEdge(*banks, {x + across / 2, y + across / 2}, across);
        ++racer;
    }
    playLoop("frog_race");
    // A jackpot needs the fly, because `eatFly` uses it. In other rounds it comes about half the
    // time, so a fly alone doesn't announce a jackpot.
    if (kind == "jackpot" || randomBelow(2) == 1) releaseFly();

    if (winner == outsiderOf(result.odds))
        crossWave();
    else
        steps.wait(1);
    // This step lasts for the whole race: `next` is called only when `swim` finds the winner over
    // the line.
    steps.then([this](Done next) { jumpIn(std::move(next)); });
    steps.thenCall([this, winner, normal = kind == "normal"] {
        putClip(*banks, pond::number, pond::numberAt[background - 1][winner - 1], 4, std::to_string(winner));
        // Ends the loops of the race and of the fly, which would otherwise go on.
        silence();
        if (normal) leapOut(winner);
    });
    // These calls only queue further steps, so their scenes come after the race and before the
    // pause below.
    if (kind == "multiplier") showMultiplier(winner, result.multiplier);
    if (kind == "multiwin") showRareFrog("gold", result.placing.extra, pond::freeFrog);
    if (kind == "jokerwin") showRareFrog("rainbow", winner, pond::freeAll);
    if (kind == "jackpot") eatFly(winner);
    steps.wait(kind == "normal" ? 1 : 2);
    steps.thenCall([done = std::move(done)] {
        assets.soundManager.stopAllSfx();
        done();
    });
}

// Lets the winner jump towards the player, while the pond behind gets darker.
void Pond::leapOut(int winner) {
    constexpr Spot middle{530, 336};
    // The shade belongs to `surface`, so it darkens the water but not the banks and what lies in
    // the layers above.
    auto& shade = surface->make<Quad>(960, 640, 0x02202c);
    shade.alpha(0);
    tweenOf(shade, 0.3, {{Property::alpha, 0.2}});
    Image& frog = putCentred(*air, pond::leap, {middle.x, middle.y + 120}, pond::colours[std::size_t(winner - 1)]);
    frog.scale(0.25);
    tweenOf(frog, 0.4, {{Property::y, middle.y}, {Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    // Both have gone after 0.88 + 0.1 = 0.98 seconds, just within the pause of one second that
    // follows in a normal round.
    for (Node* one : {static_cast<Node*>(&shade), static_cast<Node*>(&frog)})
        tweenOf(*one, 0.1, {{Property::alpha, 0}}, {.delay = 0.88, .done = [one] { one->dispose(); }});
}

void Pond::releaseFly() {
    fly = &putClip(*air, pond::fly, {-50, 320}, 4);
    fly->centrePivot();
    playLoop("flies_buzzing");
    hover();
}

void Pond::hover() {
    // Each flight starts the next one when it ends, so the fly hovers until its tweens are purged
    // or its layer is cleared.
    tweenOf(*fly, 1, {{Property::x, between(36, 135)}, {Property::y, between(91, 550)}},
            {.delay = 0.2, .ease = sineIn, .done = [this] { hover(); }});
}

void Pond::crossWave() {
    for (const bool outward : {true, false})
        steps.then([this, outward](Done next) {
            playEffect("frog_waterwave");
            // The mirrored wave reaches from its x to the left. At 960 + width it is just outside
            // the right edge, and at 0 just outside the left one. The second wave isn't mirrored
            // and goes from -width to 960.
            Image& wave = putAt(*surface, pond::wave, {outward ? 960. + pond::wave.width : -pond::wave.width, 0});
            if (outward) wave.scaleX(-wave.scaleX());
            const auto passed = [&wave, next] {
                wave.dispose();
                next();
            };
            tweenOf(wave, 2, {{Property::x, outward ? 0. : 960.}}, {.done = passed});
        });
}

void Pond::jumpIn(Done then) {
    // Kept until `swim` has seen the finish, which may be many ticks later.
    finished = std::move(then);
    for (std::size_t lane = 0; lane < frogs.size(); ++lane)
        replaceFrog(lane, pond::swimming, {race->frogs[lane].x, 73 + 100. * double(lane)});
    swimming.start();
}

// Moves the frogs every tick. `FrogRun` gives them new places only every few ticks, and they glide there in between.
void Pond::swim() {
    const int tick = (swimming.count() - 1) % spec.ticksAStep;
    if (tick == 0) {
        // `step` changes the frogs in place, so a copy is needed to see whose state has changed.
        const auto before = race->frogs;
        race->step();
        for (std::size_t lane = 0; lane < frogs.size(); ++lane) follow(lane, before[lane], race->frogs[lane]);
    }
    for (std::size_t lane = 0; lane < frogs.size(); ++lane) {
        Clip& frog = *frogs[lane];
        if (race->frogs[lane].state == FrogRun::Frog::swims)
            frog.x(std::lerp(frog.x(), race->frogs[lane].x, 1. / (spec.ticksAStep - tick)));
    }
    // The finish is checked only at the last tick of a step, when the pictures have caught up. Any
    // frog below the line is the winner, since the others stop before it.
    if (tick + 1 < spec.ticksAStep || std::ranges::min(race->frogs, {}, &FrogRun::Frog::x).x > FrogRun::finishLine)
        return;
    swimming.stop();
    // `finished` is emptied before the call, so the call itself may store a new one.
    std::exchange(finished, {})();
}

void Pond::follow(std::size_t lane, const FrogRun::Frog& before, const FrogRun::Frog& now) {
    if (now.state == before.state) return;
    if (now.state == FrogRun::Frog::stands) replaceFrog(lane, pond::standing, {now.x, 93 + 100. * double(lane)});
    if (now.state == FrogRun::Frog::swims)
        replaceFrog(lane, pond::swimming, {now.padX - 80., 73 + 101. * double(lane)});
    if (now.state == FrogRun::Frog::sinks) sink(*frogs[lane]);
}

Clip& Pond::replaceFrog(std::size_t lane, const Art& art, Spot corner) {
    // There is no clip yet when the scene has just been built.
    if (frogs[lane]) frogs[lane]->dispose();
    // The picture decides the layer: a swimming frog lies under the surface and moves its limbs at
    // a faster rate than one on land or on a pad.
    const bool swims = art.key == pond::swimming.key;
    frogs[lane] = &putClip(swims ? *inWater : *outOfWater, art, corner, swims ? 16 : 4, pond::colours[lane]);
    return *frogs[lane];
}

void Pond::sink(Clip& frog) {
    using enum Property;
    // The middle is worked out before the pivot changes, because x and y stand for the corner only
    // until then.
    const Spot middle{frog.x() + frog.width() / 2, frog.y() + frog.height() / 2};
    frog.centrePivot();
    frog.at(middle.x, middle.y);
    tweenOf(frog, 2, {{Tilt::rotation, fullTurn * 2}, {scaleX, 0.2}, {scaleY, 0.2}, {alpha, 0}});

    Image& whirlpool = putCentred(*inWater, pond::whirlpool, middle);
    whirlpool.scale(0);
    whirlpool.alpha(0);
    tweenOf(whirlpool, 1, {{Tilt::rotation, fullTurn}, {scaleX, 0.4}, {scaleY, 0.4}, {alpha, 1}});
    // The whirlpool grows and appears in the first second, then grows on and fades in the next, so
    // it ends together with the frog after two seconds.
    tweenOf(whirlpool, 1, {{Tilt::rotation, fullTurn}, {scaleX, 0.8}, {scaleY, 0.8}, {alpha, 0}}, {.delay = 1});
    playEffect("frog_drop");
}

// ---- after the finish

void Pond::showMultiplier(int winner, int multiplier) {
    steps.thenCall([=, this] {
        playEffect("frog_goldenfrog");
        const Image& mark = putAt(*outOfWater, pond::multiplied, {140, 105 + rowOf(winner)});
        const Spot beside{mark.x() + mark.width() + 10, mark.y() - 10};
        // Not every multiplier has a picture. The others are written as digits in an area of the
        // same size.
        if (assets.gameAssetsManager.has(numbered(pond::times.key, multiplier)))
            putAt(*outOfWater, pond::times, beside, std::to_string(multiplier));
        else
            putDigits(*outOfWater, oddsText(multiplier), {beside.x, beside.y, pond::times.width, pond::times.height},
                      70);
    });
}

void Pond::showRareFrog(Name which, int row, const Art& mark) {
    steps.then([=, this](Done next) {
        playLoop("frog_goldenfrogout");
        Node& both = outOfWater->make<Node>();
        tweenOf(putCentred(both, pond::rareLight, {480, 320}, which), 3, {{Tilt::rotation, fullTurn}});
        const auto bobbed = [&both, next] {
            both.dispose();
            next();
        };
        // The frog bobs for about three seconds, as long as the light takes for its turn. Only the
        // end of the bobbing removes both and starts the next step.
        tweenOf(putCentred(both, pond::rareFrog, {480, 320}, which), 0.1, {{Property::y, 315}},
                {.repeat = 29, .back = true, .done = bobbed});
    });
    steps.then([=, this](Done next) {
        assets.soundManager.stopAllSfx();
        // The loop for "rainbow" goes on until the last step of `run` stops all effects.
        which == "rainbow" ? playLoop("frog_goldenfrog") : playEffect("frog_goldenfrog");
        tweenOf(putCentred(*outOfWater, pond::rareBadge, {480, 320}, which), 1,
                {{Property::x, 88}, {Property::y, 130 + rowOf(row)}, {Property::scaleX, 0.5}, {Property::scaleY, 0.5}},
                {.done = std::move(next)});
    });
    // The mark appears only when the badge has arrived at its row.
    steps.thenCall([=, this] { putClip(*outOfWater, mark, {140, 93 + rowOf(row)}, 4); });
}

void Pond::eatFly(int winner) {
    steps.then([=, this](Done next) {
        // Ends the hovering. Otherwise the running flight would pull the fly elsewhere and then
        // start another.
        fly->scope().clock().purgeTweens(*fly);
        tweenOf(*fly, 0.5, {{Property::x, 85}, {Property::y, 93 + rowOf(winner) + fly->height() / 2}},
                {.delay = 0.2, .ease = sineIn, .done = std::move(next)});
    });
    steps.then([=, this](Done next) {
        const Clip& frog = *frogs[std::size_t(winner - 1)];
        Image& tongue = putAt(*air, pond::tongue, {frog.x() + 10, frog.y() + frog.height() / 2});
        // The pivot is at the right end, at half height, so the tongue stays fixed at the mouth
        // and grows to the left.
        tongue.pivot(pond::tongue.width, pond::tongue.height / 2.);
        tongue.width(5);
        const auto reached = [this, &tongue, next] {
            // The fly moves to the mouth in the same half second in which the tongue shrinks to
            // nothing, so it seems to stick to the tip.
            tweenOf(*fly, 0.5, {{Property::x, tongue.x()}});
            tweenOf(tongue, 0.5, {{Property::width, 0}}, {.done = next});
        };
        // The new width is the distance to the fly: with the mouth at 145 and the fly at 85, it is
        // 60.
        tweenOf(tongue, 0.5, {{Property::width, tongue.x() - fly->x()}}, {.done = reached});
    });
    steps.thenCall([=, this] {
        // Clearing the layer removes both the tongue and the fly, so the pointer to the fly has to
        // be reset too.
        air->clear();
        fly = nullptr;
        playEffect("frog_goldenfrog");
        putAt(*outOfWater, pond::jackpot, {140, 95 + rowOf(winner)});
    });
}

}  // namespace boards
