// The pictures of the domino table, which stands in a counting house: teak, brass and green felt.
#pragma once

#include "media/banker/BankerArt.h"
#include "media/tables/TablePerson.h"
#include "rules/domino/hands.h"

namespace art::casino_domino {

const TableLook& look();
constexpr Hue backOfTiles{0x38b0a0, 0x12706c, 0x083c44};
constexpr Colour ivory = 0xf4e6c4;

// These functions draw in the stage's coordinates.
void scene(cairo_t* c, const banker::DominoSpec&);
void dealer(cairo_t* c, Luck luck);
void addRules(Gallery&, const banker::BankerSpec&);

std::string wordOf(rules::domino::Bonus, std::string_view language);

}  // namespace art::casino_domino
