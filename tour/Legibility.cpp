#include "tour/Legibility.h"

#include "engine/display/Stage.h"
#include "engine/text/Text.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>
#include <vector>

namespace {

constexpr int ticksBetween = 8, looks = 3;
constexpr double slack = 4;  // units by which two texts may overlap
// Letters may stick out of their text's box by this part of its width, since a text that pops up is larger for a
// moment.
constexpr double overhang = 0.12;

struct Seen {
    const Text* text;  // null for a picture, which hides the texts beneath it
    Rect at;
};

Rect onStage(const Node& node, const Rect& own) {
    const Point from = node.toStage({own.x, own.y}), to = node.toStage({own.right(), own.bottom()});
    return {std::min(from.x, to.x), std::min(from.y, to.y), std::abs(to.x - from.x), std::abs(to.y - from.y)};
}

Rect common(const Rect& a, const Rect& b) {
    const double x = std::max(a.x, b.x), y = std::max(a.y, b.y);
    return {x, y, std::min(a.right(), b.right()) - x, std::min(a.bottom(), b.bottom()) - y};
}

bool covers(const Rect& cover, const Rect& what) {
    const Rect both = common(cover, what);
    return both.width > what.width - 1 && both.height > what.height - 1;
}

// Lists the texts and pictures of a node that can be seen, from the lowest to the topmost.
void look(const Node& node, Rect room, double alpha, std::vector<Seen>& seen) {
    if (!node.visible() || (alpha *= node.alpha()) < 0.3) return;
    if (const auto clip = node.clipRect()) room = common(room, onStage(node, *clip));
    const auto* text = dynamic_cast<const Text*>(&node);
    const Rect at = common(room, onStage(node, text ? text->textBounds() : node.bounds(node)));
    if (!at.empty() && (text || node.children().empty())) seen.push_back({text, at});
    for (const auto& child : node.children()) look(*child, room, alpha, seen);
}

// Whether the stage's edge cuts off a text of which only `seen` is visible. A text that scrolls ends at the edges of
// its window instead.
bool leavesStage(const Rect& whole, const Rect& seen) {
    return (seen.x <= 0 && whole.x < -slack) || (seen.y <= 0 && whole.y < -slack) ||
           (seen.right() >= Stage::size.width && whole.right() > Stage::size.width + slack) ||
           (seen.bottom() >= Stage::size.height && whole.bottom() > Stage::size.height + slack);
}

// Amounts that a player wins or loses float up from the player's seat, and may lie on other texts.
bool floats(const Text& text) { return text.text().starts_with('+') || text.text().starts_with('-'); }

std::string named(const Seen& one) {
    return "\"" + one.text->text() + "\" at " + std::to_string(std::lround(one.at.x)) + "," +
           std::to_string(std::lround(one.at.y));
}

}  // namespace

void Legibility::tick(const Node& stage) {
    if (++ticks % ticksBetween != 0) return;
    std::vector<Seen> seen;
    look(stage, {0, 0, Stage::size.width, Stage::size.height}, 1, seen);
    std::map<std::string, int> now;
    const auto complain = [&](const std::string& what) {
        if ((now[what] = complaints[what] + 1) == looks) throw std::runtime_error(what);
    };
    for (auto upper = seen.begin(); upper != seen.end(); ++upper) {
        if (!upper->text || floats(*upper->text)) continue;
        const Rect box = onStage(*upper->text, {0, 0, upper->text->width(), upper->text->height()});
        if (upper->at.width > box.width * (1 + overhang) + slack) complain(named(*upper) + " runs out of its box");
        const Rect whole = onStage(*upper->text, upper->text->textBounds());
        if (leavesStage(whole, upper->at)) complain(named({upper->text, whole}) + " is cut off by the stage's edge");
        for (auto lower = seen.begin(); lower != upper; ++lower) {
            const Rect both = common(lower->at, upper->at);
            if (!lower->text || floats(*lower->text) || both.width < slack || both.height < slack) continue;
            const auto hides = [&](const Seen& one) { return !one.text && covers(one.at, both); };
            if (std::none_of(lower, seen.end(), hides)) complain(named(*upper) + " lies on " + named(*lower));
        }
    }
    complaints = std::move(now);
}
