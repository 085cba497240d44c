#include "client/widget/slot/freeGameContainer.h"

#include "client/global.h"
#include "client/widget/slot/parts.h"

namespace {

constexpr double slideSeconds = 0.5, belowHeader = 70;

}  // namespace

freeGameContainer::freeGameContainer(const slots::FreeBar& spec, int multiplier, int count, Done ready)
    : spec(spec), bar(make<Node>()), ready(std::move(ready)) {
    putArt(bar, spec.picture, {});
    games = &put(bar, spec.games, "");
    winTxt = &put(bar, spec.win, "");
    if (spec.multiplier.at.width > 0) put(bar, spec.multiplier, numbered("x#", multiplier));
    touchable(false);
    setRemainingSpin(count);
    setWinAmt(0);
}

void freeGameContainer::build() {
    bar.y(-spec.picture.height);
    scope().motion().tween(bar, slideSeconds, {{Property::y, belowHeader}}, {.done = ready});
}

void freeGameContainer::setRemainingSpin(int count) { games->text(std::to_string(count)); }

void freeGameContainer::setWinAmt(Money amount) {
    win = amount;
    winTxt->text(shownMoney(amount));
}

void freeGameContainer::removeFreeGame() {
    scope().motion().tween(bar, slideSeconds, {{Property::y, -double(spec.picture.height)}},
                           {.done = [this] { dispose(); }});
}
