#include "client/widget/slot/TotalWin.h"

#include "client/global.h"
#include "client/widget/slot/parts.h"

namespace {

constexpr Extent area{960, 570};  // below the header

}  // namespace

TotalWin::TotalWin(const slots::TotalWinSpec& spec, Amounts amounts, Done goOn) {
    auto& veil = make<Quad>(area.width, area.height, 0x000000);
    veil.alpha(0.6);
    veil.touchable(false);

    auto& frame = make<Node>();
    putArt(frame, spec.frame, {});
    put(frame, spec.game, shownMoney(amounts.game));
    put(frame, spec.feature, shownMoney(amounts.feature));
    total = &put(frame, spec.total, shownMoney(amounts.total));
    auto& button = putButton(frame, spec.button, spec.buttonAt);
    button.tapped.connect(scope(), [&button, goOn = std::move(goOn)] {
        button.touchable(false);
        goOn();
    });

    frame.pivot(spec.frame.width / 2.0, spec.frame.height / 2.0);
    frame.at(area.width / 2, area.height / 2);
    frame.scale(2);
    frame.alpha(0);
    scope().motion().tween(frame, 0.5, {{Property::scaleX, 1}, {Property::scaleY, 1}, {Property::alpha, 1}},
                           {.ease = backIn});
}

void TotalWin::minusTotalWinAmt(Money left) { total->text(shownMoney(left)); }
