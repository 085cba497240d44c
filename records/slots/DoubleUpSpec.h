// The record of a game's double-up: its panel, and the places of the panel's parts, counted from below the header. A
// record starts with one of the usual panels and changes some fields:
//
//     .panel = copyWith(colourOnly(), [](GuessPanelSpec& panel) { panel.tremble = 3; })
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

// A picture on the panel that isn't a button. `shows` tells the pack builder what to draw.
struct Sign {
    enum Shows { box, arrow, bank, twice, colourPays, suitPays, lastCards, dealer, pick, choose, nextWin, lastTosses, lastWon, total };

    Shows  shows;
    Placed place;
};

struct Labels {
    std::vector<Sign>    signs = {};
    std::vector<Caption> captions = {};  // a key may consist of several keys with numbers between them: "multiply 2 to"
};

// An amount on the panel. "Held" is the amount that the player can take now, and loses with a wrong guess.
struct PanelAmount {
    Caption text;
    int     factor = 1;       // the held amount is shown times this factor
    bool    counted = false;  // whether this amount is counted down when the player takes a win
    bool    blank = false;    // whether the amount stays empty until the server has answered the first guess
    // True: the amount shows the stake of the next guess, and all other amounts are 0 until the guess is decided.
    bool    staked = false;
};

// Builds the name of a card's picture: either `before`, the card's name and `after`, or one of four names for the
// card's suit.
struct CardPictures {
    std::string_view                before = {}, after = {};
    Extent                          size = {};
    std::array<std::string_view, 4> suits = {};  // spade, heart, club, diamond

    std::string of(std::string_view card) const;
};

// The parts that all panels have.
struct PanelParts {
    struct Ornament {
        ClipArt clip;
        Spot    at;
    };
    struct Verdict {  // "WIN" or "LOSE"
        FontSize      size = fontSize(50, 1, 5);
        std::uint32_t won = 0x00c409, lost = 0xff0000;
        double        rise = 0;  // how far the word stands above the middle of its card
    };

    std::vector<Ornament>    ornaments = {};
    Labels                   labels = {};
    std::vector<PanelAmount> amounts = {};
    TouchPictures            take = {};
    Picture                  back = {};  // the back of a card
    CardPictures             faces = {};
    Verdict                  verdict = {};
    std::string_view         click = "btn_click";
    Media                    clickFrom = Media::Default;
    bool                     greysChoices = true;  // whether choices turn grey while the player can't use them
};

// The player guesses something about a hidden card, once or several times.
struct GuessPanelSpec : PanelParts {
    struct Choice {
        std::string_view response;    // "R" or "B" for a colour, "S", "H", "C" or "D" for a suit
        int              factor = 0;  // a right guess multiplies the held amount by this
        TouchPictures    button;
        std::string_view past = {};  // the picture that shows this side of a coin in the history
    };
    struct History {  // the latest cards, with the newest at the left
        CardPictures pictures = {};
        Area         first = {};
        double       pitch = 0;
        int          length = 6;
        Picture      border = {};  // a frame around the newest card
    };

    std::vector<Choice> choices = {};
    Spot                card = {};      // the middle of the hidden card
    ClipArt             backClip = {};  // an animated back instead of the still one
    double              tremble = 0;    // how far the hidden card trembles before it is turned over
    History             history = {};
    // A light moves from choice to choice, and begins again after this number of steps. In the steps after the last
    // choice, no choice is lit. 0: there is no light.
    int                 glowSteps = 0;
    // True: the amounts change when the card is turned; false: as soon as the reply arrives.
    bool                amountsChangeWithCard = false;
    // After this many right guesses the panel pays the win and closes; 0: no limit.
    int                 mostWins = 0;
    std::vector<int>    factors = {};  // a factor for each guess, in this order, instead of the choices' own factors

    bool guessesSide() const { return faces.size.width == 0; }  // whether the player guesses the side of a coin
    std::string_view pastOf(std::string_view side) const;       // empty for an unknown side
};

// The player guesses the side of a coin: "T" for the star, "H" for the circle. Each toss pays more than the last.
struct TossPanelSpec : GuessPanelSpec {
    ClipArt          step = {};  // the boxes with the factors: dark, and lit for the current toss
    Spot             firstStep = {};
    double           stepPitch = 0;
    Caption          factor = {};    // the text with the factor, in the first box
    Caption          next = {};      // the amount that the player gets after winning the current toss
    Caption          before = {};    // the amount that the player held before the latest toss that was won
    ClipArt          progress = {};  // a picture for each number of won tosses, beginning with 0
    Spot             progressAt = {};
    Placed           stage = {};
    double           rise = 0;  // how high the coin flies

    // A clip of the turning coin that starts with that side; no clip if the side is unknown.
    ClipArt coin(std::string_view side) const;
};

// Each new card is dealt below a card that lies open, up to five times. The player guesses whether the new card is
// higher ("H") or lower ("L"). Each right guess pays more.
struct LadderPanelSpec : GuessPanelSpec {
    // The middle of the first place in the upper row; `card` is the same for the lower row.
    Spot                 upper = {};
    double               pitch = 0;
    Picture              upperPlace = {};  // an empty place in the upper row; the lower row shows `back` instead
    std::vector<Picture> steps = {};       // drawn over the upper places, beginning with the second
    Caption              next = {};        // the amount that the player gets after the next right guess
};

// The player picks one of four hidden cards, which must be higher than the dealer's card.
struct HigherPanelSpec : PanelParts {
    Spot          firstCard = {};  // the middle of the dealer's card
    double        pitch = 0;
    // `beforePick` is shown before the player picks a card, `afterWin` after a pick that has won.
    Labels        beforePick = {}, afterWin = {};
    TouchPictures againButton = {};
};

// Two strips of icons run until the player stops them. If both then show the same icon in the middle, the held amount
// is multiplied.
struct MultiplierPanelSpec : PanelParts {
    struct Prize {
        int              factor;
        std::string_view icon;  // a symbol's code
    };
    std::vector<Prize> prizes = {};
    Caption            staked = {};  // the amount at the beginning of the round; `amounts` show the amount won
    TouchPictures      stop = {}, againButton = {};
};

GuessPanelSpec  colourOrSuit();
GuessPanelSpec  colourOnly();
HigherPanelSpec higherCard();
TossPanelSpec   coinToss(std::string_view stage);
LadderPanelSpec hiLoLadder();

// Helper functions for records:
TouchPictures panelButton(std::string_view up, std::string_view down, Area);
Sign          panelSign(Sign::Shows, std::string_view key, Area);

struct DoubleUpSpec {
    std::variant<std::monostate, GuessPanelSpec, HigherPanelSpec, TossPanelSpec, LadderPanelSpec, MultiplierPanelSpec> panel = {};

    Art       background = {};
    CountRule count = {.percent = 5, .from = 200, .small = 10};
    bool      locksBack = false;  // whether BACK is off during the double-up; after a failed request it works

    explicit operator bool() const { return panel.index() > 0; }
    const GuessPanelSpec*      guess() const { return std::get_if<GuessPanelSpec>(&panel); }
    const HigherPanelSpec*     higher() const { return std::get_if<HigherPanelSpec>(&panel); }
    const TossPanelSpec*       toss() const { return std::get_if<TossPanelSpec>(&panel); }
    const LadderPanelSpec*     ladder() const { return std::get_if<LadderPanelSpec>(&panel); }
    const MultiplierPanelSpec* multiplier() const { return std::get_if<MultiplierPanelSpec>(&panel); }
    // The panel, if the player guesses something about a card or a coin; otherwise null.
    const GuessPanelSpec*      choices() const { return toss() ? toss() : ladder() ? ladder() : guess(); }
    // BACK is also off wherever the player has to beat a card that lies open. He could otherwise leave with his win, and
    // would stake it only at good odds.
    bool                       keepsPlayer() const { return locksBack || higher() || ladder(); }
};

// The free part of one of the lower corners, where a figure can stand beside a card table. Empty if there isn't enough
// height.
Area freeCorner(const DoubleUpSpec&, Side);

void addAssets(AssetList&, const DoubleUpSpec&);

}  // namespace slots
