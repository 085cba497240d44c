#include "client/widget/jackpotAnimation.h"

#include "client/countUp.h"
#include "client/global.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/motion/Random.h"
#include "records/skins/awards.h"

#include <numbers>

namespace {

constexpr Point middle{Stage::size.width / 2, Stage::size.height / 2};
constexpr int coinCount = 40;
constexpr double turnSeconds = 24, growSeconds = 0.5, blinkSeconds = 0.5;
constexpr int blinks = 10;

}  // namespace

jackpotAnimation::jackpotAnimation(Money won) : won(won), raining(scope(), everyTick, 0, [this] { rain(); }) {
    make<Quad>(middle.x * 2, middle.y * 2, 0x000000).alpha(0.7);  // takes the touches meant for the game

    rays = &put(*this, cashAward.rays);
    rays->centrePivot();
    rays->at(middle.x, middle.y);

    const auto [width, height] = cashAward.coin.size;
    for (int i = 0; i < coinCount; ++i) {
        auto& clip = put(*this, cashAward.coin, {0, 0, width, height}, scope().motion());
        throwIn(coins.emplace_back(Coin{&clip, 0}));
        clip.y(-randomUnit() * 4 * middle.y);
    }

    board = &make<Node>();
    put(*board, cashAward.plate);
    amount = &put(*board, cashAward.amount, shownMoney(won));
    board->pivot(middle.x, middle.y);
    board->at(middle.x, middle.y);
}

void jackpotAnimation::build() {
    Clock& motion = scope().motion();
    motion.tween(*rays, turnSeconds, {{Property::rotation, 2 * std::numbers::pi}}, {.ease = linear, .repeat = -1});
    board->scale(0.2);
    steps.wait(growSeconds);
    motion.tween(*board, growSeconds, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    raining.start();
}

void jackpotAnimation::throwIn(Coin& coin) {
    coin.clip->at(randomUnit() * Stage::size.width - coin.clip->width() / 2, -coin.clip->height());
    coin.clip->frame(randomBelow(std::max(1, coin.clip->frames())));
    coin.fall = 4 + 6 * randomUnit();
}

void jackpotAnimation::rain() {
    for (Coin& coin : coins) {
        coin.clip->y(coin.clip->y() + coin.fall);
        if (coin.clip->y() > Stage::size.height) throwIn(coin);
    }
}

void jackpotAnimation::payOut(Money step, std::function<void(Money)> gain, Done counted, Done gone) {
    const auto show = [this, gain = std::move(gain)](Money moved) {
        amount->text(shownMoney(won - moved));
        gain(moved);
    };
    steps.then([=, this](Done next) { countUp(scope(), won, step, show, next); }).then([=, this](Done) {
        counted();
        blink(gone);
    });
}

void jackpotAnimation::blink(Done gone) {
    const auto once = [this] {
        amount->text(shownMoney(won));
        amount->visible(!amount->visible());
    };
    scope().motion().after(blinkSeconds, once, blinks);
    scope().motion().after(blinkSeconds * blinks, [this, gone = std::move(gone)] {
        dispose();
        gone();
    });
}
