/*
 * Covers the game with a cash jackpot and runs it through a chain of steps: the board grows, the
 * amount counts down while `gain` passes the money on, and the whole win blinks. `build` queues
 * the wait for the growth, so `payOut` must come after it for the count to start on a full-sized
 * board.
 */
#include "client/widget/jackpotAnimation.h"

#include "client/countUp.h"
#include "client/global.h"
#include "client/widget/prizeEffects.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"

namespace {

constexpr Point middle{Stage::size.width / 2, Stage::size.height / 2};
constexpr int coinCount = 70;
constexpr double growSeconds = 0.5, blinkSeconds = 0.5;
constexpr int blinks = 10;

}  // namespace

jackpotAnimation::jackpotAnimation(Money won, const CashAwardSkin& skin) : won(won) {
    make<Quad>(middle.x * 2, middle.y * 2, 0x000000).alpha(0.7);  // takes all touches, so that none reaches the game

    make<PrizeScene>(middle.x * 2, middle.y * 2, coinCount, skin);

    board = &make<Node>();
    put(*board, skin.plate);
    if (skin.title.picture) put(*board, skin.title);
    amount = &put(*board, skin.amount, shownMoney(won));
    if (amount->textBounds().width > amount->width()) shrinkToBox(*amount);
    // Pivot and position are both the centre of the stage, so the board stays in place but grows
    // from the middle.
    board->pivot(middle.x, middle.y);
    board->at(middle.x, middle.y);
    make<Cheerers>(middle.y * 2, skin);
}

void jackpotAnimation::build() {
    board->scale(0.2);
    steps.wait(growSeconds);
    scope().clock().tween(*board, growSeconds, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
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
        // The count has left 0 in the text, so the whole win is put back before it blinks.
        amount->text(shownMoney(won));
        amount->visible(!amount->visible());
    };
    // Ten changes, half a second apart, take 5 seconds. As their number is even, the amount ends
    // visible, just when the overlay goes.
    scope().clock().after(blinkSeconds, once, blinks);
    scope().clock().after(blinkSeconds * blinks, [this, gone = std::move(gone)] {
        dispose();
        gone();
    });
}
