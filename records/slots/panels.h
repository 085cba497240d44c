// Where the parts of the double-up panels stand, below the header. Every game's pack has them in its own look.
#pragma once

#include <array>
#include <string_view>

#include "records/skins/Picture.h"

namespace slots {

constexpr TouchPictures panelButton(std::string_view up, std::string_view down, Extent size, Spot at) {
    return {.up = {up, Media::Game, size}, .down = down, .at = at};
}

// A shown card's colour or suit is guessed.
struct CardTable {
    struct Choice {
        std::string_view response;
        TouchPictures    button;
    };
    struct Suit {
        char    letter;  // second in a card's name
        Picture card, icon;
    };
    struct Amount {
        Placed  label;
        Area    box;
        Caption text;
    };

    static constexpr Extent cardSize{148, 210}, iconSize{26, 26};

    std::array<Choice, 6> choices{{  // in the order in which their glow goes round
        {"R", panelButton("btn_red", "btn_red_down", {200, 92}, {90, 108})},
        {"B", panelButton("btn_black", "btn_black_down", {200, 92}, {90, 210})},
        {"H", panelButton("btn_hearth", "btn_hearth_down", {100, 100}, {665, 100})},
        {"D", panelButton("btn_diamond", "btn_diamond_down", {100, 100}, {775, 100})},
        {"S", panelButton("btn_spade", "btn_spade_down", {100, 100}, {665, 206})},
        {"C", panelButton("btn_club", "btn_club_down", {100, 100}, {775, 206})},
    }};
    std::array<Suit, 4> suits{{{'S', {"cardSpade", Media::Game, cardSize}, {"icon_spade", Media::Game, iconSize}},
                               {'H', {"cardHearth", Media::Game, cardSize}, {"icon_hearth", Media::Game, iconSize}},
                               {'C', {"cardClub", Media::Game, cardSize}, {"icon_club", Media::Game, iconSize}},
                               {'D', {"cardDiamond", Media::Game, cardSize}, {"icon_diamond", Media::Game, iconSize}}}};
    Placed cardBack{{"cardBack", Media::Game, cardSize}, {406, 112}};

    Placed  historyLabel{{"txt_cardHistory", Media::Game, {240, 26}}, {360, 20}};
    Placed  arrow{{"arrow", Media::Game, {20, 24}}, {368, 62}};
    Area    historyBox{392, 52, 176, 44};
    Spot    history{402, 61};  // of the first icon; the others follow to the right
    Picture historyBorder{"icon_border", Media::Game, iconSize};

    Picture       box{"boxBg", Media::Game, {30, 30}, {8, 8, 14, 14}};
    Amount        colour = amount("txt_colourWin", 80), suit = amount("txt_suitWin", 660);
    Amount        bank = amount("txt_bank", 370);
    TouchPictures take = panelButton("btn_takeWin", "btn_takeWin_down", {220, 70}, {370, 434});

private:
    static constexpr Amount amount(std::string_view label, double x) {
        const Area box{x, 362, 220, 54};
        return {.label = {{label, Media::Game, {220, 28}}, {x, 330}},
                .box = box,
                .text = {.at = box, .size = {35}, .side = Side::Centre, .font = "chineseFont"}};
    }
};

// One of four hidden cards must be higher than the dealer's. Cards are pictures of their names.
struct HigherTable {
    static constexpr Extent cardSize{130, 182};

    Picture       cardBack{"cardback", Media::Game, cardSize};
    Spot          firstCard{200, 182};  // its middle
    double        pitch = 140;
    Caption       pick{.key = "pickhigher", .at = {180, 300, 600, 50}, .size = {30}, .side = Side::Centre};
    Caption       choose{.key = "choosedouble", .at = {180, 300, 600, 50}, .size = {30}, .side = Side::Centre};
    Caption       win{.at = {190, 362, 240, 40}, .size = {25}, .side = Side::Centre, .font = "chineseFont"};
    Caption       twice{.at = {530, 362, 240, 40}, .size = {25}, .side = Side::Centre, .font = "chineseFont"};
    TouchPictures collect = panelButton("btnCollect", "btnCollect_down", {200, 70}, {210, 420});
    TouchPictures again = panelButton("btnDouble", "btnDouble_down", {200, 70}, {550, 420});
};

inline constexpr CardTable   cardTable{};
inline constexpr HigherTable higherTable{};

}  // namespace slots
