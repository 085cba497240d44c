/*
 * Shows each race in a scene of its own, which slides in, counts down, runs the race, shows the
 * result and slides out. A timer drives the scene: each tick advances RaceRun, turns its events
 * into sounds and new looks, and then copies its positions to the pictures. The scene decides
 * nothing about the order of the racers; it only has to keep its guest and its finish in step with
 * RaceRun. The race ends in gameEnd(), which later calls the callback that runRace() was given.
 */
#include "client/widget/board/races/Track.h"

#include "client/assets.h"
#include "client/widget/board/parts.h"
#include "client/widget/board/races/RacePanel.h"
#include "client/widget/prizeEffects.h"
#include "engine/motion/Random.h"

namespace boards {

namespace {

constexpr double feetAbove = 58;   // how far the feet of a runner are above the node's y
constexpr double noseAhead = 58;   // how far the nose of a runner is ahead of the node's x
constexpr double waitsAhead = 50;  // at the gate each racer stands so far ahead that all of it can be seen

// Chooses a faster racer for each of the first legs. They are three different racers, so that the lead changes.
RaceRun::Hints dealHints(const TrackSpec& spec) {
    if (!spec.hints) return {};
    const int one = randomBelow(track::racers), step = 1 + randomBelow(2);
    // The second racer is 1 or 2 places after the first in the circle of six, and the third is 1
    // to 3 places after the second. Together that is at most 5, so it never comes round to the
    // first. From `one` 4, `step` 2 and a last draw of 2 come the racers 5, 1 and 4.
    return {one + 1, (one + step) % track::racers + 1, (one + step + 1 + randomBelow(3)) % track::racers + 1};
}

template <class Kind>
Kind& anchored(Kind& picture, double shareAcross, double shareDown, Spot at) {
    // Places a picture by a chosen point of itself: shares of 1 and 1 mean its bottom right
    // corner, 0.5 and 0 the middle of its top edge.
    const Size size = picture.texture().size();
    picture.pivot(size.width * shareAcross, size.height * shareDown);
    picture.at(at.x, at.y);
    return picture;
}

}  // namespace

// Only references are kept, so the specs must outlive the track.
Track::Track(const RaceSpec& race, const TrackSpec& spec, const BoardSpec& game) : race(race), spec(spec), game(game) {}

void Track::open(Done done) {
    // The scene is made anew for each race, so there is nothing to build or wait for here.
    playMusic(game.sounds.music);
    done();
}

void Track::run(const DrawResult& result, Done done) {
    auto& scene = make<TrackScene>(race, spec, result);
    const auto slideTo = [&scene, seconds = game.panel.awaySeconds](double x, Fn there) {
        scene.scope().clock().tween(scene, seconds, {{Property::x, x}}, {.done = std::move(there)});
    };
    // The scene begins just outside the right edge of the view, which is 960 wide.
    scene.x(960);
    slideTo(0, [=, &scene] {
        scene.runRace([=, &scene] {
            // The round is reported as done while the scene still slides out. The scene disposes
            // of itself at the end of the slide, so a next race can already have its own.
            slideTo(960, [&scene] { scene.dispose(); });
            done();
        });
    });
}

// ---- a runner

Runner::Runner(const Art& clip, Clock& clock, int number, Spot tagAt, bool hasBet)
    : number(number), figure(make<Node>()) {
    // Puts the clip's right edge at the nose, whatever its width: a clip 200 wide has its middle
    // at 58 - 100 = -42.
    const double middle = noseAhead - clip.width / 2.;
    trail = &putCentred(figure, track::trail, {noseAhead - clip.width - 20, -feetAbove - 34}, 14, clock);
    trail->visible(false);
    shadow = &putCentred(figure, track::shadow, {middle + 30, -feetAbove + 20}, 14, clock);
    body = &putCentred(figure, clip, {middle, -feetAbove + 6 - clip.height / 2.}, 14, clock, std::to_string(number));
    // A guest has no tag and keeps playing from the moment it is made. Since `tag` stays null,
    // fall() must not be called on it.
    if (number == 0) return;
    const Spot worn = track::onPicture(number, tagAt);
    // The tag's place is measured from the top left corner of the clip, so that corner is worked
    // out here.
    tag = &groupAt(figure, {noseAhead - clip.width + worn.x, -feetAbove + 6 - clip.height + worn.y});
    if (hasBet) putChipEdge(*tag, {}, track::tag.width);
    putCentred(*tag, track::tag, {}, std::to_string(number));
    shadow->stop();
    body->stop();
    // The figure is shifted inside the node, because follow() sets the node's own x. start() takes
    // the shift back over 1.5 seconds.
    figure.x(waitsAhead);
}

void Runner::start() {
    figure.scope().clock().tween(figure, 1.5, {{Property::x, 0}});
    // The three clips share one random frame, so that dust and shadow match the legs, while the
    // racers don't all run in step.
    const int frame = randomBelow(track::strides);
    trail->visible(true);
    for (Clip* clip : {trail, shadow, body}) {
        clip->frame(frame);
        clip->play();
    }
}

void Runner::changeLook(const Art& look, double rate) {
    body->frames(assets.gameAssetsManager.frames(numbered(look.key, number)));
    body->rate(rate);
    for (Clip* clip : {trail, shadow}) clip->rate(rate);
    // The new frames need a common starting point again, so that the three clips stay in step.
    start();
}

void Runner::rush() { changeLook(track::rushing, 20); }
void Runner::gild() { changeLook(track::golden, 22); }

void Runner::fall() {
    // From here on a single still picture is shown, and RaceRun lets it drift away with the
    // ground.
    freeze();
    trail->visible(false);
    body->frames({assets.gameAssetsManager.texture(numbered(track::fallen.key, number))});
    tag->y(tag->y() + 14);
}

void Runner::freeze() {
    for (Clip* clip : {trail, shadow, body}) clip->pause();
}

// ---- one race

TrackScene::TrackScene(const RaceSpec& race, const TrackSpec& spec, const DrawResult& result)
    : race(race),
      spec(spec),
      result(result),
      kind(kindToShow(result)),
      run(kind, result.placing, dealHints(spec)),
      racing(scope(), everyTick, 0, [this] { advance(); }) {
    // The ground and the rails reach beyond the view, and the racers leave it on the left.
    clipRect(Rect{0, 0, 960, 640});
    for (Image*& one : grounds) one = &putOwn(track::ground, 0);
    for (Image*& one : farRails) one = &putOwn(track::rail, 120);
    for (int lane = 1; Runner * &runner : runners) {
        runner = &make<Runner>(track::running, scope().clock(), lane, spec.number, hasBetOn(result.bets, lane));
        // The lanes are 70 apart. As the feet are 58 above the node's y, they stand at 232 in lane
        // 1 and at 582 in lane 6.
        runner->y(220 + 70 * lane);
        Clip& gate = anchored(putCentred(*this, track::gate, {}, 12, scope().clock()), 1, 1, {100, 195. + 70 * lane});
        gate.loops(false);
        gate.stop();
        Image& number =  // the number beside the racer
            anchored(putCentred(*this, track::gateNumber, {}, std::to_string(lane)), 1, 1, {50, 113. + 70 * lane});
        gates.push_back(&gate);
        atStart.insert(atStart.end(), {{&gate, gate.x()}, {&number, number.x()}});
        ++lane;
    }
    for (Image*& one : nearRails) one = &putOwn(track::rail, 580);
    // Both pictures of each pair were put at x 0, so they must be moved to their places before the
    // scene is first seen.
    follow();
}

Image& TrackScene::putOwn(const Art& art, double y) {
    const std::string key = spec.own(art.key);
    return put(*this, Picture{key, Media::Game}, {0, y, double(art.width), double(art.height)});
}

void TrackScene::play(Name sound) const { playEffect(spec.own(sound)); }

void TrackScene::runRace(Done then) {
    done = std::move(then);
    SoundManager& sounds = assets.soundManager;
    sounds.stopAllSfx();
    sounds.stopAllBgMusic();
    // Without a first and a second racer no race can be run, since RaceRun looks up both by
    // number. The result is then shown at once.
    if (result.placing.first == 0 || result.placing.second == 0) return gameEnd();

    Image& count = putCentred(*this, track::count, {480, 320}, "3");
    auto countDown = [this, &count, &sounds, left = 3]() mutable {
        sounds.playSfx(assets.assetsManager, "countDownS");
        if (left == 0) {
            count.dispose();
            return start();
        }
        count.texture(assets.gameAssetsManager.texture(numbered(track::count.key, left--)));
        count.scale(1.4);
        scope().clock().tween(count, 0.3, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    };
    countDown();
    // The function carries its own count and is copied here, after the call above has shown 3 and
    // left 2. The three later calls show 2 and 1 and then start the race. If it were copied before
    // that call, 3 would be shown twice and the race would not start.
    scope().clock().after(1, countDown, 3);
}

void TrackScene::start() {
    assets.soundManager.stopAllSfx();
    assets.soundManager.loopDiffSound(assets.gameAssetsManager, SoundKind::sfx,
                                      {{spec.own("start"), spec.own("race")}, {1, endless}}, "startRace");
    racing.start();
    for (Runner* runner : runners) runner->start();
    for (Clip* gate : gates) gate->play();
}

void TrackScene::advance() {
    const RaceRun::Events events = run.tick();
    // Old sounds are stopped before new ones are played below, or the new ones would be cut off
    // too. When the winged racer has gone, this also ends its looped sounds.
    if (events.announced || events.guestGone || (events.rush && kind == "normal")) assets.soundManager.stopAllSfx();
    if (events.announced) play("featureTrigger");
    if (events.rush) {
        for (Runner* runner : runners) runner->rush();
        if (kind == "normal") playMusic(spec.own("run"));
    }
    if (events.scene) playScene();
    // RaceRun has dropped its guest in this same tick, so the pointer must be null before follow()
    // runs, which would otherwise read a guest that is no longer there.
    if (events.guestGone) std::exchange(guest, nullptr)->dispose();
    if (events.finishLeg) addFinish();
    follow();
    // This comes after follow(), so that the picture freezes with the racers in their final
    // places.
    if (events.over) gameEnd();
}

void TrackScene::follow() {
    for (std::size_t i = 0; i < grounds.size(); ++i) {
        grounds[i]->x(run.grounds[i]);
        farRails[i]->x(run.farRails[i]);
        nearRails[i]->x(run.nearRails[i]);
    }
    for (std::size_t lane = 0; lane < runners.size(); ++lane) runners[lane]->x(run.racers[lane].x);
    if (guest) guest->x(run.guest->x);
    // The x is worked out from the first place each time, so these nodes need no wrapping and
    // simply leave the view.
    for (const auto& [node, x] : atStart) node->x(x - run.scrolled);
    for (const auto& [node, x] : atFinish) node->x(x - run.sinceFinishLeg);
}

void TrackScene::playScene() {
    for (std::size_t lane = 0; lane < runners.size(); ++lane) {
        // RaceRun has already chosen these racers in the tick that reported the scene, so the
        // flags only need to be turned into looks.
        if (run.racers[lane].fallen) runners[lane]->fall();
        if (run.racers[lane].golden) runners[lane]->gild();
    }
    if (run.guest) {
        const Art& clip = kind == "jackpot" ? track::pegasus : track::joker;
        guest = &add(std::make_unique<Runner>(clip, scope().clock()), runners.front());
        guest->y(250);
    }
    if (kind == "jackpot") {
        // These sounds are looped and go on until the guest leaves or the race ends.
        for (const Name sound : {"flap", "fall"}) playLoop(spec.own(sound));
        return;
    }
    play("fall");
    if (kind == "jokerwin") play("fall");
}

void TrackScene::addFinish() {
    Image& tote = anchored(putCentred(*this, track::tote, {}), 0.5, 0, {});
    Image& endpoint = anchored(putOwn(track::endpoint, 0), 0.5, 0, {0, -180});
    Image& finish = anchored(putCentred(*this, track::finish, {}), 0.5, 0, {0, 180});
    finishLine = &make<Quad>(10, 420, 0xffffff);
    finishLine->alpha(0.5);
    finishLine->y(180);
    // The places are those at the beginning of the last leg, when `sinceFinishLeg` is still 0.
    // follow() runs right after this and moves the nodes there.
    atFinish = {{&tote, 2115}, {&endpoint, 3240}, {&finish, RaceRun::finishAt + 5}, {finishLine, RaceRun::finishAt}};
    // The new pictures lie on top of the older ones. Raising the rest from back to front puts it
    // above the finish again, with the near rails last and so in front of the racers.
    for (Image* rail : farRails) rail->raise();
    if (guest) guest->raise();
    for (Runner* runner : runners) runner->raise();
    for (Image* rail : nearRails) rail->raise();
}

void TrackScene::gameEnd() {
    // When runRace() comes here directly, the timer has not been started.
    racing.stop();
    for (Runner* runner : runners) runner->freeze();
    if (guest) guest->freeze();
    SoundManager& sounds = assets.soundManager;
    sounds.stopAllSfx();
    sounds.stopAllBgMusic();
    if (kind == "normal" && result.won > 0) play("end");

    Quad& flash = make<Quad>(960, 640, 0xffffff);  // the photographers' flash
    flash.scope().clock().tween(flash, 0.5, {{Property::alpha, 0}}, {.done = [&flash] { flash.dispose(); }});
    if (result.won > 0) {
        // The coins are gone after 3.8 + 0.5 = 4.3 seconds, before the shorter of the two waits
        // below is over.
        auto& rain = make<CoinRain>(960, 640, 44);
        rain.scope().clock().tween(rain, 0.5, {{Property::alpha, 0}},
                                   {.delay = 3.8, .done = [&rain] { rain.dispose(); }});
    }
    auto& panel = make<RacePanel>(race, result);
    panel.at(480, 320);
    // The panel begins at double size and invisible, and shrinks into place as it appears.
    panel.scale(2);
    panel.alpha(0);
    scope().clock().tween(panel, 1, {{Property::scaleX, 1}, {Property::scaleY, 1}, {Property::alpha, 1}});
    // A special race shows its result twice as long. Only then does done() let the scene slide
    // out.
    scope().clock().after(kind == "normal" ? 5 : 10, [this, &sounds] {
        sounds.stopAllSfx();
        done();
    });
}

}  // namespace boards
