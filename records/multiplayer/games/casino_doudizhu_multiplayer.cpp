// Dou dizhu in a rice village at harvest. The player with the highest bid is the landlord, and the two others are
// farmers who play against the landlord.
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

static std::vector<Asset> doudizhuAssets() {
    AssetList assets;
    // The jokers are added here, apart from the cards that withCards appends, but with the same
    // kind of key, such as "cards/BJ", and the size of the card back.
    for (const char* joker : {"BJ", "RJ"}) assets.add({cardPicture(joker), cardBack.width, cardBack.height});
    for (const char* figure : {"landlord", "landlady", "farmer", "farmerswife", "neighbour", "neighbourswife"}) assets.add({figure, 128, 128});
    for (const char* status : {"passCall", "passCard"}) assets.add({status, 150, 56});
    assets.addNumbered(Asset::picture, "#point", 3, {150, 56});
    for (const char* notice : {"no_large_card_msg", "play_error"}) assets.add({notice, 520, 48});
    assets.add({"unhost_bg", 960, 150});
    // These keys are the Chinese names for a straight, consecutive pairs, airplane, space shuttle,
    // bomb, rocket and spring.
    for (const char* effect : {"顺子", "连对", "飞机", "航天飞机", "炸弹", "火箭", "春天"}) assets.add({effect, 240, 180});

    for (const char* sound : {"bgm_alarm", "deal_card", "select_card", "point_0", "takeout_card_6", "takeout_card_over6", "takeout_card_bomb",
                              "single_line", "double_line", "three_take_one_single", "three_take_one_pair", "airplane",
                              "four_take_two_single", "four_take_two_pair", "spaceship", "bomb", "missile"})
        assets.add(Asset::sound, std::string("doudizhu_") + sound);
    // The first entry has to spell out std::pair: the element type is deduced from it, and the
    // bare braces after it are converted to that type.
    for (const auto& [sound, count] : {std::pair{"point_#", 3}, {"pass_#", 3}, {"hold_#", 3}, {"alarm_#", 2}, {"single_#", 15}, {"double_#", 13}, {"three_#", 13}})
        assets.addNumbered(Asset::sound, std::string("doudizhu_") + sound, count);
    return withCards(assets.list);
}

// Without `extern` a const object would be local to this file, and the table in
// MultiplayerSpec.cpp couldn't link to it.
extern const MultiplayerSpec casino_doudizhu_multiplayer_Screen{
    .id = "casino_doudizhu_multiplayer",
    .seats = 3,
    .music = "doudizhu_bgm",
    .places = {{96, 444}, {866, 346}, {96, 346}},
    .moreAssets = doudizhuAssets(),
};

}  // namespace multiplayer
