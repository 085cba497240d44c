/*
 * Keeps the play button in step with the selected cards: each event drops the pointer, `offerPlay`
 * sets it, and each change of the hand checks `mayLay` again.
 */
#include "client/screens/multiplayer/ClimbingTable.h"

namespace multiplayer {

ClimbingTable::ClimbingTable(const MultiplayerSpec& spec, const Hand::Layout& layout)
    : PlainTable(spec), hand(kept.make<Hand>(layout)) {
    hand.changed.connect(scope(), [this] { updatePlayButton(); });
}

void ClimbingTable::showEvent(const Event& event) {
    // The base call may remove the buttons, so a hand that changes meanwhile must find null here.
    playButton = nullptr;
    if (!myTurn()) hintsShown = 0;
    PlainTable::showEvent(event);
}

void ClimbingTable::offerPlay(bool mayPass, std::vector<Names> hints) {
    // Read before `hints` is moved away. Without hints, `% hints.size()` would divide by zero;
    // with three, taps select 0, 1, 2, 0.
    const bool any = !hints.empty();
    const auto buttons = putChoices({{Hue::stop, translate("pass"), [this] { lay({}); }},
                                     {Hue::calm, translate("hint"),
                                      [this, hints = std::move(hints)] { select(hints[hintsShown++ % hints.size()]); }},
                                     {Hue::go, translate("play"), [this] { lay(hand.selected()); }}});
    allow(*buttons[0], mayPass);
    allow(*buttons[1], any);
    playButton = buttons[2];
    updatePlayButton();
}

void ClimbingTable::select(const Names& cards) {
    hand.select(cards);
    updatePlayButton();
}

void ClimbingTable::updatePlayButton() {
    if (playButton) allow(*playButton, mayLay(hand.selected()));
}

void ClimbingTable::lay(const Names& cards) {
    // Must precede `makeMove`, which removes the buttons.
    playButton = nullptr;
    makeMove({{"cards", cards}});
}

}  // namespace multiplayer
