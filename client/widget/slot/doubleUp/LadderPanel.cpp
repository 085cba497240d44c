/*
 * Shows the guesses as a climb through two rows of cards, one step for each right guess.
 * `GuessPanel` sends the guesses, counts `wins` and decides how to go on; this class replaces the
 * presentation of the outcome and adds the amount of the next step.
 */
#include "client/widget/slot/doubleUp/LadderPanel.h"

#include "client/global.h"
#include "client/widget/put.h"

namespace {

constexpr double dealSeconds = 0.2, stepSeconds = 2;

Area centredOnOrigin(Extent size) { return {-size.width / 2, -size.height / 2, size.width, size.height}; }

}  // namespace

LadderPanel::LadderPanel(Host host, const slots::LadderPanelSpec& spec)
    : GuessPanel(std::move(host), spec), ladder(spec) {
    const auto lay = [this](Spot row, int step, const Picture& picture) {
        put(placeIn(row, step), picture, centredOnOrigin(picture.size));
    };
    for (int step = 0; step < ladder.mostWins; ++step) {
        lay(ladder.upper, step, ladder.upperPlace);
        if (step == 0) continue;  // `GuessPanel` shows the hidden card in the first lower place
        lay(ladder.card, step, ladder.back);
        // Step 0 has no such picture, so step 1 uses entry 0, and the record needs `mostWins` - 1
        // entries.
        lay(ladder.upper, step, ladder.steps[std::size_t(step - 1)]);
    }
    deal(ladder.upper, 0, this->host.session.latest().first);
    nextAmount = &put(*this, ladder.next, "");
    showNext();
}

Node& LadderPanel::placeIn(Spot row, int step) {
    auto& place = make<Node>();
    place.at(row.x + step * ladder.pitch, row.y);
    return place;
}

void LadderPanel::deal(Spot row, int step, std::string_view card) {
    Node& place = placeIn(row, step);
    putCard(place, card, ladder.faces, centredOnOrigin(ladder.faces.size));
    // The card unfolds from its middle, because its picture is centred on the node's origin.
    place.scaleX(0);
    scope().clock().tween(place, dealSeconds, {{Property::scaleX, 1}});
}

void LadderPanel::showNext() {
    // At the top there is no further factor, so 0 is shown instead of reading past the list.
    const Money worth = wins < ladder.mostWins ? host.session.held() * ladder.factors[std::size_t(wins)] : 0;
    showFitted(*nextAmount, ladder.next, shownMoney(worth));
}

// Turns up the card in the lower row. After a wrong guess, the amounts of this and the next step don't change.
void LadderPanel::showOutcome(Done shown) {
    // `wins` already includes a right guess. The second guess thus gives step 1 either way: 2 - 1
    // if right, 1 - 0 if wrong.
    const int step = wins - won();
    deal(ladder.card, step, cardAt(host.session.latest().lower, step));
    Node& verdict = putVerdict(*this, {ladder.card.x + step * ladder.pitch, ladder.card.y});
    if (won()) {
        showAmounts();
        showNext();
    }
    // The upper row is copied, so the callback doesn't depend on what the session holds two
    // seconds later.
    host.whenWatched(scope(), stepSeconds,
                     [this, &verdict, upper = host.session.latest().upper, shown = std::move(shown)] {
                         if (won()) verdict.dispose();
                         // The next open card is dealt before `shown` enables the choices. After
                         // the last win there is no place left for one.
                         if (won() && wins < ladder.mostWins) deal(ladder.upper, wins, cardAt(upper, wins));
                         shown();
                     });
}
