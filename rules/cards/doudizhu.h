// Dou Dizhu. Suits count for nothing; values rise from the 3 over the ace and the 2 to the small and the big joker.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace rules::doudizhu {

using Names = std::vector<std::string>;  // cards by their names on the wire, such as "AS" or a joker's

inline constexpr std::string_view smallJoker = "BJ", bigJoker = "RJ";

int valueOf(std::string_view card);  // 0 to 14; -1 for what is no card
void sort(Names&);                   // a hand as it is held: the highest card first

struct Play {
    int same = 0, length = 0;  // `same` cards each of `length` values in a row; the rocket is one each of two
    int top = 0;               // the highest of the values in a row
    int attached = 0;          // what is added to each value: 1 for a single card, 2 for a pair
    Names cards = {};          // the cards as they are laid out, with the attached ones last

    bool isBomb() const { return same == 4 && length == 1 && attached == 0; }
    bool isRocket() const { return same == 1 && length == 2; }
    bool isRun() const { return same == 1 && length > 2; }  // a run of single cards
    bool beats(const Play&) const;
};

std::vector<Play> playsOf(Names hand);  // all plays that differ in more than their suits
std::optional<Play> classify(const Names&);

// Plays that beat `last`, or may lead if that has no cards. What leaves the best hand comes first, and bombs last.
std::vector<Play> suggestions(const Names& hand, const Names& last);
bool mayFollow(const Names& cards, const Names& last);

}  // namespace rules::doudizhu
