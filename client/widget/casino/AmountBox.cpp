#include "client/widget/casino/AmountBox.h"

#include "client/global.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"

#include <algorithm>
#include <cmath>

namespace tables {

AmountBox::AmountBox(std::uint32_t colour, const Picture& plate) : colour(colour), plate(plate) {
    touchable(false);
    visible(false);
}

void AmountBox::fill(double width) {
    constexpr double margin = 5, rim = 2.5;
    clear();
    put(*this, amountFrame, {0, 0, width, size.height});
    if (plate) put(*this, plate, {rim, rim, width - 2 * rim, size.height - 2 * rim});
    const Area inside{margin, 0, width - 2 * margin, size.height};
    shrinkToBox(put(*this, {.at = inside, .size = {25}, .colour = colour, .side = Side::Centre, .font = "chineseFont"},
                    amount));
}

void AmountBox::narrow(double to) {
    x(x() + (width() - to) / 2);
    fill(to);
}

void AmountBox::show(Money money, Spot middle, double width) {
    constexpr double margin = 4, gap = 2;
    amount = shownMoney(money);
    fill(width);
    at(std::clamp(middle.x - width / 2, margin, Stage::size.width - width - margin), middle.y - size.height / 2);
    while (covers(*parent())) y(y() - size.height - gap);
    visible(true);
}

bool AmountBox::covers(const Node& others) const {
    return std::ranges::any_of(others.children(), [this](const auto& node) {
        const auto* other = dynamic_cast<const AmountBox*>(node.get());
        return other && other != this && other->visible() && other->x() < x() + width() &&
               x() < other->x() + other->width() && std::abs(other->y() - y()) < size.height;
    });
}

}  // namespace tables
