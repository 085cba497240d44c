/*
 * Keeps the amount beside a coin in step with the credit that the game header shows. A timer calls
 * follow() on every tick, and shown() calls it as well. The text is only laid out anew when the
 * amount differs from the last one.
 */
#include "client/widget/account/MoneyBar.h"

#include "client/global.h"
#include "client/widget/game_header.h"
#include "client/widget/put.h"

// On a plate 200 wide with a coin of 40, the amount begins at 46 and is 200 - 46 - 16 = 138 wide.
static Caption besideCoin(const MoneyBarSkin& skin) {
    const auto [x, y, width, height] = skin.at;
    const double coin = skin.coin.size.width + 6, edge = 16;
    return {.at = {x + coin, y, width - coin - edge, height}, .size = {28}, .colour = 0xffea00, .side = Side::Right};
}

MoneyBar::MoneyBar(const MoneyBarSkin& skin)
    : caption(besideCoin(skin)),
      frames(
          scope(), everyTick, 0, [this] { follow(); }, Fn{}, this) {
    put(*this, skin.plate, skin.at);
    put(*this, {skin.coin, {skin.at.x + 1, skin.at.y + 1}});
    amount = &put(*this, caption);
    frames.start();
}

void MoneyBar::follow() {
    const Money credit = game_header::shownCredit();
    // `value` is empty at first, so the first call writes the amount even if it is zero.
    if (value == credit) return;
    value = credit;
    showFitted(*amount, caption, shownMoney(value));
}
