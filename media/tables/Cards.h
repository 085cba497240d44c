// Pictures of playing cards.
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
Card cardNamed(std::string_view name);  // `name` is a name from `allCards`

constexpr double cardHeight = 1.4;  // the height of a card whose width is 1

Shape suitShape(Suit suit, Point middle, double size);

// Draws a card that is `width` wide around `middle`.
void card(cairo_t* c, Point middle, double width, const Card& card, double turn = 0);
void cardBack(cairo_t* c, Point middle, double width, const Hue& hue = {0x5a2fc0, 0x321478, 0x180840}, double turn = 0);

// Draws a card without a shadow, with its corner at 0, 0. It is for cards that the client moves, turns and peels.
void dealtCard(cairo_t* c, double width, const Card& card);
// Draws a card for a fan of cards. The next card covers all but its left third, which shows what the card is.
void heldCard(cairo_t* c, double width, const Card& card);
void dealtBack(cairo_t* c, double width, const Hue& hue);

}  // namespace art
