/*
 * Plays two stages one after the other on the same screen: a plain RevealStage, whose end creates
 * a ShotStage with the second set of picks. In the ShotStage, open() sends off the ball and the
 * keeper, and the end of the ball's flight hands control back through the callback it was given.
 * Nodes that must vanish before the result panel are collected in `removedForResult` along the
 * way, and resultDisplay() disposes them. The caller's Done is connected to the button on that
 * panel.
 */
#include "client/widget/slot/games/slot_ulvarine_bonusGame.h"

#include "engine/motion/Timer.h"
#include "records/slots/games/slot_ulvarine.h"

namespace penalty {

namespace record = slots::ulvarine;

// The play area is 960 wide, so the middle is at x = 480.
constexpr double middle = playArea.width / 2, ballScale = 0.45;

// A shot at one of the targets. The keeper always dives the wrong way.
struct Shot {
    bool divesLeft;
    // The keeper waits for `diveAfter`, then moves for `diveSeconds`, while the ball flies for
    // `seconds`. In the first entry the ball arrives after 1 second, the keeper after 0.3 + 1.3 =
    // 1.6.
    double diveAfter, diveSeconds, seconds;
    Point over, to;  // `over`: a point on the way of a high ball
};
// The number of the target is the index, so the order must match the covers of the stage. The
// first three shots are flat and leave `over` at zero; the other three pass a point at y = 170.
constexpr Shot shots[] = {{false, 0.3, 1.3, 1, {}, {260, 280}},          {true, 0.15, 1, 1.3, {}, {480, 280}},
                          {true, 0.3, 1.3, 1, {}, {680, 280}},           {false, 0.3, 1.3, 1.2, {270, 170}, {270, 280}},
                          {false, 0.15, 1, 2.5, {480, 170}, {480, 280}}, {true, 0.3, 1.3, 1.2, {670, 170}, {680, 280}}};

Image& putTitle(Node& into, const Art& title) {
    Image& picture = putArt(into, title, {middle - title.width / 2.0, 6});
    picture.touchable(false);
    return picture;
}

class ShotStage : public RevealStage {
public:
    // Both picks need at least one prize, because front() is read here. Members are initialised in
    // the order of their declaration, so `keeper` must stay before `dive`, which is put into it.
    // The clip begins half its width to the left of the keeper's origin, so that a scaleX of -1
    // mirrors it on the spot.
    ShotStage(const PenaltyPicks& picks, Done done)
        : RevealStage(record::targets, picks.multipliers, std::move(done)),
          games(picks.games.prizes.front().value),
          multiplier(picks.multipliers.prizes.front().value),
          keeper(make<Node>()),
          dive(put(keeper, ClipArt{record::keeper.key, Media::Game, 5},
                   {-record::keeper.width / 2.0, 0, double(record::keeper.width), double(record::keeper.height)},
                   scope().clock())),
          ball(putCentred(*this, record::kickBall, {middle, 435})),
          swaying(scope(), {400}, 0, [this] { sway(); }) {
        putTitle(*this, record::shotTitle);
        keeper.at(middle, 170);
        keeper.touchable(false);
        dive.loops(false);
        dive.stop();
        swaying.start();
    }

private:
    void sway() {
        constexpr double cycle[] = {470, 475, 480, 475, 475};
        // The first step goes from 480 to 475; from then on the five positions repeat, beginning
        // with 470. The index is `sways - 1` because the first step isn't part of the cycle.
        keeper.x(sways == 0 ? 475 : cycle[std::size_t(sways - 1) % std::size(cycle)]);
        ++sways;
    }

    void open(int target, int, Done scored) override {
        const Shot& shot = shots[target];
        playEffect(spec.opening.sound);
        showTargets(false);
        // The timer must stop before the keeper is centred, or its next tick would set x again
        // during the dive.
        swaying.stop();
        keeper.x(middle);
        keeper.scaleX(shot.divesLeft ? -1 : 1);
        dive.play();
        Clock& clock = scope().clock();
        // From 480, the keeper moves 170 to the left or 190 to the right.
        clock.tween(keeper, shot.diveSeconds, {{Property::x, shot.divesLeft ? 310. : 670.}}, {.delay = shot.diveAfter});

        // Only the tween that moves the ball gets this callback, so `scored` runs once for a shot.
        // The cry is added before `scored` continues the reveal.
        const TweenOptions flight{.done = [this, scored = std::move(scored)] { ballMoveComplete(), scored(); }};
        // A flat shot has no point on its way, so its `over.y` is 0. For the fifth shot, which is
        // high and lasts 2.5 seconds, the ball shrinks for 2.5 * 0.3 = 0.75 seconds.
        const bool high = shot.over.y > 0;
        high ? clock.tweenThrough(ball, shot.seconds, {shot.over, shot.to}, flight)
             : clock.tween(ball, shot.seconds, {{Property::x, shot.to.x}, {Property::y, shot.to.y}}, flight);
        // A high ball shrinks only on the first half of its way, which takes three tenths of the time.
        clock.tween(ball, high ? shot.seconds * 0.3 : shot.seconds,
                    {{Property::scaleX, ballScale}, {Property::scaleY, ballScale}});
    }

    void ballMoveComplete() {
        Node& cry = putCentred(*this, record::goalCry, {middle, 195});
        cry.scale(0.01);
        scope().clock().tween(cry, 0.5, {{Property::scaleX, 1}, {Property::scaleY, 1}});
        removedForResult.push_back(&cry);
    }

    void showPrize(int target, const slots::Prize& prize, bool won) override {
        // open() has hidden all targets, so the one that was hit must be shown again.
        pictureOf(target).visible(true);
        RevealStage::showPrize(target, prize, won);
        // This relies on the base class adding its picture of the prize as the last child of the
        // stage. If another node were added after it, that one would be disposed instead.
        removedForResult.push_back(children().back().get());
    }

    void showResult(Done over) override {
        showTargets(true);
        PictureButton& first = putButton(*this, spec.result.button, spec.result.buttonAt);
        removedForResult.push_back(&first);
        // once() keeps a second tap from building the result panel twice.
        first.tapped.connect(scope(), scope().once([this, over = std::move(over)] { resultDisplay(over); }));
    }

    void resultDisplay(Done over) {
        showTargets(false);
        // The list is emptied before the nodes are disposed, so it keeps no pointers to them.
        for (Node* node : std::exchange(removedForResult, {})) node->dispose();
        keeper.visible(false);  // otherwise, the panel would cover half of the keeper
        playEffect(record::resultSound);
        putArt(*this, record::resultBox, record::resultAt);
        put(*this, record::wonGames, std::to_string(games));
        put(*this, record::wonMultiplier, std::to_string(multiplier));
        putButton(*this, spec.result.button, {spec.result.buttonAt.x, 365}).tapped.connect(scope(), std::move(over));
    }

    void showTargets(bool on) {
        for (int target = 0; target < std::ssize(spec.covers); ++target) pictureOf(target).visible(on);
    }

    const Money games, multiplier;
    Node& keeper;
    Clip& dive;
    Node& ball;
    Timer swaying;
    int sways = 0;
    std::vector<Node*> removedForResult;  // what disappears when the panel with the result is shown
};

}  // namespace penalty

void slot_ulvarine_bonusGame(const Playfield& field, const PenaltyPicks& picks, Done done) {
    // The closure runs after this function has returned, so it owns copies of the picks and of
    // `done`. `field` is held by reference and must outlive the first stage.
    const auto shoot = [&field, picks, done = std::move(done)] { field.screen.make<penalty::ShotStage>(picks, done); };
    penalty::putTitle(field.screen.make<RevealStage>(slots::ulvarine::balls, picks.games, shoot),
                      slots::ulvarine::ballTitle);
}
