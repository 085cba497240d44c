/*
 * Builds the dialog in which a player chooses how much money to take to a table. The buttons pass
 * a wanted sum to `choose`, which keeps and shows the `amount` that `bought` later reports. An
 * `offer.until` above 0 is a deadline: it adds a countdown, and the close button becomes one for
 * leaving.
 */
#include "client/widget/multiplayer/BuyIn.h"

#include "client/global.h"
#include "client/widget/multiplayer/Countdown.h"
#include "client/widget/popUp.h"

#include <algorithm>

namespace multiplayer {

namespace {

constexpr Extent buySize{560, 400};
constexpr double buyMiddle = buySize.width / 2;
constexpr double longestWait = 10;  // seconds without a reply until CLOSE works again

}  // namespace

BuyIn::BuyIn(Extent table, const Offer& offer, Money stake, Money balance, std::string_view title)
    : offer(offer),
      panel(putDialog(*this, table, buySize, translate(title))),
      choices(panel.make<Node>()),
      shown(panel.make<Node>()),
      clock(panel.make<Node>()) {
    const Money step = leastDeposit * stake;
    const bool urgent = offer.until > 0;
    putWords(panel, translate("balance") + " " + shownMoney(balance), {buyMiddle, 80}, 350, 24);
    putButton(choices, Hue::calm, "−", {50, 126, 90, 62}, [=, this] { choose(amount - step); });
    putButton(choices, Hue::calm, "+", {420, 126, 90, 62}, [=, this] { choose(amount + step); });
    putButton(choices, Hue::calm, shownMoney(offer.least), {70, 208, 200, 54}, [=, this] { choose(offer.least); });
    putButton(choices, Hue::calm, shownMoney(offer.most), {290, 208, 200, 54}, [=, this] { choose(offer.most); });
    putButton(panel, Hue::stop, translate(urgent ? "leave" : "close"), {50, 304, 220, 62}, [this] { declined(); });
    putButton(choices, Hue::go, translate("sitdown"), {290, 304, 220, 62}, [this] { bought(amount); });
    setEnd(offer.until);
    choose(5 * step);
}

void BuyIn::setEnd(Moment until) {
    clock.clear();
    if (until > 0) clock.make<Countdown>(Spot{500, 48}, until);
}

// Blocks the choices while a reply is awaited. Without a deadline, the close button is blocked
// too, for up to 10 seconds; with one, leaving stays possible. The panel's state must be read
// before it is set below, so that a repeated lock starts no second timer.
void BuyIn::lock(bool on) {
    choices.touchAsOne(on);
    if (on && offer.until == 0 && !panel.touchAsOne())
        scope().clock().after(longestWait, [this] { panel.touchAsOne(false); });
    panel.touchAsOne(on && offer.until == 0);
    on ? createLoadingMc(panel, Spot{buyMiddle, buySize.height / 2}) : removeLoadingMC(panel);
}

void BuyIn::choose(Money wanted) {
    // With an offer of 200 to 400, a step from 350 to 450 ends at 400.
    amount = std::clamp(wanted, offer.least, offer.most);
    shown.clear();
    putWords(shown, shownMoney(amount), {buyMiddle, 154}, 270, 46, 0xffe45c);
}

}  // namespace multiplayer
