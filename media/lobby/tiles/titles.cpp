/*
 * Gives a game's look a Chinese title from a fixed table if the lobby's language is `zh-cn`. The
 * look's id is the link to the table: it is searched for among the rows, and a match replaces both
 * the title and the typeface. With another language, or an id that has no row, the look comes back
 * as it was. Nothing is kept between calls, and the table is constant.
 */
#include "media/lobby/tiles/titles.h"

#include <algorithm>

namespace art {

namespace {

// Both members only point to text. That is enough here, because the table is filled from string
// literals, which last as long as the program.
struct ChineseTitle {
    std::string_view game, title;
};

// An id must match as a whole, so `slot_quillomar` and `slot_quillomar2` need a row each. The
// order of the rows does not matter, but the search stops at the first match, so a second row for
// the same id would have no effect.
constexpr ChineseTitle chineseTitles[] = {
    {"slot_harrowel", "烛蝠庄园"}, {"slot_cassiven", "台球酒馆"}, {"slot_hollomere", "蜂蜜树洞"},
    {"slot_quillomar", "月升蝠鲼"}, {"slot_fennoric", "牛蛙舞厅"}, {"slot_wendrasil", "玻璃蝶花亭"},
    {"slot_delvarosk", "风暴巨鱿"}, {"slot_sarvenith", "火鳞城堡"}, {"slot_lissoma", "心锁圆舞曲"},
    {"slot_balvessor", "金稻丰年"}, {"slot_dormelin", "海龟巡游"}, {"slot_solvetta", "柠檬海湾"},
    {"slot_palvorin", "玩具店留影"}, {"slot_brennark", "火炬战旗"}, {"slot_yennavor", "四季灵兔"},
    {"slot_korvellon", "兰江画舫"}, {"slot_undravel", "清韵茶楼"}, {"slot_ovanthe", "青花百鸟"},
    {"slot_jorrelin", "海盗炮舰"}, {"slot_wystravel", "三牌溪谷"}, {"slot_ostrevik", "琵琶园献礼"},
    {"slot_fravoskel", "电报峡谷"}, {"slot_jorrelin2", "海盗夜湾"}, {"slot_orvissant", "醒狮面街"},
    {"slot_bervasque", "荷花镜池"}, {"slot_nellovar", "风信鸡"}, {"slot_rostavel", "海滨木马"},
    {"slot_vessarop", "红宝果市"}, {"slot_velmoriad", "月夜鸮林"}, {"slot_gelvanor", "铜桨远航"},
    {"slot_helvarine", "旱獭号角"}, {"slot_mornavelle", "日蚀假面"}, {"slot_amberquist", "琥珀战车"},
    {"slot_gorsaline", "霓虹飞车"}, {"slot_galdrift", "雾中四侠"}, {"slot_marrovex", "飞翼点灯人"},
    {"slot_elmaquin", "藏红花集市"}, {"slot_lamberosk", "恐龙乐园"}, {"slot_dervanth", "天鹅骑士"},
    {"slot_nistrell", "果仁糖钟楼"}, {"slot_mervalot", "翠璃火蜥"}, {"slot_jurrevain", "飞行邮差"},
    {"slot_abrentil", "潜艇夺宝"}, {"slot_quenmarel", "茶壶快车"}, {"slot_istrevan", "圣甲虫渡口"},
    {"slot_talmerosk", "彗星拖船"}, {"slot_esquavar", "美洲豹天梯"}, {"slot_jastrevin", "雪熊聚会"},
    {"slot_emberlund", "檐上夜影"}, {"slot_farvessa", "虎拳擂台"}, {"slot_cadrivex", "草原鼓声"},
    {"slot_ivrendal", "长毛巨象"}, {"slot_tavrenic", "雷鼓山谷"}, {"slot_quillomar2", "蝠鲼珍珠"},
    {"slot_rasventh", "竹林武馆"}, {"slot_ulvarine", "灯下门将"}, {"slot_pastrevo", "椰枣商队"},
    {"slot_yarrowen", "夏雨花园"}, {"slot_kolvenna", "套娃集市"}, {"slot_pavrenole", "千灯孔雀"},
    {"slot_quorravin", "红木罗盘"}, {"slot_lantrevis", "五罐彩虹"}, {"slot_zorvandel", "浴缸速降赛"},
    {"slot_islavent", "漫步旋风"}, {"slot_zelminor", "午夜城门鼓"}, {"slot_norvessa", "樱花巷猫"},
    {"slot_calomir", "百福宝盆"}, {"slot_undravelplus", "水袖戏台"}, {"cslot_tarquessel", "龙庭九宫"},

    {"roulette_36", "轮盘"}, {"roulette_36a", "蓝云石轮盘"},
    {"roulette_36b", "红木轮盘"}, {"roulette_24", "日月轮盘"},
    {"roulette_12", "时钟轮盘"}, {"roulette_36_syncres", "多人轮盘"},
    {"casino_baccarat", "百家乐"}, {"casino_baccarata", "青花百家乐"},
    {"casino_baccaratb", "梅锦百家乐"}, {"casino_baccarat_syncres", "多人百家乐"},
    {"casino_dragontiger", "龙虎"}, {"casino_dragontigera", "水墨龙虎"},
    {"casino_dragontigerb", "铜门龙虎"}, {"casino_dragontiger_syncres", "多人龙虎"},
    {"casino_blackjack", "二十一点"}, {"casino_domino", "庄家骨牌"},
    {"casino_sicbo", "骰宝"}, {"casino_sicboa", "灯笼骰宝"},
    {"casino_sicbo_fish_prawn_crab", "鱼虾蟹"}, {"casino_sicbo_gong_ji_bao", "公鸡宝"},
    {"casino_sedie", "色碟"}, {"casino_sedie_syncres", "多人色碟"},
    {"casino_fantan", "番摊"}, {"casino_belangkai", "四面陀螺"},

    {"casino_mahjongmy_multiplayer", "三人麻将"}, {"casino_texas_multiplayer", "德州扑克"},
    {"casino_doudizhu_multiplayer", "斗地主"}, {"casino_groupbull_multiplayer", "百人牛牛"},
    {"p2p_thebull_multiplayer", "牛牛"}, {"p2p_chinesechess_multiplayer", "中国象棋"},
    {"p2p_gaple_multiplayer", "骨牌接龙"}, {"p2p_domino_multiplayer", "骨牌扑克"},
    {"p2p_bigsmall_multiplayer", "比大小"}, {"p2p_pokergoal_multiplayer", "射龙门"},
    {"p2p_13cards_multiplayer", "十三张"}, {"p2p_bigdig_multiplayer", "锄大地"},

    {"runlight_tarquessel", "猴王战四妖"}, {"runlight_vandrelisk", "龙灯环舞"},
    {"runlight_yorvanter", "余烬引擎"}, {"runlight_umbrevane", "风暴之城"},
    {"runlight_wessomar_syncres", "灯塔之夜"}, {"race_horse", "六骏争先"},
    {"race_zanterrow", "五蛙竞渡"}, {"race_altravenn", "渡鸦竞飞"},
    {"poker_bellorvan", "钟楼扑克"}, {"poker_tangkas", "七张扑克"},
    {"number_4d", "万字彩票"}, {"fishing_castrevel2_multiplayer", "沉城捕鱼"},
};

}  // namespace

// The look is taken by value, so the changes below touch this function's copy and not the caller's
// object.
GameLook titledIn(std::string_view language, GameLook look) {
    const auto found = std::ranges::find(chineseTitles, look.id, &ChineseTitle::game);
    // This test must come before `found` is used, since for an id without a row it points past the
    // table's end. The language is compared exactly: `zh` or `zh-CN` would leave the title as it
    // is. With `zh-cn`, `roulette_12` becomes 时钟轮盘.
    if (language != "zh-cn" || found == std::end(chineseTitles)) return look;
    look.title = found->title;
    // The typeface changes together with the title, because the game's own one may have no Chinese
    // letters.
    look.face = {"Noto Serif CJK SC Bold", 5};
    return look;
}

}  // namespace art
