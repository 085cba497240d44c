// The words in the pictures of slot games, in every language.
#pragma once

#include <string>
#include <string_view>

namespace art {

enum class Word {
    lines,
    lineBet,
    totalBet,
    win,
    spin,
    stop,
    automatic,
    gamble,
    goBack,
    goOn,
    freeGames,
    freeGamesWon,
    totalWin,
    gameWin,
    featureWin,
    red,
    black,
    takeWin,
    colourWin,
    suitWin,
    bank,
    lastCards,
    collect,
    twice,
    payTable,
    payLines,
    features,
    jackpots,
    ruleLines,
    ruleWild,
    ruleScatter,
    ruleFree,
    ruleTripled,
    ruleWildReel,
    ruleGamble,
    ruleJackpots,
};

// `#` in a rule stands for a number of the game.
std::string word(Word word, std::string_view language);
std::string word(Word word, std::string_view language, int number);

}  // namespace art
