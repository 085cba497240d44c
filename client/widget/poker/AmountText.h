// A box with an amount of money. A long amount gets smaller figures.
#pragma once

#include "client/global.h"
#include "client/widget/put.h"

namespace poker {

class AmountText {
public:
    AmountText(Node& into, const Area& at, int points, std::uint32_t colour, Side side)
        : caption{.at = at, .size = {points}, .colour = colour, .side = side, .font = "chineseFont"},
          text(&put(into, caption)) {}

    void show(Money amount) const { showFitted(*text, caption, shownMoney(amount)); }

private:
    Caption caption;
    Text* text;
};

}  // namespace poker
