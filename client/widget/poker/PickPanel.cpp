/*
 * Runs a round in which place 0 holds the open card and the player marks one of the others. Each
 * tap replaces the former pick and calls `chosen`, and `answer` returns the latest place. The
 * owner opens and closes the row for taps through `takePicks`.
 */
#include "client/widget/poker/PickPanel.h"

#include "client/assets.h"
#include "client/widget/put.h"

namespace poker {

PickPanel::PickPanel(const PokerSpec& spec, const std::string& opening, Done chosen)
    : row(make<CardRow>(spec.cards, spec.cardScale, pickMark)),
      hint(put(*this, {.key = "pickhigher",
                       .at = {235, 534, 660, 32},
                       .size = fontSize(22, 0),
                       .side = Side::Centre,
                       .outlined = true})),
      chosen(std::move(chosen)) {
    put(*this, {.key = "dealercard",
                .at = {spec.cards.front().x - 90, 534, 180, 32},
                .size = fontSize(22, 0),
                .colour = spec.payTable.amounts,
                .side = Side::Centre,
                .outlined = true});
    // The list has one entry, so only the first card turns up.
    row.reveal({opening});
    // With this place closed to touches, 0 can't be picked and keeps its meaning of "no pick".
    row.card(0).touchable(false);
    row.tapped.connect(scope(), [this](std::size_t place) { pick(place); });
}

void PickPanel::pick(std::size_t place) {
    // Taking the old mark off first also works for a second tap on the same card, which is then
    // marked again.
    row.mark(picked, false);
    row.mark(picked = place, true);
    assets.soundManager.playSfx(assets.gameAssetsManager, holdSound);
    chosen();
}

Json PickPanel::answer(ButtonAct) { return picked; }

void PickPanel::setWinResult(const Cards& cards, bool, Done verdict) {
    hint.visible(false);
    // Without an interval all covered cards turn together, and the verdict doesn't wait for them.
    row.reveal(cards, {}, 0);
    verdict();
}

}  // namespace poker
