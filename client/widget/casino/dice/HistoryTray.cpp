/*
 * Draws the past throws into `entries`, which slides along with the tray. Taps reach toggle() in
 * one of two ways: through a button in another layer if the record has a picture for one, or else
 * through the tray's own touches. The choice is made once, in the constructor, and `historyBtn`
 * remembers it for enable() and touched().
 */
#include "client/widget/casino/dice/HistoryTray.h"

#include "client/widget/casino/dice/pieces.h"
#include "client/widget/put.h"

namespace tables {

HistoryTray::HistoryTray(const HistoryTraySpec& spec, const DiceSpec& dice, Node& buttonLayer)
    : spec(spec), dice(dice) {
    at(spec.closed.x, spec.closed.y);
    touchAsOne(true);
    put(*this, Placed{pictureOf(spec.background)}).touchable(true);
    entries = &make<Node>();
    if (!spec.button.up) return;
    auto& button = put(buttonLayer, spec.button);
    button.tapped.connect(scope(), [this] {
        clickSound();
        toggle();
    });
    historyBtn = &button;
}

void HistoryTray::show(const PastRounds& past) {
    entries->clear();
    for (int k = 0; k < std::min(spec.most, int(past.rounds.size())); ++k) {
        Spot at = k == 0 ? spec.first
                         : Spot{spec.second.x + spec.nextThrow.x * (k - 1), spec.second.y + spec.nextThrow.y * (k - 1)};
        // A throw that throwOf() rejects becomes one without faces, so its place stays empty and
        // the others keep theirs.
        const Throw thrown = throwOf(dice, past.rounds[std::size_t(k)]).value_or(Throw{});
        for (const std::string& face : thrown.faces) {
            // `at` is the upper left corner of a face, but putFace() wants the middle.
            putFace(*entries, spec.entry, face, {at.x + spec.entry.width / 2., at.y + spec.entry.height / 2.});
            at = {at.x + spec.nextFace.x, at.y + spec.nextFace.y};
        }
    }
}

void HistoryTray::open() {
    // Changes at once and not after the slide, so that a tap during the slide turns the tray back.
    historyOpened = true;
    scope().clock().tween(*this, spec.opening, {{Property::x, spec.open.x}, {Property::y, spec.open.y}});
}

void HistoryTray::close() {
    historyOpened = false;
    scope().clock().tween(*this, spec.closing, {{Property::x, spec.closed.x}, {Property::y, spec.closed.y}});
}

void HistoryTray::enable(bool on) { historyBtn ? allow(*historyBtn, on) : touchable(on); }

void HistoryTray::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches)
        if (touch.phase == Touch::ended && !historyBtn) toggle();
}

}  // namespace tables
