#include "client/widget/slot/reels/StripReel.h"

#include "engine/motion/Ease.h"

#include <cmath>
#include <utility>

namespace {

constexpr double topSpeed = 100;  // in units per tick

// In units per tick: the speeds above which symbols are drawn blurred, and at which the reel skips `ahead` symbols.
constexpr double blurredAbove = 30, skipsAt = 50;

}  // namespace

StripReel::StripReel(const slots::ReelSpec& spec, int rows, const Pictures& pictures, slots::Column first, int ahead)
    : Reel(std::move(first)),
      pictures(pictures),
      runIn(&spec.runIn),
      gain(spec.gain),
      rows(rows),
      ahead(ahead),
      width(spec.cell.width),
      height(rows == 1 ? spec.cell.height : spec.pitch.y),  // a cell with a reel of its own has an edge around it
      shown(symbolsAtRest.ring),
      y(yAtRest(symbolsAtRest.top)) {
    clipRect(contents());
}

Rect StripReel::contents() const { return {0, 0, width, rows * height}; }

void StripReel::spinReel() {
    state = turning;
    speed = 0;
    result = {};
}

void StripReel::instanceSpinStop() {
    if (state == resting || !result.ring) return;
    land(int(ticksOf(runIn->seconds)));
}

void StripReel::stopReel() { showAtOnce(slots::Column(symbolsAtRest)); }

void StripReel::spinning() {
    if (state == landing) return land(landed + 1);
    if (state != turning) return;
    const double before = std::exchange(step, speed);
    y += speed;
    if (before < skipsAt && speed >= skipsAt) y += ahead * height;
    if (speed < topSpeed)
        speed += gain;
    else if (isDue())
        land(0);
}

// Draws the landing. When it starts, the result's ring replaces the one that has turned, a few symbols above the
// result.
void StripReel::land(int ticks) {
    const double before = y;
    state = landing;
    shown = result.ring;
    landed = ticks;
    const auto landingTicks = ticksOf(runIn->seconds);
    const Ease eases[] = {backOut, quadOut, linear};
    const Ease ease = eases[int(runIn->landing)];
    y = yAtRest(result.top) - runIn->cells * height * (1 - ease(double(landed) / double(landingTicks)));
    if (landed > 0) step = y - before;
    if (landed >= ticksOf(runIn->soundAfter) && onLandingSound) std::exchange(onLandingSound, {})();
    if (landed < landingTicks) return;
    showAtOnce(result);
    std::exchange(onRest, {})();
}

void StripReel::showAtOnce(const slots::Column& column) {
    state = resting;
    symbolsAtRest = column;
    shown = symbolsAtRest.ring;
    y = yAtRest(symbolsAtRest.top);
    step = 0;
}

const std::string& StripReel::onRing(int cell) const {
    const int size = int(shown->size());
    return (*shown)[std::size_t((cell % size + size) % size)];
}

const std::string& StripReel::shownAt(int row) const { return onRing(int(std::lround(-y / height)) + row - 1); }

void StripReel::draw(Canvas& canvas) const {
    const bool fast = step > blurredAbove;
    // How far a blurred symbol reaches over the upper and the lower edge of its cell.
    const double beyond = fast ? slots::blurOverhang / 2 : 0;

    for (int cell = int(std::floor((-y - beyond) / height)); y + cell * height - beyond < rows * height; ++cell) {
        const int row = cell - symbolsAtRest.top + 1;
        if (state == resting && hides(row)) continue;
        const auto picture = pictures.find(onRing(cell));
        if (picture == pictures.end()) continue;
        const auto& [still, smeared, mark] = picture->second;
        const double top = y + cell * height;
        drawCell(canvas, fast ? smeared : still, width, top - beyond, top + height + beyond,
                 state == resting && flares(row));
        if (mark) drawCell(canvas, *mark, width, top, top + height);
    }
}
