/*
 * Shows a wallet's balance and, if the skin asks for it, its rolling amount, each as text over a
 * frame. The constructor places empty boxes according to the form; `updateValues` fills them
 * afterwards and can be called again whenever the wallet changes.
 */
#include "client/widget/wallet/WalletItem.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/put.h"

namespace {

constexpr int amountPoints = 23;

void writeAmount(Text& amount, const std::string& text) {
    TextStyle style = amount.style();
    // Goes back to full size first: `shrinkToBox` may have made the letters smaller for a longer
    // amount, and they would stay small for a short one.
    style.size = amountPoints;
    amount.style(style);
    amount.text(text);
    shrinkToBox(amount);
}

}  // namespace

WalletItem::WalletItem(const WalletSkin& skin, Form form) : art(skin.art) {
    touchable(false);
    balanceBox = putBox("balance", 0, form, 0xffe14a);
    // Otherwise the pointers in `rollingBox` stay null, which `updateValues` checks.
    if (skin.rolling) rollingBox = putBox("rolling", 1, form, 0xb9c0d0);
}

WalletItem::Box WalletItem::putBox(std::string_view caption, int place, Form form, std::uint32_t colour) {
    const auto [wide, high] = art.amountFrame.size;
    // In a row, place 1 starts 5 beyond the first frame. In the detail form it lies at 30 + 72 =
    // 102, with its caption at 73.
    const Spot at = form == Form::row ? Spot{place * (wide + 5), 0} : Spot{0, 30. + place * 72};
    if (form == Form::detail)
        put(*this, Caption{caption, {0, at.y - 29, wide, 28}, fontSize(20, 0), 0xffffff, Side::Centre});
    return {&put(*this, {art.amountFrame, at}),
            &put(*this,
                 Caption{{}, {at.x + 10, at.y, wide - 22, high}, {amountPoints}, colour, Side::Right, "chineseFont"})};
}

void WalletItem::updateValues(const Wallet* wallet, Money change) {
    // Three outcomes: an active wallet shows amounts, another status shows its own picture and no
    // text, and no wallet shows the normal frame with a dash. The wallet is read below only if
    // `active` is true, which rules out null.
    const bool active = wallet && wallet->status == "active";
    balanceBox.frame->texture(texture(active || !wallet                 ? art.amountFrame
                                      : wallet->status == "maintenance" ? art.underMaintenance
                                                                        : art.notYetOpen));
    const auto written = [&](Money sum) { return active ? shownMoney(sum) : wallet ? "" : "-"; };
    writeAmount(*balanceBox.amount, written(active ? wallet->balance + change : 0));
    if (rollingBox.amount) writeAmount(*rollingBox.amount, written(active ? wallet->rolling : 0));
}
