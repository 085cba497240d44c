/*
 * Builds a row of panels with numbers over them, and fills it by changing textures and texts.
 * `open` starts a timer that toggles the first entry, and `close` stops it and leaves the entry
 * visible. The row needs at least one slot, because the blinking takes the first entry unasked.
 */
#include "client/widget/casino/roulette/PocketRow.h"

#include "client/assets.h"
#include "client/widget/put.h"

#include <algorithm>

namespace tables {

PocketRow::PocketRow(const PocketRowSpec& spec, const WheelSpec& wheel)
    : spec(spec),
      wheel(wheel),
      historyTimer(scope(), Period{500}, 0, [this] { showNewest(!entries.front().panel.visible()); }) {
    at(spec.at.x, spec.at.y);
    put(*this, Placed{pictureOf(spec.background), {spec.backgroundX, 0}});
    Node &panels = make<Node>(), &numbers = make<Node>();  // separate layers, so that each needs only one draw call
    for (int slot = 0; slot < spec.slots; ++slot) {
        const Area box = boxOf(spec, slot);
        const double side = spec.panels[0].width;
        const Area full{box.x, box.y, side, side};
        // The text is laid out in a square as wide as the first panel and then scaled to its box,
        // so one font size serves large and small boxes.
        auto& text =
            put(numbers, {.at = full, .size = {spec.fontSize}, .side = Side::Centre, .font = "chineseFont"}, "");
        text.scale(box.width / side);
        entries.push_back({put(panels, pictureOf(spec.panels[int(Colour::black)]), box), text});
    }
}

void PocketRow::show(const PastRounds& past) {
    for (std::size_t i = 0; i < std::min(entries.size(), past.rounds.size()); ++i) {
        const int number = int(numberOf(past.at(i), -1));
        entries[i].number.text(past.at(i));
        // If the wheel has no such pocket, the panel keeps its picture.
        if (std::ranges::count(wheel.pockets, number))
            entries[i].panel.texture(texture(pictureOf(spec.panels[int(colourOf(wheel, number))])));
    }
}

void PocketRow::close() {
    // The timer may stop while the entry is hidden.
    historyTimer.stop();
    showNewest(true);
}

void PocketRow::showNewest(bool shown) {
    entries.front().panel.visible(shown);
    entries.front().number.visible(shown);
}

}  // namespace tables
