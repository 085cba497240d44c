#include "client/widget/casino/AmountBox.h"

#include "client/global.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "records/tables/TableSpec.h"

#include <algorithm>
#include <cmath>

namespace tables {

namespace {

constexpr Area box{0, 0, AmountBox::size.width, AmountBox::size.height};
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

void AmountBox::show(Money money, Spot middle) {
    constexpr double margin = 4, gap = 2;
    amount.text(shownMoney(money));
    at(std::clamp(middle.x - size.width / 2, margin, Stage::size.width - size.width - margin),
       middle.y - size.height / 2);
    while (covers(*parent())) y(y() - size.height - gap);
    visible(true);
}

bool AmountBox::covers(const Node& others) const {
    return std::ranges::any_of(others.children(), [this](const auto& node) {
        const auto* other = dynamic_cast<const AmountBox*>(node.get());
        return other && other != this && other->visible() && std::abs(other->x() - x()) < size.width &&
               std::abs(other->y() - y()) < size.height;
    });
}

}  // namespace tables
