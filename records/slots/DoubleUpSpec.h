// A game's double-up: its panel, and where that has its parts, below the header. A record begins with one of the
// usual panels and says where it differs:
//
//     .panel = like(colourOnly(), [](GuessTable& t) { t.tremble = 3; })
#pragma once

#include <array>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

#include "records/Assets.h"
#include "records/CountRule.h"
#include "records/skins/Picture.h"

namespace slots {

// A picture that takes no touch. The pack builder draws it by what it shows.
struct Sign {
    enum Shows { box, arrow, bank, twice, colourPays, suitPays, lastCards, dealer, pick, choose, nextWin, lastTosses, lastWon, total };

    Shows  shows;
    Placed place;
};

struct Labels {
    std::vector<Sign>    signs = {};
    std::vector<Caption> captions = {};  // a key may be several, with figures between them: "multiply 2 to"
};

struct PanelAmount {
    Caption text;
    int     factor = 1;       // it shows the held amount times this
    bool    counted = false;  // a win that the player takes is counted out of this amount
    bool    blank = false;    // until the first guess is answered
    bool    staked = false;   // it shows what the latest guess staked; the others are blank meanwhile
};

// The name of a card's picture: the card's own between these two, or one of four for its suit.
struct CardPictures {
    std::string_view                before = {}, after = {};
    Extent                          size = {};
    std::array<std::string_view, 4> suits = {};  // spade, heart, club, diamond

    std::string of(std::string_view card) const;
};

// What every panel has.
struct PanelParts {
    struct Ornament {
        ClipArt clip;
        Spot    at;
    };
    struct Verdict {  // "WIN" or "LOSE"
        FontSize      size = fontSize(50, 1, 5);
        std::uint32_t won = 0x00c409, lost = 0xff0000;
        double        rise = 0;  // above the middle of its card
    };

    std::vector<Ornament>    ornaments = {};
    Labels                   labels = {};
    std::vector<PanelAmount> amounts = {};
    TouchPictures            take = {};
    Picture                  back = {};  // of a card
    CardPictures             faces = {};
    Verdict                  verdict = {};
    std::string_view         click = "btn_click";
    Media                    clickFrom = Media::Default;
    bool                     greysChoices = false;  // while they can't be made
};

// Something about a hidden card is guessed, again and again.
struct GuessTable : PanelParts {
    struct Choice {
        std::string_view response;  // "R" or "B" for a colour, "S", "H", "C" or "D" for a suit
        int              factor = 0;  // a right guess multiplies the held amount by this
        TouchPictures    button;
        std::string_view past = {};  // the picture of a coin's side in the history
    };
    struct History {  // the latest cards, the newest at the left
        CardPictures pictures = {};
        Area         first = {};
        double       pitch = 0;
        int          length = 6;
        Picture      border = {};  // around the first
    };

    std::vector<Choice> choices = {};
    Spot                card = {};      // its middle
    ClipArt             backClip = {};  // instead of the still back
    double              tremble = 0;    // how far the hidden card trembles
    History             history = {};
    int                 glowSteps = 0;        // a glow passes over the choices in turn, and rests for further steps
    bool                amountsWait = false;  // the amounts change when the card lies open, not with the reply
    int                 mostWins = 0;         // after this many right guesses the win is taken; 0: no limit
    std::vector<int>    factors = {};         // for each guess in turn, instead of the choices' own factors

    bool guessesSide() const { return faces.size.width == 0; }  // the player guesses a side, not a card
    std::string_view pastOf(std::string_view side) const;       // empty for an unknown side
};

// The side of a coin is guessed: "T", its star, or "H", its circle. Each toss pays more than the one before.
struct TossTable : GuessTable {
    ClipArt          step = {};     // the box of each factor: dark, and lit for the toss being played
    Spot             firstStep = {};
    double           stepPitch = 0;
    Caption          factor = {};    // the text in the first box
    Caption          next = {};      // what the lit toss would pay
    Caption          before = {};    // what was held before the latest won toss
    ClipArt          progress = {};  // a picture for each number of won tosses, from none
    Spot             progressAt = {};
    Placed           stage = {};
    double           rise = 0;  // of the tossed coin

    ClipArt coin(std::string_view side) const;  // turning, with that side first; no clip for an unknown side
};

// A card is dealt beneath an open one, five times at most: is it higher, "H", or lower, "L"? Each step pays more.
struct LadderTable : GuessTable {
    Spot                 upper = {};  // the middle of the upper row's first place; `card`: of the lower row's
    double               pitch = 0;
    Picture              upperPlace = {};  // the lower ones show `back`
    std::vector<Picture> steps = {};       // over the upper places from the second on
    Caption              next = {};        // what the next guess would pay
};

// One of four hidden cards must be higher than the dealer's.
struct HigherTable : PanelParts {
    Spot          firstCard = {};  // the middle of the dealer's
    double        pitch = 0;
    Labels        picking = {}, choosing = {};  // shown before a pick, and after a won one
    TouchPictures again = {};
};

// Nothing is guessed: two strips of icons roll until the player stops them. Where their middles match, what is held is
// multiplied.
struct MultiplierTable : PanelParts {
    struct Prize {
        int              factor;
        std::string_view icon;  // a symbol's code
    };
    std::vector<Prize> prizes = {};
    Caption            staked = {};  // the amount that the round began with; `amounts` are what it won
    TouchPictures      stop = {}, again = {};
};

GuessTable  colourOrSuit();
GuessTable  colourOnly();
HigherTable higherCard();
TossTable   coinToss(std::string_view stage);
LadderTable hiLoLadder();

// Helpers for records.
TouchPictures panelButton(std::string_view up, std::string_view down, Area);
Sign          panelSign(Sign::Shows, std::string_view key, Area);

struct DoubleUpSpec {
    std::variant<std::monostate, GuessTable, HigherTable, TossTable, LadderTable, MultiplierTable> panel = {};

    Art       background = {};
    CountRule count = {.percent = 5, .from = 200, .small = 10};
    bool      countsByWin = false;  // the count's steps depend on the staked win, not on the final amount

    explicit operator bool() const { return panel.index() > 0; }
    const GuessTable*  guess() const { return std::get_if<GuessTable>(&panel); }
    const HigherTable* higher() const { return std::get_if<HigherTable>(&panel); }
    const TossTable*   toss() const { return std::get_if<TossTable>(&panel); }
    const LadderTable* ladder() const { return std::get_if<LadderTable>(&panel); }
    const MultiplierTable* multiplier() const { return std::get_if<MultiplierTable>(&panel); }
    const GuessTable*  choices() const { return toss() ? toss() : ladder() ? ladder() : guess(); }  // on cards or a coin
};

// The free part of a lower corner, where a figure can stand beside a card table. Empty where it is too low.
Area freeCorner(const DoubleUpSpec&, Side);

void addAssets(AssetList&, const DoubleUpSpec&);

}  // namespace slots
