// Playing cards.
#pragma once

#include "media/paint/Figure.h"

#include <string_view>

namespace art {

enum class Suit { spade, heart, diamond, club };
constexpr int ace = 1, jack = 11, queen = 12, king = 13;

struct Card {
    int rank;  // 1 to 13
    Suit suit;
};

Suit suitOf(char letter);               // S, H, D or C
Card cardNamed(std::string_view name);  // one of `allCards`

constexpr double cardHeight = 1.4;  // of a card that is 1 wide

Shape suitShape(Suit suit, Point middle, double size);

// A card, `width` wide around `middle`.
void card(cairo_t* c, Point middle, double width, const Card& card, double turn = 0);
void cardBack(cairo_t* c, Point middle, double width, const Hue& hue = {0x5a2fc0, 0x321478, 0x180840}, double turn = 0);

// From the corner at 0, 0 and without a shadow: for cards that the client moves, turns and peels.
void dealtCard(cairo_t* c, double width, const Card& card);
// Can be read from its left third, which a fan of cards leaves in sight.
void heldCard(cairo_t* c, double width, const Card& card);
void dealtBack(cairo_t* c, double width, const Hue& hue);

}  // namespace art
