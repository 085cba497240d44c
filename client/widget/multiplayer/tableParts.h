// Functions that add texts, buttons, dialogs and cards to a table on the game server.
#pragma once

#include "client/widget/put.h"
#include "engine/ui/Button.h"
#include "records/Money.h"
#include "records/multiplayer/MultiplayerSpec.h"
#include "rules/cards/Card.h"

#include <span>

namespace multiplayer {

// Returns a text from the table's pack, or the key if the pack lacks the text.
std::string translate(std::string_view key);
void playSound(std::string_view name);

std::string signedMoney(Money income);
std::uint32_t colourOfIncome(Money);

// Adds words around `middle`. If they are wider than `room`, the letters get smaller.
Text& putWords(Node& into, std::string_view, Spot middle, double room, int size = 24, std::uint32_t colour = 0xffffff);
// Adds words on a small plate.
Node& putTag(Node& into, std::string_view, Spot middle, std::uint32_t colour = 0xffffff, int size = 21);
// Adds a picture that scales and turns around its middle.
Image& putCentred(Node& into, std::string_view key, Extent, Spot middle);

Button& putButton(Node& into, Hue, std::string label, const Area&, Fn tapped);
void relabel(Button&, std::string);  // changes the label; its letters get smaller if the button is too narrow
// Adds an invisible button over a picture that the player can touch.
Button& putTouchArea(Node& into, Spot middle, Extent, Fn tapped);
PictureButton& putRoundButton(Node& into, const Art&, Spot corner, Fn tapped);

// Adds a panel in the middle of a table, over a veil that takes all other touches. Returns the panel.
Node& putDialog(Node& into, Extent table, Extent size, std::string_view title);

using Names = std::vector<std::string>;
rules::Cards cardsOf(const Names&);  // names that aren't cards are left out
// Returns the name of a poker hand; only for packs that have those names.
std::string nameOfHand(std::span<const rules::Card>);

// Adds cards side by side around `middle`. An empty name stands for the back of a card.
Node& putCards(Node& into, const Names&, Spot middle, double scale, double pitch);
void flyIn(Node&, Spot from, double delay = 0);  // lets the node fly from this spot of its parent to its place

// Lets a row of cards fly in face down. After `openedAfter` seconds the row disappears, and `open` is called to add the
// open cards.
void dealCovered(Node& into, std::size_t cards, Spot middle, double scale, double pitch, Spot from, double dealtAfter,
                 double openedAfter, Fn open);

}  // namespace multiplayer
