// The displays of prizes that are paid beyond the win of a round: money or an item. They cover the whole stage.
#pragma once

#include "records/skins/Picture.h"

struct CashAwardSkin {
    Picture backdrop = {};  // a dark background, as large as the stage, which covers the game
    Placed  rays = {};      // rays that turn behind the prize
    Placed  plate{{"jackpot_plate", Media::Default, {640, 300}}, {160, 170}};
    Placed  title = {};  // the name of the jackpot, if the plate doesn't contain it
    Caption amount{.at = {200, 318, 560, 110}, .size = {84}, .colour = 0xffe45c, .side = Side::Centre,
                   .font = "chineseFont", .outlined = true};
    Placed  hero = {}, companion = {};  // figures in front of everything else, at the foot of the stage
    ClipArt coin{"jackpot_coin_", Media::Default, 16_fps, {48, 48}};  // coins that rain
    ClipArt shower = {};  // things from the game that fall among the coins
};

struct Prize {
    Picture picture, caption;
};

struct ItemAwardSkin {
    struct Words {
        std::string_view language;
        Picture          picture;
    };

    static constexpr Extent prizeSize{420, 380}, wordsSize{960, 160}, captionSize{520, 92};

    static constexpr Prize item(std::string_view picture, std::string_view caption) {
        return {{picture, Media::Default, prizeSize}, {caption, Media::Default, captionSize}};
    }

    Words congratulations[4]{{"eng", {"congratulation_en", Media::Default, wordsSize}},
                             {"vi", {"congratulation_vi", Media::Default, wordsSize}},
                             {"zh-cn", {"congratulation_cn", Media::Default, wordsSize}},
                             {"id", {"congratulation_id", Media::Default, wordsSize}}};
    Spot    congratulationAt{480, 80};  // the middle of the congratulation
    ClipArt light{"light_", Media::Default, 12_fps, {360, 240}};
    ClipArt fireworks{"firework_", Media::Default, 8_fps, {360, 240}};
    Area    lightAt{0, 0, 960, 640}, fireworksAt = lightAt;
    Spot    prizeAt{480, 340}, captionAt{480, 578};

    // In the reply to a draw, `awards` has the value `kind` if the prize is an item, and `amount` is the item's number.
    // The numbers begin with `firstPrize`; from `firstCash` on, the items are money.
    static constexpr int kind = 20, firstPrize = 2, firstCash = 16;
    Prize prizes[17]{item("watch_prize", "watch_point"),           item("phone_prize", "phone_point"),
                     item("camera_prize", "camera_point"),         item("tablet_prize", "tablet_point"),
                     item("laptop_prize", "laptop_point"),         item("television_prize", "television_point"),
                     item("motor_prize", "motor_point"),           item("bicycle_prize", "bicycle_point"),
                     item("headphones_prize", "headphones_point"), item("console_prize", "console_point"),
                     item("goldbar_prize", "goldbar_point"),
                     item("travelTicket_japan_prize", "traveljapan_point"),
                     item("travelTicket_korea_prize", "travelkorea_point"),
                     item("travelTicket_paris_prize", "travelparis_point"),
                     item("girl_cash100", "cash_point100"),        item("girl_cash300", "cash_point300"),
                     item("girl_cash500", "cash_point500")};
    static constexpr double raised = 20;  // how much higher the captions of the items with the numbers 3 and 7 stand

    Spot captionPlace(int id) const { return {captionAt.x, captionAt.y - (id == 3 || id == 7 ? raised : 0)}; }
};

// The background of the word that says whether a guess was right. It stretches to the width of the word.
inline constexpr Picture verdictPlate{"verdict_plate", Media::Default, {100, 72}, {30, 30, 40, 12}};

// The frame of winning fields, for games without frames of their own.
inline constexpr Picture wonFrame{"won_frame", Media::Default, {72, 72}, {30, 30, 12, 12}};

inline constexpr CashAwardSkin cashAward{};
inline constexpr ItemAwardSkin itemAward{};
