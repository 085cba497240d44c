#include "client/widget/slot/reels/ClipReel.h"

#include "client/widget/put.h"

#include <algorithm>
#include <utility>

ClipReel::ClipReel(const slots::ReelSpec& spec, int rows, const Pictures& pictures, slots::Column first, int ahead)
    : Reel(std::move(first)),
      pictures(pictures),
      rows(rows),
      width(spec.cell.width),
      height(spec.pitch.y),
      spin(put(*this, spec.spin, {0, 0, width, rows * height}, scope().clock())) {
    spin.frame(ahead % std::max(1, spin.frames()));
    spin.visible(false);
}

void ClipReel::spinReel() {
    spin.visible(true);
    result = {};
}

void ClipReel::spinning() {
    if (isDue()) instanceSpinStop();
}

void ClipReel::instanceSpinStop() {
    if (!turns() || !result.ring) return;
    held = result;
    spin.visible(false);
    std::exchange(heard, {})();
    std::exchange(rested, {})();
}

void ClipReel::stopReel() { spin.visible(false); }

void ClipReel::draw(Canvas& canvas) const {
    for (int row = 1; row <= rows && !turns(); ++row) {
        const auto picture = pictures.find(held.at(row));
        if (picture == pictures.end() || hides(row)) continue;
        const Twins& twins = picture->second;
        drawCell(canvas, twins.still, width, (row - 1) * height, row * height, flares(row));
        if (twins.mark) drawCell(canvas, *twins.mark, width, (row - 1) * height, row * height);
    }
}
