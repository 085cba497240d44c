#include "client/widget/multiplayer/BuyIn.h"

#include "client/global.h"
#include "client/widget/multiplayer/SeatRing.h"
#include "engine/motion/Ticker.h"

#include <algorithm>

namespace multiplayer {

namespace {

constexpr Extent buySize{560, 400};
constexpr double buyMiddle = buySize.width / 2;

}  // namespace

BuyIn::BuyIn(Extent table, const Offer& offer, Money stake, Money balance, std::string_view title)
    : offer(offer), panel(putDialog(*this, table, buySize, translate(title))), shown(panel.make<Node>()) {
    const Money step = leastDeposit * stake;
    const bool urgent = offer.until > 0;
    putWords(panel, translate("balance") + " " + shownMoney(balance), {buyMiddle, 80}, 480, 24);
    putButton(panel, Hue::calm, "−", {50, 122, 90, 62}, [=, this] { choose(amount - step); });
    putButton(panel, Hue::calm, "+", {420, 122, 90, 62}, [=, this] { choose(amount + step); });
    putButton(panel, Hue::calm, shownMoney(offer.least), {70, 196, 200, 54}, [=, this] { choose(offer.least); });
    putButton(panel, Hue::calm, shownMoney(offer.most), {290, 196, 200, 54}, [=, this] { choose(offer.most); });
    putButton(panel, Hue::stop, translate(urgent ? "leave" : "close"), {50, 304, 220, 62}, [this] { declined(); });
    putButton(panel, Hue::go, translate("sitdown"), {290, 304, 220, 62}, [this] { bought(amount); });
    if (urgent) panel.make<TurnClock>(offer.until, offer.until - Ticker::current().elapsed(), false).at(buyMiddle, 278);
    choose(5 * step);
}

void BuyIn::choose(Money wanted) {
    amount = std::clamp(wanted, offer.least, offer.most);
    shown.clear();
    putWords(shown, shownMoney(amount), {buyMiddle, 150}, 270, 46, 0xffe45c);
}

}  // namespace multiplayer
