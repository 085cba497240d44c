// Dou Dizhu. Suits count for nothing; values rise from the 3 over the ace and the 2 to the small and the big joker.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace rules::doudizhu {

using Names = std::vector<std::string>;  // of cards: "AS", or a joker's

inline constexpr std::string_view smallJoker = "BJ", bigJoker = "RJ";

int valueOf(std::string_view card);  // 0 to 14; -1 for what is no card
void sort(Names&);                   // as a hand is held: the highest first

struct Play {
    int same = 0, length = 0;  // so many cards each of so many values in a row; the rocket is one each of two
    int top = 0;               // the highest of those values
    int attached = 0;          // 1: single cards go with them, 2: pairs
    Names cards = {};          // as they are laid out: those that count, then those attached

    bool isBomb() const { return same == 4 && length == 1 && attached == 0; }
    bool isRocket() const { return same == 1 && length == 2; }
    bool isRun() const { return same == 1 && length > 2; }  // of single cards
    bool beats(const Play&) const;
};

std::vector<Play> playsOf(Names hand);  // all that differ in more than their suits
std::optional<Play> classify(const Names&);

// Those that beat `last`, or lead if that has no cards; what leaves the best hand comes first, bombs last.
std::vector<Play> suggestions(const Names& hand, const Names& last);
bool mayFollow(const Names& cards, const Names& last);

}  // namespace rules::doudizhu
