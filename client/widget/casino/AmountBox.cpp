#include "client/widget/casino/AmountBox.h"

#include "client/global.h"
#include "client/parameters/tables/TableSpec.h"
#include "client/widget/put.h"

namespace tables {

namespace {

constexpr Area    box{0, 0, AmountBox::size.width, AmountBox::size.height};
constexpr Caption words{.at = box, .size = {25}, .side = Side::Centre, .font = "chineseFont"};

::Text& putIn(Node& into) {
    put(into, amountFrame, box);
    return put(into, words, "");
}

}  // namespace

AmountBox::AmountBox() : amount(putIn(*this)) {
    touchable(false);
    visible(false);
}

void AmountBox::show(Money money, Spot corner) {
    amount.text(shownMoney(money));
    at(corner.x, corner.y);
    visible(true);
}

}  // namespace tables
