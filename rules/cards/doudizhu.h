// The rules of Dou Dizhu. Suits don't matter. Values rise from the 3 to the ace, then the 2, the small joker and the
// big joker.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace rules::doudizhu {

// The names of cards in requests and replies, such as "AS", or `smallJoker`.
using CardNames = std::vector<std::string>;

inline constexpr std::string_view smallJoker = "BJ", bigJoker = "RJ";

int valueOf(std::string_view card);  // from 0 to 14; -1 if there is no such card
void sort(CardNames&);               // puts the highest card first

struct Play {
    // `same` equal cards for each of `length` consecutive values; the rocket is one card each of two values.
    int same = 0, length = 0;
    int top = 0;  // the highest of these values
    // What is added to the equal cards: 1 for single cards, 2 for pairs. Three equal cards take one, and four take two.
    int attached = 0;
    CardNames cards = {};  // the cards as they are laid out, with the attached ones last

    bool isBomb() const { return same == 4 && length == 1 && attached == 0; }
    bool isRocket() const { return same == 1 && length == 2; }
    bool isRun() const { return same == 1 && length > 2; }  // a run of single cards
    bool beats(const Play&) const;
};

std::vector<Play> playsOf(CardNames hand);  // all plays that differ in more than their suits
std::optional<Play> classify(const CardNames&);

// Plays that beat `last`, or that may lead if `last` is empty. Plays of the whole hand come first. The others are
// sorted by what they cost the hand, with bombs and the rocket last.
std::vector<Play> suggestions(const CardNames& hand, const CardNames& last);
bool mayFollow(const CardNames& cards, const CardNames& last);

}  // namespace rules::doudizhu
