/*
 * Plays rounds on a ring of lamps. `run` clears the last result and queues steps in `steps`, which
 * follow one another: the light stops, a plate or a special announcement appears, further lamps
 * may light up, and the result slides away before `done` is called. The steps and the signs read
 * the member `result`, so it is set first and has to stay unchanged until the run ends. `glow` and
 * `fire` are built once and then only shown or hidden, while `resultLayer` and `marvels` are
 * emptied for each run.
 */
#include "client/widget/board/lights/RingShow.h"

#include "client/assets.h"
#include "client/widget/board/JackpotMeter.h"
#include "client/widget/board/lights/centrepieces.h"
#include "client/widget/board/lights/ResultPlate.h"
#include "client/widget/board/parts.h"
#include "engine/motion/Random.h"

namespace boards {

namespace {

constexpr Spot ringMiddle{480, 320}, fireAt{478, 325};
constexpr Spot underBoard{480, 400};  // plates here lie behind the board
constexpr double coveredAlpha = 0.2;  // for plates behind the board, so that they don't distract between its boxes
constexpr double zoomSeconds = 0.5, readSeconds = 1.5, resultSeconds = 5;
constexpr Name tunesName = "ringTunes";

// The numbers start at 1: a `count` of 3 gives 1, 2 or 3.
std::string anyOf(Name name, int count) { return numbered(name, 1 + randomBelow(count)); }

Art doubled(const Art& art) { return {art.key, 2 * art.width, 2 * art.height}; }

// The places for the name of a special round. If the middle of the ring has a furnace, the name stands in front of it.
// If it has a figure that points at the lamps, the name stands below it, and `betweenPlates` is the room for the figure
// between the two plates of a result.
struct TitlePlaces {
    Spot alone, besideBonus, bonus;
    double betweenPlates;
};
// With a furnace, the title moves from 480 to 320 to make room for the bonus at 640. With a
// figure, its place is the same with and without a bonus, since the bonus stands to the right at
// 742.
constexpr TitlePlaces overFurnace{ringMiddle, {320, 320}, {640, 320}, 0},
    belowFigure{{480, 500}, {480, 500}, {742, 330}, 338};
const TitlePlaces& placesOf(const LightSpec& spec) {
    return std::holds_alternative<PointerSpec>(spec.scene) ? belowFigure : overFurnace;
}

bool stopsOnce(const DrawResult& result) { return result.kind == "normal" || result.kind == "jackpot"; }
bool hasBonus(const DrawResult& result) { return result.kind == "multiplier" || result.kind == "multiwin"; }
bool lightsGroup(const DrawResult& result) {
    return result.kind == "all_red" || result.kind == "all_green" || result.kind == "all_light";
}

}  // namespace

RingShow::RingShow(const LightSpec& spec, const Setup& setup) : spec(spec) {
    put(*this, Picture{spec.background, Media::Game}, {0, 0, 960, 640});
    // The ring is made before the centrepiece, because `putPointer` connects to its signal. It is
    // raised above the centrepiece afterwards.
    ring = &make<LampRing>(spec, setup.ring);
    buildGlows();
    marvels = &make<Node>();
    centre = &make<Node>();
    if (const auto* pointer = std::get_if<PointerSpec>(&spec.scene))
        putPointer(*centre, *pointer, *ring);
    else
        putFurnace(*centre);
    ring->raise();
    make<JackpotMeter>(spec.meter, setup.jackpot);
    resultLayer = &make<Node>();
}

void RingShow::buildGlows() {
    glow = &make<Node>();
    const auto putGlow = [&](const Art& art) -> Node& {
        // The picture stands at the origin of a group in the middle of the ring. A pulse thus
        // scales the group around that point and leaves the picture's own size alone.
        Node& group = groupAt(*glow, ringMiddle);
        putCentred(group, doubled(art), {});
        return group;
    };
    putGlow(glows[0]);
    Node &heart = putGlow(glows[1]), &rays = putGlow(glows[2]);
    heart.alpha(0.6);
    pulseSize(heart, 1, 0.5);
    pulseSize(rays, 1.1, 0.8);
    // Pulsing sets the scale, and flickering sets the angle and the alpha, so the two can run on
    // one node without overwriting each other.
    flicker(rays);

    fire = &make<Node>();
    putCentred(*fire, doubled(fires[0]), fireAt);
    // Only the upper picture fades in and out. The lower one stays, so there is still a fire when
    // this alpha is 0.
    pulse(putCentred(*fire, doubled(fires[1]), fireAt), Property::alpha, 0, 1);
    fire->visible(false);
}

void RingShow::open(Done done) {
    playTunes();
    scope().clock().after(spec.openingSeconds, std::move(done));
}

// Plays the tunes that are heard between two runs. They count as music, since a touch on a box stops all other sounds.
void RingShow::playTunes() {
    SoundManager::Playlist list{.names = {}, .times = {}, .repeat = true};
    for (int i = 0; i < 4 * ringTunes; ++i) {
        // `result.kind` is empty until a round has been shown or run, so the very first list
        // begins with a fixed tune. The other tunes are drawn at random, and one may follow
        // itself.
        list.names.push_back(i == 0 && result.kind.empty() ? "bgmusic1" : anyOf("bgmusic#", ringTunes));
        list.times.push_back(1);
    }
    assets.soundManager.stopAllBgMusic();
    assets.soundManager.loopDiffSound(assets.gameAssetsManager, SoundKind::bg, list, tunesName);
}

void RingShow::showLastRound(const DrawResult& last) {
    // `putTitle` and `putBonus` read the member, not the argument, so it has to be set before they
    // are called.
    result = last;
    ring->showWon(last.stops);
    resultLayer->alpha(coveredAlpha);
    if (stopsOnce(last))
        return void(resultLayer->make<ResultPlate>(spec, last, underBoard, placesOf(spec).betweenPlates));
    putTitle(hasBonus(last) ? placesOf(spec).besideBonus : placesOf(spec).alone);
    if (hasBonus(last)) zoomIn(putBonus());
}

// ---- a run

void RingShow::run(const DrawResult& drawn, Done done) {
    result = drawn;
    resultLayer->clear();
    // Undoes the slide and the low alpha from the end of the last run. `showLastRound` leaves a
    // low alpha too.
    resultLayer->y(0);
    resultLayer->alpha(1);
    fire->visible(false);
    glow->visible(false);
    marvels->clear();
    playEffect("startRun");
    assets.soundManager.stoploopDiffSound(tunesName);
    assets.soundManager.stopAllBgMusic();

    // Without stops the ring doesn't start, and the branch below shows just the plate, whatever
    // the kind of round.
    if (!result.stops.empty()) {
        ring->start(result.bets);
        steps.then([this](Done next) { ring->stopOn(result.stops.front(), LampRun::Stop::slowed, next); });
    }
    if (stopsOnce(result) || result.stops.empty()) {
        steps.thenCall([this] {
            resultLayer->make<ResultPlate>(spec, result, ringMiddle, placesOf(spec).betweenPlates);
            glow->visible(true);
            showMarvel();
            if (result.won > 0) playEffect(anyOf("win#", winCalls));
        });
    } else {
        announceSpecial();
        addFurtherStops();
    }
    steps.wait(resultSeconds);
    steps.thenCall([this, done = std::move(done)] {
        // Moves the layer down by 400 - 320 = 80, so a plate made in the middle ends up where
        // `showLastRound` puts it. `done` doesn't wait for these 0.4 seconds.
        scope().clock().tween(*resultLayer, 0.4,
                              {{Property::y, underBoard.y - ringMiddle.y}, {Property::alpha, coveredAlpha}});
        playTunes();
        done();
    });
}

void RingShow::showMarvel() {
    const auto* scene = std::get_if<PointerSpec>(&spec.scene);
    if (!scene || scene->marvel.key.empty()) return;
    Node& picture = putCentred(*marvels, scene->marvel, scene->marvelAt);
    Clock& motion = marvels->scope().clock();
    picture.alpha(0);
    motion.tween(picture, scene->flashes ? 0.05 : 0.5, {{Property::alpha, 1}});
    // A picture that doesn't flash stays until the next run clears `marvels`.
    if (!scene->flashes) return;
    auto& sky = marvels->add(std::make_unique<Quad>(960, 640, 0xf0ecff), &picture);
    sky.alpha(0.9);
    motion.tween(sky, 0.7, {{Property::alpha, 0}});
    // The picture stays while the sky fades, begins to fade after 0.5 seconds, and has gone after
    // 1.1.
    motion.tween(picture, 0.6, {{Property::alpha, 0}}, {.delay = 0.5});
}

void RingShow::announceSpecial() {
    steps.then([this](Done next) {
        playMusic(anyOf("specialBonusMusic#", ringTunes));
        playEffect("fireS");
        Clip& flames = putCentred(*resultLayer, doubled(burst), fireAt, 10, scope().clock());
        // The flames burn once, and their end starts the next step. If the clip looped, the
        // sequence would have no such end to wait for.
        flames.loops(false);
        flames.complete.connect(flames.scope(), [&flames, next] {
            flames.dispose();
            next();
        });
    });
    steps.thenCall([this] {
        playEffect("wheelAppear");
        fire->visible(true);
        // Kept for a later step, which moves this title aside if there is a bonus.
        title = NodeLink(&putTitle(placesOf(spec).alone));
        zoomIn(*title.get());
    });
    steps.wait(zoomSeconds + readSeconds);
    if (!hasBonus(result)) return;
    steps.thenCall([this] {
        playEffect("wheelAppear");
        scope().clock().tween(*title.get(), zoomSeconds, {{Property::x, placesOf(spec).besideBonus.x}});
        zoomIn(putBonus());
    });
    steps.wait(zoomSeconds + readSeconds);
}

void RingShow::addFurtherStops() {
    const bool many = result.kind == "multiwin";
    // In a "multiwin", the light jumps to every stop after the first. Of the other kinds, those
    // that light a group add no stop, and the rest add at most one, at which the light slows down.
    if (many)
        for (std::size_t i = 1; i < result.stops.size(); ++i) addStop(result.stops[i], LampRun::Stop::sudden);
    else if (!lightsGroup(result) && result.stops.size() > 1)
        addStop(result.stops[1], LampRun::Stop::slowed);

    steps.thenCall([this, many] {
        // This marks the full list, so the lamps of a group light up together here, though the
        // light itself has stopped only at the first.
        for (const int lamp : result.stops) ring->markWon(lamp);
        if (many) playEffect("light_selected");
        glow->visible(true);
        playEffect(anyOf("bonus#", ringTunes));
    });
}

void RingShow::addStop(int lamp, LampRun::Stop how) {
    steps.then([=, this](Done next) {
        if (how == LampRun::Stop::sudden) playEffect("bonusWinEffect");
        // The light still stands at the stop before, so it has to be set going again before it can
        // stop at the next.
        ring->resume();
        ring->stopOn(lamp, how, next);
    });
}

// ---- signs in the middle

Node& RingShow::putTitle(Spot at) {
    Node& group = groupAt(*resultLayer, at);
    // If the pack has no picture for this kind, the group stays empty, but callers still get a
    // node that they can move and zoom.
    if (assets.gameAssetsManager.has(named(kindTitle.key, result.kind))) putCentred(group, kindTitle, {}, result.kind);
    return group;
}

Node& RingShow::putBonus() {
    Node& group = groupAt(*resultLayer, placesOf(spec).bonus);
    putCentred(group, bonusDisc, {});
    // Four stops give "+3", as the first isn't counted. The size becomes an `int` before the
    // subtraction, because an unsigned 0 would wrap around to a huge number; no stops give "+0".
    const std::string figure = result.kind == "multiplier"
                                   ? oddsText(result.multiplier)
                                   : "+" + std::to_string(std::max(0, int(result.stops.size()) - 1));
    const Caption caption{.at = {-56, -50, 112, 100},
                          .size = {76},
                          .colour = 0xffe45c,
                          .side = Side::Centre,
                          .font = "chineseFont",
                          .outlined = true};
    shrinkToBox(put(group, caption, figure));
    return group;
}

// The node shrinks from double size to a scale of exactly 1, so this suits groups, whose own scale
// is 1.
void RingShow::zoomIn(Node& node) {
    node.alpha(0);
    node.scale(2);
    scope().clock().tween(node, zoomSeconds, {{Property::alpha, 1}, {Property::scaleX, 1}, {Property::scaleY, 1}});
}

}  // namespace boards
