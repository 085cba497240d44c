/*
 * Shows either the clip or the resting symbols, and the clip's visibility is the only record of
 * which. spinReel() shows the clip, spinning() waits until the result is due, and
 * instanceSpinStop() takes over the result and reports the landing.
 */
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
      rate(spec.spin.rate),
      spin(put(*this, spec.spin, {0, 0, width, rows * height}, scope().clock())) {
    // The remainder keeps the start inside the clip: 7 pictures ahead in a clip of 5 begin at 2.
    // max() avoids a division by zero for a clip without frames.
    spin.frame(ahead % std::max(1, spin.frames()));
    spin.visible(false);
}

void ClipReel::spinReel() {
    spin.visible(true);
    // Without this, the result of the last spin would count as due at once.
    result = {};
}

void ClipReel::spinning() {
    if (isDue()) instanceSpinStop();
}

void ClipReel::instanceSpinStop() {
    // A reel at rest, or one whose result hasn't come, ignores the call.
    if (!turns() || !result.ring) return;
    symbolsAtRest = result;
    spin.visible(false);
    // Each callback is taken out of its member before it is called, so it can't run twice, and it
    // may set up a new spin.
    std::exchange(onLandingSound, {})();
    std::exchange(onRest, {})();
}

void ClipReel::stopReel() { spin.visible(false); }

void ClipReel::draw(Canvas& canvas) const {
    for (int row = 1; row <= rows && !turns(); ++row) {
        const auto picture = pictures.find(symbolsAtRest.at(row));
        if (picture == pictures.end() || hides(row)) continue;
        const SymbolTextures& textures = picture->second;
        drawCell(canvas, textures.still, width, (row - 1) * height, row * height, flares(row));
        if (textures.mark) drawCell(canvas, *textures.mark, width, (row - 1) * height, row * height);
    }
}
