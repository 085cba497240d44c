/*
 * Slides a bar with the number of free games and their win into place, and out again at the end.
 * The constructor fills the bar, build() sets it moving and has `ready` called on arrival, and
 * removeFreeGame() disposes of the whole view once the bar has left.
 */
#include "client/widget/slot/freeGameContainer.h"

#include "client/global.h"

namespace {

// A `top` of 0 means just above the upper edge: a bar 60 high then waits at -60.
double awayAt(double top, const slots::FreeBar& bar) { return top != 0 ? top : -bar.picture.height; }

}  // namespace

freeGameContainer::freeGameContainer(const slots::FreeBar& spec, int multiplier, Done ready)
    : spec(spec), bar(make<Node>()), ready(std::move(ready)) {
    putArt(bar, spec.picture, {});
    games = &put(bar, spec.games, "");
    winTxt = &put(bar, spec.win, shownMoney(0));
    // A text without '#' has no place for a number, so it is shown even if the multiplier is 0.
    const bool fixed = spec.times.find('#') == spec.times.npos;  // the multiplier is the same in each round
    if (spec.multiplier.at.width > 0 && (fixed || multiplier > 0))
        put(bar, spec.multiplier, numbered(spec.times, multiplier));
    touchable(false);
}

void freeGameContainer::build() {
    bar.y(awayAt(spec.comesFrom, spec));
    scope().clock().tween(bar, spec.comesIn, {{Property::y, playArea.y}}, {.done = ready});
}

void freeGameContainer::setRemainingSpin(int count) { games->text(std::to_string(count)); }

void freeGameContainer::setWinAmt(Money amount) { showFitted(*winTxt, spec.win, shownMoney(amount)); }

void freeGameContainer::removeFreeGame() {
    scope().clock().tween(bar, spec.leavesIn, {{Property::y, awayAt(spec.leavesTo, spec)}},
                          {.done = [this] { dispose(); }});
}
