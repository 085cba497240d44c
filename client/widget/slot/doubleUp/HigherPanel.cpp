/*
 * Lets the player pick one of four hidden cards against an open one, and stake the amount again
 * after a win. `deal` starts a round, `pick` sends the card's number, and `showResult` leads
 * either to the end or to the choice between taking and `again`, which returns to `deal`. Cards
 * and verdict of a round lie in `faces`, so clearing that node removes them together.
 */
#include "client/widget/slot/doubleUp/HigherPanel.h"

#include "client/widget/put.h"

namespace {

constexpr int hiddenCards = 4;
constexpr double lostSeconds = 2;
constexpr Colour unpicked = 0x8c8c90;  // a shade that still lets players tell red from black suits

}  // namespace

HigherPanel::HigherPanel(Host host, const slots::HigherPanelSpec& spec)
    : DoubleUpPanel(std::move(host), spec), spec(spec) {
    // Place 0 is the open card, so hidden cards count from 1, and card 1 is choice 0.
    for (int card = 1; card <= hiddenCards; ++card) {
        const Area place = placeOf(card);
        choices.push_back(&put(*this, TouchPictures{.up = spec.back, .at = {place.x, place.y}}));
        choices.back()->tapped.connect(scope(), [this, card] { pick(card); });
    }
    faces = &make<Node>();
    pickLabels = &putLabels(spec.beforePick);
    decisionLabels = &putLabels(spec.afterWin);
    againButton = &putDecision(spec.againButton);
    againButton->tapped.connect(scope(), [this] { again(); });
    // Comes last, because it uses the nodes and buttons made above.
    deal();
}

// With the first middle at 100, a pitch of 150 and cards 90 wide, place 2 has its middle at 400
// and its left edge at 355.
Area HigherPanel::placeOf(int place) const {
    const auto [width, height] = spec.faces.size;
    return {middleOf(place).x - width / 2, middleOf(place).y - height / 2, width, height};
}

void HigherPanel::prompt(bool toPick) {
    pickLabels->visible(toPick);
    decisionLabels->visible(!toPick);
    offer(toPick ? choices : std::vector{&takeButton(), againButton});
}

void HigherPanel::deal() {
    faces->clear();
    putCard(*faces, cardAt(host.session.latest().dealt, 0), spec.faces, placeOf(0));
    for (PictureButton* card : choices) card->visible(true);
    prompt(true);
}

void HigherPanel::pick(int card) {
    host.session.playbonus(card, lockUntilAnswered(choice(card - 1), [this, card] { showResult(card); }));
}

void HigherPanel::showResult(int picked) {
    for (int card = 1; card <= hiddenCards; ++card) {
        choice(card - 1).visible(false);
        // The card's number is also its index in `picked`; the open card at index 0 is already on
        // the table.
        auto& face = putCard(*faces, cardAt(host.session.latest().picked, card), spec.faces, placeOf(card));
        if (card != picked) face.colour(unpicked);
    }
    verdict = &putVerdict(*faces, middleOf(picked));
    showAmounts();
    if (won()) return prompt(false);
    host.whenWatched(scope(), lostSeconds, [this] { host.ended(0); });
}

void HigherPanel::again() {
    click();
    verdict->visible(false);
    // If the server refuses, the take and again buttons come back, as `prompt` had offered them.
    host.session.initbonus(lockUntilAnswered(*againButton, [this] { deal(); }));
}
