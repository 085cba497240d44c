#include "client/widget/casino/AmountBox.h"

#include "client/global.h"
#include "client/widget/casino/areas.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"

#include <algorithm>
#include <cmath>

namespace tables {

AmountBox::AmountBox(std::uint32_t colour, const Picture& plate) : colour(colour), plate(plate) {
    touchable(false);
    visible(false);
}

// Draws the frame with the amount. The frame is only as wide as the amount needs, since it covers parts of the
// neighbouring areas.
void AmountBox::redraw() {
    constexpr double margin = 9, rim = 2, high = 29;
    clear();
    auto& text = put(*this,
                     {.at = {0, 0, widest - 2 * margin, size.height},
                      .size = {25},
                      .colour = colour,
                      .side = Side::Centre,
                      .font = "chineseFont"},
                     amount);
    shrinkToBox(text);
    const double wide = std::ceil(text.textBounds().width) + 2 * margin, middle = size.width / 2 + frameOffset(wide);
    const Area inside{middle - wide / 2, (size.height - high) / 2, wide, high};
    text.x(middle - text.width() / 2);
    put(*this, amountFrame, inside);
    if (plate) put(*this, plate, {inside.x + rim, inside.y + rim, wide - 2 * rim, high - 2 * rim});
    text.raise();
    frame = inside;
}

// Returns how far the frame lies beside the middle of the box: it moves towards the field and away from the edges of
// the stage.
double AmountBox::frameOffset(double wide) const {
    constexpr double margin = 4;
    const double middle = x() + size.width / 2, reach = (size.width - wide) / 2;
    const auto into = [&](double left, double right) {
        const double half = std::min(wide, right - left) / 2;
        return std::clamp(middle, left + half, right - half) - middle;
    };
    const double onField = field.width > 0 ? into(field.x, field.x + field.width) : 0;
    return std::abs(onField) <= reach ? onField : into(margin, Stage::size.width - margin);
}

void AmountBox::narrow(double to) {
    widest = to;
    redraw();
}

void AmountBox::show(Money money, Spot middle, const Area& on, double width, const std::vector<Area>& faces) {
    constexpr double gap = 2;
    amount = shownMoney(money);
    field = on, widest = width;
    at(middle.x - size.width / 2, middle.y - size.height / 2);
    redraw();
    if (!moveAside(faces))
        while (covers(*parent())) y(y() - frame.height - gap);
    visible(true);
}

// Moves the box to the nearest place on the stage where it covers no other amount and none of `faces`. If there is
// none, the box stays where it is, and the function returns false.
bool AmountBox::moveAside(const std::vector<Area>& faces) {
    constexpr double step = 6, farthest = 66;
    constexpr Spot ways[] = {{0, -1}, {-1, 0}, {1, 0}, {0, 1}, {-1, -1}, {1, -1}, {-1, 1}, {1, 1}};
    const Spot wanted{x(), y()};
    const auto free = [&] {
        return onStage().x >= 0 && onStage().x + onStage().width <= Stage::size.width && !covers(*parent()) &&
               std::ranges::none_of(faces, [this](const Area& face) { return overlap(onStage(), face); });
    };
    for (double far = 0; far <= farthest; far += step)
        for (const Spot way : ways) {
            at(wanted.x + far * way.x, wanted.y + far * way.y);
            if (free()) return true;
        }
    at(wanted.x, wanted.y);
    return false;
}

Area AmountBox::onStage() const { return {x() + frame.x, y() + frame.y, frame.width, frame.height}; }

bool AmountBox::hides(const Area& place) const { return visible() && overlap(onStage(), place); }

bool AmountBox::covers(const Node& others) const {
    return std::ranges::any_of(others.children(), [this](const auto& node) {
        const auto* other = dynamic_cast<const AmountBox*>(node.get());
        if (!other || other == this || !other->visible()) return false;
        const double aside = other->x() + other->frame.x - x() - frame.x;
        return aside < frame.width && -aside < other->frame.width && std::abs(other->y() - y()) < frame.height;
    });
}

}  // namespace tables
