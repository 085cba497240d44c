// The pictures of the blackjack table, which stands in a jazz cellar: green cloth, a band of animals, and records as
// places for bets.
#pragma once

#include "media/banker/BankerArt.h"
#include "media/tables/TablePerson.h"

namespace art::casino_blackjack {

const TableLook& look();
constexpr Hue backOfCards{0xd8384c, 0x9c1430, 0x54081c};

// These functions draw in the stage's coordinates.
void scene(cairo_t* c, std::string_view language);
void dealer(cairo_t* c, Luck luck);
void insuranceLight(cairo_t* c, std::string_view language);
void rulesPage(cairo_t* c, std::string_view language);

Shape umbrella();                   // a shape that reaches from -1 to 1, like a glyph
Shape quavers();                    // a shape that reaches from -1 to 1, like a glyph
Drawing signOf(banker::ButtonAct);  // the sign on the button for this action

}  // namespace art::casino_blackjack
