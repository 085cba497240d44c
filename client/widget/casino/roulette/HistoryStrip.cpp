/*
 * Builds a row of captions once, and afterwards changes just their texts and colours when results
 * come in. The first call of `show` uses the shades for old results, and later calls use the
 * others. A timer blinks the picture behind the newest number.
 */
#include "client/widget/casino/roulette/HistoryStrip.h"

#include "client/widget/put.h"

#include <algorithm>

namespace tables {

namespace {

// The colours of the numbers: `atFirst` for the results from before the player came, and `later`, a little darker, once
// a round has been played.
constexpr std::uint32_t atFirst[] = {0x00ae11, 0xff0000, 0x000000}, later[] = {0x148c2b, 0xc22627, 0x000000};

// Runs while `highlight` is being bound, before the captions exist, so both pictures come beneath
// the numbers.
Node& putStrip(Node& into, const StripSpec& strip) {
    put(into, Placed{pictureOf(strip.background)});
    return put(into, Placed{pictureOf(strip.newest)});
}

}  // namespace

HistoryStrip::HistoryStrip(const StripSpec& strip, const WheelSpec& wheel)
    : wheel(wheel),
      highlight(putStrip(*this, strip)),
      winTimer(scope(), Period{1000}, 0, [this] { highlight.visible(!highlight.visible()); }) {
    at(strip.at.x, strip.at.y);
    highlight.visible(false);
    for (int slot = 0; slot < strip.slots; ++slot) {
        Caption number{.at = strip.first,
                       .size = {strip.fontSize},
                       .colour = 0x000000,
                       .side = Side::Centre,
                       .font = "chineseFont"};
        // Slot 1 stands at `second`, and slot 3 at `second` plus two pitches.
        if (slot > 0) number.at.x = strip.second + strip.pitch * (slot - 1);
        slots.push_back(&put(*this, number, ""));
    }
}

void HistoryStrip::show(const PastRounds& past) {
    const auto& shades = updated ? later : atFirst;
    for (std::size_t i = 0; i < std::min(slots.size(), past.rounds.size()); ++i) {
        slots[i]->text(past.at(i));
        const int number = int(numberOf(past.at(i), -1));
        // `colourOf` is asked just for numbers on the wheel. Otherwise the slot keeps its colour.
        if (std::ranges::count(wheel.pockets, number)) slots[i]->colour(shades[int(colourOf(wheel, number))]);
    }
    updated = true;
}

void HistoryStrip::flash(bool on) {
    if (on) return winTimer.start();
    // The timer can stop while the picture is visible, so it has to be hidden as well.
    winTimer.stop();
    highlight.visible(false);
}

}  // namespace tables
