/*
 * Runs the guessing game as a chain of steps. A guess is sent to the session, and once agreed, the
 * card turns over, the outcome is shown, and the panel either ends with 0 or turns the card back
 * for another guess. Taking the win also asks the session first, and ends with the amount held.
 * That amount lives in the session, and the texts are refreshed from it. Buttons are off while a
 * step runs, so that steps don't overlap.
 */
#include "client/widget/slot/CardPanel.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/slot/parts.h"
#include "records/slots/panels.h"

#include <algorithm>
#include <utility>

using slots::cardTable;

namespace {

// `turnSeconds` is half a turn: one side closes in 0.2 seconds, then the other opens, 0.4 in all.
constexpr double turnSeconds = 0.2, shownSeconds = 2;
constexpr int glowTicks = 5;  // on each choice
constexpr unsigned historyLength = 6;
constexpr Colour wonColour = 0x00c409, lostColour = 0xff0000;

constexpr Point cardMiddle{cardTable.cardBack.at.x + slots::CardTable::cardSize.width / 2,
                           cardTable.cardBack.at.y + slots::CardTable::cardSize.height / 2};

// The suit is the second character of a card's name; null for what isn't one.
const slots::CardTable::Suit* suitOf(const std::string& card) {
    // A name of fewer than two characters has no suit letter, so it isn't indexed.
    const char letter = card.size() > 1 ? card[1] : '?';
    const auto suit = std::ranges::find(cardTable.suits, letter, &slots::CardTable::Suit::letter);
    return suit == cardTable.suits.end() ? nullptr : &*suit;
}

Text& putAmount(Node& into, const slots::CardTable::Amount& amount) {
    put(into, amount.label);
    put(into, cardTable.box, amount.box);
    return put(into, amount.text, "");
}

// The pivot lies in the middle, so that a turning card narrows towards its own centre. That is why
// it is placed by `cardMiddle` and not by its corner.
Image& putCard(Node& into, const Picture& picture) {
    const auto [width, height] = slots::CardTable::cardSize;
    auto& card = put(into, picture, {0, 0, width, height});
    card.centrePivot();
    card.at(cardMiddle.x, cardMiddle.y);
    return card;
}

}  // namespace

CardPanel::CardPanel(const slots::DoubleUpSpec& spec, DoubleUp& session, Ended ended)
    : session(session), ended(std::move(ended)), glowing(scope(), everyTick, 0, [this] { glow(); }) {
    putArt(*this, spec.background, {}).touchable(true);  // the game beneath isn't reached
    for (const auto& [response, button] : cardTable.choices) {
        choices.push_back(&put(*this, button));
        choices.back()->tapped.connect(scope(), [this, response = response] { guess(response); });
    }
    takeBtn = &put(*this, cardTable.take);
    takeBtn->tapped.connect(scope(), [this] { collect(); });
    // Only `settle` makes this button live, after a guess has been won.
    takeBtn->enabled(false);

    colourTxt = &putAmount(*this, cardTable.colour);
    suitTxt = &putAmount(*this, cardTable.suit);
    bankTxt = &putAmount(*this, cardTable.bank);
    showAmounts();

    put(*this, cardTable.historyLabel);
    put(*this, cardTable.box, cardTable.historyBox);
    put(*this, cardTable.arrow);
    history = &make<Node>();
    showHistory();

    back = &putCard(*this, cardTable.cardBack.picture);
    glowing.start();
}

void CardPanel::setWinAmt(Money amount) { bankTxt->text(shownMoney(amount)); }

// The first two amounts are what a right guess would lead to: with 10 held, 20 for the colour and
// 40 for the suit. After a loss all three show 0.
void CardPanel::showAmounts() {
    colourTxt->text(shownMoney(session.held() * 2));
    suitTxt->text(shownMoney(session.held() * 4));
    setWinAmt(session.held());
}

void CardPanel::showHistory() {
    history->clear();
    const auto [width, height] = slots::CardTable::iconSize;
    const Json& last = field(session.game(), "lastresult");
    // Anything but an array leaves the row empty. The place comes from the index, so an entry
    // without a known suit leaves a gap and the later icons don't move up.
    for (unsigned i = 0; last.is_array() && i < last.size() && i < historyLength; ++i)
        if (const auto* suit = suitOf(textOf(last[i])))
            put(*history, suit->icon, {cardTable.history.x + i * width, cardTable.history.y, width, height});
    put(*history, cardTable.historyBorder, {cardTable.history.x, cardTable.history.y, width, height});
}

void CardPanel::glow() {
    // Each choice glows for five ticks in turn: counts 0 to 4 light the first and 5 to 9 the
    // second. The remainder leads back to the first after the last.
    const auto at = std::size_t(glowing.count() / glowTicks) % choices.size();
    for (std::size_t i = 0; i < choices.size(); ++i) choices[i]->halo({0xffffff, i == at ? 4. : 0});
}

void CardPanel::choosable(bool on) {
    for (Buttons* choice : choices) choice->touchable(on);
}

void CardPanel::guess(std::string_view response) {
    assets.soundManager.playSfx(assets.assetsManager, "btn_click");
    // Remembered before the button is disabled. If the session refuses, the button returns to this
    // state: off before the first win, on after one.
    const bool takeable = takeBtn->touchable();
    choosable(false);
    takeBtn->enabled(false);
    session.playbonus(response, [this, takeable](bool agreed) {
        if (agreed) return reveal();
        choosable(true);
        takeBtn->enabled(takeable);
    });
}

void CardPanel::reveal() {
    showAmounts();
    const auto* suit = suitOf(textOf(field(session.game(), "result", "card")));
    face = &putCard(*this, suit ? suit->card : Picture{});
    // The face starts closed, in the state that the back reaches at the end of its tween. Its
    // delay lets it open just when the back has closed, and `tell` runs when it is fully open.
    face->scaleX(0);
    face->skewY(1);
    Clock& motion = scope().motion();
    motion.tween(*back, turnSeconds, {{Property::scaleX, 0}, {Property::skewY, 1}});
    motion.tween(*face, turnSeconds, {{Property::scaleX, 1}, {Property::skewY, 0}},
                 {.delay = turnSeconds, .done = [this] { tell(); }});
}

void CardPanel::tell() {
    const bool won = session.held() > 0;
    showHistory();
    outcome = &putOutcome(*this, won, won ? wonColour : lostColour, cardMiddle);
    scope().motion().after(shownSeconds, [this] { settle(); });
}

void CardPanel::settle() {
    // Nothing is left to stake after a loss, so the panel ends here with its buttons still off.
    if (session.held() == 0) {
        glowing.stop();
        return ended(0);
    }
    // The pointer is cleared together with the text, so it never refers to a disposed node between
    // rounds.
    std::exchange(outcome, nullptr)->dispose();
    turnBack();
    choosable(true);
    takeBtn->enabled(true);
}

void CardPanel::turnBack() {
    Clock& motion = scope().motion();
    // The choices are live again while the card turns back, so a new guess may already have set
    // `face` to another card. The callback therefore keeps its own pointer to the old one.
    motion.tween(*face, turnSeconds, {{Property::scaleX, 0}, {Property::skewY, 1}},
                 {.done = [card = face] { card->dispose(); }});
    motion.tween(*back, turnSeconds, {{Property::scaleX, 1}, {Property::skewY, 0}}, {.delay = turnSeconds});
}

void CardPanel::collect() {
    assets.soundManager.playSfx(assets.assetsManager, "btn_click");
    // Blocks the whole panel while the session answers. Only a refusal opens it again; after a win
    // is taken it stays closed.
    touchable(false);
    session.collectmatch([this](bool agreed) {
        if (!agreed) return touchable(true);
        glowing.stop();
        ended(session.held());
    });
}
