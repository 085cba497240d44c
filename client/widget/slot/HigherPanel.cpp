/*
 * Runs the double-up game as a loop between the player and `session`. `deal` lays out the cards,
 * `pick` sends the choice, and `showResult` reveals the answer. From there `again` leads back to
 * `deal`, while `collect` or a loss leads to `ended`. Each request first blocks the input that
 * sent it, and gives it back if the session doesn't agree.
 */
#include "client/widget/slot/HigherPanel.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/slot/parts.h"
#include "records/slots/panels.h"

using slots::higherTable;

namespace {

constexpr int choices = 4;
constexpr double lostSeconds = 2;
constexpr Tone unpicked{.saturation = -1, .brightness = -0.2f};
constexpr Colour higherColour = 0x005be3, lowerColour = 0x5f0000;

// Of the five cards in the row; the dealer's has place 0.
Point middleOf(int place) { return {higherTable.firstCard.x + place * higherTable.pitch, higherTable.firstCard.y}; }

// `middleOf` gives a centre, but an area starts at its upper left corner, so half of the card's
// size is taken off.
Area placeOf(int place) {
    const auto [width, height] = slots::HigherTable::cardSize;
    const Point middle = middleOf(place);
    return {middle.x - width / 2, middle.y - height / 2, width, height};
}

void click() { assets.soundManager.playSfx(assets.gameAssetsManager, "click"); }

}  // namespace

HigherPanel::HigherPanel(const slots::DoubleUpSpec& spec, DoubleUp& session, Ended ended)
    : spec(spec), session(session), ended(std::move(ended)) {
    putArt(*this, spec.background, {}).touchable(true);  // the game beneath isn't reached
    cards = &make<Node>();
    pickTxt = &::put(*this, higherTable.pick);
    chooseTxt = &::put(*this, higherTable.choose);
    winTxt = &::put(*this, higherTable.win, shownMoney(session.held()));
    twiceTxt = &::put(*this, higherTable.twice, shownMoney(session.held() * 2));
    takeBtn = &::put(*this, higherTable.collect);
    takeBtn->tapped.connect(scope(), [this] { collect(); });
    stake = &::put(*this, higherTable.again);
    stake->tapped.connect(scope(), [this] { again(); });
    // Has to come after the texts and buttons are made, because `deal` switches them.
    deal();
    assets.soundManager.playBgMusic(assets.gameAssetsManager, spec.music, SoundOf::game, 0, 0, endless);
}

void HigherPanel::setWinAmt(Money amount) { winTxt->text(shownMoney(amount)); }

Image& HigherPanel::put(const std::string& picture, int place) {
    return ::put(*cards, {picture, Media::Game}, placeOf(place));
}

void HigherPanel::deal() {
    cards->clear();
    // Its pointers belong to the cards that were just cleared away.
    hidden.clear();
    const Json& initial = field(session.game(), "initial");
    // If the server names no card for the dealer, a card back is shown in place 0.
    put(initial.is_array() && !initial.empty() ? textOf(initial[0]) : std::string(higherTable.cardBack.key), 0);
    for (int card = 1; card <= choices; ++card) {
        const Area place = placeOf(card);
        // These buttons are new in each deal, so the block that `pick` put on the old ones needn't
        // be lifted.
        hidden.push_back(&::put(*cards, {.up = higherTable.cardBack, .at = {place.x, place.y}}));
        hidden.back()->tapped.connect(scope(), [this, card] { pick(card); });
    }
    pickTxt->visible(true);
    chooseTxt->visible(false);
    decidable(false);
}

void HigherPanel::pickable(bool on) {
    for (Buttons* card : hidden) card->touchable(on);
}

void HigherPanel::decidable(bool on) {
    takeBtn->enabled(on);
    stake->enabled(on);
}

// All the cards are blocked before the request, so that a second tap can't send another pick while
// the answer is awaited.
void HigherPanel::pick(int card) {
    pickable(false);
    session.playbonus(card, [this, card](bool agreed) { agreed ? showResult(card) : pickable(true); });
}

void HigherPanel::showResult(int picked) {
    const Json& dealt = field(session.game(), "result", "cards");
    for (int card = 1; card <= choices; ++card) {
        hidden[std::size_t(card - 1)]->visible(false);
        // Entry 0 is skipped, as place 0 already has its card, so place 4 needs a list of five.
        // With a shorter list, the places without an entry stay empty.
        if (!dealt.is_array() || int(dealt.size()) <= card) continue;
        auto& shown = put(textOf(dealt[std::size_t(card)]), card);
        if (card != picked) shown.tone(unpicked);
    }
    const bool won = session.held() > 0;
    putOutcome(*cards, won, won ? higherColour : lowerColour, middleOf(picked));
    assets.soundManager.playSfx(assets.gameAssetsManager, won ? spec.won : spec.lost);
    setWinAmt(session.held());
    twiceTxt->text(shownMoney(session.held() * 2));
    // The take and stake buttons are still off from `deal`, so a lost round can't be continued
    // during the wait.
    if (!won) {
        scope().motion().after(lostSeconds, [this] { ended(0); });
        return;
    }
    pickTxt->visible(false);
    chooseTxt->visible(true);
    decidable(true);
}

void HigherPanel::again() {
    click();
    decidable(false);
    session.initbonus([this](bool agreed) { agreed ? deal() : decidable(true); });
}

void HigherPanel::collect() {
    click();
    touchable(false);
    session.collectmatch([this](bool agreed) { agreed ? ended(session.held()) : touchable(true); });
    assets.soundManager.stopAllBgMusic();
}
