// Texts, buttons, dialogs and cards for all tables on the game server.
#pragma once

#include "client/widget/put.h"
#include "engine/ui/Button.h"
#include "records/Money.h"
#include "records/multiplayer/MultiplayerSpec.h"
#include "rules/cards/Card.h"

#include <span>

namespace multiplayer {

std::string translate(std::string_view key);  // the table's pack has the words; if it lacks them, returns the key
void playSound(std::string_view name);

std::string signedMoney(Money income);
std::uint32_t colourOfIncome(Money);

// Puts words around `middle`. If they are wider than `room`, the letters get smaller.
Text& putWords(Node& into, std::string_view, Spot middle, double room, int size = 24, std::uint32_t colour = 0xffffff);
// Puts words on a small plate.
Node& putTag(Node& into, std::string_view, Spot middle, std::uint32_t colour = 0xffffff, int size = 21);
Image& putCentred(Node& into, std::string_view key, Extent, Spot middle);  // scales and turns around its middle

Button& putButton(Node& into, Hue, std::string label, const Area&, Fn tapped);
void relabel(Button&, std::string);  // in smaller letters if the button is too narrow
PictureButton& putRoundButton(Node& into, const Art&, Spot corner, Fn tapped);
void allow(Button&, bool);  // a button that isn't allowed is grey

// A panel in the middle of a table, over a veil that takes all other touches. Returns the panel.
Node& putDialog(Node& into, Extent table, Extent size, std::string_view title);

using Names = std::vector<std::string>;
rules::Cards cardsOf(const Names&);                    // leaves out names that are no cards
std::string nameOfHand(std::span<const rules::Card>);  // a poker hand's name, in a pack that has those words

// Puts cards side by side around `middle`. An empty name puts the back of a card.
Node& putCards(Node& into, const Names&, Spot middle, double scale, double pitch);
void flyIn(Node&, Spot from, double delay = 0);  // from a spot in the node's parent to where the node stands

// Lets a row of cards fly in face down. After `openedAfter` seconds the row goes, and `open` puts the open cards.
void dealCovered(Node& into, std::size_t cards, Spot middle, double scale, double pitch, Spot from, double dealtAfter,
                 double openedAfter, Fn open);

}  // namespace multiplayer
