/*
 * Fades in a row of cards that can't be touched yet, then deals them and lets the player tap one,
 * which passes its pilot to `chosen`.
 */
#include "client/widget/slot/games/slot_marrovex_FreeChoise.h"

namespace {

constexpr double appearSeconds = 1, cardSeconds = 0.25, gap = 40;
constexpr double rise = 26;  // how far each card moves up while it is dealt

}  // namespace

slot_marrovex_FreeChoise::slot_marrovex_FreeChoise(std::function<void(const slots::marrovex::Pilot&)> chosen) {
    putVeil(*this).y(playArea.y);
    auto& menu = make<Node>();
    for (const slots::marrovex::Pilot& pilot : slots::marrovex::pilots) {
        const double step = pilot.card.width + gap;
        // The index is the number of cards so far: with cards 200 wide, they stand at x = 0, 240
        // and 480.
        cards.push_back(&putButton(menu, pilot.card, {double(cards.size()) * step, rise}));
        cards.back()->tapped.connect(scope(), [&pilot, chosen] { chosen(pilot); });
    }
    offer(false);
    const Art& title = slots::marrovex::choose;
    putArt(*this, title, {(playArea.width - title.width) / 2, playArea.y + 2}).touchable(false);
    // For such cards the width is 3 * 200 + 2 * 40 = 680. The pivot in the middle makes the menu
    // grow from its centre.
    const double width = 3 * cards.front()->width() + 2 * gap, height = cards.front()->height() + rise;
    menu.pivot(width / 2, height / 2);
    menu.at(playArea.width / 2, playArea.y + playArea.height / 2);
    menu.alpha(0);
    menu.scale(0.5);
    scope().clock().tween(menu, appearSeconds, {{Property::alpha, 1}, {Property::scaleX, 1}, {Property::scaleY, 1}},
                          {.done = [this] { playMenu(); }});
}

void slot_marrovex_FreeChoise::playMenu() {
    offer(true);
    // Each card starts as the one before it arrives: at 0, 0.25 and 0.5 s.
    for (std::size_t i = 0; i < cards.size(); ++i)
        scope().clock().tween(*cards[i], cardSeconds, {{Property::y, 0}},
                              {.delay = double(i) * cardSeconds, .ease = backOut});
}

void slot_marrovex_FreeChoise::offer(bool on) {
    for (PictureButton* card : cards) card->touchable(on);
}
