#include "client/widget/multiplayer/BuyIn.h"

#include "client/global.h"
#include "client/widget/multiplayer/SeatRing.h"

#include <algorithm>

namespace multiplayer {

namespace {

constexpr Extent buySize{560, 400};
constexpr double buyMiddle = buySize.width / 2;

}  // namespace

BuyIn::BuyIn(Extent extent, const Json& table, std::string_view title)
    : offer(field(table, "buy", "offer")),
      least(numberOf(field(table, "buy", "minbuy"))),
      most(std::max(least, numberOf(field(table, "buy", "maxbuy")))),
      panel(putDialog(*this, extent, buySize, translate(title))),
      shown(panel.make<Node>()) {
    const Money step = leastDeposit * numberOf(field(table, "stake"));
    const bool urgent = numberOf(field(table, "buy", "timeout")) > 0;
    putWords(panel, translate("balance") + " " + shownMoney(amountOf(field(table, "pointa"))), {buyMiddle, 92}, 480,
             22);
    putButton(panel, Hue::calm, "−", {50, 122, 90, 62}, [=, this] { choose(amount - step); });
    putButton(panel, Hue::calm, "+", {420, 122, 90, 62}, [=, this] { choose(amount + step); });
    putButton(panel, Hue::calm, shownMoney(least), {70, 196, 200, 54}, [this] { choose(least); });
    putButton(panel, Hue::calm, shownMoney(most), {290, 196, 200, 54}, [this] { choose(most); });
    putButton(panel, Hue::stop, translate(urgent ? "leave" : "close"), {50, 304, 220, 62}, [this] { declined(); });
    putButton(panel, Hue::go, translate("sitdown"), {290, 304, 220, 62}, [this] { bought(amount); });
    if (const Json& time = field(table, "buy", "timeout"); urgent)
        panel.make<TurnClock>(Json{{"left", time}, {"length", time}}, false).at(buyMiddle, 278);
    choose(5 * step);
}

void BuyIn::choose(Money wanted) {
    amount = std::clamp(wanted, least, most);
    shown.clear();
    putWords(shown, shownMoney(amount), {buyMiddle, 150}, 270, 46, 0xffe45c);
}

}  // namespace multiplayer
